/*
 * Lets a view be styled by short props instead of a style object. The tables below say which style
 * key a prop sets and whether its value is a token's name or a plain value. They feed both the
 * `Shorthand` type and the lookups of `parseProps`, so a name added to one is accepted and sorted
 * alike. What no table knows goes on to the `View` as an ordinary prop.
 */
import type { PropsWithChildren } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { type Shadows, shadows } from './shadows';
import { Radii, Spacing } from './spacing';

const spacingStyles = {
  m: 'margin',
  ml: 'marginLeft',
  mr: 'marginRight',
  mt: 'marginTop',
  mb: 'marginBottom',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
} as const;

const flexStyles = {
  direction: 'flexDirection',
  grow: 'flexGrow',
  shrink: 'flexShrink',
  wrap: 'flexWrap',
  basis: 'flexBasis',
} as const;

/**
 * These keep their name and value. As the list also feeds `Pick<ViewStyle, ...>`, it can hold only
 * keys of `ViewStyle`; `overflowX` and `overflowY` are therefore added separately.
 */
const plainStyles = [
  ...(['flex', 'justifyContent', 'alignItems'] as const),
  ...(['height', 'minHeight', 'maxHeight', 'width', 'minWidth', 'maxWidth'] as const),
  ...(['position', 'overflow', 'zIndex', 'left', 'right', 'top', 'bottom'] as const),
  ...(['opacity', 'backgroundColor', 'transform'] as const),
  ...(['borderWidth', 'borderTopWidth', 'borderRightWidth', 'borderBottomWidth', 'borderLeftWidth'] as const),
  'borderColor',
] as const;

const radiusStyles = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

type FlexStyles = typeof flexStyles;
type Shorthand = { [Key in keyof typeof spacingStyles]?: keyof typeof Spacing } & {
  [Key in keyof FlexStyles]?: ViewStyle[FlexStyles[Key]];
} & { [Key in (typeof radiusStyles)[number]]?: keyof typeof Radii } & Pick<
    ViewStyle,
    (typeof plainStyles)[number]
  > & {
    /** Only browsers tell the two directions apart. */
    overflowX?: ViewStyle['overflow'];
    overflowY?: ViewStyle['overflow'];
    shadow?: Shadows;
  };

/**
 * Widened to string keys, since `parseProps` looks up whatever prop name it meets.
 */
const spacings: Record<string, string> = spacingStyles;
const flexes: Record<string, string> = flexStyles;
const plain = new Set<string>([...plainStyles, 'overflowX', 'overflowY']);
const radii = new Set<string>(radiusStyles);

/** Sorts shorthand inputs into a style and the rest. A later input wins over an earlier one of the same name. */
function parseProps<Props extends object>(
  props: Props,
): [style: ViewStyle, rest: Omit<Props, keyof Shorthand>] {
  const style: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};

  // Entries come in the order the props were written. A shadow is spread into several keys, and on
  // Android these include `borderWidth: 0`: `borderWidth={1}` before `shadow` ends up as 0, after
  // it as 1.
  for (const [name, value] of Object.entries(props)) {
    if (Object.hasOwn(spacings, name)) style[spacings[name]!] = Spacing[value as keyof typeof Spacing];
    else if (Object.hasOwn(flexes, name)) style[flexes[name]!] = value;
    else if (radii.has(name)) style[name] = Radii[value as keyof typeof Radii];
    else if (plain.has(name)) style[name] = value;
    else if (name === 'shadow') Object.assign(style, shadows[value as Shadows]);
    else rest[name] = value;
  }
  return [style, rest as Omit<Props, keyof Shorthand>];
}

type BoxProps = PropsWithChildren<Shorthand & Omit<ViewProps, 'style' | 'children'>>;

/** A view whose look is written in shorthand: `<Box direction="row" p="XS" borderRadius="M">`. */
export function Box({ children, testID, ...props }: BoxProps) {
  const [style, rest] = parseProps(props);
  // `style` follows the spread, so a style that slipped past the types among the rest can't
  // replace the parsed one.
  return (
    <View {...rest} testID={testID} style={style}>
      {children}
    </View>
  );
}
