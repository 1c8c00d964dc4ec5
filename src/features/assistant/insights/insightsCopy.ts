/**
 * Holds fixed English texts for insights, typed as literals by `as const`.
 */
export const insightsCopy = {
  OPEN_INSIGHT_FAILURE: 'Oops something went wrong with that insight, sorry!',
  BillZwiddleSummaryRichChat: {
    POTENTIAL_SAVINGS: 'Potential savings',
    MONTHLY: 'Monthly: ',
    YEARLY: 'Yearly: ',
  },
} as const;
