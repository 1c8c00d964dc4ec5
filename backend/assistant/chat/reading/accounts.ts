import type { Money } from '../../../money/ledger/money';
import type { Account } from '../../../money/ledger/records';
import { plain, stems } from './words';

/** What follows a name of one's own: "the holiday pot", "my zephyr card". */
const kinds: Record<Account['nature'], string[]> = {
  savings: ['savings', 'pot', 'fund', 'money', 'account', 'savings account', 'savings pot'],
  'credit card': ['card', 'credit card', 'account'],
  checking: ['checking', 'account', 'checking account', 'bank account'],
  current: ['current', 'account', 'current account', 'bank account'],
};
const kindWords = /\b(?:savings?|pot|fund|account|current|checking|card|credit|rewards)\b/g;
/** These name nothing without a kind: "my simple account". */
const common = /^(?:|everyday|simple|easy|holiday|main|joint)$/;

const ownPart = (name: string) => plain(name).replace(kindWords, '').replace(/\s+/g, ' ').trim();

/** All that somebody may call an account: "Rainy Day Savings", "my rainy day fund", and its bank if it's the first there. */
export function namesOf({ id, name, nature }: Account, { logins }: Pick<Money, 'logins'>): string[] {
  const bank = logins.find(({ accounts }) => accounts[0]?.id === id);
  const short = plain(bank?.name ?? '').split(' ')[0]!;
  const own = [ownPart(name), short].filter(Boolean);
  return [
    plain(name),
    ...(bank ? [plain(bank.name)] : []),
    ...own.flatMap(each => kinds[nature].map(kind => `${each} ${kind}`)),
    ...own.filter(each => !common.test(each)),
  ];
}

/** What an account is in a question, whatever its name. */
export const kindOf = ({ nature }: Account) =>
  nature === 'savings' ? 'savings account' : nature === 'credit card' ? 'credit card' : 'account';

const natures = {
  savings: /\b(?:savings?|pots?)\b/,
  'credit card': /\bcredit cards?\b/,
  current: /\b(current|checking) accounts?\b/,
};
const keyOf = (text: string) => stems(plain(text)).join(' ');

/** Those that a text names, or says the kind of. */
export function accountsIn(text: string, money: Money): Account[] {
  const visible = money.accounts.filter(({ hidden }) => !hidden);
  const said = ` ${keyOf(text)} `;
  const named = visible.filter(account =>
    namesOf(account, money).some(name => said.includes(` ${keyOf(name)} `)),
  );
  if (named.length > 0) return named;
  return visible.filter(({ nature }) => natures[nature === 'checking' ? 'current' : nature].test(text));
}
