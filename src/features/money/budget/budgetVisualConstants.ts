import type { ImageSourcePropType } from 'react-native';
import { buildStartChatFlowPostback } from '@/features/assistant/chat/postbacks';
import { BudgetCycleType } from '@/features/money/income/incomeEnums';
import { Routes } from '@/navigation/routes';
import { ImageName, Images } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import type { DateArgument } from '@/utils/dates';
import { budgetCopy } from './budgetCopy';
import { BannerStatus, BudgetBreakdownThemes, BudgetKind, BudgetStage, ChecklistSteps } from './budgetEnums';
import { getThemeName } from './budgetHelpers';
import type { Budget } from './budgetRecords';

/** Sizes of the coin graph, in points. */
export const COIN_HEIGHT = 30;
export const COIN_WIDTH = 63;
/** Between each stack and the middle of the graph. */
export const COIN_STACK_GAP = 18;
export const COIN_GRAPH_HEIGHT = 180;

const copy = budgetCopy[BudgetStage.BREAKDOWN];

/** The picture over a period's graph, and the colour behind it. */
export const budgetHeaderThemes = {
  [BudgetBreakdownThemes.UNDER_BUDGET]: {
    image: ImageName.THUMBS_UP,
    backgroundColor: rebrandColors.naughtyNavy,
  },
  [BudgetBreakdownThemes.OVER_BUDGET]: { image: ImageName.PRAY, backgroundColor: rebrandColors.hotPink },
  [BudgetBreakdownThemes.CURRENT]: {
    image: ImageName.THUMBS_UP,
    backgroundColor: rebrandColors.naughtyNavy,
  },
  [BudgetBreakdownThemes.FUTURE]: { image: ImageName.FORTUNE, backgroundColor: rebrandColors.purple },
  [BudgetBreakdownThemes.PREVIOUS]: {
    image: ImageName.SKULL_STARS,
    backgroundColor: rebrandColors.bullishBlue,
  },
  [BudgetBreakdownThemes.PREVIOUS_SUCCESSFUL]: {
    image: ImageName.PARTY_POPPER,
    backgroundColor: rebrandColors.litLavendar,
  },
  [BudgetBreakdownThemes.PREVIOUS_UNSUCCESSFUL]: {
    image: ImageName.SKULL_STARS,
    backgroundColor: rebrandColors.deadBlue,
  },
} as const satisfies Record<BudgetBreakdownThemes, { image: ImageName; backgroundColor: string }>;

/** The backend may know kinds of periods that this version of the app doesn't. */
export const getHeaderTheme = (budget?: Pick<Budget, 'kind' | 'bannerStatus'>) =>
  budgetHeaderThemes[getThemeName(budget)] ?? budgetHeaderThemes[BudgetBreakdownThemes.CURRENT];

/** What the tab is called while it shows a period. */
export const getHeaderTitle = (budget?: Budget): string =>
  budget?.cycleType === BudgetCycleType.PAYCHECK
    ? getPaycheckBudgetHeaderString(getThemeName(budget))
    : getMonthlyBudgetHeaderString(budget?.startDate);

export function getPaycheckBudgetHeaderString(theme: BudgetBreakdownThemes): string {
  if (theme === BudgetBreakdownThemes.PREVIOUS) return copy.PREVIOUS;
  return theme === BudgetBreakdownThemes.FUTURE ? copy.FUTURE : copy.HEADER;
}

export const getMonthlyBudgetHeaderString = (startDate?: DateArgument): string =>
  startDate ? copy.MONTH_BUDGET(startDate) : copy.BUDGET_BREAKDOWN;

/** One of the two figures under the graph. */
export type BudgetStatusItem = {
  /** The name of the component that draws it. */
  ItemView:
    | 'BudgetHeader'
    | 'BudgetLocked'
    | 'BudgetHeaderOverBudget'
    | 'BudgetWithTarget'
    | 'BudgetSetTarget';
  amount?: number;
  header?: string;
  subheader?: string;
  budgetType: BudgetCycleType;
  /** It can't be pressed. */
  hideCta?: boolean;
};

const isPrevious = ({ kind }: Budget) => kind === BudgetKind.PREVIOUS;
const isCurrent = ({ kind }: Budget) => kind === BudgetKind.CURRENT;

const getPerDaySlide = ({ leftPerDay, cycleType }: Budget): BudgetStatusItem => ({
  ItemView: 'BudgetHeader',
  amount: leftPerDay,
  subheader: copy.PER_DAY,
  budgetType: cycleType,
});
const getOverBudgetSlide = ({ cycleType }: Budget): BudgetStatusItem => ({
  ItemView: 'BudgetHeaderOverBudget',
  header: copy.IT_HAPPENS,
  subheader: copy.WATCH_OUT,
  budgetType: cycleType,
});

/** What is over has only its first figure. */
const hideItems = (budget: Budget, items: BudgetStatusItem[]) =>
  isPrevious(budget) ? items.slice(0, 1) : items;

const overBudgetItems = (budget: Budget, ItemView: BudgetStatusItem['ItemView']) =>
  hideItems(budget, [
    {
      ItemView,
      amount: budget.leftAfterBills,
      header: isCurrent(budget) ? copy.OVERSPENDING : copy.OVERSPENT,
      budgetType: budget.cycleType,
      hideCta: !isCurrent(budget),
    },
    getOverBudgetSlide(budget),
  ]);
