/*
 * Plays a game of two cards with simulated gestures and presses, on a fake clock. The small parent
 * counts the ratings as a real caller must, so the stack moves on between steps. Covered are the
 * exact thresholds, a cancelled drag, the lock during a flight and the summary at the end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { sharedReducer } from '@/state/shared/reducer';
import { ZorbinStack } from './ZorbinStack';

const rate = jest.fn();
const finish = jest.fn();

/** The last item lies on top. */
function Game() {
  const [count, setCount] = useState(0);
  return (
    <ZorbinStack
      uuid="game"
      data={[{ description: 'Rent' }, { description: 'Coffee' }]}
      currentIndex={count}
      leftThreshold={-25}
      rightThreshold={25}
      onThresholdRelease={rating => {
        rate(rating);
        // Without this the rated card would stay the active one and the summary would not be
        // reached.
        setCount(count + 1);
      }}
      onSummaryPress={finish}
    />
  );
}

beforeEach(() => {
  // Comes before rendering, so that the timers of the intro run on the fake clock too.
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(
    <Provider store={createStore(combineReducers({ shared: sharedReducer }))}>
      <GestureHandlerRootView>
        <Game />
      </GestureHandlerRootView>
    </Provider>,
  );
});

const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
function swipe(distance: number, end: State = State.END) {
  // The stack reckons from `absoluteX`: starting at 200, a swipe of -25 ends at 175.
  const way = { absoluteX: 200 + distance, translationX: distance };
  act(() =>
    fireGestureHandler(getByGestureTestId('zorbin_stack'), [
      { state: State.BEGAN, absoluteX: 200, translationX: 0 },
      { state: State.ACTIVE, absoluteX: 200, translationX: 0 },
      { state: State.ACTIVE, ...way },
      { state: end, ...way },
    ]),
  );
}
/**
 * Both drawn cards have buttons with the same labels. The active card is drawn last, so the last
 * match is its own.
 */
const touch = (label: string) =>
  fireEvent(screen.getAllByLabelText(label, { includeHiddenElements: true }).at(-1)!, 'pressIn');

// 24 points fall just short and 25 are just enough, on either side.
it.each([
  [24, []],
  [25, ['positive']],
  [-24, []],
  [-25, ['negative']],
])('takes a swipe of %i points for %p', (distance, ratings) => {
  swipe(distance);
  wait(1000);
  expect(rate.mock.calls.flat()).toEqual(ratings);
});

it('takes the stamp off a card that the system takes from the finger', () => {
  // 100 points are well past the threshold, so the card is stamped before the cancelling; the
  // distance alone would have rated it.
  swipe(100, State.CANCELLED);
  wait(1000);
  expect(rate).not.toHaveBeenCalled();
  expect(screen.queryByText('Worth it')).toBeNull();
});

it('takes nothing else while a card flies, and ends when all have gone', () => {
  touch('Unavoidable');
  wait(100);
  // The swipe and the next press come during the flight that the first press began, so only the
  // neutral rating may be reported.
  swipe(-100);
  touch('Worth it');
  wait(1000);
  expect(rate.mock.calls).toEqual([['neutral']]);
  // Rates the second and last card, which makes the summary active and its button usable.
  touch('Worth it');
  wait(1000);
  expect(rate.mock.calls).toEqual([['neutral'], ['positive']]);
  fireEvent.press(screen.getByText("You're done for today"));
  expect(finish).toHaveBeenCalledTimes(1);
});
