/*
 * Does the asynchronous work behind the budget: a worker takes an action, calls the API or writes
 * a flow log, and puts the success or failure that the reducer waits for. `rootSaga` ties actions
 * to workers. Some workers set off others through actions: a changed transaction or a saved limit
 * asks for the budgets again, and their arrival sets the badge of the tab. Workers that move the
 * user note the page in front before their first call, since the user may have gone elsewhere by
 * the time the answer comes.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents, FlowLogName } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { createFlowLogRequest } from '@/analytics/flowLogs';
import { settle } from '@/api/settle';
import { openBills } from '@/features/money/bills/billsSlice';
import { openIncome } from '@/features/money/income/incomeActions';
import { BudgetCycleType, IncomeFlow } from '@/features/money/income/incomeEnums';
import {
  classifyCategory,
  markTransactionAsDuplicate,
  setTransactionCategory,
} from '@/features/money/transactions/state/actions';
import { getEnvironmentVariables } from '@/features/shell/environment/environmentWorker';
import { navigateFrom, navigatorPopToTop, pageInFront } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { sayThatItFailed, sayThatNothingCame } from '@/notices/toasts';
import { untilFetched } from '@/state/fetches';
import type { AnyAction } from '@/state/reducer';
import { setTabBadge } from '@/state/shared/actions';
import { briefly, on, onEach, select } from '@/state/workers';
import { getCurrentDate } from '@/utils/clock';
import { getTimestamp } from '@/utils/dates';
import {
  closedUpsellDrawerFlowLog,
  declineIncomeSetup,
  deleteBudget,
  dismissedUpsellCardFlowLog,
  getBudgets,
  getBudgetsAndNavigate,
  getLimitSetup,
  getLimitSetupDetails,
  handleSetIncomeCheckbox,
  type LimitSubmission,
  logThenRequestUpsellDrawerStatus,
  openNextChecklistFlow,
  requestUpsellDrawerStatus,
  sendWeekendSpendingCategoryTargets,
  setHasClosedUnmatchedIncome,
  setLastCompletedChecklistItem,
  setUpsellDrawerLastRequestedAt,
  submitCategoryLimits,
} from './budgetActions';
import { budgetApi } from './budgetApi';
import { budgetCopy } from './budgetCopy';
import { ChecklistSteps, LimitCreationSource } from './budgetEnums';
import {
  selectCurrentBudgetWithDefault,
  selectHasClosedUnmatchedIncome,
  selectIsBudgetSetup,
  selectMinDrawerRequestIntervalInMs,
  selectUpsellDrawerLastRequestedAt,
} from './budgetSelectors';

const { ONBOARDING, UPSELL_DRAWER, ROUNDUP } = LimitCreationSource;

/** Tells the backend of a step that was taken. Gives whether it has noted it. */
function* logFlow(name: FlowLogName) {
  // There may be no answer at all. That counts as not noted, just like an answer without success,
  // so callers have one case to handle.
  const answer = yield* briefly(createFlowLogRequest)({ name, finishedAt: getCurrentDate() });
  return Boolean(answer?.success);
}

const sendFailure = (text: string = budgetCopy.DECLINE_INCOME_API_FAILURE) => sayThatItFailed(text);
const logDataError = (type: string) => logEventDeprecated(AnalyticEvents.BUDGET_DATA_ERROR, { type });

/** What nobody waits for is asked for in silence until there is an answer: that it fails is noted once. */
const inBackground = <Action extends { payload?: unknown }>(
  type: string,
  fetch: (request: Action) => Generator<any, unknown, any>,
) =>
  function* (request: Action) {
    // Kept outside the repeated function, so that it outlives the single tries of one request. A
    // new request starts with false again.
    let isNoted = false;
    yield* untilFetched(function* (repeated: Action) {
      const isFetched = Boolean(yield* fetch(repeated));
      if (!isFetched && !isNoted) logDataError(type);
      // Of three failures in a row only the first is logged: it finds false and leaves true for
      // the other two. A fetch that succeeds sets it back to false.
      isNoted = !isFetched;
      return isFetched;
    })(request);
  };

// Budgets

