import { createContext, useContext } from 'react';

/** Where a card lies that is one of a stack; elsewhere it lies alone. */
export const StackPlace = createContext({ isOnTop: true });

/** For what can be pressed on a card: only on the top one. */
export function usePressOnCard() {
  const { isOnTop } = useContext(StackPlace);
  return (press: () => void) => ({ disabled: !isOnTop, onPress: press });
}
