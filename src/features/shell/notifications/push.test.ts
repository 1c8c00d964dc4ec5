/*
 * Runs the whole app against a simulated device and checks what push notifications do to it: the
 * permission, the token, campaigns and data messages. Each test opens its own app, sets the
 * device's answers, lets an event happen and waits for the sagas to settle. The results are then
 * read from three places: the dispatched actions, the requests sent to the backend and the
 * navigation stack. Recorded actions pile up from the start of the app, so a test empties the list
 * when only later ones matter.
 */
import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { navigationRef } from '@/navigation/navigationRefs';
import type { PushMessage } from '@/platform/pushMessaging';
import { notificationPermission } from '@/state/shared/actions';

const uploads = (app: TestApp) =>
  app.sent.filter(({ url }) => url.endsWith('api/v1/fcm_tokens')).map(({ body }) => JSON.parse(body!));
const types = (app: TestApp) => app.actions.map(({ type }) => type);
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

/**
 * Emptying the list first leaves only what the push itself caused. The wait has to outlast the
 * delay before the notification center opens.
 */
async function openPush(app: TestApp, data?: PushMessage['data']) {
  app.actions.length = 0;
  act(() => app.device.openPush({ data }));
  await app.wait(1500);
}

it.each([
  ['ios', true],
  ['android', false],
] as const)('asks for the permission on %s and tells the backend of the answer: %s', async (os, answer) => {
  const app = await openApp({ signedInAs: 'saver', os });
  app.device.pushPermission = false;
  // This refresh already stores and uploads the token, so the request below has one to send again
  // with the new answer.
  app.device.refreshPushToken('new-token');
  await app.wait(100);
  app.device.pushPermissionAnswer = answer;
  app.actions.length = 0;
  app.dispatch(notificationPermission.request());
  await app.wait(100);
  expect(app.state().shared.isNotificationsEnabled).toBe(answer);
  // Earlier uploads are still in the list, so only the last one tells of the answer.
  expect(uploads(app).at(-1)).toEqual({ fcm_token: 'new-token', push_enabled: answer });
  // One event and not two: the granted answer is in the store before the upload checks the
  // permission again, so that check sees no change.
  expect(types(app).filter(type => type === 'TRACK_EVENT_IN_CUSTOMER_IO')).toHaveLength(answer ? 1 : 0);
});

it('opens the settings where the system does not ask', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const app = await openApp({ signedInAs: 'saver' });
  app.device.pushPermission = false;
  // A rejected request, unlike a refusal, takes the path that opens the settings and sends no
  // token.
  app.device.fail('pushMessaging.requestPermission');
  app.dispatch(notificationPermission.request());
  await app.wait(100);
  expect(openSettings).toHaveBeenCalledTimes(1);
});

it('keeps the token of a visitor to the device', async () => {
  const app = await openApp();
  act(() => app.device.refreshPushToken('t2'));
  await app.wait(100);
  expect(app.state().shared.fcmToken).toBe('t2');
  expect(uploads(app)).toEqual([]);
});

const campaign = { 'CIO-Delivery-Token': 'c' };

it.each([
  [{ triggerChatFlowType: 'flow_root_id', triggerChatFlowParams: '{"flowRootId":"12"}' }, { flowRootId: 12 }],
  [
    { triggerChatFlowType: 'message_type', triggerChatFlowParams: '{"feature":"Help","messageType":"a"}' },
    { feature: 'Help', messageType: 'a' },
  ],
  [{ triggerChatFlowType: 'user_message', triggerChatFlowParams: '{"text":"Hi"}' }, { text: 'Hi' }],
  [{ triggerChatFlowType: 'flow_root_id' }, undefined],
])('begins the chat of an opened campaign %p', async (data, payload) => {
  const app = await openApp({ signedInAs: 'saver' });
  const link = {
    link: 'SecurityScreen',
    CIO: { push: { link: 'SecurityScreen' } },
    routeParams: '{"id":"m"}',
  };
  await openPush(app, { ...campaign, ...data, ...link });
  // In the last row no chat action is found, so the payload is undefined as expected.
  const started = app.actions.find(({ type }) => /^(TRIGGER_CHAT_FLOW|SEND_MESSAGE_AND)/.test(type));
  expect(started?.payload).toEqual(payload);
  expect(app.route()).toMatchObject({ name: 'SecurityScreen', params: { id: 'm' } });
  expect(app.events()).toContain('opened_app_from_notification');
});

it.each([
  { ...campaign, triggerChatFlowType: 'user_message', triggerChatFlowParams: '{"text":"Hi"}' },
  { ...campaign, link: 'ChatScreen', CIO: { push: { link: 'ChatScreen' } } as never },
  { key: 'refresh_chat', payload: '{"app_route":"ChatScreen"}' },
])('leads nobody into the app who has not signed in: %p', async data => {
  const app = await openApp();
  await openPush(app, data);
  // The same message is tried both ways: first as a tap that brings the app back, then as the one
  // that launches it.
  app.close();
  app.device.launchMessage = { data };
  await app.start();
  expect(stack()).toEqual(['IntroductionScreen']);
  expect(types(app)).not.toContain('SEND_MESSAGE_AND_SWITCH_TAB');
});

it('refreshes what a data message names, and goes where it leads', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const start = stack();
  const notification = JSON.stringify({
    'primary-cta-type-key': 'app_route',
    'primary-cta-type-data': { value: 'SecurityScreen' },
  });
  act(() => app.device.receivePush({ data: { key: 'service_notification_payload', payload: notification } }));
  await app.wait(1000);
  // In the foreground a service notification must not move the user; the tap further down does.
  expect(stack()).toEqual(start);

  app.actions.length = 0;
  act(() =>
    app.device.receivePush({ data: { key: 'budget_updated', payload: '{"app_route":"AccountScreen"}' } }),
  );
  await app.wait(500);
  // The order is that of the request table: income first, then budgets.
  expect(types(app).slice(0, 2)).toEqual(['GET_INCOME_REQUEST', 'GET_BUDGETS_REQUEST']);
  expect(stack()).toEqual([...start, 'AccountScreen']);

  await openPush(app, { key: 'service_notification_payload', payload: notification });
  expect(stack().slice(-2)).toEqual(['NotificationsCenterScreen', 'SecurityScreen']);
});
