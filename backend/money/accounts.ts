/*
 * Shows a person's bank logins and accounts, and lets them hide, remove or choose among them. Each
 * request reads the money afresh with `moneyOf`; edits don't touch the accounts themselves but are
 * noted in `changes`, which the next reading takes into account. That is why routes that answer
 * with an account after an edit look it up again. Logins go out as JSON:API documents with their
 * accounts included, while the main account is answered flat.
 */
import { addDays, differenceInCalendarDays, parseISO } from 'date-fns';
import { type Backend, type BackendModule, type Call, refuse } from '../backend';
import { document, resource } from '../jsonApi';
import { pictureUrl } from '../pictures';
import { decimal, formatMoney } from './ledger/amounts';
import { type Money, moneyOf, recentIncome } from './ledger/money';
import type { Account, Login } from './ledger/records';

type Host = Pick<Call, 'headers'>;

const linkable = ['checking', 'current'];

const accountAttributes = (account: Account, { person }: Money) => ({
  accountName: account.name,
  balance: decimal(account.cents),
  formattedBalance: formatMoney(account.cents, person.currency),
  currencyCode: person.currency,
  disconnected: account.hidden,
  transactionCount: account.count,
  nature: account.nature,
  walletLinkable: linkable.includes(account.nature),
  main: account.main,
});

/** Banks in the UK ask their customers every 90 days whether others may go on looking. */
function consentEnd({ person: { country, bank } }: Money, now: Date) {
  // An empty object adds no field where it is spread, so nobody else gets a consent date.
  if (country !== 'GB' || !bank) return {};
  const given = parseISO(bank.since);
  // Counts the 90-day period that is running. After 68 days it is the first, which ends on day 90;
  // on day 90 itself the second has begun, so the end is day 180 and always lies ahead.
  const periods = Math.floor(differenceInCalendarDays(now, given) / 90) + 1;
  return { consentExpiresAt: addDays(given, 90 * periods).toISOString() };
}

const ownAttributes = (login: Login, money: Money, call: Host, now: Date) => {
  // Counts just the income on this login's own accounts. Where there is none, the field is left
  // out instead of showing zero.
  const income = recentIncome(
    money,
    login.accounts.map(({ id }) => id),
  );
  const isActive = login.status !== 'needs_reconnect';
  return {
    active: isActive,
    refreshing: false,
    providerName: login.name,
    providerCode: login.code,
    providerLogoUrl: pictureUrl(call, `pictures/bank-${login.key}.svg`),
    providerPrimaryColor: login.color,
    transactionCount: login.accounts.reduce((total, { count }) => total + count, 0),
    reconnectUrl: '',
    updatedAt: now.toISOString(),
    displayStatus: login.status,
    reconnectAsNewLogin: false,
    ...consentEnd(money, now),
    [isActive ? 'lastSuccessAt' : 'lastFailAt']: now.toISOString(),
    ...(income > 0 && { 'last-30-days-income-formatted': formatMoney(income, money.person.currency) }),
  };
};

/** A login with its accounts inside, as the chat carries it. */
export const loginAttributes = (login: Login, money: Money, call: Host, now: Date) => ({
  id: login.id,
  type: 'plaid-login',
  ...ownAttributes(login, money, call, now),
  accounts: login.accounts.map(each => ({ id: each.id, type: 'account', ...accountAttributes(each, money) })),
});

/**
 * The accounts are attached as relations, which `document` turns into links and moves to
 * `included`.
 */
function loginResource(login: Login, money: Money, call: Host, now: Date) {
  const accounts = login.accounts.map(each => resource('account', each.id, accountAttributes(each, money)));
  return resource('plaid-login', login.id, ownAttributes(login, money, call, now), { accounts });
}

export const accounts: BackendModule = backend => ({
  'GET api/v1/logins': call => {
    const money = moneyOf(backend, call.userId);
    const total = money.totalCents;
    return document(
      money.logins.map(login => loginResource(login, money, call, backend.now())),
      {
        accountBalance: total / 100,
        formattedAccountBalance: formatMoney(total, money.person.currency),
        bankAccountsBalance: total / 100,
        transactionCount: money.transactions.length,
      },
    );
  },

  'DELETE api/v1/logins/:id': ({ userId, params }) => {
    const { logins, changes } = moneyOf(backend, userId);
    const login = logins.find(({ id }) => id === params.id);
    if (!login) throw refuse(404, { error: 'not_found' });
    // A login has no removal mark of its own: it is removed by noting each of its accounts.
    changes.removedAccounts.push(...login.accounts.map(({ id }) => id));
  },

  'GET api/v1/accounts/main_account': ({ userId }) => flatMainAccount(moneyOf(backend, userId)),
  'POST api/v1/accounts/identify_main_account': ({ userId }) => {
    const money = moneyOf(backend, userId);
    // The earlier choice must go before the second reading, or that would just find it again. The
    // account found without it is then stored as the choice; without any bank that is undefined
    // and the answer is empty.
    delete money.changes.mainAccount;
    const found = moneyOf(backend, userId);
    money.changes.mainAccount = found.accounts.find(({ main }) => main)?.id;
    return flatMainAccount(found);
  },

  'PATCH api/v1/accounts/:id': call => {
    const { account, changes } = findAccount(backend, call);
    // The id is taken out first, so hiding an account twice doesn't list it twice. A false or
    // absent `disconnected` shows the account again.
    const others = changes.hiddenAccounts.filter(id => id !== account.id);
    changes.hiddenAccounts = call.body.data?.attributes?.disconnected ? [...others, account.id] : others;
    return accountDocument(backend, call);
  },

  'PUT api/v1/accounts/:id': call => {
    const { account, changes } = findAccount(backend, call);
    // Only a true `main` does anything: an account stops being the main one when another is
    // chosen.
    if (call.body.data?.attributes?.main) changes.mainAccount = account.id;
    return accountDocument(backend, call);
  },

  'DELETE api/v1/accounts/:id': call => {
    const { account, changes } = findAccount(backend, call);
    changes.removedAccounts.push(account.id);
  },
});

/**
 * Refuses with 404 before the caller can note a change, so `changes` gets no ids of accounts the
 * person doesn't have.
 */
function findAccount(backend: Backend, { userId, params }: Call) {
  const money = moneyOf(backend, userId);
  const account = money.accounts.find(({ id }) => id === params.id);
  if (!account) throw refuse(404, { error: 'not_found' });
  return { account, money, changes: money.changes };
}

function accountDocument(backend: Backend, call: Call) {
  const { account, money } = findAccount(backend, call);
  return document(resource('account', account.id, accountAttributes(account, money)));
}

/** Someone without a bank has no main account: the answer is then empty. */
function flatMainAccount(money: Money) {
  const main = money.accounts.find(account => account.main);
  // The status and the null body are spelled out, so that the app gets a successful answer instead
  // of a 404.
  if (!main) return { status: 200, headers: {}, body: null };
  // `resource` is used here just for its hyphenated names; the attributes are then spread beside
  // the id, without a `data` wrapper.
  const { attributes } = resource('account', main.id, accountAttributes(main, money));
  return { id: main.id, type: 'account', ...attributes };
}
