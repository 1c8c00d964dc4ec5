/*
 * Draws the strip above a list: title over subtitle at the left, and whatever Right returns at the
 * far end. A text that is missing or empty is left out, while the strip keeps its padding and its
 * right part.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';

type Props = {
  title?: string;
  subtitle?: string;
  /**
   * Zero counts as not given, because the fallback is chosen with ||. The subtitle keeps its own
   * size.
   */
  titleTextSize?: number;
  /** Of the title and the subtitle. */
  titleStyle?: StyleProp<TextStyle>;
  wrapStyle?: StyleProp<ViewStyle>;
  /**
   * Called as a function while the header is drawn, not mounted as a component: a hook used in it
   * would belong to the header.
   */
  Right?: () => ReactNode;
};

export function GenericListHeader({ title, subtitle, titleTextSize, titleStyle, wrapStyle, Right }: Props) {
  return (
    <View style={[styles.strip, wrapStyle]}>
      <View style={styles.texts}>
        {Boolean(title) && (
          <Text
            weight={TextWeight.MEDIUM}
            color={colors.black}
            size={titleTextSize || TextSize.BODY}
            style={titleStyle}
          >
            {title}
          </Text>
        )}
        {Boolean(subtitle) && (
          <Text
            weight={TextWeight.MEDIUM}
            color={rebrandColors.blackTint1}
            size={TextSize.CALLOUT}
            style={titleStyle}
          >
            {subtitle}
          </Text>
        )}
      </View>
      {Right?.()}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: colors.white,
  },
  texts: { flexShrink: 1 },
});
