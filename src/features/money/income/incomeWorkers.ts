/*
 * Answers the income actions: calls the API, reports success or failure to the store, and moves
 * the user to the page that fits. A worker that navigates notes the page in front before it waits,
 * because the user may have moved by the time the answer comes. Set-up runs from the candidates,
 * through similar payments and a combined candidate, to the created income. Creating, updating and
 * deleting end by asking for the stored incomes again. Plain fetches need no worker of their own
 * and are built from settle and untilFetched.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { insisting, settle } from '@/api/settle';
import { selectConnectedBanks } from '@/features/money/accounts/accountSelectors';
import {
  getBudgets,
  resetBudget,
  setLastCompletedChecklistItem,
} from '@/features/money/budget/budgetActions';
import { budgetApi } from '@/features/money/budget/budgetApi';
import { budgetCopy } from '@/features/money/budget/budgetCopy';
import { ChecklistSteps } from '@/features/money/budget/budgetEnums';
import { upsellDrawerRoutes } from '@/features/money/budget/budgetHelpers';
import { forgetAccounts } from '@/features/money/transactions/state/actions';
import { getEnvironmentVariables } from '@/features/shell/environment/environmentWorker';
import {
  findOpenRoute,
  moveOnFrom,
  navigateFrom,
  navigatorNavigate,
  navigatorPop,
  navigatorPopToTop,
  navigatorRemove,
  navigatorRemoveWhere,
  pageInFront,
} from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { sayThatItFailed, sayThatNothingCame } from '@/notices/toasts';
import { selectFetch, untilFetched } from '@/state/fetches';
import { briefly, on, select } from '@/state/workers';
import { billingCycleWorker } from './billingCycleWorkers';
import {
  createIncome,
  deleteExistingIncome,
  deleteIncome,
  getCandidate,
  getIncome,
  getIncomes,
  getLast30DaysIncomeByAccount,
  getRecurringIncomeCandidate,
  getSimilarCreditTransactions,
  openIncome,
  openRecentIncomes,
  updateIncome,
} from './incomeActions';
import { incomeApi } from './incomeApi';
import { incomeCopy } from './incomeCopy';
import { IncomeCreationSource, IncomeStage } from './incomeEnums';
import { selectHasIncomes, selectHasScheduledIncomeMain } from './incomeSelectors';

/**
 * Used twice: to tell whether the intro is where the button was pressed, and as part of the pages
 * cleared after creation.
 */
const introPages: RouteName[] = [Routes.IncomeIntroScreen, Routes.IncomeIntroScreenNew];
/** Nobody goes back to them once the income is there: it would be made a second time. */
const creationPages: RouteName[] = [
  ...introPages,
  Routes.RecentIncomeScreen,
  Routes.ConfirmPastIncomeScreen,
  Routes.IncomeConfirmPaycheckScreen,
];
/** They show an income that exists. */
const editingPages: RouteName[] = [
  Routes.IncomeConfirmExistingScreen,
  Routes.IncomeUpdateScreen,
  Routes.DeleteIncomeDrawer,
];

const TRY_AGAIN = budgetCopy.DECLINE_INCOME_API_FAILURE;

/**
 * Compares the key as well as the name. A page of the right name that lies deeper in the stack
 * must not count as being in front.
 */
const isInFront = (pages: RouteName[]) => {
  const page = pageInFront();
  return Boolean(findOpenRoute(({ key, name }) => key === page && pages.includes(name)));
};

/** Begins where the user stands, by what is stored. */
function* onOpenIncome() {
  const hasMainIncome = yield* select(selectHasScheduledIncomeMain);
  const hasCandidates = yield* select(selectHasIncomes);
  const banks = yield* select(selectConnectedBanks);
  logEventDeprecated(AnalyticEvents.INCOME_ADD_DETAILS_PRESSED, {
    has_main_income: hasMainIncome,
    has_income_candidates: hasCandidates,
  });
  // The order of the checks matters. A main income wins over candidates, and candidates win over
  // having no bank, so a user with stored candidates but no connected bank still gets the list.
  if (hasMainIncome) return navigatorNavigate(Routes.IncomeConfirmExistingScreen, sideways);
  if (hasCandidates) return navigatorNavigate(Routes.RecentIncomeScreen, sideways);
  if (banks.length === 0) return navigatorNavigate(Routes.IncomeNotFoundScreen, sideways);

  // The intro looks for pay as it opens. Pressed there, the button finds either none or a search that has failed.
  if (!isInFront(introPages)) return navigatorNavigate(Routes.IncomeIntroScreenNew, sideways);
  // Candidates are known to be empty here. A finished search therefore means there are none, while
  // any other state starts the search again and leaves the user on the intro.
  const search = yield* select(selectFetch, [getIncomes.request()]);
  if (search !== 'fetched') return yield* put(getIncomes.request());
  return navigatorNavigate(Routes.IncomeNotFoundScreen, sideways);
}

