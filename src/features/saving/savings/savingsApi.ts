/*
 * Makes the requests to the backend for stashtips, goals and their templates, pending collections,
 * the roast lock and cover photos. A call hands its request to endpoint together with the function
 * that turns the answer into records, while deletions hand removal a function that sends the
 * request. Stashtips and goals are wrapped by buildApiPayload on their way out. The workers for
 * goals use getGoals a second way, to find out whether a change has arrived.
 */
import { buildApiPayload, endpoint, removal } from '@/api/endpoint';
import { http } from '@/api/http';
import type { Document } from '@/api/records';
import { formatISODate } from '@/utils/dates';
import {
  type AutoSaveRuleRecord,
  buildAutoSaveRulePayload,
  type SavingsGoalRecord,
  transformRawAutoSaveRules,
  transformRawGoals,
  transformRawGoalTemplates,
  transformRawImages,
  transformRawPendingAutoSaves,
  transformSingleRawAutoSaveRule,
  transformSingleRawGoal,
} from './savingsRecords';

const rules = 'api/v1/saving/auto_save_settings';
const goals = 'api/v1/saving/goals';
const lock = 'api/v1/saving/lock';
/**
 * transformRawGoal reads the template out of the same answer as the goal, so it has to be asked
 * for.
 */
const withTemplate = '?include=goal_template';
/**
 * For answers of which only the success matters.
 */
const nothing = () => undefined;
/**
 * Encoding keeps an id in one piece of the path: a slash in it becomes %2F.
 */
const pathOf = (list: string, id: string) => `${list}/${encodeURIComponent(id)}`;

/** As the user leaves the form: what is empty comes from the template. */
export type NewGoal = Pick<SavingsGoalRecord, 'name' | 'amount' | 'endAt' | 'imageUrl'> & {
  goalTemplate: NonNullable<SavingsGoalRecord['goalTemplate']>;
};

export const savingsApi = {
  getAutoSaveRules: () =>
    endpoint(http.get<Document>(`${rules}?include=merchant`), transformRawAutoSaveRules),

  createAutoSaveRule: (rule: AutoSaveRuleRecord) =>
    endpoint(
      http.post<Document>(`${rules}?include=merchant`, buildApiPayload(buildAutoSaveRulePayload(rule)), {}),
      transformSingleRawAutoSaveRule(rule),
    ),

  // Does not ask for the merchant, as the reading and creating calls do; the rule that was sent
  // supplies it.
  updateAutoSaveRule: (rule: AutoSaveRuleRecord) =>
    endpoint(
      http.put<Document>(pathOf(rules, rule.id), buildApiPayload(buildAutoSaveRulePayload(rule)), {}),
      transformSingleRawAutoSaveRule(rule),
    ),

  disableAutoSaveRule: (id: string) => removal(() => http.delete(pathOf(rules, id))),
  pauseAutoSave: () => endpoint(http.patch(`${rules}/pause_all`), nothing),
  resumeAutoSave: () => endpoint(http.patch(`${rules}/unpause_all`), nothing),

  getPendingAutoSaves: () =>
    endpoint(
      http.get<object>('api/v1/saving/pending_auto_saves'),
      transformRawPendingAutoSaves,
      error => error,
    ),

  getGoalTemplates: () =>
    endpoint(http.get<Document>('api/v1/saving/goal_templates'), transformRawGoalTemplates),

  getGoals: () => endpoint(http.get<Document>(goals + withTemplate), transformRawGoals),

  // Because of the ||, an empty name and an amount of 0 count as left out, too: a blank name with
  // the template "Car" is sent as "Car".
  createGoal: ({ goalTemplate, ...goal }: NewGoal) => {
    // Neither the form nor the template need have a date, so there is a check before it is
    // formatted.
    const endAt = goal.endAt || goalTemplate.endAt;
    return endpoint(
      http.post<Document>(
        goals + withTemplate,
        buildApiPayload({
          name: goal.name || goalTemplate.name,
          amount: goal.amount || goalTemplate.amount,
          end_at: endAt ? formatISODate(endAt) : undefined,
          image_url: goal.imageUrl,
          saving_goal_template_id: goalTemplate.id,
        }),
      ),
      transformSingleRawGoal,
    );
  },

  // Sends the fields as they stand, without falling back on the template.
  updateGoal: ({ id, name, amount, endAt, imageUrl }: SavingsGoalRecord) =>
    endpoint(
      http.put<Document>(
        pathOf(goals, id) + withTemplate,
        buildApiPayload({
          name,
          amount,
          image_url: imageUrl,
          end_at: endAt,
          includes: 'goal_template',
        }),
      ),
      transformSingleRawGoal,
    ),

  deleteGoal: (id: string) => removal(() => http.delete(pathOf(goals, id) + withTemplate)),

  // Anything but a plain true, such as a missing field, counts as not enabled.
  getRoastLockEnabled: () =>
    endpoint(
      http.get<{ enabled?: unknown }>(lock),
      ({ enabled }) => enabled === true,
      error => error,
    ),
  enableRoastLock: () => endpoint(http.patch(`${lock}/enable`), nothing),
  disableRoastLock: () => endpoint(http.patch(`${lock}/disable`), nothing),

  /** One page of photos in landscape. */
  getImages: (keyword: string) =>
    endpoint(
      http.get<unknown>('api/v1/unsplash/search', {
        params: { keyword, page: 1, per_page: 16, orientation: 'landscape' },
      }),
      transformRawImages,
    ),

  /** So that the photographer gets the credit. */
  trackImageDownload: (id: string) =>
    endpoint(http.post('api/v1/unsplash/track_download', { image_id: id }), nothing),
};
