/*
 * Draws the inputs with which one stashtip is edited, picked by the category of the rule. The rule
 * itself isn't kept here: current values are read from the one passed in, and each choice goes out
 * through onChange as an object with just the field that was touched, which the caller has to
 * merge into the rule it passes next. The merchant isn't chosen here either; its row only reports
 * the press. The one piece of state is whether the mood sheet is open.
 */
import { useState } from 'react';
import { Text as PlainText, StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { BaseInputField } from '@/ui/fields/BaseInputField';
import { styles as fieldStyles } from '@/ui/fields/fieldStyles';
import { PickerIcon } from '@/ui/fields/PickerFace';
import { PickerField } from '@/ui/fields/PickerField';
import { PickerSheet } from '@/ui/fields/PickerSheet';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { savingsCopy } from '../savingsCopy';
import { AutoSaveCategory } from '../savingsEnums';
import type { AutoSaveRuleRecord, FinedMerchant } from '../savingsRecords';

/** What the user can choose of a stashtip. */
export type RuleChange = { adjustmentFactor?: number; amount?: number; merchant?: FinedMerchant };

/**
 * A factor is compared with === for its name and for the highlighted row, so a rule has to hold
 * exactly one of these numbers to match. The names serve as React keys in the sheet and have to
 * differ.
 */
const moods = [
  { factor: 1.1, name: 'Aggressive' },
  { factor: 1, name: 'Normal' },
  { factor: 0.9, name: 'Chilled' },
];
/**
 * 0.9 gives 'Chilled'; a missing factor, or one outside the list such as 1.05, gives 'Normal'.
 */
export const getSavingMoodDescription = (factor?: number) =>
  moods.find(mood => mood.factor === factor)?.name ?? 'Normal';

/**
 * Leaving out onPress also leaves out the picker icon, so the row then reads as plain information.
 */
type SettingProps = { title: string; value?: string; onPress?: () => void };

/** A setting that is chosen elsewhere. */
export const AutoSaveRuleSetting = ({ title, value, onPress }: SettingProps) => (
  <BaseInputField label={title} onPress={onPress}>
    <View style={fieldStyles.wrapper}>
      {/* Without an answer it is as high as with one. */}
      <PlainText style={[fieldStyles.input, styles.value]}>{value || '\u00A0'}</PlainText>
      {onPress && <PickerIcon />}
    </View>
  </BaseInputField>
);

function SavingsMoodSelector({ factor, onChange }: { factor: number; onChange: (factor: number) => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <AutoSaveRuleSetting
        title={savingsCopy.AUTOSAVE_AUTO_SETTING_MOOD}
        value={getSavingMoodDescription(factor)}
        onPress={() => setIsOpen(true)}
      />
      <PickerSheet
        isVisible={isOpen}
        title={savingsCopy.AUTOSAVE_AUTO_MOOD_SHEET_TITLE}
        cancelText={sharedStrings.CANCEL}
        onCancel={close}
      >
        {moods.map(mood => (
          <Touchable
            key={mood.name}
            accessibilityRole="button"
            style={styles.mood}
            onPress={() => {
              onChange(mood.factor);
              // Closing follows a choice here, while cancelling closes without calling onChange
              // and so leaves the factor as it was.
              close();
            }}
          >
            <Text
              size={TextSize.BODY}
              weight={mood.factor === factor ? TextWeight.SEMIBOLD : TextWeight.REGULAR}
              color={mood.factor === factor ? rebrandColors.blue : rebrandColors.black}
            >
              {mood.name}
            </Text>
          </Touchable>
        ))}
      </PickerSheet>
    </>
  );
}

/**
 * Counts from 1 because the index starts at 0: upTo(3, '$') gives the values 1, 2 and 3 with the
 * labels $1, $2 and $3. Zero can't be picked.
 */
const upTo = (most: number, symbol: string) =>
  Array.from({ length: most }, (_, index) => ({ value: index + 1, label: `${symbol}${index + 1}` }));

/** The settings of each kind. A round up has none. */
export function renderFieldsForCategory(
  rule: AutoSaveRuleRecord,
  onChange: (change: RuleChange) => void,
  symbol: string,
  onMerchantPress: () => void,
) {
  if (rule.category === AutoSaveCategory.AUTO) {
    return (
      <SavingsMoodSelector
        factor={rule.adjustmentFactor}
        onChange={adjustmentFactor => onChange({ adjustmentFactor })}
      />
    );
  }
  // The category is checked before the merchant is read, since a generated rule has one for this
  // kind only. It starts as an empty object, so its name is undefined and the row shows a blank
  // until one is chosen.
  if (rule.category === AutoSaveCategory.MERCHANT_SAVE) {
    return (
      <>
        <PickerField
          label={savingsCopy.AUTOSAVE_MERCHANT_SETTING_FINE}
          items={upTo(10, symbol)}
          value={rule.amount}
          onValueChange={amount => onChange({ amount })}
        />
        <AutoSaveRuleSetting
          title={savingsCopy.AUTOSAVE_MERCHANT_SETTING_SPEND}
          value={rule.merchant.name}
          onPress={onMerchantPress}
        />
      </>
    );
  }
  // Whatever is left after this kind, such as a round up, renders nothing.
  return rule.category === AutoSaveCategory.SET_AND_FORGET ? (
    <PickerField
      label={savingsCopy.SET_AND_FORGET_LABEL}
      items={upTo(24, symbol)}
      value={rule.amount}
      onValueChange={amount => onChange({ amount })}
    />
  ) : null;
}

const styles = StyleSheet.create({
  value: { flex: 1 },
  mood: { minHeight: 56, justifyContent: 'center', paddingHorizontal: Spacing.M },
});
