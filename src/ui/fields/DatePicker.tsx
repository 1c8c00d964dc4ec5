/*
 * Shows the native date picker in a sheet and keeps a changed date as a draft. Done hands the
 * draft to onConfirm, cancelling drops it, and the caller hides the sheet through isVisible.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';
import { TestIds } from '@/utils/testIds';
import type { DatePickerProps } from './datePickerProps';
import { PickerSheet } from './PickerSheet';
import { pickableDate } from './pickableDate';

export function DatePicker({ isVisible, title, onConfirm, onCancel, onHide, ...range }: DatePickerProps) {
  // Undefined until the user changes the date; until then the picker shows, and Done confirms,
  // what pickableDate makes of the props.
  const [chosen, setChosen] = useState<Date>();
  const date = chosen ?? pickableDate(range);

  return (
    <PickerSheet
      isVisible={isVisible}
      title={title}
      cancelText="Cancel"
      doneText="Done"
      onDone={() => {
        // The next opening then starts from the props again. The date confirmed below was read in
        // this render, so the reset doesn't touch it.
        setChosen(undefined);
        onConfirm(date);
      }}
      onCancel={() => {
        setChosen(undefined);
        onCancel();
      }}
      onHide={onHide}
    >
      <DateTimePicker
        testID={TestIds.DATE_FIELD_MODAL}
        mode="date"
        display={range.display ?? 'inline'}
        value={date}
        minimumDate={range.minimumDate}
        maximumDate={range.maximumDate}
        themeVariant="light"
        accentColor={rebrandColors.blue}
        onValueChange={(_, date) => setChosen(date)}
        style={styles.picker}
      />
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  picker: { alignSelf: 'center', marginHorizontal: 16 },
});
