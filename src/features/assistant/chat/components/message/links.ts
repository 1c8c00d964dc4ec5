type TextPiece = { text: string; url?: string };

// A full address, or one that begins with "www.". What ends the sentence is not part of it.
const ADDRESS = /\b(?:https?:\/\/|www\.)[^\s<>"“”]+/gi;
const SENTENCE_END = /[.,:;!?'’*]+$/;

/** An address may hold brackets, but not the one that closes a remark around it. */
function withoutEnd(match: string): string {
  const address = match.replace(SENTENCE_END, '');
  const isBracketOpen = address.split('(').length >= address.split(')').length;
  return address.endsWith(')') && !isBracketOpen ? withoutEnd(address.slice(0, -1)) : address;
}

/** Finds the web addresses in a text. */
export function splitAtLinks(text: string): TextPiece[] {
  const pieces: TextPiece[] = [];
  let end = 0;
  for (const { 0: match, index } of text.matchAll(ADDRESS)) {
    const address = withoutEnd(match);
    if (index > end) pieces.push({ text: text.slice(end, index) });
    pieces.push({ text: address, url: /^www/i.test(address) ? `https://${address}` : address });
    end = index + address.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}
