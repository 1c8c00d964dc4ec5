/*
 * Lets the user choose how much to borrow and go on to the next step. The carousel reports the
 * index of the card in the middle, the page keeps it in state, and the button turns it into an
 * amount when pressed. That amount goes into the store before the navigation, so the next page can
 * read it there. Pressing a card directly bypasses this page's button, as the carousel stores the
 * amount and navigates by itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { setSelectedAmount } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { BuilderIncentive } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { isLoanZeroUser } from '@/features/advances/salaryAdvance/salaryAdvanceHelpers';
import { useGetBuilderIncentive } from '@/features/advances/salaryAdvance/salaryAdvanceHooks';
import {
  isCheckingEligibility,
  selectEligibleAmounts,
  selectIsSalaryAdvanceDirectDepositEnabled,
  selectPaidLoanNumber,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { TipBubble } from '@/features/plus/onboarding/mainAccount/TipBubble';
import { useProfiledNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { requestCopy } from '../requestCopy';
import { CreditBuilderSetupIncentiveCard } from './CreditBuilderSetupIncentiveCard';
import { SpotAmountCarouselAmountScreen } from './SpotAmountCarouselAmountScreen';
import { UpsellBoost } from './UpsellBoost';

/**
 * The route name serves as analytics source, as key to the copy and as name for the performance
 * measure, so the copy has to have an entry under it.
 */
const source = Routes.SalaryAdvanceAmountScreen;
const copy = requestCopy[source];
/**
 * Shown only to users who borrow by direct deposit.
 */
const AMOUNT_SCREEN_TIP = 'FYI, you can’t get more than the value of your next direct deposit';

/** How much? */
export default function SalaryAdvanceAmountScreen() {
  const dispatch = useAppDispatch();
  const { navigate } = useProfiledNavigation();
  const isByDirectDeposit = useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled);
  const eligibleAmounts = useAppSelector(selectEligibleAmounts);
  // While this is true the carousel shows a loading card, the button is disabled and the page does
  // not count as interactive.
  const isChecking = useAppSelector(isCheckingEligibility);
  const paidLoanNumber = useAppSelector(selectPaidLoanNumber);
  // An index into eligibleAmounts, not an amount. It starts at 0 because the carousel starts on
  // its first card and does not report that position, only later changes.
  const [centre, setCentre] = useState(0);
  useLogRendered({ component: source, extra: { eligibleAmounts, paidLoanNumber } });

  // Taps are logged before the check for an amount, so one that leads nowhere is recorded as well.
  // With amounts [50, 100] and centre 1, 100 is stored and the user moves on.
  const goOn = () => {
    const amount = eligibleAmounts?.[centre];
    logEvent({
      route: source,
      component: 'primary_cta',
      action: AnalyticsEventAction.TAPPED,
      extra: { eligibleAmounts, paidLoanNumber, selectedAmount: amount },
    });
    // Covers an index for which the list has no entry as well as a missing list.
    if (!amount) return;
    logEventDeprecated(AnalyticEvents.SALARY_ADVANCE_SPOT_V2_CONTINUE_CLICKED, { amount });
    // Has to come before the navigation, as the amount is not passed along as a parameter.
    dispatch(setSelectedAmount(amount));
    // Direct-deposit users get an explanation first; the others go straight to the payment
    // options. The carousel makes the same choice for a pressed card, so a change here belongs
    // there too.
    const next = isByDirectDeposit
      ? Routes.DirectDepositAdvanceExplainedScreen
      : Routes.SalaryAdvancePaymentOptionsScreen;
    navigate({ source }, next, sideways);
  };

  // Built once and placed in one of two spots: in the fixed footer above the button, or on small
  // devices at the end of the scrolling content.
  const hints = (
    <>
      {!isLoanZeroUser(paidLoanNumber) && <Incentive />}
      {isByDirectDeposit && <TipBubble text={AMOUNT_SCREEN_TIP} />}
    </>
  );
  return (
    <ScreenTemplate
      hasBackButton
      performanceMeasure={{ screenName: source, interactive: !isChecking }}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          {!isSmallDevice && hints}
          <Button
            trackEvent
            label={copy.BUTTON}
            disabled={isChecking || !eligibleAmounts?.length}
            onPress={goOn}
          />
        </>
      }
    >
      <Header
        centered
        numberOfLines={2}
        weight={HeaderWeight.BOLD}
        size={TextSize.PAGE_TITLE}
        lineHeight={46}
      >
        {copy.HEADER}
      </Header>
      <Text centered size={TextSize.BODY} lineHeight={24} style={styles.subheader}>
        {copy.SUBHEADER}
      </Text>
      <View style={styles.carousel}>
        {(eligibleAmounts || isChecking) && (
          <SpotAmountCarouselAmountScreen
            skipEligibilityCheck
            items={(eligibleAmounts ?? []).map(amount => ({ amount }))}
            setSelectedItem={setCentre}
            loading={isChecking}
          />
        )}
      </View>
      {/* On a low phone they would lie over the amounts. */}
      {isSmallDevice && <View style={styles.hints}>{hints}</View>}
    </ScreenTemplate>
  );
}

/**
 * A component of its own, so that its hook runs only for users to whom the page shows an incentive
 * at all; those whom isLoanZeroUser picks out don't get it.
 */
function Incentive() {
  const { incentive, incentiveValue } = useGetBuilderIncentive();
  // Before subscribing the user is offered the boost, afterwards the setup of the card. Any other
  // state shows nothing.
  switch (incentive) {
    case BuilderIncentive.PRE_SUBSCRIPTION:
      return <UpsellBoost incentiveValue={incentiveValue} />;
    case BuilderIncentive.POST_SUBSCRIPTION:
      return <CreditBuilderSetupIncentiveCard incentiveValue={incentiveValue} />;
    default:
      return null;
  }
}

/**
 * The content and the carousel both grow, so the cards sit in the middle of the space left between
 * the texts and the footer.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: Spacing.S },
  subheader: { marginTop: Spacing.XXS },
  carousel: { flexGrow: 1, justifyContent: 'center', marginVertical: Spacing.M },
  hints: { gap: Spacing.S, paddingHorizontal: Spacing.S },
  footer: { gap: Spacing.S, padding: Spacing.S },
});
