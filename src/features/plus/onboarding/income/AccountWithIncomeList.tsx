/*
 * Lists the user's accounts as rows: banks still connecting first, then the accounts that can be
 * linked with their income of the last 30 days, then the incompatible ones, disabled. The rows
 * come from the store, and the accounts are fetched again on focus. A disconnected account offers
 * to reconnect its bank from its row.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { getAccountsByLinkability } from '@/features/money/accounts/accountHelpers';
import {
  selectConnectingBanks,
  selectMainAccountId,
  selectWalletSupportedAccounts,
} from '@/features/money/accounts/accountSelectors';
import { getAccounts } from '@/features/money/accounts/accountsSlice';
import { AccountConnectionStatus, type BankAccount } from '@/features/money/accounts/bankRecords';
import { reconnectBankById } from '@/features/money/bankConnect/bankConnectSlice';
import { useOnFocus } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Fetched } from '@/ui/notices/Fetched';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { accountSelectorStrings } from './incomeCopy';
import { SelectAccountRowIncomeVerification } from './SelectAccountRowIncomeVerification';

/** The accounts that pay may come to, and what came to each of late. */
export function AccountWithIncomeList() {
  const dispatch = useAppDispatch();
  const supported = useAppSelector(selectWalletSupportedAccounts);
  const connecting = useAppSelector(selectConnectingBanks);
  const mainAccountId = useAppSelector(selectMainAccountId);
  const [linkable, incompatible] = getAccountsByLinkability(supported, mainAccountId);
  // Also runs when the user comes back from another page, so an account added or reconnected there
  // shows up without a reload.
  useOnFocus(() => {
    dispatch(getAccounts.request());
  });

  // Takes the id of the bank, not of the account: the rows pass account.bankId, so two accounts at
  // the same bank start the same reconnect.
  const reconnect = (loginId: string) => {
    logEvent({
      route: Routes.PlusOnboardingVerifyIncomeScreen,
      component: 'reconnect_bank',
      action: AnalyticsEventAction.TAPPED,
      extra: { loginId },
    });
    dispatch(reconnectBankById(loginId));
  };
  // Passes on just what is needed to recognise an account. Incompatible rows get nothing more, so
  // they show neither income nor a way to reconnect.
  const look = ({ name, bankIcon }: BankAccount) => ({ name, bankIcon });

  // The two conditions differ on purpose. With no accounts and one bank connecting, the title and
  // a loading row appear and the fetch notice does not. With incompatible accounts alone there is
  // neither notice nor title, as there is nothing to choose from.
  return (
    <View style={styles.list}>
      {supported.length + connecting.length === 0 && <Fetched requests={[getAccounts.request()]} />}
      {linkable.length + connecting.length > 0 && (
        <Text accessibilityRole="header" size={TextSize.BODY} lineHeight={24} weight={TextWeight.SEMIBOLD}>
          {accountSelectorStrings.TITLE}
        </Text>
      )}
      {connecting.map(({ id, name }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bank can be linked twice
        <SelectAccountRowIncomeVerification key={`${id} ${index}`} name={name} isLoading />
      ))}
      {linkable.map(account => (
        <SelectAccountRowIncomeVerification
          key={account.id}
          {...look(account)}
          last30DayIncome={account.last30DayIncome}
          isDisconnected={account.loginDisplayStatus === AccountConnectionStatus.DISCONNECTED}
          onReconnectBankPress={() => reconnect(account.bankId)}
        />
      ))}
      {incompatible.map(account => (
        <SelectAccountRowIncomeVerification key={account.id} {...look(account)} isDisabled />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacing.XXS } });
