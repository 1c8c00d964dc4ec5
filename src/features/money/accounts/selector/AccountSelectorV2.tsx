/*
 * Lists the user's bank accounts from the store in two groups: those that can be chosen, with
 * connecting banks above them, and incompatible ones that are disabled. A press either reports the
 * account id to the host or, for a lost connection, dispatches a reconnection. The selection lives
 * with the host and comes back as selectedAccountId, while the store supplies the accounts, the
 * connecting banks and the two ids that affect the order.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RenderEvents } from '@/analytics/analyticsEnums';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { reconnectBankById } from '@/features/money/bankConnect/bankConnectSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Fetched } from '@/ui/notices/Fetched';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import { getAccountsByLinkability } from '../accountHelpers';
import {
  selectConnectingBanks,
  selectMainAccountId,
  selectUserSelectedMainAccountId,
  selectWalletSupportedAccounts,
} from '../accountSelectors';
import { getAccounts } from '../accountsSlice';
import { AccountConnectionStatus, type BankAccount } from '../bankRecords';
import { ConnectingBankRows } from './ConnectingBankRows';
import { SelectAccountRow } from './SelectAccountRow';
import { accountSelectorStrings, linkBankTestIds } from './selectorCopy';

type Props = {
  /** The host keeps what is chosen. */
  selectedAccountId?: string;
  /**
   * Called for a press on a connected account, even one already selected; never for a lost one.
   */
  onSelect?: (accountId: string) => void;
  onConnectBankPress?: () => void;
  showAccountDetails?: boolean;
  /** The rows tell of income, and only repair lost connections. */
  nonSelectableAccounts?: boolean;
  /**
   * Hides only the link inside the group of choices. The one drawn while a card is closed and
   * nothing can be chosen doesn't depend on it.
   */
  isAddAccountButtonHidden?: boolean;
  /** The credit-builder card is being closed: any account can take what is left on it. */
  isCbcOffboarding?: boolean;
  /**
   * An empty string counts as not given, and the standard text is shown.
   */
  noAccountsText?: string;
  /**
   * Replaces single texts and leaves the others as they are. BALANCE_TOO_LOW has no standard text,
   * so without it here no low-balance warning is shown, whatever showLowBalanceMessage says.
   */
  strings?: Partial<typeof accountSelectorStrings> & { BALANCE_TOO_LOW?: string };
  showLowBalanceMessage?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Lets the user choose one of their bank accounts, the likeliest first, or connect another. */
