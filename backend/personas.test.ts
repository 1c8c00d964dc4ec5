/*
 * Tests the staff's menu that creates test people and lists those whom a staff member can be.
 * menu() sets up a backend with a fixed clock; create() sends the request for a new person,
 * latest() fetches the newest one, and as() asks something in that person's name. All of them
 * share one backend, so the order of the calls matters.
 */
import { modules } from './modules';
import { signIn } from './testing';

/** Staff's menu, on a device of its own. */
function menu() {
  const { backend, ask } = signIn('saver', modules, { now: () => new Date('2027-03-10T10:00:00Z') });
  async function create(slug: string, options?: object) {
    const path = `api/v1/personas/${slug}/users`;
    const headers = { 'device-id': 'phone' };
    const body = { admin_email: 'designer@fenu.test', options };
    // Goes past ask to the backend itself, because the tests need the status and the session
    // cookie.
    const answer = await backend.handle({ method: 'post', path, query: {}, headers, body });
    return { status: answer.status, cookie: String(answer.headers['set-cookie']) };
  }
  // New people are added at the end of the list.
  const latest = async () => (await ask('GET _backend/people')).at(-1);
  /** What somebody is answered. */
  const as = (id: string, request: string) => {
    // Stays in place after the request: later calls of ask come from this person too, until as()
    // names another.
    backend.identify = () => ({ userId: id, mayWrite: true });
    return ask(request);
  };
  return { backend, ask, create, latest, as };
}

it('makes a new person of everybody on the list, who has what their model has', async () => {
  const { ask, create, latest, as } = menu();
  const list = await ask('GET api/v1/personas');
  for (const { slug } of list) expect((await create(slug)).cookie).toContain('_fenu_session=');

  await create('juggler');
  const dana = await latest();
  expect(dana).toMatchObject({ firstName: 'Dana', plan: 'subscribed' });
  // A copy with an id of its own, not the seeded Dana, who is 1005.
  expect(dana.id).not.toBe('1005');
  expect((await as(dana.id, 'GET api/v1/logins?include=accounts')).data).toHaveLength(2);
  expect((await as(dana.id, 'GET api/v2/fenu_plus/loans/past_loans')).data.length).toBeGreaterThan(0);
  expect((await create('nobody')).status).toBe(404);
});

it.each([
  ['an empty e-mail is none', { email: '' }, { email: expect.stringMatching(/^robin-\d+@fenu.test$/) }],
  [
    'a name and an address',
    { first_name: 'Zed', email: 'zed@else.test' },
    { firstName: 'Zed', email: 'zed@else.test' },
  ],
  ['somebody British', { signup_country_alpha_2: 'GB', transactions: true }, { country: 'GB' }],
  ['nobody in particular', { exclude_personal_info: true }, { firstName: '', phone: '' }],
  ['a subscriber', { plus_user: true }, { plan: 'subscribed' }],
])('makes a person to order: %s', async (_, options, expected) => {
  // Each case has a backend to itself, so the person created is the last on its list.
  const { create, latest } = menu();
  await create('fresh-user', options);
  expect(await latest()).toMatchObject(expected);
});

it('keeps the sides of a test person to themselves', async () => {
  const { create, latest, as } = menu();
  await create('fresh-user', { ab_tests: [{ category: 'referral_page', bucket: 'b_side' }] });
  const { id } = await latest();
  const sideOf = async (who: string) =>
    (await as(who, 'GET api/v1/environment_configuration')).multivariate_tests.referral_page;
  // The array awaits one answer after the other. At the same time they would both replace
  // identify, and could be answered for the wrong person. Maya, 1001, has no side of her own.
  expect([await sideOf(id), await sideOf('1001')]).toEqual(['b_side', undefined]);
});

it.each([
  ['designer@fenu.test', 'designer', 7],
  ['maya@fenu.test', 'engineer', 6],
  ['stranger@else.test', 'none', 0],
])('tells %s that they are %s, and whom they can be', async (email, role, count) => {
  const { ask, create } = menu();
  // Created in the designer's name. The designer can therefore be 7 people, the six seeded ones
  // and this one, while Maya gets only the six and a stranger nobody.
  await create('fresh-user');
  const answer = await ask(`GET admin/api/v1/testing/users?email=${email}`);
  expect(answer.meta).toEqual({ 'job-role': role });
  expect(answer.data).toHaveLength(count);
});
