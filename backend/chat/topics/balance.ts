/*
 * Answers what the user has and what the user owes, today or in a period that was named. Each
 * topic takes the question as already read, tries its branches in order, and ends in today's
 * figures, put together here, or in helpers for other days and for spending. Amounts are signed
 * cents, below zero meaning debt, and are turned round just before they are shown as owed. All
 * figures come from the talk passed in, and nothing here writes to it.
 */
import { loginAttributes } from '../../accounts';
import { decimal, sum } from '../../money/amounts';
import type { Account } from '../../money/records';
import { mainAccount, onItsWay } from '../outlook';
import { accountsIn } from '../reading/accounts';
import type { Period } from '../reading/periods';
import type { Subject } from '../reading/subjects';
import { ask, goTo, HERE, quip, type Reply, type Talk } from '../replies';
import { heldThen, isOver, isToCome, timesOverdrawn, willHold } from './otherDays';
import { spending } from './spending';
import type { Topic } from './topic';

/**
 * Limits are in cents and must rise, because the first one above the amount wins. The comparison
 * is strict: exactly 0 gets the second row, 4_999 too, and 5_000 the third. The infinite last
 * limit makes sure that some row is found.
 */
const moods: [limit: number, remarks: string[]][] = [
  [0, ['That minus sign is not a decoration.', 'We’ve been lower. We’ve also been higher.']],
  [5_000, ['Cosy. Let’s not make any sudden movements.', 'It’s giving “instant noodles”.']],
  [100_000, ['Perfectly respectable.', 'Not bad at all.']],
  [Number.POSITIVE_INFINITY, ['Look at you, all solvent.', 'Someone’s been behaving.']],
];

/**
 * A credit card is told as debt, so a card at zero or in credit owes nothing. Other accounts are
 * told as money held or overdrawn.
 */
function stateOf({ id, name, nature, cents }: Account, talk: Talk): string {
  const { cash, money } = talk;
  if (nature === 'credit card') {
    return cents < 0
      ? `You owe ${cash(-cents)} on ${name}.${quip(talk, 'Plastic never forgets.')}`
      : `You owe nothing on ${name}. Frame that card.`;
  }
  const state =
    cents < 0 ? `You’re ${cash(-cents)} overdrawn in ${name}` : `You’ve got ${cash(cents)} in ${name}`;
  const pending = onItsWay(money.pending, id);
  const leaving = pending > 0 ? `, and ${cash(pending)} is still on its way out` : '';
  // The remark goes by what remains once pending payments have left: 6_000 with 2_000 on its way
  // is judged as 4_000 and gets the second row, though the sentence still says 6_000.
  return `${state}${leaving}.${quip(talk, ...moods.find(([limit]) => cents - pending < limit)![1])}`;
}

/**
 * An account handed in wins over one found in the words, and the main account stands in when
 * neither is there. Only the first match is put into a sentence, while the list below it shows
 * each account that isn't hidden.
 */
