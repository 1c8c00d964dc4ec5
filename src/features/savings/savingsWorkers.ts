/*
 * Carries out what the savings screens ask for: a request action starts a worker, the worker calls
 * the backend, and a success or failure action takes the outcome to the slice. When a change gets
 * no good answer, the workers for rules and goals fetch the list again and look there for the
 * wanted result before they report failure. Workers that close or leave a page note which one is
 * in front before their first call, because the user may have moved on by the time the answer
 * comes. Replaced goals are deleted apart from this, with repeated tries that are taken up again
 * when the app starts.
 */
import isDeepEqual from 'fast-deep-equal';
import { call, delay, put } from 'typed-redux-saga';
import type { ApiResponse } from '@/api/endpoint';
import { settle } from '@/api/settle';
import { sayThatItFailed } from '@/features/notices/toasts';
import {
  moveOnFrom,
  navigatorRemove,
  navigatorRemoveWhere,
  pageInFront,
} from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { untilFetched } from '@/state/fetches';
import type { AnyAction } from '@/state/reducer';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { on, onEach, onFirst, select, startAll } from '@/state/workers';
import { savingsApi } from './savingsApi';
import { savingsCopy } from './savingsCopy';
import { AutoSaveCategory, AutoSaveState } from './savingsEnums';
import { type AutoSaveRuleRecord, buildAutoSaveRulePayload, type SavingsGoalRecord } from './savingsRecords';
import { findNewGoal } from './savingsRules';
import {
  createAutoSaveRule,
  createSavingsGoals,
  deleteSavingsGoal,
  disableAutoSaveRule,
  dropReplacedGoal,
  getAutoSaveRules,
  getImages,
  getPendingAutoSaves,
  getRoastLockEnabled,
  getSavingsGoals,
  getSavingsGoalTemplates,
  selectAnyAutoSavesRulesPaused,
  selectReplacedGoalIds,
  selectRoastLockEnabled,
  selectSavingsAutoSaveRules,
  selectSavingsGoal,
  toggleAutoSave,
  toggleRoastLock,
  trackImageDownload,
  updateAutoSaveRule,
  updateSavingsGoal,
} from './savingsSlice';

/**
 * A change without a good answer may have been made all the same: the list tells. It gives what was looked for, and
 * nothing when that isn't there.
 */
const lookFor = <Item>(getList: () => Promise<ApiResponse<Item[]>>, store: (items: Item[]) => AnyAction) =>
  function* <Found>(find: (items: Item[]) => Found): Generator<any, Found | undefined, any> {
    // Without data the list itself could not be had. The result is then undefined, which callers
    // treat like a search that found nothing, so the change counts as failed.
    const { data } = yield* call(getList);
    if (!data) return undefined;
    // Stored before the search, so the slice gets the fresh list even if the wanted item is not in
    // it.
    yield* put(store(data));
    return find(data);
  };
const lookForRule = lookFor(savingsApi.getAutoSaveRules, getAutoSaveRules.success);
const lookForGoal = lookFor(savingsApi.getGoals, getSavingsGoals.success);

/**
 * Rules are compared by the payloads built from them, so a difference in anything the payload
 * leaves out does not count.
 */
const isSameRule = (one: AutoSaveRuleRecord, other: AutoSaveRuleRecord) =>
  isDeepEqual(buildAutoSaveRulePayload(one), buildAutoSaveRulePayload(other));

/** Takes the page away on which something was changed, unless the user has left it. */
const closePage = (page: string | undefined) => {
  if (page) navigatorRemove(page);
};

/** What is going to be collected follows from the stashtips. */
function* refreshRules() {
  yield* put(getAutoSaveRules.request());
  yield* put(getPendingAutoSaves.request());
}

/**
 * Without a good answer, a rule in the fetched list counts as the created one if its id was not
 * held before and its payload equals the one asked for. With 1 and 2 held and 1, 2 and 3 fetched,
 * only 3 can match, even when 1 has the very same settings.
 */
function* onCreateRule({ payload: rule }: ReturnType<typeof createAutoSaveRule.request>) {
  const page = pageInFront();
  // Has to be read before the call: lookForRule stores the fetched list, and ids read after that
  // could include the new rule, which would then never be found.
  const held = (yield* select(selectSavingsAutoSaveRules)).map(({ id }) => id);
  const { data } = yield* call(savingsApi.createAutoSaveRule, rule);
  const created =
    data ??
    (yield* lookForRule(rules => rules.find(each => !held.includes(each.id) && isSameRule(each, rule))));
  // Ends here on failure, so the user stays on the page.
  if (!created) {
    yield* put(createAutoSaveRule.failure());
    yield* sayThatItFailed(savingsCopy.FAILED_TO_ADD_RULE);
    return;
  }
  yield* put(createAutoSaveRule.success(created));
  yield* put(triggerHapticFeedback('impactLight'));
  // A stashtip pressed in the list opens over it, and not where this one was made.
  moveOnFrom(page, Routes.EditAutoSaveRulesModal, sideways);
  yield* put(getPendingAutoSaves.request());
}

