import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { InputField } from '@/ui/fields/InputField';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { selectSSN, setSSN } from '../walletSlice';

const FULL = 9;

/** A pasted number may have its hyphens; where four digits are wanted, those of a whole one are its last. */
export function readSSN(text: string, length: number) {
  const digits = text.replace(/\D/g, '');
  return digits.length === FULL ? digits.slice(-length) : digits.slice(0, length);
}

type Props = { label: string; placeholder: string; length: number; note: string };

/** What is typed here is held until it is sent, and kept nowhere. Each page begins with none. */
export function SSNField({ label, placeholder, length, note }: Props) {
  const dispatch = useAppDispatch();
  const ssn = useAppSelector(selectSSN);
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
