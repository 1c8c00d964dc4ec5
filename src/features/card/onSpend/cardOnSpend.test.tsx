/*
 * These tests run the signed-in app at the Spend tab and judge it from outside: by what is on the
 * screen, the current route, the requests sent and the events logged. A test either presses what a
 * user would press or dispatches the success action of a request, so that the state changes as if
 * the backend had answered. Waiting is explicit, through the app's own wait, and each case opens
 * its own app. Many presses come in pairs, because what they start must happen once however often
 * it is tapped.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import {
  getCreditBuilderCardDetails,
  getCreditBuilderCardShippingDetails,
  setCreditBuilderCardCancellationState,
} from '@/features/card/state/cardActions';
import { creditBuilderUrls as urls } from '@/features/card/state/cardApi';
import type { CreditBuilderCardCardState } from '@/features/card/state/cardEnums';
import { getTutorialElements, TutorialElementId } from '@/features/shell/tutorial/tutorialSlice';
import { navigatorGoBack } from '@/navigation/navigationService';

const openSpend = () => openApp({ signedInAs: 'builder', at: 'SpendScreen' });
/**
 * Lays the change over the card's present details and dispatches the result as a successful
 * answer, so fields that aren't named keep their value. The bookkeeping of requests and errors is
 * left out because it is no part of such an answer. The cast switches off type checking here: a
 * misspelt field would compile and simply change nothing that the test looks at.
 */
const put = (app: TestApp, change: object) => {
  const { requests, errors, ...details } = app.state().creditBuilderCard;
  app.dispatch(getCreditBuilderCardDetails.success({ ...details, ...change } as never));
};
const logged = (app: TestApp, event: string) => app.events().filter(name => name === event).length;
/**
 * Reads the labels in the order in which they are shown. A label such as "Freeze\ncard" is broken
 * over two lines, so its first run of white space becomes one space, giving "Freeze card". It
 * throws when the row of buttons is missing; to assert that there is none, query for the row
 * instead.
 */
const buttons = () =>
  within(screen.getByTestId('cbc_card_action_buttons'))
    .getAllByTestId('action_button')
    .map(button => within(button).getByText(/\w/).props.children.replace(/\s+/, ' '));

// A row holds the card's state, the test id of the face that it must show, and the buttons in
// their order. The comparison is exact, so a button that is added, dropped or moved for one of
// these states fails its row.
it.each<[CreditBuilderCardCardState, string, string[]]>([
  ['active', 'active_cbc_card', ['Add cash', 'Freeze card', 'Card details', 'Manage card']],
  ['pre_active', 'active_cbc_card', ['Card details', 'Manage card']],
  [
    'inactive',
    'frozen_cbc_card',
    ['Add cash', 'Replace card', 'Unfreeze card', 'Card details', 'Manage card'],
  ],
  [
    'negative_balance_blocked',
    'negative_balance_blocked_cbc_card',
    ['Add cash', 'Card details', 'Manage card'],
  ],
  ['lost', 'blocked_cbc_card', ['Card details', 'Manage card']],
  ['damaged', 'damaged_cbc_card', ['Card details', 'Manage card']],
])('shows the card that is "%s", and what can be done with it', async (cardState, face, labels) => {
  // The balance is below zero in all the rows, so each face is also checked for its minus sign and
  // two decimals: -12.5 must read -$12.50.
  const app = await openSpend();
  put(app, { cardState, balance: -12.5 });
  expect(within(screen.getByTestId(face)).getByLabelText('-$12.50')).toBeOnTheScreen();
  expect(buttons()).toEqual(labels);

  // What is being closed wins over all of them.
  app.dispatch(setCreditBuilderCardCancellationState('started'));
  expect(screen.getByTestId('cancelled_cbc_card')).toBeOnTheScreen();
  // Queried rather than got, since a get would throw before the absence could be asserted.
  expect(screen.queryByTestId('cbc_card_action_buttons')).toBeNull();
  expect(screen.getByTestId('unavailableCard')).toBeOnTheScreen();
});

