import { endOfMonth, startOfMonth, startOfWeek, subDays, subMonths } from 'date-fns';
import { groupBy, sum } from '../../money/amounts';
import { toDay } from '../../money/schedule';
import { before, days, lastDays, type Period, thisMonth, whole } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Subject } from '../reading/subjects';
import { ask, type Reply, say, type Talk } from '../replies';
import { spending, spent } from './spending';
import type { Topic } from './topic';

/** Bills, groceries and getting to work: nobody skips those. */
const needed = ['3', '9', '15'];

const capital = (text: string) => text.replace(/^./, first => first.toUpperCase());

/** What is compared with what: "this month with March", "more than last week", or just "more?". */
function pair({ gist, past, other }: Question, now: Date): [Period, Period] {
  if (!past) return [thisMonth(now), before(thisMonth(now))];
  if (other) {
    const [later, earlier] = past.from >= other.from ? [past, other] : [other, past];
    // A month that has just begun is compared with as many days of the last one.
    const isPresent =
      later.to === toDay(now) &&
      /^(?:this|today)/.test(later.name) &&
      /^(?:last|yesterday)/.test(earlier.name);
    return [later, isPresent ? before(later) : earlier];
  }
  const isMeasure = /\b(?:than|to|with|since|vs|versus|from|on) _\w+$/.test(gist);
  if (!isMeasure || past.to === toDay(now)) return [past, before(past)];
  const unit = /\b(week|month|year)$/.exec(past.name)?.[1] as 'week' | 'month' | 'year' | undefined;
  const present =
    past.name === 'yesterday'
      ? days('today', now)
      : { ...whole(unit ?? 'month', 0, now, `this ${unit ?? 'month'}`), to: toDay(now) };
  return [present, past.name.startsWith('last ') || past.name === 'yesterday' ? before(present) : past];
}

/** A period against another one, and which categories made the difference. */
function comparison(talk: Talk, question: Question): Reply[] {
  const { cash } = talk;
  const { subject } = question;
  const [period, earlier] = pair(question, talk.now);
  const list = spent(talk, period, subject);
  const former = spent(talk, earlier, subject);
  const [now, then] = [-sum(list), -sum(former)];
  if (now === 0 && then === 0) return spending(talk, period, subject);

  const change = now - then;
  const on = subject ? ` on ${subject.name}` : '';
  const verdict =
    change === 0
      ? 'exactly the same. Spooky.'
      : change > 0
        ? `${cash(change)} more. Hm.`
        : `${cash(-change)} less. Who’s a clever human?`;
  const text = `${cash(now)}${on} ${period.name}. ${capital(earlier.name)} it was ${cash(then)}, so: ${verdict}`;
  const quick_replies = [ask('Biggest spends'), ask('What’s left?', 'left until payday')];

  const movers = groupBy([...list, ...former], ({ category }) => category.id)
    .map(group => {
      const { category } = group[0]!;
      const isIt = (each: { category: { id: string } }) => each.category.id === category.id;
      return { category, change: sum(former.filter(isIt)) - sum(list.filter(isIt)) };
    })
    .filter(each => each.change !== 0)
    .sort((a, b) => Math.abs(b.change) - Math.abs(a.change))
    .slice(0, 3);
  if (subject || movers.length === 0) return [{ text, quick_replies }];
  const lines = movers.map(
    each => `${each.category.name}: ${each.change > 0 ? '+' : ''}${cash(each.change)}`,
  );
  return [{ text }, { text: `The big movers:\n${lines.join('\n')}`, quick_replies }];
}

/** Over the last three whole months, and as many weeks as they hold. */
function average(talk: Talk, { subject, words }: Question): Reply[] {
  const { now, cash } = talk;
  const unit = /\b(?:a|per|each|every) (day|week)\b|\b(dai|week)ly\b/.exec(words);
  const name = unit ? (/we/.test(unit[0]) ? 'week' : 'day') : 'month';
  const [from, to, count] =
    name === 'month'
      ? [startOfMonth(subMonths(now, 3)), endOfMonth(subMonths(now, 1)), 3]
      : [subDays(startOfWeek(now), 84), subDays(startOfWeek(now), 1), name === 'week' ? 12 : 84];
  const usual = Math.round(-sum(spent(talk, days('', from, to), subject)) / count);
  const yearly = usual * { day: 365, week: 52, month: 12 }[name];
  const on = subject ? ` on ${subject.name}` : '';
  return [
    {
      text: `About ${cash(usual)} a ${name}${on}, going by the last three months. That’s ${cash(yearly)} a year. Sorry, I can’t stop multiplying.`,
      quick_replies: [
        ask('And this month?', `${subject?.name ?? 'spending'} this month`),
        ask('Tips to save', 'tips to save money'),
      ],
    },
  ];
}

