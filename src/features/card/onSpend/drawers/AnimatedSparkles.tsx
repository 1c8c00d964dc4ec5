import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Moving } from '@/ui/animation/Moving';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';

export type Sparkle = {
  name: ImageName;
  width: number;
  height: number;
  /** Until it begins to show, in milliseconds, as is the next: until it fully shows. */
  delay: number;
  duration?: number;
  /** Its place. */
  style: ViewStyle;
};

type Props = { sparkles: readonly Sparkle[]; style?: StyleProp<ViewStyle> };

/** Pictures that light up one after another, and stay. */
export const AnimatedSparkles = ({ sparkles, style }: Props) => (
  <View aria-hidden style={[styles.sky, style]}>
    {sparkles.map(({ name, width, height, delay, duration, style: place }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list is fixed
      <Moving key={index} motion="fadeIn" delay={delay} duration={duration} style={[styles.sparkle, place]}>
        <Image name={name} width={width} height={height} />
      </Moving>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sky: { width: '100%', height: 600, pointerEvents: 'none' },
  sparkle: { position: 'absolute' },
});
