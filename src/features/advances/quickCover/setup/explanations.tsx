/*
 * Holds the stages that mainly explain: the introduction, the card in use and the closing summary.
 * The introduction is fixed copy, the card stage reads the store by itself, and the summary takes
 * the threshold from the drawer's choice. The card stage asks for nothing; it relies on the
 * drawer's request for the payment methods.
 */
import { StyleSheet, View } from 'react-native';
import {
  selectActiveSalaryAdvanceCardDetails,
  selectPaymentMethodsLoading,
} from '@/features/advances/payments/paymentsSlice';
import { useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { AdvanceCard } from '../AdvanceCard';
import { quickCoverCopy } from '../quickCoverCopy';
import { readThreshold } from '../threshold';
import type { StageProps } from './stage';

const { INFO, CARD, SUCCESS } = quickCoverCopy.SETUP;

/**
 * The bullet text doubles as its key, so two bullets with the same wording would clash.
 */
export const QuickCoverSetupInfoStage = () => (
  <View style={styles.stage}>
    <Text hasRichText centered size={TextSize.BODY} lineHeight={24}>
      {INFO.SUBHEADER}
    </Text>
    {INFO.BULLETS.map(bullet => (
      <View key={bullet} style={styles.bullet}>
        <Image name={ImageName.SPARKLE_BLUE} width={30} height={40} />
        <Text hasRichText lineHeight={20} style={styles.bulletText}>
          {bullet}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Uses the same two selectors as the drawer, whose button for adding a card appears in the very
 * case where the text about a missing card is shown.
 */
export function QuickCoverSetupCardStage() {
  const card = useAppSelector(selectActiveSalaryAdvanceCardDetails);
  const isLoading = useAppSelector(selectPaymentMethodsLoading);
  // Comes before the check for a card, since a card that is still being fetched would otherwise be
  // reported as missing.
  if (isLoading) return <LoadingSpinner isAlternate style={styles.spinner} />;
  if (!card) {
    return (
      <Text size={TextSize.BODY} lineHeight={24}>
        {CARD.NO_CASH_ADVANCE_CARD.BODY}
      </Text>
    );
  }
  return (
    <View style={styles.stage}>
      <Text hasRichText size={TextSize.BODY} lineHeight={24}>
        {CARD.SUBHEADER}
      </Text>
      <View style={styles.card}>
        <AdvanceCard card={card} />
      </View>
      <Text size={TextSize.FOOTNOTE} lineHeight={18}>
        {CARD.PLAID_CONNECTION_LINK}
      </Text>
    </View>
  );
}

/**
 * The threshold is read from the text again, since the choice keeps it as typed. The fallback is
 * there for the type: an unreadable amount doesn't get past the threshold stage.
 */
export const QuickCoverSetupSuccessStage = ({ choice }: StageProps) => (
  <View style={styles.stage}>
    {SUCCESS.BULLETS(readThreshold(choice.balanceThreshold) ?? '').map(bullet => (
      <Text key={bullet} hasRichText size={TextSize.BODY} lineHeight={24}>
        {bullet}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  stage: { gap: Spacing.S },
  bullet: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  bulletText: { flex: 1 },
  card: { padding: Spacing.S, borderRadius: Radii.M, backgroundColor: colorRoles.background.base },
  spinner: { width: 100, height: 100, alignSelf: 'center' },
});
