/** The card’s status; "inactive" is a frozen card. It is also why a card is blocked or replaced. */
export const CreditBuilderCardCardState = {
  PRE_ACTIVE: 'pre_active',
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  DAMAGED: 'damaged',
  STOLEN: 'stolen',
  LOST: 'lost',
  NEGATIVE_BALANCE_BLOCKED: 'negative_balance_blocked',
} as const;
/**
 * Taken from the object above, so an entry added there widens this type by itself. One name serves
 * as both value and type, and a plain text such as 'active' fits it too.
 */
export type CreditBuilderCardCardState =
  (typeof CreditBuilderCardCardState)[keyof typeof CreditBuilderCardCardState];

/** Where the plastic card is. Nothing counts as "uninitiated". */
export const CreditBuilderCardShippingState = {
  UNINITIATED: 'uninitiated',
  SHIPPED: 'shipping',
  REISSUED: 'reissued',
} as const;
/**
 * SHIPPED holds 'shipping' and not 'shipped', so compare with the constant rather than with a text
 * guessed from the key. selectCreditBuilderCardShippingState puts UNINITIATED in place of an empty
 * or absent state.
 */
export type CreditBuilderCardShippingState =
  (typeof CreditBuilderCardShippingState)[keyof typeof CreditBuilderCardShippingState];

/** What a higher advance is for. */
export const CreditBuilderCardAdvanceModifierType = {
  MIN_TOTAL_TOP_UP: 'cbc_min_total_top_up_amount',
  GROCERY_SPEND_CHALLENGE: 'cbc_grocery_spend_challenge',
} as const;
/**
 * transformRawAdvanceModifier hands this to textOf as a type argument. That leaves nothing at run
 * time, so the list above is not consulted when an answer is read.
 */
export type CreditBuilderCardAdvanceModifierType =
  (typeof CreditBuilderCardAdvanceModifierType)[keyof typeof CreditBuilderCardAdvanceModifierType];

/** A fixed bonus in dollars, or a factor. */
export const CreditBuilderCardAdvanceModifierOperator = { ADD: 'add', MULTIPLY: 'multiply' } as const;
/**
 * On an advance of 100, a value of 50 with ADD makes 150, and a value of 1.2 with MULTIPLY makes
 * 120. The value can't be understood without its operator.
 */
export type CreditBuilderCardAdvanceModifierOperator =
  (typeof CreditBuilderCardAdvanceModifierOperator)[keyof typeof CreditBuilderCardAdvanceModifierOperator];

/** What the processor’s kit says of an activation that has failed. */
export const CreditBuilderCardActivationFailureCode = {
  INVALID_EXPIRATION_DATE: 'E6',
  BAD_CCV2: 'E7',
  JAIL_BROKEN_DEVICE: '0',
  ALREADY_ACTIVATED: '97',
  REQUEST_TIMED_OUT: 'GE',
  CERTIFICATE_FAILURE: 'PCF',
} as const;
/**
 * All of these are texts, the ones made of digits too: '0' is truthy, and neither '0' nor '97'
 * equals its number under ===.
 */
export type CreditBuilderCardActivationFailureCode =
  (typeof CreditBuilderCardActivationFailureCode)[keyof typeof CreditBuilderCardActivationFailureCode];

/** The groups of those codes, by which the page finds its words. */
export const CreditBuilderCardActivationFailureType = {
  WRONG_NUMBERS: 'wrong_numbers',
  CONNECTIVITY: 'connectivity',
  GENERIC: 'generic',
} as const;
/**
 * A raw code such as 'E6' does not fit this type, so a code has to be mapped to its group before
 * it is used as one.
 */
export type CreditBuilderCardActivationFailureType =
  (typeof CreditBuilderCardActivationFailureType)[keyof typeof CreditBuilderCardActivationFailureType];

export const PasscodeStage = { INITIAL: 'initial', CONFIRM: 'confirm' } as const;
export type PasscodeStage = (typeof PasscodeStage)[keyof typeof PasscodeStage];

/**
 * CONFIRMED ('confirmed') is an outcome, and PasscodeStage.CONFIRM ('confirm') a stage. The texts
 * differ, so the compiler refuses one where the other is wanted.
 */
export const PasscodeSubmissionState = {
  DEFAULT: 'default',
  CONFIRMED: 'confirmed',
  ERROR: 'error',
} as const;
export type PasscodeSubmissionState = (typeof PasscodeSubmissionState)[keyof typeof PasscodeSubmissionState];

/** What can be done with the card as it stands. */
export const CardPermission = {
  FREEZE: 'freeze',
  REPLACE: 'replace',
  TOP_UP: 'topUp',
  UNFREEZE: 'unfreeze',
  VIEW_DETAILS: 'viewDetails',
} as const;
/**
 * The values are also the property names of what selectCardPermissions returns:
 * useCreditBuilderTip reads `topUp` from it. A renamed value has to be renamed there as well, and
 * a new one needs its list of card states in `permitting`.
 */
export type CardPermission = (typeof CardPermission)[keyof typeof CardPermission];

/** The debit card on file, or a bank transfer. */
export const CreditBuilderCardTopupSource = { CARD: 'card', ACH: 'ach' } as const;
/**
 * RecurringTopupSchedule carries this as topupSource, read from the answer's payment_method.
 */
