/*
 * Plays bank connections through the app, opened by openApp with a test backend and a recording
 * device, from the first press to success, failure or repair. The helpers logInAt and leave act
 * for the user on the bank's pages: they call onSuccess or onExit of the session opened last and
 * let some time pass, so a session has to be open before either is used. Faults are set on the
 * backend by path with force, and outcomes are read from the store, the route, the toasts and the
 * requests sent.
 */
import type { Backend } from '@backend/backend';
import { act, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { setIsOnboarding, setRegistrationIntent } from '@/features/wayIn/registration/registrationSlice';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorGoBack } from '@/navigation/navigationService';
import type { LinkExit } from '@/platform/bankLink';
import { device } from '@/platform/testing/device';
import { getMultivariateTest, userChanged } from '@/state/shared/actions';
import { selectBanks, selectConnectingBanks } from '../accounts/accountSelectors';
import { getAccounts } from '../accounts/accountsSlice';
import { connectBank, reconnectBank, reconnectBankById } from './bankConnectSlice';
import { plaidApi } from './plaidApi';

/**
 * Names the routes of the root navigator only, bottom first. A screen inside the tabs does not
 * appear: on SpendScreen this gives ['ScreenTabNavigator'], while app.route() gives SpendScreen.
 */
const stack = () => navigationRef.current!.getRootState()!.routes.map(({ name }) => name);
/**
 * Takes the last request whose URL ends in the path, so 'link_tokens' does not match
 * 'link_tokens/create_reconnect_link_token'. With no such request it throws, which fails the test.
 */
const bodyOf = (app: TestApp, path: string) =>
  JSON.parse(app.sent.filter(({ url }) => url.endsWith(path)).at(-1)!.body!);
/**
 * The options of the latest open call, read afresh each time: after a retry this is the new
 * session. It throws when none was opened.
 */
const session = () => device.calls.bankLink.open.at(-1)![0];
const sessions = () => device.calls.bankLink.open.length;

/** What the user does on the bank's own pages: logs in, and shares what is asked for. */
async function logInAt(app: TestApp, bank: { id: string; name: string }, accounts: string[]) {
  const { token, onSuccess } = session();
  const path = `_backend/bank_link/${token}`;
  const { body } = await app.backend.handle({
    method: 'post',
    path,
    query: {},
    headers: {},
    body: { bank: bank.id, accounts },
  });
  const publicToken = (body as { public_token: string }).public_token;
  // The raw metadata repeats the public token on purpose: the newcomer's test checks that it does
  // not end up in the logged interactions.
  const metadataJson = JSON.stringify({ public_token: publicToken, institution: bank });
  // Wrapped in act because the callback changes state that mounted screens render from.
  act(() => onSuccess({ publicToken, metadata: { institution: bank, metadataJson } }));
  // Short enough to see the state in between: the newcomer's test still finds the bank among the
  // connecting ones here, and waits 500 ms more for the success screen.
  await app.wait(100);
}
async function leave(app: TestApp, exit: LinkExit) {
  act(() => session().onExit(exit));
  await app.wait(500);
}

const gulfside = { id: 'ins_905', name: 'Gulfside Bank' };
/**
 * given reaches openApp, so a fault can be in place before the app makes its first request. The
 * onboarding flag is set before BankConnect opens.
 */
const openOnboarding = async (given?: (backend: Backend) => void) => {
  const app = await openApp({ signedInAs: 'newcomer', given });
  app.dispatch(setIsOnboarding(true));
  await app.open('BankConnect', { isRegistrationFlow: true });
  return app;
};

it('gives nobody else what the bank’s pages send after a change of user', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(connectBank());
  await app.wait(500);
  // The session stays in the recorded calls, so its callbacks can still be fired after the change
  // of user, as late answers would be.
  app.dispatch(userChanged());
  await app.wait(100);
  // Forgets what connectBank itself caused. Its GET_PLAID_TOKEN actions would match the pattern
  // below and fail the test for the wrong reason.
  app.actions.length = 0;
  await logInAt(app, gulfside, ['checking']);
  await leave(app, { metadata: {} });
  // CONNECTED_BANK also matches the RECONNECTED_BANK types, so completions and exits of both kinds
  // are covered.
  expect(app.actions.map(({ type }) => type).filter(type => /PLAID|CONNECTED_BANK/.test(type))).toEqual([]);
});

