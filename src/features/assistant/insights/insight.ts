import { fieldsOf, flagOf, listOf, recordOf, textOf } from '@/api/fields';
import { type Raw, toRecord } from '@/api/records';
import { type BudgetUpcomingBill, transformRawUpcomingBills } from '@/features/money/budget/budgetRecords';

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
  isSmall?: boolean | null;
  /** Body text instead of a heading. */
  isLowercase?: boolean | null;
  color?: string | null;
  align?: 'left' | 'center' | 'right' | null;
  isMultipleLine?: boolean | null;
};

/** What a tile shows: it comes among the tile's own data, and lies on the insight itself. */
type TileFields = {
  categoryText?: string | null;
  alignCategoryText?: 'left' | 'center' | 'right' | null;
  alignArrowIcon?: 'flex-start' | 'center' | 'flex-end' | null;
  title?: string | null;
  subtitleText?: string | null;
  titleGroup?: TeaserLine[] | null;
  /** The name of an icon or of a picture. */
  image?: string | null;
  imageAsBackground?: boolean | null;
  alignImage?: 'flex-start' | 'center' | 'flex-end' | null;
  backgroundColor?: string | null;
  secondaryBackgroundColor?: string | null;
  backgroundUrl?: string | null;
  totalUpcomingBillAmount?: string | null;
  upcomingBills?: BudgetUpcomingBill[] | null;
};

/** A short finding about the user's money, offered as a tile. */
export type Insight = TileFields & {
  id: string;
  name?: string | null;
  displayName?: string | null;
  insightTypeKey: string;
  insightTypeData?: Record<string, any> | null;
  tileTypeKey?: string | null;
  /** As it came. The logs tell it with the rest. */
  tileTypeData?: Raw;
  triggeredToday?: boolean | null;
  adminTest?: boolean | null;
  /** Findings of one type stand together, under this text. */
  categoryGroupName?: { type?: string; text?: string } | null;
  /** What it leads to is being fetched. */
  isLoading?: boolean;
};

const toTitleLine = (raw: Raw): TeaserLine => ({
  text: textOf(raw.text) ?? '',
  isSmall: flagOf(raw.isSmall),
  isLowercase: flagOf(raw.isLowercase),
  color: textOf(raw.color),
  align: textOf<NonNullable<TeaserLine['align']>>(raw.align),
  isMultipleLine: flagOf(raw.isMultipleLine),
});

const toTile = fieldsOf({
  categoryText: textOf,
  alignCategoryText: textOf<NonNullable<TileFields['alignCategoryText']>>,
  alignArrowIcon: textOf<NonNullable<TileFields['alignArrowIcon']>>,
  title: textOf,
  subtitleText: textOf,
  titleGroup: value => listOf(value, toTitleLine),
  image: textOf,
  imageAsBackground: flagOf,
  alignImage: textOf<NonNullable<TileFields['alignImage']>>,
  backgroundColor: textOf,
  secondaryBackgroundColor: textOf,
  backgroundUrl: textOf,
  totalUpcomingBillAmount: textOf,
});

/** Takes an insight whose own fields are in camel case already. */
export function transformRawInsight(raw: Raw): Insight {
  const group = recordOf(raw.categoryGroupName);
  const tile = { ...raw, ...toRecord(raw.tileTypeData) };
  return {
    ...toTile(tile),
    id: textOf(raw.id) ?? '',
    name: textOf(raw.name),
    displayName: textOf(raw.displayName),
    insightTypeKey: textOf(raw.insightTypeKey) ?? '',
    insightTypeData: recordOf(raw.insightTypeData),
    tileTypeKey: textOf(raw.tileTypeKey),
    tileTypeData: recordOf(raw.tileTypeData),
    triggeredToday: flagOf(raw.triggeredToday),
    adminTest: flagOf(raw.adminTest),
    categoryGroupName: group && { type: textOf(group.type), text: textOf(group.text) },
    ...(raw.tileTypeKey === TileType.UPCOMING_BILLS && {
      upcomingBills: transformRawUpcomingBills(tile.upcomingBills),
    }),
  };
}
