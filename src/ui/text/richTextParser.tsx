import type { ReactNode } from 'react';
import { Platform, Text, type TextStyle } from 'react-native';
import { hasEmoji } from '@/utils/emoji';

const USER_CURRENCY_REGEX = /<user_currency>(-(?=\d))?(\d[\d,]*\.\d(?!\w))?/gi;
export const BOLD_REGEX = /\*\*(.*?)\*\*/g;

/** The user's currency symbol in place of its mark. A minus stands before it, and cents have two digits: "-$5.50". */
export const withCurrency = (text: string, symbol: string) =>
  text.replace(
    USER_CURRENCY_REGEX,
    (_, minus = '', tenths = '') => minus + symbol + (tenths && `${tenths}0`),
  );

const bold: TextStyle = { fontWeight: 'bold' };

/**
 * The runs of a text with markup: "<user_currency>" stands for the user's currency symbol, "**" encloses what
 * is bold, and a piece that holds an emoji is set in the system's font, which has them all.
 */
export function parseText(text: string | undefined, currencySymbol: string, boldStyle = bold): ReactNode[] {
  if (text === undefined) return [];
  return toStyledEmoji(toBoldFromMarkdown(withCurrency(text, currencySymbol), boldStyle));
}

/** A piece is bold when it reads like one that stands between markers, wherever it stands itself. */
export function toBoldFromMarkdown(value: ReactNode, boldStyle = bold): ReactNode[] {
  if (typeof value !== 'string') return [value];
  const boldTexts = new Set(Array.from(value.matchAll(BOLD_REGEX), ([, text]) => text));
  return value
    .split('**')
    .map((piece, position) => (boldTexts.has(piece) ? renderBoldText(piece, position, boldStyle) : piece));
}

const toStyledEmoji = (pieces: ReactNode[]): ReactNode[] =>
  pieces.map((piece, position) =>
    typeof piece === 'string' && hasEmoji(piece) ? renderEmoji(piece, position) : piece,
  );

const renderBoldText = (text: string, position: number, style = bold) => (
  <Text key={`rich_text_bold_${position}`} testID={`rich_text_bold_${position}`} style={style}>
    {text}
  </Text>
);

const renderEmoji = (text: string, position: number) => (
  <Text key={`rich_text_emoji_${position}`} testID={`rich_text_emoji_${position}`} style={systemFont}>
    {text}
  </Text>
);

// Browsers find the emoji beside any typeface.
const systemFont: TextStyle = Platform.OS === 'web' ? {} : { fontFamily: 'System' };
