import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { useSafeArea } from '@/ui/tokens/SafeArea';

type Props = {
  count: number;
  /** Of the page on the screen. */
  index: number;
  /** Another showing of the same page begins with an empty bar. */
  id: number;
  /** Milliseconds that the page runs, once it does. */
  duration?: number;
};

/** A bar for each page, full as far as the user has come. */
export function StoryBars({ count, index, id, duration }: Props) {
  const { top } = useSafeArea();
  return (
    <View pointerEvents="none" aria-hidden style={[styles.row, { top: top + 8 }]}>
      {Array.from({ length: count }, (_, page) => {
        const isCurrent = page === index;
        return (
          <ProgressBar
            key={isCurrent ? `${page} ${id}` : page}
            animated={isCurrent}
            duration={duration}
            percentageCompleted={page < index || (isCurrent && duration !== undefined) ? 100 : 0}
            wrapperStyles={styles.bar}
            backgroundBarStyle={styles.track}
            progressBarStyle={styles.fill}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 10, right: 10, flexDirection: 'row' },
  bar: { flex: 1, marginHorizontal: 5 },
  track: { height: 3, borderRadius: 2, backgroundColor: 'rgba(160, 160, 160, 0.7)' },
  fill: { borderRadius: 2, backgroundColor: 'white' },
});
