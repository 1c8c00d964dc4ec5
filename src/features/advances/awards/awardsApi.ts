/*
 * Fetches the awards and turns loosely typed JSON into the app's records, field by field. The
 * answer holds just the groups that could be read, so merging it into the store leaves the others
 * as they were. Without data, the result is false instead of an error.
 */
import { endpoint } from '@/api/endpoint';
import { dateOf, fieldsOf, flagOf, listOf, needed, numberOf, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, deserializeJsonObject, type Raw } from '@/api/records';
import type { AwardBadgeRecord, AwardGroups, AwardsGroupRecord, AwardsIntent } from './awardRecords';

const toParams = fieldsOf({
  endTime: dateOf,
  targetTransactionCount: numberOf,
  transactionCount: numberOf,
});

function toBadge(raw: Raw): AwardBadgeRecord {
  const params = recordOf(raw.params);
  const challenge = recordOf(raw.challenge);
  const { current, total } = recordOf(challenge?.progress) ?? {};
  // The total decides whether there is progress at all: without it progress is undefined, while a
  // missing current counts as 0, so a total of 5 alone gives 0 of 5.
  const goal = numberOf(total);
  return {
    badgeId: needed(textOf(raw.badgeId), 'id'),
    type: textOf(raw.type) ?? '',
    name: needed(textOf(raw.name), 'name'),
    achieved: flagOf(raw.achieved) ?? false,
    postback: textOf(raw.postback),
    path: textOf(raw.path),
    challenge: challenge && {
      progress: goal === undefined ? undefined : { current: numberOf(current) ?? 0, total: goal },
      difficultyLevel: textOf(challenge.difficultyLevel),
    },
    params: params && toParams(params),
  };
}

/** The groups that have come whole: another one keeps what is stored. */
function toGroups(document: Document): Partial<AwardGroups> {
  const groups = deserializeJsonObject(document);
  const names = ['salaryAdvance', 'financialHealth', 'salaryAdvanceLevelUp', 'cbcSpendBetter'] as const;
  return Object.fromEntries(
    names.flatMap((name): [string, AwardsGroupRecord][] => {
      const group = recordOf(groups[name]);
      const badges = listOf(group?.badges, toBadge);
      // An empty array is truthy, so a group whose badges read as an empty list is still included;
      // undefined leaves its name out.
      return badges ? [[name, { achieved: flagOf(group?.achieved) ?? false, badges }]] : [];
    }),
  );
}

export const awardsApi = {
  /** False without an answer. */
  async get(params: { intent: AwardsIntent }): Promise<Partial<AwardGroups> | false> {
    const { data } = await endpoint(http.get<Document>('api/v1/awards', { params }), toGroups);
    return data ?? false;
  },
};
