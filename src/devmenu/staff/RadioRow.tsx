import { CheckBox, CheckBoxIconType, CheckBoxLabelSide } from '@/ui/choices/CheckBox';

type Props = { label: string; subLabel?: string; isChecked: boolean; onPress: () => void };

/** One of several, of which one is chosen. */
export const RadioRow = (props: Props) => (
  <CheckBox isBoxed labelSide={CheckBoxLabelSide.LEFT} iconType={CheckBoxIconType.DOT} {...props} />
);
