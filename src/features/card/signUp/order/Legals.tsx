/*
 * Shows the fees, the agreements, the autopayment choice and any scheduled top-up, and orders the
 * card from the button in its footer. The consent and the autopayment choice are local state,
 * while the money arrives as props and goes whole to the order, the summary and the screens that
 * can lead back here. An order returns nothing to this page: the store tells it through the
 * loading flag and through the text from useSetErrorMessage. Consent has to come first, since the
 * button stays disabled without it and confirm checks it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureAccess } from '@/config/features';
import { CreditBuilderCardPaymentCard } from '@/features/card/manage/replacement/CreditBuilderCardPaymentCard';
import { AGREEMENTS_PATH } from '@/features/card/state/agreements';
import { getCreditBuilderCardTopupSources } from '@/features/card/state/cardActions';
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  selectCreditBuilderCardTopupCard,
  selectIsCreatingAccount,
} from '@/features/card/state/cardSelectors';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { getAddresses } from '@/features/profile/addresses/addressesSlice';
import { useBackAs, useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useCanSeeFeature } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { enterMultivariateTestWithCallback } from '@/state/shared/actions';
import { Button } from '@/ui/buttons/Button';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';
import { useStepEvents } from '../useStepEvents';
import { AutoPayments } from './AutoPayments';
import { Fees } from './Fees';
import { orderCopy } from './orderCopy';
import { TermsConditions } from './TermsConditions';
import { TopupSummary } from './TopupSummary';
import { type FirstMoney, useOrder } from './useOrder';
import { useSetErrorMessage } from './useSetErrorMessage';

/**
 * One route name serves as the key of the copy, as the origin in analytics and as the place to
 * return to after the payment card was changed.
 */
const route = Routes.CreditBuilderCardOnboardingLegalsScreen;
const copy = orderCopy[route];
const { A_SIDE, B_SIDE } = MultivariateTestBucket;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** Notes a press under both of its names. */
const logPress = (event: string, component: string, extra?: Record<string, unknown>) => {
  // The extra data goes to both logs, so a key added by a caller turns up under either name.
  logEventDeprecated(event, extra);
  logTap(component, extra);
};

