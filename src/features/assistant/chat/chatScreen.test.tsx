/*
 * Runs the conversation through the opened app, with a backend that the tests can steer. Each test
 * opens the app as the same user, then brings messages in either by typing and waiting for the
 * backend or by putting them straight into the store, and checks what is drawn, what the store
 * holds or which requests went out. Waits move the app on between steps, so their order and length
 * matter. The list of drawn texts is shared by the whole file and emptied before each test.
 */
import { conversation } from '@backend/assistant/chat/conversation';
import { people } from '@backend/people';
import { experimentSides } from '@backend/shell/environment';
import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { changeConnectionStateAction } from '@/state/shared/actions';
import { generateMessage } from './chatMessage';
import { addMessages, setChatInputContents, setMessageInputTemplate } from './state/actions';

/**
 * The name has to begin with "mock": Jest lifts `jest.mock` above the imports and lets its factory
 * refer only to outside variables named so. The array is first touched when a text is drawn, by
 * which time it exists.
 */
const mockDrawn: string[] = [];
jest.mock('./components/message/TextMessage', () => {
  // The real component still draws, so queries by text keep working. The wrapper around it is not
  // memoized and therefore notes a text each time its parent renders it again, which is what the
  // first test counts.
  const { TextMessage } = jest.requireActual('./components/message/TextMessage');
  return {
    TextMessage: (props: { text: string }) => {
      mockDrawn.push(props.text);
      return <TextMessage {...props} />;
    },
  };
});

const chat = '/api/v1/chat';
/**
 * The bodies of what was posted to the conversation, in the order of sending. Requests for history
 * are left out by their method, and failed posts count too.
 */
const posts = (app: TestApp) =>
  app.sent
    .filter(({ method, url }) => method.toLowerCase() === 'post' && url.endsWith(chat))
    .map(({ body }) => JSON.parse(body!));
/**
 * Puts a message into the store without the backend. The fields come last and so win over the
 * defaults; without a `createdAt` the message gets the present time.
 */
const fenuSays = (app: TestApp, fields: object) =>
  app.dispatch(addMessages([generateMessage({ user: 'FENU', ...fields })]));
/** So far from the newest message, having started there. */
const scrollUp = (distance: number) => {
  // Two events, because the first has to place the reader at the end: 5000 of content less 700 of
  // view is 4300. With a distance of 900 the second then reports 3400.
  for (const y of [4300, 4300 - distance]) {
    fireEvent.scroll(screen.getByTestId('conversation'), {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 5000 },
        layoutMeasurement: { height: 700 },
      },
    });
  }
};

beforeEach(() => {
  // Emptied in place, since the mocked component holds on to this very array.
  mockDrawn.length = 0;
});

it('draws only what is new, and nothing while the user types', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(5000);
  // Forgets what the opening drew, so that only the effect of typing is counted from here.
  mockDrawn.length = 0;
  await app.type('Say something...', 'what about');
  await app.type('Say something...', 'what about now');
  expect(mockDrawn).toEqual([]);

  fenuSays(app, { text: 'Long after the others', createdAt: '2027-03-11T10:00:00Z' });
  // One entry means that the new row was drawn once and none of the older texts again.
  expect(mockDrawn).toEqual(['Long after the others']);
});

/**
 * These nulls replace the defaults of `generateMessage`, such as the empty text, because given
 * fields are spread last.
 */
const nothing = { text: null, photoUrl: null, videoUrl: null, descriptiveText: null, quickReplies: null };
const card = { buttons: [], title: null, subtitle: null, photoUrl: null };

