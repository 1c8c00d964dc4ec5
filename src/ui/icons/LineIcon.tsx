/*
 * Draws a line icon by name, with defaults for size, margin and colour. LineIcon looks the name up
 * in the generated table and hands the drawing its square size, colour and style; an unknown name
 * renders nothing, so it takes up no space either.
 */
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { lineDrawings } from './generated/line';
import type { LineDrawing } from './LineArtwork';
import type { LineIconName } from './LineIconName';

export const LineIconSize = { SMALL: 16, MEDIUM: 24, LARGE: 32 } as const;

export const LineIconMargin = { NONE: 0, DEFAULT: Spacing.XXS, EXTRA: Spacing.S } as const;
export type LineIconMargin = (typeof LineIconMargin)[keyof typeof LineIconMargin];

export const LineIconRotateDirection = { LEFT: 'left', RIGHT: 'right', FLIP: 'flip' } as const;
export type LineIconRotateDirection = (typeof LineIconRotateDirection)[keyof typeof LineIconRotateDirection];

/**
 * The satisfies check demands an angle for each direction, so a new direction does not compile
 * until it has one here.
 */
const turns = { left: '-90deg', right: '90deg', flip: '180deg' } satisfies Record<
  LineIconRotateDirection,
  string
>;

export type LineIconProps = {
  name: LineIconName;
  /** A `LineIconSize`, or any number of points. */
  size?: number;
  margin?: LineIconMargin;
  color?: string;
  rotate?: LineIconRotateDirection;
};

export function LineIcon({
  name,
  size = LineIconSize.MEDIUM,
  margin = LineIconMargin.DEFAULT,
  color = colorRoles.content.primary,
  rotate,
}: LineIconProps) {
  const Icon = getGeneratedComponent(name);
  const transform = rotate && [{ rotate: turns[rotate] }];
  return Icon ? <Icon svgWidth={size} svgHeight={size} color={color} style={{ margin, transform }} /> : null;
}

/**
 * The own-property check matters because the name is any string: "constructor" would otherwise
 * find what the table inherits from Object.
 */
export const getGeneratedComponent = (name: string): LineDrawing | undefined =>
  Object.hasOwn(lineDrawings, name) ? lineDrawings[name as LineIconName] : undefined;
