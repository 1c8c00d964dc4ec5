/** One word for each meaning, so that topics need not know them all. The longest phrase goes first. */
const synonyms: Record<string, string> = {
  spend:
    'splash, splash out, shell out, fork out, fork over, lash out, dish out, cough up, blow, burn, burn through, waste, splurge, fritter away, fritter, squander, throw away, piss away, chuck away, part with, rack up, use up',
  'spend on': 'drop on',
  'i spend': 'i drop',
  spending:
    'splashing, splashing out, shelling out, forking out, lashing out, blowing, burning, burning through, wasting, splurging, frittering away, squandering, throwing away, chucking away, racking up, dropping, expenses, expense, outgoings, outgoing, expenditure',
  spent:
    'splashed, splashed out, shelled out, forked out, forked over, lashed out, dished out, coughed up, blew, blown, burned, burnt, burned through, burnt through, wasted, splurged, frittered away, frittered, squandered, threw away, thrown away, pissed away, chucked, got through, parted with, racked up, used up, ran up, dropped, sunk',
  cost: 'costs, costing, set me back, sets me back, run me, runs me',
  biggest: 'largest, highest, dearest, priciest, costliest, most expensive, steepest',
  smallest: 'cheapest, lowest, least expensive',
  bigger: 'larger, higher, dearer, pricier, costlier, more expensive',
  smaller: 'lower, less expensive',
  'came out': 'came off, come off, comes off',
  earn: 'earns, bring home, take home, pull in, rake in',
  earned: 'brought home, took home, taken home, pulled in, pulled, raked in, brought in',
  buy: 'buys, get myself, treat myself to, treat myself',
  buying: 'purchasing, ordering, getting myself',
  bought: 'purchased, got myself, treated myself to, ordered, picked up',
  payment: 'payments, transaction, transactions, purchase, purchases, spends, debits',
  wages:
    'wage, salary, salaries, paycheck, paychecks, paycheque, paycheques, pay check, pay checks, pay cheque, payslip, payslips, pay slip, pay packet, wage packet, my pay',
  breakdown: 'rundown, run down',
  payday: 'pay day, paydays',
  'in the red': 'in minus, in the minus',
  broke: 'skint, penniless, hard up',
  income: 'earnings, incomings, incoming, deposits',
  money: 'cash, dough, dosh, funds, wonga, moolah, monies, dollars, bucks, quid, pounds, pennies',
  account: 'accounts, acct, acc',
  card: 'debit card, bank card, cards, debit cards, fenu card',
  bill: 'bills, direct debit, direct debits, standing order, standing orders, utilities, utility bills',
  subscription: 'subscriptions, subs, memberships, membership',
  month: 'months',
  'my savings pot': 'my pot',
  versus: 'vs, v',
  week: 'weeks',
  day: 'days',
  year: 'years',
  want: 'wish, would like, would love, desire, fancy, wants, wanted',
  need: 'require, needs',
  get: 'obtain',
  help: 'assist, assistance, assist me',
  'real person':
    'human, human being, actual human, actual person, real human, live person, actual human being',
};

