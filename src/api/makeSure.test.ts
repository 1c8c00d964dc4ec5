/*
 * Plays scripted answers through makeSure and checks both its verdict and how long that took. One
 * script answers the request, another speaks for the books, and a mocked clock lets minutes pass
 * at once.
 */
import { bindStore } from '@/state/store';
import type { ApiResponse } from './endpoint';
import type { FailureKind } from './exchange';
import { makeSure } from './makeSure';

type Outcome = 'made' | FailureKind;
const MINUTE = 60_000;

// The columns are the scripts, the outcome and the minutes until it. An answer that is out of
// order lets the books' "no" count at once, a lost one only after 2 minutes.
it.each<
  [string, { asked: Outcome[]; looks?: (boolean | undefined)[]; isOffline?: boolean }, Outcome, number]
>([
  ['a good answer', { asked: ['made'] }, 'made', 0],
  ['a plain no', { asked: ['refused'] }, 'refused', 0],
  ['a lost answer', { asked: ['no_answer', 'no_answer'], looks: [true] }, 'made', 0],
  ['what never arrived', { asked: ['no_answer', 'no_answer'], looks: [false] }, 'refused', 2],
  ['what never left the phone', { asked: ['no_answer'], isOffline: true }, 'refused', 0],
  ['a backend out of order', { asked: ['out_of_order', 'out_of_order'], looks: [false] }, 'refused', 0],
  ['one that was out of order once', { asked: ['out_of_order', 'made'] }, 'made', 0],
  ['books that never answer', { asked: ['no_answer', 'no_answer'], looks: [undefined] }, 'no_answer', 10],
])(
  'knows what has become of an order after %s',
  async (_, { asked, looks = [], isOffline }, end, minutes) => {
    jest.useFakeTimers();
    bindStore({
      getState: () => ({ shared: { networkConnected: !isOffline } }) as never,
      dispatch: () => {},
    });
    const answerWith = (kind = asked.shift()!): ApiResponse =>
      kind === 'made' ? { success: true, data: undefined } : { success: false, kind };
    // The last entry is kept and repeated, since the books may be asked many times.
    const look = async () => (looks.length > 1 ? looks.shift() : looks[0]) as true | false | undefined;
    const begun = Date.now();
    // Rounded to tenths of a minute: 120,000 ms give 20, then 2.
    const outcome = makeSure(async () => answerWith(), look, true).then(({ success, kind }) => [
      success ? 'made' : kind,
      Math.round((Date.now() - begun) / (MINUTE / 10)) / 10,
    ]);
    // Longer than the longest row, which takes 10 minutes.
    await jest.advanceTimersByTimeAsync(11 * MINUTE);
    expect(await outcome).toEqual([end, minutes]);
    // Nothing left over means that the second request was really made where a row expects one.
    expect(asked).toEqual([]);
  },
);
