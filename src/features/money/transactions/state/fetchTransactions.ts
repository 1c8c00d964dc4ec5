import { call } from 'typed-redux-saga';
import type { PostedTransaction } from '../transactionRecords';
import { PAGE_SIZE, type TransactionsQuery, transactionsApi } from '../transactionsApi';

/**
 * All that a query asks for; nothing, when a part of it could not be had. An answer as long as its page is not all: what
 * is older follows, from the oldest day received, which may lack some. Without bounds, the latest are enough.
 */
export function* fetchTransactions(
  query: TransactionsQuery = {},
): Generator<any, PostedTransaction[] | undefined, any> {
  const isBounded = Boolean(query.from || query.updatedSince);
  const found = new Map<string, PostedTransaction>();
  let { to, pageSize = PAGE_SIZE } = query;
  for (;;) {
    const { data: page } = yield* call(transactionsApi.getTransactions, { ...query, to, pageSize });
    if (!page) return undefined;
    for (const transaction of page.transactions) found.set(transaction.id, transaction);
    if (!isBounded || page.length < pageSize) return [...found.values()];

    const [oldest] = page.transactions.map(({ date }) => date).sort();
    // A day that fills a page needs a larger one.
    if (!oldest || oldest === to) pageSize *= 2;
    else to = oldest;
  }
}
