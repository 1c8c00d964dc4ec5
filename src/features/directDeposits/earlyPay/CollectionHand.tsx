/*
 * Draws the hand and, on request, money above it, which is positioned absolutely so that its
 * arrival doesn't move the hand.
 */
import { StyleSheet, View } from 'react-native';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { scaleHeight, scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { SHRINK } from './earlyPayLayout';

/** An open hand at the lower edge of the page; money falls into it once there is some. */
export const CollectionHand = ({ showDollars = false }: { showDollars?: boolean }) => (
  <View style={styles.hand}>
    <Image
      name={ImageName.OPEN_PALM_HAND}
      width={scaleWidth(280, 299) * SHRINK}
      height={scaleHeight(162, 172) * SHRINK}
    />
    {showDollars && (
      <Image
        name={ImageName.FALLING_DOLLARS}
        width={scaleHeight(128, 154)}
        height={scaleHeight(154, 180)}
        style={styles.dollars}
      />
    )}
  </View>
);

/**
 * The 65% is taken of the container's height: in one 160 high, the money's lower edge stands 104
 * above the bottom.
 */
const styles = StyleSheet.create({
  hand: { alignItems: 'center', marginBottom: scaleHeight(-45, 0) * SHRINK },
  dollars: { position: 'absolute', bottom: '65%' },
});
