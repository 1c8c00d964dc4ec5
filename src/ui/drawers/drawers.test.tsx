/*
 * Checks that drawers act and close once, and that stages keep their state. The clock is faked, so
 * animations and delays move on only when a test calls `wait`. Drawers that are routes run in a
 * real stack navigator, with the navigation actions bound by hand, while `DrawerWrapper` is drawn
 * without one and gets its drags and keyboard events from the tests.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, Text, TextInput, View } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { navigationIsReadyRef, navigationRef } from '@/navigation/navigationRefs';
import { navigatorPush, navigatorRemove } from '@/navigation/navigationService';
import { sharedReducer } from '@/state/shared/reducer';
import { bindNavigationActions } from '@/ui/navigationActions';
import { TestIds } from '@/utils/testIds';
import { BottomDrawer } from './BottomDrawer';
import { ConfirmDrawer } from './ConfirmDrawer';
import { DrawerWrapper, type DrawerWrapperRef } from './DrawerWrapper';
import { StageSwitcher } from './StageSwitcher';

// Jest lifts this above the imports, so `ConfirmDrawer` already gets the mock when it loads.
jest.mock('@/analytics/analyticsLogging', () => ({ logEventDeprecated: jest.fn() }));

/**
 * Timers fire inside `act`, so the state they change is rendered before the next line of the test.
 */
const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
const draw = (element: React.ReactElement) =>
  render(
    <Provider store={createStore(combineReducers({ shared: sharedReducer }))}>
      <GestureHandlerRootView>{element}</GestureHandlerRootView>
    </Provider>,
  );

/**
 * Shared through `Bottom`, and `beforeEach` doesn't clear it: another test that counts its calls
 * must clear it first.
 */
const onClose = jest.fn();
const closeIconButton = { fontColor: 'black', backgroundColor: 'white' };
const Bottom = () => <BottomDrawer onClose={onClose} closeIconButton={closeIconButton} />;
const Page = () => <Text>Page</Text>;

const Done = () => <Text>Done</Text>;
/**
 * Keeps its text in its own state, which an unmount would lose.
 */
const Name = () => {
  const [name, setName] = useState('');
  return <TextInput accessibilityLabel="Name" value={name} onChangeText={setName} />;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(logEventDeprecated).mockClear();
});

describe('a drawer that is a route', () => {
  const Stack = createStackNavigator<Record<string, any>>();
  const routes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

  const openOver = (drawer: 'Confirm' | 'Bottom', params?: object) => {
    // Two pages lie beneath the drawer, so a removal too many shows up as a missing `Goal`.
    const state = { routes: [{ name: 'Page' }, { name: 'Goal' }, { name: drawer, params }] };
    draw(
      <NavigationContainer ref={navigationRef as never} initialState={state}>
        <Stack.Navigator screenOptions={{ presentation: 'transparentModal' }}>
          <Stack.Screen name="Page" component={Page} />
          <Stack.Screen name="Goal" component={Page} />
          <Stack.Screen name="Confirm" component={ConfirmDrawer as never} />
          <Stack.Screen name="Bottom" component={Bottom} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    navigationIsReadyRef.current = true;
    const unused = () => {};
    // `useFinishDrawer` calls only `popRoute`, so that one gets the real removal and the others do
    // nothing.
    bindNavigationActions({ goBack: unused, pop: unused, popToTop: unused, popRoute: navigatorRemove });
    wait(1000);
  };

  it('deletes once on a double tap, and leaves open what the deletion opened', () => {
    const onConfirm = jest.fn(() => navigatorPush('Page' as never));
    openOver('Confirm', { onConfirm });

    const button = screen.getByText('Delete');
    // All three presses come within one `act`, before the drawer can leave the screen, so only the
    // flag in `useFinishDrawer` can stop the last two.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
      fireEvent.press(screen.getByText('Cancel'));
    });
    wait(1000);

    expect(onConfirm).toHaveBeenCalledTimes(1);
    // The deletion pushes a page while the drawer is still there: Page, Goal, Confirm, Page.
    // Taking away the top route would close the new page, so the drawer has to go by its key.
    expect(routes()).toEqual(['Page', 'Goal', 'Page']);
    expect(jest.mocked(logEventDeprecated).mock.calls).toEqual([
      ['confirm_drawer_confirm', expect.anything()],
    ]);
  });

  it('goes away also when what it was asked to do fails', () => {
    openOver('Confirm', {
      onConfirm: () => {
        throw new Error('Gone already');
      },
    });
    // The error still reaches the caller of the press, because `finally` removes the route without
    // catching anything.
    expect(() => fireEvent.press(screen.getByText('Delete'))).toThrow('Gone already');
    wait(1000);
    expect(routes()).toEqual(['Page', 'Goal']);
  });

  it('takes only itself away when it is closed twice', () => {
    openOver('Bottom');
    const close = screen.getByTestId(TestIds.ACTION_BUTTON);
    fireEvent.press(close);
    fireEvent.press(close);
    wait(1000);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(routes()).toEqual(['Page', 'Goal']);
  });
});

