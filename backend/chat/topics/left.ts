/*
 * Tells people what they can still spend before payday, and whether a purchase fits into that.
 * `left` and `afford` both start from `untilPayday`, whose result holds the cents that remain, the
 * days to cover, the bills due and the pending amount. When it yields nothing, both hand over to
 * the plain balance answer. Amounts stay in cents until `cash` formats them.
 */
import { sum } from '../../money/amounts';
import { untilPayday } from '../outlook';
import { ask, plural, type Reply, type Talk } from '../replies';
import { balance } from './balance';
import type { Topic } from './topic';

/** "after $73.55 that is pending and 3 bills ($410)" */
function takenOff(talk: Talk, { due, pending }: NonNullable<ReturnType<typeof untilPayday>>): string {
  const { cash } = talk;
  // Up to two bills are named, as in "Rent and Power", while three or more become a count such as
  // "3 bills" to keep the sentence short.
  const names = due.length > 2 ? `${due.length} bills` : due.map(({ bill }) => bill.name).join(' and ');
  // A part that does not apply becomes an empty string, which the filter drops, so no stray "and"
  // appears.
  const parts = [
    pending > 0 ? `${cash(pending)} still pending` : '',
    due.length > 0 ? `${names} (${cash(sum(due))})` : '',
  ].filter(Boolean);
  // The leading space belongs to the result because callers append it directly to an amount. With
  // nothing to take off, the sentence simply ends there.
  return parts.length > 0 ? ` after ${parts.join(' and ')}` : '';
}

export function left(talk: Talk): Reply[] {
  const { cash } = talk;
  const rest = untilPayday(talk);
  if (!rest) return balance(talk);
  const { deadline, days, cents } = rest;
  const quick_replies = [ask('My balance'), ask('Upcoming bills', 'bills'), ask('Where did it all go?')];

  // Zero counts as short too. Returning here means that the daily amount below is worked out from
  // a positive sum.
  if (cents <= 0) {
    return [
      {
        text: `${deadline}, and you’re ${cash(-cents)} short${takenOff(talk, rest)}. I’ve seen tighter escapes, though not many.`,
      },
      {
        text: 'An advance could bridge the gap. Or a few very quiet days in.',
        buttons: [{ text: 'See my options', type: 'misc', action: { path: 'goto_salary_advance_tab' } }],
        quick_replies,
      },
    ];
  }
  // Rounding down keeps the promise within the money there is: 10000 cents over 3 days gives 3333
  // a day, or 9999 in all.
  const daily = Math.floor(cents / days);
  // The limits are in cents a day, so 10 and 50 in whole units. With 12000 cents for 7 days,
  // `daily` is 1714, which gets the middle line.
  const advice =
    daily < 1_000
      ? 'Noodles are a food group 🍜'
      : daily < 5_000
        ? 'Doable, if nobody says “just one drink”.'
        : 'You may have the fancy cheese 🧀';
  // On the last day the daily amount would repeat the total, so it is left out.
  return [
    { text: `${cash(cents)} left to spend${takenOff(talk, rest)}.` },
    {
      text: days === 1 ? `${deadline}. ${advice}` : `${deadline}, so that’s ${cash(daily)} a day. ${advice}`,
      quick_replies,
    },
  ];
}

/** "Can I afford an $80 haircut?" */
function afford(talk: Talk, price?: number): Reply[] {
  const rest = untilPayday(talk);
  if (!rest) return balance(talk);
  const { cash } = talk;
  // A price of 0 is treated like a missing one, and leads to the question of how much it costs.
  if (!price) {
    const free =
      rest.cents > 0
        ? `You have ${cash(rest.cents)} to play with until ${rest.end}.`
        : `I ask because you’re ${cash(-rest.cents)} short until ${rest.end} already.`;
    // Each suggestion is a full question containing "afford", which the topic's first pattern
    // matches. The numbers are multiplied by 100 because `cash` takes cents.
    return [
      {
        text: `How much is it? ${free}`,
        quick_replies: [20, 50, 100].map(each => ask(cash(each * 100), `can i afford ${cash(each * 100)}`)),
      },
    ];
  }
  const after = rest.cents - price;
  // The order of the tests matters, since a negative remainder would also pass the second one.
  // With 15000 cents left, a price of 8000 leaves 7000; over 10 days that is 700 a day, below
  // 1000, so the yes is a hesitant one. Spending the very last cent gets the same answer.
  const verdict =
    after < 0
      ? `Honestly? No. You’d be ${cash(-after)} short before ${rest.end}. I’m sorry. So is my spreadsheet.`
      : after / rest.days < 1_000
        ? `Technically, yes. But you’d have ${cash(after)} for the ${plural(rest.days, 'day')} until ${rest.end}. Sleep on it?`
        : `Yes! You’d still have ${cash(after)} until ${rest.end}. Go on, you have my blessing.`;
  return [
    {
      text: verdict,
      quick_replies: [ask('What’s left?', 'left until payday'), ask('Upcoming bills', 'bills')],
    },
  ];
}

