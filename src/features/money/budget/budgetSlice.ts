/*
 * Turns the outcomes of budget requests into state. Many of these requests share one `loading`
 * flag, raised by a request and lowered by its success or failure; it is a plain boolean and not a
 * count, so it doesn't tell which request is out. An answer with budgets replaces all fields that
 * come with them in one step, while a limit proposal, the drawer and the weekend messages are kept
 * by cases of their own. Two resets throw the state back to its start.
 */
import { formatISO } from 'date-fns';
import type { SliceModule } from '@/navigation/feature';
import type { AsyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import { getCurrentDate } from '@/utils/clock';
import { readDate } from '@/utils/dates';
import {
  type CategoryValues,
  closedUpsellDrawerFlowLog,
  deleteBudget,
  dismissedUpsellCardFlowLog,
  getBudgets,
  getBudgetsAndNavigate,
  getLimitSetup,
  getLimitSetupDetails,
  requestUpsellDrawerStatus,
  resetBudget,
  resetBudgetMaintainIncome,
  sendWeekendSpendingCategoryTargets,
  setHasClosedUnmatchedIncome,
  setIsGraphVisible,
  setLastCompletedChecklistItem,
  setUpsellDrawer,
  setUpsellDrawerLastRequestedAt,
  submitCategoryLimits,
} from './budgetActions';
import { BudgetStatus, type ChecklistSteps, type UpsellDrawer } from './budgetEnums';
import type { Budget, BudgetBanner, BudgetChecklist, LimitSetup } from './budgetRecords';

type WeekendSpendingMessageState = {
  categoryValues: CategoryValues;
  /** The backend has accepted them: the message asks no more. */
  isDisabled: boolean;
};

type BudgetState = {
  budgets: Budget[];
  status?: BudgetStatus;
  loading: boolean;
  /** When the budgets last came. */
  lastRequestedBudget: string;
  /** It is celebrated until the user closes the note. */
  lastCompletedChecklistItem?: ChecklistSteps | null;
  /**
   * Replaced as a whole with each answer that brings budgets; until then all three steps count as
   * not done.
   */
  checklist?: BudgetChecklist;
  banner?: BudgetBanner | null;
  upsellDrawer?: UpsellDrawer | null;
  upsellDrawerLastRequestedAt?: string;
  /**
   * Comes with the budgets. While it is missing, the worker that looks for a due drawer doesn't
   * ask for one.
   */
  minDrawerRequestIntervalInMs?: number;
  hasClosedUnmatchedIncome: boolean;
  /**
   * Filled by either of the two limit requests and emptied once a limit is saved.
   */
  limitSetup?: LimitSetup;
  /** The coins fall when the tab is first looked at. */
  isGraphVisible: boolean;
  /** By the ids of the chat messages that ask for them. */
  weekendSpendingCategorySetupMessageStates: Record<string, WeekendSpendingMessageState>;
};

/**
 * Merges `budget` into the app's root state type, so that selectors can read it typed. It has no
 * effect at run time.
 */
declare module '@/state/rootState' {
  interface RootState {
    budget: BudgetState;
  }
}

const initialState: BudgetState = {
  budgets: [],
  status: undefined,
  loading: false,
  lastRequestedBudget: '',
  lastCompletedChecklistItem: undefined,
  checklist: { income: false, bills: false, limit: false },
  banner: undefined,
  upsellDrawer: undefined,
  upsellDrawerLastRequestedAt: undefined,
  minDrawerRequestIntervalInMs: undefined,
  hasClosedUnmatchedIncome: false,
  limitSetup: undefined,
  isGraphVisible: false,
  weekendSpendingCategorySetupMessageStates: {},
};

const reducer = createReducer(initialState, on => {
  // `getLimitSetupDetails` and `requestUpsellDrawerStatus` are not in this list, so asking for
  // them doesn't raise `loading`. The weekend targets have their own cases below, because their
  // request also changes a message's entry.
  const isWaitedFor: AsyncAction[] = [
    getBudgets,
    getBudgetsAndNavigate,
    getLimitSetup,
    submitCategoryLimits,
    deleteBudget,
    closedUpsellDrawerFlowLog,
    dismissedUpsellCardFlowLog,
  ];
  for (const { request, failure } of isWaitedFor) {
    on.addCase(request, state => ({ ...state, loading: true }));
    on.addCase(failure, state => ({ ...state, loading: false }));
  }
  // Nothing but the flag changes for these. After a deletion the old `budgets` stay in the state
  // until a fetch or a reset replaces them.
  const isOnlyAccepted: AsyncAction[] = [deleteBudget, closedUpsellDrawerFlowLog, dismissedUpsellCardFlowLog];
  for (const { success } of isOnlyAccepted) {
    on.addCase(success, state => ({ ...state, loading: false }));
  }
  // The proposal was made before the limit that has been saved.
  on.addCase(submitCategoryLimits.success, state => ({ ...state, loading: false, limitSetup: undefined }));
  // Both actions carry the same payload. Fields are overwritten and not merged, so a banner that
  // the answer leaves out is gone from the state too.
  for (const { success } of [getBudgets, getBudgetsAndNavigate]) {
    on.addCase(success, (state, { payload: { budgetsPayload } }) => ({
      ...state,
      budgets: budgetsPayload.budgets,
      status: budgetsPayload.status,
      banner: budgetsPayload.banner,
      checklist: budgetsPayload.checklist,
      minDrawerRequestIntervalInMs: budgetsPayload.minDrawerRequestIntervalInMs,
      loading: false,
      lastRequestedBudget: formatISO(getCurrentDate()),
    }));
  }
  on.addCase(getLimitSetup.success, (state, { payload }) => ({
    ...state,
    limitSetup: payload.data,
    loading: false,
  }));
  // Here the payload is the setup itself, while above it lies under `data`. Both write the same
  // field, so the later answer wins.
  on.addCase(getLimitSetupDetails.success, (state, { payload }) => ({
    ...state,
    limitSetup: payload,
    loading: false,
  }));

  on.set(requestUpsellDrawerStatus.success, 'upsellDrawer');
  on.set(setUpsellDrawer, 'upsellDrawer');
  // Stored as text, to the second: a request at 10:00:00.900 is kept as 10:00:00, and the wait for
  // the next one is counted from there.
  on.addCase(setUpsellDrawerLastRequestedAt, (state, { payload }) => ({
    ...state,
    upsellDrawerLastRequestedAt: formatISO(readDate(payload)),
  }));
  on.set(setLastCompletedChecklistItem, 'lastCompletedChecklistItem');
  // The payload is ignored. Only the resets below make it false again.
  on.addCase(setHasClosedUnmatchedIncome, state => ({ ...state, hasClosedUnmatchedIncome: true }));
  on.set(setIsGraphVisible, 'isGraphVisible');

  // Gives the new map of messages, not the new state. The order of the spreads matters: defaults,
  // then what is known of the message, then the change. A success that passes only `isDisabled:
  // true` thus keeps the values that the request stored, and a message not seen before still gets
  // a complete entry.
  const setMessageState = (
    state: BudgetState,
    messageUuid: string,
    change: Partial<WeekendSpendingMessageState>,
  ) => {
    const all = state.weekendSpendingCategorySetupMessageStates;
    const changed = { categoryValues: {}, isDisabled: false, ...all[messageUuid], ...change };
    return { ...all, [messageUuid]: changed };
  };
  on.addCase(sendWeekendSpendingCategoryTargets.request, (state, { payload }) => ({
    ...state,
    loading: true,
    weekendSpendingCategorySetupMessageStates: setMessageState(state, payload.messageUuid, {
      categoryValues: payload.categoryValues,
      isDisabled: false,
    }),
  }));
  on.addCase(sendWeekendSpendingCategoryTargets.success, (state, { payload }) => ({
    ...state,
    loading: false,
    weekendSpendingCategorySetupMessageStates: setMessageState(state, payload.messageUuid, {
      isDisabled: true,
    }),
  }));
  // The failure names no message. Its entry keeps the values from the request and stays enabled,
  // as the request left it.
  on.addCase(sendWeekendSpendingCategoryTargets.failure, state => ({ ...state, loading: false }));

  // Everything else goes as well, including the weekend messages and the closed note about
  // unmatched income.
  on.addCase(resetBudget, () => ({ ...initialState, status: BudgetStatus.NO_INCOME }));
  // Of the old state only `status` survives; budgets and checklist start anew.
  on.addCase(resetBudgetMaintainIncome, ({ status }) => ({ ...initialState, status }));
});

export const budgetSlice = {
  reducer,
  initialState,
  persist: {
    whitelist: [
      'status',
      'checklist',
      'hasClosedUnmatchedIncome',
      'lastCompletedChecklistItem',
      'upsellDrawer',
      'weekendSpendingCategorySetupMessageStates',
    ],
  },
} satisfies SliceModule<BudgetState>;
