/*
 * Shows the user's score on an animated dial, with a comment below it, a dashboard panel and, for
 * some users, a button to the score's timeline. The score is turned into a category, which selects
 * the handle's resting angle, the comment and the panel's header. The angle and the focus state go
 * to the choreography hook, whose shared values then drive the drop, the handle and the fading of
 * each part. Strokes and handle are mounted only while the tab is in focus, so the strokes start
 * anew on each visit, whereas the texts stay mounted and merely fade.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { selectHasBuilderSubscription } from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { AnimatedPath } from '@/ui/progress/AnimatedPath';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { creditScoreCopy } from '../creditScoreCopy';
import { selectScoreChangeByGeneratedAtFromLastMonth } from '../creditScoreSlice';
import {
  CreditScoreSimulatorDashboard,
  DashboardPostAuthSectionLeft,
  DashboardPostAuthSectionRight,
} from '../dashboard/CreditScoreSimulatorDashboard';
import { getCreditScoreCategory } from '../scoreRanges';
import { CreditScoreAnimatedBars } from './CreditScoreAnimatedBars';
import { creditScoreBars, creditScoreComment, DIAL, handlePositions, RADII } from './dial';
import { type Choreography, useChoreography } from './useChoreography';

const copy = creditScoreCopy.CREDIT_SCORE_INDICATOR;
/** How far the dial stands below its place until the handle has arrived. */
const DROP = 40;

/** The user's score on a dial, which draws itself each time the tab is opened. */
export function CreditScoreIndicator({ creditScore }: { creditScore: number }) {
  // Leaving the tab unmounts the strokes and the handle and also makes the hook reset its values,
  // so the next visit starts from an empty dial.
  const isFocused = useIsFocused();
  const scoreChange = useAppSelector(selectScoreChangeByGeneratedAtFromLastMonth);
  const hasBuilder = useAppSelector(selectHasBuilderSubscription);
  // The flag's hook stands first on purpose: behind hasBuilder the && could skip it, and React
  // needs the same hooks in the same order on each render.
  const hasTimeline = useIsInFeatureFlag(FeatureFlag.CREDIT_SCORE_TIMELINE_CTA) && hasBuilder;
  const category = getCreditScoreCategory(creditScore);
  // The goal depends on the category alone, so two scores of one category bring the handle to the
  // same spot. A score that changes category while the tab is open redirects the handle without
  // restarting the entrance.
  const parts = useChoreography(isFocused, handlePositions[category]);
  // The value 1 puts the block 40 below its place and 0 puts it in place. A transform leaves the
  // layout alone, so the panel and the button below do not move with it.
  const dropped = useAnimatedStyle(() => ({ transform: [{ translateY: parts.drop.value * DROP }] }));

  // The block's label holds the score and the comment from the first render, so a screen reader
  // need not wait for the texts to fade in.
  return (
    <View style={styles.card}>
      <Animated.View
        accessible
        aria-label={`${creditScore} ${copy.OUT_OF}. ${creditScoreComment[category]}`}
        style={[styles.block, dropped]}
      >
        <View style={styles.dial}>
          {isFocused && <Strokes creditScore={creditScore} />}
          {isFocused && <Handle {...parts} />}
        </View>
        <View style={styles.commentary}>
          <Fading opacity={parts.score}>
            <Header weight={HeaderWeight.BOLD} size={64} lineHeight={64} color={rebrandColors.white}>
              {creditScore}
            </Header>
          </Fading>
          <Fading opacity={parts.outOf}>
            <Header
              weight={HeaderWeight.BOLD}
              size={TextSize.SMALL_TITLE}
              lineHeight={24}
              color={rebrandColors.blueTint3}
              style={styles.outOf}
            >
              {copy.OUT_OF}
            </Header>
          </Fading>
          <Fading opacity={parts.comment}>
            <Text
              centered
              size={TextSize.BODY}
              lineHeight={24}
              weight={TextWeight.MEDIUM}
              color={rebrandColors.white}
            >
              {creditScoreComment[category]}
            </Text>
          </Fading>
        </View>
      </Animated.View>
      <Fading opacity={parts.panel} isWide>
        <CreditScoreSimulatorDashboard
          style={styles.dashboard}
          Left={
            <DashboardPostAuthSectionLeft
              header={category}
              subheader={creditScoreCopy.CREDIT_SCORE_DASHBOARD.SCORE_CATEGORY}
            />
          }
          Right={<DashboardPostAuthSectionRight scoreChange={scoreChange} />}
        />
      </Fading>
      {hasTimeline && (
        <Fading opacity={parts.button}>
          <TimelineButton />
        </Fading>
      )}
    </View>
  );
}

