/*
 * Tries out single hooks inside the whole running app. openWith puts the hook in a module
 * variable, registers Page as a screen and opens the app there for a signed-in spender; each
 * render of Page writes what the hook gave into a second variable, which the returned getter
 * reads. The tests then dispatch actions, move the device or call what the hook returned, and look
 * at the route, the state and the requests. Both variables belong to the module, so one such page
 * can be in use at a time. The last two tests open the app without a hook.
 */
import { experimentSides } from '@backend/shell/environment';
import { act } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { buildConfig } from '@/config/buildConfig';
import { useCheckSubscriptionBeforeEnteringSAJourney } from '@/features/advances/salaryAdvance/useCheckSubscriptionBeforeEnteringSAJourney';
import {
  useRecordAndDismissAwarenessPrompt,
  useShouldRenderVordaAwarenessPrompt,
} from '@/features/card/state/awarenessPrompt';
import { getSubscriptionState } from '@/features/plus/subscription/subscriptionActions';
import type { SubscriptionState } from '@/features/plus/subscription/subscriptionEnums';
import { useGoToInitialChat, useGoToInitialScreen } from '@/features/wayIn/registration/useGoToInitialScreen';
import { joinFeatures } from '@/navigation/joinedFeatures';
import { navigationRef } from '@/navigation/navigationRefs';
import type { RouteName } from '@/navigation/routes';
import { useClipboard } from '@/navigation/useClipboard';
import { useOnWebviewLinkPress } from '@/notices/useOnWebviewLinkPress';
import { setMultivariateTest, updateEnvironmentVariables } from '@/state/shared/actions';
import { allFeatures } from './composition';
import { openApp, type TestApp } from './testing/openApp';

/**
 * Navigation renders Page and gives it nothing from the test, so the hook has to reach it through
 * the module.
 */
let hook: () => unknown;
/**
 * Keeps its value from one test to the next: it says something only once openWith has opened the
 * page.
 */
let result: unknown;

function Page() {
  result = hook();
  return null;
}

/** Opens the app on a page that calls the hook, and gives what the hook last returned. */
async function openWith<Result>(calledHook: () => Result, at: RouteName = 'MerchantScreen') {
  // Has to be set before the app opens, as the first render of Page calls it.
  hook = calledHook;
  // The page takes over the route name it is given, and comes as an async default export, the form
  // of a screen loaded on demand.
  joinFeatures([...allFeatures, { screens: { [at]: async () => ({ default: Page }) } }]);
  const app = await openApp({ signedInAs: 'spender', at });
  const page = {
    // A getter, because the hook gives a new value with each render; a plain property would stay
    // at what it was when openWith returned.
    get result() {
      return result as Result;
    },
  };
  return { app, page };
}

/**
 * Root routes from the bottom up. A page within the tabs doesn't show here, only
 * ScreenTabNavigator does; app.route() tells which page is focused.
 */
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
/**
 * The name is looked for with its quotes, so "app_screenshot_taken" doesn't match a longer name
 * that starts alike. Requests without a body drop out before JSON.parse.
 */
const logged = (app: TestApp, category: string) =>
  app.sent
    .filter(({ url, body }) => url.endsWith('api/v1/interactions') && body?.includes(`"app_${category}"`))
    .map(({ body }) => JSON.parse(body!).data.attributes.extra);

it('ends the onboarding in the tabs, where the assistant begins', async () => {
  const { app, page } = await openWith(() => useGoToInitialChat('BankConnectSuccessScreen'));
  // Onboarding is switched on first, so that the false expected below can only come from the hook.
  app.dispatch({ type: 'SET_IS_ONBOARDING', payload: true });
  act(() => page.result());
  await app.wait(1000);
  expect(stack()).not.toContain('MerchantScreen');
  expect(app.route()?.name).not.toBe('MerchantScreen');
  expect(app.state().registration).toMatchObject({ isOnboarding: false, isUpselling: false });
  const started = app.sent.find(({ url }) => url.endsWith('api/v1/chat_flow/start'));
  expect(JSON.parse(started!.body!)).toEqual({
    feature: 'PostBankConnect',
    message_type: 'initial_chat_flow',
  });
});

