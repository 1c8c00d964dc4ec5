/*
 * Derives lists and single badges from the award groups in the store, and offers helpers to sort
 * and split such lists by whether they are achieved. Each list selector narrows one group to one
 * badge type.
 */
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { type AwardBadgeRecord, type AwardsGroupRecord, type BadgeId, BadgeType } from './awardRecords';
import {
  selectCbcSpendBetterAwards,
  selectFinancialHealthAwards,
  selectSalaryAdvanceAwards,
  selectSalaryAdvanceLevelUpAwards,
} from './awardsSlice';

/**
 * A badge whose type is neither 'default' nor 'challenge', such as the '' stored when the type is
 * missing, turns up in none of these lists.
 */
const selectOfType = (selectGroup: (state: RootState) => AwardsGroupRecord, type: string) =>
  createDeepEqualSelector([selectGroup], ({ badges }) => badges.filter(each => each.type === type));

const { DEFAULT, CHALLENGE } = BadgeType;
export const selectSalaryAdvanceBadges = selectOfType(selectSalaryAdvanceAwards, DEFAULT);
export const selectSalaryAdvanceChallenges = selectOfType(selectSalaryAdvanceAwards, CHALLENGE);
export const selectFinancialHealthChallenges = selectOfType(selectFinancialHealthAwards, CHALLENGE);
export const selectSalaryAdvanceLevelUpChallenges = selectOfType(selectSalaryAdvanceLevelUpAwards, CHALLENGE);
export const selectCbcSpendBetterBadges = selectOfType(selectCbcSpendBetterAwards, DEFAULT);
/**
 * Each call builds a new selector with its own memory, so keep the result instead of calling this
 * on every render. It gives undefined when the group has no such badge.
 */
export const selectCbcSpendBetterBadge = (badgeId: BadgeId) =>
  createDeepEqualSelector([selectCbcSpendBetterAwards], ({ badges }) =>
    badges.find(each => each.badgeId === badgeId),
  );

/** For sorting: what is still to be earned comes first. */
export const sortByNotAchieved = (a: AwardBadgeRecord, b: AwardBadgeRecord) =>
  Number(a.achieved) - Number(b.achieved);
export const filterByAchieved = ({ achieved }: AwardBadgeRecord) => achieved;
export const filterByNotAchieved = ({ achieved }: AwardBadgeRecord) => !achieved;
