/*
 * Checks a page's ways out, its error handling and when its title shows, with a real stack
 * navigator and a store that holds only the shared state. Each test draws a page through `open`,
 * presses what a user would press, then compares the current route, the logged interactions or the
 * text on the screen. The spy on `logInteraction` is shared by the tests and set up anew before
 * each.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { interactionsApi } from '@/analytics/interactionsApi';
import { sharedReducer } from '@/state/shared/reducer';
import { ScreenTemplate, type ScreenTemplateProps } from './ScreenTemplate';

const Stack = createStackNavigator<Record<string, undefined>>();

/** Opens three screens on top of each other; the last is the page. */
function open(page: ScreenTemplateProps) {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  // With two screens below the page, going back one (Second) and closing to the first (First) end
  // on different routes, so a test can tell them apart.
  const state = { index: 2, routes: [{ name: 'First' }, { name: 'Second' }, { name: 'Page' }] };
  render(
    <Provider store={createStore(combineReducers({ shared: sharedReducer }))}>
      <NavigationContainer ref={navigation} initialState={state}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="First">{() => null}</Stack.Screen>
          <Stack.Screen name="Second">{() => null}</Stack.Screen>
          <Stack.Screen name="Page">{() => <ScreenTemplate {...page} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // A function, so that the name is read after the presses and not when the page opens.
  return { route: () => navigation.getCurrentRoute()?.name };
}

let logged: jest.SpyInstance;
beforeEach(() => {
  // Spying on a method that is already spied on returns the same spy, so its earlier calls are
  // cleared to keep the counts per test. The resolved value replaces the real call.
  logged = jest
    .spyOn(interactionsApi, 'logInteraction')
    .mockClear()
    .mockResolvedValue({} as never);
});

it('goes back one screen, however often it is tapped', () => {
  const { route } = open({ hasBackButton: true, backButtonTestID: 'back' });
  // The handler is taken once and called twice within one `act`, as when a second tap lands before
  // the page is drawn again. Without a guard, two steps back would end on First.
  const { onPress, onClick } = screen.getByLabelText('Back').props;
  const tap = onPress ?? onClick;
  act(() => {
    tap({});
    tap({});
  });
  expect(route()).toBe('Second');
  expect(logged).toHaveBeenCalledTimes(1);
  expect(logged).toHaveBeenCalledWith('page_back_pressed', { testID: 'back' });
});

it('closes down to the first screen of the stack', () => {
  const { route } = open({ hasCloseButton: true });
  fireEvent.press(screen.getByLabelText('Close'));
  expect(route()).toBe('First');
});

it('does what it is told instead', () => {
  const onBack = jest.fn();
  const { route } = open({ hasBackButton: true, onBack });
  fireEvent.press(screen.getByLabelText('Back'));
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(route()).toBe('Page');
  // Nothing is logged when `onBack` takes over, unlike in the test of the default way back.
  expect(logged).not.toHaveBeenCalled();
});

it('keeps its buttons where a condition leaves nothing to take their place', () => {
  // A condition such as `isOpen && <Button />` yields `false`, which has to count as not given.
  open({ hasBackButton: true, hasCloseButton: true, Left: false, Right: false });
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  expect(screen.getByLabelText('Close')).toBeOnTheScreen();
});

/**
 * Lives outside the component, so that a test can mend the content between two draws.
 */
const bills = { areBroken: false };
function Bills() {
  if (bills.areBroken) throw new TypeError('No bills');
  return <Text>Your bills</Text>;
}

it('keeps the way out when the content fails, and draws it again on request', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  bills.areBroken = true;
  const { route } = open({ hasCloseButton: true, children: <Bills /> });

  expect(logged).toHaveBeenCalledWith(
    'error_boundary',
    expect.objectContaining({ error: 'No bills', name: 'TypeError' }),
  );
  fireEvent.press(screen.getByText('Retry'));
  // The retry drew the content while it was still broken, so the second failure is logged too.
  expect(logged).toHaveBeenCalledTimes(2);

  bills.areBroken = false;
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByText('Your bills')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(route()).toBe('First');
});

// A title component alone doesn't bring up the header; a button beside it does.
it.each<[string, boolean, ScreenTemplateProps]>([
  ['nothing', false, {}],
  ['only a title component', false, { TitleComponent: <Text>Title</Text> }],
  ['a title component beside a button', true, { TitleComponent: <Text>Title</Text>, hasBackButton: true }],
])('given %s, shows a title: %s', (_, hasTitle, page) => {
  open(page);
  expect(Boolean(screen.queryByText('Title'))).toBe(hasTitle);
});
