/*
 * Renders one chip for each member of TopUpFrequency, in the order of the enum, and leaves the
 * selection to its parent through onSelect.
 */
import { StyleSheet, View } from 'react-native';
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { SelectableChip } from '@/ui/buttons/SelectableChip';
import { Spacing } from '@/ui/tokens/spacing';
import { topupCopy } from './topupCopy';

/**
 * Looked up by enum value, so a new TopUpFrequency member gets a chip by itself but also needs an
 * entry in this copy.
 */
const labels = topupCopy.CreditBuilderCardOnboardingRecurringTopupAmountScreen.FREQUENCY_OPTIONS;

type Props = { selectedFrequency: TopUpFrequency; onSelect: (frequency: TopUpFrequency) => void };

/** How often money is to move. */
export const FrequencyOptions = ({ selectedFrequency, onSelect }: Props) => (
  <View testID="frequency-options-row" style={styles.row}>
    {Object.values(TopUpFrequency).map(frequency => (
      <SelectableChip
        key={frequency}
        testID={frequency}
        label={labels[frequency]}
        isSelected={frequency === selectedFrequency}
        onPress={() => onSelect(frequency)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XXS } });
