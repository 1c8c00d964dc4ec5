/*
 * Shows the latest transactions of the selected account, with what is left to spend above them.
 * The account id from the store picks the sections, while the requests go to `FetchedRows`
 * together with whether there are any rows. Both the balance and that notice sit in the list's
 * header, so they scroll away with the rows.
 */
import { StyleSheet, View } from 'react-native';
import { cardFaceCopy } from '@/features/card/onSpend/card/cardFaceCopy';
import { selectIsViewingCreditBuilderCard } from '@/features/card/state/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { FetchedRows } from '../components/FetchedRows';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';
import { selectSelectedAccountId } from '../state/selectors';
import { buildTransactionFilter } from '../transactionLists';
import { useLatestTransactions } from '../useLatestTransactions';
import { pendingTransactions, usePeriodRequests } from '../usePeriodRequests';
import { AccountAvailableCreditWithLogo } from './AccountAvailableCreditWithLogo';
import { TransactionListing } from './TransactionListing';

const CARD = { width: 62, height: 40 };

/** The latest transactions of the account that the Spend tab is about. */
export default function TransactionsScreen() {
  // May be undefined; the balance is then drawn only if the credit builder card is being viewed.
  const accountId = useAppSelector(selectSelectedAccountId);
  const sections = useLatestTransactions(accountId);
  const isViewingCard = useAppSelector(selectIsViewingCreditBuilderCard);
  // The account id plays no part in the filter built here: it narrows the sections, not what is
  // requested. `usePeriodRequests` is a hook and has to stay above the JSX, outside any condition.
  const requests = [...usePeriodRequests(buildTransactionFilter()), ...pendingTransactions];
  return (
    <ScreenTemplate hasCloseButton noScrollView>
      <TransactionListing
        sections={sections}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <>
            {(accountId || isViewingCard) && (
              <View style={styles.header}>
                <AccountAvailableCreditWithLogo
                  fontColor={rebrandColors.black}
                  cardSize={CARD}
                  currencySubHeader={isViewingCard ? cardFaceCopy.LEFT_TO_SPEND : copy.LEFT_TO_SPEND}
                />
              </View>
            )}
            <FetchedRows requests={requests} hasRows={sections.length > 0} />
          </>
        }
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.XS, paddingBottom: 120 },
  header: { marginVertical: Spacing.XS, marginLeft: Spacing.XXS },
});
