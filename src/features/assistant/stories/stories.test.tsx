/*
 * Tests the player and its state through the opened app, with pages from the route's params or
 * stories from the backend. The helpers build pages, fire a picture's load event, tap, and read
 * from the dispatched actions what was seen. A picture's time starts only with its load event, so
 * a test that wants a page to run must fire it first and then let time pass with app.wait.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { navigationRef } from '@/navigation/navigationRefs';
import { takeFaults } from '@/state/testing/faults';
import { transformRawFenuStories } from './storiesApi';
import { getFenuStories, selectHasUnseenStories, setStoryAsSeen } from './storiesSlice';

const stack = () => navigationRef.current!.getRootState()!.routes.map(({ name }) => name);
const page = (id: string, extra = {}) => ({
  id,
  photoUrl: `https://fenu.test/${id}.png`,
  seen: false,
  ...extra,
});
/**
 * Reads the actions, not the state, so the order counts and a page marked twice would appear
 * twice.
 */
const seen = (app: TestApp) =>
  app.actions.filter(({ type }) => type === setStoryAsSeen.type).map(({ payload }) => payload.id);
const loaded = () => ({ nativeEvent: {} });
const picture = () => screen.getByTestId('story_picture');
const load = async (app: TestApp) => {
  fireEvent(picture(), 'load', loaded());
  await app.wait();
};
const tap = (name: 'Back' | 'Next') => fireEvent.press(screen.getByLabelText(name));

/**
 * Opens the player over a settings screen, so that leaving it has somewhere to lead.
 */
const play = async (fenuStories: object[], params = {}) => {
  const app = await openApp({ signedInAs: 'saver', at: 'ProfileSettingsModal' });
  await app.open('FenuStories', { fenuStories, ...params });
  return app;
};

it('tells each page for its time, and leaves a second after the last', async () => {
  const app = await play([page('one', { seen: true }), page('two'), page('three')]);
  // Page one was seen before, so the player begins with two.
  expect(picture().props.source).toMatchObject([{ uri: 'https://fenu.test/two.png' }]);

  // Nothing runs before it is there, and a second report replaces the first.
  await app.wait(20_000);
  expect(seen(app)).toEqual([]);
  await load(app);
  await app.wait(3000);
  await load(app);
  // The second load came at 3000 ms and began the 5000 anew: 4900 later the page still runs, and
  // 200 more take it past its end.
  await app.wait(4900);
  expect(seen(app)).toEqual([]);
  await app.wait(200);
  expect(seen(app)).toEqual(['two']);

  await load(app);
  // The last page is marked at 5000 ms, but the player stays for a pause: still open at 5100, gone
  // at 6100.
  await app.wait(5100);
  expect(seen(app)).toEqual(['two', 'three']);
  expect(app.route()?.name).toBe('FenuStories');
  await app.wait(1000);
  expect(app.route()?.name).toBe('ProfileSettingsModal');
});

// The last column says how often onCloseOverride is called. Going back from the first page leaves
// without it, hence 0.
it.each([
  ['the last page is tapped away twice', [page('one')], ['Next', 'Next'], 1],
  ['the first page is left to the left twice', [page('one'), page('two')], ['Back', 'Back'], 0],
  ['the end and the way back come together', [page('one')], ['Next', 'Back'], 1],
] as const)('closes once when %s', async (_, pages, taps, overrides) => {
  const app = await play([...pages]);
  const before = stack();
  // Both taps fall into one act, so the second comes before the player is drawn again and meets
  // the callbacks of the old drawing.
  act(() => taps.forEach(tap));
  await app.wait(2000);
  // Just one route is gone, though two taps asked for it.
  expect(stack()).toEqual(before.slice(0, -1));

  const onCloseOverride = jest.fn();
  await app.open('FenuStories', { fenuStories: pages, onCloseOverride });
  act(() => taps.forEach(tap));
  await app.wait(2000);
  expect(onCloseOverride).toHaveBeenCalledTimes(overrides);
});

