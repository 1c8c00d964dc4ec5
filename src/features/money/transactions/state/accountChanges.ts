/*
 * Keeps the stored transactions in step with the linked accounts. The first saga compares a list
 * of banks with the account ids in the store; the second fetches for added accounts and notes them
 * as known only afterwards, so after a failed fetch the next list finds them new again.
 */
import { put } from 'typed-redux-saga';
import type { getAccounts } from '@/features/money/accounts/accountsSlice';
import { AccountConnectionStatus, type BankLogin } from '@/features/money/accounts/bankRecords';
import { select } from '@/state/workers';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate } from '@/utils/dates';
import * as actions from './actions';
import { fetchTransactions } from './fetchTransactions';
import { selectKnownAccountIds, selectKnownFrom } from './selectors';

const accountIds = (banks: BankLogin[]) => banks.flatMap(({ accounts }) => accounts.map(({ id }) => id));
const isImported = ({ displayStatus }: BankLogin) => displayStatus !== AccountConnectionStatus.IMPORTING;

/** Transactions go with their account. Those of a new one come, once its bank has been read, for the same time as all. */
export function* followAccounts({ payload: { banks, isWhole } }: ReturnType<typeof getAccounts.success>) {
  const known = yield* select(selectKnownAccountIds);
  const imported = accountIds(banks.filter(isImported));
  if (!known) {
    yield* put(actions.addAccounts(imported));
    return;
  }
  // Importing banks count here, so their accounts are not forgotten. A partial list proves nothing
  // gone, hence `isWhole` below.
  const gone = known.filter(id => !accountIds(banks).includes(id));
  if (isWhole && gone.length > 0) yield* put(actions.forgetAccounts(gone));
  const added = imported.filter(id => !known.includes(id));
  if (added.length > 0) yield* put(actions.getPastOfAccounts(added));
}

export function* getPastOfAccounts({ payload: ids }: ReturnType<typeof actions.getPastOfAccounts>) {
  const from = yield* select(selectKnownFrom);
  const transactions = yield* fetchTransactions({ from, to: formatISODate(getCurrentDate()) });
  // An empty array passes, so accounts without transactions become known too.
  if (!transactions) return false;
  yield* put(actions.getTransactions.success(transactions));
  yield* put(actions.addAccounts(ids));
  return true;
}