function* onGetBudgets() {
  // The result goes two ways: as an action to the reducer, and as a boolean to `inBackground`,
  // which needs it to tell a failed try from an answer. A failure is put for each failed try.
  const { data: budgetsPayload } = yield* call(budgetApi.getBudgets);
  yield* put(budgetsPayload ? getBudgets.success({ budgetsPayload }) : getBudgets.failure());
  return Boolean(budgetsPayload);
}

/**
 * Unlike the fetch above, this isn't wrapped in `inBackground`: it asks once, and goes on to the
 * tab whether budgets came or not.
 */
function* onGetBudgetsAndNavigate() {
  const page = pageInFront();
  const { data: budgetsPayload } = yield* call(budgetApi.getBudgets);
  const { success, failure } = getBudgetsAndNavigate;
  yield* put(budgetsPayload ? success({ budgetsPayload }) : failure());
  // The page that asks has no other way out, and the tab says itself what it could not get.
  navigateFrom(page, Routes.BudgetBreakdownScreen);
}

function* onSpendingChanged() {
  // Without a budget that is set up, a changed transaction has nothing to refresh.
  if (yield* select(selectIsBudgetSetup)) yield* put(getBudgets.request());
}

/**
 * Left out, the count is passed on as undefined, which is how both callers ask for no badge.
 */
const setBadge = (count?: number) => put(setTabBadge({ [Routes.BudgetBreakdownScreen]: count }));

/** The tab carries a badge while the banner asks about pay that did not come. */
function* onBudgets({ payload: { budgetsPayload } }: ReturnType<typeof getBudgets.success>) {
  // Worked out anew with each answer, so the badge also goes when the banner no longer has an
  // inline chat, even if the user never closed the question.
  const isAsking = budgetsPayload.banner?.inlineChat && !(yield* select(selectHasClosedUnmatchedIncome));
  yield* setBadge(isAsking ? 1 : undefined);
}

function* onDeleteBudget() {
  const page = pageInFront();
  const { success, errors } = yield* call(budgetApi.deleteBudget);
  if (!success) {
    // The user stays on the page; only the success below leads back to the tab.
    yield* put(deleteBudget.failure(errors));
    return;
  }
  // Put before the environment variables are fetched, so `loading` falls without waiting for them.
  // The move to the tab does wait.
  yield* put(deleteBudget.success());
  yield* briefly(getEnvironmentVariables)();
  navigateFrom(page, Routes.BudgetBreakdownScreen);
}

// Limits

function* fetchLimitSetup({ payload }: ReturnType<typeof getLimitSetup.request>) {
  // Serves both kinds of request. The returned data tells `inBackground` whether the try worked,
  // and gives `openLimitSetup` what it hands to the next page.
  const { data } = yield* call(budgetApi.getLimitSetup, payload);
  yield* put(data ? getLimitSetup.success({ data, navigationParams: payload }) : getLimitSetup.failure());
  return data;
}

function* openLimitSetup(request: ReturnType<typeof getLimitSetup.request>) {
  const { source, categoryId } = request.payload;
  const page = pageInFront();
  // Runs inside this worker and not through another action, so the success or failure has already
  // been put when the page opens or the notice appears.
  const budgetLimitSetup = yield* fetchLimitSetup(request);
  if (budgetLimitSetup) {
    navigateFrom(page, Routes.BudgetSetLimitScreen, { budgetLimitSetup, categoryId, source });
    return;
  }
  yield* sayThatNothingCame(budgetCopy.DECLINE_INCOME_API_FAILURE);
  logDataError('getLimit');
}

/** What is asked for in the background, and what somebody waits for, cancel only their own kind. */
const limitSetupFor = (isInBackground: boolean) =>
  ((action: AnyAction) =>
    action.type === getLimitSetup.request.type &&
    (action.payload.source === UPSELL_DRAWER) === isInBackground) as unknown as typeof getLimitSetup.request;

/**
 * Saves the limits, tells the caller through `onSettled`, refreshes what depends on them and then
 * moves on. `onSettled` is optional, and is called once on either path.
 */
