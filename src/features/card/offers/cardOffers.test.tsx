/*
 * Runs the whole app against a test backend and follows the user through the card's offers,
 * adverts and explainers. The tests open a route, press what is on the screen, wait for timers and
 * navigation to pass, and then look at the current route, the root stack, the logged events or the
 * store. Helpers at the top set up the backend's experiments and the state of the user's card.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorGoBack } from '@/navigation/navigationService';
import type { RouteName } from '@/navigation/routes';

/**
 * The page that lies under the offer in many of these tests; being back on it shows that nothing
 * was left in between.
 */
const beneath = 'AccountsScreen';
const list = 'CreditBuilderCardOnboardingChecklistScreen';
/**
 * Names of the routes in the root navigator. Pages inside the tabs don't show up here, just the
 * navigator that holds them.
 */
const stack = () => navigationRef.current!.getRootState()!.routes.map(({ name }) => name);
const count = (app: TestApp, event: string) => app.events().filter(name => name === event).length;
const goBack = async (app: TestApp) => {
  act(() => navigatorGoBack());
  await app.wait(500);
};
/**
 * Gives back a function that merges the sides into the backend's kept experiments, in the form
 * that openApp takes as given.
 */
const on = (sides: object) => (backend: TestApp['backend']) =>
  void Object.assign(
    backend.keep('experiments', () => ({})),
    sides,
  );

it('leads from the offer through a game to the sign-up, whose cross leads back to the advance', async () => {
  const app = await openApp({ signedInAs: 'spender' });
  await app.open('SalaryAdvanceAmountScreen');
  await app.open('CardUpsellModal', { entryPoint: 'cash_advance_flow_upsell' });
  await app.press('Build me up, buttercup');
  await app.wait(3500);
  const answer = /mindless way/;
  await app.press(answer);
  // A second answer straight after the first, with no wait between them: the count below shows
  // that just one was taken.
  fireEvent.press(screen.getByText(/needing a/));
  expect(count(app, 'cbc_testimonials_selected_question')).toBe(1);
  // Phones don't tell the end of a confetti that was cut off.
  await app.wait(3000);
  expect(app.route()?.name).toBe(list);

  // Going back from the checklist leads to the questions again, and not past them to the offer.
  await goBack(app);
  await app.wait(3500);
  expect(app.route()?.name).toBe('CreditBuilderCardTestimonialsScreen');
  await app.press('Skip The Quiz');
  await app.wait(500);
  fireEvent.press(screen.getByLabelText('Close'));
  await app.wait(500);
  expect(app.route()?.name).toBe('SalaryAdvanceAmountScreen');
});

/**
 * Sets the card state of the user 'spender' through the backend's own route. It serves both as
 * given, for a state from the start, and as a direct call for a change while the app runs.
 */
const put = (state: string) => (backend: TestApp['backend']) =>
  backend.handle({
    method: 'post',
    path: '_backend/builder',
    query: {},
    headers: {},
    body: { who: 'spender', state },
  });

it('leads whoever has the plan on to their card, and not back to its offer', async () => {
  const app = await openApp({ signedInAs: 'spender', given: put('subscribed') });
  await app.open(beneath);
  await app.open('CardUpsellModal');
  expect(app.route()?.name).toBe('CreditBuilderCardOnboardingSetupCardIntroScreen');
  await goBack(app);
  expect(app.route()?.name).toBe(beneath);
});

it.each([
  'CardUpsellModal',
  'CreditBuilderAdvertModal',
  list,
  'CreditBuilderCardOnboardingSetupCardIntroScreen',
  'CreditBuilderCardOnboardingSubscribeScreen',
] as const)('keeps %s from whoever has a card or has closed it', async offer => {
  const app = await openApp({ signedInAs: 'spender' });
  // One app goes through both states in turn, so the second round also shows that nothing of the
  // first is left over.
  for (const [state, route] of [
    ['closed', beneath],
    ['active', 'SpendScreen'],
  ] as const) {
    await put(state)(app.backend);
    // The backend has changed behind the app's back; without this request the store would still
    // hold the earlier card.
    app.dispatch(getCreditBuilderCardDetails.request());
    await app.wait(500);
    await app.open(beneath);
    await app.open(offer);
    await app.wait(500);
    expect(app.route()?.name).toBe(route);
  }
  // A page of the offer still on the stack would be a second name here, even with the right page
  // on top.
  expect(stack()).toEqual(['ScreenTabNavigator']);
});

