/*
 * Shows a short extract of the selected account's transactions, with a link to the full list once
 * there are enough of them. The sections come from the hook already grouped and titled, are cut to
 * the wanted number and drawn as headings with rows. Fetched wraps them with the requests they
 * depend on and the empty state. A credit-builder card that is being closed gets a refund notice
 * instead of all this.
 */
import { StyleSheet, View } from 'react-native';
import {
  selectCreditBuilderCardBalance,
  selectIsCreditBuilderCardCancellationInProcess,
  selectIsViewingCreditBuilderCard,
} from '@/features/card/state/cardSelectors';
import { SpendScreenSection } from '@/features/money/spend/SpendScreenSection';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import type { TabSections } from '@/navigation/tabSections';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { Touchable } from '@/ui/buttons/Touchable';
import { Fetched } from '@/ui/notices/Fetched';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';
import { selectSelectedAccountId } from '../state/selectors';
import type { TitledSection } from '../transactionLists';
import { useLatestTransactions } from '../useLatestTransactions';
import { latestTransactions, pendingTransactions } from '../usePeriodRequests';
import { TransactionListingSectionHeader, TransactionRow } from './TransactionRow';
import { TransactionsEmptyState } from './TransactionsEmptyState';
import { UnavailableCardState } from './UnavailableCardState';

/** More than this are behind a link, however many are shown. */
const MOST_WITHOUT_LINK = 3;

/**
 * The two press callbacks come from the tab's own props. Everything is optional, so the window
 * also works with no props.
 */
type Props = Partial<TabSections['TransactionsWindow']> & {
  headerText?: string;
  linkText?: string;
  maxTransactions?: number;
};

/** The latest few transactions of the account whose card lies on top. */
export default function TransactionsWindow({
  headerText = copy.TRANSACTIONS,
  linkText = copy.VIEW_MORE,
  maxTransactions = 3,
  onLinkPress,
  onAddToWalletPress,
}: Props) {
  const navigation = useStackNavigation();
  // Undefined means that no card is being closed. Zero is a real refund, which is why the check
  // below compares with undefined and doesn't test for truth. The check also waits until the hooks
  // have run, as their order must not change between renders.
  const refund = useAppSelector(selectRefund);
  const sections = useLatestTransactions(useAppSelector(selectSelectedAccountId));
  const shown = getNumberOfTransactionsFromSections(sections, maxTransactions);

  if (refund !== undefined) {
    return (
      <SpendScreenSection>
        <UnavailableCardState refundValue={refund} />
      </SpendScreenSection>
    );
  }
  return (
    <SpendScreenSection title={headerText}>
      <Fetched
        requests={[...latestTransactions, ...pendingTransactions]}
        empty={<TransactionsEmptyState onAddToWalletPress={onAddToWalletPress} />}
      >
        {shown.length > 0 && (
          <View style={styles.rows}>
            {shown.map(({ title, data }) => [
              <TransactionListingSectionHeader key={`${title} ${data[0]?.id}`} title={title} />,
              ...data.map(transaction => <TransactionRow key={transaction.id} transaction={transaction} />),
            ])}
          </View>
        )}
      </Fetched>
      {countTransactionsWithinSections(sections) > MOST_WITHOUT_LINK && (
        <Touchable
          accessibilityRole="link"
          style={styles.link}
          onPress={() => {
            // The caller hears of the press before the screen changes.
            onLinkPress?.();
            navigation.navigate(Routes.TransactionsScreen);
          }}
        >
          <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={rebrandColors.blue}>
            {linkText}
          </Text>
        </Touchable>
      )}
    </SpendScreenSection>
  );
}

/** What whoever looks at a card that is being closed gets back. */
const selectRefund = (state: RootState) =>
  selectIsViewingCreditBuilderCard(state) && selectIsCreditBuilderCardCancellationInProcess(state)
    ? (selectCreditBuilderCardBalance(state) ?? 0)
    : undefined;

/**
 * Counts the full sections, not the shortened ones. With 5 transactions and 3 shown the result is
 * 5, and the link appears.
 */
const countTransactionsWithinSections = (sections: readonly TitledSection[]) =>
  sections.reduce((count, { data }) => count + data.length, 0);

/** The sections as far as the first so many transactions reach. */
function getNumberOfTransactionsFromSections(
  sections: readonly TitledSection[],
  limit: number,
): TitledSection[] {
  // What may still be taken, carried from section to section. With a limit of 3 and sections of 2
  // and 4, the first gives 2 and leaves 1, the second gives 1, and later sections are dropped
  // along with their headings.
  let left = limit;
  return sections.flatMap(({ title, data }) => {
    // A negative end would make slice count from the back, so a limit below zero is treated as
    // zero.
    const taken = data.slice(0, Math.max(0, left));
    // Subtracts what was really taken, since a section may hold less than the limit allows.
    left -= taken.length;
    return taken.length ? [{ title, data: taken }] : [];
  });
}

const styles = StyleSheet.create({
  // The rows bring a margin of their own.
  rows: { marginHorizontal: -Spacing.XXS },
  link: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
