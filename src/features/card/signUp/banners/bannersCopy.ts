/**
 * Words the larger-advance banner; amounts are inserted unformatted after a currency tag, so 50
 * and '50' read the same.
 */
type Amount = string | number;

export const ADVANCE_CBC_SIGNUP_INCENTIVE_BANNER = {
  TITLE: (extra: Amount) => `Get an extra <user_currency>${extra}, advance, forever`,
  TITLE_TEST: (extra: Amount) => `Boost your next\nadvance by <user_currency>${extra}`,
  DESCRIPTION: 'And overhaul your credit score',
  TELL_ME_MORE: 'Tell me more  ➔',
  BADGE: (extra: Amount) => `+<user_currency>${extra}`,
} as const;
