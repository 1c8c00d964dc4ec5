/*
 * Collects a debit card and a payment frequency for the subscription, and sends the card off to be
 * linked. The screen itself holds the chosen plan, the latest report from the card field and two
 * flags; plans, main account and loading states come from the store. Pressing the button
 * dispatches linkCard.request, whose payload carries the next route, the chosen plan and callbacks
 * for success and for a warning about the kind of card. That warning comes either as a modal over
 * this page, which keeps what was typed, or as a page that replaces this one.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, AnalyticFlow, CustomerIOEvent } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { PaymentCardType } from '@/config/enumerations';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { NewAccountCardInputV2 } from '@/features/advances/payments/cardInput/NewAccountCardInputV2';
import { SecurityAndPrivacyFooter } from '@/features/advances/payments/cardInput/SecurityAndPrivacyFooter';
import { linkCard } from '@/features/advances/payments/paymentActions';
import {
  CardLinkingIntent,
  CardLinkPurpose,
  CardTypeWarningUserResolution as Resolution,
} from '@/features/advances/payments/paymentEnums';
import { paymentMethodsCopy } from '@/features/advances/payments/paymentMethodsCopy';
import type { CardData } from '@/features/advances/payments/paymentRecords';
import { selectPaymentMethodsLoading } from '@/features/advances/payments/paymentsSlice';
import { selectIsAccountsLoading, selectMainAccount } from '@/features/money/accounts/accountSelectors';
import { identifyMainAccount } from '@/features/money/accounts/accountsSlice';
import { getSubscriptionPlans } from '@/features/plus/subscription/subscriptionActions';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import {
  selectIsSubscriptionsLoading,
  selectSubscriptionPlans,
} from '@/features/plus/subscription/subscriptionSlice';
import { useProfiledDispatchedNavigation, useStackNavigation } from '@/navigation/navigationHooks';
import { navigatorReplace } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import type { CardFieldHandle } from '@/platform/cardEntry';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { trackEventInCustomerIO } from '@/state/shared/actions';
import { Button } from '@/ui/buttons/Button';
import { PickerField } from '@/ui/fields/PickerField';
import { Fetched } from '@/ui/notices/Fetched';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { plusBillingCopy } from '../plusBillingCopy';
import { PrepaidCardWarningModal } from './PrepaidCardWarningModal';

const route = Routes.PlusOnboardingAddRecurringSubCardScreen;
const copy = plusBillingCopy[route];
const { SUCCESS } = paymentMethodsCopy.CardLinkDrawer[CardLinkingIntent.ADD_NEW];
/**
 * One request object for both the dispatch on opening and the Fetched wrapper around the picker,
 * so that both are about the same request.
 */
const plansRequest = getSubscriptionPlans.request();
/**
 * The picker shows the plans in this order. A plan that isn't listed here is not offered, even if
 * the store holds it.
 */
const offered = [SubscriptionPlanName.PLUS_MONTHLY, SubscriptionPlanName.PLUS_ANNUAL];

/**
 * Puts the page and the flow on each event. details is spread last, so a caller's own pageName or
 * flow would win over these.
 */
const log = (event: string, details: object = {}) =>
  logEventDeprecated(event, { pageName: route, flow: AnalyticFlow.PLUS_SIGN_UP, ...details });

type Linking = {
  /**
   * Undefined until the card field first reports, and again after a warning has made the screen
   * clear it.
   */
  card?: CardData;
  /**
   * Travels on to the confirmation page as a route parameter; it is not part of the card's data.
   */
  selectedPlan: string;
  /**
   * The screen uses this to lock its button once the card is linked.
   */
  onLinked: () => void;
  /** Whether the warning about the kind of card is to be seen. */
  onWarning: (isVisible: boolean) => void;
};

