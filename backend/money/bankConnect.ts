import { subYears } from 'date-fns';
import { type Backend, type BackendModule, open, refuse } from '../backend';
import type { Life, Person } from '../people';
import { pictureUrl } from '../pictures';
import { sendPush } from '../shell/pushes';
import { type Bank, lives } from './ledger/lives';
import { beginAnew, IMPORT_TIME, moneyOf } from './ledger/money';
import { toDay } from './ledger/schedule';

/** One visit to the bank link. The public token proves that the user has logged in at the bank. */
type Visit = {
  userId: string;
  /** The login to repair, on a reconnection. */
  loginId?: string;
  publicToken?: string;
  bank?: string;
  /** Keys of the accounts that the user shares. */
  accounts?: string[];
};

type Offer = Bank & { life: Life };

const livesIn: Record<Person['country'], Life[]> = {
  US: ['saver', 'spender', 'juggler', 'builder'],
  GB: ['londoner'],
};

/** A user has one kind of money: whoever has linked a bank can add the others that belong to it. */
function banksFor(backend: Backend, userId: string): Offer[] {
  const { person, accounts } = moneyOf(backend, userId);
  const ofLife = (life: Life) => lives[life].banks.map(bank => ({ ...bank, life }));
  if (person.bank && accounts.length > 0) return ofLife(person.bank.life);
  return livesIn[person.country].map(life => ofLife(life)[0]!);
}

/** Links the shared accounts of a bank: a year of money is there once it has been read. */
function link(backend: Backend, userId: string, { bank: code, accounts: shared = [] }: Visit) {
  const offer = banksFor(backend, userId).find(bank => bank.code === code);
  if (!offer) throw refuse(422, { error: 'bank_not_supported' });
  const { person, changes, accounts } = moneyOf(backend, userId);
  const plan = lives[offer.life].accounts;
  const toId = ({ key }: { key: string }) => `${userId}-${key}`;

  if (accounts.length === 0) {
    // Of a bank that comes back, everything is known that was said before.
    const isKnown = person.bank?.life === offer.life;
    if (person.bank && !isKnown) beginAnew(changes, toDay(backend.now()));
    const isNew = !isKnown || person.bank?.isNew;
    // Accounts that come back have the past that they had.
    const since = person.bank?.since ?? toDay(subYears(backend.now(), 1));
    person.bank = { life: offer.life, since, isNew };
    changes.removedAccounts = plan.map(toId);
  }
  const added = plan.filter(({ bank, key }) => bank === offer.key && shared.includes(key)).map(toId);
  // Whoever shares an account again wants to see it.
  changes.removedAccounts = changes.removedAccounts.filter(id => !added.includes(id));
  changes.hiddenAccounts = changes.hiddenAccounts.filter(id => !added.includes(id));
  read(backend, userId, offer.key);
}

function read(backend: Backend, userId: string, bankKey: string) {
  const { changes } = moneyOf(backend, userId);
  changes.linkedAt = { ...changes.linkedAt, [bankKey]: backend.now().getTime() };
  changes.lostBanks = changes.lostBanks?.filter(key => key !== bankKey);
  sendPush(backend, userId, 'logins_updated');
  for (const key of ['logins_updated', 'bills_updated', 'incomes_updated']) {
    sendPush(backend, userId, key, IMPORT_TIME);
  }
}

/** Linking banks: the backend's side of it, and the side of the service that logs users in at their banks. */
export const bankConnect: BackendModule = backend => {
  const visits = backend.keep('bankLinks', () => ({}) as Record<string, Visit>);

  const begin = (visit: Visit) => {
    const token = `link-${Object.keys(visits).length + 1}-${Math.floor(backend.random() * 1e9)}`;
    visits[token] = visit;
    return { link_token: token };
  };
  const visitOf = (userId: string, token: string) => {
    const visit = Object.hasOwn(visits, token) ? visits[token]! : undefined;
    if (visit?.userId !== userId) throw refuse(422, { error: 'invalid_link_token' });
    return visit;
  };
  const loginOf = (userId: string, id?: string) => {
    const login = moneyOf(backend, userId).logins.find(each => each.id === id);
    if (!login) throw refuse(404, { error: 'not_found' });
    return login;
  };

  return {
    'POST api/v1/plaid/link_tokens': ({ userId }) => begin({ userId }),
    'POST api/v1/plaid/link_tokens/create_reconnect_link_token': ({ userId, body }) =>
      begin({ userId, loginId: loginOf(userId, body.login_uuid).id }),

    'POST api/v1/plaid/create_login': ({ userId, body }) => {
      const visit = visitOf(userId, body.link_token);
      if (!visit.publicToken || visit.publicToken !== body.public_token) {
        throw refuse(422, { error: 'invalid_public_token' });
      }
      // It is good for one login.
      delete visit.publicToken;
      link(backend, userId, visit);
      return {};
    },
    'POST api/v1/plaid/reconnect_success': ({ userId, body }) => {
      const visit = visitOf(userId, body.link_token);
      if (!visit.publicToken || visit.loginId !== body.login_uuid)
        throw refuse(422, { error: 'not_repaired' });
      delete visit.publicToken;
      read(backend, userId, loginOf(userId, visit.loginId).key);
    },
    'POST api/v1/plaid/on_exit': () => {},

    // What follows is the service's own: nothing but the bank link in a browser asks for it.
    'GET _backend/bank_link/:token': open(call => {
      const visit = visits[call.params.token!];
      if (!visit) throw refuse(404, { error: 'invalid_link_token' });
      const repaired = visit.loginId && loginOf(visit.userId, visit.loginId).code;
      return banksFor(backend, visit.userId)
        .filter(({ code }) => !repaired || code === repaired)
        .map(({ key, code, name, color, life }) => ({
          id: code,
          name,
          color,
          logo: pictureUrl(call, `pictures/bank-${key}.svg`),
          accounts: lives[life].accounts
            .filter(({ bank }) => bank === key)
            .map(account => ({ id: account.key, name: account.name, subtype: account.nature })),
        }));
    }),
    'POST _backend/bank_link/:token': open(({ params, body }) => {
      const visit = visits[params.token!];
      if (!visit) throw refuse(404, { error: 'invalid_link_token' });
      const publicToken = `public-${Math.floor(backend.random() * 1e9)}`;
      Object.assign(visit, { publicToken, bank: body.bank, accounts: body.accounts });
      return { public_token: publicToken };
    }),
  };
};
