/*
 * Tests the stack in two ways. The first three tests open the whole app, swipe through the
 * gesture's test id and read from the store which card is selected. The other two are tables for
 * `getCardsArray` and `calculateRotation`, which need no app.
 */
import { screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { deleteAccount, getAccounts, setConnectingBank } from '../accountsSlice';
import { type BankAccount, type BankLogin, transformRawAccount } from '../bankRecords';
import { calculateRotation, getCardsArray } from './cardStack';

// What the window of the test's phone measures.
const WIDTH = 750;

/**
 * The first active event, at 0, sets the start of the drag, so `distance` counts in full. Any
 * `end` other than `State.END` stands for a gesture that was broken off.
 */
async function swipe(app: TestApp, distance: number, end: State = State.END) {
  fireGestureHandler(getByGestureTestId('account_cards'), [
    { state: State.BEGAN },
    { state: State.ACTIVE, translationX: 0 },
    { state: State.ACTIVE, translationX: distance },
    { state: end, translationX: distance },
  ]);
  // The next card is selected only when the swiped one has arrived at the side, so the flight has
  // to be over.
  await app.wait(1000);
}
const selected = (app: TestApp) => app.state().transactions.selectedAccountId;

it('puts a card that is swiped far enough under the others, and is about the next one', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'SpendScreen' });
  expect(selected(app)).toBe('builder_upsell_card_no_sub_account_id');
  await swipe(app, -WIDTH / 2);
  expect(selected(app)).toBe('1001-checking');

  // A quarter of 750 is 187.5, and a card has to go further than that: here it springs back.
  await swipe(app, WIDTH / 4);
  expect(selected(app)).toBe('1001-checking');
  // Far enough with 375, but cancelled.
  await swipe(app, -WIDTH / 2, State.CANCELLED);
  expect(selected(app)).toBe('1001-checking');
  // With 188.5, just beyond the limit.
  await swipe(app, -WIDTH / 4 - 1);
  expect(selected(app)).toBe('1001-savings');
  await app.press('Nestling Savings');
  expect(app.route()).toMatchObject({
    name: 'AccountScreen',
    params: { filter: { accountId: '1001-savings' } },
  });

  await app.open('SpendScreen');
  // New accounts make a new stack, so the offer is on top again although two cards had been put
  // away.
  app.dispatch(getAccounts.request());
  await app.wait(500);
  expect(selected(app)).toBe('builder_upsell_card_no_sub_account_id');
});

it('is about no card any more once the last account is removed', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'SpendScreen' });
  await app.open('SpendScreen');
  expect(selected(app)).toBe('builder_upsell_card_no_sub_account_id');
  expect(screen.queryByText('No transactions to show')).toBeNull();
  // Without the account there are no cards left, and `ConnectedAccounts` clears the selection as
  // it unmounts, even though an offer was selected.
  app.dispatch(deleteAccount.request({ id: '1002-checking' }));
  await app.wait(1000);
  expect(screen.getByText('No transactions to show')).toBeOnTheScreen();
});

it('invites to connect a bank, and shows it as soon as it is linked', async () => {
  const app = await openApp({ signedInAs: 'newcomer', at: 'SpendScreen' });
  await app.press('Connect bank account');
  expect(app.actions.some(({ type }) => type === 'CONNECT_BANK')).toBe(true);

  app.dispatch(setConnectingBank({ id: 'ins_1', name: 'Bank' }));
  await app.wait(500);
  // The offer lies on top, and a bank that is being connected comes right after it, before any
  // accounts.
  await swipe(app, -WIDTH / 2);
  expect(screen.getByText('Connecting bank...')).toBeOnTheScreen();
  expect(selected(app)).toBe('ins_1');
});

/**
 * Only the ids are compared, so the accounts can be made from empty records.
 */
const accounts = (count: number): BankAccount[] =>
  Array.from({ length: count }, (_, index) => ({ ...transformRawAccount({} as never), id: `a${index}` }));
const lost = [{ id: 'lost' } as BankLogin];

// The card for connecting a bank joins a stack of at most one card, or of two if one is the
// credit-builder card. Given both offers, only the one for subscribers appears. The limit of 20
// counts accounts alone: of 25, `a0` to `a19` remain, between the offer and the lost bank.
it.each<[string, string[], Parameters<typeof getCardsArray>]>([
  ['nothing', ['connect_bank_id'], [undefined, [], [], [], false, false]],
  ['one account', ['a0', 'connect_bank_id'], [undefined, accounts(1), [], [], false, false]],
  ['two accounts', ['a0', 'a1'], [undefined, accounts(2), [], [], false, false]],
  ['a credit-builder card', ['card', 'connect_bank_id'], ['card', [], [], [], false, false]],
  ['a card and an account', ['card', 'a0', 'connect_bank_id'], ['card', accounts(1), [], [], false, false]],
  [
    'everything',
    ['builder_upsell_card_account_id', 'new', 'a0', 'lost'],
    [undefined, accounts(1), lost, [{ id: 'new', name: '' }], true, true],
  ],
  [
    'very many accounts',
    ['builder_upsell_card_no_sub_account_id', ...accounts(20).map(({ id }) => id), 'lost'],
    [undefined, accounts(25), lost, [], false, true],
  ],
])('stacks the cards for %s', (_, ids, given) => {
  expect(getCardsArray(...given).map(({ id }) => id)).toEqual(ids);
});

// The cards are 400 wide. At the right edge the finger took hold at 410 - 10 = 400, which is 200
// from the middle; pulled down by 200 that makes 45 degrees, and half of it is 22.5. Half-way, 100
// across and 100 down are 45 degrees again, but count only half as much: 11.25. In the middle 0 is
// divided by 0, and the result falls back to 0.
it.each([
  ['in the middle', { moveX: 200, dx: 0, dy: 0 }, 0],
  ['at the right edge, pulled down', { moveX: 410, dx: 10, dy: 200 }, 22.5],
  ['at the left edge, pulled down', { moveX: 10, dx: 10, dy: 200 }, -22.5],
  ['half-way to the edge', { moveX: 300, dx: 0, dy: 100 }, 11.25],
])('tilts a card that is held %s', (_, gesture, degrees) => {
  expect(calculateRotation(gesture, 400)).toBeCloseTo(degrees);
});
