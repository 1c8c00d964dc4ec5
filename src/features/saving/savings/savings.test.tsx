/*
 * Tries out savings mostly through the running app with a backend made for tests, and checks a few
 * texts and transformers directly. A test opens the app as one of several personas, then presses,
 * types or dispatches, waits, and looks at the route, the screen and the store. Calls to force
 * make a path of the backend misbehave, for a number of times or until the switches are emptied.
 * Several waits are chosen to fit the pauses of the workers, so a change to those pauses can break
 * a test here.
 */
import type { Backend } from '@backend/backend';
import { bookOf } from '@backend/saving/book';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorGoBack } from '@/navigation/navigationService';
import { TestIds } from '@/utils/testIds';
import { savingsCopy } from './savingsCopy';
import { transformRawPendingAutoSaves } from './savingsRecords';
import {
  createAutoSaveRule,
  deleteSavingsGoal,
  getPendingAutoSaves,
  getSavingsGoals,
  selectDaysTilSave,
  selectSavingsAutoSaveRules,
  selectSavingsGoal,
  toggleAutoSave,
  updateAutoSaveRule,
} from './savingsSlice';

/**
 * Works only once the app is open, since without a mounted navigator there is no root state.
 */
const openRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const collecting = savingsCopy.STASHTIPS_THIS_WEEK_CARD.TOTAL;

// One day takes the singular, zero days read as today, and without a day the time is left out.
it.each([
  [3, 'Collecting $12.50 in 3 days'],
  [1, 'Collecting $12.50 in 1 day'],
  [0, 'Collecting $12.50 today'],
  [undefined, 'Collecting $12.50'],
])('says when money is collected: %s', (days, text) => expect(collecting(12.5, '$', days)).toBe(text));

it('hides the sum with the other amounts', () => {
  expect(collecting(undefined, '$', 3)).toBe('Collecting $•••• in 3 days');
});

it('reads what is pending by its kind, and leaves out only what can not be read', () => {
  // The keys come in snake case, as the backend sends them. A list of transactions may be empty or
  // absent without the entry being lost.
  const pending = transformRawPendingAutoSaves({
    fixed_amount: { total: '7.00', date: '2027-04-01' },
    merchant_save: { total: '2.00', date: '2027-04-01', transactions: [] },
    roundup: { total: '1.10', date: '2027-04-01' },
  });
  expect(pending.map(({ category }) => category)).toEqual(['SET_AND_FORGET', 'MERCHANT_SAVE', 'ROUNDUP']);
});

// The collection is due on 11 March. Half an hour before midnight that is still one day away,
// though fewer than 24 hours are left, and on the morning itself it is none.
it.each([
  ['2027-03-10T23:30:00', 1],
  ['2027-03-11T08:00:00', 0],
])('counts days on the calendar until the next collection: from %s it is %d', async (now, days) => {
  const app = await openApp({ signedInAs: 'juggler', now });
  expect(selectDaysTilSave(app.state())).toBe(days);
});

it('puts a new goal in the place of the former one, and goes on with a stashtip', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'SelectGoalModal' });
  const former = selectSavingsGoal(app.state())!;
  await app.press('Concert tickets');
  // Typed with a separator for thousands, which must not end up in the amount: the store is
  // expected to hold 1000.
  await app.type('How much do you want to save?', '1,000');
  await app.press('Next 👉');
  await app.wait(1500);
  expect(app.route()).toMatchObject({ name: 'EditAutoSaveRuleModal', params: { autoSaveCategory: 'AUTO' } });
  expect(selectSavingsGoal(app.state())).toMatchObject({ name: 'Concert tickets', amount: 1000 });
  // The reducer takes the former goal out as soon as dropReplacedGoal is dispatched, so this does
  // not hang on the deletion.
  expect(app.state().savings.goals.map(({ id }) => id)).not.toContain(former.id);
});

it('saves the new day and cover of a goal', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'SaveScreen' });
  const goal = selectSavingsGoal(app.state())!;
  await app.open('EditGoalModal', { goal });
  await app.press('Set cover');
  await app.wait(1000);
  await app.type('Search', 'beach');
  await app.wait(1000);
  fireEvent.press(screen.getByRole('button', { name: 'beach' }));
  await app.wait(1000);
  fireEvent.press(screen.getByTestId(TestIds.SAVINGS_GOAL_DATE_INPUT));
  // Months count from 0 in a Date: 11 is December, which makes the day 2027-12-24.
  fireEvent(screen.getByTestId(TestIds.DATE_FIELD_MODAL), 'change', {
    nativeEvent: { timestamp: new Date(2027, 11, 24).getTime(), utcOffset: 0 },
  });
  await app.press('Done');
  await app.press('Update savings goal');
  await app.wait(1000);
  expect(selectSavingsGoal(app.state())).toMatchObject({
    id: goal.id,
    endAt: '2027-12-24',
    imageUrl: expect.stringContaining('beach'),
  });
});

it('leaves the assistant to do what a button of the wallet says', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'SaveScreen' });
  await app.press('Withdraw');
  await app.wait(1000);
  expect(app.route()?.name).toBe('ChatScreen');
  expect(app.state().chat.messageInputTemplate.prefix).toBe('Withdraw $');
});

