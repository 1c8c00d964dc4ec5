/*
 * Drives both details pages through the whole app against a test backend. The first test runs once
 * for each side of the experiment and follows typed input through a refusal, a step back and a
 * second try; the second checks that bad input is stopped before anything is sent.
 */
import { people } from '@backend/people';
import { experimentSides } from '@backend/shell/environment';
import { act, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { navigatorGoBack } from '@/navigation/navigationService';

const NEXT = 'Next 👉';
const ABOUT_YOU = 'PlusOnboardingAboutYouScreen';
const ADDRESS = 'PlusOnboardingAddressScreen';

// The first entry of a row is just for the title. The last holds the params that this side's road
// adds on the way to the phone page.
it.each([
  ['a change of the profile', 'a_side', {}],
  ['a check of who somebody is', 'b_side', { phoneNumberEditingDisabled: true }],
])('takes the details as %s; what is typed stays until it has been taken', async (_, side, params) => {
  const app = await openApp({
    signedInAs: 'spender',
    at: ABOUT_YOU,
    given: backend => {
      experimentSides(backend).plus_onboarding_kyc_api_integration = side;
    },
  });
  const person = people(app.backend).find('spender')!;
  await app.wait(1000);
  await app.type('First name', 'Jo');
  await app.type('Social security number, part 1 of 3', '900451002');
  await app.press(NEXT);
  await app.wait(6000);
  expect(app.route()?.name).toBe(ADDRESS);
  expect(person).toMatchObject({ firstName: 'Jo', ssn: '900451002' });

  // Four digits are enough to enable the button, so the complaint below has to come from the
  // backend.
  await app.type('Zip', '7870');
  await app.press(NEXT);
  await app.wait(6000);
  expect(screen.getByText('Postcode: That isn’t a zip code')).toBeTruthy();

  // Back to the page before, and on again: it has fetched what the backend knows.
  act(() => navigatorGoBack());
  await app.wait(1000);
  // Changed on the backend alone, so the fetch on focus brings something new while an address is
  // still typed. That address must survive it, and the old complaint must not.
  person.lastName = 'Black';
  await app.press(NEXT);
  await app.wait(6000);
  expect(screen.getByDisplayValue('7870')).toBeTruthy();
  expect(screen.queryByText(/^Postcode:/)).toBeNull();

  await app.type('Zip', '78705');
  await app.press(NEXT);
  await app.wait(8000);
  expect(app.route()).toMatchObject({
    name: 'VerifyPhoneNumberScreen',
    params: { onSuccessGoToRoute: 'PlusOnboardingChecklistScreen', ...params },
  });
  expect(person.address.zip).toBe('78705');
});

it('lets nobody on who is too young, or whose number is too short', async () => {
  const app = await openApp({
    signedInAs: 'spender',
    at: ABOUT_YOU,
    given: backend => {
      // Turns 18 on 2027-03-11, one day after the `now` set below, so this is the last day of
      // being too young.
      people(backend).find('spender')!.dateOfBirth = '2009-03-11';
    },
    now: '2027-03-10T10:00:00Z',
  });
  await app.wait(1000);
  await app.type('Social security number, part 1 of 3', '900');
  expect(screen.getByText('You must be 18 or over to get Plus')).toBeTruthy();
  expect(screen.getByText('This looks wrong')).toBeTruthy();
  await app.press(NEXT);
  // The button is disabled, so the press must not lead to a request.
  expect(app.requests()).not.toContain('patch api/v1/users/me');
});
