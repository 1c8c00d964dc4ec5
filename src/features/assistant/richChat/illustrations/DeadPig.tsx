/*
 * Drops a picture from one window height above its place, with an optional shadow that grows as
 * the body nears. Body and shadow share one course and one set of options, so they land together.
 * The layer around the shadow also grows, by a shared value that the caller owns and this
 * component drives to 1.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Clip } from '@/ui/animation/Clip';
import { bounce } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';

const { second } = AnimationDurations;

type Props = {
  /**
   * The width to fit into: the picture's own size is worked out from it.
   */
  width: number;
  /** The size of the shadow's layer, which grows from here to 1. */
  initialScaleValue: SharedValue<number>;
  shadowAsset?: ImageName;
  imageAsset?: ImageName;
};

/** A pig, or what you will, that drops from the sky and bounces. */
export function DeadPig(props: Props) {
  const { width, initialScaleValue, shadowAsset, imageAsset = ImageName.PIG_BODY } = props;
  const { height } = useWindowDimensions();
  const size = scaleHeight(width / 1.5, width);

  // The caller chooses where the growth starts, by the value that it puts in before mounting. It
  // takes the same second that the body waits before it falls, so the layer is full size when the
  // fall begins.
  useEffect(() => {
    initialScaleValue.value = withTiming(1, { duration: second });
  }, [initialScaleValue]);
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: initialScaleValue.value }] }));

  // `above` runs from -height to 0. At -800 the shadow has 0.2 of its opacity and size, and at 0
  // it has all of both. Beyond 1000 points the sum would be negative, so it is held at 0.
  const [fall, land] = useMemo(() => {
    const course: Parameters<typeof timeline>[1] = [-height, { to: 0, over: second }];
    const options = { delay: second, easing: bounce };
    // The shadow is as faint and small as the body is high above it.
    const nearness = (above: number) => Math.max(1 + above / 1000, 0);
    return [
      timeline(above => ({ transform: [{ translateY: above }] }), course, options),
      timeline(
        above => ({ opacity: nearness(above), transform: [{ scale: nearness(above) }] }),
        course,
        options,
      ),
    ];
  }, [height]);

  // The shadow's two scales sit on two nested views, because one `transform` would replace the
  // other. With a size of 200 the shadow starts at 160 and ends at 210, just below the body, which
  // is drawn over it.
  return (
    <View aria-hidden>
      {shadowAsset && (
        <Animated.View style={[styles.shadow, { top: (4 * size) / 5 }, grown]}>
          <Clip motion={land} style={styles.right}>
            <Image name={shadowAsset} width={size} height={size / 4} />
          </Clip>
        </Animated.View>
      )}
      <Clip motion={fall} style={styles.right}>
        <Image name={imageAsset} width={size} height={size} />
      </Clip>
    </View>
  );
}

const styles = StyleSheet.create({
  shadow: { position: 'absolute', width: '100%' },
  right: { alignItems: 'flex-end' },
});
