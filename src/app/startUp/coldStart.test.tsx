/*
 * Starts the whole app on a simulated device and backend, and checks what has taken the place of
 * the splash. A situation is prepared before the start: either `given` writes to the backend and
 * the device, or a first app is opened, closed and started again on what it left behind. Many
 * checks look at the root stack besides the focused route, since a screen laid over the tabs must
 * have them beneath it. The last test needs no app and follows isPromptDue through 25 days.
 */
import { lendTo } from '@backend/advances/states';
import { addDays, subDays } from 'date-fns';
import { sendMessage } from '@/features/assistant/chat/state/actions';
import { joinFeatures } from '@/navigation/joinedFeatures';
import { navigationRef } from '@/navigation/navigationRefs';
import type { RouteName } from '@/navigation/routes';
import { isTabPage } from '@/navigation/tabPages';
import { device } from '@/platform/testing/device';
import { takeFaults } from '@/state/testing/faults';
import { allFeatures } from '../composition';
import { openApp, type TestApp } from '../testing/openApp';
import { isPromptDue } from './initialModalRoute';

/**
 * Deletion dates count back from here, so this has to be the day that the app's clock shows: the
 * cold start compares them with new Date().
 */
const today = new Date('2027-03-10T10:00:00Z');

/** Adds to what the device has kept of a slice. */
const keep = (key: string, fields: Record<string, unknown>) => {
  // Each field is turned into JSON by itself, and then the whole entry again: isOnboarding: true
  // is stored as {"isOnboarding":"true"}. Fields that were there before stay, unless they are
  // named again.
  const entry = JSON.parse(device.storage.get(key) ?? '{}');
  for (const [name, value] of Object.entries(fields)) entry[name] = JSON.stringify(value);
  device.storage.set(key, JSON.stringify(entry));
};
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
/**
 * Gives a function, so that the date is written when a test asks for it and not while the table of
 * cases is built.
 */
const deletionAsked = (daysAgo: number) => () =>
  keep('shared', { pendingDeletionDate: subDays(today, daysAgo).toISOString() });

// The last two rows stand on either side of the limit: after 30 whole days the deletion is still
// pending, after 31 the account counts as gone and the user as a visitor.
it.each([
  ['is past everything', 'saver', () => {}, 'ChatScreen'],
  ['has no bank yet', 'newcomer', () => keep('registration', { isOnboarding: true }), 'BankConnect'],
  ['closed the account 30 days ago', 'saver', deletionAsked(30), 'PendingDeletionScreen'],
  ['closed the account 31 days ago', 'saver', deletionAsked(31), 'IntroductionScreen'],
])('opens for a signed-in user who %s', async (_, signedInAs, given, route) => {
  const app = await openApp({ signedInAs, given });
  expect(app.route()?.name).toBe(route);
  expect(app.events()).toContain('splash_animation_complete');
});

it('keeps nothing of an account on the phone that was deleted a month ago', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(2000);
  app.close();
  // Written between closing and starting, when no running app can store its own state over it.
  deletionAsked(31)();
  await app.start();
  expect(app.route()?.name).toBe('IntroductionScreen');
  expect(app.state().shared.authenticated).toBe(false);
  // Both storages are searched as one text, so a leftover is found under whatever key it lies.
  expect([...device.storage.values(), ...device.secureStorage.values()].join()).not.toContain('Maya');
});

type Given = {
  /** Fields of the backend's configuration. */
  configuration?: object;
  hasFailedRepayment?: boolean;
  pushPermission?: boolean;
  /** The screen that a push names which opened the app. */
  pushedRoute?: string;
  /** The screen that the link named which led to the installation. */
  linkedRoute?: string;
};

const promotion = (route: string) => ({ user_prompts: { initial_app_open: { route } } });
const named = { initial_modal_to_render: 'AccountsScreen' };

