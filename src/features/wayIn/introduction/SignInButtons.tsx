/*
 * Shows the buttons that lead to signing up and signing in, in colours given by the current slide.
 * The side of the login test decides what the first button does: on the B side it goes to the
 * sign-in and the second button is left out. Each tap is logged in two ways and then navigates,
 * with this screen given as the source.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logActionEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useProfiledNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { Button } from '@/ui/buttons/Button';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { BUTTON_STRINGS } from '../registration/copy/registrationCopy';
import { DELAYS, DURATIONS, Entrance, fadeIn } from './motion';

type Props = {
  primaryColour: string;
  primaryTextColour: string;
  secondaryColour: string;
  secondaryTextColour: string;
};

const source = Routes.IntroductionScreen;
/**
 * Made once for the module: both handlers add only the button's name and the side of the test.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, source);
const page = { page_name: 'welcome_screen' };

/** The two ways in; one of them on the side of the test where signing in also signs up. */
export function SignInButtons({
  primaryColour,
  primaryTextColour,
  secondaryColour,
  secondaryTextColour,
}: Props) {
  const { BETTER_LOGIN_UX } = MultivariateTests;
  const isInLoginUXBSide = useIsInMultivariateTest(BETTER_LOGIN_UX, MultivariateTestBucket.B_SIDE);
  const { navigate } = useProfiledNavigation();

  // On the B side the first button runs this too, so a tap on "Continue" is logged as a login
  // click and as signin_button. Only isInLoginUXBSide in the second event tells it from a tap on
  // the log-in button.
  const navigateToSignIn = () => {
    logEventDeprecated(AnalyticEvents.LOGIN_CLICKED, page);
    logTap('signin_button', { isInLoginUXBSide });
    navigate({ source }, Routes.SignInScreen);
  };
  const navigateToSignUp = () => {
    logEventDeprecated(AnalyticEvents.SIGNUP_CLICKED, { ...page, flow: 'registration' });
    logTap('signup_button', { isInLoginUXBSide });
    navigate({ source }, Routes.SignUpScreen);
  };

  // The first button keeps its test ID on both sides, though its label and its target change. On a
  // small device the two stand in a row with a shorter log-in label; where there is only one, it
  // takes the whole row.
  return (
    <Entrance
      motion={fadeIn}
      delay={DELAYS.INITAL_ITEMS}
      duration={DURATIONS.INITAL_ITEMS}
      style={[styles.buttons, isSmallDevice && styles.row]}
    >
      <Button
        testID={TestIds.REGISTER_BUTTON}
        label={isInLoginUXBSide ? BUTTON_STRINGS.CONTINUE : BUTTON_STRINGS.REGISTER}
        onPress={isInLoginUXBSide ? navigateToSignIn : navigateToSignUp}
        style={[styles.button, { backgroundColor: primaryColour }]}
        textStyle={{ color: primaryTextColour }}
      />
      {!isInLoginUXBSide && (
        <Button
          testID={TestIds.LOG_IN_BUTTON}
          label={isSmallDevice ? BUTTON_STRINGS.LOGIN_SMALL : BUTTON_STRINGS.LOGIN}
          onPress={navigateToSignIn}
          style={[styles.button, { backgroundColor: secondaryColour }]}
          textStyle={{ color: secondaryTextColour }}
        />
      )}
    </Entrance>
  );
}

/**
 * isSmallDevice is read when the module loads, so these styles don't follow a later change of the
 * window.
 */
const styles = StyleSheet.create({
  buttons: { paddingHorizontal: Spacing.S, paddingTop: Spacing.M },
  row: { flexDirection: 'row', gap: Spacing.XS, paddingBottom: 20 },
  // Side by side they share the row; one above the other they fill the width.
  button: { marginBottom: Spacing.XXS, ...(isSmallDevice && { width: 'auto', flex: 1 }) },
});
