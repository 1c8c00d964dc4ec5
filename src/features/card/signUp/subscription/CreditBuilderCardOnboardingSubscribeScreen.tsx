/*
 * Shows the plan, its price and the card that pays, and sends the subscribe request once the terms
 * are accepted. On each focus it asks for the paying card anew, and if the fresh answer holds none
 * it leads to the add card page, which returns here on success. The plans are fetched separately,
 * and the button stays disabled until their answer gives a price. Results of subscribing aren't
 * handled here, only its loading state is shown.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RequestState } from '@/config/enumerations';
import { getCreditBuilderCardTopupSources, subscribe } from '@/features/card/state/cardActions';
import {
  selectCreditBuilderCardRequestState,
  selectCreditBuilderCardTopupCard,
  selectIsSubscribing,
} from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { getSubscriptionPlans } from '@/features/plus/subscription/subscriptionActions';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { type ScreenProps, useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { CheckBox } from '@/ui/choices/CheckBox';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { Fetched } from '@/ui/notices/Fetched';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { useOnOpen } from '@/utils/hooks';
import { useBackTo } from '../useBackTo';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { CreditBuilderCardConfirmationContent } from './CreditBuilderCardConfirmationContent';
import { subscriptionCopy } from './subscriptionCopy';
import { TermsConditionsPrivacy, termsConditionsPrivacy } from './TermsConditionsPrivacy';

const route = Routes.CreditBuilderCardOnboardingSubscribeScreen;
const copy = subscriptionCopy[route];
const subscriptionOption = SubscriptionPlanName.VORDA_MONTHLY;
/**
 * Built once, because the fetch state, the Fetched wrapper and both dispatches have to speak of
 * the same request.
 */
const plansRequest = getSubscriptionPlans.request();
const { PROCESSING, SUCCESSFUL } = RequestState;

