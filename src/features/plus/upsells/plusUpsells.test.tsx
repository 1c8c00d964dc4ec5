/*
 * Opens the whole app against a test backend and checks the offers as a user meets them: the plans
 * compared on the borrow tab, the upsell pages, and the way from them to sign-up. Each test sets
 * up its own app, shaping the backend through `given` before the screen is examined, or by later
 * requests and dispatched actions. The results are read from the rendered text, the navigation
 * state and the list of recorded events. Timed waits let loading and animation run on, so checks
 * placed before them could see an unfinished screen.
 */
import type { Backend } from '@backend/backend';
import { experimentSides } from '@backend/shell/environment';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorReset } from '@/navigation/navigationService';
import { getSubscriptionPlans } from '../subscription/subscriptionActions';
import { cardUpsellStories } from './onboarding/cardUpsellStories';

/**
 * Names from the bottom of the root stack to the top. The `!` marks rely on the app being open, or
 * there is no navigation state to read.
 */
const stack = () => navigationRef.current!.getRootState()!.routes.map(({ name }) => name);
/**
 * Counts exact matches since the app was opened, so later checks in one test include the earlier
 * events.
 */
const count = (app: TestApp, event: string) => app.events().filter(name => name === event).length;
/**
 * Makes a function fit for `given`. `Object.assign` changes the named experiments in place and
 * leaves the rest as they were; `void` drops its result.
 */
const on = (sides: Record<string, string>) => (backend: Backend) =>
  void Object.assign(experimentSides(backend), sides);
const closerLook = 'borrow_tab_closer_look_navbar_pressed';

it('compares the plans, at their prices, and shows the same one everywhere', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'BorrowScreen' });
  await app.wait(4000);
  expect(count(app, closerLook)).toBe(1);
  expect(screen.getByText('$14.99 per month')).toBeTruthy();
  expect(screen.getByText('$5\nOFF')).toBeTruthy();
  expect(screen.getByText('Get Fenu Zaduzaz for $9.99/month')).toBeTruthy();
  expect(screen.getByText('What our users say')).toBeTruthy();

  await app.press('Get a cash advance 💰');
  expect(screen.getByText('Get Fenu Plus for $5.99/month')).toBeTruthy();
  expect(screen.queryByText('What our users say')).toBeNull();
  // The count runs on from the first check: choosing Plus adds one to the one already there.
  expect(count(app, closerLook)).toBe(2);

  // An open question stays open in its place, whatever the plan.
  await app.press('Is there any interest?');
  expect(screen.getByText('Nope.')).toBeTruthy();
  const free = screen.getByText('Fenu Free');
  // No real layout happens under test, so the measurements a device would report are sent by hand
  // before the press.
  fireEvent(free, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 120, height: 55 } } });
  fireEvent.press(free);
  await app.wait(100);
  // Two more than at the last count. Between them lie the press on the question and the choice of
  // the free plan.
  expect(count(app, closerLook)).toBe(4);
  expect(screen.getByText(/^Every week, Fenu challenges you/)).toBeTruthy();
  // The free plan has no `cta` in `planCloserLookThemes`, so there is no button with a price.
  expect(screen.queryByText(/^Get Fenu/)).toBeNull();
});

it('offers no plan with the card to whoever has closed theirs', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  const body = { who: 'spender', state: 'closed' };
  await app.backend.handle({ method: 'post', path: '_backend/builder', query: {}, headers: {}, body });
  // The card was closed on the backend after the app had opened. This asks for its details again,
  // or the app would go on with what it held and still offer the builder plan.
  app.dispatch(getCreditBuilderCardDetails.request());
  await app.wait(500);
  await app.open('BorrowScreen');
  await app.wait(4000);
  expect(screen.getByText('Get Fenu Plus for $5.99/month')).toBeTruthy();
  expect(screen.queryByText(/Zaduzaz|Build credit/)).toBeNull();

  await app.open('OnboardingSplitUpsellScreen');
  // Of the two plans in the split page, Plus alone is left.
  expect(screen.getAllByRole('tab')).toHaveLength(1);
});

