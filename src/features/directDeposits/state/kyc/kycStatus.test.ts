/*
 * Checks the overall standing that is drawn from the documents' statuses, and when a single
 * document is named with it.
 */
import { DirectDepositKycStatus, getDirectDepositKycStatus } from './kycStatus';

const { SUCCESS, FAILED, PENDING } = DirectDepositKycStatus;
const [address, ssn, id] = ['unitAddressDocument', 'unitSsnDocument', 'unitIdDocument'] as const;

// Null and '' count as not asked for, so there the SSN alone decides. An unknown 'on_holiday'
// still gives PENDING, with the address as the only one processing. Where two have failed, the
// address is named, as it is asked for first, whatever the order of the keys.
it.each<[Record<string, unknown> | undefined, string | undefined, string | undefined]>([
  [{ [address]: 'verified', [id]: 'processing' }, PENDING, id],
  [{ [address]: 'failed', [ssn]: 'verified', [id]: 'processing' }, FAILED, address],
  [{ [address]: 'failed', [id]: 'unverified' }, undefined, undefined],
  [{ [address]: 'verified', [ssn]: 'verified' }, SUCCESS, undefined],
  [{ [address]: null, [ssn]: 'verified', [id]: '' }, SUCCESS, ssn],
  [{ [address]: 'processing', [ssn]: 'processing' }, PENDING, undefined],
  [{ [address]: 'processing', [ssn]: 'on_holiday' }, PENDING, address],
  [{ [id]: 'failed', [address]: 'failed' }, FAILED, address],
  [{}, undefined, undefined],
  [undefined, undefined, undefined],
])('says of %j that it is %s, by %s', (inputs, status, documentType) => {
  const found = getDirectDepositKycStatus(inputs && { inputs });
  expect([found.status, found.documentType]).toEqual([status, documentType]);
});
