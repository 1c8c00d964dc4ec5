/*
 * Writes the time under a bubble and the date between messages, both as small text in the same
 * typeface. The helpers turn the message's time string into words, and each component only chooses
 * the pattern and the look.
 */
import { StyleSheet } from 'react-native';
import { useToday } from '@/state/useToday';
import { BaseText } from '@/ui/text/BaseText';
import { getFontFamily, TextWeight } from '@/ui/text/typefaces';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { getDate, getDateWithoutTime } from '../../messageHelpers';

/**
 * Looked up once when the module loads and shared by both components.
 */
const fontFamily = getFontFamily(TextWeight.REGULAR);

export function MessageTime({ time }: { time: string }) {
  useToday();
  return (
    <BaseText fontFamily={fontFamily} size={12} color={rebrandColors.blackTint1} style={styles.time}>
      {getDate(time, 'DD MMM - HH:mm')}
    </BaseText>
  );
}

/**
 * With the indicator on, the date gives up its lower margin of 20, so what follows moves up close
 * to it. Left out, it counts as off.
 */
type DateProps = { time: string; showUnreadMessageIndicator?: boolean };

/** Stands above the first message of a day. */
export function MessageDate({ time, showUnreadMessageIndicator = false }: DateProps) {
  useToday();
  return (
    <BaseText
      fontFamily={fontFamily}
      centered
      size={12}
      color={colors.grey}
      style={[styles.date, !showUnreadMessageIndicator && styles.apart]}
    >
      {getDateWithoutTime(time, 'MMM DD, YYYY')}
    </BaseText>
  );
}

const styles = StyleSheet.create({
  time: { marginTop: 4, marginHorizontal: 4 },
  date: { width: '100%', marginTop: 20 },
  apart: { marginBottom: 20 },
});
