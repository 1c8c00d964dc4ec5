/*
 * Sends one change after another into a signed-in app whose backend refuses or can't be reached,
 * and counts the messages that each brings up. A change passes with exactly one toast or snackbar,
 * so silence fails the test just as a doubled message does.
 */
import { openApp } from '@/app/testing/openApp';
import { setAffordability, setPasscode, updatePersonalDetails } from '@/features/card/state/cardActions';
import { showAccountVisibility } from '@/features/money/accounts/accountsSlice';
import {
  confirmMissedBillCandidate,
  createBill,
  deleteBill,
  updateBill,
} from '@/features/money/bills/billsSlice';
import { deleteSmartBudget } from '@/features/money/budget/smartBudgetSlice';
import {
  deleteExistingIncome,
  deleteIncome,
  getCandidate,
  getSimilarCreditTransactions,
  openRecentIncomes,
  selectBillingCycle,
  updateIncome,
} from '@/features/money/income/incomeActions';
import { AddressPurpose } from '@/features/profile/addresses/addressesApi';
import { addAddress, updateAddress } from '@/features/profile/addresses/addressesSlice';
import { UserDetailsUpdateFlow, updateUserDetails } from '@/features/profile/user/userDetailsUpdate';
import type { AnyAction } from '@/state/reducer';

const id = '1';
const address = { line1: '1 Elm St', line2: '', city: 'Austin', state: 'TX', zip: '78701' };
const person = { firstName: 'Maya', lastName: 'Lopez', phoneNumber: '', email: '', dateOfBirth: '' };
const purpose = AddressPurpose.SHIPPING;

/**
 * The key names the change in the result, so a failed comparison shows which one was silent or
 * spoke twice. A further entry is tested without any other edit.
 */
const changes: Record<string, AnyAction> = {
  'a new bill': createBill.request([{ id }]),
  'a changed bill': updateBill.request({ billId: id, amount: 12 }),
  'a removed bill': deleteBill.request(id),
  'a missed bill': confirmMissedBillCandidate.request({
    id,
    amount: '12',
    schedule: 'monthly',
    date: '2027-04-01',
  }),
  'a changed income': updateIncome.request({ income: { id } as never }),
  'a removed income': deleteIncome.request({ id }),
  'another main income': deleteExistingIncome.request({ id }),
  'paychecks that belong together': getCandidate.request([]),
  'a chosen paycheck': getSimilarCreditTransactions.request(id),
  'the way to the paychecks': openRecentIncomes(),
  'another billing day': selectBillingCycle.request('2027-04-01'),
  'an old budget': deleteSmartBudget.request(),
  'a hidden account': showAccountVisibility.request({ id, disconnected: true }),
  'a number for later': updateUserDetails.request({
    userData: { ssn: '123456789' } as never,
    flow: UserDetailsUpdateFlow.CBC_ONBOARDING,
  }),
  'a new address': addAddress.request({ address, purpose }),
  'a chosen address': updateAddress.request({ addressId: id, purpose }),
  'what somebody earns': setAffordability.request({ income: '1', debt: '1', isMilitary: 'no' }),
  'a first passcode': setPasscode.request({ code: '1234', confirmCode: '1234' }),
  'details for the card': updatePersonalDetails.request({ ...person, address }),
};

// Whoever presses a button learns that it came to nothing, and learns it once.
it.each(['refuse', 'offline'] as const)('tells of every change that fails: %s', async behaviour => {
  // One app serves the whole list, so the state that one change leaves behind is there for the
  // next.
  const app = await openApp({ signedInAs: 'saver' });
  const told: Record<string, number> = {};
  // The backend turns bad only after the app has opened, so signing in is not part of what fails.
  app.backend.force('api', behaviour);
  for (const [name, change] of Object.entries(changes)) {
    // Empties the list in place, so that messages about the previous change are not counted for
    // this one.
    app.actions.length = 0;
    app.dispatch(change);
    // A message that takes longer than this is missed here and may be counted for the next change
    // instead.
    await app.wait(4000);
    // Both kinds are counted together: a toast and a snackbar for the same change make 2, which
    // fails.
    told[name] = app.actions.filter(({ type }) => type === 'TOAST_SEND' || type === 'SNACKBAR_SHOW').length;
  }
  expect(told).toEqual(Object.fromEntries(Object.keys(changes).map(name => [name, 1])));
});
