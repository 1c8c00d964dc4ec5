/*
 * Draws the card input of the drawer from the controls it is handed and keeps no state itself.
 * Changes in the field go straight to `changeCard`, and `hasCardError` comes back to colour the
 * field.
 */
import { StyleSheet } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii } from '@/ui/tokens/spacing';
import { StripeCardField } from '../cardInput/StripeCardField';
import type { CardLinkControls } from './useCardLinkDrawer';

/** The drawer's card field. It turns red for a card that is not the right one. */
export function DrawerCardField({ changeCard, hasCardError }: CardLinkControls) {
  // The error style stands last in the array, so its border colour wins over the usual one.
  return (
    <StripeCardField
      dangerouslyGetFullCardDetails
      onChange={changeCard}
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
