jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// Said of libraries and of the app's own ways with route parameters, and true, but of no use in a test's output.
const known = [
  /^InteractionManager has been deprecated/,
  /^Non-serializable values were found/,
  // Views have no tags here.
  /animatedRef is not initialized in useScrollOffset/,
];
const warn = console.warn;
console.warn = (...args) => known.some(text => text.test(args[0])) || warn(...args);

// What a worker or a transform swallows is a fault all the same.
jest.mock('./src/state/faults', () => require('./src/state/testing/faults'));
afterEach(() => {
  const [first] = require('./src/state/testing/faults').takeFaults();
  if (first !== undefined) throw first;
});
