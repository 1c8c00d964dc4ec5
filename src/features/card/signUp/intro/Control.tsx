/*
 * Shows the plain intro and decides where its button leads. Someone who is to prove their identity
 * after subscribing, and has not done so, goes through SSN verification first; everybody else
 * navigates directly, either to the next open step or to the card home. The button shows as
 * loading while the registration flow or the verification is under way.
 */
import { StyleSheet, View } from 'react-native';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { cbcIndicatedGetCardIntent } from '@/features/card/state/cardActions';
import {
  useCardSetupNavigationRoute,
  useCBCRegistrationFlowId,
  useIsInAffordabilityPasscodeAfterSubscriptionTest,
} from '@/features/card/state/cardHooks';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { selectRegistrationFlowIsLoading } from '@/features/profile/stages/registrationFlowSlice';
import { useHasCompletedStage } from '@/features/profile/stages/registrationFlowStageHooks';
import { submitSSNForVerification } from '@/features/profile/verification/verificationActions';
import { selectIsVerificationLoading } from '@/features/profile/verification/verificationSlice';
import { useProfiledNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { CardStage } from '../CardStage';
import { useStepEvents } from '../useStepEvents';
import { IntroButtons } from './IntroButtons';
import { introCopy as copy } from './introCopy';

/**
 * Serves both as the route handed to CardStage and as the source passed along when navigating.
 */
const source = Routes.CreditBuilderCardOnboardingSetupCardIntroScreen;
const cardHome = Routes.CreditBuilderCardOnboardingCardHomeScreen;
/**
 * The order matters: small devices show only the first two, so the last one is left out there.
 */
const bubbles = [copy.WHATEVER_YOU_MOVE, copy.UNLIKE_REGULAR_CREDIT_CARDS, copy.WONT_AFFECT_SCORE];

/** The plain way to put it. Some have to prove who they are before they go on. */
export function Control({ onBack }: { onBack: () => void }) {
  const dispatch = useAppDispatch();
  const { navigate } = useProfiledNavigation();
  const track = useStepEvents();
  // The registration flow counts as well because hasProvedIdentity depends on its stages, which
  // may be about to change.
  const isLoading = useAppSelector(
    state => selectRegistrationFlowIsLoading(state) || selectIsVerificationLoading(state),
  );
  const hasProvedIdentity = useHasCompletedStage(
    useCBCRegistrationFlowId(),
    RegistrationFlowStageName.KYC_CHECK,
  );
  // Being in this group is not enough to be verified: goOn also requires that the KYC_CHECK stage
  // is not completed.
  const isProvedLate = useIsInMultivariateTest(
    MultivariateTests.CBC_KYC_AFTER_SUBSCRIPTION,
    MultivariateTestBucket.B_SIDE,
  );
  // Decides between nextStep and cardHome, and only when no verification is needed.
  const hasOpenSteps = useIsInAffordabilityPasscodeAfterSubscriptionTest();
  const nextStep = useCardSetupNavigationRoute();

  const goOn = () => {
    // Dispatched before the paths part, so the intent is recorded whether or not verification
    // follows.
    dispatch(cbcIndicatedGetCardIntent());
    track(OnboardingEvent.CBC_SETUP_CARD_INTRO_CONTINUE);
    if (isProvedLate && !hasProvedIdentity) {
      // The number is known already.
      const onFailureGoToRoute = Routes.VerificationFailureScreen;
      // Nothing navigates here. The request carries both destinations, and the page stays with a
      // loading button until the verification has an outcome.
      dispatch(submitSSNForVerification.request({ onSuccessGoToRoute: cardHome, onFailureGoToRoute }));
    } else navigate({ source }, hasOpenSteps ? nextStep : cardHome, sideways);
  };

  return (
    <CardStage
      route={source}
      onBack={onBack}
      picture={
        <View style={styles.tilted}>
          <Image name={ImageName.MONEY_BAG_WINGS} width={438} height={300} />
        </View>
      }
      header={copy.HEADER}
      bubbles={isSmallDevice ? bubbles.slice(0, 2) : bubbles}
      bubblesDelay={1000}
      buttonsDelay={1600}
      buttons={<IntroButtons copy={copy} isLoading={isLoading} onPress={goOn} />}
    />
  );
}

const styles = StyleSheet.create({ tilted: { transform: [{ rotate: '-5deg' }] } });
