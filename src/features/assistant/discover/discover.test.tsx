/*
 * Checks the discover page at two levels. The first tests call the transform and the selectors
 * directly with small handmade data. The others open the whole app against a test backend, press
 * or dispatch, wait for the sagas, and then read the route, the recorded actions, the screen or
 * the store.
 */
import type { Backend } from '@backend/backend';
import { configurationChanges } from '@backend/shell/environment';
import { screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import type { RootState } from '@/state/rootState';
import { takeFaults } from '@/state/testing/faults';
import { transformDiscoverItems } from './discoverApi';
import { selectSetupFeaturesArray, selectUnsetupDiscoverCategories } from './discoverSelectors';
import { getDiscoverPageData, logoutAndSwitchTab } from './discoverSlice';

const resource = (id: string, attributes: object) => ({ id, type: 'discovery-item', attributes });
/**
 * The id doubles as label and command to keep the data short. `more` is spread last and can
 * replace either. Leaving out the category makes an item the transform refuses.
 */
const item = (id: string, category?: string, more: object = {}) =>
  resource(id, { category, 'cta-text': id, command: id, ...more });

// Item 4 has no category and item 5 names a category whose text is an object: the two odd cases
// among ordinary items.
it('groups what there is to say, whatever single items are like', () => {
  const { categories, meta } = transformDiscoverItems({
    data: [
      item('1', 'savings', { 'human-category': 'Save' }),
      item('2', 'logout', { template: { 'keyboard-type': 'numeric', prefix: 'a', placeholder: 'b' } }),
      item('3', 'savings', { 'human-category': 'Save more', recent: true }),
      item('4'),
      item('5', 'placeholders'),
    ],
    meta: {
      'profile-completion': '0.5',
      'setup-features': { 'fenu-plus': true, 'auto-save-settings': false },
    },
  });
  // Item 4 is reported as one fault and dropped, and the other four still come through.
  expect(takeFaults()).toHaveLength(1);
  // "savings" stands first because of item 1 but takes its title from item 3. "logout" finds the
  // text `LOGOUT`. `PLACEHOLDERS` is an object and no string, so that category falls back on its
  // id.
  expect(categories.map(({ id, title, list }) => [id, title, list.length])).toEqual([
    ['savings', 'Save more', 2],
    ['logout', 'Logout', 1],
    ['placeholders', 'placeholders', 1],
  ]);
  expect(categories[0]!.list[1]).toMatchObject({ id: '3', categoryId: 'savings', isNew: true });
  expect(categories[1]!.list[0]!.template).toMatchObject({ keyboardType: 'numeric' });
  // The completion arrives as the string '0.5' and becomes a number. Flags the server left out
  // stay undefined and don't turn into false, a difference on which `selectSetupFeaturesArray`
  // depends.
  expect(meta).toMatchObject({
    profileCompletion: 0.5,
    setupFeatures: { fenuPlus: true, wallet: undefined },
    setupPlusFeatures: { autosave: false, goals: undefined },
  });
});

// In the first row `bills` is false and yet not expected, since the app's list of setup items has
// no entry for it. In the second row no flag is given, and all three entries count as still to set
// up.
it.each([
  [{ wallet: true, budget: false, bills: false, fenuPlus: false }, ['budget', 'fenuPlus']],
  [{}, ['wallet', 'budget', 'fenuPlus']],
])('has still to set up, of %j', (setupFeatures, left) => {
  // `autosave` and `dailyCash` are left out on purpose: a plan feature without a flag must be
  // absent from the result, while one that is false must be there.
  const setupPlusFeatures = { goals: false, creditScore: true };
  const state = { discover: { discoverMeta: { setupFeatures, setupPlusFeatures } } } as unknown as RootState;
  expect(selectUnsetupDiscoverCategories(state).map(({ id }) => id)).toEqual(left);
  expect(selectSetupFeaturesArray(state).map(({ id, isActive }) => [id, isActive])).toEqual([
    ['creditScore', true],
    ['goals', false],
  ]);
});

/**
 * Turns the offboarding flag off in the backend's configuration. Without this the panel shows the
 * offboarding module and none of the cards these tests press.
 */
const staying = (backend: Backend) =>
  void Object.assign(configurationChanges(backend), { app_feature_flags: { uk_offboarding: false } });
const sent = (app: TestApp) => app.actions.filter(({ type }) => type === 'CHAT_SEND_MESSAGE_REQUEST');

it('leads from the page into the chat, and says why it doesn’t without a connection', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const app = await openApp({ signedInAs: 'londoner', at: 'BorrowScreen', given: staying });
  await app.press('💸 Sign up to Fenu+');
  // Gives the navigation and the saga time to finish before the route and the actions are read.
  await app.wait(500);
  expect(app.route()?.name).toBe('ChatScreen');
  // The payload has no `source`, because the worker passes on only the text and the postback.
  expect(sent(app).map(({ payload }) => payload)).toEqual([{ text: 'Sign up', postback: 'FENU_PLUS_MENU' }]);

  await app.open('BorrowScreen');
  app.device.goOffline();
  await app.wait(100);
  await app.press('💸 Sign up to Fenu+');
  expect(alert).toHaveBeenCalledTimes(1);
  // The count is still the one from the press made online, so the offline press sent nothing.
  expect(sent(app)).toHaveLength(1);
});

