/*
 * Lists incoming payments for the user to pick the latest paycheck from. A pick is remembered,
 * starts the search for similar credits and is logged. Beside this, `useLeaveWithoutIncomes`
 * requests the incomes if none are in the store yet, and swaps the page for the not-found screen
 * once a finished search has brought nothing.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { DatedTransactions } from '@/features/money/bills/setUp/DatedTransactions';
import type { PostedTransaction } from '@/features/money/transactions/transactionRecords';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { IncomeHeader } from '../IncomeHeader';
import { getIncomes, getSimilarCreditTransactions } from '../incomeActions';
import { incomeCopy } from '../incomeCopy';
import { IncomeStage } from '../incomeEnums';
import { selectIncomes, selectIsLoading } from '../incomeSelectors';

const copy = incomeCopy[IncomeStage.RECENT_INCOME];

/** Money that came in, of which one is the latest paycheck. */
export default function RecentIncomeScreen() {
  const dispatch = useAppDispatch();
  const incomes = useAppSelector(selectIncomes);
  const isLoading = useAppSelector(selectIsLoading);
  // Kept after the search ends; the row counts as busy only while `isLoading` is also true. During
  // the first load nothing is chosen, so no row is busy.
  const [chosenId, setChosenId] = useState<string>();
  useLeaveWithoutIncomes(incomes.length);

  const choose = (transaction: PostedTransaction) => {
    setChosenId(transaction.id);
    dispatch(getSimilarCreditTransactions.request(transaction.id));
    // The index is the place in the whole list, counted from 0. `indexOf` compares by identity, so
    // the list must pass back the very objects it was given.
    logEventDeprecated(AnalyticEvents.INCOME_TRANSACTION_SELECTED, { index: incomes.indexOf(transaction) });
  };
  return (
    <ScreenTemplate hasCloseButton contentContainerStyle={styles.content}>
      <IncomeHeader title={copy.HEADER} subtitle={copy.SUBHEADER} style={styles.header} />
      <Fetched requests={[getIncomes.request()]}>
        {incomes.length > 0 && (
          <DatedTransactions
            transactions={incomes}
            onPress={choose}
            busyId={isLoading ? chosenId : undefined}
          />
        )}
      </Fetched>
    </ScreenTemplate>
  );
}

/** Some pages lead here before anybody has looked for income. */
function useLeaveWithoutIncomes(count: number) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isLoading = useAppSelector(selectIsLoading);
  const { state } = useFetch([getIncomes.request()]);
  // Incomes that are already there need no search from here, so the hook starts as if it had
  // asked.
  const [hasAsked, setHasAsked] = useState(count > 0);
  useOnOpen(() => {
    if (hasAsked) return;
    dispatch(getIncomes.request());
    // Set only after the dispatch. A fetch from before this visit may already stand as 'fetched'
    // with a count of 0, and without this flag the page would leave on that old answer.
    setHasAsked(true);
  });

  // All four must hold: a request made or not needed, nothing loading, a fetch that succeeded, and
  // an empty list. A failed fetch therefore keeps the user on this page.
  const isNoneThere = hasAsked && !isLoading && state === 'fetched' && count === 0;
  useOnChange(() => {
    // Replaces rather than navigates, so that going back does not return to an empty list.
    if (isNoneThere) navigation.replace(Routes.IncomeNotFoundScreen);
  }, [isNoneThere]);
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.L, gap: Spacing.M },
  // The rows go from edge to edge.
  header: { paddingHorizontal: Spacing.S },
});