// Upselling ends on both ways, but onboarding goes on for the checklist and ends for BankConnect.
it.each([
  ['PlusOnboardingChecklistScreen', true],
  ['BankConnect', false],
] as const)('lays %s over the tabs; still onboarding: %s', async (goToRoute, isOnboarding) => {
  const goToRouteParams = { from: 'test' };
  const { app, page } = await openWith(() =>
    useGoToInitialScreen({ sourceRoute: 'BankConnectSuccessScreen', goToRoute, goToRouteParams }),
  );
  app.dispatch({ type: 'SET_IS_ONBOARDING', payload: true });
  app.dispatch({ type: 'SET_IS_UPSELLING', payload: true });
  act(() => page.result());
  await app.wait(1000);
  // The exact stack matters: the page that called the hook is gone, and the tabs lie beneath the
  // new screen to go back to.
  expect(stack()).toEqual(['ScreenTabNavigator', goToRoute]);
  expect(app.route()?.params).toEqual(goToRouteParams);
  expect(app.state().registration).toMatchObject({ isOnboarding, isUpselling: false });
});

// A row holds the state, the side of the experiment, the route and the params that must at least
// be there. The side decides for active_pending_lapse: a_side gets the general failure, b_side a
// screen of its own. On the b_side too, pending_lapse gets the general failure. Without a state
// the way leads to the checklist.
it.each([
  ['active', undefined, 'CheckingEligibilityScreen', { onSuccessGoToRoute: 'SalaryAdvanceAmountScreen' }],
  ['active_pending_lapse', 'a_side', 'DefaultFailureScreen', {}],
  [
    'active_pending_lapse',
    'b_side',
    'SubscriptionNotActiveCatchEarlyScreen',
    { subscriptionState: 'active_pending_lapse' },
  ],
  ['active_pending_initial_payment', 'b_side', 'SubscriptionPaymentPendingScreen', {}],
  ['pending_lapse', 'b_side', 'DefaultFailureScreen', {}],
  [
    undefined,
    undefined,
    'PlusOnboardingChecklistScreen',
    { entryPoint: { from: 'use_check_subscription_hook', event: 'use_check_subscription_hook' } },
  ],
])(
  'on the way to an advance, leads a subscriber who is %s (%s) to %s',
  async (state, side, route, params) => {
    const { app, page } = await openWith(useCheckSubscriptionBeforeEnteringSAJourney);
    // The side is changed at the backend and not in the store. Rows without a side leave the
    // backend as it is.
    if (side) Object.assign(experimentSides(app.backend), { specific_subscription_state_errors: side });
    app.dispatch(getSubscriptionState.success({ state: state as SubscriptionState | undefined }));
    act(() => page.result('button'));
    await app.wait(1000);
    expect(app.route()).toMatchObject({
      name: route,
      params: { ...params, transitionDirection: 'horizontal' },
    });
  },
);

it('lets a subscriber go on where they are, and keeps the checklist open', async () => {
  const { app, page } = await openWith(
    useCheckSubscriptionBeforeEnteringSAJourney,
    'PlusOnboardingChecklistScreen',
  );
  const goOn = jest.fn();
  // The failure leaves no state to go by, so the first press must not call goOn.
  app.dispatch(getSubscriptionState.failure());
  act(() => page.result('button', goOn));
  await app.wait(500);
  expect(goOn).not.toHaveBeenCalled();
  app.dispatch(getSubscriptionState.success({ state: 'active' }));
  act(() => page.result('button', goOn));
  await app.wait(500);
  // Exactly once: the press that came to nothing isn't made up for when the state arrives.
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(app.route()?.name).toBe('PlusOnboardingChecklistScreen');
});

