/*
 * Tells why the card couldn't be activated and offers another try. The code in the route's params
 * becomes a failure type, and that type picks the title, the bubbles and the button's label. The
 * number of bubbles in turn decides how many pictures are strewn about.
 */
import { View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CreditBuilderCardAction } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { activationCopy } from './activationCopy';
import { BubbleColumn } from './BubbleColumn';
import { getFailureType } from './failureType';

/**
 * Merges this page's params into the app-wide list of routes, so that the types know of
 * failureCode here and where somebody navigates to the page.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    /** What the processor's kit says of it. */
    CreditBuilderCardActivateCardFailureScreen: { failureCode?: string };
  }
}

/**
 * Used for every failure. Three bubbles, as for wrong numbers, get just these two; a single bubble
 * leaves room for morePlaces too.
 */
const places = [
  { x: 300, y: 60 },
  { x: 310, y: 410 },
];
/** Beside short words, and below their bubble, where low phones have no room for any. */
const morePlaces = [
  { x: 250, y: 180 },
  ...scaleSmallDevice(
    [],
    [
      { x: 30, y: 725 },
      { x: 230, y: 740 },
    ],
  ),
];

/** The plastic card doesn't live yet, and why. */
export default function ActivationFailureScreen({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardActivateCardFailureScreen'>) {
  // Params may be missing altogether; the code is then undefined and ends up as the generic
  // failure.
  const failureCode = params?.failureCode;
  const failureType = getFailureType(failureCode);
  const { TITLE, BUBBLES, CTA } = activationCopy.ACTIVATION_FAILURES[failureType];
  const retry = () => {
    // Logs the raw code beside the type, since several codes share one type. It counts presses of
    // the button, not openings of the page.
    logEventDeprecated(CardEvents.CBC_ACTIVATION_FAILURE, { action: 'retry', failureCode, failureType });
    // Another try starts at the passcode again, with the same action.
    navigation.navigate(Routes.CreditBuilderCardActionWithPasscodeScreen, {
      action: CreditBuilderCardAction.ACTIVATE_CARD,
    });
  };
  return (
    <SplashPage
      uppercase
      isLeftAligned
      backgroundColor={rebrandColors.redTint2}
      heading={TITLE}
      size={104}
      lineHeight={88}
      picture={{ name: ImageName.POOP, width: 96, height: 96 }}
      places={BUBBLES.length === 1 ? [...places, ...morePlaces] : places}
      Middle={
        <View>
          <BubbleColumn texts={BUBBLES} />
        </View>
      }
    >
      <Button label={CTA} onPress={retry} />
    </SplashPage>
  );
}
