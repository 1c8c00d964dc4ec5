/*
 * Draws a centred title with a grey line of text beneath it. It holds no state, and the caller
 * gives the words.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';

type Props = {
  title: string;
  subtitle: string;
  /**
   * Changes the letters alone: the line height stays at 20.
   */
  subtitleSize?: number;
  /**
   * Applies to the title, not to the subtitle.
   */
  uppercase?: boolean;
  /**
   * Goes on the outer view, so margins set here move both texts together.
   */
  style?: StyleProp<ViewStyle>;
};

/** Begins the pages and drawers that set up what a budget is made of. */
export const IncomeHeader = ({ title, subtitle, subtitleSize = TextSize.BODY, uppercase, style }: Props) => (
  <View style={style}>
    <Header
      centered
      uppercase={uppercase}
      size={scaleWidth(40, TextSize.PAGE_TITLE)}
      lineHeight={44}
      weight={HeaderWeight.BOLD}
    >
      {title}
    </Header>
    <Text centered size={subtitleSize} lineHeight={20} color={rebrandColors.mehGrey} style={styles.subheader}>
      {subtitle}
    </Text>
  </View>
);

const styles = StyleSheet.create({ subheader: { paddingTop: Spacing.XS } });
