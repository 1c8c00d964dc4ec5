/*
 * Draws a rounded border in the proportions of a document, fitted to the window's width and an
 * optional height, and lets touches through.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';
import { hexToRgba } from '@/ui/tokens/colorUtils';
import { calculateMaskDimensions, type MaskType } from './documentFrames';

type Props = { maskType: MaskType; borderColor?: string; maxHeight?: number };

/** The frame that a document has to fill. */
export function ImageMask({ maskType, borderColor = rebrandColors.white, maxHeight }: Props) {
  // A bank card in a window 388 wide gets 360 by about 227, unless `maxHeight` is less than that.
  const size = calculateMaskDimensions(maskType, useWindowDimensions().width, maxHeight);
  return <View style={[styles.frame, size, { borderColor }]} />;
}

const styles = StyleSheet.create({
  frame: {
    borderWidth: 4,
    borderRadius: 16,
    pointerEvents: 'none',
    // White paper would swallow a white frame.
    boxShadow: `0 0 6px ${hexToRgba(rebrandColors.black, 0.6)}`,
  },
});
