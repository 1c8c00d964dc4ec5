import { useState } from 'react';
import { useOnOpen } from '@/utils/hooks';
import type { Persona } from '../../pawGateRecords';
import { menuApi } from '../menuApi';

/** Those whom the backend offers; none until it has answered. */
export function usePresetPersonas() {
  const [presets, setPresets] = useState<Persona[]>([]);
  useOnOpen(() => void menuApi.getPersonas().then(({ data }) => setPresets(data ?? [])));
  return presets;
}
