/*
 * Turns the name of a button style into the look of its box, its label and its disabled state. The
 * keys of `buttonStyles` are the source of those names, and the helpers after it each take one.
 * The disabled helpers return only the colour that changes, so their result has to be laid over
 * the normal style.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';

const { blue, white, red, blackTint3 } = rebrandColors;

export const baseButtonStyle = StyleSheet.create({
  touchable: {
    width: '100%',
    borderRadius: 6,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    padding: 22,
  },
  rounded: {
    width: 'auto',
    flex: 1,
    minHeight: 44,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: blue,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
  },
  text: { textAlign: 'center', fontWeight: '500' },
  pendingText: { opacity: 0.2 },
  grow: { flexGrow: 1, justifyContent: 'center' },
  loadingWrap: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center' },
  loading: { width: 50, height: 50 },
});

const { touchable, rounded } = baseButtonStyle;
/**
 * Spread after `touchable`, so its width replaces the 100%. The horizontal and vertical paddings
 * win over the general `padding: 22`, which leaves 22 at the sides and 12 above and below.
 */
const small: ViewStyle = { width: 'auto', minHeight: 44, paddingHorizontal: 22, paddingVertical: 12 };

// Registered like the styles that callers lay over them: in a browser, others would win over those.
export const buttonStyles = StyleSheet.create({
  primary: { ...touchable, backgroundColor: blue },
  secondary: { ...touchable, backgroundColor: 'transparent' },
  danger: { ...touchable, backgroundColor: red },
  secondaryDanger: { ...touchable, backgroundColor: white },
  accessory: { ...touchable, ...small, backgroundColor: blue },
  secondaryAccessory: { ...touchable, ...small, backgroundColor: white, margin: 0 },
  rounded: { ...rounded, backgroundColor: blue },
  roundedSecondary: { ...rounded, backgroundColor: white },
  roundedSecondarySmall: {
    ...rounded,
    backgroundColor: white,
    paddingHorizontal: 15,
    paddingVertical: 12,
  },
  fullWidthButton: {
    width: '100%',
    height: 77,
    padding: 10,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: blue,
  },
  primaryOutlined: { ...touchable, borderWidth: 1, borderColor: blue },
  secondaryOutlined: { ...touchable, borderWidth: 1, borderColor: white },
  primaryInverted: { ...touchable, backgroundColor: white },
});

/**
 * A key added above becomes a valid name here at once, and the compiler asks for no text colour to
 * go with it.
 */
export type ButtonStyle = keyof typeof buttonStyles;

/**
 * Holds only the labels that are not white. A new style with a light fill needs an entry, or its
 * label falls back to white on that fill.
 */
const textColors: Partial<Record<ButtonStyle, string>> = {
  secondary: blue,
  secondaryAccessory: blue,
  roundedSecondary: blue,
  roundedSecondarySmall: blue,
  primaryOutlined: blue,
  primaryInverted: blue,
  secondaryDanger: red,
};

const getButtonTextColor = (buttonStyle: ButtonStyle): string => textColors[buttonStyle] ?? white;

export const buttonTextStyle = (buttonStyle: ButtonStyle): TextStyle => ({
  ...baseButtonStyle.text,
  color: getButtonTextColor(buttonStyle),
});

// A button without a fill has only its label to turn grey.
const isBare = (buttonStyle: ButtonStyle) => buttonStyle === 'secondary';

/**
 * For any name, exactly one of this and `disabledTextStyles` returns a style: `primary` gets a
 * grey fill here and undefined there, `secondary` the reverse.
 */
export const disabledStyles = (buttonStyle: ButtonStyle): ViewStyle | undefined =>
  isBare(buttonStyle) ? undefined : { backgroundColor: blackTint3 };

export const disabledTextStyles = (buttonStyle: ButtonStyle): TextStyle | undefined =>
  isBare(buttonStyle) ? { color: blackTint3 } : undefined;
