/*
 * Shows the bills of a chat message as a row that scrolls sideways, with tiles that can't be
 * pressed and that fade in one by one. A message without bills gives an empty row.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { MessageProps } from '@/navigation/feature';
import { Moving } from '@/ui/animation/Moving';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { BillCard } from './BillCard';

const { short, normal } = AnimationDurations;

/** Bills that the assistant talks about, one after the other. They are there to be looked at. */
export default function BillsCarousel({ bills, renderDelay }: MessageProps['bills_carousel']) {
  // With a `renderDelay` of 1000 the first tile waits 1000, the second 1000 + `short`, the third
  // 1000 + 2 * `short`. A delay of 0 counts as given, because of `??`.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {bills?.map((bill, index) => (
        <Moving key={bill.id} motion="fadeIn" delay={(renderDelay ?? normal) + index * short}>
          <BillCard disabled bill={bill} />
        </Moving>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ cards: { paddingTop: 4, paddingLeft: Spacing.S, gap: Spacing.XXS } });
