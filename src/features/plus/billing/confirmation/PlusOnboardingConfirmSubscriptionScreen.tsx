/*
 * Shows the plan, the paying card and two consents, and sends the request to subscribe. The plan's
 * name comes from the route parameters and is looked up in the store; a replacement plan id on the
 * plan selects the discounted wording and panel. Effects request the plans, fetch the payment
 * methods unless a card has just been linked, and enter the test for the update button. The
 * consents live here and are changed by ConsentPanel; together with a freshly fetched price they
 * unlock the footer button, whose subscribe sends them along with the plan's name.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, AnalyticFlow } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { getPaymentMethods } from '@/features/advances/payments/paymentActions';
import {
  selectActiveSubscriptionCardChecks,
  selectPaymentMethodsLoading,
} from '@/features/advances/payments/paymentsSlice';
import { ESIGN_AGREEMENT_PATH } from '@/features/card/state/agreements';
import { getSubscriptionPlans, subscribeToPlus } from '@/features/plus/subscription/subscriptionActions';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import {
  selectIsSubscriptionsLoading,
  selectSubscriptionPlans,
} from '@/features/plus/subscription/subscriptionSlice';
import { type ScreenProps, useProfiledDispatchedNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInSideOfMultivariateTest } from '@/state/featureHooks';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { enterMultivariateTest } from '@/state/shared/actions';
import { selectIsSharedLoading, selectMultivariateTest } from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { EyeBall } from '@/ui/decoration/EyeBall';
import { Fetched } from '@/ui/notices/Fetched';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { scaledValue } from '@/utils/scaledValue';
import { ESignAgreement } from '../ESignAgreement';
import { plusBillingCopy } from '../plusBillingCopy';
import { ConsentPanel } from './ConsentPanel';
import { PlusConfirmContent, PlusConfirmDiscountContent } from './PlanPanel';
import { useIsInUpdateButtonTest } from './updateButtonTest';

/**
 * Adds this screen's parameters to the RouteParams interface of the routes module. Interfaces of
 * the same name merge, so the entry stands beside those of other screens.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    PlusOnboardingConfirmSubscriptionScreen: {
      /** Monthly, unless somebody has chosen. */
      selectedSubscriptionPlan?: SubscriptionPlanName;
      /** A card has just been linked there, and what there is to pay with is known. */
      fromPlusOnboardingAddRecurringSubCardScreen?: boolean;
    };
  }
}

export const mainButtonTestId = 'mainButtonTestId';

const route = Routes.PlusOnboardingConfirmSubscriptionScreen;
const copy = plusBillingCopy[route];
const { B_SIDE, C_SIDE } = MultivariateTestBucket;
const {
  PAYMENT_METHODS_SUBSCRIPTION_PREPAID_CARD_WARNING: PREPAID_TEST,
  PAYMENT_METHODS_REVIEW_SUBSCRIPTION_SCREEN_CARD_UPDATE_BUTTON: UPDATE_BUTTON_TEST,
} = MultivariateTests;
/**
 * Made once for the module, so that the selector stays the same function between renders.
 */
const selectPrepaidSide = selectMultivariateTest(PREPAID_TEST);
/**
 * One object for the dispatch on opening, for useFetch and for Fetched, so that the three are
 * about the same request.
 */
const plansRequest = getSubscriptionPlans.request();

/** Degrees: at first somewhere up, and down to the button once it is pressed. */
const EYE = { AT_REST: -45, ON_BUTTON: -90 };

