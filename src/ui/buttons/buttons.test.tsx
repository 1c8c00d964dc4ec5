/*
 * Checks the buttons as a user meets them: presses while busy, colours when disabled, and the
 * event sent to the session recorder. Each test renders through `draw`, which supplies the store
 * and the route. The route's name, ChatScreen, comes back at the front of the component names that
 * the last test expects.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { buildConfig } from '@/config/buildConfig';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { sharedReducer } from '@/state/shared/reducer';
import { rebrandColors } from '@/ui/tokens/colors';
import { Button, SecondaryButton } from './Button';

/**
 * Makes a new store on each call, so no state passes from one test to the next.
 */
const draw = (element: ReactElement) =>
  render(
    <Provider store={createStore(combineReducers({ shared: sharedReducer }))}>
      <NavigationRouteContext.Provider value={{ key: 'chat-1', name: 'ChatScreen' }}>
        {element}
      </NavigationRouteContext.Provider>
    </Provider>,
  );

it('takes no press while it is busy, though it is no disabled button', () => {
  const onPress = jest.fn();
  draw(<Button label="Pay" onPress={onPress} isLoading />);
  fireEvent.press(screen.getByText('Pay'));
  expect(onPress).not.toHaveBeenCalled();
  // Busy and disabled are told apart: the press is dropped, yet assistive tools still hear of an
  // enabled button.
  expect(screen.getByRole('button')).toBeEnabled();
  expect(screen.getByRole('button')).toBeBusy();
});

it('greys its fill when disabled, or the label where there is no fill', () => {
  const grey = rebrandColors.blackTint3;
  draw(
    <>
      <Button testID="filled" label="A" onPress={jest.fn()} disabled />
      <Button testID="own" label="B" onPress={jest.fn()} disabled style={{ backgroundColor: 'pink' }} />
      <SecondaryButton testID="bare" label="C" onPress={jest.fn()} disabled />
    </>,
  );
  expect(screen.getByTestId('filled')).toHaveStyle({ backgroundColor: grey });
  // A fill from the caller beats the grey, so the caller's style has to be laid after the disabled
  // one.
  expect(screen.getByTestId('own')).toHaveStyle({ backgroundColor: 'pink' });
  expect(screen.getByTestId('bare')).toHaveStyle({ backgroundColor: 'transparent' });
  expect(screen.getByText('C')).toHaveStyle({ color: grey });
});

// Spaces turn into underscores, while digits and signs drop out: "Pay £20 now" loses "£20" but
// keeps both spaces, hence the double underscore. A label with nothing left still leaves the
// underscore after the route's name; no label leaves the name alone.
it.each([
  ['Let’s go!', 'ChatScreen_Lets_go'],
  ['Pay £20 now', 'ChatScreen_Pay__now'],
  ['£20', 'ChatScreen_'],
  [undefined, 'ChatScreen'],
])('marks a press on "%s" in the recording', (label, component) => {
  jest.replaceProperty(buildConfig, 'SMART_LOOK_KEY', 'key');
  const trackEvent = jest.spyOn(sessionRecorder, 'trackEvent');
  draw(<Button label={label} onPress={jest.fn()} trackEvent />);
  // Found by role, since the last case has no label to look for.
  fireEvent.press(screen.getByRole('button'));
  expect(trackEvent).toHaveBeenCalledWith('standard_button_press', { component });
});
