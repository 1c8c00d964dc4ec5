/*
 * Draws one pressable row: a tinted tile with a picture, a label, and at the end a chevron or a
 * spinner. It is driven by its props alone, and isBusy changes the press, the look and what screen
 * readers are told together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ListItem } from '@/ui/lists/ListItem';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize } from '@/ui/text/Text';
import { Radii } from '@/ui/tokens/spacing';

type Props = {
  /**
   * Used as the testID, by which tests can find the row.
   */
  id: string;
  label: string;
  /** A picture by its name, with its width and height; or any other. */
  icon: [name: ImageName, width: number, height: number] | ReactNode;
  color: string;
  /**
   * Turns the whole tile by 180 degrees. As the tile is a square with even corners, just the
   * picture looks turned.
   */
  isUpsideDown?: boolean;
  /**
   * Blocks the press, fades tile and label to half, and puts the spinner where the chevron was.
   * Left out, it counts as not busy.
   */
  isBusy?: boolean;
  onPress: () => void;
};

/** One thing that can be done with the card. */
export const ManageItem = ({ id, label, icon, color, isUpsideDown, isBusy, onPress }: Props) => (
  <Touchable testID={id} accessibilityRole="button" aria-busy={isBusy} disabled={isBusy} onPress={onPress}>
    <ListItem
      containerStyles={styles.row}
      Avatar={
        <View
          aria-hidden
          style={[
            styles.tile,
            { backgroundColor: color },
            isUpsideDown && styles.upsideDown,
            isBusy && styles.busy,
          ]}
        >
          {Array.isArray(icon) ? <Image name={icon[0]} width={icon[1]} height={icon[2]} /> : icon}
        </View>
      }
      Left={
        <Text size={TextSize.BODY} style={isBusy && styles.busy}>
          {label}
        </Text>
      }
      Right={
        isBusy ? (
          <LoadingSpinner style={styles.spinner} />
        ) : (
          <SVGComponent name={SVGName.CHEVRON} width={10} height={12} />
        )
      }
    />
  </Touchable>
);

/**
 * A picture 27 wide leaves 6.5 on either side in the tile of 40.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 0, paddingVertical: 10 },
  tile: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: Radii.L },
  upsideDown: { transform: [{ rotate: '180deg' }] },
  busy: { opacity: 0.5 },
  spinner: { width: 24, height: 24 },
});
