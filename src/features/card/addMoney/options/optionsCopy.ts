/**
 * Holds the texts of the option pages in one constant object, with a function where the wording
 * depends on state.
 */
export const optionsCopy = {
  TOP_UP: { YOUR_AVAILABLE_CREDIT: 'Your available credit is ' },
  BANK_TRANSFER: 'Free bank transfer',
  CARD_TRANSFER: 'Instant transfer with fee',
  // True gives "Update recurring amount", false gives "Add a recurring amount".
  RECURRING_AMOUNT: (hasSchedule: boolean) => `${hasSchedule ? 'Update' : 'Add a'} recurring amount`,
  RECURRING_AMOUNT_DESCRIPTION: 'Bi-weekly or monthly?',
  RECURRING_AMOUNT_LABEL: 'Recommended',
  MANAGE_DIRECT_DEPOSIT: 'Manage your direct deposit',
  MANAGE_DIRECT_DEPOSIT_DESCRIPTION: 'Add more of your paycheck (or less)',
  ADVANCE_INCENTIVE_BANNER: {
    TITLE: 'Unlock a higher cash advance',
    DESCRIPTION: 'Add some cash and you could treat yourself to a bigger advance',
  },
  ACH_SETUP_TITLE: "YOU'RE\nALL SET\nUP",
  ACH_SETUP_DESC: "You've now got a linked bank account, now let's add some money to your card!",
  ACH_SETUP_CTA: 'Continue',
} as const;
