export const MaskType = {
  US_GOVERNMENT_ID: 'US_GOVERNMENT_ID',
  BANK_CARD: 'BANK_CARD',
  PASSPORT: 'PASSPORT',
  LETTER: 'LETTER',
} as const;
export type MaskType = (typeof MaskType)[keyof typeof MaskType];

/** How high each document is for its width. */
const shapes: Record<MaskType, number> = {
  US_GOVERNMENT_ID: 88 / 125,
  BANK_CARD: 53.98 / 85.6,
  PASSPORT: 88 / 125,
  LETTER: 279 / 216,
};
/** On both sides together. */
const MARGIN = 28;

/** As wide as the window lets it be; where there is no room for its height, smaller in the same shape. */
export function calculateMaskDimensions(maskType: MaskType, windowWidth: number, maxHeight = Infinity) {
  const width = Math.min(windowWidth - MARGIN, maxHeight / shapes[maskType]);
  return { width, height: width * shapes[maskType] };
}
