/*
 * Lets the user pick a single day in the calendar of react-native-calendars. The selected day is
 * kept here: `defaultDate` seeds it, a press on another day replaces it and goes to `onDayPress`,
 * and the button hands it to `onConfirmPress`. The caller's marks, a lock on today where needed
 * and the look of the selection are merged into one table of marks, keyed by day.
 */
import { type ComponentProps, useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Calendar, type DateData } from 'react-native-calendars';
import { Button } from '@/ui/buttons/Button';
import { LineIcon, LineIconRotateDirection } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { getFontFamily, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { formatISODate } from '@/utils/dates';
import { TestIds } from '@/utils/testIds';
import { CalendarHeader } from './CalendarHeader';

type CalendarProps = ComponentProps<typeof Calendar>;
/** Days are texts such as "2027-01-31". */
type Props = Pick<
  CalendarProps,
  | 'dayComponent'
  | 'disableAllTouchEventsForDisabledDays'
  | 'disabledByDefault'
  | 'maxDate'
  | 'minDate'
  | 'theme'
> & {
  /** How single days look and whether they can be chosen. */
  dates?: CalendarProps['markedDates'];
  /** The selected day at first. */
  defaultDate?: string;
  /**
   * Called when the selection changes; another press on the selected day is not reported.
   */
  onDayPress?: (day: string) => void;
  /** With a `buttonLabel`, there is a button that confirms the selected day. */
  onConfirmPress?: (day: string) => void;
  /**
   * Without `onConfirmPress` it has no effect, as the button needs both.
   */
  buttonLabel?: string;
  /**
   * Spread last, so a `disabled` or `onPress` given here replaces the picker's own, along with its
   * check that a day is selected.
   */
  buttonProps?: Partial<ComponentProps<typeof Button>>;
};

export function CalendarPicker({
  dates,
  defaultDate,
  onDayPress,
  onConfirmPress,
  buttonLabel,
  buttonProps,
  theme,
  ...calendar
}: Props) {
  // One that can't be read would take the whole page away.
  const firstDay = defaultDate && (formatISODate(defaultDate) || undefined);
  // The seed counts on the first render only; a later `defaultDate` does not move the selection.
  const [selected, setSelected] = useState(firstDay);
  // Lets `choose` compare with the latest day without depending on `selected`, which would make it
  // a new function after each choice.
  const newest = useRef(selected);
  // It stays the same, so that a press redraws two days and not the whole month.
  const choose = useCallback(
    ({ dateString }: DateData) => {
      // Stops before the state and the caller are touched. It also covers a press on the day that
      // was selected from the start.
      if (dateString === newest.current) return;
      newest.current = dateString;
      setSelected(dateString);
      onDayPress?.(dateString);
    },
    [onDayPress],
  );

  // `calendar` still holds `disabledByDefault`, `minDate` and `maxDate`, since only the other
  // props were taken out of it.
  const offered = withoutToday(calendar, dates);
  return (
    <View testID={TestIds.CALENDAR_PICKER}>
      <Calendar
        {...calendar}
        current={firstDay}
        markingType="custom"
        markedDates={
          selected ? { ...offered, [selected]: { ...selectedMark, ...dates?.[selected] } } : offered
        }
        onDayPress={choose}
        hideExtraDays
        customHeader={CalendarHeader}
        renderArrow={direction => (
          <LineIcon
            name={LineIconName.CHEVRON}
            color={theme?.arrowColor ?? calendarTheme.arrowColor}
            rotate={direction === 'left' ? LineIconRotateDirection.RIGHT : LineIconRotateDirection.LEFT}
          />
        )}
        enableSwipeMonths
        theme={{ ...calendarTheme, ...theme }}
      />
      {onConfirmPress && buttonLabel && (
        <View style={styles.button}>
          <Button
            label={buttonLabel}
            disabled={!selected}
            onPress={() => selected && onConfirmPress(selected)}
            {...buttonProps}
          />
        </View>
      )}
    </View>
  );
}

/** To the calendar today can always be chosen: it has to be told when it can't. */
function withoutToday({ disabledByDefault, minDate = '', maxDate = '9999' }: Props, dates: Props['dates']) {
  // Written year first, days compare as texts in the order of time, so no dates need to be parsed
  // for the range check.
  const today = formatISODate(new Date());
  // An entry of the caller's for today decides before the range does, and its own fields then say
  // how the day behaves. Without one, today must lie within the limits, both included: with a
  // `minDate` of "2027-02-01", "2027-01-31" is locked. A missing `maxDate` becomes '9999', which
  // sorts after "2027-01-31".
  const isOffered = dates?.[today] ?? (!disabledByDefault && today >= minDate && today <= maxDate);
  // The lock goes into a copy, so the caller's table stays as it was.
  return isOffered ? dates : { ...dates, [today]: { disabled: true, disableTouchEvent: true } };
}

/**
 * The caller's fields for the selected day are spread over these, one level deep: a `customStyles`
 * of the caller's replaces this one whole. The lock on today is not merged in, so a selected today
 * keeps the look of a selection.
 */
const selectedMark = {
  selected: true,
  disableTouchEvent: true,
  selectedColor: rebrandColors.blue,
  selectedTextColor: rebrandColors.white,
  customStyles: {
    container: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: rebrandColors.blue,
      borderRadius: 22,
    },
    text: { textAlign: 'center', color: rebrandColors.white },
  },
} as const;

/**
 * Must stand above `calendarTheme`, which reads it while the module loads.
 */
const font = getFontFamily(TextWeight.REGULAR, false);

/**
 * The caller's theme is spread over this one key by key. A 'stylesheet.day.basic' from the caller
 * therefore drops `base`, `selected` and `today` together. The radius of 22 is half the greatest
 * width of 44, which makes the selected day a circle, also when it is narrower.
 */
const calendarTheme = {
  textSectionTitleColor: rebrandColors.blackTint2,
  textDayHeaderFontSize: 14,
  textDayHeaderFontFamily: font,
  dayTextColor: rebrandColors.black,
  textDayFontSize: 16,
  textDayFontFamily: font,
  todayTextColor: rebrandColors.blue,
  textDisabledColor: rebrandColors.blackTint3,
  arrowColor: rebrandColors.blue,
  monthTextColor: rebrandColors.black,
  textMonthFontSize: 16,
  textMonthFontFamily: font,
  textMonthFontWeight: 'bold',
  // Days are as large as a finger, or as a seventh of a small phone.
  textDayStyle: { marginTop: 0 },
  'stylesheet.day.basic': {
    base: { width: '100%', maxWidth: 44, aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
    selected: { backgroundColor: rebrandColors.blue, borderRadius: 22 },
    today: { borderRadius: 22 },
  },
  'stylesheet.calendar.main': {
    week: { flexDirection: 'row', justifyContent: 'space-around', marginVertical: 1 },
  },
} as const;

const styles = StyleSheet.create({ button: { marginTop: 20 } });
