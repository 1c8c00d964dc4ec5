/*
 * Answers the requests about regular payments out, and shapes bills and incomes for the wire.
 * Handlers start from `moneyOf`, and what the user says goes into its `changes`, not into the
 * bills themselves; the next `moneyOf` shows the effect, which is why adding a bill reads the
 * money again before it answers. `expectation` sifts a request body, and `heed` or `heedLater`
 * turns the result into what is kept under the bill's id. A bill's state decides where it appears:
 * candidates are offered, confirmed ones are listed.
 */
import { parseISO, subMonths } from 'date-fns';
import { type BackendModule, type Call, refuse } from '../backend';
import { document, type Resource, resource } from '../jsonApi';
import { iconOf, pictureUrl } from '../pictures';
import { sendPush } from '../shell/pushes';
import { formatMoney, groupBy } from './ledger/amounts';
import { choicesOf } from './ledger/budget';
import { categories } from './ledger/categories';
import { heedLater } from './ledger/dues';
import { heed } from './ledger/expectations';
import { type Money, moneyOf } from './ledger/money';
import type { Regular, Transaction } from './ledger/records';
import { type Schedule, toDay } from './ledger/schedule';
import { transactionResource, transactionsDocument } from './transactions';

/** What bills and incomes have in common on the wire. */
export const regularAttributes = (call: Pick<Call, 'headers'>, { person }: Money, regular: Regular) => ({
  description: regular.name,
  amount: regular.cents / 100,
  displayAmount: formatMoney(regular.cents, person.currency),
  nextPaymentExpected: regular.nextDay,
  icon: iconOf(call, { merchant: regular.merchant, category: categories[regular.merchant.category] }),
});

/** The merchant and the latest payments; the others are among the transactions. */
export function regularRelations(call: Call, money: Money, { merchant, payments }: Regular) {
  const icon = pictureUrl(call, `pictures/merchant-${merchant.key}.svg`);
  // Payments come latest first, so the first six are the newest. Relationships of the transactions
  // are dropped, which keeps the nested resources flat.
  const latest = payments.slice(0, 6).map(each => transactionResource(call, money, each));
  return {
    merchant: resource('merchant', merchant.id, { name: merchant.name, icon }),
    transactions: latest.map(({ type, id, attributes }) => ({ type, id, attributes })),
  };
}

/** The last payment was nowhere near what the user expects. */
const isOff = ({ cents, payments: [latest] }: Regular) =>
  latest !== undefined && Math.abs(cents + latest.cents) > cents / 2;

/** A payment that did not come, or came with another amount, is asked about in the chat. */
const unmatchedAttributes = (bill: Regular) => {
  const postback = `ASK#question=${bill.name}`;
  if (bill.missedDay) {
    return { unmatched: true, unmatchedPostback: { text: `I’ve already paid ${bill.name}`, postback } };
  }
  // Payments out are negative, so `isOff` adds the two to get their distance: for a bill of 10_000
  // cents, a payment of -16_000 is 6_000 away, which is more than half of it, while -14_000
  // passes. A bill without payments is not off.
  return isOff(bill) ? { unmatched: true, unmatchedPostback: { postback } } : { unmatched: false };
};

export const billAttributes = (call: Pick<Call, 'headers'>, money: Money, bill: Regular) => ({
  ...regularAttributes(call, money, bill),
  schedule: bill.schedule,
  ...unmatchedAttributes(bill),
  // What a loan takes, and when, is the lender's to say.
  editDisabled: bill.merchant.category === 'loans',
});

/** Of its payments the app only needs to know which, and how many. */
const billResource = (call: Call, money: Money, bill: Regular): Resource =>
  resource('bill', bill.id, billAttributes(call, money, bill), {
    merchant: regularRelations(call, money, bill).merchant,
    transactions: bill.payments.map(({ id }) => ({ type: 'transaction', id })),
  });

