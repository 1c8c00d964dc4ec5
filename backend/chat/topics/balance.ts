import { loginAttributes } from '../../accounts';
import type { Account } from '../../money/money';
import { mainAccount, onItsWay } from '../outlook';
import { accountsIn } from '../reading/subjects';
import { ask, goTo, HERE, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

const moods: [limit: number, remarks: string[]][] = [
  [0, ['That minus sign is not a decoration.', 'We’ve been lower. We’ve also been higher.']],
  [5_000, ['Cosy. Let’s not make any sudden movements.', 'It’s giving “instant noodles”.']],
  [100_000, ['Perfectly respectable.', 'Not bad at all.']],
  [Number.POSITIVE_INFINITY, ['Look at you, all solvent.', 'Someone’s been behaving.']],
];

function stateOf({ id, name, nature, cents }: Account, { cash, pick, money }: Talk): string {
  if (nature === 'credit card') {
    return cents < 0
      ? `You owe ${cash(-cents)} on ${name}. Plastic never forgets.`
      : `You owe nothing on ${name}. Frame that card.`;
  }
  const state =
    cents < 0 ? `You’re ${cash(-cents)} overdrawn in ${name}` : `You’ve got ${cash(cents)} in ${name}`;
  const pending = onItsWay(money.pending, id);
  const leaving = pending > 0 ? `, and ${cash(pending)} is still on its way out` : '';
  return `${state}${leaving}. ${pick(moods.find(([limit]) => cents - pending < limit)![1])}`;
}

export function balance(talk: Talk, question = ''): Reply[] {
  const { money, cash } = talk;
  const visible = money.accounts.filter(({ hidden }) => !hidden);
  const main = mainAccount(money);
  if (!main) return noAccounts(talk);

  const asked = accountsIn(question, money);
  const hasNoCard = asked.length === 0 && /\bcredit card\b/.test(question);
  const lines = visible.map(({ name, cents }) => `${name}: ${cash(cents)}`);
  if (visible.length > 1) lines.push(`All together: ${cash(money.totalCents)}`);
  return [
    { text: hasNoCard ? 'No credit card that I can see. Here’s the rest:' : stateOf(asked[0] ?? main, talk) },
    {
      text: lines.join('\n'),
      json_payload: {
        class: 'FenuBot::Messages::ChatMessages::ViewAccount',
        logins: money.logins.map(login => loginAttributes(login, money, HERE, talk.now)),
        meta: {
          account_balance: money.totalCents / 100,
          formatted_account_balance: cash(money.totalCents),
          transaction_count: money.transactions.length,
        },
      },
      buttons: [{ text: 'My accounts', type: 'misc', action: { path: '/accounts' } }],
      quick_replies: [
        ask('What’s left until payday?', 'left until payday'),
        ask('Upcoming bills', 'bills'),
        ask('This month’s spending', 'spending this month'),
      ],
    },
  ];
}

export const noAccounts = ({ pick }: Talk): Reply[] => [
  {
    text: pick([
      'I’d love to tell you, but I can’t see any bank accounts yet. Connect one and I’ll get nosy.',
      'No bank, no gossip. Connect an account and ask me again?',
    ]),
    buttons: [goTo('Connect my bank', 'BankConnect')],
    quick_replies: [ask('Is it safe?'), ask('What can you do?')],
  },
];

export const balances: Record<string, Topic> = {
  owed: {
    about: 'money',
    asked: [
      /\bowe\b(?!.*(?:_bill|\bbill\b))|\bdebts?\b(?! (?:collect|relief))|\bcredit cards?\b.*\b(?:balance|debt|due|bad|maxed|bill)\b|\bmaxed out\b|\bmy credit card$/,
      /\b(?:left|outstanding|owing|is) on my (?:loan|credit card|card)\b/,
    ],
    answer: (talk, { words }) => balance(talk, `credit card ${words}`),
  },
  balance: {
    about: 'money',
    asked: [
      /^(?!why).*\bbalances?\b|\bnet worth\b|\bwhat am i worth\b|\boverdrawn\b|\boverdraft$/,
      /^(?:am i|how) (?:\w+ )?(?:rich|broke|poor|skint|in (?:the|my) (?:red|black|minus|overdraft)|worth)\b/,
      /^(?!.*\b(?:spen[dt]|spending|why|out of|cancel)\b).*\b(?:in|into|across|on) (?:my |the |all )*(?:\w+ )?(?:account|bank|there|card)\b/,
      /\b(?:how much|what|how many)(?: (?:money|altogether|total|_thing))* (?:do i have|have i got|i have|have i|i got|got)(?! (?:used|spent|paid|saved|earned|made|bought|withdr\w+|been|left|coming|due|to))\b/,
      /\b(?:do i have|have i got|is there|got) (?:any |some )?money\b|^(?:my )?(?:money|account)$|^(?:show|check|see) (?:me )?(?:all )?(?:my |the )?account$|^can you check my account$/,
      /\bwhere do i stand\b|\b(?:my|bank|the) (?:bank )?account\b.*\b(?:looking|doing|look|say|state)\b|\bstate of my account\b|\bhows my money\b|\bavailable\b/,
    ],
    answer: (talk, { words }) => balance(talk, words),
  },
};
