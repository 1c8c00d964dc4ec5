/*
 * The rules behind the card's shipping steps, the grocery challenge and the tutorial's placing,
 * tested as plain functions without rendering anything. The clock stands at one fixed morning, and
 * the dates in the tables are chosen around it.
 */
import type { AwardBadgeRecord } from '@/features/advances/awards/awardRecords';
import type { CreditBuilderCardShippingDetails } from '@/features/card/state/cardRecords';
import { getDaysLeftPillsText, readChallenge } from './challenge/groceryChallenge';
import { getCardShippingStatusProps } from './shipping/cardShipping';
import { placeArrow, placeTip } from './tutorial/spendTutorial';

beforeEach(() => {
  // Months count from 0 here, so this is 5 March 2024, ten in the morning local time. Moving it
  // changes what "yesterday" and "last day" mean in all the tables below.
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 10) });
});

/**
 * The rows spread this record and override single dates, so a change here reaches several of them.
 */
const shipped = { shippingState: 'shipped', shippedDate: '2024-03-04', arriveByDateMin: '2024-03-08' };

it.each<[string, CreditBuilderCardShippingDetails, string | undefined, string | undefined]>([
  ['is being made', { shippingState: 'creating' }, 'Creating', 'Your card will be created soon'],
  [
    'is to be posted',
    { shippingState: 'created', dueOutDate: '2024-03-12' },
    'To be shipped',
    'It exists and should be shipped by **Mar 12**',
  ],
  ['is made, and nobody knows more', { shippingState: 'created' }, 'To be shipped', undefined],
  ['was posted yesterday', shipped, 'Shipped', "It's out for delivery and should arrive **Mar 4 - 08**"],
  [
    'was posted a week ago',
    { ...shipped, shippedDate: '2024-02-28', arriveByDateMax: '2024-03-06' },
    'On its way',
    "It's out for delivery and should arrive **Feb 28 - Mar 8**",
  ],
  [
    'should be there today',
    { ...shipped, arriveByDateMax: '2024-03-05' },
    'Delivered',
    'Your card should have arrived by **Mar 5**',
  ],
  ['was posted at some time', { shippingState: 'shipped', shippedDate: null }, 'Shipped', undefined],
  ['is in a state of a later backend', { shippingState: 'lost_at_sea' }, undefined, undefined],
])('tells of a card that %s', (_, record, status, text) => {
  // The function gives a list of steps with at most one active. For a state that it doesn't know
  // none is active, so the list of names is empty and there is no text either.
  const active = getCardShippingStatusProps(record).filter(({ isActive }) => isActive);
  expect(active.map(({ shippingStatus }) => shippingStatus)).toEqual(status ? [status] : []);
  expect(active[0]?.supportingText).toBe(text);
});

/**
 * Three purchases are the target throughout. Without an end time the field is there but undefined,
 * which the rows about a missing end rely on.
 */
const badge = (achieved: boolean, transactionCount: number, endTime?: string): AwardBadgeRecord => ({
  badgeId: 'groceries_spend',
  type: 'default',
  name: 'Groceries',
  achieved,
  params: { endTime, targetTransactionCount: 3, transactionCount },
});

it.each<[string, AwardBadgeRecord | undefined, string, string | undefined]>([
  ['has just begun', badge(false, 0, '2024-03-05'), 'b_side', 'Start your spend streak'],
  ['is nearly won', badge(false, 2, '2024-03-05'), 'c_side', 'Just 1 more to go...'],
  ['ended yesterday', badge(false, 2, '2024-03-04'), 'b_side', 'Close but no cigar'],
  ['was won before it ended', badge(true, 3, '2024-03-04'), 'b_side', 'You completed your streak!'],
  ['waits for its badge', badge(false, 3, '2024-03-09'), 'b_side', undefined],
])('heads a challenge that %s', (_, given, side, header) => {
  // With three purchases and no badge yet, the header is undefined but a challenge is still
  // returned. This matcher tells the two apart: it would fail if the whole result were undefined.
  expect(readChallenge(given, side, 'Ada')).toMatchObject({ header });
});

it.each<[string, AwardBadgeRecord | undefined, string]>([
  ['without an end', badge(false, 1), 'b_side'],
  ['with an end that can’t be read', badge(false, 1, 'soon'), 'b_side'],
  ['of which nothing is known', { ...badge(false, 1), params: undefined }, 'b_side'],
  ['on a side that earns nothing', badge(false, 1, '2024-03-09'), 'a_side'],
])('shows no challenge %s', (_, given, side) => {
  expect(readChallenge(given, side)).toBeUndefined();
});

it('counts the days of a challenge', () => {
  // Today and the three days after it. The 7th is two days off but reads "3 days left", because
  // today counts as one of them.
  const ends = ['2024-03-05', '2024-03-06', '2024-03-07', '2024-03-08'];
  expect(ends.map(getDaysLeftPillsText)).toEqual(['last day', 'ends tomorrow', '3 days left', '4 days left']);
});

it.each([
  ['a large phone', { width: 414, height: 896 }],
  ['a small one', { width: 320, height: 568 }],
])('keeps arrow and tip apart and in view on %s', (_, window) => {
  // The tip is moved up where its own place would run into the button: on the small phone it
  // starts at 568 - 88 - 120 - 16 = 344 at the lowest, on the large one at 672. The arrow has to
  // fit between the element, which ends at 160, and wherever the tip came to lie.
  const element = { id: 'cbc_available_credit_indicator' as const, x: 100, y: 90, width: 150, height: 70 };
  // Of five lines, above the button.
  const tip = Math.min(placeTip(element, 'bottom', 135), window.height - 88 - 5 * 24 - 16);
  const arrow = placeArrow(element, 'bottom', tip, window);
  expect(arrow.y).toBeGreaterThan(element.y + element.height);
  expect(tip).toBeGreaterThanOrEqual(arrow.y + 93);
});
