/*
 * Draws a banner whose picture sticks out above its coloured box. The picture is placed absolutely
 * and takes no room of its own, so the box makes room for it through sizes worked out from the two
 * constants below. Without onPress the banner is disabled and has no button role.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { optionsCopy } from './optionsCopy';

const copy = optionsCopy.ADVANCE_INCENTIVE_BANNER;

type Props = { style?: StyleProp<ViewStyle>; onPress?: () => void };

/** Cash on the card makes the next advance higher. */
export const AdvanceTopupIncentiveBanner = ({ style, onPress }: Props) => (
  <Touchable
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.banner, style]}
  >
    <View aria-hidden style={styles.picture}>
      <Image name={ImageName.CAKE_CARD} width={PICTURE} height={PICTURE} />
    </View>
    <Header
      uppercase
      centered
      size={32}
      lineHeight={32}
      weight={HeaderWeight.BOLD}
      color={rebrandColors.white}
    >
      {copy.TITLE}
    </Header>
    <Text centered size={TextSize.BODY} lineHeight={22} color={rebrandColors.white}>
      {copy.DESCRIPTION}
    </Text>
  </Touchable>
);

/**
 * Width and height of the picture. It is read when the component renders, so it may stand below
 * it.
 */
const PICTURE = 129;
/** How far the cake rises above the box. */
const RISE = 48;

/**
 * Of the 129, 48 rise above the box and 129 - 48 = 81 lie inside it, so the top padding is 81 plus
 * a small space. The margin keeps the rising part off what comes before; a marginTop from the
 * caller would replace it.
 */
const styles = StyleSheet.create({
  banner: {
    gap: Spacing.XXS,
    marginTop: RISE,
    padding: Spacing.S,
    paddingTop: PICTURE - RISE + Spacing.XXS,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.litLavendar,
  },
  picture: { position: 'absolute', top: -RISE, left: 0, right: 0, alignItems: 'center' },
});