/** Those above the score are faint. */
const Strokes = ({ creditScore }: { creditScore: number }) =>
  creditScoreBars.map(({ place: { left, bottom, turn }, color, score, ...stroke }) => (
    <AnimatedPath
      key={stroke.delay}
      {...stroke}
      strokeWidth={8}
      strokeColor={rebrandColors.naughtyNavy}
      animationStrokeColor={color}
      style={[
        styles.stroke,
        { left, bottom, opacity: creditScore < score ? 0.3 : 1, transform: [{ rotate: `${turn}deg` }] },
      ]}
    />
  ));

/**
 * Takes just the three shared values it draws from, out of all the parts that are spread into it.
 * They are read inside the animated style, so the handle moves without a React render per frame.
 */
function Handle({ angle, handle, size }: Pick<Choreography, 'angle' | 'handle' | 'size'>) {
  // The offsets follow an ellipse around the handle's base position, with y negated because screen
  // coordinates grow downwards. At the start angle of pi the handle is 98 to the left at base
  // height; at 2 radians it is about 41 to the left and 93 up. A radius as large as the side keeps
  // it round at each size. The left and bottom edges are fixed, so a growing handle extends to the
  // right and upwards.
  const look = useAnimatedStyle(() => ({
    opacity: handle.value,
    width: size.value,
    height: size.value,
    borderRadius: size.value,
    transform: [
      { translateX: RADII.x * Math.cos(angle.value) },
      { translateY: -RADII.y * Math.sin(angle.value) },
    ],
  }));
  return <Animated.View style={[styles.handle, look]} />;
}

/**
 * The opacity is passed as the shared value itself, not as its current number; a number would be
 * frozen at the last render. The card centres its children at their own width, so content that
 * should fill the card needs isWide.
 */
type FadingProps = { opacity: SharedValue<number>; isWide?: boolean; children: ReactNode };

/**
 * The children stay mounted and keep their space at opacity 0, so the card does not change height
 * as its parts appear. Without isWide the style array holds a falsy entry, which React Native
 * ignores.
 */
function Fading({ opacity, isWide, children }: FadingProps) {
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={[isWide && styles.wide, fading]}>{children}</Animated.View>;
}

/**
 * A component of its own, so the navigation hook and the endless bars exist only for users who get
 * the button.
 */
function TimelineButton() {
  const navigation = useStackNavigation();
  // The tap is logged before the screen changes. The event carries no data of its own.
  const onPress = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_TIMELINE_CTA_TAPPED);
    navigation.navigate(Routes.CreditScoreHistoryTimelineScreen, {});
  };
  return (
    <Touchable accessibilityRole="button" reach={2} onPress={onPress} style={styles.timelineButton}>
      <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={rebrandColors.white}>
        {copy.TIMELINE_CTA}
      </Text>
      <CreditScoreAnimatedBars style={styles.bars} />
    </Touchable>
  );
}

/**
 * The dial is positioned absolutely and takes no space, so the commentary's top margin of 48 is
 * what sets the score inside the arc. The handle's left and bottom are the origin from which its
 * animated offsets count, so moving them moves its whole path.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    minHeight: 346,
    paddingTop: 40,
    paddingBottom: 18,
    borderRadius: Radii.XL,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
    backgroundColor: rebrandColors.naughtyNavy,
  },
  block: { width: '100%', alignItems: 'center', paddingHorizontal: Spacing.S },
  dial: { position: 'absolute', top: 0, ...DIAL },
  stroke: { position: 'absolute' },
  handle: { position: 'absolute', left: 106, bottom: 0, backgroundColor: rebrandColors.white },
  commentary: { marginTop: 48, alignItems: 'center' },
  outOf: { marginTop: Spacing.XXXS, marginBottom: Spacing.XXXS },
  wide: { width: '100%' },
  dashboard: { minHeight: 102 },
  timelineButton: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: rebrandColors.white,
    marginBottom: Spacing.XXS,
  },
  bars: { marginLeft: Spacing.XXS },
});