it('hears only the page that is on the screen', async () => {
  const app = await play([page('one'), page('two'), page('three')]);
  // Taken before the tap, so it belongs to the showing of page one. Its late report no longer
  // matches the current id and must start no timer.
  const { onLoad } = picture().props;
  tap('Next');
  await app.wait();
  act(() => onLoad(loaded()));
  // Twice a picture's 5000 ms: had the late report started a timer, page two would be marked as
  // well. Page one is there because of the tap.
  await app.wait(10_000);
  expect(seen(app)).toEqual(['one']);
});

it('rests behind another page, and begins its page anew in front', async () => {
  const app = await play([page('one'), page('two')]);
  await load(app);
  await app.wait(4000);
  await app.open('NotificationsCenterScreen');
  await app.wait(20_000);
  expect(seen(app)).toEqual([]);
  expect(app.route()?.name).toBe('NotificationsCenterScreen');

  act(() => navigationRef.current!.goBack());
  await app.wait(500);
  await load(app);
  // The 4000 ms from before the interruption don't count: after 4000 more the page still runs, and
  // at 5500 it has ended.
  await app.wait(4000);
  expect(seen(app)).toEqual([]);
  await app.wait(1500);
  expect(seen(app)).toEqual(['one']);
});

it('says what the page offers to say', async () => {
  const app = await play([page('one', { ctaText: 'Tell me more', command: 'Credit score', postback: 'X' })]);
  // The offer comes only once the page is ready, which takes the load event.
  expect(screen.queryByText('Tell me more')).toBeNull();
  await load(app);
  await app.press('Tell me more');
  await app.wait(500);
  expect(app.route()?.name).toBe('ChatScreen');
  const sent = app.actions.find(({ type }) => type === 'CHAT_SEND_MESSAGE_REQUEST');
  expect(sent?.payload).toMatchObject({ text: 'Credit score', postback: 'X' });
});

it('waits for the first stories when a link opens it, and leaves where there are none', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(getFenuStories.success([]));
  await app.open('FenuStories');
  await app.wait(1000);
  expect(stack()).not.toContain('FenuStories');

  app.close();
  // The delay stays under the 5000 ms that the player waits for stories, so it goes on to show
  // them instead of leaving.
  app.backend.force('api/v1/fenu_stories', 'slow', { delayMs: 4000 });
  await app.start();
  await app.open('FenuStories');
  expect(screen.queryByLabelText('Next')).toBeNull();
  await app.wait(4000);
  expect(screen.getByLabelText('Next')).toBeTruthy();
});

it('remembers what was seen, also when the stories fail to come', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const { stories } = app.state().fenuStories;
  expect(selectHasUnseenStories(app.state())).toBe(true);
  for (const story of stories) app.dispatch(setStoryAsSeen(story));
  app.backend.force('api/v1/fenu_stories', 'error');
  app.dispatch(getFenuStories.request());
  await app.wait(1000);
  // The failed fetch empties the list but leaves the seen ids alone.
  expect(app.state().fenuStories.stories).toEqual([]);

  // Without the forced error the stories come again after the restart, and the persisted ids mark
  // them as seen.
  app.backend.switches.length = 0;
  app.close();
  await app.start();
  expect(app.state().fenuStories.stories).toHaveLength(stories.length);
  expect(selectHasUnseenStories(app.state())).toBe(false);
});

it('leaves out a story that shows nothing', () => {
  const story = (id: string, attributes: object) => ({ id, type: 'fenu-story', attributes });
  const read = transformRawFenuStories({
    data: [story('1', {}), story('2', { 'photo-url': 'x.png', 'cta-text': null })],
  });
  // Story 1 has no picture, video or animation: it is reported as one fault and dropped, and story
  // 2 still gets through.
  expect(takeFaults()).toHaveLength(1);
  expect(read).toMatchObject([{ id: '2', photoUrl: 'x.png', ctaText: '', command: '', seen: false }]);
});
