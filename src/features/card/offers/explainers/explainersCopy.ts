/*
 * Keeps the words of the card's explainer pages in one object, with a group of keys for each page.
 * Line breaks inside the strings are part of the design, as they set where a heading wraps.
 * Questions are lists of title and description, and those of SOME_QUESTIONS bring a picture with
 * its size as well. The grocery body is a function, because its text depends on values known when
 * the page is drawn.
 */
import { ImageName } from '@/ui/pictures/generated/pictureTable';

/**
 * BACKGROUND_TEXT is worked out once, when the module loads: six copies joined by five line
 * breaks, with none at the end.
 */
export const explainersCopy = {
  SPEND_TUTORIAL_MODAL: {
    TITLE: 'Card\nstuff',
    DESCRIPTION: "Your new card is a little blue wonder, here's what you need to know about it",
    CTA: 'Teach me, Fenu 👉',
  },

  ADVANCE_INCENTIVE_TELL_ME_MORE: {
    TITLE: "What's\nthis\nall about",
    CTA: "I've learned so much 🍰",
    ITEMS: [
      {
        title: 'How does this work?',
        description:
          'The more cash you add to your card, the higher the cash advance you could unlock. It’s like a high five, but with money',
      },
      {
        title: 'Do I have to add it all at once?',
        description:
          'Nope. Everything that you’ve added in the last 30 days counts, so little and often works just as well',
      },
      {
        title: 'How do you decide if I’m eligible?',
        description:
          'We look at your monthly income, how you’ve repaid advances before and your current job. It’s updated all the time, so it can change',
      },
    ],
  },

  SPEND_PRIZE_DRAW_MODAL: {
    TITLE: 'win $100,\ndo almost\nnothing',
    INTERESTED: 'I’m interested...',
    EACH_WEEK:
      'Each week, 5 credit builder card users will win $100. Just spend $50 on your card in a week  (Mon 00:01AM - Sun 23:59PM EST) and you’re auto-entered  ',
    NEVER_WIN: 'But I never win anything',
    WIN_OR_LOSE:
      'Win or lose, using your card more could make your credit score happy, so it’s kind of win-win',
    ANYTHING_ELSE: 'Anything else?',
    POINTS: [
      'The 5 winners will be announced every Monday',
      'Card statement payments don’t count towards the $50',
    ],
    CTA: 'Add some cash 🏆',
    TNC: 'Terms & Conditions 👀',
  },

  SOME_QUESTIONS: {
    BACKGROUND_TEXT: Array(6).fill('CREDIT BUILDER').join('\n'),
    TITLE: 'Some\nQuestions',
    CTA_PRIMARY: 'I learned a lot 📚',
    CTA_SECONDARY: 'Tell me more',
    ITEMS: [
      {
        title: 'What’s my credit limit?',
        description: 'Whatever you add to your card, as long as it’s more than $1. You’re the boss here',
        image: { name: ImageName.MONEY_BURGER, width: 36.4, height: 52.5 },
      },
      {
        title: 'Why are gas stations and restaurants different?',
        description:
          'Gas stations can push a transaction over your limit, so you need at least $75 on your card to fill up. And restaurants leave room for a 20% tip, so have a little extra on there',
        image: { name: ImageName.FLAMINGI_RING, width: 44.4, height: 52 },
      },
    ],
  },

  GROCERY_SPEND_CHALLENGE_EXPLAINER: {
    HEADER: 'Grocery spend streak',
    HOW_IT_WORKS_TITLE: 'How it works',
    // The date is inserted exactly as given, so the caller must pass it ready to read. With ('May
    // 4', false) the first sentence ends in "3 times before May 4 to get your badge reward"; with
    // true the boost comes before the badge. The $ of $10 and $30 is plain text, since a
    // placeholder opens with a brace after it. The amounts are words and nothing here enforces
    // them.
    HOW_IT_WORKS_BODY: (endDate: string, hasBoost: boolean) =>
      `Start building credit by spending at least $10 on groceries 3 times before ${endDate} to get your ${
        hasBoost ? '<user_currency>10 cash advance boost and badge reward' : 'badge reward'
      }. This means one $30 hit won’t earn your spending streak\n\nPayments on your card help build credit, whether it’s at least $10 worth of Cheetos or just your weekly shop`,
    WHAT_ARE_GROCERIES_TITLE: 'What counts as groceries?',
    WHAT_ARE_GROCERIES_BODY: 'Just spend at any supermarket and it’ll get flagged as groceries',
    CTA: 'Got it 👌',
  },
};
