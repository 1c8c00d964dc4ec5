/*
 * Checks which documents the checklist names for a given state of the registration flow, in what
 * order and with which status. The rows are reduced to test id and status, so titles and routes
 * can change without touching this table.
 */
import { generateChecklistItemsFromKycState } from './checklistItems';

it.each<[Record<string, unknown> | undefined, string[]]>([
  [
    { unitIdDocument: 'unverified', unitSsnDocument: 'unverified', unitAddressDocument: 'unverified' },
    ['verify_address_item incomplete', 'verify_ssn_item incomplete', 'verify_id_item incomplete'],
  ],
  [
    { unitAddressDocument: 'processing', unitSsnDocument: 'unverified', unitIdDocument: 'failed' },
    ['verify_address_item complete', 'verify_id_item complete', 'verify_ssn_item incomplete'],
  ],
  [{ unitIdDocument: 'unverified', unitSsnDocument: null }, ['verify_id_item incomplete']],
  [undefined, []],
])('lists for %j: %j', (inputs, expected) => {
  const items = generateChecklistItemsFromKycState(inputs && { inputs });
  expect(items.map(({ testId, status }) => `${testId} ${status}`)).toEqual(expected);
});
