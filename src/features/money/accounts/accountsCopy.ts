/*
 * Gives the accounts screens their wording: mostly fixed strings, and a few functions that work a
 * date or a list into a sentence. Dates pass through readDate and are measured against the current
 * time at each call, so a text ages only when it is built again. Counts go through plural, which
 * puts the number before its noun.
 */
import { differenceInCalendarDays, differenceInDays, formatDistanceToNowStrict, isValid } from 'date-fns';
import { sharedStrings } from '@/utils/copy';
import { type DateArgument, readDate } from '@/utils/dates';
import { pluralise } from '@/utils/text';

const plural = (count: number, noun: string) => `${count} ${pluralise(count, noun)}`;

/** "3 hours ago", never more than has passed. */
const distance = (date: DateArgument) => {
  const day = readDate(date);
  // date-fns throws a RangeError on an invalid date, so that case gives an empty string first.
  // Flooring makes 1 hour 50 minutes "1 hour ago", where the default rounding would say 2 hours.
  return isValid(day) ? formatDistanceToNowStrict(day, { addSuffix: true, roundingMethod: 'floor' }) : '';
};

export const accountsCopy = {
  CONNECTED: 'Connected',
  DISCONNECTED: 'Disconnected',
  CONNECTING: 'Connecting',
  IMPORTING: 'Importing...',
  ADD_ACCOUNT: 'Add\naccount',
  NO_BALANCE: '<user_currency>-',
  CONNECT: 'Connect bank account',
  MANAGE: 'Manage bank accounts',
  RECONNECT_TITLE: 'Reconnect account',
  PAYDAY_IN: (date: DateArgument) => {
    // Calendar days count midnights, not hours: at 23:00 a payday at 01:00 the next morning is 1
    // day away, and one later on the same date is 0, which reads "Payday today".
    const days = differenceInCalendarDays(readDate(date), new Date());
    return days === 0 ? 'Payday today' : `Payday in ${plural(days, 'day')}`;
  },
  NO_PAYDAY: 'Add income',
  RECONNECT_NOW: 'Reconnect now',
  RECONNECT_BANK_ACCOUNT: 'Your bank account lost connection to Fenu. Tap to reconnect 👋',
  RECONNECTING: 'Reconnecting',
  BALANCE: 'Balance',
  EMPTY: sharedStrings.NOTHING_YET,
  MY_ACCOUNTS: 'MY ACCOUNTS',
  CONNECT_PILL: 'Connect',
  CONNECT_BANK: 'Connect a bank',
  BANK_DETAILS: ({ accounts }: { accounts: readonly unknown[] }) =>
    plural(accounts.length, 'connected account'),
  LAST_UPDATED: (date: DateArgument) => `updated ${distance(date)}`,
  CONNECT_ANOTHER_BANK: 'Connect another bank',
  REMOVE_TITLE: 'Are you sure?',
  REMOVE_FAILED: 'Removing that didn’t work. Try again?',
  REMOVE_TEXT: 'This will delete the account and its data from Fenu',
  REMOVE_CANCEL: 'Cancel',
  REMOVE_CONFIRM: "I'm sure",
  HIDDEN: 'Account hidden',
  VISIBLE: 'Account visible',
  DISCONNECTED_BANKS: 'Disconnected banks',
  CONNECTING_BANKS: 'Connecting banks',
  ACTIVE_ACCOUNTS: 'Active accounts',
  CONNECTING_BANK: 'Connecting bank...',
  INSTRUCTIONS: 'Swipe left to remove',
  /** Counts whole days: the last hours are "0 days". */
  CONSENT_EXPIRES: (date: DateArgument) =>
    `Account will disconnect in ${plural(differenceInDays(readDate(date), new Date()), 'day')}`,
  MANAGE_SLIM: 'Manage\naccounts',
};
