import { type RouteName, Routes } from '@/navigation/routes';
import { readDate } from '@/utils/dates';
import {
  BannerStatus,
  BillDescription,
  BudgetBreakdownThemes,
  BudgetKind,
  BudgetSections,
  ChecklistSteps,
  UpsellDrawer,
} from './budgetEnums';
import type { Budget, BudgetChecklist, BudgetSectionAmount } from './budgetRecords';

/** The coins that fit into a stack: the larger side of a budget fills it. */
export const MAX_SEGMENTS = 13;

/** Coins of one kind that lie on each other. */
export type CoinSegment = { type: BudgetSections; segmentCount: number };

/** Any amount shows at least one coin. */
export function getSegmentCount(amount: number, unit: number): number {
  const ratio = amount / unit;
  if (!(ratio > 0 && Number.isFinite(ratio))) return 0;
  return ratio < 1 ? 1 : Math.round(ratio);
}

export const parseSegmentArray = (items: readonly BudgetSectionAmount[], unit: number): CoinSegment[] =>
  items.map(({ type, amount }) => ({ type, segmentCount: getSegmentCount(amount, unit) }));

/** What rounding has made too many comes off the largest segment, and only what that can't give off the next. */
export function getSegmentArray(
  items: readonly BudgetSectionAmount[],
  scale: number,
  slots = MAX_SEGMENTS,
): CoinSegment[] {
  const segments = parseSegmentArray(items, scale / slots);
  let excess = segments.reduce((total, { segmentCount }) => total + segmentCount, 0) - slots;
  while (excess > 0) {
    const largest = segments.reduce((a, b) => (b.segmentCount > a.segmentCount ? b : a));
    const cut = Math.min(excess, largest.segmentCount);
    largest.segmentCount -= cut;
    excess -= cut;
  }
  return segments;
}

/** The top one first. */
export const getIndividualCoins = (segments: readonly CoinSegment[]): { type: BudgetSections }[] =>
  segments.flatMap(({ type, segmentCount }) => Array.from({ length: segmentCount }, () => ({ type })));

const advanceSections: readonly BudgetSections[] = [
  BudgetSections.PENDING_SALARY_ADVANCE,
  BudgetSections.MATCHED_SALARY_ADVANCE,
  BudgetSections.NEWLY_MATCHED_SALARY_ADVANCE,
  BudgetSections.NON_MATCHED_SALARY_ADVANCE,
  BudgetSections.NEWLY_NON_MATCHED_SALARY_ADVANCE,
];
const isAdvance = ({ type }: BudgetSectionAmount) => advanceSections.includes(type);

/** One advance lies on top; others are not drawn. */
export function sortMoneyIn(items: readonly BudgetSectionAmount[]): BudgetSectionAmount[] {
  const advance = items.find(isAdvance);
  return advance ? [advance, ...items.filter(item => !isAdvance(item))] : [...items];
}

type Graphed = Pick<Budget, 'moneyIn' | 'moneyInTotal' | 'moneyOut' | 'moneyOutTotal' | 'targetAmount'>;

/** What the limit leaves lies on top of what went out. */
export function mergeTargetSegment(
  { targetAmount = 0, moneyOutTotal }: Pick<Graphed, 'targetAmount' | 'moneyOutTotal'>,
  items: readonly BudgetSectionAmount[],
): BudgetSectionAmount[] {
  const headroom = targetAmount - moneyOutTotal;
  return headroom > 0 ? [{ type: BudgetSections.TARGET, amount: headroom }, ...items] : [...items];
}

/** Both stacks of a budget's graph, on one scale. */
export function getAttributes(budget: Graphed) {
  const { moneyIn, moneyInTotal, moneyOut, moneyOutTotal, targetAmount } = budget;
  const scale = Math.max(moneyInTotal, moneyOutTotal, targetAmount ?? 0);
  const isDrawn = ({ amount }: BudgetSectionAmount) => amount !== 0;
  const out = moneyOut.filter(isDrawn);
  return {
    inSegments: getSegmentArray(sortMoneyIn(moneyIn.filter(isDrawn)), scale),
    outSegments: getSegmentArray(out.length > 0 ? mergeTargetSegment(budget, out) : [], scale),
  };
}

