jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// Said of libraries and of the app's own ways with route parameters, and true, but of no use in a test's output.
const known = [/^InteractionManager has been deprecated/, /^Non-serializable values were found/];
const warn = console.warn;
console.warn = (...args) => known.some(text => text.test(args[0])) || warn(...args);
