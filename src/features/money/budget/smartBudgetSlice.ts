/*
 * Holds the budgets of the older kind, with the actions that fetch and delete them and the
 * selectors that read them. The workers answer a request action with a success or failure, and the
 * reducer stores the outcome. The selectors build on each other, from the whole list to the
 * current budget and then its amount or categories.
 */
import type { SliceModule } from '@/navigation/feature';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';

export type CategoryBudget = {
  id: string;
  amount?: number;
  transactionCategoryId: string;
  name?: string;
  emoji?: string;
  icon?: string;
  color?: string;
};

/** A budget of the older kind, which the backend keeps apart from the periods. */
export type SmartBudget = {
  id: string;
  amount: number;
  startDate: string;
  endDate: string;
  categoryBudgets: CategoryBudget[];
  isCurrent: boolean;
};

/**
 * The loading flag tells of a deletion under way. Fetching doesn't touch it.
 */
type SmartBudgetState = { smartBudgets: SmartBudget[]; loading: boolean };

declare module '@/state/rootState' {
  interface RootState {
    smartBudget: SmartBudgetState;
  }
}

export const getSmartBudgets = asyncAction<undefined, SmartBudget[]>()(
  'GET_SMART_BUDGETS_REQUEST',
  'GET_SMART_BUDGETS_SUCCESS',
  'GET_SMART_BUDGETS_FAILED',
);
/** Gives the current one up for the budget by periods. */
export const deleteSmartBudget = asyncAction<undefined, unknown>()(
  'DELETE_SMART_BUDGET_REQUEST',
  'DELETE_SMART_BUDGET_SUCCESS',
  'DELETE_SMART_BUDGET_FAILED',
);

const initialState: SmartBudgetState = { smartBudgets: [], loading: false };

const reducer = createReducer(initialState, on => {
  // Replaces the whole list. A failed fetch has no case here, so the earlier budgets stay.
  on.set(getSmartBudgets.success, 'smartBudgets');
  on.addCase(deleteSmartBudget.request, state => ({ ...state, loading: true }));
  on.addCase(deleteSmartBudget.failure, state => ({ ...state, loading: false }));
  // Empties the whole list, not just the current budget, and ends loading too.
  on.addCase(deleteSmartBudget.success, () => initialState);
});

export const selectSmartBudgets = (state: RootState) => state.smartBudget.smartBudgets;
export const selectHasSmartBudget = (state: RootState) => selectSmartBudgets(state).length > 0;
export const selectIsLoading = (state: RootState) => state.smartBudget.loading;
/**
 * Undefined when no budget is marked as current, even if the list holds some.
 */
export const selectCurrentSmartBudget = (state: RootState) =>
  selectSmartBudgets(state).find(({ isCurrent }) => isCurrent);
export const selectCurrentSmartBudgetAmount = (state: RootState) => selectCurrentSmartBudget(state)?.amount;
/** The largest first. */
export const selectCategoryBudgetsByAmount = createDeepEqualSelector([selectCurrentSmartBudget], budget =>
  [...(budget?.categoryBudgets ?? [])].sort((a, b) => (b.amount ?? 0) - (a.amount ?? 0)),
);

/**
 * Just the list is kept between runs, so a deletion that was cut off can't leave loading on.
 */
export const smartBudgetSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['smartBudgets'] },
} satisfies SliceModule<SmartBudgetState>;
