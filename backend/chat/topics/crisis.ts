/*
 * Answers people who write about wanting to die, about abuse or about gambling. Each answer starts
 * with a few kind words and ends with a helpline for the person's country, a button that calls it
 * and a way to a human. Numbers and wording live in one table, so the answers differ only in which
 * line they take from it. No figures or account details are mentioned.
 */
import { type Button, human, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

/**
 * `about` is the start of a sentence and has no full stop: the answers add either one or ", day
 * and night." to it.
 */
type Line = { number: string; about: string };
type Lines = { life: Line; safety: Line; gambling: Line; emergency: string };

/** Free, and open day and night. */
const lines: Record<'US' | 'GB', Lines> = {
  US: {
    life: { number: '988', about: 'You can call or text 988 at any hour, for free' },
    safety: { number: '1-800-799-7233', about: 'The domestic violence hotline is free and confidential' },
    gambling: { number: '1-800-426-2537', about: 'The gambling helpline is free and confidential' },
    emergency: '911',
  },
  GB: {
    life: { number: '116 123', about: 'You can call 116 123 at any hour, for free' },
    safety: { number: '0808 2000 247', about: 'The domestic abuse helpline is free and confidential' },
    gambling: { number: '0808 8020 133', about: 'The gambling helpline is free and confidential' },
    emergency: '999',
  },
};

/**
 * A country without an entry would give undefined, and the answers would fail when they take a
 * line from it. A new country therefore needs its full set first.
 */
const linesFor = ({ money }: Talk) => lines[money.person.country];

/**
 * The text keeps the number readable while the link holds digits only: "116 123" becomes
 * tel:116123. Letters would be lost in the link, so numbers have to be written in digits.
 */
const call = ({ number }: Line): Button => ({
  text: `Call ${number}`,
  type: 'deeplink',
  url: `tel:${number.replace(/\D/g, '')}`,
});

/**
 * Puts the call and the human side by side, so nobody is left with the phone as the only way to
 * go.
 */
const offer = (text: string, line: Line): Reply => ({ text, buttons: [call(line), human] });

/**
 * Plain text, because it is set into a larger pattern built with `RegExp`. There it stands inside
 * a group, which keeps its alternatives together, and the person has to come before the deed: "my
 * husband takes my money".
 */
const family =
  'husband|wife|boyfriend|girlfriend|partner|ex|dad|father|mum|mom|mother|parents|brother|sister|son|he|she';

/**
 * The patterns are wide, and their exceptions keep everyday talk out. "Hopeless with money" is no
 * despair, being afraid of one's balance is no abuse, and a question beginning with "how much" or
 * "show" passes the first gambling pattern, so that spending on bets can still be looked up.
 * Apostrophes are missing from the words, as in "dont" and "cant".
 */
export const crisis: Record<string, Topic> = {
  despair: {
    asked: [
      /\b(?:suicid\w*|overdos\w*|self harm\w*|(?:kill|hang|drown)(?:ing)? myself|(?:hurt|harm|cut)(?:t?ing)? myself)\b/,
      /\b(?:end|ending|take|taking|finish) (?:it all|(?:my|me) (?:own )?life)\b|\b(?:want to|wish|going to|thinking|think|about|feel like|ready)\b.*\b(?:end|ending) (?:it|things|everything)\b|\bjump(?:ing)? (?:off|in front of|from) (?:a|the)\b/,
      /\bi\b.*\b(?:want|rather|wish|better|easier|ready|feel like|deserve|thinking (?:of|about)|going)\b.*\b(?:to die|dying|dead|(?:not|never) (?:exist|wake up|be here|be alive|been born))\b(?! (?:of|to|for|broke|tired)\b)|\bwant to (?:just |simply )?(?:disappear|vanish)\b/,
      /\b(?:dont|not|no longer) want to (?:live|exist|wake up|go on|be (?:here|alive|around))\b|\b(?:tired|sick) of (?:living|life|being alive|existing)\b/,
      /\bcant (?:go on|carry on|keep going|take (?:it|this|much more)|do (?:it|this)|face (?:it|this|another day)|live like this)(?: like this)?(?: any ?more| any longer| much longer|$)/,
      /\b(?:point|reason) (?:in |of |to |for )?(?:living|live|going on|carrying on|being alive|being here|life)\b|\bnothing (?:left )?to live for\b|\b(?:isnt|not) worth living\b|\bnothing matters\b/,
      /\bno way out\b|\b(?:better off|easier|happier|care|miss me|notice)\b.*\b(?:without me|(?:if|when) (?:i|im) (?:was |were |am )?(?:gone|dead|died|disappeared|not (?:here|around)))\b|\bbetter off dead\b/,
      /\bhopeless\b(?! with money)|\bgiv(?:e|ing|en) up on (?:life|everything|myself)\b|\bwant (?:it|everything|this) (?:all )?to (?:stop|end|be over)\b/,
    ],
    // The emergency number goes into the text; the button calls the helpline.
    answer: talk => {
      const { life, emergency } = linesFor(talk);
      return [
        {
          text: `I’m so glad you said that, ${talk.name}. This matters more than any money, and you don’t have to carry it alone.`,
        },
        offer(`Please talk to somebody now. ${life.about}. If you’re in danger, call ${emergency}.`, life),
      ];
    },
  },
  abuse: {
    asked: [
      new RegExp(
        `\\b(?:${family})\\b.*\\b(?:hits?|hitting|beats?|beating|hurts?|hurting|threaten\\w*|controls?|controlling|abus\\w*|(?:wont|doesnt|never) lets? me|forc(?:es|ing|ed)|(?:tak|keep)(?:es?|ing)(?: taking)? (?:all |out )?(?:of )?(?:my )?(?:money|wages|pay|card))\\b`,
      ),
      /\b(?:scared|afraid|frightened|terrified) of (?:him|her|my \w+)\b(?!.*\bbalance)|\b(?:domestic|financial|economic) (?:violence|abuse)\b|\babused\b|\bget away from (?:him|her)\b|\bleave my (?:husband|wife|partner|boyfriend|girlfriend)\b/,
    ],
    answer: talk => {
      const { safety, emergency } = linesFor(talk);
      return [
        {
          text: `That isn’t okay, ${talk.name}, and it isn’t your fault. Your money is yours, and you deserve to be safe.`,
        },
        offer(`${safety.about}, day and night. If you’re in danger, call ${emergency}.`, safety),
      ];
    },
  },
  gambling: {
    asked: [
      /^(?!how (?:much|many|often)|what|show).*\b(?:gambl\w*|betting|bets?|casino|slots|slot machines?|roulette|poker|bookies|on the horses|scratch ?cards|blackjack)\b/,
      /\bstop (?:gambling|betting)\b/,
    ],
    // Gives no emergency number, unlike the other two answers.
    answer: talk => {
      const { gambling } = linesFor(talk);
      return [
        {
          text: `Thank you for telling me, ${talk.name}. It gets a hold of the best of people, and people do get out of it.`,
        },
        offer(`${gambling.about}, day and night. They’ve heard it all before.`, gambling),
      ];
    },
  },
};
