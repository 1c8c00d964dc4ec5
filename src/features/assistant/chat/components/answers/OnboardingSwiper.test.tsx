/*
 * Plays swipes of different lengths on a rendered question and checks which answers reach the
 * store. A real store with a spied dispatch stands behind the component, and fake timers carry it
 * past the card's flight.
 */
import { act, render } from '@testing-library/react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { sharedReducer } from '@/state/shared/reducer';
import type { ChatMessageRecord } from '../../chatMessage';
import { reducer } from '../../state/reducer';
import { OnboardingSwiper } from './OnboardingSwiper';

const message = { uuid: 'tip', text: 'Do you tip? 💸', quickReplies: [] } as unknown as ChatMessageRecord;

// The threshold itself is no answer: 25 points send nothing, 26 send one, and the sign picks the
// thumb.
it.each([
  [25, []],
  [26, ['👍']],
  [-26, ['👎']],
])('takes a swipe of %i points for %p', (distance, answers) => {
  jest.useFakeTimers();
  const store = createStore(combineReducers({ shared: sharedReducer, chat: reducer }));
  // Spied on before rendering, so that the component picks up the spy as its dispatch.
  const dispatch = jest.spyOn(store, 'dispatch');
  render(
    <Provider store={store}>
      <GestureHandlerRootView>
        <OnboardingSwiper message={message} isFirstSwiperMessage={false} />
      </GestureHandlerRootView>
    </Provider>,
  );

  // Platforms recognise a drag after some way, and count its translation from there.
  const recognised = 6 * Math.sign(distance);
  // For 26 points the finger ends at 226 but the translation says 20, which is below the
  // threshold. The case passes because the component adds the 6 points back.
  const end = { absoluteX: 200 + distance, translationX: distance - recognised };
  act(() =>
    fireGestureHandler(getByGestureTestId('onboarding_swiper'), [
      { state: State.BEGAN, absoluteX: 200, translationX: 0 },
      { state: State.ACTIVE, absoluteX: 200 + recognised, translationX: 0 },
      { state: State.ACTIVE, ...end },
      { state: State.END, ...end },
    ]),
  );
  // The answer is dispatched from a timer, after the card has flown off.
  act(() => void jest.advanceTimersByTime(1000));
  expect(dispatch.mock.calls.map(([{ payload }]: any) => payload.text)).toEqual(answers);
});