export default function AccountSelectorV2({
  selectedAccountId,
  onSelect,
  onConnectBankPress,
  showAccountDetails,
  nonSelectableAccounts,
  isAddAccountButtonHidden,
  isCbcOffboarding,
  noAccountsText,
  strings,
  showLowBalanceMessage,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const supported = useAppSelector(selectWalletSupportedAccounts);
  const connecting = useAppSelector(selectConnectingBanks);
  const mainId = useAppSelector(selectMainAccountId);
  const chosenMainId = useAppSelector(selectUserSelectedMainAccountId);
  const copy = { ...accountSelectorStrings, ...strings };

  // The main account's id goes in because the helper puts that account ahead of the others.
  const [linkable, incompatible] = getAccountsByLinkability(supported, mainId);
  const isChosen = ({ id }: BankAccount) => Number(id === chosenMainId);
  // Moves the account the user picked as main to the front. The comparison is 0 between any two
  // others, and sort is stable, so they keep the helper's order: main, rich, chosen becomes
  // chosen, main, rich.
  const compatible = linkable.sort((a, b) => isChosen(b) - isChosen(a));
  // Connecting banks count as a choice, so the group and its heading appear before the first
  // account has been read. Incompatible accounts don't count.
  const hasChoice = connecting.length > 0 || compatible.length > 0;

  // Logs what is on show again when the accounts, the connecting banks or the closing of the card
  // change, rather than at each render.
  useOnChange(() => {
    logEvent({
      component: 'AccountSelectorV2',
      renderEvent: RenderEvents.RENDERED,
      extra: {
        numberAccounts: supported.length,
        numberConnectingBanks: connecting.length,
        isCbcOffboarding,
      },
    });
  }, [supported, connecting, isCbcOffboarding]);

  // A lost account is never selected: its press starts the repair of the whole bank login and
  // returns before onSelect.
  const press = ({ id: accountId, bankId: loginId }: BankAccount, isDisconnected: boolean) => {
    if (isDisconnected) {
      logEventDeprecated(AnalyticEvents.ACCOUNT_SELECTOR_RECONNECT_PRESSED, { loginId, isCbcOffboarding });
      dispatch(reconnectBankById(loginId));
      return;
    }
    // The index is the place in the list as drawn, after sorting, so 0 means the user took the
    // first suggestion. Connecting banks above it aren't counted.
    const indexOfSelectedAccount = compatible.findIndex(({ id }) => id === accountId);
    logEventDeprecated(AnalyticEvents.ACCOUNT_SELECTOR_SELECTED_ACCOUNT, {
      accountId,
      isCbcOffboarding,
      indexOfSelectedAccount,
    });
    onSelect?.(accountId);
  };

  // The part of a row's props that both groups share. Incompatible rows get nothing more than this
  // and isDisabled, so they have no press handler and no selected state.
  const detailsOf = (account: BankAccount) => ({
    testID: linkBankTestIds.accountRow(account.id),
    name: account.name,
    bankIcon: account.bankIcon,
    balance: account.balance,
    lastSuccessAt: account.lastSuccessAt,
    last30DayIncome: account.last30DayIncome,
    showAccountDetails,
    nonSelectableAccounts,
  });

  return (
    <View style={[styles.selector, style]}>
      {supported.length === 0 && connecting.length === 0 && (
        <Fetched
          requests={[getAccounts.request()]}
          empty={<Text size={TextSize.BODY}>{noAccountsText || copy.NO_ACCOUNTS}</Text>}
        />
      )}

      {hasChoice && (
        <View accessibilityRole="radiogroup" style={styles.group}>
          {!isCbcOffboarding && (
            <Heading>
              {nonSelectableAccounts
                ? copy.ACCOUNTS_LINKED(compatible.length)
                : copy.SELECT_MOST_ACTIVE_ACCOUNT}
            </Heading>
          )}
          <ConnectingBankRows />
          {compatible.map(account => {
            // Worked out once for both the row's look and its press, so that a row drawn as lost
            // is also handled as lost.
            const isDisconnected = account.loginDisplayStatus === AccountConnectionStatus.DISCONNECTED;
            return (
              <SelectAccountRow
                key={account.id}
                {...detailsOf(account)}
                isSelected={account.id === selectedAccountId}
                isDisconnected={isDisconnected}
                onlyLinkableAccount={compatible.length === 1}
                showLowBalanceMessage={showLowBalanceMessage && Boolean(copy.BALANCE_TOO_LOW)}
                lowBalanceMessage={copy.BALANCE_TOO_LOW}
                onPress={() => press(account, isDisconnected)}
              />
            );
          })}
          {!isAddAccountButtonHidden && (
            <ConnectLink label={copy.CONNECT_ANOTHER_BANK} onPress={onConnectBankPress} />
          )}
        </View>
      )}

      {incompatible.length > 0 && (
        <View style={styles.group}>
          <Heading>{copy.INCOMPATIBLE_ACCOUNTS}</Heading>
          {incompatible.map(account => (
            <SelectAccountRow key={account.id} {...detailsOf(account)} isDisabled />
          ))}
          {!isCbcOffboarding && (
            <Text color={rebrandColors.grey}>{copy.INCOMPATIBLE_ACCOUNTS_EXPLANATION}</Text>
          )}
        </View>
      )}

      {isCbcOffboarding && !hasChoice && (
        <ConnectLink label={copy.CONNECT_A_BANK} onPress={onConnectBankPress} />
      )}
    </View>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" size={TextSize.BODY} weight={TextWeight.BOLD}>
    {children}
  </Text>
);

/**
 * Without onPress the link is still drawn, but pressing it does nothing.
 */
const ConnectLink = ({ label, onPress }: { label: string; onPress?: () => void }) => (
  <Touchable accessibilityRole="link" reach={12} onPress={onPress} style={styles.link}>
    <Text color={rebrandColors.blue}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  selector: { gap: Spacing.M },
  group: { gap: Spacing.XS },
  link: { alignSelf: 'flex-end' },
});
