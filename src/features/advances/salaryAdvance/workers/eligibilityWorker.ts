/*
 * Runs the eligibility checks for advances as sagas and moves the waiting page on to whatever the
 * answer calls for. There are four ways in: a plain check, one that first waits for the banks to
 * be read, and two that also weigh the registration flow for a higher advance. All of them ask the
 * same endpoint and put a good answer into the store through the same success action. Selectors
 * that follow read that stored state, so the place of each select before or after the put matters.
 */
import { call, delay, fork, put, race, take } from 'typed-redux-saga';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  selectAllConnectedBanksActive,
  selectConnectedBanks,
} from '@/features/money/accounts/accountSelectors';
import { getAccounts } from '@/features/money/accounts/accountsSlice';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { getRegistrationFlow, selectRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { getStage } from '@/features/profile/stages/registrationFlowStageHelpers';
import { findOpenRoute, leadOnFrom } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { AnyAction } from '@/state/reducer';
import { guarded, onEach, select } from '@/state/workers';
import { CheckingEligibilityScreenEntryEvents } from '../eligibilityEntryEventEnums';
import type { EligibilityData } from '../eligibilityRecords';
import * as actions from '../salaryAdvanceActions';
import { salaryAdvanceApi } from '../salaryAdvanceApi';
import { isAHandledIneligibleReason, isMoreThanBefore } from '../salaryAdvanceHelpers';
import {
  selectEligible,
  selectHighestEligibleAmount,
  selectIneligibleReason,
  selectIsSalaryAdvanceDirectDepositEnabled,
  selectJourneyEntryPoint,
  selectQuickCoverSettings,
  selectSelectedAmount,
} from '../salaryAdvanceSelectors';

const { checkSalaryAdvanceEligibility, getSalaryAdvanceData, getPayoutOptions } = actions;

/** What anybody is made to wait, in milliseconds. */
const LONGEST_IMPORT = 60_000;
/**
 * Limits only the wait for the registration flow; the eligibility request has no such limit here.
 */
const LONGEST_FLOW = 20_000;

type LeadOn = ReturnType<typeof leadOnFrom>;

/** The page that shows that a check is under way, if one does. */
const findCheckingScreen = () => findOpenRoute(({ name }) => name === Routes.CheckingEligibilityScreen)?.key;

/**
 * The extra fields are spread last and may override the defaults: a background check sets
 * triggeredFromEligibilityCheckScreen to false that way.
 */
function* logResult(result: EligibilityData, extra: object) {
  const quickCoverSettings = yield* select(selectQuickCoverSettings);
  logEventDeprecated(AnalyticEvents.ELIGIBILITY_RESPONSE_RECEIVED, {
    triggeredFromEligibilityCheckScreen: true,
    odcEligibilityLogId: result.odcEligibilityLogId,
    quickCoverSettings,
    ...extra,
  });
}
/**
 * Sent in addition to the full event above, under the same name, so an ineligible answer is logged
 * twice with different fields.
 */
const logIneligible = () =>
  logEventDeprecated(AnalyticEvents.ELIGIBILITY_RESPONSE_RECEIVED, { eligible: false });

/** Nobody is left on the page that waits: it gives way to one that says that something went wrong. */
function* fail(leadOn?: LeadOn, error?: unknown) {
  // The failure reaches the store in any case; the page changes only if a way on was handed in.
  yield* put(checkSalaryAdvanceEligibility.failure(error));
  leadOn?.(Routes.DefaultFailureScreen);
}

function* onCheck({ payload = {} }: ReturnType<typeof checkSalaryAdvanceEligibility.request>) {
  const isInBackground = Boolean(payload.doEligibilityCheckInBackground);
  // These three are read before the request, so they describe the moment the check began, even if
  // the user or the answer changes the store meanwhile. For pastEligibility that is the whole
  // point.
  const pastEligibility = yield* select(selectEligible);
  const selectedAmount = yield* select(selectSelectedAmount);
  const entryPoint = yield* select(selectJourneyEntryPoint);
  // A background check must not move a page that waits for another check, so it doesn't even look
  // for one.
  const checkingScreen = isInBackground ? undefined : findCheckingScreen();
  const leadOn = leadOnFrom(checkingScreen);

  const answer = yield* call(salaryAdvanceApi.checkEligibility);
  if (payload.getDetails) yield* put(getSalaryAdvanceData.request());
  if (answer?.success) yield* put(checkSalaryAdvanceEligibility.success(answer.data));
  const result = answer?.data;
  if (!result) {
    // Without a waiting page, only the failure is stored and nobody is sent to an error page they
    // didn't ask for.
    yield* call(fail, checkingScreen ? leadOn : undefined, answer?.errors);
    return;
  }
  yield* call(logResult, result, {
    eligibility: result.eligible,
    eligibilityData: result,
    pastEligibility,
    triggeredFromEligibilityCheckScreen: !isInBackground,
  });
  // Forked, so that the success or failure page doesn't wait for the flow, which can take up to 20
  // seconds.
  if (payload.getHigherEligibilityRegistrationFlow) yield* fork(guarded(getHigherEligibilityFlow));

  if (!result.eligible) {
    logIneligible();
    if (payload.onFailureGoToErrorScreen) leadOn(Routes.EligibilityFailureScreen);
  } else if (!isInBackground) {
    yield* put(getPayoutOptions.request());
    // Both are needed to skip the choice of an amount. With an amount but no entry point, the user
    // still goes to the amount page, unless the request names a route, which comes before either.
    const isChosen = selectedAmount && entryPoint;
    leadOn(Routes.EligibilitySuccessScreen, {
      onSuccessGoToRoute:
        payload.onSuccessGoToRoute ??
        (isChosen ? Routes.SalaryAdvancePaymentOptionsScreen : Routes.SalaryAdvanceAmountScreen),
    });
  }
}

/** Looks at the accounts at least once, and then until no bank is being read any more. */
function* untilBanksAreRead() {
  for (;;) {
    // The pause comes first in each round, failed ones included, so the accounts are asked for at
    // most about once a second.
    yield* delay(1000);
    yield* put(getAccounts.request());
    const { type } = yield* take([getAccounts.success.type, getAccounts.failure.type]);
    // A failed read proves nothing about the banks, so the loop tries again; only the time limit
    // of the caller ends a run of failures.
    if (type === getAccounts.failure.type) continue;
    const banks = yield* select(selectConnectedBanks);
    // With 3 banks of which one is still being read, another round follows; once all are active, 3
    // is returned. No banks at all ends the loop at once with 0.
    if (!banks.length || (yield* select(selectAllConnectedBanksActive))) return banks.length;
  }
}

function* onCheckAfterAccounts({
  payload = {},
}: ReturnType<typeof actions.getAccountsAndCheckEligibility.request>) {
  const leadOn = leadOnFrom(findCheckingScreen());
  // The loser of a race is cancelled, so the polling stops when the minute is up, and banks is
  // then undefined.
  const { banks } = yield* race({ banks: call(untilBanksAreRead), tooLate: delay(LONGEST_IMPORT) });
  // Compared with undefined, not tested for truth: 0 means that the accounts were read and the
  // check still goes ahead, while a timeout skips it and ends in the failure below.
  const answer = banks === undefined ? undefined : yield* call(salaryAdvanceApi.checkEligibility);
  const result = answer?.data;
  if (!result) {
    yield* call(fail, leadOn, answer?.errors);
    return;
  }
  yield* put(getSalaryAdvanceData.request());
  yield* call(logResult, result, { data: result });
  yield* put(checkSalaryAdvanceEligibility.success(result));
  // An eligible answer is not enough here: with 0 banks the user takes the lower path.
  if (result.eligible && banks) {
    yield* put(getPayoutOptions.request());
    leadOn(Routes.EligibilitySuccessScreen, { onSuccessGoToRoute: payload.onSuccessGoToRoute });
    return;
  }
  logIneligible();
  // Read after the success action above, so the reason belongs to this answer and not to an
  // earlier one.
  const isHandled = isAHandledIneligibleReason(yield* select(selectIneligibleReason));
  leadOn(isHandled ? Routes.EligibilityFailureScreen : Routes.DefaultFailureScreen);
}

/**
 * The one flow that this worker asks for; it also serves to tell its answer from those of other
 * flows.
 */
const FLOW = RegistrationFlowId.SALARY_ADVANCE_HIGHER_ELIGIBILITY;
const { INCOME_DETECTED, INCOME_ACCOUNT_ACH_LINKED, INCOME_ACCOUNT_SUBSCRIPTION_CARD_LINKED } =
  RegistrationFlowStageName;

/** What would bring the user a higher advance, and how much of it is done. */
function* getHigherEligibilityFlow() {
  logEventDeprecated(AnalyticEvents.REGISTRATION_FLOW_REQUEST);
  yield* put(getRegistrationFlow.request({ registrationFlowId: FLOW }));
  // A success counts only for this flow, but any failure ends the wait, as its type alone is
  // checked.
  const isAnswer = ({ type, payload }: AnyAction) =>
    type === getRegistrationFlow.failure.type ||
    (type === getRegistrationFlow.success.type && payload.registrationFlowId === FLOW);
  const { answer } = yield* race({ answer: take(isAnswer), tooLate: delay(LONGEST_FLOW) });
  // Covers a timeout as well: the answer is then undefined.
  if (answer?.type !== getRegistrationFlow.success.type) {
    logEventDeprecated(AnalyticEvents.REGISTRATION_FLOW_REQUEST_FAILED);
    return;
  }
  logEventDeprecated(AnalyticEvents.REGISTRATION_FLOW_REQUEST_SUCCESS);
  // The flow is taken from the store, not from the action, and isn't returned. Callers that need
  // it select it themselves once this has finished.
  const flow = yield* select(selectRegistrationFlow, FLOW);
  if (!flow) {
    logEventDeprecated(AnalyticEvents.REGISTRATION_FLOW_RESPONSE_FAILURE);
    return;
  }
  // A flow may lack a stage, so each access is optional: a missing stage logs undefined as
  // completed, and false for the linked cards.
  const cardStage = getStage(flow, INCOME_ACCOUNT_SUBSCRIPTION_CARD_LINKED);
  logEventDeprecated(AnalyticEvents.REGISTRATION_FLOW_RESPONSE_SUCCESS, {
    userHasChecklistItem1Completed: getStage(flow, INCOME_DETECTED)?.completed,
    userHasChecklistItem2Completed: getStage(flow, INCOME_ACCOUNT_ACH_LINKED)?.completed,
    userHasChecklistItem3Completed: cardStage?.completed,
    hasSynapseCardLinkedToIncomeAccount: Boolean(cardStage?.inputs?.salaryAdvanceCard?.incomeAccountId),
    hasStripeCardLinkedToIncomeAccount: Boolean(cardStage?.inputs?.subscriptionCard?.incomeAccountId),
    registrationFlowData: flow,
  });
}

/** Within the journey: what is still to do for a higher advance comes first. */
function* onCheckWithinJourney() {
  const leadOn = leadOnFrom(findCheckingScreen());
  // Entry point, amount and repayment way are fixed before the request, so the route below follows
  // the choices with which the user came.
  const entryPoint = yield* select(selectJourneyEntryPoint);
  const selectedAmount = yield* select(selectSelectedAmount);
  const isByDirectDeposit = yield* select(selectIsSalaryAdvanceDirectDepositEnabled);
  const answer = yield* call(salaryAdvanceApi.checkEligibility);
  const result = answer?.data;
  if (!result) {
    yield* call(fail, leadOn, answer?.errors);
    return;
  }
  yield* put(checkSalaryAdvanceEligibility.success(result));
  // Called and not forked, unlike in onCheck: the choice of page below needs the flow, so the user
  // waits for it.
  yield* call(getHigherEligibilityFlow);
  const flow = yield* select(selectRegistrationFlow, FLOW);
  yield* call(logResult, result, { eligibility: result.eligible, eligibilityData: result });
  if (!result.eligible) {
    logIneligible();
    leadOn(Routes.EligibilityFailureScreen);
    return;
  }
  yield* put(getPayoutOptions.request());
  // The order is the rule: a missing flow ends the journey even for an eligible user, and an
  // unfinished one comes before any amount already chosen. With a completed flow, a chosen amount
  // and no direct deposit, a user who didn't press a locked card reaches the payment options.
  if (!flow) leadOn(Routes.EligibilityFailureScreen);
  else if (!flow.completed) leadOn(Routes.EligibilityChecklistScreen);
  else if (entryPoint === CheckingEligibilityScreenEntryEvents.SALARY_ADVANCE_CAROUSEL_LOCKED_CARD_PRESS) {
    leadOn(Routes.LockedAmountPressScreen, { selectedAmount });
  } else if (!selectedAmount) leadOn(Routes.SalaryAdvanceAmountScreen);
  else if (isByDirectDeposit) leadOn(Routes.DirectDepositAdvanceExplainedScreen);
  else leadOn(Routes.SalaryAdvancePaymentOptionsScreen);
}

/** Once the list for a higher advance is done: what has come of it, or what is still missing. */
function* onCheckAtJourneyEnd() {
  const leadOn = leadOnFrom(findCheckingScreen());
  const answer = yield* call(salaryAdvanceApi.checkEligibility);
  const result = answer?.data;
  if (!result) {
    yield* call(fail, leadOn, answer?.errors);
    return;
  }
  // Has to be read before the success action stores the new answer; afterwards both amounts would
  // come from the same answer and no rise could be seen.
  const before = yield* select(selectHighestEligibleAmount);
  yield* call(logResult, result, { eligibility: result.eligible, eligibilityData: result });
  yield* put(checkSalaryAdvanceEligibility.success(result));
  yield* call(getHigherEligibilityFlow);
  const flow = yield* select(selectRegistrationFlow, FLOW);
  if (!result.eligible) logIneligible();
  // An eligible user without a flow lands on the same page but isn't logged as ineligible.
  if (!result.eligible || !flow) {
    leadOn(Routes.EligibilityFailureScreen);
    return;
  }
  const now = yield* select(selectHighestEligibleAmount);
  // If the highest amount was 50 and is now 80, the helper compares 50 with 80. The outcome is
  // stored before any page opens, so the next one can read it.
  yield* put(actions.setCurrentAmountHigherThanPrevious(isMoreThanBefore(before, now)));
  // Income is looked at first, so somebody who lacks both stages hears about the income and not
  // about the card. The ACH stage isn't consulted here.
  if (!getStage(flow, INCOME_DETECTED)?.completed) leadOn(Routes.NoIncomeFoundFailure);
  else if (!getStage(flow, INCOME_ACCOUNT_SUBSCRIPTION_CARD_LINKED)?.completed) {
    leadOn(Routes.LinkDebitCardScreen);
  } else leadOn(Routes.EligibilityChecklistJourneySuccessScreen);
}

/**
 * Ties each kind of request to its own saga. As they may overlap and share one success action, the
 * store keeps the answer that arrives last.
 */
export function* eligibilityWorker() {
  // Every request runs to its end: a background check must not end the one that a page waits for.
  yield* onEach(checkSalaryAdvanceEligibility.request, onCheck);
  yield* onEach(actions.getAccountsAndCheckEligibility.request, onCheckAfterAccounts);
  yield* onEach(actions.getRegistrationFlowAndCheckEligibility.request, onCheckWithinJourney);
  yield* onEach(actions.getRegistrationFlowAndCheckEligibilityAtJourneyEnd.request, onCheckAtJourneyEnd);
}
