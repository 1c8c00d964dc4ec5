/*
 * Pins down how the backend's card checks are judged, with tables of inputs and expected verdicts.
 * The first two tables cover fitness for advances and the storage method, the third the expiry
 * errors. The last sends raw data through transformRawPaymentMethodsData first, to see what odd
 * values lead to.
 */
import {
  type CardChecks,
  checkCardErrors,
  checkSalaryAdvanceCardUsability,
  checkSubscriptionCardForSalaryAdvanceCompatibility,
  checkSubscriptionCardStorageMethod,
} from './paymentCardChecks';
import { transformRawPaymentMethodsData } from './paymentRecords';

/**
 * Rows spread these two and then override one check, so a changed verdict is due to that check
 * alone.
 */
const good = { cardTypeDebit: true, cardTypePrepaid: false };
const known = { activeEncryptedCardFound: true, binAccepted: true, matchesSubscriptionCard: true };

// The booleans are the verdict for an advances card, then for the subscription card. The last
// three rows differ between them because only the second verdict looks at those checks.
it.each<[string, CardChecks | undefined, boolean, boolean]>([
  ['all is well', { ...good, ...known }, true, true],
  ['nothing was checked', {}, true, true],
  ['one check has no result', { ...good, ...known, cardTypeDebit: null }, true, true],
  ['there are no checks', undefined, false, false],
  ['it is a credit card', { ...good, ...known, cardTypeDebit: false }, false, false],
  ['it is prepaid', { ...good, ...known, cardTypePrepaid: true }, false, false],
  ['only its bank refuses advances', { ...good, ...known, binAccepted: false }, true, false],
  ['it is another one than the plan’s', { ...good, ...known, matchesSubscriptionCard: false }, true, false],
  ['it is not stored', { ...good, ...known, activeEncryptedCardFound: false }, true, false],
])('when %s', (_, checks, isUsable, isCompatible) => {
  expect(checkSalaryAdvanceCardUsability(checks)).toBe(isUsable);
  expect(checkSubscriptionCardForSalaryAdvanceCompatibility(checks)).toBe(isCompatible);
});

// Compared in lower case, so the test fixes the name of the method but not how the enum spells its
// case.
it.each<[CardChecks | undefined, string | undefined]>([
  [known, 'encrypted'],
  [{ ...known, matchesSubscriptionCard: false }, 'stripe'],
  [{ ...known, activeEncryptedCardFound: false }, 'stripe'],
  [undefined, undefined],
])('the card of %j is stored by %s', (checks, method) =>
  expect(checkSubscriptionCardStorageMethod(checks)?.toLowerCase()).toBe(method),
);

// The first row sets both flags and so fixes that expired wins over expiring soon.
it.each<[CardChecks | undefined, string | undefined]>([
  [{ cardIsExpired: true, cardExpiresSoon: true }, 'expired'],
  [{ cardIsExpired: false, cardExpiresSoon: true }, 'expires_soon'],
  [{ cardIsExpired: false, cardExpiresSoon: false }, undefined],
  [undefined, undefined],
])('%j is an error: %s', (checks, error) => expect(checkCardErrors(checks)).toBe(error));

// The string 'true' must not pass for a yes, while null counts as no result and leaves the card
// usable.
it.each([
  [{ cardTypePrepaid: 'true', cardTypeDebit: true }, false],
  [{ cardTypePrepaid: false, cardTypeDebit: 'true' }, false],
  [{ cardTypePrepaid: null }, true],
])('lets no result count for the card that is neither yes nor no: %j', (checks, isUsable) => {
  // The null row also shows that the checks survive the transformation: undefined checks would
  // give false there.
  const { salaryAdvance } = transformRawPaymentMethodsData({ salaryAdvanceCard: { checks } });
  expect(checkSalaryAdvanceCardUsability(salaryAdvance?.activeCard.checks)).toBe(isUsable);
});