/** The short form of what may be said in full or in letters. */
const shortForms: Record<string, string> = {
  cant: 'cannot, can not, unable to, not able to, couldnt, could not, wont be able to, not be able to, not going to be able to, no way i can, no longer able to, struggling to, struggle to',
  dont: 'do not',
  didnt: 'did not',
  havent: 'have not',
  hasnt: 'has not',
  isnt: 'is not',
  wasnt: 'was not',
  wont: 'will not',
  doesnt: 'does not',
  im: 'i am',
  // No “I’d”
  'face id': 'face id',
  'touch id': 'touch id',
  'my id': 'my id, upload id',
  cashback: 'cash back',
  'i have': 'ive',
  'i would': 'id',
  'want to': 'wanna',
  'going to': 'gonna',
  'have to': 'gotta, got to',
  whats: 'what is',
  wheres: 'where is',
  whens: 'when is',
  hows: 'how is',
  thats: 'that is',
  theres: 'there is, there are',
  youre: 'you are, ur',
  you: 'u',
  are: 'r',
  please: 'pls, plz, plse, kindly',
  someone: 'somebody, sum1, some1',
  something: 'smth, sth, sumthing',
  what: 'wat, wht, wot',
  how: 'hw',
  'how much': 'hm, howmuch',
  // No plan of ours
  plus: 'zaduzaz',
  'credit card': 'zaduzaz card, credit zaduzaz card',
  'fenu card': 'credit builder',
  'credit builder card': 'credit builder card',
  disney: 'disney plus',
  paramount: 'paramount plus',
  'give me': 'gimme',
  boyfriend: 'bf',
  girlfriend: 'gf',
  until: 'til, till',
  difference: 'diff',
  average: 'avg, ave',
  when: 'wen',
  if: 'suppose, supposing, assuming, lets say, imagine',
  'i will have': 'ill have',
  enough: 'enuf, enuff',
  and: 'n',
  could: 'cud',
  much: 'mch, mutch, mcuh, muhc',
  with: 'w, wiv',
  because: 'cuz, cos, bc, coz',
  'right now': 'rn, right this second, right this minute, at the moment',
  'what have': 'whatve',
  // "The week" would be this one.
  'day of week': 'day of the week',
  'which day of week': 'what weekday, which weekday',
  through: 'thru',
  'taking my money': 'eating my money, eating up my money, draining my money',
  today: '2day, tdy',
  tonight: 'tonite, 2nite',
  tomorrow: 'tmrw, tmr, tmw, tomoz, 2moro',
  yesterday: 'yday, ystrdy, yest',
  week: 'wk, wks, wek',
  weekend: 'wkend, wknd',
  month: 'mth, mths, mnth, mnths, monht',
  year: 'yr, yrs',
};

/**
 * Two views of one table: "of" leads from a phrase to its meaning, and "longest" from the first
 * word of a phrase to the greatest number of words that a phrase with that beginning has.
 */
type Meanings = { of: Map<string, string>; longest: Map<string, number> };

/** With the length of the longest phrase that begins with a word, so that most words need no second look. */
function meaningsIn(table: Record<string, string>): Meanings {
  // Turns the table round, since it is written by meaning but looked up by phrase. A phrase listed
  // under two meanings of one table keeps the later one.
  const of = new Map<string, string>();
  const longest = new Map<string, number>();
  for (const [meaning, phrases] of Object.entries(table)) {
    // The separator is a comma with one space. A line break or a second space there would become
    // part of the phrase, which then matches nothing.
    for (const phrase of phrases.split(', ')) {
      const words = phrase.split(' ');
      of.set(phrase, meaning);
      // The maximum makes the order of the phrases irrelevant. "Not able to" has 3 words and "not
      // going to be able to" has 6, so "not" is stored with 6, whichever comes first.
      longest.set(words[0]!, Math.max(words.length, longest.get(words[0]!) ?? 0));
    }
  }
  return { of, longest };
}

/**
 * Goes through the text from left to right and swaps the longest known phrase at each place. What
 * was put in is not looked up again, so a meaning can't set off another one. That is also why some
 * phrases stand for themselves: "touch id" is taken whole, and its "id" never becomes "i would".
 */
function replace({ of, longest }: Meanings, text: string): string {
  const words = text.split(' ');
  const said: string[] = [];
  for (let at = 0; at < words.length; ) {
    // Starts with the longest phrase that could begin here, but no further than the end of the
    // text. A word that begins no phrase gets 0 and skips the search.
    let length = Math.min(longest.get(words[at]!) ?? 0, words.length - at);
    // Shortens the attempt word by word. In "splash out on shoes" the first try has 2 words and
    // finds "splash out", which gives "spend on shoes"; trying "splash" first would leave a stray
    // "out".
    while (length > 0 && !of.has(words.slice(at, at + length).join(' '))) length--;
    said.push(length > 0 ? of.get(words.slice(at, at + length).join(' '))! : words[at]!);
    // Moves past the whole phrase, or past one word if nothing was found. Without the 1 the loop
    // would stay at that word forever.
    at += length || 1;
  }
  return said.join(' ');
}

/**
 * Both tables are turned round once, when the module loads. They stay apart because they are
 * applied in separate steps, and the wrapping of a question comes off in the second one.
 */
const [terms, forms] = [meaningsIn(synonyms), meaningsIn(shortForms)];

