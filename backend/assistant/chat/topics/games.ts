import { sum } from '../../../money/ledger/amounts';
import { iconOf } from '../../../pictures';
import { spent } from '../figures/moved';
import { lastDays } from '../reading/periods';
import { drawn, HERE, next, picture, type Reply, say, type Tale, type Talk, toReplies } from '../replies';
import type { Topic } from './topic';

/** A deck of recent transactions that the user judges by swiping. */
function swipeSpends(talk: Talk): Tale {
  const { memory, cash, money, pick } = talk;
  const recent = spent(talk, lastDays(14, talk.now)).filter(({ category }) => category.id !== '3');
  const deck = recent.filter(({ id }) => !memory.judged[id]).slice(0, 5);
  if (recent.length === 0) return 'Nothing to swipe yet. Go and buy something silly. (Don’t.)';

  if (deck.length === 0) {
    const regretted = money.transactions.filter(({ id }) => memory.judged[id] === 'regret');
    const text = regretted.length
      ? `You’ve judged them all! You regret ${cash(-sum(regretted))} of it. Growth.`
      : 'You’ve judged them all, and you regret nothing. Iconic.';
    return { text, quick_replies: next('biggest', 'balance') };
  }

  memory.games += 1;
  return [
    pick(['Worth it, or regret it? Be honest, I’ve seen it all.', 'Time to judge your own choices.']),
    'Swipe right for “worth it”, left for “regret it”.',
    {
      text: deck.map(({ description, cents }) => `${description}: ${cash(-cents)}`).join('\n'),
      json_payload: {
        class: 'FenuBot::Zorbin',
        zorbin_session_id: memory.games,
        unrated_transactions: deck.map(({ id, description, cents, merchant, category }) => ({
          id,
          description,
          formatted_amount: cash(-cents),
          icon: iconOf(HERE, { merchant, category }),
        })),
      },
    },
  ];
}

export function swipeBills({ money, cash }: Talk): Tale {
  const bills = money.bills.filter(({ state }) => state === 'confirmed');
  if (bills.length === 0) return 'You have no bills to swipe. Living the dream!';
  return [
    'Keep it or ditch it? I won’t cancel anything, I’m just taking notes.',
    'Swipe right to keep a bill, left to ditch it.',
    drawn('Shared::BillZwiddle', bills.map(({ name, cents }) => `${name}: ${cash(cents)}`).join('\n'), {
      bills: bills.map(({ id, name, cents, schedule, merchant }) => ({
        id,
        description: name,
        amount: cents / 100,
        display_amount: cash(cents),
        schedule,
        icon: picture(`pictures/merchant-${merchant.key}.svg`),
      })),
    }),
  ];
}

export const rateMe: Reply = {
  text: 'Quick one, while I have you: is this any use?',
  quick_replies: next('balance', 'menu'),
  json_payload: {
    class: 'FenuBot::BotResponseRating',
    request_text: 'Rate this answer',
    question: 'Was this answer useful?',
    useful: {
      question: 'Yay! What did you like?',
      options: [
        { key: 'clear', text: 'It was clear' },
        { key: 'funny', text: 'It made me smile' },
        { key: 'other', text: 'Something else' },
      ],
    },
    not_useful: {
      question: 'Ouch. What went wrong?',
      options: [
        { key: 'misunderstood', text: 'You misunderstood me' },
        { key: 'wrong_numbers', text: 'The numbers are off' },
        { key: 'other', text: 'Something else' },
      ],
    },
    free_typed_reply_question: 'Tell me more. I can take it.',
  },
};

export const QUIZ_ROOT = 1;
const skippable = {
  skip_postback: 'QUIZ_SKIP',
  skip_confirmation_modal: 'transactions_pulling_modal',
};
// The slider finds its answers by these exact texts.
const moods = ["I'm f**ked 😭", 'Not so good 😢', 'I get by 😐', 'On top of it 🙂', 'SO GOOD 😃'];

