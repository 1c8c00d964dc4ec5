const isNumber = /^\$?\d+(?:\.\d\d?)?$/;

/** What is counted or measured is no money, unless a sign says so: "2 tickets", "a 65 inch screen", "dinner for 4". */
const measures =
  /^(?:people|person|persons|adults?|kids?|children|friends|guests|of|us|x|times?|minutes?|hours?|days?|nights?|weeks?|months?|years?|tickets?|pairs?|packs?|seats?|rooms?|beds?|bed(?:room)?s?|course|stars?|inch(?:es)?|cm|mm|m|km|miles?|kg|g|lbs?|oz|litres?|gb|tb|mp|cc|k|pc|piece|pieces|percent|th|st|nd|rd|am|pm|more)$/;
const leads =
  /^(?:for|at|need|charged|me|costs?|costing|worth|priced|spend|spending|spent|pay|paying|afford|drop|splash|blow|is|its|are|was|be|thats|would|moved?|transfer(?:red)?|put|lend|lent|sent?|gave|give)$/;
const hints =
  /^(?:an?|of|the|another|extra|about|around|roughly|like|under|over|only|just|maybe|approximately|some|this|that|my)$/;
/** "And 20?" names nothing else. */
const filler = /^(?:and|or|but|ok|so|what|how|about|just|only|then)$/;
/** "3 coffees at 4.50" have a price each, a cruise for 2 people at 1,999 has one. */
const shared = /^(?:people|persons?|adults?|kids?|days?|nights?|weeks?|months?)$/;
const each = /\b(?:each|apiece|a pop|per|a (?:ticket|person|head|night|day|piece))\b/;

/** How sure it is that a number without a sign is a price; 0 when it isn't. */
function likelihood(words: string[], at: number): number {
  const [before = '', number, after = ''] = [words[at - 1], words[at], words[at + 1]];
  const value = Number(number);
  if (measures.test(after) || value === 0) return 0;
  if (words.every((word, i) => i === at || filler.test(word))) return 2;
  // "30 for a book?"
  if (at === 0 && /^(?:for|on)$/.test(after)) return 2;
  // "It took 59.99"
  if (/\.\d\d$/.test(number!)) return 2;
  if (leads.test(before)) return before === 'for' && value < 10 ? 0 : 2;
  return value >= 10 && (hints.test(before) || /^(?:for|total|altogether)$/.test(after)) ? 1 : 0;
}

/** The price that a question names, in cents: the 900 of "a model 15 for 900". */
export function priceIn(text: string): number | undefined {
  const words = text.split(' ');
  const numbers = words.flatMap((word, at) =>
    isNumber.test(word) ? [{ word, at, value: Number(word.replace('$', '')) }] : [],
  );
  const marked = numbers.filter(({ word }) => word.startsWith('$'));
  const [first, last] = [marked[0], marked.at(-1)];
  const toCents = (value: number) => Math.round(value * 100);

  if (!first || !last) {
    const likely = numbers
      .map(number => ({ ...number, chance: likelihood(words, number.at) }))
      .filter(({ chance }) => chance > 0)
      .sort((a, b) => b.chance - a.chance || b.value - a.value)[0];
    return likely && toCents(likely.value * howMany(likely.at));
  }
  if (first === last) {
    // "$20 to 30": the dearer end counts.
    const further = /^(?:to|or)$/.test(words[first.at + 1] ?? '') && Number(words[first.at + 2]);
    return toCents(Math.max(first.value, further || 0) * howMany(first.at));
  }
  const between = words.slice(first.at + 1, last.at).join(' ');
  if (/\b(?:or|to)\b/.test(between) || words.includes('between'))
    return toCents(Math.max(first.value, last.value));
  const isSum = /\b(?:and|plus)\b/.test(between) && !/\b(?:have|got|if)\b/.test(text);
  return toCents(isSum ? marked.reduce((sum, { value }) => sum + value, 0) : last.value);

  /** "2 tickets at $80 each" */
  function howMany(at: number): number {
    const counts = numbers.filter(number => number.at < at && !number.word.startsWith('$'));
    const [count, nearest] = [counts[0], counts.at(-1)];
    if (nearest && words[at - 1] === 'at' && !shared.test(words[nearest.at + 1]!)) return nearest.value;
    return count && each.test(words.slice(at + 1, at + 4).join(' ')) ? count.value : 1;
  }
}
