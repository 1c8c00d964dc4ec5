/*
 * Keeps the user's addresses and the progress of adding one. The reducer does no requests itself:
 * it only answers to the actions declared here. A newly added address isn't put in the list on
 * success, since that action carries just a route; it appears with the next getAddresses.success.
 */
import { RequestState } from '@/config/enumerations';
import type { UserData } from '@/features/profile/user/userData';
import type { SliceModule } from '@/navigation/feature';
import type { RouteName } from '@/navigation/routes';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { AddressPurpose, UserAddressList } from './addressesApi';

export const AddressesRequest = { ADD: 'add' } as const;
export type AddressesRequest = (typeof AddressesRequest)[keyof typeof AddressesRequest];

type AddressesState = UserAddressList & { requests: Record<AddressesRequest, RequestState> };

declare module '@/state/rootState' {
  interface RootState {
    addresses: AddressesState;
  }
}

/** Without a route the page that asked goes back. */
type WayOn = { onSuccessGoToRoute?: RouteName };
/**
 * Serves as both request and success payload, because the reducer needs the id and purpose again
 * once the change has gone through. The route plays no part in the state.
 */
type Update = { addressId: string; purpose: AddressPurpose } & WayOn;

export const getAddresses = asyncAction<undefined, UserAddressList, unknown>()(
  'GET_ADDRESSES_REQUEST',
  'GET_ADDRESSES_SUCCESS',
  'GET_ADDRESSES_FAILED',
);
export const addAddress = asyncAction<
  { address: UserData['address']; purpose: AddressPurpose } & WayOn,
  WayOn
>()('ADD_ADDRESS_REQUEST', 'ADD_ADDRESS_SUCCESS', 'ADD_ADDRESS_FAILED');
export const updateAddress = asyncAction<Update, Update>()(
  'UPDATE_ADDRESS_REQUEST',
  'UPDATE_ADDRESS_SUCCESS',
  'UPDATE_ADDRESS_FAILED',
);

const initialState: AddressesState = {
  idAddress: undefined,
  shippingAddress: undefined,
  addresses: [],
  requests: { [AddressesRequest.ADD]: RequestState.NONE },
};

const reducer = createReducer(initialState, on => {
  // Replaces the whole of requests, which works as long as ADD is its only key; a second kind of
  // request would have to be spread in here.
  const adding = (state: AddressesState, add: RequestState) => ({ ...state, requests: { add } });
  // The payload brings both single addresses even when they are undefined, so one that is gone
  // from the backend is cleared here too. requests isn't in it and survives.
  on.addCase(getAddresses.success, (state, { payload }) => ({ ...state, ...payload }));
  // The list that tells so is still on its way.
  on.addCase(updateAddress.success, (state, { payload: { addressId, purpose } }) => ({
    ...state,
    ...(purpose === 'shipping' && {
      shippingAddress: state.addresses.find(({ id }) => id === addressId) ?? state.shippingAddress,
    }),
  }));
  on.addCase(addAddress.request, state => adding(state, RequestState.PROCESSING));
  on.addCase(addAddress.success, state => adding(state, RequestState.SUCCESSFUL));
  on.addCase(addAddress.failure, state => adding(state, RequestState.FAILURE));
});

export const selectShippingAddress = (state: RootState) => state.addresses.shippingAddress;
/** All of them, not only those for shipping. */
export const selectShippingAddresses = (state: RootState) => state.addresses.addresses;
/**
 * Takes the request first and returns the selector, ready to be handed to a selector hook.
 */
export const selectAddressesRequestState = (request: AddressesRequest) => (state: RootState) =>
  state.addresses.requests[request];

/**
 * requests is kept out of what is saved, so an addition cut short by closing the app doesn't come
 * back as PROCESSING.
 */
export const addressesSlice = {
  reducer,
  initialState,
  persist: { blacklist: ['requests'] },
} satisfies SliceModule<AddressesState>;
