import { finStrengthCopy } from './finStrengthCopy';

// A value is the place on the track: 0 at the top, where the strongest are, 1 at the bottom, more below it.

const LEVELS = finStrengthCopy.BUBBLE_STRINGS.length;

/** Places are reckoned in points: without this a strength of 80 would lie a hair below its level. */
function withoutDust(number: number) {
  'worklet';
  return Math.round(number * 1e9) / 1e9;
}

/** Which of so many levels a value belongs to. On a boundary it is the stronger one. */
export function getActiveItem(value: number, count: number) {
  'worklet';
  return Math.min(Math.max(Math.ceil(withoutDust(value * count)) - 1, 0), count - 1);
}

export function getLevel(value: number) {
  'worklet';
  return getActiveItem(value, LEVELS);
}

export function isAtBottom(value: number) {
  'worklet';
  return value >= 1;
}

/** None while the handle rests at the bottom. */
export function getActiveValueOrNull(value: number) {
  'worklet';
  return isAtBottom(value) ? null : getLevel(value);
}

/** From 0 to 100, the strongest. */
export const getScore = (value: number) => Math.floor(withoutDust((1 - value) * 100));
