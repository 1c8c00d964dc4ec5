/*
 * Draws a list of items of which one can be selected, either as plain rows with a circle or, with
 * `useCheckBox`, as check boxes with a dot. The caller owns the selection: an item is selected
 * when its value equals `selectedRadioItemValue`, and a press hands its value to `onPress`. In
 * both forms the items are announced as radio buttons of one group.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { CheckBox, CheckBoxIconType, CheckBoxLabelSide } from './CheckBox';
import { Circle } from './marks';

type RadioItem<Value> = {
  value: Value;
  label: string;
} & CheckBoxLook;

/** What an item says of its looks when it is drawn as a check box. */
type CheckBoxLook = {
  subLabel?: string;
  labelSide?: CheckBoxLabelSide;
  isBoxed?: boolean;
  labelProps?: ComponentProps<typeof CheckBox>['labelProps'];
  hasAlert?: boolean;
  alertContent?: ReactNode;
  alertLabel?: string;
  alertIcon?: ImageName;
  alertIconWidth?: number;
  /** Open even while another item is selected. */
  isAlertVisible?: boolean;
  /**
   * Counts for check boxes; plain rows follow the group's `isDisabled` alone.
   */
  isItemDisabled?: boolean;
};

type Props<Value> = {
  items: readonly RadioItem<Value>[];
  /**
   * With null or undefined nothing is selected, unless an item has that very value.
   */
  selectedRadioItemValue?: Value | null;
  onPress: (value: Value) => void;
  useCheckBox?: boolean;
  /** White rows with a light border. */
  lightVariant?: boolean;
  /** Rows without a circle, as chips. */
  hideRadio?: boolean;
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export function RadioGroup<Value>({
  items,
  selectedRadioItemValue,
  onPress,
  useCheckBox,
  lightVariant,
  hideRadio,
  isDisabled,
  containerStyle,
}: Props<Value>) {
  return (
    <View role="radiogroup" style={containerStyle}>
      {items.map((item, index) => {
        // Compared by identity: for objects the selected value must be the item's own, not a copy
        // with the same fields.
        const isSelected = item.value === selectedRadioItemValue;
        // Values need texts that differ. The number 1 and the text "1" would share a key, and so
        // would all plain objects.
        const key = String(item.value);
        const press = () => onPress(item.value);
        if (useCheckBox) {
          // The item is spread first, so what the group works out wins. A disabled group disables
          // every item, whatever the item says.
          return (
            <CheckBoxRow
              key={key}
              {...item}
              isSelected={isSelected}
              isItemDisabled={isDisabled || item.isItemDisabled}
              isFirst={index === 0}
              onPress={press}
            />
          );
        }
        // The selected style comes last, so its green border and background also win over those of
        // a light row.
        return (
          <Touchable
            key={key}
            accessibilityRole="radio"
            aria-checked={isSelected}
            aria-disabled={isDisabled}
            disabled={isDisabled}
            onPress={press}
            style={[styles.row, lightVariant && styles.lightRow, isSelected && styles.selectedRow]}
          >
            {!hideRadio && (
              <View style={styles.circle}>
                <Circle isChecked={isSelected} dotSize={16} />
              </View>
            )}
            <Text hasRichText style={styles.label}>
              {item.label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Without `value`, which the row does not need: `onPress` already has it bound.
 */
type CheckBoxRowProps = CheckBoxLook & {
  label: string;
  isSelected: boolean;
  isFirst: boolean;
  onPress: () => void;
};

/**
 * Turns two defaults of `CheckBox` round: here the label stands on the left and the row is boxed
 * unless the item says otherwise. The alert opens with the selection, or stays open through
 * `isAlertVisible`, but is drawn only if the item has `hasAlert`.
 */
function CheckBoxRow({
  isSelected,
  isFirst,
  isAlertVisible = false,
  isItemDisabled,
  labelSide = CheckBoxLabelSide.LEFT,
  isBoxed = true,
  ...item
}: CheckBoxRowProps) {
  return (
    <CheckBox
      {...item}
      labelSide={labelSide}
      isBoxed={isBoxed}
      iconType={CheckBoxIconType.DOT}
      isChecked={isSelected}
      isDisabled={isItemDisabled}
      alertVisible={isSelected || isAlertVisible}
      labelSize={TextSize.BODY}
      style={!isFirst && styles.laterRow}
    />
  );
}

/**
 * Plain rows have a border even when it can't be seen, so that selecting one changes its colour
 * and does not shift the text by the border's width. They keep their distance by a margin below,
 * check boxes by one above all but the first.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: 'transparent',
    backgroundColor: rebrandColors.blackTint3,
  },
  lightRow: { borderColor: rebrandColors.blackTint3, backgroundColor: rebrandColors.white },
  selectedRow: { borderColor: rebrandColors.green, backgroundColor: rebrandColors.greenTint3 },
  circle: { marginRight: 14 },
  label: { flexShrink: 1 },
  laterRow: { marginTop: 8 },
});
