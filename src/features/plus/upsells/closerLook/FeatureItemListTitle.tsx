/*
 * Draws a framed line of text with a tick at its end and two sparkles over its upper left corner.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/**
 * The frame has no border color of its own, so a caller on a dark ground passes one in `style`,
 * next to `textStyle` and `tickColor`. The passed styles come last and win.
 */
type Props = {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  tickColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Heads a list of features with all those that the smaller plans have. */
export const FeatureItemListTitle = ({ text, textStyle, tickColor = rebrandColors.black, style }: Props) => (
  <View style={[styles.frame, style]}>
    <Image name={ImageName.SPARKLE_YELLOW} width={26} height={35} style={styles.sparkle} />
    <Image name={ImageName.SPARKLE_YELLOW} width={19} height={25} style={styles.smallSparkle} />
    <Text size={TextSize.BODY} weight={TextWeight.SEMIBOLD} style={[styles.text, textStyle]}>
      {text}
    </Text>
    <SVGComponent name={SVGName.TICK_THIN_CIRCLE} width={24} height={24} strokeColor={tickColor} />
  </View>
);

/**
 * The sparkles are placed absolutely, so they take no part in the row or its gaps. The large one
 * is 35 high and starts 25 above the frame, which leaves about 10 within it; the vertical margin
 * of 28 makes room for those 25.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    marginVertical: 28,
    padding: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.L,
  },
  sparkle: { position: 'absolute', top: -25, left: 22 },
  smallSparkle: { position: 'absolute', top: -10, left: 7 },
  text: { flex: 1 },
});