export type CreditBuilderCardTopupSource =
  (typeof CreditBuilderCardTopupSource)[keyof typeof CreditBuilderCardTopupSource];

/** What takes the passcode. */
export const CreditBuilderCardAction = {
  CARD_DETAILS: 'card_details',
  ACTIVATE_CARD: 'activate_card',
  SET_PIN: 'set_pin',
  SET_STATUS: 'set_status',
  CHANGE_PIN: 'change_pin',
  REPLACE: 'replace',
} as const;
export type CreditBuilderCardAction = (typeof CreditBuilderCardAction)[keyof typeof CreditBuilderCardAction];

export const CreditBuilderCardCurrentStatementState = { DUE: 'due', PAID: 'paid' } as const;
export type CreditBuilderCardCurrentStatementState =
  (typeof CreditBuilderCardCurrentStatementState)[keyof typeof CreditBuilderCardCurrentStatementState];

/** How often money is added. */
export const TopUpFrequency = { BI_WEEKLY: 'biweekly', MONTHLY: 'monthly', ONE_OFF: 'one-off' } as const;
/**
 * The texts are read from the answer as they stand, without a mapping, so their uneven spelling
 * ('one-off' with a hyphen, 'biweekly' without) has to stay.
 */
export type TopUpFrequency = (typeof TopUpFrequency)[keyof typeof TopUpFrequency];

/**
 * Both are non-empty texts, so 'no' is truthy as well. Compare with YES instead of testing the
 * value itself.
 */
export const MilitaryFieldValues = { YES: 'yes', NO: 'no' } as const;
export type MilitaryFieldValues = (typeof MilitaryFieldValues)[keyof typeof MilitaryFieldValues];

export const AffordabilityFieldNames = { INCOME: 'income', DEBT: 'debt', IS_MILITARY: 'isMilitary' } as const;
export type AffordabilityFieldNames = (typeof AffordabilityFieldNames)[keyof typeof AffordabilityFieldNames];

export const KYCFieldNames = { SSN: 'ssn' } as const;
export type KYCFieldNames = (typeof KYCFieldNames)[keyof typeof KYCFieldNames];

export const PersonalDetailsFieldNames = {
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  DATE_OF_BIRTH: 'dateOfBirth',
  EMAIL: 'email',
  PHONE_NUMBER: 'phoneNumber',
  ADDRESS: 'address',
} as const;
export type PersonalDetailsFieldNames =
  (typeof PersonalDetailsFieldNames)[keyof typeof PersonalDetailsFieldNames];

export const CreditBuilderCardEducationTitle = { SETUP_CARD_MORE_INFO: 'setup_card_more_info' } as const;
export type CreditBuilderCardEducationTitle =
  (typeof CreditBuilderCardEducationTitle)[keyof typeof CreditBuilderCardEducationTitle];

/** The steps towards closing the account. */
export const CreditBuilderCardOffboardingItem = {
  VERIFY_IDENTITY: 'verify_identity',
  TRANSFER_BALANCE: 'transfer_balance',
  ACKNOWLEDGE_TERMS: 'acknowledge_terms',
} as const;
export type CreditBuilderCardOffboardingItem =
  (typeof CreditBuilderCardOffboardingItem)[keyof typeof CreditBuilderCardOffboardingItem];

/** How far the closing of the account is. */
export const CreditBuilderCardCancellationState = {
  STARTED: 'started',
  STATEMENT_PAID_OFF: 'statement_paid_off',
  CREDIT_CARD_CLOSED: 'credit_card_closed',
  CANCELLED_DIRECT_DEPOSIT_SETTINGS: 'cancelled_direct_deposit_settings',
  CREDIT_CARD_CASHED_OUT: 'credit_card_cashed_out',
  SECURITY_CARD_CASHED_OUT: 'security_card_cashed_out',
  INITIATED_REFUND: 'initiated_refund',
  UNIT_ACCOUNT_CLOSED: 'unit_account_closed',
  COMPLETED: 'completed',
} as const;
/**
 * selectIsCreditBuilderCardCancellationInProcess takes every value but COMPLETED as a closing
 * under way, and that withdraws all card permissions. A state added above does the same unless
 * that selector is changed.
 */
export type CreditBuilderCardCancellationState =
  (typeof CreditBuilderCardCancellationState)[keyof typeof CreditBuilderCardCancellationState];

export const GrocerySpendChallengeReward = { BADGE: 'badge', BOOST_AND_BADGE: 'boost_and_badge' } as const;
export type GrocerySpendChallengeReward =
  (typeof GrocerySpendChallengeReward)[keyof typeof GrocerySpendChallengeReward];

/**
 * These are numbers, unlike the other lists here, and ONGOING is 0. A truthiness test would take a
 * running challenge for a missing one, so compare with the constant or with undefined.
 */
export const GrocerySpendChallengeStatus = { ONGOING: 0, COMPLETED: 1, FAILED: 2 } as const;
export type GrocerySpendChallengeStatus =
  (typeof GrocerySpendChallengeStatus)[keyof typeof GrocerySpendChallengeStatus];
