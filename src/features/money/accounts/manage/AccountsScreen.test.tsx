/*
 * Drives the accounts screen inside the opened app and compares what the screen, the store, the
 * requests and the logged events tell after each step. Alert.alert is mocked and rows can't be
 * swiped by touch, so a removal takes two calls in order: swipeAway makes the row ask, then answer
 * presses a button of the latest alert.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { openApp } from '@/app/testing/openApp';
import { SwipeableItem } from '@/ui/lists/SwipeableItem';
import { formatCurrency } from '@/ui/text/currencyText';
import { selectAccounts, selectDisconnectedBanks } from '../accountSelectors';
import { getAccounts, setReconnectingBank } from '../accountsSlice';

/**
 * Compared with the whole action, so the payload has to match what AccountsScreen dispatches on
 * closing, field by field.
 */
const eligibilityCheck = {
  type: 'CHECK_SALARY_ADVANCE_ELIGIBILITY_REQUEST',
  payload: { getDetails: true, doEligibilityCheckInBackground: true },
};

/** Answers the alert that asks before something is removed. */
const answer = (text: string) => {
  // Alert.alert takes a title, a message and then the buttons, so the third argument is the one
  // needed. If no alert was shown or no button has this text, the helper throws and the test
  // fails.
  const [, , buttons] = jest.mocked(Alert.alert).mock.lastCall!;
  act(() => buttons!.find(button => button.text === text)!.onPress?.());
};

// Clears the recorded calls, so that lastCall can't be an alert from an earlier test.
beforeEach(() => void jest.spyOn(Alert, 'alert').mockReset());

/** A row measures itself to open, which it can't without a screen: this is what it tells then. */
const swipeAway = (text: string) => {
  const row = screen.UNSAFE_getAllByType(SwipeableItem).find(each => within(each).queryByText(text))!;
  act(() => row.props.onRightWillOpen());
};

it('hides and removes accounts, and has the cash advance reckoned anew', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'AccountsScreen' });
  fireEvent(screen.getAllByTestId('account_visibility_toggle')[0]!, 'valueChange', false);
  await app.wait(100);
  expect(screen.getByText('Account hidden')).toBeOnTheScreen();
  // The second account has to stay visible: a switch may change no account but its own.
  expect(selectAccounts(app.state()).map(({ hidden }) => hidden)).toEqual([true, false]);

  swipeAway('Rainy Day Savings');
  answer('Cancel');
  // Opening the row and cancelling must leave the store as it was; only the confirmed removal
  // further down takes an account out.
  expect(selectAccounts(app.state())).toHaveLength(2);
  swipeAway('Rainy Day Savings');
  answer("I'm sure");
  await app.wait(100);
  expect(screen.queryByText('Rainy Day Savings')).toBeNull();
  expect(app.requests()).toContain('delete api/v1/accounts/1001-savings');

  fireEvent.press(screen.getByLabelText('Close'));
  await app.wait(500);
  expect(app.actions).toContainEqual(eligibilityCheck);
  expect(app.route()?.name).not.toBe('AccountsScreen');
  // account_remove stands here twice because the row was opened twice, first to cancel and then to
  // confirm.
  expect(app.events().filter(name => name.startsWith('account_'))).toEqual([
    'account_toggle',
    'account_remove',
    'account_remove_cancel',
    'account_remove',
    'account_remove_confirm',
    'account_screen_closed_has_triggered_eligibility_check',
  ]);
});

it('offers to reconnect a bank, or to remove it', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'AccountsScreen' });
  const [lost] = selectDisconnectedBanks(app.state());
  fireEvent.press(screen.getByTestId('disconnected_action'));
  expect(app.actions.find(({ type }) => type === 'RECONNECT_BANK')?.payload.id).toBe(lost!.id);
  // Puts the mark of a repaired link into the store directly, without going through the bank's own
  // pages.
  app.dispatch(setReconnectingBank(lost!));
  expect(screen.getByText('Reconnecting')).toBeOnTheScreen();

  swipeAway(lost!.name);
  answer("I'm sure");
  await app.wait(100);
  expect(screen.queryByText('Disconnected banks')).toBeNull();
});

it('leaves the advance alone when nothing was changed', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'AccountsScreen' });
  fireEvent.press(screen.getByLabelText('Close'));
  expect(app.actions).not.toContainEqual(eligibilityCheck);
});

it('shows what the accounts hold now, also to whoever comes back after days', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'AccountsScreen' });
  const former = selectAccounts(app.state())[0]!.balance;
  // The clock jumps before the fetch, so that both the fetched list and the ages on the screen are
  // reckoned from the later day.
  jest.setSystemTime(new Date('2027-03-13T10:00:00Z'));
  app.dispatch(getAccounts.request());
  await app.wait(500);
  const { balance } = selectAccounts(app.state())[0]!;
  expect(balance).not.toBe(former);
  expect(screen.getByLabelText(formatCurrency(balance, { symbol: '$' }))).toBeOnTheScreen();
  expect(screen.queryByText('updated 3 days ago')).toBeNull();
});