/** What a question is wrapped in: "hey, could you tell me … please". */
const politely =
  /^(?:(?:ugh|argh|yay|hmm|sigh|just|hey|hi|hello|hiya|(?:good )?(?:morning|afternoon|evening)|bruh|bro|dude|yo|lol|alright|dear|ok|okay|so|well|um|oh|yo|please|fenu|(?:can|could|would|will) you (?:please )?help me|quick question|just wondering|i was (?:just )?(?:hoping|wondering|trying)(?: to (?:know|find out|see|ask))?(?: if| whether)?|(?:can|could|would|will|can i ask|may i ask) (?:you )?(?:please )?(?:tell|help|show|let) me(?: know)?(?: if| whether)?|(?:can|may) i (?:please )?(?:ask|know)|i(?:d| would) (?:be grateful|appreciate it) if you (?:could|would)(?: please)?(?: tell me| let me know)?|sorry to bother you|excuse me|but|(?:can|could) you (?:please )?(?:check|say|see|look)(?: if| whether)?|please check(?: if| whether)?|(?:i )?(?:just |only |really )?(?:want to|need to|would like to) (?:know|see|find out)(?: if| whether)?|do you (?:think|know|reckon)|would you say|any idea|tell me|let me know|i wonder|(?:show me |wheres )?the list of|remind me(?! (?:about|of|to)\b)) )+(?=\S+ \S+ \S)| if (?:you dont mind|thats ok(?:ay)?|possible)$| (?:please|again|mate|bro|lol|omg|wtf|ffs|tho|though|then)+$| please(?= and )| (?:didnt|dont|havent|isnt|wasnt|arent|wont|cant) (?:i|it|we|they)$|(?<=(?:\S+ ){4}\S+) (?:thanks|thank you|thx|cheers|as well|too)$/g;

/**
 * Has to run before inPlainTerms, whose patterns are written in short forms: "if you do not mind"
 * comes off the end only once it reads "if you dont mind".
 */
export const inShortForms = (text: string) => replace(forms, text);
/**
 * The keys go into the pattern of directly and the values into its replacement, so a verb added
 * here works in both: "what i spent" becomes "what did i spend".
 */
const past: Record<string, string> = {
  bought: 'buy',
  earned: 'earn',
  got: 'get',
  made: 'make',
  paid: 'pay',
  saved: 'save',
  spent: 'spend',
};
/**
 * Verbs that simply change places with "i", without a "did" or "do": "how much i can spend"
 * becomes "how much can i spend". There is no group around them here, so each pattern adds its
 * own.
 */
const helping = 'am|can|could|have to|should|will|would';
/**
 * The parentheses are part of the pattern: they make the question word $1 and the verb after it $2
 * in the replacements of directly.
 */
const asking = '(what|how much|how many|how often|when|where|who|if)';

/** What is left of "tell me what I spent" and "do you think I can afford it" is asked as anything else is. */
const directly = (text: string) =>
  text
    .replace(
      new RegExp(`^${asking} i (${Object.keys(past).join('|')})\\b`),
      (_, word, verb) => `${word} did i ${past[verb]}`,
    )
    .replace(new RegExp(`^${asking} i (${helping})\\b(?! to)`), '$1 $2 i')
    .replace(new RegExp(`^${asking} i (have|owe|earn|need|pay|spend|make|get)\\b`), '$1 do i $2')
    .replace(/^(what|when|how much) ((?:my|the) .+?) (is|are|was|were)( due)?$/, '$1 $3 $2$4')
    .replace(/^if /, '');

/**
 * Turns the word order round only if something was taken off the front. "Tell me if i can afford
 * it" leaves "if i can afford it", which ends as "can i afford it".
 */
function bare(text: string): string {
  const rest = text.replace(politely, '');
  // If the rest still begins the text, at most an ending such as "please" has gone, and the words
  // stay in the order in which they were typed.
  if (text.startsWith(rest)) return rest;
  // Without a question word a statement is left, as in "do you think i can afford it", so "i can"
  // is swapped here before directly sees it.
  return directly(rest.replace(new RegExp(`^i (${helping}) `), '$1 i '));
}

export const inPlainTerms = (text: string) => replace(terms, bare(text));

/**
 * Phrases and meanings alike, split into single words. The speller leaves these words as they are,
 * so that a short form like "mnth" reaches its own table instead of being corrected to something
 * else.
 */
export const synonymWords = [...terms.of, ...forms.of].flat().join(' ').split(' ');
