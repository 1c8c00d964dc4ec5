/*
 * Keeps the current score, its monthly history and two flags about the offers of the card in the
 * store. The workers answer the request actions with success or failure. The reducer has cases for
 * success alone, so a failed fetch leaves the earlier score and history in place. Screens read
 * through the selectors, which also sort the history and find the latest change.
 */
import { createSelector } from 'reselect';
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { CreditScore, CreditScoreHistoryEntry } from './creditScoreRecords';

type CreditScoreState = {
  /**
   * Undefined until a score has been fetched or restored.
   */
  currentCreditScore?: CreditScore;
  /**
   * In the order in which the backend sent it; the sorted selector is the one to use where order
   * matters.
   */
  history: CreditScoreHistoryEntry[];
  /** The large offer of the card lies wholly on the screen. */
  isCBCBigUpsellVisible: boolean;
  isCBCSlimUpsellDismissed: boolean;
};

/**
 * Adds this slice to the type of the whole state. The key has to match the one under which the
 * feature registers the slice.
 */
declare module '@/state/rootState' {
  interface RootState {
    creditScore: CreditScoreState;
  }
}

export const getCurrentCreditScore = asyncAction<undefined, CreditScore, unknown>()(
  'GET_CREDIT_SCORES_REQUEST',
  'GET_CREDIT_SCORES_SUCCESS',
  'GET_CREDIT_SCORES_FAILURE',
);
export const getCreditScoreHistory = asyncAction<undefined, CreditScoreHistoryEntry[], unknown>()(
  'GET_CREDIT_SCORE_HISTORY_REQUEST',
  'GET_CREDIT_SCORE_HISTORY_SUCCESS',
  'GET_CREDIT_SCORE_HISTORY_FAILURE',
);
export const setIsCBCBigUpsellVisible = action<boolean>()('SET_IS_CBC_BIG_UPSELL_VISIBLE');
export const setIsCBCSlimUpsellDismissed = action<boolean>()('SET_IS_CBC_SLIM_UPSELL_DISMISSED');

const initialState: CreditScoreState = {
  history: [],
  isCBCBigUpsellVisible: false,
  isCBCSlimUpsellDismissed: false,
};

const reducer = createReducer(initialState, on => {
  on.addCase(getCurrentCreditScore.success, (state, { payload }) => ({
    ...state,
    currentCreditScore: payload,
  }));
  // A fetched history replaces the former one as a whole; months are not merged.
  on.set(getCreditScoreHistory.success, 'history');
  on.set(setIsCBCBigUpsellVisible, 'isCBCBigUpsellVisible');
  on.set(setIsCBCSlimUpsellDismissed, 'isCBCSlimUpsellDismissed');
});

export const selectCurrentCreditScore = (state: RootState) => state.creditScore.currentCreditScore;
export const selectHasCreditScore = (state: RootState) => Boolean(selectCurrentCreditScore(state));
export const selectCreditScoreHistory = (state: RootState) => state.creditScore.history;
export const selectIsCBCBigUpsellVisible = (state: RootState) => state.creditScore.isCBCBigUpsellVisible;
export const selectIsCBCSlimUpsellDismissed = (state: RootState) =>
  state.creditScore.isCBCSlimUpsellDismissed;

/** The oldest month first. */
export const selectCreditScoreHistoryByGeneratedAt = createSelector([selectCreditScoreHistory], history =>
  [...history].sort((one, other) => Date.parse(one.generatedAt) - Date.parse(other.generatedAt)),
);
/** A single month has nothing to be compared with. */
export const selectScoreChangeByGeneratedAtFromLastMonth = createSelector(
  [selectCreditScoreHistoryByGeneratedAt],
  history => (history.length > 1 ? history.at(-1)!.scoreChangeFromLastMonth : undefined),
);

/**
 * The visibility of the large offer is not persisted, as it describes what is on the screen at the
 * moment and starts out false. A dismissal of the slim offer is kept.
 */
export const creditScoreSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['currentCreditScore', 'history', 'isCBCSlimUpsellDismissed'] },
} satisfies SliceModule<CreditScoreState>;