function* onSubmitLimits({ payload }: ReturnType<typeof submitCategoryLimits.request>) {
  const page = pageInFront();
  const { success, errors } = yield* call(budgetApi.setCategoryLimitAmounts, payload);
  if (!success) {
    yield* put(submitCategoryLimits.failure(errors));
    payload.onSettled?.(false);
    // There the page that could say so has gone.
    if (payload.source === UPSELL_DRAWER || payload.source === ROUNDUP) yield* sendFailure();
    return;
  }
  // Has to come before the request for the setup details: this action empties `limitSetup`, and
  // the answer to that request fills it again.
  yield* put(submitCategoryLimits.success(payload));
  payload.onSettled?.(true);
  // The result is not looked at: the limit is saved already, so a log that fails doesn't stop what
  // follows.
  if (payload.flow === IncomeFlow.NONE) yield* logFlow(FlowLogName.NO_INCOME_SOURCE);
  yield* put(getBudgets.request());
  yield* put(getLimitSetupDetails.request());
  yield* goOnFromLimit(payload, page);
}

/**
 * The flow is tested before the source. With `IncomeFlow.MULTIPLE` and the source `UPSELL_DRAWER`,
 * the user therefore gets to the all-set page and not to the drawer's success page. The onboarding
 * branch and the last one don't mark the limit step as completed.
 */
function* goOnFromLimit({ flow, source }: LimitSubmission, page?: string) {
  if (flow === IncomeFlow.MULTIPLE || flow === IncomeFlow.NONE) {
    yield* put(setLastCompletedChecklistItem(ChecklistSteps.LIMIT));
    navigateFrom(page, Routes.BudgetAllSetScreen);
  } else if (source === UPSELL_DRAWER) {
    yield* put(setLastCompletedChecklistItem(ChecklistSteps.LIMIT));
    const header = budgetCopy.UPSELL_SUCCESS_HEADER;
    navigateFrom(page, Routes.UpsellSuccessfulScreen, { header, ...sideways });
  } else if (source === ONBOARDING) {
    navigateFrom(page, Routes.BudgetSetLimitSuccessfulScreen, sideways);
  } else if (source === ROUNDUP) {
    // No navigation here: a limit set from this source leaves the user on the page in front.
    yield* put(setLastCompletedChecklistItem(ChecklistSteps.LIMIT));
  } else {
    navigateFrom(page, Routes.BudgetBreakdownScreen, sideways);
  }
}

/**
 * `messageUuid` is taken out of what is sent to the API. It only serves to find the message's
 * entry in the state once the targets are accepted.
 */
function* onSendWeekendTargets({
  payload: { messageUuid, ...targets },
}: ReturnType<typeof sendWeekendSpendingCategoryTargets.request>) {
  const { success } = yield* call(budgetApi.sendWeekendSpendingCategoryTargets, targets);
  const { success: sent, failure } = sendWeekendSpendingCategoryTargets;
  yield* put(success ? sent({ messageUuid }) : failure());
}

// Set-up

function* onOpenNextStep({ payload: step }: ReturnType<typeof openNextChecklistFlow>) {
  if (step === ChecklistSteps.BILLS) yield* put(openBills());
  if (step === ChecklistSteps.INCOME) yield* put(openIncome());
  if (step === ChecklistSteps.LIMIT) {
    const { cycleType } = yield* select(selectCurrentBudgetWithDefault);
    // A budget without a cycle type is treated as a monthly one.
    const frequency = cycleType || BudgetCycleType.MONTHLY;
    // With this source the request is handled by `openLimitSetup`, which opens the page as soon as
    // the data is there.
    yield* put(getLimitSetup.request({ frequency, source: ONBOARDING }));
  }
}

function* onDeclineIncome({ payload: { source } }: ReturnType<typeof declineIncomeSetup.request>) {
  const page = pageInFront();
  // The log is what records that there is no income. If it isn't noted, nothing else may follow,
  // or the budgets would be fetched as if the user had not declined.
  if (!(yield* logFlow(FlowLogName.NO_INCOME_SOURCE))) {
    yield* sendFailure();
    return;
  }
  yield* put(getBudgets.request());
  // The limit request ends in a navigation, so it is made only if the user is still where they
  // declined. The budgets are refreshed in any case.
  if (source === ONBOARDING && pageInFront() === page) {
    yield* put(getLimitSetup.request({ frequency: BudgetCycleType.MONTHLY, source }));
  }
}

function* onSetIncomeCheckbox() {
  const page = pageInFront();
  if (!(yield* logFlow(FlowLogName.NO_INCOME_SOURCE))) {
    yield* sendFailure(budgetCopy.SET_INCOME_COMPLETED_FAILURE);
    return;
  }
  yield* put(getBudgets.request());
  // The pop acts on whatever is in front, so it must not run once the user has moved on by
  // themselves.
  if (pageInFront() === page) navigatorPopToTop();
}

