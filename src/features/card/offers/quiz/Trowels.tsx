/*
 * Scatters four trowels over the page as mere decoration, by handing each group's picture and
 * positions to an IconArrangement.
 */
import { StyleSheet, View } from 'react-native';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { IconArrangement } from '@/ui/pictures/IconArrangement';
import { Image } from '@/ui/pictures/Image';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';

/**
 * One group for each picture size: three places for the small trowel and one for the large.
 * Negative offsets are meant to reach past the edges.
 */
const groups = [
  {
    Icon: () => <Image name={ImageName.TROWEL} width={118} height={87} />,
    iconPositions: [
      { top: scaleHeight(-70, -40), right: 100 },
      { top: scaleHeight(130, 120), right: -120 },
      { top: scaleHeight(135, 175), left: -94 },
    ],
  },
  {
    Icon: () => <Image name={ImageName.TROWEL} width={146} height={109} />,
    iconPositions: [{ top: scaleHeight(25, 65), right: 50 }],
  },
];

/** The builder's tools, left lying all over the page. */
export const Trowels = () => (
  <View aria-hidden style={styles.place}>
    {groups.map((group, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list is fixed
      <IconArrangement key={index} {...group} />
    ))}
  </View>
);

/**
 * Cuts off whatever reaches past the page and lets touches through to the quiz.
 */
const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
