import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useRef } from 'react';
import { TestIds } from '@/utils/testIds';
import type { DatePickerProps } from './datePickerProps';
import { pickableDate } from './pickableDate';

/** The system's own dialog, which draws itself above the app. */
export function DatePicker(props: DatePickerProps) {
  const newest = useRef(props);
  newest.current = props;

  useEffect(() => {
    if (!props.isVisible) return;
    const { display = 'default', minimumDate, maximumDate } = newest.current;
    DateTimePickerAndroid.open({
      testID: TestIds.DATE_FIELD_MODAL,
      mode: 'date',
      display,
      value: pickableDate(newest.current),
      minimumDate,
      maximumDate,
      onValueChange: (_, date) => {
        newest.current.onConfirm(date);
        newest.current.onHide?.();
      },
      onDismiss: () => {
        newest.current.onCancel();
        newest.current.onHide?.();
      },
    });
    return () => void DateTimePickerAndroid.dismiss('date');
  }, [props.isVisible]);

  return null;
}