it('shows the card by itself after its details could not be had at first', async () => {
  // Lets three requests fail one time and then answer normally. It is handed to openApp instead of
  // being called afterwards, because the very first loading is what has to fail.
  const given = (backend: TestApp['backend']) => {
    for (const path of [urls.details, urls.paymentMethods, urls.currentStatement])
      backend.force(path, 'error', { times: 1 });
  };
  const app = await openApp({ signedInAs: 'builder', at: 'SpendScreen', given, settleFor: 1000 });
  expect(screen.queryByTestId('active_cbc_card')).toBeNull();
  // Nothing is pressed in between: the card has to appear through the app's own renewed attempt.
  await app.wait(10_000);
  expect(screen.getByTestId('active_cbc_card')).toBeOnTheScreen();
  // The face alone wouldn't tell whether the other details arrived, so the state is checked for
  // them too.
  expect(app.state().creditBuilderCard).toMatchObject({
    topupCard: { id: expect.any(String) },
    currentStatement: { id: expect.any(String) },
  });
});

it('freezes the card once, and says when it could not', async () => {
  const app = await openSpend();
  // Found once and pressed twice with no wait between, so the second press comes while the first
  // request is still under way. Looking the button up again could fail if its label had changed by
  // then.
  const freeze = screen.getByText('Freeze\ncard');
  fireEvent.press(freeze);
  fireEvent.press(freeze);
  await app.wait(1000);
  expect(app.requests().filter(request => request.endsWith('card_status/block'))).toHaveLength(1);
  expect(logged(app, 'builder_card_action')).toBe(1);
  expect(screen.getByTestId('frozen_cbc_card')).toBeOnTheScreen();

  // The first half left the card frozen, which takes the freeze button away. Making it active
  // again brings the button back for the attempt that is refused; afterwards the face must still
  // be the active one.
  put(app, { cardState: 'active' });
  app.backend.force('api/v1/credit_builder_card/card_status/block', 'refuse');
  await app.press('Freeze\ncard');
  await app.wait(1000);
  expect(screen.getByText('Something went wrong, try again..')).toBeOnTheScreen();
  expect(screen.getByTestId('active_cbc_card')).toBeOnTheScreen();
});

it('asks for help once when the card has not come', async () => {
  const app = await openSpend();
  // The link is looked for only after the card is known to be on its way, so the shipping details
  // are put into the state first.
  app.dispatch(
    getCreditBuilderCardShippingDetails.success({ shippingState: 'shipped', arriveByDateMax: '2027-03-01' }),
  );
  const link = screen.getByText("Something's gone wrong");
  fireEvent.press(link);
  fireEvent.press(link);
  await app.wait(1000);
  expect(app.route()?.name).toBe('ChatScreen');
  // Counts the messages and not just the visit to the chat: two presses may lead to one screen and
  // still have sent two messages.
  expect(app.actions.filter(({ type }) => type === 'CHAT_SEND_MESSAGE_REQUEST')).toHaveLength(1);
});

it('gives a piece of advice until it has been followed or waved away, and never again', async () => {
  const app = await openSpend();
  // Leaves the tab and comes back before looking, so that the advice is judged on a fresh visit.
  // It gives null when the text is absent, which lets the same helper serve both outcomes.
  const lookAgain = async () => {
    await app.open('AccountsScreen');
    await app.open('SpendScreen');
    return screen.queryByText('Add cash to start building');
  };
  // It is about adding money, which a lost card can't take.
  put(app, { cardState: 'lost' });
  expect(await lookAgain()).toBeNull();
  put(app, { cardState: 'active' });
  expect(await lookAgain()).toBeOnTheScreen();
  await app.press('Not today, Fenu');
  await app.wait(500);
  expect(await lookAgain()).toBeNull();

  // Closing and starting the same app again shows that the dismissal outlives the running app and
  // isn't merely held in memory.
  app.close();
  await app.start();
  await app.open('SpendScreen');
  expect(await lookAgain()).toBeNull();
});

