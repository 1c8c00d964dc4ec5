/*
 * Holds the texts and test ids of the account selector's rows and of the wallet's list of
 * accounts. Texts that depend on data are functions, called while rendering.
 */
import { formatDistanceToNow, isValid } from 'date-fns';
import { type DateArgument, readDate } from '@/utils/dates';
import { trimmedNumber } from '@/utils/money';

export const accountSelectorStrings = {
  NO_ACCOUNTS: 'No accounts found, link your account to start',
  CONNECT_ANOTHER_BANK: 'Add another account',
  CONNECT_A_BANK: 'Add an account',
  SELECT_MOST_ACTIVE_ACCOUNT: 'Select your most active account',
  INCOMPATIBLE_ACCOUNTS: 'Incompatible accounts',
  INCOMPATIBLE_ACCOUNTS_EXPLANATION:
    'Fenu needs to see income for this step, so we can’t accept credit or prepaid accounts',
  ACCOUNTS_LINKED: (count: number) => `Accounts linked (${count})`,
};

/** "about 2 hours ago" */
const distance = (date: DateArgument) => {
  const day = readDate(date);
  // formatDistanceToNow throws on an invalid date, so such a date yields an empty string instead
  // of breaking the row.
  return isValid(day) ? formatDistanceToNow(day, { addSuffix: true }) : '';
};

export const accountSelectorRowStrings = {
  // A balance of 1907.5 read two hours ago reads "1,907.50 • refreshed about 2 hours ago" after
  // the currency tag, which the row's rich text has to resolve.
  BALANCE_SUBTITLE: (balance: number, lastSuccessAt: DateArgument) =>
    `<user_currency>${trimmedNumber(balance)} • refreshed ${distance(lastSuccessAt)}`,
  CONNECTING_ACCOUNT: 'Syncing with your bank',
  DISCONNECTED: 'Please reconnect this account',
  // The income comes already formatted, currency sign included, such as "$900".
  LAST_INCOME: (income: string) => `${income} income in the last 30 days`,
};

/** Of the wallet's list of accounts. */
export const linkBankCopy = {
  NO_ACCOUNTS: 'No accounts found, link your account to start',
  SYNCING: 'Syncing with your bank',
  DISCONNECTED: 'Please reconnect this account',
  CONNECT_ADDITIONAL_ACCOUNT: 'Connect a different account',
  CONNECT_ACCOUNT: 'Connect an account',
  CONNECT_ANOTHER_ACCOUNT: 'Connect another account',
};

export const linkBankTestIds = {
  // Connecting banks use it with the bank's id, accounts with their own.
  accountRow: (id: string) => `account_row_${id}`,
  subtitle: 'link_bank_subtitle',
};
