import { type ReactNode, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Blob } from '@/features/assistant/richChat/titles/Blob';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { elastic } from '@/ui/animation/curves';
import { AnimationDurations } from '@/ui/tokens/durations';
import { ICON_SIZE, Icon } from './Icon';

const { second } = AnimationDurations;
const spring = elastic(1);

const MOST_BILLS = 4;
const OVERLAP = 40;
/** The further left a bill belongs, the further out it starts. */
const DISTANCE = 500;

export type RoundupBill = { id: string; icon?: string; description: string };

type Props = {
  bills: readonly RoundupBill[];
  /** The bills wait outside until this is set. */
  animateIn: boolean;
  /** Milliseconds, to which a second comes. */
  delay?: number;
};

/** Bills that are pushed in from the left like beads, all together. */
export function Abacus({ bills, animateIn, delay = 0 }: Props) {
  const { width } = useWindowDimensions();
  const shown = bills.slice(0, MOST_BILLS);
  // On a narrow window they lie closer.
  const step = Math.min(ICON_SIZE - OVERLAP, (width - 2 * INSET - ICON_SIZE) / Math.max(shown.length - 1, 1));
  const look: Motion = useMemo(
    () => ({
      keyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
      duration: second,
      delay: delay + second,
    }),
    [delay],
  );
  return (
    <View style={styles.abacus}>
      {shown.length > 0 && (
        <Clip motion={animateIn ? look : undefined} style={[styles.light, !animateIn && styles.unseen]}>
          <Blob />
        </Clip>
      )}
      {shown.map(({ id, icon, description }, index) => (
        <Bead
          key={id}
          isShown={animateIn}
          delay={delay + second}
          start={-(bills.length - index) * DISTANCE}
          overlap={index > 0 ? ICON_SIZE - step : 0}
        >
          <Icon url={icon} fallbackText={description} index={index} />
        </Bead>
      ))}
    </View>
  );
}

type BeadProps = {
  isShown: boolean;
  delay: number;
  start: number;
  /** With the one before. */
  overlap: number;
  children: ReactNode;
};

function Bead({ isShown, delay, start, overlap, children }: BeadProps) {
  const outside = useMemo(() => ({ transform: [{ translateX: start }] }), [start]);
  const arrive = useMemo<Motion>(
    () => ({
      keyframes: { from: outside, to: { transform: [{ translateX: 0 }] } },
      duration: second,
      delay,
      easing: spring,
    }),
    [outside, delay],
  );
  return (
    <Clip motion={isShown ? arrive : undefined} style={[{ marginLeft: -overlap }, !isShown && outside]}>
      {children}
    </Clip>
  );
}

/** Of the section that it stands in. */
const INSET = 12;

const styles = StyleSheet.create({
  abacus: { flexDirection: 'row', justifyContent: 'flex-end', marginBottom: 48 },
  light: { position: 'absolute', left: -INSET, top: -100 },
  unseen: { opacity: 0 },
});
