/*
 * Shows what is owed on an advance, the card it is taken from, and a button that starts the
 * repayment. The loan's figures come with the route params, while the card and the processing and
 * repaid flags come from the store. Opening the page asks for the cards and the repayment status;
 * pressing the button just dispatches a request, whose progress comes back through the selectors.
 * Without params the page still renders, with a hint in place of the breakdown and the button
 * disabled.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction, RenderEvents } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { getRepaymentStatus } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { LoanType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Snackbars } from '@/notices/Snackbars';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { Button } from '@/ui/buttons/Button';
import { drawerCopy } from '@/ui/drawers/copy';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, SHORT_DAY_MONTH_DATE } from '@/utils/dates';
import { useOnOpen } from '@/utils/hooks';
import type { AdvanceRepaymentParams } from '../advanceRepaymentParams';
import { getPaymentMethods, repayAdvance } from '../paymentActions';
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import {
  selectActiveSalaryAdvanceCardDetails,
  selectIsActiveSalaryAdvanceCardUsable,
  selectIsAdvanceRepaid,
  selectRepaymentProcessing,
} from '../paymentsSlice';
import { PaymentMethodsSection } from './PaymentMethodsSection';
import { RepaymentBreakdown } from './RepaymentBreakdown';

const copy = paymentMethodsCopy.PaymentMethodsAdvanceRepaymentScreen;
/**
 * Built once outside the component, so that useFetch and Fetched get the same array on each render
 * and follow the same request.
 */
const paymentMethods = [getPaymentMethods.request()];

/**
 * With 200 disbursed and 80 outstanding, 120 has been paid and is sent as "1.2e+2"; with 75 and 25
 * it is "50". Where the params are missing, Number(undefined) makes it the text "NaN", which does
 * not throw. The amount left is passed on as it came.
 */
const toExtra = ({ isLoanInPartialRepayment, ...loan }: AdvanceRepaymentParams) => ({
  isLoanInPartialRepayment,
  // Two digits are what the reports get of it: "1.2e+2".
  amountPaid: (Number(loan.totalDisbursedWithFees) - Number(loan.totalOutstanding)).toPrecision(2),
  amountLeft: loan.totalOutstanding,
});

/** Where an open advance is repaid before its day. */
export default function PaymentMethodsAdvanceRepaymentScreen({
  navigation,
  route: { params: loan = {} },
}: ScreenProps<'PaymentMethodsAdvanceRepaymentScreen'>) {
  const dispatch = useAppDispatch();
  const { top } = useSafeArea();
  // Kept in the store and not in the page, so a page that is closed and opened again during a
  // repayment still shows it running.
  const isProcessing = useAppSelector(selectRepaymentProcessing);
  const isRepaid = useAppSelector(selectIsAdvanceRepaid);
  const isCardUsable = useAppSelector(selectIsActiveSalaryAdvanceCardUsable);
  const card = useAppSelector(selectActiveSalaryAdvanceCardDetails);
  const { state } = useFetch(paymentMethods);
  // Tells a page opened with a loan from one opened by its name alone. Just undefined counts as
  // unknown: an empty text is still a known loan, and the label then has to do without an amount.
  const isLoanKnown = loan.totalOutstandingFormatted !== undefined;

  useOnOpen(() => {
    logEvent({
      component: 'repay_cash_advance',
      renderEvent: RenderEvents.RENDERED,
      extra: toExtra(loan),
    });
    // Asked for at each opening, whatever useFetch above already holds, because the card may have
    // changed since.
    dispatch(getPaymentMethods.request());
    // What is owed now tells later whether a payment without an answer has gone through.
    dispatch(getRepaymentStatus.request());
  });

  // The request carries no amount. The figures in the params reach the label and the reports, but
  // not the payment.
  const repay = () => {
    logEvent({
      component: 'repay_cash_advance_trigger_repayment',
      action: AnalyticsEventAction.TAPPED,
      extra: toExtra(loan),
    });
    dispatch(repayAdvance.request({ source: 'manage_salary_advance_ui' }));
  };
  const close = () => {
    logEvent({
      component: 'repay_cash_advance_close_button',
      action: AnalyticsEventAction.CLOSED,
      extra: toExtra(loan),
    });
    navigation.goBack();
  };

  // The label drops cents that are zero: "$75.00" becomes "$75", while "$50.05" stays. The button
  // needs a known loan, card details, a usable card and an advance not yet repaid; a running
  // repayment shows as loading instead. The card section is rendered as soon as a card is in the
  // store, but without one it waits for the fetch to end, so that nobody is asked to add a card
  // before it is known that there is none. The date caption is for loans repaid by direct deposit
  // that have a date.
  return (
    <ScreenTemplate
      contentContainerStyle={[styles.content, { paddingTop: top }]}
      FixedFooter={
        <Snackbars>
          <Button
            trackEvent
            label={copy.CTA.PRIMARY(loan.totalOutstandingFormatted?.replace(/[.,]00$/, ''))}
            onPress={repay}
            disabled={!isLoanKnown || !isCardUsable || !card || isRepaid}
            isLoading={isProcessing}
          />
        </Snackbars>
      }
    >
      <View style={styles.header}>
        <Header uppercase centered numberOfLines={1} weight={HeaderWeight.BOLD} size={22}>
          {loan.type === LoanType.INSTALLMENT_LOAN ? copy.LOAN_HEADER : copy.HEADER}
        </Header>
        <ActionButton
          icon={{ name: LineIconName.CROSS }}
          accessibilityLabel={drawerCopy.CLOSE}
          onPress={close}
          style={styles.close}
        />
      </View>
      {loan.isDirectDepositRepaymentMethod && loan.repaymentDate && (
        <Text centered lineHeight={20} style={styles.caption}>
          {copy.DATE_CAPTION[0]}
          <Text weight={TextWeight.BOLD}>{formatDate(loan.repaymentDate, SHORT_DAY_MONTH_DATE)}</Text>
          {copy.DATE_CAPTION[1]}
        </Text>
      )}
      <Text weight={TextWeight.SEMIBOLD} size={TextSize.BODY} style={styles.heading}>
        {copy.PAYMENT_METHOD}
      </Text>
      <Fetched requests={paymentMethods}>
        {(card || state === 'fetched') && <PaymentMethodsSection />}
      </Fetched>
      {isLoanKnown ? (
        <>
          <Text weight={TextWeight.SEMIBOLD} size={TextSize.BODY} style={styles.heading}>
            {copy.REPAYMENT_BREAKDOWN}
          </Text>
          <RepaymentBreakdown {...loan} />
        </>
      ) : (
        <Text centered color={colorRoles.content.secondary} style={styles.heading}>
          {copy.NOTHING_KNOWN}
        </Text>
      )}
    </ScreenTemplate>
  );
}

/**
 * The cross is positioned absolutely and takes no room in the header, so the title is centred over
 * the full width, with 36 kept free on both sides.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.M },
  // The title stays clear of the cross.
  header: { height: 40, justifyContent: 'center', paddingHorizontal: 36 },
  close: { position: 'absolute', top: 0, right: 0, height: 40, justifyContent: 'center', padding: 0 },
  caption: { marginTop: Spacing.S },
  heading: { marginTop: Spacing.L, marginBottom: Spacing.XXS },
});
