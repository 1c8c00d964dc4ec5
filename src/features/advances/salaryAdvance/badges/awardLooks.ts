/*
 * Maps badge ids and difficulty levels to icons, names and colours, and holds the labels of a
 * challenge tile. The tables are partial and keyed by plain strings, so a lookup may give
 * undefined and the caller has to deal with it.
 */
import { BadgeId, ChallengeDifficultyLevel } from '@/features/advances/awards/awardRecords';
import { SVGName } from '@/ui/icons/SVGName';
import { colors } from '@/ui/tokens/colors';

/**
 * For an id without an entry, AdvanceBadge and Challenge each fall back to an icon of their own.
 */
export const badgeIcons: Partial<Record<string, SVGName>> = {
  [BadgeId.BALANCE_REVIEW]: SVGName.INCOME,
  [BadgeId.BALANCE_STREAK]: SVGName.INCOME,
  [BadgeId.BUDGET]: SVGName.BUDGET,
  [BadgeId.BILLS]: SVGName.BILLS,
  [BadgeId.EQUIFAX]: SVGName.PRIVACY,
  [BadgeId.INCOME]: SVGName.INCOME,
  [BadgeId.NOTIFICATIONS]: SVGName.MAIL,
  [BadgeId.REDUCE_SPEND]: SVGName.SHOPPING,
  [BadgeId.ROAST]: SVGName.ROAST,
  [BadgeId.SPENDING]: SVGName.GROCERIES,
  [BadgeId.TALK_TO_FENU]: SVGName.CHAT,
  [BadgeId.WALLET]: SVGName.DIAMOND,
  [BadgeId.WALLET_FUND]: SVGName.SAVINGS,
  [BadgeId.GROCERIES_SPEND]: SVGName.GROCERIES_SPEND_BADGE,
};

export const difficultyStrings: Partial<Record<string, string>> = {
  [ChallengeDifficultyLevel.EASY]: 'Rookie',
  [ChallengeDifficultyLevel.MEDIUM]: 'Semi-Pro',
  [ChallengeDifficultyLevel.HARD]: 'Expert',
};

/**
 * Keep the keys in step with the names above: a tile draws the tag only if the level has a name,
 * and takes its background from here.
 */
export const difficultyColors: Partial<Record<string, string>> = {
  [ChallengeDifficultyLevel.EASY]: colors.paleGreen,
  [ChallengeDifficultyLevel.MEDIUM]: colors.paleOrange,
  [ChallengeDifficultyLevel.HARD]: colors.paleRed,
};

export const challengeCopy = {
  START: 'Take on',
  PROGRESS: (current: number, total: number) => `${current} / ${total}`,
} as const;
