import { people } from '@backend/people';
import { addDays, subDays } from 'date-fns';
import { device } from '@/platform/testing/device';
import { openApp } from '../testing/openApp';
import { isPromptDue } from './initialModalRoute';

const today = new Date('2027-03-10T10:00:00Z');

/** Adds to what the device has kept of a slice. */
const keep = (key: string, fields: Record<string, unknown>) => {
  const entry = JSON.parse(device.storage.get(key) ?? '{}');
  for (const [name, value] of Object.entries(fields)) entry[name] = JSON.stringify(value);
  device.storage.set(key, JSON.stringify(entry));
};
const deletionAsked = (daysAgo: number) => () =>
  keep('shared', { pendingDeletionDate: subDays(today, daysAgo).toISOString() });

it.each([
  ['is past everything', 'saver', () => {}, 'ChatScreen'],
  ['has no bank yet', 'newcomer', () => keep('registration', { isOnboarding: true }), 'BankConnect'],
  ['closed the account 30 days ago', 'saver', deletionAsked(30), 'PendingDeletionScreen'],
  ['closed the account 31 days ago', 'saver', deletionAsked(31), 'IntroductionScreen'],
])('opens for a signed-in user who %s', async (_, signedInAs, given, route) => {
  const app = await openApp({ signedInAs, given });
  expect(app.route()?.name).toBe(route);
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
const named = { initial_modal_to_render: 'MerchantScreen' };

it.each<[string, Given, string]>([
  ['nothing', {}, 'ChatScreen'],
  [
    'a promotion first of all',
    { configuration: promotion('MerchantScreen'), pushPermission: false },
    'MerchantScreen',
  ],
  ['no screen that the app does not have', { configuration: promotion('constructor') }, 'ChatScreen'],
  [
    'the question about pushes before what a push asks for',
    { pushPermission: false, pushedRoute: 'MerchantScreen' },
    'NotificationsModal',
  ],
  ['what a push asks for', { pushedRoute: 'MerchantScreen', hasFailedRepayment: true }, 'MerchantScreen'],
  ['what a link asked for', { linkedRoute: 'MerchantScreen', hasFailedRepayment: true }, 'MerchantScreen'],
  [
    'a failed repayment before what the backend names',
    { hasFailedRepayment: true, configuration: named },
    'AdvanceRepaymentModal',
  ],
  ['what the backend names', { configuration: named }, 'MerchantScreen'],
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
      if (given.hasFailedRepayment) {
        people(backend).find('saver')!.advance = 'repaymentFailed';
        keep('SalaryAdvance', { repaymentStatus: { status: 'last_repayment_failed' } });
      }
      keep('user', { localAttributionData: { app_route: given.linkedRoute } });
      device.pushPermission = given.pushPermission ?? true;
      if (given.pushedRoute) device.launchMessage = { data: { route: given.pushedRoute } };
    },
  });
  expect(app.route()?.name).toBe(route);
});

it('asks for pushes less and less often', () => {
  const prompts: number[] = [];
  let last: string | null = null;
  for (let day = 0; day < 25; day++) {
    const now = addDays(new Date(2027, 2, 1, 9), day);
    if (!isPromptDue(last, prompts.length, now)) continue;
    prompts.push(day);
    last = now.toLocaleDateString('en-US', { month: '2-digit', day: '2-digit', year: 'numeric' });
  }
  expect(prompts).toEqual([0, 1, 4, 11, 18]);
});
