/** The steps of the bill set-up, by which its texts are found. */
export const BillStage = {
  INTRO: 'intro',
  INTRO_NEW: 'introNew',
  BILL_CANDIDATES: 'billCandidates',
  EDIT_BILL_CANDIDATE: 'editBillCandidate',
  BILL_ADD_CANDIDATE: 'billAddCandidate',
  ADD_REMAINING_BILLS: 'addRemainingBills',
  BILLS_SUCCESSFUL: 'billsSuccessful',
  BILLS_ZWIDDLE_INTRO: 'billsZwiddleIntro',
} as const;
/**
 * Shares its name with the constant, so one import serves both as the values and as the union of
 * them.
 */
export type BillStage = (typeof BillStage)[keyof typeof BillStage];

/**
 * Texts of one step stand under that step, and those not tied to a single step stand at the top
 * level. Not every step has an entry: `INTRO_NEW`, `BILLS_SUCCESSFUL` and `BILLS_ZWIDDLE_INTRO`
 * have none here. The spaces around `DUE_ON` and `DUE` belong to them, since they are joined to
 * other text. Tests find buttons by these words, so a changed text needs its test changed too.
 */
export const billsCopy = {
  [BillStage.INTRO]: {
    HEADER: 'Track\nYour\nBills',
    BUTTON: 'Verify bills ⚡\uFE0F',
    CHAT_BUBBLES: [
      'Bills suck, but I can make them suck less',
      "Confirm your bills here so I can track 'em for you 👇",
    ],
  },
  [BillStage.BILL_CANDIDATES]: {
    HEADER: 'Are these\nyour bills?',
    SUBHEADER: 'Bills are any recurring or fixed payments.\nTap to edit or swipe to remove',
    BUTTON: 'Next',
    DUE_ON: ' - Due on ',
    DUE: ' - Due ',
  },
  [BillStage.EDIT_BILL_CANDIDATE]: {
    HEADER: 'Bill details',
    CONFIRM_BUTTON: 'This is correct',
    DELETE_BUTTON: 'Remove',
    ALREADY_PAID_BUTTON: "I've already paid this",
  },
  [BillStage.ADD_REMAINING_BILLS]: {
    HEADER: '... Are any of\nthese bills?',
    SUBHEADER: 'Tap a transaction to add it as a bill',
    EMPTY_HEADER: "Sorry, I can't see any bills",
    EMPTY_SUBHEADER: 'Check your bank connection so\nFenu can track bills for you',
    BUTTON: 'Done',
    EMPTY_BUTTON: 'Check bank connection',
  },
  [BillStage.BILL_ADD_CANDIDATE]: { HEADER: 'Bill details', BUTTON: 'Add to bills' },
  FREQUENCY: 'Frequency',
  AMOUNT: 'Amount',
  NEXT_PAID: 'When is this next paid?',
  PAID: 'When is this paid?',
  DONE: 'Done',
  NO_AMOUNT: 'Enter an amount above 0',
} as const;