/** The card that pays, as the backend has it now. Whoever has none is led to link one, once. */
function usePayingCard() {
  // Two refs steer this hook: one tells a fresh answer from an old one, the other limits the
  // redirect to one. They are refs because a change to them needs no render.
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const track = useStepEvents();
  const card = useAppSelector(selectCreditBuilderCardTopupCard);
  const state = useAppSelector(current =>
    selectCreditBuilderCardRequestState(current, CreditBuilderCardRequest.TOPUP_SOURCES),
  );
  // The store may still say SUCCESSFUL from an earlier lookup. Only after PROCESSING has been seen
  // since the last focus does a success count as the answer to this page's own question.
  const hasAsked = useRef(false);
  // Isn't reset on focus, unlike hasAsked. Whoever comes back from the add page without a card
  // therefore stays here instead of being sent off again and again.
  const hasLedOn = useRef(false);
  // The reset has to come before the dispatch: done afterwards, it could wipe out a PROCESSING
  // that was already noted.
  useOnFocus(() => {
    hasAsked.current = false;
    dispatch(getCreditBuilderCardTopupSources.request());
  });
  // An effect event reads the card, state and navigation of the latest render, so the effect below
  // needs to run only when the state or the card changes.
  const judge = useEffectEvent(() => {
    // A usual run without a card: focus sets hasAsked to false, PROCESSING sets it to true, and
    // SUCCESSFUL with no card then passes the check below and leads on. A failed request stops at
    // that check, since it doesn't prove that there is no card.
    if (state === PROCESSING) hasAsked.current = true;
    if (state !== SUCCESSFUL || card || !hasAsked.current || hasLedOn.current || !navigation.isFocused())
      return;
    // Marked before navigating, so that a later change of state can't lead on a second time.
    hasLedOn.current = true;
    track(OnboardingEvent.CBC_SUBSCRIBE_NO_ACTIVE_CARD, { subscriptionCard: card });
    // Names this screen as the way on, so a linked card comes back here rather than to the add
    // page's default step.
    navigation.navigate(Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen, {
      ...sideways,
      onSuccessGoToRoute: route,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is judged
  useEffect(() => judge(), [state, card]);
  return { card, isAsking: state === PROCESSING };
}

/** The last page before the card's plan is paid for. */
export default withoutCard(function CreditBuilderCardOnboardingSubscribeScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  useStepEvents(OnboardingEvent.CBC_SUBSCRIBE_PAGE_LOAD);
  // Starts unticked and lives only as long as the page is mounted, so consent is given anew for
  // each new visit.
  const [acceptedTerms, setAcceptedTerms] = useState(false);
  const { card, isAsking } = usePayingCard();
  // Undefined until the plans arrive, and also if the answer lacks this plan. Whatever reads it
  // has to allow for that.
  const plan = useAppSelector(selectSubscriptionPlans)[subscriptionOption];
  const { state: priceState } = useFetch([plansRequest]);
  const isSubscribing = useAppSelector(selectIsSubscribing);
  // Asks for the plans when the page opens. The void drops the result of dispatch, so the callback
  // returns nothing.
  useOnOpen(() => void dispatch(plansRequest));

  const goBack = useBackTo(
    OnboardingEvent.CBC_SUBSCRIBE_HEADER_ACTION,
    Routes.CreditBuilderCardOnboardingChecklistScreen,
  );

  // Four things must hold before the button opens: accepted terms, no card lookup under way, a
  // plan with an amount, and a fetched price. If the plans arrive without an amount, the button
  // stays shut and the error block further down offers to ask again.
  return (
    <ScreenTemplate
      hasBackButton
      onBack={goBack}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          testID="subscribe_screen_cta"
          label={copy.CTA}
          // Nobody pays a price that they haven't seen.
          disabled={!acceptedTerms || isAsking || !plan?.amount || priceState !== 'fetched'}
          isLoading={isSubscribing}
          onPress={() => {
            // While the page leaves it has been paid for.
            if (navigation.isFocused()) dispatch(subscribe.request({ acceptedTerms, subscriptionOption }));
          }}
        />
      }
    >
      <Header centered uppercase size={TextSize.PAGE_TITLE} weight={HeaderWeight.BOLD}>
        {copy.HEADER}
      </Header>
      <View style={styles.title}>
        <View style={styles.name}>
          <Header uppercase size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD}>
            {copy.SUBHEADER}
          </Header>
          <Text size={TextSize.BODY} color={rebrandColors.grey}>
            {copy.CANCEL_ANYTIME}
          </Text>
        </View>
        <Image name={ImageName.PARACHUTE_CARD} width={66} height={92} style={styles.picture} />
      </View>
      <Fetched requests={[plansRequest]}>
        <CreditBuilderCardConfirmationContent card={card} selectedPlan={plan} />
      </Fetched>
      {/* An answer without this plan, too, leaves her without a price. */}
      {priceState === 'fetched' && !plan?.amount && (
        <ErrorBlock msg={sharedStrings.NOT_FETCHED} onPress={() => dispatch(plansRequest)} />
      )}
      <CheckBox
        testID="subscribe_screen_checkbox"
        accessibilityLabel={termsConditionsPrivacy}
        isChecked={acceptedTerms}
        onPress={() => setAcceptedTerms(accepted => !accepted)}
        style={styles.consent}
      >
        <TermsConditionsPrivacy style={styles.terms} />
      </CheckBox>
    </ScreenTemplate>
  );
});

/**
 * The picture's negative bottom margin pulls the next box up under it, and the zIndex of the title
 * row keeps the picture drawn on top of that box.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  title: { flexDirection: 'row', alignItems: 'flex-end', zIndex: 1 },
  name: { flex: 1 },
  // It reaches over the top of the box.
  picture: { marginBottom: -Spacing.L },
  consent: { alignItems: 'flex-start' },
  terms: { flex: 1, marginLeft: Spacing.XS },
});
