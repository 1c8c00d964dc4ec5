/*
 * Draws a waiting page: rows of the same text slide down without end behind an eyeball that
 * follows the user's touch. It neither starts the check nor reads its result; from the store it
 * takes only whether there is a connection. Without one, the block on going back is lifted, and a
 * back button and a notice are laid over the page. The rows, the slide and the eye's place all
 * derive from one window size.
 */
import { useEffect } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { selectNetworkConnected } from '@/state/shared/selectors';
import { calculateEyeBallDimensions, EyeBall, useEyeBallPositions } from '@/ui/decoration/EyeBall';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { BackNavButton } from '@/ui/templates/NavButtons';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { useOnOpen, useOnUnmount } from '@/utils/hooks';
import { VERIFYING_EMAIL } from '../copy/registrationCopy';
import { rebrandStyles } from './emailScreenStyles';
import { PosterHeading } from './PosterHeading';
import { useNoWayBack } from './useNoWayBack';

/**
 * Read once, when the module loads. A window that changes its size later doesn't change the rows,
 * the eye's place or the length of the slide.
 */
const { width, height } = Dimensions.get('window');
const ROW_HEIGHT = 100;
/**
 * Enough rows for two windows, rounded up, so that none of the slide uncovers the bottom. A height
 * of 844 gives 1688 / 100, so 17 rows or 1700 points: moved up by 844 they still reach down to
 * 856.
 */
const rows = Array.from({ length: Math.ceil((height * 2) / ROW_HEIGHT) }, (_, index) => index);
/**
 * In milliseconds, for a slide of one window height. With a height of 800 the rows move 80 points
 * a second.
 */
const ONE_ROUND = 10_000;

const eye = calculateEyeBallDimensions(300);
/**
 * Centres the eye: in a window 390 wide, an eye 300 wide would get a left of 45. The box is
 * measured from the page's corner, as are the touches passed to `lookAt`, so the two can be
 * compared.
 */
const eyeBox = { ...eye, left: (width - eye.width) / 2, top: (height - eye.height) / 2 };

/**
 * A function, so that each event carries the time it is logged and not the time the module was
 * loaded.
 */
const timestamp = () => ({ timestamp: new Date().toISOString() });

/**
 * Merges this screen's parameters into the shared route types. The literal `true` keeps typed
 * callers from passing false, but nothing of it exists at run time, which is why the screen still
 * reads `params` with a question mark.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    VerifyingEmailScreen: { isLoggingIn: true };
  }
}

/** Shown while the backend looks at a link or a code. What comes of it replaces this screen. */
export default function VerifyingEmailScreen({ route }: ScreenProps<'VerifyingEmailScreen'>) {
  // One box goes in, so one angle is taken out; 0 stands in while there is none.
  const [[angle = 0], lookAt] = useEyeBallPositions([eyeBox]);
  const isOnline = useAppSelector(selectNetworkConnected);
  useLeaveUnless(route.params?.isLoggingIn);
  // Back is blocked only while online. Offline the block must go, or the back button shown then
  // would lead nowhere.
  useNoWayBack(isOnline);
  // Begins one window height above its place, so the lower part of the rows is what shows first.
  const shift = useSharedValue(-height);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: shift.value }] }));

  useOnOpen(() => logEventDeprecated(AnalyticEvents.VERIFYING_EMAIL_SCREEN_RENDERED, timestamp()));
  useOnUnmount(() => logEventDeprecated(AnalyticEvents.VERIFYING_EMAIL_SCREEN_UNMOUNTED, timestamp()));
  // The -1 repeats for ever, and each round starts again from `-height` instead of running
  // backwards. Linear easing keeps the speed even, without a slowdown at the end of each round.
  // The shared value stays the same object between renders, so a render doesn't restart the slide.
  useEffect(() => {
    shift.value = withRepeat(withTiming(0, { duration: ONE_ROUND, easing: Easing.linear }), -1);
  }, [shift]);

  return (
    <View style={rebrandStyles.page}>
      <View
        style={[rebrandStyles.page, styles.page]}
        accessible
        role="progressbar"
        aria-label={VERIFYING_EMAIL.VERIFYING}
        onStartShouldSetResponder={() => true}
        onResponderGrant={({ nativeEvent }) => lookAt({ x: nativeEvent.pageX, y: nativeEvent.pageY })}
      >
        <Animated.View style={[styles.rows, slide]}>
          {rows.map(row => (
            <View key={row} style={styles.row}>
              <PosterHeading
                width={width}
                height={ROW_HEIGHT}
                largestSize={108}
                maxLines={1}
                color={rebrandColors.blueTint2}
              >
                {VERIFYING_EMAIL.VERIFYING}
              </PosterHeading>
            </View>
          ))}
        </Animated.View>
        <EyeBall {...eyeBox} rotateAngle={angle} style={styles.eye} />
        {/* The pictures of either outcome load meanwhile. */}
        <View aria-hidden style={styles.ahead}>
          <Image name={ImageName.THUMBS_UP} width={197} height={185} />
          <Image name={ImageName.POOP} width={151} height={168} />
        </View>
      </View>
      {!isOnline && <WaitingForConnection />}
    </View>
  );
}

/** The link or code is as good later. Whoever doesn't want to wait may leave. */
function WaitingForConnection() {
  // Stands beside the page's inner view and not within it: that view is `accessible`, which makes
  // one element of all it holds, and a screen reader couldn't reach the button there.
  const { top, bottom } = useSafeArea();
  return (
    <>
      <View style={[styles.back, { top: top + Spacing.XXS }]}>
        <BackNavButton isVisible svgStyle={{ strokeColor: rebrandColors.white }} />
      </View>
      <View style={[styles.notice, { bottom: bottom + Spacing.L }]} aria-live="polite">
        <Text centered size={TextSize.BODY} lineHeight={24} color={rebrandColors.white}>
          {sharedStrings.NO_INTERNET_CHECK}
        </Text>
      </View>
    </>
  );
}

/**
 * `page` clips the rows, which are twice as tall as the window. `ahead` hides its pictures by
 * opacity because they must be mounted to load, and its absolute position keeps them from taking
 * up room.
 */
const styles = StyleSheet.create({
  // Both stand out against the words that go by beneath.
  back: {
    position: 'absolute',
    left: Spacing.XXS,
    padding: Spacing.XXS,
    borderRadius: Radii.L,
    backgroundColor: colorRoles.background.inversePrimary,
  },
  notice: {
    position: 'absolute',
    alignSelf: 'center',
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.M,
    borderRadius: Radii.L,
    backgroundColor: colorRoles.background.inversePrimary,
  },
  page: { overflow: 'hidden', backgroundColor: colorRoles.background.inversePrimary },
  rows: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  eye: { zIndex: 1 },
  ahead: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
