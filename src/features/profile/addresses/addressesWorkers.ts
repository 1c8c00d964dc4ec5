/*
 * Turns the three address requests into API calls and puts each outcome into the store. Loading
 * the list ends in a success or a failure action. Adding and updating note the page in front, call
 * the API, ask for the list again and then move on from that page. If either fails, a message
 * appears and no navigation follows.
 */
import { call, put } from 'typed-redux-saga';
import { navigateFrom, navigatorRemove, pageInFront } from '@/navigation/navigationService';
import { type RouteName, sideways } from '@/navigation/routes';
import { sayThatItFailed } from '@/notices/toasts';
import { on } from '@/state/workers';
import { addressesApi } from './addressesApi';
import { addAddress, getAddresses, updateAddress } from './addressesSlice';

function* onGetAddresses() {
  const result = yield* call(addressesApi.list);
  // Here the failure carries the whole result; the failures of adding and updating carry nothing.
  yield* put(result.success ? getAddresses.success(result.data) : getAddresses.failure(result));
}

function goOn(page: string | undefined, route?: RouteName) {
  if (route) navigateFrom(page, route, sideways);
  else navigatorRemove(page);
}

/** The next page opens on the list as it was, which is fetched meanwhile. */
function* onAddAddress({ payload }: ReturnType<typeof addAddress.request>) {
  const { address, purpose, onSuccessGoToRoute } = payload;
  // Read before the call, because another page may be in front by the time the API answers, and
  // that one must not be the one to go.
  const page = pageInFront();
  const { data } = yield* call(addressesApi.add, address, purpose);
  if (!data) {
    yield* put(addAddress.failure());
    yield* sayThatItFailed();
    return;
  }
  yield* put(getAddresses.request());
  yield* put(addAddress.success({ onSuccessGoToRoute }));
  goOn(page, onSuccessGoToRoute);
}

function* onUpdateAddress({ payload }: ReturnType<typeof updateAddress.request>) {
  const { addressId, purpose, onSuccessGoToRoute } = payload;
  const page = pageInFront();
  const { data } = yield* call(addressesApi.update, addressId, purpose);
  if (!data) {
    yield* put(updateAddress.failure());
    yield* sayThatItFailed();
    return;
  }
  yield* put(getAddresses.request());
  yield* put(updateAddress.success(payload));
  goOn(page, onSuccessGoToRoute);
}

export function* rootSaga() {
  yield* on(getAddresses.request, onGetAddresses);
  yield* on(addAddress.request, onAddAddress);
  yield* on(updateAddress.request, onUpdateAddress);
}
