/*
 * Compares money in with money out, and turns the difference into answers about what was kept,
 * what could be saved and how big a cushion should be. The figures come from the helpers in
 * `moved`, and the functions here choose the period, work in cents and format amounts with `cash`
 * from the talk. `kept` looks at one period, whereas `canSave` works from a monthly figure.
 */
import { sum } from '../../money/amounts';
import { leftOver, potsOf, received, savingsMoved, spent, usually } from '../figures/moved';
import { whole } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Tale, Talk } from '../replies';
import type { Topic } from './topic';

/** What came in against what went out. */
function kept(talk: Talk, { past, words }: Question): Tale {
  const { cash, now } = talk;
  // Asking what is usual overrides any past period that was found in the question, and the answer
  // then falls back to last month. The same fallback serves questions that name no period.
  const isUsual = /\b(?:usually|normally|typically)\b/.test(words);
  const period = (!isUsual && past) || whole('month', -1, now, 'last month');
  // Spending is summed as a negative amount, so the minus sign makes `went` positive and lets the
  // next line subtract it.
  const [came, went] = [sum(received(talk, period)), -sum(spent(talk, period))];
  const rest = came - went;
  // The sign is moved into the words. With 300000 cents in and 320000 out, `rest` is -20000, and
  // the text speaks of 200 more than came in. A difference of zero counts as money that stayed.
  const verdict = rest < 0 ? `${cash(-rest)} more than you had coming` : `${cash(rest)} stayed with you`;
  const { put } = savingsMoved(talk, period);
  // The savings are a side remark for questions with a word starting in "sav", and they do not
  // change the verdict.
  const aside = /\bsav/.test(words) ? ` ${cash(put)} went into savings.` : '';
  return `${cash(came)} came in ${period.name}, and ${cash(went)} went out: ${verdict}.${aside}`;
}

/** "How much can I save a month?", "I want to save $200 a month, is that possible?" */
function canSave(talk: Talk, { price, rate, amount }: Question): Tale {
  const { cash } = talk;
  const rest = leftOver(talk);
  // `??` moves on only from null or undefined, so a price of 0 is kept and does not give way to
  // the rate. The next line then treats 0 like no amount at all and adds no verdict.
  const wanted = price ?? rate?.cents ?? amount;
  // An amount equal to what is left still works. With 15000 cents left over, 15000 would "work"
  // and 20000 would "be a stretch".
  const verdict = wanted ? ` So ${cash(wanted)} would ${wanted <= rest ? 'work' : 'be a stretch'}.` : '';
  // Exactly zero falls into the second answer. There `rest` is zero or less, so a positive amount
  // asked about comes out as a stretch.
  return rest > 0
    ? `About ${cash(rest)} a month was left over lately, after all you spent.${verdict}`
    : `Nothing was left over in the last three months: ${cash(-rest)} a month more went out than came in.${verdict}`;
}

/** What stays of what comes in. */
export const keeping: Record<string, Topic> = {
  canSave: {
    about: 'money',
    next: ['tips', 'savings'],
    asked: [
      /\bhow much (?:can|could) i (?:save|put away|put aside)\b(?!.*\b(?:if|by|without)\b)(?!.*_(?:sum|number|thing|bill))/,
      /\bsave _(?:sum|number) (?:a|per|each|every) month\b.*\b(?:possible|realistic|doable|ok|work|can i)\b/,
    ],
    examples: `
      how much do i save on average / how much do i usually save a month / how much can i save a month
      how much could i save each month / can i save _number a month / is it possible to save _number a month
      whats my savings rate / how much of my pay could i put away
    `,
    answer: canSave,
  },
  cushion: {
    examples: `
      how much should i have in savings / how big should my emergency fund be / how much should i keep for emergencies
      whats a good amount to have saved / do i have enough saved for emergencies
    `,
    about: 'money',
    next: ['savings', 'tips'],
    asked: [
      /\b(?:good|big|much)\b.*\b(?:emergency fund|cushion|rainy day fund)\b.*\b(?:for me|be|have|need)\b/,
      /\bhow much should (?:i|we) (?:be )?(?:keep\w*|have|sav\w+|put(?:ting)? (?:away|aside|by)|stash\w*|set(?:ting)? aside)\b(?!.*_(?:ahead|time))/,
    ],
    // The target is three times the usual month: 200000 cents of monthly spending gives a cushion
    // of 600000. The second figure adds up the savings pots, so the person can compare the two.
    answer: talk =>
      `Three months of spending is a good cushion: about ${talk.cash(3 * usually(talk, 'month'))} for you. You have ${talk.cash(sum(potsOf(talk.money)))} in savings.`,
  },
  kept: {
    heeds: ['pairs'],
    about: 'times',
    next: ['spending', 'left'],
    asked: [
      /\bsav(?:e|ed|ings?) (?:versus|or|against|compared (?:to|with)) (?:i |my )?spen|\bspen(?:d|t|ding) (?:versus|or|against|compared (?:to|with)) (?:i |my )?sav/,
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
      am i living within my means / am i living beyond my means / did i break even _past / cash flow / cash flow _past
      am i losing money / what came in and what went out _past
    `,
    answer: kept,
  },
};
