/*
 * Checks the budget roundup through the backend's own routes, with a clock that each test sets.
 * The figures are compared with those of the budgets route for the same person and moment, so no
 * amounts are written down here. Further tests cover people without a story, the quiz on fourteen
 * days in a row, and the invitations in the chat.
 */
import { addDays, parseISO } from 'date-fns';
import { modules } from '../modules';
import { signIn } from '../testing';

/**
 * Strips signs, commas and minus, so "£1,234.50" becomes 1234.5 and then 123450. A negative amount
 * therefore reads as a positive one.
 */
const cents = (text: string) => Math.round(Number(text.replace(/[^\d.]/g, '')) * 100);
const ROUNDUP = 'GET api/v2/beta_budgets/budget_roundup';

const tell = async (who: string, now = '2027-03-10T10:00:00') => {
  const { ask } = signIn(who, modules, { now: () => parseISO(now) });
  const { data, meta } = await ask(ROUNDUP);
  // Gives undefined for a section that is absent, so reading `.data` of one fails the test.
  const find = (name: string) => data.find((each: any) => each.id === name)?.attributes;
  return { ask, meta, names: data.map((each: any) => each.id), find };
};

it.each([
  ['saver', '2027-03-10T10:00:00', 'underbudget'],
  ['saver', '2027-03-19T10:00:00', 'overbudget'],
  ['londoner', '2027-03-10T10:00:00', 'underbudget'],
])('tells a %s on %s how the last budget went, with its figures', async (who, now, outcome) => {
  const { ask, meta, find } = await tell(who, now);
  expect(meta.outcome).toBe(outcome);

  const past = (await ask('GET api/v2/beta_budgets')).data.findLast(
    ({ attributes }: any) => attributes.kind === 'previous',
  ).attributes;
  const { data } = find('overall');
  // The headline shows whole units: 620.40 spent is told as 620, hence the rounding on the side of
  // the budget too.
  expect(cents(data.spent_amount) / 100).toBe(Math.round(past['money-out-total']));
  // Without a limit, all that came in may go out.
  const limit = past['target-amount'] || past['money-in-total'];
  expect(cents(data.spending_limit)).toBe(Math.round(limit * 100));
  // The section tells the gap without a sign, so an overspent budget, negative here, needs
  // `Math.abs`.
  expect(cents(data.limit_difference)).toBe(Math.abs(Math.round(past['left-after-bills'] * 100)));
  expect(find('due_bills').data.number_of_bills).toBe(find('due_bills').data.bills.length);
});

it.each(['newcomer', 'spender', 'juggler'])('has no story for a %s without a budget', async who => {
  expect((await tell(who)).names).toEqual([]);
});

it('asks in the quiz for a number that is among the answers, once', async () => {
  for (let day = 0; day < 14; day++) {
    const { find } = await tell('saver', addDays(parseISO('2027-03-10'), day).toISOString());
    const { options } = find('transactions_quiz').chat_flow.nodes.question[2];
    expect(options.filter(({ correct }: any) => correct)).toHaveLength(1);
    // Two equal answers would collapse in the set and leave fewer than three.
    expect(new Set(options.map(({ value }: any) => value)).size).toBe(3);
    expect(options.every(({ value }: any) => Number(value) > 0)).toBe(true);
  }
});

it('invites to it once after payday, and whenever asked', async () => {
  let now = parseISO('2027-03-10T10:00:00');
  // The clock reads the variable at each call, so setting `now` anew moves time on for the same
  // session.
  const { ask } = signIn('saver', modules, { now: () => now });
  const cards = async () => {
    const { fenu_messages: messages } = await ask('GET api/v1/chat?source=app_open&page[size]=200');
    return messages.filter(({ json_payload: payload }: any) =>
      payload?.class?.endsWith('BudgetRoundupStart'),
    );
  };
  const before = (await cards()).length;
  const invited = [];
  for (let day = 0; day < 14; day++) {
    // The day moves on before the count, so the first entry is the 11th and the second is payday.
    now = addDays(now, 1);
    invited.push((await cards()).length - before);
  }
  // Pay comes on the 12th.
  expect(invited).toEqual([0, ...Array(13).fill(1)]);
  await ask('POST api/v1/chat', { message_text: 'budget rewind' });
  // One card more than after payday: the first came by itself, the second because it was asked
  // for.
  expect(await cards()).toHaveLength(before + 2);
});
