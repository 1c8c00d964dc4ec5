/*
 * Plays the sections of a story in order, on three layers: backgrounds, a reel with the sections,
 * and covers that sweep over it. A section ends by calling its Turn, which passes its position to
 * handOver; that moves the index on, keeps the reply for the next section and tells the parent.
 * The index then decides what is drawn and where the reel stands, while two timers, useSettled and
 * useJumped, follow it with a lag so that the old section stays until the change has been seen.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { BudgetRoundupSection } from '@/features/assistant/richChat/flow/flowTransforms';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useNewest } from '@/utils/hooks';
import { BackgroundsSwitcher } from './backgrounds/BackgroundsSwitcher';
import { Cover, type CoverParams } from './backgrounds/Cover';
import { BACKGROUND_COVER_TRANSITION_TIME } from './roundupConstants';
import { BackgroundTransitionTypes } from './roundupEnums';
import { getCoverBackgroundItems } from './roundupHelpers';
import { SectionsSwitcher } from './sections/SectionsSwitcher';

type Props = {
  data: readonly BudgetRoundupSection[];
  /** Told which section plays now. */
  onNext: (index: number) => void;
  /**
   * Called in place of onNext when the last section hands over; the index stays on that section.
   */
  onComplete: () => void;
};

/** The sections, one below the other: the window moves down to each in its turn, and never back. */
export function BudgetRoundup({ data, onNext, onComplete }: Props) {
  // The window height is the unit of the reel: at 800, section 2 lies at top 1600 and the reel
  // moves to -1600 to show it.
  const { width, height } = useWindowDimensions();
  const isStill = useReducedMotion();
  const [index, setIndex] = useState(0);
  /** What the user said to each. */
  const [replies, setReplies] = useState<(string | undefined)[]>([]);

  // Lets handOver keep one identity for good and still read the current data and callbacks.
  const newest = useNewest({ data, onNext, onComplete });
  // The same count as index, but in a ref: it changes at once, so a second press before the next
  // render is already seen as late.
  const turn = useRef(0);
  /** A section hands over once, however often its reply is pressed. */
  const handOver = useCallback((from: number, text?: string) => {
    // After the last section, turn equals the number of sections, so no section matches any more
    // and onComplete is not called twice.
    if (from !== turn.current) return;
    const next = from + 1;
    turn.current = next;
    const { data: sections, ...on } = newest.current;
    if (next === sections.length) {
      logEventDeprecated(AnalyticEvents.BUDGET_ROUNDUP_COMPLETED, { data: sections });
      on.onComplete();
      return;
    }
    logEventDeprecated(AnalyticEvents.BUDGET_ROUNDUP_NEXT_SECTION_PRESSED, { data: sections[next] });
    // A missing text is stored as undefined too. This keeps the positions aligned: the reply to
    // section 2 is replies[2], and section 3 reads it as replies[at - 1].
    setReplies(before => [...before, text]);
    setIndex(next);
    on.onNext(next);
  }, []);

  const isCovered = data[index]?.presentation?.transition === BackgroundTransitionTypes.COVER && !isStill;
  const settled = useSettled(index);
  // A covered change holds the reel at the section before until the jump. At index 2 the place is
  // 1, then 2. The maximum matters after quick changes: with index 3 and jumped still 1, the reel
  // waits at 2, as section 1 is no longer drawn.
  const jumped = useJumped(index, isCovered);
  const place = isCovered ? Math.max(jumped, index - 1) : index;
  /** The one before is seen to go, and the next one is laid out while this one plays. */
  const isDrawn = (at: number) => at === index || at === (settled === index ? index + 1 : index - 1);

  return (
    <View testID="budget_roundup" style={styles.story}>
      <View style={styles.backgrounds}>
        {data.map(({ id, presentation }, at) => (
          <BackgroundsSwitcher
            key={id}
            transition={presentation?.transition ?? undefined}
            backgroundColor={presentation?.backgroundColor ?? undefined}
            text={(presentation?.transitionParams as CoverParams | undefined)?.text}
            animateIn={at === index}
          />
        ))}
      </View>
      <Animated.View
        style={[
          styles.reel,
          { transform: [{ translateY: -place * height }] },
          { transitionDuration: isCovered || isStill ? 0 : AnimationDurations.normal },
        ]}
      >
        {data.map(
          (section, at) =>
            isDrawn(at) && (
              <View
                key={section.id}
                aria-hidden={at !== index}
                style={[
                  styles.section,
                  { top: at * height, width, height },
                  at !== index && styles.untouchable,
                ]}
              >
                <Turn
                  section={section}
                  at={at}
                  // What one has shown stays while it is seen to go.
                  isActive={at <= index}
                  lastMessage={replies[at - 1]}
                  onHandOver={handOver}
                />
              </View>
            ),
        )}
      </Animated.View>
      <View aria-hidden style={styles.covers}>
        {getCoverBackgroundItems(data).map(
          ({ id, index: at, presentation }) =>
            presentation?.transitionParams &&
            isDrawn(at) && (
              <Cover
                key={id}
                animateIn={at === index}
                transitionParams={presentation.transitionParams as CoverParams}
              />
            ),
        )}
      </View>
    </View>
  );
}

type TurnProps = {
  section: BudgetRoundupSection;
  at: number;
  isActive: boolean;
  lastMessage?: string;
  onHandOver: (from: number, text?: string) => void;
};

/**
 * Binds a section to its position, which is how handOver tells a late call from a current one. The
 * callback is memoised, so it stays the same while the position does.
 */
function Turn({ section, at, onHandOver, ...turn }: TurnProps) {
  const onNextSection = useCallback(
    (reply?: { text: string }) => onHandOver(at, reply?.text),
    [at, onHandOver],
  );
  return <SectionsSwitcher {...section} {...turn} onNextSection={onNextSection} />;
}

/** The last section that has come in entirely. */
function useSettled(index: number) {
  // Starts at -1 so that the first section has to settle as well; only then is the second one laid
  // out.
  const [settled, setSettled] = useState(-1);
  useEffect(() => {
    // A new index clears the timer of the one before, so a section that is left early never counts
    // as settled.
    const end = setTimeout(() => setSettled(index), BACKGROUND_COVER_TRANSITION_TIME);
    return () => clearTimeout(end);
  }, [index]);
  return settled;
}

/** The last section that the window has moved to; to one that is swept over, it jumps once nothing can be seen. */
function useJumped(index: number, isCovered: boolean) {
  // Starts at the given index, so the first section is in place without a jump.
  const [jumped, setJumped] = useState(index);
  useEffect(() => {
    const jump = setTimeout(() => setJumped(index), isCovered ? AnimationDurations.normal : 0);
    return () => clearTimeout(jump);
  }, [index, isCovered]);
  return jumped;
}

/**
 * The order of the layers rests on zIndex: backgrounds 0, reel 1, covers 2. The covers take no
 * touches, or they would block the replies beneath them.
 */
const styles = StyleSheet.create({
  story: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  reel: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    transitionProperty: 'transform',
    transitionTimingFunction: 'ease-in-out',
  } as object,
  backgrounds: { ...StyleSheet.absoluteFill, zIndex: 0 },
  covers: { ...StyleSheet.absoluteFill, zIndex: 2, pointerEvents: 'none' },
  section: { position: 'absolute', left: 0 },
  untouchable: { pointerEvents: 'none' },
});
