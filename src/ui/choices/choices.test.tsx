/*
 * Mounts the choice controls inside a store and a gesture root, drives them with gestures and
 * presses, and checks what their callbacks were told. The slider cases must send a layout event
 * before they drag, because nothing is measured in a test. The calendar cases work with the
 * present month, so their days are built from today's date.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { format } from 'date-fns';
import { Text } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { sharedReducer } from '@/state/shared/reducer';
import { CalendarPicker } from './CalendarPicker';
import { CheckBox } from './CheckBox';
import { RadioGroup } from './RadioGroup';
import { Slider } from './Slider';

/**
 * Each call makes a new store, so no shared state passes from one drawing to the next.
 */
const draw = (element: React.ReactElement) =>
  render(
    <Provider store={createStore(combineReducers({ shared: sharedReducer }))}>
      <GestureHandlerRootView>{element}</GestureHandlerRootView>
    </Provider>,
  );

describe('a slider 200 points wide', () => {
  const onChange = jest.fn();
  // Distances count from where the finger went down, not from the step before. The end repeats the
  // last of them, which is why the expected lists close with the same value twice.
  const drag = async (...distances: number[]) => {
    fireGestureHandler(getByGestureTestId('slider'), [
      { state: State.BEGAN },
      { state: State.ACTIVE },
      ...distances.map(translationX => ({ state: State.ACTIVE, translationX })),
      { state: State.END, translationX: distances.at(-1) },
    ]);
    await act(async () => {}); // until the gesture's own thread has reported
  };
  // The cases share one `onChange`, so its earlier calls are cleared first. The width is then told
  // to the native view that listens for layout, since the slider needs it to turn points into a
  // fraction.
  const place = (props: object) => {
    onChange.mockClear();
    const { root } = draw(<Slider {...props} onChange={onChange} />);
    const measured = root.find(view => String(view.type) === 'View' && view.props.onLayout);
    fireEvent(measured, 'layout', { nativeEvent: { layout: { width: 200 } } });
  };

  // At 200 points, 20 points are 0.1 of the way. From 0.1, a drag of -100 would give -0.4 and is
  // held at 0; the next distance, 10, gives 0.1 + 0.05 = 0.15, so it still counts from the start
  // and not from the edge. A value of 7 counts as 1 before the drag, hence 0.9.
  it.each([
    ['from where its handle stands', 0.5, [10, 20], [0.55, 0.6, 0.6]],
    ['up to its end', 0.9, [100], [1, 1]],
    ['down to its start', 0.1, [-100, 10], [0, 0.15, 0.15]],
    ['from its end, when its value lies beyond', 7, [-20], [0.9, 0.9]],
  ])('is dragged %s', async (_, value, distances, reported) => {
    place({ value });
    await drag(...distances);
    expect(onChange.mock.calls.flat()).toEqual(reported);
  });

  it('stays where it is while it is disabled', async () => {
    place({ value: 0.5, isDisabled: true });
    await drag(20);
    expect(onChange).not.toHaveBeenCalled();
  });
});

it('chooses one of several, unless the group is disabled', () => {
  const onPress = jest.fn();
  const items = [
    { value: 'a', label: 'Instantly', hasAlert: true, alertLabel: 'For a fee' },
    { value: 'b', label: 'Later', hasAlert: true, alertLabel: 'For free', isAlertVisible: true },
  ];
  const group = (props = {}) => <RadioGroup {...{ items, onPress }} selectedRadioItemValue="a" {...props} />;

  // The first alert shows while its item is the selected one, the second because of
  // `isAlertVisible` although its item isn't selected.
  draw(group({ useCheckBox: true }));
  expect(screen.getByRole('radio', { name: /Instantly/ })).toBeChecked();
  expect(screen.getByText('For a fee')).toBeOnTheScreen();
  expect(screen.getByText('For free')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('radio', { name: /Later/ }));
  expect(onPress.mock.calls).toEqual([['b']]);

  // `screen` now refers to this second drawing. The mock still holds the one call from the first,
  // so a count of one means that the disabled press added none.
  draw(group({ isDisabled: true }));
  fireEvent.press(screen.getByRole('radio', { name: /Later/ }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('is a box beside its text where that holds links, so that who hears the page reaches them', () => {
  const onPress = jest.fn();
  draw(
    <CheckBox accessibilityLabel="I agree to the terms" onPress={onPress}>
      <Text>
        I agree to <Text accessibilityRole="link">the terms</Text>
      </Text>
    </CheckBox>,
  );
  const box = screen.getByRole('checkbox', { name: 'I agree to the terms' });
  // A screen reader takes a checkbox as one element and would pass over a link inside it, so the
  // link must stand outside. The text still answers presses, which makes two calls with the box's
  // own.
  expect(box).not.toContainElement(screen.getByRole('link'));
  fireEvent.press(box);
  fireEvent.press(screen.getByText(/^I agree/));
  expect(onPress).toHaveBeenCalledTimes(2);
});

it('confirms the day that was picked, and none before', () => {
  const month = format(new Date(), 'yyyy-MM'); // the calendar opens at the present one
  const onDayPress = jest.fn();
  const onConfirmPress = jest.fn();
  draw(
    <CalendarPicker
      dates={{ [`${month}-20`]: { disabled: true, disableTouchEvent: true } }}
      minDate={`${month}-01`}
      {...{ onDayPress, onConfirmPress }}
      buttonLabel="Confirm"
      buttonProps={{ disabled: false }}
    />,
  );
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  press('Confirm');
  expect(onConfirmPress).not.toHaveBeenCalled();
  // The 20th is disabled and reports nothing. The 21st reports once for two presses and stays
  // chosen, as the confirmed day shows. Both days exist in every month.
  press('20');
  press('21');
  press('21');
  press('Confirm');
  expect(onDayPress.mock.calls).toEqual([[`${month}-21`]]);
  expect(onConfirmPress.mock.calls).toEqual([[`${month}-21`]]);
});

it('offers today only when it is one of the days to choose from', () => {
  const today = format(new Date(), 'yyyy-MM-dd');
  // Has to differ from today, yet lie in the same month so that the calendar shows it: the 16th on
  // a 15th, otherwise the 15th.
  const other = today.endsWith('-15') ? '16' : '15';
  const onDayPress = jest.fn();
  const offer = (days: string[]) => (
    <CalendarPicker
      disabledByDefault
      disableAllTouchEventsForDisabledDays
      dates={Object.fromEntries(days.map(day => [day, { disabled: false }]))}
      onDayPress={onDayPress}
    />
  );
  // Days are drawn without a leading zero, so a date that ends in 07 is looked up as 7.
  const pressToday = () => fireEvent.press(screen.getByText(String(Number(today.slice(-2)))));
  const page = draw(offer([`${today.slice(0, 8)}${other}`]));
  pressToday();
  expect(onDayPress).not.toHaveBeenCalled();
  page.unmount();
  draw(offer([today]));
  pressToday();
  expect(onDayPress).toHaveBeenCalledWith(today);
});
