import { useRef } from 'react';
import { Platform } from 'react-native';

/**
 * For a picker field whose choice leads on. An iPhone's list stays open until its button is pressed: only then does the
 * choice count. All other lists have no such button.
 */
export function useFinalChoice<Value>(choose: (value: Value) => void) {
  const pending = useRef<Value>(undefined);
  if (Platform.OS !== 'ios') return { onValueChange: choose };
  return {
    onValueChange(value: Value) {
      pending.current = value;
    },
    onDonePress() {
      if (pending.current) choose(pending.current);
    },
  };
}
