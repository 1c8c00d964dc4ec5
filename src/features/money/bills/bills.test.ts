/*
 * Checks the bill logic below the pages. The transforms and the saving figures are called as plain
 * functions; the rest dispatches slice actions to a running app, waits for the workers, and looks
 * at the store, the route, the toasts and the last request sent. Forced backend answers show what
 * happens when a request fails, is slow or loses its answer.
 */
import { openApp, type TestApp } from '@/app/testing/openApp';
import { selectCurrentBudget } from '@/features/money/budget/budgetSelectors';
import { takeFaults } from '@/state/testing/faults';
import { transformBillCandidatesToPayload, transformRawBillCandidates } from './billCandidates';
import { transformRawBill } from './billRecord';
import { calculateMonthlyBillSaving, calculateYearlyBillSaving } from './billSchedules';
import {
  confirmBillCandidates,
  confirmMissedBillCandidate,
  createBill,
  deleteBill,
  openBills,
  selectBillCandidates,
  selectBillCandidateTransactions,
  selectBillsByNextExpectedAt,
  selectFutureBillsByNextExpectedAt,
  selectIsLoading,
  selectScheduledBills,
  updateBill,
} from './billsSlice';

/**
 * Takes the latest request whose address contains the path, so a later request to a longer path
 * with the same beginning would be found instead.
 */
const bodyOf = (app: TestApp, path: string) =>
  JSON.parse(app.sent.findLast(({ url }) => url.includes(path))!.body!);
const toasts = (app: TestApp) => app.state().toasts.map(({ text }) => text);
const ids = (list: readonly { id: string }[]) => list.map(({ id }) => id);

it('reads a bill in both spellings, and a postback with or without a text', () => {
  // Mixes the spellings on purpose: `display_amount` has to come out as `displayAmount`, and a
  // null merchant as undefined.
  const raw = { id: '1', description: 'Rent', amount: 9, merchant: null, display_amount: '$9' };
  // A bare string stands for the postback itself and is wrapped in an object; objects, as below,
  // come through with the fields they have.
  expect(transformRawBill({ ...raw, unmatchedPostback: 'WHY' })).toMatchObject({
    displayAmount: '$9',
    merchant: undefined,
    unmatchedPostback: { postback: 'WHY' },
  });
  const postback = { text: 'Paid', postback: 'PAID' };
  expect(transformRawBill({ ...raw, unmatchedPostback: postback }).unmatchedPostback).toEqual(postback);
  const words = { text: 'I’ve paid' };
  expect(transformRawBill({ ...raw, unmatchedPostback: words }).unmatchedPostback).toEqual(words);
});

it('loses one candidate that makes no sense, and sends one without details', () => {
  const attributes = {
    'next-amount-expected': '12.50',
    'transaction-ids': ['7'],
    'original-bill-candidate-data': null,
  };
  const document = {
    data: [
      { id: 'a', type: 'candidate', attributes },
      { id: 'b', type: 'candidate', attributes: { 'next-amount-expected': null } },
    ],
  };
  // The text '12.50' becomes the number 12.5. An amount of null reads as 0, and that candidate
  // stays in the list. Both start out as not rejected.
  const candidates = transformRawBillCandidates(document);
  expect(candidates.map(({ nextAmountExpected, isRejected }) => [nextAmountExpected, isRejected])).toEqual([
    [12.5, false],
    [0, false],
  ]);
  // Going through JSON drops undefined fields, so the comparison sees what would really be sent.
  // Details that are null go out as an empty object.
  expect(JSON.parse(JSON.stringify(transformBillCandidatesToPayload(candidates)))[0]).toEqual({
    id: 'a',
    amount: 12.5,
    ids: ['7'],
    original_bill_candidate_data: {},
  });
});

