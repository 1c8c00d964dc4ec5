/*
 * Answers questions about the card from the store: what is held, who has or may be offered a card,
 * where the plastic is, what may be done with it and which requests are under way. Plain selectors
 * read the card's slice, and the later ones combine them with feature access, experiments,
 * dismissed alerts, payments and badges. Derived objects and lists that are costly to rebuild go
 * through memoised selectors. None of this changes the state, and a missing value mostly reads as
 * no, zero or undefined.
 */
import { createSelector } from 'reselect';
import { RequestState } from '@/config/enumerations';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureAccess, FeatureFlag } from '@/config/features';
import { filterByAchieved, selectCbcSpendBetterBadges } from '@/features/advances/awards/awardSelectors';
import { selectCbcLoanModifierValue } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { selectSelectedAccountId } from '@/features/money/transactions/state/selectors';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import {
  selectCanUseFeature,
  selectFeatureAccess,
  selectHasDismissedAlert,
  selectHasFeatureFlag,
  selectIsInMultivariateTest,
  selectIsPaying,
} from '@/state/shared/selectors';
import { DismissableAlerts } from '@/state/shared/sharedState';
import { joinDefinedStringsOrUndefined } from '@/utils/text';
import {
  CardPermission,
  CreditBuilderCardCardState as CardState,
  CreditBuilderCardCancellationState,
  CreditBuilderCardShippingState,
} from './cardEnums';
import type { CreditBuilderCardRequest } from './cardState';

/**
 * The one place that knows where the slice is. Parts read with ?. below may be missing until they
 * are loaded, but offboarding, requests, errors and seenCreditBuilderTips are used without a check
 * and have to be in the slice from the start.
 */
const card = (state: RootState) => state.creditBuilderCard;

// As they are held

export const selectCreditBuilderCardAccountId = (state: RootState) => card(state).accountId;
export const selectCreditBuilderCardBalance = (state: RootState) => card(state).balance;
export const selectCreditBuilderCardExternalId = (state: RootState) => card(state).externalId;
export const selectCreditBuilderCardCardState = (state: RootState) => card(state).cardState;
export const selectCreditBuilderCardShippingDetails = (state: RootState) => card(state).cardShippingDetails;
export const selectCreditBuilderCardEstimatedArrivalDate = (state: RootState) =>
  card(state).estimatedArrivalDate;
export const selectCreditBuilderCardIsPhysicalCard = (state: RootState) => card(state).isPhysical;
export const selectCreditBuilderCardHasPinSet = (state: RootState) => card(state).hasPinSet;
export const selectCreditBuilderCardTopupCard = (state: RootState) => card(state).topupCard;
export const selectCreditBuilderCardTopupBank = (state: RootState) => card(state).topupBank;
export const selectAllSubscriptionCards = (state: RootState) => card(state).allSubscriptionCards;
/**
 * In cents, while the balance above is in dollars, so convert before comparing the two.
 */
export const selectCreditBuilderCardTopupMaximumInCents = (state: RootState) =>
  card(state).topupLimits?.maximumInCents;
/**
 * The outcome of the backend's limit check. It is separate from the topUp permission, which goes
 * by the card's state: an active card has that permission even when this is false.
 */
export const selectCreditBuilderCardCanTopup = (state: RootState) => card(state).topupLimits?.canTopup;
/** Those of the sign-up. */
export const selectCreditBuilderCardTopupLimits = (state: RootState) => card(state).onboardingTopupLimits;
export const selectCreditBuilderCardTopupSchedule = (state: RootState) => card(state).topupSchedule;
export const selectRecurringPaymentSchedule = (state: RootState) => card(state).recurringPaymentSchedule;
export const selectCreditBuilderCardCurrentStatement = (state: RootState) => card(state).currentStatement;
export const selectCreditBuilderCardReplacementFees = (state: RootState) => card(state).replacementFees;
export const selectCreditBuilderCardCashback = (state: RootState) => card(state).cashback;
export const selectIsCreditBuilderCardAdvanceModifiersEnabled = (state: RootState) =>
  card(state).salaryAdvanceMultiplier?.enabled;
