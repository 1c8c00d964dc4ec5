/*
 * Checks the budget's coin stacks, colour themes, status items, sorting helpers and texts by
 * comparing them with literal results. Amounts go in as small records, which the helpers here turn
 * into section lists and turn back into counts, so a row shows just the numbers that matter. The
 * coin cases run from one stack with its rounding up to the whole graph with both stacks. Periods
 * are built on defaultBudget, and the last test fixes the clock because its texts count days from
 * today.
 */
import { budgetCopy } from './budgetCopy';
import { BudgetStage, ChecklistSteps } from './budgetEnums';
import {
  billOrder,
  getAttributes,
  getSegmentArray,
  getSortedIncomes,
  getThemeName,
  getUpsellDrawerRoute,
  isJustSalaryAdvance,
  sortMoneyIn,
} from './budgetHelpers';
import type { Budget, BudgetSectionAmount } from './budgetRecords';
import { defaultBudget } from './budgetSelectors';
import { getBudgetStatusItem } from './budgetVisualConstants';

/**
 * The sections keep the order in which the keys are written, and that order counts: when two
 * segments are equally large, getSegmentArray cuts the first one. A record holds a type once, so a
 * list that repeats a type has to be built by hand, as the test with many small amounts does.
 */
const items = (amounts: Record<string, number>) =>
  Object.entries(amounts).map(([type, amount]) => ({ type, amount }) as BudgetSectionAmount);
/**
 * Drops the order of the segments. Where the order is part of the result, as in the graph test,
 * the arrays themselves are compared.
 */
const counts = (segments: { type: string; segmentCount: number }[]) =>
  Object.fromEntries(segments.map(({ type, segmentCount }) => [type, segmentCount]));

// On a scale of 2000 a coin is worth 2000 / 13, about 153.8. So 50 is 0.3 of a coin and still
// shows one, while 700 is 4.55 and rounds to 5. Two amounts of 1000 are 6.5 coins each and round
// to 7 and 7, one more than the 13 that fit, and the first gives it up. With a scale of 0 the
// ratio is infinite, which counts as no coins.
it.each([
  ['any amount one coin', { Income: 50 }, 2000, { Income: 1 }],
  ['a full stack what equals the scale', { Income: 2000 }, 2000, { Income: 13 }],
  ['the nearest number of coins', { Due: 700, Spent: 300 }, 2000, { Due: 5, Spent: 2 }],
  [
    'one coin less to the first of two that round up',
    { Income: 1000, Other: 1000 },
    2000,
    { Income: 6, Other: 7 },
  ],
  ['nothing on a scale of nothing', { Income: 5 }, 0, { Income: 0 }],
  ['nothing below zero', { Income: -5 }, 100, { Income: 0 }],
])('gives %s', (_, amounts, scale, expected) => {
  expect(counts(getSegmentArray(items(amounts), scale))).toEqual(expected);
});

// Twenty amounts of 1 get one coin each, 7 more than fit. The excess is taken off one segment
// after another, so seven of them end at 0: the limit of 13 wins over the rule that an amount
// shows at least one coin.
it('never draws more coins than fit, however many small amounts there are', () => {
  const many = Array.from({ length: 20 }, () => ({ type: 'Spent', amount: 1 }) as const);
  const drawn = getSegmentArray(many, 2000).map(({ segmentCount }) => segmentCount);
  expect(drawn.reduce((a, b) => a + b)).toBe(13);
  expect(Math.min(...drawn)).toBe(0);
});

