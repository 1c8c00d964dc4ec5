/*
 * Runs the address requests and reports each outcome to the slice. After a successful add or
 * update, the worker asks for a fresh list, reports success and then moves on to the route that
 * the action named. Asking for the list does not wait for its answer, so navigation is not held up
 * by it.
 */
import { call, put } from 'typed-redux-saga';
import { navigateFrom, pageInFront } from '@/navigation/navigationService';
import { sideways } from '@/navigation/routes';
import { on } from '@/state/workers';
import { addressesApi } from './addressesApi';
import { addAddress, getAddresses, updateAddress } from './addressesSlice';

function* onGetAddresses() {
  const result = yield* call(addressesApi.list);
  yield* put(result.success ? getAddresses.success(result.data) : getAddresses.failure(result));
}

/** The next page opens on the list as it was, which is fetched meanwhile. */
function* onAddAddress({ payload }: ReturnType<typeof addAddress.request>) {
  const { address, purpose, onSuccessGoToRoute } = payload;
  // Noted before the request, since the user may have gone to another page by the time the answer
  // comes.
  const page = pageInFront();
  const { data } = yield* call(addressesApi.add, address, purpose);
  if (!data) {
    yield* put(addAddress.failure());
    return;
  }
  yield* put(getAddresses.request());
  yield* put(addAddress.success({ onSuccessGoToRoute }));
  navigateFrom(page, onSuccessGoToRoute, sideways);
}

function* onUpdateAddress({ payload }: ReturnType<typeof updateAddress.request>) {
  const { addressId, purpose, onSuccessGoToRoute } = payload;
  const page = pageInFront();
  const { data } = yield* call(addressesApi.update, addressId, purpose);
  // Returning here keeps the user on the page after a failure: no refetch and no navigation.
  if (!data) {
    yield* put(updateAddress.failure());
    return;
  }
  yield* put(getAddresses.request());
  yield* put(updateAddress.success({ onSuccessGoToRoute }));
  navigateFrom(page, onSuccessGoToRoute, sideways);
}

export function* rootSaga() {
  yield* on(getAddresses.request, onGetAddresses);
  yield* on(addAddress.request, onAddAddress);
  yield* on(updateAddress.request, onUpdateAddress);
}
