/*
 * Shows a message with a single button and decides, when that button is pressed, where the user
 * continues. Two flags from the store, signed in and onboarding, steer the choice between three
 * ways out: closing the log-in pages, resetting to the first routes of a signed-in user, or
 * resetting to the introduction. The opening and the press are each logged with the time at which
 * they happen. The rest is layout, with a heading sized from the window and a picture that
 * overlaps it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getInitialLoginRoutes } from '@/features/shell/notifications/initialLoginRoutes';
import { useProfiledNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { closeLogInPages } from '../../authentication/logInPages';
import { VERIFICATION_FAILURE as copy } from '../copy/registrationCopy';
import { selectisOnboarding } from '../registrationSlice';
import { rebrandStyles } from './emailScreenStyles';
import { PosterHeading } from './PosterHeading';
import { useNoWayBack } from './useNoWayBack';

/**
 * A function and not a constant, so that each event takes the time of its own call, written in
 * UTC.
 */
const timestamp = () => ({ timestamp: new Date().toISOString() });

/** Where a wrong or used-up link or code leads. The way in starts anew, unless the user is in all the same. */
export default function EmailVerificationFailureScreen() {
  useNoWayBack();
  const { reset } = useProfiledNavigation();
  const isSignedIn = useAppSelector(isAuthenticatedUser);
  const isOnboarding = useAppSelector(selectisOnboarding);
  const { width, height } = useWindowDimensions();

  useOnOpen(() => {
    logEventDeprecated(AnalyticEvents.EMAIL_VERIFICATION_FAILURE_SCREEN_RENDERED, timestamp());
  });

  // The press is logged before the first possible return, so it counts whichever way out is taken.
  // For someone onboarding, the condition stops before closeLogInPages() is called, so those pages
  // are not closed by a mere check.
  const startOver = () => {
    logEventDeprecated(AnalyticEvents.EMAIL_VERIFICATION_FAILURE_CTA_PRESSED, timestamp());
    // The pages of whoever is in are still theirs, with what they have typed there.
    if (isSignedIn && !isOnboarding && closeLogInPages()) return;
    // Reached by someone signed out, by someone still onboarding, and by a signed-in user for whom
    // closeLogInPages() gave a falsy result. Someone signed out gets a list with the introduction
    // as its one route.
    const routes = isSignedIn
      ? getInitialLoginRoutes({ isUserRegistering: isOnboarding, isFreeUser: false })
      : [{ name: Routes.IntroductionScreen }];
    reset({ source: Routes.EmailVerificationFailureScreen }, { index: 0, routes });
  };

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      FixedFooter={<Button label={copy.TO_SIGN_UP} onPress={startOver} style={styles.button} />}
    >
      <View style={[rebrandStyles.page, styles.body]}>
        <PosterHeading
          width={width - 2 * Spacing.M}
          height={height * 0.5}
          largestSize={104}
          maxLines={4}
          weight={HeaderWeight.BOLD}
          color={rebrandColors.brown}
        >
          {copy.HEADER}
        </PosterHeading>
        <View style={styles.picture}>
          <Image name={ImageName.POOP} width={151} height={168} />
        </View>
        <View style={styles.bubble}>
          <Text size={TextSize.BODY} lineHeight={22}>
            {copy.TEXT}
          </Text>
        </View>
      </View>
    </ScreenTemplate>
  );
}

/**
 * The body's side padding and the heading's width both use Spacing.M, so change them together. The
 * picture's negative margins lift it 60 points towards the heading and cancel the padding on its
 * right, which brings it to the edge of the page.
 */
const styles = StyleSheet.create({
  body: {
    justifyContent: 'center',
    paddingHorizontal: Spacing.M,
    paddingBottom: 80,
    backgroundColor: rebrandColors.redTint3,
    overflow: 'hidden',
  },
  picture: { alignSelf: 'flex-end', marginTop: -60, marginRight: -Spacing.M },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: 260,
    marginTop: -Spacing.XS,
    padding: Spacing.S,
    backgroundColor: rebrandColors.white,
    borderRadius: 20,
    borderBottomLeftRadius: 0,
    ...castShadow({ color: rebrandColors.black, x: 0, y: 2, opacity: 0.1, blur: 6 }, { elevation: 2 }),
  },
  button: { backgroundColor: rebrandColors.brown },
});
