/*
 * Holds the vocabulary for reading a question and uses it in two ways: to repair mistyped words
 * and to pick out a name that belongs to no known vocabulary. The word lists are turned into stem
 * sets and a table of corrections once, when the module loads, and both functions only read them
 * afterwards. In `read`, spelling is repaired before times and subjects are looked up, so those
 * steps match against corrected words. A word missing from the lists may be changed into a similar
 * one or reported as a name, so an addition to a list can affect both results.
 */
import { categories } from '../../money/categories';
import { merchants } from '../../money/merchants';
import { thingWords } from './subjects';
import { synonymWords } from './synonyms';
import { isSlip, plain, stem } from './words';

/** What questions about money are made of, whatever they are about. A word that isn't here is taken for a name. */
const common = `
  a able about above account across actual actually add added advance advice afford after again against ago ahead all allow allowed almost alone along already alright also altogether always am amazing amount an and
  another answer any anybody anymore anyone anything anyway apart app are around as asap ask asked at available average away babe back bad badly balance bank be because become been before begin behind being below
  best better between big bigger biggest bill bit bloody borrow borrowed both bottom bought breakdown break bring bro broke brought buddy budget bunch but buy buying by call called came can cant card care careful case
  cash category cause chance change changed charge charged cheap cheaper cheapest check checked checking cheers choose clear close come coming common compare compared comparison complete completely connect
  contact continue cost could couldnt count couple course cover crazy credit current currently cut daily damage damn date day dear dearest debit debt deep deposit did didnt difference different direct do does
  doesnt doing done earth priciest dont double down drain dude due dunno during each earlier early earn earned earning easy either else empty end enough entire especially etc euro even ever every everybody everyone
  everything exact exactly except excluding expect expected expense expensive extra fact far fast feel fenu few figure final finally finances financial find fine first fix fixed for forget forgot fortnight found
  frequently friend from front full fully further future gave general generally get getting gimme give given giving go goal goes going gone gonna good got gotta gotten grand great guys had half happen happened
  happening happy hard has hasnt hate have havent having he hell hello help her here hey hi high higher highest him his history hit hmm hold home hope hour house how however huge hun i id idea if im in include
  including income increase increased incoming indeed info information inside instead into is isnt it its ive job joke just keep kept kind kinda knew know known large largest last late lately later latest least leave
  left lemme lend less let level light like likely limit line list little live living loads loan lol long longer look looked looking lose lost lot love low lower lowest made main make makes making manage many mate
  may maybe me mean meant menu method middle might mind mine minus minute missing moment money month monthly more morning most mostly mouth much must my myself name near nearly need needed never new newest next nice
  night no nobody none nor normal normally not nothing now number numbers of off often oh ok okay old omg on once one only onto open opposite or order other otherwise our out outgoing outstanding over overall
  overdraft overdrawn overspend overspent owe owed owing own paid part particular past pay paycheck payday paying payment payslip pending people per percent period person place plan play please pls plenty plus point
  poor possible pound previous price probably problem properly pull purchase put question quick quickly quid quite quiz rather rn ready real really reason recent recently recurring refund refunded regular regularly
  remain remaining remember remind rest rich right roast rough roughly round rude run running safe said salary same save saved saving savings saw say saying scheduled see seem seen send sent serious seriously
  several shall she should show shown side simple simply since single skint small smaller smallest so some somebody somehow someone something sometimes somewhere soon sorry sort spare specific spend spending spent
  splash splurge splurged standing start started statement stay still stop store stuff stupid subscription such sudden suddenly sum summary super supposed sure swipe take taken taking tally talk tbh tell than thank
  that the their them then there these they thing think this those though thought through throughout till time tip to today together toll tomorrow tonight too took top total totally toward towards track transaction
  transfer treat trend tried true try trying turn twice two type typical typically ugh under understand unless until till up upcoming update us use used useful using usual usually value very versus via view vs wage
  wait wanna want wanted was wasnt waste wasted watch way we week weekend weekly weird well went were what whatever when whenever where whether which while who whole whos whose why will wish with withdraw withdrawal
  withdrew within without wonder wondering wont word work worked working worse worst worth would wow write wrong yeah year yearly yes yesterday yet you your yours yourself zero
  january february march april june july august september october november december sunday monday tuesday wednesday thursday friday saturday christmas
`;

/** What a question hangs on: these are recognised although a letter is wrong. */
const keywords = `
  account advance afford average balance before biggest borrow budget category compare expensive groceries income largest latest month much payday paycheck payment people purchase recent refund repayment salary savings
  spend spending spent subscription transaction until wages weekend yesterday today tomorrow receipt overdraft
  january february april august september october november december monday tuesday wednesday thursday friday saturday sunday christmas
  anxious bailiffs bankrupt declined depressed desperate duplicate eviction evicted fraud fraudulent gambling hacked homeless landlord mortgage password purse recognise recognize redundant rejected robbed
  scammed scammer stolen stressed struggling suicidal suicide suspicious twice unauthorised unauthorized unemployed wallet worried
`;

