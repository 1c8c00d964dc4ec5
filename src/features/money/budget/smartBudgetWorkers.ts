import { put } from 'typed-redux-saga';
import { fetching, settle } from '@/api/settle';
import { sayThatItFailed, send, ToastType } from '@/notices/toasts';
import { on } from '@/state/workers';
import { budgetCopy } from './budgetCopy';
import { smartBudgetApi } from './smartBudgetApi';
import { deleteSmartBudget, getSmartBudgets } from './smartBudgetSlice';

/** The drawer that asks has led to the Budget tab already. Whoever has gone on from there stays where they are. */
function* onDeleteSuccess() {
  yield* put(send({ text: budgetCopy.REMOVED_BUDGET, type: ToastType.success }));
}

export function* rootSaga() {
  yield* on(getSmartBudgets.request, fetching(smartBudgetApi.getSmartBudgets, getSmartBudgets.success));
  yield* on(deleteSmartBudget.request, settle(deleteSmartBudget, smartBudgetApi.deleteSmartBudget));
  yield* on(deleteSmartBudget.success, onDeleteSuccess);
  yield* on(deleteSmartBudget.failure, () => sayThatItFailed(budgetCopy.DECLINE_INCOME_API_FAILURE));
}
