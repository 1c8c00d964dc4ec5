import { filterNotifications, filterTestingUsers, truncateName } from './filters';

it.each([
  [40, false, 40, ''],
  [41, false, 43, '...'],
  [40, true, 40, ''],
  [41, true, 40, '...'],
])('cuts a name of %i letters (dots included: %s) to %i', (length, areDotsIncluded, shown, end) => {
  const name = truncateName('x'.repeat(length), areDotsIncluded);
  expect(name).toHaveLength(shown);
  expect(name.replaceAll('x', '')).toBe(end);
});

it('finds users by a part of their id or name, and pushes by their key', () => {
  const users = ['Maya Torres', 'Jordan Blake'].map((name, index) => ({
    id: `100${index}`,
    name,
    email: '',
  }));
  const names = (term: string) => filterTestingUsers(users, term).map(({ name }) => name);
  expect([names(''), names('1001'), names('MAYA')]).toEqual([
    ['Maya Torres', 'Jordan Blake'],
    ['Jordan Blake'],
    ['Maya Torres'],
  ]);
  const pushes = ['refresh_chat', 'bills_updated'].map(key => ({ id: key, key, createdAt: '' }));
  expect(filterNotifications(pushes, 'CHAT')).toEqual([pushes[0]]);
});
