/*
 * Greets the user, prepares the screens that may follow, and resets navigation once it knows where
 * to go. A press asks for the user's side in an experiment; the answer does not navigate but
 * stores a destination in `next`. An effect watches `next` together with the subscription and
 * leaves at once if the plan is known, or after a limited wait if it is not. Leaving builds the
 * first routes from the onboarding flag and the plan, and may put one more screen on top.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureFlag } from '@/config/features';
import { selectActiveSubscriptionState } from '@/features/plus/subscription/subscriptionSlice';
import { getInitialLoginRoutes } from '@/features/shell/notifications/initialLoginRoutes';
import { prepareScreen } from '@/navigation/joinedFeatures';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { onNoNetworkPress } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMultivariateTestWithCallback } from '@/state/shared/actions';
import {
  selectFeatureFlags,
  selectIsNotificationsEnabled,
  selectIsSharedLoading,
  selectNetworkConnected,
} from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { IconArrangement } from '@/ui/pictures/IconArrangement';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight, scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { VERIFICATION_SUCCESS } from '../copy/registrationCopy';
import { selectisOnboarding } from '../registrationSlice';
import { rebrandStyles } from './emailScreenStyles';
import { PosterHeading } from './PosterHeading';
import { useNoWayBack } from './useNoWayBack';

/**
 * Adds this screen's parameters to the shared route types, which is what lets ScreenProps below be
 * asked for by this name. The flag is optional, and leaving it out counts as not verified before.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    EmailVerificationSucessScreen: { isEmailPreviouslyVerified?: boolean };
  }
}

// On a low screen they leave the text alone.
const scale = scaleHeight(0.63, 1);
/** How much further they lie beyond the edges of a narrow one. */
const aside = scaleWidth(20, 0);
/**
 * Negative offsets push the pictures past the edges. With a scale of 1 and an `aside` of 20, the
 * first starts 78 points left of its container, so 119 of its 197 points remain inside.
 */
const thumbsAbove = [
  { left: -58 * scale - aside, top: -14 * scale },
  { right: -50 * scale - aside, top: 96 * scale },
];
/** From the end of the text, however long it is. */
const thumbsBelow = [
  { left: -51 * scale, top: Spacing.XS },
  { right: -90 * scale, top: 92 * scale },
];
/**
 * Size and offsets share one scale, so the pictures keep their places relative to each other when
 * they shrink. Being defined outside the screen, the component keeps its identity between renders
 * and is not mounted anew.
 */
const Thumb = () => <Image name={ImageName.THUMBS_UP} width={197 * scale} height={185 * scale} />;

/** For the subscription, in milliseconds. */
const LONGEST_WAIT = 5000;

/**
 * Called for each event, so that it carries the moment of logging and not that of loading the
 * module.
 */
const timestamp = () => ({ timestamp: new Date().toISOString() });

