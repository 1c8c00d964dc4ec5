/*
 * Serves the user's regular incomes: those confirmed, the candidates found among the transactions,
 * and the routes that confirm, correct or drop one. Reads derive their answers from the money
 * loaded for the user. Writes go into its changes, keyed by the income's id, and end with a push.
 * Confirming an income also makes it the main one and turns the budget to paydays, so this code
 * and the budget depend on the same choices.
 */
import { format, parseISO, subDays } from 'date-fns';
import { type BackendModule, type Call, open, refuse } from '../backend';
import { document, type Resource, resource } from '../jsonApi';
import { appButton, escaped, page, rows, withUser } from '../pages';
import { experimentSides } from '../shell/environment';
import { sendPush } from '../shell/pushes';
import { expectation, regularAttributes, regularRelations } from './bills';
import { decimal, formatMoney } from './ledger/amounts';
import { choicesOf, cycleOf, followPay } from './ledger/budget';
import { heed } from './ledger/expectations';
import { isExcluded, type Money, moneyOf, recentIncome } from './ledger/money';
import type { Regular } from './ledger/records';
import { toDay } from './ledger/schedule';
import { transactionsDocument } from './transactions';

/**
 * The most recent date is taken from the first payment, so it relies on payments being listed
 * newest first.
 */
function incomeResource(call: Call, money: Money, income: Regular): Resource {
  return resource(
    'recurring_income',
    income.id,
    {
      ...regularAttributes(call, money, income),
      frequency: income.schedule,
      main: income.id === money.mainIncome?.id,
      mostRecentTransactionDate: income.payments[0]?.day,
    },
    regularRelations(call, money, income),
  );
}

/**
 * Describes an income that the user has yet to confirm. The range spans all its payments, while
 * only the first 12 are listed: payments of 120000 and 125050 cents give "1200.00" and "1250.50".
 * It needs at least one payment, as the minimum of no numbers is Infinity.
 */
function candidateResource(call: Call, money: Money, income: Regular): Resource {
  const amounts = income.payments.map(({ cents }) => cents);
  const [min, max] = [Math.min(...amounts), Math.max(...amounts)];
  const { description, icon } = regularAttributes(call, money, income);
  return resource('recurring_income_candidate', income.id, {
    description,
    icon,
    merchantIconUrl: icon,
    amountRange: [decimal(min), decimal(max)],
    amountMin: decimal(min),
    amountMax: decimal(max),
    frequency: income.schedule,
    scheduleClassification: { next_transaction_date: income.nextDay },
    transactions: income.payments.slice(0, 12).map(({ id, day }) => ({ id, corrected_made_on: day })),
  });
}

/**
 * Money that came in, without what the user excluded. A transaction of 0 cents doesn't count.
 */
const credits = ({ transactions }: Money) => transactions.filter(each => each.cents > 0 && !isExcluded(each));

/** The income that some transactions belong to. */
function incomeOf({ transactions, incomes }: Money, ids: unknown): Regular | undefined {
  // Takes the first match in the order of the user's transactions, not of the ids. That one alone
  // decides, even if the other ids belong to another income.
  const picked = transactions.find(({ id }) => Array.isArray(ids) && ids.includes(id));
  return incomes.find(({ key }) => key === picked?.recurring);
}

/** The web app's page of what comes in regularly. Without a bank nothing is known of it. */
function incomesPage({ accounts, incomes, person }: Money) {
  const known = incomes.filter(({ state }) => state === 'confirmed');
  const title = 'Incomes';
  // Comes before the list, so that a user without accounts is asked to connect one instead of
  // being told that no income is confirmed.
  if (!accounts.length) {
    return page({
      title,
      emoji: '💸',
      heading: 'Where does your pay go?',
      content: `<p>Connect the bank account that it’s paid into. I’ll find it there, and count the days to the next one.</p>${appButton('Connect my bank', { appRoute: 'BankConnect', replaceRoute: true })}${appButton('Not now', {}, 'quiet')}`,
    });
  }
  // The name is escaped because these texts become part of the page's HTML. Users in the US read
  // "March 5", others "5 March".
  const list = known.map(({ name, cents, nextDay }): [string, string] => [
    escaped(name),
    `${formatMoney(cents, person.currency)}, next on ${format(parseISO(nextDay), person.country === 'US' ? 'MMMM d' : 'd MMMM')}`,
  ]);
  const nothing =
    '<p>You haven’t told me which payments are your pay yet. “Add income” in your budget does it.</p>';
  return page({
    title,
    emoji: '💸',
    content: `${list.length ? rows(list) : nothing}${appButton('Done')}`,
  });
}

