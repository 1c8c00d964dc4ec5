/*
 * Lays out one linked card as a row: a logo or a general card icon, the name and last digits above
 * the expiry, then whatever children the caller passes. All it shows comes from its props. It
 * reads no store and handles no presses, so a caller that wants the row to be tappable wraps it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { providerImages } from '@/config/appConstants';
import type { PaymentCardProvider } from '@/config/enumerations';
import type { CardDetails } from '@/features/advances/payments/paymentRecords';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { capitalizeFirstLetterOfWord } from '@/utils/text';
import { quickCoverCopy } from './quickCoverCopy';

const copy = quickCoverCopy.SETUP.CARD;

/** The card to which advances are paid. What is done about it stands at its end. */
export function AdvanceCard({ card, children }: { card: CardDetails; children?: ReactNode }) {
  const { provider, cardType, last4Digits, expiryMonth, expiryYear } = card;
  // Lower-casing makes the lookup independent of how the provider is capitalised. The cast checks
  // nothing at run time: a provider without an entry gives undefined, and the icon is drawn
  // instead.
  const logo = providerImages[provider.toLowerCase() as PaymentCardProvider];
  // Empty parts are dropped before joining, so a card without a type shows its provider with no
  // trailing space.
  const name = [provider, cardType].filter(Boolean).map(capitalizeFirstLetterOfWord).join(' ');
  return (
    <View style={styles.row}>
      {logo ? (
        <Image source={{ uri: logo }} width={50} height={32} />
      ) : (
        <LineIcon name={LineIconName.CARD} margin={LineIconMargin.NONE} />
      )}
      <View style={styles.texts}>
        <Text size={TextSize.BODY}>{`${name}${copy.ASTERISK}${last4Digits}`}</Text>
        <Text size={TextSize.FOOTNOTE} color={colorRoles.content.tertiary}>
          {copy.CARD_EXPIRY(expiryMonth, expiryYear)}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  texts: { flex: 1, gap: 2 },
});
