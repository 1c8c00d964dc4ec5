/*
 * Lets the user check and correct the amount, frequency and date worked out from the chosen
 * paychecks, then asks for the income to be created. The form starts from the candidate and
 * reports its changes, which are laid over the candidate on submit. The worker that handles the
 * request does the navigation, so nothing here moves on by itself.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { TransactionScreenWrapper } from '@/features/money/bills/forms/TransactionScreenWrapper';
import { toAmountText, usePaymentForm } from '@/features/money/bills/forms/usePaymentForm';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { IncomeForm } from '../IncomeForm';
import { createIncome } from '../incomeActions';
import { incomeCopy } from '../incomeCopy';
import { IncomeCreationSource, IncomeStage } from '../incomeEnums';
import type { IncomeCandidate } from '../incomeRecords';
import { selectIsLoading } from '../incomeSelectors';

const copy = incomeCopy[IncomeStage.CONFIRM_PAYCHECK];

type Params = { incomeCandidate: IncomeCandidate; transactionIds: string[] };
declare module '@/navigation/routes' {
  interface RouteParams {
    IncomeConfirmPaycheckScreen: Params;
  }
}

/** What the paychecks come to, before an income is made of them. */
export default function IncomeConfirmPaycheckScreen({ route }: ScreenProps<'IncomeConfirmPaycheckScreen'>) {
  // Called before the condition so that the order of hooks stays the same. The editor is drawn
  // only once there is a candidate to seed the form.
  useLeaveUnless(route.params?.incomeCandidate);
  return route.params?.incomeCandidate ? <Editor {...(route.params as Params)} /> : null;
}

function Editor({ incomeCandidate: candidate, transactionIds }: Params) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  // A candidate without a frequency starts with an empty schedule, as the form works with text.
  const form = usePaymentForm({
    amount: toAmountText(candidate.amountMax),
    schedule: candidate.frequency ?? '',
    date: candidate.nextTransactionDate,
  });
  const create = () => {
    // A field missing from the changes falls back to the candidate. If only the amount goes from
    // 1000 to 1200, the result has 1200 with the candidate's own frequency and date.
    const {
      amount: amountMax = candidate.amountMax,
      schedule: frequency = candidate.frequency,
      date: nextTransactionDate = candidate.nextTransactionDate,
    } = form.changes;
    // The spread keeps the fields that the form does not offer, and makes a copy so the original
    // can still be logged beside it.
    const updated = { ...candidate, amountMax, frequency, nextTransactionDate };
    // This source sends onCreateIncome down the ordinary path, which refreshes the budgets and
    // removes the set-up pages.
    const source = IncomeCreationSource.NEW_INCOME_FLOW;
    dispatch(createIncome.request({ incomeCandidate: updated, transactionIds, source }));
    logEventDeprecated(AnalyticEvents.INCOME_DETAILS_SUBMITTED, { original: candidate, updated });
  };
  return (
    <TransactionScreenWrapper
      categoryId={CategoryName.RECURRING_INCOME}
      pageTitle={candidate.description}
      title={copy.HEADER}
      subtitle={copy.SUBHEADER}
      FixedFooter={
        <Button
          label={copy.BUTTON}
          disabled={form.isWrong}
          isLoading={isLoading}
          onPress={() => form.submit(create)}
        />
      }
    >
      <IncomeForm form={form} latestPayday={candidate.mostRecentTransactionDate} />
    </TransactionScreenWrapper>
  );
}
