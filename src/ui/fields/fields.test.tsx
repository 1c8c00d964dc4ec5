/*
 * Renders the text, list and date fields inside a Redux store and drives them with the events a
 * user would cause. Each test reads back what the field shows, which callbacks it calls, or
 * whether its picker is open. Several tests rerender the same field with other props, since much
 * of what they check is how a field's own state gives way to, or outlives, a change from its host.
 * One store, built from the real shared reducer, serves all of them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { sharedReducer } from '@/state/shared/reducer';
import { TestIds } from '@/utils/testIds';
import { DateInputField } from './DateInputField';
import { InputField } from './InputField';
import { PickerField } from './PickerField';

const store = createStore(combineReducers({ shared: sharedReducer }));
/**
 * The provider goes in as the wrapper and not around the element, so that a later rerender can
 * pass the bare field and still have the store.
 */
const draw = (element: React.ReactElement) =>
  render(element, { wrapper: props => <Provider store={store} {...props} /> });

describe('a text field', () => {
  // The columns are the starting text, the texts the input reports in turn, and what onPasted
  // should receive. What counts is how much longer the text became: 'ab' to 'abc' is one character
  // more and passes for typing, 'ab' to 'abcd' is two more and is a paste. A paste is reported
  // with the whole new text, not just the part that was added, and a text that got shorter is not
  // reported.
  it.each([
    ['two letters one after the other', '', ['a', 'ab'], []],
    ['a pasted text', '', ['code'], ['code']],
    ['one pasted letter', 'ab', ['abc'], []],
    ['a paste behind what was there', 'ab', ['abcd'], ['abcd']],
    ['a text that was cut', 'abcdef', ['abc'], []],
  ])('tells pasting from typing: %s', (_, defaultValue, texts, pasted) => {
    const onPasted = jest.fn();
    draw(<InputField label="Code" defaultValue={defaultValue} onPasted={onPasted} />);
    texts.forEach((text, i) => {
      // The event has the shape the native input sends. Its count rises with each text, 1, 2 and
      // so on, as it does on a device.
      fireEvent(screen.getByLabelText('Code'), 'change', { nativeEvent: { text, eventCount: i + 1 } });
    });
    // Each call is a list of arguments, so flattening [['code']] gives ['code'], and no call at
    // all gives an empty list. That checks the number of calls and their texts at once.
    expect(onPasted.mock.calls.flat()).toEqual(pasted);
  });

  it('takes the focus after its delay, once it is given one, and not after it has gone', () => {
    jest.useFakeTimers();
    let focus: jest.SpyInstance | undefined;
    const field = (autoFocus?: number) => (
      <InputField
        label="Code"
        autoFocus={autoFocus}
        setRef={input => {
          // The ref is also called with null when the input goes, and there is nothing to spy on
          // then. Spying again on a method that is already spied on returns the same spy, so the
          // count carries on over the rerenders.
          if (input) focus = jest.spyOn(input, 'focus');
        }}
      />
    );
    const { rerender, unmount } = draw(field());
    // Without a delay the field must leave the focus alone, however long it stands there. The wait
    // begins only with the rerender that brings the 100: nothing at 99 ms, one call at 100 ms.
    act(() => void jest.advanceTimersByTime(1000));
    rerender(field(100));
    act(() => void jest.advanceTimersByTime(99));
    expect(focus).not.toHaveBeenCalled();
    act(() => void jest.advanceTimersByTime(1));
    expect(focus).toHaveBeenCalledTimes(1);

    // Going to 0 and back to 100 gives the field a changed delay to wait for again. No time passes
    // before it is unmounted, so a timer that outlived the field would raise the count to 2 in the
    // next second.
    rerender(field(0));
    rerender(field(100));
    unmount();
    act(() => void jest.advanceTimersByTime(1000));
    expect(focus).toHaveBeenCalledTimes(1);
    jest.useRealTimers();
  });

  it('hides a password from recordings, also while the user looks at it', () => {
    const { rerender } = draw(<InputField label="Password" secureTextEntry />);
    // A function, so that it looks at the tree as it is after each rerender. The query returns an
    // empty list where a get would throw, which lets the answer be false.
    const isHidden = () => screen.UNSAFE_queryAllByType(sessionRecorder.SensitiveView as never).length === 1;
    expect(isHidden()).toBe(true);
    rerender(<InputField label="Password" secureTextEntry={false} />);
    expect(isHidden()).toBe(true);
  });
});

