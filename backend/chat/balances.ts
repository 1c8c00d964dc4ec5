/*
 * Answers chat questions about balances, savings and a failed advance repayment, as lists of
 * replies built from the money and helpers in a Talk. The balance answer remarks on one account,
 * the one asked for or else the main one, and lists the visible ones below it. Without a visible
 * account it hands over to the invitation to connect a bank, which the bills and payday answers
 * share. Amounts stay in cents until cash turns them into text, and a balance below zero is money
 * owed.
 */
import { differenceInCalendarDays, parseISO } from 'date-fns';
import { loginAttributes } from '../accounts';
import { sum } from '../money/amounts';
import type { Account, Money } from '../money/money';
import { ask, goTo, HERE, type Reply, scene, type Talk } from './replies';
import { accountsIn } from './subjects';

/** The account that everyday life is paid from. */
export const mainAccount = ({ accounts }: Money) =>
  accounts.find(({ main, hidden }) => main && !hidden) ?? accounts.find(({ hidden }) => !hidden);

/**
 * Limits are exclusive and must stay in ascending order, because the first one above the balance
 * wins: 4_999 cents gets a "cosy" remark, 5_000 a "respectable" one, and exactly 0 is already past
 * the minus-sign remarks.
 */
const moods: [limit: number, remarks: string[]][] = [
  [0, ['That minus sign is not a decoration.', 'We’ve been lower. We’ve also been higher.']],
  [5_000, ['Cosy. Let’s not make any sudden movements.', 'It’s giving “instant noodles”.']],
  [100_000, ['Perfectly respectable.', 'Not bad at all.']],
  [Number.POSITIVE_INFINITY, ['Look at you, all solvent.', 'Someone’s been behaving.']],
];

function stateOf({ name, nature, cents }: Account, { cash, pick }: Talk): string {
  if (nature === 'credit card') {
    // A card's balance counts as debt, so it skips the moods: -2_500 cents reads as owing 2_500,
    // and zero or more as owing nothing.
    return cents < 0
      ? `You owe ${cash(-cents)} on ${name}. Plastic never forgets.`
      : `You owe nothing on ${name}. Frame that card.`;
  }
  const state =
    cents < 0 ? `You’re ${cash(-cents)} overdrawn in ${name}` : `You’ve got ${cash(cents)} in ${name}`;
  // The non-null assertion holds because the last limit is infinite, so every finite balance finds
  // a row.
  return `${state}. ${pick(moods.find(([limit]) => cents < limit)![1])}`;
}

export function balance(talk: Talk, question = ''): Reply[] {
  const { money, cash } = talk;
  const visible = money.accounts.filter(({ hidden }) => !hidden);
  const main = mainAccount(money);
  // mainAccount falls back to the first visible account, so it finds nothing only when no account
  // is visible at all.
  if (!main) return noAccounts(talk);

  const asked = accountsIn(question, money);
  // Someone who asks for a credit card that accountsIn can't find is told so, rather than getting
  // the main account's state as if that were the answer.
  const hasNoCard = asked.length === 0 && /\bcredit card\b/.test(question);
  const lines = visible.map(({ name, cents }) => `${name}: ${cash(cents)}`);
  // With a single visible account the total line is left out. The figure is money.totalCents, not
  // a sum of the lines above.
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

export function savings(talk: Talk): Reply[] {
  const { money, cash } = talk;
  const pots = money.accounts.filter(({ nature, hidden }) => nature === 'savings' && !hidden);
  const button = { text: 'Set a goal', type: 'misc', action: { path: 'MENU_SET_GOAL' } } as const;
  if (pots.length === 0) {
    return [
      {
        text: `No savings that I can see. Every empire starts with ${cash(1_000)}, though.`,
        buttons: [button],
        quick_replies: [ask('What’s left?', 'left until payday')],
      },
    ];
  }
  const keys = pots.map(({ id }) => id);
  // Counts back 30 days: on 31 March a transaction of 1 March (-30) is in, and one of 28 February
  // (-31) is out.
  const month = money.transactions.filter(
    ({ accountId, day }) =>
      keys.includes(accountId) && differenceInCalendarDays(parseISO(day), talk.now) > -31,
  );
  // Deposits and withdrawals are netted, so 20_000 in and 5_000 out gives 15_000. When nothing is
  // gained, both the news and the pig stay away.
  const grown = sum(month);
  const news = grown > 0 ? ` ${cash(grown)} of it arrived in the last month. Future you says thanks 🐷` : '';
  return [
    {
      ...(grown > 0 && { photo_url: scene('savings'), descriptive_text: 'A pig on a pink background' }),
      text: `${cash(sum(pots))} in ${pots.map(({ name }) => name).join(' and ')}.${news}`,
    },
    {
      text: 'Saving for something? Give it a name.',
      buttons: [button],
      quick_replies: [ask('My balance'), ask('What’s left?', 'left until payday')],
    },
  ];
}

export function repayment({ money }: Talk): Reply[] {
  const quick_replies = [ask('What’s left until payday?', 'left until payday'), ask('Talk to a human')];
  const button = { text: 'My advance', type: 'misc', action: { path: 'goto_salary_advance_tab' } } as const;
  if (money.person.advance !== 'repaymentFailed') {
    return [{ text: 'You owe me nothing. We’re good. 🤝', quick_replies }];
  }
  return [
    {
      text: 'Your advance repayment didn’t go through: the bank said no. It happens, and it’s quickly fixed.',
      buttons: [button],
      quick_replies,
    },
  ];
}
