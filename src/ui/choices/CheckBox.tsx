/*
 * Draws a choice as a row of a mark and a label, with an alert panel under it if asked for. The
 * caller owns the state: the row shows `isChecked`, and a press just calls `onPress`. With a label
 * the whole row is one control. With `children` in its place the row still takes presses, but
 * role, state and name move to a second touchable around the mark, so that links in the text are
 * not swallowed by the control. Props not taken here go on to the alert.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { CheckBoxAlert, type CheckBoxAlertProps } from './CheckBoxAlert';
import { styles } from './checkBoxStyles';
import { CheckBoxDot, CheckBoxTick } from './marks';

export const CheckBoxLabelSide = { LEFT: 'left', RIGHT: 'right' } as const;
export type CheckBoxLabelSide = (typeof CheckBoxLabelSide)[keyof typeof CheckBoxLabelSide];

/**
 * CHECK is 0 and so counts as false: compare with these values instead of testing whether one is
 * set.
 */
export const CheckBoxIconType = { CHECK: 0, DOT: 1 } as const;
export type CheckBoxIconType = (typeof CheckBoxIconType)[keyof typeof CheckBoxIconType];

type Props = Pick<
  CheckBoxAlertProps,
  'alertContent' | 'alertIcon' | 'alertIconWidth' | 'alertLabel' | 'alertVisible'
> & {
  isChecked?: boolean;
  /** The caller flips `isChecked`. */
  onPress?: () => void;
  isDisabled?: boolean;
  label?: string;
  /**
   * `size` is overruled by `labelSize` or its default, and `style` counts only while `labelStyle`
   * is missing.
   */
  labelProps?: Partial<ComponentProps<typeof Text>>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Missing or 0 gives the callout size.
   */
  labelSize?: number;
  /**
   * Drawn only together with `label`, as is the picture.
   */
  subLabel?: string;
  /** Address of a picture that stands before the label. */
  imageUri?: string;
  labelSide?: CheckBoxLabelSide;
  iconType?: CheckBoxIconType;
  isBoxed?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the tick, not of the dot. */
  iconStyle?: StyleProp<ViewStyle>;
  /**
   * Goes where the role goes: to the row, or to the touchable around the mark when there are
   * links.
   */
  testID?: string;
  /**
   * Whether there is a panel at all; `alertVisible` then opens and closes it.
   */
  hasAlert?: boolean;
  /** Drawn in place of the label when there is none: a text with links, which are reached by themselves. */
  children?: ReactNode;
  /** What `children` say, for who hears it. */
  accessibilityLabel?: string;
};

export function CheckBox({
  isChecked = false,
  onPress,
  isDisabled,
  label,
  labelProps,
  labelStyle,
  labelSize,
  subLabel,
  imageUri,
  labelSide = CheckBoxLabelSide.RIGHT,
  iconType = CheckBoxIconType.CHECK,
  isBoxed,
  style,
  iconStyle,
  testID,
  hasAlert,
  children,
  accessibilityLabel,
  ...alert
}: Props) {
  // Decides both the mark and the role, so a dot is announced as a radio button and a tick as a
  // check box.
  const isDot = iconType === CheckBoxIconType.DOT;
  const isLabelLeft = labelSide === CheckBoxLabelSide.LEFT;
  // Shared by the picture and the text, so both follow the side on which the label stands.
  const towardsMark = isLabelLeft ? styles.labelLeft : styles.labelRight;

  const mark = isDot ? (
    <CheckBoxDot isChecked={isChecked} />
  ) : (
    <CheckBoxTick isChecked={isChecked} isDisabled={isDisabled} iconStyle={iconStyle} />
  );
  // An empty label counts as none, and then `children` are drawn as they are, without the text
  // styles.
  const labelPart = label ? (
    <View style={[styles.label, local.row]}>
      {imageUri && <Image source={{ uri: imageUri }} style={[styles.card, towardsMark]} />}
      <View style={[styles.label, towardsMark]}>
        <Text
          hasRichText
          {...labelProps}
          size={labelSize || TextSize.CALLOUT}
          style={labelStyle ?? labelProps?.style}
        >
          {label}
        </Text>
        {Boolean(subLabel) && (
          <Text
            hasRichText
            size={TextSize.FOOTNOTE}
            lineHeight={18}
            color={rebrandColors.grey}
            style={styles.subLabel}
          >
            {subLabel}
          </Text>
        )}
      </View>
    </View>
  ) : (
    children
  );

  // Kept in one object because it is laid on exactly one of two touchables. On both, a screen
  // reader would meet the same choice twice.
  const control = {
    testID,
    accessibilityRole: isDot ? 'radio' : 'checkbox',
    accessibilityLabel,
    'aria-checked': isChecked,
    'aria-disabled': isDisabled,
  } as const;
  // Must agree with the choice made for `labelPart`: it is true just when `children` are what is
  // drawn beside the mark.
  const hasLinks = !label && Boolean(children);

  return (
    <View>
      <Touchable
        {...(hasLinks ? passedBy : control)}
        disabled={isDisabled}
        onPress={onPress}
        style={[
          styles.wrapper,
          local.target,
          isBoxed && styles.wrapperBox,
          isBoxed && isChecked && styles.wrapperBoxChecked,
          isBoxed && isLabelLeft && styles.spaceBetween,
          isDisabled && styles.wrapperBoxDisabled,
          isDisabled && !isBoxed && local.disabledRow,
          style,
        ]}
      >
        {isLabelLeft && labelPart}
        {hasLinks ? (
          <Touchable {...control} disabled={isDisabled} reach={6} onPress={onPress}>
            {mark}
          </Touchable>
        ) : (
          mark
        )}
        {!isLabelLeft && labelPart}
      </Touchable>
      {hasAlert && <CheckBoxAlert {...alert} />}
    </View>
  );
}

/** A finger may hit the whole row. Keyboards and screen readers stop at what is in it. */
const passedBy = { accessible: false, tabIndex: -1 } as const;

/**
 * The minimum height of 44 keeps a row with one short line large enough for a finger.
 */
const local = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  target: { minHeight: 44, borderRadius: 4 },
  // The grey reaches beyond the row, whose content stays where it was.
  disabledRow: { marginHorizontal: -8, paddingHorizontal: 8 },
});
