/*
 * Works out what somebody would keep by giving something up or doing it less. The habit comes from
 * the question's subject or, failing that, from phrases such as eating at home, and its cost from
 * `usually` and the purchases of the last 90 days. A stretch of time is tried first, then a lower
 * frequency, and otherwise the answer is a monthly and yearly sum.
 */
import { sum } from '../../money/amounts';
import { categories } from '../../money/categories';
import { lastDays } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Subject } from '../reading/subjects';
import { ask, plural, type Reply, say, type Talk } from '../replies';
import { usually } from './habits';
import { spent } from './spending';
import type { Topic } from './topic';

const goingOut: Subject = {
  name: 'going out',
  // Wider than `eatingOut`: a night out may be a meal or a show, so both categories count.
  includes: ({ category }) =>
    category.id === categories.eatingOut.id || category.id === categories.entertainment.id,
};
const eatingOut: Subject = {
  name: 'eating out',
  includes: ({ category }) => category.id === categories.eatingOut.id,
};

/** What is given up without being named: "if I only eat at home". */
const unnamed: [RegExp, Subject][] = [
  [
    /\b(?:eat|ate|eating|cook|cooked|cooking|stay|stayed) (?:at home|in)\b|\bcook\w*\b|\bpacked lunch/,
    eatingOut,
  ],
  [/\b(?:go|going|went) out\b/, goingOut],
];

/** "If I stop buying coffee": as much as it has cost on average. */
function withoutIt(talk: Talk, { subject, words }: Question): Reply[] {
  const { cash } = talk;
  const habit = subject?.without ?? subject ?? unnamed.find(([pattern]) => pattern.test(words))?.[1];
  const quick_replies = [ask('Tips to save', 'tips to save money'), say('Swipe my bills', 'PLAY_BILLS')];
  if (!habit)
    return [{ text: 'Depends on what it costs you. Name the thing, and I’ll do the sum.', quick_replies }];
  // "For 2 weeks" gives 2 and week, and the sum is twice the weekly average.
  const [, count, unit] = /\bfor (an?|\d+) (day|week|month)s?\b/.exec(words) ?? [];
  if (unit) {
    // "A" and "an" aren't numbers, so they count as 1.
    const times = Number(count) || 1;
    const cents = usually(talk, unit as 'day' | 'week' | 'month', habit) * times;
    const text = `About ${cash(cents)}: that’s what ${plural(times, unit)} of ${habit.name} cost you lately.`;
    return [{ text, quick_replies }];
  }
  const [, rarely, per] =
    /\bonly (?:\w+ ){0,3}?(once|twice|\d+ times?) (?:an?|per|each|every) (week|month)\b/.exec(words) ?? [];
  // The price of one visit is needed for "only twice a week". If there were no visits in 90 days,
  // the question falls through to the monthly answer below.
  const visits = rarely ? spent(talk, lastDays(90, talk.now), habit) : [];
  if (visits.length > 0) {
    const count = { once: 1, twice: 2 }[rarely!] ?? Number.parseInt(rarely!, 10);
    const each = -sum(visits) / visits.length;
    // What is spent now, less what the rarer habit would still cost. At 400 cents a visit and 6000
    // a month, twice a week costs 400 × 2 × 52 / 12, or 3467, which leaves 2533. Zero or less
    // means that the habit is rarer than that already.
    const kept = usually(talk, 'month', habit) - Math.round(each * count * (per === 'week' ? 52 / 12 : 1));
    const text =
      kept > 0
        ? `About ${cash(kept)} a month: ${habit.name} costs you ${cash(Math.round(each))} each time, and you pay for it ${visits.length} times in three months.`
        : `Nothing: you pay for ${habit.name} less often than that already.`;
    return [{ text, quick_replies }];
  }
  const isHalf = /\b(?:half|halve|halved)\b/.test(words);
  // Half of 6000 a month is 3000, and the yearly figure is twelve times that rounded amount.
  const monthly = Math.round(usually(talk, 'month', habit) / (isHalf ? 2 : 1));
  if (monthly === 0) {
    return [
      { text: `Nothing: I’ve seen no spending on ${habit.name} in the last three months.`, quick_replies },
    ];
  }
  return [
    {
      text: `${isHalf ? 'Half of what' : 'What'} you spend on ${habit.name} comes to about ${cash(monthly)} a month. That’s ${cash(monthly * 12)} a year, and all yours.`,
      quick_replies,
    },
  ];
}

const giveUp =
  'stop(?:ped|ping)?|quit(?:ting)?|cancel\\w*|didnt|dont|never|gave up|giv(?:e|ing) up|cut(?:ting)?|ditch\\w*|got rid of|get rid of|getting rid of|skip\\w*|only (?:eat|ate)|cook\\w*|halv\\w*|stay\\w* (?:in|home)';
const money = 'sav(?:e|ed|ing)|have|left|much|money|richer|better off';

export const habitBreaking: Record<string, Topic> = {
  giveUp: {
    about: 'things',
    asked: [
      new RegExp(`\\bwhat (?:would|will) happen if i (?:${giveUp})\\b`),
      /\bwhat if i (?:only (?:eat|ate)|cook\w*|stay\w* (?:in|home))\b/,
      /\b(?:dropping|cancelling|canceling|quitting|ditching|stopping|cutting)\b.*\bsave\b/,
      /\b(?:save|have)\b.*\bwithout (?:my |the )?_(?:thing|bill)/,
      new RegExp(`\\b(?:if|when) (?:i|we) (?:\\w+ )?(?:${giveUp})\\b.*\\b(?:${money})\\b`),
      new RegExp(`\\b(?:${money})\\b.*\\b(?:if (?:i|we)|by) (?:\\w+ )?(?:${giveUp})\\b`),
    ],
    examples: `
      how much could i save if i stopped buying _thing / what if i cancelled my _bill
      what would i save if i ate at home / if i cut my _thing in half how much do i save / what if i stop buying _thing
      what if i cancel my _bill / what would i save without _thing / what if i give up _thing
      how much would i save without _thing
    `,
    answer: withoutIt,
  },
};
