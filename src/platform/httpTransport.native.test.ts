import { httpTransport } from './httpTransport.native';

it('tells cookies apart that the phone has joined', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    headers: new Headers({
      'Set-Cookie': '_fenu_session=a=b; expires=Thu, 01 Jan 2026 00:00:00 GMT; path=/, seen=1; HttpOnly',
    }),
    text: async () => '',
  } as Response);
  const { headers } = await httpTransport.send({ method: 'get', url: 'https://fenu.app', headers: {} });
  expect(headers['set-cookie']).toEqual([
    '_fenu_session=a=b; expires=Thu, 01 Jan 2026 00:00:00 GMT; path=/',
    'seen=1; HttpOnly',
  ]);
});
