/*
 * Starts the reporter with a mocked kit, catches the breadcrumb callback it hands over, and checks
 * what that leaves of a request's address.
 */
import { NativeModules } from 'react-native';
import { crashReporter } from './crashReporter.native';

type Crumb = { metadata: Record<string, unknown> };
let mockNote: (crumb: Crumb) => void;
jest.mock('@bugsnag/react-native', () => ({
  default: {
    start(config?: { onBreadcrumb: typeof mockNote }) {
      mockNote = config?.onBreadcrumb ?? (() => {});
    },
  },
}));

it('notes where requests went, and nothing that they carried', () => {
  Object.assign(NativeModules, { BugsnagReactNative: {} });
  crashReporter.start();
  const request = { metadata: { status: 200, url: 'https://fenu.test/api/v1/phones?number=%2B15550100#x' } };
  // The callback changes the breadcrumb in place and returns nothing, so the object passed in is
  // the one to look at.
  mockNote(request);
  expect(request.metadata).toEqual({ status: 200, url: 'https://fenu.test/api/v1/phones' });
});
