import { createContext, useContext } from 'react';

type Place = {
  isOnTop: boolean;
  /** Says that a press was the end of a drag. */
  isDragged: () => boolean;
};

/** Where a card lies that is one of a stack; elsewhere it lies alone. */
export const StackPlace = createContext<Place>({ isOnTop: true, isDragged: () => false });

/** For what can be pressed on a card: only on the top one, and not by the end of a drag. */
export function usePressOnCard() {
  const { isOnTop, isDragged } = useContext(StackPlace);
  return (press: () => void) => ({
    disabled: !isOnTop,
    onPress: () => {
      if (!isDragged()) press();
    },
  });
}