describe('a list field', () => {
  const items = [
    { label: 'Weekly', value: 7 },
    { label: 'Monthly', value: 30 },
  ];
  const face = () => screen.getByTestId(TestIds.PICKER_SELECT);

  // A value found among the items shows its label. The placeholder shows for null, or for a value
  // equal to its own, here 0. An unknown value such as 8 shows nothing, not even the placeholder.
  // An undefined in the last column means that the label stands alone.
  it.each([
    [7, undefined, 'Weekly'],
    [8, { label: 'Choose' }, undefined],
    [null, { label: 'Choose' }, 'Choose'],
    [0, { label: 'Choose', value: 0 }, 'Choose'],
    [null, undefined, undefined],
  ])('with the value %s and the placeholder %j shows %s', (value, placeholder, shown) => {
    draw(<PickerField label="How often" {...{ items, value, placeholder }} />);
    expect(face()).toHaveTextContent(`How often${shown ?? ''}`);
  });

  it('keeps what was chosen, reports it, and follows its value', () => {
    const onValueChange = jest.fn();
    const onDonePress = jest.fn();
    const field = (value: number | null) => (
      <PickerField
        label="How often"
        placeholder={{ label: 'Choose' }}
        {...{ items, value, onValueChange, onDonePress }}
      />
    );
    const { rerender } = draw(field(null));
    fireEvent.press(face());
    fireEvent.press(screen.getByRole('radio', { name: 'Monthly' }));
    // The second argument is the position in the list with the placeholder counted as 0, so Weekly
    // is 1 and Monthly is 2.
    expect(onValueChange).toHaveBeenCalledWith(30, 2);
    fireEvent.press(screen.getByText('Done'));
    expect(onDonePress).toHaveBeenCalled();
    expect(screen.queryByRole('radio')).toBeNull();
    // The host still passes null here, so Monthly comes from what the field itself remembers. Once
    // the host passes another value, 7, that one wins over the choice.
    expect(face()).toHaveTextContent('How oftenMonthly');
    rerender(field(7));
    expect(face()).toHaveTextContent('How oftenWeekly');
  });
});

describe('a date field', () => {
  // Null while the picker is closed, so the same helper serves to check that it is open and that
  // it is gone.
  const picker = () => screen.queryByTestId(TestIds.DATE_FIELD_MODAL);
  // Only moves the picker to a day, as its native event would, with the time in milliseconds. The
  // field takes the day over when Done is pressed, so the picker has to be open before this is
  // called.
  const choose = (day: Date) =>
    fireEvent(picker()!, 'change', { nativeEvent: { timestamp: day.getTime(), utcOffset: 0 } });

  // Both rows first confirm 2 March, then move to 5 June and cancel. Without "keep", cancelling
  // clears even the date confirmed before; with it, that date stays. June is kept in neither case.
  // Months count from 0 in a Date, so 2 is March and 5 is June.
  it.each([
    [false, 'No date'],
    [true, '2nd Mar 2027'],
  ])('shows the confirmed date; cancelling with "keep" %s leaves "%s"', (preserveValueOnCancel, left) => {
    const onConfirm = jest.fn();
    draw(<DateInputField testID="date" placeholder="No date" {...{ onConfirm, preserveValueOnCancel }} />);
    fireEvent.press(screen.getByTestId('date'));
    choose(new Date(2027, 2, 2));
    fireEvent.press(screen.getByText('Done'));
    expect(onConfirm).toHaveBeenCalledWith(new Date(2027, 2, 2));
    expect(picker()).toBeNull();
    expect(screen.getByText('2nd Mar 2027')).toBeOnTheScreen();

    fireEvent.press(screen.getByTestId('date'));
    choose(new Date(2027, 5, 5));
    fireEvent.press(screen.getByText('Cancel'));
    expect(screen.getByText(left)).toBeOnTheScreen();
  });

  it('says what is wrong with it to a screen reader', () => {
    draw(<DateInputField label="Date of birth" placeholder="MM/DD/YYYY" errorMessage="Too young" />);
    // The error is not part of the button's text: a screen reader gets the label and placeholder
    // as the content and the error as the hint.
    expect(screen.getByRole('button')).toHaveTextContent('Date of birthMM/DD/YYYY');
    expect(screen.getByRole('button')).toHaveProp('accessibilityHint', 'Too young');
  });

  it('opens nothing while it is disabled, then or later', () => {
    const { rerender } = draw(<DateInputField testID="date" isDisabled />);
    fireEvent.press(screen.getByTestId('date'));
    // The check comes after the field is enabled again, because a press made while it was disabled
    // must not be remembered and open the picker late.
    rerender(<DateInputField testID="date" />);
    expect(picker()).toBeNull();
  });
});
