/*
 * Draws the frame that fields put their content in: a bordered box, a label lying over its top
 * line, and below it a row for the error message and a secondary action. It keeps no state; focus,
 * error and disabling come in as props and only pick styles and accessibility attributes.
 * Depending on onPress and holdsInput, the box is either a button in its own right or a mere press
 * surface around an input. Presses go to the caller even while isDisabled is set, so the date and
 * picker fields check that themselves.
 */
import type { ReactNode, Ref } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Touchable } from '@/ui/buttons/Touchable';
import { getFontFamily, Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { fontSizes } from '@/ui/tokens/sharedStyles';

/**
 * The text, date and picker fields derive their props from this type with Omit, so a prop added
 * here turns up in theirs too. InputField must then also name it in its parameters, because
 * whatever it doesn't name goes to the native input and not to this frame.
 */
export type BaseInputFieldProps = {
  /** Stands across the top border line. */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Wins over the error colour on border and label, since its style stands later in both lists. A
   * wrong field in use is therefore blue and turns back when the focus leaves; the message below
   * stays throughout.
   */
  isFocused?: boolean;
  isDisabled?: boolean;
  errorMessage?: string;
  /**
   * This handler, not the text, brings the secondary button up; it also opens the footer when
   * there is no error.
   */
  onSecondaryActionPress?: () => void;
  secondaryActionButtonText?: string;
  onPress?: () => void;
  /** On the pressable box. */
  testID?: string;
  /**
   * Adds a margin of 20 below. wrapperStyle comes after it and can replace it.
   */
  includeBottomSpacing?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The white box. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The bordered box inside it. */
  inputStyle?: StyleProp<ViewStyle>;
  /** The content takes the focus itself, so the box is no further stop for a keyboard or a screen reader. */
  holdsInput?: boolean;
  /** The pressable box. */
  frameRef?: Ref<View>;
  children?: ReactNode;
};

/** The frame of every form field: its colours say whether it is in use, wrong or switched off. */
export function BaseInputField({
  label,
  labelStyle,
  isFocused,
  isDisabled,
  errorMessage,
  onSecondaryActionPress,
  secondaryActionButtonText,
  onPress,
  testID,
  includeBottomSpacing,
  wrapperStyle,
  containerStyle,
  inputStyle,
  holdsInput,
  frameRef,
  children,
}: BaseInputFieldProps) {
  // A date field gives onPress alone, so its box is a tab stop with the role of a button and reads
  // the error as its hint. A text field adds holdsInput: the box then has no role and a tabIndex
  // of -1, yet a tap on its padding still calls onPress.
  const isButton = Boolean(onPress) && !holdsInput;

  return (
    <View style={[includeBottomSpacing && styles.bottomSpacing, wrapperStyle]}>
      <Pressable
        ref={frameRef}
        testID={testID}
        onPress={onPress}
        style={styles.pressable}
        accessible={isButton}
        focusable={isButton}
        tabIndex={isButton ? 0 : -1}
        role={isButton ? 'button' : undefined}
        aria-disabled={isButton ? isDisabled : undefined}
        accessibilityHint={(isButton && errorMessage) || undefined}
      >
        <View style={[styles.container, containerStyle]}>
          {/* Read out before what stands in the box. */}
          {Boolean(label) && (
            <Animated.Text
              numberOfLines={1}
              maxFontSizeMultiplier={1.5}
              style={[
                styles.label,
                labelStyle,
                Boolean(errorMessage) && styles.wrongLabel,
                isFocused && styles.focusedLabel,
              ]}
            >
              {label}
            </Animated.Text>
          )}
          <View
            style={[
              styles.box,
              isDisabled && styles.disabled,
              Boolean(errorMessage) && styles.wrong,
              isFocused && styles.focused,
              inputStyle,
            ]}
          >
            {children}
          </View>
        </View>
      </Pressable>
      {(Boolean(errorMessage) || onSecondaryActionPress) && (
        <View style={styles.footer}>
          {Boolean(errorMessage) && (
            <View style={styles.error} aria-live="polite">
              <Text color={rebrandColors.textCritical}>{errorMessage}</Text>
            </View>
          )}
          {onSecondaryActionPress && (
            <Touchable
              testID="secondaryActionButton"
              role="button"
              onPress={onSecondaryActionPress}
              style={styles.secondaryAction}
            >
              <Text color={rebrandColors.blue}>{secondaryActionButtonText}</Text>
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Made with Reanimated's css because the label's colour changes by a transition. At normal text
 * size the label is 14 high and begins 6 above the box, so it reaches from -6 to 8 and covers the
 * border line; its white background is what interrupts that line.
 */
const styles = css.create({
  bottomSpacing: { marginBottom: 20 },
  // Browsers draw their focus ring along it.
  pressable: { borderRadius: 8 },
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: rebrandColors.white,
    borderRadius: 8,
  },
  box: {
    flex: 1,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: rebrandColors.blackTint1,
  },
  disabled: { borderColor: rebrandColors.blackTint3 },
  wrong: { borderColor: rebrandColors.borderCriticalDefault },
  focused: { borderColor: rebrandColors.blue },
  label: {
    position: 'absolute',
    zIndex: 1,
    left: 14,
    top: -6,
    maxWidth: '90%',
    paddingHorizontal: 4,
    fontFamily: getFontFamily(TextWeight.REGULAR),
    fontSize: fontSizes.small,
    lineHeight: 14,
    color: rebrandColors.blackTint1,
    backgroundColor: rebrandColors.white,
    transitionProperty: 'color',
    transitionDuration: AnimationDurations.normal,
  },
  wrongLabel: { color: rebrandColors.textCritical },
  focusedLabel: { color: rebrandColors.blue },
  footer: { flexDirection: 'row', marginTop: 8 },
  error: { flex: 1, marginRight: 12 },
  // The padding makes the link easy to hit and takes no room.
  secondaryAction: { marginLeft: 'auto', borderRadius: 4, paddingVertical: 13, marginVertical: -13 },
});
