/*
 * Tests the choice of shops from the press to the store, and the reading of offers and
 * transactions by itself. The tests of the first kind open the app for a user, force a behaviour
 * on one path of the backend, press or dispatch, and let time pass with `wait` before they look at
 * the state. Emptying `switches` ends what was forced, so where it happens decides which requests
 * fail.
 */
import type { Backend } from '@backend/backend';
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { takeFaults } from '@/state/testing/faults';
import { OfferCategory } from './rewardRecords';
import { getRewardsOffers, selectClaimedMerchantOffers } from './rewardsSlice';
import { rewardsStrings } from './rewardsStrings';
import { getRewardTransactionDescription } from './rewardTransaction';
import { transformRawRewardOffers, transformRawRewardTransaction } from './rewardTransforms';

/**
 * Serves both to force behaviours and to count requests. Counting goes by the start of the
 * address, so a trailing slash or an id after it makes no difference.
 */
const path = 'api/v1/fenu_rewards/claimed_offers';
const GENERIC = 'Something went wrong, try again..';
const claimed = (app: TestApp) =>
  selectClaimedMerchantOffers(app.state()).map(({ merchantName }) => merchantName);
const toasts = (app: TestApp) => app.state().toasts.map(({ text }) => text);
const count = (app: TestApp, method: string) =>
  app.requests().filter(request => request.startsWith(`${method} ${path}`)).length;
/**
 * Sets the claimed shops on the backend directly, without a press. An app that is already open
 * learns of it only from a later list.
 */
const choose =
  (...shops: string[]) =>
  (backend: Backend) =>
    void backend.handle({
      method: 'post',
      path: '_backend/rewards',
      query: {},
      headers: {},
      body: { who: 'saver', claimed: shops },
    });
/**
 * While editing, the shops are checkboxes, which is how `card` finds them.
 */
const openChoice = (given?: (backend: Backend) => void) =>
  openApp({ signedInAs: 'saver', at: 'OffersScreen', params: { editing: true, closeOnSave: true }, given });
const card = (name: string) => screen.getByRole('checkbox', { name });

it('chooses a shop once, however often it is pressed, and gives it up by its logo', async () => {
  const app = await openChoice();
  fireEvent.press(card('Basketful'));
  // The second press comes before the first is answered, and must not send another request.
  fireEvent.press(card('Basketful'));
  await app.wait(500);
  expect(count(app, 'post')).toBe(1);
  expect(claimed(app)).toEqual(['Basketful']);
  expect(screen.getByText('Everyday cashback - 1/5')).toBeTruthy();

  fireEvent.press(screen.getByLabelText('Basketful, remove'));
  await app.wait(500);
  expect(claimed(app)).toEqual([]);
  expect(toasts(app)).toEqual([]);
});

/**
 * As many as the limit allows. Threadbare is not among them, so it makes the sixth.
 */
const five = ['basketful', 'crumbs', 'lumen', 'hopalong', 'dripDrop'];
/**
 * Holds for one request only: the list that is fetched afterwards to find out what happened does
 * get through.
 */
const force = (behaviour: 'lost' | 'error' | 'refuse', method: string) => (backend: Backend) =>
  backend.force(path, behaviour, { method, times: 1 });

// Each row gives a name, what is set up, whether the shop ends up chosen, and the toasts. A lost
// answer still counts as a choice, because the list then shows the claim. The last row names no
// method and no number of times, so both the claim and the look at the list fail, yet there is one
// message.
it.each([
  ['a sixth shop', choose(...five), false, [rewardsStrings.MAX_OFFERS_MESSAGE]],
  ['an answer that was lost', force('lost', 'post'), true, []],
  ['a failure', force('error', 'post'), false, [GENERIC]],
  ['a refusal for no known reason', force('refuse', 'post'), false, [GENERIC]],
  ['a failure, and then no list', (backend: Backend) => backend.force(path, 'error'), false, [GENERIC]],
])('settles the choice of a shop after %s, and says one thing at most', async (_, given, isChosen, said) => {
  const app = await openChoice();
  // Comes after the opening, so in the first row the store does not yet know of the five shops and
  // the refusal has to come from the backend.
  given(app.backend);
  fireEvent.press(card('Threadbare'));
  await app.wait(40_000);
  app.backend.switches.length = 0;
  expect(claimed(app).includes('Threadbare')).toBe(isChosen);
  // Looks at the toasts that were sent, not at those in the state, which may have gone during the
  // long wait.
  expect(app.actions.filter(({ type }) => type === 'TOAST_SEND').map(({ payload }) => payload.text)).toEqual(
    said,
  );
  expect(app.state().rewards.offers.some(({ isLoading }) => isLoading)).toBe(false);
});

