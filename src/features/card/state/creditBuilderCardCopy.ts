/*
 * Holds the texts shared by the card's pages: fixed strings, and small functions under the two
 * `templates` keys that fill in a number or a name.
 */
import { PaymentCardProvider } from '@/config/enumerations';
import { toStartCase } from '@/utils/text';

/**
 * Any provider but the credit builder is shown by its own value, put into start case.
 */
const nameOf = (provider: string) =>
  provider === PaymentCardProvider.CREDIT_BUILDER ? 'Credit Zaduzaz' : toStartCase(provider);

/** What several of the card's pages say. Each page's own texts stand beside it. */
export const creditBuilderCardCopy = {
  FROM_YOUR: 'From your',
  TO_YOUR: 'To your',
  CHANGE_CARD: 'Change Card',
  EXPRESS_FEE: ' express fee',
  ADD_CASH: 'add cash',
  BANK_TRANSFER_DESCRIPTION: "It'll take 4-6 days but costs nothing",
  CARD_TRANSFER_DESCRIPTION: 'A 1% fee (+ $0.30) will be deducted',
  ENTER_PASSCODE: 'Enter passcode',
  THINK_I_FORGOT: 'I think I forgot the code',
  ADVANCE_INCENTIVE: {
    TITLE: 'Bump up your cash advance',
    DISCLAIMER: '*These numbers are subject to change',
    TELL_ME_MORE: 'Tell me more',
    CURRENCY: '<user_currency>',
    templates: {
      // A factor of 1.005 gives 0.4999… after the subtraction. `toFixed(6)` mends that to 0.5,
      // which rounds to "+1%" and not "+0%".
      PERCENTAGE_BONUS: (factor: number) => `+${Math.round(Number(((factor - 1) * 100).toFixed(6)))}%`,
      ADD_BONUS: (amount: number) => `+<user_currency>${amount}`,
    },
  },
  templates: {
    CARD_TITLE: (provider: string, digits: string) => `${nameOf(provider)} ending **** ${digits}`,
  },
} as const;
