/*
 * Checks toasts and snackbars in the running app: how long they stay, what a press does, and what
 * is logged when they go. The tests dispatch the same actions the app uses, then move time on with
 * app.wait and look at the screen, the state and the requests sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { allFeatures } from '@/app/composition';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { joinFeatures } from '@/navigation/joinedFeatures';
import { Snackbars } from '@/notices/Snackbars';
import { SnackbarType, snackbarDismiss, snackbarShow } from '@/notices/snackbarsSlice';
import { send, ToastVariant } from '@/notices/toasts';

const Page = () => (
  <Snackbars>
    <Text>Carry on</Text>
  </Snackbars>
);

const openPage = () => {
  // Puts a plain page with the snackbar host in place of SecurityScreen, so that nothing else on
  // the screen gets in the way. It has to be joined before the app opens.
  joinFeatures([...allFeatures, { screens: { SecurityScreen: async () => ({ default: Page }) } }]);
  return openApp({ signedInAs: 'saver', at: 'SecurityScreen' });
};

/**
 * Finds dismissals in what was really sent to the backend, not in the actions.
 */
const dismissals = (app: TestApp) =>
  app.sent
    .filter(({ url, body }) => url.endsWith('api/v1/interactions') && body?.includes('snackbar_dismissed'))
    .map(({ body }) => JSON.parse(body!).data.attributes.extra);

it.each([
  ['a toast', send({ text: 'Hi' }), 5000],
  ['a toast of the second look', send({ text: 'Hi', variant: ToastVariant.V2 }), 7000],
  ['a toast that is to stay', send({ text: 'Hi', autoDismissAfter: undefined }), Infinity],
  ['a snackbar', snackbarShow({ text: 'Hi' }), 5000],
  ['an error', snackbarShow({ text: 'Hi', type: SnackbarType.ERROR }), 10_000],
  ['an error that is to stay', snackbarShow({ text: 'Hi', type: 'error', autoDismissAfter: 0 }), Infinity],
])('shows %s for its time', async (_, action, time) => {
  const app = await openPage();
  app.dispatch(action);
  // Looks just before and just after the time is up: for 5000 that is at 4900 and 5100. One that
  // is to stay is looked at around a minute instead, at 59,900 and 60,100.
  await app.wait(Math.min(time, 60_000) - 100);
  expect(screen.getByText('Hi')).toBeOnTheScreen();
  await app.wait(200);
  expect(screen.queryByText('Hi') === null).toBe(time !== Infinity);
});

it('lets a toast take the place of the one with its id, and go at a press', async () => {
  const app = await openPage();
  app.dispatch(send({ id: 'sync', text: 'Syncing' }));
  app.dispatch(send({ id: 'other', text: 'Something else' }));
  app.dispatch(send({ id: 'sync', text: 'Synced' }));
  // The new toast goes to the end instead of taking the old one's position.
  expect(app.state().toasts.map(({ text }) => text)).toEqual(['Something else', 'Synced']);

  await app.press('Synced');
  expect(app.state().toasts.map(({ text }) => text)).toEqual(['Something else']);
  app.dispatch({ type: 'LOG_OUT_REQUEST' });
  expect(app.state().toasts).toEqual([]);
});

it('tries again from a snackbar, by its button only', async () => {
  const app = await openPage();
  const retry = { type: 'GET_USER_DATA_REQUEST' };
  app.dispatch(snackbarShow({ text: 'No luck', type: 'error', hasButton: true, onButtonPress: retry }));
  // Forgets the actions so far, so that the checks below see only what the presses cause.
  app.actions.length = 0;

  fireEvent.press(screen.getByText('No luck'));
  expect(app.actions).toEqual([]);
  await app.press('Try again');
  expect(app.actions[0]).toEqual(retry);
  expect(screen.queryByText('No luck')).toBeNull();
  // Longer than the 10 seconds an error stays, so a second dismissal by the timer would show up in
  // the list.
  await app.wait(15_000);
  expect(dismissals(app)).toEqual([
    expect.objectContaining({ snackbarText: 'No luck', userDismissed: true, isLongerDuration: true }),
  ]);
});

it('feels and logs every snackbar, and logs dismissals of one that has gone', async () => {
  const app = await openPage();
  act(() => void app.dispatch(snackbarShow({ text: 'Saved', type: 'success' })));
  expect(app.device.calls.haptics.generate).toContainEqual(['notificationSuccess']);
  // No snackbar has this id: the one on screen must stay, and the dismissal is logged all the
  // same.
  app.dispatch(snackbarDismiss({ id: 'gone' }));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  await app.wait(100);
  expect(app.events()).toEqual(expect.arrayContaining(['snackbar_show', 'snackbar_dismissed']));
});
