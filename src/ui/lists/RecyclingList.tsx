import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItemInfo,
} from '@shopify/flash-list';
import { type Ref, useCallback } from 'react';

type Props<Row> = FlashListProps<Row> & {
  ref?: Ref<FlashListRef<Row>>;
  keyExtractor: (row: Row, index: number) => string;
  renderItem: NonNullable<FlashListProps<Row>['renderItem']>;
};

/**
 * A long list: rows that leave the screen are used again for others of their kind. One that gets shorter while it is first
 * drawn still asks about rows that have gone, which are nobody's business any more.
 */
export function RecyclingList<Row>({ keyExtractor, getItemType, renderItem, ...others }: Props<Row>) {
  const draw = useCallback(
    (info: ListRenderItemInfo<Row>) => (info.item === undefined ? null : renderItem(info)),
    [renderItem],
  );
  return (
    <FlashList
      {...others}
      keyExtractor={(row, index) => (row === undefined ? `gone ${index}` : keyExtractor(row, index))}
      getItemType={(row, index) => (row === undefined ? 'gone' : getItemType?.(row, index))}
      renderItem={draw}
    />
  );
}
