/*
 * Draws the calendar's header in browsers: the month's name between two arrow buttons, and a row
 * of weekday names below. It keeps no state. The calendar hands in the month it shows, a press
 * calls `addMonth` with -1 or 1, and the title changes when another month comes in. Colours and
 * fonts are read from the theme.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Calendar } from 'react-native-calendars';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconRotateDirection } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { formatDate } from '@/utils/dates';

type Props = {
  /**
   * Needs a `toString` that takes a pattern such as 'MMMM yyyy'. A plain Date would ignore the
   * pattern and give its long standard text.
   */
  month: { toString: (pattern: string) => string };
  addMonth: (count: number) => void;
  /**
   * Optional on the calendar but required here, because its fields are read without a check.
   */
  theme: NonNullable<ComponentProps<typeof Calendar>['theme']>;
};

// The first of January 2023 was a Sunday.
const weekdays = Array.from({ length: 7 }, (_, day) => formatDate(new Date(2023, 0, 1 + day), 'ddd'));

/** To browsers the calendar's own is a slider without a value, and its arrows are no buttons. */
export function CalendarHeader({ month, addMonth, theme }: Props) {
  const { LEFT, RIGHT } = LineIconRotateDirection;
  // The direction is how the chevron is turned: the previous month takes RIGHT and the next one
  // LEFT, the same pairing as in the picker's `renderArrow`.
  const arrow = (label: string, rotate: LineIconRotateDirection, by: number) => (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => addMonth(by)}
      style={styles.arrow}
    >
      <LineIcon name={LineIconName.CHEVRON} color={theme.arrowColor} rotate={rotate} />
    </Touchable>
  );
  const title = {
    color: theme.monthTextColor,
    fontSize: theme.textMonthFontSize,
    fontFamily: theme.textMonthFontFamily,
    fontWeight: theme.textMonthFontWeight,
  };
  const weekday = {
    color: theme.textSectionTitleColor,
    fontSize: theme.textDayHeaderFontSize,
    fontFamily: theme.textDayHeaderFontFamily,
  };
  return (
    <>
      <View style={styles.line}>
        {arrow('Previous month', RIGHT, -1)}
        <Text accessibilityRole="header" aria-live="polite" style={title}>
          {month.toString('MMMM yyyy')}
        </Text>
        {arrow('Next month', LEFT, 1)}
      </View>
      {/* Each day says which one it is. */}
      <View aria-hidden style={styles.week}>
        {weekdays.map(name => (
          <Text key={name} style={[styles.weekday, weekday]}>
            {name}
          </Text>
        ))}
      </View>
    </>
  );
}

// As large as the phones' one.
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginTop: 6,
    paddingHorizontal: 10,
  },
  arrow: { padding: 10, borderRadius: 8 },
  week: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 7 },
  weekday: { width: 32, marginTop: 2, marginBottom: 7, textAlign: 'center' },
});
