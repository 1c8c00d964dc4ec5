import { processColor } from 'react-native';

/** Whether phones can read a colour. The backend's reach the screen as they come: "", null, "blurple". */
export const isReadableColour = (colour: unknown) => processColor(colour as string) != null;

const isUnreadable = ([name, value]: [string, unknown]) =>
  /color$/i.test(name) && value !== undefined && !isReadableColour(value);

/** The same style without the colours that nobody can read. */
export function withReadableColours<Style>(style: Style): Style {
  if (Array.isArray(style)) return style.map(withReadableColours) as Style;
  if (!style || typeof style !== 'object') return style;
  const fields = Object.entries(style);
  return fields.some(isUnreadable)
    ? (Object.fromEntries(fields.filter(field => !isUnreadable(field))) as Style)
    : style;
}
