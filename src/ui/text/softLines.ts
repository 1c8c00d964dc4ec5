/** Texts are broken for usual phones. On narrow ones such lines would break once more. */
const NARROW = 360;

export const softLines = (text: string, width: number): string =>
  width < NARROW ? text.replace(/\s*\n\s*/g, ' ') : text;
