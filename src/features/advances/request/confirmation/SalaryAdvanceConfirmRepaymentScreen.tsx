/*
 * Asks for the final consent to an advance and sends the loan request. The figures and the
 * agreement's idempotency id come from the store, while the ticks are local state that goes down
 * to the terms as values and comes back as toggles. canBorrow enables the button by the ticks, and
 * borrow then checks the stored data before it dispatches. Meanwhile the page watches whether the
 * agreed repayment day can still be kept, and tells the user once it can't.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { FlowLogName } from '@/analytics/analyticsEventNames';
import { AnalyticEvents, finishFlowLog, logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { postLoan } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { RepaymentMethods } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import {
  selectIdempotencyRecordId,
  selectSalaryAdvanceIsLoading,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useProfiledDispatchedNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { send } from '@/notices/toasts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectIsPaying } from '@/state/shared/selectors';
import { useToday } from '@/state/useToday';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { AmountStamp } from '../AmountStamp';
import { requestCopy } from '../requestCopy';
import { canBorrow, isDayOver } from '../requestRules';
import { RepaymentDetails } from './RepaymentDetails';
import { RepaymentTerms } from './RepaymentTerms';
import { useRepaymentFacts } from './useRepaymentFacts';

const route = Routes.SalaryAdvanceConfirmRepaymentScreen;
const copy = requestCopy[route];
/**
 * This text belongs to the payment options page, so a change to it there also changes the toast
 * shown here.
 */
const { ANOTHER_DAY } = requestCopy.SalaryAdvancePaymentOptionsScreen.TOASTS;

/** A box to tick, which tells the logs what a press leads to. */
function useConsent(checkedEvent: string, uncheckedEvent: string) {
  // Starts unticked on each mount, so consent isn't carried over from an earlier visit.
  const [isChecked, setIsChecked] = useState(false);
  const toggle = () => {
    // isChecked still holds the value from before the press, which is why true picks the unchecked
    // event. Two presses on a fresh box log checkedEvent, then uncheckedEvent.
    logEventDeprecated(isChecked ? uncheckedEvent : checkedEvent);
    setIsChecked(!isChecked);
  };
  // Without as const the type would be an array of booleans or functions, and callers couldn't
  // tell the value from the toggle when they take the pair apart.
  return [isChecked, toggle] as const;
}

