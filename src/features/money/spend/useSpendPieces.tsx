/*
 * Builds one ready element for each named section of the money overview and hands them back as a
 * record, so that which ones are shown, and in what order, is left to the caller. Two entries
 * depend on the facts passed in and hold an empty value when their data is missing. Presses share
 * one pattern: the tap is logged first, and then the piece navigates, updates the store or calls
 * back to the page. The grocery challenge does the most, since its reward decides where the user
 * goes next.
 */
import type { ReactNode } from 'react';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { setHasClosedGrocerySpendChallenge } from '@/features/card/state/cardActions';
import { Section } from '@/navigation/joinedFeatures';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import type { TabSections } from '@/navigation/tabSections';
import { useAppDispatch } from '@/state/hooks';
import { formatDate, US_DOB_DATE_FORMAT } from '@/utils/dates';
import { getUpsellVariant } from './spendRules';
import type { useSpendFacts } from './useSpendFacts';

/**
 * Made once for the module, with the action and the screen already filled in, so that a press
 * handler adds only the component's name and, where needed, some properties.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, Routes.SpendScreen);

/**
 * What a piece may ask of the page around it, which owns the scrolling and the dragging.
 */
type Page = {
  /** An account is being dragged out of the stack, or no longer. */
  onDrag: (isDragged: boolean) => void;
  showEnd: () => void;
};

/** Everything that the money overview can consist of, by name. */
export function useSpendPieces(
  facts: ReturnType<typeof useSpendFacts>,
  { onDrag, showEnd }: Page,
): { [Name in keyof TabSections]?: ReactNode } {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Without a variant the explainer's entry below takes this empty value itself, and React draws
  // nothing for it.
  const variant = getUpsellVariant(facts.selectedAccountId);
  // Works in two steps: the outer call runs while rendering and fixes the name, route and
  // parameters, and the function it returns runs on the press. Calling `navigation.navigate`
  // directly in its place would navigate during the render.
  const opening = (component: string, route: RouteName, parameters?: object) => () => {
    logTapped(component);
    navigation.navigate(route, parameters);
  };
  // Shared by the reward button and the close button, so that both leave the challenge marked as
  // closed in the same way.
  const closeChallenge = () => dispatch(setHasClosedGrocerySpendChallenge(true));

  // Creating these elements mounts nothing. A section's own hooks and effects start only once the
  // caller places its element in the tree, so listing a piece here is not the same as showing it.
  return {
    Accounts: (
      <Section
        name="Accounts"
        onConnectedAccountDragStart={() => onDrag(true)}
        onConnectedAccountDragEnd={() => onDrag(false)}
      />
    ),
    CreditBuilderCardUpsellExplainer: variant && (
      <Section name="CreditBuilderCardUpsellExplainer" variant={variant} />
    ),
    SalaryAdvanceOnCardUpsellBanner: <Section name="SalaryAdvanceOnCardUpsellBanner" />,
    DirectDepositKycBannerSmall: <Section name="DirectDepositKycBannerSmall" />,
    GetPaidEarlyBanner: (
      <Section
        name="GetPaidEarlyBanner"
        onPress={opening('get_paid_early_banner', Routes.DirectDepositGetPaidEarlyScreen)}
      />
    ),
    DirectDepositResumeManualSetupBanner: (
      <Section
        name="DirectDepositResumeManualSetupBanner"
        onPress={opening(
          'direct_deposit_resume_manual_setup_banner',
          Routes.DirectDepositManualFallbackOptionsScreen,
          { hasAccessToAtomic: true },
        )}
      />
    ),
    DirectDepositPendingBanner: (
      <Section
        name="DirectDepositPendingBanner"
        onPress={opening('direct_deposits_pending_banner', Routes.DirectDepositsInfoDrawer)}
      />
    ),
    DirectDepositUpsellBanner: (
      <Section
        name="DirectDepositUpsellBanner"
        onPress={opening('direct_deposits_banner', Routes.DirectDepositPerksScreen)}
      />
    ),
    CardShippingStatus: facts.shippingDetails && (
      <Section
        name="CardShippingStatus"
        shippingDetails={facts.shippingDetails}
        onActivateCardPress={() => logTapped('CardActivationSpendScreenCardShippingStatusActivateCardButton')}
        onGetHelpPress={() => logTapped('CardActivationSpendScreenCardShippingStatusGetHelpLink')}
      />
    ),
    SetPin: (
      <Section
        name="SetPin"
        onPress={opening(
          'CardActivationSpendScreenSetPinNotice',
          Routes.CreditBuilderCardActionWithPasscodeScreen,
          { action: 'set_pin' },
        )}
      />
    ),
    GrocerySpendStreakCard: (
      <Section
        name="GrocerySpendStreakCard"
        onRulesCtaPress={endTime => {
          logTapped('grocery_spend_challenge_rules_btn');
          // The explainer is given its end date as formatted text, not as the time that the card
          // passes in.
          navigation.navigate(Routes.GrocerySpendChallengeExplainerScreen, {
            endDate: formatDate(endTime, US_DOB_DATE_FORMAT),
            transitionDirection: 'vertical',
          });
        }}
        onRewardCtaPress={reward => {
          logTapped('grocery_spend_challenge_claim_reward_btn', { reward });
          // Happens for whichever reward was claimed, and before any move. A 'badge' then scrolls
          // on through `showEnd`, a 'boost_and_badge' opens the borrow screen, and another value
          // does no more than close the challenge.
          closeChallenge();
          // The new badge hangs on the wall of fame, which ends the page.
          if (reward === 'badge') showEnd();
          if (reward === 'boost_and_badge') navigation.navigate(Routes.BorrowScreen);
        }}
        onCloseCtaPress={() => {
          logTapped('grocery_spend_challenge_close_btn');
          // Closing without a reward sets the same flag but leaves the user where they are.
          closeChallenge();
        }}
      />
    ),
    TransactionsWindow: (
      <Section
        name="TransactionsWindow"
        onLinkPress={() => logTapped('CardActivationSpendScreenTransactionsWindowViewMoreLink')}
        onAddToWalletPress={() => logTapped('CardActivationSpendScreenTransactionsWindowAddToWalletLink')}
      />
    ),
    SpendScreenActiveLoan: <Section name="SpendScreenActiveLoan" />,
    WallOfFame: <Section name="WallOfFame" />,
  };
}