const card = (text: string, next: number): Tale => ({
  text,
  quick_replies: ['👍', '👎'].map(answer => say(answer, `QUIZ#step=${next}`)),
  json_payload: { ...skippable, class: 'swipeable' },
});

/** The questions that pass the time while a new bank is read. Each answer's postback names the next step. */
const steps: ((talk: Talk, answer?: string) => Tale)[] = [
  ({ name }) => [
    {
      text: `We’re connected, ${name}! I’m putting my reading glasses on.`,
      json_payload: { avatar_emoji: '🤓' },
    },
    { text: 'Ooh. Lots of transactions.', json_payload: { delay_ms: 3000 } },
    {
      text: 'While I read: how do you feel about your money?',
      quick_replies: moods.map((text, i) => say(text, `QUIZ#step=1#mood=${i}`)),
      json_payload: { ...skippable, class: 'emoji_slider' },
    },
  ],
  (_, mood) => [
    {
      0: 'Okay. Deep breath. That’s exactly what I’m here for.',
      1: 'Thanks for being honest. We’ll get there.',
      2: 'Getting by is underrated.',
      3: 'Love that for you.',
      4: 'Teach me your ways!',
    }[mood ?? ''] ?? 'Noted. Moving swiftly on.',
    'Now swipe: right for yes, left for no.',
    card('I check my balance with one eye closed 🙈', 2),
  ],
  () => [card('I’ve bought something at 2am and forgotten it 📦', 3)],
  () => [card('I know what I spent last week 🔮', 4)],
  () => ({
    text: 'Last one. What should I help with first?',
    quick_replies: ['Spend less', 'Save more', 'Dodge overdrafts', 'Just be funny'].map(text =>
      say(text, 'QUIZ#step=5'),
    ),
    json_payload: { ...skippable, class: 'stacked' },
  }),
  () => ['Done! And I’ve finished reading.', reading],
];
const reading: Reply = {
  text: 'Shall we start with where it all goes?',
  quick_replies: next('spending', 'balance', 'roastMe'),
};

export function quiz(talk: Talk, step: number, answer?: string): Tale {
  const isOver = step >= steps.length - 1;
  talk.memory.quizStep = isOver ? undefined : step;
  const told = (steps[step] ?? steps.at(-1)!)(talk, answer);
  return toReplies(told).map(each => ({ ...each, flow_root_id: QUIZ_ROOT }));
}

function skipQuiz({ memory }: Talk): Tale {
  memory.quizStep = undefined;
  return ['Straight to business. I respect it.', reading];
}

export const games: Record<string, Topic> = {
  swipeSpends: {
    examples: `
      zorbin / play zorbin / swipe / swipe my spending / i want to swipe / let me swipe / lets play / play
      play a _thing / can we play a _thing / judge my spends
    `,
    answer: swipeSpends,
    postbacks: { PLAY_SPENDS: swipeSpends },
  },
  swipeBills: {
    examples: 'swipe bills / swipe through my bills / let me swipe my bills / play with my bills',
    answer: swipeBills,
    postbacks: { PLAY_BILLS: swipeBills },
  },
  quiz: {
    examples: `
      quiz / quiz me / start quiz / do the quiz / give me a quiz / ask me something / ask me questions
    `,
    answer: talk => quiz(talk, 0),
    postbacks: { QUIZ: (talk, { step, mood }) => quiz(talk, Number(step), mood), QUIZ_SKIP: skipQuiz },
  },
  rating: {
    asked: [/\bfeedback\b/],
    examples: `
      rate / rate you / rate this / rate this answer / rate the app / rate fenu / i want to rate you / let me rate you
      give feedback / feedback / i have feedback / leave a review / i want to leave a review
    `,
    answer: () => rateMe,
  },
};

/** A swiped card can also be answered by typing. */
export const inQuiz = (words: string, talk: Talk) =>
  talk.memory.quizStep !== undefined && words === 'no' ? quiz(talk, talk.memory.quizStep + 1) : undefined;