/**
 * Null when the answer had no list of steps, and undefined while there is no multiplier record at
 * all.
 */
export const selectCreditBuilderCardAdvanceModifiers = (state: RootState) =>
  card(state).salaryAdvanceMultiplier?.multipliers;
/** Whether somebody has been shown already that the card brings a higher advance. */
export const selectSalaryAdvnaceIncentiveAlreadySeen = (state: RootState) =>
  card(state).salaryAdvanceIncentiveAlreadySeen;
export const selectDeviceHasNativeWallet = (state: RootState) => card(state).hasDeviceNativeWallet;
export const selectCreditBuilderCardAddedToNativeWallet = (state: RootState) =>
  card(state).hasCardInNativeWallet;
/** A step of the sign-up is on its way. */
export const selectIsLoading = (state: RootState) => card(state).isLoading;
export const selectAffordability = (state: RootState) => card(state).affordability;
export const selectSubscriptionFailedAttempts = (state: RootState) => card(state).subscriptionFailedAttempts;
export const selectOffboardingChecklistItemsStatus = (state: RootState) => card(state).offboarding.checklist;
export const selectOffboardingPlaidAccountId = (state: RootState) => card(state).offboarding.plaidAccountId;
/**
 * Undefined when no closing has begun, which selectIsCreditBuilderCardCancellationInProcess relies
 * on.
 */
export const selectCreditBuilderCardCancellationState = (state: RootState) => card(state).cancellation?.state;
export const selectHasClosedGrocerySpendChallengeCard = (state: RootState) =>
  card(state).hasClosedGrocerySpendChallenge;
export const selectCreditBuilderTip = (state: RootState) => card(state).creditBuilderTip;
export const selectSeenCreditBuilderTip = (state: RootState) => card(state).seenCreditBuilderTips;
/**
 * Requests and errors are held under the same keys, so one key finds both how a request stands and
 * what went wrong with it.
 */
export const selectCreditBuilderCardRequestState = (state: RootState, key: CreditBuilderCardRequest) =>
  card(state).requests[key];
export const selectCreditBuilderCardRequestErrors = (state: RootState, key: CreditBuilderCardRequest) =>
  card(state).errors[key];

// Who has what

export const selectHasCreditBuilderCard = (state: RootState) => Boolean(card(state).accountId);
/**
 * A card that was closed still rules out a new offer, see selectCanBeOfferedCard.
 */
export const selectHasClosedCreditBuilderCard = (state: RootState) => Boolean(card(state).isClosed);
/** Not so of a card that nobody has asked for yet. */
export const selectIsKnownToHaveNoCard = (state: RootState) =>
  selectHasClosedCreditBuilderCard(state) || Boolean(card(state).isKnownToHaveNone);
/** The subscription that the card comes with. */
export const selectHasBuilderSubscription = (state: RootState) =>
  selectCanUseFeature(state, FeatureAccess.CREDIT_BUILDER_CARD);
/**
 * Nobody who has the card, or has given it up, is offered one. On a new phone a subscriber's card isn't known at once:
 * there is none only once the backend has said so. Of others it is never asked.
 */
export const selectCanBeOfferedCard = (state: RootState) =>
  !selectHasCreditBuilderCard(state) &&
  !selectHasClosedCreditBuilderCard(state) &&
  (!selectHasBuilderSubscription(state) || Boolean(card(state).isKnownToHaveNone));
export const selectCanUseAddToWalletFeature = (state: RootState) =>
  selectCanUseFeature(state, FeatureAccess.NATIVE_CARD_WALLET);
export const selectCanUseGrocerySpendChallengeFeature = (state: RootState) =>
  selectCanUseFeature(state, FeatureAccess.CBC_SPEND_BETTER_CHALLENGE);
