/*
 * Tests the referral page inside the whole app, against a backend whose answers a test can force
 * to fail, and then the reading of an allocation on its own. The helpers open the page as a given
 * user and read back what reached the share sheet and what was logged when loading ended.
 */
import type { Backend } from '@backend/backend';
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { selectURL } from '@/notices/webview';
import { takeFaults } from '@/state/testing/faults';
import { transformAllocation } from './referralsApi';

const SHARE = 'Share your link 🥖';
const WALLET = 'Set up wallet 👉';
const open = (who: string, given?: (backend: Backend) => void, os?: 'android') =>
  openApp({ signedInAs: who, at: 'ReferralsScreen', given, os });
const shared = (app: TestApp) => app.device.calls.shareSheet.open;
/**
 * Requests without a body are dropped by the filter, which is why `body!` holds in the step after
 * it. What remains is the extra data of each loading event that names this page.
 */
const loads = (app: TestApp) =>
  app.sent
    .filter(({ body }) => body?.includes('loading_state_end') && body.includes('ReferralsScreen'))
    .map(({ body }) => JSON.parse(body!).data.attributes.extra.extra);

it('shares the link that carries the user’s code, and tells what she held as she came', async () => {
  const app = await open('juggler', undefined, 'android');
  expect(screen.getByText('Want $5?')).toBeTruthy();
  expect(screen.queryByText('Set up a wallet')).toBeNull();
  await app.press(SHARE);
  // Here, on Android, the link is part of the message; the next test, which names no system, finds
  // it under `url`.
  expect(shared(app)[0]?.[0].message).toMatch(
    /^Join me on Fenu and we both get \$5 http\S+referral_code=DANA1005/,
  );
  expect(loads(app)).toHaveLength(1);
  expect(loads(app)[0]).toMatchObject({ hasWallet: true });
  // The page shows $5 by now, yet the event carries no own reward.
  expect(loads(app)[0].ownReward).toBeUndefined();
  await app.press('See T&Cs');
  expect(selectURL(app.state())).toMatch(/^https?:[^:]*(?::\d+)?[^:]*referral-scheme$/);
});

it('shares no link without her code: it asks first, and says so when none comes', async () => {
  // The error is forced without a limit, so the request made by pressing the button fails as well
  // as the one made on opening.
  const app = await open('juggler', backend => backend.force('api/v1/reward_templates', 'error'));
  expect(screen.queryByText(/^Want/)).toBeNull();
  await app.press(SHARE);
  await app.wait(500);
  expect(shared(app)).toEqual([]);
  expect(app.state().toasts).toMatchObject([{ text: 'Something went wrong, try again..' }]);

  // Emptying the list lifts the forced error, so the next press gets the link and opens the sheet
  // with it.
  app.backend.switches.length = 0;
  await app.press(SHARE);
  await app.wait(500);
  expect(shared(app)).toMatchObject([[{ url: expect.stringContaining('referral_code=DANA1005') }]]);
});

it.each([
  // His details are known already: what is missing is a picture of his ID.
  ['spender', 'Almost\nthere', 'WalletSetupKYCScreen'],
  ['saver', 'Set up a wallet', 'WalletSetupStartScreen'],
])('leads whoever has no wallet to one: %s', async (who, text, page) => {
  const app = await open(who);
  expect(screen.getByText(text)).toBeTruthy();
  await app.press(WALLET);
  await app.wait(500);
  expect(app.route()?.name).toBe(page);
});

it('says that the rewards didn’t load, and asks for them again', async () => {
  // Only the first answer fails, so the tap on the notice is enough to bring the rewards.
  const app = await open('saver', backend => backend.force('api/v1/reward_templates', 'error', { times: 1 }));
  const failure = await screen.findByText('That didn’t load. Tap to try again');
  fireEvent.press(failure);
  await app.wait(1000);
  expect(screen.getByText('Want $5?')).toBeTruthy();
});

it('reads who gets what, and leaves out what says nothing', () => {
  const template = (party: string, amount = 5) => ({
    id: '1',
    attributes: { 'template-id': party, party, amount, category: 'wallet_payout' },
  });
  const meta = { 'referral-text': 'Come', 'referral-link': 'x' };
  // Of these four, the first and the last are kept, with 5 and 3. The party `nobody` belongs to
  // neither list and is left out silently, while the entry without attributes has no amount and
  // accounts for the one fault counted below.
  const data = [template('referrer'), template('nobody'), { id: '2' }, template('invited_user', 3)];
  expect(transformAllocation({ data, meta })).toMatchObject({
    ownRewards: [{ id: 'referrer', amount: 5 }],
    inviteeRewards: [{ amount: 3 }],
    shareText: 'Come',
    shareLink: 'x',
  });
  expect(takeFaults()).toHaveLength(1);
  // Without a link the whole allocation is refused, whether all of `meta` is missing or just the
  // link.
  expect(() => transformAllocation({ data })).toThrow();
  expect(() => transformAllocation({ data, meta: { 'referral-text': 'Come' } })).toThrow();
});
