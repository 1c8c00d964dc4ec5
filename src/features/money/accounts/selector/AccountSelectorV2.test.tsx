/*
 * Renders the account selector over a real Redux store with the accounts, fetches and shared
 * reducers, and checks order, presses, texts and the low-balance warning. Each test goes through
 * draw, which fills the store before rendering and hands back the list of dispatched actions. No
 * middleware is installed, so an action such as a reconnect request ends at the reducer, where the
 * tests can read it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { fetchesReducer, noteFetch } from '@/state/fetches';
import type { AnyAction } from '@/state/reducer';
import { sharedReducer } from '@/state/shared/reducer';
import { bindStore } from '@/state/store';
import {
  accountsSlice,
  getAccounts,
  setConnectingBank,
  setUserSelectedMainAccountId,
} from '../accountsSlice';
import {
  AccountConnectionStatus,
  type BankAccount,
  type BankLogin,
  transformRawAccount,
} from '../bankRecords';
import AccountSelectorV2 from './AccountSelectorV2';

/**
 * There are 3,600,000 milliseconds in an hour, so hoursAgo(2) gives an ISO time 7,200,000 ms
 * before now.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/**
 * The defaults describe a connected, linkable account read two hours ago. The given fields are
 * spread last, so they win, even when a test passes undefined to clear one.
 */
const account = (id: string, fields: Partial<BankAccount> = {}): BankAccount => ({
  ...transformRawAccount({} as never),
  id,
  name: id,
  bankId: `bank of ${id}`,
  nature: 'checking',
  hidden: false,
  isWalletLinkable: true,
  balance: 100,
  lastSuccessAt: hoursAgo(2),
  last30DayIncome: '$900',
  loginDisplayStatus: AccountConnectionStatus.CONNECTED,
  ...fields,
});
const lost = { loginDisplayStatus: AccountConnectionStatus.DISCONNECTED };
const incompatible = { isWalletLinkable: false };

/**
 * Props go to the selector, accounts into one bank in the store, and further actions are
 * dispatched in the order given, after the accounts are in.
 */
function draw(
  props: ComponentProps<typeof AccountSelectorV2>,
  accounts: BankAccount[],
  ...more: AnyAction[]
) {
  // This same array keeps growing after draw returns, so a test can press a row and then find the
  // resulting action at its end.
  const actions: AnyAction[] = [];
  const reducer = combineReducers({
    accounts: accountsSlice.reducer,
    fetches: fetchesReducer,
    shared: sharedReducer,
  });
  const store = createStore((state: any, action: AnyAction) => {
    actions.push(action);
    return reducer(state, action);
  });
  store.dispatch(getAccounts.success({ banks: [{ accounts } as BankLogin] } as never));
  // Marks the request for accounts as done, so that an empty list counts as a result and the text
  // for no accounts can appear.
  store.dispatch(noteFetch({ key: getAccounts.request.type, state: 'fetched' }));
  more.forEach(store.dispatch);
  // The logs ask it for their headers.
  bindStore(store as never);
  render(
    <Provider store={store}>
      <AccountSelectorV2 {...props} />
    </Provider>,
  );
  return actions;
}
/**
 * Gives the account ids in the order they are drawn, by stripping the prefix that
 * linkBankTestIds.accountRow puts before them.
 */
const rows = () =>
  screen.queryAllByRole('radio').map(({ props }) => props.testID.replace('account_row_', ''));

it('lists the likeliest account first', () => {
  draw(
    {},
    [
      account('old', { lastSuccessAt: hoursAgo(30) }),
      account('rich', { balance: 900 }),
      account('card', incompatible),
      account('poor'),
      account('never read', { lastSuccessAt: undefined, balance: 0 }),
      account('main', { lastSuccessAt: hoursAgo(900) }),
      account('chosen', { lastSuccessAt: hoursAgo(900), balance: -5 }),
    ],
    { type: 'GET_MAIN_ACCOUNT_SUCCESS', payload: 'main' },
    setUserSelectedMainAccountId({ accountId: 'chosen' }),
  );
  // The user's own choice leads despite a balance of -5 and a read 900 hours ago, then the main
  // account. Among the rest, the one never read comes first, 900 goes before 100, and a read 2
  // hours ago before one 30 hours ago at the same balance. The incompatible card is last because
  // its group is drawn below.
  expect(rows()).toEqual(['chosen', 'main', 'never read', 'rich', 'poor', 'old', 'card']);
});

