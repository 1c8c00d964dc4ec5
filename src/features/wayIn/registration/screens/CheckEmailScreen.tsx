/*
 * Shows the page that follows a sign-in or sign-up request: a poster heading, an eye that looks
 * towards the last press, a short explanation and three buttons. An experiment picks between two
 * layouts, which differ in wording, alignment, the second button's look and where the help button
 * leads. Every button goes through one wrapper that logs the tap and turns the eye before it acts.
 * Sizes follow from the window, so the heading takes the height that the rest leaves over.
 */
import { type GestureResponderEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch } from '@/state/hooks';
import { openEmailApp } from '@/state/shared/actions';
import { Button, SecondaryButton, SecondaryDangerButton } from '@/ui/buttons/Button';
import {
  calculateEyeBallDimensions,
  EyeBall,
  pressedPoint,
  useEyeBallPositions,
} from '@/ui/decoration/EyeBall';
import { ChatBubbles } from '@/ui/templates/featureComponents';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { CHECK_EMAIL_STRINGS_NEW as copy } from '../copy/registrationCopy';
import { rebrandStyles } from './emailScreenStyles';
import { PosterHeading } from './PosterHeading';

/**
 * Binds the action and the screen once; each tap then adds its component and details.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.CheckEmailScreen);

/** What stands under the heading: the eye, the text, and the three buttons. */
const ROOM_BELOW = 400;

/** Sends the user to the mailbox, where a link and a code wait. */
export default function CheckEmailScreen() {
  const dispatch = useAppDispatch();
  const { navigate } = useStackNavigation();
  const isBSide = useIsInMultivariateTest(MultivariateTests.BETTER_LOGIN_UX, MultivariateTestBucket.B_SIDE);
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeArea();
  // The tighter side of the window sets the eye's size. At 390 by 844 the width wins with 140.4
  // against 151.92; at 375 by 667 the height wins with 120.06 against 135.
  const eye = calculateEyeBallDimensions(Math.min(width * 0.36, height * 0.18));
  // The hook takes a list of eyes and gives back a list of angles; with a single eye only the
  // first matters. It falls back to 0 when there is no angle yet.
  const [[angle = 0], lookAt] = useEyeBallPositions([{ left: 0, top: 0, ...eye }]);

  // Builds a press handler from a name for the log and an action. The action comes last, so the
  // tap is logged and the eye turned before the page can change. The timestamp is taken at the
  // press, not at render.
  const onPress = (component: string, act: () => void) => (event?: GestureResponderEvent) => {
    logTap(component, { isInLoginUXBSide: isBSide, timestamp: new Date().toISOString() });
    lookAt(pressedPoint(event));
    act();
  };
  const openMail = onPress('primary_cta', () => dispatch(openEmailApp()));
  const enterCode = onPress('secondary_cta', () => navigate(Routes.EnterCodeScreen));
  // Layout A opens the drawer that resends the mail; layout B opens the login drawer at its
  // troubleshooting stage instead.
  const getHelp = onPress('tertiary_cta', () => {
    if (!isBSide) return navigate(Routes.ResendSignUpEmailDrawer);
    navigate(Routes.LoginDrawer, { stageKey: 'troubleshooting_tips', transitionDirection: 'vertical' });
  });

  // The heading gets what is left of the window after the safe areas and the fixed room below:
  // with a height of 844 and insets of 47 and 34, that is 844 - 47 - 34 - 400 = 363. A change to
  // the content under it therefore needs a matching change to `ROOM_BELOW`. The eye is pulled up
  // by 22% of its height, so an eye 100 high overlaps the heading's box by 22.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      performanceMeasure={{ screenName: Routes.CheckEmailScreen, interactive: true }}
      FixedFooter={
        <>
          <Button
            label={copy.OPEN_EMAIL}
            onPress={openMail}
            style={rebrandStyles.button}
            textStyle={rebrandStyles.buttonText}
          />
          {isBSide ? (
            <SecondaryDangerButton
              label={copy.ENTER_CODE_V2}
              onPress={enterCode}
              style={styles.whiteButton}
              textStyle={rebrandStyles.buttonText}
            />
          ) : (
            <Button
              label={copy.ENTER_CODE}
              onPress={enterCode}
              style={rebrandStyles.ghostButton}
              textStyle={rebrandStyles.ghostButtonText}
            />
          )}
          <SecondaryButton
            label={isBSide ? copy.DID_NOT_ARRIVE_v2 : copy.DID_NOT_ARRIVE}
            onPress={getHelp}
            textStyle={rebrandStyles.textButtonText}
          />
        </>
      }
    >
      <View style={[rebrandStyles.page, styles.body, { paddingTop: top + Spacing.S }]}>
        <PosterHeading
          width={width - 2 * Spacing.S}
          height={height - top - bottom - ROOM_BELOW}
          largestSize={124}
          maxLines={3}
          color={rebrandColors.green}
          style={!isBSide && styles.centred}
        >
          {copy.HEADER}
        </PosterHeading>
        <View style={[{ height: eye.height, marginTop: -eye.height * 0.22 }, styles.front]}>
          <EyeBall
            {...eye}
            rotateAngle={angle}
            style={[styles.eye, isBSide ? styles.eyeAside : styles.eyeCentred]}
          />
        </View>
        {isBSide ? (
          <ChatBubbles messages={[...copy.CHAT_BUBBLES]} />
        ) : (
          <Text centered size={TextSize.BODY} lineHeight={22} color={rebrandColors.white} style={styles.text}>
            {copy.EXPLANATION}
          </Text>
        )}
      </View>
    </ScreenTemplate>
  );
}

/**
 * `front` raises the eye's wrapper above the heading, which it overlaps because of its negative
 * margin.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: Spacing.S },
  centred: { textAlign: 'center' },
  front: { zIndex: 1 },
  eye: { position: 'relative', zIndex: 1 },
  eyeCentred: { alignSelf: 'center' },
  eyeAside: { alignSelf: 'flex-end', marginRight: Spacing.L },
  text: { marginTop: Spacing.S, paddingHorizontal: Spacing.XXS },
  whiteButton: { marginTop: Spacing.XS },
});