/**
 * The id alone proves nothing here, since the rule was in the list before the change. Its payload
 * has to equal the one sent as well, or the old settings would pass for a successful update.
 */
function* onUpdateRule({ payload: rule }: ReturnType<typeof updateAutoSaveRule.request>) {
  const page = pageInFront();
  const { data } = yield* call(savingsApi.updateAutoSaveRule, rule);
  const updated =
    data ?? (yield* lookForRule(rules => rules.find(each => each.id === rule.id && isSameRule(each, rule))));
  if (updated) {
    yield* put(updateAutoSaveRule.success(updated));
    yield* put(triggerHapticFeedback('impactLight'));
    closePage(page);
  } else {
    yield* put(updateAutoSaveRule.failure());
    yield* sayThatItFailed();
  }
  // Runs after failure too, so that the rules and the pending collections are read afresh whatever
  // became of the change.
  yield* refreshRules();
}

/**
 * Being absent from the fetched list is the proof that a rule is disabled. If the list can't be
 * fetched, the search gives undefined and not true, so the rule is not taken for gone.
 */
function* onDisableRule({ payload: id }: ReturnType<typeof disableAutoSaveRule.request>) {
  const page = pageInFront();
  const { success } = yield* call(savingsApi.disableAutoSaveRule, id);
  const isGone = success || (yield* lookForRule(rules => !rules.some(rule => rule.id === id)));
  if (isGone) {
    yield* put(disableAutoSaveRule.success());
    closePage(page);
  } else {
    yield* put(disableAutoSaveRule.failure());
    yield* sayThatItFailed();
  }
  yield* refreshRules();
}

/** One that rests is enough to wake them all. */
function* onToggleAutoSave() {
  // The direction is fixed before the call. When the selector gives true, isPausing is false and
  // the call resumes; otherwise it pauses.
  const isPausing = !(yield* select(selectAnyAutoSavesRulesPaused));
  const { success } = yield* call(isPausing ? savingsApi.pauseAutoSave : savingsApi.resumeAutoSave);
  const wanted = isPausing ? AutoSaveState.PAUSED : AutoSaveState.ACTIVE;
  // One rule in another state makes this a failure: after a pause, a list of paused, paused and
  // active does not pass. An empty list does, since there is no rule that contradicts it.
  if (success || (yield* lookForRule(rules => rules.every(({ state }) => state === wanted)))) {
    yield* put(toggleAutoSave.success(isPausing));
  } else {
    yield* put(toggleAutoSave.failure());
    yield* sayThatItFailed();
  }
  yield* put(getPendingAutoSaves.request());
}

/** Whoever went back to them would make the goal a second time. */
const newGoalPages: RouteName[] = [Routes.SelectGoalModal, Routes.EditGoalModal];

/** A new goal takes the place of the former one, and a first stashtip follows. */
function* onCreateGoal({ payload: goal }: ReturnType<typeof createSavingsGoals.request>) {
  const page = pageInFront();
  // Read before the call, because lookForGoal stores the fetched list. Afterwards the selector
  // could give the new goal, and that one would be dropped at the end instead of the former.
  const former = yield* select(selectSavingsGoal);
  const { data } = yield* call(savingsApi.createGoal, goal);
  // An empty name gives way to that of the template, and the search for the new goal goes by the
  // result.
  const name = goal.name || goal.goalTemplate.name;
  const created = data ?? (yield* lookForGoal(goals => findNewGoal(goals, name, former)));
  if (!created) {
    yield* put(createSavingsGoals.failure());
    yield* sayThatItFailed();
    return;
  }
  moveOnFrom(page, Routes.EditAutoSaveRuleModal, {
    autoSaveCategory: AutoSaveCategory.AUTO,
    ...sideways,
  });
  // The page handed to moveOnFrom is left out here; other open pages for choosing or editing a new
  // goal are removed.
  navigatorRemoveWhere(({ key, name }) => key !== page && newGoalPages.includes(name));
  yield* put(createSavingsGoals.success(created));
  yield* put(triggerHapticFeedback('impactLight'));
  // Handed over as an action, because the deletion may need many tries. A first goal has no former
  // one, and nothing is dropped.
  if (former) yield* put(dropReplacedGoal(former.id));
}

/** Between tries, in milliseconds. */
const SHORTEST_PAUSE = 3000;
/**
 * The pause doubles up to this limit: 3, 6, 12, 24 and 48 seconds, then 60 each time, since 96 is
 * cut down.
 */
const LONGEST_PAUSE = 60_000;

