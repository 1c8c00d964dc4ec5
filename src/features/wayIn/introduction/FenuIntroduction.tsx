/*
 * Runs the carousel over the sign-in buttons and holds its state. When a slide ends it calls
 * advance, which logs the next slide and makes it the current visit; swipes take the same path,
 * while the dots set the visit directly. A finger that moves on the carousel ends the automatic
 * play for as long as the screen stays mounted. The current slide also gives the background, and
 * its colours reach the dots, the buttons and the logo half a background change later.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { buildConfig } from '@/config/buildConfig';
import { AdFeature } from '@/config/enumerations';
import { useHasSeenAd } from '@/features/shell/device/useHasSeenAd';
import { prepareScreen } from '@/navigation/joinedFeatures';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { FenuLogo } from '@/ui/pictures/FenuLogo';
import { AnimationDurations } from '@/ui/tokens/durations';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { useOnOpen } from '@/utils/hooks';
import { TestIds } from '@/utils/testIds';
import { Backgrounds, loadScenery } from './Backgrounds';
import { Dots } from './Dots';
import { appear, DELAYS, DURATIONS, Entrance } from './motion';
import { SignInButtons } from './SignInButtons';
import { Slide } from './Slide';
import { features, type IntroductionSlide } from './slides';
import { useLagging } from './useLagging';
import { useSwipe } from './useSwipe';

/** Each visit to a slide plays it anew. */
type Visit = { count: number; index: number };

/**
 * Sent for the slide shown on opening and for those reached automatically or by a swipe. A press
 * on a dot doesn't come through here.
 */
const logViewed = (slide: IntroductionSlide, isSwiped: boolean) =>
  logEventDeprecated(AnalyticEvents.INTRODUCTION_CAROUSEL_VIEWED, {
    carousel_name: slide.id,
    is_swiped: isSwiped,
  });

/** While the first slide is being read: what loads late shows empty. */
const loadWhatFollows = () => {
  // All three start at once, and one that fails doesn't stop the others.
  const loading = [prepareScreen(Routes.SignInScreen), prepareScreen(Routes.SignUpScreen), loadScenery()];
  Promise.all(loading).catch(() => {}); // whoever needs it then tells when it can't be loaded
};

/** Slides that go on by themselves until somebody touches them, over the ways into the app. */
export function FenuIntroduction() {
  const hasSeenAd = useHasSeenAd(AdFeature.CREDIT_BUILDER_CARD);
  // Should hasSeenAd change, the list is built again and the index stays, so another slide may
  // stand at the same place. Both lists have the same length, so the index remains valid.
  const slides = useMemo(() => features(hasSeenAd), [hasSeenAd]);
  // The current visit and the one it replaced; older ones are dropped, so at most two slides are
  // mounted. Going from the first slide to the fourth gives [{ count: 1, index: 3 }, { count: 0,
  // index: 0 }].
  const [[visit, lastVisit], setVisits] = useState<[Visit, Visit?]>([{ count: 0, index: 0 }]);
  // A ref, because it is read only when a slide ends: changing it needs no redraw, and a drag made
  // in the meantime still counts.
  const isAutomatic = useRef(true);

  const activeIndex = visit.index;
  // The index is within the list: the dots come from the same slides, advance wraps round, and a
  // swipe is checked before it is taken.
  const slide = slides[activeIndex]!;
  // Colours change when the next background is half there: they would vanish in one or the other.
  const theme = useLagging(slide, DURATIONS.BACKGROUND / 2);
  // Choosing the current slide again does nothing, or it would start anew and also appear as the
  // one that leaves.
  const setActiveIndex = (index: number) => {
    if (index !== activeIndex) setVisits([{ count: visit.count + 1, index }, visit]);
  };
  // A swipe before the first slide or past the last gives an index without a slide, and is neither
  // logged nor followed. Only the automatic play wraps round.
  const animateToCarouselIndex = (index: number, isSwiped: boolean) => {
    if (!slides[index]) return;
    logViewed(slides[index], isSwiped);
    setActiveIndex(index);
  };
  // After the last of six slides, (5 + 1) % 6 leads back to 0.
  const advance = () => {
    if (isAutomatic.current) animateToCarouselIndex((activeIndex + 1) % slides.length, false);
  };
  const swipe = useSwipe({
    onMove: () => {
      isAutomatic.current = false;
    },
    // A drag to the left brings a step of 1, one to the right a step of -1.
    onSwipe: step => animateToCarouselIndex(activeIndex + step, true),
  });

  // Logged once, whatever becomes known later.
  useOnOpen(() => {
    logEventDeprecated(AnalyticEvents.CREDIT_BUILDER_CARD_HAS_CARD_AD_ATTRIBUTION, {
      hasSeenCBCAd: hasSeenAd,
      location: 'FenuIntroductionCarousel',
    });
    // No call of animateToCarouselIndex leads to the first slide, so it is logged here.
    logViewed(slide, false);
  });

  // Waits the 2 seconds before the first chat line. Leaving sooner clears the timer, and nothing
  // is loaded.
  useEffect(() => {
    const timer = setTimeout(loadWhatFollows, DELAYS.INITAL_MESSAGE);
    return () => clearTimeout(timer);
  }, []);

  const next = slides[(activeIndex + 1) % slides.length]!;
  // The last visit is drawn before the current one, so the new slide lies on top. Its key stays
  // the same when it becomes the last visit, so it stays mounted and fades out where it was; the
  // count in the key makes a return to a slide start afresh.
  return (
    <View style={styles.fill}>
      <Entrance motion={appear} duration={AnimationDurations.delayed} style={styles.fill}>
        <Backgrounds features={slides} activeIndex={activeIndex} />
        <SafeArea edges={['bottom']} style={styles.fill}>
          <View testID="introduction_carousel" style={styles.carousel} {...swipe}>
            {/* Loads the next picture, so that it is there when its turn comes. */}
            <View key={`next_${next.id}`} aria-hidden style={styles.next}>
              {next.Icons}
            </View>
            {[lastVisit, visit].map(
              each =>
                each && (
                  <Slide
                    key={`${each.count}_${slides[each.index]!.id}`}
                    slide={slides[each.index]!}
                    isLeaving={each !== visit}
                    onEnd={advance}
                  />
                ),
            )}
          </View>
          <Dots
            features={slides}
            colour={theme.dotColour}
            activeIndex={activeIndex}
            setActiveFeatureIndex={setActiveIndex}
          />
          <SignInButtons
            primaryColour={theme.primaryButtonColour}
            primaryTextColour={theme.primaryButtonTextColour}
            secondaryColour={theme.secondaryButtonColour}
            secondaryTextColour={theme.secondaryButtonTextColour}
          />
        </SafeArea>
      </Entrance>
      <FenuLogo noShadow {...theme.logoProps} />
      {process.env.EXPO_PUBLIC_ENV !== 'production' && buildConfig.PAW_GATE && <DeveloperMenuButton />}
    </View>
  );
}

/** Lies unseen over the logo. */
function DeveloperMenuButton() {
  const { navigate } = useStackNavigation();
  return (
    <InvisibleButton testID={TestIds.OPEN_PAWGATE_BUTTON} onPress={() => navigate(Routes.PawGateScreen)} />
  );
}

const InvisibleButton = (props: { testID: string; onPress: () => void }) => (
  <Pressable {...props} style={styles.invisible} />
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // A drag must not select texts in a browser.
  carousel: { flex: 1, userSelect: 'none' },
  next: { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: 'none' },
  invisible: { position: 'absolute', top: 0, alignSelf: 'center', width: 100, height: 110, zIndex: 20 },
});
