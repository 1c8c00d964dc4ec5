/*
 * Checks the Borrow tab on two levels. The tables feed plain facts and scroll offsets straight
 * into the rules and headerMotion, without rendering. The other tests open the whole app as a
 * signed-in user and look at the lit tabs, the texts and the current route.
 */
import { lendTo } from '@backend/advances/states';
import { act, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { type BorrowFacts, chooseBorrowTab, chooseInnerPages } from './borrowRules';
import { headerMotion } from './headerMotion';

/**
 * The base that each row's facts are laid over. With isOnBetterBorrowSide off, a row is judged by
 * hasSubscribedFlag unless it spreads `better`, which makes the subscription record count instead.
 */
const nothing: BorrowFacts = {
  isUSUser: true,
  hasSubscribedFlag: false,
  subscription: null,
  canUseInstallmentLoan: false,
  canUseAdvance: false,
  hasActiveLoan: false,
  isInPremiumTest: false,
  isOnBetterBorrowSide: false,
};
/**
 * Spelled out rather than taken from Routes, so a change to one of these route values fails the
 * comparison.
 */
const [advance, score, loan, cashback, upsell] = [
  'PlusSalaryAdvanceScreen',
  'PlusCreditScoreScreen',
  'BorrowInstallmentLoanScreen',
  'PlusCashbackScreen',
  'PlusUpsellScreen',
];
const better = { isOnBetterBorrowSide: true };
const ended = { terminated: true };

// The last column is null where the tab has no inner pages, and the page list is then not checked.
// The rows with an ended plan differ in the loan alone: an active loan is enough to bring the
// pages back, the advance page among them.
it.each<[string, Partial<BorrowFacts>, string, unknown[] | null]>([
  [
    'a subscriber abroad',
    { isUSUser: false, hasSubscribedFlag: true, hasActiveLoan: true },
    'discover',
    null,
  ],
  ['somebody without a plan', {}, 'plans', null],
  ['the premium test', { isInPremiumTest: true }, 'pages', [upsell]],
  ['a loan without a plan', { hasActiveLoan: true }, 'pages', [upsell]],
  ['a subscriber', { hasSubscribedFlag: true, canUseAdvance: true }, 'pages', [advance, score, cashback]],
  ['a subscriber without advances', { hasSubscribedFlag: true }, 'pages', [score, cashback]],
  ['a plan that ended', { ...better, subscription: ended }, 'plans', null],
  [
    'the same with a loan',
    { ...better, subscription: ended, hasActiveLoan: true },
    'pages',
    [advance, score, cashback],
  ],
  ['nobody known yet', better, 'plans', null],
  [
    'a plan that runs',
    { ...better, subscription: {}, canUseInstallmentLoan: true },
    'pages',
    [advance, score, loan, cashback],
  ],
])('offers %s what there is for them', (_, facts, tab, pages) => {
  const all = { ...nothing, ...facts };
  expect(chooseBorrowTab(all)).toBe(tab);
  if (pages) expect(chooseInnerPages(all)).toEqual(pages);
});

// Columns are offset, height, rise and opacity, with no inset, so the range is 130. Offset 65 is
// half the way: 200 - 0.5 * 130 = 135, and 65 / 3 = 21.7. At 500 the height stays at 70 while the
// rise goes on; at -30 the header stretches to 230 and the opacity is held at 1.
it.each([
  [0, 200, 0, 1],
  [65, 135, 21.7, 0.5],
  [130, 70, 43.3, 0],
  [500, 70, 166.7, 0],
  [-30, 230, -10, 1],
])('shrinks the header with the page: %d', (offset, height, rise, opacity) => {
  const motion = headerMotion(offset, 0);
  expect(motion.height).toBeCloseTo(height);
  expect(motion.rise).toBeCloseTo(rise, 1);
  expect(motion.opacity).toBeCloseTo(opacity);
});

it('lights the tab of the page that is open, however the user got there', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'PlusCreditScoreScreen' });
  // Collects the selected tabs instead of asking for one, so two lit tabs fail the comparison just
  // as none would.
  const selected = () =>
    ['Cash advance', 'Credit score'].filter(name => screen.queryByRole('tab', { name, selected: true }));
  expect(selected()).toEqual(['Credit score']);
  // Opens the page without touching the tab bar; the press further down covers the other way in.
  await app.open('PlusSalaryAdvanceScreen');
  expect(selected()).toEqual(['Cash advance']);
  await app.press('Credit score');
  expect(app.route()?.name).toBe('PlusCreditScoreScreen');
  expect(selected()).toEqual(['Credit score']);
});

it('offers the next advance to whoever comes back after the pause', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    at: 'BorrowScreen',
    given: backend => lendTo(backend, 'saver', 'active'),
  });
  // The clock moves while the app is in the background, so that on its return the app finds the
  // days already gone by.
  const comeBackOn = async (day: string) => {
    act(() => app.device.moveTo('background'));
    jest.setSystemTime(new Date(`${day}T10:00:00Z`));
    act(() => app.device.moveTo('active'));
    await app.wait(5000);
  };
  // The app was opened with an active advance. The state now changes at the backend, so the pause
  // text below shows that coming back picked it up.
  lendTo(app.backend, 'saver', 'cool_off');
  await comeBackOn('2027-03-11');
  expect(screen.getByText(/^You’ve got to pause/)).toBeTruthy();
  await comeBackOn('2027-03-14');
  await app.press('50');
  expect(app.route()?.name).toBe('CheckingEligibilityScreen');
});
