import { useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ImageName, screenPictures } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { getAngleOfLine, type Point } from '@/utils/geometry';
import { useOnChange } from '@/utils/hooks';

/** Where an eye stands in its parent, in points. */
export type EyeBox = {
  left?: number;
  top?: number;
  right?: number;
  bottom?: number;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
};

type Props = EyeBox & {
  /** Degrees: 0 looks left, 90 up, 180 right, -90 down. */
  rotateAngle: number;
  /** Where a new eye looks, until its angle first changes. */
  startAngle?: number;
  /** Black words can be read on it. */
  isPale?: boolean;
};

export function EyeBall({
  rotateAngle,
  startAngle,
  isPale,
  width,
  height,
  left,
  top,
  right,
  bottom,
  style,
}: Props) {
  const angle = useSharedValue(startAngle || -45);
  const isNew = useRef(true);

  useOnChange(() => {
    if (!isNew.current) angle.value = withTiming(rotateAngle, { duration: AnimationDurations.short });
    isNew.current = false;
  }, [rotateAngle]);

  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }));
  const turnBack = useAnimatedStyle(() => ({ transform: [{ rotate: `${-angle.value}deg` }] }));
  const orbit = height - height / 2.4;
  const pupil = height / 2.6;

  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={[styles.eye, { left, top, right, bottom, width, height }, style]}
    >
      <Image name={ImageName.EYE_SCLERA} width={width} height={height} />
      <Animated.View style={[StyleSheet.absoluteFill, styles.centred, turn]}>
        <View style={[styles.orbit, { width: orbit, height: orbit }]}>
          <Animated.View style={turnBack}>
            <Image
              name={ImageName.EYE_IRIS}
              source={isPale ? screenPictures.paleIris : undefined}
              width={pupil}
              height={pupil}
            />
          </Animated.View>
        </View>
      </Animated.View>
    </View>
  );
}

/** The white of an eye is wider than high. */
export const calculateEyeBallDimensions = (width: number) => ({ width, height: width / 1.6 });

/** Where something was pressed. A keyboard or a screen reader presses nowhere in particular, and eyes don't follow it. */
export const pressedPoint = (event?: GestureResponderEvent): Point => ({
  x: event?.nativeEvent?.pageX ?? Number.NaN,
  y: event?.nativeEvent?.pageY ?? Number.NaN,
});

/** The angles that make each eye look at one point, and the way to set that point. */
export function useEyeBallPositions(eyes: readonly EyeBox[]) {
  const [angles, setAngles] = useState(() => eyes.map(() => 0));
  const lookAt = (point: Point) => {
    if (Number.isNaN(point.x + point.y)) return;
    setAngles(
      eyes.map(({ left = 0, top = 0, width, height }) =>
        getAngleOfLine(point, { x: left + width / 2, y: top + height / 2 }),
      ),
    );
  };
  return [angles, lookAt] as const;
}

const styles = StyleSheet.create({
  eye: { position: 'absolute', zIndex: -1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  orbit: { alignItems: 'flex-start', justifyContent: 'center' },
});
