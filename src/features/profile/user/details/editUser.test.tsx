/*
 * Runs the whole app against a pretend backend and drives the form for the user's details by its
 * labels. The tests follow typed changes through refreshes, refusals, failures and slow answers,
 * and compare what the fields show with what the store holds. The waits give requests time to be
 * answered before anything is checked.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { TapShield } from '@/ui/drawers/TapShield';
import { getUserData } from '../userSlice';

it('keeps what is typed over a refresh, sends it, and says when the backend refuses it', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'EditUserScreen' });
  await app.type('First name', 'May');
  // The refresh replaces the stored details only; the typed name lies over them and must still be
  // seen.
  app.dispatch(getUserData.request());
  await app.wait(1000);
  expect(screen.getByLabelText('First name').props.value).toBe('May');

  await app.type('Email', 'spender');
  await app.press('Update Details');
  await app.wait(1000);
  // The start of the text comes from toErrorText, which puts the field's name before the
  // complaint. Typing the address again clears the error, without which the button would stay
  // disabled.
  expect(screen.getByText(/^Email: /)).toBeTruthy();

  // A phone that fills in the form ends with a blank.
  await app.type('Email', 'may@fenu.test ');
  await app.press('Update Details');
  await app.wait(1000);
  expect(app.state().user.userData).toMatchObject({
    firstName: 'May',
    email: 'may@fenu.test',
    dateOfBirth: '1991-04-12',
  });
});

it('says that a change got lost, and loses nothing of it', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'EditUserScreen' });
  app.backend.force('api/v1/users/me', 'error');
  await app.type('City', 'Salem');
  await app.press('Update Details');
  await app.wait(1000);
  expect(app.state().toasts).toMatchObject([{ text: 'Something went wrong, try again' }]);
  expect(screen.getByLabelText('City').props.value).toBe('Salem');
});

it('takes a flat number and a chosen name away that are emptied, and nothing that it had not known', async () => {
  const app = await openApp({
    signedInAs: 'saver',
    at: 'EditUserScreen',
    // Only the fetch fails, so the form opens without the stored details while updates still get
    // through.
    given: backend => backend.force('api/v1/users/me', 'error', { method: 'get' }),
  });
  await app.type(/^Chosen name/, 'May');
  await app.press('Update Details');
  await app.wait(1000);
  // The second address line was never loaded, so the update must not wipe it out by sending it as
  // empty.
  expect(app.state().user.userData).toMatchObject({ chosenName: 'May', address: { line2: 'Apt 4' } });

  await app.type(/^Chosen name/, '');
  await app.type(/^Address line 2/, '');
  await app.press('Update Details');
  await app.wait(1000);
  // Now the line is known from the answer to the first update, and emptying it counts. An emptied
  // flat number is kept as '', an emptied chosen name is gone altogether.
  expect(app.state().user.userData).toMatchObject({ firstName: 'Maya', address: { line2: '' } });
  expect(app.state().user.userData.chosenName).toBeUndefined();
});

it('keeps what is typed while the backend takes the rest', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'EditUserScreen' });
  app.backend.force('api/v1/users/me', 'slow', { delayMs: 2000, times: 1 });
  await app.type('City', 'Salem');
  await app.press('Update Details');
  // Typed while the slow answer is still 2000 ms away, thus after submit noted what it sent. The
  // city is dropped from the changes on success, the name stays in them: the store says Maya, the
  // field May.
  await app.type('First name', 'May');
  await app.wait(4000);
  expect(app.state().user.userData).toMatchObject({ firstName: 'Maya', address: { city: 'Salem' } });
  expect(screen.getByLabelText('First name').props.value).toBe('May');
});

it('leaves the sheet for a date open to taps, whatever page opens beneath it', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'EditUserScreen' });
  await app.press(/^\d+\w\w \w{3} \d{4}$/);
  // Shields without children are left out, so the count is of those that have something to show.
  const shields = () => screen.UNSAFE_getAllByType(TapShield).filter(({ children }) => children.length > 0);
  expect(shields()).toHaveLength(1);
  await app.open('AccountsScreen');
  await app.wait(1000);
  expect(shields()).toHaveLength(0);
});

// The same field for a US user, whose number is put into the US pattern, and for a UK user, whose
// number is left as it is.
it.each([
  ['saver', '(202) 555-0101'],
  ['londoner', '07700900104'],
])('shows the whole cell number, as it is written where the user lives: %s', async (who, number) => {
  await openApp({ signedInAs: who, at: 'EditUserScreen' });
  expect(screen.getByLabelText('Cell number').props.value).toBe(number);
});
