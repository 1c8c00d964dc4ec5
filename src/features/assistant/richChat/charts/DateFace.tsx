/*
 * Writes one date twice, as day and as month, in the same colour. A missing date is handed to the
 * formatter as an empty text. Both lines are animated texts, because the change of colour is a
 * style transition and not a motion of its own.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { getFontFamily, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { fontSizes } from '@/ui/tokens/sharedStyles';
import { formatDate } from '@/utils/dates';
import { ICON_DAY_FORMAT, ICON_MONTH_FORMAT } from '../flow/richChatFlow';

/** The day over its month, whose colour follows the ground gently. */
export const DateFace = ({ date, color = rebrandColors.black }: { date?: string | null; color?: string }) => (
  <>
    <Animated.Text allowFontScaling={false} style={[styles.day, { color }]}>
      {formatDate(date ?? '', ICON_DAY_FORMAT)}
    </Animated.Text>
    <Animated.Text allowFontScaling={false} style={[styles.month, { color }]}>
      {formatDate(date ?? '', ICON_MONTH_FORMAT)}
    </Animated.Text>
  </>
);

/**
 * Spread into both styles, so that day and month change colour in step; a duration set in just one
 * would let them drift apart.
 */
const fading = { transitionProperty: 'color', transitionDuration: AnimationDurations.normal } as TextStyle;

const styles = StyleSheet.create({
  day: {
    ...fading,
    fontFamily: getHeadingFontFamily(HeaderWeight.BOLD),
    fontSize: fontSizes.large,
    lineHeight: fontSizes.large,
  },
  month: {
    ...fading,
    fontFamily: getFontFamily(TextWeight.REGULAR),
    fontSize: fontSizes.small,
    textTransform: 'uppercase',
  },
});
