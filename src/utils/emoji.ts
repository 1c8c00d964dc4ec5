import createEmojiRegex from 'emoji-regex';

/**
 * Finds every emoji, joined sequences and skin tones whole. It is global, so `test` and `exec` on it remember
 * where they stopped: ask `hasEmoji` whether a text holds any.
 */
export const emojiRegex = createEmojiRegex();

export function hasEmoji(text: string): boolean {
  return text.search(emojiRegex) >= 0;
}

export type EmojiPiece = { string: string; isEmoji: boolean };

const capturedEmoji = new RegExp(`(${emojiRegex.source})`);

/** Cuts a text around its emoji; each emoji is a piece of its own. */
export function splitByEmoji(text: string): EmojiPiece[] {
  return text
    .split(capturedEmoji)
    .map((string, index) => ({ string, isEmoji: index % 2 === 1 }))
    .filter(({ string }) => string);
}
