import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { typeIntoBoxes } from './socialSecurityNumber';

/** The three boxes of a social security number: what is typed or pasted goes where it belongs, and the focus with it. */
export function useSSNBoxes(initial: readonly string[], onChange: (ssn: string) => void) {
  const [values, showValues] = useState(initial);
  // Several digits can be typed between two draws: each must find those before it.
  const latest = useRef(values);
  const inputs = useRef<(TextInput | null)[]>([]);

  const fill = (boxes: readonly string[]) => {
    latest.current = boxes;
    showValues(boxes);
  };
  return {
    values,
    latest,
    fill,
    focus: (index: number) => inputs.current[index]?.focus(),
    inputProps: (index: number) => ({
      ref: (input: TextInput | null) => {
        inputs.current[index] = input;
      },
      value: values[index],
      onChangeText(text: string) {
        const { boxes, goOnAt } = typeIntoBoxes(latest.current, index, text);
        fill(boxes);
        onChange(boxes.join(''));
        if (goOnAt !== index) inputs.current[goOnAt]?.focus();
      },
    }),
  };
}
