/*
 * Explains why a balance is different from before. It takes one account, gathers what has settled
 * on it since the start of the period asked about, and tells the net change, what came in, what
 * went out and the largest movements. Unlike the spending topics, it leaves no kind of transaction
 * out.
 */
import { sum } from '../../money/amounts';
import { rows } from '../cards';
import { mainAccount } from '../outlook';
import { lastDays } from '../reading/periods';
import type { Question } from '../reading/question';
import { ask, type Reply, type Talk } from '../replies';
import { noAccounts } from './balance';
import type { Topic } from './topic';

/**
 * How many movements are listed at the end; the totals above them still count the whole list.
 */
const MOST = 4;

/** All that has moved on an account: what was put aside, borrowed or paid back is no spending, and still gone. */
function changes(talk: Talk, { past, subject }: Question): Reply[] {
  const { money, cash } = talk;
  // The account named in the question wins over the main one. With neither there is no balance to
  // explain.
  const account = subject?.account ?? mainAccount(money);
  if (!account) return noAccounts(talk);
  const { from, name } = past ?? { ...lastDays(7, talk.now), name: 'in the last week' };
  // Only the start of the period counts, not its end: a question about March covers everything
  // from 1 March until now, because the balance it is compared with is today's.
  const list = money.transactions.filter(
    ({ accountId, settledOn }) => accountId === account.id && settledOn >= from,
  );
  const change = sum(list);
  const quick_replies = [ask('My balance'), ask('What’s left?', 'left until payday')];
  // Fits the name of the period to that open end: "in October" becomes "since the start of
  // October". Names that begin with "since" already say so, and the default week stays as it is.
  const isStart = past && !name.startsWith('since ');
  const since = isStart ? `since the start of ${name.replace(/^(?:in|on|over) /, '')}` : name;
  if (list.length === 0)
    return [
      { text: `Nothing has moved on ${account.name} ${since}: still ${cash(account.cents)}.`, quick_replies },
    ];
  const direction = change < 0 ? `${cash(-change)} less` : `${cash(change)} more`;
  // Copied before sorting, as `sort` would reorder `list` itself. Size counts without its sign, so
  // a large payment in stands beside the large ones out.
  const largest = [...list].sort((a, b) => Math.abs(b.cents) - Math.abs(a.cents)).slice(0, MOST);
  // With 2000 in and 1500 out, the net is "500 more", and both flows are named. A side without
  // movements is dropped from the sentence.
  const [came, went] = [list.filter(({ cents }) => cents > 0), list.filter(({ cents }) => cents < 0)];
  const flows = [
    came.length > 0 ? `${cash(sum(came))} came` : '',
    went.length > 0 ? `${cash(-sum(went))} went` : '',
  ].filter(Boolean);
  return [
    { text: `${account.name} has ${direction} than before: ${flows.join(' and ')} ${since}. The big ones:` },
    { list: rows(talk, largest), quick_replies },
  ];
}

export const balanceChanges: Record<string, Topic> = {
  changes: {
    about: 'times',
    asked: [
      /\b(?:why|how come|what (?:changed|moved|happened to))\b.*\bbalance\b.*\b(?:chang\w+|different|drop\w*|fall\w*|fell|gone|went|go|moved?|less|lower|higher|more)\b/,
      /\b(?:what happened|where did)\b.*\b(?:it was|there was|i had) (?:so much )?more\b/,
      /\b(?:why|how come)\b.*\b(?:have i|do i have|i have|is there|i got) (?:so much )?(?:less|more)\b/,
    ],
    examples: `
      what happened to the money in my account / where has the money in my account gone since _past / how come there is less in my account
      why has my balance changed / what changed my balance / why did my balance change / why is my balance different
      why did my balance go down / why did my balance go up / what moved on my account
      money moved on my account / why do i have less money than _past
    `,
    answer: changes,
  },
};
