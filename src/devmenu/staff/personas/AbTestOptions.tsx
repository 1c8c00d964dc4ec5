import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { PickerField } from '@/ui/fields/PickerField';
import { Text } from '@/ui/text/Text';
import { useOnOpen } from '@/utils/hooks';
import { TestIds } from '@/utils/testIds';
import { getAbTests } from '../../pawGateActions';
import type { ChosenAbTest, PersonaAbTest } from '../../pawGateRecords';
import { selectAbTests } from '../../pawGateSlice';
import { pawGateCopy as copy } from '../pawGateCopy';
import { useFinalChoice } from '../useFinalChoice';
import { PersonaOptionCard } from './PersonaOptionCard';
import { SelectedAbTests } from './SelectedAbTests';

type Props = {
  chosen: ChosenAbTest[];
  /** Rows report themselves, several at a time: each change starts from what the others have made. */
  onChange: (change: (chosen: ChosenAbTest[]) => ChosenAbTest[]) => void;
};

const transformAbTestItems = (abTests: PersonaAbTest[]) =>
  abTests.map(({ name, id }) => ({ label: name, value: id }));

/** Puts the new user into experiments, on the side that is wanted. */
export function AbTestOptions({ chosen, onChange }: Props) {
  const dispatch = useAppDispatch();
  const abTests = useAppSelector(selectAbTests);
  useOnOpen(() => void dispatch(getAbTests.request()));

  const add = (id: string) =>
    onChange(tests => (tests.some(test => test.id === id) ? tests : [...tests, { id }]));
  const choice = useFinalChoice(add);
  return (
    <PersonaOptionCard title={copy.PICKER_CARD_TITLE}>
      {!abTests && <Text>{copy.LOADING_TESTS_MESSAGE}</Text>}
      <PickerField
        testID={TestIds.CUSTOM_AB_TESTS}
        label={copy.PICKER_SELECT_LABEL}
        placeholder={{ label: copy.PICKER_SELECT_PLACEHOLDER, value: '' }}
        doneText={copy.PICKER_LABEL}
        items={transformAbTestItems(abTests ?? [])}
        {...choice}
      />
      <SelectedAbTests
        selectedAbTests={chosen}
        allAbTests={abTests ?? []}
        onRemove={id => onChange(tests => tests.filter(test => test.id !== id))}
        onUpdateBucket={entry =>
          onChange(tests => tests.map(test => (test.id === entry.id ? { ...test, ...entry } : test)))
        }
      />
    </PersonaOptionCard>
  );
}