it('shows an advert whose ways out all lead to the one set of tabs, and which is no obstacle to a bank', async () => {
  const app = await openApp({ signedInAs: 'spender', at: beneath });
  // The cross and the back action must do the same, so both run through the same checks; the two
  // rounds together log two ignored events.
  for (const leave of [() => fireEvent.press(screen.getByTestId('CLOSE_MODAL')), navigatorGoBack]) {
    await app.open('CreditBuilderAdvertModal');
    act(() => void leave());
    await app.wait(500);
    expect(stack()).toEqual(['ScreenTabNavigator']);
  }
  expect(count(app, 'credit_builder_card_ignored')).toBe(2);

  // Leaving the adverts has not ended the upselling; choosing the free plan on the next page does.
  expect(app.state().registration.isUpselling).toBe(true);
  await app.open('PlusOnboardingUpsellScreen');
  await app.press('Continue with Fenu Free');
  expect(app.state().registration.isUpselling).toBe(false);
});

// The patterns end in a dollar sign, so they match once the largest advance has reached the copy.
// Without it, side B's bubble would read "cash advance* (if eligible)" and not match.
it.each([
  ['b_side', 'Get Zaduzaz 👉', /cash advance up to \$/],
  ['c_side', 'Get Zaduzaz 👉', /^Up to \$/],
])('advertises the card on %s', async (side, button, text) => {
  const given = on({ cbc_interstitial_advert_modal_v2: side });
  const app = await openApp({ signedInAs: 'spender', at: 'CreditBuilderAdvertModal', given });
  expect(screen.getByText(text)).toBeOnTheScreen();
  await app.press(button);
  await app.wait(500);
  expect(app.route()?.name).toBe(list);
});

it('puts somebody on the waitlist once, however often they tap', async () => {
  const app = await openApp({ signedInAs: 'priya@fenu.test', at: 'CardWaitlistModal' });
  const join = await screen.findByText('Get me on the waitlist');
  // Both taps come before the app gets any time to move on, and one message may result.
  fireEvent.press(join);
  fireEvent.press(join);
  await app.wait(3000);
  const asked = app.actions.filter(({ type }) => type === 'CHAT_SEND_MESSAGE_REQUEST');
  expect(asked.map(({ payload }) => payload.postback)).toEqual(['ADD_TO_VORDA_WAITLIST']);
  expect(app.route()?.name).toBe('ChatScreen');

  // After closing and starting again the page must still know about the waitlist, so the answer
  // can't live in the memory of the first run alone.
  app.close();
  await app.start();
  await app.open('CardWaitlistModal');
  expect(screen.getByText("Yeah, I'm already all over this")).toBeOnTheScreen();
});

it.each<[RouteName, object | undefined, string, string | undefined]>([
  ['GrocerySpendChallengeExplainerScreen', { endDate: '03/31/2027' }, 'Got it 👌', undefined],
  ['CreditBuilderCardAdvanceIncentiveTellMeMoreModal', undefined, "I've learned so much 🍰", undefined],
  ['CreditBuilderSpendTabTutorialModal', undefined, 'Close', 'cbc_spend_tab_tutorial_modal'],
])('%s goes back one page, also for two quick taps', async (route, params, label, event) => {
  const app = await openApp({ signedInAs: 'builder', at: beneath });
  await app.open(route, params);
  // The label may be visible text or just an accessibility label, as with the tutorial's cross.
  // The last match is taken where several carry the same label.
  const button = screen.queryByText(label) ?? screen.getAllByLabelText(label).at(-1)!;
  fireEvent.press(button);
  fireEvent.press(button);
  await app.wait(500);
  expect(app.route()?.name).toBe(beneath);
  if (event) expect(count(app, event)).toBe(1);
});

it('tells the rules of the challenge for its reward, and nothing without its last day', async () => {
  const given = on({ grocery_spend_challenge: 'c_side' });
  const app = await openApp({ signedInAs: 'builder', at: beneath, given });
  await app.open('GrocerySpendChallengeExplainerScreen');
  // Opened without an endDate, the page doesn't stay, and the user is on the page beneath.
  expect(app.route()?.name).toBe(beneath);
  await app.open('GrocerySpendChallengeExplainerScreen', { endDate: '03/31/2027' });
  const rules = /3 times before 03\/31\/2027 to get your \$10 cash advance boost and badge reward\./;
  expect(screen.getByText(rules)).toBeOnTheScreen();
});

it('invites to the tutorial only over the tab that it is about', async () => {
  const app = await openApp({ signedInAs: 'builder' });
  await app.open('SpendScreen', { openCreditBuilderTutorialModal: true });
  // Leaves the tab before the invitation has had time to open; two seconds later it must not have
  // come up over the other page.
  await app.open(beneath);
  await app.wait(2000);
  expect(app.route()?.name).toBe(beneath);
});
