/**
 * Holds the wording of the shipped and delivered pages, with lists that shrink to what is known
 * about the card.
 */
const CTA = 'Activate card ⚡\uFE0F';
/**
 * A row whose value is undefined comes in as undefined and is dropped. With an address but no
 * range, the shipped list has two rows; the last one has no condition, so neither list is ever
 * empty.
 */
const rows = (...texts: (string | undefined | false)[]) =>
  texts.filter(text => text !== undefined && text !== false);

/** The card on its way, and in the mailbox. */
export const progressCopy = {
  SHIPPED: {
    HEADER: "Your card's been shipped",
    LIST_ITEMS: (range?: string, address?: string) =>
      rows(
        range && `Your card's out for delivery and should arrive between ${range}`,
        address && `It'll be delivered to ${address}`,
        'Look out for a bright blue envelope in the mail',
      ),
    CTA,
  },
  DELIVERED: {
    HEADER: 'Activate your card now',
    LIST_ITEMS: (date?: string, address?: string) =>
      rows(
        date && `Your card should have arrived\n by ${date}`,
        address && `It was sent to ${address}`,
        "If the card hasn't arrived or is damaged, get in touch with our humans",
      ),
    CTA,
    GET_HELP_CTA: "Something's gone wrong",
  },
} as const;
