/*
 * Checks how List opens and folds again, and how Fold follows the height of its content. The clock
 * is a fake one, so what waits for a timer happens only when a test moves it on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Fold } from './Fold';
import { List } from './List';

beforeEach(() => void jest.useFakeTimers());

it('opens a long list until it gets other data', () => {
  const list = (names: string[]) => (
    <List
      data={names}
      initialVisibleItems={2}
      ItemTemplate={name => <Text testID="row">{name}</Text>}
      EmptyListTemplate={<Text>Nothing yet</Text>}
    />
  );
  const rows = () => screen.queryAllByTestId('row').map(row => row.props.children);

  const { rerender } = render(list(['a', 'b']));
  // Two rows with two visible are not too many, so the button is never mounted.
  expect(screen.queryByLabelText('Show all')).toBeNull();
  rerender(list([]));
  expect(screen.getByText('Nothing yet')).toBeVisible();
  rerender(list(['a', 'b', 'c']));
  expect(rows()).toEqual(['a', 'b']);

  fireEvent.press(screen.getByLabelText('Show all'));
  // A new array with the same names: it must not fold the list again.
  rerender(list(['a', 'b', 'c']));
  // The button stays mounted until its Fold has closed, so the clock must pass that duration
  // before it can be missed.
  act(() => void jest.advanceTimersByTime(1000));
  expect(rows()).toEqual(['a', 'b', 'c']);
  expect(screen.queryByLabelText('Show all')).toBeNull();

  // A fourth name makes the data different, so the list is cut to two rows again.
  rerender(list(['a', 'b', 'c', 'd']));
  expect(rows()).toEqual(['a', 'b']);
  expect(screen.getByLabelText('Show all')).toBeOnTheScreen();
});

it('keeps its height while another page covers it, and loses it with its content', () => {
  render(
    <Fold duration={0}>
      <Text>Rows</Text>
    </Fold>,
  );
  const content = screen.getByText('Rows').parent!.parent!;
  const measure = (width: number, height: number) => {
    fireEvent(content, 'layout', { nativeEvent: { layout: { width, height } } });
    return screen.toJSON();
  };
  expect(measure(390, 80)).toHaveStyle({ height: 80 });
  // What a browser says of a page that is covered
  expect(measure(0, 0)).toHaveStyle({ height: 80 });
  // With a width, a height of 0 counts: the content really is empty.
  expect(measure(390, 0)).toHaveStyle({ height: 0 });
});
