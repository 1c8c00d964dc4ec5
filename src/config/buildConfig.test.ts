/**
 * Checks that setting the backend's address alone moves the addresses built from it along.
 */
const { env } = process;
afterEach(() => {
  delete env.EXPO_PUBLIC_BASE_API_URL;
});

it('looks for everything at its backend that no setting places elsewhere', () => {
  const backend = 'https://api.fenu.test';
  env.EXPO_PUBLIC_BASE_API_URL = backend;
  // Loaded only now, because the settings are read once, when the module loads.
  const { buildConfig } = require('./buildConfig') as typeof import('./buildConfig');
  // The colon leaves out the bare localhost of the link domain, which does not follow the backend.
  const addresses = Object.values(buildConfig).filter(value => /localhost:|api\.fenu/.test(String(value)));
  expect(addresses.filter(address => !String(address).startsWith(backend))).toEqual([]);
  expect(buildConfig).toMatchObject({ CONTENT_URL: backend, METRICS_URL: `${backend}/metric/v1` });
});