function candidateResource(call: Call, money: Money, bill: Regular): Resource {
  // `amount` is taken out because a candidate states it as `nextAmountExpected`, and only where
  // the payments are steady.
  const { amount, ...attributes } = regularAttributes(call, money, bill);
  const amounts = bill.payments.map(({ cents }) => Math.abs(cents) / 100);
  // Needs at least one payment, or the range would run from Infinity to -Infinity; the candidates
  // handler sees to that by asking for two. Payments of 40 and 55 are steady, as 55 is below 60;
  // 40 and 60 are not, and then no amount is foretold.
  const [min, max] = [Math.min(...amounts), Math.max(...amounts)];
  const isSteady = max < min * 1.5;
  const account = money.accounts.find(({ id }) => id === bill.payments[0]?.accountId);
  return resource('smart_bill_candidate', bill.id, {
    ...attributes,
    schedule: bill.schedule,
    nextAmountExpected: isSteady ? String(amount) : null,
    originalBillCandidateData: {
      original_schedule: bill.schedule,
      original_amount_min: min,
      original_amount_max: max,
      rank: 1,
      probability: 0.92,
    },
    transactionIds: bill.payments.map(({ id }) => id),
    merchantId: bill.merchant.id,
    amountRange: [min, max],
    averageBillProbability: 0.92,
    accountName: account?.name ?? '',
  });
}

/** Whom the user has paid within a quarter, and whom nobody calls a bill: the latest payment to each. */
function missedBills({ transactions, today }: Money): Transaction[] {
  // Days are year-first strings, so comparing them as text puts them in order of time.
  const since = toDay(subMonths(parseISO(today), 3));
  const recent = transactions.filter(
    each => each.day >= since && each.cents < 0 && each.merchant && !each.billId,
  );
  // The first of each group is the latest payment only as long as `transactions` come newest
  // first.
  return groupBy(recent, ({ description }) => description).map(each => each[0]!);
}

/** The second payment to come, and those after it, have a number behind a point. */
function billOf(bills: Regular[], id = ''): Regular {
  // `u1-rent.3` finds the bill `u1-rent`; the number itself matters only to the PATCH handler.
  const bill = bills.find(each => each.id === id.split('.')[0]);
  if (!bill) throw refuse(404, { error: 'not_found' });
  return bill;
}

