import isDeepEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { controlPictures } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { listCopy } from './copy';
import { Fold } from './Fold';
import { SimpleList, type SimpleListProps } from './SimpleList';

export type ListProps<Item> = SimpleListProps<Item> & {
  /** With it, the user opens the rest of a longer list. */
  initialVisibleItems?: number;
};

/** For short lists: all rows are drawn at once. */
export function List<Item>({ initialVisibleItems, ...props }: ListProps<Item>) {
  return initialVisibleItems ? (
    <ExpandableList {...props} initialVisibleItems={initialVisibleItems} />
  ) : (
    <SimpleList {...props} />
  );
}

/** Shows the first rows until it is opened. Other data begin folded again. */
function ExpandableList<Item>({ data, initialVisibleItems = data.length, ...props }: ListProps<Item>) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [shown, setShown] = useState(data);
  if (data !== shown) {
    setShown(data);
    // The same rows may have been fetched anew.
    if (!isDeepEqual(data, shown)) setIsExpanded(false);
  }
  const isCut = !isExpanded && data.length > initialVisibleItems;

  return (
    <>
      <Fold duration={AnimationDurations.standard}>
        <SimpleList {...props} data={isCut ? data.slice(0, initialVisibleItems) : data} />
      </Fold>
      <Fold isOpen={isCut} duration={AnimationDurations.standard}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={listCopy.SHOW_ALL}
          aria-expanded={false}
          onPress={() => setIsExpanded(true)}
          reach={2}
          style={styles.toggle}
        >
          <Image source={controlPictures.chevronDown} width={12} height={6} />
        </Touchable>
      </Fold>
    </>
  );
}

const styles = StyleSheet.create({
  // The fold cuts off a ring that lies around it.
  toggle: {
    outlineOffset: -4,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
