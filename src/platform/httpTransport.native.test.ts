/*
 * Checks the phone's transport on both of its paths: `fetch` for plain requests and
 * `XMLHttpRequest` for forms. Each is replaced by a fake, so no request leaves the test.
 */
import { httpTransport } from './httpTransport.native';

it('tells cookies apart that the phone has joined', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    headers: new Headers({
      'Set-Cookie': '_fenu_session=a=b; expires=Thu, 01 Jan 2026 00:00:00 GMT; path=/, seen=1; HttpOnly',
    }),
    text: async () => '',
  } as Response);
  // The joined header holds two commas: the one within "Thu, 01 Jan" must not split it, the one
  // before "seen=" must.
  const { headers } = await httpTransport.send({ method: 'get', url: 'https://fenu.app', headers: {} });
  expect(headers['set-cookie']).toEqual([
    '_fenu_session=a=b; expires=Thu, 01 Jan 2026 00:00:00 GMT; path=/',
    'seen=1; HttpOnly',
  ]);
});

it('sends a form with its files, and reads the answer like any other', async () => {
  // What the fake is given lands here in order, so one comparison checks both the calls and their
  // sequence.
  const sent: unknown[] = [];
  class FakeRequest {
    status = 200;
    responseText = '{"state":"processing"}';
    /**
     * Starts as true, so that the false at the end of `sent` proves that the transport has set it.
     */
    withCredentials = true;
    onload = () => {};
    open = (...args: unknown[]) => void sent.push(args);
    setRequestHeader = (...args: unknown[]) => void sent.push(args);
    getAllResponseHeaders = () => 'Content-Type: application/json\r\nset-cookie: _fenu_session=a; path=/\r\n';
    send(form: unknown) {
      sent.push(form, this.withCredentials);
      // Answers within `send`, so the transport has to set its handler before.
      this.onload();
    }
  }
  Object.assign(globalThis, { XMLHttpRequest: FakeRequest });
  const form = new FormData();
  form.append(
    'value',
    await httpTransport.toPart({ address: 'file:///id.jpg', name: 'a.jpg', type: 'image/jpeg' }),
  );
  const url = 'https://fenu.app/items';
  const answer = await httpTransport.send({ method: 'post', url, headers: { Cookie: 'c' }, form });
  expect(sent).toEqual([['POST', url], ['Cookie', 'c'], form, false]);
  // The fake has no `responseURL`, so the address of the request takes its place.
  expect(answer).toEqual({
    status: 200,
    url,
    body: '{"state":"processing"}',
    headers: { 'content-type': 'application/json', 'set-cookie': ['_fenu_session=a; path=/'] },
  });
});
