/*
 * Offers the browser's own date input in a sheet. The typed text is kept as a draft, checked
 * against the limits on each render, and turned into a Date only on confirming. Done and the Enter
 * key share one way out, while cancelling drops the draft.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFontFamily, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { formatISODate, readDate } from '@/utils/dates';
import { TestIds } from '@/utils/testIds';
import type { DatePickerProps } from './datePickerProps';
import { PickerSheet } from './PickerSheet';
import { pickableDate } from './pickableDate';

export function DatePicker({ isVisible, title, onConfirm, onCancel, onHide, ...range }: DatePickerProps) {
  // Undefined means untouched, so the day comes from the props. An empty string is different: the
  // browser reports it for a cleared or incomplete date, and it must not fall back to the old day.
  const [typed, setTyped] = useState<string>();
  const day = typed ?? formatISODate(pickableDate(range));
  const first = range.minimumDate && formatISODate(range.minimumDate);
  const last = range.maximumDate && formatISODate(range.maximumDate);
  // ISO days sort as text in the order of the calendar: with a first day of 2024-03-10, the text
  // 2024-03-09 is smaller and is refused. The check is needed beside min and max, as a day outside
  // them can still be typed.
  const isAllowed = day !== '' && (!first || day >= first) && (!last || day <= last);
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => {
    if (!isVisible) return;
    // The sheet can't take the focus before it has arrived.
    const timer = setTimeout(() => input.current?.focus(), AnimationDurations.standard);
    // Closing the sheet before the delay is over cancels the pending focus.
    return () => clearTimeout(timer);
  }, [isVisible]);
  const confirm = () => {
    // Enter comes here even while the Done button is disabled.
    if (!isAllowed) return;
    setTyped(undefined);
    onConfirm(readDate(day));
  };

  return (
    <PickerSheet
      isVisible={isVisible}
      title={title}
      cancelText="Cancel"
      doneText="Done"
      isDoneDisabled={!isAllowed}
      onDone={confirm}
      onCancel={() => {
        setTyped(undefined);
        onCancel();
      }}
      onHide={onHide}
    >
      <View style={styles.room}>
        <input
          ref={input}
          data-testid={TestIds.DATE_FIELD_MODAL}
          type="date"
          aria-label={title}
          value={day}
          min={first}
          max={last}
          onChange={event => setTyped(event.target.value)}
          onKeyDown={event => event.key === 'Enter' && confirm()}
          style={inputStyle}
        />
      </View>
    </PickerSheet>
  );
}

const inputStyle = {
  boxSizing: 'border-box',
  width: '100%',
  height: 64,
  padding: '0 16px',
  border: `1px solid ${rebrandColors.blue}`,
  borderRadius: 8,
  outline: 'none',
  backgroundColor: rebrandColors.white,
  color: rebrandColors.black,
  fontFamily: getFontFamily(TextWeight.MEDIUM, false),
  fontSize: 20,
  accentColor: rebrandColors.blue,
} as const;

const styles = StyleSheet.create({
  room: { padding: 24 },
});
