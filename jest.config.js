const preset = require('jest-expo/jest-preset');

const [, babelOptions] = preset.transform['\\.[jt]sx?$'];

module.exports = {
  preset: 'jest-expo',
  // One cache for all checkouts.
  id: 'fenu',
  testSequencer: '<rootDir>/scripts/jest/heavyFirst.js',
  // Each file leaves some of the app behind in its worker; seven large ones would fill a laptop's memory.
  workerIdleMemoryLimit: '1200MB',
  maxWorkers: '75%',
  resolver: 'react-native-worklets/jest/resolver.js',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  setupFiles: ['react-native-gesture-handler/jestSetup.js'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/setup.js'],
  transform: {
    ...preset.transform,
    '\\.[jt]sx?$': [
      '<rootDir>/scripts/jest/transformer.js',
      { ...babelOptions, plugins: [require.resolve('./scripts/jest/dynamicImport.js')] },
    ],
  },
  // The first test of a file opens the whole app, which takes its time on a busy machine.
  testTimeout: 60_000,
  // The device is one recorder in tests: every facility is a named export of the same module.
  moduleNameMapper: { '^@/platform/(?!testing/).+$': '<rootDir>/src/platform/testing/device.ts' },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@react-navigation|@gorhom|@shopify|react-redux|redux|reselect|typed-redux-saga|@redux-saga|redux-saga|date-fns|lottie-react-native))',
  ],
};
