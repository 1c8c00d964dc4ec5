/** Digits of the card's passcode, and of the code with which a phone's wallet takes the card. */
export const PASSCODE_DIGITS = 4;
export const VERIFY_OTP_DIGITS = 6;
/** How long digits stay red that were wrong, in milliseconds. */
export const VERIFY_OTP_DELAY = 1500;

export const OTHER_PAYMENT_OPTION = 'Other';
const AMOUNTS = ['75', '150', '250', '500'];
/** What may be added again and again, in dollars. */
export const RECURRING_PAYMENT_OPTIONS = [...AMOUNTS, OTHER_PAYMENT_OPTION];
export const isAutoPaymentAmount = (amount: string) => AMOUNTS.includes(amount);

/** Marks the address that stands in until somebody has chosen one. */
export const FALLBACK_ADDRESS_ID = 'fallback_address';

/** The first money on a new card: the most in cents, the rest in dollars. */
export const TOPUP_MAXIMUM_VALUE = 50_000;
export const DEFAULT_TOP_UP_AMOUNT = '30';
/** The empty one is another amount. */
export const topUpAmounts = ['10', '30', '50', '100', ''];
export const BONUS_QUALIFYING_TOPUP_AMOUNT = 30;
