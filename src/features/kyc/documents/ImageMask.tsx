import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';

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

type Props = { maskType: MaskType; borderColor?: string; maxHeight?: number };

/** The frame that a document has to fill. */
export function ImageMask({ maskType, borderColor = rebrandColors.white, maxHeight }: Props) {
  const size = calculateMaskDimensions(maskType, useWindowDimensions().width, maxHeight);
  return <View style={[styles.frame, size, { borderColor }]} />;
}

const styles = StyleSheet.create({
  frame: { borderWidth: 4, borderRadius: 16, overflow: 'hidden', pointerEvents: 'none' },
});
