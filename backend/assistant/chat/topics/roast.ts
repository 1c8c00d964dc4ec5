import { randomUUID } from 'node:crypto';
import { sum } from '../../../money/ledger/amounts';
import { spent } from '../figures/moved';
import { findSubject } from '../reading/mentions';
import { lastDays } from '../reading/periods';
import { next, noAccounts, say, scene, type Tale, type Talk } from '../replies';
import { shareOffer } from '../sharing';
import type { Topic } from './topic';

const again = [say('Again! 🔥', 'ROAST'), say('Enough, be nice', 'ROAST_END')];

/** What can be said about someone's last 30 days. The figures are true, the manners are not. */
function burns(talk: Talk): string[] {
  const { cash } = talk;
  const month = lastDays(30, talk.now);
  const on = (word: string) => {
    const { subject } = findSubject(word, talk.money);
    const list = subject ? spent(talk, month, subject) : [];
    return { cents: -sum(list), times: list.length, place: list[0]?.description };
  };
  const [coffee, takeaway, rides, drinks, shopping, gym, fees] = [
    on('coffee'),
    on('takeaway'),
    on('taxi'),
    on('pub'),
    on('shopping'),
    on('gym'),
    on('overdraft'),
  ];

  const lines: [boolean, string][] = [
    [
      coffee.times > 4,
      `${cash(coffee.cents)} on coffee in a month. That’s not a habit, that’s a second phone bill.`,
    ],
    [
      takeaway.times > 3,
      `${takeaway.times} takeaways in 30 days. Your kitchen called. It wants to know if you’ve moved out.`,
    ],
    [
      rides.times > 2,
      `${cash(rides.cents)} on rides. You have legs, ${talk.name}. I’ve seen no refund for them.`,
    ],
    [
      drinks.times > 2,
      `${cash(drinks.cents)} at ${drinks.place}. At this point they should name a stool after you.`,
    ],
    [
      shopping.times > 2,
      `${cash(shopping.cents)} on shopping. “Treat yourself” was meant as advice, not as a job title.`,
    ],
    [gym.times > 0, `${cash(gym.cents)} for the gym. Love how you support a local business you never visit.`],
    [fees.times > 0, `${cash(fees.cents)} in bank charges. They could at least send flowers.`],
  ];
  return lines.filter(([isTrue]) => isTrue).map(([, line]) => line);
}

function roast(talk: Talk): Tale {
  const { memory, money, pick } = talk;
  if (money.accounts.length === 0) {
    return ['With no bank to read, I’m all fire and no fuel.', noAccounts(talk)];
  }
  const isNew = memory.theme !== 'roast';
  const since = talk.now.toISOString();
  memory.roast =
    isNew || !memory.roast
      ? { id: randomUUID(), since, rounds: 1 }
      : { ...memory.roast, rounds: memory.roast.rounds + 1 };
  memory.theme = 'roast';
  const lines = burns(talk);
  const line = lines.length
    ? pick(lines)
    : 'Your spending is so sensible I have nothing. This is the worst day of my life.';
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
  memory.theme = undefined;
  const { roast: over } = memory;
  memory.roast = undefined;
  // What is shared leaves out the first round.
  const canBeShared = over !== undefined && over.rounds > 1;
  if (canBeShared) {
    const { id, since } = over;
    memory.roasts = [...(memory.roasts ?? []).slice(-9), { id, since, until: talk.now.toISOString() }];
  }
  const paid = money.bills.filter(({ state }) => state === 'confirmed').length;
  const praise =
    paid > 0 ? `You keep up with ${paid} bills and still find time to talk to me.` : 'You showed up.';
  return [
    `Okay, okay. Truth is, you’re doing fine, ${name}. ${praise} 💚`,
    ...(canBeShared ? [shareOffer(talk, over.id)] : []),
    { text: 'Back to normal?', quick_replies: next('balance', 'left') },
  ];
}

/** In roast mode even a plain answer starts with a remark. */
export const remark = ({ pick }: Talk): Tale =>
  pick(['You really want to see this? Fine.', 'Brace yourself.', 'I’d sit down for this one.']);

export const roasts: Record<string, Topic> = {
  roast: {
    examples: `
      roast / roast me / roast my spending / roast my money / roast mode / please roast me / be mean to me
      be mean / make _thing of me / make _thing of my spending / insult me / give me a roast / tell me off
      judge me / how bad am i with money
    `,
    answer: roast,
    postbacks: { ROAST: roast, ROAST_END: endRoast },
  },
};

/** While it lasts, "another" and "enough" are about the roast. */
export function inRoast(words: string, talk: Talk): Tale | undefined {
  if (talk.memory.theme !== 'roast') return undefined;
  if (/^(?:again|more|another)\b/.test(words)) return roast(talk);
  return /\b(?:stop|enough|be nice|ouch|mercy)\b/.test(words) ? endRoast(talk) : undefined;
}
