/*
 * Puts a card holder into the states of the grocery challenge and checks the badge that the awards
 * route gives. The holder helper shares one clock between the backend and the purchases, so a test
 * moves time simply by buying.
 */
import { addDays } from 'date-fns';
import { modules } from '../modules';
import { signIn } from '../testing';
import { enter } from './book';

const start = new Date('2030-03-12T09:00:00');

function holder() {
  const clock = { now: start };
  const { backend, person, ask } = signIn('builder', modules, { now: () => clock.now, print: () => {} });
  return {
    // Nobody shops with a frozen card but the test.
    put: (challenge: string) => ask('POST _backend/builder', { who: 'builder', state: 'frozen', challenge }),
    // The day counts from the start, not from the last purchase, and the clock stays there
    // afterwards.
    buy: (merchant: 'basketful' | 'dripDrop', owed: number, day = 0) => {
      clock.now = addDays(start, day);
      enter(backend, person.id, { kind: 'purchase', name: 'Shop', merchant, owed });
    },
    async badge() {
      const { data } = await ask('GET api/v1/awards');
      return Object.values<any>(data.attributes).flatMap(group =>
        group.badges.filter((each: any) => each.badge_id === 'groceries_spend'),
      )[0];
    },
  };
}

it.each([
  ['ongoing', false, 1],
  ['won', true, 3],
  ['lost', false, 0],
])('can be %s', async (state, achieved, transaction_count) => {
  const { put, badge } = holder();
  await put(state);
  expect(await badge()).toMatchObject({ achieved, params: { transaction_count } });
});

// Begins with one purchase and nine days left. Of the next three only the last counts, on the
// final day; the one on day 10 is too late.
it('counts groceries for ten dollars or more, until its end', async () => {
  const { put, buy, badge } = holder();
  await put('ongoing');
  buy('basketful', 999);
  buy('dripDrop', 1_000);
  buy('basketful', 1_000, 9);
  expect((await badge()).params.transaction_count).toBe(2);
  buy('basketful', 5_000, 10);
  expect(await badge()).toMatchObject({ achieved: false, params: { transaction_count: 2 } });
});
