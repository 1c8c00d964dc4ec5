/*
 * Pins down which direct deposit banners are offered for each status, that the details selector
 * returns a stable object, and how the payroll's event names are translated. The selectors run
 * against hand-built states from `stateWith`, without a store or rendering. The aliases in the
 * import keep the tables below short.
 */
import type { RootState } from '@/state/rootState';
import {
  selectCanShowGetPaidEarlyBanner as early,
  selectCanShowDirectDepositsPendingBanner as pending,
  selectShouldResumeDirectDepositsManualSetup as resume,
  selectDirectDepositDetails,
  selectCanShowDirectDepositsUpsellBanner as upsell,
} from './directDepositSelectors';
import { DirectDepositsEvents } from './directDepositsEvents';
import { initialState } from './directDepositsState';
import { translateAtomicInteractionEventToFenuEvent as translate } from './payrollInteractions';

/**
 * Lays the given fields over the real initial state, so a case names only what matters to it. Just
 * the two slices used here are filled, hence the cast through `unknown`; a selector that starts to
 * read another slice needs it added here.
 */
const stateWith = (directDeposits: object, canBeUsed = 'has_access') =>
  ({
    directDeposits: { ...initialState, ...directDeposits },
    shared: { environment: { featureAccess: { direct_deposits: { canBeUsed } } } },
  }) as unknown as RootState;

/**
 * One entry is enough to make the list non-empty.
 */
const payments = { advanceablePayments: [{ id: '1' }] };
const fallback = { lastOnboardingFlowLog: 'direct_deposit_manual_fallback' };

// Each row pairs the fields with the selectors that should say yes. Resuming needs the fallback
// log and the status `onboarding`: with `cancelled` the same log brings only the upsell. Payments
// alone don't bring early pay either, as `pending_manually` shows. A status nobody knows offers
// nothing.
it.each([
  [{ status: null }, [upsell]],
  [{ status: '' }, [upsell]],
  [{ status: 'onboarding' }, [upsell]],
  [{ status: 'onboarding', ...fallback }, [upsell, resume]],
  [{ status: 'cancelled', ...payments, ...fallback }, [upsell]],
  [{ status: 'pending', ...payments }, [pending, early]],
  [{ status: 'processing' }, [pending]],
  [{ status: 'pending_manually', ...payments }, [pending]],
  [{ status: 'active' }, []],
  [{ status: 'active', ...payments }, [early]],
  [{ status: 'something_new', ...payments }, []],
])('offers what fits %j', (fields, shown) => {
  // `filter` keeps this order and `toEqual` compares it, so the lists in the table must follow it
  // too: `[pending, early]`, not `[early, pending]`. The same fields are then tried without
  // access, where nothing may be offered.
  const all = [upsell, pending, resume, early];
  expect(all.filter(select => select(stateWith(fields)))).toEqual(shown);
  expect(all.filter(select => select(stateWith(fields, 'does_not_have_access')))).toEqual([]);
});

// `toBe` compares identity. The two states are separate objects and differ in `statements`, yet
// the details must be the very same object, so that components selecting them don't render again
// over unrelated changes. The count of 14 keys fails as soon as a field is added or dropped.
it('hands out the same details as long as they are the same, and nothing beside them', () => {
  const details = selectDirectDepositDetails(stateWith({ status: 'active', accountNumber: '1' }));
  expect(Object.keys(details)).toHaveLength(14);
  expect(
    selectDirectDepositDetails(stateWith({ status: 'active', accountNumber: '1', statements: [{}] })),
  ).toBe(details);
});

// The third row shows why names can't simply be lowercased and joined: "Task Failed" becomes
// "failure after authentication". An unknown name has to give undefined instead of an invented
// event.
it.each([
  ['Viewed Welcome Page', 'direct_deposits_atomic_viewed_welcome_page'],
  [
    'Clicked No, Continue From Exit Confirmation Page',
    'direct_deposits_atomic_clicked_no_continue_from_exit_confirmation_page',
  ],
  ['Viewed Task Failed Page', 'direct_deposits_atomic_viewed_failure_after_authentication_page'],
  ['Viewed A Page Of Tomorrow', undefined],
])('knows the payroll’s “%s” as %s', (name, event) => {
  expect(translate(name)).toBe(event);
  // Also makes sure that the translation is a value of `DirectDepositsEvents`, so a typo made both
  // in the table and in the translation is still caught. Unknown names have nothing to look up.
  if (event) expect(Object.values(DirectDepositsEvents)).toContain(event);
});
