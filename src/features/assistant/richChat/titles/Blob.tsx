/*
 * Paints three overlapping colour gradients that fade out towards their edges, as a backdrop
 * across the window.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { RadialGradient } from '@/ui/decoration/RadialGradient';
import { rebrandColors } from '@/ui/tokens/colors';

/** Soft light behind the headlines. */
export function Blob() {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.blob, { width }]}>
      <RadialGradient centerColor={rebrandColors.litLavendar} stopOpacity={0} style={styles.left} />
      <RadialGradient centerColor={rebrandColors.hotPink} stopOpacity={0} style={styles.right} />
      <RadialGradient centerColor={rebrandColors.jollyOrange} stopOpacity={0} style={styles.low} />
    </View>
  );
}

/**
 * Lies outside the layout and lets touches through. The left light spans -10% to 65% of the width
 * and the right one 40% to 105%, so they blend in the middle.
 */
const styles = StyleSheet.create({
  blob: { position: 'absolute', height: 350, opacity: 0.45, pointerEvents: 'none' },
  left: { position: 'absolute', left: '-10%', top: 0, width: '75%', height: '80%' },
  right: { position: 'absolute', right: '-5%', top: '12%', width: '65%', height: '70%' },
  low: { position: 'absolute', left: '20%', bottom: 0, width: '60%', height: '55%' },
});