it('links the bank of a newcomer, whose money is there once it has been read', async () => {
  const app = await openOnboarding();
  // During registration there is no way to close the page at first; the test about leaving it for
  // later finds the button once an error is shown.
  expect(screen.queryByLabelText('Close')).toBeNull();
  await app.press('Connect me ⚡️');
  await logInAt(app, gulfside, ['checking']);
  expect(selectConnectingBanks(app.state())).toEqual([gulfside]);
  await app.wait(500);
  expect(app.route()?.name).toBe('BankConnectSuccessScreen');

  app.dispatch(getAccounts.request());
  await app.wait(100);
  // The fetch moves the bank from the connecting ones to the real ones. It has 0 transactions at
  // first, and more than 100 on the next fetch six seconds later.
  expect(selectConnectingBanks(app.state())).toEqual([]);
  expect(selectBanks(app.state())).toMatchObject([{ name: 'Gulfside Bank', transactionCount: 0 }]);
  await app.wait(6000);
  app.dispatch(getAccounts.request());
  await app.wait(100);
  expect(selectBanks(app.state())[0]!.transactionCount).toBeGreaterThan(100);

  await app.press('Unleash Fenu 👀');
  await app.wait(1000);
  expect(stack()).toEqual(['ScreenTabNavigator']);
  // Starting again shows that the end of onboarding was remembered: the tabs open, not the bank
  // page.
  app.close();
  await app.start();
  expect(stack()[0]).toBe('ScreenTabNavigator');

  const logged = app.sent.filter(({ url }) => url.endsWith('interactions')).map(({ body }) => body);
  expect(logged.join()).toContain('bank_connect_plaid_success_callback');
  // Tokens look like public-1 or link-1 here, so a digit after either word means that one has
  // leaked into the log.
  expect(logged.join()).not.toMatch(/public-\d|link-\d/);
});

it('leads to the advance that a newcomer came for, and does not ask for the bank again', async () => {
  const app = await openOnboarding();
  // The intent selects the copy: the heading and the button below come from the CASH_ADVANCE part
  // of bankConnectCopy.
  app.dispatch(setRegistrationIntent('cash_advance'));
  await app.press('Connect me ⚡️');
  await logInAt(app, gulfside, ['checking']);
  await app.wait(500);
  expect(screen.getByText('That\ntotally\nworked')).toBeOnTheScreen();
  await app.press('Get my advance 👉');
  await app.wait(1000);
  expect(stack()).toEqual(['ScreenTabNavigator', 'PlusOnboardingChecklistScreen']);
  // The checklist lies on top of the tabs while onboarding is still on. The restart below must
  // nevertheless begin with the tabs instead of asking for the bank again.
  expect(app.state().registration.isOnboarding).toBe(true);
  app.dispatch(getAccounts.request());
  await app.wait(1000);
  app.close();
  await app.start();
  await app.wait(1000);
  expect(stack()[0]).toBe('ScreenTabNavigator');
});

it('still begins the first conversation after the app was closed on the good news', async () => {
  const app = await openOnboarding();
  await app.press('Connect me ⚡️');
  await logInAt(app, gulfside, ['checking']);
  await app.wait(500);
  // Lets the app know of the bank before it closes. Having a bank must not be enough to skip the
  // success screen, since its button has not been pressed yet.
  app.dispatch(getAccounts.request());
  await app.wait(1000);
  app.close();
  await app.start();
  await app.wait(1000);
  expect(app.route()?.name).toBe('BankConnectSuccessScreen');
  await app.press('Unleash Fenu 👀');
  await app.wait(1000);
  expect(stack()).toEqual(['ScreenTabNavigator']);
  // The conversation is started by the button after the restart, so the pending step has to
  // survive the closing of the app.
  expect(app.requests()).toContain('post api/v1/chat_flow/start');
});

it('lets a newcomer leave it for later', async () => {
  const app = await openOnboarding();
  await app.press('Connect me ⚡️');
  await leave(app, { metadata: { status: 'requires_credentials' } });
  expect(screen.getByText('Uh oh, that didn’t work')).toBeOnTheScreen();
  // A status without an error explains itself on the page, and the backend hears nothing. The test
  // with INSTITUTION_DOWN shows the opposite case.
  expect(app.requests()).not.toContain('post api/v1/plaid/on_exit');
  act(() => screen.getByLabelText('Close').props.onClick());
  await app.wait(500);
  expect(stack()).toEqual(['ScreenTabNavigator']);
  app.close();
  await app.start();
  expect(stack()[0]).toBe('ScreenTabNavigator');
});

