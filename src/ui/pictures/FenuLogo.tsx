/*
 * Draws the logo in two forms: one placed absolutely below the safe area, pressable, with shadow
 * and badge, and a plain one that is just the drawing with its default colours and size. In the
 * first, colours are settled in steps: the inverted flag picks a pair, and explicit colours
 * override it.
 */
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { castShadow } from '@/ui/tokens/castShadow';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * Exported so that screens can leave room for the logo, which takes none in the layout itself.
 */
export const LOGO_HEIGHT = 40;

type Props = {
  style?: StyleProp<ViewStyle>;
  /** White with blue lettering, for coloured pages. */
  invertedColors?: boolean;
  noShadow?: boolean;
  /** A red dot: something new waits behind the logo. */
  badgeVisible?: boolean;
  onPress?: () => void;
  /**
   * Changes the accent colour alone; the fill stays as chosen, and an explicit accentColor still
   * wins.
   */
  isGreyscale?: boolean;
  fillColor?: string;
  accentColor?: string;
};

/** The product's logo at the top of a screen. */
export function FenuLogo({
  style,
  invertedColors,
  noShadow,
  badgeVisible,
  onPress,
  isGreyscale,
  fillColor,
  accentColor,
}: Props) {
  // The logo is positioned absolutely, so the safe-area inset has to be added by hand to clear a
  // notch or status bar.
  const { top } = useSafeArea();
  const [fill, lettering] = invertedColors
    ? [rebrandColors.white, rebrandColors.blue]
    : [rebrandColors.blue, rebrandColors.white];

  // The caller's style follows the computed top and can replace it. The shadow belongs to the
  // inner view, which leaves the badge outside it.
  return (
    <OnPressScale onPress={onPress} style={[styles.logo, { top: top + Spacing.S }, style]}>
      <View style={!noShadow && shadow} role="img" aria-label="Fenu">
        <SVGComponent
          name={SVGName.FENU_LOGO}
          width={70}
          height={LOGO_HEIGHT}
          fillColor={fillColor || fill}
          accentColor={accentColor || (isGreyscale ? rebrandColors.grey : lettering)}
        />
      </View>
      {badgeVisible && <View style={styles.badge} />}
    </OnPressScale>
  );
}

type CardLogoProps = { color?: string; textColor?: string; width?: number; height?: number };

/** The plain logo, as on the card. */
export const FenuCardLogo = ({
  color = rebrandColors.white,
  textColor = rebrandColors.blue,
  width = 54,
  height = 32,
}: CardLogoProps) => (
  <SVGComponent
    name={SVGName.FENU_LOGO}
    width={width}
    height={height}
    fillColor={color}
    accentColor={textColor}
  />
);

// A browser's box shadow would show the logo's box; phones follow its outline by themselves.
const shadow = Platform.select<ViewStyle>({
  web: { filter: 'drop-shadow(3px 0 10px rgba(0, 0, 0, 0.3))' },
  default: castShadow({ color: colors.black, x: 3, y: 0, blur: 10, opacity: 0.3 }, { elevation: 4 }),
});

/**
 * The badge's negative top lets it stick out 6 above the logo.
 */
const styles = StyleSheet.create({
  logo: { position: 'absolute', alignSelf: 'center', zIndex: 1 },
  badge: {
    position: 'absolute',
    top: -6,
    right: 0,
    width: 13,
    height: 13,
    borderRadius: 6.5,
    backgroundColor: rebrandColors.red,
  },
});