it.each([
  ['a text', { type: 'TEXT' }],
  ['a picture', { type: 'IMAGE' }],
  ['a game', { type: 'INTERACTIVE' }],
  ['a carousel', { type: 'CAROUSEL', carousel: [card, card] }],
  ['a list', { type: 'LIST', list: [card] }],
])('shows the others beside %s that holds nothing but null, also after a restart', async (_, fields) => {
  const app = await openApp({ signedInAs: 'saver' });
  fenuSays(app, { ...nothing, ...fields, createdAt: '2027-03-11T10:00:00Z' });
  fenuSays(app, { text: 'Still here', createdAt: '2027-03-11T10:01:00Z' });
  await app.wait(1000);
  expect(screen.getByText('Still here')).toBeOnTheScreen();
  // The messages are among the persisted fields, so the second start has to cope with the same
  // nulls read back from storage.
  app.close();
  await app.start();
  expect(screen.getByText('Still here')).toBeOnTheScreen();
});

// Only a carousel with more than one card is expected to move: one card stays where it is, two
// slide to the left once a newer carousel arrives.
it.each([
  [1, false],
  [2, true],
])('slides a carousel of %i away under its findings: %s', async (count, isSliding) => {
  const app = await openApp({ signedInAs: 'saver' });
  const cards = Array(count).fill({ ...card, title: 'Older' });
  fenuSays(app, { type: 'CAROUSEL', carousel: cards, createdAt: '2027-03-11T10:00:00Z' });
  await app.wait(1000);
  fenuSays(app, { type: 'CAROUSEL', carousel: [card], createdAt: '2027-03-11T10:01:00Z' });
  await app.wait(100);
  let row = screen.getAllByText('Older')[0]!;
  // Climbs from the text to the nearest ancestor with a transform. If there were none, the loop
  // would run past the root and throw, so the still carousel needs a transform as well.
  while (!StyleSheet.flatten(row.props.style)?.transform) row = row.parent!;
  expect(StyleSheet.flatten(row.props.style).transform[0].translateX < 0).toBe(isSliding);
});

it('sends what is typed once, however fast the taps, and shows the answer', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.type('Say something...', ' my balance ');
  const send = screen.getByLabelText('Send message');
  fireEvent.press(send);
  // Leaves for another tab with no wait after the tap on send, so the message has to go out
  // although its screen has just been left.
  fireEvent.press(screen.getByLabelText('Home'));
  await app.wait(6000);
  // The spaces around the typed text are gone from what is sent.
  expect(posts(app)).toEqual([{ message: true, message_text: 'my balance' }]);
  expect(screen.getAllByText('my balance')).toHaveLength(1);
  expect(screen.getByLabelText('Say something...')).toHaveProp('value', '');
  expect(app.events()).toContain('chat_manually_typed_message');
});

// Typed text beats the placeholder, and both follow the prefix: ' 20 ' gives 'Save $20', nothing
// typed gives 'Save $50'. Cancel drops a template that has a placeholder but sends the bare prefix
// of one that has none. Blank text without a template sends nothing.
it.each([
  // prefix, placeholder, typed, how, what is sent
  ['Save $', '50', '', 'key', 'Save $50'],
  ['Save $', '50', ' 20 ', 'key', 'Save $20'],
  ['Save $', '50', '', 'Cancel', undefined],
  ['Save $', null, '', 'Cancel', 'Save $'],
  [null, null, '  ', 'key', undefined],
])('begins a message with %j and %j, adds %j, and by the %s says %j', async (...row) => {
  const [prefix, placeholder, typed, by, text] = row;
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(setMessageInputTemplate({ prefix, placeholder }));
  app.dispatch(setChatInputContents(typed));
  // The field is labelled with the template's placeholder, or with the usual prompt when that is
  // null.
  const field = screen.getByLabelText(placeholder ?? 'Say something...');
  if (by === 'key') fireEvent(field, 'submitEditing');
  else fireEvent.press(screen.getByLabelText(by));
  await app.wait(100);
  expect(posts(app).map(post => post.message_text)).toEqual(text ? [text] : []);
  // The template is used up whether its message was sent or cancelled.
  if (prefix) expect(app.state().chat.messageInputTemplate.prefix).toBeNull();
});