/** Greets whoever has just signed in. What comes next depends on the user and on an experiment. */
export default function EmailVerificationSucessScreen({
  navigation,
  route,
}: ScreenProps<'EmailVerificationSucessScreen'>) {
  const dispatch = useAppDispatch();
  const isOnboarding = useAppSelector(selectisOnboarding);
  const subscription = useAppSelector(selectActiveSubscriptionState);
  const isNotificationsEnabled = useAppSelector(selectIsNotificationsEnabled);
  const { width, height } = useWindowDimensions();
  const isOnline = useAppSelector(selectNetworkConnected);
  const isAsking = useAppSelector(selectIsSharedLoading);
  // Set by a press and not cleared here. The loading flag comes from shared state, so it may show
  // on the button only after a press on this screen.
  const [isPressed, setIsPressed] = useState(false);
  // Undefined means that no answer has come yet; an object without `onTop` means that the user may
  // go on with nothing extra. The two must stay distinct, since the effect below waits for the
  // object. It also keeps the button loading while the plan is awaited.
  const [next, setNext] = useState<{ onTop?: RouteName }>();
  // Only in the US is there one.
  const isPlanKnown = useAppSelector(state => {
    // A missing flag counts as being in the US, so the screen then waits for a plan instead of
    // assuming that there is none.
    const { [FeatureFlag.US_USER]: isInUS = true } = selectFeatureFlags(state);
    // Someone onboarding or outside the US has nothing to wait for. For the others the plan is
    // known as soon as its state is anything but undefined, a missing subscription included.
    return isOnboarding || !isInUS || selectActiveSubscriptionState(state) !== undefined;
  });
  useNoWayBack();
  // A ref changes at once, without a render, so a second call in the same moment already sees it.
  const hasLeft = useRef(false);

  useOnOpen(() => {
    logEventDeprecated(AnalyticEvents.EMAIL_VERIFICATION_SUCCESS_SCREEN_RENDERED, timestamp());
  });
  useEffect(() => {
    // Whichever of them comes next, it comes complete.
    const next = isOnboarding ? Routes.BankConnect : Routes.ScreenTabNavigator;
    const screens = [next, Routes.NotificationsModal, Routes.RegistrationIntentScreen, Routes.ChatScreen];
    // allSettled does not reject when one of the preparations fails, so the result can be left
    // unawaited without an unhandled rejection.
    Promise.allSettled(screens.map(prepareScreen));
  }, [isOnboarding]);

  const variant = isOnboarding ? 'NEW_USER' : 'EXISTING_USER';
  // The route's flag comes first: with it set, the copy for a previously verified address is used
  // even for an existing user.
  const copy =
    VERIFICATION_SUCCESS[route.params?.isEmailPreviouslyVerified ? 'NEW_USER_PREVIOUSLY_VERIFIED' : variant];

  const handleNavigation = (onTop?: RouteName) => {
    // The answer to a second tap must not build the next screens again.
    if (hasLeft.current) return;
    hasLeft.current = true;
    // If the wait ran out, the subscription is still undefined and matches neither value, so the
    // user is treated as not free.
    const isFreeUser = subscription === 'not_active' || subscription === 'no_subscription';
    const routes = getInitialLoginRoutes({ isUserRegistering: isOnboarding, isFreeUser });
    if (onTop) routes.push({ name: onTop });
    // The last route must be the active one, or the screen put on top would not be in front. One
    // first route plus NotificationsModal gives two routes and index 1.
    navigation.reset({ index: routes.length - 1, routes });
  };
  // An effect event sees the values of the latest render. The timer therefore uses the plan as it
  // stands when it fires, though the plan itself is not among the effect's dependencies.
  const leave = useEffectEvent(() => handleNavigation(next?.onTop));
  // Each change of `next` or `isPlanKnown` clears the running timer and starts another. If the
  // plan arrives 800 ms after the answer, the 5000 ms timer is dropped and one of 0 ms takes its
  // place. A new answer while the plan is unknown starts the full wait again. The cleanup also
  // runs on unmounting, so no timer outlives the screen.
  useEffect(() => {
    if (!next) return;
    const waiting = setTimeout(() => leave(), isPlanKnown ? 0 : LONGEST_WAIT);
    return () => clearTimeout(waiting);
  }, [next, isPlanKnown]);
  // The request for notifications goes on top only while they are off. Choosing an intent, below,
  // leaves that request out whatever the setting.
  const goOn = () => setNext({ onTop: isNotificationsEnabled ? undefined : Routes.NotificationsModal });
  const chooseIntent = () => setNext({ onTop: Routes.RegistrationIntentScreen });

  const onPress = () => {
    logEventDeprecated(AnalyticEvents.EMAIL_VERIFICATION_SUCCESS_CTA_PRESSED, timestamp());
    // Returns before `isPressed` is set and before anything is requested, so the button does not
    // load and can be pressed again.
    if (!isOnline) return onNoNetworkPress();
    setIsPressed(true);
    // A and B are taken out so that the rest can be given a callback in bulk. Each remaining side
    // goes on like A, so a bucket added later leads somewhere without a change here.
    const { A_SIDE, B_SIDE, ...otherSides } = MultivariateTestBucket;
    dispatch(
      getMultivariateTestWithCallback.request({
        multivariateTest: MultivariateTests.REGISTRATION_CHOOSE_INTENT,
        callbacks: {
          [A_SIDE]: goOn,
          [B_SIDE]: chooseIntent,
          ...Object.fromEntries(Object.values(otherSides).map(side => [side, goOn])),
        },
      }),
    );
  };

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      FixedFooter={
        <Button
          label={copy.CONTINUE}
          onPress={onPress}
          isLoading={isPressed && (isAsking || next !== undefined)}
          style={rebrandStyles.button}
          textStyle={rebrandStyles.buttonText}
        />
      }
    >
      <View style={[rebrandStyles.page, styles.body]}>
        <IconArrangement Icon={Thumb} iconPositions={thumbsAbove} />
        <PosterHeading
          width={width - 2 * Spacing.M}
          height={height * 0.42}
          largestSize={96}
          maxLines={isOnboarding ? 4 : 5}
          color={rebrandColors.green}
        >
          {copy.HEADER}
        </PosterHeading>
        <Text
          centered
          size={TextSize.HEADLINE}
          lineHeight={26}
          color={rebrandColors.white}
          style={styles.text}
        >
          {copy.TEXT}
        </Text>
        <View style={styles.below}>
          <IconArrangement Icon={Thumb} iconPositions={thumbsBelow} />
        </View>
      </View>
    </ScreenTemplate>
  );
}

/**
 * The negative margin on `below` cancels the body's side padding, so the lower pictures are placed
 * from the edges of the page and not from those of the text. Clipping the body cuts off what hangs
 * over.
 */
const styles = StyleSheet.create({
  body: {
    justifyContent: 'center',
    paddingHorizontal: Spacing.M,
    paddingBottom: 160 * scale,
    overflow: 'hidden',
  },
  text: { marginTop: Spacing.M },
  below: { marginHorizontal: -Spacing.M },
});
