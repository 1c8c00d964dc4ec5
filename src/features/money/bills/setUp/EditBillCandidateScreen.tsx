/*
 * Edits one candidate and hands the result back to the list through the callbacks in the route
 * parameters; it dispatches nothing itself. The form starts from the bill and reports what was
 * changed, and on each render the bill and those changes are merged into an edited version. Both
 * buttons close the drawer through useFinishDrawer and pass on that version, one as a correction,
 * the other for removal.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { Button, SecondaryDangerButton } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { DATE_PICKER_LONG_FORMAT } from '@/utils/dates';
import type { BillCandidate } from '../billCandidates';
import { BillStage, billsCopy } from '../billsCopy';
import { selectIsLoading } from '../billsSlice';
import { BillForm } from '../forms/BillForm';
import { TransactionScreenWrapper } from '../forms/TransactionScreenWrapper';
import { type PaymentDetails, usePaymentForm } from '../forms/usePaymentForm';

const copy = billsCopy[BillStage.EDIT_BILL_CANDIDATE];

type Params = {
  bill: BillCandidate;
  handleUpdateBillCandidate: (bill: BillCandidate) => void;
  /**
   * The second argument is false from here, because the bill was removed with the button.
   */
  handleDeleteBillCandidate: (bill: BillCandidate, swiped: boolean) => void;
};
declare module '@/navigation/routes' {
  interface RouteParams {
    EditBillCandidateScreen: Params;
  }
}

/** Corrects a bill that was found, for the list that it is opened from. */
export default function EditBillCandidateScreen({ route }: ScreenProps<'EditBillCandidateScreen'>) {
  useLeaveUnless(route.params?.bill);
  return route.params?.bill ? <Editor {...(route.params as Params)} /> : null;
}

/**
 * The form's names are translated into those of a candidate, so that changes are logged under the
 * same names as the submitted bill. Fields that were not changed are undefined.
 */
const logChange = ({ amount, schedule, date }: Partial<PaymentDetails>) =>
  logEventDeprecated(AnalyticEvents.BILL_EDIT_CANDIDATE_CHANGED, {
    nextAmountExpected: amount,
    schedule,
    nextPaymentExpected: date,
  });

function Editor({ bill, handleUpdateBillCandidate, handleDeleteBillCandidate }: Params) {
  const finish = useFinishDrawer();
  const isLoading = useAppSelector(selectIsLoading);
  const form = usePaymentForm(
    {
      amount: bill.nextAmountExpected.toFixed(2),
      schedule: bill.schedule,
      date: bill.nextPaymentExpected,
    },
    logChange,
  );
  // These defaults apply to undefined only, so an amount that was emptied stays '' and becomes 0
  // below. The amount is text when typed and a number when untouched, and Number takes both:
  // '13.20' gives 13.2, an untouched 12.5 stays 12.5. The date falls back to the old one even when
  // it is blank.
  const { amount = bill.nextAmountExpected, schedule = bill.schedule, date } = form.changes;
  const edited: BillCandidate = {
    ...bill,
    nextAmountExpected: Number(amount),
    schedule,
    nextPaymentExpected: date || bill.nextPaymentExpected,
  };

  const confirm = () =>
    finish(() => {
      // Here the list gets the new version, still under the same id, by which it finds the row to
      // replace.
      handleUpdateBillCandidate(edited);
      logEventDeprecated(AnalyticEvents.BILL_EDIT_CANDIDATE_SUBMITTED, { updated: edited, original: bill });
    });
  return (
    <TransactionScreenWrapper
      icon={bill.icon ?? undefined}
      categoryId={CategoryName.BILLS}
      pageTitle={bill.description}
      title={copy.HEADER}
      FixedFooter={
        <>
          <Button
            label={copy.CONFIRM_BUTTON}
            disabled={!form.isReady}
            isLoading={isLoading}
            onPress={confirm}
          />
          <SecondaryDangerButton
            label={copy.DELETE_BUTTON}
            isLoading={isLoading}
            onPress={() => finish(() => handleDeleteBillCandidate(edited, false))}
          />
        </>
      }
    >
      <BillForm form={form} dateFormat={DATE_PICKER_LONG_FORMAT} />
    </TransactionScreenWrapper>
  );
}
