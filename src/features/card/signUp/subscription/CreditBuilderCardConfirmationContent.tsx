/*
 * Draws the box that sums up the subscription: price, benefits and the card that pays. Plan and
 * card are handed in by the caller, and each part appears only when its data is there, so the box
 * can be shown before either is known. The one action logs the tap and opens the page for changing
 * the card, with the subscribe page given as the place to go to afterwards.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import type { SubscriptionPaymentCard } from '@/features/card/state/cardRecords';
import type { SubscriptionPlan } from '@/features/plus/subscription/subscriptionPlan';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { SecondaryAccessoryButton } from '@/ui/buttons/Button';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { capitalizeFirstLetterOfWord } from '@/utils/text';
import { subscriptionCopy } from './subscriptionCopy';

const copy = subscriptionCopy.CREDIT_BUILDER_CARD_CONFIRMATION_CONTENT;
/**
 * Serves twice: taps are logged under this route, and the page for changing the card is told to
 * lead to it on success.
 */
const route = Routes.CreditBuilderCardOnboardingSubscribeScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

type Props = {
  /**
   * Without a card the divider and the update button are missing too, so the card can't be changed
   * from here.
   */
  card?: SubscriptionPaymentCard;
  /**
   * Without a plan the heading and the benefits still stand; only the price is left out.
   */
  selectedPlan?: SubscriptionPlan;
  style?: StyleProp<ViewStyle>;
};

/** What the plan costs and brings, and what pays for it. */
export function CreditBuilderCardConfirmationContent({ card, selectedPlan, style }: Props) {
  const navigation = useStackNavigation();
  const update = () => {
    logTap('CreditBuilderCardConfirmationContentUpdateCard');
    navigation.navigate(Routes.CreditBuilderCardOnboardingUpdateSubscriptionCardScreen, {
      ...sideways,
      onSuccessGoToRoute: route,
    });
  };
  return (
    <View style={[styles.box, style]}>
      <View style={styles.row}>
        <Text size={TextSize.BODY}>{copy.HEADER}</Text>
        {selectedPlan?.amount && (
          <Text size={TextSize.HEADLINE} weight={TextWeight.MEDIUM}>
            {copy.AMOUNT(selectedPlan.currencyCode, selectedPlan.amount)}
            <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
              {copy.MONTHLY}
            </Text>
          </Text>
        )}
      </View>
      <Text size={15} lineHeight={28}>
        {copy.BENEFITS}
      </Text>
      {card && (
        <>
          <Divider />
          <View style={styles.row}>
            <Text>{copy.PAID_WITH}</Text>
            <View style={styles.card}>
              <Text weight={TextWeight.MEDIUM}>{capitalizeFirstLetterOfWord(card.provider ?? '')}</Text>
              <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey} style={styles.account}>
                {copy.CONNECTED_ACCOUNT}
              </Text>
            </View>
            <SecondaryAccessoryButton label={copy.UPDATE} onPress={update} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Rows wrap, and the middle column takes the free width but counts as at least 90 wide. Gaps
 * aside, a label of 80 and a button of 100 need 80 + 90 + 100 = 270; in a narrower row the button
 * moves down.
 */
const styles = StyleSheet.create({
  box: {
    gap: Spacing.S,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    gap: Spacing.XXS,
  },
  // Where the words need more than that, the button goes below.
  card: { flex: 1, minWidth: 90, alignItems: 'flex-end' },
  account: { textAlign: 'right' },
});
