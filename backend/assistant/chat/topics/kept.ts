/*
 * Answers what stays of somebody's income: what was kept in a period, what could be saved each
 * month, and how big a cushion should be. `kept` sets the income of one period against its
 * spending, while `canSave` goes by the monthly left-over of the last three months. Amounts are in
 * cents until `cash` writes them out.
 */
import { sum } from '../../../money/ledger/amounts';
import { leftOver, potsOf, received, savingsMoved, spent, usually } from '../figures/moved';
import { whole } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Tale, Talk } from '../replies';
import type { Topic } from './topic';

/** What came in against what went out. */
function kept(talk: Talk, { past, words }: Question): Tale {
  const { cash, now } = talk;
  // A question about what is usual gets last month as its example, even if it names a period
  // itself. The same month serves when no past period was understood.
  const isUsual = /\b(?:usually|normally|typically)\b/.test(words);
  const period = (!isUsual && past) || whole('month', -1, now, 'last month');
  // Spending is stored as negative amounts, so its sum is turned round to make both figures
  // positive.
  const [came, went] = [sum(received(talk, period)), -sum(spent(talk, period))];
  // With 300000 in and 320000 out the rest is -20000, told as $200 more than was coming in. A rest
  // of zero counts as money that stayed.
  const rest = came - went;
  const verdict = rest < 0 ? `${cash(-rest)} more than you had coming` : `${cash(rest)} stayed with you`;
  const { put } = savingsMoved(talk, period);
  // What went into savings is told just to those whose words speak of saving, such as “save” or
  // “savings”.
  const aside = /\bsav/.test(words) ? ` ${cash(put)} went into savings.` : '';
  return `${cash(came)} came in ${period.name}, and ${cash(went)} went out: ${verdict}.${aside}`;
}

/** "How much can I save a month?", "I want to save $200 a month, is that possible?" */
function canSave(talk: Talk, { price, rate, amount }: Question): Tale {
  const { cash } = talk;
  const rest = leftOver(talk);
  // A price goes before a rate, and a rate before a bare amount. If none was given, the answer has
  // no verdict.
  const wanted = price ?? rate?.cents ?? amount;
  // With 25000 left over a month, a wish for 20000 would work, and so would exactly 25000; 30000
  // would be a stretch. If nothing was left over, every positive wish is a stretch.
  const verdict = wanted ? ` So ${cash(wanted)} would ${wanted <= rest ? 'work' : 'be a stretch'}.` : '';
  return rest > 0
    ? `About ${cash(rest)} a month was left over lately, after all you spent.${verdict}`
    : `Nothing was left over in the last three months: ${cash(-rest)} a month more went out than came in.${verdict}`;
}

/** What stays of what comes in. */
export const keeping: Record<string, Topic> = {
  canSave: {
    about: 'money',
    next: ['tips', 'savings'],
    examples: `
      how much do i save on average / how much do i usually save a month / how much can i save a month
      how much could i save each month / can i save _number a month / is it possible to save _number a month
      whats my savings rate / how much of my pay could i put away / how much can i save monthly
      how much can i save _ahead / i want to save _number a month is that possible / how much can i save until then
      how much could i put aside every month / how much am i able to save
    `,
    answer: canSave,
  },
  cushion: {
    examples: `
      how much should i have in savings / how big should my emergency fund be / how much should i keep for emergencies
      whats a good amount to have saved / do i have enough saved for emergencies / whats a good emergency fund for me
      how much should i be saving
    `,
    about: 'money',
    next: ['savings', 'tips'],
    // The cushion is three times what usually goes out in a month: 200000 a month makes 600000. It
    // stands beside the sum of all savings pots, so that the two can be compared.
    answer: talk =>
      `Three months of spending is a good cushion: about ${talk.cash(3 * usually(talk, 'month'))} for you. You have ${talk.cash(sum(potsOf(talk.money)))} in savings.`,
  },
  kept: {
    heeds: ['pairs'],
    about: 'times',
    next: ['spending', 'left'],
    examples: `
      how much did i earn versus spend _past / did i spend more than i earned _past / am i spending more than i earn
      do i spend more than i make / did i earn more than i spent _past / how much more did i earn than spend _past
      what was left over _past / how much was left over _past / income minus spending _past
      total income minus spending _past / money in and money out _past / am i living within my means
      am i living beyond my means / did i break even _past / cash flow / cash flow _past / am i losing money
      what came in and what went out _past / how much went to savings versus spending _past
      is there more money coming in than going out / what portion of my wages do i save / what percent do i save
      how much came in versus went out _past / how much money went in and out _past / how much is usually left _time
      how much do i usually have left _time
    `,
    answer: kept,
  },
};
