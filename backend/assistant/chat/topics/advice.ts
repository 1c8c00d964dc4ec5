/*
 * Works out where money could be saved, and what giving something up would bring. Both answers
 * look at past spending, where amounts are negative, and turn the sign before they show a figure.
 * The first looks for a bill to talk down or a place that is visited often; the second takes the
 * usual cost of a habit and scales it by what the question says. Two sets of topics lead to them
 * by sample phrases and by patterns for the looser wordings.
 */
import { groupBy, sum } from '../../../money/ledger/amounts';
import { categories } from '../../../money/ledger/categories';
import { spent, usually } from '../figures/moved';
import { billsOf } from '../figures/outlook';
import { lastDays } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Subject } from '../reading/subjects';
import { ask, next, plural, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** Nobody skips those. */
const needed = [categories.bills, categories.groceries, categories.transport].map(({ id }) => id);

/** The place that takes the most without being a bill, and what a little less of it would bring. */
function advice(talk: Talk, { subject }: Pick<Question, 'subject'>): Tale {
  const { cash } = talk;
  // Only the first match is spoken about. A bill ends the search here, because skipping visits, as
  // advised further down, makes no sense for it.
  const [bill] = billsOf(talk.money, subject);
  // What a company takes can only be talked down, or left.
  if (bill)
    return {
      text: `${bill.name} takes ${cash(bill.cents)}. Look up what newcomers pay, there and elsewhere, and ask for that price: saying that you may leave often helps.`,
      quick_replies: [...next('subscriptions', 'swipeBills'), ask('I can’t pay it', 'i cant pay my bills')],
    };
  // A single subject turns up less often than spending as a whole, so it gets a longer look back.
  // The same number scales the result to a month below, so both must use it.
  const days = subject ? 90 : 30;
  // Whoever asks about groceries wants to hear about groceries, so the needed categories are left
  // out only when no subject was given.
  const free = spent(talk, lastDays(days, talk.now), subject).filter(
    ({ category }) => subject || !needed.includes(category.id),
  );
  // At least three visits, since the advice is to skip every third. Spending is negative, so
  // sorting upwards puts the biggest first: -9000 comes before -4000.
  const [top] = groupBy(free, ({ description }) => description)
    .filter(group => group.length > 2)
    .sort((a, b) => sum(a) - sum(b));
  // Starts again with spending as a whole when the subject yields nothing. It can’t go round
  // twice: the second call has no subject. This has to stay before the next check, which would end
  // the search.
  if (!top && subject) return advice(talk, {});
  if (!top) return 'You barely spend on anything but bills. I should be taking tips from you.';
  // Brings the sum to 30 days and takes a third: -18000 cents in 90 days become 6000 a month, and
  // 2000 to keep. It’s rounded before the yearly figure is made, so that one is exactly twelve
  // times the monthly one, here 24000.
  const third = Math.round((-sum(top) * 30) / days / 3);
  return [
    `${top[0]!.description} got ${cash(-sum(top))} out of you in ${days} days, over ${top.length} visits.`,
    `Skip every third one and you keep ${cash(third)} a month. That’s ${cash(third * 12)} by this time next year, for doing nothing. My kind of sport.`,
  ];
}

/** "Should I pay off my card or save?" */
const debtOrSavings = /\bshould i\b(?=.*\b(?:card|debts?|loan|overdraft)\b).*\bsav/;
const debtFirst: Tale = {
  text: 'What you owe mostly costs more interest than savings earn. So: a little put by for surprises, then the debt, the dearest one first.',
  quick_replies: next('owed', 'savings'),
};

/**
 * Makes a subject by hand from categories, so that spent and usually can take it like one found in
 * the question. The name ends up in the middle of sentences.
 */
const on = (name: string, ...of: { id: string }[]): Subject => ({
  name,
  includes: ({ category }) => of.some(({ id }) => id === category.id),
});
/** What is given up without being named: "if I only eat at home". */
const unnamed: [RegExp, Subject][] = [
  [
    /\b(?:eat|ate|eating|cook|cooked|cooking|stay|stayed) (?:at home|in)\b|\bcook\w*\b|\bpacked lunch/,
    on('eating out', categories.eatingOut),
  ],
  [/\b(?:go|going|went) out\b/, on('going out', categories.eatingOut, categories.entertainment)],
];

/**
 * Finds “only eat out twice a week”, with up to three words after “only”. Counts other than once
 * and twice must be digits. withoutIt reads the groups by position, in the order once, twice,
 * number, period: a new group in between would shift them.
 */
const rarely = /\bonly (?:\w+ ){0,3}?(?:(once)|(twice)|(\d+) times?) (?:an?|per|each|every) (week|month)\b/;

/** "If I stop buying coffee": as much as it has cost on average. */
function withoutIt(talk: Talk, { subject, words, span }: Question): Tale {
  const { cash } = talk;
  const habit = subject?.without ?? subject ?? unnamed.find(([pattern]) => pattern.test(words))?.[1];
  if (!habit) return 'Depends on what it costs you. Name the thing, and I’ll do the sum.';
  const monthly = usually(talk, 'month', habit);
  if (monthly === 0) return `Nothing: I’ve seen no spending on ${habit.name} in the last three months.`;
  // A habit that usually costs 4000 cents a month gives 12000 for three months. A year is left to
  // the last sentence, which names the yearly sum anyway.
  if (span && span.unit !== 'year')
    return `About ${cash(usually(talk, span.unit, habit) * span.count)}: that’s what ${plural(span.count, span.unit)} of ${habit.name} cost you lately.`;
  // The empty list makes all five undefined when the pattern doesn’t fit, and the whole match
  // serves as the flag.
  const [isRare, once, twice, often, per] = rarely.exec(words) ?? [];
  const visits = spent(talk, lastDays(90, talk.now), habit);
  // The average below divides by the number of visits, so there has to be one.
  if (isRare && visits.length > 0) {
    const each = Math.round(-sum(visits) / visits.length);
    // A week counts as 52 / 12 of a month’s share, about 4.33, so twice a week is about 8.67 times
    // a month.
    const times = (once ? 1 : twice ? 2 : Number(often)) * (per === 'week' ? 52 / 12 : 1);
    // With 12000 cents a month at 1000 a visit, going once a week would still cost 4333, which
    // leaves 7667. Zero or less means that the wish is no stricter than the habit.
    const kept = monthly - Math.round(each * times);
    return kept > 0
      ? `About ${cash(kept)} a month: ${habit.name} costs you ${cash(each)} each time, and you pay for it ${visits.length} times in three months.`
      : `Nothing: you pay for ${habit.name} less often than that already.`;
  }
  const isHalf = /\b(?:half|halve|halved)\b/.test(words);
  // Rounded to whole cents before it’s multiplied by twelve, so that the month and the year in the
  // sentence agree.
  const kept = Math.round(monthly / (isHalf ? 2 : 1));
  return `${isHalf ? 'Half of what' : 'What'} you spend on ${habit.name} comes to about ${cash(kept)} a month. That’s ${cash(kept * 12)} a year, and all yours.`;
}

/**
 * Goes into new RegExp as text, hence the double backslashes. It’s a bare list of choices, so each
 * use has to wrap it in a group. Words like “didnt” have no apostrophe and fit only text without
 * one.
 */
const giveUp =
  'stop(?:ped|ping)?|quit(?:ting)?|cancel\\w*|didnt|dont|never|gave up|giv(?:e|ing) up|cut(?:ting)?|ditch\\w*|got rid of|get rid of|getting rid of|skip\\w*|only (?:eat|ate)|cook\\w*|halv\\w*|stay\\w* (?:in|home)';
/**
 * The last two patterns of the topic want one of these beside the giving up, in either order, so
 * that “if i quit” alone, with no word about money, doesn’t fit them.
 */
const money = 'sav(?:e|ed|ing)|have|left|much|money|richer|better off';

/** What it would bring to do without something. */
export const doingWithout: Record<string, Topic> = {
  giveUp: {
    heeds: ['ifs'],
    about: 'things',
    next: ['tips', 'swipeBills'],
    asked: [
      new RegExp(`\\bwhat (?:would|will) happen if i (?:${giveUp})\\b`),
      /\bwhat if i (?:only (?:ate|buy|eat|get|had|have)|cook\w*|stay\w* (?:in|home))\b/,
      /\b(?:dropping|cancelling|canceling|quitting|ditching|stopping|cutting)\b.*\bsave\b/,
      /\b(?:save|have)\b.*\bwithout (?:my |the )?_(?:thing|bill)/,
      new RegExp(`\\b(?:if|when) (?:i|we) (?:\\w+ )?(?:${giveUp})\\b.*\\b(?:${money})\\b`),
      new RegExp(`\\b(?:${money})\\b.*\\b(?:if (?:i|we)|by) (?:\\w+ )?(?:${giveUp})\\b`),
    ],
    examples: `
      what if i cancelled my _bill / what would i save if i ate at home / if i cut my _thing in half how much do i save
      what if i cancel my _bill / what if i give up _thing / if i had no _bill how much would i have each month
      how much would i have if i hadnt bought _thing / what if i halve my _thing
    `,
    answer: withoutIt,
  },
};

/**
 * Both topics share one answer and differ in what brings people there: a thing that costs too
 * much, or money in general. The pattern for dear things skips “the”, “more” and “most” before the
 * adjective and “than” after it, so comparisons don’t fit. The second topic has a function among
 * its patterns: it gives a finished reply, or undefined when the question isn’t about debt or
 * savings.
 */
export const advices: Record<string, Topic> = {
  cheaper: {
    heeds: ['ifs'],
    examples: `
      _thing is a waste of money / my _bill is too expensive what can i do / get a better deal on my _bill
      find me a cheaper _bill / can i save on my _bill / how do i pay less for my _bill / how do i get my _bill down
      is there a cheaper way to get _bill / how can i lower my _bill / where is _bill cheaper / how do i reduce my _bill
      how can i save on _bill
    `,
    about: 'things',
    isLenient: true,
    next: ['subscriptions', 'swipeSpends'],
    asked: [
      /_(?:bill|thing) (?:\w+ )?(?:is|are|costs?|has got) (?:(?!the|more|most)\w+ ){0,2}(?:killing me|bleeding me|robbing me|expensive|dear|pricey|steep|high|much|ridiculous|insane|crazy|absurd|outrageous|extortionate|a joke|a rip ?off|daylight robbery)\b(?! than)/,
    ],
    answer: advice,
  },
  advice: {
    about: 'money',
    isLenient: true,
    next: ['subscriptions', 'swipeSpends'],
    examples: `
      how do i get out of debt / how do i get out of my overdraft / could i drop a _bill / which _bill could i drop
      tips / any tips / any advice / money advice / financial advice / how can i cut down on _thing / help me cut back
      help me budget better / what could i do without / what should i cancel / can i save more / i want to save more
      i spend too much on _thing / i spend way too much money / im spending too much / im bad with money
      what do you suggest / what do you recommend / money saving ideas / another idea / whats the best way to save
      whats a good way to save / whats the quickest way to save _number / where do i start with saving
      what should i change / what can i do about my spending / how can i lower my bills / how can i reduce my bills
      how can i stretch my money / how can i be smarter with money / how do i cut my spending in half
      how do i manage my money / how do i get my finances in order / how do i sort out my finances
      how do i stop going out so much / help me save for a _thing / how do i save _number _ahead / how do i save _sum
      teach me to save / show me where i can save / make me spend less / stop me spending
      i want to get better with money / i want to stop _thing / i want to get my finances under control
      i need to be more careful / i have to cut back / i would like to spend less on _thing / i buy too much
      i keep buying things i dont need / i cant stop buying things / am i wasting money / am i wasting money anywhere
      is there anything i can cut / are there things i could cut / any savings to be made / any tricks / any suggestions
      got advice for me / some tips please / savings tips / tips for _thing / money tips / hacks to save money
      how do i stop impulse buying / how can i make ends meet easier / how do i spend less on _thing / what would you do
      where am i overspending / where am i losing money / where do i waste money
      give me an idea for cutting my _thing costs / an idea to spend less / im hopeless at saving help
      im rubbish at saving / im terrible at saving / i cant save / i never save anything / how do people save money
      im not good with money / how can i make my money last longer
    `,
    asked: [(_, { gist }) => (debtOrSavings.test(gist) ? debtFirst : undefined)],
    answer: advice,
  },
};
