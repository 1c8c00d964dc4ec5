/*
 * Carries out the changes to stashtip rules: adding, updating, removing, and pausing or resuming
 * them together. Each worker gives makeSure an API call and a test that recognises the wanted
 * outcome in a list of rules, then puts success or failure. What is pending is asked for again
 * afterwards, except when an addition fails. Workers that move the user on note the page before
 * the call, since another may be in front once it ends.
 */
import isDeepEqual from 'fast-deep-equal';
import { call, put } from 'typed-redux-saga';
import { makeSure } from '@/api/makeSure';
import { moveOnFrom, navigatorRemove, pageInFront } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { sayWhyNot } from '@/notices/toasts';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { onFirst, select } from '@/state/workers';
import { lookFor } from './lookFor';
import { savingsApi } from './savingsApi';
import { savingsCopy } from './savingsCopy';
import { AutoSaveState } from './savingsEnums';
import { type AutoSaveRuleRecord, buildAutoSaveRulePayload } from './savingsRecords';
import {
  createAutoSaveRule,
  disableAutoSaveRule,
  getAutoSaveRules,
  getPendingAutoSaves,
  selectAnyAutoSavesRulesPaused,
  selectSavingsAutoSaveRules,
  toggleAutoSave,
  updateAutoSaveRule,
} from './savingsSlice';

const lookForRule = lookFor(savingsApi.getAutoSaveRules);

/**
 * Both sides go through the same payload builder, so a field it leaves out cannot make two rules
 * differ.
 */
const isSameRule = (one: AutoSaveRuleRecord, other: AutoSaveRuleRecord) =>
  isDeepEqual(buildAutoSaveRulePayload(one), buildAutoSaveRulePayload(other));

/** What is going to be collected follows from the stashtips. */
function* refreshRules() {
  yield* put(getAutoSaveRules.request());
  yield* put(getPendingAutoSaves.request());
}

function* onCreateRule({ payload: rule }: ReturnType<typeof createAutoSaveRule.request>) {
  const page = pageInFront();
  // The ids are taken before the call, so that an older rule with the same contents is not
  // mistaken for the new one. With 1 and 2 held and 1, 2 and 3 in the list, only 3 can match.
  const held = (yield* select(selectSavingsAutoSaveRules)).map(({ id }) => id);
  const { data: created, kind } = yield* call(
    makeSure<AutoSaveRuleRecord>,
    () => savingsApi.createAutoSaveRule(rule),
    lookForRule(rules => rules.find(each => !held.includes(each.id) && isSameRule(each, rule))),
  );
  if (!created) {
    yield* put(createAutoSaveRule.failure());
    yield* sayWhyNot(kind, savingsCopy.FAILED_TO_ADD_RULE);
    return;
  }
  yield* put(createAutoSaveRule.success(created));
  yield* put(triggerHapticFeedback('impactLight'));
  // A stashtip pressed in the list opens over it, and not where this one was made.
  moveOnFrom(page, Routes.EditAutoSaveRulesModal, sideways);
  yield* put(getPendingAutoSaves.request());
}

function* onUpdateRule({ payload: rule }: ReturnType<typeof updateAutoSaveRule.request>) {
  const page = pageInFront();
  // The id alone would also match a rule that still has its former contents, so the contents must
  // agree too.
  const { data: updated, kind } = yield* call(
    makeSure<AutoSaveRuleRecord>,
    () => savingsApi.updateAutoSaveRule(rule),
    lookForRule(rules => rules.find(each => each.id === rule.id && isSameRule(each, rule))),
    true,
  );
  if (updated) {
    yield* put(updateAutoSaveRule.success(updated));
    yield* put(triggerHapticFeedback('impactLight'));
    navigatorRemove(page);
  } else {
    yield* put(updateAutoSaveRule.failure());
    yield* sayWhyNot(kind);
  }
  // Runs after a failure as well, so the list and the pending amounts are asked for whatever the
  // outcome.
  yield* refreshRules();
}

function* onDisableRule({ payload: id }: ReturnType<typeof disableAutoSaveRule.request>) {
  const page = pageInFront();
  // Here absence is the proof: the test holds once no rule in the list has this id, an empty list
  // included.
  const { success, kind } = yield* call(
    makeSure<undefined>,
    () => savingsApi.disableAutoSaveRule(id),
    lookForRule(rules => !rules.some(rule => rule.id === id)),
    true,
  );
  if (success) {
    yield* put(disableAutoSaveRule.success());
    navigatorRemove(page);
  } else {
    yield* put(disableAutoSaveRule.failure());
    yield* sayWhyNot(kind);
  }
  yield* refreshRules();
}

/** One that rests is enough to wake them all. */
function* onToggleAutoSave() {
  // With one of three rules paused, isPausing is false and ACTIVE is wanted, so the test passes
  // only when all three are active. With none paused, all must become PAUSED. An empty list passes
  // either way.
  const isPausing = !(yield* select(selectAnyAutoSavesRulesPaused));
  const wanted = isPausing ? AutoSaveState.PAUSED : AutoSaveState.ACTIVE;
  const { success, kind } = yield* call(
    makeSure<undefined>,
    isPausing ? savingsApi.pauseAutoSave : savingsApi.resumeAutoSave,
    lookForRule(rules => rules.every(({ state }) => state === wanted)),
    true,
  );
  if (success) {
    yield* put(toggleAutoSave.success(isPausing));
  } else {
    yield* put(toggleAutoSave.failure());
    yield* sayWhyNot(kind);
  }
  yield* put(getPendingAutoSaves.request());
}

export function* stashtipSaga() {
  yield* onFirst(createAutoSaveRule.request, onCreateRule);
  yield* onFirst(updateAutoSaveRule.request, onUpdateRule);
  yield* onFirst(disableAutoSaveRule.request, onDisableRule);
  yield* onFirst(toggleAutoSave.request, onToggleAutoSave);
}
