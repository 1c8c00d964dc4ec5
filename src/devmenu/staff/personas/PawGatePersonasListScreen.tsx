import { useState } from 'react';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { InputField } from '@/ui/fields/InputField';
import { Text, TextWeight } from '@/ui/text/Text';
import { TestIds } from '@/utils/testIds';
import type { Persona } from '../../pawGateRecords';
import { selectRecentlyUsedPersonas } from '../../pawGateSlice';
import { MenuCard, MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';
import { RadioRow } from '../RadioRow';
import { CreatePersonaButton } from './CreatePersonaButton';
import { usePresetPersonas } from './usePresetPersonas';

/** Makes a new user after somebody whom the backend knows. */
export default function PawGatePersonasListScreen() {
  const { navigate } = useStackNavigation();
  const recent = useAppSelector(selectRecentlyUsedPersonas);
  const presets = usePresetPersonas();
  const [term, setTerm] = useState('');
  const [chosen, setChosen] = useState<Persona>();

  const toRow = (persona: Persona) => (
    <RadioRow
      key={persona.slug}
      label={persona.name}
      isChecked={persona.slug === chosen?.slug}
      onPress={() => setChosen(persona)}
    />
  );
  return (
    <MenuPage
      title={copy.PERSONAS_TITLE}
      footer={
        <>
          <CreatePersonaButton persona={chosen} />
          <SecondaryButton
            label={copy.CREATE_CUSTOM_PERSONA}
            testID={TestIds.OPEN_CUSTOM_PERSONA_BUTTON}
            onPress={() => navigate(Routes.PawGateCustomPersonaModal, {})}
          />
        </>
      }
    >
      <MenuCard title={copy.SELECT_PRESET_PERSONA}>
        <InputField
          label="Filter"
          placeholder={copy.PERSONA_LIST_INPUT_PLACEHOLDER}
          autoCorrect={false}
          onChangeText={setTerm}
        />
        {recent.length > 0 && !term && (
          <>
            <Text weight={TextWeight.SEMIBOLD}>{copy.RECENTLY_USED_PERSONAS}</Text>
            {recent.map(toRow)}
            <Text weight={TextWeight.SEMIBOLD}>{copy.PERSONAS_TITLE}</Text>
          </>
        )}
        {presets.filter(({ name }) => name.toLowerCase().includes(term.toLowerCase())).map(toRow)}
      </MenuCard>
    </MenuPage>
  );
}
