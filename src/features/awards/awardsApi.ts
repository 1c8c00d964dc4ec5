/*
 * Fetches the user's award groups and passes on just those whose badges came as a list, so that a
 * caller can lay the answer over what it holds. An answer without a whole group gives an empty
 * object, not false.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { type Document, deserializeJsonObject, hyphenatedObjectPropsToCamelCase } from '@/api/records';
import type { AwardGroups, AwardsGroupRecord, AwardsIntent } from './awardRecords';

/** The groups that have come whole: another one keeps what is stored. */
function toGroups(document: Document): Partial<AwardGroups> {
  const { salaryAdvance, financialHealth, salaryAdvanceLevelUp, cbcSpendBetter }: AwardGroups =
    hyphenatedObjectPropsToCamelCase(deserializeJsonObject(document, true));
  const groups = { salaryAdvance, financialHealth, salaryAdvanceLevelUp, cbcSpendBetter };
  // An empty list of badges still counts as whole; a group that is absent or null does not.
  const isWhole = (group?: AwardsGroupRecord) => Array.isArray(group?.badges);
  return Object.fromEntries(Object.entries(groups).filter(([, group]) => isWhole(group)));
}

export const awardsApi = {
  /** False without an answer. */
  async get(params: { intent: AwardsIntent }): Promise<Partial<AwardGroups> | false> {
    const { data } = await endpoint(http.get<Document>('api/v1/awards', { params }), toGroups);
    return data ?? false;
  },
};