/** The place that takes the most without being a bill, and what a little less of it would bring. */
function advice(talk: Talk, subject?: Subject): Reply[] {
  const { cash } = talk;
  const month = lastDays(30, talk.now);
  const free = spent(talk, month, subject).filter(({ category }) => subject || !needed.includes(category.id));
  const top = groupBy(free, ({ description }) => description)
    .filter(group => group.length > 2)
    .sort((a, b) => sum(a) - sum(b))[0];
  if (!top) return subject ? advice(talk) : [sensible];
  const third = Math.round(-sum(top) / 3);
  return [
    {
      text: `${top[0]!.description} got ${cash(-sum(top))} out of you in 30 days, over ${top.length} visits.`,
    },
    {
      text: `Skip every third one and you keep ${cash(third)} a month. That’s ${cash(third * 12)} by this time next year, for doing nothing. My kind of sport.`,
      quick_replies: [
        ask('Another idea', 'what are my subscriptions'),
        say('Judge my spends', 'PLAY_SPENDS'),
      ],
    },
  ];
}

const sensible: Reply = {
  text: 'You barely spend on anything but bills. I should be taking tips from you.',
  quick_replies: [ask('My subscriptions', 'what are my subscriptions'), ask('My balance')],
};

export const habits: Record<string, Topic> = {
  advice: {
    about: 'money',
    asked: [
      /\b(?:tips?|advice|advise|tricks?|suggest\w*|recommend)\b(?!.* friend)|\bideas?\b.*\bsav(?:e|ing)\b|\bsaving ideas\b|\banother idea\b/,
      /^(?!(?:have|did|are|am) (?:i|we)\b|how much (?:did|have)\b).*\b(?:how|help|want|need|where|what|could|can|should|wish)\b.*\b(?:save (?:more|some|any|a bit of|on)? ?money|save (?:more|a bit)|save$|could save|spend (?:so much )?less|cut (?:back|down|costs?|out)|cut|(?:stop|quit) (?:spend\w*|overspend\w*|buying|buy|impulse)(?! less)|better (?:with|at) (?:money|saving)|do without|under control|in order|budget better|spend less|cancel$)\b/,
      /^(?:how can i |how do i |help me )save\b|^(?!did|do|have).*\bi (?:just |always )?spend (?:way |far |just )?too much\b|\bim spending (?:way |far |just )?too much\b|\b(?:bad|terrible|rubbish|useless|hopeless|awful) (?:with|at) money\b/,
    ],
    answer: (talk, { subject }) => advice(talk, subject),
  },
  comparison: {
    about: 'things',
    asked: [
      /\bcompar\w+|\bversus\b|\bvs\b|\bdifference\b|\btrend\b|\bstack up\b|\bwhat changed\b/,
      /\b(?:more|less|better|worse|cheaper|higher|lower|dearer|fewer|more expensive)\b(?! than _number).*\b(?:than|or less|usual|before|lately|or)\b/,
      /\b(?:did|have|am|are|has|been) (?:i|we|my)\b.*\b(?:spend|spent|spending) (?:\w+ )?(?:more|less)\b|\bhow much (?:more|less)\b|\b(?:earn|make|made|earned) (?:more|less)\b/,
      /^(?!.*\b(?:balance|savings|score)\b).*(?:\b(?:go|going|gone|went) (?:up|down)\b|\b(?:increas|decreas)\w+|\brising\b|\bup or down\b|\b(?:have|did) i cut\b|\bspending up$)/,
      /\bwas _\w+ (?:\w+ )?(?:better|worse|cheaper|more expensive|dearer)\b/,
    ],
    answer: comparison,
  },
  average: {
    about: 'things',
    asked: [
      /\baverages?\b|\b(?:usual|normal|typical|general)(?:ly)?\b/,
      /^(?!.*(?:\bearn\b|\bmake\b|\bincome\b|_bill|\bbill\b|\bwhat do i pay\b)).*\b(?:spend|cost|goes|pay|get through|spent)\b.*\b(?:a|per|each|every) (?:day|week|month|year)\b/,
      /^per (?:week|month|day|year)\b.*\bspend\b|\bmonthly (?:average|spend)\b|^monthly spending$/,
    ],
    answer: average,
  },
};
