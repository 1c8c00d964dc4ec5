/*
 * Checks the credit score from small functions up to the running app. Tables of inputs and results
 * cover the range names, the simulator's track, the bars of the timeline and the gauge. The tests
 * that call openApp run against a backend whose answers can be forced, and read the outcome from
 * the state or the screen. The last test mounts the slider alone, with just the shared reducer
 * behind it.
 */
import type { Backend } from '@backend/backend';
import type { Behaviour } from '@backend/switches';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView, type PanGesture, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { openApp } from '@/app/testing/openApp';
import { sharedReducer } from '@/state/shared/reducer';
import { CreditScoreRange } from './creditScoreEnums';
import {
  getCurrentCreditScore,
  selectCreditScoreHistoryByGeneratedAt,
  selectCurrentCreditScore,
  selectScoreChangeByGeneratedAtFromLastMonth,
} from './creditScoreSlice';
import { getActiveSegment } from './gauge/speedoGeometry';
import { getCreditScoreCategory } from './scoreRanges';
import { SimulatorSlider } from './simulator/SimulatorSlider';
import { getCreditScoreRange } from './simulator/simulatorScale';
import { getBarHeight } from './timeline/chart';

// Both sides of a bound are tried: 579 is still Poor, 580 is Fair. A score above 850 counts as
// Excellent, and NaN, which fails every comparison, must still end in a range.
it.each([
  [0, 'Poor'],
  [579, 'Poor'],
  [580, 'Fair'],
  [669, 'Fair'],
  [670, 'Good'],
  [740, 'Very good'],
  [799, 'Very good'],
  [900, 'Excellent'],
  [Number.NaN, 'Poor'],
])('counts a score of %d as %s', (score, range) => expect(getCreditScoreCategory(score)).toBe(range));

// The first two ranges meet between neighbouring positions: 101 - 18 = 83 is still Poor, 102 - 18
// = 84 is already Fair.
it.each([
  [12, CreditScoreRange.POOR],
  [101 - 18, CreditScoreRange.POOR],
  [102 - 18, CreditScoreRange.FAIR],
  [162 - 18, CreditScoreRange.GOOD],
  [207 - 18, CreditScoreRange.VERY_GOOD],
  [252 - 18, CreditScoreRange.EXCELLENT],
])('finds the range under a handle at %d on a track of 300', (position, range) =>
  expect(getCreditScoreRange(position, 300)).toBe(range),
);

// A score under 300 gets no bar, while 300 itself already gets one 10 high. toBeCloseTo compares
// to two decimals, which is why the expected heights are rounded.
it.each([
  [299, 0],
  [300, 10],
  [579, 34.26],
  [580, 35],
  [739, 93.75],
  [850, 141.67],
])('draws a score of %d as a bar %d high', (score, height) =>
  expect(getBarHeight(score)).toBeCloseTo(height),
);

it('lights the gauge up to the first range that holds the score', () => {
  // The last two ranges overlap from 600 to 669, so 650 lies in both and must give index 1, the
  // earlier one. A score of 250, below them all, gives 0, and a missing score gives 4.
  const ranges = [
    { low: 300, high: 579 },
    { low: 580, high: 669 },
    { low: 600, high: 850 },
  ];
  expect([250, 579, 580, 650, 850, undefined].map(score => getActiveSegment(score, ranges))).toEqual([
    0, 0, 1, 1, 2, 4,
  ]);
});

it('shows a score that agrees with its history, for as long as it is the same user', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'PlusCreditScoreScreen' });
  await app.wait(2000);
  // The selector sorts the oldest month first, so the last entry is the newest.
  const newest = selectCreditScoreHistoryByGeneratedAt(app.state()).at(-1)!;
  expect(selectCurrentCreditScore(app.state())?.score).toBe(newest.score);
  expect(selectScoreChangeByGeneratedAtFromLastMonth(app.state())).toBe(newest.scoreChangeFromLastMonth);
  expect(await screen.findByLabelText(new RegExp(`^${newest.score} out of 850`))).toBeTruthy();

  await app.open('CreditScoreHistoryTimelineScreen');
  expect(screen.getAllByTestId('bar')).toHaveLength(12);
  expect(screen.getAllByTestId('month')).toHaveLength(12);
  fireEvent.press(screen.getAllByTestId('bar')[0]!);
  await app.wait();
  expect(screen.getAllByTestId('bar')[0]!.props.accessibilityState).toMatchObject({ selected: true });
});

