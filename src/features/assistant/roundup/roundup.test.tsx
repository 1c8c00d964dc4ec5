/*
 * Plays the roundup through the whole app against a test backend: to its end, abandoned half-way,
 * without an answer, after an error and with sections that can't be told. Most tests open the app,
 * let its time pass, act on the screen and then look at the route, the events, the requests or the
 * store. The waits matter, as the story shows its parts one after another.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { selectIsInRoundupFlow, selectRoundupData } from '@/features/assistant/insights/insightSelectors';
import { getRoundup } from '@/features/assistant/insights/insightsSlice';
import { navigatorGoBack } from '@/navigation/navigationService';
import { sendEvent } from '@/state/shared/actions';
import { takeFaults } from '@/state/testing/faults';
import { roundupStrings } from './roundupStrings';

/**
 * The given options come last, so a test can replace the user or the screen as well as add a date
 * or a backend.
 */
const open = (options: Parameters<typeof openApp>[0] = {}) =>
  openApp({ signedInAs: 'saver', at: 'BudgetRoundupScreen', ...options });

/**
 * Leaving early is recognised by the chat flow that it starts, so the length of this list says how
 * often goodbye was said.
 */
const goodbyes = (app: TestApp) => app.requests().filter(each => each === 'post api/v1/chat_flow/start');

/** Says the last thing that can be said, twice, until the page has gone. */
async function play(app: TestApp) {
  // At most 60 rounds of 2.5 seconds: a story that gets stuck ends the loop, and the check of the
  // route then fails.
  for (let i = 0; i < 60 && app.route()?.name === 'BudgetRoundupScreen'; i++) {
    await app.wait(2500);
    const buttons = screen.queryAllByRole('button');
    const reply = buttons.at(-1)!;
    const name = reply.props.accessibilityLabel ?? reply.props['aria-label'];
    // If the cross is the last button, there is nothing to answer yet. Pressing it would leave the
    // story, so another round is waited.
    if (name === 'Close') continue;
    // The cards of the quiz are dragged, or chosen like this.
    if (name) fireEvent(reply, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } });
    // Two presses with no wait between them: a reply that counted twice would add an event to the
    // exact list that the test expects.
    fireEvent.press(reply);
    fireEvent.press(reply);
  }
}

it.each([
  ['under', '2027-03-10T10:00:00Z', 'ChatScreen', 0],
  ['over', '2027-03-19T10:00:00Z', 'BudgetBreakdownScreen', 1],
])('tells somebody %s their limit each section once, and leads on', async (_, now, route, flows) => {
  const app = await open({ now });
  await app.wait(3000);
  // Counted before playing, because the story is gone from the store once it has ended.
  const sections = selectRoundupData(app.state())!.length;
  await play(app);
  await app.wait(2000);
  expect(app.route()?.name).toBe(route);
  const events = app.events().filter(name => name.startsWith('budget_roundup'));
  // The order counts too. Five sections, say, give four presses for the next one, then one
  // completion and one quit.
  expect(events).toEqual([
    ...Array(sections - 1).fill('budget_roundup_next_section_pressed'),
    'budget_roundup_completed',
    'budget_roundup_quit',
  ]);
  expect(goodbyes(app)).toHaveLength(flows);
  expect(selectRoundupData(app.state())).toBeUndefined();
  expect(selectIsInRoundupFlow(app.state())).toBe(false);
});

it('begins as soon as it is there', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen' });
  // Asked for from the chat, so the story is already in the store when its screen opens, and one
  // second is enough to see its first words.
  app.dispatch(getRoundup.request());
  await app.wait(3000);
  await app.open('BudgetRoundupScreen');
  await app.wait(1000);
  expect(screen.getByText('your budget')).toBeTruthy();
});

const cross = () => screen.getByLabelText('Close');

it.each([
  [
    'two taps on the cross',
    () => {
      // The cross is looked up once and kept, so that the second tap hits the same element even if
      // the first has begun to close the screen.
      const way = cross();
      fireEvent.press(way);
      fireEvent.press(way);
    },
  ],
  ['the phone’s own back', () => act(() => navigatorGoBack())],
])('is left half-way by %s, says goodbye once, and begins anew', async (_, leave) => {
  const app = await open();
  await app.wait(3000);
  leave();
  await app.wait(2000);
  expect(app.route()?.name).toBe('ChatScreen');
  expect(goodbyes(app)).toHaveLength(1);
  expect(selectIsInRoundupFlow(app.state())).toBe(false);

  // These words belong to the intro, so finding them on the second visit shows that the story
  // starts over and doesn't resume.
  await app.open('BudgetRoundupScreen');
  await app.wait(6000);
  expect(screen.getByText(/enjoy the benefit of hindsight/)).toBeTruthy();
});

