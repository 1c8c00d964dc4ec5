/**
 * Builds the table of default categories once, when the module loads, and derives the type of its
 * keys from it. A movement in the history carries just the key, while limits and sums by category
 * go by the `id`.
 */
export type Category = {
  id: string;
  name: string;
  emoji: string;
  color: string;
  direction: 'income' | 'debit';
  type: 'default_category' | 'custom_category';
};

/**
 * The direction falls back to `debit`, so a category for money coming in has to say `income`
 * itself.
 */
const category = (
  id: string,
  name: string,
  emoji: string,
  color: string,
  direction: 'income' | 'debit' = 'debit',
): Category => ({ id, name, emoji, color, direction, type: 'default_category' });

/**
 * Ids must stay unique, because spending is grouped by them. `satisfies` checks each entry yet
 * keeps the literal keys, which a plain `Record<string, Category>` annotation would widen to
 * `string`.
 */
export const categories = {
  bankCharges: category('1', 'Bank charges', '🏦', '#21248d'),
  excluded: category('2', 'Excluded', '🙈', '#dadade'),
  bills: category('3', 'Bills', '🧾', '#c9ffe4'),
  cash: category('4', 'Cash', '💵', '#eed8fe'),
  eatingOut: category('5', 'Eating out', '🍜', '#63ffb1'),
  entertainment: category('6', 'Entertainment', '🎟️', '#4c50f6'),
  expenses: category('7', 'Expenses', '💼', '#ff7a84'),
  general: category('8', 'General', '📦', '#e2befd'),
  groceries: category('9', 'Groceries', '🛒', '#ffadb5'),
  holidays: category('10', 'Holidays', '🏝️', '#7766f1'),
  income: category('11', 'Income', '💰', '#00005e', 'income'),
  salary: category('12', 'Salary', '📅', '#99ffcb', 'income'),
  shopping: category('13', 'Shopping', '🛍️', '#ca8bfc'),
  transferOut: category('14', 'Transfer out', '💸', '#341cff'),
  transport: category('15', 'Transport', '🚌', '#00005e'),
  recurringIncome: category('16', 'Recurring income', '🔁', '#c2d2fd', 'income'),
  savings: category('17', 'Savings', '🐷', '#8a9efb'),
  loans: category('18', 'Loans', '🎓', '#ffd1d5'),
} as const satisfies Record<string, Category>;

export type CategoryKey = keyof typeof categories;
