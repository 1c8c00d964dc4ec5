/*
 * Turns the user's transactions and categories into JSON:API documents and takes the changes
 * people make to them. Reading goes from `moneyOf` through a filter to `transactionResource`,
 * which the lists share. A new category for a transaction isn't written into it: it goes into
 * `money.changes`, as a choice by id or by description. Recategorizing, renaming and marking as
 * essential are followed by a push. Declined first tries exist in the answer alone, told apart by
 * a suffix of their id.
 */
import { type BackendModule, type Call, refuse } from '../backend';
import { document, resource } from '../jsonApi';
import { iconOf, pictureUrl } from '../pictures';
import { sendPush, tellOthers } from '../shell/pushes';
import { decimal, formatMoney } from './ledger/amounts';
import type { Category } from './ledger/categories';
import { type Money, moneyOf } from './ledger/money';
import type { Transaction } from './ledger/records';

const categoryResource = (call: Call, { changes }: Money, category: Category) =>
  resource(category.type, category.id, {
    icon: pictureUrl(call, `category_icons/${category.id}.svg`),
    name: category.name,
    direction: category.direction,
    emoji: category.emoji,
    color: category.color,
    essential: changes.essentialCategories.includes(category.id),
  });

/** A list of transactions as every endpoint that has one sends it. */
export const transactionsDocument = (call: Call, money: Money, list: Transaction[]) =>
  document(list.map(each => transactionResource(call, money, each)));

export function transactionResource(call: Call, money: Money, transaction: Transaction) {
  const { merchant, category, cents, day } = transaction;
  const icon = iconOf(call, transaction);
  const bank = money.accounts.find(({ id }) => id === transaction.accountId)?.bank;
  return resource(
    'transaction',
    transaction.id,
    {
      displayGroup: cents > 0 ? 'income' : 'debit',
      description: transaction.description,
      fullDescription: transaction.description,
      amount: decimal(cents),
      formattedAmount: formatMoney(cents, money.person.currency),
      icon,
      providerIcon: bank && pictureUrl(call, `pictures/bank-${bank}.svg`),
      ...(transaction.internalCategory && { internalCategory: transaction.internalCategory }),
      madeOn: day,
      correctedMadeOn: day,
      ...(transaction.billId && { billId: transaction.billId }),
      ...(transaction.incomeId && { recurringIncomeId: transaction.incomeId }),
    },
    {
      transactionCategory: categoryResource(call, money, category),
      merchant: merchant ? resource('merchant', merchant.id, { name: merchant.name, icon }) : null,
      account: { type: 'account', id: transaction.accountId },
    },
  );
}

/** Of the purchases with the card that builds credit, so many went through at the second try only. */
const ONE_IN = 12;
/**
 * Keeps the two rows of one purchase apart by id; the PATCH below cuts it off again.
 */
const DECLINED = '-declined';

/** First tries that were declined stand in the list, too. No money has moved: nothing else knows of them. */
function withDeclined(call: Call, money: Money, list: Transaction[]) {
  // Chance plays no part, so each request gives the same answer. The day is read as one number:
  // 2026-03-08 becomes 20260308, which 12 divides, so every purchase of that day that meets the
  // other conditions has a declined try; on the 9th none has.
  const { builderCard } = money;
  const isDeclinedFirst = ({ accountId, cents, internalCategory, merchant, day }: Transaction) =>
    accountId === builderCard?.accountId &&
    cents < 0 &&
    merchant &&
    !internalCategory &&
    Number(day.replaceAll('-', '')) % ONE_IN === 0;
  return document(
    list.flatMap(each => {
      const row = transactionResource(call, money, each);
      if (!isDeclinedFirst(each)) return [row];
      const attributes = { ...row.attributes, 'decline-code': 'insufficient_funds' };
      // The purchase comes first and its declined try right after it, the same but for id and
      // code.
      return [row, { ...row, id: `${each.id}${DECLINED}`, attributes }];
    }),
  );
}

