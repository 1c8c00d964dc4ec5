/*
 * Turns one posted payment into a proposed monthly bill that the user can correct before it is
 * sent. The payment arrives with the route, and its amount and date become the starting values of
 * the form. On confirmation the user's changes are laid over those values, and the result goes to
 * the bills slice under the transaction's id, with the untouched proposal logged beside it.
 */
import { addMonths } from 'date-fns';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CategoryName, type PostedTransaction } from '@/features/money/transactions/transactionRecords';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { DATE_PICKER_LONG_FORMAT, formatISODate, readDate } from '@/utils/dates';
import { BillSchedule } from '../billSchedules';
import { BillStage, billsCopy } from '../billsCopy';
import { confirmMissedBillCandidate, selectIsLoading } from '../billsSlice';
import { BillForm } from '../forms/BillForm';
import { TransactionScreenWrapper } from '../forms/TransactionScreenWrapper';
import { type PaymentDetails, usePaymentForm } from '../forms/usePaymentForm';

const copy = billsCopy[BillStage.BILL_ADD_CANDIDATE];

declare module '@/navigation/routes' {
  interface RouteParams {
    BillAddCandidateScreen: { transaction: PostedTransaction };
  }
}

/** Makes a bill of a payment that nobody has called one. */
export default function BillAddCandidateScreen({ route }: ScreenProps<'BillAddCandidateScreen'>) {
  const transaction = route.params?.transaction;
  useLeaveUnless(transaction);
  // Editor builds its form from the transaction in its hooks, so it is a component of its own that
  // is mounted only when there is one.
  return transaction ? <Editor transaction={transaction} /> : null;
}

const logChange = (change: Partial<PaymentDetails>) =>
  logEventDeprecated(AnalyticEvents.BILL_ADD_CANDIDATE_CHANGED, change);

function Editor({ transaction }: { transaction: PostedTransaction }) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  const { id, icon, description, date: paidOn } = transaction;
  // The sign is dropped, so '-12.5' ends up as '12.50' in the form. Zero and text that is no
  // number (NaN) are both falsy and leave the amount blank below.
  const amount = Math.abs(Number.parseFloat(transaction.amount));
  // addMonths stays within the following month: a payment of 31 January is proposed for the last
  // day of February.
  const proposal: PaymentDetails = {
    amount: amount ? amount.toFixed(2) : '',
    schedule: BillSchedule.MONTHLY,
    date: formatISODate(addMonths(readDate(paidOn), 1)),
  };
  const form = usePaymentForm(proposal, logChange);

  const add = () => {
    // Changes come last so that they win over the proposal; a field that was not touched keeps its
    // proposed value.
    const details = { ...proposal, ...form.changes };
    // What is paid once has been paid.
    const updated = { id, ...details, ...(details.schedule === BillSchedule.ONE_OFF && { date: paidOn }) };
    dispatch(confirmMissedBillCandidate.request(updated));
    logEventDeprecated(AnalyticEvents.BILL_ADD_CANDIDATE_SUBMITTED, {
      updated,
      original: { id, ...proposal },
    });
  };
  return (
    <TransactionScreenWrapper
      icon={icon}
      categoryId={CategoryName.BILLS}
      pageTitle={description}
      title={copy.HEADER}
      FixedFooter={
        <Button label={copy.BUTTON} disabled={!form.isReady} isLoading={isLoading} onPress={add} />
      }
    >
      <BillForm form={form} dateFormat={DATE_PICKER_LONG_FORMAT} />
    </TransactionScreenWrapper>
  );
}
