import { useState } from 'react';
import { randomness } from '@/platform/randomness';

/** A random id that lasts as long as the component. */
export function useUniqueID(): string {
  const [id] = useState(() => randomness.uuid());
  return id;
}
