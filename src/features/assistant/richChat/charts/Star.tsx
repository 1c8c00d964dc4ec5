/*
 * Loops a single motion over a picture of a star, or draws nothing at all while it is not wanted.
 * The motion is built once for the module, so all stars share it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';

const SIZE = 30;
const { normal } = AnimationDurations;

/**
 * Progress 0 is a star of no size, 15 points right and down and turned by -280 degrees; at 0.5 it
 * is 7.5 points off, at -140 degrees and half size. Ending at 0, where it began, the loop shows no
 * jump.
 */
const shine = timeline(
  progress => ({
    transform: [
      { translateX: (SIZE / 2) * (1 - progress) },
      { translateY: (SIZE / 2) * (1 - progress) },
      { rotate: `${-280 * (1 - progress)}deg` },
      { scale: progress },
    ],
  }),
  [0, { to: 1, over: normal }, { to: 1, over: 2000 }, { to: 0, over: normal }],
  { isLoop: true },
);

type Props = { animateIn: boolean; style?: StyleProp<ViewStyle> };

/** For what is right: spins in, shines for a while, shrinks away, and comes again. */
export const Star = ({ animateIn, style }: Props) =>
  animateIn ? (
    <View style={[styles.star, style]}>
      <Clip motion={shine}>
        <Image name={ImageName.GOLD_STAR} width={SIZE} height={SIZE} />
      </Clip>
    </View>
  ) : null;

const styles = StyleSheet.create({
  star: { position: 'absolute', opacity: 0.85, pointerEvents: 'none' },
});
