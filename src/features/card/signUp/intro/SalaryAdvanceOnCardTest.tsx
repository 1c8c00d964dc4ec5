/*
 * Presents the card as a stage with a coin shaker, loose coins, chat bubbles and buttons. Going on
 * dispatches the intent to get the card, records the step and opens the card home screen; leaving
 * is handled inside IntroButtons. The store supplies the loading state of the main button, and the
 * experiment's hook decides how the bubbles are worded.
 */
import { View } from 'react-native';
import { cbcIndicatedGetCardIntent } from '@/features/card/state/cardActions';
import { useSalaryAdvanceOnCardTest } from '@/features/card/state/cardHooks';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { selectRegistrationFlowIsLoading } from '@/features/profile/stages/registrationFlowSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { CardStage } from '../CardStage';
import { useStepEvents } from '../useStepEvents';
import { IntroButtons } from './IntroButtons';
import { introCopy } from './introCopy';

const copy = introCopy.ADVANCE_ON_CARD_TEST;
/**
 * A factor and not a length: both sides of the shaker are multiplied by it, which keeps its
 * proportions. At 0.75 the picture is 156 by 270.
 */
const PICTURE = scaleHeight(0.45, 0.75);

/**
 * Places are shares of the parent's box, so the coins spread out with it, while their sizes are
 * fixed. Name and size together make the React key: the right-tilted coin appears twice, told
 * apart by 60 and 36, so a new coin must not repeat both.
 */
const coins = [
  { name: ImageName.COIN_LEFT_TILT, size: 44, place: { top: '8%', left: '6%' } },
  { name: ImageName.COIN_LEFT_UP_TILT, size: 56, place: { top: '30%', left: '2%' } },
  { name: ImageName.COIN_RIGHT_TILT, size: 60, place: { top: '12%', right: '4%' } },
  { name: ImageName.COIN_RIGHT_TILT, size: 36, place: { top: '38%', right: '10%' } },
  { name: ImageName.COIN_FLOATING, size: 48, place: { top: '52%', right: '2%' } },
] as const;

/** The card as the way to more and faster advances. */
export function SalaryAdvanceOnCardTest({ onBack }: { onBack: () => void }) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const track = useStepEvents();
  const isLoading = useAppSelector(selectRegistrationFlowIsLoading);
  // Picks the second bubble: when true, it also speaks of saving on express fees.
  const { hasDiscountedExpressFee } = useSalaryAdvanceOnCardTest();
  // Navigation follows straight after the dispatch and doesn't wait for its outcome.
  const goOn = () => {
    dispatch(cbcIndicatedGetCardIntent());
    track(OnboardingEvent.CBC_SETUP_CARD_INTRO_CONTINUE);
    navigation.navigate(Routes.CreditBuilderCardOnboardingCardHomeScreen);
  };
  return (
    <CardStage
      route={Routes.CreditBuilderCardOnboardingSetupCardIntroScreen}
      onBack={onBack}
      picture={<Image name={ImageName.COIN_SHAKER} width={208 * PICTURE} height={360 * PICTURE} />}
      header={copy.HEADER}
      size={scaleHeight(44, 64)}
      bubbles={copy.CHAT_BUBBLES(hasDiscountedExpressFee)}
      bubblesDelay={1000}
      buttonsDelay={1200}
      buttons={<IntroButtons copy={copy} isLoading={isLoading} onPress={goOn} />}
    >
      {coins.map(({ name, size, place }) => (
        <View key={`${name}${size}`} style={[{ position: 'absolute' }, place]}>
          <Image name={name} width={size} height={size} />
        </View>
      ))}
    </CardStage>
  );
}
