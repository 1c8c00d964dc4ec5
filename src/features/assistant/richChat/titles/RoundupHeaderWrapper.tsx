import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useHeadlineScale } from '@/features/assistant/roundup/useHeadlineScale';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { useReducedMotion } from '@/ui/animation/css';
import { Header, type HeaderProps, HeaderWeight } from '@/ui/text/Header';
import { alignmentOptions, ItemAlign } from '../flow/richChatFlow';

type Props = {
  children?: string;
  color?: string;
  /** Stands close under the one before. */
  isSecondary?: boolean;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  align?: ItemAlign | null;
  /** Moves to and fro where it is wider than the room for it. */
  isScrolling?: boolean | null;
  /** The room for it, in points. */
  width?: number;
};

/** One headline of a story. */
export function RoundupHeaderWrapper({ isScrolling, width = 0, ...headline }: Props) {
  // At rest, all of it is to be read: so it takes several lines.
  const isStill = useReducedMotion();
  if (isScrolling && !isStill) return <ScrollingRoundupHeader {...headline} width={width} />;
  const { align, style, ...props } = headline;
  return (
    <RoundupHeaderComponent
      {...props}
      style={[align && { alignSelf: alignmentOptions[align], textAlign: align }, style]}
    />
  );
}

function RoundupHeaderComponent({ isSecondary, style, ...props }: HeaderProps & Pick<Props, 'isSecondary'>) {
  const scale = useHeadlineScale();
  return (
    <Header
      {...props}
      uppercase
      weight={HeaderWeight.BLACK}
      size={90 * scale}
      lineHeight={72 * scale}
      style={[styles.headline, isSecondary && styles.secondary, style]}
    />
  );
}

/** Wide enough for any headline on one line, as a multiple of the room for it. */
const STRIP = 10;
/** Milliseconds for each point. */
const SPEED = 10;

/** Where the headline swings to first, and then to and fro, as shares of what is too much of it. */
const turns: Record<ItemAlign, { first: number; second: number; left: number }> = {
  left: { first: -1, second: 0, left: 0 },
  center: { first: -0.5, second: 0.5, left: -4.5 },
  right: { first: 0, second: 1, left: -9 },
};

function ScrollingRoundupHeader({
  align,
  width,
  ...headline
}: Omit<Props, 'isScrolling'> & { width: number }) {
  const [textWidth, setTextWidth] = useState(0);
  const overflow = width && textWidth > width ? textWidth - width : 0;
  const side = align ?? ItemAlign.LEFT;
  const { first, second, left } = turns[side] ?? turns.left;
  const [begin, swing] = useMemo(() => {
    if (!overflow) return [];
    const leg = overflow * SPEED;
    const at = (place: number): ViewStyle => ({ transform: [{ translateX: place * overflow }] });
    const begin: Motion = { keyframes: { from: at(0), to: at(first) }, duration: leg };
    const keyframes = { '0%': at(0), '50%': at(second - first), '100%': at(0) };
    const swing: Motion = { keyframes, duration: 2 * leg, delay: leg, isLoop: true };
    return [begin, swing];
  }, [overflow, first, second]);

  return (
    <Clip
      motion={swing}
      style={{ width: STRIP * width, marginLeft: left * width, alignItems: alignmentOptions[side] }}
    >
      <Clip motion={begin}>
        <View onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}>
          <RoundupHeaderComponent {...headline} numberOfLines={1} />
        </View>
      </Clip>
    </Clip>
  );
}

const styles = StyleSheet.create({
  headline: { marginTop: 24, paddingTop: 24 },
  secondary: { marginTop: -24 },
});
