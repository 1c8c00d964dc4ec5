import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { platformUtils } from '@/state/deviceInformation';
import { Header, HeaderWeight } from '@/ui/text/Header';

type Props = {
  lines: string[];
  /** What each line has as long as it fits. */
  size: number;
  /** On iPhones, all lines take the size of the one that needs the smallest. */
  isUniform?: boolean;
  /** Left free at both sides together. */
  inset: number;
  style?: StyleProp<TextStyle>;
};

/** How far letters reach below their line, of their size. */
const TAIL = 0.15;

/** Huge words, each line as large as the page is wide enough for. */
export function HeadingLines({ lines, size, isUniform, inset, style }: Props) {
  const room = useWindowDimensions().width - inset;
  const [widths, setWidths] = useState<number[]>([]);

  // What was measured may have been rounded down.
  const fits = lines.map((_, index) => Math.min(1, room / ((widths[index] ?? 0) + 1)));
  const isMeasured = lines.every((_, index) => widths[index]);
  const sizeOf = (index: number) =>
    isMeasured
      ? Math.floor(size * (isUniform && platformUtils.isIOS() ? Math.min(...fits) : fits[index]!))
      : size;

  return (
    <>
      <View aria-hidden style={styles.ruler}>
        {lines.map((line, index) => (
          <Header
            // biome-ignore lint/suspicious/noArrayIndexKey: two lines may read the same
            key={index}
            uppercase
            weight={HeaderWeight.BLACK}
            size={size}
            onLayout={({ nativeEvent }) => {
              const { width } = nativeEvent.layout;
              setWidths(known => Object.assign([...known], { [index]: width }));
            }}
            style={[style, styles.measured]}
          >
            {line}
          </Header>
        ))}
      </View>
      {lines.map((line, index) => {
        const fitted = sizeOf(index);
        return (
          <Header
            // biome-ignore lint/suspicious/noArrayIndexKey: two lines may read the same
            key={index}
            uppercase
            weight={HeaderWeight.BLACK}
            size={fitted}
            lineHeight={fitted * 0.66}
            numberOfLines={1}
            style={[
              { paddingTop: fitted * 0.33, marginTop: fitted * -0.05 },
              // A comma hangs below its line, which would cut it off.
              { paddingBottom: fitted * TAIL, marginBottom: fitted * -TAIL },
              style,
            ]}
          >
            {line}
          </Header>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  // Wide enough for any line at its full size.
  ruler: { position: 'absolute', width: 5000, opacity: 0, pointerEvents: 'none' },
  measured: { alignSelf: 'flex-start' },
});
