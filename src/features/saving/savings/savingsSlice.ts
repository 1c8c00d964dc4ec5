/*
 * Keeps the state of the savings feature, with the actions that change it and the selectors that
 * read it. Workers take up the requests, and the reducer stores what their successes bring. In the
 * lists of goals and stashtips, whatever was changed last moves to the end, and selectSavingsGoal
 * depends on that order. The ids of replaced goals are kept beside the goals, so that one which
 * the backend still lists does not turn up again. At the end, the reducer is wrapped to keep track
 * of requests under way, and the fields that outlast the app are named.
 */
import { differenceInCalendarDays } from 'date-fns';
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { type Loading, withLoading } from '@/state/loading';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { getCurrentDate } from '@/utils/clock';
import { readDate } from '@/utils/dates';
import type { NewGoal } from './savingsApi';
import { type AutoSaveCategory, AutoSaveState } from './savingsEnums';
import type {
  AutoSaveRuleRecord,
  GoalImageRecord,
  PendingAutoSaveRecord,
  SavingsGoalRecord,
  SavingsGoalTemplateRecord,
} from './savingsRecords';

type SavingsState = {
  autoSaveRules: AutoSaveRuleRecord[];
  goalTemplates: SavingsGoalTemplateRecord[];
  /** The last one is the one that counts. */
  goals: SavingsGoalRecord[];
  /** Others have taken the place of these, which the backend may still have: they are shown no more. */
  replacedGoalIds: string[];
  /** The soonest first. */
  pendingAutoSaves: PendingAutoSaveRecord[];
  /**
   * The types of the requests that are under way, as the two loading selectors read them.
   */
  loading: Loading;
  roastLockEnabled: boolean;
  /** What the latest search for a cover has found, and for which words. */
  imageThumbnails: GoalImageRecord[];
  imageSearchTerm?: string;
};

/**
 * Adds this slice to the state's type by merging declarations, so rootState does not have to know
 * of the feature. The key has to be the one that the slice selector reads.
 */
declare module '@/state/rootState' {
  interface RootState {
    savings: SavingsState;
  }
}

export const getAutoSaveRules = asyncAction<undefined, AutoSaveRuleRecord[]>()(
  'GET_AUTO_SAVE_RULES_REQUEST',
  'GET_AUTO_SAVE_RULES_SUCCESS',
  'GET_AUTO_SAVE_RULES_FAILURE',
);
export const disableAutoSaveRule = asyncAction<string>()(
  'DISABLE_AUTO_SAVE_RULE_REQUEST',
  'DISABLE_AUTO_SAVE_RULE_SUCCESS',
  'DISABLE_AUTO_SAVE_RULE_FAILURE',
);
export const createAutoSaveRule = asyncAction<AutoSaveRuleRecord, AutoSaveRuleRecord>()(
  'CREATE_AUTO_SAVE_RULE_REQUEST',
  'CREATE_AUTO_SAVE_RULE_SUCCESS',
  'CREATE_AUTO_SAVE_RULE_FAILURE',
);
export const updateAutoSaveRule = asyncAction<AutoSaveRuleRecord, AutoSaveRuleRecord>()(
  'UPDATE_AUTO_SAVE_RULE_REQUEST',
  'UPDATE_AUTO_SAVE_RULE_SUCCESS',
  'UPDATE_AUTO_SAVE_RULE_FAILURE',
);
export const getSavingsGoalTemplates = asyncAction<undefined, SavingsGoalTemplateRecord[]>()(
  'GET_GOAL_TEMPLATES_REQUEST',
  'GET_GOAL_TEMPLATES_SUCCESS',
  'GET_GOAL_TEMPLATES_FAILURE',
);
export const getSavingsGoals = asyncAction<undefined, SavingsGoalRecord[]>()(
  'GET_SAVINGS_GOALS_REQUEST',
  'GET_SAVINGS_GOALS_SUCCESS',
  'GET_SAVINGS_GOALS_FAILURE',
);
export const createSavingsGoals = asyncAction<NewGoal, SavingsGoalRecord>()(
  'CREATE_SAVINGS_GOALS_REQUEST',
  'CREATE_SAVINGS_GOALS_SUCCESS',
  'CREATE_SAVINGS_GOALS_FAILURE',
);
/** By its id: another one has taken its place. */
export const dropReplacedGoal = action<string>()('DROP_REPLACED_SAVINGS_GOAL');
export const updateSavingsGoal = asyncAction<SavingsGoalRecord, SavingsGoalRecord>()(
  'UPDATE_SAVINGS_GOALS_REQUEST',
  'UPDATE_SAVINGS_GOALS_SUCCESS',
  'UPDATE_SAVINGS_GOALS_FAILURE',
);
export const deleteSavingsGoal = asyncAction<string>()(
  'DELETE_SAVINGS_GOALS_REQUEST',
  'DELETE_SAVINGS_GOALS_SUCCESS',
  'DELETE_SAVINGS_GOALS_FAILURE',
);
/** Pauses all stashtips, or wakes them all. The answer says whether they rest now. */
export const toggleAutoSave = asyncAction<undefined, boolean>()(
  'TOGGLE_AUTO_SAVE_REQUEST',
  'TOGGLE_AUTO_SAVE_SUCCESS',
  'TOGGLE_AUTO_SAVE_FAILURE',
);
export const getRoastLockEnabled = asyncAction<undefined, boolean, unknown>()(
  'GET_ROAST_LOCK_ENABLED_REQUEST',
  'GET_ROAST_LOCK_ENABLED_SUCCESS',
  'GET_ROAST_LOCK_ENABLED_FAILURE',
);
export const toggleRoastLock = asyncAction()(
  'TOGGLE_ROAST_LOCK_REQUEST',
  'TOGGLE_ROAST_LOCK_SUCCESS',
  'TOGGLE_ROAST_LOCK_FAILURE',
);
export const getPendingAutoSaves = asyncAction<undefined, PendingAutoSaveRecord[], unknown>()(
  'GET_PENDING_AUTOSAVES_REQUEST',
  'GET_PENDING_AUTOSAVES_SUCCESS',
  'GET_PENDING_AUTOSAVES_FAILURE',
);
/** Searches photos for the cover of a goal. */
export const getImages = asyncAction<string, GoalImageRecord[]>()(
  'GET_IMAGES_REQUEST',
  'GET_IMAGES_SUCCESS',
  'GET_IMAGES_FAILURE',
);
export const trackImageDownload = action<string>()('TRACK_IMAGE_DOWNLOAD');