it.each([
  ['weekly', 10, 40, 520],
  ['yearly', 120, 10, 120],
  ['semi_monthly', 10, 20, 260],
  ['one_off', 10, 0, 0],
  ['whenever', 10, 0, 0],
])('a %s bill of %d saves %d a month and %d a year', (schedule, amount, monthly, yearly) => {
  // The monthly figure may come from a fraction, as in 120 × 1/12 = 10, so it is compared with a
  // tolerance. The yearly factors are whole numbers and can be compared exactly. An unknown
  // schedule such as 'whenever' gives 0 for both.
  expect(calculateMonthlyBillSaving(amount, schedule)).toBeCloseTo(monthly);
  expect(calculateYearlyBillSaving(amount, schedule)).toBe(yearly);
});

it('leads from what was found to what was missed, and keeps all other pages up to date', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BudgetBreakdownScreen' });
  const known = selectScheduledBills(app.state()).length;
  app.dispatch(openBills());
  // Checked before any wait: `openBills` has to count as loading from the moment it is dispatched.
  expect(selectIsLoading(app.state())).toBe(true);
  await app.wait(1000);
  expect(app.route()?.name).toBe('BillCandidatesScreen');
  expect(selectIsLoading(app.state())).toBe(false);

  const [first, ...others] = selectBillCandidates(app.state());
  // The rejected candidate is sent along with the others, so the backend learns of it too.
  app.dispatch(confirmBillCandidates.request([{ ...first!, isRejected: true }, ...others]));
  await app.wait(1000);
  expect(bodyOf(app, 'create_multiple_bills')).toMatchObject({
    selected: ids(others).map(id => ({ id })),
    rejected: [{ id: first!.id }],
  });
  expect(app.route()?.name).toBe('BillsAddRemainingScreen');
  // The confirmation does not empty this list itself; the fetch of candidates that follows it
  // does.
  expect(selectBillCandidates(app.state())).toEqual([]);
  // The rejected candidate adds no bill, so the count grows by the others only.
  expect(selectScheduledBills(app.state())).toHaveLength(known + others.length);

  const [missed] = selectBillCandidateTransactions(app.state())!;
  await app.open('BillAddCandidateScreen');
  // It arrives all the same, and is one bill.
  app.backend.force('api/v1/bills', 'lost', { method: 'post', times: 1 });
  app.dispatch(
    confirmMissedBillCandidate.request({
      id: missed!.id,
      amount: '45.00',
      date: '2027-04-10',
      schedule: 'monthly',
    }),
  );
  await app.wait(1000);
  expect(bodyOf(app, 'api/v1/bills')).toEqual({
    ids: [missed!.id],
    amount: '45.00',
    next_payment_expected: '2027-04-10',
    schedule: 'monthly',
    source: 'add_remaining_bills_page',
  });
  expect(app.route()?.name).toBe('BillsAddRemainingScreen');
  expect(ids(selectBillCandidateTransactions(app.state())!)).not.toContain(missed!.id);
  // One more and not two: a request whose answer was lost must not leave a second bill behind.
  expect(selectScheduledBills(app.state())).toHaveLength(known + others.length + 1);
});

it('closes the page on which a bill was changed, once, and no other', async () => {
  const app = await openApp({ signedInAs: 'londoner', at: 'BudgetBillsOverviewScreen' });
  const [bill] = selectCurrentBudget(app.state())!.upcomingBills;
  const change = updateBill.request({ billId: bill!.id, amount: 99, schedule: 'monthly' });

  await app.open('BillEditScreen', { bill });
  // Both changes start on the edit page and both try to close it. The second must find it gone and
  // leave the overview beneath it alone.
  app.dispatch(change);
  app.dispatch(change);
  await app.wait(1000);
  expect(app.route()?.name).toBe('BudgetBillsOverviewScreen');
  // No date was given, so none is sent; the bill keeps the one it has.
  expect(bodyOf(app, `bills/${bill!.id}`)).toEqual({
    data: { attributes: { amount: 99, schedule: 'monthly' } },
  });
  expect(selectCurrentBudget(app.state())!.upcomingBills[0]!.amount).toBe(99);

  await app.open('BillEditScreen', { bill });
  // The answer takes a second, which leaves time to open another page before it comes. The removal
  // must then take away the edit page and not the one now in front.
  app.backend.force('api/v1/bills', 'slow', { delayMs: 1000 });
  app.dispatch(deleteBill.request(bill!.id));
  await app.open('AccountsScreen');
  await app.wait(2000);
  expect(app.route()?.name).toBe('AccountsScreen');
  expect(ids(selectScheduledBills(app.state()))).not.toContain(bill!.id);
});

