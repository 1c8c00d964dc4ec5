import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { createPersona } from '../../pawGateActions';
import type { Persona } from '../../pawGateRecords';
import { selectIsLoadingPersona } from '../../pawGateSlice';
import { pawGateCopy as copy } from '../pawGateCopy';

export function CreatePersonaButton({ persona }: { persona?: Persona }) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoadingPersona);
  return (
    <Button
      label={copy.CREATE_PERSONA_BUTTON}
      isLoading={isLoading}
      disabled={isLoading || !persona}
      onPress={() => persona && dispatch(createPersona(persona))}
    />
  );
}
