/*
 * Runs the app in tests and works the bill pages through their buttons and fields. Each test opens
 * its own app, taps or types its way through, then checks the requests that went out, the page in
 * front and the bills in the store. Answers forced on the backend play errors, lost answers and
 * empty lists. The double taps check that one intention sends one request, and the waits give
 * answers and page changes time to arrive before the next look.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { sendMessage } from '@/features/assistant/chat/state/actions';
import { navigatorGoBack } from '@/navigation/navigationService';
import type { Bill } from './billRecord';
import { selectBillCandidates, selectScheduledBills } from './billsSlice';

/**
 * Matches the end of the path, so 'api/v1/bills' finds posts that make a bill but not those to
 * 'create_multiple_bills'. The body is parsed unasked, so this suits only requests that carry one.
 */
const sent = (app: TestApp, method: string, path: string) =>
  app.sent
    .filter(request => request.method === method && new URL(request.url).pathname.endsWith(path))
    .map(({ body }) => JSON.parse(body!));
const pageOf = (app: TestApp) => app.route()?.name;
/**
 * Several buttons may share a name, and the last one found is taken. Where there is none,
 * `getAllByRole` throws and the test fails there.
 */
const button = (name: string | RegExp) => screen.getAllByRole('button', { name }).at(-1)!;
/**
 * A button that states no accessibility state counts as enabled.
 */
const isDisabled = (name: string) => button(name).props.accessibilityState?.disabled ?? false;
/** Both taps of a double tap meet the page as it was. */
const pressTwice = async (app: TestApp, name: string | RegExp) => {
  const pressed = button(name);
  fireEvent.press(pressed);
  fireEvent.press(pressed);
  await app.wait(1000);
};
const textIn = (label: string) => screen.getByLabelText(label).props.value;

it('sends what was found as the user has corrected it, once', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'BillsIntroScreen' });
  const [streaming, music] = selectBillCandidates(app.state());
  await app.press(/^Verify bills/);
  await app.wait(1000);

  await app.press(streaming!.description);
  await app.wait(500);
  // A decimal comma is typed on purpose: '17,5' has to reach the backend as the number 17.5.
  await app.type('Amount', '17,5');
  await app.press('This is correct');
  await app.wait(500);
  await app.press(music!.description);
  await app.wait(500);
  await app.press('Remove');
  await app.wait(500);
  expect(pageOf(app)).toBe('BillCandidatesScreen');

  // Only one request fails. The first double tap therefore leaves the user on the list, and the
  // second gets through. Two bodies for four taps show that each double tap sent one request.
  app.backend.force('api/v1/smart_bills', 'error', { times: 1 });
  await pressTwice(app, 'Next');
  expect(pageOf(app)).toBe('BillCandidatesScreen');
  await pressTwice(app, 'Next');
  const bodies = sent(app, 'post', 'create_multiple_bills');
  expect(bodies).toHaveLength(2);
  expect(bodies[1]).toMatchObject({
    selected: [{ id: streaming!.id, amount: 17.5 }],
    rejected: [{ id: music!.id }],
  });
  // The bills are fetched again after the confirmation, so this reads the corrected amount as the
  // backend gives it back.
  expect(selectScheduledBills(app.state()).find(({ id }) => id === streaming!.id)?.amount).toBe(17.5);

  expect(pageOf(app)).toBe('BillsAddRemainingScreen');
  // The list that was sent has left the stack, so going back from the next page lands on the
  // intro. `act` is needed because this navigation does not come from a press.
  act(() => navigatorGoBack());
  await app.wait(500);
  expect(pageOf(app)).toBe('BillsIntroScreen');
});

