/*
 * Answers questions about borrowing: what is still owed, what could be borrowed, and what to do
 * when money runs out early. The topics at the end tie sample phrases to an answer, which turns
 * the talk into texts and buttons. Money put aside is weighed before a loan, so the savings part
 * is worked out once and shared by the two replies that may go on to an advance. An advance that
 * is still open takes over: whoever asks for another hears about the repayment instead.
 */
import { decimal, sum } from '../../../money/ledger/amounts';
import { potsOf } from '../figures/moved';
import { debtsOf, sayOwed } from '../figures/owed';
import { ask, type Button, goTo, next, open, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/**
 * One target for the buttons of repayment, bridge and loan, so that they can’t drift apart: only
 * the label differs.
 */
const goToAdvances = (text: string) => open(text, 'goto_salary_advance_tab');

/**
 * Tells how the advance stands, in one of three ways: none, failed or running. It copes with
 * having no advance, so owedToUs can hand over to it without checking first.
 */
export function repayment({ money, cash, day }: Talk): Tale {
  const quick_replies = next('left', 'human');
  const { advance } = money;
  if (!advance) return { text: 'You owe me nothing. We’re good. 🤝', quick_replies };
  const amount = cash(advance.cents);
  const receipt = goTo('Its receipt', 'ReceiptDisbursementScreen', { loan_id: advance.id });
  // Text and buttons both hang on hasFailed and have to change together. After a failure no day is
  // named and the receipt is left out, though it was built above; the way to the advance stays in
  // both cases.
  return {
    text: advance.hasFailed
      ? `Your advance repayment didn’t go through: the bank said no. You still have ${amount} of mine. It happens, and it’s quickly fixed.`
      : `You have ${amount} of mine. I’ll take it back on ${day(advance.day)}, or whenever you like before that.`,
    buttons: [goToAdvances('My advance'), ...(advance.hasFailed ? [] : [receipt])],
    quick_replies,
  };
}

/** "What do I owe you?": the advance, and whatever else there is. */
function owedToUs(talk: Talk): Tale {
  // Debts that belong to a linked account are left out here. The advance itself is expected among
  // those that remain, which the count below relies on.
  const debts = debtsOf(talk).filter(({ account }) => !account);
  const { advance } = talk.money;
  // With an advance, one debt is the advance itself; without, there should be none. So 1 debt and
  // an advance means that nothing else is owed, and repayment says it all. 2 debts and an advance
  // go on to the full list.
  if (debts.length === (advance ? 1 : 0)) return repayment(talk);
  // The empty list adds no message. Calling repayment without an advance would say “You owe me
  // nothing” right after a list of debts.
  return [sayOwed(talk, debts), advance ? repayment(talk) : []];
}

/** Money that is put aside costs nothing to use: it comes before any that is borrowed. */
function savingsFor(talk: Talk, missing?: number) {
  // Empty pots go first, or their names would turn up in the sentence. If none is left the text
  // ends without a name, so callers look at cents before they use it.
  const pots = potsOf(talk.money).filter(({ cents }) => cents > 0);
  const { cents: inWallet, source } = talk.money.wallet;
  // Never more than the wallet holds: with 3000 cents in it, a gap of 5000 gives 3000 and a gap of
  // 2000 gives 2000. Without a gap it’s the whole wallet.
  const wanted = Math.min(inWallet, missing ?? inWallet);
  const takeOut = ask(`Take out ${talk.cash(wanted)}`, `withdraw ${decimal(wanted)}`);
  // No button when there is nothing to take out or no source is known. The total in the text is
  // over the pots, while this amount is bounded by the wallet, so the two can differ.
  const buttons: Button[] = wanted > 0 && source ? [{ ...takeOut, type: 'postback' }] : [];
  const names = pots.map(({ name }) => name).join(' and ');
  return { cents: sum(pots), text: `You have ${talk.cash(sum(pots))} in ${names}`, buttons };
}

/** For whoever runs out of money before payday: only what they can really have. */
export function bridge(talk: Talk, missing: number): Tale {
  // Goes from the cheapest way to the dearest: savings alone, savings with an advance, an advance
  // alone, and at last plain advice. Expects a gap above zero, since the first test would also
  // pass for 0 with empty pots.
  const { cents, text, buttons } = savingsFor(talk, missing);
  if (cents >= missing) return { text: `${text}. That covers it, and costs nothing.`, buttons };
  const most = talk.mostToBorrow();
  const advance = `an advance of up to ${talk.cash(most)}`;
  const loan = most > 0 ? [goToAdvances('See my options')] : [];
  if (cents > 0) {
    const rest = most > 0 ? ` For the rest there’s ${advance}.` : '';
    // With a gap of 10000 cents, 4000 put aside and 5000 to borrow, both are offered. The two
    // aren’t added up, so the text promises a part and never that the gap is closed.
    return { text: `${text}. That’s a part of it.${rest}`, buttons: [...buttons, ...loan] };
  }
  if (most > 0) return { text: `There’s ${advance} that could bridge the gap.`, buttons: loan };
  return 'A few quiet days, then. If a bill comes first: many companies wait a little, if you ask before it’s due.';
}

/** What we lend, or why we don't. */
function loan(talk: Talk): Tale {
  const { money, subscription, cash } = talk;
  // The order of these checks decides which reason is heard: an open advance comes before country,
  // bank account and amount, so somebody who still owes gets the repayment details wherever they
  // live.
  if (money.advance) return ['Advances come one at a time.', repayment(talk)];
  if (money.person.country !== 'US') return 'I only lend money in the US, sorry.';
  if (money.accounts.length === 0)
    return {
      text: 'I lend by what I see in your bank account, and I haven’t seen it yet.',
      buttons: [goTo('Connect my bank', 'BankConnect')],
    };
  const most = talk.mostToBorrow();
  // Stops a zero here, so that the offer below can’t name an advance of nothing.
  if (!most)
    return {
      text: 'I can’t lend you anything today. I look at your account anew each time, so that may change.',
      buttons: [goToAdvances('What it takes'), goTo('How to get there', 'SpotChallengeDrawer')],
    };
  // Added only for those whose subscription isn’t running: the others pay for it already.
  const plan = ` It comes with Fenu Plus, for ${cash(subscription.plusCents)} a month.`;
  return {
    text: `You can have an advance of up to ${cash(most)}, and pay it back on payday.${subscription.isRunning ? '' : plan}`,
    buttons: [goToAdvances('Cash advance'), goTo('How to get more', 'SpotChallengeDrawer')],
  };
}

function offer(talk: Talk): Tale {
  const { cents, text, buttons } = savingsFor(talk);
  // The savings come first but don’t replace the loan, which follows in either case. With nothing
  // put aside the empty list drops that message, whose text would lack a name.
  return [cents > 0 ? { text: `${text}, and using that costs nothing.`, buttons } : [], loan(talk)];
}

export const advances: Record<string, Topic> = {
  repayment: {
    called: 'my advance',
    examples: `
      what do i owe fenu / how much am i behind on my advance / repayment / my repayment / repay
      why did my repayment fail / my repayment failed / my repayment didnt go through / has my advance been repaid
      how much of what you lent me is still open / did i pay you back / what if i pay my advance late
      what do i owe you / how much do i owe fenu / do i owe you anything / pay back / when does my repayment come out
      whens my advance due / how much do i have to pay back / how much of my advance is left / i already repaid
      have i paid you back / is my advance paid off / is my advance settled / can i pay you back later / settle up
      my repayment bounced / retry the payment / will you take the advance back on payday
      do i still have an advance to repay / pay back what i borrowed / when do i have to give you your money back
    `,
    next: ['left', 'human'],
    asked: [
      /\b(?:clear|in the red|even|square) with (?:you|fenu)\b|\bare we (?:even|square)\b|\bowe the _(?:number|sum)\b/,
    ],
    answer: owedToUs,
  },
  advance: {
    called: 'my advance',
    examples: `
      advance / cash advance / can i get _number from you / do you offer loans / lend me _number / loan me _number
      give me money / i need money / i need _sum _ahead / how do advances work / how much can i borrow
      do i qualify for an advance / payday loan / quick loan / emergency loan / spot me _number
      can i have money _ahead / can i get help _ahead / can i get a bit extra _ahead / can i get more
      can you send me money / can you help me out with _sum / can you spot me / could you front me some money
      do you have loans / i need a small loan / i need some money fast / i need money urgently
      i need money to last _ahead / im short _past / im a bit short _time / im _number short can you help
      short on cash / how do i apply for a loan / how much will you lend me / how much can i get
      whats my advance limit / what do i need for an advance / why was my advance refused / why am i not eligible
      has my advance arrived / money now / emergency cash / is there any way to get my wages early / does fenu do loans
      is borrowing possible / could you bridge me _ahead / can you tide me over / i could do with _number _ahead
      any chance you could sub me _sum / whats the most i can borrow / am i allowed to borrow
      can i have _number _ahead / can i have _sum _ahead / whats the most i can get
    `,
    next: ['left'],
    // Without this test, “my past advances” would be met with an offer to lend.
    answer: (talk, { words }) =>
      /\b(?:history|past|previous)\b/.test(words)
        ? { text: 'Month by month:', buttons: [goTo('My advances', 'SalaryAdvanceHistoryModal')] }
        : offer(talk),
  },
};