// The rows follow the order of the steps in getInitialModalRoute. Several set up two candidates at
// once, so that the winner shows which step comes first. The name 'constructor' is one that plain
// objects inherit, so a careless lookup among the routes would find it.
it.each<[string, Given, RouteName]>([
  ['nothing', {}, 'ChatScreen'],
  [
    'a promotion first of all',
    { configuration: promotion('AccountsScreen'), pushPermission: false },
    'AccountsScreen',
  ],
  ['no screen that the app does not have', { configuration: promotion('constructor') }, 'ChatScreen'],
  [
    'the question about pushes before what a push asks for',
    { pushPermission: false, pushedRoute: 'AccountsScreen' },
    'NotificationsModal',
  ],
  ['what a push asks for', { pushedRoute: 'AccountsScreen', hasFailedRepayment: true }, 'AccountsScreen'],
  ['what a link asked for', { linkedRoute: 'AccountsScreen', hasFailedRepayment: true }, 'AccountsScreen'],
  [
    'a failed repayment before what the backend names',
    { hasFailedRepayment: true, configuration: named },
    'AdvanceRepaymentModal',
  ],
  ['what the backend names', { configuration: named }, 'AccountsScreen'],
  ['a page of the tabs within them', { pushedRoute: 'SaveScreen' }, 'SaveScreen'],
  ['a page of the Borrow tab', { linkedRoute: 'PlusCreditScoreScreen' }, 'PlusCreditScoreScreen'],
  [
    'the advice to update for what has no screen',
    { configuration: { initial_modal_to_render: 'DashboardScreen' } },
    'Unknown',
  ],
  [
    'neither of these outside the US',
    { hasFailedRepayment: true, configuration: { ...named, app_feature_flags: { us_user: false } } },
    'ChatScreen',
  ],
])('lays over the tabs %s', async (_, given, route) => {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => {
      backend.keep('configuration', () => given.configuration ?? {});
      // The backend and the device tell the same story, so that a fresh answer doesn't contradict
      // the status that was kept.
      if (given.hasFailedRepayment) {
        lendTo(backend, 'saver', 'overdue');
        keep('SalaryAdvance', { repaymentStatus: { status: 'last_repayment_failed' } });
      }
      // Without a linked route, JSON leaves app_route out, and the device remembers no link.
      keep('user', { localAttributionData: { app_route: given.linkedRoute } });
      // Granted unless a row says otherwise: the question about pushes would come before the steps
      // that follow it.
      device.pushPermission = given.pushPermission ?? true;
      if (given.pushedRoute) device.launchMessage = { data: { route: given.pushedRoute } };
    },
  });
  expect(app.route()?.name).toBe(route);
  // A page of the tabs must add no route of its own, so the tabs stand alone; another screen has
  // to lie directly above them.
  expect(stack().slice(0, 2)).toEqual(
    isTabPage(route) ? ['ScreenTabNavigator'] : ['ScreenTabNavigator', route],
  );
});

/**
 * Five seconds pass well within the eight that the test waits, so the late answer can still do its
 * harm before the stack is checked.
 */
const slowSession = (app: TestApp) => app.backend.force('mobile_sessions', 'slow', { delayMs: 5000 });
const campaign = {
  'CIO-Delivery-Token': 'c',
  triggerChatFlowType: 'user_message',
  triggerChatFlowParams: '{"text":"Hi"}',
};

it.each<[what: string, before: (app: TestApp) => void, openRoutes: string[]]>([
  [
    'the message of a campaign',
    ({ device }) => {
      device.launchMessage = { data: campaign };
    },
    ['ScreenTabNavigator'],
  ],
  [
    'such a message, with a page to open',
    ({ device }) => {
      device.launchMessage = { data: { ...campaign, CIO: { push: { link: 'AccountsScreen' } } as never } };
    },
    ['ScreenTabNavigator', 'AccountsScreen'],
  ],
  [
    'a link, faster than the backend',
    app => {
      slowSession(app);
      app.device.followDeepLink({ deep_link_value: 'message', message: 'Hi' });
    },
    ['ScreenTabNavigator'],
  ],
])('opens the tabs once when the chat was reached first by %s', async (_, before, openRoutes) => {
  // The first run leaves a signed-in user on the device; the second is the cold start that counts.
  const app = await openApp({ signedInAs: 'saver' });
  app.close();
  before(app);
  await app.start();
  await app.wait(8000);
  expect(stack()).toEqual(openRoutes);
  // Opening the tabs once is not enough, as the message must not be sent twice either.
  expect(app.actions.filter(({ type }) => type === 'SEND_MESSAGE_AND_SWITCH_TAB')).toHaveLength(1);
});