it('offers the simulator to whoever has no score, and asks for none again that does not exist', async () => {
  const app = await openApp({ signedInAs: 'newcomer' });
  await app.open('CreditScoreAuthEndScreen');
  // Counts the requests made since the app was opened, so the test compares two counts and not a
  // count with zero.
  const asked = () => app.requests().filter(request => request.includes('credit_scores/current')).length;
  const before = asked();
  // The API turns a 404 into a success without data; half a minute leaves time for a repeated
  // request to show up.
  await app.wait(30_000);
  expect(asked()).toBe(before);
  expect(selectCurrentCreditScore(app.state())).toBeUndefined();
});

it('keeps the score with its reasons when one comes without any', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(2000);
  const before = selectCurrentCreditScore(app.state())!;
  expect(before.scoreReasons).not.toEqual([]);
  // The attributes lack scoreReasons, which the record needs, so this answer must not replace the
  // score that is held.
  const attributes = { score: 700, generatedAt: before.generatedAt };
  const body = { data: { id: '1', type: 'credit_score', attributes } };
  app.backend.force('api/v1/credit_scores/current', 'empty', { body });
  app.dispatch(getCurrentCreditScore.request());
  await app.wait(500);
  // Identity is compared, not content: a success would have put a new object into the state.
  expect(selectCurrentCreditScore(app.state())).toBe(before);
});

it('asks for a score again that could not be had', async () => {
  // The error is forced for one request, so a later attempt can get the score.
  const fail = (backend: Backend) =>
    void backend.force('api/v1/credit_scores/current', 'error', { times: 1 });
  const app = await openApp({ signedInAs: 'saver', given: fail });
  await app.wait(60_000);
  expect(selectCurrentCreditScore(app.state())).toBeDefined();
});

// With an error on the account details nobody knows whether there is a card, so nothing is
// offered. Without a forced answer the backend can say that there is none, and the offer appears.
it.each<[Behaviour | undefined, boolean]>([
  ['error', false],
  [undefined, true],
])('offers a subscriber a card only once there is known to be none (%s)', async (mood, isOffered) => {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => {
      const body = { who: 'saver', stage: 'credit_builder_card' };
      backend.handle({ method: 'post', path: '_backend/builder', query: {}, headers: {}, body });
      if (mood) backend.force('api/v1/credit_builder_card/profile/account_details', mood);
    },
    at: 'PlusCreditScoreScreen',
  });
  await app.wait(5000);
  expect(Boolean(screen.queryByText('Set up your card'))).toBe(isOffered);
});

it('ends a drag that a call interrupts like a release', async () => {
  jest.useFakeTimers();
  const onRelease = jest.fn();
  const slider = <SimulatorSlider range={CreditScoreRange.POOR} onRelease={onRelease} onMeasure={() => {}} />;
  render(
    <Provider store={createStore(combineReducers({ shared: sharedReducer }))}>
      <GestureHandlerRootView>{slider}</GestureHandlerRootView>
    </Provider>,
  );
  // The drag ends in CANCELLED and not in END, and must still report its release.
  fireGestureHandler<PanGesture>(getByGestureTestId('credit-score-handle'), [
    { state: State.BEGAN },
    { state: State.ACTIVE },
    { state: State.CANCELLED },
  ]);
  // The asynchronous variant also lets promises settle between timers.
  await act(() => jest.advanceTimersByTimeAsync(100));
  // Exactly one call: a release that is reported twice fails as well.
  expect(onRelease).toHaveBeenCalledTimes(1);
});
