/*
 * Draws the questions on income, debt and military status without keeping any state. Values and
 * messages come from the parent, and each edit goes straight back to it with the name of the
 * field, so an edit shows once the parent passes the new value in.
 */
import { StyleSheet, View } from 'react-native';
import { AffordabilityFieldNames, MilitaryFieldValues } from '@/features/card/state/cardEnums';
import type { Affordability } from '@/features/card/state/cardState';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { InputField } from '@/ui/fields/InputField';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { detailsCopy } from './detailsCopy';
import type { Complaints } from './formErrors';

const copy = detailsCopy.CreditBuilderCardOnboardingAffordabilityScreen;
const { INCOME, DEBT, IS_MILITARY } = AffordabilityFieldNames;

/**
 * The values are what gets stored and compared with the current choice; the labels are for show.
 */
const answers = [
  { value: MilitaryFieldValues.NO, label: copy.NOPE },
  { value: MilitaryFieldValues.YES, label: copy.YES },
];

type Props = {
  values: Affordability;
  /**
   * Read for the two amounts alone; a complaint about the military question isn't displayed here.
   */
  errors: Complaints;
  onChange: (field: AffordabilityFieldNames, value: string) => void;
};

/** What comes in and what goes out each month. */
export function AffordabilityForm({ values, errors, onChange }: Props) {
  // Shared by both amounts so that they trim and show errors alike. Trimming takes blanks off the
  // ends: " 2000 " is passed on as "2000", while a blank or comma inside stays for the schema to
  // judge.
  const amount = (field: typeof INCOME | typeof DEBT, label: string, placeholder: string) => (
    <InputField
      includeBottomSpacing
      label={label}
      placeholder={placeholder}
      keyboardType="numeric"
      returnKeyType="done"
      value={values[field]}
      // What is pasted often brings a blank along.
      onChangeText={text => onChange(field, text.trim())}
      errorMessage={errors[field]}
    />
  );
  return (
    <>
      {amount(INCOME, copy.INCOME, copy.INCOME_PLACEHOLDER)}
      {amount(DEBT, copy.DEBT, copy.DEBT_PLACEHOLDER)}
      <View style={styles.question}>
        <Text size={TextSize.BODY} lineHeight={22} weight={TextWeight.BOLD}>
          {copy.MILITARY_TITLE}
        </Text>
        <Text lineHeight={20}>{copy.MILITARY_DESCRIPTION}</Text>
      </View>
      <RadioGroup
        lightVariant
        items={answers}
        selectedRadioItemValue={values.isMilitary}
        onPress={value => onChange(IS_MILITARY, value)}
      />
    </>
  );
}

const styles = StyleSheet.create({ question: { gap: Spacing.XXS, marginBottom: Spacing.S } });