export const transactions: BackendModule = backend => ({
  'GET api/v1/transactions': call => {
    const money = moneyOf(backend, call.userId);
    // Days compare as text because the year comes first and months and days have two digits;
    // '9999' sorts after '2026-07-31'.
    const {
      from = '',
      to = '9999',
      updated_since: updatedSince = '',
      merchant_uuid: merchantId,
    } = call.query;
    const found = money.transactions.filter(
      ({ day, updatedOn, merchant }) =>
        day >= from && day <= to && updatedOn >= updatedSince && (!merchantId || merchant?.id === merchantId),
    );
    // No size, zero or something that isn't a number gives the whole list. The cut is made before
    // declined tries are added, so a page of 20 with one of them has 21 rows.
    const pageSize = Number(call.query['page[size]']) || found.length;
    return withDeclined(call, money, found.slice(0, pageSize));
  },

  'GET api/v1/pending_transactions': call => {
    const money = moneyOf(backend, call.userId);
    // Sent without relationships, so the account's id goes among the attributes, and category and
    // merchant are left out.
    const pending = money.pending.map(each => {
      const { type, id, attributes } = transactionResource(call, money, each);
      return { type, id, attributes: { ...attributes, 'account-id': each.accountId } };
    });
    return document(pending);
  },

  'GET api/v1/running_balance': ({ userId, query }) => {
    const balances = moneyOf(backend, userId).balances(query.start_date ?? '', query.end_date ?? '9999');
    return Object.fromEntries(Object.entries(balances).map(([day, cents]) => [day, decimal(cents)]));
  },

  'PATCH api/v1/transactions/:id': call => {
    const { params, body } = call;
    const { transactions, categories, changes, today } = moneyOf(backend, call.userId);
    // Someone may pick the row of a declined try: its id leads to the purchase itself, so both
    // rows change together.
    const transaction = transactions.find(({ id }) => id === params.id!.replace(DECLINED, ''));
    if (!transaction) throw refuse(404, { error: 'not_found' });
    const wanted = body.data?.attributes ?? {};
    if (wanted.marked_as_duplicate) changes.duplicates.push(transaction.id);

    if (wanted.transaction_category_id !== undefined) {
      const categoryId = String(wanted.transaction_category_id);
      if (!categories.some(({ id }) => id === categoryId)) throw refuse(422, { error: 'unknown_category' });
      const choice = { categoryId, on: today };
      if (wanted.categorize_all_transactions) {
        const { description } = transaction;
        changes.categoryOfDescription[description] = choice;
        // What was chosen one by one gives way.
        for (const each of transactions) {
          if (each.description === description) delete changes.categoryOfTransaction[each.id];
        }
      } else {
        // A choice for this one alone leaves that for its description in place.
        changes.categoryOfTransaction[transaction.id] = choice;
      }
    }
    tellOthers(backend, call, 'refresh_transactions', 'budget_updated');
  },

  'GET api/v1/transaction_categories': call => {
    const money = moneyOf(backend, call.userId);
    return document(money.categories.map(each => categoryResource(call, money, each)));
  },

  'POST api/v1/transaction_categories': call => {
    const money = moneyOf(backend, call.userId);
    const { name, emoji, color } = call.body.data?.attributes ?? {};
    if (!name) throw refuse(422, { errors: [{ field: 'name', code: 'blank' }] });
    // Ids count on from 100: with two custom categories there, the next is 102. They stay unique
    // among these only as long as nothing is taken out of the list.
    const category: Category = {
      id: String(100 + money.changes.customCategories.length),
      name,
      emoji: emoji ?? '',
      color: color ?? '',
      direction: 'debit',
      type: 'custom_category',
    };
    money.changes.customCategories.push(category);
    return document(categoryResource(call, money, category));
  },

  'PATCH api/v1/transaction_categories/:id': call => {
    const money = moneyOf(backend, call.userId);
    // Looks among the categories that people made themselves; a built-in one isn't found here and
    // gives 404.
    const category = money.changes.customCategories.find(({ id }) => id === call.params.id);
    if (!category) throw refuse(404, { error: 'not_found' });
    const { name, emoji, color } = call.body.data?.attributes ?? {};
    // A blank name keeps the old one, whereas emoji and color give way to whatever is sent, unless
    // it is null.
    Object.assign(category, {
      name: name || category.name,
      emoji: emoji ?? category.emoji,
      color: color ?? category.color,
    });
    tellOthers(backend, call, 'refresh_transactions', 'budget_updated');
    return document(categoryResource(call, money, category));
  },

  'PUT api/v1/essential_category_list': ({ userId, body }) => {
    const ids: unknown[] = body.data?.attributes?.transaction_category_ids ?? [];
    // Replaces the whole list: without ids in the body, nothing is essential any more. They become
    // texts, as category ids are, since `includes` would not match 10 with '10'.
    moneyOf(backend, userId).changes.essentialCategories = ids.map(String);
    sendPush(backend, userId, 'budget_updated');
  },
});
