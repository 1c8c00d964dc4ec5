import { Easing } from 'react-native';
import { linear } from 'react-native-reanimated';

const STEPS = 40;

/** A curve that styles have no name for, given by its course from 0 to 1. */
const curve = (course: (time: number) => number) =>
  linear(...Array.from({ length: STEPS + 1 }, (_, step) => Math.round(course(step / STEPS) * 1e4) / 1e4));

/** From 1 to the power, fast and then ever slower. */
export const easeOutQuint =
  (power = 5) =>
  (time: number) =>
    1 - (1 - time) ** power;

/** Shoots beyond its end, the further the bouncier, and swings into place. */
export const elastic = (bounciness: number) => curve(Easing.elastic(bounciness));
export const bounce = curve(Easing.bounce);
export const easeOut = (power = 2) => curve(easeOutQuint(power));
export const easeIn = curve(Easing.quad);
export const easeInOut = curve(Easing.inOut(Easing.quad));
