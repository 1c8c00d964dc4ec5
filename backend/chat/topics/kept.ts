import { sum } from '../../money/amounts';
import { type Period, whole } from '../reading/periods';
import type { Question } from '../reading/question';
import { ask, type Reply, type Talk } from '../replies';
import { received } from './pay';
import { savingsMoved } from './savings';
import { spent } from './spending';
import type { Topic } from './topic';

/** What came in against what went out. */
function kept(talk: Talk, period: Period): Reply[] {
  const { cash } = talk;
  const [came, went] = [sum(received(talk, period)), -sum(spent(talk, period))];
  const rest = came - went;
  const verdict = rest < 0 ? `${cash(-rest)} more than you had coming` : `${cash(rest)} stayed with you`;
  return [
    {
      text: `${cash(came)} came in ${period.name}, and ${cash(went)} went out: ${verdict}.`,
      quick_replies: [
        ask('Where did it go?', `spending ${period.name}`),
        ask('What’s left until then?', 'left until payday'),
      ],
    },
  ];
}

/** What has stayed with them in a month, on average over the last three. */
export function leftOver(talk: Talk): number {
  const { now } = talk;
  const months = { name: '', from: whole('month', -3, now, '').from, to: whole('month', -1, now, '').to };
  return Math.round((sum(received(talk, months)) + sum(spent(talk, months))) / 3);
}

/** "How much can I save a month?", "I want to save $200 a month, is that possible?" */
function canSave(talk: Talk, { price, words }: Question): Reply {
  const { cash } = talk;
  const rest = leftOver(talk);
  const wanted = price ?? 100 * Number(/\b(\d[\d.]*)\b/.exec(words)?.[1] ?? 0);
  const verdict =
    wanted === 0
      ? ''
      : wanted <= rest
        ? `So ${cash(wanted)} would work. `
        : `So ${cash(wanted)} would be a stretch. `;
  const text =
    rest > 0
      ? `About ${cash(rest)} a month was left over lately, after all you spent. ${verdict}`
      : `Nothing was left over in the last three months: ${cash(-rest)} a month more went out than came in. ${verdict}`;
  return { text: text.trim(), quick_replies: [ask('Tips to save', 'tips to save money'), ask('My savings')] };
}

/** What stays of what comes in. */
export const keeping: Record<string, Topic> = {
  putAndSpent: {
    about: 'times',
    asked: [
      /\bsav(?:e|ed|ings?) (?:versus|or|against|compared (?:to|with)) (?:i |my )?spen|\bspen(?:d|t|ding) (?:versus|or|against|compared (?:to|with)) (?:i |my )?sav/,
    ],
    answer: (talk, { past = whole('month', -1, talk.now, 'last month') }) => {
      const { put } = savingsMoved(talk, day => day >= past.from && day <= past.to);
      const text = `${talk.cash(put)} went into savings ${past.name}, and ${talk.cash(-sum(spent(talk, past)))} was spent.`;
      return {
        text,
        quick_replies: [ask('My savings'), ask('Biggest spends', `biggest spends ${past.name}`)],
      };
    },
  },
  canSave: {
    about: 'money',
    asked: [
      /\bhow much (?:can|could) i (?:save|put away|put aside)\b(?!.*\b(?:if|by|without)\b)(?!.*_(?:sum|number|thing|bill))/,
      /\bsave _(?:sum|number) (?:a|per|each|every) month\b.*\b(?:possible|realistic|doable|ok|work|can i)\b/,
    ],
    examples: `
      how much do i save on average / how much do i usually save a month
      how much can i save a month / how much could i save each month / can i save _number a month / is it possible to save _number a month / whats my savings rate
      how much of my pay could i put away
    `,
    answer: canSave,
  },
  kept: {
    about: 'times',
    asked: [
      /\b(?:usually|normally|typically)\b.*\bleft\b/,
      /\b(?:com(?:e|es|ing) in|earn\w*|income)\b.*\bthan\b.*\b(?:go(?:es|ing)? out|spend(?:ing)?)\b/,
      /\b(?:go(?:es|ing)? out|spend(?:ing)?)\b.*\bthan\b.*\b(?:com(?:e|es|ing) in|earn\w*|income)\b/,
      /\bincome and (?:my )?spending\b|\bi (?:earned|made) and\b.*\bspent\b/,
      /\b(?:percent|share|part|portion)\b.*\b(?:save|keep)$/,
      /\b(?:money|came|comes) in (?:and|versus)\b.*\bout\b/,
      /\b(?:came|come|comes|went|money) in and\b.*\bout\b|\bextra\b.*\bmonth\b/,
    ],
    examples: `
      am i spending more than i earn / do i spend more than i make / did i earn more than i spent _past
      how much more did i earn than spend _past / what was left over _past / how much was left over _past
      income minus spending _past / total income minus spending _past / money in and money out _past
      am i living within my means / am i living beyond my means / did i break even _past / cash flow
      cash flow _past / am i losing money / what came in and what went out _past
    `,
    answer: (talk, { past, words }) => {
      const isUsual = /\b(?:usually|normally|typically)\b/.test(words);
      return kept(talk, (!isUsual && past) || whole('month', -1, talk.now, 'last month'));
    },
  },
};