export const income: BackendModule = backend => ({
  'GET incomes': open(call => withUser(backend, call, ({ id }) => incomesPage(moneyOf(backend, id)))),

  'GET api/v2/recurring/in': call => {
    const money = moneyOf(backend, call.userId);
    const confirmed = money.incomes.filter(({ state }) => state === 'confirmed');
    return document(confirmed.map(each => incomeResource(call, money, each)));
  },

  'GET api/v1/recurring_income_candidates/candidates_transactions': call => {
    const money = moneyOf(backend, call.userId);
    // Days are compared as text, and the 60th day back is still included.
    const since = toDay(subDays(backend.now(), 60));
    return transactionsDocument(
      call,
      money,
      credits(money).filter(({ day }) => day >= since),
    );
  },

  'GET api/v1/recurring_income_candidates/main_recurring_income_candidate': call => {
    const money = moneyOf(backend, call.userId);
    const candidates = money.incomes.filter(({ state }) => state === 'candidate');
    // More than one candidate yields no resource at all: the data is null and the flow tells the
    // app whether that means several or none.
    const flow = candidates.length > 1 ? 'multiple' : candidates.length === 1 ? 'single' : 'none';
    const main = flow === 'single' ? candidateResource(call, money, candidates[0]!) : null;
    // In a test of what follows, some people see another page once it is confirmed.
    const singleIncomeV2 = experimentSides(backend).single_income_v2 !== 'a_side';
    return document(main, { flow, singleIncomeV2 });
  },

  'POST api/v1/recurring_income_candidates/candidate_for_transactions': call => {
    const money = moneyOf(backend, call.userId);
    const found = incomeOf(money, call.body.transaction_ids);
    return document(found ? candidateResource(call, money, found) : null);
  },

  'GET api/v1/transactions/:id/similar_credit_transactions': call => {
    const money = moneyOf(backend, call.userId);
    const chosen = money.transactions.find(({ id }) => id === call.params.id);
    // Similar means exactly the same description. The chosen transaction is itself in the pool if
    // it is a credit, and at most 12 are returned.
    const similar = credits(money).filter(({ description }) => description === chosen?.description);
    return transactionsDocument(call, money, similar.slice(0, 12));
  },

  'POST api/v1/recurring_incomes': call => {
    const { body, userId } = call;
    const money = moneyOf(backend, userId);
    const found = incomeOf(money, body.ids);
    // Refused before anything is written, so a failed confirmation leaves the main income and the
    // budget as they were.
    if (!found) throw refuse(422, { errors: [{ field: 'ids', code: 'invalid' }] });
    // This route receives the date as nextTransactionDate, so it is copied to the name under which
    // it is handed to expectation.
    const expected = expectation({ ...body, next_payment_expected: body.nextTransactionDate });
    // The state comes after the spread so that it overrides any state that heed returns.
    money.changes.regulars[found.id] = { ...heed(found, expected), state: 'confirmed' };
    money.changes.mainIncome = found.id;
    // Sets the cycle to paycheck and also brings back a budget that was removed.
    followPay(money);
    sendPush(backend, userId, 'incomes_updated');
  },

  'PATCH api/v1/recurring_incomes/:id': ({ userId, params, body }) => {
    const money = moneyOf(backend, userId);
    const { changes, incomes } = money;
    const income = incomes.find(({ id }) => id === params.id);
    if (!income) throw refuse(404, { error: 'not_found' });
    changes.regulars[income.id] = heed(income, expectation(body.recurring_income ?? {}));
    // Any other budget type leaves the cycle alone, and a removed budget stays removed.
    if (body.budget_type === 'paycheck') followPay(money);
    sendPush(backend, userId, 'incomes_updated');
  },

  'DELETE api/v1/recurring_incomes/:id': ({ userId, params }) => {
    const money = moneyOf(backend, userId);
    // An unknown id must stop here, or the lines below would record a change for an income that
    // doesn't exist.
    if (!money.incomes.some(({ id }) => id === params.id)) throw refuse(404, { error: 'not_found' });
    // The budget that followed the pay goes with it.
    if (money.mainIncome?.id === params.id && cycleOf(money) === 'paycheck') choicesOf(money).limits = [];
    // Its payments go on, so it can be found and confirmed again.
    money.changes.regulars[params.id!] = { state: 'candidate' };
    // Dropping the main income empties the limits of both cycles, but only while the budget runs
    // from payday to payday. A user on a monthly budget keeps them all.
    sendPush(backend, userId, 'incomes_updated');
  },

  'GET api/v1/overdraft_protection/income': ({ userId }) => {
    const money = moneyOf(backend, userId);
    const { currency } = money.person;
    // Asks for all accounts at once; the same function is called below with one account at a time.
    const total = recentIncome(
      money,
      money.accounts.map(({ id }) => id),
    );
    return {
      income_detected: total > 0,
      last_30_days_formatted: total > 0 ? formatMoney(total, currency) : null,
      income_by_accounts: money.accounts.map(({ id, name }) => {
        // An account without income still gets a text, "$0" for dollars, whereas the overall
        // figure is null when nothing came in.
        const cents = recentIncome(money, [id]);
        return { account_id: id, account_name: name, last_30_days_formatted: formatMoney(cents, currency) };
      }),
    };
  },
});
