/*
 * Draws one row of a plan's benefits: an icon on the left, and beside it an optional title, the
 * text and an optional second line. The look is set by the parent through flags and styles, which
 * are gathered in `look` apart from the content.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

type Props = {
  /**
   * Left out, the text moves up and no empty line remains.
   */
  title?: string;
  /** May hold markup, as the texts of all offers. */
  text: string;
  /**
   * Shown in blue whether or not it can be tapped.
   */
  secondaryText?: string;
  /**
   * Also decides the accessibility role: without a handler the second line is not announced as a
   * link. It has no effect unless `secondaryText` is given.
   */
  secondaryOnPress?: () => void;
  /**
   * Lays a lilac background behind the whole row.
   */
  isHighlighted?: boolean;
  /**
   * Makes the stroke white on the blue fill. Otherwise the stroke is the same blue as the fill and
   * does not stand out; the icon keeps its size, so rows stay aligned.
   */
  displayTick?: boolean;
  /**
   * Applied last to the row, so it can override the highlight as well.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the main text, not the title or the second line.
   */
  textStyle?: StyleProp<TextStyle>;
};

/** One thing that a plan brings, ticked off. */
export const FeatureItem = ({ title, text, secondaryText, secondaryOnPress, ...look }: Props) => (
  <View style={[styles.wrap, look.isHighlighted && styles.highlighted, look.style]}>
    <SVGComponent
      name={SVGName.TICK_THIN_CIRCLE}
      width={23}
      height={23}
      fillColor={rebrandColors.blue}
      strokeColor={look.displayTick ? rebrandColors.white : rebrandColors.blue}
    />
    <View style={styles.column}>
      {title && (
        <Text size={TextSize.BODY} weight={TextWeight.SEMIBOLD} lineHeight={22}>
          {title}
        </Text>
      )}
      <Text hasRichText lineHeight={20} style={look.textStyle}>
        {text}
      </Text>
      {secondaryText && (
        <Text
          size={15}
          color={rebrandColors.blue}
          accessibilityRole={secondaryOnPress && 'link'}
          onPress={secondaryOnPress}
        >
          {secondaryText}
        </Text>
      )}
    </View>
  </View>
);

/**
 * The column takes the width left by the icon, which lets long texts wrap.
 */
const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', gap: Spacing.XS, padding: Spacing.XXS, borderRadius: Radii.M },
  highlighted: { backgroundColor: colors.lilac },
  column: { flex: 1, gap: Spacing.XXXS },
});