it('leads from a stashtip that was changed in the set-up back to the list', async () => {
  const saving = { who: 'saver', state: 'saving' };
  const app = await openApp({
    signedInAs: 'saver',
    at: 'SelectGoalModal',
    // Sets the persona up with a goal of its own, so that there is a former one to replace.
    given: backend =>
      void backend.handle({ method: 'post', path: '_backend/savings', query: {}, headers: {}, body: saving }),
  });
  // Until the former goal is gone, it would come back once the new one is deleted.
  const former = selectSavingsGoal(app.state())!;
  // Two failures mean pauses of 3 and 6 seconds in onDropReplacedGoal, for which the waits below
  // leave room.
  app.backend.force(`api/v1/saving/goals/${former.id}`, 'error', { times: 2 });
  await app.press('Concert tickets');
  await app.type('How much do you want to save?', '1,000');
  await app.press('Next 👉');
  await app.wait(1500);
  expect(openRoutes()).not.toContain('SelectGoalModal');
  expect(openRoutes()).not.toContain('EditGoalModal');
  const [rule] = selectSavingsAutoSaveRules(app.state());
  // Goes straight to the worker, without filling in the form: what matters here is where it leads.
  app.dispatch(createAutoSaveRule.request(rule!));
  await app.wait(1000);
  // Only the tabs lie beneath the list, so going back from it can not lead into the set-up again.
  expect(openRoutes()).toEqual(['ScreenTabNavigator', 'EditAutoSaveRulesModal']);
  fireEvent.press(screen.getAllByText('Smart save')[0]!);
  await app.wait(500);
  app.dispatch(updateAutoSaveRule.request(rule!));
  await app.wait(1000);
  expect(app.route()?.name).toBe('EditAutoSaveRulesModal');
  await app.wait(10_000);
  expect(app.state().savings.goals.map(({ id }) => id)).not.toContain(former.id);
});

it('brings a replaced goal back neither after a restart nor once the new one is deleted', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'SelectGoalModal' });
  const former = selectSavingsGoal(app.state())!;
  // Without a number of times, the deletion goes on failing until the switches are emptied.
  app.backend.force(`api/v1/saving/goals/${former.id}`, 'error');
  await app.press('Concert tickets');
  await app.type('How much do you want to save?', '1,000');
  await app.press('Next 👉');
  await app.wait(1500);
  // The former goal is still on the backend at this point. Its id is persisted, which is how the
  // next start knows what is left to delete.
  app.close();
  await app.start();
  app.dispatch(deleteSavingsGoal.request(selectSavingsGoal(app.state())!.id));
  await app.wait(1000);
  app.dispatch(getSavingsGoals.request());
  await app.wait(1000);
  // The backend still lists the former goal, but the reducer filters it out by its id in
  // replacedGoalIds.
  expect(selectSavingsGoal(app.state())).toBeUndefined();
  app.backend.switches.length = 0;
  // Longer than the longest pause of 60 seconds, so at least one more try falls into this time.
  await app.wait(70_000);
  expect(
    app.requests().filter(request => request === `delete api/v1/saving/goals/${former.id}`).length,
  ).toBeGreaterThan(2);
  // The id goes only when a list without that goal has come in, so this covers the request for the
  // list after the deletion, too.
  expect(app.state().savings.replacedGoalIds).toEqual([]);
});

it('says when stashtips can not be paused, and what is collected when they are', async () => {
  const stopped = (backend: Backend) => backend.force('api/v1/saving/auto_save_settings/pause_all', 'error');
  const app = await openApp({ signedInAs: 'juggler', at: 'ViewGoalModal', given: stopped });
  await app.press('Pause');
  await app.wait(1000);
  expect(screen.getByText('Pause')).toBeOnTheScreen();
  expect(app.state().toasts).toHaveLength(1);

  // The same switch now works, and pauses the stashtips.
  app.backend.switches.length = 0;
  app.dispatch(toggleAutoSave.request());
  await app.wait(1000);
  expect(screen.getByText('Resume')).toBeOnTheScreen();
  app.dispatch(getPendingAutoSaves.request());
  await app.wait(500);
  // Paused stashtips have nothing to collect.
  expect(app.state().savings.pendingAutoSaves).toEqual([]);
});

it('adds a stashtip once, and says so, though there was no connection from then on for a while', async () => {
  const app = await openApp({ signedInAs: 'juggler' });
  // This is the backend's own list and not a copy, so its length at the end tells how many
  // stashtips were added.
  const { stashtips } = bookOf(app.backend, app.state().user.userData.id!);
  const before = stashtips.length;
  await app.open('EditAutoSaveRuleModal', { autoSaveCategory: 'SET_AND_FORGET' });
  const rules = 'api/v1/saving/auto_save_settings';
  // The one attempt to add gets no proper answer, and the list can not be read either, so the app
  // has no means to tell what became of the stashtip.
  app.backend.force(rules, 'lost', { method: 'post', times: 1 });
  app.backend.force(rules, 'offline', { method: 'get' });
  await app.press('Add stashtip');
  await app.wait(150_000);
  // After two and a half minutes nothing is decided yet, so the form is still there.
  expect(app.route()?.name).toBe('EditAutoSaveRuleModal');
  app.backend.switches.length = 0;
  await app.wait(5000);
  expect(app.route()?.name).toBe('EditAutoSaveRulesModal');
  // One more, not two: trying again must not add a second stashtip.
  expect(stashtips).toHaveLength(before + 1);
});

it('lets somebody out who opened a stashtip while the way out was slow, once they are back', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'EditAutoSaveRulesModal' });
  // One request for the wallets goes unanswered, which holds up the way out while another page is
  // opened.
  app.backend.force('api/v1/wallets', 'silent', { times: 1 });
  await app.press('Finish');
  fireEvent.press(screen.getAllByText('Smart save')[0]!);
  await app.wait(6000);
  // A page that was opened in the meantime must not be pulled away.
  expect(app.route()?.name).not.toBe('SaveScreen');
  // Navigation from outside the app's helpers changes React state, hence the act.
  act(() => navigatorGoBack());
  await app.wait(1000);
  expect(app.route()?.name).toBe('SaveScreen');
});