/** The last page before the card is ordered, and its first money moves. */
export function Legals(money: FirstMoney) {
  // These three are read for display and tracking; the whole object is what gets handed on, so a
  // new field in FirstMoney reaches useOrder without a change here.
  const { topupAmount, topupFrequency, scheduledTopupDate } = money;
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const track = useStepEvents(OnboardingEvent.CBC_SETUP_CARD_PAGE_LOAD, { topupAmount });
  // Consent starts as false and lives as long as this component is mounted; a fresh mount asks for
  // it again.
  const [isAgreedToTerms, setIsAgreedToTerms] = useState(false);
  // Kept as a negative, and true at the start: autopayments are off until the box is pressed. The
  // order wants the positive, so confirm negates it.
  const [isAutopaymentDisabled, setIsAutopaymentDisabled] = useState(true);
  const card = useAppSelector(selectCreditBuilderCardTopupCard);
  const isOrdering = useAppSelector(selectIsCreatingAccount);
  // Where recurring top-ups are offered in the set-up, the payment card block at the bottom of
  // this page is left out.
  const choosesRegularMoney = useCanSeeFeature(FeatureAccess.SHOW_RECURRING_TOPUPS_IN_SETUP_CARD);
  // The order closes over the same money that the page displays, so the amount on the button and
  // the amount sent can't drift apart.
  const { isEligibleForBonus, order } = useOrder(money);
  const errorMessage = useSetErrorMessage();
  // Addresses matter here although the page shows none: useOrder takes the shipping address from
  // that slice. The top-up sources are requested along with them.
  useOnFocus(() => {
    dispatch(getAddresses.request());
    dispatch(getCreditBuilderCardTopupSources.request());
  });

  // Given to the header as well as to useBackAs, so that both ways back are tracked alike.
  const goBack = () => {
    track(OnboardingEvent.CBC_SETUP_CARD_HEADER_ACTION, { action: 'back' });
    logTap('back_button');
    navigation.goBack();
  };
  useBackAs(goBack);
  // Closing doesn't leave by itself. It enters the test, and the callback for the bucket opens the
  // drawer.
  const close = () => {
    track(OnboardingEvent.CBC_SETUP_CARD_HEADER_ACTION, { action: 'close' });
    logTap('close_button');
    const multivariateTest = MultivariateTests.CBC_TOP_UPS_UNHAPPY_PATH;
    // Returns a function instead of navigating, because both callbacks are built up front and one
    // bucket's callback is meant to run: A opens the drawer with isTestSide false, B with true.
    const ask = (isTestSide: boolean) => () =>
      navigation.navigate(Routes.CreditBuilderCardFinishLineDrawer, { isTestSide });
    const callbacks = { [A_SIDE]: ask(false), [B_SIDE]: ask(true) };
    dispatch(enterMultivariateTestWithCallback.request({ multivariateTest, callbacks }));
  };
  // The press is logged before the checks, so a press that orders nothing is counted too. The
  // focus check stops a second press from ordering again during the transition away.
  const confirm = () => {
    logPress(CardEvents.CREDIT_BUILDER_CARD_LEGALS_SCREEN_PRIMARY_CTA_TAPPED, 'primary_button');
    // While the page leaves the card has been ordered.
    if (isAgreedToTerms && navigation.isFocused()) order(!isAutopaymentDisabled);
  };
  // Shared by the fees and the terms. The argument is a file name that is appended to the
  // agreements path as it is, so the path has to bring its own separator.
  const openAgreement = (agreement: string) => {
    const event = CardEvents.CREDIT_BUILDER_CARD_LEGALS_SCREEN_AGREEMENT_LINK_TAPPED;
    logPress(event, 'agreement_link', { agreement });
    navigation.navigate(Routes.PDFModal, { uri: AGREEMENTS_PATH + agreement });
  };
  // The event carries the value from before the flip: the first press logs disabled as true and
  // leaves the state false, after which confirm orders with autopayments on.
  const flipAutopayment = () => {
    const event = CardEvents.CREDIT_BUILDER_CARD_LEGALS_SCREEN_AUTOPAYMENTS_CHECKBOX_TAPPED;
    logPress(event, 'autopayment_checkbox', { disabled: isAutopaymentDisabled });
    setIsAutopaymentDisabled(!isAutopaymentDisabled);
  };
  // Logs the old value as well: the first press sends agreed as false, then enables the button.
  const flipTerms = () => {
    const event = CardEvents.CREDIT_BUILDER_CARD_LEGALS_SCREEN_AGREE_TO_TERMS_CHECKBOX_TAPPED;
    logPress(event, 'agree_to_terms_checkbox', { agreed: isAgreedToTerms });
    setIsAgreedToTerms(!isAgreedToTerms);
  };
  // Sends this route and the money along, so that a successful change of card can reopen this page
  // with the same top-up instead of an empty one.
  const changeCard = () => {
    const event = CardEvents.CREDIT_BUILDER_CARD_LEGALS_SCREEN_ERROR_LINK_TAPPED;
    logPress(event, 'create_card_error_link', { errorMessage });
    navigation.navigate(Routes.CreditBuilderCardOnboardingUpdateSubscriptionCardScreen, {
      onSuccessGoToRoute: route,
      onSuccessParams: money,
    });
  };

  // The label depends on the frequency, not on the date: a one-off of 25 reads "Confirm and add
  // <user_currency>25", while other frequencies read "Confirm and boost" or "Confirm". The summary
  // depends on the date instead, so money that moves at once gets no summary.
  return (
    <OnboardingScreenTemplate
      hasCloseButton
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      onBack={goBack}
      onClose={close}
      FixedFooter={
        <View style={styles.footer}>
          {errorMessage && <ErrorBlock msg={errorMessage} onPress={changeCard} />}
          <Button
            hasRichText
            testID="cta"
            label={
              topupFrequency === TopUpFrequency.ONE_OFF
                ? copy.CONFIRM_AND_ADD(topupAmount)
                : copy.CONFIRM(isEligibleForBonus)
            }
            disabled={!isAgreedToTerms}
            isLoading={isOrdering}
            onPress={confirm}
          />
        </View>
      }
    >
      <View style={styles.content}>
        <Fees onLinkPress={openAgreement} />
        <Divider />
        {scheduledTopupDate && <TopupSummary {...money} scheduledTopupDate={scheduledTopupDate} />}
        <AutoPayments isAutopaymentDisabled={isAutopaymentDisabled} onCheckboxPress={flipAutopayment} />
        <TermsConditions
          isAgreedToTerms={isAgreedToTerms}
          onCheckboxPress={flipTerms}
          onLinkPress={openAgreement}
        />
        {!choosesRegularMoney && (
          <CreditBuilderCardPaymentCard
            card={card}
            onUpdateSuccessGoToRoute={route}
            onUpdateSuccessParams={money}
            entryPoint={route}
          />
        )}
      </View>
    </OnboardingScreenTemplate>
  );
}

const styles = StyleSheet.create({
  footer: { gap: Spacing.S },
  content: { gap: Spacing.L, marginVertical: Spacing.M },
});
