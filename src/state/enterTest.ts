import { put, take } from 'typed-redux-saga';
import type { MultivariateTests } from '@/config/experiments';
import { enterMultivariateTest } from './shared/actions';
import { briefly } from './workers';

/** What comes next depends on the side that the user gets; without one they see what everybody sees. */
export const enterTest = briefly(function* (test: MultivariateTests) {
  yield* put(enterMultivariateTest.request(test));
  yield* take([enterMultivariateTest.success.type, enterMultivariateTest.failure.type]);
});