it('lets the first screen come before the logs, but does not hold them for long', async () => {
  const app = await openApp();
  const requests = app.requests();
  expect(app.route()?.name).toBe('IntroductionScreen');
  // Also shows that the logs were sent at all: a missing request gives -1, which is greater than
  // no index.
  expect(requests.indexOf('post api/v1/interactions')).toBeGreaterThan(
    requests.findIndex(request => request.includes('environment_configuration')),
  );

  // With a silent backend and no configuration from an earlier start, the splash stays after 3.1
  // seconds, but the start of the code push sync is logged by then.
  const waiting = await openApp({
    given: backend => backend.force('api/v1/environment_configuration', 'silent'),
    settleFor: 3100,
  });
  expect(waiting.route()?.name).toBe('SplashScreen');
  expect(waiting.events()).toContain('code_push_sync_started');
});

it('opens the conversation whole: a card that came later would push the messages away', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(sendMessage.request({ text: 'My balance' }));
  await app.wait(10_000);
  const { messages } = app.state().chat;
  const names = messages.flatMap(({ jsonPayload }) => jsonPayload.class ?? []);
  // Without a card in the conversation, the rest would pass and prove nothing.
  expect(names).not.toEqual([]);
  app.close();

  const shownAtLoading: string[] = [];
  // Notes which screen is open at the moment a card is loaded.
  const load = async () => {
    shownAtLoading.push(app.route()?.name ?? 'nothing');
    return { default: () => null };
  };
  joinFeatures([...allFeatures, { messages: Object.fromEntries(names.map(name => [name, load])) }]);
  await app.start();
  // Puts the real cards back, so that later tests don't get the empty ones.
  joinFeatures(allFeatures);
  expect(app.route()?.name).toBe('ChatScreen');
  // An empty list would satisfy the next check too, so some card has to have been loaded.
  expect(shownAtLoading).not.toEqual([]);
  expect(shownAtLoading).not.toContain('ChatScreen');
});

it('leaves the splash, whatever an earlier version of the app has stored as a message', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(3000);
  app.close();
  const fields = device.storage.get('chat');
  // The conversation can't be drawn, which is told at length.
  const told = (['warn', 'error'] as const).map(level =>
    jest.spyOn(console, level).mockImplementation(() => {}),
  );
  // The added message has an id and a date but no jsonPayload, which the app's own messages carry.
  device.storage.set('chat', `${fields}\n[{"uuid":"old","createdAt":"2027-03-01T10:00:00Z"}]`);
  await app.start();
  expect(stack()).toEqual(['ScreenTabNavigator']);
  takeFaults();
  for (const each of told) each.mockRestore();
});

it('leaves the demand for a code on top of what the app opens with', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => {
      backend.force('api/v1/users/me', 'challenge', { times: 1 });
      // Holds the start back for three seconds, long enough for the demand for a code to open over
      // the splash first.
      backend.force('api/v1/environment', 'slow', { delayMs: 3000 });
      device.launchMessage = { data: { route: 'AccountsScreen' } };
    },
  });
  await app.wait(3000);
  // leaveSplash keeps what lies above the splash and inserts the pushed screen at index 1: the
  // tabs and the code screen become tabs, AccountsScreen, code screen.
  expect(stack()).toEqual(['ScreenTabNavigator', 'AccountsScreen', 'TwoFAEnterCodeScreen']);
});

it('asks for pushes less and less often', () => {
  // Holds the days with a prompt, and its length serves as the count of reminders.
  const prompts: number[] = [];
  let last: string | null = null;
  for (let day = 0; day < 25; day++) {
    const now = addDays(new Date(2027, 2, 1, 9), day);
    if (!isPromptDue(last, prompts.length, now)) continue;
    prompts.push(day);
    // Gives text such as 03/01/2027, the order in which isPromptDue takes it apart.
    last = now.toLocaleDateString('en-US', { month: '2-digit', day: '2-digit', year: 'numeric' });
  }
  // Day 1 is simply another day. The third prompt needs three days from midnight of day 1, so 9
  // o'clock on day 4 is late enough. From then on it takes a week: 11, 18, and 25 lies outside the
  // loop.
  expect(prompts).toEqual([0, 1, 4, 11, 18]);
});
