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

type Props = { maskType: MaskType; borderColor?: string };

/** The frame that a document has to fill. */
export function ImageMask({ maskType, borderColor = rebrandColors.white }: Props) {
  const width = useWindowDimensions().width - MARGIN;
  return <View style={[styles.frame, { width, height: width * shapes[maskType], borderColor }]} />;
}

const styles = StyleSheet.create({
  frame: { borderWidth: 4, borderRadius: 16, overflow: 'hidden', pointerEvents: 'none' },
});