/**
 * Gives the whole access record and not a yes or no, because useSalaryAdvanceOnCardTest reads
 * canBeSeen, beingUsed and shouldPromote from it one by one.
 */
export const selectSalaryAdvanceOnCardFeatureAccess = (state: RootState) =>
  selectFeatureAccess(state, FeatureAccess.SALARY_ADVANCE_ON_CBC);

/**
 * For a subscriber selectCanBeOfferedCard waits for the backend's word that there is no card, so
 * this does not flash up while the card is still loading. It shares its dismissal with
 * selectHasNoBuilderCardNoSubscription: waving one away silences the other too. The two can't both
 * be true, as they need opposite answers about the subscription.
 */
export const selectHasBuilderCardSubscriptionWithNoCard = (state: RootState) =>
  selectCanBeOfferedCard(state) &&
  selectHasBuilderSubscription(state) &&
  !selectHasDismissedAlert(state, DismissableAlerts.BUILDER_NO_CARD_UPSELL);
/** Someone in the US who could have the card, has neither it nor its subscription, and has not waved it away. */
export const selectHasNoBuilderCardNoSubscription = (state: RootState) =>
  selectHasFeatureFlag(state, FeatureFlag.US_USER) &&
  selectCanBeOfferedCard(state) &&
  !selectHasBuilderSubscription(state) &&
  !selectHasDismissedAlert(state, DismissableAlerts.BUILDER_NO_CARD_UPSELL);
/** How much more an advance would be for somebody who has the subscription, and not the card yet. */
export const selectBuilderIncentivePostSubscription = (state: RootState) =>
  selectIsInMultivariateTest(
    state,
    MultivariateTests.CBC_SIGNUP_BOOST_INCENTIVE,
    MultivariateTestBucket.B_SIDE,
  ) &&
  selectHasBuilderSubscription(state) &&
  selectCanBeOfferedCard(state)
    ? (selectCbcLoanModifierValue(state) ?? 0)
    : 0;

// The plastic card

export const selectCreditBuilderCardShippingState = (state: RootState) =>
  card(state).shippingState || CreditBuilderCardShippingState.UNINITIATED;
/**
 * Both ends are undefined until the shipping details are held, and either may be missing after
 * that.
 */
export const selectCreditBuilderCardShippingEstimatedArrivalDates = (state: RootState) => ({
  arriveByDateMin: card(state).cardShippingDetails?.arriveByDateMin,
  arriveByDateMax: card(state).cardShippingDetails?.arriveByDateMax,
});
export const selectCreditBuilderCardAddress = (state: RootState) => {
  // The empty object lets this run before any shipping details are held. `state` gets another name
  // since the parameter is already called that.
  const {
    address1,
    address2,
    address3,
    city,
    state: usState,
    zipcode,
  } = card(state).cardShippingDetails ?? {};
  // The order here is the order in the finished text. Each part may be null or undefined, address2
  // and address3 for instance, so a plain join would leave gaps.
  return joinDefinedStringsOrUndefined([address1, address2, address3, city, usState, zipcode]);
};

/** Worked out when the record changes, and not as time passes. */
const selectArrival = createSelector(
  [selectCreditBuilderCardShippingState, selectCreditBuilderCardEstimatedArrivalDate],
  (shippingState, date) => {
    // A reissued card, one not yet sent and one without a date all end here, with no arrival to
    // tell of.
    if (shippingState !== CreditBuilderCardShippingState.SHIPPED || !date) return undefined;
    // A date without a time is read as midnight UTC, so '2020-01-01' gives 'expected by now' and
    // '2999-01-01' 'on its way'. A text that is no date parses to NaN, which is never smaller, and
    // so counts as on its way.
    return Date.parse(date) < Date.now() ? 'expected by now' : 'on its way';
  },
);
/**
 * Goes by the expected date alone; the card's own state is not looked at. With the next selector
 * it splits one result, so the two are never true together.
 */
