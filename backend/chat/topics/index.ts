import { advances } from './advance';
import { app } from './app';
import { balances } from './balance';
import { regular } from './bills';
import { categories } from './categories';
import { crisis } from './crisis';
import { games } from './games';
import { wishes } from './goals';
import { habits } from './habits';
import { hardship } from './hardship';
import { plans } from './left';
import { pay } from './pay';
import { budgeting } from './progress';
import { purchases } from './purchases';
import { roasting } from './roast';
import { savings } from './savings';
import { showingOff } from './showingOff';
import { banter, pleasantries } from './smallTalk';
import { spendings } from './spending';
import { theft } from './theft';
import { toast } from './toast';
import type { Postback, Topic } from './topic';
import { weekends } from './weekend';

/** Whoever is in trouble is heard first, in their very words, and gets no jokes. */
export const troubles: Record<string, Topic> = { ...crisis, ...theft, ...hardship };

/** The first one that fits a question answers it, so the narrow ones come before the wide ones. */
export const topics: Record<string, Topic> = {
  ...games,
  ...showingOff,
  ...weekends,
  ...budgeting,
  wishes,
  toast,
  roast: roasting,
  ...pleasantries,
  repayment: advances.repayment!,
  refund: purchases.refund!,
  ...app,
  advance: advances.advance!,
  tidy: categories,
  cancelBill: regular.cancelBill!,
  comparison: habits.comparison!,
  left: plans.left!,
  afford: plans.afford!,
  count: spendings.count!,
  ...pay,
  ...regular,
  ...habits,
  savings,
  ...balances,
  ...purchases,
  spending: spendings.spending!,
  ...banter,
};

export const postbacks: Record<string, Postback> = Object.assign(
  {},
  ...Object.values(topics).map(({ postbacks }) => postbacks),
);
