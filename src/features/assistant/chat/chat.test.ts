/*
 * Runs the chat against a simulated backend and checks that the conversation on the device stays
 * complete, in order and free of doubles through slowness, failures, restarts and changes of user.
 * A test speaks with say, lets time pass with app.wait, and causes trouble with app.backend.force
 * or holdAnswers. The measure is mostly expectWhole, which compares the messages in the state with
 * the backend's own record. Mind the direction: the state has the newest message first, the
 * backend's pages the oldest.
 */
import { conversation } from '@backend/assistant/chat/conversation';
import { people } from '@backend/people';
import { act } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { buildConfig } from '@/config/buildConfig';
import { selectToasts } from '@/notices/toasts';
import { action } from '@/state/actions';
import { USER_CHANGED } from '@/state/reducer';
import { logOut } from '@/state/shared/actions';
import * as store from '@/state/store';
import { animateQueuedMessages, getChatHistory, sendMessage } from './state/actions';

const dispatch = (...[given]: Parameters<typeof store.dispatch>) => act(() => void store.dispatch(given));

/**
 * Asks for the queued messages to be played and gives them five seconds, so that a test starts
 * from a settled conversation.
 */
const open = async (options: Parameters<typeof openApp>[0] = {}) => {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen', ...options });
  dispatch(animateQueuedMessages.request());
  await app.wait(5000);
  return app;
};

const say = (text: string) => dispatch(sendMessage.request({ text }));
const texts = (app: TestApp) => app.state().chat.messages.map(({ text }) => text);
const toasts = (app: TestApp) => selectToasts(app.state()).map(({ text }) => text);

/**
 * Bound to the user 'saver'. A test that signs in somebody else can't use this, nor expectWhole,
 * which rests on it.
 */
const theirs = (app: TestApp) => conversation(app.backend, people(app.backend).find('saver')!.id);

/** Every message since the oldest one on the device, each once and in its place, but for those that never arrived. */
function expectWhole(app: TestApp) {
  const { messages } = app.state().chat;
  // The text half of a picture with a text has the picture's id, and "-2".
  const ids = new Set(messages.map(({ uuid }) => `${uuid}-2`));
  // The filter makes a new array, so the reversal leaves the state alone. Messages marked as
  // failed are left out, which means that a wrong mark on one the backend does have makes the
  // comparison fail.
  const ours = messages.filter(({ uuid, error }) => !ids.has(uuid) && !error).reverse();
  // As many are taken from the end as the device holds. If the backend has a, b, c and the device
  // a, c, then b, c is compared with a, c and the gap shows; a double shifts the lists in the same
  // way. With nothing on the device, slice(-0) takes the whole conversation.
  const since = theirs(app).page('past', 1000).slice(-ours.length);
  // The backend dates its copy of what the user said by itself.
  expect(ours.map(({ createdAt, user, text }) => (user === 'USER' ? text : createdAt))).toEqual(
    since.map(({ created_at, from, text }) => (from === 'user' ? text : created_at)),
  );
}

/** Lets the backend do its work, and keeps the answer back. */
function holdAnswers(app: TestApp, path: string, ms: number) {
  const answer = app.device.answer;
  app.device.answer = async request => {
    // The backend is asked first and the delay comes after, so it has already acted while the app
    // still waits.
    const response = await answer(request);
    // The path alone is compared, not the method, so a history request to the same path is held as
    // well.
    if (request.url.includes(path)) await new Promise(resolve => setTimeout(resolve, ms));
    return response;
  };
  // Restores the old answer function for later requests. One that is already being held still
  // waits out its time.
  return () => {
    app.device.answer = answer;
  };
}

