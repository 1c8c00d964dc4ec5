/*
 * Holds the words that the savings feature shows, as constants, or as functions where an amount, a
 * name or a count goes into the text. Amounts are formatted by money or number where a function
 * calls them, and plurals come from pluralise. Where no currency symbol is passed in, the text
 * carries the mark user_currency, which has to be replaced before anybody reads it. The tests find
 * buttons and fields by these words, so a new wording can break them.
 */
import { money, number } from '@/utils/money';
import { pluralise } from '@/utils/text';

/**
 * Rounds before it chooses between singular and plural, so that the word fits the number that is
 * shown: 1.4 months read as 1 month to go, 1.6 as 2 months.
 */
const TIME_TO_GO = ({ value, unit }: { value: number; unit: string }) => {
  const count = Math.round(value);
  return `${count} ${pluralise(count, unit)} to go`;
};

export const savingsCopy = {
  templates: {
    // Carries the mark for the currency, as it is given no symbol, unlike OUT_OF below.
    AUTOAVE_SUMMARY_MERCHANT: (amount: number, merchantName: string) =>
      `<user_currency>${number(amount, 0)} ${merchantName} fine`,
    TIME_TO_GO,
  },

  // The Save tab
  TITLE: 'SAVE',
  LINE_1: 'Yum.',
  LINE_2: 'Savings.',
  TOTAL_SAVE_BALANCE: 'TOTAL SAVINGS BALANCE',
  CONTROL_CENTER_DEPOSIT: 'Deposit',
  CONTROL_CENTER_WITHDRAW: 'Withdraw',
  CONTROL_CENTER_MANAGE: 'Manage wallet',
  MANAGE_WALLET: 'Settings',
  SETTINGS: 'Settings',
  UPSELL_HEADER: 'Save more with Fenu',
  UPSELL_DESCRIPTION: 'Savings goals, stashtips, cashback, credit score and more...',
  SAVING_UPSELL_HEADER: 'Start saving with Fenu',
  SAVING_UPSELL_DESCRIPTION: 'Supercharge your savings with smart stashtips & savings goals',
  STASHTIPS_THIS_WEEK_CARD: {
    TITLE: 'UPCOMING STASHTIPS',
    MANAGE: 'Manage',
    /** Without a total, while amounts are hidden. */
    TOTAL: (total: number | undefined, symbol: string, days?: number) => {
      // The space in front belongs to this part, so nothing trails behind when the next line
      // leaves it out. The fallback to 0 only satisfies the types, since a missing day is never
      // shown.
      const when = days === 0 ? ' today' : ` in ${days} ${pluralise(days ?? 0, 'day')}`;
      // Only undefined hides the total; a total of 0 is shown as a sum. With 12.5, "$" and 3 this
      // gives "Collecting $12.50 in 3 days", and without a total "Collecting $•••• in 3 days".
      return `Collecting ${total === undefined ? `${symbol}••••` : money(symbol, total)}${days === undefined ? '' : when}`;
    },
  },

  // Goals
  SET_UP_GOAL: 'Set a savings goal',
  SELECT_GOAL_HEADER: 'CREATE\nA SAVINGS GOAL',
  GOAL_CHAT_QUESTION: 'So, what are we saving for?',
  GOAL_RULE_QUESTION: 'Choose at least one stashtip to finish setting up your goal',
  MY_SAVINGS: 'My savings',
  EDIT_GOAL: 'Edit goal',
  EDIT: 'edit',
  REPLACE_GOAL: 'Replace goal',
  PAUSE: 'Pause',
  RESUME: 'Resume',
  GOAL_SUMMARY_CARD: {
    TITLE: 'GOAL',
    IN_PROGRESS: 'In progress',
    COMPLETE: 'Complete',
    PAUSED: 'Paused',
    // Begins with its own space and slash, to follow another amount directly.
    OUT_OF: (amount: number, symbol: string) => ` / ${money(symbol, amount, 0)}`,
  },
  CREATE_GOAL_BUTTON: 'Next 👉',
  UPDATE_GOAL_BUTTON: 'Update savings goal',
  DELETE_GOAL: 'Delete goal',
  GOAL_NAME_LABEL: 'Name your goal',
  GOAL_AMOUNT_LABEL: 'How much do you want to save?',
  GOAL_DATE_LABEL: 'When do you need it?',
  OPTIONAL_PLACEHOLDER: 'Optional',
  GOAL_DATE_PLACEHOLDER: 'No specific date',
  SET_COVER: 'Set cover',
  SEARCH_GOAL_IMAGE_TITLE: 'Set cover',
  SEARCH_GOAL_IMAGE_LABEL: 'Search',
  SEARCH_GOAL_IMAGE_PLACEHOLDER: 'Powered by Unsplash',
  SEARCH_GOAL_IMAGE_NO_RESULTS: 'Nothing matches that term',

  // Stashtips
  EDIT_AUTOSAVE_RULE_MODAL_TITLE: 'Set stashtips',
  STASHTIPS: 'STASHTIPS',
  STASHTIPS_DESCRIPTION: 'Choose at least one stashtip\nto finish setting up your goal',
  ACTIVE_AUTOSAVE_TITLE: 'ACTIVE STASHTIPS',
  EDIT_AUTOSAVE_TITLE: 'AVAILABLE STASHTIPS',
  NO_AUTOSAVE_RULES: 'No stashtips available',
  FINISH: 'Finish',
  SAVING_SETTINGS: 'Stashtip settings',
  SAVING_SETTINGS_SUBTITLE: 'Pick as many as you need',
  SMART_SAVE_HEADER: 'Based on your bank balance',
  PLUS_SAVE_HEADER: 'When you spend',
  AUTOSAVE_AUTO_SETTING_MOOD: 'Saving mood',
  AUTOSAVE_AUTO_MOOD_SHEET_TITLE: 'Select saving level',
  AUTOSAVE_MERCHANT_SETTING_FINE: 'Fine me',
  AUTOSAVE_MERCHANT_SETTING_SPEND: 'When I spend at',
  SET_AND_FORGET_LABEL: 'Amount to save',
  ON_THURSDAYS_COPY: 'On Thursdays, she’ll move the money from your bank into your savings wallet.',
  ADD_AUTOSAVE_RULE_BUTTON: 'Add stashtip',
  UPDATE_AUTOSAVE_RULE_BUTTON: 'Update',
  DELETE_AUTOSAVE_RULE_BUTTON: 'Remove',
  SEARCH_MERCHANTS: 'Search merchants',
  SEARCH_MERCHANTS_EMOJI: '🔎',
  FAILED_TO_ADD_RULE: 'Failed to add an auto-save rule, please try again later',
  ALERT: {
    TITLE: 'Are you sure?',
    DESCRIPTION:
      'Stashtips are the first step in building savings habits. You can start from as little as $1 every week',
    STAY: 'Go on then',
    LEAVE: 'Leave',
  },
  AUTOSAVED_SO_FAR_POSITIVE: "This week's stashtips 💪",
  AUTOSAVED_SO_FAR_NEGATIVE: 'Nothing saved so far 😥',
  AUTOSAVINGS_COLLECTED: 'Savings collected',
  AUTOSAVE_PAUSED: 'Paused',
  ADD_SAVING_RULES: 'Discover more stashtips',
  AUTOSAVE_DEPOSIT_DAY: 'Due to be deposited Thursday',
  AUTOSAVE_SETUP_INSTRUCTIONS: 'Make this whole saving thing a little simpler, and that much faster',
  AUTOSAVE_SUMMARY_DEFAULT: 'Active',

  // The roast lock
  ROAST_LOCK_TOGGLE_TITLE: 'Roast lock',
  ROAST_LOCK_TOGGLE_DESCRIPTION: 'You can only withdraw after going through Roast Mode',

  // Deposits in conversations
  INAUGURATION_DROP_ICON: '🐷',
  // The amount goes in unformatted: 12.5 reads as 12.5, not as 12.50.
  INAUGURATION_AMOUNT: (amount: number) => `<user_currency>${amount}`,
  WALLET_DEPOSIT_SUCCESS: {
    TOP_TEXT: 'Saving with Fenu',
    // No amount, 0 and an empty string all lead to the text without a sum. The string "0" would
    // count as an amount.
    MIDDLE_TEXT: (amount?: number | string) =>
      amount ? `I JUST HUSTLED <user_currency>${amount}` : 'I JUST SAVED',
    BOTTOM_TEXT: '#SavingsSideHustle',
  },
};
