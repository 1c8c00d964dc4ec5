/*
 * Answers with a monthly budget for the things that aren't essential, and lets the user give it
 * up. The amounts are worked out anew from `proposeLimit` on each request. What is kept is one
 * flag: deleting sets `hasGivenUpSmartBudget`, `hasSmartBudget` reads it, and the list is empty
 * from then on.
 */
import type { BackendModule, Call } from '../backend';
import { document, type Resource, resource } from '../jsonApi';
import { pictureUrl } from '../pictures';
import { sendPush } from '../shell/pushes';
import { sum } from './ledger/amounts';
import { choicesOf } from './ledger/budget';
import { proposeLimit } from './ledger/limitProposal';
import { lives } from './ledger/lives';
import { type Money, moneyOf } from './ledger/money';

const MOST_CATEGORIES = 4;
/**
 * Up to the next full 10 of the currency: 4_310 cents become 5_000, and 5_000 stay.
 */
const toTens = (cents: number) => Math.ceil(cents / 1_000) * 1_000;

/** What may go out in a month on the things that nobody needs. */
function smartBudgetResource(call: Call, money: Money): Resource {
  const { start, end, byCategory } = proposeLimit(money, 'monthly');
  // Essential categories go before the cut, so they take up none of the four places. The first
  // four in the order of `proposeLimit` remain, whatever their amounts.
  const limited = byCategory
    .filter(({ categoryId }) => !money.changes.essentialCategories.includes(categoryId))
    .slice(0, MOST_CATEGORIES)
    .map(({ categoryId, cents }) => ({ categoryId, cents: toTens(cents) }));
  const categoryBudgets = limited.map(({ categoryId, cents }) => {
    const { name, emoji, color } = money.categories.find(({ id }) => id === categoryId)!;
    return resource('category_budget', `${money.person.id}-${categoryId}`, {
      amount: cents / 100,
      transactionCategoryId: Number(categoryId),
      name,
      emoji,
      icon: pictureUrl(call, `category_icons/${categoryId}.svg`),
      color,
    });
  });
  // Adds up the rounded amounts that are shown, so the total matches its categories.
  const attributes = { amount: sum(limited) / 100, startDate: start, endDate: end, current: true };
  return resource('smart_budget', `${money.person.id}-smart`, attributes, { categoryBudgets });
}

export function hasSmartBudget(money: Money): boolean {
  const { bank } = money.person;
  const hadOne = bank && !bank.isNew && lives[bank.life].hasSmartBudget && money.accounts.length > 0;
  return Boolean(hadOne && !choicesOf(money).hasGivenUpSmartBudget);
}

/** Budgets of the older kind, which some people still have. */
export const smartBudget: BackendModule = backend => ({
  'GET api/v1/smart_budgets': call => {
    const money = moneyOf(backend, call.userId);
    return document(hasSmartBudget(money) ? [smartBudgetResource(call, money)] : []);
  },
  'DELETE api/v1/smart_budgets/destroy_current_smart_budget': ({ userId }) => {
    choicesOf(moneyOf(backend, userId)).hasGivenUpSmartBudget = true;
    sendPush(backend, userId, 'smart_budgets_updated');
  },
});
