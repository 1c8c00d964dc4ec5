import { screen } from '@testing-library/react-native';
import { type RouteKey, Routes } from '@/navigation/routes';
import { takeFaults } from '@/state/testing/faults';
import { toCamelCase } from '@/utils/text';
import { openApp } from './testing/openApp';

/** The same answer, with other values in the fields of these names, which are in camel case here. */
const changed = (fields: Record<string, unknown>, value: any): any => {
  if (Array.isArray(value)) return value.map(each => changed(fields, each));
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [
      name,
      toCamelCase(name) in fields ? fields[toCamelCase(name)] : changed(fields, inner),
    ]),
  );
};

const card = { provider: null, last4Digits: null, expiryMonth: null, expiryYear: null };
const notText = { said: 'nothing' };

// What the backend doesn't know it writes out as null; what it sends by mistake may be anything.
it.each<[who: string, path: string, fields: object, page: RouteKey, stays: string | RegExp]>([
  ['builder', 'payment_methods', card, 'PaymentMethodsAdvanceRepaymentScreen', 'Update'],
  ['builder', 'payment_methods', card, 'ManageQuickCoverScreen', /Quick cover/i],
  [
    'builder',
    'billing_cycle_predictions',
    { description: null },
    'PlusEditBillingDateScreen',
    'Select a date',
  ],
  ['saver', 'transactions', { name: null }, 'SelectMerchantModal', /./],
  ['builder', 'addresses', { line1: null }, 'CreditBuilderCardNewCard', /AZ 85004/],
  ['saver', 'beta_budgets', { upcomingBills: null, moneyIn: null }, 'BudgetBreakdownScreen', /left/i],
  ['saver', 'api/v1/chat', { text: notText }, 'ChatScreen', 'Chat'],
  ['saver', 'insights', { titleGroup: notText }, 'ChatScreen', 'My balance'],
  ['saver', 'transactions', { icon: 7, providerIcon: 7 }, 'TransactionsScreen', /Juniper|Rental|Market/],
])('%s, whose %s come with %j, sees the rest: %s', async (signedInAs, path, fields, page, stays) => {
  const app = await openApp({
    signedInAs,
    given(backend) {
      const { handle } = backend;
      backend.handle = async request => {
        const answer = await handle(request);
        const isIt = request.method === 'get' && request.path.includes(path);
        return isIt ? { ...answer, body: changed(fields as Record<string, unknown>, answer.body) } : answer;
      };
    },
  });
  await app.open(Routes[page]);
  await app.wait(1000);
  // A record that says nothing without what is missing is left out, and reported.
  takeFaults();
  expect(screen.queryAllByText(/null|NaN|undefined|\[object|been a problem/)).toEqual([]);
  expect(screen.getAllByText(stays).length).toBeGreaterThan(0);
});
