/*
 * Draws one day cell: a pressable circle with the day's number, tinted or filled according to its
 * marking. lookOf turns state, marking and theme into a text colour, a fill and whether the day
 * can be pressed. The component renders that result and passes the date on when pressed.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DateData } from 'react-native-calendars';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { memoHelper } from '@/utils/memoHelper';

type DayMarking = {
  /** The key alone, whatever its value, makes the day one of those to choose from; true has it stand out. */
  marked?: boolean;
  selected?: boolean;
  /**
   * Stops the press in every case. A selected day keeps its selected look all the same, while any
   * other day turns to the disabled colour.
   */
  disableTouchEvent?: boolean;
  selectedTextColor?: string;
};
type DayTheme = { dayTextColor?: string; todayTextColor?: string; textDisabledColor?: string };

type Props = {
  date?: DateData;
  state?: string;
  marking?: DayMarking;
  theme?: DayTheme;
  /**
   * Gets the whole date object rather than the number on show, and undefined if the cell was given
   * no date.
   */
  onPress?: (date: DateData | undefined) => void;
  accessibilityLabel?: string;
};

const { black, blackTint3, blue, blueTint3, white } = rebrandColors;

/**
 * The order of the checks is the rule: selected, then disabled, then today, then plain. For
 * example, state 'disabled' with { marked: true } skips the disabled branch, because the key is
 * there, and gives a pressable day on blueTint3. The same state with {} gives the disabled colour
 * and no press.
 */
function lookOf(state = '', marking: DayMarking = {}, theme: DayTheme = {}) {
  const isCandidate = 'marked' in marking;
  const fill = marking.marked ? blueTint3 : undefined;
  if (marking.selected) {
    return { color: marking.selectedTextColor ?? white, fill: blue, isPressable: !marking.disableTouchEvent };
  }
  if (marking.disableTouchEvent || (state === 'disabled' && !isCandidate)) {
    return { color: theme.textDisabledColor ?? blackTint3, isPressable: false };
  }
  if (state === 'today') return { color: theme.todayTextColor ?? blue, fill, isPressable: true };
  return { color: theme.dayTextColor ?? black, fill, isPressable: true };
}

/** A day of the calendar, with a money bag where pay is expected. */
export const IncomeMarkedCalendarDay = memoHelper(function IncomeMarkedCalendarDay(props: Props) {
  const { date, state, marking, theme, onPress, accessibilityLabel } = props;
  // Worked out anew when state changes or when marking or theme is another object. A marking
  // changed in place would keep its old look.
  const { color, fill, isPressable } = useMemo(() => lookOf(state, marking, theme), [state, marking, theme]);
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-selected={Boolean(marking?.selected)}
      disabled={!isPressable}
      style={styles.day}
      onPress={() => onPress?.(date)}
    >
      <View style={[styles.circle, fill && { backgroundColor: fill }]}>
        <Text size={TextSize.CALLOUT} color={color}>
          {date?.day}
        </Text>
      </View>
      {marking?.marked && (
        <SVGComponent name={SVGName.MONEY_BAG_BLUE} width={20} height={26} style={styles.bag} />
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  // Nearly as large as a finger, and no larger than a seventh of a small phone.
  day: { padding: 4 },
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  bag: { position: 'absolute', right: -4, bottom: -4 },
});
