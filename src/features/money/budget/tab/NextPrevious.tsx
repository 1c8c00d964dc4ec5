import { StyleSheet } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { SCREEN_WIDTH } from '@/ui/tokens/screenScaleUtils';

const WIDTH = 70;
const HEIGHT = 56;

type Props = { animateIn: boolean; onPress: () => void; isRight?: boolean };

/** An arrow at the edge, that leaves by it when there is nothing further on that side. */
export const NextPrevious = ({ animateIn, onPress, isRight = false }: Props) => (
  <Animated.View
    aria-hidden={!animateIn}
    style={[
      styles.place,
      isRight ? styles.right : styles.left,
      !animateIn && { opacity: 0, transform: [{ translateX: isRight ? WIDTH / 2 : -WIDTH / 2 }] },
    ]}
  >
    <Touchable
      accessibilityRole="button"
      aria-label={isRight ? 'Next budget' : 'Previous budget'}
      disabled={!animateIn}
      onPress={onPress}
      style={[styles.pill, isRight ? styles.towardsRight : styles.towardsLeft]}
    >
      <SVGComponent
        name={SVGName.ARROW_SKETCH}
        width={16}
        height={16}
        fillColor={rebrandColors.white}
        strokeColor={rebrandColors.white}
        style={!isRight && styles.turned}
      />
    </Touchable>
  </Animated.View>
);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    // On the narrowest phones the labels of the coins reach to the edge, but the sums below them don't.
    top: SCREEN_WIDTH < 360 ? '82%' : '50%',
    marginTop: -HEIGHT / 2,
    opacity: 1,
    transform: [{ translateX: 0 }],
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: AnimationDurations.normal,
  } as object,
  left: { left: -WIDTH / 2 },
  right: { right: -WIDTH / 2 },
  pill: {
    width: WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  // The half of the pill that can be seen.
  towardsLeft: { alignItems: 'flex-end', paddingRight: 10 },
  towardsRight: { alignItems: 'flex-start', paddingLeft: 10 },
  turned: { transform: [{ rotate: '180deg' }] },
});
