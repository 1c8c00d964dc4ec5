/*
 * Draws a promotional card that is a single press target, with a header, a pill that looks like a
 * button, and decorative sparkles around them. A press anywhere, the pill included, runs the
 * caller's handler, because the pill is a plain view with no handler of its own. The optional
 * pointer is a sibling of the card and not its child, since the card clips whatever crosses its
 * edges.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

type Props = {
  header: string;
  onPress: () => void;
  /** A tail that points at what lies above. */
  hasPointer?: boolean;
  /**
   * Goes to the outer pressable, not to the coloured card inside it, so it suits margins and
   * placement rather than the card's own look.
   */
  style?: StyleProp<ViewStyle>;
};

const CTA = 'Go Premium';

/** Offers the paid plan. */
export const PremiumUnlockUpsellCard = ({ header, onPress, hasPointer, style }: Props) => (
  <OnPressScale onPress={onPress} style={style}>
    {hasPointer && <View style={styles.pointer} />}
    <View style={styles.card}>
      <Header
        weight={HeaderWeight.BOLD}
        size={TextSize.SMALL_TITLE}
        lineHeight={28}
        color={rebrandColors.white}
      >
        {header}
      </Header>
      <View style={styles.pill}>
        <Text centered size={TextSize.BODY} color={rebrandColors.blue}>
          {CTA}
        </Text>
      </View>
      <Sparkle style={{ top: -24, right: 64 }} />
      <Sparkle style={{ top: -16, right: -24 }} />
      <Sparkle style={{ bottom: 16, right: 16 }} />
      <Sparkle name="sparkle" width={28} height={32} style={{ top: 24, right: 32 }} />
      <Sparkle name="sparkle_yellow" width={64} height={84} style={{ top: 32, right: 64 }} />
      <Sparkle name="sparkle_yellow" width={48} height={62} style={{ bottom: -40, right: 40 }} />
    </View>
  </OnPressScale>
);

/**
 * The style takes only offsets: size comes from the width and height given to the picture.
 */
type SparkleProps = {
  name?: ImageName;
  width?: number;
  height?: number;
  style: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;
};

/**
 * Taken out of the layout, so sparkles never push the header or the pill. The base style's
 * negative zIndex keeps them behind both where they overlap, and they are hidden from screen
 * readers as mere decoration.
 */
export const Sparkle = ({ name = 'sparkle_blue', width = 40, height = 56, style }: SparkleProps) => (
  <View style={[styles.sparkle, style]} aria-hidden>
    <Image name={name} width={width} height={height} />
  </View>
);

/**
 * The pointer is a 20-point square turned by 45 degrees. Its centre lies 4 points below the top
 * edge (-6 + 10) and half its diagonal is about 14, so a tip of about 10 points shows above the
 * card. The card is drawn later in the same colour and hides the rest, so both colours must change
 * together.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 140,
    overflow: 'hidden',
    padding: Spacing.S,
    borderRadius: Radii.L,
    justifyContent: 'space-between',
    backgroundColor: rebrandColors.naughtyNavy,
  },
  pill: {
    width: 122,
    minHeight: 28,
    borderRadius: Radii.M,
    justifyContent: 'center',
    backgroundColor: rebrandColors.white,
  },
  pointer: {
    position: 'absolute',
    top: -6,
    left: 48,
    width: 20,
    height: 20,
    transform: [{ rotate: '45deg' }],
    backgroundColor: rebrandColors.naughtyNavy,
  },
  sparkle: { position: 'absolute', zIndex: -1 },
});
