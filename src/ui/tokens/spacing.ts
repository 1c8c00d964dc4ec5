/** Margins and paddings, in points. */
export const Spacing = {
  XXXS: 4,
  XXS: 8,
  XS: 12,
  S: 16,
  M: 24,
  L: 32,
  XL: 40,
  XXL: 64,
} as const;

/** Corner radii, in points. */
export const Radii = {
  S: 4,
  M: 8,
  L: 12,
  XL: 16,
} as const;
