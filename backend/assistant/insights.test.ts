/*
 * Checks that the tiles about somebody's money agree with the chat, the budget and the bills they
 * stand for. The tiles come straight from findingsOf, while the figures to compare are asked for
 * as the app would do it. Each test signs in a sample person at a fixed time, because the period,
 * the budget and the bills depend on the day.
 */
import { parseISO } from 'date-fns';
import { modules } from '../modules';
import { categories } from '../money/ledger/categories';
import { moneyOf } from '../money/ledger/money';
import { signIn } from '../testing';
import { HERE } from './chat/replies';
import { recentSpends } from './flows/script';
import { findingsOf } from './insights';

/**
 * Drops all but digits and dots, so "$1,234.50" becomes 123450. A minus sign is lost as well.
 * Rounding is needed since 19.99 * 100 falls just short of 1999.
 */
const cents = (text: string) => Math.round(Number(text.replace(/[^\d.]/g, '')) * 100);

it.each(['saver', 'londoner'])('has the figures on a %s’s tiles agree with what they lead to', async who => {
  const now = () => parseISO('2027-03-10T10:00:00');
  const { ask, backend, person } = signIn(who, modules, { now });
  // Takes any line of the tile's title, counted from the end if the number is negative.
  const lastLine = (id: string, at: number) => {
    const { tile_type_data: tile } = findingsOf(HERE, moneyOf(backend, person.id)).find(
      each => each.id === id,
    )!;
    return cents((tile as { title_group: { text: string }[] }).title_group.at(at)!.text);
  };

  const { data } = await ask('GET api/v2/rich_chat/flows/top_merchants');
  const chart = data.attributes.chat_flow.nodes['0'].find(({ merchant_spend: list }: any) => list);
  // The tile shows one sum for the merchants that the chart lists one by one.
  const spent = chart.merchant_spend.reduce((total: number, { amount }: any) => total + cents(amount), 0);
  expect(lastLine('top_merchants', -1)).toBe(spent);

  const budgets = (await ask('GET api/v2/beta_budgets')).data;
  const current = budgets.find(({ attributes }: any) => attributes.kind === 'current').attributes;
  // The tile says "over" or "left" in words and has no sign, hence the absolute value.
  expect(lastLine('budget', 0)).toBe(Math.abs(Math.round(current['left-after-bills'] * 100)));
});

it('takes what was put aside for no spending', () => {
  const { backend, person } = signIn('saver', modules, { now: () => parseISO('2027-03-10T10:00:00') });
  const money = moneyOf(backend, person.id);
  const isSaved = ({ category }: { category: { id: string } }) => category.id === categories.savings.id;
  // Makes sure that there are savings to leave out; without any, the next check would pass for
  // nothing.
  expect(money.transactions.some(isSaved)).toBe(true);
  expect(recentSpends(money, 365).some(isSaved)).toBe(false);
});

it.each([
  // The rent is due on payday.
  ['builder', '2027-09-01', []],
  ['saver', '2027-03-13', ['2027-03-14']],
])('shows a %s on %s the bills that their budget reckons with', (who, day, expected) => {
  const { backend, person } = signIn(who, modules, { now: () => parseISO(`${day}T10:00:00`) });
  const tile = findingsOf(HERE, moneyOf(backend, person.id)).find(({ id }) => id === 'upcoming_bills');
  // Without bills there is no tile at all, which counts as an empty list here.
  expect((tile?.upcoming_bills ?? []).map((bill: any) => bill.next_payment_expected)).toEqual(expected);
});
