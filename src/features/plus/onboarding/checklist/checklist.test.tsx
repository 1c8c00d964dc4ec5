/*
 * Runs the whole app against the test backend and checks how the checklist behaves within it: when
 * it leads on by itself, how often it asks for the progress, what it logs and what it leaves on
 * the stack. Each test opens an app of its own, signed in as a user whose stages suit the case.
 * The waits give requests and navigation time to settle, so they have to be longer than any delay
 * the test sets itself.
 */
import type { Backend } from '@backend/backend';
import { experimentSides } from '@backend/shell/environment';
import { act, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorGoBack, navigatorReplace } from '@/navigation/navigationService';

const LIST = 'PlusOnboardingChecklistScreen';
const KYC_TEST = 'plus_onboarding_kyc_api_integration';
/**
 * Changes the subscription on the backend directly, so the app learns of it only when it next
 * asks.
 */
const putSubscription = (backend: Backend, who: string, state: string) =>
  backend.handle({
    method: 'post',
    path: '_backend/subscription',
    query: {},
    headers: {},
    body: { who, state },
  });
/**
 * Route names of the root navigator, from the bottom up.
 */
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const flowsAsked = (app: TestApp) =>
  app.requests().filter(request => request === 'get api/v1/registration_flows').length;

it('leads on whoever has done all, once; who has lapsed since stays, and can subscribe again', async () => {
  const app = await openApp({ signedInAs: 'saver', at: LIST });
  await app.wait(1000);
  expect(app.route()).toMatchObject({
    name: 'CheckingEligibilityScreen',
    params: { onSuccessGoToRoute: 'SalaryAdvanceAmountScreen' },
  });
  // Going back must not lead on a second time, although all the steps are still done.
  act(() => navigatorGoBack());
  await app.wait(3000);
  expect(app.route()?.name).toBe(LIST);

  // What the phone has kept says still that all is done.
  app.close();
  // Done while the app is closed, so that what the phone has kept is out of date at the next
  // start.
  await putSubscription(app.backend, 'saver', 'lapsed');
  // For two seconds the app has nothing but its old progress to go by, and must not lead on
  // because of it. The wait of five seconds below outlasts that.
  app.backend.force('api/v1/registration_flows', 'slow', { delayMs: 2000 });
  await app.start();
  await app.open(LIST);
  await app.wait(5000);
  expect(app.route()?.name).toBe(LIST);
  await app.press('Sign up to Fenu Plus');
  expect(app.route()?.name).toBe('PlusOnboardingConfirmSubscriptionScreen');
});

// In neither case does the user land on the side that the experiment is about, and the list must
// not wait for it.
it.each([
  ['is silent', (backend: Backend) => backend.force(`api/v1/ab_tests/enter/${KYC_TEST}`, 'silent')],
  ['puts the user on another side', (backend: Backend) => (experimentSides(backend)[KYC_TEST] = 'd_side')],
])('asks how far the user has come though the experiment %s', async (_, given) => {
  const app = await openApp({ signedInAs: 'spender', given: backend => void given(backend) });
  await app.open(LIST);
  await app.wait(6000);
  // Exactly one: none would leave the list without progress, and two would mean that it asks
  // again.
  expect(flowsAsked(app)).toBe(1);
});

it('logs which step was pressed, and nothing of what the stages hold', async () => {
  const app = await openApp({ signedInAs: 'spender', at: LIST });
  await app.wait(1000);
  await app.press('See if you’re eligible');
  expect(app.route()?.name).toBe('PlusOnboardingSelectMainAccountScreen');
  const event = app.sent.find(({ body }) => body?.includes('app_plus_onboarding_checklist_item_press'));
  // The body is JSON, so the quotes belong to the pattern; "1/4" is the first of four steps.
  expect(event!.body).toContain('"step":"1/4"');
  expect(event!.body).not.toMatch(/Blake|2025550102|1998/);
});

it('takes the list before it out of the way, with the steps that lay over it', async () => {
  const app = await openApp({ signedInAs: 'spender', at: LIST });
  await app.open('PlusOnboardingSelectMainAccountScreen');
  await app.open('EligibilitySuccessScreen');
  // Before this the stack is tabs, list, account page, success page. The replacement puts a new
  // list in place of the last, which then has to clear the old list and the account page below it.
  act(() => navigatorReplace(LIST));
  await app.wait(1000);
  expect(stack()).toEqual(['ScreenTabNavigator', LIST]);
  expect(screen.getAllByText('See if you’re eligible')).toHaveLength(1);
});
