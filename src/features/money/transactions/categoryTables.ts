/*
 * Decides which picture and background colour stand for a transaction category. Built-in
 * categories are looked up by id, and categories made by the user are matched by their emoji
 * against a fixed set of choices. `getCategoryDetails` tries both and always has an answer, while
 * the two smaller getters know only the built-in ones and may return undefined.
 */
import { SVGName } from '@/ui/icons/SVGName';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { SCREEN_WIDTH } from '@/ui/tokens/screenScaleUtils';
import { CategoryName, type TransactionCategory } from './transactionRecords';

/** What is in it counts neither as spending nor as income. */
export const EXCLUDED_CATEGORY_ID = CategoryName.EXCLUDED;
/**
 * Typed as plain strings, so that `includes` accepts an id that may be a user's own category and
 * not a `CategoryName`.
 */
export const INCOME_CATEGORIES: readonly string[] = [
  CategoryName.INCOME,
  CategoryName.SALARY,
  CategoryName.RECURRING_INCOME,
];

/**
 * The picture and its background belong together: bills and loans share a picture and differ in
 * colour only.
 */
type Look = { svgName: SVGName; backgroundColor: string };

/**
 * The `Record` type demands an entry for every `CategoryName`, so a new category does not compile
 * until it has a look here.
 */
const looks: Record<CategoryName, Look> = {
  [CategoryName.BANK_CHARGES]: {
    svgName: SVGName.FLAMING_BANK,
    backgroundColor: rebrandColors.naughtyNavy,
  },
  [CategoryName.EXCLUDED]: { svgName: SVGName.BOMB_LIT, backgroundColor: rebrandColors.blackTint3 },
  [CategoryName.BILLS]: { svgName: SVGName.SKULL_SPARKLE, backgroundColor: rebrandColors.greenTint3 },
  [CategoryName.CASH]: { svgName: SVGName.COINS_BILL, backgroundColor: rebrandColors.purpleTint3 },
  [CategoryName.EATING_OUT]: { svgName: SVGName.BIG_LIPS, backgroundColor: rebrandColors.greenTint1 },
  [CategoryName.ENTERTAINMENT]: { svgName: SVGName.ACE_SPADES, backgroundColor: rebrandColors.blueTint1 },
  [CategoryName.EXPENSES]: {
    svgName: SVGName.DOLLAR_BILL_EXPENSES,
    backgroundColor: rebrandColors.redTint1,
  },
  [CategoryName.GENERAL]: { svgName: SVGName.FLAMING_BOX, backgroundColor: rebrandColors.purpleTint2 },
  [CategoryName.GROCERIES]: { svgName: SVGName.CHERRY_VISION, backgroundColor: rebrandColors.redTint2 },
  [CategoryName.HOLIDAYS]: { svgName: SVGName.COCKTAIL_JUG, backgroundColor: colors.blueMagenta },
  [CategoryName.INCOME]: { svgName: SVGName.MONEY_BAG, backgroundColor: rebrandColors.bullishBlue },
  [CategoryName.SALARY]: { svgName: SVGName.CALENDAR, backgroundColor: rebrandColors.greenTint2 },
  [CategoryName.SHOPPING]: { svgName: SVGName.GEM, backgroundColor: rebrandColors.purpleTint1 },
  [CategoryName.TRANSFER_OUT]: { svgName: SVGName.WINGED_DOLLAR, backgroundColor: rebrandColors.blue },
  [CategoryName.TRANSPORT]: {
    svgName: SVGName.ROLLER_SKATES,
    backgroundColor: rebrandColors.bullishBlue,
  },
  [CategoryName.RECURRING_INCOME]: { svgName: SVGName.SHUFFLE, backgroundColor: rebrandColors.blueTint3 },
  [CategoryName.SAVINGS]: { svgName: SVGName.PIGGY_BANK, backgroundColor: rebrandColors.blueTint2 },
  [CategoryName.LOANS]: { svgName: SVGName.SKULL_SPARKLE, backgroundColor: rebrandColors.redTint3 },
};

/** What the user chooses from for a category of their own. Other features choose by position, too. */
export const customCategories = [
  { emoji: '🥡', color: rebrandColors.greenTint2, svg: SVGName.TAKE_OUT },
  { emoji: '🌿', color: rebrandColors.softCream, svg: SVGName.ILLICIT },
  { emoji: '🍕', color: rebrandColors.greenTint1, svg: SVGName.PIZZA_SLICE },
  { emoji: '☂️', color: rebrandColors.softCream, svg: SVGName.UMBRELLA },
  { emoji: '👁️', color: rebrandColors.purpleTint2, svg: SVGName.EYE },
  { emoji: '🧻', color: rebrandColors.redTint1, svg: SVGName.TOILET_PAPER },
  { emoji: '🍄', color: rebrandColors.jollyOrange, svg: SVGName.MUSHROOM },
  { emoji: '🩹', color: rebrandColors.purpleTint3, svg: SVGName.PLASTER },
  { emoji: '🔮', color: rebrandColors.jollyOrange, svg: SVGName.CRYSTAL_BALL },
  { emoji: '🚗', color: rebrandColors.greenTint3, svg: SVGName.CAR },
  { emoji: '🧊', color: rebrandColors.blueTint2, svg: SVGName.ICE_CUBE_MELT },
  { emoji: '🍨', color: rebrandColors.redTint3, svg: SVGName.ICE_CREAM },
  { emoji: '🍆', color: rebrandColors.greenTint3, svg: SVGName.AUBERGINE },
  { emoji: '🏖️', color: rebrandColors.blueTint2, svg: SVGName.SANDCASTLE },
  { emoji: '🦆', color: rebrandColors.blueTint1, svg: SVGName.RUBBER_DUCK },
  { emoji: '☠️', color: rebrandColors.naughtyNavy, svg: SVGName.POISON },
] as const;

/** The width of a cell where categories stand in a row that scrolls: the half one at the end says that it does. */
export const categoryIconWidth = SCREEN_WIDTH / 4.5;

/**
 * `Object.hasOwn` keeps inherited members out: with plain indexing, an id such as "constructor"
 * would find a function instead of a look. An id without an entry of its own gives undefined, and
 * that is what sends `getCategoryDetails` on to the emoji.
 */
const lookOf = (id = ''): Look | undefined =>
  Object.hasOwn(looks, id) ? looks[id as CategoryName] : undefined;

/**
 * Undefined for a user's own category, so a caller has to bring its own fallback or use
 * `getCategoryDetails`.
 */
export const getSVGName = (categoryId?: string) => lookOf(categoryId)?.svgName;
/**
 * Reads the same entry as `getSVGName`, so for one id either both are found or neither is.
 */
export const getBackgroundColor = (categoryId?: string) => lookOf(categoryId)?.backgroundColor;

/**
 * The id comes first, so a built-in category keeps its look whatever its emoji. Otherwise the
 * emoji decides: '🍕' gives the pizza slice on `greenTint1`. With no match, or no category at all,
 * the result is the rubber duck on `litLavendar`, which differs from a chosen '🦆' on `blueTint1`.
 */
export function getCategoryDetails(category?: Pick<TransactionCategory, 'id' | 'emoji'>): Look {
  // Compares the whole string, so the stored emoji must be written exactly as in the list. '☂️'
  // carries a variation selector, and the bare character without it would not match.
  const chosen = customCategories.find(({ emoji }) => emoji === category?.emoji);
  return (
    lookOf(category?.id) ?? {
      svgName: chosen?.svg ?? SVGName.RUBBER_DUCK,
      backgroundColor: chosen?.color ?? rebrandColors.litLavendar,
    }
  );
}