it('brings the reader back for a new message, and leaves them alone otherwise', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(5000);
  // Set only after the opening has settled, so that scrolling done on the way in is not counted.
  const returns = jest.spyOn(ScrollView.prototype, 'scrollToEnd');
  scrollUp(900);
  await app.press('Show earlier messages');
  await app.wait(1000);
  // Its date puts it among old talk, so although it has just arrived it must not move the reader.
  fenuSays(app, { text: 'From long ago', createdAt: '2020-01-01T10:00:00Z' });
  await app.wait(100);
  expect(returns).not.toHaveBeenCalled();

  fenuSays(app, { text: 'News', createdAt: '2027-03-11T10:00:00Z' });
  await app.wait(100);
  expect(returns).toHaveBeenCalledWith({ animated: true });
});

it('opens with today for those who test that, and shows what it holds before it fetches more', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    // Changes the backend's own record of experiment sides before the app starts.
    given: backend => Object.assign(experimentSides(backend), { hidden_chat_history: 'b_side' }),
  });
  await app.wait(5000);
  app.close();
  await app.start();
  const pages = () => app.sent.filter(({ url }) => url.includes('page[direction]=past')).length;
  // Taken after the restart, so the later comparisons see only what the presses fetch.
  const before = pages();
  const dates = () => screen.queryAllByText(/^(Today|Yesterday)$/).map(({ props }) => props.children);
  expect(dates()).toEqual(['Today']);
  await app.press('Show earlier messages');
  expect(dates()).toEqual(['Yesterday', 'Today']);
  // The first press merely uncovers yesterday's messages, which the device already holds; the next
  // one, further up, has to fetch exactly one page.
  expect(pages()).toBe(before);
  scrollUp(900);
  await app.press('Show earlier messages');
  expect(pages()).toBe(before + 1);
});

it('lets the user try again when there is no conversation yet because its fetch has failed', async () => {
  const app = await openApp({ signedInAs: 'saver', given: backend => backend.force('api/v1/chat', 'error') });
  // Lifts the forced failure, so that the press below reaches a working backend.
  app.backend.switches.length = 0;
  await app.press('Show earlier messages');
  await app.wait(2000);
  expect(app.state().chat.messages.length).toBeGreaterThan(10);
  expect(screen.queryByText('Show earlier messages')).toBeNull();
});

it('knows the next morning that today was yesterday', async () => {
  const app = await openApp({ signedInAs: 'saver', now: '2027-03-10T23:50:00' });
  await app.wait(5000);
  expect(screen.getByText('Today')).toBeOnTheScreen();
  // What the assistant says in the night is today's.
  app.backend.force('api/v1/chat', 'offline');
  // From 23:50 and five seconds, twenty minutes lead to 00:10 of the next day. The label has to
  // change with the clock alone.
  await app.wait(20 * 60_000);
  expect(screen.getByText('Yesterday')).toBeOnTheScreen();
  expect(screen.queryByText('Today')).toBeNull();
});

it('offers no earlier messages than the first', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(5000);
  scrollUp(900);
  // The limit of ten rounds makes a button that never disappears fail the last expectation instead
  // of looping forever.
  for (let i = 0; i < 10 && screen.queryByText('Show earlier messages'); i++) {
    await app.press('Show earlier messages');
    await app.wait(1000);
  }
  const all = conversation(app.backend, people(app.backend).find('saver')!.id).page('past', 1000);
  // The store holds the newest message first and the backend's page the oldest first, so the last
  // of one is compared with the first of the other.
  expect(app.state().chat.messages.at(-1)!.createdAt).toBe(all[0]!.created_at);
  expect(screen.queryByText('Show earlier messages')).toBeNull();
});

it('marks once where the unread messages begin, and none of old talk', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(5000);
  scrollUp(900);
  await app.press('Show earlier messages');
  await app.wait(1000);
  expect(screen.queryByText('New Messages')).toBeNull();

  // Takes single digits only, as the zero before the second is fixed.
  const at = (second: number) => `2027-03-11T10:00:0${second}Z`;
  fenuSays(app, { text: 'read', createdAt: at(1) });
  // Three unread messages in a row share one mark, after the read one.
  for (const second of [2, 3, 4]) fenuSays(app, { text: `${second}`, createdAt: at(second), isUnread: true });
  expect(screen.getAllByText('New Messages')).toHaveLength(1);
});

