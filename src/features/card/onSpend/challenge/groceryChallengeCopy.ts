/**
 * Holds the words of a grocery spending challenge: a header and sub-header for each stage, the
 * endings, the stamps and the time left. The two sides differ in their first stage and reward
 * button, and share the later stages. By the wording, STAGE runs by spends already made, from none
 * to two.
 */
const laterStages = [
  {
    HEADER: 'Only 2 more to go!',
    SUB_HEADER: 'You did it! You’ve reached your first $10 grocery target, you lil credit demon you',
  },
  {
    HEADER: 'Just 1 more to go...',
    SUB_HEADER: 'Awesome – you’ve smashed another $10 grocery target, only one more to go',
  },
];

export const groceryChallengeCopy = {
  /** By side of the test. */
  b_side: {
    STAGE: [
      {
        HEADER: 'Start your spend streak',
        SUB_HEADER: 'Let’s go! Make 3 grocery spends of at least $10 to earn your badge',
      },
      ...laterStages,
    ],
    REWARD_CTA: 'Claim badge 🏅',
  },
  c_side: {
    STAGE: [
      {
        HEADER: 'Start your spend streak',
        SUB_HEADER: 'Let’s go! Make 3 grocery spends to get your $10 advance boost',
      },
      ...laterStages,
    ],
    REWARD_CTA: 'Claim boost 🚀',
  },
  SUCCESS: {
    HEADER: 'You completed your streak!',
    SUB_HEADER: 'Congrats, you did it – go and high-five your friends',
  },
  FAIL: {
    HEADER: 'Close but no cigar',
    // The name goes in as given; MISSING_NAME is a separate entry that is not put in here.
    SUB_HEADER: (name: string) =>
      `No streak this time, ${name} – but keep spending to help build your credit`,
  },
  STAMPS: ['1st spend', '2nd spend', '3rd spend'],
  RULES_CTA: 'The rules 📌',
  LAST_DAY: 'last day',
  ENDS_TOMORROW: 'ends tomorrow',
  // For example, 3 gives "3 days left".
  DAYS_LEFT: (days: number) => `${days} days left`,
  MISSING_NAME: 'friend',
  WALL_OF_FAME: 'Wall of fame',
};
