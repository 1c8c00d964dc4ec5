/*
 * Draws the logo bubble with an animation over it: looping dots while the app is getting ready,
 * then the wordmark. Readiness comes from the store, and its change also starts the growth of the
 * bubble, which is driven by a single animated value. The bubble does not wait for the lazily
 * loaded player.
 */
import { lazy, Suspense, useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppSelector } from '@/state/hooks';
import { selectAppIsReady } from '@/state/shared/selectors';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';

// The first screen does not wait for the animation player.
const SplashAnimation = lazy(() => import('./SplashAnimation'));

const OPENING_TIME = 1200;
// The bubble begins at its natural size and ends larger than any screen.
const scaleAlongOpening = { inputRange: [3.2, 100], outputRange: [3.2, 70] };

/** The logo, with loading dots until the app has chosen its first screen, and then its opening. */
export default function Splash() {
  const appIsReady = useAppSelector(selectAppIsReady);
  // Kept in a ref so that renders do not set it back. At 0 it lies below the input range, where
  // interpolation extends the line by default: 3.2 − 3.2 × 66.8 / 96.8 gives a scale of about
  // 0.99. At 100 the scale is 70.
  const opening = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (!appIsReady) return;
    // Only a transform is animated, which the native driver supports, so the growth does not
    // depend on a free JavaScript thread.
    const run = Animated.timing(opening, { toValue: 100, duration: OPENING_TIME, useNativeDriver: true });
    // An animation that is stopped early reports finished as false, and is not logged as complete.
    run.start(({ finished }) => finished && logEventDeprecated(AnalyticEvents.SPLASH_ANIMATION_COMPLETE));
  }, [appIsReady, opening]);

  return (
    <View style={styles.page}>
      <View style={styles.logo}>
        <Animated.View style={{ transform: [{ scale: opening.interpolate(scaleAlongOpening) }] }}>
          <SVGComponent name={SVGName.CHAT_BUBBLE} width={101} height={61} />
        </Animated.View>
        <Suspense fallback={null}>
          {appIsReady ? (
            <SplashAnimation name="wordmark" style={styles.wordmark} />
          ) : (
            <SplashAnimation name="dots" style={styles.dots} />
          )}
        </Suspense>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: rebrandColors.blue,
  },
  logo: { width: 101, height: 61, alignItems: 'center', justifyContent: 'center' },
  wordmark: { position: 'absolute', width: 102, height: 45 },
  dots: { position: 'absolute', top: 60, width: 101, height: 61 },
});
