/*
 * Tells what accounts hold, held or will hold, and what has moved on them. The `balance` topic
 * sorts questions by their time: the past goes to `heldThen`, what is to come to `willHold`, and
 * the present to `balance`, which puts a sentence from `stateOf` above a card of the visible
 * accounts. `changes` adds up the transactions of one account from the start of a period until
 * now. Amounts are in cents, and below zero means owed or overdrawn.
 */
import { loginAttributes } from '../../../money/accounts';
import { decimal, sum } from '../../../money/ledger/amounts';
import type { Account } from '../../../money/ledger/records';
import { rows } from '../cards';
import { always } from '../figures/moved';
import { mainAccount, onItsWay } from '../figures/outlook';
import { accountsIn } from '../reading/accounts';
import { lastDays } from '../reading/periods';
import { nothing, type Question } from '../reading/question';
import { drawn, HERE, open, quip, type Tale, type Talk } from '../replies';
import { heldThen, isOver, timesOverdrawn, willHold } from './otherDays';
import type { Topic } from './topic';

/**
 * Limits must rise, because the first one above the amount wins, and a limit itself belongs to the
 * next row: 4,999 cents is "Cosy", 5,000 is "Perfectly respectable", and 0 is already past the
 * first row. The infinite limit at the end makes sure that a row is found, which the `!` in
 * `stateOf` relies on.
 */
const moods: [limit: number, remarks: string[]][] = [
  [0, ['That minus sign is not a decoration.', 'We’ve been lower. We’ve also been higher.']],
  [5_000, ['Cosy. Let’s not make any sudden movements.', 'It’s giving “instant noodles”.']],
  [100_000, ['Perfectly respectable.', 'Not bad at all.']],
  [Number.POSITIVE_INFINITY, ['Look at you, all solvent.', 'Someone’s been behaving.']],
];

/** What an account holds, or what is owed on it. */
export function stateOf({ id, name, nature, cents }: Account, talk: Talk): string {
  const { cash, money } = talk;
  // Cards return early, so neither pending payments nor the moods apply to them. A card that is
  // paid off or in credit owes nothing.
  if (nature === 'credit card') {
    return cents < 0
      ? `You owe ${cash(-cents)} on ${name}.${quip(talk, 'Plastic never forgets.')}`
      : `You owe nothing on ${name}. Frame that card.`;
  }
  const state =
    cents < 0 ? `You’re ${cash(-cents)} overdrawn in ${name}` : `You’ve got ${cash(cents)} in ${name}`;
  const pending = onItsWay(money.pending, id);
  const leaving = pending > 0 ? `, and ${cash(pending)} is still on its way out` : '';
  // The mood goes by what remains once pending payments have left, while the sentence names the
  // present amount. With $60 in the account and $20 on its way out, 4,000 cents count, and the
  // remark is one for less than $50.
  return `${state}${leaving}.${quip(talk, ...moods.find(([limit]) => cents - pending < limit)![1])}`;
}

/** All accounts, as they are now. */
export function balance(talk: Talk, { words, subject }: Question = nothing): Tale {
  const { money, cash } = talk;
  const visible = money.accounts.filter(({ hidden }) => !hidden);
  // The account the question is about comes first, then the first one named in its words. With
  // neither, the reply speaks of the main account.
  const asked = subject?.account ?? accountsIn(words, money)[0];
  // Holds only if no account was recognised, so somebody whose card was found gets its state
  // instead of this line.
  const hasNoCard = !asked && /\bcredit card\b/.test(words);
  const lines = visible.map(({ name, cents }) => `${name}: ${cash(cents)}`);
  // The total comes from `money`, not from adding up the lines above it. With a single visible
  // account it would be a second figure for the same thing, so it is left out.
  if (visible.length > 1) lines.push(`All together: ${cash(money.totalCents)}`);
  // A sentence first, then the card. The wallet's fields are spread in only while it is open,
  // because spreading `false` adds nothing, and `account_balance` is in whole units where the
  // ledger has cents.
  return [
    hasNoCard
      ? 'No credit card that I can see. Here’s the rest:'
      : stateOf(asked ?? mainAccount(money)!, talk),
    {
      ...drawn('ViewAccount', lines.join('\n'), {
        logins: money.logins.map(login => loginAttributes(login, money, HERE, talk.now)),
        meta: {
          account_balance: money.totalCents / 100,
          formatted_account_balance: cash(money.totalCents),
          transaction_count: money.transactions.length,
          ...(money.wallet.isOpen && {
            wallet_balance: decimal(money.wallet.cents),
            formatted_wallet_balance: cash(money.wallet.cents),
          }),
        },
      }),
      buttons: [open('My accounts', '/accounts')],
    },
  ];
}

/** All that has moved on an account: what was put aside, borrowed or paid back is no spending, and still gone. */
function changes(talk: Talk, { past, subject }: Question): Tale {
  const { money, cash } = talk;
  const account = subject?.account ?? mainAccount(money)!;
  // Without a period the last seven days count, under a name that already reads well after
  // "Nothing has moved".
  const { from, name } = past ?? { ...lastDays(7, talk.now), name: 'in the last week' };
  // "in October" becomes "since the start of October", while "since Monday" stays as it is. The
  // wording matters because the end of the period isn't used: whatever settled from its first day
  // until now counts.
  const since =
    !past || /^since /.test(name) ? name : `since the start of ${name.replace(/^(?:in|on|over) /, '')}`;
  const list = money.transactions.filter(each => each.accountId === account.id && each.settledOn >= from);
  if (list.length === 0)
    return `Nothing has moved on ${account.name} ${since}: still ${cash(account.cents)}.`;
  const change = sum(list);
  const came = sum(list.filter(({ cents }) => cents > 0));
  // `change` is net and `came` holds only what is above zero, so their difference is what went
  // out, as a positive amount. With $500 in and $620 out, `change` is −$120 and `went` is 500 +
  // 120, or $620.
  const went = came - change;
  // A zero on either side is dropped, so the sentence doesn't say that nothing came or went.
  const flows = [came && `${cash(came)} came`, went && `${cash(went)} went`].filter(Boolean);
  // Sorted by size whatever the direction, so a large salary and a large rent both make the four.
  const largest = [...list].sort((a, b) => Math.abs(b.cents) - Math.abs(a.cents)).slice(0, 4);
  return [
    `${account.name} has ${cash(Math.abs(change))} ${change < 0 ? 'less' : 'more'} than before: ${flows.join(' and ')} ${since}. The big ones:`,
    { list: rows(talk, largest) },
  ];
}

