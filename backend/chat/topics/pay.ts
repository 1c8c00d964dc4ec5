import { sum } from '../../money/amounts';
import { isExcluded } from '../../money/money';
import { daysUntil, nextPay, when } from '../outlook';
import type { Period } from '../reading/periods';
import { ask, plural, type Reply, type Talk } from '../replies';
import { noAccounts } from './balance';
import type { Topic } from './topic';

const quick_replies = [
  ask('What’s left until then?', 'left until payday'),
  ask('Income last month', 'how much did I earn last month'),
];

function earned({ money, cash }: Talk, { from, to, name }: Period): Reply[] {
  const list = money.transactions.filter(
    each => each.cents > 0 && each.day >= from && each.day <= to && !isExcluded(each),
  );
  const text = list.length
    ? `${cash(sum(list))} came in ${name}, in ${plural(list.length, 'payment')}. Lovely stuff.`
    : `Nothing came in ${name}.`;
  return [{ text, quick_replies }];
}

/** The next pay, and the last one: it may be what the question is about. */
export function payday(talk: Talk): Reply[] {
  const { money, cash, now, day } = talk;
  if (money.accounts.length === 0) return noAccounts(talk);
  const next = nextPay(money);
  if (!next) {
    return [
      {
        text: 'I can’t see any regular pay yet. Once it has landed a few times, I’ll count the days with you.',
        quick_replies,
      },
    ];
  }
  const days = daysUntil(next.nextDay, now);
  const [latest] = next.payments;
  const before = latest ? ` The last one came on ${day(latest.day)}.` : '';
  const countdown = days === 1 ? 'One more sleep!' : `${days} more sleeps.`;
  return [
    {
      text: `About ${cash(next.cents)} from ${next.name}, ${when(next.nextDay, talk)}. ${countdown}${before}`,
      quick_replies,
    },
  ];
}

const ARRIVED =
  'in|come|came|coming|arriv\\w*|paid|land\\w*|clear\\w*|late|through|here|yet|there|due|hit|deposited';

export const pay: Record<string, Topic> = {
  payday: {
    about: 'times',
    asked: [
      /^(?!.*(?:_bill|\bbill\b|i paid)).*\b(?:when|whens|what day|what date|how long|how many|how soon|which day|is it|next|where|wheres)\b.*\b(?:payday|paid|wages|get (?:my )?money|(?:my |the )?money (?:coming|(?:come|comes) in|arriv\w*|land\w*)|sleeps)\b(?! go\b)/,
      /^(?:how (?:long|many day|many sleeps|many week)|(?:how many )?day|how many more sleeps) _ahead$|^payday\b|^is it payday\b/,
      new RegExp(
        `^(?!how much|.*(?:_bill|\\bbill\\b)).*\\b(?:i (?:\\w+ )?(?:been|get|getting|got|be) paid|(?:was|am) i (?:\\w+ )?paid|i havent been paid|been paid|wages\\b.*\\b(?:${ARRIVED})|(?:boss|work|employer|job) (?:paid|pay)(?: me)?)\\b`,
      ),
      /\b(?:will|next)\b.*\b(?:i get paid|i be paid|wages)\b/,
    ],
    answer: (talk, { past }) => {
      const isOver = past && !/^(?:this|since) /.test(past.name);
      return isOver && talk.money.accounts.length > 0
        ? [...earned(talk, past), ...payday(talk)]
        : payday(talk);
    },
  },
  income: {
    about: 'times',
    asked: [
      /\bhow much\b.*\b(?:earn|earned|earning|paid me|pay me|was i paid|get paid|got paid|been paid|receive\w*|come in|came in|coming in|(?:i|we) (?:\w+ )?(?:make|made|bring|bring in)|wages|deposited|side hustle)\b/,
      /\bwhat (?:did|do|have|was|were) (?:i|my)\b.*\b(?:earn|earned|make|made|paid|wages|income)\b(?!.* for\b)/,
      /\bdid i (?:earn|make)\b|\bincome\b|^(?!where).*\bwages\b|^whats my earn\b|\bwhat (?:money )?came\b|\b(?:how much|how much money) came\b|^money (?:that )?(?:came )?(?:in )?_\w+$/,
    ],
    answer: (talk, { past }) => (past ? earned(talk, past) : payday(talk)),
  },
};