/** Links the card that was typed, and leads on to the confirmation. */
function useLinkSubscriptionCard({ card, selectedPlan, onLinked, onWarning }: Linking) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const startProfiling = useProfiledDispatchedNavigation(route);
  // The function closes over the card and the plan of the current render, so the button has to be
  // given the new one each time.
  return () => {
    // Logged for a press even when there is no complete card; the second event follows only when
    // linking really starts.
    log(AnalyticEvents.PLUS_ONBOARDING_ADD_RECURRING_SUB_CARD_SUBMIT_PRESS);
    // Stops for a missing card as well as for a half-typed one, and lets the compiler treat card
    // as defined in the payload below.
    if (!card?.complete) return;
    log(AnalyticEvents.PLUS_ONBOARDING_ADD_RECURRING_SUB_CARD_SUBMIT_LINK_CARD, {
      requiredData: { inputComplete: true, paymentCardData: true },
    });
    // Comes before the dispatch, since the change of page follows from that request and not from a
    // navigation call here.
    startProfiling();
    // All that is to happen afterwards travels inside this one request: where to go, with which
    // parameters, and what to call for a warning. Nothing here waits for the result.
    dispatch(
      linkCard.request({
        cardLinkPurpose: [CardLinkPurpose.SUBSCRIPTION],
        cardLinkIntent: CardLinkingIntent.ADD_NEW,
        cardData: card,
        storeEncryptedCards: true,
        onSuccessSnackbarLabel: SUCCESS,
        onSuccessGoToRoute: Routes.PlusOnboardingConfirmSubscriptionScreen,
        onSuccessParams: {
          fromPlusOnboardingAddRecurringSubCardScreen: true,
          selectedSubscriptionPlan: selectedPlan,
        },
        onSuccessCallback: onLinked,
        presentCardTypeWarning: {
          onWarningCallback: {
            // Which shape the warning takes is not decided here, so both are supplied. The modal
            // leaves this page mounted with its state; the interstitial replaces it, and the state
            // is lost with it.
            modal: () => onWarning(true),
            interstitial: () =>
              navigation.replace(Routes.PaymentMethodsSubscriptionCardTypeWarningScreen, sideways),
          },
          onWarningResolutionButtonPress: {
            // Only hides the modal. The modal's own onClose hides it too, and setting false a
            // second time changes nothing; emptying the form is left to closeWarning.
            modal: () => onWarning(false),
            // By then this page has gone: an empty one takes the warning's place.
            interstitial: () => navigatorReplace(route, sideways),
          },
        },
      }),
    );
  };
}

