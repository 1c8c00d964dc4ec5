/*
 * Lists the user's banks and accounts in up to three titled sections: banks being connected,
 * active accounts, and disconnected banks without accounts. Selectors supply the three lists,
 * which are flattened into one array of rows and drawn by kind. Account and bank rows report
 * changes through onChange, which only sets a ref. Closing the screen reads that ref to decide
 * whether the salary advance eligibility has to be checked again.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { checkSalaryAdvanceEligibility } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { getHeaderIndexesForFlatList } from '../accountHelpers';
import {
  selectConnectedAccounts,
  selectConnectingBanks,
  selectDisconnectedBanksWithoutAccounts,
} from '../accountSelectors';
import { accountsCopy as copy } from '../accountsCopy';
import { getAccounts, type Institution } from '../accountsSlice';
import { type BankAccount, type BankLogin, ListTypes } from '../bankRecords';
import { AccountItem } from './AccountItem';
import { BankItem } from './BankItem';
import { ConnectingBankItem } from './ConnectingBankItem';
import { TitleItem, TitleTypes } from './TitleItem';

/**
 * The type field tells which data a row carries, and switching on it narrows the rest. Both bank
 * kinds have a bank field, but a connecting one is only an Institution with id and name, as its
 * login hasn't arrived yet.
 */
type AccountsListRow =
  | { type: typeof ListTypes.TITLE; id: TitleTypes }
  | { type: typeof ListTypes.BANK_CONNECTING; id: string; bank: Institution }
  | { type: typeof ListTypes.ACCOUNT; id: string; account: BankAccount }
  | { type: typeof ListTypes.BANK; id: string; bank: BankLogin };

/** A title and its rows, or nothing. */
const section = (id: TitleTypes, rows: AccountsListRow[]): AccountsListRow[] =>
  rows.length ? [{ type: ListTypes.TITLE, id }, ...rows] : [];

/** Where the user manages the banks that are linked. */
export default function AccountsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const connecting = useAppSelector(selectConnectingBanks);
  const connected = useAppSelector(selectConnectedAccounts);
  const disconnected = useAppSelector(selectDisconnectedBanksWithoutAccounts);
  // A ref, since noting a change needs no new render and close must read the latest value. Once
  // true it stays true while the screen is mounted, even if a switch is turned back or the backend
  // refuses the change.
  const hasAccountVisibilityBeenChangedByUser = useRef(false);

  // The ids serve as React keys. The reducer appends connecting banks without looking for
  // duplicates, so the index is added to keep a bank linked twice apart, as "x 0" and "x 1". With
  // one connecting bank and two accounts the rows are title, bank, title, account, account, which
  // puts the titles at 0 and 2; an empty section adds no title.
  const rows = [
    ...section(
      TitleTypes.CONNECTING,
      connecting.map((bank, index) => ({
        type: ListTypes.BANK_CONNECTING,
        id: `${bank.id} ${index}`,
        bank,
      })),
    ),
    ...section(
      TitleTypes.ACTIVE,
      connected.map(account => ({ type: ListTypes.ACCOUNT, id: account.id, account })),
    ),
    ...section(
      TitleTypes.DISCONNECTED,
      disconnected.map(bank => ({ type: ListTypes.BANK, id: bank.id, bank })),
    ),
  ];

  const connect = () => {
    logEventDeprecated(AnalyticEvents.ACCOUNT_BANK_CONNECT);
    logEventDeprecated(AnalyticEvents.CONNECT_BANK_CLICKED);
    dispatch(connectBank());
  };
  const onChange = useCallback(() => {
    hasAccountVisibilityBeenChangedByUser.current = true;
  }, []);
  const close = () => {
    const hasChanged = hasAccountVisibilityBeenChangedByUser.current;
    // Logged at every close, changed or not; the flag tells whether a check follows.
    logEventDeprecated(AnalyticEvents.ACCOUNT_SCREEN_CLOSED_HAS_TRIGGERED_ELIGIBILITY_CHECK, {
      hasAccountVisibilityBeenChangedByUser: hasChanged,
    });
    // What the user can borrow depends on these accounts.
    if (hasChanged) {
      dispatch(
        checkSalaryAdvanceEligibility.request({ getDetails: true, doEligibilityCheckInBackground: true }),
      );
    }
    navigation.pop();
  };

  // The sticky header indexes are counted in rows, so each row must give exactly one element, in
  // the same order. Wrapping or leaving out a row would make the wrong ones stick.
  return (
    <ScreenTemplate
      title={copy.MANAGE}
      hasCloseButton
      onClose={close}
      scrollViewProps={{ stickyHeaderIndices: getHeaderIndexesForFlatList(rows) }}
      FixedFooter={<Button label={copy.CONNECT_ANOTHER_BANK} onPress={connect} />}
      footerStyle={styles.footer}
    >
      {rows.length === 0 && <Fetched requests={[getAccounts.request()]} empty={<NoBanks />} />}
      {rows.map(row => {
        // With the other three kinds handled, default can only be an account, which is why
        // row.account type-checks there. A new kind of row needs a case of its own.
        switch (row.type) {
          case ListTypes.TITLE:
            return <TitleItem key={row.id} id={row.id} />;
          case ListTypes.BANK_CONNECTING:
            return <ConnectingBankItem key={row.id} bank={row.bank} />;
          case ListTypes.BANK:
            return <BankItem key={row.id} bank={row.bank} onChangeAccountConnectionState={onChange} />;
          default:
            return (
              <AccountItem key={row.id} account={row.account} onChangeAccountConnectionState={onChange} />
            );
        }
      })}
    </ScreenTemplate>
  );
}

/**
 * Handed to Fetched instead of being drawn directly, because an empty list may also mean that the
 * banks haven't been fetched yet.
 */
const NoBanks = () => (
  <Text centered color={rebrandColors.grey} style={styles.empty}>
    {copy.EMPTY}
  </Text>
);

const styles = StyleSheet.create({
  footer: { paddingBottom: Spacing.S },
  empty: { padding: Spacing.L },
});
