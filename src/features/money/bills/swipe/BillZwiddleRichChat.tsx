/*
 * Runs the swipe game as a step of a chat flow and adds up what ditching would save. Each rated
 * card advances one state object that holds the position and both sums. When the position reaches
 * the number of bills, the sums go to the store and onComplete moves the flow on. Two pulsing
 * glows behind the stack mark the sides, red for ditching and green for keeping.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { setBillZwiddleSavings } from '@/features/assistant/insights/insightsSlice';
import { ZorbinRating } from '@/features/assistant/richChat/swipe/swipeCardEnums';
import type { MessageProps } from '@/navigation/feature';
import { useAppDispatch } from '@/state/hooks';
import { useUniqueID } from '@/state/useUniqueID';
import { Clip } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';
import { RadialGradient } from '@/ui/decoration/RadialGradient';
import { rebrandColors } from '@/ui/tokens/colors';
import { calculateMonthlyBillSaving, calculateYearlyBillSaving } from '../billSchedules';
import { BillStack } from './BillStack';

/** What would be left without the bills that are ditched. The flow goes on once all are rated. */
export default function BillZwiddleRichChat({ onComplete, ...props }: MessageProps['bill_zwiddle']) {
  const bills = props.bills ?? [];
  const dispatch = useAppDispatch();
  const stackId = useUniqueID();
  // Position and sums share one state so that they change in the same render, and the sums are
  // complete as soon as the last card is counted.
  const [game, setGame] = useState({ rated: 0, monthly: 0, yearly: 0 });
  const isFinished = useRef(false);
  // Without bills this holds from the start, so the flow goes on at once with savings of 0.
  const isOver = game.rated === bills.length;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with the sums of the last card
  useEffect(() => {
    if (!isOver || isFinished.current) return;
    // The ref keeps the flow from being completed twice should isOver turn false and true again,
    // for example when the bills change. The sums are stored before onComplete, so that the next
    // step can read them.
    isFinished.current = true;
    dispatch(setBillZwiddleSavings({ monthly: game.monthly, yearly: game.yearly }));
    onComplete();
  }, [isOver]);

  const rate = (rating: ZorbinRating, billId?: string) => {
    const bill = bills.find(({ id }) => id === billId);
    // An unknown id changes nothing, and the same card stays on top.
    if (!bill) return;
    // Only a ditched bill saves money; the other ratings add 0 but still count as rated. Of two
    // bills, ditching one of 10 and keeping the other takes rated from 0 to 2 and passes on the
    // savings of the 10 alone.
    const saved = rating === ZorbinRating.NEGATIVE ? bill.amount : 0;
    setGame({
      rated: game.rated + 1,
      monthly: game.monthly + calculateMonthlyBillSaving(saved, bill.schedule),
      yearly: game.yearly + calculateYearlyBillSaving(saved, bill.schedule),
    });
  };
  // Pressing the summary does nothing here, since the effect above has already moved the flow on.
  return (
    <View style={styles.game}>
      <Clip motion={pulse.ditch} style={[styles.glow, styles.ditch]}>
        <RadialGradient centerColor={rebrandColors.red} {...edge} style={styles.disc} />
      </Clip>
      <Clip motion={pulse.keep} style={[styles.glow, styles.keep]}>
        <RadialGradient centerColor={rebrandColors.green} {...edge} style={styles.disc} />
      </Clip>
      <View style={styles.stack}>
        <BillStack
          uuid={stackId}
          data={bills}
          currentIndex={game.rated}
          onThresholdRelease={rate}
          onSummaryPress={() => {}}
        />
      </View>
    </View>
  );
}

const edge = { edgeColor: rebrandColors.naughtyNavy, stopOpacity: 0 };

/**
 * One round goes from 0.3 up to 0.9 and back, so it takes twice the duration: 10000 for ditch and
 * 12000 for keep. The glows thus drift apart and are in step again only after 60000.
 */
const pulsing = (duration: number, easing: 'ease-in' | 'ease-out') =>
  timeline(
    opacity => ({ opacity }),
    [0.3, { to: 0.9, over: duration, easing }, { to: 0.3, over: duration, easing }],
    { isLoop: true },
  );
const pulse = { ditch: pulsing(5000, 'ease-in'), keep: pulsing(6000, 'ease-out') };

const styles = StyleSheet.create({
  game: { width: '100%' },
  glow: { position: 'absolute', width: 200, height: 200 },
  disc: { width: '100%', height: '100%' },
  ditch: { left: 0, bottom: 0 },
  keep: { right: 0, top: 0 },
  stack: { marginHorizontal: '15%' },
});