/** The card that is to pay for the subscription, and how often. */
export default function PlusOnboardingAddRecurringSubCardScreen() {
  const dispatch = useAppDispatch();
  const startProfiling = useProfiledDispatchedNavigation(route);
  // Starts with the monthly plan, so there is a choice to pass on even if the plans haven't
  // arrived and no picker is shown.
  const [selectedPlan, setSelectedPlan] = useState<string>(SubscriptionPlanName.PLUS_MONTHLY);
  // The latest report of the card field, finished or not; its complete flag tells which.
  const [card, setCard] = useState<CardData>();
  // Never set back to false, so after a success the button stays disabled while the page makes
  // way, and the same card isn't submitted again.
  const [isCardLinked, setIsCardLinked] = useState(false);
  const [isWarningVisible, setIsWarningVisible] = useState(false);
  // Needed to empty the field itself: the input is not given the card state as its value, so
  // resetting the state alone would leave the typed digits standing.
  const cardField = useRef<CardFieldHandle>(null);
  const inputComplete = Boolean(card?.complete);

  const mainAccount = useAppSelector(selectMainAccount);
  const isFindingAccount = useAppSelector(selectIsAccountsLoading);
  const isSubscriptionLoading = useAppSelector(selectIsSubscriptionsLoading);
  const isLinking = useAppSelector(selectPaymentMethodsLoading);
  // On this side of the test the main account is looked up on opening, and a spinner takes the
  // place of the card field while accounts are loading.
  const isAccountAutomatic = useIsInMultivariateTest(
    MultivariateTests.AUTO_DEFINE_MAIN_ACCOUNT,
    MultivariateTestBucket.B_SIDE,
  );

  // The account is requested only on the one side of the test. On the others, mainAccount is
  // whatever the store holds already, possibly nothing.
  useOnOpen(() => {
    dispatch(trackEventInCustomerIO({ name: CustomerIOEvent.VIEWED_ADD_SUBSCRIPTION_CARD_SCREEN }));
    dispatch(plansRequest);
    if (isAccountAutomatic) dispatch(identifyMainAccount.request({}));
  });

  // The hook gets the state of each render, so a press links the card and passes on the plan as
  // they stand at that moment.
  const submit = useLinkSubscriptionCard({
    card,
    selectedPlan,
    onLinked: () => setIsCardLinked(true),
    onWarning: setIsWarningVisible,
  });
  // Receives the answer given in the modal. ATTEMPT_SUGGESTED_RESOLUTION means another card is
  // coming, so the form is emptied; with the other two answers the modal closes and the typed card
  // stays.
  const closeWarning = (resolution: Resolution) => {
    startProfiling();
    setIsWarningVisible(false);
    if (resolution !== Resolution.ATTEMPT_SUGGESTED_RESOLUTION) return;
    // State and field are cleared together, as neither follows the other. With card undefined,
    // inputComplete turns false and the button is disabled again.
    setCard(undefined);
    // The field may not be mounted, for instance while the spinner stands in its place; then there
    // is nothing to clear.
    cardField.current?.clear();
  };

  // With a half-typed card inputComplete is false, so the footer asks for the missing information
  // and can't be pressed. A complete card turns the label to NEXT and enables it until
  // isCardLinked locks it. The button shows as loading both while subscriptions load and while a
  // card is being linked.
  return (
    <ScreenTemplate
      hasBackButton
      performanceMeasure={{ screenName: route, interactive: true }}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Snackbars>
          <Button
            trackEvent
            label={inputComplete ? copy.BUTTON.NEXT : copy.BUTTON.MISSING_INFORMATION}
            disabled={!inputComplete || isCardLinked}
            isLoading={isSubscriptionLoading || isLinking}
            onPress={submit}
          />
        </Snackbars>
      }
    >
      <Header centered uppercase weight={HeaderWeight.BOLD} size={TextSize.PAGE_TITLE} lineHeight={40}>
        {copy.HEADER}
      </Header>
      <Text centered lineHeight={20}>
        {copy.SUBTITLE}
      </Text>

      <PaymentFrequency selectedPlan={selectedPlan} onSelect={setSelectedPlan} />

      <View style={styles.section}>
        <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
          {copy.ADD_DEBIT_CARD}
        </Text>
        {isAccountAutomatic && isFindingAccount ? (
          <LoadingSpinner style={styles.spinner} />
        ) : (
          <>
            <Text lineHeight={20}>
              {copy.ADD_DEBIT_CARD_EXPLANATION(isAccountAutomatic, mainAccount?.bankName)}
            </Text>
            <NewAccountCardInputV2
              dangerouslyGetFullCardDetails
              cardFieldRef={cardField}
              paymentCardType={PaymentCardType.DEBIT}
              mainAccount={mainAccount}
              onFocus={() => log(AnalyticEvents.CARD_DETAILS_FOCUS, { inputComplete })}
              onChange={report => {
                // Reads complete from the report itself, because inputComplete still holds the
                // value from before this change.
                log(AnalyticEvents.CARD_DETAILS_INPUT_CHANGE, { inputComplete: Boolean(report.complete) });
                setCard(report);
              }}
            />
          </>
        )}
      </View>
      <SecurityAndPrivacyFooter noPrepaidHint screenReference={route} />

      <PrepaidCardWarningModal isVisible={isWarningVisible} last4={card?.last4} onClose={closeWarning} />
    </ScreenTemplate>
  );
}

type FrequencyProps = { selectedPlan: string; onSelect: (plan: string) => void };

/**
 * Reads the plans from the store by itself, so the screen has to keep only the name of the chosen
 * one.
 */
function PaymentFrequency({ selectedPlan, onSelect }: FrequencyProps) {
  const plans = useAppSelector(selectSubscriptionPlans);
  // Filters and maps in one go: a plan that is missing from the store gives an empty array and so
  // adds nothing. With only the annual plan loaded there is one choice; with neither, the list is
  // empty and the picker is left out.
  const choices = offered.flatMap(name => {
    const plan = plans[name];
    return plan ? [{ label: copy.PLAN_DESCRIPTION(plan), value: plan.name }] : [];
  });
  return (
    <View style={styles.section}>
      <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
        {copy.HOW_OFTEN}
      </Text>
      <Text lineHeight={20}>{copy.SAVE_MORE}</Text>
      <Fetched requests={[plansRequest]}>
        {choices.length > 0 && (
          <PickerField
            label={copy.PAYMENT_FREQUENCY_LABEL}
            value={selectedPlan}
            items={choices}
            onValueChange={newPlan => {
              // The new plan comes from the argument, since selectedPlan is still the old one
              // here.
              log(AnalyticEvents.PAYMENT_FREQUENCY_SELECTED, { newPlan });
              onSelect(newPlan);
            }}
          />
        )}
      </Fetched>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  section: { gap: Spacing.XS, marginTop: Spacing.XS },
  spinner: { width: 80, height: 80, alignSelf: 'center' },
});
