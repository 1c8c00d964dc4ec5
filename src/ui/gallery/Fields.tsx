/*
 * Puts the form fields on show: text, list and date fields in one form, then inputs for amounts,
 * then the loose parts of a picker. Some fields are driven by the state held here, which they
 * change through their handlers. Others only get a `defaultValue` or nothing, and look after their
 * own text. Nothing is submitted or stored, so everything typed is lost when the section unmounts.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { DateInputField } from '@/ui/fields/DateInputField';
import { FormWrapper, InputSection } from '@/ui/fields/FormLayout';
import { InputField } from '@/ui/fields/InputField';
import { PickerIcon, PickerLabel, pickerContainerStyles, pickerTextStyles } from '@/ui/fields/PickerFace';
import { PickerField } from '@/ui/fields/PickerField';
import { TopupAmountInput } from '@/ui/fields/TopupAmountInput';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * Each text serves as both label and value in the list, so the chosen value can be read as it
 * stands, and no two may be equal.
 */
const schedules = ['Weekly', 'Every 2 weeks', 'Monthly', 'Quarterly', 'Yearly', 'Just once'];

export default function Fields() {
  // Starts without a dot, so that the error is on show from the beginning. The message depends on
  // the dot alone and is worked out on each render: it stays while "ada@fenu" is typed and goes
  // with the next dot. The second action fills in an address that has one.
  const [email, setEmail] = useState('ada@');
  // Amounts are kept as text, the way they are typed, and the symbol is passed separately. A
  // half-typed "12." can thus stay as it is, where a number would drop the dot.
  const [amount, setAmount] = useState('50');
  // Separate from the amount above, so typing a percentage leaves the money alone. It starts empty
  // to show the input without a value.
  const [percentage, setPercentage] = useState('');
  // Null stands for no choice yet, which differs from any value in the list. Afterwards it holds
  // one of the texts in `schedules`.
  const [schedule, setSchedule] = useState<string | null>(null);
  const amountInput = useRef<TextInput>(null);

  // The latest date of birth is the present moment, taken again on each render. The payday is 31
  // January 2027, as months count from 0 in `new Date(2027, 0, 31)`; that day is a Sunday, so its
  // error message is true, and changing the date means checking the text. The compact amount is
  // fixed at 9000 and has no handler, which keeps it in step with its error.
  return (
    <>
      <Example name="InputField, PickerField, DateInputField" note="In a FormWrapper, one InputSection each">
        <View style={styles.form}>
          <FormWrapper>
            <InputSection>
              <InputField label="First name" placeholder="Ada" autoCapitalize="words" />
            </InputSection>
            <InputSection>
              <InputField
                label="Email"
                keyboardType="email-address"
                value={email}
                onChangeText={setEmail}
                errorMessage={email.includes('.') ? '' : 'That email doesn’t look right'}
                onSecondaryActionPress={() => setEmail('ada@fenu.test')}
                secondaryActionButtonText="Use another"
              />
            </InputSection>
            <InputSection>
              <InputField label="Password" defaultValue="lovelace" secureTextEntry />
            </InputSection>
            <InputSection>
              <InputField label="Amount" prefix="£" keyboardType="numeric" defaultValue="25" />
            </InputSection>
            <InputSection>
              <InputField label="Disabled" defaultValue="Can’t be changed" isDisabled editable={false} />
            </InputSection>
            <InputSection>
              <InputField
                label="Address"
                placeholder="Start typing your postcode"
                onSecondaryActionPress={() => {}}
                secondaryActionButtonText="Enter it manually"
              />
            </InputSection>
            <InputSection>
              <PickerField
                label="How often"
                placeholder={{ label: 'Choose one' }}
                items={schedules.map(label => ({ label, value: label }))}
                value={schedule}
                onValueChange={setSchedule}
              />
            </InputSection>
            <InputSection>
              <PickerField
                label="Disabled list"
                items={[{ label: 'Monthly', value: 'monthly' }]}
                value="monthly"
                isDisabled
              />
            </InputSection>
            <InputSection>
              <DateInputField label="Date of birth" placeholder="Choose a day" maximumDate={new Date()} />
            </InputSection>
            <InputSection>
              <DateInputField
                label="Next payday"
                date={new Date(2027, 0, 31)}
                preserveValueOnCancel
                errorMessage="This is a Sunday"
              />
            </InputSection>
          </FormWrapper>
        </View>
      </Example>
      <Example name="TopupAmountInput" note="Money, a percentage, and compact with an error">
        <TopupAmountInput amountSymbol="£" amount={amount} onChange={setAmount}>
          <Text color={rebrandColors.grey}>You can add up to £500 a day</Text>
        </TopupAmountInput>
        <TopupAmountInput
          amountSymbol="%"
          amountSymbolPosition="right"
          amount={percentage}
          onChange={setPercentage}
        />
        <TopupAmountInput
          compact
          ref={amountInput}
          amountSymbol="£"
          amount="9000"
          style={{ borderColor: rebrandColors.borderCriticalDefault }}
          textStyle={{ color: rebrandColors.textCritical }}
        >
          <Text color={rebrandColors.textCritical}>That’s more than you have</Text>
        </TopupAmountInput>
      </Example>
      <Example name="PickerLabel, PickerIcon" note="For a row that looks like a picker, and is none">
        <View style={[pickerContainerStyles, styles.row]}>
          <PickerLabel label="From" />
          <Text style={pickerTextStyles}>Main account</Text>
          <PickerIcon />
        </View>
      </Example>
    </>
  );
}

/**
 * `row` comes after the picker's container styles in the array, so its direction and alignment win
 * where both set them. It spreads label, text and icon over the full width.
 */
const styles = StyleSheet.create({
  // Forms bring their own margins.
  form: { marginHorizontal: -16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