it('shows what the user says at once, and types the replies in one by one', async () => {
  const app = await open();
  say('what can you do');
  await app.wait();
  expect(texts(app)[0]).toBe('what can you do');
  await app.wait(20);
  expect(app.state().chat.isFenuTyping).toBe(true);

  const before = texts(app).length;
  // Brackets the first reply: 740 ms after the typing began it is not there, at 760 ms it is.
  // Typing goes on then, because more replies are waiting.
  await app.wait(720);
  expect(texts(app)).toHaveLength(before);
  await app.wait(20);
  expect(texts(app)).toHaveLength(before + 1);
  expect(app.state().chat.isFenuTyping).toBe(true);
  await app.wait(5000);
  expect(app.state().chat.isFenuTyping).toBe(false);
  expectWhole(app);
});

it('answers everything that is typed fast, in order', async () => {
  const app = await open();
  // The same question stands here twice on purpose: equal texts must not be merged into one. At
  // 300 ms apart, each comes before a reply could have been typed.
  for (const text of ['my balance', 'my balance', 'bills', 'tell me a joke']) {
    say(text);
    await app.wait(300);
  }
  await app.wait(20_000);
  expectWhole(app);
});

it('has everything that was said once, and the swiped answers out of sight, after a return to the app', async () => {
  const app = await open();
  for (const text of ['my balance', 'bills', 'my balance']) {
    say(text);
    await app.wait(5000);
  }
  // The history fetched below brings this message back from the backend. The copy on the device
  // must stay single and keep its hidden mark.
  dispatch(sendMessage.request({ text: '👍', baseMessage: { hidden: true } }));
  await app.wait(5000);
  dispatch(getChatHistory.request({ direction: 'future' }));
  await app.wait(5000);
  expectWhole(app);
  expect(app.state().chat.messages.filter(({ text }) => text === '👍')).toMatchObject([{ hidden: true }]);
});

// With undefined every post is slow, with 1 only the first, which is the case where a later
// message could overtake it.
it.each([undefined, 1])(
  'leaves what is typed fast in its order while the backend is slow (%s)',
  async times => {
    const app = await open();
    app.backend.force('api/v1/chat', 'slow', { method: 'post', delayMs: 3000, times });
    const lines = ['one', 'two', 'three'];
    for (const line of lines) {
      say(line);
      await app.wait(400);
    }
    // Looks every 200 ms for 12 seconds, not just at the end, so a line that jumps or vanishes for
    // a moment is caught as well. Three delays of 3 seconds in a row still fit in that time.
    for (let i = 0; i < 60; i++) {
      await app.wait(200);
      expect(texts(app).filter(text => lines.includes(text!))).toEqual(['three', 'two', 'one']);
    }
    expectWhole(app);
  },
);

it('lets no message that is lost hold up the next one for long', async () => {
  const app = await open();
  app.backend.force('api/v1/chat', 'silent', { method: 'post', times: 1 });
  say('anybody?');
  say('tell me a joke');
  const heard = () =>
    theirs(app)
      .page('past', 20)
      .map(({ text }) => text);
  // The second message is held back behind the lost one: not yet with the backend after 4.5
  // seconds, but there after 5.5.
  await app.wait(4500);
  expect(heard()).not.toContain('tell me a joke');
  await app.wait(1000);
  expect(heard()).toContain('tell me a joke');
});

it('pages back to the very first message', async () => {
  const app = await open();
  const all = theirs(app).page('past', 1000);
  // Counts on 20 messages a page, rounded up: 45 messages would take three requests.
  for (let i = 0; i < all.length / 20; i++) {
    dispatch(getChatHistory.request({ direction: 'past' }));
    await app.wait(100);
  }
  expect(app.state().chat.messages.at(-1)!.createdAt).toBe(all[0]!.created_at);
  expectWhole(app);
});

it('wears the theme of the latest words when the conversation comes, and takes it off unasked', async () => {
  const roasted = (...said: string[]) =>
    openApp({
      signedInAs: 'saver',
      at: 'ChatScreen',
      // The words are put into the conversation on the backend's side, so the app meets them as
      // history and not as an answer to something it sent.
      given: backend => {
        const talk = conversation(backend, people(backend).find('saver')!.id);
        for (const text of said) talk.hear({ text });
      },
    });
  const app = await roasted('roast me');
  await app.wait(1000);
  expect(app.state().shared.currentChatThemeId).toBe('roast');
  app.close();

  // Here the latest words end the theme, so the earlier 'roast me' must have no effect.
  const calmer = await roasted('roast me', 'enough');
  await calmer.wait(1000);
  expect(calmer.state().shared.currentChatThemeId).toBeFalsy();
  say('my balance');
  await calmer.wait(3000);
  expect(calmer.actions.map(({ type }) => type)).not.toContain('RATE_APP');
});

