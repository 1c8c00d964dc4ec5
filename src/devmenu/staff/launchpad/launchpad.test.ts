/*
 * Checks the launch pad from outside: what a search finds, what pressing all the buttons does, and
 * how the sample builders treat overrides. The launcher is made of mocks, so no page is opened.
 */
import { Routes } from '@/navigation/routes';
import { createInsight } from './createInsight';
import { filterGroups } from './launchpadGroups';
import {
  buildActiveSubscriptionCard,
  buildAdvanceRepaymentData,
  buildPaymentMethodsState,
  buildSalaryAdvanceCard,
  buildSubscriptionPaymentMethod,
} from './samplePayments';

/**
 * Reduces each group to its name and number of buttons, which keeps the expectations short.
 */
const found = (term: string) => filterGroups(term).map(({ name, buttons }) => [name, buttons.length]);

// "tests" finds nothing although a group has that name, and "budget" finds seven of that group's
// eight buttons.
it.each([
  [
    'KYC',
    {
      'Plus (onboarding)': 1,
      'Credit builder card': 4,
      'Direct deposit': 1,
      'Direct deposit (KYC verification)': 10,
    },
  ],
  ['tests', {}],
  ['an ex', { 'Payment methods (web)': 1, Interstitials: 5 }],
  ['budget', { Budget: 7 }],
])('finds the pages for "%s" by their labels alone', (term, groups) => {
  // As an object the result is compared without regard to the order of groups.
  expect(Object.fromEntries(found(term))).toEqual(groups);
});

it('has a button for 144 pages, which replace it, come over it or are of the web', () => {
  const launcher = { navigate: jest.fn(), replace: jest.fn(), dispatch: jest.fn(), loanId: '7' };
  const buttons = filterGroups('').flatMap(group => group.buttons);
  // One launcher serves all the buttons, so the mocks add up their calls.
  for (const [, launch] of buttons) launch(launcher as never);
  const { navigate, replace, dispatch } = launcher;
  // Some buttons dispatch other actions too, so only those that open a web page are counted.
  const pages = dispatch.mock.calls.filter(([{ type }]) => type === 'WEBVIEW_OPEN_URL');
  expect([filterGroups('').length, buttons.length]).toEqual([20, 144]);
  // Two pages of the tabs can't take its place.
  expect([replace.mock.calls.length, navigate.mock.calls.length, pages.length]).toEqual([114, 25, 5]);
  // The id can only come from the launcher, as the receipt buttons read it when pressed.
  expect(navigate).toHaveBeenCalledWith(Routes.ReceiptRepaymentScreen, { loanId: '7' });
});

it('builds samples whose fields can be replaced or left out', () => {
  expect(createInsight().id).not.toBe(createInsight().id);
  // An undefined override must remove the key, not just empty it.
  expect(createInsight({ id: 'mine', name: undefined })).not.toHaveProperty('name');
  const partialRepaymentDetails = [{ createdAt: '2023-03-10', amount: '$20.00' }];
  const repayment = buildAdvanceRepaymentData({ partialRepaymentDetails });
  expect(repayment).toMatchObject({ amount: '$50.00', partialRepaymentDetails });
  expect(repayment).not.toHaveProperty('expressFeeTransaction');
  expect(buildActiveSubscriptionCard({ compatibility: {} }).compatibility).toEqual({});
  expect(buildActiveSubscriptionCard().details).not.toHaveProperty('checks');
  expect(buildSubscriptionPaymentMethod().allCards[0]).toHaveProperty('checks.binAccepted', true);
  expect(buildSalaryAdvanceCard()).toMatchObject({ type: 'DEBIT', platform: 'synapse_fi' });
  expect(buildPaymentMethodsState()).toMatchObject({
    isLoading: false,
    subscription: { bankUserStatus: 'ok' },
  });
});
