/*
 * Holds the roundup's wording as one table keyed by section name; a section looks up its entry and
 * fills in counts, amounts, headings or first names. Fixed text is a plain string, while text that
 * depends on the data is a function called as the section draws. Reply lists and picture URLs are
 * made once, when the module loads, so a section hands on the same reply list at each render,
 * which SpokenSection asks for.
 */
import { buildConfig } from '@/config/buildConfig';
import { SectionNames } from './roundupEnums';

/**
 * Wraps bare texts in the shape of quick replies: two texts give a list of two objects, each with
 * its text.
 */
const replies = (...texts: string[]) => texts.map(text => ({ text }));
const movingPicture = (name: string) => `${buildConfig.CONTENT_URL}/images/roundup/${name}.webp`;

/**
 * Zero takes the plural too: 0 bills, 1 bill, 2 bills.
 */
const bills = (count: number) => (count === 1 ? 'bill' : 'bills');
const merchants = (count: number) => (count === 1 ? 'merchant' : 'merchants');

export type DayStrings = {
  INITIAL_MESSAGE?: string;
  /**
   * First and last line are both functions because the heading moves: it comes first for a single
   * day and last for a day of the week.
   */
  TOP_LINE: (heading: string) => string;
  MIDDLE_LINE: string;
  BOTTOM_LINE: (heading: string) => string;
  /** Of the picture for days that have none of their own. */
  IMAGE_URL: string;
  MESSAGES: (amount: string, heading: string) => string[];
  EXIT_QUICK_REPLIES: { text: string }[];
};

/**
 * The check with satisfies types the arrow parameters but keeps the exact keys, so a lookup by
 * section name stays precise after the spread into roundupStrings.
 */
const days = {
  [SectionNames.SPENDIEST_DAY]: {
    TOP_LINE: heading => heading,
    MIDDLE_LINE: 'Was your',
    BOTTOM_LINE: () => 'spendiest day',
    IMAGE_URL: movingPicture('spendiest-day'),
    MESSAGES: (amount, heading) => [
      `Yep, you spent ${amount} on ${heading}`,
      'This is excluding bills so...',
      "There's that.",
    ],
    EXIT_QUICK_REPLIES: replies('screaming and crying', 'why 💀'),
  },
  [SectionNames.SPENDIEST_DAY_OF_WEEK]: {
    TOP_LINE: () => 'You flash',
    MIDDLE_LINE: 'your cash on',
    // With the heading Friday, the three lines read "You flash", "your cash on", "Fridays...".
    BOTTOM_LINE: heading => `${heading}s...`,
    IMAGE_URL: movingPicture('spendiest-day-of-week'),
    MESSAGES: (amount, heading) => [
      `Your average spend on a ${heading} was ${amount}`,
      'Clearly that’s the day you let loose',
      'And good for you, honestly',
    ],
    EXIT_QUICK_REPLIES: replies('any good news? 🗞\uFE0F', 'plz 🙏\uFE0F'),
  },
  [SectionNames.CHEAPEST_DAY_OF_WEEK]: {
    TOP_LINE: () => '... But rein it',
    MIDDLE_LINE: 'back in on',
    BOTTOM_LINE: heading => `${heading}s`,
    IMAGE_URL: movingPicture('cheapest-day-of-week'),
    MESSAGES: (amount, heading) => [
      `Your average spend on a ${heading} was ${amount}`,
      `What happens on a ${heading}?`,
      'Nothing, apparently',
    ],
    EXIT_QUICK_REPLIES: replies('building those habits 🔨\uFE0F', 'pfft effort 🥄'),
  },
  [SectionNames.CHEAPEST_DAY]: {
    INITIAL_MESSAGE: 'I do have good news...',
    TOP_LINE: heading => heading,
    MIDDLE_LINE: 'Was your',
    BOTTOM_LINE: () => 'thrifty day',
    IMAGE_URL: movingPicture('cheapest-day'),
    MESSAGES: (amount, heading) => [
      `You resisted your urges on ${heading}`,
      `And spent ${amount} (excluding bills)`,
    ],
    EXIT_QUICK_REPLIES: replies('oh yes 🌱', 'a glorious coincidence'),
  },
} satisfies Record<string, DayStrings>;

/**
 * Both bill entries are checked against this type and then widened to it, so BillsSection can read
 * INITIAL_FENU_MESSAGE and pass two arguments to MESSAGES whichever entry it picked.
 */
export type BillStrings = {
  INITIAL_FENU_MESSAGE?: string;
  PRE_HEADING: string;
  HEADING: (count: number) => string;
  MESSAGES: (count: number, firstName: string) => string[];
  EXIT_QUICK_REPLIES: { text: string }[];
};

/** What the roundup says, section by section, and how the chat invites to it. */
export const roundupStrings = {
  chat: { YOUR: 'Reveal your', BUDGET: 'Budget', REWIND: 'Rewind', CTA: 'Jump in' },
  ...days,
  [SectionNames.DUE_BILLS]: {
    PRE_HEADING: 'Plus...',
    HEADING: count => `${count} ${bills(count)} due`,
    // Zero has a sentence of its own; a count of 1 gives "Only 1 bill left for this period". The
    // first name that BillsSection also passes is ignored here.
    MESSAGES: count => [
      count === 0 ? 'None for this period' : `Only ${count} ${bills(count)} left for this period`,
      'Don’t know about you but I’m f*cking pumped',
    ],
    EXIT_QUICK_REPLIES: replies('whatever', "I won't forget 'em 🐘\uFE0F"),
  } satisfies BillStrings as BillStrings,
  [SectionNames.PAID_BILLS]: {
    INITIAL_FENU_MESSAGE: 'Ok captain sensible',
    PRE_HEADING: 'You paid',
    HEADING: count => `${count} ${bills(count)}`,
    MESSAGES: (count, firstName) => [
      `That's ${count} ${bills(count)} down ${firstName} 🕺`,
      'How you feeling?',
    ],
    EXIT_QUICK_REPLIES: replies('nailed it 🔨', 'barely taped it together 📦'),
  } satisfies BillStrings as BillStrings,
  [SectionNames.TOP_MERCHANTS]: {
    INITIAL_MESSAGE: (count: number) =>
      `${count === 1 ? "Here's" : 'Here are'} the top ${count} ${merchants(count)} where you blew the most money 💸`,
    // Null and undefined count as not hiding, so the user_currency marker then goes before the
    // amount.
    LABEL: (amount: number, hideCurrency?: boolean | null) =>
      hideCurrency ? `${amount}` : `<user_currency>${amount}`,
    // The 3 applies only when no count is passed; TopMerchants passes the length of its list.
    MESSAGES: (firstName: string, count = 3) => [
      `${firstName}, this is fan behavior`,
      `I mean... is it always these guys in your top ${count}...like be honest`,
    ],
    EXIT_QUICK_REPLIES: replies('tbh, yes', 'omfg no 😭'),
  },
};
