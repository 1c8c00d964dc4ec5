/**
 * Holds the words of the card's status section; its functions expect dates already formatted and
 * put them between double asterisks for rich text.
 */
export const cardShippingCopy = {
  HEADER: 'Card status',
  CREATING_TEXT: 'Your card will be created soon',
  TO_BE_SHIPPED_TEXT: (date: string) => `It exists and should be shipped by **${date}**`,
  SHIPPED_TEXT: (range: string) => `It's out for delivery and should arrive **${range}**`,
  DELIVERED_TEXT: (date: string) => `Your card should have arrived by **${date}**`,
  PRIMARY_CTA: 'Activate ⚡\uFE0F',
  SECONDARY_CTA: "Something's gone wrong",
} as const;
