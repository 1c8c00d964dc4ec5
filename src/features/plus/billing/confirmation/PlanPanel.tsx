/*
 * Draws the inside of the confirmation panel in two forms, one for a plan at its usual price and
 * one for a discounted plan. Both take the same props, so the screen can put either in the same
 * place. Both end in CardRow, which reads the paying card from the store and, within a test,
 * offers to change it. That opens a drawer, and onUpdateCard reports to the screen when a new card
 * is submitted and when it is linked.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { CardLinkingIntent, CardLinkPurpose } from '@/features/advances/payments/paymentEnums';
import { selectActiveSubscriptionCardDetails } from '@/features/advances/payments/paymentsSlice';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import type { SubscriptionPlan } from '@/features/plus/subscription/subscriptionPlan';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { threeMonthsForOne } from '../discountTexts';
import { plusBillingCopy } from '../plusBillingCopy';
import { PlusConfirmationBenefits } from './PlusConfirmationBenefits';
import { useIsInUpdateButtonTest } from './updateButtonTest';

const copy = plusBillingCopy.PlusOnboardingConfirmSubscriptionScreen;
const route = Routes.PlusOnboardingConfirmSubscriptionScreen;

export type PanelProps = {
  /**
   * Passed on unchanged to the list of benefits, whose wording depends on it.
   */
  showNonDebitCardWarning: boolean;
  /**
   * Must be there already: the screen draws a panel only once it has found the plan.
   */
  selectedPlan: SubscriptionPlan;
  /** Whether another card is on its way: what is shown meanwhile stays. */
  onUpdateCard: (isUpdating: boolean) => void;
};

/** The plan at its usual price. */
export const PlusConfirmContent = ({ showNonDebitCardWarning, selectedPlan, onUpdateCard }: PanelProps) => (
  <>
    <View style={styles.row}>
      <Text size={15} lineHeight={26}>
        {copy.YOUR_PLAN}
      </Text>
      <Text size={26} lineHeight={32} weight={TextWeight.BOLD} color={rebrandColors.blue}>
        {copy.AMOUNT(selectedPlan.currencyCode, selectedPlan.amount)}
        <Text size={15}>
          {selectedPlan.name === SubscriptionPlanName.PLUS_ANNUAL ? copy.ANNUAL : copy.MONTHLY}
        </Text>
      </Text>
    </View>
    <PlusConfirmationBenefits showNonDebitCardWarning={showNonDebitCardWarning} />
    <Row label={copy.YOUR_FIRST_PAYMENT} value={copy.TODAY} />
    <CardRow isDiscountedSubscription={false} onUpdateCard={onUpdateCard} />
  </>
);

/** Several periods for the price of fewer: what is paid now, what is free, and what comes after. */
export function PlusConfirmDiscountContent(props: PanelProps) {
  const { amount, currencyCode, name } = props.selectedPlan;
  // The plan's amount as it stands. Nothing is subtracted here, since the discount is told as free
  // periods in a row of their own.
  const price = copy.AMOUNT(currencyCode, amount);
  // The same threeMonthsForOne goes into the discount line, the free periods, the next payment
  // date and the disclaimer, so that the four agree with each other. Text with other terms in just
  // one of them would contradict the rest.
  return (
    <>
      <Header uppercase size={22} weight={HeaderWeight.BOLD}>
        {copy.SUBTITLE}
      </Header>
      <Text size={15} lineHeight={20} weight={TextWeight.BOLD} style={styles.discount}>
        {copy.DISCOUNT(threeMonthsForOne, name)}
      </Text>
      <PlusConfirmationBenefits showNonDebitCardWarning={props.showNonDebitCardWarning} />
      <Row isLarge label={copy.PAY_NOW} value={price} />
      <Row
        isLarge
        label={copy.FREE_PERIODS(threeMonthsForOne, props.selectedPlan)}
        value={copy.FREE}
        color={rebrandColors.positiveGreen}
      />
      <Row label={copy.YOUR_NEXT_PAYMENT} value={copy.NEXT_PAYMENT_DATE(threeMonthsForOne)} />
      <Text size={10} lineHeight={16} color={rebrandColors.grey} style={styles.disclaimer}>
        {copy.DISCLAIMER(threeMonthsForOne, currencyCode, amount)}
      </Text>
      <CardRow isDiscountedSubscription onUpdateCard={props.onUpdateCard} />
    </>
  );
}