it('takes a removal whose answer was lost for done', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const [bill] = selectScheduledBills(app.state());
  app.backend.force('api/v1/bills', 'lost', { method: 'delete', times: 1 });
  app.dispatch(deleteBill.request(bill!.id));
  await app.wait(1000);
  expect(ids(selectScheduledBills(app.state()))).not.toContain(bill!.id);
  // The user is told nothing, because from their side the removal worked.
  expect(toasts(app)).toEqual([]);
});

it.each([
  [
    'api/v1/smart_bill_candidates',
    openBills(),
    'Problem retrieving updated bill transactions. Please try again.',
  ],
  ['api/v1/smart_bills', confirmBillCandidates.request([]), 'Problem confirming bills. Please try again.'],
  [
    'api/v1/transactions/bills_candidates_transactions',
    openBills(),
    'Problem retrieving bill transactions. Please try again.',
  ],
  ['api/v1/bills', createBill.request([]), 'Something went wrong, try again..'],
])('when %s fails after %j it says “%s”, and nothing moves', async (path, action, text) => {
  const app = await openApp({ signedInAs: 'saver' });
  // Confirming all candidates first leaves none, so `openBills` goes on to the payments that may
  // be bills. The row that fails on those payments would otherwise never reach them.
  app.dispatch(confirmBillCandidates.request(selectBillCandidates(app.state())));
  await app.wait(1000);
  await app.open('AccountsScreen');
  const { bills } = app.state().bills;
  // Without a number of times the error stands, so asking again does not help either.
  app.backend.force(path, 'error');
  app.dispatch(action);
  await app.wait(1000);
  expect(toasts(app)).toEqual([text]);
  expect(app.route()?.name).toBe('AccountsScreen');
  // The empty `loading` matters as much as the unchanged bills: a failure has to end its request,
  // or the pages would seem busy for good.
  expect(app.state().bills).toMatchObject({ bills, loading: [] });
});

it('counts a bill as coming until the day after it, also when midnight passes', async () => {
  const app = await openApp({ signedInAs: 'saver', now: '2027-03-13T20:00:00Z' });
  const [next] = selectFutureBillsByNextExpectedAt(app.state());
  expect(next!.nextPaymentExpected).toBe('2027-03-14');
  // The same array twice, not merely an equal one, so that components do not render again for
  // nothing.
  expect(selectFutureBillsByNextExpectedAt(app.state())).toBe(selectFutureBillsByNextExpectedAt(app.state()));
  // On the day of the payment itself the bill still counts as coming.
  jest.setSystemTime(new Date('2027-03-14T20:00:00Z'));
  expect(selectFutureBillsByNextExpectedAt(app.state())[0]).toBe(next);
  // Nothing in the store has changed, only the clock. The selector has to notice the new day by
  // itself.
  jest.setSystemTime(new Date('2027-03-15T20:00:00Z'));
  expect(ids(selectFutureBillsByNextExpectedAt(app.state()))).not.toContain(next!.id);
  expect(ids(selectBillsByNextExpectedAt(app.state()))).toContain(next!.id);

  // Starting again without a connection shows that the bills come from what was stored on the
  // device.
  app.backend.force('api/', 'offline');
  app.close();
  await app.start();
  takeFaults();
  expect(ids(selectBillsByNextExpectedAt(app.state()))).toContain(next!.id);
  // What was loading is not stored, so the app does not wake up waiting for a request from its
  // last run.
  expect(selectIsLoading(app.state())).toBe(false);
});
