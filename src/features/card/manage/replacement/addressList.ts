import type { UserAddress } from '@/features/profile/addresses/addressesApi';

type Address = Partial<UserAddress['address']>;

const fields = ['line1', 'line2', 'city', 'usState', 'postcode'] as const satisfies (keyof Address)[];
const isSame = (a: Address, b: Address) => fields.every(field => a[field] === b[field]);

/** The first of equal addresses stays. One without a second line differs from one whose second line is empty. */
export const removeAddressesDuplicates = (entries: readonly UserAddress[]): UserAddress[] =>
  entries.filter(
    ({ address }, index) => entries.findIndex(earlier => isSame(earlier.address, address)) === index,
  );

/** On up to three lines, without what is missing. */
export const describeAddress = ({ line1, line2, city, usState, postcode }: Address) =>
  [
    line1,
    line2 && `, ${line2}`,
    city && `,\n${city}`,
    usState && `, ${usState}`,
    postcode && `,\n${postcode}`,
  ]
    .filter(Boolean)
    .join('');

/** On one line, for whoever knows where they live. */
export const formatAddress = ({ line1, usState, postcode }: Address = {}) =>
  [line1, [usState, postcode].filter(Boolean).join(' ')].filter(Boolean).join(', ');
