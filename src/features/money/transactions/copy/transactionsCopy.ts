/*
 * Keeps the wording for transactions, their categories and the marking of duplicates in one place.
 * Fixed texts are plain strings; those with a value in them are functions that the caller fills
 * in. Nothing here looks up a language or the user's currency.
 */
import { trimmedNumber } from '@/utils/money';

export const categoryCopy = {
  TITLE: 'Custom Category',
  TAB_TITLE: 'Categories',
  CONFIRM_TITLE: 'Change transaction',
  ALL_TRANSACTIONS: 'All transactions',
  ONE_TRANSACTION: 'Just this one',
  // The description comes first, then the new category: "Coffee" and "Treats" ask whether to
  // change all 'Coffee' transactions to 'Treats'.
  CONFIRM_TEXT: (description: string, category: string) =>
    `Would you like to change all '${description}' transactions to '${category}', or just this one?`,
  templates: {
    DRILLDOWN_NO_TRANSACTIONS_FOR_CAT: (name: string) => `No transactions for ${name} this month`,
  },
  CHOOSE_NAME: 'Choose a name',
  NAME_PLACEHOLDER: 'Choose a category name',
  ICON_PLACEHOLDER: 'Choose an icon',
  EDIT: 'Edit',
  ESSENTIAL: 'Essential spend',
  OTHER: 'Other spend',
  SPENDING_LIMIT: 'Spending limit',
  CATEGORISE_TITLE: 'Sort your spends',
  INSTRUCTION: 'Tap to add or remove your categories',
  SAVE: 'Save',
  // Takes finished text, so rounding is up to the caller: "12" gives "12% of income".
  PERCENTAGE_OF_INCOME: (percentage: string) => `${percentage}% of income`,
};

export const transactionsDrilldownCopy = {
  HISTORY_TITLE: 'History',
  TRANSACTIONS_COUNT: 'Number of transactions',
  AVERAGE_SPEND: 'Average spend',
  TOTAL_SPENT: 'Total spent',
  LESS_THAN_ONE_PERCENT: '< 1%',
  NO_TRANSACTIONS_TO_SHOW: 'No transactions to show',
  PENDING: 'Pending',
  templates: {
    // 1 gives "1 Transaction", 2 gives "2 Transactions".
    TRANSACTION_COUNT: (count: number) => `${count} Transaction${count > 1 ? 's' : ''}`,
  },
  CREATE_CATEGORY_ERROR: 'Problem creating category. Pls try again',
  EDIT_CATEGORY_ERROR: 'Problem editing category. Pls try again',
  SET_CATEGORY_ERROR: 'Unable to assign category to transaction',
  DUPLICATE_HIDDEN: 'Duplicate transaction hidden',
  DUPLICATE_ERROR: 'Unable to mark transaction as duplicate',
  ADD_NEW_CATEGORY_NAME: 'Add new',
  CATEGORY: 'SELECT A CATEGORY',
  CUSTOM_CATEGORIES: 'Select a custom category',
  EDIT_BUTTON: 'Edit',
  SOMETHING_ELSE: "it's something else",
  MERCHANTS: 'Merchants',
  VIEW_MORE: 'View more',
  TRANSACTIONS: 'Transactions',
  NO_TRANSACTIONS_CBC: 'Start spending on your card to see your transactions',
  ADD_TO_MOBILE_WALLET_LINK: 'Add your card to your mobile wallet',
  ADD_TO_MOBILE_WALLET: 'to start spending',
  LEFT_TO_SPEND: 'Left to spend',
  UNAVAILABLE_CARD: {
    TITLE: 'This card is no longer available',
    CLOSURE_TIME: 'Your account can take up to 45 days\nto close.',
    // The tag in front of the number stands for the currency sign and has to be drawn as rich
    // text, or it would show as it is. The line break is part of the wording.
    REFUND_AMMOUNT: (amount: number) =>
      `<user_currency>${trimmedNumber(amount)} will be refunded to your\nchosen account.`,
  },
};

export const duplicateCopy = {
  BUTTON: 'Mark as duplicate',
  TITLE: 'Mark transaction as duplicate?',
  MESSAGE: 'This will hide the transaction from your dashboard.',
  CONFIRM: 'OK',
};
