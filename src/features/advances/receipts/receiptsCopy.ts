/*
 * Holds the wording of the two receipt pages, keyed by route, so that code which knows the route
 * can look up its texts. Fixed texts are plain strings, while those that depend on the receipt are
 * functions that build the sentence from what they are given. Both entries share the payment
 * description and the snackbar text.
 */
import { Routes } from '@/navigation/routes';
import { ReceiptPaymentSourceType } from './receiptRecords';

/**
 * One text for both pages: the receipt workers read it through the entry of their own route.
 */
const SNACKBAR_LABEL = "Couldn't load your receipt";
/**
 * A missing source and one other than direct deposit both give undefined, so whoever shows
 * DESCRIPTION has to cope with there being no text.
 */
const describe = (source?: string) =>
  source === ReceiptPaymentSourceType.DIRECT_DEPOSIT
    ? 'Repaid automatically when your direct deposit lands on your Fenu Card'
    : undefined;

/**
 * The const assertion keeps the route keys and the strings as readonly literals, so a lookup by
 * route is checked by type.
 */
export const receiptsCopy = {
  [Routes.ReceiptDisbursementScreen]: {
    HEADER: 'Your cash\nadvance Receipt',
    SUB_HEADER: 'So you don’t have to print it out',
    DESCRIPTION: describe,
    RECEIPT_INFO: {
      CASH_ADVANCE: 'Cash advance',
      EXPRESS_FEE: 'Express fee',
      TRANSACTION_DATE: 'Transaction date',
      TRANSACTION_ID: 'Transaction ID',
    },
    QUESTIONS: 'Questions?',
    QUESTIONS_DESCRIPTION: 'Speak to a human at ',
    PROVIDER: 'Provider',
    PROVIDER_DESCRIPTION: (name: string) =>
      `Bank servces are provided through our banking software provider, ${name}. To report a complaint related to banking services, email `,
    SNACKBAR_LABEL,
  },
  [Routes.ReceiptRepaymentScreen]: {
    HEADER: 'Thanks for repaying',
    SUB_HEADER: 'Here’s your cash advance receipt',
    DESCRIPTION: describe,
    RECEIPT_INFO: {
      TOTAL_REPAID: 'Total repaid',
      PAID_WITH: 'Paid with',
      AUTH_CODE: 'Auth code',
      TRANSACTION_DATE: 'Transaction date',
    },
    DETAILS: 'Details',
    /** Without a date, the sentence ends before it. */
    DETAILS_INFO: (amount: string, date?: string) =>
      `This receipt is to confirm that Fenu has successfully taken a payment of <user_currency>${amount} for your cash advance${date ? ` dated ${date}` : ''}`,
    RETURNS: 'Returns',
    RETURNS_INFO:
      'Please note that this receipt confirms that payment is complete and you may not dispute this transaction',
    SNACKBAR_LABEL,
    PAID_WITH_DIRECT_DEPOSIT: 'Direct Deposit',
  },
} as const;
