/*
 * Carries out the requests to create, update and delete a savings goal, and clears away the goals
 * that new ones have replaced. Each request goes through makeSure with two functions: one that
 * makes the change, and one that looks in the list of goals for what has become of it. The result
 * decides between the success and the failure action, and a failure is also told to the user.
 * Creating a goal hands the former one to dropReplacedGoal, whose id the slice keeps until the
 * backend no longer lists it.
 */
import isDeepEqual from 'fast-deep-equal';
import { call, delay, put } from 'typed-redux-saga';
import { makeSure } from '@/api/makeSure';
import {
  moveOnFrom,
  navigatorRemove,
  navigatorRemoveWhere,
  pageInFront,
} from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { sayWhyNot } from '@/notices/toasts';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { onEach, onFirst, select, startAll } from '@/state/workers';
import { lookFor } from './lookFor';
import { savingsApi } from './savingsApi';
import { AutoSaveCategory } from './savingsEnums';
import type { SavingsGoalRecord } from './savingsRecords';
import { findNewGoal } from './savingsRules';
import {
  createSavingsGoals,
  deleteSavingsGoal,
  dropReplacedGoal,
  getSavingsGoals,
  selectReplacedGoalIds,
  selectSavingsGoal,
  updateSavingsGoal,
} from './savingsSlice';

const lookForGoal = lookFor(savingsApi.getGoals);

/** Whoever went back to them would make the goal a second time. */
const newGoalPages: RouteName[] = [Routes.SelectGoalModal, Routes.EditGoalModal];

/** A new goal takes the place of the former one, and a first stashtip follows. */
function* onCreateGoal({ payload: goal }: ReturnType<typeof createSavingsGoals.request>) {
  // Noted before the request, as another page may be in front by the time the answer is there.
  const page = pageInFront();
  // Read before the success is dispatched: from then on selectSavingsGoal returns the new goal.
  const former = yield* select(selectSavingsGoal);
  // The same fallback as in createGoal, so that the list is searched for the name that was sent.
  const name = goal.name || goal.goalTemplate.name;
  const { data: created, kind } = yield* call(
    makeSure<SavingsGoalRecord>,
    () => savingsApi.createGoal(goal),
    lookForGoal(goals => findNewGoal(goals, name, former)),
  );
  if (!created) {
    yield* put(createSavingsGoals.failure());
    yield* sayWhyNot(kind);
    return;
  }
  moveOnFrom(page, Routes.EditAutoSaveRuleModal, {
    autoSaveCategory: AutoSaveCategory.AUTO,
    ...sideways,
  });
  navigatorRemoveWhere(({ key, name }) => key !== page && newGoalPages.includes(name));
  yield* put(createSavingsGoals.success(created));
  yield* put(triggerHapticFeedback('impactLight'));
  // Only a goal that had a forerunner leaves something to clear away.
  if (former) yield* put(dropReplacedGoal(former.id));
}

/** Between tries, in milliseconds. */
const SHORTEST_PAUSE = 3000;
const LONGEST_PAUSE = 60_000;

/** One that stayed would come back once the goal in its place is deleted. */
function* onDropReplacedGoal({ payload: id }: ReturnType<typeof dropReplacedGoal>) {
  // Pauses for 3, 6, 12, 24, 48 and from then on 60 seconds, and does not give up before the
  // deletion succeeds.
  for (let pause = SHORTEST_PAUSE; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    const { success } = yield* call(savingsApi.deleteGoal, id);
    if (success) break;
    yield* delay(pause);
  }
  // The new list lets the reducer forget the id.
  yield* put(getSavingsGoals.request());
}

/** Those that were still there when the app ended. */
function* dropReplacedGoals() {
  for (const id of yield* select(selectReplacedGoalIds)) yield* put(dropReplacedGoal(id));
}

function* onUpdateGoal({ payload: goal }: ReturnType<typeof updateSavingsGoal.request>) {
  const page = pageInFront();
  // The id and the fields that updateGoal sends. A difference in the template does not make an
  // update count as missing.
  const shown = ({ id, name, amount, endAt, imageUrl }: SavingsGoalRecord) => [
    id,
    name,
    amount,
    endAt,
    imageUrl,
  ];
  const { data: updated, kind } = yield* call(
    makeSure<SavingsGoalRecord>,
    () => savingsApi.updateGoal(goal),
    lookForGoal(goals => goals.find(each => isDeepEqual(shown(each), shown(goal)))),
    true,
  );
  if (!updated) {
    yield* put(updateSavingsGoal.failure());
    yield* sayWhyNot(kind);
    return;
  }
  navigatorRemove(page);
  yield* put(updateSavingsGoal.success(updated));
  yield* put(triggerHapticFeedback('impactLight'));
}

function* onDeleteGoal({ payload: goalId }: ReturnType<typeof deleteSavingsGoal.request>) {
  const page = pageInFront();
  const { success, kind } = yield* call(
    makeSure<undefined>,
    () => savingsApi.deleteGoal(goalId),
    lookForGoal(goals => !goals.some(({ id }) => id === goalId)),
    true,
  );
  if (success) {
    yield* put(deleteSavingsGoal.success());
    navigatorRemove(page);
  } else {
    yield* put(deleteSavingsGoal.failure());
    yield* sayWhyNot(kind);
  }
}

export function* goalSaga() {
  yield* onFirst(createSavingsGoals.request, onCreateGoal);
  yield* onEach(dropReplacedGoal, onDropReplacedGoal);
  yield* onFirst(updateSavingsGoal.request, onUpdateGoal);
  yield* onFirst(deleteSavingsGoal.request, onDeleteGoal);
  // Comes last: what it dispatches is lost unless the watcher of dropReplacedGoal is already
  // running.
  yield* startAll([dropReplacedGoals]);
}