/**
 * isLarge changes size and line height together: 26 on 32 when set, otherwise the callout size on
 * 20.
 */
type RowProps = { label: string; value: string; isLarge?: boolean; color?: string };

/**
 * Each row brings its own line and space at the top, so rows can be stacked or left out without
 * separators between them.
 */
const Row = ({ label, value, isLarge, color }: RowProps) => (
  <View style={[styles.row, styles.divided]}>
    <Text lineHeight={20} style={styles.label}>
      {label}
    </Text>
    <Text
      size={isLarge ? 26 : TextSize.CALLOUT}
      lineHeight={isLarge ? 32 : 20}
      weight={TextWeight.BOLD}
      color={color}
    >
      {value}
    </Text>
  </View>
);

/** What pays, and the way to have another card pay. */
function CardRow({
  isDiscountedSubscription,
  onUpdateCard,
}: Pick<PanelProps, 'onUpdateCard'> & { isDiscountedSubscription: boolean }) {
  const navigation = useStackNavigation();
  // Undefined as long as the store has no active subscription card. As it is read from the store,
  // the row changes by itself when another card becomes the active one.
  const last4Digits = useAppSelector(selectActiveSubscriptionCardDetails)?.last4Digits;
  const isInUpdateButtonTest = useIsInUpdateButtonTest();
  // Has to come after the hooks, which React needs in the same order on each render. Without known
  // digits both the row and the update button are left out.
  if (!last4Digits) return null;

  // Logs the tap and opens the drawer for a new subscription card. The two callbacks frame the
  // time in which the card is being replaced.
  const update = () => {
    logEvent({
      component: 'update_card_cta',
      action: AnalyticsEventAction.TAPPED,
      route,
      extra: {
        isInPaymentMethodsReviewSubscriptionScreenCardUpdateButtonBSide: isInUpdateButtonTest,
        isDiscountedSubscription,
      },
    });
    navigation.navigate(Routes.CardLinkDrawer, {
      cardLinkPurpose: [CardLinkPurpose.SUBSCRIPTION],
      cardLinkingIntent: CardLinkingIntent.ADD_NEW,
      onSuccessNavigation: { pop: true, goBack: false },
      // Set on submitting, so that the screen doesn't swap this panel for its spinner when payment
      // methods load. Otherwise this row would be unmounted in the middle of the update.
      onSubmitCallback: () => onUpdateCard(true),
      // From here on, loading shows the spinner in the panel again.
      onSuccessCallback: () => onUpdateCard(false),
    });
  };

  // Everybody with a card sees which one pays; only the button below the row depends on the test.
  return (
    <>
      <Row label={copy.PAID_WITH} value={copy.CARD_ENDING(last4Digits)} />
      {isInUpdateButtonTest && (
        <Touchable accessibilityRole="button" reach={12} onPress={update} style={styles.update}>
          <Text weight={TextWeight.BOLD} color={colorRoles.content.accent}>
            {copy.UPDATE_CARD}
          </Text>
        </Touchable>
      )}
    </>
  );
}

/**
 * A row may wrap, so a value that doesn't fit beside its label moves to the next line. The label
 * may also shrink, so one that is wider than the panel breaks into several lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.XS,
  },
  divided: {
    marginTop: Spacing.S,
    paddingTop: Spacing.S,
    borderTopWidth: 1,
    borderTopColor: colorRoles.border.transparent,
  },
  label: { flexShrink: 1 },
  discount: { marginTop: 10, marginBottom: 20 },
  disclaimer: { marginTop: Spacing.XS },
  update: { alignSelf: 'flex-end', marginTop: Spacing.XXS },
});
