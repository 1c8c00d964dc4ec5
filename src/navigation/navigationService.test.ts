/*
 * Checks the single retry of a command that comes too early, and which fact about a user decides
 * the first route.
 */
import { buildConfig } from '@/config/buildConfig';
import { device } from '@/platform/testing/device';
import { getInitialRoute, navigationIsReadyRef, navigationRef } from './navigationRefs';
import { navigatorNavigate } from './navigationService';

const reports = () => device.order.filter(call => call.startsWith('crashReporter')).length;

it.each([
  ['after 200 ms', 200, 1, 1],
  ['never', 60_000, 0, 2],
])('asks once more after a second when the app is ready %s', (_, readyAfter, navigations, reported) => {
  jest.useFakeTimers();
  device.reset();
  jest.replaceProperty(buildConfig, 'ENV', 'staging');
  const dispatch = jest.fn();
  // `navigationService` listens for state changes as soon as it is imported, and the ref hands
  // such listeners on to its container: hence `addListener`.
  navigationRef.current = { dispatch, addListener: jest.fn() } as never;
  navigationIsReadyRef.current = false;
  setTimeout(() => {
    navigationIsReadyRef.current = true;
  }, readyAfter);

  navigatorNavigate('ChatScreen');
  // In the first row the app has been ready for 799 ms by now, yet nothing is sent: only the timer
  // leads to the second try.
  jest.advanceTimersByTime(999);
  expect(dispatch).not.toHaveBeenCalled();
  jest.advanceTimersByTime(5000);
  expect(dispatch).toHaveBeenCalledTimes(navigations);
  expect(reports()).toBe(reported);
});

// The facts stand in the order signed in, onboarding, deletion expired, deletion pending. Several
// may hold, and the earlier check wins.
it.each<[string, Parameters<typeof getInitialRoute>, string]>([
  ['a visitor', [false, true, false, true], 'IntroductionScreen'],
  ['somebody in the middle of the onboarding', [true, true, false, true], 'BankConnect'],
  ['somebody whose account is about to go', [true, false, false, true], 'PendingDeletionScreen'],
  ['somebody whose account is gone', [true, false, true, false], 'IntroductionScreen'],
  ['everybody else', [true, false, false, false], 'ScreenTabNavigator'],
])('starts for %s where they belong', (_, facts, route) => {
  expect(getInitialRoute(...facts).routeName).toBe(route);
});
