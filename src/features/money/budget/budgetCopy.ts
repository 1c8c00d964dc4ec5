/*
 * Holds the texts of the budget feature in one constant object: plain strings where the wording is
 * fixed, and functions where it depends on amounts, dates, counts or a status. General texts sit
 * at the top level, and those of a stage under its BudgetStage value, in places split again by
 * checklist step. The functions keep no state and return a string. Currency either comes in as a
 * symbol or stays in the text as a placeholder. DAYS_LEFT_AFTER_BUDGET also asks the clock, so its
 * result changes as days pass.
 */
import { differenceInCalendarDays } from 'date-fns';
import { sumList } from '@/features/money/transactions/transactionLists';
import { getCurrentDate } from '@/utils/clock';
import {
  type DateArgument,
  formatDate,
  MONTH_DAY_FORMAT_ABBREVIATED,
  readDate,
  singularOrPlural,
} from '@/utils/dates';
import { money } from '@/utils/money';
import { pluralise } from '@/utils/text';
import { BudgetSections, BudgetStage, ChecklistSteps } from './budgetEnums';
import type { BudgetChecklist } from './budgetRecords';

/**
 * These serve as computed keys below, so the texts are found by the step's value, such as
 * 'income'. They must be set before budgetCopy, because its keys are worked out while the object
 * is being built.
 */
const { INCOME, BILLS, LIMIT } = ChecklistSteps;

/**
 * Gives both ends the same format. Without one, undefined goes on to formatDate, which then
 * decides how the dates look. The order of the two dates is not checked.
 */
const dateRange = (start: DateArgument, end: DateArgument, format?: string) =>
  `${formatDate(start, format)} - ${formatDate(end, format)}`;
/** Differences of amounts carry the dust of binary fractions. */
const dusted = (amount: number) => sumList([{ amount }]);

/**
 * The "as const" at the end keeps each text as its literal type and makes the object read-only for
 * the compiler. Stage keys share the top level with the general texts, so a new stage value must
 * not equal a name already used there.
 */
