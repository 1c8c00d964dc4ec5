/*
 * Runs the drawers inside the whole app and checks where each way out leads. A helper first lays
 * two known pages beneath the drawer, so that closing it and leaving the flow end on different
 * pages. The later tests drive the store with actions, to try cards that change or are missing
 * while a drawer is open.
 */
import { act, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { getCreditBuilderCardTopupSources } from '@/features/card/state/cardActions';
import { navigatorGoBack } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';

/**
 * Ending here means that the drawer closed and nothing else moved.
 */
const beneath = Routes.AccountsScreen;

/**
 * The order matters: the spend page lies at the bottom and the accounts page on top of it. Going
 * back to the first page thus ends on SpendScreen, and a mere closing on AccountsScreen.
 */
async function openDrawer(app: TestApp, route: RouteName, params?: object) {
  await app.open(Routes.SpendScreen);
  await app.open(beneath);
  await app.open(route, params);
}

// Each row has the drawer, its params, the button's label and the page expected after it. The
// finish-line drawer appears with and without isTestSide, since its two sides have different
// buttons.
it.each<[RouteName, object | undefined, string, string]>([
  ['CreditBuilderCardAddLessCashDrawer', undefined, 'Not right now', 'SpendScreen'],
  ['CreditBuilderCardAddLessCashDrawer', undefined, 'Let’s set up the card 🏁', beneath],
  [
    'CreditBuilderCardInsufficientFundsErrorDrawer',
    undefined,
    'Choose a date 👉',
    'CreditBuilderCardOnboardingScheduleTopupScreen',
  ],
  [
    'CreditBuilderCardInsufficientFundsErrorDrawer',
    undefined,
    'Move a smaller amount',
    'CreditBuilderCardOnboardingTopupAmountScreen',
  ],
  ['CreditBuilderCardFinishLineDrawer', undefined, 'I’ll finish up later', 'SpendScreen'],
  ['CreditBuilderCardFinishLineDrawer', undefined, 'Let’s set up the card 🏁', beneath],
  ['CreditBuilderCardFinishLineDrawer', { isTestSide: true }, 'I’ll finish up later', 'SpendScreen'],
  ['CreditBuilderCardFinishLineDrawer', { isTestSide: true }, 'Set up the card', beneath],
  ['CreditBuilderCardReissuanceFeeDrawer', { cardState: 'damaged' }, 'Fine 🌳', 'CreditBuilderCardBlockCard'],
])('%s %j leads by "%s" to %s, however often it is pressed', async (route, params, button, next) => {
  // The others stand on the way to a card.
  const hasCard = route === 'CreditBuilderCardReissuanceFeeDrawer';
  const app = await openApp({ signedInAs: hasCard ? 'builder' : 'saver' });
  await openDrawer(app, route, params);
  await app.press(button);
  // The button can still be on screen while the drawer slides away. A second press then must not
  // run the action again or lead one page further.
  if (screen.queryByText(button)) await app.press(button);
  // The action waits for the drawer to close, so the route is read after that.
  await app.wait(1000);
  expect(app.route()?.name).toBe(next);
});

it('asks what to do about missing money until one of its buttons is pressed', async () => {
  const app = await openApp({ signedInAs: 'builder' });
  const route = 'CreditBuilderCardInsufficientFundsErrorDrawer';
  await openDrawer(app, route);
  // This drawer has no onDismiss, so the phone's back must leave it in place.
  act(() => navigatorGoBack());
  await app.wait(1000);
  expect(app.route()?.name).toBe(route);
});

// 'active' is not among the three reasons for a new card, and without topupAmount the parsed
// amount is NaN.
it.each<[RouteName, object, string]>([
  // It would block the card for good.
  ['CreditBuilderCardReissuanceFeeDrawer', { cardState: 'active' }, beneath],
  ['CreditBuilderCardChoosePaymentMethodDrawer', {}, beneath],
])('%s leaves by itself without what it needs', async (route, params, next) => {
  const app = await openApp({ signedInAs: 'builder' });
  await openDrawer(app, route, params);
  expect(app.route()?.name).toBe(next);
});

it('pays with the card that was picked, also when the main card is fetched again meanwhile', async () => {
  const app = await openApp({ signedInAs: 'builder' });
  // Counts on the signed-in builder having at least one card.
  const [main] = app.state().creditBuilderCard.allSubscriptionCards!;
  const other = { ...main!, id: 'other', last4Digits: '9999' };
  // Copies the main card on each call, so the store gets a new object with the same id, as after a
  // real fetch.
  const sources = () =>
    getCreditBuilderCardTopupSources.success({ card: { ...main! }, allSubscriptionCards: [main!, other] });
  app.dispatch(sources());
  await openDrawer(app, 'CreditBuilderCardChoosePaymentMethodDrawer', {
    topupAmount: '30.5',
    isMainCardSelectedByDefault: true,
  });
  expect(screen.getByText("You're moving $30.50 to your credit builder card")).toBeOnTheScreen();
  // In the order of the list: the main card is checked before any tap, the other is not. The state
  // is read from either prop, whichever the rendered element carries.
  expect(
    screen
      .getAllByRole('radio')
      .map(radio => radio.props['aria-checked'] ?? radio.props.accessibilityState?.checked),
  ).toEqual([true, false]);

  await app.press(/9999/);
  // The main card's id is unchanged, so the pick has to survive this. Comparing objects instead of
  // ids would fall back to the main card here.
  app.dispatch(sources());
  await app.press('This is done');
  await app.wait(1000);
  // Expecting a list with a single id also shows that the request went out once.
  const asked = app.actions.filter(({ type }) => type === 'CHANGE_DEFAULT_STRIPE_CARD_REQUEST');
  expect(asked.map(({ payload }) => payload.id)).toEqual(['other']);
});

// Nothing is tapped in the list, so the id comes from the default. The request is made even though
// that card is the main one already.
it('leads on once the card pays that was the main one all along', async () => {
  const app = await openApp({ signedInAs: 'builder' });
  await openDrawer(app, 'CreditBuilderCardChoosePaymentMethodDrawer', {
    topupAmount: 30,
    isMainCardSelectedByDefault: true,
    skipSuccessScreen: true,
  });
  await app.press('This is done');
  // Longer than elsewhere, because the next page comes after the request has succeeded and not
  // straight after the closing.
  await app.wait(10_000);
  // Matches in part, so the other params that travel along do not matter here.
  expect(app.route()).toMatchObject({
    name: 'CreditBuilderCardOnboardingLegalsScreen',
    params: { topupAmount: 30 },
  });
});

it('chooses the bank for money that is added again and again when there is no card', async () => {
  const app = await openApp({ signedInAs: 'builder' });
  // An empty answer takes the card away, so the source falls to ACH without a tap. With no bank
  // either, the button leads to linking one.
  app.dispatch(getCreditBuilderCardTopupSources.success({}));
  await openDrawer(app, 'CreditBuilderCardRecurringTopupPaymentOptionDrawer');
  await app.press("I've made my choice 👉");
  await app.wait(1000);
  expect(app.route()?.name).toBe('WalletSetupLinkBankScreen');
});
