/*
 * Reads the user's addresses from the backend, adds one, or changes what an existing one is used
 * for. Answers to the list call pass through the transforms here, which turn snake case into the
 * app's names and absent values into fixed defaults. The two writing calls have no transform, so
 * callers fetch the list again to see the outcome.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { readEach } from '@/api/records';
import type { UserData } from '@/features/user/userData';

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

type RawAddress = {
  id: string;
  address: Partial<Record<'line_1' | 'line_2' | 'postcode' | 'city' | 'us_state', string | null>>;
};
type RawAddressList = {
  id_address?: RawAddress | null;
  shipping_address?: RawAddress | null;
  addresses?: RawAddress[] | null;
};

const transformAddress = ({ id, address }: RawAddress): UserAddress => ({
  id,
  address: {
    line1: address.line_1 ?? '',
    line2: address.line_2 ?? undefined,
    postcode: address.postcode ?? '',
    city: address.city ?? '',
    usState: address.us_state ?? '',
  },
});

/**
 * Drops null and undefined entries first, because transformAddress destructures its argument and
 * would throw on them.
 */
const transformAddresses = (addresses: readonly (RawAddress | null | undefined)[]) =>
  readEach(
    addresses.filter(address => address != null),
    transformAddress,
  );

/**
 * The single addresses go through the same list transform to share its null handling: a null
 * id_address becomes [null], then [], whose first element is undefined.
 */
const transformRawAddressResponse = (list: RawAddressList): UserAddressList => ({
  idAddress: transformAddresses([list.id_address])[0],
  shippingAddress: transformAddresses([list.shipping_address])[0],
  addresses: transformAddresses(list.addresses ?? []),
});

export const addressesApi = {
  list: () => endpoint(http.get<RawAddressList>('/api/v1/addresses'), transformRawAddressResponse),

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

  // Encoding keeps the id within one path segment: "a/b" is sent as "a%2Fb".
  update: (addressId: string, purpose: AddressPurpose) =>
    endpoint(http.patch<object>(`/api/v1/user_addresses/${encodeURIComponent(addressId)}`, { purpose })),
};
