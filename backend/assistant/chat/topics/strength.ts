/*
 * Runs a game in which the user guesses how strong their finances are, and explains the score
 * afterwards. Starting it stores a mode in memory.strength, a guess is then added beside it, and
 * the explanation compares that guess with the score. The mode must be set before the guess
 * arrives, since it decides whether the assistant answers. The score itself is worked out anew
 * from the money whenever it is needed.
 */
import { strengthOf } from '../../../money/ledger/strength';
import { ask, next, plural, say, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** The app's own levels, from their lowest score on. */
const levels: [from: number, text: string][] = [
  [80, 'thriving 💪'],
  [60, 'pretty good 👌'],
  [40, 'doing ok 👍'],
  [20, 'getting by 👉'],
  [0, 'surviving 🤞'],
];

/**
 * only_guess sends no score, only_reveal sends it with the earlier guess, and guess_to_reveal
 * sends the score alone.
 */
type Mode = 'only_guess' | 'only_reveal' | 'guess_to_reveal';

function game({ money, memory }: Talk, mode: Mode, text: string): Tale {
  // The spread keeps an earlier guess, which only_reveal reads below, and copes with there being
  // no memory yet.
  memory.strength = { ...memory.strength, mode };
  return {
    text,
    json_payload: {
      class: 'strengthometer',
      strengthometer_mode: mode,
      ...(mode !== 'only_guess' && {
        actual_fin_strength_value: strengthOf(money).score,
        reveal_outro_feature: 'FinancialStrength',
        reveal_outro_message_key: 'fin_strength_reveal',
      }),
      ...(mode === 'only_reveal' && { guessed_fin_strength_value: memory.strength.guess }),
    },
  };
}

/** Whose bank has just been linked has to wait for the truth: for as long as it takes to ask for it. */
const play = (talk: Talk) =>
  talk.money.person.bank?.isNew && talk.memory.strength?.guess === undefined
    ? game(
        talk,
        'only_guess',
        'I’ve only just met your money. You know it better: how strong are your finances?',
      )
    : game(talk, 'guess_to_reveal', 'How strong are your finances? You guess first, then I tell.');

/** What the assistant says to a guess. Where the game goes on by itself, it keeps quiet. */
export function noteGuess({ memory }: Talk, guess: number): Tale {
  const { mode } = memory.strength ?? {};
  memory.strength = { mode, guess };
  // An empty list says nothing; the guess has been stored by then.
  if (mode !== 'only_guess') return [];
  return {
    text: `${guess} out of 100. I’ve written it down, there’s no going back now.`,
    quick_replies: [say('Go on, tell me', 'STRENGTH_REVEAL'), ...next('balance', 'menu')],
  };
}

/**
 * Tests for undefined, so a guess of 0 still counts. For a score of 60, anything from 55 to 65 is
 * a good guess.
 */
const compared = (guess: number | undefined, score: number) => {
  if (guess === undefined) return '';
  if (Math.abs(guess - score) <= 5) return ` You said ${guess}. You know yourself!`;
  return guess > score
    ? ` You said ${guess}. I like the confidence.`
    : ` You said ${guess}. Be kinder to yourself!`;
};

/** What follows the truth: where it comes from. */
export function explainStrength({ money, memory, cash }: Talk): Tale {
  const { score, cushion, kept, sunk } = strengthOf(money);
  // Takes the first level the score reaches, so the list must run from high to low: 60 is “pretty
  // good”, 59 “doing ok”. The entry at 0 makes sure one is found.
  const [, level] = levels.find(([from]) => score >= from)!;
  // Rounded down: 2.9 months are told as 2, and 0.6 falls through to the balance or the debt.
  const months = Math.floor(cushion);
  const saved = Math.round(kept * 100);
  const reasons = [
    months > 0
      ? `What you have would last ${plural(months, 'month')} without pay.`
      : money.totalCents < 0
        ? `All together, you owe ${cash(-money.totalCents)} more than you have.`
        : `${cash(money.totalCents)} wouldn’t last a month without pay.`,
    saved > 0 ? `You kept ${saved}% of what came in.` : 'All that came in went out again.',
    sunk > 0 ? `That was below zero on ${plural(sunk, 'evening')}.` : 'You never went below zero.',
  ];
  return [
    `${score} out of 100: ${level}.${compared(memory.strength?.guess, score)}`,
    {
      text: `Going by the last three months:\n${reasons.join('\n')}`,
      quick_replies: [
        ask('How do I get stronger?', 'how can i save money'),
        ask('Where did it all go?', 'spending last month'),
        say('Show me again', 'STRENGTH_REVEAL'),
      ],
    },
  ];
}

/**
 * STRENGTH_REVEAL must match the code given to say above.
 */
export const strength: Topic = {
  about: 'money',
  asked: [/\bstrength(?: game|ometer)\b/],
  examples: `
    how strong are my finances / how strong am i financially / financial strength / guess my financial strength
    strength game / play the strength game / strengthometer / how healthy are my finances / financial health
    financial health check / money health check / am i financially healthy / is my money in good shape
    how fit are my finances / rate my finances / give my finances a score / whats my financial score
    let me guess how strong i am
  `,
  answer: play,
  postbacks: { STRENGTH: play, STRENGTH_REVEAL: talk => game(talk, 'only_reveal', 'Drum roll, please…') },
};
