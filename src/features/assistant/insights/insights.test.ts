/*
 * Runs the insights through the whole app against a simulated backend: open signs in, fetches the
 * insights and waits, and then a test presses one, makes a request fail or lets new messages
 * arrive. Results are read from the screen, the state and the list of requests. Time passes only
 * as far as a test waits, so the length and place of the waits are part of what is checked.
 */
import { conversation } from '@backend/assistant/chat/conversation';
import { people } from '@backend/people';
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { getChatHistory, onInsightPress } from '@/features/assistant/chat/state/actions';
import { selectToasts } from '@/notices/toasts';
import { logOut } from '@/state/shared/actions';
import { selectInsights } from './insightSelectors';
import { getInsights } from './insightsSlice';

/**
 * The options are spread last, so a test may replace the user or the page.
 */
async function open(options: Parameters<typeof openApp>[0] = {}) {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen', ...options });
  app.dispatch(getInsights.request());
  await app.wait(5000);
  return app;
}
/**
 * An unknown id gives undefined in spite of the assertion, so a misspelt one shows up only where
 * the result is used.
 */
const find = (app: TestApp, id: string) => selectInsights(app.state()).find(each => each.id === id)!;
/**
 * Dispatches the press itself, so the tile needn't be on the screen.
 */
const press = (app: TestApp, id: string) => app.dispatch(onInsightPress(find(app, id)));

it.each([
  ['behind', -1],
  ['ahead', 1],
])(
  'plays a flow in the conversation while the clock is an hour %s, and misses nothing that follows',
  async (_, hours) => {
    const app = await open();
    const now = Date.now();
    // Moves the date only; timers already waiting keep the time they have left.
    jest.setSystemTime(now + hours * 3_600_000);
    press(app, 'spendiest_days');
    await app.wait(6000);
    expect(screen.getByText(/three of them cost you more/)).toBeTruthy();

    // The clock is put back to a minute after the start, and a message heard now must still
    // arrive, although the flow was played at an hour's distance.
    jest.setSystemTime(now + 60_000);
    conversation(app.backend, people(app.backend).find('saver')!.id).hear({ text: 'my balance' });
    app.dispatch(getChatHistory.request({ direction: 'either' }));
    await app.wait(5000);
    expect(app.state().chat.messages.map(({ text }) => text)).toContain('my balance');
  },
);

it('keeps what it has when an answer comes without a half of it', async () => {
  const app = await open();
  const before = app.state().insights;
  expect(before.feedbackSurvey).toBeDefined();
  // This answer has an empty list and no survey. Taking it over would wipe out both the insights
  // and the survey link.
  app.backend.force('api/v2/smart_insights', 'empty', { body: { data: [] } });
  app.dispatch(getInsights.request());
  await app.wait(500);
  // toBe compares identity: the slice must be the very same object, not merely an equal one.
  expect(app.state().insights).toBe(before);
});

it('marks once where the new messages begin, though a flow is played among them', async () => {
  const app = await open();
  const talk = conversation(app.backend, people(app.backend).find('saver')!.id);
  const hearMore = async () => {
    talk.hear({ text: 'my balance' });
    app.dispatch(getChatHistory.request({ direction: 'either' }));
    await app.wait(6000);
  };
  // New messages come both before and after the flow, so a second marker would have its chance to
  // appear.
  await hearMore();
  press(app, 'spendiest_days');
  await app.wait(6000);
  await hearMore();
  expect(screen.getAllByText('New Messages')).toHaveLength(1);
});

it('asks once what somebody thinks of a flow over the screen, however they leave it', async () => {
  const app = await open({
    given: backend =>
      backend.keep('configuration', () => ({ app_feature_flags: { rich_chat_modal: 'true' } })),
  });
  press(app, 'budget');
  await app.wait(1000);
  expect(app.route()?.name).toBe('RichChatModal');
  // Looked up once and pressed twice, so the second press reaches the same button even though the
  // modal is already closing.
  const close = screen.getByLabelText('Close');
  fireEvent.press(close);
  fireEvent.press(close);
  await app.wait(2000);
  expect(app.route()?.name).toBe('ChatScreen');
  expect(app.requests().filter(each => each === 'post api/v1/chat_flow/start')).toHaveLength(1);
});

it('takes a double tap for one press, whichever tile has moved under the finger', async () => {
  const app = await open();
  conversation(app.backend, people(app.backend).find('saver')!.id).hear({ text: 'my insights' });
  app.dispatch(getChatHistory.request({ direction: 'either' }));
  await app.wait(9000);
  const pressed = () => app.requests().filter(each => each === 'post api/v1/smart_insight_triggers').length;
  // Two different tiles with no wait between them: the second press has to be dropped although it
  // falls on another insight. After 700 ms the same tile is accepted.
  fireEvent.press(screen.getByText('ditch?'));
  fireEvent.press(screen.getByText('roast'));
  await app.wait(700);
  expect(pressed()).toBe(1);
  fireEvent.press(screen.getByText('roast'));
  await app.wait(700);
  expect(pressed()).toBe(2);
});

it('says so when the conversation behind a tile does not begin', async () => {
  const app = await open();
  app.backend.force('api/v1/chat_flow/start', 'error');
  // Built by hand with just the fields the press needs, instead of being looked up among the
  // fetched insights.
  app.dispatch(onInsightPress({ id: 'quiz', insightTypeKey: 'flow_root_id', insightTypeData: { value: 1 } }));
  await app.wait(1500);
  expect(selectToasts(app.state())).toHaveLength(1);
});

it('uncovers a tile whose flow cannot be had, and says so', async () => {
  const app = await open();
  app.backend.force('api/v1/rich_chat/flows', 'error');
  press(app, 'budget');
  await app.wait(1500);
  // The failure takes the loading state off again, yet the insight still counts as triggered
  // today.
  expect(find(app, 'budget')).toMatchObject({ isLoading: false, triggeredToday: true });
  expect(selectToasts(app.state())).toHaveLength(1);
});

it('shows nobody the findings of whoever was there before', async () => {
  const app = await open();
  app.dispatch(logOut.request());
  await app.wait(5000);
  // Checked in the state, since after logging out the tiles could be gone from the screen while
  // the data remained.
  expect(selectInsights(app.state())).toEqual([]);
});