const initialState: SavingsState = {
  autoSaveRules: [],
  goalTemplates: [],
  goals: [],
  replacedGoalIds: [],
  pendingAutoSaves: [],
  loading: [],
  roastLockEnabled: false,
  imageThumbnails: [],
};

/** What has just changed comes last. */
const withLast = <Item extends { id: string }>(items: Item[], item: Item) => [
  ...items.filter(({ id }) => id !== item.id),
  item,
];

/**
 * With set, the payload goes into the named field as it is. Cases that need the former state are
 * written out with addCase.
 */
const reducer = createReducer(initialState, on => {
  on.set(getAutoSaveRules.success, 'autoSaveRules');
  on.set(getSavingsGoalTemplates.success, 'goalTemplates');
  // Works in both directions: replaced goals are kept out of the list, and ids that the backend no
  // longer lists are forgotten. With the id 1 replaced, an answer with goals 1 and 2 leaves goal 2
  // and keeps the id; an answer with goal 2 alone leaves no ids.
  on.addCase(getSavingsGoals.success, (state, { payload }) => ({
    ...state,
    goals: payload.filter(({ id }) => !state.replacedGoalIds.includes(id)),
    replacedGoalIds: state.replacedGoalIds.filter(replaced => payload.some(({ id }) => id === replaced)),
  }));
  // Hides the goal at once, without waiting for its deletion. The same id may come again after a
  // restart, and the Set keeps it from being listed twice.
  on.addCase(dropReplacedGoal, (state, { payload: replaced }) => ({
    ...state,
    goals: state.goals.filter(({ id }) => id !== replaced),
    replacedGoalIds: [...new Set([...state.replacedGoalIds, replaced])],
  }));
  on.set(getPendingAutoSaves.success, 'pendingAutoSaves');
  on.set(getRoastLockEnabled.success, 'roastLockEnabled');
  // The words change with the request but the photos only with the answer, so for a while the old
  // photos stand beside the new words.
  on.set(getImages.request, 'imageSearchTerm');
  on.set(getImages.success, 'imageThumbnails');
  // The answer holds for all stashtips, so each gets the same state, whatever it was before.
  on.addCase(toggleAutoSave.success, (state, { payload: isPaused }) => ({
    ...state,
    autoSaveRules: state.autoSaveRules.map(rule => ({
      ...rule,
      state: isPaused ? AutoSaveState.PAUSED : AutoSaveState.ACTIVE,
    })),
  }));
  // An updated stashtip moves to the end as well: from a, b, c, an update of a makes b, c, a.
  for (const { success } of [createAutoSaveRule, updateAutoSaveRule]) {
    on.addCase(success, (state, { payload }) => ({
      ...state,
      autoSaveRules: withLast(state.autoSaveRules, payload),
    }));
  }
  // Being last makes the goal the current one. After a creation the former goal is still in front
  // of it, until dropReplacedGoal takes it out.
  for (const { success } of [createSavingsGoals, updateSavingsGoal]) {
    on.addCase(success, (state, { payload }) => ({ ...state, goals: withLast(state.goals, payload) }));
  }
  // Empties the whole list: if only one goal were taken out, an older one could move to the end
  // and appear as the current goal.
  on.addCase(deleteSavingsGoal.success, state => ({ ...state, goals: [] }));
  // The success carries no value, so the flag is turned around. This gives the right result only
  // if the flag agreed with the backend before.
  on.addCase(toggleRoastLock.success, state => ({ ...state, roastLockEnabled: !state.roastLockEnabled }));
});

