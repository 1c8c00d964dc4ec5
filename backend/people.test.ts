/*
 * Tests how people are looked up, added and kept across a restart, on backends without modules.
 */
import { createBackend } from './backend';
import { people } from './people';

it('finds a person by whatever they sign in with', () => {
  const { find, add } = people(createBackend([]));
  const saver = find('saver');
  expect(saver?.firstName).toBe('Maya');
  // Case, spaces, punctuation and the country code make no difference.
  for (const who of [saver!.id, ' Maya@Fenu.test', '202 555 0101', '+1 (202) 555-0101']) {
    expect(find(who)).toBe(saver);
  }
  expect(find('+447700900104')?.name).toBe('londoner');
  // Seven digits aren't enough: a phone number is compared only when it has ten.
  for (const stranger of ['', '5550101', 'nobody@fenu.test']) expect(find(stranger)).toBeUndefined();

  add({ email: 'ann@fenu.test' });
  add({ email: 'bob@fenu.test' });
  expect(find('ann@fenu.test')?.id).not.toBe(find('bob@fenu.test')?.id);
});

it('still knows who signed up, and what they changed, after a restart', () => {
  const before = createBackend([]);
  people(before).add({ email: 'new@fenu.test' }).firstName = 'Ada';
  // Starts from the snapshot alone, as a restart does.
  const after = createBackend([], { saved: before.snapshot() });
  expect(people(after).find('new@fenu.test')?.firstName).toBe('Ada');
});
