import { sum } from '../../../money/ledger/amounts';
import type { Account } from '../../../money/ledger/records';
import { capital } from '../reading/words';
import { paymentMethodsPage, type Tale, type Talk } from '../replies';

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
const plan = /\b(?:plan|plus|subscription)\b/;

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
    { name: 'your Fenu advance', cents: advance?.cents, called: /\badvance\b/ },
    { name: 'your Fenu card', cents: builderCard?.owedCents, called: card },
    {
      name: `${subscription.title}, whose last payment didn’t go through`,
      cents: subscription.isOverdue ? subscription.cents : 0,
      called: plan,
    },
  ].map(debt => ({ ...debt, cents: debt.cents ?? 0 }));
  return [...atBanks, ...withUs].filter(({ cents }) => cents > 0);
}

export function sayOwed({ cash }: Talk, debts: Debt[]): Tale {
  const buttons = debts.some(({ called }) => called === plan) ? [paymentMethodsPage] : undefined;
  const [only, ...others] = debts;
  if (only && others.length === 0) return { text: `You owe ${cash(only.cents)} on ${only.name}.`, buttons };
  const lines = debts.map(({ name, cents }) => `${capital(name)}: ${cash(cents)}`);
  return [`You owe ${cash(sum(debts))} altogether.`, { text: lines.join('\n'), buttons }];
}