const slice = (state: RootState) => state.savings;
export const selectSavingsAutoSaveRules = (state: RootState) => slice(state).autoSaveRules;
/** Paused ones count, too. */
export const selectEnabledAutoSaveRulesCount = (state: RootState) => slice(state).autoSaveRules.length;
/**
 * Undefined as long as there is no goal.
 */
export const selectSavingsGoal = (state: RootState) => slice(state).goals.at(-1);
export const selectReplacedGoalIds = (state: RootState) => slice(state).replacedGoalIds;
export const selectSavingsGoalTemplates = (state: RootState) => slice(state).goalTemplates;
/**
 * Depends on getImages being among the requests that are passed to withLoading below; otherwise
 * its type would not appear in the list.
 */
export const selectIsSearchingImages = (state: RootState) =>
  slice(state).loading.includes(getImages.request.type);
/** A goal or a stashtip is being changed. */
export const selectSavingsLoading = (state: RootState) =>
  slice(state).loading.some(type => type !== getImages.request.type);
export const selectSavingsImages = (state: RootState) => slice(state).imageThumbnails;
export const selectSavingsImageSearchTerm = (state: RootState) => slice(state).imageSearchTerm;
export const selectAnyAutoSavesRulesPaused = (state: RootState) =>
  slice(state).autoSaveRules.some(rule => rule.state === AutoSaveState.PAUSED);
export const selectRoastLockEnabled = (state: RootState) => slice(state).roastLockEnabled;
export const selectPendingStashtips = (state: RootState) => slice(state).pendingAutoSaves;

export const selectPendingStashtipTotal = (state: RootState) => {
  // Adds up whole cents, because decimal fractions do not add up exactly: "1.10" and "2.20" become
  // 110 and 220, which makes 3.3, whereas 1.1 + 2.2 gives 3.3000000000000004. A total that is not
  // a number counts as 0.
  const cents = selectPendingStashtips(state).map(({ total }) =>
    Math.round((Number.parseFloat(total) || 0) * 100),
  );
  return cents.reduce((sum, each) => sum + each, 0) / 100;
};

/** Days on the calendar until the next collection. None, if its day has passed. */
export const selectDaysTilSave = (state: RootState) => {
  // Takes the first without sorting, so it relies on the list having the soonest in front.
  const [next] = selectPendingStashtips(state);
  const days = next ? differenceInCalendarDays(readDate(next.date), getCurrentDate()) : Number.NaN;
  // NaN stands for nothing pending, and no comparison with it is true. So it gives undefined here,
  // just as -1 does for a collection of yesterday, while 0 for today is kept.
  return days >= 0 ? days : undefined;
};

/**
 * Without a category nothing is found. If several stashtips had the same one, the first in the
 * list would be returned.
 */
export const selectAutoSaveRuleForCategory = createDeepEqualSelector(
  [selectSavingsAutoSaveRules, (_: RootState, category: AutoSaveCategory | undefined) => category],
  (rules, category) => rules.find(rule => rule.category === category),
);

/**
 * Only the requests in this list count as loading. Fetching goals, templates or stashtips is not
 * among them, and neither is dropReplacedGoal, which may go on trying for a long time. Of the
 * state, the roast lock, the photos, their search term and the loading list are not persisted and
 * start from initialState.
 */
export const savingsSlice = {
  reducer: withLoading(reducer, [
    createAutoSaveRule,
    updateAutoSaveRule,
    disableAutoSaveRule,
    toggleAutoSave,
    createSavingsGoals,
    updateSavingsGoal,
    deleteSavingsGoal,
    getImages,
  ]),
  initialState,
  persist: { whitelist: ['autoSaveRules', 'pendingAutoSaves', 'goalTemplates', 'goals', 'replacedGoalIds'] },
} satisfies SliceModule<SavingsState>;
