/*
 * Takes the details of a debit card and asks for it to be linked as the one that pays for the
 * plan. The input hands each change to local state, and the footer button opens once that state
 * says the card is complete. Pressing it sends one of two link requests, chosen by a feature flag.
 * The screen doesn't move on by itself: the next route and its params travel inside the request. A
 * caller may name that route through the params, and otherwise an experiment decides it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticFlow } from '@/analytics/analyticsEventNames';
import { PaymentCardType } from '@/config/enumerations';
import { FeatureFlag } from '@/config/features';
import { NewAccountCardInputV2 } from '@/features/advances/payments/cardInput/NewAccountCardInputV2';
import { linkCard } from '@/features/advances/payments/paymentActions';
import { CardLinkingIntent, CardLinkPurpose } from '@/features/advances/payments/paymentEnums';
import type { CardData } from '@/features/advances/payments/paymentRecords';
import { selectPaymentMethodsLoading } from '@/features/advances/payments/paymentsSlice';
import { useIsInMergePaymentSubscriptionTest } from '@/features/card/state/cardHooks';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { linkStripeCard } from '@/features/plus/subscription/subscriptionActions';
import { selectIsSubscriptionsLoading } from '@/features/plus/subscription/subscriptionSlice';
import { type ScreenProps, useBackAs } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { Snackbars } from '@/notices/Snackbars';
import { openWebviewURL } from '@/notices/webview';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useStepEvents } from '../useStepEvents';
import { subscriptionCopy } from './subscriptionCopy';

/**
 * Merges these three routes into the app's own param table, so that ScreenProps and navigate check
 * the params of each. All three share one shape, because the way on is handed from page to page.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardOnboardingAddSubscriptionCardScreen: WayOn;
    CreditBuilderCardOnboardingUpdateSubscriptionCardScreen: WayOn;
    CreditBuilderCardOnboardingSubscriptionCardSuccessScreen: WayOn;
  }
}
/**
 * Both fields are optional, and each page has its own answer when no route is given: the add page
 * falls back to the next onboarding step, the success page goes back.
 */
type WayOn = { onSuccessGoToRoute?: RouteName; onSuccessParams?: object };

const route = Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen;
const copy = subscriptionCopy[route];

/** The debit card that is to pay for the plan. */
export default function CreditBuilderCardOnboardingAddSubscriptionCardScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<typeof route>) {
  const dispatch = useAppDispatch();
  const track = useStepEvents(OnboardingEvent.SUBSCRIPTION_CARD_DETAILS_PAGE_LOAD);
  // Stays undefined until the input first reports, so every read of it has to allow for no card.
  const [card, setCard] = useState<CardData>();
  const isPaymentOneStep = useIsInMergePaymentSubscriptionTest();
  // Decides two things that must agree: whether the input hands out full card details, and which
  // request is sent. The linkCard request carries the card data itself, so it needs the input in
  // that mode.
  const isLinkedByApp = useIsInFeatureFlag(FeatureFlag.CBC_LINK_TABAPAY_CARD);
  // The two link requests report to different slices. The button shows loading for either,
  // whichever branch was taken.
  const isSubscriptionsLoading = useAppSelector(selectIsSubscriptionsLoading);
  const isLinking = useAppSelector(selectPaymentMethodsLoading);

  // Serves both the template's back button and useBackAs, so either way out is tracked before the
  // page goes.
  const goBack = () => {
    track(OnboardingEvent.SUBSCRIPTION_CARD_ADD_HEADER_ACTION, { action: 'back' });
    navigation.goBack();
  };
  useBackAs(goBack);

  const nextStep = isPaymentOneStep
    ? Routes.CreditBuilderCardOnboardingSubscribeScreen
    : Routes.CreditBuilderCardOnboardingChecklistScreen;
  // A default fills in for undefined as well as for a missing key. The update page passes its own
  // onSuccessGoToRoute on even when it is undefined, and this line then picks nextStep. The
  // payment failure page names the subscribe screen, which wins over nextStep.
  const { onSuccessGoToRoute = nextStep, onSuccessParams } = params;
  const link = () => {
    // The button is disabled for an incomplete card already, but the focus check is needed
    // besides: a second tap while the page is leaving would send another request.
    if (!card?.complete || !navigation.isFocused()) return;
    if (isLinkedByApp) {
      dispatch(
        linkCard.request({
          cardLinkPurpose: [CardLinkPurpose.SUBSCRIPTION],
          cardLinkIntent: CardLinkingIntent.ADD_NEW,
          cardData: card,
          onSuccessSnackbarLabel: copy.SUCCESS,
          onSuccessGoToRoute,
          onSuccessParams,
        }),
      );
    } else {
      // This request carries the postal code but none of the other card state, and a missing code
      // is sent as an empty string. The params go under onSuccessRouteParams here, not
      // onSuccessParams as in the other branch.
      dispatch(
        linkStripeCard.request({
          addressPostalCode: card.postalCode ?? '',
          onSuccessGoToRoute,
          onSuccessRouteParams: onSuccessParams,
          flow: AnalyticFlow.BUILDER_SIGN_UP,
        }),
      );
    }
  };

  // The requirement texts further down double as React keys, so no two of them may be equal.
  return (
    <OnboardingScreenTemplate
      header={isPaymentOneStep ? copy.HEADER_TEST : copy.HEADER}
      subheader={copy.SUBHEADER}
      onBack={goBack}
      FixedFooter={
        <Snackbars>
          <Button
            label={copy.CTA}
            disabled={!card?.complete}
            isLoading={isSubscriptionsLoading || isLinking}
            onPress={link}
          />
        </Snackbars>
      }
    >
      <View style={styles.content}>
        <NewAccountCardInputV2
          dangerouslyGetFullCardDetails={isLinkedByApp}
          paymentCardType={PaymentCardType.DEBIT}
          onChange={setCard}
        />
        <Touchable
          accessibilityRole="link"
          reach={12}
          onPress={() => dispatch(openWebviewURL({ url: externalLinks(externalURL.PRIVACY) }))}
        >
          <Text centered size={TextSize.FOOTNOTE}>
            {copy.LEARN_ABOUT}
            <Text size={TextSize.FOOTNOTE} color={rebrandColors.blue}>
              {copy.SECURITY_PRIVACY}
            </Text>
          </Text>
        </Touchable>
        <View>
          <Text weight={TextWeight.BOLD}>{copy.CARD_REQUIREMENTS_TITLE}</Text>
          {copy.CARD_REQUIREMENTS.map(requirement => (
            <Text key={requirement} size={TextSize.FOOTNOTE} lineHeight={20} color={rebrandColors.grey}>
              {copy.BULLET_POINT}
              {requirement}
            </Text>
          ))}
        </View>
      </View>
    </OnboardingScreenTemplate>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.S, marginVertical: Spacing.M } });
