/*
 * Lets the user change the amount, schedule and next date of an income, or go on to delete it. The
 * outer component makes sure that there is an income, and the inner one fills the form from it. On
 * saving, the changes are laid over the original income and sent as one request, together with the
 * route to return to. Deleting is left to the drawer, which gets the income as it was before any
 * edits.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { TransactionScreenWrapper } from '@/features/money/bills/forms/TransactionScreenWrapper';
import { toAmountText, usePaymentForm } from '@/features/money/bills/forms/usePaymentForm';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import { type ScreenProps, useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryDangerButton } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { IncomeForm } from '../IncomeForm';
import { updateIncome } from '../incomeActions';
import { incomeCopy } from '../incomeCopy';
import { IncomeStage } from '../incomeEnums';
import type { Income } from '../incomeRecords';
import { selectIsLoading } from '../incomeSelectors';

const copy = incomeCopy[IncomeStage.CONFIRM_PAYCHECK];

/** `origin` is the route that opened the page, if saving leads back to it. */
type Params = { income: Income; origin?: RouteName };
declare module '@/navigation/routes' {
  interface RouteParams {
    IncomeUpdateScreen: Params;
  }
}

/** A confirmed income, and what to expect of it. */
export default function IncomeUpdateScreen({ route }: ScreenProps<'IncomeUpdateScreen'>) {
  // The check stands outside `Editor`, so that the form there starts from a real income and its
  // hooks needn't deal with a missing one.
  useLeaveUnless(route.params?.income);
  return route.params?.income ? <Editor {...(route.params as Params)} /> : null;
}

function Editor({ income, origin }: Params) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isLoading = useAppSelector(selectIsLoading);
  // The form works with text: the amount is converted, and an income without a schedule starts
  // with an empty one.
  const form = usePaymentForm({
    amount: toAmountText(income.amount),
    schedule: income.schedule ?? '',
    date: income.nextPaymentExpected,
  });
  const save = () => {
    // A field that is undefined in `changes` keeps the income's own value. If only the amount was
    // changed to 2500, schedule and date are sent as they were.
    const {
      amount = income.amount,
      schedule = income.schedule,
      date: nextPaymentExpected = income.nextPaymentExpected,
    } = form.changes;
    const updated = { ...income, amount, schedule, nextPaymentExpected };
    // With an `origin` the user ends up back there, and without one on the success page. The
    // worker does this once the update is through.
    dispatch(updateIncome.request({ income: updated, origin }));
    // Logged when the request is sent, not when it has succeeded.
    logEventDeprecated(AnalyticEvents.INCOME_DETAILS_UPDATED, { original: income, updated });
  };
  return (
    <TransactionScreenWrapper
      icon={income.icon}
      categoryId={income.main ? CategoryName.RECURRING_INCOME : CategoryName.INCOME}
      pageTitle={income.description}
      title={copy.HEADER}
      subtitle={copy.SUBHEADER}
      FixedFooter={
        <>
          <Button
            label={copy.BUTTON}
            disabled={form.isWrong}
            isLoading={isLoading}
            onPress={() => form.submit(save)}
          />
          <SecondaryDangerButton
            label={copy.DELETE}
            onPress={() => navigation.navigate(Routes.DeleteIncomeDrawer, { income })}
          />
        </>
      }
    >
      <IncomeForm form={form} latestPayday={income.mostRecentTransactionDate} />
    </TransactionScreenWrapper>
  );
}
