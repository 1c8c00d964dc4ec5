/*
 * Draws the marks of the choice controls, a tick in a square and a dot in a circle, from props
 * alone. The tick and the empty square are separate views that replace each other, so each change
 * plays an entrance. The circle stays mounted instead: its colours pass over by a transition, and
 * only the dot inside it comes and goes.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { BounceIn, css, ZoomIn } from 'react-native-reanimated';
import { controlPictures } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

type CheckBoxTickProps = { isChecked?: boolean; isDisabled?: boolean; iconStyle?: StyleProp<ViewStyle> };

/** A ticked square. It enters anew with each change. */
export function CheckBoxTick({ isChecked, isDisabled, iconStyle }: CheckBoxTickProps) {
  // Both branches put the same component in the same place, so without different keys React would
  // update one view and no entrance would run. A change of `isDisabled` only swaps the picture and
  // replays nothing.
  return isChecked ? (
    <Animated.View key="checked" entering={BounceIn.duration(AnimationDurations.standard)} style={iconStyle}>
      <Image
        source={isDisabled ? controlPictures.checkbox_selected_disabled : controlPictures.checkbox_selected}
        width={32}
        height={32}
      />
    </Animated.View>
  ) : (
    <Animated.View
      key="unchecked"
      entering={ZoomIn.duration(AnimationDurations.tiny)}
      style={[styles.square, iconStyle]}
    />
  );
}

export function CheckBoxDot({ isChecked }: { isChecked?: boolean }) {
  // The faint colours hold only while unchecked, since `Circle` lays its checked colours over
  // them.
  return <Circle isChecked={isChecked} dotSize={11} style={styles.faint} />;
}

type CircleProps = {
  isChecked?: boolean;
  dotSize: number;
  style?: StyleProp<ViewStyle>;
  checkedStyle?: StyleProp<ViewStyle>;
};

/** A dot in a circle. */
export function Circle({ isChecked, dotSize, style, checkedStyle }: CircleProps) {
  return (
    <Animated.View style={[styles.circle, style, isChecked && styles.checkedCircle, checkedStyle]}>
      {isChecked && (
        <Animated.View
          entering={ZoomIn.duration(AnimationDurations.normal)}
          style={[styles.dot, { width: dotSize, height: dotSize, borderRadius: dotSize / 2 }]}
        />
      )}
    </Animated.View>
  );
}

/**
 * Comes from Reanimated because the circle carries transition properties. A radius of 32 on a side
 * of 32 is more than half, so the shape is fully round; the dot's radius is exactly half its size,
 * 5.5 for 11.
 */
const styles = css.create({
  square: {
    width: 32,
    height: 32,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    backgroundColor: colors.white,
  },
  circle: {
    width: 32,
    height: 32,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: rebrandColors.blackTint1,
    alignItems: 'center',
    justifyContent: 'center',
    transitionProperty: ['backgroundColor', 'borderColor'],
    transitionDuration: AnimationDurations.standard,
  },
  faint: { borderColor: colors.lightGrey, backgroundColor: colors.white },
  checkedCircle: { backgroundColor: rebrandColors.white, borderColor: rebrandColors.green },
  dot: { backgroundColor: rebrandColors.black },
});
