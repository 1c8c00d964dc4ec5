/**
 * Holds the wording for the badge screens and drawers, with functions where a number or a choice
 * goes into it. Sentences that mention challenges share this helper, whose leading space lets it
 * follow "badges" directly and vanish without a gap.
 */
const andChallenges = (hasChallenges: boolean) => (hasChallenges ? ' & challenges' : '');

export const advanceBadgesCopy = {
  BORROW_MORE: 'Level up challenge',
  UNLOCK_HIGHER: 'Complete a challenge to unlock a higher cash advance',
  NEED_MORE: 'Need more cash?',
  CREATE_BUDGET: 'Create budget',
  REVIEW_BUDGET: 'Review budget',
  NAILED: 'Nailed it!',
  // The currency tag is left in the string, so it has to be drawn by a Text with hasRichText.
  UNLOCK: (amount: number) => `Unlock <user_currency>${amount}`,
  HERE_ARE: (hasChallenges: boolean) =>
    `Here are the badges${andChallenges(hasChallenges)}\nyou still need to knock off`,
  BADGES_COUNT: (done: number, all: number) => `Badges ${done}/${all}`,
  CHALLENGE_COUNT: (done: number, all: number) => `Challenges ${done}/${all}`,
  ANGEL: (hasChallenges: boolean) =>
    `You total angel babe,\nyou've hit all your badges${andChallenges(hasChallenges)}`,
  // Takes the symbol itself instead of the tag, as it becomes a button label.
  TO_MY: (symbol: string, amount: number) => `To my ${symbol}${amount} 👉`,
  GET_ADVANCE_NOW: (symbol: string, amount: number) => `Get ${symbol}${amount} advance now`,
  AMOUNT_LOCKED: (amount: number) =>
    `This sucks, but your finances aren’t in good enough shape for us to spot you <user_currency>${amount} right now.\n\nIf you haven’t already, try creating a budget and we’ll work with you to improve them`,
} as const;
