jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('react-native-reanimated/lib/module/css/component/AnimatedComponent', () =>
  require('./movingStyles'),
);

jest.mock('expo-video', () => require('./video'));

// Said of libraries and of the app's own ways with route parameters, and true, but of no use in a test's output.
const known = [
  /^\[react-native-gesture-handler\] Some of the callbacks in the gesture are worklets/,
  /^InteractionManager has been deprecated/,
  /^Non-serializable values were found/,
  // Views have no tags here.
  /animatedRef is not initialized in useScrollOffset/,
];
for (const level of ['warn', 'error']) {
  const log = console[level];
  console[level] = (...args) => known.some(text => text.test(args[0])) || log(...args);
}

// What a worker or a transform swallows is a fault all the same.
jest.mock('../../src/state/faults', () => require('../../src/state/testing/faults'));
afterEach(() => {
  const [first] = require('../../src/state/testing/faults').takeFaults();
  if (first !== undefined) throw first;
});
