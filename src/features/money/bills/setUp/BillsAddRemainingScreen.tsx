/*
 * Lists payments that could still become bills and opens the form for the one that is pressed. The
 * list is fetched on opening unless the store has it already, and the screen shows a spinner, an
 * error with a retry, or the payments. The button stays disabled until the number of payments has
 * changed since the list was first seen, which is how the screen notices that something was added.
 * Once no payment is left, another page takes over.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { selectIsInRoundupFlow } from '@/features/assistant/insights/insightSelectors';
import type { PostedTransaction } from '@/features/money/transactions/transactionRecords';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { Button } from '@/ui/buttons/Button';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { DashboardSpinner } from '@/ui/spinners/DashboardSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { useOnOpen } from '@/utils/hooks';
import { BillStage, billsCopy } from '../billsCopy';
import {
  getBillCandidateTransactions,
  selectBillCandidateTransactions,
  selectIsLoading,
} from '../billsSlice';
import { BillsHeader } from './BillsHeader';
import { DatedTransactions } from './DatedTransactions';

const copy = billsCopy[BillStage.ADD_REMAINING_BILLS];

/** Payments that nobody has called bills yet. */
export default function BillsAddRemainingScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isLoading = useAppSelector(selectIsLoading);
  const isInRoundup = useAppSelector(selectIsInRoundupFlow);
  const transactions = useAppSelector(selectBillCandidateTransactions);
  const hasAdded = useHasChanged(transactions?.length);
  // A list that is already in the store counts as asked for, so it isn't fetched again.
  const [hasAsked, setHasAsked] = useState(Boolean(transactions));

  useOnOpen(() => void dispatch(getEnvironmentVariables.request()));
  useOnOpen(() => {
    if (hasAsked) return;
    dispatch(getBillCandidateTransactions.request());
    setHasAsked(true);
  });

  // This return has to stay below the hooks, as React needs the same hooks in the same order on
  // each render. An undefined list is not yet loaded and doesn't count as empty.
  if (transactions?.length === 0) return <NoPaymentsLeft />;

  // Within the roundup the user goes on to its overview of bills, otherwise to the success page.
  const finish = () =>
    navigation.navigate(isInRoundup ? Routes.BudgetBillsOverviewScreen : Routes.BillsSuccessfulScreen, {});
  const add = (transaction: PostedTransaction) =>
    navigation.navigate(Routes.BillAddCandidateScreen, { transaction, ...sideways });
  // Without hasAsked, the first render would show the error before the request had even gone out.
  // The retry sets isLoading again, which brings the spinner back.
  const hasFailed = !transactions && hasAsked && !isLoading;
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={<Button label={copy.BUTTON} disabled={!hasAdded} isLoading={isLoading} onPress={finish} />}
    >
      <BillsHeader title={copy.HEADER} subtitle={copy.SUBHEADER} />
      {transactions && <DatedTransactions hasCategories transactions={transactions} onPress={add} />}
      {hasFailed && (
        <ErrorBlock
          msg={sharedStrings.NOT_FETCHED}
          onPress={() => dispatch(getBillCandidateTransactions.request())}
          style={styles.failure}
        />
      )}
      <DashboardSpinner displayBlock isLoading={!transactions && !hasFailed} />
    </ScreenTemplate>
  );
}

function NoPaymentsLeft() {
  const navigation = useStackNavigation();
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button label={copy.EMPTY_BUTTON} onPress={() => navigation.navigate(Routes.AccountsScreen)} />
      }
    >
      <BillsHeader title={copy.EMPTY_HEADER} subtitle={copy.EMPTY_SUBHEADER} />
      <Image name={ImageName.POOP} width="70%" height={200} style={styles.picture} />
    </ScreenTemplate>
  );
}

/** From the first change on, whether or not it is taken back. */
function useHasChanged(count?: number) {
  // The first known count is the yardstick. If the list is still loading, it is undefined and gets
  // filled in below.
  const [first, setFirst] = useState(count);
  const [hasChanged, setHasChanged] = useState(false);
  if (first === undefined && count !== undefined) setFirst(count);
  // State is set while rendering, so React renders again at once; the conditions make sure that
  // this happens only once for each value. With 12 payments at first, 11 switches it to true, and
  // a return to 12 leaves it there.
  if (first !== undefined && count !== undefined && count !== first && !hasChanged) setHasChanged(true);
  return hasChanged;
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.S, gap: Spacing.M },
  picture: { alignSelf: 'center' },
  failure: { marginHorizontal: Spacing.S },
});
