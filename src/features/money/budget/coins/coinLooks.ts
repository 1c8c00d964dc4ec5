/*
 * Maps each budget section to its label, its label colours and the two coin pictures that
 * alternate in a stack. The entries are built by one small helper, and sections that look alike
 * share an entry.
 */
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { BudgetSections } from '../budgetEnums';

/**
 * The record below is typed over the whole of BudgetSections, so a new section doesn't compile
 * until it has a look.
 */
type Look = {
  label: string;
  labelColor: string;
  labelBackground: string;
  /** Coins lie on each other in turns. */
  coins: readonly [odd: ImageName, even: ImageName];
};

const { black, white, jollyOrange, purpleTint1, greenTint3 } = rebrandColors;
const FRESH_GREEN = '#7BFF98';

const gold = [ImageName.COIN_GOLD, ImageName.COIN_GOLD_ALTERNATIVE] as const;
const silver = [ImageName.COIN_SILVER, ImageName.COIN_SILVER_ALTERNATIVE] as const;
const purple = [ImageName.COIN_PURPLE, ImageName.COIN_PURPLE_ALTERNATIVE] as const;
const green = [ImageName.COIN_GREEN, ImageName.COIN_GREEN_ALTERNATIVE] as const;
/**
 * Both places hold the same picture, so ghost coins don't alternate. The pair is still needed, as
 * the type asks for two.
 */
const ghost = [ImageName.COIN_GHOST, ImageName.COIN_GHOST] as const;

/**
 * Text is black unless a fourth argument says otherwise, as for Due, which is white on purple.
 */
const look = (
  label: string,
  labelBackground: string,
  coins: Look['coins'],
  labelColor: string = black,
): Look => ({ label, labelBackground, coins, labelColor });
/**
 * One object for four of the salary advance sections; the pending one copies it and only swaps the
 * coins for ghosts.
 */
const advance = look('Advance', '#B6CAFF', silver);

/** How each kind of money looks in the chart. */
export const coinLooks: Record<BudgetSections, Look> = {
  [BudgetSections.INCOME]: look('Income', jollyOrange, gold),
  [BudgetSections.OTHER]: look('Other', FRESH_GREEN, silver),
  [BudgetSections.DUE]: look('Due', purpleTint1, purple, white),
  [BudgetSections.SAVED]: look('Saved', FRESH_GREEN, green),
  [BudgetSections.SPENT]: look('Spent', jollyOrange, gold),
  [BudgetSections.TARGET]: look('Limit', greenTint3, ghost),
  [BudgetSections.PENDING_SALARY_ADVANCE]: { ...advance, coins: ghost },
  [BudgetSections.MATCHED_SALARY_ADVANCE]: advance,
  [BudgetSections.NEWLY_MATCHED_SALARY_ADVANCE]: advance,
  [BudgetSections.NON_MATCHED_SALARY_ADVANCE]: advance,
  [BudgetSections.NEWLY_NON_MATCHED_SALARY_ADVANCE]: advance,
};
