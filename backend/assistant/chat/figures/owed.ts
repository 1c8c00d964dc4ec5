import type { Account } from '../../../money/ledger/records';
import type { Talk } from '../replies';

export type Debt = {
  name: string;
  cents: number;
  /** At a bank; the others are owed to us. */
  account?: Account;
  /** How somebody asks about such debts only. */
  called: RegExp;
};

const card = /\bcards?\b/;
const overdraft = /\b(?:bank|overdraft|overdrawn)\b/;

/** All that somebody has to pay back or to make good: nobody hears that they owe nothing while any of it is left. */
export function debtsOf({ money, subscription }: Talk): Debt[] {
  const { accounts, advance, builderCard } = money;
  const atBanks = accounts
    .filter(({ hidden }) => !hidden)
    .map(account => ({
      name: account.name,
      cents: -account.cents,
      account,
      called: account.nature === 'credit card' ? card : overdraft,
    }));
  const withUs = [
    { name: 'Your Fenu advance', cents: advance?.cents, called: /\badvance\b/ },
    { name: 'Your Fenu card', cents: builderCard?.owedCents, called: card },
    {
      name: `${subscription.title}, whose last payment didn’t go through`,
      cents: subscription.isOverdue ? subscription.cents : 0,
      called: /\b(?:plan|plus|subscription)\b/,
    },
  ].map(debt => ({ ...debt, cents: debt.cents ?? 0 }));
  return [...atBanks, ...withUs].filter(({ cents }) => cents > 0);
}

export const listed = ({ cash }: Talk, debts: Debt[]) =>
  debts.map(({ name, cents }) => `${name}: ${cash(cents)}`).join('\n');
