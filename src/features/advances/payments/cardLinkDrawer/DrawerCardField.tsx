/*
 * Puts the card field into a bordered look and hands each change of the card up to its owner,
 * keeping no state itself.
 */
import { StyleSheet } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii } from '@/ui/tokens/spacing';
import { StripeCardField, type StripeCardFieldProps } from '../cardInput/StripeCardField';

type Props = {
  changeCard: StripeCardFieldProps['onChange'];
  hasCardError?: boolean;
  onFocus?: () => void;
};

/** The card field of drawers. It turns red for a card that is not the right one. */
export function DrawerCardField({ changeCard, hasCardError, onFocus }: Props) {
  // The full card details are asked for because the encryption needs number and code. In the style
  // array the later entry wins, so the red border replaces the usual one, and a false entry is
  // ignored.
  return (
    <StripeCardField
      dangerouslyGetFullCardDetails
      onChange={changeCard}
      onFocus={onFocus}
      textStyle={hasCardError ? { textColor: rebrandColors.reallyRed } : undefined}
      style={[styles.field, hasCardError && styles.wrong]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    borderWidth: 2,
    borderColor: rebrandColors.border,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.white,
  },
  wrong: { borderColor: rebrandColors.reallyRed },
});
