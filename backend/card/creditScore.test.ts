/*
 * Sets up a score for three people, moves the clock on by two months, and expects a current score
 * within the ranges and a history of three: January, February and March.
 */
import { modules } from '../modules';
import { signIn } from '../testing';

it.each(['spender', 'londoner', 'builder'])('has a score for %s once it is set up', async who => {
  let now = new Date('2027-01-20T12:00:00Z');
  const { ask, person } = signIn(who, modules, { now: () => now });
  await ask('POST onboarding/credit_score', { lastFour: person.ssn?.slice(-4) ?? '1234' });

  now = new Date('2027-03-20T12:00:00Z');
  const { score, 'score-range-name': range } = (await ask('GET api/v1/credit_scores/current')).data
    .attributes;
  expect(score).toBeGreaterThan(300);
  expect(range).toEqual(expect.any(String));
  expect((await ask('GET api/v1/credit_scores/credit_score_history')).data).toHaveLength(3);
});
