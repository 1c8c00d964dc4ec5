/*
 * Tells the user that paying for the plan failed and offers another card or a way out. The count
 * of failed attempts picks the heading, picture and background, while the errors of the subscribe
 * request pick the first chat bubble. Both choices are made in paymentFailure, and this screen
 * only draws them. Trying another card leads through the add card page and from there to the
 * subscribe screen.
 */
import { StyleSheet, View } from 'react-native';
import {
  selectCreditBuilderCardRequestErrors,
  selectIsLoading,
  selectSubscriptionFailedAttempts,
} from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { Image } from '@/ui/pictures/Image';
import { SplashPage } from '@/ui/templates/SplashPage';
import { HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { useStepEvents } from '../useStepEvents';
import { explainFailure, failureThemes, roundOf } from './paymentFailure';
import { subscriptionCopy } from './subscriptionCopy';

const copy = subscriptionCopy.CreditBuilderCardOnboardingPaymentFailureScreen;

/** The card's plan wasn't paid for: why, and what can be done. */
export default function CreditBuilderCardOnboardingPaymentFailureScreen({ navigation }: ScreenProps) {
  const attempts = useAppSelector(selectSubscriptionFailedAttempts);
  // The attempts go with the page load event and with both button events, so that the three can be
  // compared.
  const track = useStepEvents(OnboardingEvent.CBC_PAYMENT_FAILURE_PAGE_LOAD, { attempts });
  const isLoading = useAppSelector(selectIsLoading);
  // Asks for the errors of the subscribe request alone, so that a failed card lookup doesn't end
  // up as the reason for the payment.
  const errors = useAppSelector(state =>
    selectCreditBuilderCardRequestErrors(state, CreditBuilderCardRequest.SUBSCRIBE),
  );
  // The first failure gives the first look, the second and third the next two, and the fourth
  // starts over with the first.
  const theme = failureThemes[roundOf(attempts)];
  const { name, width, height } = theme.picture;

  // Replaces this page instead of stacking on it, so that going back from the card page doesn't
  // return to an old failure. The route given here makes a linked card lead to paying again,
  // whatever the add page's own default is.
  const tryAnother = () => {
    if (!navigation.isFocused()) return;
    track(OnboardingEvent.CBC_PAYMENT_FAILURE_TRY_NEW_CARD, { attempts });
    navigation.replace(Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen, {
      ...sideways,
      onSuccessGoToRoute: Routes.CreditBuilderCardOnboardingSubscribeScreen,
    });
  };
  // The focus check keeps a second tap during the transition from going back one page too far.
  const leave = () => {
    if (!navigation.isFocused()) return;
    track(OnboardingEvent.CBC_PAYMENT_FAILURE_NOT_NOW, { attempts });
    navigation.goBack();
  };

  return (
    <SplashPage
      uppercase
      isLeftAligned
      hasCloseButton={false}
      heading={theme.HEADER}
      size={92}
      lineHeight={88}
      weight={HeaderWeight.BLACK}
      color={rebrandColors.bullishBlue}
      backgroundColor={theme.backgroundColor}
      Pictures={
        <View style={styles.picture}>
          <Image name={name} width={scaledValue(width)} height={scaledValue(height)} />
        </View>
      }
    >
      <ChatBubbles
        animateBubbles
        animation="fadeIn"
        initialDelay={AnimationDurations.long}
        messages={[explainFailure(errors), theme.LAST_CHAT_BUBBLE]}
        style={styles.bubbles}
      />
      <Button label={copy.CTA} isLoading={isLoading} onPress={tryAnother} />
      <SecondaryButton
        label={copy.CTA_SECONDARY}
        isLoading={isLoading}
        onPress={leave}
        style={styles.secondary}
      />
    </SplashPage>
  );
}

/**
 * The negative offset lets the picture run past the right padding to the edge, and its absolute
 * position keeps it from pushing the text.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', right: -Spacing.M, bottom: 0 },
  bubbles: { marginBottom: Spacing.S },
  secondary: { marginTop: Spacing.XXS, borderWidth: 1, borderColor: rebrandColors.blue },
});