describe('the offer of a card', () => {
  it('is closed by its cross, for good, and opened by the rest of it', async () => {
    const app = await openApp({ signedInAs: 'saver', at: 'SpendScreen' });
    // While the offer stands, the tab lists no transactions. Once it is dismissed, three of them
    // appear, although the full list on its own screen holds more.
    expect(screen.queryByTestId('transaction-list-item')).toBeNull();
    // A link may open the list all the same: the offer is no account.
    await app.open('TransactionsScreen');
    expect(screen.getAllByTestId('transaction-list-item').length).toBeGreaterThan(3);
    await app.open('SpendScreen');
    fireEvent.press(screen.getByLabelText(/^Credit Zaduzaz Card: BUILD CREDIT/));
    await app.wait(500);
    expect(app.route()).toMatchObject({
      name: 'CardUpsellModal',
      params: { entryPoint: 'spend_screen_card_stack_overview' },
    });

    await app.open('SpendScreen');
    fireEvent.press(screen.getByLabelText('Dismiss'));
    await app.wait(500);
    expect(app.route()?.name).toBe('SpendScreen');
    expect(screen.queryByLabelText(/BUILD CREDIT/)).toBeNull();
    expect(screen.getAllByTestId('transaction-list-item')).toHaveLength(3);
  });

  // Two ways to leave the prompt: going back, or pressing the offer itself. Several elements can
  // match the offer's label at that moment, and the last of them is the one pressed.
  it.each([
    ['goes back', () => act(navigatorGoBack)],
    [
      'presses it, and comes back from there',
      () => fireEvent.press(screen.getAllByLabelText(/BUILD CREDIT/).at(-1)!),
    ],
  ])('is pointed at once, where the user %s', async (_, leave) => {
    const app = await openApp({ signedInAs: 'spender', at: 'SpendScreen' });
    expect(app.route()?.name).toBe('CreditBuilderNoSubscriptionTutorialScreen');
    leave();
    await app.wait(1000);
    // Only the second way ends on the offer's modal, so only there is one more step back needed
    // before both ways can be held to the same expectations.
    if (app.route()?.name === 'CardUpsellModal') act(navigatorGoBack);
    await app.wait(1000);
    expect(app.route()?.name).toBe('SpendScreen');
    // A second visit must stay on the tab. The single request that names the prompt shows that
    // having seen it was reported once, whichever way the user left.
    await app.open('AccountsScreen');
    await app.open('SpendScreen');
    expect(app.route()?.name).toBe('SpendScreen');
    expect(app.sent.filter(({ body }) => body?.includes('spend_tab_awareness_prompt'))).toHaveLength(1);
  });
});

it('walks a new holder through the card, one step for each press that can be meant', async () => {
  const app = await openSpend();
  await app.open('CreditBuilderCardSpendTabTutorialScreen');
  // Gives every element of the tutorial a measured place, as nothing is laid out in a test. They
  // all get the same rectangle, because the order of the steps matters here and not where the
  // arrow points.
  for (const id of Object.values(TutorialElementId)) {
    app.dispatch(getTutorialElements.success({ id, x: 10, y: 250, width: 80, height: 70 }));
  }
  const ctas = [
    'Got it 🚁',
    'Interesting 🧠',
    'Understood 💸',
    'Also... 👉',
    'Anything else? 👉',
    'And... 👉',
  ];
  // Each stage is pressed three times. The first press comes too early and must leave the stage
  // standing; after the wait, the next press moves on and the last must not skip the stage that
  // follows. Were a press counted twice, the next label in the list wouldn't be found.
  for (const cta of ctas) {
    // Not to be seen yet
    fireEvent.press(screen.getByText(cta));
    expect(screen.getByText(cta)).toBeOnTheScreen();
    await app.wait(2500);
    const button = screen.getByText(cta);
    fireEvent.press(button);
    fireEvent.press(button);
  }
  await app.wait(1500);
  // Each stage that came, and the end
  expect(logged(app, 'cbc_spend_tab_tutorial')).toBe(ctas.length + 1);
  // With six labels, seven events are expected: one for each stage and one for the end, which
  // leads to this modal.
  expect(app.route()?.name).toBe('CreditBuilderSomeQuestionsModal');
  await app.open('SpendScreen');
  expect(app.route()?.name).toBe('SpendScreen');
});

// Each user is sent to the tutorial meant for the other: the builder has a card, so the one about
// having none has nothing to show, and the saver has no card to be walked through. Both must land
// on the tab again.
it.each([
  ['builder', 'CreditBuilderNoSubscriptionTutorialScreen'],
  ['saver', 'CreditBuilderCardSpendTabTutorialScreen'],
] as const)('points at nothing that the %s doesn’t have (%s)', async (signedInAs, route) => {
  const app = await openApp({ signedInAs, at: 'SpendScreen' });
  await app.open(route);
  await app.wait(1500);
  expect(app.route()?.name).toBe('SpendScreen');
});

it('begins over the tab that it is about, opened by a link over another', async () => {
  const app = await openApp({ signedInAs: 'builder', at: 'BorrowScreen' });
  await app.open('CreditBuilderCardSpendTabTutorialScreen');
  // Checked twice, as the order counts: first the tab comes to the front, and only after the wait
  // does the tutorial lie over it.
  expect(app.route()?.name).toBe('SpendScreen');
  await app.wait(1500);
  expect(app.route()?.name).toBe('CreditBuilderCardSpendTabTutorialScreen');
});