// Drawers

/** The backend says how often it may be asked which drawer is due. */
function* onLookAtBudget() {
  // This and the time below are read before the log is written; budgets that arrive meanwhile
  // count only at the next look.
  const interval = yield* select(selectMinDrawerRequestIntervalInMs);
  const lastRequestedAt = yield* select(selectUpsellDrawerLastRequestedAt);
  // The log stands first in the condition, so the visit is noted even when no interval is known.
  // An interval of 0 ends here as well as a missing one.
  if (!(yield* logFlow(FlowLogName.NAVIGATED_TO_BUDGET_BREAKDOWN)) || !interval) return;
  const now = getCurrentDate();
  // The limit itself is still too early: with an interval of 60000 and a last request at 10:00:00,
  // a look at 10:01:00 stops here and one at 10:01:01 asks. Without an earlier request it asks at
  // once.
  if (lastRequestedAt && now.getTime() - getTimestamp(lastRequestedAt) <= interval) return;
  yield* put(requestUpsellDrawerStatus.request());
  // The time of asking is kept, not that of the answer, so a request that fails uses up the
  // interval too.
  yield* put(setUpsellDrawerLastRequestedAt(now));
}

function* onRequestDrawer() {
  const { success, data: drawer } = yield* call(budgetApi.getUpsellDrawer);
  // Success is tested and not the drawer, so an answer that no drawer is due also reaches the
  // state and takes the place of an old one. After a failure the old drawer stays.
  if (success) yield* put(requestUpsellDrawerStatus.success(drawer));
}

/**
 * Makes the worker for actions that consist of nothing but their log. Either outcome is put,
 * because `loading` was raised by the request and has to fall again.
 */
const logging = (
  { success, failure }: typeof closedUpsellDrawerFlowLog | typeof dismissedUpsellCardFlowLog,
  name: FlowLogName,
) =>
  function* () {
    yield* put((yield* logFlow(name)) ? success() : failure());
  };

export function* rootSaga() {
  yield* on(getBudgets.request, inBackground('getBudget', onGetBudgets));
  yield* on(getBudgets.success, onBudgets);
  yield* on(getBudgetsAndNavigate.request, onGetBudgetsAndNavigate);
  yield* on(setTransactionCategory.success, onSpendingChanged);
  yield* on(markTransactionAsDuplicate.success, onSpendingChanged);
  yield* on(classifyCategory.success, onSpendingChanged);
  yield* on(deleteBudget.request, onDeleteBudget);

  // This and the next line listen to the same action type and share it out by source, so a request
  // reaches exactly one of them.
  yield* on(limitSetupFor(true), inBackground('getLimit', fetchLimitSetup));
  yield* on(limitSetupFor(false), openLimitSetup);
  yield* on(
    getLimitSetupDetails.request,
    untilFetched(settle(getLimitSetupDetails, budgetApi.getLimitSetupDetails)),
  );
  yield* on(submitCategoryLimits.request, onSubmitLimits);
  // Messages have separate entries in the state, and their targets may be sent independently of
  // each other; hence `onEach` and not `on`.
  yield* onEach(sendWeekendSpendingCategoryTargets.request, onSendWeekendTargets);

  yield* on(openNextChecklistFlow, onOpenNextStep);
  yield* on(declineIncomeSetup.request, onDeclineIncome);
  yield* on(handleSetIncomeCheckbox.request, onSetIncomeCheckbox);

  yield* on(logThenRequestUpsellDrawerStatus, onLookAtBudget);
  yield* on(requestUpsellDrawerStatus.request, onRequestDrawer);
  yield* on(
    closedUpsellDrawerFlowLog.request,
    logging(closedUpsellDrawerFlowLog, FlowLogName.BUDGET_UPSELL_DRAWER_CLOSED),
  );
  yield* on(
    dismissedUpsellCardFlowLog.request,
    logging(dismissedUpsellCardFlowLog, FlowLogName.BUDGET_CREDIT_BUILDER_CARD_UPSELL_DISMISSED),
  );
  // Takes the badge away at once, without waiting for the next budgets. After that `onBudgets`
  // keeps it off, as it checks the same flag.
  yield* on(setHasClosedUnmatchedIncome, () => setBadge());
}
