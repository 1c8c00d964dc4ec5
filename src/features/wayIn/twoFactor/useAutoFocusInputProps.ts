import { type RefObject, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

type Options = {
  /** Called after each stored change, with the texts joined and apart. */
  onChange?: (joined: string, values: string[]) => void;
  numberOfInputs: number;
  initalValues: RefObject<string[]>;
  /** Makes of what was typed what is stored. */
  sanitiseValue?: (text: string) => string;
};

/** A row of short text inputs that hand the focus on as they fill up. */
export function useAutoFocusInputProps({ onChange, numberOfInputs, initalValues, sanitiseValue }: Options) {
  const [values, showValues] = useState(initalValues.current);
  // Several digits can be typed between two draws: each must find those before it.
  const latest = useRef(values);
  const inputRefs = useRef<(TextInput | null)[]>([]);
  /** Inputs that typing has moved on to, and that have not yet told of their focus. */
  const arriving = useRef(new Set<number>());

  const setValues = (next: string[]) => {
    latest.current = next;
    showValues(next);
  };
  const store = (text: string, index: number) => {
    const stored = sanitiseValue ? sanitiseValue(text) : text;
    setValues(latest.current.map((value, position) => (position === index ? stored : value)));
    onChange?.(latest.current.join(''), latest.current);
  };
  const focus = (index: number) => inputRefs.current[index]?.focus();

  /** What doesn't fit was meant for the inputs after it: the typist was faster than the focus. */
  const onValueChange = (text: string, index: number, maxLength: number) => {
    arriving.current.delete(index);
    let at = index;
    // A slip of the finger, or the blanks of a pasted text, take nobody's place.
    let rest = sanitiseValue ? sanitiseValue(text) : text;
    store(rest.slice(0, maxLength), at);
    while (rest.length >= maxLength && at < numberOfInputs - 1) {
      at++;
      rest = rest.slice(maxLength);
      if (rest) store(rest.slice(0, maxLength), at);
    }
    if (at === index) return;
    arriving.current.add(at);
    focus(at);
  };

  const onKeyPress = (index: number, key: string) => {
    if (key === 'Backspace' && !latest.current[index] && index > 0) focus(index - 1);
  };

  return {
    onKeyPress,
    onValueChange,
    values,
    inputRefs,
    setValues,
    /** The texts as they are now, also between two draws. */
    latest,
    /** Whether typing brought the focus that an input reports, and not the user's finger. */
    cameByTyping: (index: number) => arriving.current.delete(index),
  };
}
