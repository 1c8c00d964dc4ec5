/*
 * Wraps a list row so that swiping it open reveals a delete underlay and raises an alert; the
 * removal itself is left to the caller's onRemove.
 */
import type { ReactNode } from 'react';
import { Alert } from 'react-native';
import { SwipeableItem } from '@/ui/lists/SwipeableItem';
import { UnderlayDelete } from '@/ui/lists/UnderlayDelete';
import { accountsCopy as copy } from '../accountsCopy';
import { rowStyles } from './rowStyles';

type Props = { onOpen?: () => void; onCancel?: () => void; onRemove: () => void; children: ReactNode };

/** Swiping it away asks first. */
export function RemovableRow({ onOpen, onCancel, onRemove, children }: Props) {
  // Swiping removes nothing: onOpen runs before the alert, and then either onCancel or onRemove
  // follows from the button pressed.
  const ask = () => {
    onOpen?.();
    Alert.alert(copy.REMOVE_TITLE, copy.REMOVE_TEXT, [
      { text: copy.REMOVE_CANCEL, style: 'cancel', onPress: onCancel },
      { text: copy.REMOVE_CONFIRM, onPress: onRemove },
    ]);
  };
  return (
    <SwipeableItem
      overshootRight={false}
      onRightWillOpen={ask}
      Underlay={() => <UnderlayDelete hideIcon style={rowStyles.underlay} />}
      style={rowStyles.row}
    >
      {children}
    </SwipeableItem>
  );
}
