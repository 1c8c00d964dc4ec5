import { StyleSheet, View } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

type Props = { items: readonly unknown[]; activeItem: number; onNext: () => void };

/** A dot for each card. Those who can't swipe turn the cards here: with a screen reader, or the arrow keys. */
export function Progress({ items, activeItem, onNext }: Props) {
  const keyboard = { onKeyDown: ({ key }: { key: string }) => key === 'ArrowRight' && onNext() } as object;
  return (
    <View
      {...keyboard}
      accessible
      tabIndex={0}
      role="slider"
      aria-label="Card"
      aria-valuemin={1}
      aria-valuemax={items.length}
      aria-valuenow={activeItem + 1}
      accessibilityActions={[{ name: 'increment' }]}
      onAccessibilityAction={onNext}
      style={styles.row}
    >
      {items.map((_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <View key={index} style={[styles.dot, index === activeItem && styles.active]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', padding: Spacing.XXS, borderRadius: 12 },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 2,
    borderRadius: 4,
    backgroundColor: rebrandColors.blackTint3,
  },
  active: { backgroundColor: rebrandColors.blue },
});