it('makes bills of payments, as the form shows them', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  // The first fetch of the payments fails, so the page has to offer its retry before there is
  // anything to pick.
  app.backend.force('api/v1/transactions/bills_candidates_transactions', 'error', { times: 1 });
  await app.open('BillsAddRemainingScreen');
  await app.press('That didn’t load. Tap to try again');
  await app.wait(1000);
  const [first, second] = app.state().bills.billCandidateTransactions!;
  expect(isDisabled('Done')).toBe(true);

  await app.press(first!.description);
  await app.wait(500);
  const amount = textIn('Amount');
  // An outgoing payment has a negative amount, while the form shows what the bill costs: the same
  // figure with its sign turned.
  expect(Number(amount)).toBe(-Number(first!.amount));
  await pressTwice(app, 'Add to bills');

  await app.press(second!.description);
  await app.wait(500);
  await app.type('Amount', '18.5');
  // The frequency stands at monthly. Pressing it opens the choice, 'One off' is picked, and 'Done'
  // leaves the choice before the bill is added.
  await app.press(/^Monthly$/);
  await app.press('One off');
  await app.press('Done');
  await app.press('Add to bills');
  await app.wait(1000);

  // Two posts for three taps: the double tap made one bill. The monthly bill expects its next
  // payment in April 2027, whereas the one-off keeps the date of the payment itself. Amounts go
  // out as the text in the field, hence '18.5' and not 18.5.
  expect(sent(app, 'post', 'api/v1/bills')).toMatchObject([
    {
      ids: [first!.id],
      amount,
      next_payment_expected: expect.stringMatching(/^2027-04/),
      schedule: 'monthly',
    },
    { ids: [second!.id], amount: '18.5', next_payment_expected: second!.date, schedule: 'one_off' },
  ]);
  expect(pageOf(app)).toBe('BillsAddRemainingScreen');
});

it('takes no amount that makes no sense, and loses none when saving fails', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'SpendScreen' });
  const bill = selectScheduledBills(app.state()).find(({ isEditingDisabled }) => !isEditingDisabled)!;
  await app.open('BillEditScreen', { bill });
  expect(textIn('Amount')).toBe(bill.amount.toFixed(2));
  for (const [typed, message] of [
    ['12', undefined],
    ['12.5', undefined],
    ['12,50', undefined],
    ['1,200', undefined],
    ['12.505', 'Invalid currency code'],
    ['-12', 'Invalid currency code'],
    ['', 'Invalid currency code'],
    ['0', 'Enter an amount above 0'],
    ['80', undefined],
  ] as const) {
    // Each row replaces the text before it. A comma is taken in '12,50' as well as in '1,200';
    // three decimals, a minus sign and an empty field share one message, and 0 has its own. The
    // last row leaves 80 in the field, which is what the save below sends.
    await app.type('Amount', typed);
    const shown = ['Invalid currency code', 'Enter an amount above 0'].find(text => screen.queryByText(text));
    // The typed text is compared along with the outcome so that a failing row can be told from the
    // others.
    expect([typed, shown, isDisabled('This is correct')]).toEqual([typed, message, Boolean(message)]);
  }
  app.backend.force(`api/v1/bills/${bill.id}`, 'error', { times: 1 });
  // The first save fails and must leave both the page and the typed 80 in place; the second one
  // goes through and closes the page.
  await pressTwice(app, 'This is correct');
  expect([pageOf(app), textIn('Amount')]).toEqual(['BillEditScreen', '80']);
  await pressTwice(app, 'This is correct');
  expect(pageOf(app)).toBe('SpendScreen');
  const { schedule, nextPaymentExpected } = bill;
  // One body for each double tap, both alike. The date and the schedule go along although only the
  // amount was changed.
  expect(sent(app, 'patch', bill.id)).toEqual(
    Array(2).fill({
      data: { attributes: { amount: 80, next_payment_expected: nextPaymentExpected, schedule } },
    }),
  );
});

