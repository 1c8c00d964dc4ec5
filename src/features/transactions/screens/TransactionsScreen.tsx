/*
 * Shows the latest transactions of the selected account, with its balance on top. The hook
 * supplies the sections, and TransactionListing draws them. The balance is passed as the list's
 * header component, so it belongs to the list rather than to the fixed part of the screen.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { transactionsDrilldownCopy } from '../copy/transactionsCopy';
import { selectSelectedAccountId } from '../state/selectors';
import { useLatestTransactions } from '../useLatestTransactions';
import { AccountAvailableCreditWithLogo } from './AccountAvailableCreditWithLogo';
import { TransactionListing } from './TransactionListing';

/** The latest transactions of the account that the Spend tab is about. */
export default function TransactionsScreen() {
  // AccountAvailableCreditWithLogo reads the same selector, which keeps the balance and the rows
  // on one account. Black is passed to it because its default font colour is white.
  const sections = useLatestTransactions(useAppSelector(selectSelectedAccountId));
  return (
    <ScreenTemplate hasCloseButton noScrollView>
      <TransactionListing
        sections={sections}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <View style={styles.header}>
            <AccountAvailableCreditWithLogo
              fontColor={rebrandColors.black}
              currencySubHeader={transactionsDrilldownCopy.LEFT_TO_SPEND}
            />
          </View>
        }
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.XS, paddingBottom: 120 },
  header: { marginVertical: Spacing.XS, marginLeft: Spacing.XXS },
});
