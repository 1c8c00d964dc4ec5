import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { selectAppIsReady } from '@/state/shared/selectors';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';

// A quick start is over before anybody looks for a sign of life, and does without the animation player.
const PATIENCE = 1200;

const OPENING_TIME = 1200;
// The bubble begins at its natural size and ends larger than any screen.
const scaleAlongOpening = { inputRange: [3.2, 100], outputRange: [3.2, 70] };

/** The logo, with loading dots until the app has chosen its first screen, and then its opening. */
export default function SplashScreen({ navigation, route }: ScreenProps<'SplashScreen'>) {
  // A link may name it, too: it leads on only when the app starts with it.
  const [isStart] = useState(() => navigation.getState().routes[0]?.key === route.key);
  useLeaveUnless(isStart);
  const appIsReady = useAppSelector(selectAppIsReady);
  const opening = useRef(new Animated.Value(0)).current;
  const [player, setPlayer] = useState<typeof import('./SplashAnimation')>();

  useEffect(() => {
    if (appIsReady) return;
    const timer = setTimeout(() => import('./SplashAnimation').then(setPlayer, () => {}), PATIENCE);
    return () => clearTimeout(timer);
  }, [appIsReady]);

  useEffect(() => {
    if (!appIsReady || !isStart) return;
    const useNativeDriver = Platform.OS !== 'web';
    const run = Animated.timing(opening, { toValue: 100, duration: OPENING_TIME, useNativeDriver });
    // The first screen fades in meanwhile, and ends it early.
    run.start(() => logEventDeprecated(AnalyticEvents.SPLASH_ANIMATION_COMPLETE));
  }, [appIsReady, isStart, opening]);

  if (!isStart) return null;
  return (
    <View style={styles.page}>
      <View style={styles.logo}>
        <Animated.View style={{ transform: [{ scale: opening.interpolate(scaleAlongOpening) }] }}>
          <SVGComponent name={SVGName.CHAT_BUBBLE} width={101} height={61} />
        </Animated.View>
        {!(player && appIsReady) && (
          <View style={styles.name}>
            <SVGComponent
              name={SVGName.FENU_LOGO}
              width={101}
              height={61}
              fillColor="transparent"
              accentColor={rebrandColors.blue}
            />
          </View>
        )}
        {player &&
          (appIsReady ? (
            <player.SplashAnimation name="wordmark" style={styles.wordmark} />
          ) : (
            <player.SplashAnimation name="dots" style={styles.dots} />
          ))}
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
  name: { position: 'absolute' },
  wordmark: { position: 'absolute', width: 102, height: 45 },
  dots: { position: 'absolute', top: 60, width: 101, height: 61 },
});