export const selectCreditBuilderCardisReadyForActivation = (state: RootState) =>
  selectArrival(state) === 'expected by now';
export const selectCreditBuilderCardOnItsWay = (state: RootState) => selectArrival(state) === 'on its way';
/**
 * The two flags treat a missing value differently: an unknown isPhysical means no, but an unknown
 * hasPinSet counts as no PIN. Nothing is asked about a PIN until the card is known to be plastic.
 */
export const selectCreditBuilderCardReadyForPin = (state: RootState) =>
  card(state).isPhysical === true && !card(state).hasPinSet;
/**
 * Either kind of arrival is enough, hence the comparison with undefined and not with one of the
 * texts.
 */
export const selectCreditBuilderCardHasPriorityNotice = (state: RootState) =>
  selectArrival(state) !== undefined || selectCreditBuilderCardReadyForPin(state);
/**
 * An unknown isPhysical counts as not physical, and a missing shipping state as uninitiated. This
 * is therefore true for an empty slice too and does not show by itself that there is a card.
 */
export const selectCreditBuilderCardNotOrderedPhysicalCard = (state: RootState) =>
  card(state).isPhysical !== true &&
  selectCreditBuilderCardShippingState(state) === CreditBuilderCardShippingState.UNINITIATED;

// What can be done with it

export const selectIsCreditBuilderCardCancellationInProcess = (state: RootState) => {
  const cancellation = selectCreditBuilderCardCancellationState(state);
  // COMPLETED is no longer in process. From then on selectCardPermissions goes by the card's state
  // again.
  return cancellation !== undefined && cancellation !== CreditBuilderCardCancellationState.COMPLETED;
};

const { ACTIVE, INACTIVE, NEGATIVE_BALANCE_BLOCKED } = CardState;
/**
 * The Record type makes the compiler ask for a list for each permission. Read by state, INACTIVE
 * allows unfreezing, replacing and topping up, and NEGATIVE_BALANCE_BLOCKED only topping up.
 * PRE_ACTIVE, DAMAGED, STOLEN and LOST are in no list and so allow nothing.
 */
const permitting: Record<CardPermission, readonly CardState[]> = {
  [CardPermission.FREEZE]: [ACTIVE],
  [CardPermission.UNFREEZE]: [INACTIVE],
  [CardPermission.REPLACE]: [INACTIVE],
  [CardPermission.TOP_UP]: [ACTIVE, INACTIVE, NEGATIVE_BALANCE_BLOCKED],
  [CardPermission.VIEW_DETAILS]: [ACTIVE],
};
/** Nothing, as soon as it is being closed. */
export const selectCardPermissions = createSelector(
  [selectCreditBuilderCardCardState, selectIsCreditBuilderCardCancellationInProcess],
  (cardState, isClosing) =>
    Object.fromEntries(
      Object.entries(permitting).map(([permission, states]) => [
        permission,
        cardState !== undefined && !isClosing && states.includes(cardState),
      ]),
    ) as Record<CardPermission, boolean>,
);

export const selectCreditBuilderCardHasAutomaticStatementPayments = (state: RootState) =>
  Boolean(card(state).hasAutomaticStatementPayments);
/**
 * Falls back to 0 when the record, the total or its sum is missing, so it can be used in sums and
 * comparisons without a check.
 */
export const selectCreditBuilderCardAdvanceIncentiveTotalTopup = (state: RootState) =>
  card(state).salaryAdvanceMultiplier?.totalTopUps?.sum ?? 0;

// What is under way. A page opened anew finds its button busy.

export const selectIsToppingUp = (state: RootState) => selectIsPaying(state, 'cardTopup');
export const selectIsPayingStatement = (state: RootState) => selectIsPaying(state, 'cardStatement');
export const selectIsReplacingCard = (state: RootState) => selectIsPaying(state, 'cardReplacement');
/**
 * Busy while the request runs or while a payment is noted under 'cardSubscription', so either one
 * is enough to block a second tap. isProcessing is declared further down; that works because it is
 * called when the selector runs and not when the module loads.
 */
