import { useState } from 'react';
import { PickerField } from '@/ui/fields/PickerField';
import { Text, TextSize } from '@/ui/text/Text';
import { TestIds } from '@/utils/testIds';
import { MenuCard, MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';
import { CreatePersonaButton } from './CreatePersonaButton';
import { CustomPersonaForm } from './CustomPersonaForm';
import { usePresetPersonas } from './usePresetPersonas';

/** Makes a new user, with all that is wanted of them. */
export default function PawGateCustomPersonaModal() {
  const presets = usePresetPersonas();
  const [slug, setSlug] = useState<string>();
  return (
    <MenuPage
      title={copy.CREATE_PERSONA_TITLE}
      scrollViewProps={{ testID: TestIds.CUSTOM_PERSONA_SCROLL_VIEW }}
    >
      <MenuCard>
        <Text centered italic size={TextSize.BODY}>
          {copy.PERSONA_TITLE}
        </Text>
        <PickerField
          testID={TestIds.PERSONA_PICKER}
          label={copy.PERSONA}
          items={presets.map(({ name, slug: value }) => ({ label: name, value }))}
          value={slug}
          onValueChange={setSlug}
        />
        <CreatePersonaButton persona={presets.find(persona => persona.slug === slug)} />
      </MenuCard>
      <Text centered italic size={TextSize.BODY}>
        {copy.CREATE_YOUR_OWN}
      </Text>
      <CustomPersonaForm />
    </MenuPage>
  );
}
