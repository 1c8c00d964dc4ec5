/*
 * Holds fixed texts as plain values and, under `templates`, one that is worked out from a date at
 * the moment of the call.
 */
import { differenceInCalendarDays } from 'date-fns';
import { type DateArgument, readDate } from '@/utils/dates';
import { pluralise } from '@/utils/text';

/** Texts that several money screens share. */
export const dashboardCopy = {
  TITLE: 'Spend',
  LINE_1: "Where's",
  LINE_2: 'the $?',
  YOUR_BALANCE: 'Your balance',
  TRANSACTION_TITLE: 'Transaction',
  CATEGORY_TITLE: 'Category',
  ACCOUNT_TITLE: 'Account',
  RECENT_SAVINGS: 'RECENT SAVINGS',
  SPENDING_SUMMARY_TITLE: 'Spending breakdown',
  CATEGORY_BREAKDOWN_TITLE: 'Monthly spend',
  MERCHANT_BREAKDOWN_TITLE: 'Big spenders',
  CASHBACK_MODULE: { HEADER: 'CASHBACK', EARNED: 'Earned so far' },
  CASHBACK_UPSELL: {
    HEADER: 'CASHBACK',
    INCOMPLETE: 'Incomplete',
    UPSELL_COPY_BOLD: 'Stash your cash automatically',
    UPSELL_BUTTON: 'Sign up to Plus →',
  },
  WALLET_UPSELL: { HEADER: 'QUICK ACTIONS' },
  templates: {
    PAYDAY_IN: (date: DateArgument) => {
      // Counts the midnights in between, by the device's own time zone, not spans of 24 hours: on
      // 30 March at 21:00, 31 March gives 1 and 2 April gives 3.
      const days = differenceInCalendarDays(readDate(date), new Date());
      return days === 0 ? 'Payday today 🔥' : `Payday in ${days} ${pluralise(days, 'day')} 💰`;
    },
  },
};