/** Words in their own right, however much they look like one of those. */
const lookalikes = `
  accuse baker booking bookings branch breed broad charm chart clash collage commit crash debate deliver diner diving drank drunk eater falling feast fight filing filming fling float flood flying fright generate greed
  greet grocer hacker hating heading healing health hearing heart hopeless junkie latent launch locate loyal marker medal metal older outer paint palate pantry parting patrol plain plant plead poker powder print
  pursue ranting recognize resent resting retain robber scent screaming sending shaking sharing shaving shipping slick speed speeding spelt staring stopping stories storm story suspicion teach ticked trail transmit
  triple unauthorized weakly wording
`;

/**
 * The lists run over several lines, so this splits on any run of whitespace. Trimming first keeps
 * the line breaks at either end from adding an empty word.
 */
const split = (text: string) => text.trim().split(/\s+/);
const commonWords = [...split(common), ...synonymWords];
/**
 * Kept apart from `known` because `nameIn` needs the narrower set: a word that only names a thing
 * or a shop must still be able to count as a name there.
 */
const commonStems = new Set(commonWords.map(stem));
/**
 * Names of several words are broken up, so each word of a shop's name can be recognised and
 * corrected by itself, wherever it stands in the text.
 */
const things = [
  ...Object.values(merchants).map(({ name, words }) => `${plain(name)} ${words}`),
  ...Object.values(categories).map(({ name }) => plain(name)),
  ...thingWords,
].flatMap(split);
/**
 * Stems that `spelt` leaves as they were typed. Keywords are not added here, so one that is in
 * none of these three lists still goes through the search for a slip, even when typed correctly.
 * That is why a keyword resembling an earlier entry, such as "recognize" after "recognise", is
 * listed among the lookalikes too.
 */
const known = new Set([...commonStems, ...things.map(stem), ...split(lookalikes).map(stem)]);
/**
 * Pairs of a stem to compare with and the full word to put in its place. Things come before
 * keywords, and the set keeps the first of any duplicates, so this order decides which correction
 * is found first. Words of three letters or fewer, such as "gym", are never offered as
 * corrections, though they still count as known.
 */
const meant = [...new Set([...things, ...split(keywords)])]
  .filter(word => word.length > 3)
  .map(word => [stem(word), word] as const);

/** What was typed in a hurry: "grocries last mnth". Short words are too much alike to be sure. */
export const spelt = (text: string) =>
  text
    .split(' ')
    .map(word => {
      const typed = stem(word);
      // Four letters with a vowel could be too many other words, but four without one, like
      // "mnth", are probably a longer word with its vowels left out. Here "y" counts as a vowel.
      const isTooShort = typed.length < 5 && /[aeiouy]/.test(typed);
      // Stems of one or two letters are left alone even without a vowel, and so is anything with a
      // digit, which keeps sums and dates intact. An empty word from a doubled space also returns
      // here, so the spacing survives the join.
      if (typed.length < 3 || isTooShort || /\d/.test(word) || known.has(typed)) return word;
      // The first match wins, not the closest one. The listed word replaces the typed one whole,
      // so an ending that was typed may give way to the listed form; without a match the word
      // stays.
      return meant.find(([each]) => isSlip(typed, each))?.[1] ?? word;
    })
    .join(' ');

/** Where a thing or a shop is named: "at the blue lagoon", "does netflix", "did i pay uber". */
const beforeNames =
  /^(?:about|at|on|from|to|for|in|with|of|the|my|an?|some|any|many|and|or|is|are|does|did|pay|paid|buy|bought)$/;

/** The name in a question that is none of its common words: "how much at the blue lagoon". */
export function nameIn(text: string): string | undefined {
  // Empty words are dropped so that `words[i - 1]` below is really the word before, even after a
  // doubled space.
  const words = text.split(' ').filter(Boolean);
  // Digits and underscores rule a word out because `read` passes the gist, where things, sums and
  // numbers already stand as marks like "_thing" or "_sum".
  const isCommon = (word: string) => commonStems.has(stem(word)) || /[\d_]/.test(word);
  // An unusual word starts a name only at the very beginning or after a word that leads up to
  // names; elsewhere it is more likely just a rare word.
  const first = words.findIndex((word, i) => !isCommon(word) && (i === 0 || beforeNames.test(words[i - 1]!)));
  if (first < 0) return undefined;
  // The name runs to the last uncommon word of the whole text, and common words in between are
  // kept. In "how much at the blue lagoon", "blue" at index 4 follows "the" and "lagoon" at 5 is
  // the last, so words 4 and 5 are taken.
  const name = words.slice(first, words.findLastIndex(word => !isCommon(word)) + 1);
  // A stretch of four words or more is treated as a sentence that wasn't understood, not as a
  // name.
  return name.length < 4 ? name.join(' ') : undefined;
}