// Each row holds the exit status, the title of the page as it is by default, and a chat line of
// the B side. The status 'connected' has no wording of its own and gets the GENERIC texts.
it.each([
  ['requires_code', 'Contact your bank', 'Your bank has additional requirements for connecting to Fenu'],
  ['requires_selections', 'Looking for your bank?', "It looks like your bank doesn't work with Fenu yet"],
  ['requires_credentials', 'Uh oh, that didn’t work', 'Try again, we all make typos'],
  ['connected', 'Something went wrong', 'Try to connect again'],
])(
  'explains why there is no connection, on both sides of the experiment: %s',
  async (status, title, chat) => {
    const app = await openOnboarding();
    await app.press('Connect me ⚡️');
    await leave(app, { metadata: { status } });
    expect(screen.getByText(title)).toBeOnTheScreen();

    // The bucket changes while the error is on display, so the same exit has to be explained by
    // both designs without a new session.
    app.backend.keep('experiments', () => ({}) as Record<string, string>).bank_connect_stages_redesign =
      'b_side';
    app.dispatch(getMultivariateTest.request('bank_connect_stages_redesign'));
    await app.wait(6000);
    expect(screen.getByText(chat)).toBeOnTheScreen();
    // The B side keeps its heading in pieces, such as 'Contact' and 'your bank', so the title in
    // one piece is gone.
    expect(screen.queryByText(title)).toBeNull();
  },
);

it('tells the backend of an exit with an error, and stays where it is without a status', async () => {
  const app = await openOnboarding();
  await app.press('Connect me ⚡️');
  const error = { errorCode: 'INSTITUTION_DOWN', errorType: 'INSTITUTION_ERROR', errorMessage: 'Down' };
  await leave(app, { error, metadata: {} });
  expect(bodyOf(app, 'plaid/on_exit')).toMatchObject({ error, link_token: session().token });
  // With no status there is nothing to explain to the user, so the stage remains the initial one.
  expect(app.state().bankConnect.bankConnectStage.stage).toBe('security');

  // Mixes a token with a harmless field: the log has to keep the reason and drop the token.
  const metadataJson = JSON.stringify({ link_token: 'link-1', reason: 'tired' });
  await leave(app, { metadata: { metadataJson } });
  const logged = app.sent.findLast(({ body }) => body?.includes('bank_connect_plaid_exit'))!.body!;
  expect(logged).toContain('tired');
  expect(logged).not.toContain('link-1');
});

// The first row fails before any session opens, so there is nobody to log in and its step is
// empty. The second fails after the login at the bank.
it.each([
  ['link_tokens', async () => {}],
  ['create_login', (app: TestApp) => logInAt(app, gulfside, ['checking'])],
])('leaves nobody waiting when the backend fails: %s', async (path, goOn) => {
  // times: 1 spends the fault on a single request, which lets the retry further down succeed.
  const app = await openOnboarding(backend => backend.force(`api/v1/plaid/${path}`, 'silent', { times: 1 }));
  await app.press('Connect me ⚡️');
  await goOn(app);
  await app.wait(21_000);
  expect(selectConnectingBanks(app.state())).toEqual([]);
  // Counted relative to the state before, because the first row has opened no session by now and
  // the second has opened one.
  const before = sessions();
  await app.press('Give it another go');
  expect(sessions()).toBe(before + 1);
});

it('says everywhere that a bank could not be added', async () => {
  // Starts away from BankConnect, where no error page can tell of the failure and the toast has
  // to.
  const app = await openApp({ signedInAs: 'newcomer', at: 'SpendScreen' });
  await app.press('Connect bank account');
  app.backend.force('api/v1/plaid/create_login', 'error');
  await logInAt(app, gulfside, ['checking']);
  expect(selectConnectingBanks(app.state())).toEqual([]);
  // Compares the whole list, so a second toast for the same failure would fail the test too.
  expect(app.state().toasts.map(({ text }) => text)).toEqual([
    'Unable to connect to your bank right now, try again later',
  ]);
});

