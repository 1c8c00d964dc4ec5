/*
 * Shows the features one at a time in a carousel that turns by itself, with a dot for each. A
 * single index drives it: a timer moves it on, and the opacity of the slides, what is hidden from
 * screen readers and the colour of the dots follow from it. The slides all stay mounted on top of
 * one another, so a change is a cross-fade and their heights can be measured even while they are
 * invisible.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLogRendered } from '@/analytics/useLogRendered';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { useInterval } from '@/utils/hooks';

const SLIDE_TIME = 5000;

/**
 * The description is a function so that the amount can be filled in at render time, and it has to
 * cope with none. TITLE is also the React key of slide and dot, so it must be unique within the
 * list.
 */
type Feature = {
  IMAGE: ImageName;
  TITLE: string;
  DESCRIPTION: (localeMax?: string | number | null) => string;
};

/** What the plan brings, one thing after the other. */
export function PlusFeatures({ features }: { features: Feature[] }) {
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  const [current, setCurrent] = useState(0);
  /** Larger text makes slides higher, and the highest makes room for all. */
  const [height, setHeight] = useState(160);
  // The remainder leads from the last slide back to the first: with three features the index runs
  // 0, 1, 2, 0. The callback takes `current` from the render that made it, so it relies on the
  // interval calling the latest one.
  useInterval(() => setCurrent((current + 1) % features.length), SLIDE_TIME);
  useLogRendered({
    route: Routes.DiscountedPlusScreen,
    component: 'plus_features',
    extra: { maxPossibleAmount },
  });

  return (
    <View style={styles.carousel}>
      <View style={{ width: '100%', height }}>
        {features.map(({ IMAGE, TITLE, DESCRIPTION }, index) => (
          <Animated.View
            key={TITLE}
            aria-hidden={index !== current}
            onLayout={({ nativeEvent }) => setHeight(highest => Math.max(highest, nativeEvent.layout.height))}
            style={[styles.slide, fading, { opacity: index === current ? 1 : 0 }]}
          >
            <Image name={IMAGE} width={80} height={80} />
            <Header uppercase centered size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
              {TITLE}
            </Header>
            <Text hasRichText centered lineHeight={20} color={colors.darkGrey} style={styles.description}>
              {DESCRIPTION(maxPossibleAmount)}
            </Text>
          </Animated.View>
        ))}
      </View>
      <View style={styles.dots}>
        {features.map(({ TITLE }, index) => (
          <Animated.View key={TITLE} style={[styles.dot, fading, index === current && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

/**
 * Slides change their opacity and dots their background, and one object serves both, since a
 * property that stays the same has nothing to animate. The cast keeps the literal names where
 * TypeScript would infer plain strings.
 */
const fading = {
  transitionProperty: ['opacity', 'backgroundColor'] as ['opacity', 'backgroundColor'],
  transitionDuration: AnimationDurations.normal,
};

/**
 * Absolute slides add nothing to the height of their parent, which is why it is set from their
 * layouts. It starts at 160 and can only grow: slides of 150, 184 and 170 end at 184.
 */
const styles = StyleSheet.create({
  carousel: { alignItems: 'center', gap: Spacing.XS },
  slide: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', gap: Spacing.XXXS },
  description: { maxWidth: 233 },
  dots: { flexDirection: 'row', gap: Spacing.XXS },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: rebrandColors.blueTint3 },
  currentDot: { backgroundColor: rebrandColors.blue },
});
