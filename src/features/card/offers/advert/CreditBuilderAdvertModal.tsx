/*
 * Shows the card advert in one of three designs and handles its two ways out. CardOffer decides
 * whether Advert is mounted at all, so the logging and the upselling flag wait until the offer may
 * be seen. Signing up leads to the onboarding checklist; closing, or going back, returns to the
 * tabs. Whichever design is picked gets the same two callbacks.
 */
import { AnalyticEvents, FlowLogName } from '@/analytics/analyticsEventNames';
import { logEventDeprecated, recordFlowLog } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { CardEvents } from '@/features/card/state/cardEvents';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { setIsUpselling } from '@/features/wayIn/registration/registrationSlice';
import {
  useBackAs,
  useProfiledDispatchedNavigation,
  useProfiledNavigation,
  useStackNavigation,
} from '@/navigation/navigationHooks';
import { returnToTabs } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';
import { CardOffer } from '../CardOffer';
import { CardUpsellContent } from '../upsell/CardUpsellContent';
import { CreditBuilderAdvertModalBSide } from './CreditBuilderAdvertModalBSide';
import { CreditBuilderAdvertModalCSide } from './CreditBuilderAdvertModalCSide';

const source = Routes.CreditBuilderAdvertModal;
const test = MultivariateTests.CBC_INTERSTITIAL_ADVERT_MODAL_V2;

/** Stands in the way until it is closed, or leads to the card. */
export default function CreditBuilderAdvertModal() {
  return (
    <CardOffer>
      <Advert />
    </CardOffer>
  );
}

/**
 * Kept apart from the screen so that its hooks run only once CardOffer renders its children. Moved
 * up, they would log the advert as seen for somebody who is not offered the card.
 */
function Advert() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const profiled = useProfiledNavigation();
  const startMeasuring = useProfiledDispatchedNavigation(source);
  const susbcriptionPlan = useAppSelector(selectSubscriptionPlans)[SubscriptionPlanName.VORDA_MONTHLY];
  // Both buckets are asked about on each render, since a hook may not depend on a condition.
  const isOnBSide = useIsInMultivariateTest(test, MultivariateTestBucket.B_SIDE);
  const isOnCSide = useIsInMultivariateTest(test, MultivariateTestBucket.C_SIDE);

  useOnOpen(() => {
    logEventDeprecated(AnalyticEvents.CREDIT_BUILDER_CARD_ADVERT_MODAL_SEEN, { susbcriptionPlan });
    recordFlowLog({ name: FlowLogName.CREDIT_BUILDER_CARD_INTERSTITIAL, finishedAt: new Date() });
    dispatch(setIsUpselling(true));
  });

  const signUp = () => {
    // Once another screen has the focus, a further tap is dropped, so it is neither logged nor
    // followed twice.
    if (!navigation.isFocused()) return;
    logEventDeprecated(AnalyticEvents.CREDIT_BUILDER_CARD_MODAL_SET_UP);
    profiled.navigate({ source }, Routes.CreditBuilderCardOnboardingChecklistScreen, {
      // An earlier one would stay.
      onClose: undefined,
    });
  };
  const close = () => {
    if (!navigation.isFocused()) return;
    logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_MODAL_IGNORED);
    // Comes before returnToTabs, so that the measuring has begun when the move starts.
    startMeasuring();
    returnToTabs();
  };
  // Going back runs the same function as closing, so it is logged and measured too.
  useBackAs(close);

  // The C side is looked at first and would win if both were true. Somebody in neither bucket gets
  // CardUpsellContent.
  const Side = isOnCSide
    ? CreditBuilderAdvertModalCSide
    : isOnBSide
      ? CreditBuilderAdvertModalBSide
      : CardUpsellContent;
  return <Side onPress={signUp} onClose={close} />;
}