it('knows that a bank was added when the backend’s answer is lost', async () => {
  const app = await openApp({ signedInAs: 'newcomer', at: 'BankConnect' });
  await app.press('Connect me ⚡️');
  app.backend.force('api/v1/plaid/create_login', 'lost');
  await logInAt(app, gulfside, ['checking']);
  await app.wait(500);
  expect(app.route()?.name).toBe('BankConnectSuccessScreen');
  // The test dispatches no getAccounts here, so the bank can only be in the store because the app
  // looked for it by itself.
  expect(selectBanks(app.state())).toMatchObject([{ name: 'Gulfside Bank' }]);
});

it('knows that a bank was added when the phone has sent it twice, and the second time is refused', async () => {
  const app = await openApp({ signedInAs: 'newcomer', at: 'BankConnect' });
  await app.press('Connect me ⚡️');
  // Keeps the real method before the spy takes its place, so that the mock can call it twice. The
  // app gets the result of the second call only.
  const { onSuccess } = plaidApi;
  jest.spyOn(plaidApi, 'onSuccess').mockImplementationOnce(async completion => {
    await onSuccess(completion);
    return onSuccess(completion);
  });
  await logInAt(app, gulfside, ['checking']);
  await app.wait(500);
  expect(app.route()?.name).toBe('BankConnectSuccessScreen');
});

it('takes no bank that was there before for the new one', async () => {
  // With logins failing from the start, the app cannot know which banks the saver already had.
  const given = (backend: Backend) => backend.force('api/v1/logins', 'error');
  const app = await openApp({ signedInAs: 'saver', at: 'BankConnect', given });
  app.dispatch(connectBank());
  await app.wait(500);
  // Takes the faults away, so the accounts can be read again. A check after the failed login would
  // now find the saver's older banks, and none of them may count as Gulfside Bank.
  app.backend.switches.length = 0;
  app.backend.force('api/v1/plaid/create_login', 'error');
  await logInAt(app, gulfside, ['checking']);
  await app.wait(500);
  expect(app.state().toasts.at(-1)?.text).toMatch(/^Unable to connect/);
});

it('leaves whoever has gone on where they are when the bank is added at last', async () => {
  const app = await openApp({ signedInAs: 'newcomer', at: 'BankConnect' });
  await app.press('Connect me ⚡️');
  // logInAt waits just 100 of these 5000 ms, so the user has left long before the answer. The 6000
  // ms further down cover the rest.
  app.backend.force('api/v1/plaid/create_login', 'slow', { delayMs: 5000 });
  await logInAt(app, gulfside, ['checking']);
  act(navigatorGoBack);
  await app.open('SpendScreen');
  await app.wait(6000);
  expect(app.state().toasts.at(-1)?.text).toMatch(/^Connected!/);
  // The news comes as a toast; no success screen may be pushed over the tabs.
  expect(stack()).toEqual(['ScreenTabNavigator']);
  expect(app.route()?.name).toBe('SpendScreen');
});

it('opens the caller’s route instead of the success screen, and knows the intent', async () => {
  const app = await openApp({ signedInAs: 'newcomer' });
  app.dispatch(
    connectBank({ plaidIntent: 'dwolla_wallet', openModal: true, onSuccessGoToRoute: 'AccountsScreen' }),
  );
  await app.wait();
  expect(bodyOf(app, 'link_tokens')).toEqual({ intent: 'dwolla_wallet' });
  await logInAt(app, gulfside, ['checking']);
  await app.wait(500);
  // openModal was set as well, yet the route of the caller wins over the success screen.
  expect(app.route()).toMatchObject({ name: 'AccountsScreen', params: { isSalaryAdvanceJourney: true } });
});