export function getThemeName(budget?: Pick<Budget, 'kind' | 'bannerStatus'>): BudgetBreakdownThemes {
  if (!budget) return BudgetBreakdownThemes.UNDER_BUDGET;
  const { kind, bannerStatus } = budget;
  const isOver = bannerStatus === BannerStatus.OVER_BUDGET;
  if (!isOver && bannerStatus !== BannerStatus.UNDER_BUDGET) return kind;
  if (kind === BudgetKind.CURRENT) {
    return isOver ? BudgetBreakdownThemes.OVER_BUDGET : BudgetBreakdownThemes.UNDER_BUDGET;
  }
  if (kind === BudgetKind.PREVIOUS) {
    return isOver ? BudgetBreakdownThemes.PREVIOUS_UNSUCCESSFUL : BudgetBreakdownThemes.PREVIOUS_SUCCESSFUL;
  }
  return kind;
}

/** The first and the last day, for what is asked or shown about a period. */
export const getPeriod = ({ startDate, endDate }: Pick<Budget, 'startDate' | 'endDate'>) => ({
  from: readDate(startDate),
  to: readDate(endDate),
});

/** Payments of the pay that the budget follows, and whatever else came in. */
export function getSortedIncomes<T extends { recurringIncomeId?: string }>(
  transactions: readonly T[],
  mainIncomeIds: readonly string[] = [],
) {
  const isMain = ({ recurringIncomeId }: T) =>
    Boolean(recurringIncomeId && mainIncomeIds.includes(recurringIncomeId));
  return {
    mainIncomes: transactions.filter(isMain),
    otherIncomes: transactions.filter(transaction => !isMain(transaction)),
  };
}

/** The steps in their order, or with the bills last. */
export const billOrder = (steps: readonly ChecklistSteps[], isMovingBillsLast?: boolean): ChecklistSteps[] =>
  isMovingBillsLast && steps.includes(ChecklistSteps.BILLS)
    ? [...steps.filter(step => step !== ChecklistSteps.BILLS), ChecklistSteps.BILLS]
    : [...steps];

/** While a step is left to do. Without a checklist it gives nothing. */
export const shouldDisplayChecklist = (checklist?: BudgetChecklist) =>
  checklist && !Object.values(checklist).every(Boolean);

/** Whether nothing is due but the repayment of a cash advance. */
export const isJustSalaryAdvance = (bills?: readonly { description: string }[]) =>
  bills?.length === 1 && bills[0]!.description === BillDescription.FENU_ADVANCE;

const drawerRoutes = {
  [UpsellDrawer.INCOME]: Routes.BudgetIncomeUpsellDrawer,
  [UpsellDrawer.LIMIT]: Routes.BudgetLimitUpsellDrawer,
  [UpsellDrawer.PREVIEW]: Routes.BudgetPreviewUpsellDrawer,
  [UpsellDrawer.PREVIEW_REDUCED_FRICTION]: Routes.BudgetPreviewReducedFrictionUpsellDrawer,
  [UpsellDrawer.BILLS]: Routes.BudgetBillsUpsellDrawer,
  [UpsellDrawer.INCOME_V2]: Routes.BudgetIncomeUpsellDrawerV2,
  [UpsellDrawer.LIMIT_V2]: Routes.BudgetLimitUpsellDrawerV2,
  [UpsellDrawer.BILLS_V2]: Routes.BudgetBillsUpsellDrawerV2,
} as const satisfies Record<UpsellDrawer, RouteName>;
export const upsellDrawerRoutes: RouteName[] = Object.values(drawerRoutes);

/** The backend may know more drawers than this version of the app. */
export const getUpsellDrawerRoute = (drawer?: string | null) =>
  drawer && Object.hasOwn(drawerRoutes, drawer) ? drawerRoutes[drawer as UpsellDrawer] : undefined;
