/** Of the days in which somebody can change their mind, what is left. */
const toDaysPhrase = (days: number) => (days > 0 ? `${days} day${days === 1 ? '' : 's'}` : 'less than a day');

export const pendingDeletionCopy = {
  ALL_GOOD: 'All good. You know where to find me 👋',
  GOODBYE: 'Goodbye',
  REOPEN_ACCOUNT: 'Reopen account',
  BYEEE: 'Byeeeee',
  AVATAR_EMOJIS: [
    { emoji: '🙏' },
    { emoji: '👊' },
    { emoji: '👋' },
    { emoji: '😭' },
    { emoji: '💙', delay: 300 },
  ],
  ACCOUNT_CLOSED: (daysLeft: number) =>
    `Your account is closed for now, but you've still got ${toDaysPhrase(daysLeft)} to change your mind. You'll get all the details in an email shortly.`,
};