it('prompts for the card until the prompt is put away, or the side of an experiment says no', async () => {
  // Both hooks share one page, so that the effect of dismiss shows in isDue of the next render.
  const { app, page } = await openWith(() => ({
    isDue: useShouldRenderVordaAwarenessPrompt(),
    dismiss: useRecordAndDismissAwarenessPrompt(),
  }));
  // The backend's wish to show the prompt stays true throughout, which leaves us_user as the one
  // thing that differs between the calls.
  const configure = (isUSUser: boolean) =>
    app.dispatch(
      updateEnvironmentVariables({
        appFeatureFlags: { us_user: isUSUser },
        featureAccess: {},
        shouldDisplayVordaSpendTabAwarenessPrompt: true,
      }),
    );
  configure(false);
  expect(page.result.isDue).toBe(false);
  configure(true);
  expect(page.result.isDue).toBe(true);
  app.dispatch(setMultivariateTest({ cbc_remove_spend_tab_tutorial: 'b_side' }));
  expect(page.result.isDue).toBe(false);
  // Back on the a_side the prompt is due again: the experiment hides it without putting it away.
  app.dispatch(setMultivariateTest({ cbc_remove_spend_tab_tutorial: 'a_side' }));
  expect(page.result.isDue).toBe(true);

  act(() => page.result.dismiss());
  // Checked before the wait, since the prompt has to go at once and not when the backend has
  // answered.
  expect(page.result.isDue).toBe(false);
  await app.wait();
  expect(app.requests()).toContain('post api/v1/flow_logs');
});

it('opens web links only with a connection', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const { app, page } = await openWith(useOnWebviewLinkPress);
  act(() => app.device.goOffline());
  await app.wait();
  act(() => page.result('https://fenu.test/help', 'Help')());
  expect(alert).toHaveBeenCalledWith('Wait until you have an internet connection, and try again');
  act(() => app.device.goOnline());
  await app.wait();
  // The handler is taken from the page anew, as the one from before belongs to a render without a
  // connection.
  act(() => page.result('https://fenu.test/help', 'Help')());
  await app.wait(1000);
  expect(app.route()).toMatchObject({
    name: 'WebViewModal',
    params: { title: 'Help', transitionDirection: 'horizontal' },
  });
});

it('reads the clipboard again when the app or the screen comes back', async () => {
  const { app, page } = await openWith(useClipboard);
  const copy = (text: string) => {
    // Copying tells the app nothing; it has to look for itself.
    app.device.clipboardText = text;
  };
  expect(page.result[0]).toBe('');
  copy('1234');
  act(() => app.device.moveTo('background'));
  await app.wait();
  act(() => app.device.moveTo('active'));
  await app.wait(500);
  expect(page.result[0]).toBe('1234');

  await app.open('AccountsScreen');
  copy('5678');
  // Still the old text while another screen is in front: the clipboard is read on the return, not
  // at the moment of copying.
  expect(page.result[0]).toBe('1234');
  await app.open('MerchantScreen');
  expect(page.result[0]).toBe('5678');
});

it('logs a screenshot with its page, and in the chat with the reply that it shows', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen' });
  app.device.takeScreenshot();
  await app.open('AccountsScreen');
  app.device.takeScreenshot();
  act(() => app.device.moveTo('background'));
  await app.wait();
  app.device.takeScreenshot();
  await app.wait();

  // Three screenshots are taken, but the one in the background must not be logged; it would turn
  // up in `others`.
  const [inChat, elsewhere, ...others] = logged(app, 'screenshot_taken');
  const reply = app.state().chat.messages.find(({ user }) => user === 'FENU');
  expect(reply).toBeDefined();
  expect(inChat).toMatchObject({ page: 'ChatScreen', bot_response_uuid: reply!.uuid });
  expect(elsewhere).toMatchObject({ page: 'AccountsScreen' });
  expect(elsewhere).not.toHaveProperty('bot_response_uuid');
  expect(others).toEqual([]);
});

it('starts the campaign service only with a key', async () => {
  jest.replaceProperty(buildConfig, 'CUSTOMER_IO_ORGANIZATION_ID', 'org');
  // An organization alone starts nothing. The site id set further down joins it, as the first
  // replacement still holds.
  let app = await openApp();
  expect(app.device.calls.messagingEvents.start).toEqual([]);
  app.close();

  jest.replaceProperty(buildConfig, 'CUSTOMER_IO_SITE_ID', 'site');
  app = await openApp();
  // Entry 0 holds the arguments of the first call, here a single object.
  expect(app.device.calls.messagingEvents.start[0]).toEqual([
    { siteId: 'site', apiKey: buildConfig.CUSTOMER_IO_API_KEY, organizationId: 'org' },
  ]);
});
