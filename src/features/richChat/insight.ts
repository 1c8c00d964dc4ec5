import { hyphenatedObjectPropsToCamelCase } from '@/api/records';
import { type BudgetUpcomingBill, transformRawUpcomingBills } from '@/features/budget/budgetRecords';

/** A short finding about the user's money, offered as a tile. The tile's own fields lie on the record itself. */
export type Insight = {
  id: string;
  name?: string;
  displayName?: string;
  insightTypeKey: string;
  insightTypeData?: Record<string, any>;
  tileTypeKey: string;
  tileTypeData?: Record<string, unknown>;
  triggeredToday?: boolean;
  adminTest?: boolean;
  upcomingBills?: BudgetUpcomingBill[];
  [tileField: string]: unknown;
};

const UPCOMING_BILLS = 'upcoming_bills';

/** Takes an insight whose own fields are in camel case already. */
export const transformRawInsight = (raw: Record<string, any>): Insight => ({
  ...(raw as Insight),
  ...(raw.tileTypeKey === UPCOMING_BILLS && {
    upcomingBills: transformRawUpcomingBills(raw.upcomingBills ?? []),
  }),
  ...hyphenatedObjectPropsToCamelCase(raw.tileTypeData),
});
