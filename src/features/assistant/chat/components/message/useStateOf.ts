import { useState } from 'react';

/** A state that belongs to one message: its row begins anew with the next one. */
export function useStateOf<Value>(uuid: string, initial: Value) {
  const [held, setHeld] = useState({ uuid, value: initial });
  const set = (value: Value) => setHeld({ uuid, value });
  return [held.uuid === uuid ? held.value : initial, set] as const;
}