const underBudgetItems = (budget: Budget, ItemView: BudgetStatusItem['ItemView'], hideCta: boolean) =>
  hideItems(budget, [
    {
      ItemView,
      amount: budget.leftAfterBills,
      header: isPrevious(budget) ? copy.LEFT_OVER : copy.LEFT_TO_SPEND,
      budgetType: budget.cycleType,
      hideCta,
    },
    getPerDaySlide(budget),
  ]);

export const overBudgetWithTargetItems = (budget: Budget) => overBudgetItems(budget, 'BudgetWithTarget');
export const overBudgetNoTargetItems = (budget: Budget) => overBudgetItems(budget, 'BudgetSetTarget');
export const underBudgetWithTargetItems = (budget: Budget) =>
  underBudgetItems(budget, 'BudgetWithTarget', !isCurrent(budget));
/** What is left of a paycheck needs no limit. */
export const underBudgetNoTargetItems = (budget: Budget) =>
  underBudgetItems(budget, 'BudgetSetTarget', !isCurrent(budget) || budget.cycleType === 'paycheck');
export const lockedBudgetItems = ({ cycleType }: Budget): BudgetStatusItem[] => [
  { ItemView: 'BudgetLocked', header: copy.LEFT_TO_SPEND, budgetType: cycleType },
  { ItemView: 'BudgetLocked', header: copy.PER_DAY, budgetType: cycleType },
];

/** Locked while neither the income nor a limit is set up. */
export function getBudgetStatusItem(budget: Budget, isLocked?: boolean): BudgetStatusItem[] {
  if (isLocked) return lockedBudgetItems(budget);
  if (budget.bannerStatus === BannerStatus.OVER_BUDGET) {
    return budget.targetAmount ? overBudgetWithTargetItems(budget) : overBudgetNoTargetItems(budget);
  }
  return budget.targetAmount ? underBudgetWithTargetItems(budget) : underBudgetNoTargetItems(budget);
}

/**
 * The tiles of the checklist. `bannerIndex` is where a tile's middle lies, in half tiles; in the test of another order
 * the bills come last.
 */
export const checklistStepThemes = (isTest?: boolean) => ({
  [ChecklistSteps.INCOME]: {
    imageName: ImageName.FLYIN_MONEY,
    imageSize: 53,
    header: 'Add Income',
    background: rebrandColors.litLavendar,
    textColor: rebrandColors.white,
    bannerText: "Payday's coming",
    bannerIndex: 1,
  },
  [ChecklistSteps.BILLS]: {
    imageName: ImageName.SKULLS_STARS,
    imageSize: 53,
    header: 'My Bills',
    background: rebrandColors.bullishBlue,
    textColor: rebrandColors.white,
    bannerText: "I'll keep you in the loop on those",
    bannerIndex: isTest ? 5 : 3,
  },
  [ChecklistSteps.LIMIT]: {
    imageName: ImageName.LIFESAVER_CHEESE,
    imageSize: 60,
    header: 'Spend Limit',
    background: rebrandColors.redTint1,
    textColor: rebrandColors.black,
    bannerText: "I'll keep you in check",
    bannerIndex: isTest ? 3 : 5,
  },
});

export const checklistRoutes = {
  [ChecklistSteps.INCOME]: Routes.IncomeIntroScreenNew,
  [ChecklistSteps.BILLS]: Routes.BillsIntroScreen,
  [ChecklistSteps.LIMIT]: Routes.LimitIntroScreen,
} as const;

const question = (text: string, key: string) => ({
  text,
  postback: buildStartChatFlowPostback(`BUDGET_GONE_WRONG#key=${key}`),
});
/** What may be wrong with a budget. The assistant takes it from there. */
export const budgetQuestions = [
  question("Income isn't right", 'income_incorrect'),
  question('My bills are missing/incorrect', 'bills_incorrect'),
  question("Categories aren't working", 'categories_not_working'),
  question("My budget doesn't look right", 'budget_incorrect'),
  question('How does this thing work', 'help_me'),
];

/** Pictures around the text that ends the income step; each is drawn at all of its places. */
export const doneInterstitialPositions = [
  {
    width: 200,
    height: 200,
    icon: ImageName.THUMBS_UP,
    positions: [{ top: scaleHeight(50, 70), right: -40 }],
  },
  {
    width: 75,
    height: 75,
    icon: ImageName.THUMBS_UP,
    positions: [{ bottom: scaleHeight(100, 190), right: 0 }],
  },
  {
    width: 125,
    height: 125,
    icon: ImageName.THUMBS_UP,
    positions: [{ top: 0, left: 50 }, { bottom: scaleHeight(50, 140) }],
  },
];

/** Stand in for the merchants of bills that are still to be found. */
export const defaultMerchants: { icon: ImageSourcePropType }[] = [
  { icon: Images[ImageName.PHONE] },
  { icon: Images[ImageName.POPCORN_BOMB] },
  { icon: Images[ImageName.UMBRELLA] },
];
