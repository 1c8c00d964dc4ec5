/*
 * Opens Android's date dialog when isVisible turns true, and dismisses it when that turns false or
 * the component goes. The dialog's answer goes to onConfirm or onCancel, and onHide follows at
 * once.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { TestIds } from '@/utils/testIds';
import type { DatePickerProps } from './datePickerProps';
import { pickableDate } from './pickableDate';

/** The system's own dialog, which draws itself above the app. */
export function DatePicker(props: DatePickerProps) {
  const confirm = useEffectEvent((date: Date) => {
    props.onConfirm(date);
    props.onHide?.();
  });
  const cancel = useEffectEvent(() => {
    props.onCancel();
    props.onHide?.();
  });
  const open = useEffectEvent(() => {
    const { display = 'default', minimumDate, maximumDate } = props;
    DateTimePickerAndroid.open({
      testID: TestIds.DATE_FIELD_MODAL,
      mode: 'date',
      display,
      value: pickableDate(props),
      minimumDate,
      maximumDate,
      onValueChange: (_, date) => confirm(date),
      onDismiss: () => cancel(),
    });
  });

  // The effect events read the newest props, so only isVisible is a dependency: a new callback or
  // date doesn't open the dialog again.
  useEffect(() => {
    if (!props.isVisible) return;
    open();
    return () => void DateTimePickerAndroid.dismiss('date');
  }, [props.isVisible]);

  return null;
}
