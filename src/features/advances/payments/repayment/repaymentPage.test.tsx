/*
 * Tries the repayment page in the running app: how often it pays, what its button is called, how
 * one gets there, and what it does without a loan. Most loans here are plain route params, while
 * the test that starts on the advance screen has the backend lend one and follows the app's own
 * button.
 */
import { paymentsOf } from '@backend/advances/cards';
import { lendTo } from '@backend/advances/states';
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';

const ROUTE = 'PaymentMethodsAdvanceRepaymentScreen';
/**
 * The overdue caption comes from daysOverdue, so the date here does not matter for it. Cases
 * spread this object and replace the formatted total.
 */
const loan = {
  repaymentDate: '2027-03-09',
  daysOverdue: 1,
  type: 'cash_advance',
  totalOutstanding: 75,
  totalOutstandingFormatted: '$75.00',
  totalDisbursedWithFees: 75,
  totalDisbursedWithFeesFormatted: '$75.00',
};
const isOff = (label: string) =>
  screen.getByRole('button', { name: label }).props.accessibilityState?.disabled;

it('offers what is owed once, also on a page that is opened again meanwhile', async () => {
  const app = await openApp({ signedInAs: 'juggler', at: ROUTE, params: loan });
  await app.wait(1000);
  expect(screen.getByText('Overdue by 1 days')).toBeTruthy();
  // Three presses in all, the last on a page opened anew with the same params, which still say
  // that 75 is owed.
  fireEvent.press(screen.getByText('Repay $75'));
  await app.press('Repay $75');
  fireEvent.press(screen.getByLabelText('Close'));
  await app.wait(500);
  await app.open(ROUTE, loan);
  await app.press('Repay $75');
  await app.wait(9000);
  // Payments of any purpose are counted here, not just repayments.
  expect(paymentsOf(app.backend)).toHaveLength(1);
  // Nothing is owed there any more.
  expect(app.route()?.name).not.toBe(ROUTE);
});

it.each([
  ['$50.05', 'Repay $50.05'],
  ['$100', 'Repay $100'],
  ['', 'Repay now'],
])('calls an outstanding %s as it is', async (totalOutstandingFormatted, label) => {
  // The first keeps its cents as they are not zero, the second has none to drop, and the empty
  // text is a known loan without an amount to name.
  await openApp({ signedInAs: 'saver', at: ROUTE, params: { ...loan, totalOutstandingFormatted } });
  expect(screen.getByText(label)).toBeTruthy();
});

it.each([
  ['overdue', '3 days overdue', '$75'],
  ['part_repaid', 'Due today', '$50'],
])('leads from an advance that is %s to what is left of it', async (state, due, left) => {
  const app = await openApp({
    signedInAs: 'saver',
    at: 'PlusSalaryAdvanceScreen',
    given: backend => lendTo(backend, 'saver', state),
  });
  expect(screen.getByText(due)).toBeOnTheScreen();
  await app.press('Repay now');
  await app.wait(1000);
  expect(app.route()?.name).toBe(ROUTE);
  expect(screen.getByText(left)).toBeOnTheScreen();
});

it('takes nothing from whoever comes by its name alone', async () => {
  await openApp({ signedInAs: 'juggler', at: ROUTE });
  // Without params there is no formatted total, and that alone disables the button.
  expect(isOff('Repay now')).toBe(true);
});