// The scale is 2000, the largest of 2000 in, 1200 out and the limit of 1500. The limit leaves 1500
// - 1200 = 300, which is 1.95 coins and so 2. Of the two advances just the first is drawn, and
// Income falls out because it is 0.
it('draws both stacks on one scale, the advance and what the limit leaves on top', () => {
  const budget = {
    moneyIn: items({ Other: 1000, PendingSalaryAdvance: 1000, MatchedSalaryAdvance: 10, Income: 0 }),
    moneyInTotal: 2000,
    moneyOut: items({ Due: 700, Spent: 500 }),
    moneyOutTotal: 1200,
    targetAmount: 1500,
  };
  expect(getAttributes(budget)).toEqual({
    inSegments: [
      { type: 'PendingSalaryAdvance', segmentCount: 6 },
      { type: 'Other', segmentCount: 7 },
    ],
    outSegments: [
      { type: 'Limit', segmentCount: 2 },
      { type: 'Due', segmentCount: 5 },
      { type: 'Spent', segmentCount: 3 },
    ],
  });
  // With nothing drawn as spent or due, the headroom of the limit isn't drawn either.
  expect(getAttributes({ ...budget, moneyOut: items({ Spent: 0 }) }).outSegments).toEqual([]);
  // A limit of 1000 is already exceeded by the 1200 that went out, so it gets no segment.
  expect(counts(getAttributes({ ...budget, targetAmount: 1000 }).outSegments)).not.toHaveProperty('Limit');
  // Called directly, sortMoneyIn keeps the zero Income, since getAttributes is what filters zeros.
  // Four sections become three because the second advance goes.
  expect(sortMoneyIn(budget.moneyIn)).toHaveLength(3);
});

/**
 * What a row leaves out comes from defaultBudget: a current paycheck period with a limit of 0,
 * which stands for no limit in the rows below.
 */
const period = (fields: Partial<Budget>): Budget => ({
  ...defaultBudget,
  leftAfterBills: 70,
  leftPerDay: 5,
  ...fields,
});

// Just over_budget and under_budget change the colours, and just for current and previous periods.
// Any other status, and any future period, falls back to the kind itself as the theme.
it.each([
  [{ kind: 'current', bannerStatus: 'over_budget' }, 'over_budget'],
  [{ kind: 'current', bannerStatus: 'day_one' }, 'current'],
  [{ kind: 'previous', bannerStatus: 'under_budget' }, 'previous_successful'],
  [{ kind: 'previous', bannerStatus: 'no_spending' }, 'previous'],
  [{ kind: 'future', bannerStatus: 'over_budget' }, 'future'],
] as const)('shows %j in its own colours', (fields, theme) => {
  expect(getThemeName(fields)).toBe(theme);
  expect(getThemeName()).toBe('under_budget');
});

it.each([
  [
    'current, over its limit',
    { bannerStatus: 'over_budget', targetAmount: 9 },
    ['BudgetWithTarget', 'Overspending', false],
  ],
  [
    'past, over without a limit',
    { kind: 'previous', bannerStatus: 'over_budget' },
    ['BudgetSetTarget', 'overspent', true],
  ],
  ['past, within its limit', { kind: 'previous', targetAmount: 9 }, ['BudgetWithTarget', 'left over', true]],
  [
    'current monthly one without a limit',
    { cycleType: 'monthly' },
    ['BudgetSetTarget', 'left to spend', false],
  ],
  ['current paycheck without a limit', { cycleType: 'paycheck' }, ['BudgetSetTarget', 'left to spend', true]],
] as [string, Partial<Budget>, unknown[]][])('says what is left of a %s', (_, fields, expected) => {
  // A previous period gives one item, the others give two. When the second argument is true, two
  // locked items come back whatever the kind.
  const [first, ...others] = getBudgetStatusItem(period(fields));
  expect([first!.ItemView, first!.header, first!.hideCta]).toEqual(expected);
  expect(others).toHaveLength(fields.kind === 'previous' ? 0 : 1);
  expect(getBudgetStatusItem(period(fields), true).map(({ ItemView }) => ItemView)).toEqual([
    'BudgetLocked',
    'BudgetLocked',
  ]);
});

