/*
 * Lays moving pictures over the whole of a success page. The star turns without end, the card
 * fades in after one normal duration, and the octopus slides in from the left after two, so they
 * come one after another. A crowded page drops the octopus and shrinks the card.
 */
import { StyleSheet, View } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { Moving } from '@/ui/animation/Moving';
import { timeline } from '@/ui/animation/timeline';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaledValue } from '@/utils/scaledValue';

const { normal, long } = AnimationDurations;
/**
 * Milliseconds for one full turn of the star.
 */
const LAP = 8000;
const OUTSIDE = -300;

/**
 * Goes from OUTSIDE to the picture's own place: progress 0 gives -300, 0.5 gives -150 and 1 gives
 * 0.
 */
const arrival = timeline(
  progress => ({ transform: [{ translateX: OUTSIDE * (1 - progress) }] }),
  [0, { to: 1, over: long }],
  { delay: 2 * normal },
);
/**
 * A quarter of the lap, 2000 ms, gives 90 degrees. The pace is linear and 360 degrees look like 0,
 * so the loop has no visible seam.
 */
const turning = timeline(
  turn => ({ transform: [{ rotate: `${360 * turn}deg` }] }),
  [0, { to: 1, over: LAP }],
  { easing: 'linear', isLoop: true },
);

type Props = {
  /** The words leave no room for the octopus, and less for the card. */
  isCrowded?: boolean;
};

/** An octopus with a drink, a winged card and a star: something about the card has worked. */
export const PartyPictures = ({ isCrowded }: Props) => {
  // The height follows at 0.58 of this: an unscaled 220 would give 127.6, and 165 would give 95.7.
  const card = scaledValue(isCrowded ? 165 : 220);
  return (
    <View style={StyleSheet.absoluteFill}>
      <Clip motion={turning} style={styles.star}>
        <SVGComponent
          name={SVGName.STAR_BADGE}
          width={scaledValue(130)}
          height={scaledValue(130)}
          fillColor={rebrandColors.purple}
        />
      </Clip>
      <Moving motion="fadeInUp" delay={normal} duration={long} style={styles.card}>
        <Image name={ImageName.CARD_WINGED} width={card} height={card * 0.58} />
      </Moving>
      {!isCrowded && (
        <Clip motion={arrival} style={styles.octopus}>
          <Image name={ImageName.OCTOPUS_DRINK} width={scaledValue(170)} height={scaledValue(170)} />
        </Clip>
      )}
    </View>
  );
};

/**
 * The negative offsets let card and octopus stick out over the screen's edge.
 */
const styles = StyleSheet.create({
  star: { position: 'absolute', top: '5%', left: '6%' },
  card: { position: 'absolute', top: '9%', right: '-10%' },
  octopus: { position: 'absolute', bottom: 0, left: '-8%' },
});
