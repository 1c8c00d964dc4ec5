import { sum } from '../../../money/ledger/amounts';
import { categories } from '../../../money/ledger/categories';
import { daysUntil, isBill } from '../figures/outlook';
import { debtsOf, sayOwed } from '../figures/owed';
import type { Question } from '../reading/question';
import { ofAccount } from '../reading/subjects';
import { ask, quip, type Tale, type Talk } from '../replies';
import { stateOf } from './balance';
import { bills } from './bills';
import { heldThen, isOver } from './otherDays';
import { spending } from './spending';
import type { Topic } from './topic';

const cardOf = ({ money }: Talk) =>
  money.accounts.find(({ nature, hidden }) => nature === 'credit card' && !hidden);

const loanPayments = ({ money }: Talk) =>
  money.transactions.filter(({ category, cents }) => category.id === categories.loans.id && cents < 0);

/** All that they owe, or only what was asked about, if there is any of that. */
function owed(talk: Talk, question: Question): Tale {
  const { words, subject } = question;
  // "What do I owe the gym?"
  if (subject && !subject.filter?.categoryId && isBill(talk, subject)) return bills(talk, question);
  const all = debtsOf(talk);
  const named = all.filter(({ account, called }) =>
    subject?.account ? account?.id === subject.account.id : called.test(words),
  );
  const debts = named.length > 0 ? named : all;
  const [first] = debts;
  const more = named.length === 0 && loanPayments(talk).length > 0 ? [loan(talk)] : [];
  if (!first)
    return (
      more[0] ?? `Nothing that I can see: no card to pay off, no overdraft.${quip(talk, 'Smug is allowed.')}`
    );
  if (first.account && debts.length === 1) return [stateOf(first.account, talk), ...more];
  const statement = talk.money.builderCard?.statement;
  const isBilled = statement && !statement.paidAt && debts.some(({ called }) => called.test('card'));
  return [
    sayOwed(talk, debts),
    isBilled ? `The statement of ${talk.cash(statement.cents)} is due on ${talk.day(statement.dueOn)}.` : [],
    ...more,
  ];
}

/** "What did I put on my card last month?", "what did I owe in May?" */
function owedThen(talk: Talk, question: Question): Tale {
  const { past, subject, words } = question;
  if (!past || !isOver(question, talk.money.today)) return owed(talk, question);
  const card = cardOf(talk);
  // Of what is owed to us no past is known here.
  if (!card && debtsOf(talk).length > 0)
    return [`I only know what you owe now, not ${past.name}.`, owed(talk, question)];
  if (!card) return heldThen(talk, question, past);
  if (!/\b(?:put|sp[ea]n[dt]|charged?|use)\b/.test(words))
    return heldThen(talk, subject?.account ? question : { ...question, subject: ofAccount(card) }, past);
  return spending(talk, past, subject ?? ofAccount(card));
}

const payingOff =
  /\b(?:did|have) i (?:clear(?:ed)?|pay|paid) (?:off |to |towards |into )?(?:my |the )?(?:(?:credit )?card|balance)\b|\bcredit card payments? (?:did|have) i (?:make|made)\b/;

/** What was paid off a credit card is no spending: that was done with the card. */
function paidOff(talk: Talk, question: Question): Tale {
  const { cash, money } = talk;
  const { past } = question;
  const card = cardOf(talk);
  if (!card || !past) return owed(talk, question);
  const payments = money.transactions.filter(
    ({ accountId, cents, day }) => accountId === card.id && cents > 0 && day >= past.from && day <= past.to,
  );
  return `You paid ${cash(sum(payments))} off ${card.name} ${past.name}. You still owe ${cash(Math.max(0, -card.cents))}.`;
}

/** The lender's books are closed to us: what has been paid is all there is to see. */
function loan(talk: Talk): Tale {
  const { cash, now } = talk;
  const payments = loanPayments(talk);
  const [latest] = payments;
  if (!latest) return 'I see no payments for a loan, so I can’t tell what’s left of it. The lender can.';
  const months = Math.max(1, Math.round(-daysUntil(payments.at(-1)!.day, now) / 30));
  return {
    text: `What’s left of your loan, only ${latest.description} can tell. What I see is what you pay: ${cash(-sum(payments))} in the last ${months} months.`,
    quick_replies: [ask('When’s the next one?', `when is my ${latest.description} payment due`)],
  };
}

export const debts: Record<string, Topic> = {
  loan: {
    examples: `
      how much of my loan have i paid off / when is my loan paid off / how much do i still owe on my mortgage
    `,
    about: 'money',
    next: ['owed', 'latest'],
    asked: [/\b(?:left|balance|owe|outstanding|remaining|paid off|pay off|still)\b.*\b(?:loans?|mortgage)\b/],
    answer: loan,
  },
  owed: {
    about: 'times',
    next: ['balance', 'bills'],
    examples: `
      anything left to settle / whats outstanding on my fenu card / is anything due to you
      is my debt going up or down / do i have any loans / do i have a loan / do i have an overdraft
      how much less do i owe than _past / have i cleared my card / whats the amount owed on my card / show me my debts
      any money owed / what am i owing / how much is owed on my account / is anything owed to fenu
      what have i borrowed / have i paid everything off / am i in debt to you / whats my outstanding balance
      how much do i owe for my plan / what do i owe in total with my advance / how much do i owe / what do i owe
      credit card balance / credit card debt / my credit card / my debts / my debt / am i maxed out
      how much is left on my loan / how much do i still owe / how much do i owe altogether / total debt
      whats the balance on my credit card / how much do i need to pay off / how much have i put on my credit card
      how much is outstanding / what do i still owe / who do i owe money to / credit card bill / credit card statement
      my overdraft / how big is my overdraft / how far into my overdraft am i / total owed / am i debt free
      _thing on my credit card / how much credit card debt is there / how bad is my debt / what do i owe the bank
      how deep in debt am i / how much debt have i got left / how much debt am i carrying
      how much of my card limit is used / when is my statement due / when is my card payment due
      did i miss a card payment / when do i have to pay my card / any overdue payments
      whats my tab / how deep in the hole am i
    `,
    asked: [payingOff, /\bdid i owe\b|\bminimum payment\b|\bam i (?:behind|paid up)\b|\boverdue\b/],
    answer: (talk, question) => (payingOff.test(question.gist) ? paidOff : owedThen)(talk, question),
  },
};
