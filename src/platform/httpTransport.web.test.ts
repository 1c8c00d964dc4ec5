/*
 * Checks that the browser's transport renames the cookie headers in both directions and leaves the
 * others in place.
 */
import { httpTransport } from './httpTransport.web';

it('carries cookies under names that a browser lets through', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    status: 201,
    url: 'http://localhost/mobile_sessions',
    headers: new Headers({ 'X-Fenu-Set-Cookie': '["_fenu_session=2; path=/","seen=1"]', 'X-Other': 'a' }),
    text: async () => '{}',
  } as Response);

  const response = await httpTransport.send({
    method: 'post',
    url: 'http://localhost/mobile_sessions',
    headers: { Cookie: '_fenu_session=1', 'Device-Id': 'd1' },
    body: '{}',
  });

  expect(fetch.mock.calls[0]![1]).toMatchObject({
    headers: { 'X-Fenu-Cookie': '_fenu_session=1', 'Device-Id': 'd1' },
    credentials: 'omit',
  });
  // The JSON list comes back as an array under the usual name, while "X-Other" only loses its
  // capitals, as `Headers` gives names in lower case.
  expect(response.headers).toEqual({ 'set-cookie': ['_fenu_session=2; path=/', 'seen=1'], 'x-other': 'a' });
});