/** The last look before the money: what it costs and when it goes back stands here before the last press. */
export default function SalaryAdvanceConfirmRepaymentScreen() {
  const dispatch = useAppDispatch();
  const startProfiling = useProfiledDispatchedNavigation(route);
  const { selectedAmount, payoutType, repaymentDate, options, isByDirectDeposit } = useRepaymentFacts();
  const idempotencyRecordId = useAppSelector(selectIdempotencyRecordId);
  const isBorrowing = useAppSelector(state => selectIsPaying(state, 'advance'));
  // Either flag is enough to show the button as loading and to report the page as not yet
  // interactive.
  const isLoading = useAppSelector(selectSalaryAdvanceIsLoading) || isBorrowing;
  // The returned value isn't used. The lateness check below takes a new Date on each render, so it
  // is as current as the last render.
  useToday();
  // Both must be there before lateness is judged, which also makes the assertion on repaymentDate
  // in the next line hold.
  const hasAgreed = Boolean(idempotencyRecordId && repaymentDate);
  // A payment under way isn't called late: if the day ends while the request runs, neither the
  // toast nor the leave condition reacts. Once isBorrowing is false again, the day counts as
  // before.
  const isTooLate = hasAgreed && !isBorrowing && isDayOver(repaymentDate!, new Date(), options);
  // An agreement id is a condition for staying because borrow can't send anything without one.
  useLeaveUnless(idempotencyRecordId && !isTooLate);
  // Tied to the change of isTooLate, so later renders don't repeat the toast; the inner test keeps
  // a change back to false silent.
  useOnChange(() => {
    if (isTooLate) dispatch(send({ text: ANOTHER_DAY }));
  }, [isTooLate]);
  const [isTermsChecked, toggleTerms] = useConsent(
    AnalyticEvents.SA_REVIEW_AGREE_TERMS_CHECKED,
    AnalyticEvents.SA_REVIEW_AGREE_TERMS_UNCHECKED,
  );
  const [isACHPermissionChecked, toggleACH] = useConsent(
    AnalyticEvents.SA_REVIEW_AGREE_ACH_CHECKED,
    AnalyticEvents.SA_REVIEW_AGREE_ACH_UNCHECKED,
  );
  const [isSMSChecked, toggleSMS] = useConsent(
    AnalyticEvents.SA_REVIEW_AGREE_SMS_CHECKED,
    AnalyticEvents.SA_REVIEW_AGREE_SMS_UNCHECKED,
  );
  // The flow log is finished when this page opens, not when the loan is asked for.
  useOnOpen(() => {
    finishFlowLog(FlowLogName.CASH_ADVANCE_PAYMENT_OPTIONS_SCREEN_SEEN);
  });
  useLogRendered({
    component: route,
    extra: { isDirectDepositAdvanceEnabled: isByDirectDeposit, repaymentDate },
  });

  // The button can be enabled while data is missing, since canBorrow is given nothing but two
  // ticks. This guard stops such a press before anything is logged or sent, and an amount of 0
  // stops it too. The SMS tick isn't tested: it only sets smsReminder.
  const borrow = () => {
    if (!selectedAmount || !idempotencyRecordId || !payoutType || !repaymentDate) return;
    logEventDeprecated(AnalyticEvents.SA_REVIEW_LOAN_AGREED_PRESSED);
    // Spreading false adds no key, so specifiedRepaymentMethod is absent, not undefined, when the
    // repayment isn't by direct deposit.
    logEvent({
      route,
      component: 'primary_button',
      action: AnalyticsEventAction.TAPPED,
      extra: {
        isDirectDepositAdvanceEnabled: isByDirectDeposit,
        ...(isByDirectDeposit && { specifiedRepaymentMethod: RepaymentMethods.DIRECT_DEPOSIT }),
      },
    });
    // Started before the dispatch, so that work the request sets off at once falls within the
    // measurement.
    startProfiling();
    // The idempotency id is the stored one and isn't made anew for a press. A second press under
    // the same agreement sends the same id, by which the backend can recognise a repeat.
    dispatch(
      postLoan.request({
        loanAmount: selectedAmount,
        idempotencyRecordId,
        selectedPayoutType: payoutType,
        selectedRepaymentDate: repaymentDate,
        smsReminder: isSMSChecked,
        userHasAgreedToMassACH: isACHPermissionChecked,
      }),
    );
  };

  // The button's two states have different sources: disabled follows the ticks, isLoading follows
  // the store.
  return (
    <ScreenTemplate
      hasBackButton
      performanceMeasure={{ screenName: route, interactive: !isLoading }}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FlexFooter={
        <Button
          trackEvent
          label={copy.BUTTON}
          disabled={!canBorrow({ isTermsChecked, isACHPermissionChecked })}
          isLoading={isLoading}
          onPress={borrow}
        />
      }
    >
      <View style={styles.card}>
        <RepaymentHeader selectedAmount={selectedAmount} isDirectDepositAdvanceEnabled={isByDirectDeposit} />
        <RepaymentDetails />
      </View>
      <Header weight={HeaderWeight.BOLD} size={TextSize.SMALL_TITLE} style={styles.termsHeader}>
        {copy.REPAYMENT_TERMS_HEADER}
      </Header>
      <View style={styles.card}>
        <RepaymentTerms
          isTermsChecked={isTermsChecked}
          onTermsCheckboxPress={toggleTerms}
          isACHPermissionChecked={isACHPermissionChecked}
          onACHPermissionPress={toggleACH}
          isSMSChecked={isSMSChecked}
          onSMSCheckboxPress={toggleSMS}
        />
      </View>
    </ScreenTemplate>
  );
}

type HeaderProps = { selectedAmount?: number | null; isDirectDepositAdvanceEnabled: boolean };

/**
 * The stamp is left out for a missing or zero amount. Boolean matters here, because a bare 0 in
 * JSX would be rendered as text, which React Native doesn't allow outside a Text.
 */
function RepaymentHeader({ selectedAmount, isDirectDepositAdvanceEnabled: isByDirectDeposit }: HeaderProps) {
  return (
    <>
      <View style={styles.header}>
        <Header
          adjustsFontSizeToFit
          weight={HeaderWeight.BOLD}
          size={TextSize.PAGE_TITLE}
          lineHeight={46}
          style={styles.title}
        >
          {copy.HEADER}
        </Header>
        {Boolean(selectedAmount) && (
          <AmountStamp
            stampColor={isByDirectDeposit ? rebrandColors.purpleTint3 : rebrandColors.blueTint3}
            amount={selectedAmount!}
            scale={0.7}
            customStyle={{
              hasShadow: true,
              wrapperStyle: styles.amount,
              ...(isByDirectDeposit && { fillColor: rebrandColors.purple }),
            }}
          />
        )}
      </View>
      <Divider style={styles.divider} />
    </>
  );
}

/**
 * The stamp is placed absolutely and takes no room in the header row, so its size doesn't narrow
 * the title.
 */
const styles = StyleSheet.create({
  content: { padding: Spacing.S },
  termsHeader: { marginTop: Spacing.M, marginBottom: Spacing.XS },
  card: { padding: Spacing.S, borderRadius: Radii.XL, backgroundColor: rebrandColors.trustyBlue },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1 },
  amount: { position: 'absolute' },
  divider: { marginVertical: Spacing.S },
  footer: { paddingHorizontal: 0, paddingVertical: Spacing.S },
});