describe('DrawerWrapper', () => {
  /** Platforms recognise a drag after some way, and count its translation from there. */
  const drag = (distance: number) => {
    // 11 is just beyond the 10 points after which `usePull` recognises a drag. Shorter drags count
    // as recognised at their end.
    const recognised = Math.sign(distance) * Math.min(Math.abs(distance), 11);
    const end = { absoluteY: 500 + distance, translationY: distance - recognised };
    act(() =>
      fireGestureHandler(getByGestureTestId('drawer_grip'), [
        { state: State.BEGAN, absoluteY: 500, translationY: 0 },
        { state: State.ACTIVE, absoluteY: 500 + recognised, translationY: 0 },
        { state: State.ACTIVE, ...end },
        { state: State.END, ...end },
      ]),
    );
  };

  // The limit is a tenth of the height, 30 points, and must be exceeded. A drag of 31 is
  // recognised at 11 and ends with a translation of 20; `usePull` adds the 11 back and closes. A
  // drag of 30 gives exactly 30 and springs back, and an upward one never moves the sheet.
  it.each([
    [-80, 0],
    [30, 0],
    [31, 1],
  ])('300 points high and pulled by %d, closes %d times', (distance, closings) => {
    const onClose = jest.fn();
    draw(<DrawerWrapper maxHeight={300} onClose={onClose} />);
    wait(1000);
    drag(distance);
    wait(1000);
    expect(onClose).toHaveBeenCalledTimes(closings);
  });

  it('leaves by itself, whatever a finger does to it by then', () => {
    const onClose = jest.fn();
    const drawer: { current: DrawerWrapperRef | null } = { current: null };
    draw(<DrawerWrapper ref={drawer} maxHeight={300} onClose={onClose} />);
    wait(1000);
    act(() => drawer.current?.triggerAnimateClose());
    wait(100);
    // Less than the 30 points that close, so a sheet that still obeyed the finger would spring
    // back. That would cut off the slide, and `onClose` would not be called.
    drag(20);
    wait(1000);
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  it('stands on the keyboard, however often it is laid out', async () => {
    const listeners = new Map<string, (event: object) => void>();
    // Keeps the listeners by event name, so that the test can announce a keyboard itself.
    jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
      listeners.set(name, listener as (event: object) => void);
      return { remove: () => {} } as never;
    });
    draw(
      <DrawerWrapper maxHeight={240} withKeyboardAvoidingView testID="content">
        <Text>Why?</Text>
      </DrawerWrapper>,
    );
    // What the platform would report of a view at the bottom of a phone 844 points high.
    const place = screen.UNSAFE_getByType(KeyboardAvoidingView);
    const frame = () => StyleSheet.flatten(place.findByType(View).props.style);
    // The height grows with the padding while the lower edge stays put: 240 high at 604 first,
    // then 576 high at 268, both ending at 844. That is 336 below the keyboard's top at 508, so
    // the padding stays 336. A view that wasn't placed at the bottom would report 0 as its top and
    // get the wrong padding.
    const layOut = () => {
      const height = 240 + (frame().paddingBottom ?? 0);
      const isAtBottom = frame().position === 'absolute' && frame().bottom === 0;
      const layout = { x: 0, width: 390, height, y: isAtBottom ? 844 - height : 0 };
      return act(async () =>
        fireEvent(place.findByType(View), 'layout', { nativeEvent: { layout }, persist() {} }),
      );
    };
    await layOut();
    await act(async () =>
      listeners.get('keyboardWillShow')?.({ endCoordinates: { screenY: 508, height: 336 } }),
    );
    await layOut();
    // A second layout with the padding already in place must not add to it or take it away.
    await layOut();
    expect(frame().paddingBottom).toBe(336);
  });

  it('hands back a result, even when only its owner can close it', () => {
    const onCloseCallback = jest.fn();
    const drawer: { current: DrawerWrapperRef<Date> | null } = { current: null };
    draw(<DrawerWrapper ref={drawer} maxHeight={300} onCloseCallback={onCloseCallback} />);
    const date = new Date();
    // The second call finds the drawer closing, so `close` returns false and the date isn't
    // overwritten with undefined.
    act(() => {
      drawer.current?.triggerAnimateClose(date);
      drawer.current?.triggerAnimateClose();
    });
    wait(1000);
    // One call with one argument: the result comes through although there is no `onClose`, and so
    // no grip to pull.
    expect(onCloseCallback.mock.calls).toEqual([[date]]);
  });
});

it('keeps what was typed in a stage while others are shown', () => {
  const stages = [
    { stageKey: 'name', Component: Name },
    { stageKey: 'done', Component: Done },
  ];
  const at = (stage: string) => <StageSwitcher stages={stages} activeStageKey={stage} />;

  const { rerender } = render(at('name'));
  fireEvent.changeText(screen.getByLabelText('Name'), 'Robin');
  rerender(at('done'));
  wait(1000);
  // By now the slide is over and the stage is hidden, but still mounted.
  expect(screen.queryByLabelText('Name')).toBeNull();
  expect(screen.getByText('Done')).toBeVisible();
  rerender(at('name'));
  // Checked without waiting, as the text must be there from the first render after the return.
  expect(screen.getByLabelText('Name').props.value).toBe('Robin');
});
