import { useRef } from 'react';
import { Platform } from 'react-native';

/**
 * For a picker field whose choice leads on. An iPhone's list stays open until its button is pressed: only then does the
 * choice count. All other lists have no such button.
 */
export function useFinalChoice<Value>(choose: (value: Value) => void) {
  const pending = useRef<Value>(undefined);
  // The first entry of such a list may stand for no choice.
  const take = (value?: Value) => {
    if (value) choose(value);
  };
  if (Platform.OS !== 'ios') return { onValueChange: take };
  return {
    onValueChange(value: Value) {
      pending.current = value;
    },
    onDonePress: () => take(pending.current),
  };
}
