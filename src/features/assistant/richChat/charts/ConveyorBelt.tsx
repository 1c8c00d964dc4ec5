/*
 * Draws two identical rows, each as wide as the window, and moves them left one behind the other
 * so that the band of pictures has no gap or end. One motion per row depends on the window's width
 * alone, while the eyes' angle is state that changes on an interval. All eyes in both rows share
 * that one angle.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { randomness } from '@/platform/randomness';
import { Clip } from '@/ui/animation/Clip';
import { useReducedMotion } from '@/ui/animation/css';
import { timeline } from '@/ui/animation/timeline';
import { calculateEyeBallDimensions, EyeBall } from '@/ui/decoration/EyeBall';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { getAngleOfLine } from '@/utils/geometry';
import { useInterval } from '@/utils/hooks';

/** Milliseconds in which the pictures pass the window once, and between two glances. */
const LEG = 1500;
const GLANCE = 750;

type Props = {
  image?: ImageName;
  imageWidth?: number;
  imageHeight?: number;
  /** The belt runs in any case. */
  animateIn?: boolean;
};

/** Pictures that pass by for ever, from right to left. */
export function ConveyorBelt({ image, imageWidth = 100, imageHeight = 100 }: Props) {
  const { width } = useWindowDimensions();
  const angle = useGlance(image === ImageName.EYE, imageWidth, imageHeight);
  // After one leg the first row is at -1 and jumps to 1 in no time, unseen, just as the second
  // fills the window; after two legs the second starts over while the first is back at 0.
  // Memoised, since each glance renders the belt again and must not build new motions.
  const [first, second] = useMemo(() => {
    const look = (place: number) => ({ transform: [{ translateX: place * width }] });
    const options = { easing: 'linear', isLoop: true } as const;
    return [
      timeline(look, [0, { to: -1, over: LEG }, { to: 1, over: 0 }, { to: 0, over: LEG }], options),
      // Its place is beyond the edge.
      timeline(look, [0, { to: -2, over: 2 * LEG }], options),
    ];
  }, [width]);

  // Whole pictures only: a window of 390 with pictures of 100 gives 3 slots of 130. A picture
  // wider than the window gives none.
  const count = Math.floor(width / imageWidth);
  const slots = Array.from({ length: count }, (_, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the slots differ by nothing else
    <View key={index} style={[styles.slot, { width: width / count }]}>
      <View style={{ width: imageWidth, height: imageHeight }}>
        {image === ImageName.EYE ? (
          <EyeBall {...calculateEyeBallDimensions(imageWidth)} left={0} top={0} rotateAngle={angle} />
        ) : (
          <Image name={image} width={imageWidth} height={imageHeight} />
        )}
      </View>
    </View>
  ));

  return (
    <View aria-hidden style={[styles.belt, { height: imageHeight }]}>
      <Clip motion={first} style={[styles.row, { width }]}>
        {slots}
      </Clip>
      <Clip motion={second} style={[styles.row, { width, left: width }]}>
        {slots}
      </Clip>
    </View>
  );
}

/** Where all eyes look: somewhere else every now and then. */
function useGlance(hasEyes: boolean, width: number, height: number) {
  const isStill = useReducedMotion();
  const [angle, setAngle] = useState(0);
  const eye = calculateEyeBallDimensions(width);
  // A draw of 0.75 with a reach of 100 gives 50.
  const somewhere = (reach: number) => (2 * randomness.number() - 1) * reach;
  useInterval(
    () =>
      setAngle(
        getAngleOfLine(
          { x: somewhere(width), y: somewhere(height) },
          { x: eye.width / 2, y: eye.height / 2 },
        ),
      ),
    hasEyes && !isStill ? GLANCE : undefined,
  );
  return angle;
}

const styles = StyleSheet.create({
  belt: { justifyContent: 'center' },
  row: { position: 'absolute', flexDirection: 'row' },
  slot: { alignItems: 'center' },
});
