/*
 * Ties the smart budget actions to their requests. A request action starts the fetch or the
 * deletion, and a successful deletion leads on to the breakdown screen and a toast.
 */
import { put } from 'typed-redux-saga';
import { fetching, settle } from '@/api/settle';
import { send, ToastType } from '@/features/notifications/toasts';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { on } from '@/state/workers';
import { budgetCopy } from './budgetCopy';
import { smartBudgetApi } from './smartBudgetApi';
import { deleteSmartBudget, getSmartBudgets } from './smartBudgetSlice';

function* onDeleteSuccess() {
  navigatorNavigate(Routes.BudgetBreakdownScreen);
  yield* put(send({ text: budgetCopy.REMOVED_BUDGET, type: ToastType.success }));
}

export function* rootSaga() {
  yield* on(getSmartBudgets.request, fetching(smartBudgetApi.getSmartBudgets, getSmartBudgets.success));
  yield* on(deleteSmartBudget.request, settle(deleteSmartBudget, smartBudgetApi.deleteSmartBudget));
  // Listens for the success action, not the request, so nobody is moved or told of a removal
  // before it is done.
  yield* on(deleteSmartBudget.success, onDeleteSuccess);
}