it('offers no answers while there is no connection', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(5000);
  // Two answers with the same text: both must be drawn, and the second must work by itself.
  fenuSays(app, {
    createdAt: '2027-03-11T10:00:00Z',
    text: '?',
    quickReplies: [{ text: 'A' }, { text: 'A' }],
  });
  app.dispatch(changeConnectionStateAction(false));
  const before = posts(app).length;
  for (const chip of screen.getAllByTestId('quick_reply')) expect(chip).toBeDisabled();
  app.dispatch(changeConnectionStateAction(true));
  await app.wait(1000);
  fireEvent.press(screen.getAllByTestId('quick_reply')[1]!);
  await app.wait(100);
  expect(posts(app)).toHaveLength(before + 1);
});

it('keeps a reaction until its thumb is pressed again', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // A fixed id, so that the stored reactions can be compared as a whole.
  fenuSays(app, { uuid: 'm', text: 'Funny?', createdAt: '2027-03-11T10:00:00Z' });
  await app.press('Funny?');
  expect(screen.queryByTestId('thumbs_up')).toBeNull();
  await app.wait(400);
  await app.press('Funny?');
  fireEvent.press(screen.getByTestId('thumbs_up'));
  expect(screen.queryByTestId('thumbs_down')).toBeNull();
  // Pressing the message again leaves the reaction in place; only its own thumb removes it, and
  // then both thumbs are offered again.
  await app.press('Funny?');
  expect(app.state().chat.messageReactions).toEqual({ m: 'thumbs_up' });
  fireEvent.press(screen.getByTestId('thumbs_up'));
  expect(app.state().chat.messageReactions).toEqual({});
  expect(screen.getByTestId('thumbs_down')).toBeOnTheScreen();
});

it('asks before it skips questions, where there is something to ask', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(5000);
  const offer = { skipChatFlowPostback: 'SKIP', skipChatFlowConfirmationModal: 'transactions_pulling_modal' };
  fenuSays(app, { text: 'Q', createdAt: '2027-03-11T10:00:00Z', jsonPayload: offer });
  await app.press('Skip all');
  await app.wait(500);
  expect(app.route()?.name).toBe('SkipChatFlowModal');
  await app.press('No, go back to questions');
  await app.wait(500);
  expect(posts(app)).toEqual([]);
  await app.press('Skip all');
  await app.press('Yes, skip ahead');
  await app.wait(500);
  // Going back sent nothing, so the list holds just the one post, with the button's label as its
  // text.
  expect(posts(app)).toMatchObject([{ postback_payload: 'SKIP', postback_text: 'Skip all' }]);
});

it('takes answers by slider and by swipe, again when one has failed, and keeps the swiped ones out of sight', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.type('Say something...', 'quiz');
  fireEvent.press(screen.getByLabelText('Send message'));
  await app.wait(8000);
  await app.press('Skip question');
  await app.wait(8000);
  expect(posts(app).at(-1)).toEqual({ message: true, message_text: 'no' });

  // Fails one post only, so the answer after it gets through.
  app.backend.force('api/v1/chat', 'error', { method: 'post', times: 1 });
  fireEvent(screen.getByLabelText('No'), 'pressIn');
  await app.wait(2000);
  fireEvent(screen.getByLabelText('Yes'), 'pressIn');
  fireEvent(screen.getByLabelText('Yes'), 'pressIn');
  await app.wait(600);
  // The four are 'quiz', 'no', the failed swipe and a single one for both presses on Yes.
  expect(posts(app)).toHaveLength(4);
  expect(posts(app).at(-1)).toMatchObject({ postback: true, postback_text: '👍' });
  expect(app.state().chat.messages.find(({ text }) => text === '👍')).toMatchObject({ hidden: true });
});
