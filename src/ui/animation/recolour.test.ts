/*
 * Recolours layers of the real spinner and compares each as JSON.
 */
import spinner from '../../../assets/animations/spinner.json';
import type { LottieAnimation } from './player';
import { recolour } from './recolour';

it('paints the named layers of the spinner, and leaves the others and bad colours alone', () => {
  const layer = (animation: LottieAnimation, name: string) =>
    JSON.stringify(animation.layers.find(({ nm }: any) => nm === name));
  const painted = recolour(spinner, [
    { keypath: 'green ring 1', color: '#0F0' },
    { keypath: 'flamingo ring 1', color: 'rgba(0, 0, 255, 0.5)' },
    { keypath: 'flamingo ring 2', color: 'nonsense' },
    { keypath: 'no such layer', color: '#000000' },
  ]);

  // '#0F0' is doubled to 00FF00 and each pair divided by 255, giving 0, 1, 0. The fourth channel
  // is a fixed 1, so the 0.5 of the rgba colour is dropped below.
  expect(layer(painted, 'green ring 1')).toContain('"c":{"a":0,"k":[0,1,0,1]}');
  expect(layer(painted, 'flamingo ring 1')).toContain('"c":{"a":0,"k":[0,0,1,1]}');
  for (const name of ['flamingo ring 2', 'flamingo ring 3']) {
    // Without this, a misspelt name would compare undefined with undefined and pass.
    expect(layer(spinner, name)).toBeDefined();
    expect(layer(painted, name)).toBe(layer(spinner, name));
  }
});