/** One that stayed would come back once the goal in its place is deleted. */
function* onDropReplacedGoal({ payload: id }: ReturnType<typeof dropReplacedGoal>) {
  const isGone = (goals: SavingsGoalRecord[]) => !goals.some(goal => goal.id === id);
  // There is no last try. The loop ends when the deletion succeeds or a fetched list no longer
  // holds the goal; a list that can't be fetched leads to another round.
  for (let pause = SHORTEST_PAUSE; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    const { success } = yield* call(savingsApi.deleteGoal, id);
    if (success || (yield* lookForGoal(isGone))) break;
    yield* delay(pause);
  }
  // A deletion that succeeds at once skips lookForGoal, so the list without the goal still has to
  // be asked for.
  yield* put(getSavingsGoals.request());
}

/** Those that were still there when the app ended. */
function* dropReplacedGoals() {
  for (const id of yield* select(selectReplacedGoalIds)) yield* put(dropReplacedGoal(id));
}

function* onUpdateGoal({ payload: goal }: ReturnType<typeof updateSavingsGoal.request>) {
  const page = pageInFront();
  const { data } = yield* call(savingsApi.updateGoal, goal);
  // These fields decide whether the change got through; differences elsewhere in the record are
  // ignored. The id is among them, so another goal with the same name and amount is no match.
  const shown = ({ id, name, amount, endAt, imageUrl }: SavingsGoalRecord) => [
    id,
    name,
    amount,
    endAt,
    imageUrl,
  ];
  const updated =
    data ?? (yield* lookForGoal(goals => goals.find(each => isDeepEqual(shown(each), shown(goal)))));
  if (!updated) {
    yield* put(updateSavingsGoal.failure());
    yield* sayThatItFailed();
    return;
  }
  closePage(page);
  yield* put(updateSavingsGoal.success(updated));
  yield* put(triggerHapticFeedback('impactLight'));
}

/**
 * Tries once and tells the user when it fails, unlike onDropReplacedGoal. A goal that is missing
 * from the fetched list counts as deleted.
 */
function* onDeleteGoal({ payload: goalId }: ReturnType<typeof deleteSavingsGoal.request>) {
  const page = pageInFront();
  const { success } = yield* call(savingsApi.deleteGoal, goalId);
  if (success || (yield* lookForGoal(goals => !goals.some(({ id }) => id === goalId)))) {
    yield* put(deleteSavingsGoal.success());
    closePage(page);
  } else {
    yield* put(deleteSavingsGoal.failure());
    yield* sayThatItFailed();
  }
}

/**
 * The stored setting picks the opposite call. Neither outcome carries the new value, and a failure
 * is not checked against the backend.
 */
function* onToggleRoastLock() {
  const isEnabled = yield* select(selectRoastLockEnabled);
  const { success } = yield* call(isEnabled ? savingsApi.disableRoastLock : savingsApi.enableRoastLock);
  yield* put(success ? toggleRoastLock.success() : toggleRoastLock.failure());
}

export function* rootSaga() {
  yield* on(getAutoSaveRules.request, untilFetched(settle(getAutoSaveRules, savingsApi.getAutoSaveRules)));
  yield* on(
    getPendingAutoSaves.request,
    untilFetched(settle(getPendingAutoSaves, savingsApi.getPendingAutoSaves)),
  );
  yield* on(
    getSavingsGoalTemplates.request,
    untilFetched(settle(getSavingsGoalTemplates, savingsApi.getGoalTemplates)),
  );
  yield* on(getSavingsGoals.request, untilFetched(settle(getSavingsGoals, savingsApi.getGoals)));
  yield* on(getRoastLockEnabled.request, settle(getRoastLockEnabled, savingsApi.getRoastLockEnabled));
  yield* on(getImages.request, untilFetched(settle(getImages, savingsApi.getImages)));
  yield* onEach(trackImageDownload, ({ payload }) => savingsApi.trackImageDownload(payload));

  yield* onFirst(createAutoSaveRule.request, onCreateRule);
  yield* onFirst(updateAutoSaveRule.request, onUpdateRule);
  yield* onFirst(disableAutoSaveRule.request, onDisableRule);
  yield* onFirst(toggleAutoSave.request, onToggleAutoSave);
  yield* onFirst(createSavingsGoals.request, onCreateGoal);
  yield* onEach(dropReplacedGoal, onDropReplacedGoal);
  yield* onFirst(updateSavingsGoal.request, onUpdateGoal);
  yield* onFirst(deleteSavingsGoal.request, onDeleteGoal);
  yield* onFirst(toggleRoastLock.request, onToggleRoastLock);
  // Comes last because dropReplacedGoals puts dropReplacedGoal actions, and the worker that takes
  // them has to be listening by then.
  yield* startAll([dropReplacedGoals]);
}
