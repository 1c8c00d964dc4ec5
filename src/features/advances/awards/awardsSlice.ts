/*
 * Holds the four award groups, the actions that load them and report presses, and the selectors
 * for each group. A successful load is merged group by group over what is stored.
 */
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { AwardBadgeRecord, AwardGroups, AwardsGroupRecord, AwardsIntent } from './awardRecords';

declare module '@/state/rootState' {
  interface RootState {
    awards: AwardGroups;
  }
}

export const getAwards = asyncAction<{ intent: AwardsIntent }, Partial<AwardGroups> | false, unknown>()(
  'GET_AWARDS_REQUEST',
  'GET_AWARDS_SUCCESS',
  'GET_AWARDS_FAILURE',
);
/** A badge or a challenge was pressed: it leads into the chat, or opens a page. */
export const handleBadgeInteraction = action<{ badge: AwardBadgeRecord; onWebviewClose?: () => void }>()(
  'ON_AWARDS_BADGE_CLICK',
);

/**
 * All four groups start as this one object, so it must not be changed in place; the reducer
 * replaces whole groups instead.
 */
const nothing: AwardsGroupRecord = { achieved: false, badges: [] };
const initialState: AwardGroups = {
  salaryAdvance: nothing,
  financialHealth: nothing,
  salaryAdvanceLevelUp: nothing,
  cbcSpendBetter: nothing,
};

const reducer = createReducer(initialState, on => {
  // False spreads as {} and changes no group. A payload with just salaryAdvance replaces that
  // group and keeps the other three.
  on.addCase(getAwards.success, (state, { payload }) => ({ ...state, ...(payload || {}) }));
});

/**
 * cbcSpendBetter is not in the whitelist, so it starts empty after a restart until awards are
 * loaded again.
 */
export const awardsSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['salaryAdvance', 'financialHealth', 'salaryAdvanceLevelUp'] },
} satisfies SliceModule<AwardGroups>;

export const selectSalaryAdvanceAwards = (state: RootState) => state.awards.salaryAdvance;
export const selectFinancialHealthAwards = (state: RootState) => state.awards.financialHealth;
export const selectSalaryAdvanceLevelUpAwards = (state: RootState) => state.awards.salaryAdvanceLevelUp;
export const selectCbcSpendBetterAwards = (state: RootState) => state.awards.cbcSpendBetter;