export const bills: BackendModule = backend => ({
  'GET api/v2/recurring/out': call => {
    const money = moneyOf(backend, call.userId);
    const confirmed = money.bills.filter(({ state }) => state === 'confirmed');
    return document(confirmed.map(each => billResource(call, money, each)));
  },

  'GET api/v1/smart_bill_candidates': call => {
    const money = moneyOf(backend, call.userId);
    const candidates = money.bills.filter(
      ({ state, payments }) => state === 'candidate' && payments.length > 1,
    );
    return document(candidates.map(each => candidateResource(call, money, each)));
  },

  'POST api/v1/smart_bills/create_multiple_bills': ({ userId, body }) => {
    const money = moneyOf(backend, userId);
    const { changes, bills } = money;
    const { selected = [], rejected = [] } = body;
    for (const each of selected) {
      const bill = bills.find(({ id }) => id === each.id);
      // `state` comes last, so it wins over whatever `heed` returns. Ids that match no bill are
      // passed over.
      if (bill) changes.regulars[each.id] = { ...heed(bill, expectation(each)), state: 'confirmed' };
    }
    // Replaces the whole entry, so an amount or a date that was said before goes with it.
    for (const { id } of rejected) changes.regulars[id] = { state: 'rejected' };
    // Also set when both lists are empty: what counts is that the user has been through them.
    choicesOf(money).hasCheckedBills = true;
    sendPush(backend, userId, 'bills_updated');
    // Whoever said no to some is asked what was missed.
    return { data: [], meta: { completed: rejected.length === 0 } };
  },

  'GET api/v1/transactions/bills_candidates_transactions': call => {
    const money = moneyOf(backend, call.userId);
    return transactionsDocument(call, money, missedBills(money));
  },

  'POST api/v1/bills': call => {
    const { changes, transactions, bills } = moneyOf(backend, call.userId);
    const transaction = transactions.find(({ id }) => id === call.body.ids?.[0]);
    if (!transaction?.merchant) throw refuse(422, { errors: [{ field: 'ids', code: 'invalid' }] });
    const { merchant, cents, day, recurring } = transaction;
    const expected = expectation(call.body);

    // One that was turned down or forgotten comes back.
    const known = bills.find(({ key }) => key === recurring);
    let id = known?.id;
    if (known && id) {
      changes.regulars[id] = { ...heed(known, expected), state: 'confirmed' };
    } else {
      // What the body leaves out is taken from the payment: one of -2999 cents on 2027-01-05, with
      // no other details, makes a monthly bill of 2999 cents whose next day starts from
      // 2027-01-05.
      const { cents: wanted = Math.abs(cents), schedule = 'monthly', nextDay = day } = expected;
      const key = `added-${merchant.key}`;
      changes.addedBills.push({ key, merchant: merchant.key, cents: [wanted, wanted], schedule, nextDay });
      id = `${call.userId}-${key}`;
      // The bill exists only once `addedBills` has it and the money is read again, so the push
      // above has to come first. Its id is the user's id and the key, as built in the line before.
      const added = moneyOf(backend, call.userId).bills.find(bill => bill.id === id)!;
      // `cents` is set after `heed`, so the amount is kept even if the body named none.
      changes.regulars[id] = { ...heed(added, expected), cents: wanted, state: 'confirmed' };
    }
    sendPush(backend, call.userId, 'bills_updated');
    const updated = moneyOf(backend, call.userId);
    return document(billResource(call, updated, updated.bills.find(bill => bill.id === id)!));
  },

  'PATCH api/v1/bills/:id': ({ userId, params, body }) => {
    const { changes, bills } = moneyOf(backend, userId);
    const bill = billOf(bills, params.id);
    // The rating is split off, since it says nothing about amount, schedule or date.
    const { bill_zwiddle_rating: rating, ...wanted } = body.data?.attributes ?? {};
    const expected = expectation(wanted);
    // A budget also shows later payments of the same bill.
    const number = Number(params.id!.split('.')[1] ?? 1);
    // For `u1-rent.3` the number is 3, and only that later payment changes while the rest of
    // `said` stays. Without a number, or with 1, the bill itself does.
    const said =
      number > 1 ? { ...bill.said, later: heedLater(bill, number, expected) } : heed(bill, expected);
    changes.regulars[bill.id] = { ...said, ...(rating && { rating }) };
    // A rating changes no figure, so the app is not told to fetch the bills again.
    if (!rating) sendPush(backend, userId, 'bills_updated');
  },

  'DELETE api/v1/bills/:id': ({ userId, params }) => {
    const { changes, bills } = moneyOf(backend, userId);
    // The entry is kept as rejected rather than removed, because the bill is found in the payments
    // and would otherwise be a candidate again.
    changes.regulars[billOf(bills, params.id).id] = { state: 'rejected' };
    sendPush(backend, userId, 'bills_updated');
  },
});

/** The amount, schedule and date in a body, as far as they are there and make sense. */
export function expectation(body: Record<string, any>) {
  const amount = Number.parseFloat(body.amount);
  // Bills send `schedule`, while incomes send `frequency`.
  const schedule = body.schedule ?? body.frequency;
  const nextDay = body.next_payment_expected;
  // Spreading `false` adds nothing, so a missing or senseless value leaves its key out and callers
  // can fall back on defaults; text that is no number gives NaN, which fails `> 0`. Rounding is
  // needed, as 19.99 times 100 falls just short of 1999. A time behind the date is cut off.
  return {
    ...(amount > 0 && { cents: Math.round(amount * 100) }),
    ...(schedules.includes(schedule) && { schedule: schedule as Schedule }),
    ...(/^\d{4}-\d\d-\d\d/.test(nextDay) && { nextDay: nextDay.slice(0, 10) as string }),
  };
}

/**
 * `unknown[]` lets `includes` take whatever a body holds, while `satisfies` still has the compiler
 * check that each entry is a real `Schedule`.
 */
const schedules: unknown[] = [
  'one_off',
  'weekly',
  'fortnightly',
  'four_weekly',
  'semi_monthly',
  'last_working_day_of_month',
  'monthly',
  'quarterly',
  'yearly',
] satisfies Schedule[];
