import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Slider, sliderStyles } from '@/ui/choices/Slider';
import { CustomGradient } from '@/ui/decoration/Gradient';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';

/** What the end of a slider stands for, in units of the currency. */
export const MOST = 250;

const pairs: [string, string][] = [
  ['#FFA800', '#FF6C79'],
  ['#00FF7F', '#341CFF'],
  ['#6100FF', '#FF2D2D'],
  ['#3224FB', '#4EE499'],
  ['#FF6F76', '#FFA800'],
  ['#FD2C30', '#7105EA'],
  ['#FFE405', '#FFB1A8'],
  ['#2EF2FF', '#7171F2'],
  ['#C9FD2E', '#FA867C'],
];

/** A slider in the colours that belong to its place in the list. */
export function CategorySlider({
  position,
  ...slider
}: { position: number } & ComponentProps<typeof Slider>) {
  const gradient = pairs[position] ?? pairs[0]!;
  return (
    <Slider
      {...slider}
      trackBackgroundStyles={background}
      trackFillStyles={fill}
      TrackComponent={<CustomGradient gradient={gradient} start={left} end={right} style={styles.fill} />}
      HandleComponent={<SliderHandleWithInner innerBackgroundColor={gradient[1]} />}
    />
  );
}

const SliderHandleWithInner = ({ innerBackgroundColor }: { innerBackgroundColor: string }) => (
  <View style={sliderStyles.handle}>
    <View style={[styles.dot, { backgroundColor: innerBackgroundColor }]} />
  </View>
);

const background = { height: 2, backgroundColor: rebrandColors.blackTint3 };
const fill = { height: 8 };
const [left, right] = [
  { x: 0, y: 0 },
  { x: 1, y: 0 },
];

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dot: {
    width: 14,
    height: 14,
    borderRadius: 7,
    ...castShadow({ color: rebrandColors.black, x: 0, y: 1, blur: 2, opacity: 0.2 }),
  },
});