it('knows the main pay, a lone advance, the order of steps and the drawers', () => {
  // The empty record has no recurringIncomeId and so can't be a main income. Without a list of
  // main ids, all three count as other incomes.
  const incomes = [{ recurringIncomeId: 'pay' }, { recurringIncomeId: 'gig' }, {}];
  expect(getSortedIncomes(incomes, ['pay'])).toEqual({
    mainIncomes: [incomes[0]],
    otherIncomes: [incomes[1], incomes[2]],
  });
  expect(getSortedIncomes(incomes).otherIncomes).toHaveLength(3);
  expect([[], [{ description: 'Fenu Advance' }], [{ description: 'Rent' }]].map(isJustSalaryAdvance)).toEqual(
    [false, true, false],
  );
  const { BILLS, INCOME, LIMIT } = ChecklistSteps;
  expect(billOrder([BILLS, INCOME, LIMIT], true)).toEqual([INCOME, LIMIT, BILLS]);
  // Every object inherits a toString, so a plain lookup would return a function here. The check
  // for own keys makes an unknown drawer give undefined.
  expect([getUpsellDrawerRoute('limit_v2'), getUpsellDrawerRoute('toString')]).toEqual([
    'BudgetLimitUpsellDrawerV2',
    undefined,
  ]);
});

it('writes numbers and days into its texts', () => {
  // Months count from 0, so this is 10 March 2027. The hour is in the afternoon to show that whole
  // calendar days are counted: 13 March is 3 days away, not two and a half.
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 15) });
  const breakdown = budgetCopy[BudgetStage.BREAKDOWN];
  const { INCLUDING_BILLS, LEFT_FROM_PAYCHECK } = budgetCopy[BudgetStage.TARGET_SETTING];
  const widget = budgetCopy.BUDGET_PROGRESS_WIDGET;
  // Results and expected texts are paired by position, so a new call needs its text at the same
  // place. What is left is rounded down: 12.9 gives $12, 0.99 counts as breaking even and -0.5
  // gives $-1. The subtractions are there because decimal fractions are inexact in floating point,
  // and the text must not show it.
  expect([
    breakdown.FOUND_BILLS(0),
    breakdown.FOUND_BILLS(1),
    breakdown.FOUND_BILLS(4),
    breakdown.CONFIRM_THEM(1),
    breakdown.DAYS_LEFT_AFTER_BUDGET('2027-03-13'),
    breakdown.DAYS_LEFT_AFTER_BUDGET('2027-03-10'),
    breakdown.DAYS_LEFT_AFTER_BUDGET('2027-03-09'),
    breakdown.PROGRESS_PILL({ income: true, bills: false, limit: true }),
    breakdown.DUE_DATE('2027-03-05'),
    breakdown.MONTH_BUDGET('2027-03-01'),
    LEFT_FROM_PAYCHECK('$', 12.9),
    LEFT_FROM_PAYCHECK('$', 0.99),
    LEFT_FROM_PAYCHECK('$', -0.5),
    LEFT_FROM_PAYCHECK('$', 1000.1 - 500.1),
    INCLUDING_BILLS('$', 0),
    INCLUDING_BILLS('$', 1234.5),
    widget.LEFT_AFTER_BILLS(-1234.5, '$'),
    widget.LEFT_PER_DAY(3.456, '$'),
    budgetCopy[BudgetStage.LIMIT_SETTING].CHAT_SETTER_TIP(1219.7 - 600),
    budgetCopy.CATEGORY_TOTAL('5'),
    budgetCopy.CATEGORY_TOTAL('5', '20'),
  ]).toEqual([
    'Fenu found some bills...\n',
    'Fenu found 1 bill...\n',
    'Fenu found 4 bills...\n',
    "Check if she's got it right",
    '3 days until payday',
    '0 days since payday',
    '1 day since payday',
    '2 of 3 complete',
    'Due 03/05',
    "March's BREAKDOWN",
    '$12 left from income',
    'Breaking even with your income',
    '$-1 needed from balance',
    '$500 left from income',
    'Including all bills',
    'Including $1235 of bills',
    '-$1,235',
    '$3.46',
    'Tip: below <user_currency>619.7 helps you save',
    '<user_currency>5',
    '<user_currency>5 / <user_currency>20',
  ]);
});
