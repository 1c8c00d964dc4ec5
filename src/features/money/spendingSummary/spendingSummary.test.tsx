/*
 * Runs the spending summary inside the whole app against the test backend, and compares the screen
 * with sums taken from that backend's own ledger. The first test goes from a month to a category's
 * transactions, and the second covers merchants and a month without spending.
 */
import { sum } from '@backend/money/ledger/amounts';
import { isExcluded, moneyOf } from '@backend/money/ledger/money';
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { money } from '@/utils/money';

/** What went out in a month, as the backend knows it. */
const spentIn = (app: TestApp, month: string) =>
  moneyOf(app.backend, '1001').transactions.filter(
    each => each.day.startsWith(month) && each.cents < 0 && !isExcluded(each),
  );
/**
 * Outgoing cents are negative while the screen shows them without a sign: -1250 becomes 12.5
 * before formatting.
 */
const amount = (cents: number) => money('$', Math.abs(cents) / 100);
/**
 * Gives the pair of days from each transactions request, in the order sent. `slice(1)` drops the
 * full match, and other URLs fall out as undefined.
 */
const fetched = (app: TestApp) =>
  app.sent.map(({ url }) => /transactions\?.*from=(\S+)&to=(\S+)/.exec(url)?.slice(1)).filter(Boolean);

it('shows another month for each one that the strip settles on, down to its transactions', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // The start of the app has already fetched some, so later counts are taken from here.
  const before = fetched(app).length;
  await app.open('SpendingSummaryModal', { breakdownType: 'CATEGORY' });
  expect(screen.getByLabelText(amount(sum(spentIn(app, '2027-03'))))).toBeOnTheScreen();
  // Opening the modal sends nothing: the current month was there already.
  expect(fetched(app)).toHaveLength(before);

  // The last of two Octobers, before all that the app has.
  fireEvent.press(screen.getAllByText('October').at(-1)!);
  await app.wait(500);
  expect(fetched(app).slice(before)).toEqual([['2026-10-01', '2026-10-31']]);
  const october = spentIn(app, '2026-10');
  expect(screen.getByLabelText(amount(sum(october)))).toBeOnTheScreen();

  const groceries = october.filter(({ category }) => category.name === 'Groceries');
  expect(screen.getByText(`${groceries.length} Transactions`)).toBeOnTheScreen();
  await app.press('Groceries');
  await app.wait(1500);
  expect(app.route()?.name).toBe('CategoryScreen');
  expect(screen.getAllByLabelText(amount(sum(groceries)))).not.toHaveLength(0);
});

it('is about merchants when asked to, and says so when a month has nothing', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.open('SpendingSummaryModal', { breakdownType: 'MERCHANT' });
  expect(screen.getByText('Big spenders')).toBeOnTheScreen();
  // Amounts are negative, so ascending order puts the greatest spending first: -9000 comes before
  // -500.
  const [first] = spentIn(app, '2027-03').sort((a, b) => a.cents - b.cents);
  await app.press(first!.merchant!.name);
  expect(app.route()).toMatchObject({
    name: 'MerchantScreen',
    params: { filter: { from: '2027-03-01', to: '2027-03-31', merchantId: first!.merchant!.id } },
  });

  // Opened without parameters, which means categories.
  await app.open('SpendingSummaryModal');
  fireEvent.press(screen.getAllByText('April')[0]!);
  await app.wait(500);
  expect(screen.getByText('No transactions to show')).toBeOnTheScreen();
});