function* onOpenRecentIncomes() {
  // A drawer that asks goes first, and notes itself that it has gone. A second press finds it closed.
  if (isInFront(upsellDrawerRoutes)) navigatorPop();
  // Read after the drawer is popped, so that the key belongs to the page beneath it, and before
  // the call, so that it is still the page where the press happened.
  const page = pageInFront();
  const { data: incomes } = yield* call(incomeApi.getIncomes);
  // An empty list is an answer and goes on to the next page. Only missing data takes the failure
  // path.
  if (!incomes) {
    yield* put(getIncomes.failure());
    yield* sayThatNothingCame(TRY_AGAIN);
    return;
  }
  yield* put(getIncomes.success(incomes));
  navigateFrom(page, Routes.RecentIncomeScreen, sideways);
}

function* onGetSimilarTransactions({
  payload: selectedId,
}: ReturnType<typeof getSimilarCreditTransactions.request>) {
  const page = pageInFront();
  const { data: incomes } = yield* call(incomeApi.getSimilarCreditTransactions, selectedId);
  if (!incomes) {
    yield* put(getSimilarCreditTransactions.failure());
    yield* sayThatNothingCame(TRY_AGAIN);
    return;
  }
  // The picked id travels with the list, both in the action and in the route, because the next
  // page needs it to set the latest paycheck apart from the others.
  yield* put(getSimilarCreditTransactions.success({ data: incomes, selectedId }));
  navigateFrom(page, Routes.ConfirmPastIncomeScreen, { incomes, selectedId, ...sideways });
}

function* onGetCandidate({ payload }: ReturnType<typeof getCandidate.request>) {
  const page = pageInFront();
  // The API gets only the ids. They are also passed on to the confirming page, which sends them
  // back with the request to create the income.
  const transactionIds = payload.map(({ id }) => id);
  const { data: incomeCandidate } = yield* call(incomeApi.getCandidate, transactionIds);
  if (!incomeCandidate) {
    yield* put(getCandidate.failure());
    yield* sayThatItFailed(TRY_AGAIN);
    return;
  }
  yield* put(getCandidate.success({ incomeCandidate, transactionIds }));
  navigateFrom(page, Routes.IncomeConfirmPaycheckScreen, { incomeCandidate, transactionIds, ...sideways });
}

/**
 * Creates the income and then follows one of two paths by source: the budget upsell, which ticks
 * off a checklist step, or the ordinary set-up, which refreshes the budgets and clears its own
 * pages. A failure ends both early on the unsuccessful page.
 */
function* onCreateIncome({ payload }: ReturnType<typeof createIncome.request>) {
  const { source, isTestSide } = payload;
  const page = pageInFront();
  const { success } = yield* call(insisting(incomeApi.createIncome), payload);
  if (!success) {
    yield* put(createIncome.failure());
    navigateFrom(page, Routes.IncomeUnsuccessfulScreen, sideways);
    return;
  }
  if (source === IncomeCreationSource.BUDGET_UPSELL_FLOW) {
    yield* put(createIncome.success({ source, isTestSide }));
    yield* put(setLastCompletedChecklistItem(ChecklistSteps.INCOME));
    // The budgets are not fetched on this path. IncomeDoneScreen asks for them when the user
    // leaves it.
    if (isTestSide) navigateFrom(page, Routes.IncomeDoneScreen, sideways);
    else {
      const header = incomeCopy[IncomeStage.INCOME_SUCCESS].HEADER;
      navigateFrom(page, Routes.UpsellSuccessfulScreen, { header, ...sideways });
    }
  } else {
    // The form's button stays busy meanwhile: a second press would create the income again.
    const { data: budgetsPayload } = yield* call(budgetApi.getBudgets);
    // The income exists by now, so missing budgets do not turn this into a failure; they are
    // merely requested again.
    yield* put(budgetsPayload ? getBudgets.success({ budgetsPayload }) : getBudgets.request());
    yield* put(createIncome.success({ source, isTestSide }));
    // The user may have moved between set-up pages during the calls. If they began on the paycheck
    // page and went back to the list, last is the list. If they left the set-up altogether, last
    // stays the page where they began.
    const last = isInFront(creationPages) ? pageInFront() : page;
    moveOnFrom(last, Routes.IncomeSuccessfulScreen, sideways);
    // Clears the remaining set-up pages, wherever they lie in the stack. The page in last is
    // spared because moveOnFrom has already been given it.
    navigatorRemoveWhere(({ key, name }) => key !== last && creationPages.includes(name));
  }
  // The reducer has no case that adds a created income, so the list must be read again for it to
  // appear.
  yield* put(getIncome.request());
}

