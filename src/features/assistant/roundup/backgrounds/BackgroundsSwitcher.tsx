import { type ComponentType, memo, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { RepeatedHeader } from '@/features/assistant/richChat/titles/RepeatedHeader';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { useReducedMotion } from '@/ui/animation/css';
import { AnimationDurations } from '@/ui/tokens/durations';
import { BackgroundTransitionTypes } from '../roundupEnums';
import { Base } from './Base';
import { useBaseAnimation } from './useBaseAnimation';

type LayerProps = {
  /** Its section plays. */
  animateIn: boolean;
  backgroundColor?: string;
  /** Words that swept over the window: they leave a trace. */
  text?: string;
};

const { normal, long } = AnimationDurations;

const appear: Motion = { keyframes: { from: { opacity: 0 }, to: { opacity: 1 } }, duration: normal };
const moveFrom = (distance: number): Motion => ({
  keyframes: { from: { transform: [{ translateY: distance }] }, to: { transform: [{ translateY: 0 }] } },
  duration: normal,
});

const Fade = (props: LayerProps) =>
  useBaseAnimation(props.animateIn) ? <Base {...props} motion={appear} /> : null;

function Slide(props: LayerProps) {
  const { height } = useWindowDimensions();
  const rise = useMemo(() => moveFrom(height), [height]);
  return useBaseAnimation(props.animateIn) ? <Base {...props} motion={rise} /> : null;
}

const STRIPS = 7;
/** How far the strips reach beyond the window, which shows nothing of their slanted ends. */
const MARGIN = 50;
/** By which they overlap: between slanted edges the ground would shine through. */
const SEAM = 2;

/** Strips that all close together. */
function Blinds({ animateIn, backgroundColor }: LayerProps) {
  const window = useWindowDimensions();
  const height = (window.height + 2 * MARGIN) / STRIPS;
  const drop = useMemo(() => moveFrom(-height - SEAM), [height]);
  if (!useBaseAnimation(animateIn)) return null;
  const size = { width: window.width + 2 * MARGIN, height: window.height + 2 * MARGIN };
  return (
    <Base animateIn={animateIn} style={[styles.blinds, size]}>
      {Array.from({ length: STRIPS }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the strips differ by nothing else
        <View key={index} style={[styles.strip, { height: height + SEAM }]}>
          <Clip motion={drop} style={{ height: height + SEAM, backgroundColor }} />
        </View>
      ))}
    </Base>
  );
}

const TRACE = 'rgba(255, 255, 255, 0.08)';

/** Is there all at once, a little late, and stays below those that follow. */
function Blank(props: LayerProps) {
  const { animateIn } = props;
  const [isVisible, setIsVisible] = useState(false);
  const hasPlayed = useRef(false);
  const { height } = useWindowDimensions();
  const pause = useReducedMotion() ? 0 : long;
  useEffect(() => {
    if (!animateIn) {
      setIsVisible(hasPlayed.current);
      return;
    }
    hasPlayed.current = true;
    setIsVisible(false);
    const start = setTimeout(() => setIsVisible(true), pause);
    return () => clearTimeout(start);
  }, [animateIn, pause]);
  return isVisible ? (
    <Base {...props}>
      {props.text && (
        <View aria-hidden>
          <RepeatedHeader text={props.text} textColor={TRACE} height={height} multiplier={1} />
        </View>
      )}
    </Base>
  ) : null;
}

const layers: Partial<Record<string, ComponentType<LayerProps>>> = {
  [BackgroundTransitionTypes.FADE]: Fade,
  [BackgroundTransitionTypes.SLIDE]: Slide,
  [BackgroundTransitionTypes.BLINDS]: Blinds,
};

/** The ground of a section, which comes in by its own way. */
export const BackgroundsSwitcher = memo(function BackgroundsSwitcher({
  transition = '',
  ...layer
}: LayerProps & { transition?: string }) {
  const Layer = (Object.hasOwn(layers, transition) && layers[transition]) || Blank;
  return <Layer {...layer} />;
});

const styles = StyleSheet.create({
  blinds: { left: -MARGIN, top: -MARGIN },
  strip: { marginBottom: -SEAM, overflow: 'hidden', transform: [{ rotate: '-5deg' }] },
});
