/*
 * Runs the card offer as a page: it logs the opening, hands the content its two actions, and moves
 * on whoever already has the subscription. Signing up leads to the quiz or straight to the
 * checklist, closing leads to the chat, one page back or the tabs. Both actions first ask whether
 * the page is still in front, so a second tap during the transition neither logs nor navigates
 * again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { FlowLogName } from '@/analytics/analyticsEventNames';
import { logEventDeprecated, recordFlowLog } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { selectCbcLoanModifier } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectHasBuilderSubscription } from '@/features/card/state/cardSelectors';
import { UpsellModalEntryPoints } from '@/features/card/state/upsellEntryPoints';
import { selectisOnboarding } from '@/features/wayIn/registration/registrationSlice';
import { useGoToInitialChat } from '@/features/wayIn/registration/useGoToInitialScreen';
import { type ScreenProps, useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { returnToTabs } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { CardOffer } from '../CardOffer';
import { CardUpsellContent } from './CardUpsellContent';

/**
 * Adds this page's parameters to the shared route types, which is what lets `ScreenProps<typeof
 * route>` know them. All are optional, so the page must also work when opened with none.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CardUpsellModal: {
      /** Where the offer was opened, for the log. */
      entryPoint?: string;
      /** The offer is about the larger advances that come with the card. */
      hasSAIncentive?: boolean;
      onCloseRoute?: string;
    };
  }
}

const route = Routes.CardUpsellModal;
const log = (details: object) => logEventDeprecated(CardEvents.CARD_UPSELL_MODAL, { ...details });

/**
 * Whoever has the plan by now is led on to their card, but only from the page in front. Who comes back here afterwards
 * would find an offer of what they pay for: they go back further.
 */
function useLeadOnSubscribers() {
  const navigation = useStackNavigation();
  const hasSubscription = useAppSelector(selectHasBuilderSubscription);
  const isFocused = useIsFocused();
  // A ref, because noting that the page was left must not cause another draw.
  const wasLeft = useRef(false);
  useOnChange(() => {
    // Has to be read before the next line overwrites the note; the other way round, a page in
    // front would never count as returned to.
    const isReturn = isFocused && wasLeft.current;
    // Stands before the early return so that leaving is noted even without a subscription. Coming
    // back clears it: who returns without the plan and gets it while the page is in front is led
    // to the card setup, not sent back.
    wasLeft.current = !isFocused;
    if (!isFocused || !hasSubscription) return;
    if (!isReturn) navigation.navigate(Routes.CreditBuilderCardOnboardingSetupCardIntroScreen, {});
    else if (navigation.canGoBack()) navigation.pop();
    else returnToTabs();
  }, [isFocused, hasSubscription]);
}

/** Offers the plan whose centrepiece is the credit-builder card. */
export default function CardUpsellModal(props: ScreenProps<typeof route>) {
  return (
    <CardOffer>
      <Offer {...props} />
    </CardOffer>
  );
}

function Offer({ navigation, route: { params } }: ScreenProps<typeof route>) {
  // An empty string falls back to the chat screen too, not only a missing value.
  const entryPoint = params?.entryPoint || UpsellModalEntryPoints.CHAT_SCREEN;
  const modifier = useAppSelector(selectCbcLoanModifier);
  const isOnboarding = useAppSelector(selectisOnboarding);
  // `route` is the constant from above; the parameter of that name is only taken apart for its
  // `params`.
  const goToInitialChat = useGoToInitialChat(route);
  const hasNoQuiz = useIsInMultivariateTest(
    MultivariateTests.CBC_REMOVE_TESTIMONIALS_QUIZ,
    MultivariateTestBucket.B_SIDE,
  );

  useOnOpen(() => {
    if (isOnboarding) logEventDeprecated(CardEvents.CARD_UPSELL_MODAL_FROM_AD);
    recordFlowLog({ name: FlowLogName.CARD_UPSELL_MODAL_OPENED, finishedAt: new Date() });
    log({ entryPoint, salaryAdvanceIncentive: modifier });
  });
  useLeadOnSubscribers();

  const signUp = () => {
    if (!navigation.isFocused()) return;
    log({ action: 'signup' });
    // Who came from the cash advance flow gets an `onClose` that returns them to choosing an
    // amount.
    const isFromAdvance = entryPoint === UpsellModalEntryPoints.CASH_ADVANCE_FLOW_UPSELL;
    navigation.navigate(
      hasNoQuiz
        ? Routes.CreditBuilderCardOnboardingChecklistScreen
        : Routes.CreditBuilderCardTestimonialsScreen,
      // Named also when there is none: an earlier one would stay.
      { onClose: isFromAdvance ? () => navigation.navigate(Routes.SalaryAdvanceAmountScreen) : undefined },
    );
  };
  const close = () => {
    if (!navigation.isFocused()) return;
    log({ action: 'cancel' });
    if (isOnboarding) goToInitialChat();
    else if (navigation.canGoBack()) navigation.pop();
    else returnToTabs();
  };
  // Going back takes the same path as the cross, with the same log entry and the same choice of
  // where to land.
  useBackAs(close);

  // Either source is enough: with `hasSAIncentive` false in the parameters and a modifier value of
  // 25, the content still gets true.
  return (
    <CardUpsellContent
      onPress={signUp}
      onClose={close}
      hasSAIncentive={params?.hasSAIncentive || Boolean(modifier?.value)}
    />
  );
}
