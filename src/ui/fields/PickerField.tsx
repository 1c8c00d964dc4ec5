/*
 * Shows the label of the selected item in the common frame and opens the list of choices on a
 * press. The selection is local state: a choice changes it at once and is then reported, and a
 * changed value from the caller replaces it. A placeholder serves twice, as the text of an empty
 * field and as the first entry of the list. Choosing doesn't close anything here; the list asks
 * for that through onDone or onClose.
 */
import isDeepEqual from 'fast-deep-equal';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { TestIds } from '@/utils/testIds';
import { BaseInputField, type BaseInputFieldProps } from './BaseInputField';
import { type Choice, ChoiceList } from './ChoiceList';
import { styles as fieldStyles, PLACEHOLDER_TEXT_COLOR } from './fieldStyles';
import { PickerIcon } from './PickerFace';
import { takeFocus } from './takeFocus';

type Props<Value> = Omit<
  BaseInputFieldProps,
  'children' | 'frameRef' | 'holdsInput' | 'inputStyle' | 'isFocused' | 'onPress'
> & {
  /**
   * The shown text is looked up here by deep equality; a selected value that matches no item
   * leaves the field blank.
   */
  items: readonly Choice<Value>[];
  value?: Value | null;
  /** A first entry that stands for no choice. */
  placeholder?: { label: string; value?: Value | null };
  /** The place counts the placeholder, when there is one. */
  onValueChange?: (value: Value, index: number) => void;
  doneText?: string;
  /**
   * Comes from the Done button, which the list has on iOS only.
   */
  onDonePress?: () => void;
  /** On the outermost view. */
  testID?: string;
  /** On the pressable frame. */
  baseInputFieldTestID?: string;
  /** Of the shown text and of the frame's inner box. */
  inputStyle?: StyleProp<TextStyle>;
  ref?: Ref<{ focus: () => void }>;
};

const NO_BREAK_SPACE = '\u00A0';

/** One value out of a list, chosen on a sheet from below. */
export function PickerField<Value>({
  ref,
  items,
  value,
  placeholder,
  onValueChange,
  doneText,
  onDonePress,
  testID,
  baseInputFieldTestID = TestIds.PICKER_SELECT,
  wrapperStyle,
  inputStyle,
  ...frame
}: Props<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  const [selected, setSelected] = useFollowing(value);
  const frameRef = useRef<View>(null);
  const toggle = () => {
    // The frame doesn't hold back presses when disabled, so this stops both the press and the
    // ref's focus.
    if (frame.isDisabled) return;
    if (!isOpen) takeFocus(frameRef.current);
    setIsOpen(!isOpen);
  };
  useImperativeHandle(ref, () => ({ focus: toggle }));

  // Null, undefined, an empty string and the placeholder's own value count as no answer; 0 and
  // false are real values. An empty field has the placeholder's row ticked in the list.
  const isEmpty = selected == null || selected === '' || isDeepEqual(selected, placeholder?.value);
  const isPlaceholderShown = Boolean(placeholder?.label) && isEmpty;
  const shownText = isPlaceholderShown
    ? placeholder?.label
    : items.find(item => isDeepEqual(item.value, selected))?.label;

  return (
    <View testID={testID} style={wrapperStyle}>
      <BaseInputField
        {...frame}
        frameRef={frameRef}
        testID={baseInputFieldTestID}
        wrapperStyle={wrapperStyle}
        inputStyle={inputStyle}
        isFocused={Platform.OS === 'ios' && isOpen}
        onPress={toggle}
      >
        <View style={fieldStyles.wrapper}>
          <Text
            style={[fieldStyles.input, styles.value, isPlaceholderShown && styles.placeholder, inputStyle]}
          >
            {/* Without an answer the field is as high as with one. */}
            {shownText || NO_BREAK_SPACE}
          </Text>
          <PickerIcon />
        </View>
      </BaseInputField>
      <ChoiceList
        isVisible={isOpen}
        title={frame.label}
        choices={placeholder ? [placeholder as Choice<Value>, ...items] : items}
        selected={isEmpty ? placeholder?.value : selected}
        doneText={doneText}
        onChoose={(choice, index) => {
          // Kept here first, so the field shows the choice even if the caller never passes it back
          // as value.
          setSelected(choice);
          onValueChange?.(choice, index);
        }}
        onDone={() => {
          setIsOpen(false);
          onDonePress?.();
        }}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

/** A state that is replaced whenever the given value changes. */
function useFollowing<Value>(value: Value) {
  const [followed, setFollowed] = useState(value);
  const [current, setCurrent] = useState(value);
  // Compared by content, so an equal object built anew on each render doesn't undo the user's
  // choice. Say value is "a" and the user picks "b": followed stays "a" and current is "b". If the
  // caller then passes "c", both become "c". Both are set while rendering, and without updating
  // followed the condition would stay true and React would render without end.
  if (!isDeepEqual(value, followed)) {
    setFollowed(value);
    setCurrent(value);
  }
  return [current, setCurrent] as const;
}

const styles = StyleSheet.create({
  value: { flex: 2 },
  placeholder: { color: PLACEHOLDER_TEXT_COLOR },
});
