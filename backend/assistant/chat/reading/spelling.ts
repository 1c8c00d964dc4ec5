import { categories } from '../../../money/ledger/categories';
import { merchants } from '../../../money/ledger/merchants';
import { synonymWords } from './synonyms';
import { thingWords } from './things';
import { isSlip, plain, stem } from './words';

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

const split = (text: string) => text.trim().split(/\s+/);
const things = [
  ...Object.values(merchants).map(({ name, words }) => `${plain(name)} ${words}`),
  ...Object.values(categories).map(({ name }) => plain(name)),
  ...thingWords,
].flatMap(split);
const right = new Set([...things, ...synonymWords, ...split(lookalikes)].map(stem));
const meant = [...new Set([...things, ...split(keywords)])]
  .filter(word => word.length > 3)
  .map(word => [stem(word), word] as const);

/** What was typed in a hurry: "grocries last mnth". Short words are too much alike to be sure. */
export const spelt = (text: string, isWord: (stem: string) => boolean) =>
  text
    .split(' ')
    .map(word => {
      const typed = stem(word);
      const isTooShort = typed.length < 5 && /[aeiouy]/.test(typed);
      if (typed.length < 3 || isTooShort || /\d/.test(word) || right.has(typed) || isWord(typed)) return word;
      return meant.find(([each]) => isSlip(typed, each))?.[1] ?? word;
    })
    .join(' ');
