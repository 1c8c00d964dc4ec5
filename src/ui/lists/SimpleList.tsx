/*
 * Draws a row for each item of data, or the empty template when there are none. Each row is a
 * keyed View that reports its layout, around a memoized Row that calls the template. Items without
 * an ItemTemplate draw nothing, not even the empty template.
 */
import { memo, type ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { fill, type Slot } from './slot';

type ItemTemplate<Item> = (item: Item, index: number) => ReactNode;
type OnRowLayout = (event: LayoutChangeEvent, index: number) => void;

export type SimpleListProps<Item> = {
  data: readonly Item[];
  ItemTemplate?: ItemTemplate<Item>;
  EmptyListTemplate?: Slot;
  /** Of the list's container. */
  styles?: StyleProp<ViewStyle>;
  onLayout?: OnRowLayout;
};

export function SimpleList<Item>({
  data,
  ItemTemplate,
  EmptyListTemplate,
  styles,
  onLayout,
}: SimpleListProps<Item>) {
  return (
    <View style={styles}>
      {data.length > 0
        ? ItemTemplate && data.map((item, index) => createListItem(ItemTemplate, item, index, onLayout))
        : EmptyListTemplate && fill(EmptyListTemplate)}
    </View>
  );
}

/**
 * The layout handler is made anew each time, but it sits on the outer View, so it doesn't disturb
 * the memo of Row.
 */
const createListItem = <Item,>(
  template: ItemTemplate<Item>,
  item: Item,
  index: number,
  onLayout?: OnRowLayout,
) => (
  <View key={keyOf(item, index)} onLayout={onLayout && (event => onLayout(event, index))}>
    <Row template={template as ItemTemplate<unknown>} item={item} index={index} />
  </View>
);

/** A component of its own, so that a template may hold state, and that a row is redrawn only for its own item. */
const Row = memo(function Row({
  template,
  item,
  index,
}: {
  /**
   * Compared by identity: a template written inline redraws its row whenever the parent is drawn.
   */
  template: ItemTemplate<unknown>;
  item: unknown;
  index: number;
}) {
  return template(item, index);
});

/**
 * An id of 0 or '' is passed over like a missing one. Null and plain strings have neither field,
 * so they get their index.
 */
function keyOf(item: unknown, index: number): string | number {
  const { id, uuid } = (item ?? {}) as { id?: string | number; uuid?: string | number };
  return id || uuid || index;
}