export const selectIsSubscribing = (state: RootState) =>
  isProcessing('subscribe')(state) || selectIsPaying(state, 'cardSubscription');
export const selectIsCreatingAccount = (state: RootState) =>
  isProcessing('create_account')(state) || selectIsPaying(state, 'cardAccount');

/**
 * Makes a selector for one request. A request that was never started has no PROCESSING state and
 * gives false.
 */
const isProcessing = (key: CreditBuilderCardRequest) => (state: RootState) =>
  selectCreditBuilderCardRequestState(state, key) === RequestState.PROCESSING;
/**
 * Unlike the two above, these call isProcessing while the module loads, so they have to stay below
 * its declaration; moved above it they would throw a ReferenceError.
 */
export const selectIsLoadingStatement = isProcessing('statement');
export const selectIsChangingAutopayment = isProcessing('autopayment_setting');
export const selectIsChangingRecurringPayment = isProcessing('recurring_payment');
export const selectIsLoadingDeviceHasNativeWallet = isProcessing('i2c_get_has_native_wallet');
export const selectIsLoadingGetNativeWalletStatus = isProcessing('i2c_get_wallet_status');
export const selectIsLoadingPushCardToWallet = isProcessing('i2c_push_card_to_wallet');
/**
 * Adding to the wallet takes three requests: whether the device has a wallet, how the card stands
 * in it, and the push itself. The button is busy during any of them.
 */
export const selectIsAddCardToWalletLoading = (state: RootState) =>
  selectIsLoadingDeviceHasNativeWallet(state) ||
  selectIsLoadingGetNativeWalletStatus(state) ||
  selectIsLoadingPushCardToWallet(state);

// The card's own page of the Spend tab

/** Whether the tab shows the card, and not one of the user's bank accounts. */
export const selectIsViewingCreditBuilderCard = (state: RootState) => {
  const accountId = selectCreditBuilderCardAccountId(state);
  // Without the first check two missing ids would be equal, undefined === undefined, and the tab
  // would seem to show a card that nobody has.
  return Boolean(accountId) && accountId === selectSelectedAccountId(state);
};
export const selectGrocerySpendChallengeBadge = createDeepEqualSelector(
  [selectCbcSpendBetterBadges],
  badges => badges.find(({ badgeId }) => badgeId === 'groceries_spend'),
);
/**
 * filter builds a new list on each run, so the result is kept by a memoised selector instead of a
 * plain function.
 */
export const selectAchievedSpendBetterBadges = createDeepEqualSelector([selectCbcSpendBetterBadges], badges =>
  badges.filter(filterByAchieved),
);
/**
 * Needs the badge to be present, achieved or not, and the tab to show the card itself. Closing the
 * challenge hides it even though the badge remains.
 */
export const selectCanSeeGrocerySpendChallenge = (state: RootState) =>
  selectCanUseGrocerySpendChallengeFeature(state) &&
  !selectHasClosedGrocerySpendChallengeCard(state) &&
  selectGrocerySpendChallengeBadge(state) !== undefined &&
  selectIsViewingCreditBuilderCard(state);
/**
 * Does not ask whether the challenge was closed, so badges already achieved stay visible. At least
 * one is needed, since an empty wall is not shown.
 */
export const selectCanSeeWallOfFame = (state: RootState) =>
  selectCanUseGrocerySpendChallengeFeature(state) &&
  selectAchievedSpendBetterBadges(state).length > 0 &&
  selectIsViewingCreditBuilderCard(state);
/**
 * Seen tips are remembered by type, so a new tip of a type already seen counts as seen.
 */
export const selectHasSeenCreditBuilderTip = (state: RootState) =>
  selectSeenCreditBuilderTip(state).includes(selectCreditBuilderTip(state)?.type ?? '');
