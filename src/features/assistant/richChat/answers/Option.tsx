/*
 * Draws one option from its record and keeps no state of its own. The status picks the colour, the
 * shadow, the spoken verdict and which `ColorBlock` is active, while the two flags add the star
 * and the dimming. The entrance is a separate motion on an outer `Clip`, so it does not share a
 * view with the fading of the inner one. Taps go straight to the parent, which decides whether
 * they still count.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tones } from '@/config/enumerations';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { Animated } from '@/ui/animation/css';
import { easeOut } from '@/ui/animation/curves';
import { Touchable } from '@/ui/buttons/Touchable';
import { rebrandColors } from '@/ui/tokens/colors';
import { isHexColor, lightOrDark } from '@/ui/tokens/colorUtils';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { formatDate } from '@/utils/dates';
import { DateFace } from '../charts/DateFace';
import { Star } from '../charts/Star';
import { ColorBlock } from './ColorBlock';
import { type OptionRecord, OptionStatus } from './optionRecord';

type Props = {
  option: OptionRecord;
  backgroundColors: Partial<Record<OptionStatus, string | null>>;
  onPress: () => void;
  /**
   * Height as well as width. At 80 the padding leaves a square of 68, and a radius of 40 is more
   * than half of that, so it is drawn as a circle.
   */
  width: number;
  /** From where it comes, see `getItemPosition`. */
  directions: { horizontal: number; vertical: number };
  /**
   * Milliseconds before the entrance starts; the quiz gives a later option a longer delay.
   */
  renderDelay: number;
};

const DISTANCE = 50;
const { normal } = AnimationDurations;
const slowing = easeOut();
const { SELECTED, UNSELECTED, CORRECT, INCORRECT } = OptionStatus;
/**
 * Words for screen readers, which can't tell the verdict from the colour. The other statuses have
 * none, and the label is then the date alone.
 */
const verdicts: Partial<Record<OptionStatus, string | null>> = { [CORRECT]: 'right', [INCORRECT]: 'wrong' };
/**
 * Keyed by the values of `OptionStatus`, so a new status needs a colour here before it compiles.
 */
const fallbacks: Record<OptionStatus, string> = {
  selectedColor: rebrandColors.blue,
  unselectedColor: rebrandColors.white,
  correctColor: rebrandColors.green,
  incorrectColor: rebrandColors.red,
};

/** One day of a quiz, as a round button that shows what has become of it. */
export function Option({ option, backgroundColors, onPress, width, directions, renderDelay }: Props) {
  const { date, status, isAnsweredCorrectly = false, inactive } = option;
  const { horizontal, vertical } = directions;
  // `||` rather than `??`, so that an empty string from the flow falls back as null does.
  const colorOf = (each: OptionStatus) => backgroundColors[each] || fallbacks[each];
  const ground = colorOf(status);
  // Lightness is measured for hex colours only. On a ground given in another notation the date is
  // black.
  const isDark = isHexColor(ground) && lightOrDark(ground) === Tones.DARK;

  // A horizontal direction of 1 starts the option 50 points to the right, and -1 as far to the
  // left. The memo depends on the two numbers and not on the `directions` object, so the motion
  // stays the same object when a new status or width makes the option render again.
  const arrive = useMemo<Motion>(() => {
    const away = [{ translateX: horizontal * DISTANCE }, { translateY: vertical * DISTANCE }];
    const here = [{ translateX: 0 }, { translateY: 0 }];
    const keyframes = { from: { opacity: 0, transform: away }, to: { opacity: 1, transform: here } };
    return { keyframes, duration: normal, delay: renderDelay, easing: slowing };
  }, [horizontal, vertical, renderDelay]);

  return (
    <Touchable
      role="checkbox"
      aria-checked={status === SELECTED || isAnsweredCorrectly}
      aria-label={[formatDate(date, 'MMMM Do'), verdicts[status]].filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.area, { width, height: width }]}
    >
      <Clip motion={arrive} style={styles.fill}>
        <Animated.View
          style={[
            styles.fill,
            styles.fading,
            { opacity: inactive ? 0.3 : 1, borderRadius: width / 2 },
            status === UNSELECTED && [styles.raised, { backgroundColor: ground }],
          ]}
        >
          <View style={[styles.face, { borderRadius: width / 2 }]}>
            {Object.values(OptionStatus).map(each => (
              <ColorBlock
                key={each}
                isActive={each === status}
                backgroundColor={colorOf(each)}
                width={width}
              />
            ))}
            <View style={styles.date}>
              <DateFace date={date} color={isDark ? rebrandColors.white : rebrandColors.black} />
            </View>
          </View>
        </Animated.View>
      </Clip>
      <Star animateIn={isAnsweredCorrectly} style={styles.star} />
    </Touchable>
  );
}

/**
 * React Native's own style types don't know the transition properties, hence the cast on `fading`.
 * The date needs its `zIndex` to stay above the colour blocks, which share the face with it.
 */
const styles = StyleSheet.create({
  area: { padding: 6 },
  fill: { flex: 1 },
  fading: {
    transitionProperty: 'opacity',
    transitionDuration: normal,
    transitionTimingFunction: 'ease-out',
  } as object,
  raised: sharedStyles.shadow.billShadow,
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  date: { zIndex: 3, alignItems: 'center' },
  star: { top: 0, left: 0 },
});