describe('a bank that has lost its connection', () => {
  // The juggler's Zephyr Card is the bank without a connection. It is returned as the store holds
  // it, since reconnectBank takes the whole record.
  const openWithLostBank = async () => {
    const app = await openApp({ signedInAs: 'juggler' });
    const bank = selectBanks(app.state()).find(({ name }) => name === 'Zephyr Card')!;
    return { app, bank };
  };

  it('is repaired, from the push that tells of it', async () => {
    const { app, bank } = await openWithLostBank();
    await app.open('OpenBankReconnectScreen');
    // The screen pops itself before it dispatches reconnectBank, so it does not lie beneath the
    // bank's pages.
    expect(stack()).not.toContain('OpenBankReconnectScreen');
    expect(bodyOf(app, 'create_reconnect_link_token')).toEqual({ login_uuid: bank.id });
    await logInAt(app, { id: bank.code, name: bank.name }, ['card']);
    // Marked as reconnecting right after the login; active follows only from a later fetch.
    expect(selectBanks(app.state()).find(({ id }) => id === bank.id)).toMatchObject({ isReconnecting: true });
    await app.wait(6000);
    app.dispatch(getAccounts.request());
    await app.wait(100);
    expect(selectBanks(app.state()).find(({ id }) => id === bank.id)).toMatchObject({ active: true });
  });

  it('is lost again, with a word, when the backend takes no note of the repair', async () => {
    const { app, bank } = await openWithLostBank();
    app.dispatch(reconnectBank(bank));
    await app.wait(100);
    app.backend.force('api/v1/plaid/reconnect_success', 'error');
    await logInAt(app, { id: bank.code, name: bank.name }, ['card']);
    // The mark is taken back on failure. A bank that had vanished would give undefined and fail
    // here as well.
    expect(selectBanks(app.state()).find(({ id }) => id === bank.id)?.isReconnecting).toBe(false);
    expect(app.state().toasts.at(-1)?.text).toMatch(/^Unable to connect/);
  });

  it('is repaired also when the backend’s answer is lost', async () => {
    const { app, bank } = await openWithLostBank();
    app.dispatch(reconnectBank(bank));
    await app.wait(100);
    app.backend.force('api/v1/plaid/reconnect_success', 'lost');
    await logInAt(app, { id: bank.code, name: bank.name }, ['card']);
    await app.wait(500);
    expect(app.state().toasts.map(({ text }) => text)).not.toContainEqual(
      expect.stringMatching(/^Unable to connect/),
    );
  });

  // The third column is the fault for the logins request. Where it is undefined no fault is set,
  // and the accounts load with nothing to repair.
  it.each([
    ['nothing is lost', 'saver', undefined],
    ['nobody knows', 'juggler', 'error'],
  ] as const)('the push that tells of it ends on the accounts when %s', async (_, signedInAs, behaviour) => {
    const app = await openApp({
      signedInAs,
      given: backend => behaviour && backend.force('api/v1/logins', behaviour),
    });
    await app.open('OpenBankReconnectScreen');
    await app.wait(500);
    expect(app.route()?.name).toBe('AccountsScreen');
    expect(stack()).not.toContain('OpenBankReconnectScreen');
    expect(sessions()).toBe(0);
  });

  // The last two columns are the login id to use and the number of sessions expected. 'gone' is
  // unknown to the backend, so a new link is made; without an id the real one is kept and the
  // token request fails, which must not lead to a new link.
  it.each([
    ['unknown', 'gone', 1],
    ['no answer', undefined, 0],
  ])('is linked anew only when the backend does not know it: %s', async (_, id, opened) => {
    const { app, bank } = await openWithLostBank();
    if (!id) app.backend.force('api/v1/plaid/link_tokens', 'error');
    app.dispatch(reconnectBank({ ...bank, id: id ?? bank.id }));
    await app.wait(100);
    expect(sessions()).toBe(opened);
    // Compares whole entries, so the request for a reconnect token, whose path only begins the
    // same way, does not count.
    expect(app.requests().includes('post api/v1/plaid/link_tokens')).toBe(opened === 1);
  });

  it('never asks to repair what has to be linked anew, nor what it does not know', async () => {
    const { app, bank } = await openWithLostBank();
    app.dispatch(reconnectBankById('unknown'));
    await app.wait();
    expect(sessions()).toBe(0);
    // This flag leads straight to an ordinary link: one session opens and no reconnect token is
    // requested.
    app.dispatch(reconnectBank({ ...bank, reconnectAsNewLogin: true }));
    await app.wait();
    expect(app.requests()).not.toContain('post api/v1/plaid/link_tokens/create_reconnect_link_token');
    expect(sessions()).toBe(1);
  });
});

it('counts the steps at the bank', async () => {
  const app = await openApp({ signedInAs: 'newcomer' });
  device.reportLinkEvent({ eventName: 'SEARCH_INSTITUTION', metadata: { institutionSearchQuery: 'gulf' } });
  // 'toString' exists on every plain object, so a careless lookup by event name would find a
  // function. It must be counted under the general name only.
  device.reportLinkEvent({ eventName: 'toString', metadata: {} });
  await app.wait();
  // The search gives two events, its own and the general one; 'toString' gives the last.
  expect(app.events().slice(-3)).toEqual([
    'institution_searched',
    'bank_connect_plaid_event',
    'bank_connect_plaid_event',
  ]);
});
