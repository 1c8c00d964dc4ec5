import { StyleSheet, View } from 'react-native';
import { MultivariateTestBucket } from '@/config/experiments';
import { SecondaryButton } from '@/ui/buttons/Button';
import { PickerField } from '@/ui/fields/PickerField';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import type { ChosenAbTest, PersonaAbTest } from '../../pawGateRecords';
import { pawGateCopy as copy } from '../pawGateCopy';

type Changes = { onRemove: (id: string) => void; onUpdateBucket: (entry: ChosenAbTest) => void };
type Props = Changes & { selectedAbTests: ChosenAbTest[]; allAbTests: PersonaAbTest[] };

/** The experiments that were chosen, in that order. One that the backend no longer lists has no row. */
export const SelectedAbTests = ({ selectedAbTests, allAbTests, ...changes }: Props) =>
  selectedAbTests.map(({ id, selectedBucket }) => {
    const abTest = allAbTests.find(each => each.id === id);
    return abTest && <SelectedTest key={id} abTest={abTest} side={selectedBucket} {...changes} />;
  });

const transformAbTestSides = (sides: string[]) => sides.map(side => ({ label: side, value: side }));

function SelectedTest({
  abTest,
  side = MultivariateTestBucket.B_SIDE,
  onRemove,
  onUpdateBucket,
}: Changes & { abTest: PersonaAbTest; side?: string }) {
  const update = (selectedBucket: string) => onUpdateBucket({ ...abTest, selectedBucket });
  useOnOpen(() => update(side));
  return (
    <View style={styles.test}>
      <Text size={TextSize.BODY} weight={TextWeight.SEMIBOLD}>
        {abTest.name}
      </Text>
      <PickerField
        label={copy.PICKER_SELECT_BUCKET_LABEL}
        placeholder={{ label: copy.PICKER_SELECT_BUCKET_PLACEHOLDER }}
        doneText={copy.PICKER_LABEL}
        items={transformAbTestSides(abTest.validSides)}
        value={side}
        onValueChange={value => value && update(value)}
      />
      <SecondaryButton label={copy.BUTTON_REMOVE_LABEL} onPress={() => onRemove(abTest.id)} />
    </View>
  );
}

const styles = StyleSheet.create({ test: { gap: Spacing.XS } });
