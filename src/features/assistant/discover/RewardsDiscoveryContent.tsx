/*
 * Shows a card about cashback with the sum earned so far in its header. Access to the rewards
 * feature picks the body: the user's offers, or a single quick reply that asks the assistant to
 * sign the user up. The offers open an editing screen through navigation, while the sign-up goes
 * by way of the chat.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureAccess } from '@/config/features';
import { MerchantOfferSummary } from '@/features/saving/rewards/offers/MerchantOfferSummary';
import { RewardsFenuOffers } from '@/features/saving/rewards/offers/RewardsFenuOffers';
import { rewardsStrings } from '@/features/saving/rewards/rewardsStrings';
import { selectTotalCashbackEarned } from '@/features/saving/wallet/walletSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useCanUseFeature } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { Card } from '@/ui/cards/Card';
import { GenericListHeader } from '@/ui/lists/GenericListHeader';
import { Currency } from '@/ui/text/Currency';
import { getFontFamily, Text, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { GenericDiscoverQuickReply } from './GenericDiscoverQuickReply';

/**
 * Has the shape of a quick reply and no template, so a press sends the command at once, together
 * with the postback.
 */
const signUp = {
  ctaText: rewardsStrings.SETUP_CASHBACK_CTA,
  command: rewardsStrings.SETUP_CASHBACK_COMMAND,
  postback: 'REWARDS_SIGN_UP',
};

/** The user's cashback, or the way to it. */
export function RewardsDiscoveryContent() {
  const navigation = useStackNavigation();
  const canUseRewards = useCanUseFeature(FeatureAccess.REWARDS);
  // A total of exactly 0 leaves the right side of the header empty. The comparison gives false
  // there, which React doesn't draw, whereas `total && …` would hand it the 0 itself.
  const total = useAppSelector(selectTotalCashbackEarned);
  // Editing and pressing an offer lead to the same screen with the same parameters, so a change
  // here affects both ways in.
  const openOffers = () => navigation.navigate(Routes.OffersScreen, { editing: true, closeOnSave: true });
  return (
    <Card>
      <GenericListHeader
        title={rewardsStrings.DAILY_CASH}
        titleStyle={styles.title}
        wrapStyle={styles.header}
        Right={() => total !== 0 && <RewardsEarned total={total} />}
      />
      {canUseRewards ? (
        <>
          <MerchantOfferSummary onEditPress={openOffers} onOfferPress={openOffers} />
          <RewardsFenuOffers />
        </>
      ) : (
        <GenericDiscoverQuickReply item={signUp} />
      )}
    </Card>
  );
}

/**
 * The words and the sum are set in different fonts, and the row aligns them on their baseline and
 * not on their boxes.
 */
const RewardsEarned = ({ total }: { total: number }) => (
  <View style={styles.earned}>
    <Text color={colors.white} style={styles.label}>
      {rewardsStrings.EARNED_SO_FAR}
    </Text>
    <Currency amount={total} currencyStyles={styles.total} />
  </View>
);

/**
 * The header has a blue ground, so the title, the label and the sum must all be set to white here.
 * The label is dimmed to 0.7 to let the sum stand out.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: rebrandColors.blue },
  title: { color: colors.white },
  earned: { flexDirection: 'row', alignItems: 'baseline', gap: Spacing.XXXS },
  label: { opacity: 0.7 },
  total: { color: colors.white, fontFamily: getFontFamily(TextWeight.BOLD) },
});