it('takes a change as made where only its answer got lost', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'SpendScreen' });
  const bill = selectScheduledBills(app.state()).find(({ isEditingDisabled }) => !isEditingDisabled)!;
  await app.open('BillEditScreen', { bill });
  await app.type('Amount', '80');
  // The backend makes the change but its answer does not arrive. The page must close all the same,
  // and the bills fetched afterwards must show 80.
  app.backend.force(`api/v1/bills/${bill.id}`, 'lost', { times: 1 });
  await app.press('This is correct');
  expect(pageOf(app)).toBe('SpendScreen');
  expect(selectScheduledBills(app.state()).find(({ id }) => id === bill.id)?.amount).toBe(80);
});

it('leaves a payment that went astray to the assistant, who is asked once', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const [bill] = selectScheduledBills(app.state());
  const unmatchedPostback = { postback: 'ASK#question=rent' };
  await app.open('BillEditScreen', { bill: { ...bill, isEditingDisabled: true, unmatchedPostback } });
  expect(screen.queryByRole('button', { name: 'This is correct' })).toBeNull();
  await pressTwice(app, "I've already paid this");
  expect(pageOf(app)).toBe('ChatScreen');
  expect(sent(app, 'post', 'api/v1/chat')).toHaveLength(1);
});

it('tells of bills that were found only once it is certain that none is confirmed', async () => {
  const path = 'api/v2/recurring/out';
  const app = await openApp({
    signedInAs: 'saver',
    at: 'BudgetBreakdownScreen',
    given: backend => backend.force(path, 'error'),
  });
  // A failed fetch says nothing about whether there are bills, so the notice must not appear yet.
  expect(screen.queryByText(/^Fenu found/)).toBeNull();
  // Lifts the standing error first, then has the backend answer with an empty list, which is a
  // certain "none".
  app.backend.switches.length = 0;
  app.backend.force(path, 'empty', { body: { data: [] } });
  await app.press('That didn’t load. Tap to try again');
  await app.wait(500);
  await app.press(/^Fenu found 2 bills/);
  expect(pageOf(app)).toBe('BillsIntroScreen');
});

it('adds up what is ditched, and goes on once', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen' });
  app.dispatch(sendMessage.request({ text: 'swipe my bills' }));
  await app.wait(8000);
  const bills = selectScheduledBills(app.state()) as Bill[];
  // One press for each bill, with a wait so that the next card is in place before it is judged.
  for (const _ of bills) {
    fireEvent.press(button('Ditch'));
    await app.wait(1500);
  }
  expect(sent(app, 'patch', bills.at(-1)!.id)).toEqual([
    { data: { attributes: { bill_zwiddle_rating: 'dislike' } } },
  ]);
  await pressTwice(app, /^You're done swiping/);
  expect(sent(app, 'post', 'chat_flow/start')).toEqual([
    { feature: 'BillZwiddle', message_type: 'bill_zwiddle_roundup' },
  ]);
});

it('tells what a flow’s bills would save', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const bill = (id: string, amount: number, schedule: string) => ({ id, description: id, amount, schedule });
  const bills = [bill('Coffee', 10, 'weekly'), bill('Gym', 50, 'monthly')];
  // Two linked nodes: once the swiping in node '0' is complete, the flow goes on to the summary in
  // node '1'.
  const nodes = {
    '0': [{ type: 'bill_zwiddle', bills, onCompleteToNode: '1' }],
    '1': [{ type: 'bill_zwiddle_summary' }],
  };
  await app.open('RichChatModal', { richChatData: { chatFlow: { entryNode: '0', nodes } } });
  await app.wait(3000);
  for (const answer of ['Keep', 'Ditch']) {
    fireEvent.press(button(answer));
    await app.wait(1500);
  }
  await app.wait(3000);
  // These are the figures of Coffee alone: 10 a week counts as 10 × 4 = 40 a month and 10 × 52 =
  // 520 a year. Gym would give 50 and 600.
  expect(screen.getAllByText(/^\$/).map(({ props }) => props.children)).toEqual(['$40', '$520']);
});
