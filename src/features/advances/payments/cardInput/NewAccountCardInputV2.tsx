/*
 * Draws a payment card with a field to type into, the card's type above and the owner's name
 * below. The bank's colour becomes the background if it is usable, and the text colour is worked
 * out from whatever background results. Typing is left to StripeCardField, which gets the
 * remaining props and the ref, so the card data goes from there to the caller's onChange and is
 * not kept here.
 */
import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PaymentCardType } from '@/config/enumerations';
import type { BankAccount } from '@/features/money/accounts/bankRecords';
import { selectUserFirstName, selectUserFullName } from '@/features/profile/user/userSlice';
import type { CardFieldHandle } from '@/platform/cardEntry';
import { useAppSelector } from '@/state/hooks';
import { validateImageSource } from '@/ui/pictures/ImageLocal';
import TransactionIcon from '@/ui/pictures/TransactionIcon';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { calculateContrastingColor, isHexColor } from '@/ui/tokens/colorUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { StripeCardField, type StripeCardFieldProps } from './StripeCardField';

type Props = Pick<StripeCardFieldProps, 'onChange' | 'onFocus' | 'dangerouslyGetFullCardDetails'> & {
  paymentCardType: PaymentCardType;
  mainAccount?: Pick<BankAccount, 'bankPrimaryColor' | 'bankIcon'> | null;
  /**
   * Applied last, so it can override the card's own style. A background given here does not change
   * the text colour, which still follows the bank's colour or the fallback.
   */
  cardWrapperStyle?: StyleProp<ViewStyle>;
  inputFieldStyle?: StyleProp<ViewStyle>;
  cardFieldRef?: Ref<CardFieldHandle>;
};

/** A card in the colours of the user's bank, to be filled in. */
export function NewAccountCardInputV2({
  paymentCardType,
  mainAccount,
  cardWrapperStyle,
  inputFieldStyle,
  cardFieldRef,
  ...field
}: Props) {
  // The names are joined with || further down, so an empty full name also falls through to the
  // first name, and then to the placeholder text.
  const fullName = useAppSelector(selectUserFullName);
  const firstName = useAppSelector(selectUserFirstName);
  const bankColor = mainAccount?.bankPrimaryColor;
  // Anything but a hex colour, such as 'blurple' or null, is replaced before the contrast is
  // calculated. The text therefore suits the ground that is drawn, and the calculation gets a
  // value it can work with.
  const backgroundColor = isHexColor(bankColor) ? bankColor : rebrandColors.blueTint1;
  const color = calculateContrastingColor(backgroundColor);
  const bankIcon = mainAccount?.bankIcon;

  return (
    <View style={[styles.card, { backgroundColor }, cardWrapperStyle]}>
      <View style={styles.band}>
        <Text uppercase weight={TextWeight.BOLD} size={TextSize.HEADLINE} color={color} style={styles.type}>
          {paymentCardType}
        </Text>
      </View>
      <View style={styles.inset}>
        <StripeCardField {...field} ref={cardFieldRef} style={inputFieldStyle} />
      </View>
      <View style={styles.owner}>
        <Text
          numberOfLines={1}
          weight={TextWeight.BOLD}
          size={TextSize.BODY}
          color={color}
          style={styles.name}
        >
          {fullName || firstName || '<YOUR NAME HERE>'}
        </Text>
        {bankIcon && validateImageSource(bankIcon) && <TransactionIcon primarySrc={bankIcon} />}
      </View>
    </View>
  );
}

/**
 * The inset is white so that the field's usual black text stays readable whatever the bank's
 * colour is. In the owner row the name may shrink, and is cut to one line, which leaves room for
 * the icon; the minimum height keeps the row from collapsing without one.
 */
const styles = StyleSheet.create({
  card: { borderRadius: Radii.XL, overflow: 'hidden' },
  band: { marginTop: Spacing.S, padding: Spacing.XXS, backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  type: { textAlign: 'right', paddingHorizontal: Spacing.XXS },
  inset: { margin: Spacing.S, borderRadius: Radii.M, backgroundColor: rebrandColors.white },
  owner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.XS,
    minHeight: 40,
    paddingHorizontal: Spacing.S,
    marginBottom: Spacing.S,
  },
  name: { flexShrink: 1 },
});