it('names no price that it does not know', async () => {
  const app = await openApp({ signedInAs: 'spender', at: 'BorrowScreen' });
  // Puts an empty record in place of the loaded plans, so looking up any price gives undefined.
  // The button must then end after the plan's name, which the pattern's `month$` helps to check.
  app.dispatch(getSubscriptionPlans.success({}));
  await app.wait(4000);
  expect(screen.getByText('Get Fenu Zaduzaz ')).toBeTruthy();
  expect(screen.queryByText(/undefined|NaN|month$/)).toBeNull();
});

it('says that a price could not be had, and shows it once it can be', async () => {
  const notice = 'The price didn’t load. Tap to try again';
  const app = await openApp({
    signedInAs: 'spender',
    at: 'PlusOnboardingUpsellScreen',
    given: backend => backend.force('api/v1/subscription_plans', 'error'),
  });
  await app.wait(500);
  expect(screen.queryByText('$5.99')).toBeNull();
  // Emptying the array in place lifts the forced error. Otherwise the retry below would fail like
  // the first request.
  app.backend.switches.length = 0;
  await app.press(notice);
  await app.wait(500);
  expect(screen.getByText('$5.99')).toBeTruthy();
  expect(screen.queryByText(notice)).toBeNull();
});

it.each([
  ['cancelled', 'They miss you too 💙'],
  ['lapsed', 'But cash advance and credit building can still be yours, Jordan 💙'],
])('welcomes back whose plan is %s, on the side that tries it out', async (state, text) => {
  const given = (backend: Backend) => {
    // `on` returns a function, so it is called at once with this backend. `given` takes a single
    // function, and both the experiment side and the subscription have to be set in it.
    on({ better_borrow_tab_states: 'b_side' })(backend);
    backend.keep('subscriptions', () => ({}) as Record<string, object>)['1002'] = {
      state,
      plan: 'monthly',
      since: '2026-11-03',
    };
  };
  await openApp({ signedInAs: 'spender', at: 'BorrowScreen', given });
  // `findByText` keeps looking until the text appears, so no fixed wait is needed.
  expect(await screen.findByText(text)).toBeTruthy();
});

it('leaves tabs under the way to a plan, and goes back to those that are open', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  // Starts with the upsell page alone, with no tabs beneath it to go back to. The press that
  // follows has to put them at the bottom of the stack.
  act(() => navigatorReset({ index: 0, routes: [{ name: 'PlusOnboardingUpsellScreen' }] }));
  await app.wait(500);
  await app.press('I want Fenu Plus');
  expect(stack()).toEqual([
    'ScreenTabNavigator',
    'PlusOnboardingUpsellScreen',
    'PlusOnboardingChecklistScreen',
  ]);

  // Keeps the route with its key. Equal keys at the end prove that the same tabs were returned to,
  // where a name would also match a newly made set.
  const [tabs] = navigationRef.current!.getRootState()!.routes;
  await app.open('PlusOnboardingUpsellScreen');
  await app.press('Continue with Fenu Free');
  expect(navigationRef.current!.getRootState()!.routes.map(({ key }) => key)).toEqual([tabs!.key]);
});

it('offers badges to whoever can’t have the full advance, on a card that leads to the plan', async () => {
  const app = await openApp({
    signedInAs: 'spender',
    at: 'BorrowScreen',
    given: on({ premium_subscription: 'b_side' }),
  });
  await app.press('Get a cash advance');
  // The event is that of the pressed card, so sign-up knows which one led there. `toMatchObject`
  // lets other params pass.
  expect(app.route()).toMatchObject({
    name: 'PlusOnboardingChecklistScreen',
    params: { entryPoint: { from: 'BorrowScreen', event: 'salary_advance_card_press' } },
  });
  await app.open('BorrowScreen');
  await app.press('Badge me');
  expect(app.route()?.name).toBe('BadgesAndChallengesDrawer');
  // Two, because the borrow screen was opened twice in this test; the onboarding event below stays
  // at one for the single press on the card.
  expect(count(app, 'plus_upsell_screen')).toBe(2);
  expect(count(app, 'open_salary_advance_onboarding')).toBe(1);
});

it('tells a story whose pictures are there', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  for (const { photoUrl } of cardUpsellStories) {
    // Backend paths are written without a leading slash, as in "api/v1/subscription_plans", so the
    // one from the URL is cut off.
    const path = new URL(photoUrl).pathname.slice(1);
    const { status } = await app.backend.handle({ method: 'get', path, query: {}, headers: {}, body: {} });
    expect(status).toBe(200);
  }
});
