export type DatePickerProps = {
  isVisible: boolean;
  title?: string;
  /** Where the picker starts; without one, today or the nearest day allowed. */
  date?: Date | null;
  minimumDate?: Date;
  maximumDate?: Date;
  /** A wheel, instead of the platform's usual picker. */
  display?: 'spinner';
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  /** Once the picker has gone: only then can iOS show another one. */
  onHide?: () => void;
};