function* onUpdateIncome({ payload: { income, origin } }: ReturnType<typeof updateIncome.request>) {
  const page = pageInFront();
  const { success } = yield* call(insisting(incomeApi.updateIncome), income);
  if (!success) {
    yield* put(updateIncome.failure());
    yield* sayThatItFailed(TRY_AGAIN);
    return;
  }
  yield* put(updateIncome.success());
  yield* put(getIncome.request());
  yield* put(getBudgets.request());
  // An edit begun in the budget settings drawer just closes its page. Others go on to the success
  // page.
  if (origin !== Routes.BudgetSettingsDrawer) navigateFrom(page, Routes.IncomeSuccessfulScreen, sideways);
  else navigatorRemove(page);
}

/** Deletes an income, and with it the budget that followed it. Tells whether it is gone. */
function* deletion(id: string, { success, failure }: typeof deleteIncome | typeof deleteExistingIncome) {
  const answer = yield* call(insisting(incomeApi.deleteIncome), id);
  if (!answer.success) {
    yield* put(failure());
    yield* sayThatItFailed(TRY_AGAIN);
    return false;
  }
  yield* briefly(getEnvironmentVariables)();
  // The reducer drops the income at once by its id. The getIncome request below then replaces the
  // list with what the backend holds.
  yield* put(success({ id }));
  yield* put(resetBudget());
  yield* put(getIncome.request());
  yield* put(getBudgets.request());
  return true;
}

/**
 * Goes by name alone, so it removes these pages at any depth. Callers navigate first and close
 * afterwards, since the page in front may be one of them.
 */
const closeEditingPages = () => navigatorRemoveWhere(({ name }) => editingPages.includes(name));

function* onDeleteIncome({ payload: { id, redirect } }: ReturnType<typeof deleteIncome.request>) {
  const page = pageInFront();
  if (!(yield* deletion(id, deleteIncome))) return;
  if (redirect) navigateFrom(page, Routes.IncomeIntroScreenNew);
  else if (pageInFront() === page) navigatorPopToTop();
  closeEditingPages();
}

function* onDeleteExistingIncome({ payload: { id } }: ReturnType<typeof deleteExistingIncome.request>) {
  const page = pageInFront();
  if (!(yield* deletion(id, deleteExistingIncome))) return;
  // The candidates are a list apart from the recurring incomes, so deleting an income does not
  // empty them and a new one can be picked straight away.
  const hasCandidates = yield* select(selectHasIncomes);
  navigateFrom(page, hasCandidates ? Routes.RecentIncomeScreen : Routes.IncomeNotFoundScreen, sideways);
  closeEditingPages();
}

/**
 * Ties each action to its worker. The two delete requests have separate workers because their
 * callers need to land on different pages.
 */
export function* rootSaga() {
  yield* on(getIncomes.request, untilFetched(settle(getIncomes, incomeApi.getIncomes)));
  yield* on(openIncome, onOpenIncome);
  yield* on(openRecentIncomes, onOpenRecentIncomes);
  yield* on(getSimilarCreditTransactions.request, onGetSimilarTransactions);
  yield* on(getCandidate.request, onGetCandidate);
  yield* on(createIncome.request, onCreateIncome);
  yield* on(deleteIncome.request, onDeleteIncome);
  yield* on(updateIncome.request, onUpdateIncome);
  yield* on(getIncome.request, untilFetched(settle(getIncome, incomeApi.getIncome)));
  // Forgetting accounts can change which incomes hold, so the stored ones are asked for again.
  yield* on(forgetAccounts, function* () {
    yield* put(getIncome.request());
  });
  yield* on(deleteExistingIncome.request, onDeleteExistingIncome);
  yield* on(
    getRecurringIncomeCandidate.request,
    untilFetched(settle(getRecurringIncomeCandidate, incomeApi.getRecurringIncomeCandidate)),
  );
  yield* on(
    getLast30DaysIncomeByAccount.request,
    untilFetched(settle(getLast30DaysIncomeByAccount, incomeApi.getLast30DaysIncomeByAccount)),
  );
  yield* billingCycleWorker();
}
