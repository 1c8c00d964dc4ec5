import { Tones } from '@/config/enumerations';
import { rebrandColors } from './colors';

const HEX = /^#?([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;
const RGB = /^rgba?\((\d+),\s*(\d+),\s*(\d+)(?:,\s*\d+(?:\.\d+)?)?\)$/;

type Channels = { red: number; green: number; blue: number; alpha: number };

function parseHex(color: string): Channels {
  const digits = HEX.exec(color)?.[1];
  if (!digits) throw new TypeError(`Invalid colour: ${color}`);

  const long = digits.length < 6 ? digits.replace(/./g, '$&$&') : digits;
  const channel = (position: number) => Number.parseInt(long.slice(position, position + 2), 16);
  return {
    red: channel(0),
    green: channel(2),
    blue: channel(4),
    alpha: long.length === 8 ? channel(6) / 255 : 1,
  };
}

function parseColor(color: string): Omit<Channels, 'alpha'> {
  if (!color.startsWith('rgb')) return parseHex(color);

  const channels = RGB.exec(color);
  if (!channels) throw new TypeError(`Invalid colour: ${color}`);
  const [, red, green, blue] = channels.map(Number);
  return { red: red!, green: green!, blue: blue! };
}

/**
 * True for a hex colour that the functions below accept, and that views can draw: they want the "#". Ask before using a
 * colour that a server sent.
 */
export const isHexColor = (color: unknown): color is string =>
  typeof color === 'string' && color.startsWith('#') && HEX.test(color);

/** True for a colour that `lightOrDark` accepts. */
export const isPlainColor = (color: unknown): color is string =>
  isHexColor(color) || (typeof color === 'string' && RGB.test(color));

/** How a colour is perceived, e.g. to choose the status bar's tone. Throws for what is no colour. */
export function lightOrDark(color: string): Tones {
  const { red, green, blue } = parseColor(color);
  const brightness = Math.sqrt(0.299 * red ** 2 + 0.587 * green ** 2 + 0.114 * blue ** 2);
  return brightness > 127.5 ? Tones.LIGHT : Tones.DARK;
}

/** Black or white, whichever reads better as text on the given hex colour. Throws for any other text. */
export function calculateContrastingColor(hex: string): string {
  const { red, green, blue } = parseHex(hex);
  return 0.299 * red + 0.587 * green + 0.114 * blue > 186 ? rebrandColors.black : rebrandColors.white;
}

/** The hex colour at an opacity from 0 to 1, by default its own. Throws for any other text. */
export function hexToRgba(hex: string, opacity?: number): string {
  const { red, green, blue, alpha } = parseHex(hex);
  return `rgba(${red},${green},${blue},${opacity ?? alpha})`;
}
