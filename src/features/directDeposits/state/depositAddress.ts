import type { DirectDepositAddress } from './directDepositsRecords';

const joinedBy = (separator: string) => (address: DirectDepositAddress) =>
  [address.line1, address.line2, address.line3, address.city, address.state, address.postcode]
    .filter(Boolean)
    .join(separator);

/** Its parts as on an envelope, one to a line; what is missing leaves no gap. */
export const formatAddressAndSeparateEachLine = joinedBy('\n');
export const formatAddressToSingleLine = joinedBy(', ');
