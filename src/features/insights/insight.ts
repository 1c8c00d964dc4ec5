import { hyphenatedObjectPropsToCamelCase } from '@/api/records';
import { type BudgetUpcomingBill, transformRawUpcomingBills } from '@/features/budget/budgetRecords';

/** The designs of tiles. One that isn't here is drawn as a generic one. */
export const TileType = {
  UPCOMING_BILLS: 'upcoming_bills',
  UNDERBUDGET: 'underbudget',
  LOW_BUDGET: 'low_budget',
  OVERBUDGET: 'overbudget',
  ROAST: 'roast',
  CAREMONGERING: 'caremongering',
  GENERIC: 'generic',
} as const;
export type TileType = (typeof TileType)[keyof typeof TileType];

/** A line of a tile's title. */
export type TeaserLine = {
  text: string;
  isSmall?: boolean;
  /** Body text instead of a heading. */
  isLowercase?: boolean;
  color?: string;
  align?: 'left' | 'center' | 'right';
  isMultipleLine?: boolean;
};

/** What a tile shows: it comes among the tile's own data, and lies on the insight itself. */
type TileFields = {
  categoryText?: string;
  alignCategoryText?: 'left' | 'center' | 'right';
  alignArrowIcon?: 'flex-start' | 'center' | 'flex-end';
  title?: string;
  subtitleText?: string;
  titleGroup?: TeaserLine[];
  /** The name of an icon or of a picture. */
  image?: string;
  imageAsBackground?: boolean;
  alignImage?: 'flex-start' | 'center' | 'flex-end';
  backgroundColor?: string;
  secondaryBackgroundColor?: string;
  backgroundUrl?: string;
  totalUpcomingBillAmount?: string;
  upcomingBills?: BudgetUpcomingBill[];
};

/** A short finding about the user's money, offered as a tile. */
export type Insight = TileFields & {
  id: string;
  name?: string;
  displayName?: string;
  insightTypeKey: string;
  insightTypeData?: Record<string, any>;
  tileTypeKey?: string;
  tileTypeData?: Record<string, unknown>;
  triggeredToday?: boolean;
  adminTest?: boolean;
  /** Findings of one type stand together, under this text. */
  categoryGroupName?: { type?: string; text?: string };
  /** What it leads to is being fetched. */
  isLoading?: boolean;
};

/** Takes an insight whose own fields are in camel case already. */
export const transformRawInsight = (raw: Record<string, any>): Insight => ({
  ...(raw as Insight),
  ...(raw.tileTypeKey === TileType.UPCOMING_BILLS && {
    upcomingBills: transformRawUpcomingBills(raw.upcomingBills ?? []),
  }),
  ...hyphenatedObjectPropsToCamelCase(raw.tileTypeData),
});