export function balance(talk: Talk, question = '', account?: Account): Reply[] {
  const { money, cash } = talk;
  const visible = money.accounts.filter(({ hidden }) => !hidden);
  const main = mainAccount(money);
  if (!main) return noAccounts(talk);

  const asked = account ? [account] : accountsIn(question, money);
  // Somebody who asks for a credit card that can't be found is told so, instead of hearing about
  // the main account as if it were the card.
  const hasNoCard = asked.length === 0 && /\bcredit card\b/.test(question);
  const lines = visible.map(({ name, cents }) => `${name}: ${cash(cents)}`);
  // With a single account the total would only say the same again.
  if (visible.length > 1) lines.push(`All together: ${cash(money.totalCents)}`);
  // The first bubble is the sentence, the second the list, with the same figures as data: 12_345
  // cents go out as the number 123.45 and as formatted text. Spreading false adds no fields, so a
  // wallet that isn't open leaves no trace in the payload.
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
          ...(money.wallet.isOpen && {
            wallet_balance: decimal(money.wallet.cents),
            formatted_wallet_balance: cash(money.wallet.cents),
          }),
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

/**
 * Used twice, to recognise the question and again in the answer to choose the branch, so a wording
 * added here changes both.
 */
const PAY_OFF =
  /\b(?:did|have) i (?:pay|paid) (?:off |to |towards |into )?(?:my |the )?credit card\b|\bcredit card payments? (?:did|have) i (?:make|made)\b/;

/** What was paid off a credit card is no spending: that was done with the card. */
function paidOff({ money, cash }: Talk, card: Account, { from, to, name }: Period): Reply {
  // Money that arrives on the card account has a positive amount. Both ends of the period count,
  // and days compare as text because they start with the year.
  const payments = money.transactions.filter(
    ({ accountId, cents, day }) => accountId === card.id && cents > 0 && day >= from && day <= to,
  );
  // What is still owed is the card's present balance, not that at the end of the period. A card
  // 1_500 in credit gives 0 here, not a negative debt.
  return {
    text: `You paid ${cash(sum(payments))} off ${card.name} ${name}. You still owe ${cash(Math.max(0, -card.cents))}.`,
    quick_replies: [ask('What I spent with it', `spending from ${card.name} ${name}`), ask('My balance')],
  };
}

/** On credit cards and overdrafts, and to us, unless only the one or the other was asked about. */
function owed(talk: Talk, words = ''): Reply[] {
  const { money, cash } = talk;
  const { advance, builderCard } = money;
  const isAll = /\badvance\b/.test(words) || !/\b(?:cards?|overdraft|bank)\b/.test(words);
  const atBanks = money.accounts.filter(({ cents, hidden }) => cents < 0 && !hidden);
  // Shaped like accounts, with debts below zero, so that they can be listed and summed together
  // with those at banks. A missing advance or card comes to zero and is filtered out.
  const withUs = [
    { name: 'Your Fenu advance', cents: -(advance?.cents ?? 0) },
    { name: 'Your Fenu card', cents: -(builderCard?.owedCents ?? 0) },
  ].filter(({ cents }) => cents < 0);
  const debts = [...atBanks, ...(isAll ? withUs : [])];
  const quick_replies = [ask('My balance'), ask('Upcoming bills', 'bills')];
  if (debts.length === 0) {
    return [
      {
        text: `Nothing that I can see: no card to pay off, no overdraft.${quip(talk, 'Smug is allowed.')}`,
        quick_replies,
      },
    ];
  }
  const [first] = atBanks;
  // A lone debt at a bank gets the fuller sentence about that account. A lone debt to us has no
  // account to describe and goes on to the list.
  if (first && debts.length === 1) return [{ text: stateOf(first, talk), quick_replies }];
  const lines = debts.map(({ name, cents }) => `${name}: ${cash(-cents)}`);
  // Everything in the list is below zero, so money in other accounts is never set against it:
  // -30_000 and -10_000 make 40_000 owed.
  return [{ text: `You owe ${cash(-sum(debts))} altogether.` }, { text: lines.join('\n'), quick_replies }];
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

const OFTEN_OVERDRAWN =
  /\b(?:when|how many times|how often|ever|never|last time)\b.*\b(?:overdrawn|below zero|in the red)\b/;

/**
 * Words with an underscore, such as _past or _bill, occur in the examples and in the patterns
 * alike, so renaming one means changing both.
 */
export const balances: Record<string, Topic> = {
  owed: {
    about: 'money',
    examples: `
      what do i owe in total with my advance / how much do i owe / what do i owe / how much debt do i have / how much debt am i in / whats my credit card balance
      credit card balance / credit card debt / my credit card / my debts / my debt / am i maxed out
      how much is left on my loan / how much do i still owe / how bad is my credit card / how much do i owe altogether
      total debt / whats the balance on my credit card / whens my credit card due / how much do i need to pay off
      how much have i put on my credit card / how much credit have i used / how much is outstanding
      what do i still owe / who do i owe money to / do i owe anything / do i owe money / do i have any debt
      do i have debts / credit card bill / credit card statement / pay off my credit card / my overdraft
      how big is my overdraft / how far into my overdraft am i / whats my total debt / total owed / am i debt free
      is my credit card paid off / _thing on my credit card / whats outstanding on my card
      how much credit card debt is there / how bad is my debt / do i owe the bank money / what do i owe the bank
      what do i owe in total / how deep in debt am i / how much debt have i got left / how much debt am i carrying
      whats owing on my credit card / is my card paid off
    `,
    asked: [PAY_OFF],
    answer: (talk, question) => {
      const { past, subject, words, gist } = question;
      if (!past || !isOver(question, talk.money.today)) return owed(talk, words);
      // With several cards, the first one that isn't hidden answers for them.
      const card = talk.money.accounts.find(({ nature, hidden }) => nature === 'credit card' && !hidden);
      if (card && PAY_OFF.test(gist)) return paidOff(talk, card, past);
      if (!card && PAY_OFF.test(gist)) return owed(talk, words);
      if (!card || !/\b(?:put|sp[ea]n[dt]|charged?|use)\b/.test(words)) return heldThen(talk, question, past);
      // Takes in whatever was booked on the card, and gives way to a subject that the question
      // named itself.
      const onCard: Subject = { name: card.name, includes: ({ accountId }) => accountId === card.id };
      return spending(talk, past, subject ?? onCard);
    },
  },
  balance: {
    called: 'my balance',
    about: 'times',
    examples: `
      i need my balance / i need to see my balance
      hows my money looking _time / how is my account doing _time
      how much did i have _past / what was my balance _past / what did my account have _past
      how much was in my account _past / how much money did i have _past / what will my balance be _ahead
      how much will be in my account _ahead / how low did my account go _past / was i overdrawn _past
      whats the total of all my accounts / my total across everything / and now / what about now / balance / my balance
      whats my balance / check my balance / how much do i have / how much have i got / how much is on my credit card
      how much is in there / how rich am i / am i rich / am i broke / am i poor / how poor am i / am i overdrawn
      am i in the red / am i in my overdraft / am i in the black / my accounts / show my accounts
      show me all my accounts / account balance / bank balance / current balance / how are my accounts looking
      how does my bank account look / where do i stand / hows my money / hows my bank account doing / my money
      total balance / how much money have i got altogether / how much do i have across all my accounts
      how much money do i have right now / can you check my account / do i have any money / do i have money
      have i got any money / how much funds are available / available balance / what am i worth / whats my net worth
      give me a balance update / did my balance go up / funds / how much money is on my card
      how many dollars do i have / what does my account say / how much is sitting in my account / what have i got
      do i have any money left / how much is there / how much money is there / how full is my account
      how much do i have in total / how much do we have / how much money do i own / what do i own / where am i at
      where am i at money wise / what am i working with / what have i have to work with / how much is in the kitty
      balance on my account / balance _past / do i have at least _number / do i have _sum / have i got _number
      have i got _sum in there / is my account empty / is my account overdrawn / am i below zero / am i negative
      hows the account / account please / check balance / gimme the balance / let me see my balance
      can i see my account / open my account / have i got more than _number / do i have over _number
      hows my bank balance looking / hows my balance / how does my balance look / is my balance ok
      whats the balance at / what am i at / whats in there / how much cash is in my bank / tell me how much i have
      tell me what i have / can you tell me my balance / do you know my balance / current account balance
      checking balance / balance now / hey whats in the bank rn / gimme my balance / whats the state of my account
      how much in my account / how much in checking / how much money in my account / how much money in the bank
      what amount do i have / what amount is in my account / let me know how much money i have / let me know my balance
      state my balance / account status / funds available / current funds / have i got more than _number left
      do i have more than _number left in my account
    `,
    asked: [
      // "How much did I have in my account on May 1st?", but not what was spent or came in
      /^(?!.*\b(?:how many|spen[dt]|spending|pa(?:id|y)|charged?|put|went|c[ao]mes?|mov\w+|bought|earn\w*|deposit\w*|taken?|took|gone|missing|stolen|disappear\w*|vanish\w*|transfer\w*)\b).*\b(?:balance|overdrawn|overdraft|(?:did|have) (?:i|we) (?:\w+ )?(?:have|had|owe)|(?:was|were) (?:\w+ )?(?:in|on) (?:my|the|our)|(?:i|we) had (?:\w+ )?(?:in|on)|was i (?:broke|skint|poor|rich|worth)|into (?:minus|the red)|my (?:\w+ )?account go)\b.*_(?:past|time|ahead)\b/,
      /_(?:past|time|ahead)\b.*\bbalance\b/,
      /^(?:is|are) there (?:any|anything|something|much|still|money|left| )+(?:in|on) (?:the|my|our) (?:savings )?account\b/,
      /\bbalance\b.*\b(?:after|once)\b.*_bill\b/,
      OFTEN_OVERDRAWN,
      /\b(?:lowest|highest|most|least)\b.*\b(?:balance|(?:had|have) (?:had )?(?:in|on) (?:my|the|our)|account has)\b/,
    ],
    answer: (talk, question) => {
      const { past, other, ahead, subject, words } = question;
      if (!mainAccount(talk.money)) return noAccounts(talk);
      if (OFTEN_OVERDRAWN.test(words)) return timesOverdrawn(talk, past);
      // "After" or "once" points forward even without a date, as in the balance after a bill,
      // unless a past period was named.
      if (isToCome(question) || (!past && /\b(?:after|once)\b/.test(words))) return willHold(talk, question);
      // The verb looks back but the day was read as one to come, so asking beats guessing.
      if (ahead && !past && /\b(?:did|was|were)\b/.test(words))
        return { text: 'Which day was that? “On May 3”, say, or “at the end of March”.' };
      // Two periods can be compared, the first one named coming first. The second joins only if it
      // ended before today; one that ends today is left out.
      return past && isOver(question, talk.money.today)
        ? [past, ...(other && other.to < talk.money.today ? [other] : [])].flatMap(time =>
            heldThen(talk, question, time),
          )
        : balance(talk, words, subject?.account);
    },
  },
};
