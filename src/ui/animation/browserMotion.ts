import type { Motion } from './Clip';

type Step = Record<string, string | number>;

const writeStep = ([name, value]: [string, string | number]) =>
  `${name}(${value}${typeof value === 'number' && name.startsWith('translate') ? 'px' : ''})`;

/** As browsers read it. */
export const writeTransform = (steps: Step[]) => steps.flatMap(Object.entries).map(writeStep).join(' ');

const placeOf = (name: string) => ({ from: 0, to: 1 })[name] ?? Number.parseFloat(name) / 100;

/** What a browser's own animation takes. The usual curve is that of each step without one of its own. */
export const toFrames = (keyframes: Motion['keyframes'], usual: string) =>
  Object.entries(keyframes as Record<string, Record<string, unknown>>)
    .map(([name, { transform, animationTimingFunction: own, ...look }]) => ({
      ...look,
      ...(Array.isArray(transform) && { transform: writeTransform(transform) }),
      offset: placeOf(name),
      easing: own ? String(own) : usual,
    }))
    .sort((a, b) => a.offset - b.offset);
