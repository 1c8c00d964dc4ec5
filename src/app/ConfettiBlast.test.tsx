/*
 * Makes the confetti's module fail to load, and checks that a blast then ends by itself: the flag
 * falls back and no error boundary is reported.
 */
import { setShouldFireConfetti } from '@/state/shared/actions';
import { selectShouldFireConfetti } from '@/state/shared/selectors';
import { openApp } from './testing/openApp';

jest.mock('@/ui/animation/BaseConfetti', () => {
  throw new Error('It can not be fetched');
});

it('goes on without confetti when a browser can not fetch it', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(setShouldFireConfetti(true));
  await app.wait(100);
  expect(selectShouldFireConfetti(app.state())).toBe(false);
  expect(app.events()).not.toContain('error_boundary');
});