/**
 * Both strings are groups, so they can be dropped into a longer pattern without their alternatives
 * spilling over. The words with an underscore are placeholders expected in the text being matched.
 */
const SUM = '(?:_sum|_number)';
/**
 * `_bill` needs its own alternative: an underscore is a word character, so there is no word
 * boundary between it and "bill".
 */
const DUE = '(?:_bill|bill|rent)';

/**
 * The two topics divide the questions about spending between them. "can i spend" belongs to
 * `left`, but its lookahead turns away "can i spend _sum", which a pattern of `afford` accepts.
 * Change those two patterns together, or such a question may match both or neither.
 */
export const plans: Record<string, Topic> = {
  left: {
    about: 'money',
    asked: [
      new RegExp(
        `\\benough (?:money |in there |in my account |left )*(?:(?:for|to (?:last|cover|pay)) (?:the |my |all |rest of )*)?(?:${DUE}|_ahead|_time|month|payday)\\b`,
      ),
      new RegExp(
        `\\b(?:can|could) i (?:still )?(?:pay|cover|make) (?:my |the |all |for )*${DUE}\\b|\\b(?:able to|enough to) (?:pay|cover) (?:my |the |all )*${DUE}\\b`,
      ),
      /\b(?:make it|(?<!the |my )last|survive|get by|manage|be (?:ok|okay|fine|short|overdrawn|alright)|am i (?:\w+ )?(?:ok|okay|fine|good|short|alright))\b.*(?:_ahead|_time|\bmonth\b|\bpayday\b|\bmoney\b|\bfor money\b)|\bmoney last\b|\bhow long can i (?:survive|last|live)\b|\brun(?:ning)? out of money\b|\b(?:go|be|going) (?:overdrawn|short)\b/,
      /^(?!.*\b(?:loan|debt|credit card|left (?:in )?my account|budget)\b)(?!.*\blast thing\b).*\b(?:left|remaining|remains?|leftover|left over)\b/,
      /\bsafe to spend\b|\bdisposable\b|(?<!stop )\b(?:spending|fun|pocket) money\b|\ballowance\b|\b(?:daily|spending) (?:budget|limit) _|\bdaily (?:budget|limit)\b|\bwiggle room\b|\bto play with\b|\bfree to spend\b|\bper day _ahead\b/,
      /\b(?:how much|what) (?:more |money |else )?(?:can|could|should|may) i (?:\w+ )?(?:spend|use|pay)\b|^can i (?:still )?(?:go out|spend)\b(?!.*(?:_sum|_number|another|\bon\b))/,
      /^(?:so )?how (?:am i|are we) doing(?: (?:_\w+|for money|money wise|financially))*$|\bfinances\b(?!.*\b(?:help|order|better)\b)|\b(?:month|things)\b.*\b(?:looking|going|doing)\b|^am i (?:on track|doing (?:ok|okay|well|fine|good)|ok|okay|fine|good)(?: _\w+)?$|\bhow tight\b/,
      /^(?!.*\b(?:did|was|spen[dt])\b).*\b(?:after|once)\b.*\b_?bill\b|\bhow much (?:money )?do i have _ahead\b/,
    ],
    answer: left,
  },
  afford: {
    about: 'money',
    asked: [
      /\bafford\b/,
      /\b(?:can|could|should|may|shall|would|might) (?:i|we) (?:\w+ )?(?:buy|get|have|justify|stretch|manage|swing|treat|handle|take|go for|be able to buy|spend (?:_sum|_number|another|that|on))\b/,
      new RegExp(
        `\\b(?:ok|okay|fine|alright|sensible|stupid|silly|crazy|insane|mad|wise|smart|idea|reasonable|too much|worth it|doable|expensive|break the bank|yes or no|thoughts|possible|room|spare|good for|extravagant|thinking|tempted|eyeing|considering|planning|allow|take)\\b.*(?:${SUM}|\\bbuy\\b|\\bspend\\b|\\bspending\\b)`,
      ),
      new RegExp(
        `${SUM}.*\\b(?:ok|okay|fine|too much|doable|yes or no|thoughts|sensible|stupid|silly|crazy|insane|reasonable|expensive|worth it|break the bank|possible|can i|should i)\\b`,
      ),
      /^(?!.*\b(?:less|stop|help)\b).*\b(?:want to|i would like to|would like to|love to|thinking of|thinking about|fancy) (?:buy|buying|get|getting|spend|spending)\b|\bwhat (?:if|happens if) i (?:buy|bought|spend|spent|get|got)\b|\bi want a (?:new )?\S+$/,
      new RegExp(`\\b(?:have|got|there) (?:enough|room|the money|money|${SUM})\\b.*\\b(?:for|to buy)\\b`),
    ],
    // The price is undefined when the question named none, and `afford` then asks for it.
    answer: (talk, { price }) => afford(talk, price),
  },
};
