/*
 * Measures the arc that ProgressCircle draws against a whole ring, with shares below, within and
 * above the total.
 */
import { render, screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { sharedReducer } from '@/state/shared/reducer';
import { ProgressCircle } from './ProgressCircle';
import { pathLength } from './pathLength';

it.each([
  [0, 5, 0],
  [2, 5, 0.4],
  [5, 5, 1],
  [8, 5, 1],
  [-1, 5, 0],
  [3, 0, 0],
])('draws %s of %s as %s of a ring, and says both numbers', (current, total, share) => {
  render(
    <Provider store={createStore(combineReducers({ shared: sharedReducer }))}>
      <ProgressCircle size={105} current={current} total={total} />
    </Provider>,
  );
  // The track is the first path, the progress the second.
  const [, arc] = screen.UNSAFE_getAllByType(Path);
  // Size 105 and the default stroke of 5 give a radius of 52.5 - 2.5 = 50, so a ring is 100π long.
  expect(pathLength(arc?.props.d) / (Math.PI * 100)).toBeCloseTo(share, 2);
  expect(screen.getByText(`${current} / ${total}`)).toBeOnTheScreen();
});
