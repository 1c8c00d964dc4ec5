/*
 * Checks how offered amounts become labelled, locked or unlockable items, for users who can have
 * an advance and for those who can't.
 */
import type { AwardBadgeRecord } from '@/features/advances/awards/awardRecords';
import { buildIneligibleSpotAmounts, buildSpotAmounts } from './spotAmounts';

const award = (achieved: boolean, current = 0) =>
  ({
    badgeId: 'budget',
    type: 'challenge',
    name: '',
    achieved,
    challenge: { progress: { current, total: 5 } },
  }) satisfies AwardBadgeRecord;

it.each([
  [
    'some can be had, and one unlocked',
    undefined,
    false,
    ['20 borrow 💰 💸', '50 borrow 💰 💸', '100 Level up 🎖 locked unlocks 2/5'],
  ],
  [
    'the challenge is done',
    'level_up_challenge',
    false,
    ['20 borrow 💰 💸', '50 borrow 💰 💸', '100 Level up 🎖'],
  ],
  [
    'the subscription locks them all',
    undefined,
    true,
    ['20 locked 🔓 locked', '50 locked 🔓 locked', '100 Level up 🎖 locked 2/5'],
  ],
])('shows the amounts when %s', (_, reason, areAllLocked, expected) => {
  // Eligible amounts are passed out of order: the result follows the possible ones. The award
  // stays unachieved even in the "done" case, as the reason alone unlocks 100.
  const items = buildSpotAmounts([20, 50, 100], [50, 20], 100, [award(false, 2)], reason, areAllLocked);
  // Flattens each item into one line; `filter(Boolean)` drops empty emojis and false flags.
  const read = items.map(({ amount, label, emoji, locked, canUnlock, progress }) =>
    [
      amount,
      label,
      emoji,
      locked && 'locked',
      canUnlock && 'unlocks',
      progress && `${progress.current}/${progress.total}`,
    ]
      .filter(Boolean)
      .join(' '),
  );
  expect(read).toEqual(expected);
});

it('counts badges and challenges together towards the amount that they unlock', () => {
  // Two badges and three challenges make 5, of which 1 + 2 = 3 are achieved.
  const items = buildIneligibleSpotAmounts(
    [30, 50],
    30,
    [award(true), award(false)],
    [award(true), award(true), award(false)],
  );
  expect(items).toMatchObject([
    { label: 'Unlock 🔓', canUnlock: true, progress: { current: 3, total: 5 } },
    { label: 'Locked 🔓', canUnlock: false, locked: true },
  ]);
});
