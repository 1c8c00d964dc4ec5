/** How a budget ended. */
export const Outcomes = { OVER_BUDGET: 'overbudget', UNDER_BUDGET: 'underbudget' } as const;
export type Outcomes = (typeof Outcomes)[keyof typeof Outcomes];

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

/** How a section's background comes in. One that isn't here comes like a blank one. */
export const BackgroundTransitionTypes = {
  COVER: 'cover',
  BLANK: 'blank',
  SLIDE: 'slide',
  FADE: 'fade',
  BLINDS: 'blinds',
} as const;
export type BackgroundTransitionTypes =
  (typeof BackgroundTransitionTypes)[keyof typeof BackgroundTransitionTypes];