it('leaves the status bar hidden where a page has hidden it, whatever theme comes', async () => {
  const app = await open();
  say('roast me');
  // The page opens before the answer is in, so the theme arrives while the page covers the
  // conversation.
  await app.open('NotificationsModal');
  await app.wait(3000);
  expect(app.state().shared.currentChatThemeId).toBe('roast');
  // Only the last call tells what the user sees: whatever was set on the way, the bar has to end
  // up hidden.
  expect(app.device.calls.statusBar.setHidden.at(-1)).toEqual([true]);
});

it('catches up on any number of new messages', async () => {
  const app = await open();
  for (let i = 0; i < 130; i++) {
    // Each message is dated a minute after the one before, which gives all 130 a distinct place. A
    // single request below has to bring them all.
    theirs(app).hear({ text: `question ${i}` }, new Date(Date.now() + i * 60_000));
  }
  dispatch(getChatHistory.request({ direction: 'future' }));
  await app.wait(5000);
  expectWhole(app);
});

it('marks what did not arrive, says so, and goes on', async () => {
  const app = await open();
  app.backend.force('api/v1/chat', 'error', { method: 'post', times: 1 });
  say('lost');
  await app.wait(10);
  // The failed message stays in the conversation with its mark, and the typing sign goes, since no
  // answer will come.
  expect(app.state().chat.messages[0]).toMatchObject({ text: 'lost', error: true });
  expect(app.state().chat.isFenuTyping).toBe(false);
  expect(toasts(app)).toEqual(['Unable to send your chat message, please try again later.']);

  say('my balance');
  await app.wait(5000);
  expect(texts(app).filter(text => text === 'lost')).toHaveLength(1);
  expect(app.state().chat.messages[0]!.user).toBe('FENU');
});

it('goes on typing an answer while something else fails', async () => {
  const app = await open();
  // The post is slow and the history request fails, so the failure falls in the middle of waiting
  // for the answer. It must not end the typing sign, which belongs to the post.
  app.backend.force('api/v1/chat', 'slow', { method: 'post', delayMs: 3000 });
  app.backend.force('api/v1/chat', 'error', { method: 'get', times: 1 });
  say('my balance');
  await app.wait(1000);
  dispatch(getChatHistory.request({ direction: 'future' }));
  await app.wait(1000);
  // Makes sure that the fetch really failed. Without this the test could pass with nothing having
  // gone wrong.
  expect(app.actions.map(({ type }) => type)).toContain('CHAT_GET_CHAT_HISTORY_FAILURE');
  expect(app.state().chat.isFenuTyping).toBe(true);
  await app.wait(8000);
  expect(app.state().chat.isFenuTyping).toBe(false);
});

it('opens a game that came by itself once its words are read, and never again', async () => {
  const app = await open();
  await app.open('SpendScreen');
  theirs(app).hear({ text: 'how strong are my finances' });
  dispatch(getChatHistory.request({ direction: 'future' }));
  await app.wait(5000);
  // The message has arrived, but its game must not open over another page. It waits until the
  // conversation is visited.
  expect(app.route()?.name).toBe('SpendScreen');
  await app.open('ChatScreen');
  await app.wait(5000);
  expect(app.route()?.name).toBe('FinancialStrengthDrawer');

  await app.open('SpendScreen');
  dispatch(getChatHistory.request({ direction: 'future' }));
  await app.wait(5000);
  expect(app.route()?.name).toBe('SpendScreen');
  // That the game has been opened must outlast a restart, too, so the app is closed and started
  // before the last visit.
  app.close();
  await app.start();
  await app.open('ChatScreen');
  await app.wait(5000);
  expect(app.route()?.name).toBe('ChatScreen');
});

