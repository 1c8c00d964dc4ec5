/*
 * Holds the words of both tutorials, those of the Spend tab by stage. The Record type asks for an
 * entry for each stage, but CTA may be left out, and then the screen draws no button. The breaks
 * in the tips are set by hand, so a changed text needs new ones that suit its width.
 */
import { SpendScreenTutorialStage as Stage } from './spendTutorial';

/** What the tutorial says, and the button that leads on. */
export const spendTutorialCopy: Record<Stage, { CTA?: string; TIP: string }> = {
  [Stage.AVAILABLE_CREDIT]: {
    CTA: 'Got it 🚁',
    TIP: "This is your credit\nlimit, it's exactly how\nmuch you can spend\non the card (and no\nmore)",
  },
  [Stage.ADD_CASH]: {
    CTA: 'Interesting 🧠',
    TIP: 'You can add as little as $1\nbut the more you add, the\nhigher your credit limit',
  },
  [Stage.CASHBACK]: {
    CTA: 'Understood 💸',
    TIP: 'For every $100 spent\neach month you get $1\ncashback, keep track of\nit here',
  },
  [Stage.MANAGE_CARD]: {
    CTA: 'Also... 👉',
    TIP: 'Want to replace your card,\nchange your pin or get help?\nThis is the place to do it',
  },
  [Stage.CARD_DETAILS]: {
    CTA: 'Anything else? 👉',
    TIP: 'Grab your card number\nand start spending on your\nvirtual card right now',
  },
  [Stage.FREEZE_CARD]: {
    CTA: 'And... 👉',
    TIP: "If your card’s been lost or\nstolen, this is probably where\nyou'll want to go",
  },
  [Stage.CHAT]: { TIP: "Ask Fenu about the card (or\njust how her day's going)" },
};

/**
 * Separate from the stages, as its screen has a single tip and no button that leads on. The
 * disclaimer has no breaks of its own and wraps to the page.
 */
export const noSubscriptionTutorialCopy = {
  CBC_UPSELL_TUTORIAL_TIP: 'TAP HERE TO GET\nA GRIP ON YOUR\nCREDIT SCORE',
  TUTORIAL_DISCLAIMER:
    '*The Credit Zaduzaz Card is issused by WebBank, Member FDIC. Access to the Card is subject to approval',
} as const;
