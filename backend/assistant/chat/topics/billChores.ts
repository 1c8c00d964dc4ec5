/*
 * Answers requests to add, confirm, change, remove or cancel bills. Nothing is changed here:
 * `keepBills` replies with a text and a button to the screen where the user can do it, and
 * cancelling is left to `cancelBill`. The first case that fits wins, from removing and changing to
 * bills that are confirmed already and payments that still wait for a decision.
 */
import { billsOf, namesOf } from '../figures/outlook';
import type { Question } from '../reading/question';
import { goTo, next, type Tale, type Talk } from '../replies';
import { cancelBill } from './plan';
import type { Topic } from './topic';

const myBills = [goTo('My bills', 'BudgetBillsOverviewScreen')];

/**
 * Used twice: it brings a question to the `keepBills` topic and then picks the first answer there.
 * A wording added here therefore changes both.
 */
const noBill =
  /\b(?:isnt|no longer|not) (?:(?:a|really a) bill|one of my bills)\b|\b(?:delete|exclude|hide|off|remove|showing|take)\b.*\b(?:bills?|my list)\b|\btake it (?:away|off)\b/;

/** Where bills are confirmed, as long as some wait for it, or else where they are added and changed. */
function keepBills({ money }: Talk, { subject, words }: Question): Tale {
  // Comes before the test for changes, because "remove the wrong bill" fits both patterns and is
  // about removing.
  if (noBill.test(words))
    return { text: 'Tap it there, and “Remove” takes it off my list.', buttons: myBills };
  if (/\b(?:chang|wrong|edit|is (?:\S+ )?now|mov|(?:up|down) to\b)/.test(words))
    return {
      text: 'Tap the bill there, and tell me its new amount or day. A price that changes by itself I notice with the next payment.',
      buttons: myBills,
      quick_replies: next('bills'),
    };
  const asked = billsOf(money, subject);
  // `every` is true for an empty list, so without the check on length a question that names no
  // known bill would be told that its bills are confirmed.
  if (asked.length > 0 && asked.every(({ state }) => state === 'confirmed'))
    return { text: `${namesOf(asked)}: confirmed, and on my list. Nothing to do.`, buttons: myBills };
  // Counts the candidates among all bills, not just those asked about, as the screen behind the
  // button is for checking them together.
  const waiting = money.bills.filter(({ state }) => state === 'candidate').length;
  return waiting > 0
    ? {
        text: `${waiting === 1 ? 'One payment looks like a bill' : `${waiting} payments look like bills`} to me. Your call.`,
        buttons: [goTo('Check my bills', 'BillCandidatesScreen')],
      }
    : {
        text: 'The bills I know are all confirmed. Add one there, or tap one to change it.',
        buttons: myBills,
      };
}

/** What there is to do about bills, besides paying them. */
export const billChores: Record<string, Topic> = {
  cancelBill: {
    examples: `
      can you stop a payment / i dont use the _bill anymore / i want out of my _bill
      i want to switch my _bill provider / how do i stop a payment / how do i get out of my contract
      help me cancel a _bill / drop my _bill / kill my _bill / cancel _thing / i dont use the _bill any more
    `,
    answer: cancelBill,
  },
  keepBills: {
    about: 'money',
    examples: `
      my landlord changed / i have a new landlord / i switched my _bill provider / is my _bill confirmed
      have i confirmed my bills / check my bills are right / review my bills / track my bills / my bills are wrong
      you missed a bill / the date of my _bill is wrong / my _bill changed what do i do
    `,
    asked: [
      /\bconfirm\b.*\b_?bills?\b|\badd an?\w* (?:new )?bill\b/,
      noBill,
      /\b(?:went|gone|going) (?:up|down) to\b|_bill is (?:now|_\w+ now)\b/,
    ],
    answer: keepBills,
  },
};
