/**
 * Keeps the wording of the card lesson: the drawer reads its heading and button label, and the
 * carousel takes the four question-and-answer pairs out of `INFO_CAROUSEL_CONTENT`. The order of
 * the slides is set in the carousel, not here, and each `HEADER` must stay unique because it is
 * used there as a React key.
 */
export const cardEducationCopy = {
  SETUP_CARD_MORE_INFO: {
    HEADER: 'About your future card',
    CTA: 'Cool',
    INFO_CAROUSEL_CONTENT: {
      WHAT: {
        HEADER: 'What is this?',
        TEXT: 'The Fenu Credit Zaduzaz Card is a new kind of secured credit card: it builds your credit while you spend. The money you move to your security deposit becomes your credit limit, then pays off your balance at the end of the month',
      },
      WHY: {
        HEADER: 'Why do I need to move money?',
        TEXT: 'No money in your security deposit, no spending. And a card that sits in a drawer can’t help you build credit',
      },
      WILL: {
        HEADER: 'Will the money I move get locked away?',
        TEXT: 'Nope. It sits in your security deposit and pays your balance at the end of the month. Need some of it in your hands? Get cash out at an ATM',
      },
      HOW: {
        HEADER: 'How does the card build credit?',
        TEXT: 'Each month your balance gets paid off, and the three major credit bureaus hear about it: Experian, Equifax and TransUnion',
      },
    },
  },
} as const;
