import { groupBy } from '../../money/amounts';
import { isExcluded } from '../../money/money';
import { rows } from '../cards';
import { lastDays, type Period, thisMonth } from '../reading/periods';
import type { Subject } from '../reading/subjects';
import { ask, human, type Reply, type Talk } from '../replies';
import { followUps, spending, spent } from './spending';
import type { Topic } from './topic';

function biggest(talk: Talk, period: Period, subject?: Subject): Reply[] {
  const all = spent(talk, period, subject).sort((a, b) => a.cents - b.cents);
  // The same rent every month says it all the first time.
  const list = groupBy(all, ({ description }) => description).map(([largest]) => largest!);
  const [top] = list;
  if (!top) return spending(talk, period, subject);
  const text = talk.pick([
    `The crown ${period.name} goes to ${top.description}: ${talk.cash(-top.cents)} in one go 👑`,
    `${top.description} wins ${period.name}, with ${talk.cash(-top.cents)}. Here’s the podium:`,
  ]);
  return [{ text }, { list: rows(talk, list.slice(0, 5)), quick_replies: followUps(talk, period, subject) }];
}

function latest(talk: Talk, subject?: Subject, period?: Period, isPending = false): Reply[] {
  const { transactions, pending } = talk.money;
  const list = [...pending, ...(isPending ? [] : transactions)].filter(
    each =>
      !isExcluded(each) &&
      (subject?.includes(each) ?? true) &&
      (!period || (each.day >= period.from && each.day <= period.to)),
  );
  const quick_replies = [
    ask('This month’s total', 'spending this month'),
    ask('Biggest spends'),
    ask('My balance'),
  ];
  if (list.length === 0) {
    const text = isPending
      ? 'Nothing pending. All paid up and posted.'
      : `Nothing to show${subject ? ` on ${subject.name}` : ''}${period ? ` ${period.name}` : ''}. Suspiciously tidy.`;
    return [{ text, quick_replies }];
  }
  const first = isPending
    ? 'Still on its way:'
    : subject
      ? `Your latest on ${subject.name}:`
      : 'Fresh off your accounts:';
  return [{ text: first }, { list: rows(talk, list.slice(0, 6)), quick_replies }];
}

/** Money that came back from where it was spent. */
function refund(talk: Talk, period?: Period, subject?: Subject): Reply[] {
  const { from, to, name } = period ?? lastDays(60, talk.now);
  const list = talk.money.transactions.filter(
    each =>
      each.cents > 0 &&
      each.category.direction === 'debit' &&
      !isExcluded(each) &&
      each.day >= from &&
      each.day <= to &&
      (subject?.includes(each) ?? true),
  );
  const quick_replies = [ask('Latest transactions'), ask('My balance')];
  if (list.length > 0) {
    return [{ text: 'It’s back where it belongs:' }, { list: rows(talk, list.slice(0, 5)), quick_replies }];
  }
  return [
    { text: `No refund has landed ${name}. I’d have thrown confetti.` },
    {
      text: 'Shops tend to take five to ten days. If they drag their feet, ask them for the date they sent it, and then your bank.',
      buttons: [human],
      quick_replies,
    },
  ];
}

export const purchases: Record<string, Topic> = {
  refund: {
    about: 'money',
    asked: [
      /\b(?:refund\w*|reimburs\w*|cash ?back)\b|\bmoney back\b|\b(?:returned|sent (?:\w+ ){0,3}back)\b/,
    ],
    answer: (talk, { past, subject }) => refund(talk, past, subject),
  },
  biggest: {
    about: 'things',
    asked: [
      /^(?!how expensive).*\b(?:biggest|largest|highest|priciest|dearest|expensive|worst|top|big|greatest)\b(?!.*\b(?:categor\w*|bill)\b)(?<!over the top)/,
      /\b(?:the|whats the|^)? ?most (?:money )?i\b|\bcost(?: me)? the most\b|\bhurt (?:me )?the most\b|\bin (?:1|one) go\b|\bat once\b|\bwhat did i splurge on\b/,
    ],
    answer: (talk, { past, subject }) => biggest(talk, past ?? thisMonth(talk.now), subject),
  },
  latest: {
    about: 'things',
    asked: [
      /^(?!.*\b(?:total|missing|make|outgo\w*)\b).*\b(?:latest|recent|newest|last|new|all|my|list|show|which|pending|history|any|every|that) (?:me )?(?:(?!how)\S+ ){0,3}payment\b|^payment\b|\bpending\b|\b(?:statement|history|activity)\b/,
      /\bwhat (?:did|have|was) i\b.*\b(?:buy|bought|buying|pay for)\b|\bwhat (?:was|did|s|is)\b.*\b(?:last|used|happened)\b|\bwhats the last\b|\bwhat happened\b|\bwhat i bought\b|\bwhat did i pay _\w+$/,
      /\bwhen (?:did|was)\b.*\b(?:last|i)\b|\blast time\b|^(?:everything|anything|show me everything|list everything|pull up)\b|\bwhats new\b|^show me (?:all )?(?:my )?_thing(?: _thing)?$/,
      /^did i (?!spend|spent|pay|save|earn|make|get paid|overspend|go (?:over|mad|crazy))/,
      /^where did i\b(?!.*\b(?:most|all)\b)/,
    ],
    answer: (talk, { past, subject, words }) => latest(talk, subject, past, /\bpending\b/.test(words)),
  },
};