it('lets go of whoever waits for a story that doesn’t come', async () => {
  // The backend never answers here. The cross is still missing after four seconds and must be
  // there after five, as the way out of an endless wait.
  const app = await open({ given: backend => backend.force('api/v2/beta_budgets/budget_roundup', 'silent') });
  await app.wait(4000);
  expect(screen.queryByLabelText('Close')).toBeNull();
  await app.wait(1000);
  fireEvent.press(cross());
  await app.wait(1000);
  expect(app.route()?.name).toBe('ChatScreen');
});

it('says that the story didn’t load, and tells it once it has', async () => {
  const path = 'api/v2/beta_budgets/budget_roundup';
  // Only the first request fails, so the tap on the message gets a proper story.
  const app = await open({ given: backend => backend.force(path, 'error', { times: 1 }) });
  fireEvent.press(await screen.findByText('That didn’t load. Tap to try again'));
  await app.wait(6000);
  expect(screen.getByText(/enjoy the benefit of hindsight/)).toBeTruthy();
});

it('goes on after sections that it doesn’t know, and shows the next one what was said', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen' });
  // The sections go straight into the store, past the reading of a backend answer. `constructor`
  // is a name that every plain object inherits, so a careless lookup by name would find something
  // for it.
  const section = (id: string, name: string) => ({ id, name, data: { firstName: 'Maya' } });
  const merchants = { merchantSpend: [{ amount: '12.50', name: 'Crumbs' }], firstName: 'Maya' };
  app.dispatch(
    getRoundup.success([
      section('1', 'swipeable_cards'),
      // A quiz without questions is over at once.
      section('2', 'transactions_quiz'),
      { id: '3', name: 'top_merchants', data: merchants },
      section('4', 'constructor'),
    ]),
  );
  await app.open('BudgetRoundupScreen');
  expect(screen.getByText('swipeable_cards')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Next'));
  await app.wait(6000);
  expect(screen.getByText(/^Here's the top 1 merchant where/)).toBeTruthy();
  fireEvent.press(screen.getByText('tbh, yes'));
  await app.wait(1000);
  expect(screen.getByText('constructor')).toBeTruthy();
});

it('tells the backend of no flow by the name of a section', async () => {
  const app = await open();
  await app.wait(8000);
  const sections = selectRoundupData(app.state())!.map(({ id }) => id);
  fireEvent.press(screen.getAllByRole('button').at(-1)!);
  await app.wait(1000);
  const told = app.actions.filter(({ type }) => type === sendEvent.request.type).map(each => each.payload);
  // Events without a `complement_id` drop out, which leaves the one flow that was just answered.
  // Its id must differ from the id of each section.
  const flows = told.map(({ fixedEventAttributes }) => fixedEventAttributes.complement_id).filter(Boolean);
  expect(flows).toHaveLength(1);
  expect(sections).not.toContain(flows[0]);
});

it('leaves out what cannot be told, and tells the rest', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen' });
  // Five sections are broken, each in its own way: null data, missing fields, a text for a list, a
  // null entry, null nodes. The outro needs no data, so it alone remains.
  const section = (name: string, attributes: object) => ({ id: name, attributes: { name, ...attributes } });
  app.backend.force('api/v2/beta_budgets/budget_roundup', 'empty', {
    body: {
      data: [
        section('overall', { data: null }),
        section('spendiest_day', { data: { heading: 'May 2' } }),
        section('paid_bills', { data: { number_of_bills: 2, bills: 'two' } }),
        section('top_merchants', { data: { merchant_spend: [null] } }),
        section('transactions_quiz', { chat_flow: { entry_node: 'x', nodes: null } }),
        section('outro', {}),
      ],
    },
  });
  await app.open('BudgetRoundupScreen');
  await app.wait(4000);
  expect(selectRoundupData(app.state())?.map(({ name }) => name)).toEqual(['outro']);
  expect(takeFaults()).toHaveLength(6);
  expect(screen.getByText(/^That’s it for your budget rewind/)).toBeTruthy();
});

// None, one and several: the three cases in which the wording differs.
it.each([
  [0, '0 bills due', 'None for this period'],
  [1, '1 bill due', 'Only 1 bill left for this period'],
  [3, '3 bills due', 'Only 3 bills left for this period'],
])('counts %i bills in words', (count, heading, message) => {
  const { HEADING, MESSAGES } = roundupStrings.due_bills;
  expect([HEADING(count), MESSAGES(count, '')[0]]).toEqual([heading, message]);
});