it('opens a game whose answer is late once, and over nothing but the conversation', async () => {
  const app = await open();
  app.backend.force('api/v1/chat', 'slow', { method: 'post', delayMs: 2500 });
  say('how strong are my finances');
  // The user leaves before the answer, which is 2.5 seconds late. A second question is answered
  // meanwhile, and neither may pull the user away from this page.
  await app.open('SpendScreen');
  await app.wait(8000);
  say('my balance');
  await app.wait(8000);
  expect(app.route()?.name).toBe('SpendScreen');
  await app.open('ChatScreen');
  // Checked without a further wait: the game opens on the return itself. The second return must
  // then leave the conversation alone.
  expect(app.route()?.name).toBe('FinancialStrengthDrawer');
  await app.open('SpendScreen');
  await app.open('ChatScreen');
  await app.wait(5000);
  expect(app.route()?.name).toBe('ChatScreen');
});

it('hears of money that has moved, though the connection broke off as the button was pressed', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'ChatScreen' });
  say('withdraw $5');
  await app.wait(5000);
  // Takes the first button of the newest message, so the reply to 'withdraw $5' has to have been
  // typed in by now.
  const { text, postback } = app.state().chat.messages[0]!.buttons![0]!;
  app.backend.force('api/v1/chat', 'lost', { method: 'post', times: 1 });
  app.dispatch(sendMessage.request({ text, postback }));
  await app.wait(100);
  app.backend.force('', 'offline');
  await app.wait(150_000);
  // Emptying the list ends every forced fault at once.
  app.backend.switches.length = 0;
  await app.wait(8000);
  expect(texts(app)[0]).toMatch(/on its way back to your bank/);
  // A payment whose answer is missing may have gone through, so the user must not be told that it
  // failed, neither by a mark nor by a toast.
  expect(app.state().chat.messages.some(({ error }) => error)).toBe(false);
  expect(toasts(app)).toEqual([]);
});

it('hears of money that has moved after a restart, once a network that leads nowhere leads somewhere', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: 'ChatScreen' });
  say('withdraw $5');
  await app.wait(5000);
  const { text, postback } = app.state().chat.messages[0]!.buttons![0]!;
  app.backend.force('api/v1/chat', 'lost', { method: 'post', times: 1 });
  // No number of times is given, so history requests go on failing through the restart until the
  // switches are cleared.
  app.backend.force('api/v1/chat', 'offline', { method: 'get' });
  app.dispatch(sendMessage.request({ text, postback }));
  await app.wait(3000);
  app.close();
  await app.start();
  await app.wait(30_000);
  // Half a minute after the restart the pressed button's text is still the newest message: it has
  // been kept, and nothing has answered it.
  expect(texts(app)[0]).toBe(text);
  app.backend.switches.length = 0;
  await app.wait(20_000);
  await app.open('ChatScreen');
  await app.wait(3000);
  expect(texts(app)[0]).toMatch(/on its way back to your bank/);
});

it('keeps what people say out of the crash reports, and the numbers of their cards out of the logs', async () => {
  jest.replaceProperty(buildConfig, 'ENV', 'staging');
  const app = await open();
  app.backend.force('api/v1/chat', 'error', { method: 'post' });
  say('my card is 4111 1111 1111 1111');
  await app.wait(10);
  // The error is made a string because JSON.stringify turns an Error into {}, and words hidden in
  // its message would slip past the last check.
  const reports = app.device.calls.crashReporter.notify.map(([error, details]) => [`${error}`, details]);
  expect(reports).toContainEqual([expect.any(String), expect.objectContaining({ type: 'text' })]);
  const logged = app.sent.filter(({ url }) => url.includes('interactions')).map(({ body }) => body);
  expect(logged.join()).toContain('my card is …');
  // Random ids may hold the digits, too.
  expect(JSON.stringify([reports, logged])).not.toMatch(/is 4111|4111 1/);
});

