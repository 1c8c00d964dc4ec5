import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItemInfo,
} from '@shopify/flash-list';
import { type Ref, useCallback, useState } from 'react';

type Props<Row> = FlashListProps<Row> & {
  ref?: Ref<FlashListRef<Row>>;
  keyExtractor: (row: Row, index: number) => string;
  renderItem: NonNullable<FlashListProps<Row>['renderItem']>;
};

/** Rows may move down for what comes above them. */
const moving = { disabled: true };

/**
 * A long list: rows that leave the screen are used again for others of their kind. One that gets shorter while it is
 * first drawn still asks about rows that have gone, which are nobody's business any more.
 *
 * What a reader looks at stays where it is when rows come above it. Whoever stands at the top sees those instead.
 */
export function RecyclingList<Row>({
  keyExtractor,
  getItemType,
  renderItem,
  onScroll,
  ...others
}: Props<Row>) {
  // One that opens further down, such as a conversation, is read upwards.
  const beginsAtTop = others.initialScrollIndex === undefined;
  const [isAtTop, setIsAtTop] = useState(beginsAtTop);
  const draw = useCallback(
    (info: ListRenderItemInfo<Row>) => (info.item === undefined ? null : renderItem(info)),
    [renderItem],
  );
  return (
    <FlashList
      {...others}
      maintainVisibleContentPosition={isAtTop ? moving : undefined}
      onScroll={event => {
        setIsAtTop(beginsAtTop && event.nativeEvent.contentOffset.y <= 0);
        onScroll?.(event);
      }}
      keyExtractor={(row, index) => (row === undefined ? `gone ${index}` : keyExtractor(row, index))}
      getItemType={(row, index) => (row === undefined ? 'gone' : getItemType?.(row, index))}
      renderItem={draw}
    />
  );
}
