/**
 * Holds the words of the statement and autopayment screens, with the answers of the survey. The
 * templates put amounts and dates into a sentence exactly as they are passed, so rounding and date
 * formatting are left to the caller. In the survey list, label is what is shown, while value is
 * both the React key and the reason sent with the request, so values have to stay distinct. The
 * survey looks for the key freeType and not for its value: an option with freeType set to false
 * would get a text field too.
 */
export const statementsCopy = {
  NEVER_MISS: 'Never miss a\npayment',
  CAREFREE: 'With carefree credit building, Fenu will make\nsure you always pay your statement on time',
  HOW_IT_WORKS: 'How it works',
  WALK_ME: 'Walk me through it',
  SETTINGS: 'My payments',
  CAREFREE_BUILDING: 'Carefree credit building',
  MISS: 'You could miss a payment',
  HARD_WAY: 'Pay manually',

  ARE_YOU_SURE: 'Change how\nyou pay?',
  BUILDER_DESIGNED:
    'The credit builder card is designed to protect you from missing payments. The easiest way to make payments is using ',
  CAREFREE_PAYMENTS: 'carefree credit building. ',
  TURNING_OFF:
    'Turning this off means you have to make payments yourself and you’ll get notifications if you miss a payment',
  WHY_ARE_YOU: 'Why are you feeling unsure about carefree credit building?',
  OTHER_PLACEHOLDER: 'Description',
  TURN_OFF: 'Turn off carefree payments',
  IM_HAPPY_WITH: 'I’m happy with carefree payments',

  PAY_STATEMENT: 'Pay statement',
  PICK_ACCOUNT: 'Pick an account to pay from',
  PAYMENT_DUE: 'Payment due',
  PAY_NOW_FROM: 'Pay now from',
  MONEY_YOUVE: 'Cash in security deposit',
  THATS_ALL_DONE: 'YEAH,\nTHAT IS\nALL DONE',
  KICK_BACK:
    'Kick back, eat some Doritos, build a\ncardboard fort, your statement’s all\npaid off. It’ll appear in your\ntransactions as "credit builder card\naccount, statement payment"',
  templates: {
    // The result needs a text component with hasRichText, as the amount follows a user_currency
    // tag and not a currency sign. AMOUNT(25) gives the tag and then 25.
    AMOUNT: (amount: number | string) => `<user_currency>${amount}`,
    SPENDING_DONE: (from: string, to: string) => `For spending made between ${from} to ${to}`,
    MAKE_PAYMENT: (amount: number | string) => `Make payment of <user_currency>${amount}`,
  },
} as const;

/** Why somebody would rather pay by hand. The last one can be put into their own words. */
export const autoPaymentSurveyOptions = [
  { label: 'I like managing everything myself', value: 'everything_myself' },
  { label: 'I’m nervous about auto paying', value: 'nervous' },
  { label: 'I don’t think I’ll use the card', value: 'dont_think_ill_use_card' },
  { label: 'I don’t want my security deposit to be touched', value: 'touch_my_security_funds' },
  { label: 'Other', value: 'other', freeType: true },
] as const satisfies { label: string; value: string; freeType?: boolean }[];
