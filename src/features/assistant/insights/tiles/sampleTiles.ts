/*
 * Builds a fixed list of example insights once, when the module loads. Each entry holds what is
 * particular to it, and the closing map adds an id from its position, the shared insight type and
 * a false triggeredToday. An entry has either a plain title or a titleGroup of three coloured
 * parts, and the first one also carries bills.
 */
import { InsightType } from '@/features/assistant/chat/state/actions';
import { ScheduleType } from '@/features/money/bills/billSchedules';
import type { BudgetUpcomingBill } from '@/features/money/budget/budgetRecords';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { type Insight, TileType } from '../insight';

const { black, hotViolet } = rebrandColors;

/**
 * Makes one bill for each picture, in the order given. Only id, description and icon differ: the
 * second gets the id '1' and reads 'Bill 1'. The ids are unique within one call but not across
 * calls, which is enough for keys in a single row.
 */
const createMockBills = (pictures: readonly string[]): BudgetUpcomingBill[] =>
  pictures.map((icon, index) => ({
    id: String(index),
    description: `Bill ${index}`,
    amount: -40,
    displayAmount: '$40.00',
    nextPaymentExpected: '2020-01-01',
    schedule: ScheduleType.MONTHLY,
    icon,
    lastPaidAt: '',
    accountName: '',
  }));

/**
 * The order of the arguments is the order of the parts; the middle one is small and violet between
 * two black ones.
 */
const teaser = (first: string, second: string, third: string): Insight['titleGroup'] => [
  { text: first, color: black },
  { text: second, isSmall: true, color: hotViolet },
  { text: third, color: black },
];

/** What findings can look like, for whoever has none yet. */
export const sampleTiles: Insight[] = [
  {
    tileTypeKey: TileType.UPCOMING_BILLS,
    categoryText: 'Upcoming bills',
    title: 'Upcoming bills',
    subtitleText: 'Coming out soon',
    totalUpcomingBillAmount: '$496',
    upcomingBills: createMockBills([ImageName.PHONE, ImageName.POPCORN_BOMB, ImageName.UMBRELLA]),
    image: ImageName.DEAD_PIG,
    backgroundColor: rebrandColors.purpleTint2,
  },
  {
    tileTypeKey: TileType.CAREMONGERING,
    categoryText: 'Tips and tricks',
    title: 'Low on cash',
    subtitleText: 'Resources for help',
    image: ImageName.DEAD_PIG,
    backgroundColor: rebrandColors.blueTint1,
  },
  {
    tileTypeKey: TileType.ROAST,
    categoryText: 'Need self control?',
    title: "It's roast mode",
    image: ImageName.TROWEL,
    backgroundColor: rebrandColors.red,
  },
  {
    categoryText: 'Looking back',
    titleGroup: teaser('Yesterday', 'cost you', '$125'),
    image: ImageName.TROWEL,
    backgroundColor: rebrandColors.brightYellow,
  },
  {
    categoryText: 'Budget trends',
    titleGroup: teaser('Who did', 'you visit', 'the most?'),
    image: ImageName.PHONE_WITH_STARS,
    backgroundColor: rebrandColors.jollyOrange,
  },
  {
    categoryText: 'Spend trends',
    titleGroup: teaser('Three', 'spendiest', 'days'),
    image: ImageName.COWBOY_HAT_NO_STRING,
    backgroundColor: rebrandColors.blueTint2,
  },
].map((tile, index) => ({
  ...tile,
  id: `sample_${index}`,
  insightTypeKey: InsightType.RICH_CHAT,
  triggeredToday: false,
}));
