/*
 * Lists the user's accounts as a radio group and reports the one pressed to its parent, which owns
 * the selection. Accounts come from the store and are split by isWalletLinkable: those that can be
 * linked come first, then banks still connecting, then the rest as disabled rows. A press either
 * selects an account or starts the repair of its bank's connection. Connecting a new bank is a
 * button or a link, depending on whether there is anything to choose.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  selectConnectingBanks,
  selectWalletSupportedAccounts,
} from '@/features/money/accounts/accountSelectors';
import { getAccounts } from '@/features/money/accounts/accountsSlice';
import { AccountConnectionStatus, type BankAccount } from '@/features/money/accounts/bankRecords';
import { ConnectingBankRows } from '@/features/money/accounts/selector/ConnectingBankRows';
import { linkBankCopy, linkBankTestIds } from '@/features/money/accounts/selector/selectorCopy';
import { connectBank, reconnectBankById } from '@/features/money/bankConnect/bankConnectSlice';
import { PlaidIntent } from '@/features/money/bankConnect/plaidApi';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Fetched } from '@/ui/notices/Fetched';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { SelectAccountRow } from './SelectAccountRow';

/**
 * The selection is controlled: without a selectedAccountId no row is marked, and onSelect has to
 * feed the new id back for the mark to move.
 */
type Props = {
  selectedAccountId?: string;
  onSelect: (accountId: string) => void;
  showLowBalanceMessage?: boolean;
  /** Nobody is tempted to connect another bank while there is one to choose. */
  hideConnectBank?: boolean;
  /**
   * Replaces single texts of linkBankCopy; the texts left out keep their defaults.
   */
  strings?: Partial<typeof linkBankCopy>;
  style?: StyleProp<ViewStyle>;
};

/** The accounts that may fill the wallet, those that may not, and the way to connect others. */
export function AccountSelector({
  selectedAccountId,
  onSelect,
  showLowBalanceMessage,
  hideConnectBank,
  strings,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(selectWalletSupportedAccounts);
  const connecting = useAppSelector(selectConnectingBanks);
  // The order matters: strings comes last, so it wins over the defaults.
  const copy = { ...linkBankCopy, ...strings };
  // Together the two filters cover every account exactly once and keep the order of the selector.
  const linkable = accounts.filter(({ isWalletLinkable }) => isWalletLinkable);
  const others = accounts.filter(({ isWalletLinkable }) => !isWalletLinkable);

  // A disconnected account is never selected by a press: reconnecting goes by the bank login, not
  // by the account, and onSelect isn't called. The renaming to accountId and loginId gives the
  // analytics events their parameter names.
  const press = ({ id: accountId, bankId: loginId }: BankAccount, isDisconnected: boolean) => {
    if (isDisconnected) {
      logEventDeprecated(AnalyticEvents.ACCOUNT_SELECTOR_RECONNECT_PRESSED, { loginId });
      dispatch(reconnectBankById(loginId));
    } else {
      logEventDeprecated(AnalyticEvents.ACCOUNT_SELECTOR_SELECTED_ACCOUNT, { accountId });
      onSelect(accountId);
    }
  };
  // Shared by the button and the link below. The intent marks the connection as one made for the
  // wallet.
  const connect = () => {
    logEventDeprecated(AnalyticEvents.ACCOUNT_SELECTOR_CONNECT_PRESSED);
    dispatch(connectBank({ plaidIntent: PlaidIntent.DWOLLA_WALLET }));
  };

  // With three accounts of which one is linkable, the list shows that row, any connecting banks,
  // two disabled rows and then the link. With none linkable the button takes the link's place,
  // labelled by whether there are any accounts at all, and hideConnectBank doesn't hide it.
  // Fetched stands in only while there are no accounts, and its empty text is held back as long as
  // a bank is connecting.
  return (
    <View accessibilityRole="radiogroup" style={[styles.list, style]}>
      {accounts.length === 0 && (
        <Fetched
          requests={[getAccounts.request()]}
          empty={connecting.length === 0 && <Text centered>{copy.NO_ACCOUNTS}</Text>}
        />
      )}
      {linkable.map(account => {
        // Worked out once for both the look of the row and the effect of its press, so the two
        // can't disagree.
        const isDisconnected = account.loginDisplayStatus === AccountConnectionStatus.DISCONNECTED;
        return (
          <SelectAccountRow
            key={account.id}
            testID={linkBankTestIds.accountRow(account.id)}
            name={account.name}
            bankIcon={account.bankIcon}
            isSelected={account.id === selectedAccountId}
            isDisconnected={isDisconnected}
            onlyLinkableAccount={linkable.length === 1}
            showLowBalanceMessage={showLowBalanceMessage}
            onPress={() => press(account, isDisconnected)}
          />
        );
      })}
      <ConnectingBankRows />
      {others.map(({ id, name, bankIcon }) => (
        <SelectAccountRow
          key={id}
          testID={linkBankTestIds.accountRow(id)}
          name={name}
          bankIcon={bankIcon}
          isDisabled
        />
      ))}
      {linkable.length === 0 && (
        <SecondaryButton
          label={accounts.length === 0 ? copy.CONNECT_ACCOUNT : copy.CONNECT_ANOTHER_ACCOUNT}
          onPress={connect}
        />
      )}
      {linkable.length > 0 && !hideConnectBank && (
        <Touchable accessibilityRole="link" reach={12} onPress={connect} style={styles.link}>
          <Text color={rebrandColors.blue} style={styles.underlined}>
            {copy.CONNECT_ADDITIONAL_ACCOUNT}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The link is pushed to the end of the list's cross axis, while the rows keep the full width.
 */
const styles = StyleSheet.create({
  list: { gap: Spacing.XS },
  link: { alignSelf: 'flex-end' },
  underlined: { textDecorationLine: 'underline' },
});
