/*
 * Shows a date or the placeholder in the common frame and opens the date picker on a press or
 * through the ref's focus. The shown date and the picker's visibility are its only state. The
 * picker answers with a confirmed date, which is stored, or with a cancel, which may empty the
 * field; either way the picker is told to hide and the caller is informed last.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, type View } from 'react-native';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { formatDate } from '@/utils/dates';
import { BaseInputField, type BaseInputFieldProps } from './BaseInputField';
import { DatePicker } from './DatePicker';
import type { DatePickerProps } from './datePickerProps';
import { styles as fieldStyles, PLACEHOLDER_TEXT_COLOR } from './fieldStyles';
import { takeFocus } from './takeFocus';

type Props = Omit<BaseInputFieldProps, 'children' | 'frameRef' | 'holdsInput' | 'isFocused' | 'onPress'> &
  Pick<DatePickerProps, 'display' | 'maximumDate' | 'minimumDate' | 'onHide'> & {
    /** The date at first; afterwards the field follows the user only. */
    date?: Date | null;
    format?: string;
    placeholder?: string;
    onConfirm?: (date: Date) => void;
    onCancel?: () => void;
    /**
     * Without it a cancel empties the field, and the caller hears of that through onCancel only.
     */
    preserveValueOnCancel?: boolean;
    ref?: Ref<{ focus: () => void }>;
  };

/** A date, chosen in the platform's own date picker. */
export function DateInputField({
  ref,
  date,
  format = 'Do MMM YYYY',
  placeholder,
  onConfirm,
  onCancel,
  onHide,
  display,
  minimumDate,
  maximumDate,
  preserveValueOnCancel,
  ...frame
}: Props) {
  const [shownDate, setShownDate] = useState(date);
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  const frameRef = useRef<View>(null);
  const open = () => {
    // The frame passes presses on even when disabled, so this check serves both the press and the
    // ref's focus.
    if (frame.isDisabled) return;
    takeFocus(frameRef.current);
    setIsPickerVisible(true);
  };
  // There is no dependency list, so the handle is renewed with each render and focus sees the
  // current isDisabled.
  useImperativeHandle(ref, () => ({ focus: open }));

  const shownText = shownDate ? formatDate(shownDate, format) : placeholder;

  return (
    <>
      <BaseInputField
        {...frame}
        isFocused={isPickerVisible && !frame.isDisabled}
        frameRef={frameRef}
        onPress={open}
      >
        <sessionRecorder.SensitiveView>
          <Text style={[fieldStyles.input, !shownDate && styles.placeholder]}>{shownText}</Text>
        </sessionRecorder.SensitiveView>
      </BaseInputField>
      {!frame.isDisabled && (
        <DatePicker
          isVisible={isPickerVisible}
          title={frame.label}
          date={shownDate}
          display={display}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          onHide={onHide}
          onConfirm={confirmed => {
            setIsPickerVisible(false);
            setShownDate(confirmed);
            onConfirm?.(confirmed);
          }}
          onCancel={() => {
            // With no date left the placeholder comes back, in its own colour.
            if (!preserveValueOnCancel) setShownDate(undefined);
            setIsPickerVisible(false);
            onCancel?.();
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: { color: PLACEHOLDER_TEXT_COLOR },
});
