/*
 * Checks that `insisting` repeats an unanswered request once, but not when the visit ended while
 * the first was on its way.
 */
import { endVisit } from '@/state/visits';
import { insisting } from './settle';

it.each([
  ['asks once more where the answer got lost', () => {}, 2],
  ['asks for nothing in the name of whoever comes next', endVisit, 1],
])('%s', async (_, meanwhile, times) => {
  const ask = jest.fn(async () => {
    meanwhile();
    return { success: false, kind: 'no_answer' } as const;
  });
  await insisting(ask)(undefined);
  expect(ask).toHaveBeenCalledTimes(times);
});
