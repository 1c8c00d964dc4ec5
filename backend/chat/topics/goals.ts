/*
 * Asks newcomers what they want and answers with a first step towards it. The question goes out as
 * a list of checkboxes built from `goals`, and the ids that were ticked come back through the
 * `GOALS` postback, where one of them decides the reply.
 */
import { ask, next, open, type Reply, say } from '../replies';
import type { Topic } from './topic';

/**
 * `text` is the label of the checkbox, `answer` what is said once it is chosen.
 */
type Goal = { text: string; answer: Reply };

/** What newcomers can wish for, with what comes of it. */
const goals: Record<string, Goal> = {
  control_spending: {
    text: 'Control my spending',
    answer: {
      text: 'Spending first. I’ll be watching those “little treats”.',
      quick_replies: [ask('This month’s spending', 'spending this month'), ask('Weekend budget')],
    },
  },
  cash_advance: {
    text: 'Get a cash advance',
    answer: {
      text: 'Money before payday it is.',
      buttons: [open('See my options', 'goto_salary_advance_tab')],
    },
  },
  credit_score: {
    text: 'Build my credit score',
    answer: {
      text: 'Ooh, a long game. I like it.',
      buttons: [open('My credit score', 'goto_credit_score_tab')],
    },
  },
  money_habits: {
    text: 'Learn better money habits',
    answer: {
      text: 'Good habits start with looking at the bad ones.',
      quick_replies: [say('Swipe my spends', 'PLAY_SPENDS'), say('Roast me 🔥', 'ROAST')],
    },
  },
  dont_know: {
    text: 'No idea yet',
    answer: {
      text: 'Honest! Let’s just have a look around, then.',
      quick_replies: next('balance', 'help'),
    },
  },
};

/**
 * The ids sent here are the keys looked up when the postback arrives, so adding an entry to
 * `goals` is enough to offer it and to answer it.
 */
const question: Reply = {
  text: 'That’s me',
  json_payload: {
    class: 'FenuBot::Messages::Onboarding::MultipleChoiceGoals',
    text: 'That’s me',
    postback: 'GOALS',
    checkbox: { items: Object.entries(goals).map(([id, { text }]) => ({ id, text })) },
  },
};

export const wishes: Topic = {
  asked: [/\bmy goals\b|\bhelp me with$|\bwhat (?:do i want|should you help)\b/],
  answer: () => ['What do you want from me? Pick as many as you like.', question],
  postbacks: {
    // Ticked boxes arrive as the text 'true'. With several, the order of `goals` decides, not the
    // order of ticking: credit score and spending together give the answer on spending. With none,
    // `dont_know` steps in.
    GOALS: (_, chosen) => {
      const first = Object.keys(goals).find(id => chosen[id] === 'true') ?? 'dont_know';
      return ['Noted, all of it.', goals[first]!.answer];
    },
  },
};
