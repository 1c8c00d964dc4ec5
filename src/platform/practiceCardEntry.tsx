/*
 * Draws a card field of four inputs and answers the payment calls from what was typed in it. Each
 * keystroke goes through change, which keeps the texts for drawing, puts a full report in the
 * module's typed for cardEntry, and tells the caller. cardEntry has no link to a particular field:
 * typed holds the report of whichever field changed last, and any field that unmounts empties it.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { timeout } from '@/utils/timeout';
import type { CardEntry, CardFieldProps, CardReport } from './cardEntry';
import { findFaults, inForm, type TypedCard, toReport } from './practiceCard';

const empty: TypedCard = { number: '', expiry: '', code: '', zip: '' };
/** A card's processor takes its time, in milliseconds. */
const THINKING = 700;
/** The security code that is wrong, whatever the card. */
const WRONG_CODE = '000';

/** The card in the field, as long as there is one. */
let typed: CardReport | undefined;
export const isTypedHere = () => typed !== undefined;

/**
 * The card is taken before the wait, so that clearing or removing the field meanwhile doesn't
 * change the answer. An incomplete card is refused before its code is looked at, and answer runs
 * only when both checks pass.
 */
async function hand<Result>(answer: (paymentMethodId: string) => Result) {
  const card = typed;
  await timeout(THINKING);
  if (!card?.complete) return { error: { message: 'Card details not complete' } };
  if (card.cvc === WRONG_CODE) return { error: { stripeErrorCode: 'incorrect_cvc' } };
  // The local backend reads in its name what the processor would know of the card.
  const { brand = '', last4, expiryMonth, expiryYear = 0 } = card;
  // Cuts off the '0.' and keeps up to six characters, so that the same card rarely gets the same
  // name twice.
  const unique = Math.random().toString(36).slice(2, 8);
  // A Visa that ends in 4242 and runs until 12 / 30 gives pm_visa_4242_12_2030_ and the random
  // part.
  return answer(`pm_${brand.toLowerCase()}_${last4}_${expiryMonth}_${2000 + expiryYear}_${unique}`);
}

/** Stands in for the card kit where there is none: nothing that is typed leaves the page. */
export const cardEntry: CardEntry = {
  createPaymentMethod: () => hand(id => ({ paymentMethod: { id } })),
  // The id is what precedes '_secret': 'seti_1_secret_2' gives 'seti_1'.
  confirmSetupIntent: clientSecret =>
    hand(paymentMethodId => ({ setupIntent: { id: clientSecret.split('_secret')[0]!, paymentMethodId } })),
};

export function CardField({
  onChange,
  onFocus,
  withFullDetails,
  textStyle,
  style,
  testID,
  ref,
}: CardFieldProps) {
  const [card, setCard] = useState(empty);
  /** Where the cursor is, or was last. */
  const [place, setPlace] = useState<keyof TypedCard>('number');
  const [isFocused, setIsFocused] = useState(false);
  const isAtNumber = place === 'number';
  const inputs = {
    number: useRef<TextInput>(null),
    expiry: useRef<TextInput>(null),
    code: useRef<TextInput>(null),
    zip: useRef<TextInput>(null),
  };
  const faults: Partial<Record<keyof TypedCard, boolean>> = findFaults(card, new Date());

  const change = (next: TypedCard) => {
    setCard(next);
    // The full report stays in this module, as hand needs the security code. The caller gets
    // number and code only by setting withFullDetails.
    typed = toReport(next, new Date(), true);
    onChange(toReport(next, new Date(), withFullDetails));
  };
  useEffect(
    () => () => {
      // Without this, a payment could still be made with a card whose field has gone.
      typed = undefined;
    },
    [],
  );
  useImperativeHandle(ref, () => ({
    focus: () => inputs.number.current?.focus(),
    blur: () => {
      for (const input of Object.values(inputs)) input.current?.blur();
    },
    clear: () => change(empty),
  }));

  const part = (name: keyof TypedCard, fullLength: number, next?: keyof TypedCard): TextInputProps => ({
    value: card[name],
    onChangeText: text => {
      const value = inForm[name](text);
      // True only on reaching the full length, so that replacing a digit in a full field doesn't
      // move the cursor on. A number is full at 19 characters, with its three spaces.
      const isDone = value.length === fullLength && card[name].length < fullLength;
      change({ ...card, [name]: value });
      if (isDone && next) inputs[next].current?.focus();
    },
    onFocus: () => {
      setPlace(name);
      setIsFocused(true);
      onFocus?.();
    },
    // The place is left as it is, so the layout stays when the cursor leaves.
    onBlur: () => setIsFocused(false),
    // Browsers and keyboards are to remember none of it.
    autoComplete: 'off',
    importantForAutofill: 'no',
    autoCorrect: false,
    spellCheck: false,
    inputMode: name === 'zip' ? 'text' : 'numeric',
    placeholderTextColor: textStyle.placeholderColor,
    style: [
      styles.input,
      isFocused && name === place && styles.focused,
      { fontSize: textStyle.fontSize, color: faults[name] ? textStyle.textErrorColor : textStyle.textColor },
    ],
  });

  // While the cursor's place is the number, code and ZIP shrink to no width but stay mounted, so
  // their refs remain. The hidden style's margin of -4 takes back the row's gap.
  return (
    <View testID={testID} style={[styles.field, style]}>
      <View style={isAtNumber ? styles.wide : styles.number}>
        <TextInput
          ref={inputs.number}
          {...part('number', 19, 'expiry')}
          // Once the others are typed, its end is enough to know it by.
          value={isAtNumber ? card.number : card.number.slice(-4)}
          placeholder="Card number"
          accessibilityLabel="Card number"
        />
      </View>
      <View style={styles.expiry}>
        <TextInput
          ref={inputs.expiry}
          {...part('expiry', 7, 'code')}
          placeholder="MM / YY"
          accessibilityLabel="Expiry date"
        />
      </View>
      <View style={isAtNumber ? styles.hidden : styles.code}>
        <TextInput
          ref={inputs.code}
          {...part('code', 3, 'zip')}
          placeholder="CVC"
          accessibilityLabel="Security code"
        />
      </View>
      <View style={isAtNumber ? styles.hidden : styles.zip}>
        <TextInput ref={inputs.zip} {...part('zip', 10)} placeholder="ZIP" accessibilityLabel="ZIP code" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8, gap: 4, overflow: 'hidden' },
  input: {
    width: '100%',
    height: 32,
    paddingVertical: 0,
    paddingHorizontal: 4,
    borderRadius: 4,
    outlineWidth: 0,
  },
  focused: { backgroundColor: '#f2f6ff' },
  wide: { flex: 1 },
  number: { flexGrow: 1, flexBasis: 44 },
  expiry: { flexBasis: 68 },
  code: { flexBasis: 44 },
  zip: { flexBasis: 64 },
  hidden: { width: 0, overflow: 'hidden', marginLeft: -4 },
});