it('chooses a connected account, and repairs a lost one', () => {
  const onSelect = jest.fn();
  const actions = draw({ onSelect, selectedAccountId: 'a', showAccountDetails: true }, [
    account('a', { balance: 1907.5 }),
    account('b', lost),
    account('c', { ...incompatible, balance: 1907.5 }),
  ]);
  // Both the selectable account and the incompatible one show their balance; the lost one shows
  // the request to reconnect instead.
  expect(screen.getAllByText(/1,907\.50 • refreshed about 2 hours ago$/)).toHaveLength(2);
  for (const row of screen.getAllByRole('radio')) fireEvent.press(row);
  // Three rows are pressed but only a is chosen: b asks for a reconnection, and c is disabled.
  expect(onSelect.mock.calls).toEqual([['a']]);
  expect(actions.at(-1)).toEqual({ type: 'RECONNECT_BANK_ID', payload: 'bank of b' });
});

it('tells of income where nothing can be chosen, and still repairs', () => {
  const onSelect = jest.fn();
  const actions = draw({ onSelect, nonSelectableAccounts: true }, [account('a'), account('b', lost)]);
  // The count includes the lost account, while its income is left out, hence one income line for
  // two accounts.
  expect(screen.getByText('Accounts linked (2)')).toBeOnTheScreen();
  expect(screen.getAllByText('$900 income in the last 30 days')).toHaveLength(1);
  for (const row of screen.getAllByRole('radio')) fireEvent.press(row);
  expect(onSelect).not.toHaveBeenCalled();
  expect(actions.at(-1)?.type).toBe('RECONNECT_BANK_ID');
});

const connecting = setConnectingBank({ id: 'new', name: 'New bank' });
const ADD_ANOTHER = 'Add another account';
const NONE = 'No accounts found, link your account to start';
const EXPLANATION = /can’t accept credit or prepaid accounts$/;

// Each case holds a name, the arguments for draw, the texts that must appear and those that must
// not. getByText throws unless exactly one element matches, so a text drawn twice fails too.
it.each<[string, Parameters<typeof draw>, (string | RegExp)[], (string | RegExp)[]]>([
  ['nothing', [{}, []], [NONE], [ADD_ANOTHER, 'Add an account']],
  [
    'nothing, while a card is closed',
    [{ isCbcOffboarding: true, noAccountsText: 'None' }, []],
    ['None', 'Add an account'],
    [NONE],
  ],
  [
    'a bank that is being read',
    [{}, [], connecting],
    ['Select your most active account', 'New bank', 'Syncing with your bank', ADD_ANOTHER],
    [NONE],
  ],
  [
    'accounts of no use',
    [{}, [account('card', incompatible)]],
    ['Incompatible accounts', EXPLANATION],
    [ADD_ANOTHER, 'Select your most active account'],
  ],
  [
    'accounts of no use, while a card is closed',
    [{ isCbcOffboarding: true }, [account('card', incompatible)]],
    ['Incompatible accounts', 'Add an account'],
    [EXPLANATION],
  ],
])('shows what there is: %s', (_, given, shown, hidden) => {
  draw(...given);
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

// The limit itself is not low: 49.99 warns and 50 doesn't. The third case has a low balance too,
// but its row isn't the selected one.
it.each([
  [49.99, 'a', true],
  [50, 'a', false],
  [49.99, 'other', false],
])('warns of a low balance of the chosen account: %s', (balance, selectedAccountId, isWarned) => {
  const strings = { BALANCE_TOO_LOW: 'Too low' };
  draw({ selectedAccountId, strings, showLowBalanceMessage: true }, [account('a', { balance })]);
  expect(Boolean(screen.queryByText('Too low'))).toBe(isWarned);
});