it('keeps the shops when a list fails to come, and asks again', async () => {
  const app = await openApp({ signedInAs: 'saver', given: choose('basketful') });
  app.backend.force(path, 'error');
  app.dispatch(getRewardsOffers.request());
  await app.wait(1000);
  expect(claimed(app)).toEqual(['Basketful']);
  choose('basketful', 'crumbs')(app.backend);
  app.backend.switches.length = 0;
  // Nothing is dispatched here: the app has to ask again by itself.
  await app.wait(20_000);
  expect(claimed(app)).toEqual(['Basketful', 'Crumbs Bakery']);
});

it('undoes no choice by a list that was asked for before it', async () => {
  const app = await openChoice();
  // The list is asked for first, the press follows after 100 ms, and the answer is held back for
  // 3000 ms, so the claim is settled before the list arrives.
  app.backend.force(path, 'slow', { method: 'get', times: 1, delayMs: 3000 });
  app.dispatch(getRewardsOffers.request());
  await app.wait(100);
  fireEvent.press(card('Basketful'));
  await app.wait(5000);
  expect(claimed(app)).toEqual(['Basketful']);
});

it('locks no shop whose press an ended app has left behind', async () => {
  const app = await openChoice();
  // The claim gets no answer, so the offer is still marked as loading when the app closes.
  app.backend.force(path, 'silent', { method: 'post' });
  fireEvent.press(card('Basketful'));
  await app.wait(1000);
  // A changed offer moves to the end of the list, hence `at(-1)`.
  expect(app.state().rewards.offers.at(-1)).toMatchObject({ offerId: 'basketful', isLoading: true });
  app.close();
  app.backend.switches.length = 0;
  // With no list to be had, the offers of the second run can only be the stored ones.
  app.backend.force(path, 'offline');
  await app.start();
  expect(app.state().rewards.offers.length).toBeGreaterThan(10);
  expect(app.state().rewards.offers.some(({ isLoading }) => isLoading)).toBe(false);
});

it('names an offer by the backend’s names, and leaves out one without its own', () => {
  const offer = (attributes: object) => ({ id: '1', type: 'claimed-offer', attributes });
  const read = transformRawRewardOffers({
    data: [
      offer({ 'offer-id': 'a', category: 'fenu_offer_recurring', 'fenu-offer-category': 'budget' }),
      offer({ 'offer-id': 'b', category: 'something_new', 'fenu-offer-category': 'something_new' }),
      offer({ category: 'merchant_offer' }),
    ],
  });
  // The third offer has no `offer-id`: it leaves one fault behind, and two records are read.
  expect(takeFaults()).toHaveLength(1);
  expect(read).toMatchObject([
    { category: OfferCategory.FENU_OFFER, fenuCategory: 'budget' },
    { category: OfferCategory.MERCHANT_OFFER, fenuCategory: undefined },
  ]);
});

// The last row has no category, and is read as a merchant offer.
it.each([
  [{ category: 'fenu_offer', fenuOfferCategory: 'budget', description: 'x' }, 'Set up your Fenu budget 📉'],
  [{ category: 'fenu_offer', description: 'Something else' }, 'Something else'],
  [{ category: 'merchant_offer', merchantName: 'Lumen', cashbackPercentage: 3 }, 'Lumen 3%'],
  [{ cashbackPercentage: 3 }, ' 3%'],
])('says what a reward was for: %j', (offer, text) => {
  const record = transformRawRewardTransaction({
    id: '1',
    claimedOffer: { id: '2', offerId: '3', ...offer },
  });
  expect(getRewardTransactionDescription(record)).toBe(text);
});
