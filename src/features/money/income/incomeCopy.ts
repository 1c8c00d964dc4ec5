/*
 * Holds the wording of the income set-up, keyed by stage, so a screen looks up its texts by the
 * stage it shows. Line breaks are part of the texts and decide where the large headers wrap. The
 * delete stage carries two sets of wording, one for deleting a paycheck and one, with the
 * `_CHANGE` endings, for replacing it.
 */
import { pluralise } from '@/utils/text';
import { IncomeStage } from './incomeEnums';

/**
 * `satisfies` makes the compiler refuse a stage without an entry, while `as const` keeps the exact
 * keys of each entry, so reading a text that a stage lacks is also an error. The screen tests find
 * buttons by these words, such as "This looks right", which three stages share; rewording them
 * means changing the tests too.
 */
export const incomeCopy = {
  [IncomeStage.INTRO]: {
    HEADER: 'FIRST,\nADD\nYOUR\nINCOME',
    SUBHEADER: "Basically, Fenu needs to know\nhow much you're paid and when",
    BUTTON: "I'm ready",
    NO_INCOME_BUTTON: "I don't have an income",
  },
  [IncomeStage.INTRO_NEW]: {
    HEADER: 'Show\nYour\nDough',
    CHAT_BUBBLES: [
      'Adding your income will let your budget reset\nevery time you get paid',
      'So you can thrive pay to pay\n(or pay to slay more like)',
    ],
    BUTTON: 'Add my income',
    SET_LIMIT_BUTTON: 'No income? Set a spending limit',
  },
  [IncomeStage.INCOME_DONE]: {
    HEADER: 'Income done',
    CHAT_BUBBLES: [
      'Not too painful now was it?',
      'Now your budget can reset each payday',
      "Let's take a look at her glow up 👇",
    ],
    BUTTON: 'See updated budget 👀',
  },
  [IncomeStage.INCOME_NOT_FOUND]: {
    HEADER: "YOUR\nINCOME\nISN'T\nHERE",
    SUBHEADER: "It looks like your paycheck isn't in your connected bank account. Try this instead",
    BUTTON: 'Set up a monthly budget',
    NO_INCOME_BUTTON: 'No income? Back to breakdown',
    SECONDARY_BUTTON: 'Set up a new bank account',
  },
  [IncomeStage.RECENT_INCOME]: {
    HEADER: 'WHICH ONE IS YOUR\nLATEST PAYCHECK?',
    SUBHEADER: "Make sure it's your main paycheck\nFenu will use it to create a budget",
  },
  [IncomeStage.CONFIRM_PAST_INCOME]: {
    HEADER: 'ARE THESE ALL\nPAYCHECKS?',
    SUBHEADER: "If they're not, swipe them away",
    BUTTON: 'This looks right',
    LATEST: 'Latest paycheck',
    // Unlike its neighbours this is a function and has to be called with the number of earlier
    // paychecks. The noun is passed in the singular, and `pluralise` fits it to the count.
    PREVIOUS: (count: number) => `Previous ${pluralise(count, 'paycheck')}`,
  },
  [IncomeStage.CONFIRM_PAYCHECK]: {
    HEADER: 'PAYCHECK DETAILS',
    SUBHEADER: 'Is everything here correct?',
    BUTTON: 'This looks right',
    TOGGLE: 'This amount varies',
    DELETE: 'Delete',
    FORM_AMOUNT: 'Amount',
    FORM_AMOUNT_FROM: 'Amount from',
    FORM_AMOUNT_TO: 'Amount to',
    FORM_VARIES: 'This amount varies',
    FORM_FREQUENCY: 'How often',
    FORM_NEXT_PAYDAY: 'Next payday',
  },
  [IncomeStage.INCOME_SUCCESS]: { HEADER: 'Boom.\nDone.\nIncome\nAdded.' },
  [IncomeStage.INCOME_UNSUCCESS]: {
    HEADER: 'SOME\nTHING\nWENT\nWRONG',
    SUBHEADER: 'Looks like',
    UNSUCCESS_BUTTON: 'Try again',
  },
  [IncomeStage.INCOME_DELETE]: {
    DELETE: 'Yes, delete',
    HEADER: 'Are you sure?',
    SUBHEADER: 'Deleting your paycheck will also delete your paycheck budget',
    CHANGE: 'Change my paycheck',
    HEADER_CHANGE: 'Read this first',
    SUBHEADER_CHANGE: 'To change your income, Fenu needs to restart your budget. Is this okay?',
    DELETE_CHANGE: 'Yes, change my income',
  },
  [IncomeStage.INCOME_CONFIRM_EXISTING]: {
    HEADER: 'STILL YOUR MAIN\n PAYCHECK?',
    SUBHEADER: "Make sure it's your main paycheck\nFenu will use it to create a budget",
    LINKED_PAYCHECK: 'Linked Paycheck',
    LOOKS_RIGHT: 'This looks right',
    NOT_MAIN_PAYCHECK: "This isn't my main paycheck",
  },
} as const satisfies Record<IncomeStage, object>;