export const budgetCopy = {
  TITLE: 'Budget',
  LINE_1: 'You can',
  LINE_2: 'Do This',
  MONEY_IN: 'In',
  MONEY_OUT: 'Out',
  // A section without news gives an empty string, and so does no section at all. That includes the
  // matched and non-matched advances once they are no longer new, so a caller can test the result
  // to see whether there is anything to say.
  BUBBLE_TEXT: (type?: BudgetSections) => {
    if (type === BudgetSections.PENDING_SALARY_ADVANCE) return 'Advance arriving soon';
    const isNew =
      type === BudgetSections.NEWLY_MATCHED_SALARY_ADVANCE ||
      type === BudgetSections.NEWLY_NON_MATCHED_SALARY_ADVANCE;
    return isNew ? 'Your advance has arrived' : '';
  },
  REFRESH: 'Refresh budget',
  /** Takes the time that has passed in words: "2 minutes". */
  LAST_UPDATED: (elapsed: string) => `Last refreshed ${elapsed} ago`,
  // Wrapped rather than assigned directly, so that callers cannot pass a format of their own.
  DATE_RANGE_STRING: (start: DateArgument, end: DateArgument) => dateRange(start, end),
  REMOVE_DRAWER_HEADER: "Here's what's new",
  REMOVE_DRAWER_TEXT:
    'Budget by paycheck (or by month if you want), exclude bills from your spending, get daily spend limits, and more',
  REMOVE_DRAWER_CTA: 'Upgrade my budget',
  REMOVED_BUDGET: 'Successfully removed your budget',
  RECEIVED_THIS_BUDGET: 'Received this budget',
  DECLINE_INCOME_API_FAILURE: "Whoops that didn't work, try again please?",
  SET_INCOME_COMPLETED_FAILURE: 'We were unable to set income as completed',
  UPSELL_SUCCESS_HEADER: 'Boom.\nSpend\nLimit Set',
  GO: 'Take a look 👀',
  INCOME_UNMATCHED_TITLE: "Where'd the fun stuff go?",
  // The limit is a string, so "0" counts as present and is shown; only an empty or absent limit
  // drops the part after the slash. The currency placeholder is left in the result for whoever
  // renders it.
  CATEGORY_TOTAL: (spent: string, limit?: string) =>
    `<user_currency>${spent}${limit ? ` / <user_currency>${limit}` : ''}`,
  NO_INCOME: "I don't have an income",

  BUDGET_PROGRESS_WIDGET: {
    HEADER: 'Budget Breakdown',
    LEFT_AFTER_BILLS_LABEL: 'remaining',
    // Mind the order: callers give the amount first, while money takes the symbol first. The other
    // amount texts that call money swap the two in the same way.
    LEFT_AFTER_BILLS: (amount: number, symbol: string) => money(symbol, amount, 0),
    LEFT_PER_DAY_LABEL: 'per day',
    LEFT_PER_DAY: (amount: number, symbol: string) => money(symbol, amount, 2),
    DAYS_LEFT_LABEL: 'left',
    // The number is printed as it comes, with no lower bound: 5 gives "5d" and 0 gives "0d".
    DAYS_LEFT: (days: number) => `${days}d`,
  },

  WEEKEND_SPENDING: {
    CATEGORY_SETUP_INTERACTIVE_MESSAGE: {
      HEADER: 'Set a weekend budget',
      CTA: 'I can do this 💪',
      TOTAL: 'total',
      INACTIVE: '<user_currency>0',
      TOTAL_AMOUNT: (amount: number, symbol: string) => money(symbol, amount, 0),
    },
    SUMMARY_MESSAGE: {
      TOTAL: (amount: number, symbol: string) => money(symbol, amount, 2),
      // Only the exact text "overbudget" reads as over. Any other status, or none, reads as under.
      TOTAL_SUBTITLE: (status?: string) => `Total ${status === 'overbudget' ? 'over' : 'under'} budget`,
    },
  },

  [BudgetStage.BREAKDOWN]: {
    HEADER: 'Paycheck Breakdown',
    BUDGET_BREAKDOWN: 'Budget Breakdown',
    PREVIOUS: 'Last paycheck',
    FUTURE: 'Next paycheck',
    // Names the whole month of the date given: a day in March gives "March's BREAKDOWN".
    MONTH_BUDGET: (date: DateArgument) => `${formatDate(date, 'MMMM')}'s BREAKDOWN`,
    LEFT_TO_SPEND: 'left to spend',
    LEFT_OVER: 'left over',
    OVERSPENDING: 'Overspending',
    OVERSPENT: 'overspent',
    PER_DAY: 'per day',
    IT_HAPPENS: 'IT HAPPENS',
    WATCH_OUT: 'Watch out for these',
    LEFT_UNTIL: 'until',
    OVER_LIMIT: 'over',
    NEXT_STEPS: 'Next steps',
    // Counts the truthy values against the number of keys, so three steps with two done give "2 of
    // 3 complete". Any field added to the checklist counts as a step here, so it should hold
    // nothing else.
    PROGRESS_PILL: (checklist: BudgetChecklist) => {
      const steps = Object.values(checklist);
      return `${steps.filter(Boolean).length} of ${steps.length} complete`;
    },
    // The template adds no number itself; the count has to come out of singularOrPlural along with
    // the word.
    DAYS_LEFT: (days: number) => `${singularOrPlural('day', days)} left`,
    DAYS_LEFT_AFTER_BUDGET: (start: DateArgument) => {
      // Calendar days ignore the time of day: from 23:00 today to 01:00 tomorrow counts as 1,
      // though only two hours lie between. The result is positive for a start still ahead and
      // negative for one that has passed.
      const days = differenceInCalendarDays(readDate(start), getCurrentDate());
      // The direction is told by the word, so the sign is taken off the number first: 3 reads as
      // "until" and -3 as "since", both with a count of 3. On the day itself the difference is 0,
      // which falls to "since".
      return `${singularOrPlural('day', Math.abs(days))} ${days > 0 ? 'until' : 'since'} payday`;
    },
    DAYS_LEFT_PAST_BUDGET: 'RIP budget',
    FEEDBACK_TEXT: 'Something not right?',
    GAINING: 'GAINING',
    INCOME: 'Income',
    IGNORING: 'IGNORING',
    EXCLUDED: 'Excluded',
    SPENDING: 'SPENDING',
    EDIT_CATEGORIES: 'edit categories',
    OTHER_INCOME: 'Other Income',
    BILLS_DUE: 'BILLS DUE',
    BILLS_THIS_BUDGET: 'Bills this budget',
    FUTURE_BILLS: 'Future bills',
    THIS_BUDGET: 'this budget',
    CONFIRM_BILLS: 'That is correct',
    ADD_NEW_BILL: 'Add a bill',
    ADD_A_BILL: 'Add a bill',
    DUE_DATE: (date: DateArgument) => `Due ${formatDate(date, 'MM/DD')}`,
    INCOMPLETE: '⏱ 2 mins',
    // A count of 0 is worded as "some", so the sentence never claims that zero bills were found; 3
    // puts the number itself in. The text ends in a line break, so whatever is joined to it starts
    // on a new line.
    FOUND_BILLS: (count: number) =>
      `Fenu found ${count > 0 ? count : 'some'} ${pluralise(count, 'bill')}...\n`,
    // Meant to agree with FOUND_BILLS for the same count: only 1 takes "it", and 0, worded there
    // as "some", takes "them".
    CONFIRM_THEM: (count: number) => `Check if she's got ${count === 1 ? 'it' : 'them'} right`,
    BILLS_SET_UP: 'Set up bills now',
    ADD_BILLS: 'Add bills',
    SET_UP_BILLS: 'Set up the rest of your bills to\ntrack your ins vs outs.',
    GET_STARTED: 'Get started',
    // Leaving the flag out counts as not being in a paycycle and speaks of the week. The text ends
    // in a space, which matters to anything joined after it or compared with it.
    NO_UPCOMING_BILLS: (isPaycycle?: boolean) =>
      `No more bills ${isPaycycle ? 'in this paycycle' : 'this week'} `,
  },

  [BudgetStage.NO_INCOME]: {
    NO_INCOME_HEADER: 'Budget Breakdown',
    NO_INCOME_TITLE: "SOMETHING'S\nNOT RIGHT",
    NO_INCOME_SUBTITLE: "Fenu can't make you a budget\nif she doesn't know your income",
    NO_INCOME_BUTTON: 'Set up income',
  },

  [BudgetStage.FEEDBACK]: {
    FEEDBACK_TITLE: 'Describe what needs fixing',
    FEEDBACK_PLACEHOLDER: 'Be as specific as you can',
  },

  [BudgetStage.SURVEY]: { CLEAR: 'Clear' },

  [BudgetStage.SETTINGS]: {
    TITLE: 'Budget Settings',
    SUBTITLE: 'Tweak your budget',
    LINKED: 'Linked paycheck',
  },

  [BudgetStage.WRONG]: {
    TITLE: 'How do I work this thing?',
    SUBTITLE: 'Pick your problem:',
    NONE: 'None of these?',
    CTA: 'Tell us a bit more ✍\uFE0F',
  },

  [BudgetStage.CUSTOMIZE_UPSELL]: {
    [INCOME]: {
      TITLE: 'Thrive from pay to pay',
      SUBTITLE: "Adding your income lets your budget reset every time you get paid, so you don't go over",
      CTA: 'Add my income 💸',
      SECONDARY_CTA: 'No income? Set a spending limit',
    },
    [LIMIT]: {
      TITLE: 'Know your limits',
      SUBTITLE:
        'Save a little cheese by setting up a spend limit. It can help keep funds afloat and overspending at bay',
      CTA: 'Set spending limit 👊',
      SECONDARY_CTA: 'Add my income instead',
    },
    [BILLS]: {
      TITLE: 'Kill them bills',
      SUBTITLE:
        "Obviously, bills suck. The hard job's done to find your bills, so just check they're ok... Ok?",
      CTA: 'Check my bills 🙌',
      SECONDARY_CTA: 'Just set a spending limit',
    },
  },

  [BudgetStage.CUSTOMIZE_UPSELL_V2]: {
    [INCOME]: {
      TITLE: 'Got any income to add here?',
      SUBTITLE: 'Add income to get personalized budget updates. No income? Easy. Set a spend limit',
      CTA: 'Add income 💰',
      SECONDARY_CTA: "I don't have income",
    },
    [LIMIT]: {
      TITLE: 'Set a spend limit, gain control',
      SUBTITLE: 'Choose your spend limits, and Fenu\nwill tell you what you can afford',
      CTA: 'Set spend limit 💪',
      SECONDARY_CTA: undefined,
    },
    [BILLS]: {
      TITLE: 'Hey, quickly verify your bills',
      SUBTITLE: 'Fenu did the hard part and flagged\nyour bills. All you have to do is\ncheck ‘em',
      CTA: 'Verify bills ⚡\uFE0F',
      SECONDARY_CTA: undefined,
    },
  },

  [BudgetStage.TARGET_SETTING]: {
    ONLY_SPEND: 'I ONLY WANT TO SPEND',
    // A total that is zero or below names no figure and falls back to the general wording.
    // Otherwise it is rounded to the nearest whole number: 120.5 shows as 121.
    INCLUDING_BILLS: (symbol: string, bills: number) =>
      bills > 0 ? `Including ${symbol}${Math.round(bills)} of bills` : 'Including all bills',
    LEFT_FROM_PAYCHECK: (symbol: string, amount: number) => {
      // The dust has to go before the floor, or a tiny error costs a whole unit: 8.2 - 0.2 comes
      // to 7.999999999999999 in binary fractions, which would floor to 7. Math.floor goes down on
      // both sides of zero, so 12.7 becomes 12 and -12.4 becomes -13.
      const left = Math.floor(dusted(amount));
      // Tested after the floor, so anything from 0 up to just under 1 counts as breaking even,
      // while a shortfall of 0.4 has already become -1 and does not.
      if (left === 0) return 'Breaking even with your income';
      return `${symbol}${left} ${left > 0 ? 'left from income' : 'needed from balance'}`;
    },
    BUTTON: 'Alright, I can do this',
  },

  [BudgetStage.LIMIT_SETTING]: {
    SET_LIMIT: 'SET YOUR LIMIT',
    CATEGORY_LIMITS: 'Category Limits',
    AVERAGE_SPENDING: 'Based on your average spending',
    INCLUDING_BILLS: 'Including all bills',
    INCLUDING_BILLS_V2: "Don't forget to include bills",
    LIMIT_DATE_RANGE: (start: DateArgument, end: DateArgument) => dateRange(start, end),
    // Differs from LIMIT_DATE_RANGE only in the format, which is applied to both ends.
    LIMIT_DATE_RANGE_V2: (start: DateArgument, end: DateArgument) =>
      dateRange(start, end, MONTH_DAY_FORMAT_ABBREVIATED),
    MONTHLY_SPENDS: 'Monthly Spends',
    OTHER_INCOME: 'Other Income',
    LIMIT_DRAWER_TITLE: 'Set your spending limit',
    LIMIT_DRAWER_BUTTON: 'Confirm',
    LIMIT_DRAWER_TITLE_V2: 'Set a limit',
    LIMIT_DRAWER_TEXT_V2: 'A monthly limit can keep you from over spending (pssst... you can edit it later)',
    LIMIT_DRAWER_BUTTON_V2: 'Limit set 💪',
    CHAT_TITLE: 'Set spending limit',
    CHAT_TABLE_INCOME: 'Your income',
    CHAT_TABLE_BILLS: 'Bills due',
    CHAT_TABLE_SPEND: 'Left to spend',
    CHAT_SETTER_TITLE: 'I want to spend:',
    // The amount is put into the text directly, so without dusted a value such as
    // 7.999999999999999 would be shown in full. Unlike LEFT_FROM_PAYCHECK, nothing here floors it
    // to a whole number, and the currency is a placeholder instead of a symbol passed in.
    CHAT_SETTER_TIP: (amount: number) => `Tip: below <user_currency>${dusted(amount)} helps you save`,
    CHAT_SETTER_SPEND: 'spend per day',
    CHAT_SETTER_CTA: 'Set my limit 💪',
  },

  [BudgetStage.PREVIEW]: {
    DRAWER_TITLE: 'Your money,\n less mystery',
    DRAWER_AFFORD: 'See what you can afford to spend',
    DRAWER_FACTOR: 'Factor in things like payday and bills',
    DRAWER_GOAL: 'Set a goal to keep on track',
    DRAWER_CTA: 'Show me',
    INCOME_DRAWER_TITLE: 'Tag your pay',
    INCOME_DRAWER_SUBTITLE: 'Is this your main income?',
    INCOME_DRAWER_TITLE_TEST: "Let's tag your pay",
    INCOME_DRAWER_SUBTITLE_TEST: 'Is this your main income?\n If not, speak now or forever be confused',
    INCOME_DRAWER_TITLE_V2: 'WELCOME TO BUDGET,\nIS THIS YOUR MAIN INCOME?',
    INCOME_DRAWER_SUBTITLE_V2: 'Flagging income gets you way more personalized budget stuff',
    NEXT_PAYDAY: 'Next payday',
    HOW_OFTEN: 'How often',
    INCOME_DRAWER_BUTTON: "Yup, that's spot on 🐆",
    INCOME_DRAWER_SECONDARY_BUTTON: 'Err... Nope sorry',
    INCOME_DRAWER_SECONDARY_BUTTON_TEST: 'No, not my pay',
    INCOME_DRAWER_BUTTON_V2: "Yes, that's it ✅",
    INCOME_DRAWER_SECONDARY_BUTTON_V2: "No, it's not",
    MULTIPLE_INCOME_DRAWER_TITLE: 'Do you have multiple incomes?',
    MULTIPLE_INCOME_DRAWER_TEXT: 'If so, let’s get a monthly spend limit set to keep track of that pay',
    MULTIPLE_INCOME_DRAWER_BUTTON: 'Yes, set spend limit 🙌',
    MULTIPLE_INCOME_DRAWER_SECONDARY_BUTTON: 'Nope, sorry',
    MULTIPLE_INCOME_DRAWER_TITLE_V2: 'Welcome to budget,\ndo you have multiple incomes?',
    MULTIPLE_INCOME_DRAWER_TEXT_V2: 'No prob if you do, just need to know how to format your budget',
    MULTIPLE_INCOME_DRAWER_BUTTON_V2: 'Yes, multiple incomes ✅',
    MULTIPLE_INCOME_DRAWER_SECONDARY_BUTTON_V2: 'Nope',
    SETUP_PAYCHECK_TITLE: 'Do you have a regular paycheck?',
    SETUP_PAYCHECK_TEXT: 'If not, let’s set a spend limit to track your money along with any bills ',
    SETUP_PAYCHECK_BUTTON: 'Yep, add pay ✨',
    SETUP_PAYCHECK_SECONDARY_BUTTON: 'No, set spend limit',
    SETUP_PAYCHECK_TITLE_V2: 'WELCOME TO BUDGET\nNOW, ADD YOUR PAY',
    SETUP_PAYCHECK_TEXT_V2:
      'Adding any income gets you personalized insights, like what you can afford to spend',
    SETUP_PAYCHECK_BUTTON_V2: 'Add income 💰',
    SETUP_PAYCHECK_SECONDARY_BUTTON_V2: "I don't have income",
  },

  [BudgetStage.UPSELL]: {
    HEADER: "Let's work it out",
    BUTTON: 'See ins and outs 👀',
    CHAT_BUBBLES: [
      "Ugh, bad news... I can't spot you right now",
      "But I'm here to cleanse your cash karma",
      "Let's take a look at your ins and outs and\nget you back on track for an advance 🕺",
    ],
  },

  [BudgetStage.ALL_SET]: {
    HEADER: "You're all set",
    BUTTON: 'See updated budget 👀',
    CHAT_BUBBLES: [
      'A spend limit a day keeps the overdraft away',
      'Think of it as a harness...',
      'There to protect you from financial chaos 🌪\uFE0F',
    ],
  },

  [BudgetStage.SUCCESS]: {
    INCOME_HEADERS: ['Boom.', 'Done.'],
    BILLS_HEADERS: ['Tick it', 'off'],
    LIMIT_HEADERS: ["Sky's the", 'limit'],
    COMPLETE_HEADERS: ['Like a', 'boss.'],
    CTA: { [BILLS]: 'Add my bills', [INCOME]: 'Add income', [LIMIT]: 'Set spending money' },
    SECONDARY_CTA: 'Maybe later',
    /** They close the step that was just done. */
    BUDGET_INTERSTITIAL_BUBBLES_FIXED: {
      [BILLS]: ['Ok, enough of that responsible adult stuff'],
      [INCOME]: ['Now we can see that feel good money'],
      [LIMIT]: ['Except when it comes to spending', "But I'll keep an eye on that for you"],
    },
    /** It leads over to the next step. */
    BUDGET_INTERSTITIAL_BUBBLES_NEXT: {
      [BILLS]: 'Time for the unavoidable: bills',
      [LIMIT]: "Let's rein in that spending horse (a.k.a your spending limit) 🐴",
      [INCOME]: 'Now add your income for wiser spending guru powers 🙏',
    },
    COMPLETE_CHAT_BUBBLES: ['Nice job 👌', "You've fully customised your budget."],
  },
} as const;
