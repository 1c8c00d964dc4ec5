/*
 * Scatters five sparkle pictures over a tinted panel at the top of the page, each fading in after
 * a delay of its own entry. The caller passes the top safe area inset, and the positions count
 * from below it.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';

const { long, delayed, normal } = AnimationDurations;
/**
 * Delays and not the order of the list decide who comes first: the last entry has a delay of 0,
 * and the two yellow ones share theirs. Each entry sets left or right, never both. Top and left
 * together form the React key, so a new entry needs a pair of its own.
 */
const sparkles = [
  { name: ImageName.SPARKLE, width: 28, height: 36, delay: long, top: scaleHeight(0, 8), left: 132 },
  {
    name: ImageName.SPARKLE_YELLOW,
    width: 48,
    height: 62,
    delay: delayed,
    top: scaleHeight(4, 20),
    left: 16,
  },
  {
    name: ImageName.SPARKLE_YELLOW,
    width: 28,
    height: 36,
    delay: delayed,
    top: scaleHeight(56, 68),
    right: 4,
  },
  { name: ImageName.SPARKLE_BLUE, width: 42, height: 56, delay: 1400, top: scaleHeight(112, 120), left: 12 },
  { name: ImageName.SPARKLE_BLUE, width: 42, height: 56, delay: 0, top: scaleHeight(56, 68), left: 170 },
];

/** They come out one by one above the sheet. */
export const Sparkles = ({ top: inset }: { top: number }) => (
  <View style={[styles.sparkles, { paddingTop: inset }]}>
    <View style={styles.sky}>
      {sparkles.map(({ name, width, height, delay, top, left, right }) => (
        <Animated.View
          key={`${top}-${left}`}
          entering={FadeIn.delay(delay).duration(normal)}
          style={{ position: 'absolute', top, left, right }}
        >
          <Image name={name} width={width} height={height} />
        </Animated.View>
      ))}
    </View>
  </View>
);

/**
 * Absolute children ignore their parent's padding. The inner sky starts below the inset, so
 * sparkles placed in it stay clear of the status bar.
 */
const styles = StyleSheet.create({
  sparkles: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 600,
    backgroundColor: rebrandColors.blueTint3,
  },
  sky: { flex: 1 },
});