/** The last page before somebody pays: what they get, what it costs, which card pays, and what they agree to. */
export default function PlusOnboardingConfirmSubscriptionScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<typeof route>) {
  // The parameters may be missing altogether; with the {} default this is then undefined and
  // counts as no card just linked.
  const { fromPlusOnboardingAddRecurringSubCardScreen: hasJustLinkedCard } = params;
  const planName = params.selectedSubscriptionPlan ?? SubscriptionPlanName.PLUS_MONTHLY;
  const dispatch = useAppDispatch();
  const startProfiling = useProfiledDispatchedNavigation(route);
  // Both consents start unticked and are kept only in this component, so a newly opened page asks
  // for them again.
  const [agreedToTerms, setAgreedToTerms] = useState(false);
  const [agreedToMassACH, setAgreedToMassACH] = useState(false);
  // True from submitting a new card in the drawer until it is linked. It holds back the spinner in
  // the panel, not the one on the button.
  const [isUpdatingCard, setIsUpdatingCard] = useState(false);
  const [pupil, setPupil] = useState(EYE.AT_REST);

  // Undefined while the store has no plan of this name, hence the optional chaining further down.
  const plan = useAppSelector(selectSubscriptionPlans)[planName];
  // The state of the request, apart from the plan itself: the store can hold a plan before this
  // request has been answered, and the button waits for the answer.
  const { state: priceState } = useFetch([plansRequest]);
  const isDiscounted = Boolean(plan?.replacementSubscriptionPlanId);
  // The negation makes a missing result count as non-debit too: without checks for an active card
  // this is true.
  const isUsingNonDebitCard = !useAppSelector(selectActiveSubscriptionCardChecks)?.cardTypeDebit;
  // The warning needs both this and a non-debit card, so on another side of the test the panel
  // gets false whatever the card is.
  const isWarned = useIsInSideOfMultivariateTest(PREPAID_TEST, [B_SIDE, C_SIDE]);
  // Only for the log entry; whether the warning is shown depends on isWarned.
  const prepaidSide = useAppSelector(selectPrepaidSide);
  const isInUpdateButtonTest = useIsInUpdateButtonTest();
  const isLoadingMethods = useAppSelector(selectPaymentMethodsLoading);
  // The panel waits for this as well, since it could otherwise be drawn before the side of the
  // update button test is known.
  const isEnteringTest = useAppSelector(selectIsSharedLoading);
  const isSubscribing = useAppSelector(selectIsSubscriptionsLoading);

  useOnOpen(() => {
    dispatch(plansRequest);
  });
  useOnChange(() => {
    // After linking, what there is to pay with is known already, and asking again would put the
    // panel back behind its spinner.
    if (!hasJustLinkedCard) dispatch(getPaymentMethods.request());
    dispatch(enterMultivariateTest.request(UPDATE_BUTTON_TEST));
  }, [hasJustLinkedCard]);

  const subscribe = () => {
    // While the page leaves it has been paid for.
    if (!navigation.isFocused()) return;
    // Used in both the log entry and the request, so the logged destination is the one that is
    // asked for.
    const onSuccessGoToRoute = Routes.PlusOnboardingSubscriptionSuccessScreen;
    logEventDeprecated(AnalyticEvents.PLUS_SUBSCRIBE_SELECTED, {
      page_name: route,
      flow: AnalyticFlow.PLUS_SIGN_UP,
      onSuccessGoToRoute,
      agreedToTerms,
      agreedToMassACH,
      isUsingNonDebitCard,
      paymentMethodsSubscriptionPrepaidCardTestSide: prepaidSide,
      isInPaymentMethodsReviewSubscriptionScreenCardUpdateButtonBSide: isInUpdateButtonTest,
    });
    // Turns the eye from -45 to -90 degrees, towards the button, as the request goes out.
    setPupil(EYE.ON_BUTTON);
    startProfiling();
    // The plan goes by name and the displayed amount isn't sent. The button is disabled until both
    // consents are given, so both are true by the time this runs from a press.
    dispatch(
      subscribeToPlus.request({
        subscriptionPlanName: planName,
        userHasAgreedToMassACH: agreedToMassACH,
        userHasAcceptedPrivacyNotice: agreedToTerms,
        onSuccessGoToRoute,
      }),
    );
  };

  // Either component takes the same props. They are different types to React, so if the plan
  // becomes a discounted one the panel is mounted anew.
  const Panel = isDiscounted ? PlusConfirmDiscountContent : PlusConfirmContent;
  // On a plain opening with methods loading this is (true || false) && !false, so the spinner
  // shows. While a card is being replaced it is true && !true, so the panel stays, and its card
  // row with it.
  const isPanelLoading = (isLoadingMethods || isEnteringTest) && !isUpdatingCard;
  // The button shows loading for the same two reasons and while subscribing, whatever
  // isUpdatingCard says. Without a plan, SUBSCRIBE_FOR gets undefined twice and the button is
  // disabled; an amount of 0 would disable it too.
  return (
    <ScreenTemplate
      hasBackButton
      contentContainerStyle={styles.content}
      fixedFooterShadow
      FixedFooter={
        <Button
          trackEvent
          testID={mainButtonTestId}
          label={isDiscounted ? copy.GET_IT : copy.SUBSCRIBE_FOR(plan?.currencyCode, plan?.amount)}
          isLoading={isLoadingMethods || isEnteringTest || isSubscribing}
          // Nobody pays a price that they haven't seen, nor one that the phone has kept from another time.
          disabled={!agreedToTerms || !agreedToMassACH || !plan?.amount || priceState !== 'fetched'}
          onPress={subscribe}
        />
      }
    >
      <Header centered uppercase weight={HeaderWeight.BOLD} size={TextSize.PAGE_TITLE} lineHeight={40}>
        {isDiscounted ? copy.DISCOUNT_TITLE : copy.TITLE}
      </Header>
      {!isDiscounted && (
        <Header size={22} weight={HeaderWeight.BOLD} style={styles.subtitle}>
          {copy.SUBTITLE}
        </Header>
      )}
      <View>
        <EyeBall
          rotateAngle={pupil}
          startAngle={EYE.AT_REST}
          width={scaledValue(140)}
          height={scaledValue(85)}
          right={0}
          top={-scaledValue(isDiscounted ? 52 : 68)}
        />
        <View style={styles.panel}>
          {isPanelLoading ? (
            <LoadingSpinner isAlternate style={styles.spinner} />
          ) : (
            <Fetched requests={[plansRequest]}>
              {plan && (
                <Panel
                  showNonDebitCardWarning={isWarned && isUsingNonDebitCard}
                  selectedPlan={plan}
                  onUpdateCard={setIsUpdatingCard}
                />
              )}
            </Fetched>
          )}
        </View>
      </View>
      <Header size={TextSize.HEADLINE} weight={HeaderWeight.BOLD} style={styles.heading}>
        {copy.AGREEMENT_PRIVACY.HEADER}
      </Header>
      <ConsentPanel {...{ agreedToTerms, agreedToMassACH, setAgreedToTerms, setAgreedToMassACH }} />
      <ESignAgreement eSignAgreementPath={ESIGN_AGREEMENT_PATH} />
    </ScreenTemplate>
  );
}

/**
 * The panel comes after the eye in the tree and so is drawn over its lower part. Before scaling,
 * the eye is 85 high and raised by 68, which leaves 17 behind the panel; for a discounted plan,
 * which has no subtitle above the panel, it is raised by 52 and 33 are covered.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  // Makes room for the eye that peeps over the panel.
  subtitle: { marginTop: Spacing.XS },
  panel: { padding: Spacing.S, borderRadius: Radii.L, backgroundColor: rebrandColors.background },
  spinner: { width: 100, height: 100, alignSelf: 'center' },
  heading: { marginTop: Spacing.XXS },
});
