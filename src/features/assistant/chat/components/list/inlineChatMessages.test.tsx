/*
 * Mounts the inline conversation over a store built from the shared and chat reducers, then
 * dispatches a message and checks that its text reaches the screen. Fake timers are moved on by
 * hand before and after the dispatch.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import { sharedReducer } from '@/state/shared/reducer';
import { generateMessage } from '../../chatMessage';
import { addMessages } from '../../state/actions';
import { reducer } from '../../state/reducer';
import { InlineChatMessages } from './InlineChatMessages';

it('shows what comes into an empty conversation', () => {
  jest.useFakeTimers();
  const store = legacy_createStore(combineReducers({ shared: sharedReducer, chat: reducer }) as never);
  render(
    <Provider store={store}>
      <NavigationContainer>
        <InlineChatMessages />
      </NavigationContainer>
    </Provider>,
  );
  // Timers fire inside `act`, so what they change is rendered before the next line runs.
  const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  wait(2000);
  act(() => void store.dispatch(addMessages([generateMessage({ user: 'FENU', text: 'Hello!' })])));
  wait(1000);
  expect(screen.getByText('Hello!')).toBeOnTheScreen();
});