it('praises no advance where the backend lends nothing', async () => {
  const given = (backend: Backend) => {
    staying(backend);
    // The original handler is kept before the property is replaced. Calling `backend.handle` from
    // inside the replacement would call itself without end.
    const { handle } = backend;
    backend.handle = async request =>
      request.path.endsWith('odc_ranges')
        ? { status: 200, headers: {}, body: { locale_max: '0' } }
        : handle(request);
  };
  await openApp({ signedInAs: 'londoner', at: 'BorrowScreen', given });
  // The card must remain, so that the missing cash advance line proves the picture was held back
  // and not that the page failed to appear.
  expect(screen.getByText('💸 Sign up to Fenu+')).toBeTruthy();
  expect(screen.queryByText(/cash advances/)).toBeNull();
});

// Opens the app without `staying`, so the offboarding flag is in force. The first text belongs to
// the strip above the panel, which the flag doesn't touch.
it('shows those who are leaving nothing but the way out, and what can be asked', async () => {
  await openApp({ signedInAs: 'londoner', at: 'BorrowScreen' });
  expect(screen.getByText('🔥 Roast me')).toBeTruthy();
  expect(screen.getByText(/are leaving the UK/)).toBeTruthy();
  expect(screen.queryByText('💸 Sign up to Fenu+')).toBeNull();
});

it('asks before it logs out, and leaves nothing on the device', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(logoutAndSwitchTab());
  // The third argument of `Alert.alert` is the list of buttons, with cancel first and accept
  // second as `confirmLogOut` passes them.
  const [no, yes] = alert.mock.lastCall![2]!;
  no!.onPress!();
  await app.wait(1000);
  expect(app.state().user.userData.firstName).toBe('Maya');

  app.dispatch(logoutAndSwitchTab());
  // This button belongs to the first dialog, whose promise was already settled with false, so
  // pressing it changes nothing. The log-out comes from the next line, which presses the accept
  // button of the second dialog.
  yes!.onPress!();
  alert.mock.lastCall![2]![1]!.onPress!();
  await app.wait(3000);
  expect(app.route()?.name).toBe('IntroductionScreen');
  expect(app.state().user.userData.firstName).toBe('');
});

it('keeps what it has when the page’s data fail to come', async () => {
  const app = await openApp({ signedInAs: 'londoner' });
  const before = app.state().discover;
  app.backend.force('api/v1/discovery_items', 'empty');
  app.dispatch(getDiscoverPageData.request());
  await app.wait(1000);
  // Makes sure there was something to lose; with an empty page the next check would prove little.
  // That one compares by identity, as the reducer returns the same state for a failure.
  expect(before.discoverCategories.length).toBeGreaterThan(0);
  expect(app.state().discover).toBe(before);
});
