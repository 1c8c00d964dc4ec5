import type { FlashListProps } from '@shopify/flash-list';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RecyclingList } from './RecyclingList';

type Row = { name: string };

// While the real one is first drawn, it goes on with as many rows as it had.
jest.mock('@shopify/flash-list', () => {
  // Required in here because jest lifts the mock above the imports.
  const { Fragment } = jest.requireActual('react');
  return {
    FlashList: ({ data, keyExtractor, getItemType, renderItem }: FlashListProps<Row>) =>
      [0, 1, 2].map(index => {
        // Undefined for indexes 1 and 2, whatever the type says. The callbacks of the test take
        // name out of the row, so they would throw if RecyclingList let these through.
        const item = data![index]!;
        getItemType?.(item, index);
        return (
          <Fragment key={keyExtractor!(item, index)}>{renderItem!({ item, index, target: 'Cell' })}</Fragment>
        );
      }),
  };
});

it('draws what is left of a list that has become shorter', async () => {
  await render(
    <RecyclingList<Row>
      data={[{ name: 'Rent' }]}
      keyExtractor={({ name }) => name}
      getItemType={({ name }) => name}
      renderItem={({ item }) => <Text>{item.name}</Text>}
    />,
  );
  expect(screen.getByText('Rent')).toBeOnTheScreen();
});
