/*
 * Holds the texts of the recurring payment pages. Functions choose the wording by whether a
 * schedule exists or was changed.
 */
import { trimmedNumber } from '@/utils/money';

/**
 * The order of DAYS_OF_WEEK carries meaning: DayFields numbers the days by their place, so Monday
 * must stay first and none may be left out.
 */
export const recurringCopy = {
  TITLE: ' Set up recurring amount',
  SWITCH: 'Switch payment method',
  THE_AMOUNT: 'The Amount',
  HOW_OFTEN: 'How often',
  BI_WEEKLY: 'Bi-weekly',
  MONTHLY: 'Monthly',
  AND_THE_DAY: 'And the day',
  PAY: 'Pay',
  EVERY_OTHER: 'Every other',
  SELECT: 'Select',
  DAYS_OF_WEEK: ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'],
  FIRST_PAYMENT: 'First payment',
  ACH_INFO: 'Payments are made via ACH, and should arrive in max 6 days of the above dates',
  DOESNT_WORK: 'This doesn’t work for me',
  RECURRING_PAYMENT_SURVEY_TITLE: 'Survey',
  TOPUP_ERROR: "This didn't work",
  CTA: (hasSchedule: boolean) => (hasSchedule ? 'Update my payment 🎯' : 'This looks right 👉'),
  CTA_CANCEL: 'Cancel recurring payment',
  CANCEL: {
    TITLE: 'You sure?',
    DESCRIPTION: 'Cancelling means... ah, you already know what cancelling means',
    CTA_CONFIRM: 'Yep, I’d like to cancel',
    CTA_CANCEL: 'No',
  },
  SUCCESS: {
    // The line breaks are set by hand here, while the title under CANCELLED has spaces, which its
    // screen turns into breaks.
    TITLE: (isUpdated: boolean) => (isUpdated ? 'That\nworked as\nintended' : 'That was\na big\nsuccess '),
    // With a date the text names the day of the next move; without one, or with an empty one, it
    // announces a new recurring amount.
    DESCRIPTION: (amount: number, updatedDate?: string) =>
      updatedDate
        ? `The $${trimmedNumber(amount)} will be moved on ${updatedDate} and should hit your security deposit in max 6 days`
        : `Your $${trimmedNumber(amount)} recurring amount is now a thing. Go forth. Spend. But spend wisely 🎉`,
    CTA: (isUpdated: boolean) => (isUpdated ? 'A glorious day 🎉' : 'I love plastic 💳'),
  },
  CANCELLED: {
    TITLE: 'Recurring is no more',
    DESCRIPTION:
      'You made a decision and it was the right decision for you. If you do change your mind you can turn this back on whenever you add cash to your security deposit',
    CTA: 'Onward 👉',
  },
} as const;
