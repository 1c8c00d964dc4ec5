/*
 * Fills the screen with a chat-like animation and then dispatches one of four eligibility checks.
 * When the page opens, chooseCheck picks the action from the route params and the store, and a
 * timer dispatches it eight seconds later. The component doesn't read the outcome; what follows is
 * up to whatever handles the action. The bubbles and the typing dots take their timing from the
 * same duration, which keeps them in step.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { checkUserIsEnteringFromValidChecklistEntryPoint } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import {
  checkSalaryAdvanceEligibility,
  getAccountsAndCheckEligibility,
  getRegistrationFlowAndCheckEligibility,
  getRegistrationFlowAndCheckEligibilityAtJourneyEnd,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { isLoanZeroUser } from '@/features/advances/salaryAdvance/salaryAdvanceHelpers';
import {
  selectJourneyEntryPoint,
  selectPaidLoanNumber,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import type { RouteName } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { getState } from '@/state/store';
import { Moving } from '@/ui/animation/Moving';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { LoadingElementBlack, typingHeight, typingWidth } from '@/ui/spinners/ChatTyping';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { scaledValue } from '@/utils/scaledValue';
import { eligibilityCopy } from '../eligibilityCopy';

declare module '@/navigation/routes' {
  // Declaration merging adds this page's params to the shared map, where ScreenProps finds them by
  // the route's name.
  interface RouteParams {
    CheckingEligibilityScreen: {
      /**
       * Passed on by two of the four checks; the two that get the registration flow by name aren't
       * given it.
       */
      onSuccessGoToRoute?: RouteName;
      onFailurePopRoute?: boolean;
      userIsComingFromPlusOnboarding?: boolean;
      /** The list for a higher advance is done. */
      isSalaryAdvanceJourneyEnd?: boolean;
    };
  }
}

type Params = ScreenProps<'CheckingEligibilityScreen'>['route']['params'];

/** What the assistant says is read to its end before anything happens. */
const TIME_TO_READ = 8000;

const { HEADING, CHAT_BUBBLES } = eligibilityCopy.CheckingEligibilityScreen;

/** Which of the checks fits, by where the user comes from. */
function chooseCheck(params: Params) {
  // Read once, outside React's subscriptions, so later changes in the store neither re-render the
  // page nor alter the check already chosen.
  const state = getState();
  const isValidEntry = checkUserIsEnteringFromValidChecklistEntryPoint(selectJourneyEntryPoint(state));
  // The page can be opened without params. The fallback and the optional chaining keep that from
  // throwing, and the choice then rests on the entry point and the number of paid loans.
  const { onSuccessGoToRoute } = params ?? {};
  // The order of these tests is their priority: with both isSalaryAdvanceJourneyEnd and
  // userIsComingFromPlusOnboarding set, the check for the journey's end wins.
  if (params?.isSalaryAdvanceJourneyEnd) return getRegistrationFlowAndCheckEligibilityAtJourneyEnd.request();
  // A valid entry point isn't enough alone. A user whom isLoanZeroUser accepts falls through, to
  // the accounts check when coming from plus onboarding and otherwise to the general one.
  if (isValidEntry && !isLoanZeroUser(selectPaidLoanNumber(state))) {
    return getRegistrationFlowAndCheckEligibility.request();
  }
  if (params?.userIsComingFromPlusOnboarding) {
    return getAccountsAndCheckEligibility.request({ onSuccessGoToRoute });
  }
  return checkSalaryAdvanceEligibility.request({
    onSuccessGoToRoute,
    onFailureGoToErrorScreen: true,
    getHigherEligibilityRegistrationFlow: true,
    getDetails: true,
  });
}

/** Keeps somebody company while the backend looks whether they can have an advance. The outcome takes its place. */
export default function CheckingEligibilityScreen({ route }: ScreenProps<'CheckingEligibilityScreen'>) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  // The check is chosen at once and only its dispatch waits, so after 8000 ms it still reflects
  // the state at opening. The returned function clears the timer; if it runs earlier, for example
  // on leaving the page, the check isn't sent.
  useOnOpen(() => {
    const check = chooseCheck(route.params);
    const timer = setTimeout(() => dispatch(check), TIME_TO_READ);
    return () => clearTimeout(timer);
  });

  // The dots wait for the bubbles: one long step for the initial delay and one for each bubble, so
  // three bubbles would give 3 + 1 = 4 steps. Changing initialDelay means changing the dots' delay
  // as well. The minimum height of one window centres short content, while taller content can
  // still scroll.
  return (
    <ScreenTemplate noScrollView templateType={TemplateTypes.FULLSCREEN}>
      <ScrollView style={styles.page} contentContainerStyle={[styles.content, { minHeight: height }]}>
        <Image name={ImageName.CRYSTAL_BALL} width={scaledValue(107)} height={scaledValue(107)} />
        <Header
          adjustsFontSizeToFit
          numberOfLines={scaleSmallDevice(2, 3)}
          weight={HeaderWeight.BLACK}
          size={scaledValue(scaleSmallDevice(50, 72))}
          lineHeight={scaledValue(scaleSmallDevice(46, 68))}
          color={rebrandColors.bullishBlue}
        >
          {HEADING}
        </Header>
        <View>
          <ChatBubbles
            animateBubbles
            messages={CHAT_BUBBLES as unknown as string[]}
            initialDelay={AnimationDurations.long}
          />
          <Moving
            motion="fadeIn"
            delay={AnimationDurations.long * CHAT_BUBBLES.length + AnimationDurations.long}
            style={styles.typing}
          >
            <LoadingElementBlack />
          </Moving>
        </View>
      </ScrollView>
    </ScreenTemplate>
  );
}

/**
 * The dots lie over the bubbles' container and take no space in it, so nothing shifts when they
 * fade in.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: rebrandColors.purpleTint2 },
  content: { justifyContent: 'center', gap: Spacing.S, padding: Spacing.S, paddingVertical: Spacing.XXL },
  typing: { position: 'absolute', left: 12, bottom: 13, width: typingWidth, height: typingHeight },
});
