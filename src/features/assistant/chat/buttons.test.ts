/*
 * Presses chat buttons and quick replies in an app opened for the test, and checks where each
 * press leads: to a page, to a call on the device, to a message for the assistant, or nowhere.
 * Most tests go through press, which fills in a button, dispatches it and waits. What reached the
 * assistant is read from the requests sent, where a plain text appears as a string and a postback
 * as a pair of text and payload.
 */
import { act, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { FeatureFlag } from '@/config/features';
import { selectToasts } from '@/notices/toasts';
import { updateEnvironmentVariables } from '@/state/shared/actions';
import * as store from '@/state/store';
import type { ChatButtonRecord } from './chatMessage';
import { onButtonPress, onQuickReplyPress } from './state/actions';

const dispatch = (...[given]: Parameters<typeof store.dispatch>) => act(() => void store.dispatch(given));

/**
 * The given options come last, so a test can replace the user or the screen.
 */
const open = (options: Parameters<typeof openApp>[0] = {}) =>
  openApp({ signedInAs: 'saver', at: 'ChatScreen', ...options });

/**
 * The wait keeps one press apart from the next: two quick taps count as one, so presses without it
 * could be swallowed.
 */
async function press(app: TestApp, button: object) {
  dispatch(onButtonPress({ button: { text: 'Go', ...button } as ChatButtonRecord, msgUuid: 'm' }));
  await app.wait(600);
}
/**
 * The flags are merged into those of the running app, because the update carries the whole set and
 * the others have to stay as they are.
 */
const setFlags = (app: TestApp, flags: Partial<Record<FeatureFlag, boolean>>) => {
  const appFeatureFlags = { ...app.state().shared.environment.appFeatureFlags, ...flags };
  dispatch(updateEnvironmentVariables({ appFeatureFlags }));
};
/** What was said to the assistant, in order. */
const said = (app: TestApp) =>
  app.sent
    .filter(({ method, url }) => method === 'post' && url.endsWith('api/v1/chat'))
    .map(({ body }) => JSON.parse(body!))
    .map(
      ({ message_text, postback_text, postback_payload }) =>
        message_text ?? [postback_text, postback_payload],
    );

const filter = { categoryId: '4' };

/**
 * One app goes through these rows in order, each press starting from the page that the last one
 * opened. No two neighbours lead to the same route, so a press that does nothing can't pass on the
 * page before it. Keep it so when adding a row.
 */
const opened: [path: string, route: string, params?: object][] = [
  ['transactions/categories', 'CategoryScreen', { filter }],
  ['transactions/merchants', 'MerchantsScreen', { filter }],
  ['MENU_MANAGE_GOAL', 'WalletSetupStartScreen'],
  ['/wallet/settings', 'WalletSettingsScreen'],
  ['MENU_SET_GOAL', 'WalletSetupStartScreen'],
  ['wallet_inauguration', 'WalletInaugurationDepositScreen'],
  ['/wallet', 'WalletSetupStartScreen'],
  ['/autosave', 'EditAutoSaveRulesModal'],
  ['/wallet/setup', 'WalletSetupStartScreen'],
  ['credit_score/report', 'CreditReportModal'],
  ['rewards', 'OffersScreen', { editing: false }],
  ['prompt_enable_push_notifications', 'NotificationsModal'],
  ['goto_dashboard_screen', 'SpendScreen'],
  ['goto_credit_score_tab', 'PlusCreditScoreScreen'],
  ['goto_salary_advance_tab', 'PlusSalaryAdvanceScreen'],
  ['goto_cashback_tab', 'PlusCashbackScreen'],
  ['/accounts', 'AccountsScreen'],
  ['goto_card_waitlist_modal', 'CardWaitlistModal'],
];

it('opens the page that a button’s action names, and says nothing', async () => {
  const app = await open();
  for (const [path, name, params = {}] of opened) {
    // The postback is there as a trap: if an action were not recognised, the press would fall back
    // to it and MENU_HOME would show up in what was said.
    await press(app, { type: 'postback', postback: 'MENU_HOME', action: { path, params: filter } });
    expect(app.route()).toMatchObject({ name, params });
  }
  expect(said(app)).toEqual([]);
});

it('starts on the way to a first advance', async () => {
  const app = await open({ signedInAs: 'spender' });
  // The flag decides this path: with it set to true, the same action opens nothing and the
  // postback is said, as a later test shows.
  setFlags(app, { [FeatureFlag.SUBSCRIBED_TO_FENU_PLUS]: false });
  await press(app, {
    type: 'postback',
    postback: 'MENU_HOME',
    action: { path: 'salary_advance_onboarding' },
  });
  const params = { entryPoint: { from: 'ChatScreen' } };
  expect(app.route()).toMatchObject({ name: 'PlusOnboardingChecklistScreen', params });
  expect(said(app)).toEqual([]);
});

it.each(['goto_discover_screen', 'goto_credit_score_tab', 'goto_cashback_tab'])(
  'opens the Borrow tab for %s outside the US',
  async path => {
    const app = await open({ signedInAs: 'londoner' });
    // No type and no postback are given, so the action alone has to lead to the tab.
    await press(app, { action: { path } });
    expect(app.state().shared.activeScreen).toBe('BorrowScreen');
  },
);

it('acts by its type where the action leaves it open', async () => {
  const app = await open({ os: 'android' });
  setFlags(app, { [FeatureFlag.SUBSCRIBED_TO_FENU_PLUS]: true });
  // 'constructor' is a name that every plain object inherits, so a careless lookup by path would
  // find something under it. HIDE_IN_APP stands in the path here, where it is just another unknown
  // name.
  const paths = [
    'salary_advance_onboarding',
    'request_android_video_permissions',
    'HIDE_IN_APP',
    'constructor',
  ];
  for (const path of paths) {
    // The path doubles as the text, which lets the final check tell the four messages apart.
    await press(app, { text: path, type: 'postback', postback: 'MENU_HOME', action: { path } });
  }
  expect(said(app)).toEqual(paths.map(path => [path, 'MENU_HOME']));
});

it('takes two taps for one press', async () => {
  const app = await open();
  const button = { text: 'Cancel it', type: 'postback', postback: 'CANCEL_PLAN#nth=0' } as ChatButtonRecord;
  // Both taps are dispatched with no time between them. The press after the wait is a new one and
  // is said again.
  for (let i = 0; i < 2; i++) dispatch(onButtonPress({ button, msgUuid: 'm' }));
  await app.wait(600);
  expect(said(app)).toHaveLength(1);
  await press(app, button);
  expect(said(app)).toHaveLength(2);
});

it('opens addresses, routes, the share sheet and the support chat', async () => {
  const app = await open();
  // A link that the system refuses to open has to end in a toast, not in an unhandled rejection.
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Nobody opens this'));
  await press(app, { type: 'deeplink', url: 'nobody://' });
  expect(selectToasts(app.state())).toMatchObject([{ text: 'Something went wrong, try again..' }]);
  // The real function must be back before the other kinds of button are pressed.
  openURL.mockRestore();

  await press(app, { type: 'app_navigation', appRoute: 'FenuStoriesModal' });
  expect(app.route()?.name).toBe('FenuStories');
  await press(app, { type: 'url', url: 'https://fenu.test/help' });
  expect(app.route()?.name).toBe('WebViewModal');
  expect(app.state().webview.url).toBe('https://fenu.test/help');
  await press(app, { type: 'native_share', shareText: 'Look', shareUrl: 'https://fenu.test' });
  expect(app.device.calls.shareSheet.open).toEqual([[{ message: 'Look', url: 'https://fenu.test' }]]);
  await press(app, { type: 'clipboard', clipboardText: 'CODE' });
  expect(app.device.clipboardText).toBe('CODE');
});

it('does what a button says whose other fields are null', async () => {
  const app = await open();
  const others = { appRoute: null, routeParams: null, url: null, clipboardText: null };
  // With no action the postback is said. With no postback either, the next press says the button's
  // text alone, hence 'Go' as a plain string.
  await press(app, { ...others, type: 'postback', postback: 'MENU_HOME', action: null });
  await press(app, { ...others, type: 'postback', postback: null, action: null });
  expect(said(app)).toEqual([['Go', 'MENU_HOME'], 'Go']);
  await press(app, { ...others, action: { path: 'transactions/categories', params: null } });
  expect(app.route()?.name).toBe('CategoryScreen');
  expect(screen.queryByText(/There's been a problem/)).toBeNull();
});

it('does nothing with a button that misses what it needs', async () => {
  const app = await open();
  setFlags(app, { [FeatureFlag.CHAT_BUTTON_HAPTIC_FEEDBACK]: false });
  // What the start has begun comes to its end.
  await app.wait(10_000);
  // Only what is dispatched from here on counts, so the work of the start has to be over by now.
  const before = app.actions.length;
  for (const type of ['url', 'deeplink', 'share', 'native_share', 'app_navigation', 'clipboard', 'misc']) {
    // The route name is one that every object inherits, so it must not pass for a page. The other
    // types simply lack their address or text.
    await press(app, { type, appRoute: 'constructor' });
  }
  // The press itself is always recorded, so it is left out before the rest is compared with
  // nothing.
  const others = app.actions.slice(before).filter(({ type }) => type !== 'CHAT_BUTTON_PRESS');
  expect(others).toEqual([]);
});

it('says a quick reply', async () => {
  const app = await open();
  // Unlike button presses, three quick replies in a row with no wait are all said, in order.
  dispatch(onQuickReplyPress({ text: 'Home', postback: 'MENU_HOME' }));
  dispatch(onQuickReplyPress({ text: 'my balance' }));
  // A postback is sent on whole, with the part after the # unchanged.
  const unknown = 'USER_CATEGORY_RECATEGORISATION_DRAWER#transaction_uuid=none';
  dispatch(onQuickReplyPress({ text: 'Fix it', postback: unknown }));
  await app.wait(100);
  expect(said(app)).toEqual([['Home', 'MENU_HOME'], 'my balance', ['Fix it', unknown]]);
});
