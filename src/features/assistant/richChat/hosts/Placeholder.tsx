/*
 * Draws the faint, tilted words that cover a folded flow. It stays mounted while the flow plays,
 * with opacity 0, so that folding can fade it in by a transition. Touches pass through it, and
 * screen readers skip it.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformUtils } from '@/state/deviceInformation';
import { Animated } from '@/ui/animation/css';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { HeaderOutline } from '@/ui/text/HeaderOutline';
import { rebrandColors } from '@/ui/tokens/colors';
import { calculateContrastingColor, isHexColor } from '@/ui/tokens/colorUtils';
import { AnimationDurations } from '@/ui/tokens/durations';
import { INITIAL_CONTENT_HEIGHT } from '../flow/richChatFlow';

/**
 * Four lines of the same word, joined by line breaks into one text.
 */
const WORDS = Array.from({ length: 4 }, () => 'Insights').join('\n');

type Props = {
  /** The flow is there instead. */
  shouldRender: boolean;
  backgroundColor: string;
};

/** What a folded flow leaves behind. */
export const Placeholder = memo(function Placeholder({ shouldRender, backgroundColor }: Props) {
  const [width, setWidth] = useState(0);
  // The contrast is worked out for hex colours alone; a colour written in another way gets white
  // words.
  const color = isHexColor(backgroundColor)
    ? calculateContrastingColor(backgroundColor)
    : rebrandColors.white;
  const header = {
    uppercase: true,
    centered: true,
    weight: HeaderWeight.BLACK,
    size: INITIAL_CONTENT_HEIGHT,
    lineHeight: 80,
  };
  // The outlined words are twice as wide as the layer and moved left by half its width, which
  // keeps them centred: at 390 they are 780 wide and start at -195. Before the first layout both
  // values are 0.
  return (
    <Animated.View
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.layer, { backgroundColor, opacity: shouldRender ? 0 : 1 }]}
    >
      <View style={styles.words}>
        {platformUtils.isAndroid() ? (
          <Header {...header} color={color} style={styles.filled}>
            {WORDS}
          </Header>
        ) : (
          <HeaderOutline
            strokeWidth={1}
            strokeColor={color}
            headerProps={{ ...header, color: backgroundColor, style: { width: 2 * width } }}
            style={[styles.outlined, { left: -width / 2 }]}
          >
            {WORDS}
          </HeaderOutline>
        )}
      </View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: AnimationDurations.long,
  } as object,
  words: { opacity: 0.1, transform: [{ rotate: '-5deg' }] },
  filled: { paddingTop: 20, margin: -20 },
  outlined: { top: -100 },
});
