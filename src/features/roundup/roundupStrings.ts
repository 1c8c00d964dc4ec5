/** The names of the roundup's sections, as the backend sends them. */
export const SectionNames = {
  INTRO: 'intro',
  OVERALL: 'overall',
  BLANK: 'blank',
  SWIPEABLE_CARDS: 'swipeable_cards',
  SPENDIEST_DAY: 'spendiest_day',
  SPENDIEST_DAY_OF_WEEK: 'spendiest_day_of_week',
  CHEAPEST_DAY: 'cheapest_day',
  CHEAPEST_DAY_OF_WEEK: 'cheapest_day_of_week',
  PAID_BILLS: 'paid_bills',
  DUE_BILLS: 'due_bills',
  TOP_MERCHANTS: 'top_merchants',
  OUTRO: 'outro',
  TRANSACTIONS_QUIZ: 'transactions_quiz',
} as const;
export type SectionNames = (typeof SectionNames)[keyof typeof SectionNames];

/** What the roundup says, section by section, and how the chat invites to it. */
export const roundupStrings = {
  chat: { YOUR: 'Reveal your', BUDGET: 'Budget', REWIND: 'Rewind', CTA: 'Jump in' },
  [SectionNames.TOP_MERCHANTS]: {
    LABEL: (amount: number, hideCurrency?: boolean) =>
      hideCurrency ? `${amount}` : `<user_currency>${amount}`,
  },
} as const;
