import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { AccountConstants } from '@/features/money/accounts/spendTab/cardStack';
import { Animated } from '@/ui/animation/css';
import { FenuCardLogo } from '@/ui/pictures/FenuLogo';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { AnimationDurations } from '@/ui/tokens/durations';
import { cardShadow } from './cardShadow';
import { scaleOnCard, useCardScale } from './useCardScale';

const MARGIN = 20;
const LOGO = { width: 70, height: 40 };

type Props = {
  testID: string;
  color: string;
  logo: { color?: string; textColor?: string };
  /** Comes and goes with the user's look at the page. */
  decoration: ReactNode;
  /** In the upper left corner. */
  label?: ReactNode;
  /** In the upper right corner. */
  corner?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Below the logo, down to the lower edge. */
  children?: ReactNode;
};

/** The face of a card that is in its holder's hands. */
export function FramedCard({ testID, color, logo, decoration, label, corner, style, children }: Props) {
  const { width } = useWindowDimensions();
  const scale = scaleOnCard(width);
  const isFocused = useIsFocused();

  return (
    <View testID={testID} style={[cardBox(width), style]}>
      <Animated.View style={[styles.face, { backgroundColor: color }]}>
        <View aria-hidden style={styles.clip}>
          <Animated.View
            style={[
              styles.decoration,
              { left: -20 * scale, top: -130 * scale, opacity: isFocused ? 1 : 0 },
              fading,
            ]}
          >
            {decoration}
          </Animated.View>
        </View>
        <View style={[styles.column, { paddingTop: 30 * scale, paddingBottom: 20 * scale }]}>
          <View style={styles.logo}>
            <FenuCardLogo {...logo} width={LOGO.width * scale} height={LOGO.height * scale} />
          </View>
          {children}
        </View>
        <View style={styles.label}>{label}</View>
        <View style={styles.corner}>{corner}</View>
      </Animated.View>
    </View>
  );
}

/** As large as every card of the Spend tab, also on pages that have margins. */
export const cardBox = (width: number): ViewStyle => ({
  width,
  height: width * AccountConstants.CREDIT_CARD_RATIO,
  alignSelf: 'center',
  padding: MARGIN,
});

type ScatteredProps = { name: ImageName; width: number; height: number; spots: [x: number, y: number][] };

/** One picture at several places of the face. */
export function Scattered({ name, width, height, spots }: ScatteredProps) {
  const scale = useCardScale();
  return (
    <ScreenEmojis
      name={name}
      width={width * scale}
      height={height * scale}
      emojis={spots.map(([x, y]) => ({ x: x * scale, y: y * scale }))}
    />
  );
}

const fading = {
  transitionProperty: 'opacity' as const,
  transitionDuration: AnimationDurations.long,
  transitionDelay: AnimationDurations.short,
};

const styles = {
  face: {
    flex: 1,
    borderRadius: 20,
    ...cardShadow,
    transitionProperty: 'backgroundColor' as const,
    transitionDuration: AnimationDurations.long,
  },
  ...StyleSheet.create({
    // Cuts off what reaches over the card's edges, but not its shadow.
    clip: { position: 'absolute', inset: 0, borderRadius: 20, overflow: 'hidden' },
    decoration: { position: 'absolute', right: 0, bottom: 0 },
    column: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
    logo: { flexShrink: 0 },
    label: { position: 'absolute', top: 20, left: 20 },
    corner: { position: 'absolute', top: 10, right: 10 },
  }),
};
