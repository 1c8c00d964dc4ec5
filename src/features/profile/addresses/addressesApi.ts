/*
 * Reads and writes the user's addresses on the backend and translates between its field names and
 * the app's. Lists are transformed on the way in; add and update send their data and pass no
 * transform.
 */
import { endpoint } from '@/api/endpoint';
import { listOf, needed, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import type { Raw } from '@/api/records';
import type { UserData } from '@/features/profile/user/userData';

export type UserAddress = {
  id: string;
  address: { line1: string; line2?: string; postcode: string; city: string; usState: string };
};
export type UserAddressList = {
  /** With which the user has proved who they are. */
  idAddress?: UserAddress;
  /** To which a card is sent. */
  shippingAddress?: UserAddress;
  addresses: UserAddress[];
};

export const AddressPurpose = { SHIPPING: 'shipping', IDENTIFICATION: 'identification' } as const;
export type AddressPurpose = (typeof AddressPurpose)[keyof typeof AddressPurpose];

/**
 * Missing texts become empty strings, except line2, which stays undefined because an address may
 * do without it.
 */
function transformAddress(raw: Raw): UserAddress {
  const address = needed(recordOf(raw.address), 'address');
  return {
    id: textOf(raw.id) ?? '',
    address: {
      line1: textOf(address.line_1) ?? '',
      line2: textOf(address.line_2),
      postcode: textOf(address.postcode) ?? '',
      city: textOf(address.city) ?? '',
      usState: textOf(address.us_state) ?? '',
    },
  };
}

/**
 * Wraps the single address in a list so that one path handles both. A value that isn't a record is
 * filtered out first, so an absent address gives undefined and never reaches transformAddress.
 */
const transformOne = (address: unknown) => listOf([address].filter(recordOf), transformAddress)?.[0];

const transformRawAddressResponse = (list: Raw): UserAddressList => ({
  idAddress: transformOne(list.id_address),
  shippingAddress: transformOne(list.shipping_address),
  addresses: listOf(list.addresses, transformAddress) ?? [],
});

export const addressesApi = {
  list: () => endpoint(http.get<Raw>('/api/v1/addresses'), transformRawAddressResponse),

  // The form's zip and state travel as postcode and us_state, and the country is fixed to US.
  add: ({ line1, line2, city, zip, state }: UserData['address'], purpose: AddressPurpose) =>
    endpoint(
      http.post<object>('/api/v1/addresses', {
        line_1: line1,
        line_2: line2,
        city,
        postcode: zip,
        us_state: state,
        country_code_alpha_2: 'US',
        purpose,
      }),
    ),

  // Changes only what the address is for, not its lines. The id is encoded so that it stays a
  // single part of the path.
  update: (addressId: string, purpose: AddressPurpose) =>
    endpoint(http.patch<object>(`/api/v1/user_addresses/${encodeURIComponent(addressId)}`, { purpose })),
};
