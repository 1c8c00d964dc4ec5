/*
 * Puts requests to the backend as the app and its web pages would, and checks what people get to
 * see: on pages, in pushes and on a second phone. `signIn` gives a backend along with `ask`, which
 * speaks for the person signed in; calls through `backend.handle` spell out method, headers and
 * body themselves. What one request has changed is read back through another.
 */
import { modules } from './modules';
import { signIn } from './testing';

it('lets somebody settle a failed repayment on the web, and nobody else for them', async () => {
  const { backend, ask } = signIn('juggler', modules);
  const status = async () => (await ask('GET api/v2/fenu_plus/loans/repayment_status')).status;
  const { identify } = backend;

  // Now the caller may write, but isn't named as the person whose page it is. The old `identify`
  // comes back before the checks that follow, and the status still being failed shows that the
  // refused request settled nothing.
  backend.identify = () => ({ mayWrite: true });
  expect(await ask('POST profile/salary-advance')).toContain('only for you');
  backend.identify = identify;
  expect(await status()).toBe('last_repayment_failed');
  expect(await ask('GET profile/salary-advance')).toContain('Left to repay');

  await ask('POST profile/salary-advance');
  expect(await status()).toBe('no_active_loan');
});

it('shows no page that somebody has written into its address', async () => {
  const { ask } = signIn('saver', modules);
  expect(await ask(`GET help/${encodeURIComponent('<img src=x>')}`)).not.toContain('<img');
});

it('sends whoever has turned notifications off what the app has to know, and no word to read', async () => {
  const { backend, ask } = signIn('saver', modules);
  const turn = (to: string) =>
    backend.handle({ method: 'post', path: `profile/notifications/${to}`, query: {}, headers: {}, body: {} });
  const send = async () => {
    await ask('POST _backend/pushes', { who: 'saver', key: 'refresh_chat', title: 'Psst' });
    const { list } = backend.keep('pushes', () => ({ list: [] as { data: object }[] }));
    return list.at(-1)!.data;
  };
  await turn('off');
  expect(await ask('GET profile/notifications')).toContain('Turn them on');
  // The key still goes out, so the app can learn what has changed; only the title is gone.
  expect(await send()).toEqual({ key: 'refresh_chat' });
  await turn('on');
  expect(await send()).toEqual({ key: 'refresh_chat', title: 'Psst' });
});

it('says that notifications are on only where the phone lets them through', async () => {
  const { backend, ask } = signIn('saver', modules);
  const read = () => ask('GET profile/notifications');
  // Having a token isn't enough: the phone also reports whether it lets notifications through.
  await ask('POST api/v1/fcm_tokens', { fcm_token: 'phone', push_enabled: false });
  expect(await read()).toContain('Notifications are off');
  await ask('POST api/v1/fcm_tokens', { fcm_token: 'phone', push_enabled: true });
  expect(await read()).toContain('Notifications are on');

  // Logging out names the token, so this phone no longer counts, and with no other one registered
  // the page says off.
  const logOut = { method: 'delete', path: 'mobile_sessions', query: { fcm_token: 'phone' } };
  await backend.handle({ ...logOut, headers: {}, body: {} });
  expect(await read()).toContain('Notifications are off');
});

describe('with two phones', () => {
  async function withTwoPhones() {
    const { backend, ask } = signIn('saver', modules);
    const from = (deviceId: string, method: string, path: string, body: object) =>
      backend.handle({ method, path, query: {}, headers: { 'device-id': deviceId }, body });
    // Each token is named like its device, so `told` and `from` can use the same word.
    for (const id of ['old', 'new']) await from(id, 'post', 'api/v1/fcm_tokens', { fcm_token: id });
    return { from, ask, told: (token: string) => ask(`GET _backend/pushes?token=${token}`) };
  }

  it('tells both what has changed', async () => {
    const { ask, told } = await withTwoPhones();
    await ask('POST _backend/pushes', { who: 'saver', key: 'budget_updated' });
    for (const token of ['old', 'new']) expect(await told(token)).toEqual([{ key: 'budget_updated' }]);
  });

  it('tells one of a category that was changed on the other, which knows already', async () => {
    const { from, ask, told } = await withTwoPhones();
    const [{ id }] = (await ask('GET api/v1/transactions')).data;
    await from('new', 'patch', `api/v1/transactions/${id}`, {
      data: { attributes: { transaction_category_id: '10' } },
    });
    // The change came with the `device-id` of the new phone, which is how that one can be left
    // out.
    expect(await told('old')).toEqual([{ key: 'refresh_transactions' }, { key: 'budget_updated' }]);
    // As phones ask that no push service reaches.
    const fetched = async (device: string): Promise<unknown> =>
      (await from(device, 'get', 'api/v1/personas/fcm_messages', {})).body;
    expect(await fetched('old')).toMatchObject({ data: [{}, {}] });
    expect(await fetched('new')).toMatchObject({ data: [] });
    // A push that no phone has caused reaches the new one, too. Since `told` lists this one alone,
    // the phone was registered, and its empty list above comes from having made the change itself.
    await ask('POST _backend/pushes', { who: 'saver', key: 'refresh_chat' });
    expect(await told('new')).toEqual([{ key: 'refresh_chat' }]);
  });
});

it('leads whoever has no bank from their incomes to connecting one, and shows all others their pay', async () => {
  expect(await signIn('newcomer', modules).ask('GET incomes')).toContain('BankConnect');
  expect(await signIn('saver', modules).ask('GET incomes')).toContain('Willow Street Clinic');
});
