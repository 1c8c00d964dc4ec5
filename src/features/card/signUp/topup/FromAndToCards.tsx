/*
 * Shows the paying card and the credit builder card side by side, with a link below for changing
 * the first. Both halves are drawn by the same local helper, and the press is left to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { PaymentCardProvider } from '@/config/enumerations';
import { ProviderLogo } from '@/features/card/addMoney/ProviderLogo';
import type { SubscriptionPaymentCard } from '@/features/card/state/cardRecords';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { capitalizeFirstLetterOfWord } from '@/utils/text';
import { topupCopy } from './topupCopy';

const copy = topupCopy.FROM_AND_TO;

type Props = { topupCard: SubscriptionPaymentCard; onChangeCard: () => void };

/** Which card pays for which. */
export function FromAndToCards({ topupCard, onChangeCard }: Props) {
  // The defaults replace undefined only, not null. Without digits the label simply ends after the
  // asterisk.
  const { provider = '', last4Digits = '' } = topupCard;
  // A plain function called during render, not a component. The logo is chosen by name and the
  // text is passed separately, since the two ends word their labels differently.
  const end = (name: string, label: string) => (
    <View style={styles.end}>
      <ProviderLogo provider={name} width={50} height={32} />
      <Text numberOfLines={2} weight={TextWeight.MEDIUM} style={styles.label}>
        {label}
      </Text>
    </View>
  );
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {end(provider, `${capitalizeFirstLetterOfWord(provider)} *${last4Digits}`)}
        <Text color={rebrandColors.grey}>{copy.TO}</Text>
        {end(PaymentCardProvider.CREDIT_BUILDER, copy.CREDIT_BUILDER_CARD)}
      </View>
      <Touchable accessibilityRole="link" reach={12} onPress={onChangeCard}>
        <Text color={rebrandColors.blue}>{copy.CHANGE}</Text>
      </Touchable>
    </View>
  );
}

/**
 * Equal flex gives both ends the same width around the word between them, and flexShrink lets a
 * long label wrap within its half.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.XS },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  end: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  label: { flexShrink: 1 },
});
