import { billsOf, namesOf } from '../figures/outlook';
import type { Question } from '../reading/question';
import { goTo, next, type Tale, type Talk } from '../replies';
import { cancelBill } from './plan';
import type { Topic } from './topic';

const myBills = [goTo('My bills', 'BudgetBillsOverviewScreen')];

const noBill = /\b(?:isnt|not) (?:a|really a) bill\b|\b(?:delete|remove)\b.*\bbill\b/;

/** Where bills are confirmed, as long as some wait for it, or else where they are added and changed. */
function keepBills({ money }: Talk, { subject, words }: Question): Tale {
  if (noBill.test(words))
    return { text: 'Tap it there, and “Remove” takes it off my list.', buttons: myBills };
  if (/\b(?:chang|wrong|edit|mov|(?:up|down) to\b)/.test(words))
    return {
      text: 'Tap the bill there, and tell me its new amount or day. A price that changes by itself I notice with the next payment.',
      buttons: myBills,
      quick_replies: next('bills'),
    };
  const asked = billsOf(money, subject);
  if (asked.length > 0 && asked.every(({ state }) => state === 'confirmed'))
    return { text: `${namesOf(asked)}: confirmed, and on my list. Nothing to do.`, buttons: myBills };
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
      cancel my _bill / how do i cancel my _bill / how do i cancel _bill / can you cancel my _bill / cancel a bill
      i want to cancel my _bill / stop paying for the _bill / stop my direct debit / can you stop a payment
      end my _bill / get me out of this _bill / i dont want this _bill anymore / i dont use the _bill anymore
      i want out of my _bill / i want to end my _bill contract / i want to get rid of a _bill
      i want to switch my _bill provider / can i cancel _bill / can you end my _bill / how do i stop a direct debit
      how do i stop a payment / how do i stop the _bill payments / how do i get rid of _bill
      how do i get out of my contract / how can i stop my _bill from renewing / help me cancel a _bill
      unsubscribe from _bill / stop the _bill / drop my _bill / kill my _bill / i dont want to pay for _bill anymore
      cancel _thing / cancel my _thing / how do i cancel _thing
    `,
    answer: cancelBill,
  },
  keepBills: {
    about: 'money',
    examples: `
      my landlord changed / i have a new landlord / i switched my _bill provider / confirm a bill / confirm my bills
      confirm my _bill / confirm the _bill / is my _bill confirmed / have i confirmed my bills
      i need to confirm my bills / how do i confirm a bill / verify my bills / check my bills are right
      review my bills / track my bills / set up my bills / add a bill / add a new bill / add my _bill as a bill
      how do i add a bill / a bill is missing / my bills are wrong / you missed a bill / thats not a bill / edit a bill
      delete a bill / the date of my _bill is wrong / can you confirm my _bill for me / how can i add one more bill
      my _bill changed what do i do / add a bill for _thing / i want to confirm my _bill
    `,

    asked: [
      /\bconfirm\b.*\b_?bills?\b|\badd an?\w* (?:new )?bill\b/,
      noBill,
      /\b(?:went|gone|going) (?:up|down) to\b|_bill is now\b/,
    ],
    answer: keepBills,
  },
};
