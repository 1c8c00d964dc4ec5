/*
 * Confirms that the paying card was changed and sends the user on. The button and useBackAs share
 * one handler, so going back does the same as continuing. That handler follows the route in the
 * params, or returns to the previous page if none came.
 */
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { type ScreenProps, useBackAs } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { SplashPage } from '@/ui/templates/SplashPage';
import { HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { useStepEvents } from '../useStepEvents';
import { subscriptionCopy } from './subscriptionCopy';

const route = Routes.CreditBuilderCardOnboardingSubscriptionCardSuccessScreen;
const copy = subscriptionCopy[route];
/**
 * Places for the thumbs. The first list given to scaleSmallDevice is the one for small screens, so
 * those show two thumbs and others four.
 */
const thumbs = [
  { x: 20, y: 20 },
  { x: 270, y: 60 },
  // Below the bubbles, where low phones have no room for any.
  ...scaleSmallDevice(
    [],
    [
      { x: 30, y: 715 },
      { x: 230, y: 760 },
    ],
  ),
];

/** Another card pays from now on. */
export default function CreditBuilderCardOnboardingSubscriptionCardSuccessScreen({
  navigation,
  route: { params },
}: ScreenProps<typeof route>) {
  // The page can be opened without params, and both names are then undefined.
  const { onSuccessGoToRoute, onSuccessParams } = params ?? {};
  const track = useStepEvents(OnboardingEvent.SUBSCRIPTION_CARD_SUCCESS_PAGE_LOAD);
  const goOn = () => {
    // While the page is leaving, a second tap would track and navigate twice.
    if (!navigation.isFocused()) return;
    track(OnboardingEvent.SUBSCRIPTION_CARD_SUCCESS_CONTINUE);
    // The sideways options are spread last, so they win over a param of the same name.
    if (onSuccessGoToRoute) navigation.navigate(onSuccessGoToRoute, { ...onSuccessParams, ...sideways });
    else navigation.goBack();
  };
  useBackAs(goOn);
  return (
    <SplashPage
      uppercase
      hasCloseButton={false}
      heading={copy.HEADER}
      size={100}
      lineHeight={90}
      weight={HeaderWeight.BLACK}
      backgroundColor={rebrandColors.white}
      picture={{ name: ImageName.THUMBS_UP, width: 108, height: 100 }}
      places={thumbs}
      Middle={<ChatBubbles messages={[...copy.CHAT_BUBBLES]} />}
    >
      <Button label={copy.CTA} onPress={goOn} />
    </SplashPage>
  );
}
