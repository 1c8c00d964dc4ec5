/*
 * Runs the roast, a mode in which the chat makes jokes about the user's own spending until told to
 * stop. The state lives in the talk's memory: theme says that the mode is on, and roast holds its
 * id, its start and its number of rounds. A round collects the jokes that the last 30 days bear
 * out and picks one. Ending the mode clears that state and, after more than one round, files the
 * session in memory.roasts and offers to share it. Buttons get here by postback, typed words by
 * inRoast.
 */
import { randomUUID } from 'node:crypto';
import { sum } from '../../../money/ledger/amounts';
import { spent } from '../figures/moved';
import { findSubject } from '../reading/mentions';
import { lastDays } from '../reading/periods';
import { next, noAccounts, say, scene, type Tale, type Talk } from '../replies';
import { shareOffer } from '../sharing';
import type { Topic } from './topic';

/**
 * The second values have to stay the same as the postback keys of the roast topic below, or the
 * buttons lead nowhere.
 */
const again = [say('Again! 🔥', 'ROAST'), say('Enough, be nice', 'ROAST_END')];

/**
 * The total is already formatted as money, so the lines can print it as it is.
 */
type Habit = { total: string; times: number; place: string; name: string };

/** What can be said of a month’s payments, and how many of them it takes. The figures are true, the manners are not. */
const burns: [on: string, least: number, line: (habit: Habit) => string][] = [
  ['coffee', 5, of => `${of.total} on coffee in a month. That’s not a habit, that’s a second phone bill.`],
  [
    'takeaway',
    4,
    of => `${of.times} takeaways in 30 days. Your kitchen called. It wants to know if you’ve moved out.`,
  ],
  ['taxi', 3, of => `${of.total} on rides. You have legs, ${of.name}. I’ve seen no refund for them.`],
  ['pub', 3, of => `${of.total} at ${of.place}. At this point they should name a stool after you.`],
  ['shopping', 3, of => `${of.total} on shopping. “Treat yourself” was meant as advice, not as a job title.`],
  ['gym', 1, of => `${of.total} for the gym. Love how you support a local business you never visit.`],
  ['overdraft', 1, of => `${of.total} in bank charges. They could at least send flowers.`],
];

/**
 * Each entry of burns is tried on its own: its word is looked up as a subject, and its line is
 * used only if the last 30 days hold enough payments. With a least of 5, four coffees give no
 * line. Five at -400 cents give one with a total of 2000 cents, as the minus sign turns spending
 * positive. The result may be empty.
 */
function burnsFor(talk: Talk): string[] {
  const { money, cash, now, name } = talk;
  return burns.flatMap(([on, least, line]) => {
    const { subject } = findSubject(on, money);
    const list = subject ? spent(talk, lastDays(30, now), subject) : [];
    const [latest] = list;
    if (!latest || list.length < least) return [];
    return line({ total: cash(-sum(list)), times: list.length, place: latest.description, name });
  });
}

function roast(talk: Talk): Tale {
  const { memory, money, pick } = talk;
  // Leaving here keeps the memory untouched, so the mode doesn't start without an account to read.
  if (money.accounts.length === 0) {
    return ['With no bank to read, I’m all fire and no fuel.', noAccounts(talk)];
  }
  // Has to be read before the theme is set below. A record left from a roast that another theme
  // has replaced counts as new too, and gets a fresh id and a count from zero.
  const isNew = memory.theme !== 'roast' || !memory.roast;
  if (isNew) memory.roast = { id: randomUUID(), since: talk.now.toISOString(), rounds: 0 };
  memory.roast!.rounds++;
  memory.theme = 'roast';
  const lines = burnsFor(talk);
  const line = lines.length
    ? pick(lines)
    : 'Your spending is so sensible I have nothing. This is the worst day of my life.';
  // The picture and the slow build-up are for the first round only; later rounds go straight to
  // the joke.
  if (!isNew) return { text: line, quick_replies: again, json_payload: { avatar_emoji: '😈' } };
  return [
    {
      photo_url: scene('roast'),
      descriptive_text: 'A flame on a dark red background',
      text: 'Roast mode: on. Remember, you asked for this.',
      json_payload: { avatar_emoji: '😈' },
    },
    { text: 'Let me just scroll through your transactions…', json_payload: { delay_ms: 3000 } },
    'Oh no.',
    { text: line, quick_replies: again },
  ];
}

function endRoast(talk: Talk): Tale {
  const { memory, name, money } = talk;
  // Taken out before the memory is cleared in the next lines. The defaults cover a press on the
  // button when no roast is going on: zero rounds means that nothing is stored or shared.
  const { id = '', since = '', rounds = 0 } = memory.roast ?? {};
  memory.theme = undefined;
  memory.roast = undefined;
  // What is shared leaves out the first round.
  const canBeShared = rounds > 1;
  // At most ten sessions are kept: the last nine and this one. With ten stored already, the oldest
  // drops out.
  if (canBeShared)
    memory.roasts = [...(memory.roasts ?? []).slice(-9), { id, since, until: talk.now.toISOString() }];
  const paid = money.bills.filter(({ state }) => state === 'confirmed').length;
  const praise =
    paid > 0 ? `You keep up with ${paid} bills and still find time to talk to me.` : 'You showed up.';
  return [
    `Okay, okay. Truth is, you’re doing fine, ${name}. ${praise} 💚`,
    ...(canBeShared ? [shareOffer(talk, id)] : []),
    { text: 'Back to normal?', quick_replies: next('balance', 'left') },
  ];
}

/** In roast mode even a plain answer starts with a remark. */
export const remark = ({ pick }: Talk): Tale =>
  pick(['You really want to see this? Fine.', 'Brace yourself.', 'I’d sit down for this one.']);

export const roasts: Record<string, Topic> = {
  roast: {
    examples: `
      roast / roast me / roast my spending / roast my money / roast mode / be mean / make _thing of me / be mean to me
      make _thing of my spending / insult me / give me a roast / tell me off / judge me / how bad am i with money
    `,
    answer: roast,
    postbacks: { ROAST: roast, ROAST_END: endRoast },
  },
};

/** While it lasts, "another" and "enough" are about the roast. */
export function inRoast(words: string, talk: Talk): Tale | undefined {
  // Undefined means that the message isn't about the roast. "Again", "more" and "another" count
  // only at the start, the words for stopping anywhere. The start is tested first, so "again, no
  // mercy" brings another round.
  if (talk.memory.theme !== 'roast') return undefined;
  if (/^(?:again|more|another)\b/.test(words)) return roast(talk);
  return /\b(?:stop|enough|be nice|ouch|mercy)\b/.test(words) ? endRoast(talk) : undefined;
}
