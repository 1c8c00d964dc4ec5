/*
 * Draws an empty rounded outline whose size calculateMaskDimensions derives from the kind of
 * document, the current window width and an optional height limit. It takes no touches, so
 * whatever lies beneath stays usable.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';
import { calculateMaskDimensions, type MaskType } from './documentFrames';

type Props = { maskType: MaskType; borderColor?: string; maxHeight?: number };

/** The frame that a document has to fill. */
export function ImageMask({ maskType, borderColor = rebrandColors.white, maxHeight }: Props) {
  const size = calculateMaskDimensions(maskType, useWindowDimensions().width, maxHeight);
  return <View style={[styles.frame, size, { borderColor }]} />;
}

const styles = StyleSheet.create({
  frame: { borderWidth: 4, borderRadius: 16, overflow: 'hidden', pointerEvents: 'none' },
});
