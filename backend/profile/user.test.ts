/*
 * Tests the profile routes with just the user module loaded: editing details, refusing wrong ones,
 * looking up a phone number and the notification texts. The clock stands at 17 June 2026, which
 * fixes the ages that are reckoned.
 */
import { signIn } from '../testing';
import { user } from './user';

const open = () => signIn('saver', [user], { now: () => new Date(2026, 5, 17, 12) });
const update = (attributes: object) => ({ data: { attributes } });

// The city isn't sent, so it has to come back as it was.
it('keeps edited details, however the form writes the date of birth', async () => {
  const { ask } = open();
  await ask('PATCH api/v1/users/me', update({ date_of_birth: 'Fri Jan 19 2001', line_1: '1 New Street' }));
  const { attributes } = (await ask('GET api/v1/users/me')).data;
  expect(attributes).toMatchObject({
    'date-of-birth': '2001-01-19',
    'line-1': '1 New Street',
    city: 'Portland',
  });
});

// Born in 2010, the person is 16 on the test's day. Faults come in the order the fields were sent,
// but a taken email is added last. The valid first name must not be saved either.
it('names each field that is wrong, and then changes nothing', async () => {
  const { ask, person } = open();
  const wrong = { first_name: 'Zoe', date_of_birth: '2010-01-01', email: 'priya@fenu.test', ssn: '12' };
  await expect(ask('PATCH api/v1/users/me', update(wrong))).rejects.toMatchObject({
    status: 422,
    body: { errors: [{ field: 'date_of_birth' }, { field: 'ssn' }, { field: 'email' }] },
  });
  expect(person.firstName).toBe('Maya');
});

// Five stars stand for the rest of a six-letter name. Four digits are too few to search with.
it('gives a stranger no more than a hint of whose number it is', async () => {
  const { ask } = open();
  const answer = await ask('GET api/v1/users/check?phone_number=2025550102');
  expect(answer.masked_email).toBe('j*****@fenu.test');
  await expect(ask('GET api/v1/users/check?phone_number=1002')).rejects.toMatchObject({ status: 404 });
});

it('advertises notifications with nobody’s own bills, in the money that they use', async () => {
  const { ask } = signIn('londoner', [user]);
  const { template_vars } = await ask('GET api/v1/notification_acceptance_screen_template');
  expect(template_vars.chat_messages.join()).toContain('£40 short');
});