it('stops waiting for a backend that has fallen silent, and takes a late answer for what it is', async () => {
  const app = await open();
  const release = holdAnswers(app, 'api/v1/chat', 40_000);
  say('my balance');
  // Brackets the moment of giving up: still waiting after 19 seconds, no longer after 21.
  await app.wait(19_000);
  expect(app.state().chat.isFenuTyping).toBe(true);
  await app.wait(2000);
  expect(app.state().chat).toMatchObject({
    isFenuTyping: false,
    messages: expect.arrayContaining([expect.objectContaining({ error: true })]),
  });

  // The answer already under way is still held until 40 seconds have passed, which falls within
  // the wait below. It must then clear the failure mark, since expectWhole leaves out marked
  // messages and would find this one missing.
  release();
  dispatch(getChatHistory.request({ direction: 'future' }));
  await app.wait(30_000);
  expectWhole(app);
});

it('keeps what is said offline, and fetches what was said meanwhile once the connection is back', async () => {
  const app = await open();
  act(app.device.goOffline);
  say('anybody?');
  await app.wait(10);
  expect(app.state().chat.messages[0]).toMatchObject({ text: 'anybody?', error: true });

  // The backend speaks while the device is offline. The test dispatches no fetch afterwards, so
  // the return of the connection alone has to bring this in.
  theirs(app).tell(() => [{ text: 'Are you there?' }]);
  act(app.device.goOnline);
  await app.wait(3000);
  expect(texts(app).slice(0, 2)).toEqual(['Are you there?', 'anybody?']);
});

it.each(['error', 'empty', 'nothing'] as const)(
  'finds what the backend had said before an answer, with %s in place of the news, and a restart',
  async failure => {
    const app = await open();
    theirs(app).tell(() => [{ text: 'Overslept?' }]);
    // With 'nothing' no fetch is made at all before the user speaks. With 'error' and 'empty' one
    // is made and brings no news.
    if (failure !== 'nothing') {
      app.backend.force('api/v1/chat', failure, { method: 'get', times: 1 });
      dispatch(getChatHistory.request({ direction: 'future' }));
      await app.wait(10);
    }
    say('my balance');
    await app.wait(5000);
    // A fetch that has failed is tried again.
    expect(texts(app).includes('Overslept?')).toBe(failure === 'error');

    // In the other two cases the missed message may stay unseen until here. The restart has to
    // find it in all three.
    app.close();
    await app.start();
    await app.wait(5000);
    expectWhole(app);
  },
);

it('keeps one copy of a message whose answer comes after its history', async () => {
  const app = await open();
  holdAnswers(app, 'api/v1/chat', 3000);
  say('my balance');
  await app.wait(1000);
  // The backend did its work before the hold began, so this history and the held answer carry the
  // same messages. Each may appear only once.
  dispatch(getChatHistory.request({ direction: 'future' }));
  await app.wait(20_000);
  expectWhole(app);
});

it.each([
  ['before the backend hears of it', 400, 'silent'],
  ['before the answer comes', 1000, undefined],
  ['while the first reply is typed', 2500, undefined],
  ['after the first reply', 3000, undefined],
] as const)('loses and doubles nothing when the app is killed %s', async (_, ms, failure) => {
  const app = await open();
  if (failure) app.backend.force('api/v1/chat', failure, { method: 'post', times: 1 });
  // Answers are held for 2 seconds and the first reply takes about 750 ms to type, so it lands at
  // about 2750 ms. Killing at 1000 comes before the answer, at 2500 during the typing and at 3000
  // after it.
  const release = holdAnswers(app, 'api/v1/chat', 2000);
  say('how much did I spend this week');
  await app.wait(ms);
  // Released before the restart, so that the new start gets its answers without the delay.
  release();
  app.close();
  await app.start();
  await app.open('ChatScreen');
  dispatch(animateQueuedMessages.request());
  await app.wait(10_000);

  // In the silent case the backend never heard the message, so it can only be marked as failed.
  // Otherwise the backend has it, and the device must end up with the whole conversation.
  if (failure) expect(app.state().chat.messages[0]).toMatchObject({ error: true });
  else expectWhole(app);
  expect(texts(app).filter(text => text === 'how much did I spend this week')).toHaveLength(1);
});