/**
 * The `asked` pattern of `balance` needs a `_past`, `_time` or `_ahead` in the text. The lookahead
 * at its start gives way when words such as "why", "spent" or "transfer" occur, since those ask
 * about movements and not about an amount held.
 */
export const balances: Record<string, Topic> = {
  changes: {
    about: 'times',
    next: ['balance', 'left'],
    examples: `
      what happened to the money in my account / where has the money in my account gone since _past
      how come there is less in my account / what changed my balance / why did my balance change
      why did my balance go up / what moved on my account / why do i have less money than _past
      why is the balance different to _past / why is my balance lower than _past
      why do you say i have less than my bank says / what happened i had more _past / why am i overdrawn
      why am i in the red / why did my balance suddenly drop / why has my balance gone down so much
      why is my money low / why is my account so low
    `,
    answer: changes,
  },
  overdrawn: {
    examples: 'have i ever been overdrawn / how many times did i go below zero',
    about: 'times',
    next: ['balance', 'bills'],
    asked: [
      /\b(?:when|how many times|how often|ever|never|last time)\b.*\b(?:overdrawn|below zero|in the red)\b/,
    ],
    answer: (talk, { past }) => timesOverdrawn(talk, past),
  },
  balance: {
    heeds: ['pairs', 'ifs'],
    called: 'my balance',
    about: 'times',
    next: ['left', 'bills', 'spending'],
    examples: `
      whats the amount on my account _time / i need my balance / hows my money looking _time / what was my balance _past
      what did my account have _past / what will my balance be _ahead / how much will be in my account _ahead
      was i overdrawn _past / my total across everything / and now / what about now / balance / my balance
      how much do i have / how much have i got / how much is on my credit card / how much is in there / am i rich
      am i broke / am i poor / how poor am i / am i overdrawn / am i in the red / am i in my overdraft
      am i in the black / my accounts / show my accounts / show me all my accounts / account balance / bank balance
      current balance / how are my accounts looking / how does my bank account look / where do i stand / hows my money
      hows my bank account doing / my money / total balance / how much money have i got altogether
      how much do i have across all my accounts / can you check my account / do i have any money / have i got any money
      available balance / whats my net worth / give me a balance update / did my balance go up / funds
      how much money is on my card / how many dollars do i have / what does my account say
      how much is sitting in my account / what have i got / do i have any money left / how much is there
      how much money is there / how full is my account / how much do i have in total / how much do we have
      what do i own / where am i at money wise / what am i working with / what have i have to work with
      how much is in the kitty / balance _past / do i have at least _number / do i have _sum / is my account empty
      am i below zero / am i negative / account please / check balance / can i see my account / open my account
      have i got more than _number / do i have over _number / is my balance ok / whats the balance at
      tell me what i have / can you tell me my balance / checking balance / balance now / hey whats in the bank rn
      whats the state of my account / how much in checking / how much money in the bank / what amount do i have
      let me know how much money i have / let me know my balance / state my balance / account status / funds available
      current funds / have i got more than _number left / is there anything left on my account
      how much is left from my balance after the _bill / lowest my account has been _past / am i broke yet
      how much is left on there / did i ever have more than _number / did i _past have _sum / how low did i go _past
      what was the most i ever had / can you show me how much i got / total in all my accounts _past
      when was my balance biggest / on which day did i have the most money / whats the total of all my accounts
      how broke am i
    `,
    asked: [
      /^(?!.*\b(?:why|how come|how many|spen[dt]|spending|pa(?:id|y)|charged?|put|went|c[ao]mes?|mov\w+|bought|earn\w*|deposit\w*|taken?|took|gone|missing|stolen|disappear\w*|vanish\w*|card|wallet|transfer\w*)\b).*\b(?:balance|overdrawn|overdraft|(?:did|have) (?:i|we) (?:\w+ )?(?:have|had|owe)|(?:was|were) (?:\w+ )?(?:in|on) (?:both|my|the|our|savings)|was my account|most i|(?:i|we) had (?:\w+ )?(?:in|on)|was i (?:broke|skint|poor|rich|worth)|into (?:minus|the red)|my (?:\w+ )?account go)\b.*_(?:past|time|ahead)\b/,
    ],
    answer: (talk, question) => {
      const { past, other, ahead, rank, words } = question;
      if (rank && !past && !ahead) return heldThen(talk, question, always(talk));
      // Where two periods are compared, `heldThen` answers for one after the other, and `flatMap`
      // joins the replies into one list.
      if (past && isOver(question, talk.money.today))
        return [past, ...(other ? [other] : [])].flatMap(time => heldThen(talk, question, time));
      // "What is left after the rent" looks ahead without naming a time, so "after" and "once"
      // count as the future too. A past period overrules that, and one that `isOver` turned down
      // gets the present balance.
      const isToCome = ahead || /\b(?:after|once)\b/.test(words);
      return isToCome && !past ? willHold(talk, question) : balance(talk, question);
    },
  },
};
