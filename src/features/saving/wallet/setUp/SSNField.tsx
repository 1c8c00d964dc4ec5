/*
 * A masked number field whose value lives in the wallet slice rather than in the component, with a
 * note below it. Typed text passes through readSSN before it is stored, and the field shows what
 * was stored. Since there is one value in the store, two of these fields at once would show the
 * same digits.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { readSSN } from '@/features/profile/kyc/socialSecurityNumber';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { InputField } from '@/ui/fields/InputField';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { selectSSN, setSSN } from '../walletSlice';

/**
 * The length is handed to readSSN with each change, so a page decides how much of the number it
 * asks for.
 */
type Props = { label: string; placeholder: string; length: number; note: string };

/** What is typed here is held until it is sent, and kept nowhere. Each page begins with none. */
export function SSNField({ label, placeholder, length, note }: Props) {
  const dispatch = useAppDispatch();
  const ssn = useAppSelector(selectSSN);
  // Runs once when the field mounts, as dispatch stays the same. Without it, a number typed on an
  // earlier page would still be in the field.
  useEffect(() => {
    dispatch(setSSN(''));
  }, [dispatch]);
  return (
    <>
      <InputField
        secureTextEntry
        label={label}
        placeholder={placeholder}
        keyboardType="number-pad"
        value={ssn}
        onChangeText={text => dispatch(setSSN(readSSN(text, length)))}
      />
      <Text size={TextSize.FOOTNOTE} color={rebrandColors.blackTint1} style={styles.note}>
        {note}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({ note: { marginTop: Spacing.XXS } });