it.each([
  ['a log-out', () => logOut.request({ restartApp: false })],
  ['another user’s sign-in', () => action()(USER_CHANGED)()],
])('shows nothing of a reply that was under way at %s', async (_, leave) => {
  const app = await open();
  say('my balance');
  await app.wait(800);
  // From here every answer takes a second, but the user leaves after 100 ms. Both the reply to
  // 'bills' and the older history thus arrive when nobody may see them.
  app.backend.force('api/v1/chat', 'slow', { delayMs: 1000 });
  say('bills');
  dispatch(getChatHistory.request({ direction: 'past' }));
  await app.wait(100);
  dispatch(leave());
  await app.wait(10_000);
  expect(app.state().chat).toMatchObject({
    messages: [],
    messagesQueuedForAnimation: [],
    isFenuTyping: false,
  });
});

/** Always the same numbers for the same seed. */
function* numbers(seed: number): Generator<number, never> {
  // The state stays below 2 ** 31, so each number is at least 0 and less than 1. Seed 3 starts
  // from 23757, and its first step gives 1878796674, or about 0.8749. Of the eight happenings
  // below that picks index 6, a history request.
  for (let state = seed * 7919; ; ) {
    state = (state * 1_103_515_245 + 12_345) % 2 ** 31;
    yield state / 2 ** 31;
  }
}

it.each([3, 16, 41, 46, 89])('stays whole through whatever happens (%i)', async seed => {
  const random = numbers(seed);
  const next = () => random.next().value;
  // The number is always less than 1, so the index never reaches the length of the list. An empty
  // list would give undefined.
  const oneOf = <T>(list: readonly T[]) => list[Math.floor(next() * list.length)]!;
  const app = await open();
  const said: string[] = [];
  let isOnline = true;
  // The texts carry a running number, so no two are the same and the last check can tell each one
  // apart. push returns the new length, which is at least 1, so say always follows. Adding,
  // removing or moving an entry changes what every seed plays through.
  const happenings = [
    () => said.push(`hello ${said.length}`) && say(said.at(-1)!),
    () => said.push(`my balance ${said.length}`) && say(said.at(-1)!),
    () => theirs(app).tell(() => [{ text: 'News!' }, { text: 'More news!' }]),
    () => app.backend.force('api/v1/chat', 'slow', { times: 1, delayMs: next() * 6000 }),
    () => app.backend.force('api/v1/chat', oneOf(['error', 'empty', 'nonsense', 'silent']), { times: 1 }),
    () => {
      isOnline = !isOnline;
      act(isOnline ? app.device.goOnline : app.device.goOffline);
    },
    () => dispatch(getChatHistory.request({ direction: oneOf(['past', 'future']) })),
    () => {
      app.close();
      return app.start();
    },
  ];
  for (let i = 0; i < 25; i++) {
    // The restart is the one that takes time, and it has to be finished before the next happening.
    await oneOf(happenings)();
    await app.wait(next() * 2500);
  }

  // All faults end and the connection returns before anything is judged: the promise is that the
  // chat recovers, not that it is complete at every moment.
  app.backend.switches.length = 0;
  if (!isOnline) act(app.device.goOnline);
  await app.wait(30_000);
  dispatch(getChatHistory.request({ direction: 'future' }));
  dispatch(animateQueuedMessages.request());
  await app.wait(60_000);
  expectWhole(app);
  // This counts failed messages, too, which expectWhole leaves out: everything said is on the
  // device exactly once, newest first. The reversal changes said itself, which does no harm as its
  // last use.
  expect(texts(app).filter(text => said.includes(text!))).toEqual(said.reverse());
});
