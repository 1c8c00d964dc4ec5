import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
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
  expect(screen.queryByLabelText('Show all')).toBeNull();
  rerender(list([]));
  expect(screen.getByText('Nothing yet')).toBeVisible();
  rerender(list(['a', 'b', 'c']));
  expect(rows()).toEqual(['a', 'b']);

  fireEvent.press(screen.getByLabelText('Show all'));
  rerender(list(['a', 'b', 'c']));
  act(() => void jest.advanceTimersByTime(1000));
  expect(rows()).toEqual(['a', 'b', 'c']);
  expect(screen.queryByLabelText('Show all')).toBeNull();

  rerender(list(['a', 'b', 'c', 'd']));
  expect(rows()).toEqual(['a', 'b']);
  expect(screen.getByLabelText('Show all')).toBeOnTheScreen();
});
