import type { ColorFilter, LottieAnimation } from './player';

/** The same animation with the fills and strokes of the named layers in other colours. */
export function recolour(animation: LottieAnimation, filters: ColorFilter[] = []): LottieAnimation {
  if (!filters.length) return animation;
  const layers = animation.layers.map(layer => {
    const filter = filters.findLast(({ keypath }) => keypath === (layer as Layer).nm);
    const colour = filter && toChannels(filter.color);
    return colour ? paint(layer, colour) : layer;
  });
  return { ...animation, layers };
}

type Layer = { nm?: string };

// Fills ("fl") and strokes ("st") hold their colour as { a: is animated, k: channels from 0 to 1 }.
function paint(part: unknown, colour: number[]): unknown {
  if (Array.isArray(part)) return part.map(item => paint(item, colour));
  if (typeof part !== 'object' || part === null) return part;
  const { ty } = part as { ty?: unknown };
  if (ty === 'fl' || ty === 'st') return { ...part, c: { a: 0, k: colour } };
  return Object.fromEntries(Object.entries(part).map(([key, value]) => [key, paint(value, colour)]));
}

// A colour that is no colour leaves the layer as it was drawn: such lists also come from the backend.
function toChannels(colour: string) {
  const hex = /^#?([\da-f]{6})([\da-f]{2})?$/i.exec(colour)?.[1] ?? doubled(colour);
  if (hex) return [...[0, 2, 4].map(i => Number.parseInt(hex.slice(i, i + 2), 16) / 255), 1];
  const rgb = /^rgba?\((\d+),\s*(\d+),\s*(\d+)/.exec(colour);
  return rgb && [...rgb.slice(1, 4).map(channel => Number(channel) / 255), 1];
}

const doubled = (colour: string) =>
  /^#?([\da-f]{3})$/i.exec(colour)?.[1]?.replace(/./g, digit => digit + digit);
