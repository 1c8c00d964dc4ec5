/*
 * Checks that keyframes in the animation library's format become the frames that a browser's own
 * animation takes.
 */
import { toFrames } from './browserMotion';
import type { Motion } from './Clip';
import { easeIn } from './curves';

test('a browser gets the steps in their order, with their own curves, and without what they leave alone', () => {
  // As '100%' is written before 'from', the expected order can only come from the sort by offset,
  // where '12.5%' becomes 0.125.
  const keyframes: Motion['keyframes'] = {
    '100%': { opacity: 1, transform: [{ translateX: 4 }, { rotate: '30deg' }, { scale: 2 }] },
    from: { opacity: 0, transform: [{ translateX: '-100%' }], animationTimingFunction: easeIn },
    '12.5%': { opacity: 1, animationTimingFunction: undefined },
  };
  expect(toFrames(keyframes, 'ease-in-out')).toEqual([
    { offset: 0, opacity: 0, transform: 'translateX(-100%)', easing: expect.stringMatching(/^linear\(0/) },
    { offset: 0.125, opacity: 1, easing: 'ease-in-out' },
    { offset: 1, opacity: 1, transform: 'translateX(4px) rotate(30deg) scale(2)', easing: 'ease-in-out' },
  ]);
});
