/*
 * Answers what has been put aside, what could be, and what was left of the money that came in.
 * Figures come from the ledger helpers as cents: potsOf lists the savings, savingsMoved tells what
 * went in and out of them, and received, spent and leftOver cover the rest. The functions choose a
 * period and pots from the question and then fit the sentence to the signs and zeros they find.
 * Questions about savings close with the state of the wallet's goal, unless there are no pots or
 * two periods are compared.
 */
import { sum } from '../../../money/ledger/amounts';
import { leftOver, potsOf, received, savingsMoved, spent, usually } from '../figures/moved';
import { lastDays, whole } from '../reading/periods';
import type { Question } from '../reading/question';
import { goTo, next, open, type Reply, scene, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

const withUs = /\b(?:with|in|through|by) (?:you|fenu|this app|the app)\b/;
const taking =
  /\bleft (?:my |the )?savings\b|\b(?:take|took|taken|withdr\w+|went|gone|go|came|come|moved?|spen[dt]) .*(?:out|from)\b/;
const setGoal = open('Set a goal', 'MENU_SET_GOAL');

/** What the wallet is for, and how far it has come. */
function goalOf({ money: { wallet }, cash }: Talk): Reply {
  // Progress is shown for a single goal only. With more than one, the text gives just their
  // number.
  const [goal, ...others] = wallet.goals;
  if (!goal)
    return {
      text: 'No goal yet. Saving goes better when it’s for something: what’s yours?',
      buttons: [setGoal],
    };
  // The goal's amount is in whole units of money and the wallet's in cents. Rounding is needed
  // because 19.99 * 100 falls just short of 1999 in floating point. A goal without an amount gives
  // 0, which means no target.
  const wanted = Math.round(Number(goal.amount ?? 0) * 100);
  // The whole wallet is measured against the goal. With 50000 wanted and 20000 in it, both sums
  // are shown; from 50000 on it is reached. Without a target only the balance appears, as any
  // wallet would otherwise count as full.
  const progress =
    wanted > 0 && wallet.cents >= wanted
      ? 'you’ve made it 🎉'
      : `${cash(wallet.cents)}${wanted > 0 ? ` of ${cash(wanted)}` : ''}.`;
  return {
    text: others.length > 0 ? `You’re saving for ${others.length + 1} things.` : `${goal.name}: ${progress}`,
    buttons: [goTo('My goal', 'SaveScreen')],
  };
}

function saved(talk: Talk, { past, other, subject, words }: Question): Tale {
  const { money, cash, now } = talk;
  const isWithUs = withUs.test(words);
  // "With you" narrows the pots to the app's own wallet; otherwise every savings pot counts.
  const ours = potsOf(money).filter(({ id }) => !isWithUs || id === 'wallet');
  // An account that the question names goes before both, even before "with you".
  const pots = subject?.account ? [subject.account] : ours;
  if (pots.length === 0)
    return {
      text: `No savings${isWithUs ? ' with me' : ' that I can see'}. Every empire starts with ${cash(1_000)}, though.`,
      buttons: [setGoal],
      quick_replies: next('left'),
    };
  // Two periods are compared by what was put in alone. What was taken out and what is there now
  // stay out of it.
  if (past && other) {
    const sums = [past, other].map(time => `${cash(savingsMoved(talk, time, pots).put)} ${time.name}`);
    return { text: `You put away ${sums.join(', and ')}.`, quick_replies: next('savings') };
  }
  const isOut = taking.test(words);
  // Used when no time was asked about. Questions about taking money out aren't held to the last
  // month, as a withdrawal may lie further back.
  const lately = isOut
    ? { name: 'as far as I can see', from: '', to: money.today }
    : { ...lastDays(31, now), name: 'in the last month' };
  const { name } = past ?? lately;
  // The movements are counted over the same pots as the balance below, so both halves of the
  // answer speak of the same accounts.
  const { put, taken } = savingsMoved(talk, past ?? lately, pots);
  const held = `${cash(sum(pots))} in ${pots.map(each => each.name).join(' and ')}`;
  const came = `${cash(put)} went in ${name}${taken > 0 ? `, and ${cash(taken)} came out` : ''}`;
  // The order follows the question. Asked about a time, with 5000 put in and 20000 there, it gives
  // the 5000 first and then what that makes. Without a time the balance leads and the movement
  // follows. If nothing was put in, the thanks are left out.
  const text = isOut
    ? `${taken > 0 ? `You took out ${cash(taken)}` : 'Nothing was taken out'} ${name}. There’s ${held}.`
    : put === 0
      ? `${held}.${past ? ` Nothing was added ${name}.` : ''}`
      : `${past ? `${came}. That makes ${held}` : `${held}. ${came}`}. Future you says thanks 🐷`;
  const pig = { photo_url: scene('savings'), descriptive_text: 'A pig on a pink background' };
  // The picture comes only with good news: money was put in, and the question wasn't about taking
  // it out. Otherwise the spread value is false, which adds no fields.
  return [{ ...(put > 0 && !isOut && pig), text }, goalOf(talk)];
}

/** What came in against what went out. */
function kept(talk: Talk, { past, words }: Question): Tale {
  const { cash, now } = talk;
  const isUsual = /\b(?:usually|normally|typically)\b/.test(words);
  // A question about what is usual is answered with last month, even if it names another time.
  // Last month also stands in when no time is named.
  const period = (!isUsual && past) || whole('month', -1, now, 'last month');
  // Spending is negative in the ledger, so the minus sign makes both figures positive and the
  // subtraction below works.
  const [came, went] = [sum(received(talk, period)), -sum(spent(talk, period))];
  const rest = came - went;
  // With 300000 in and 280000 out, 20000 stayed. With 320000 out the rest is -20000, and the sign
  // is turned so that the sentence can say "more".
  const verdict = rest < 0 ? `${cash(-rest)} more than you had coming` : `${cash(rest)} stayed with you`;
  const { put } = savingsMoved(talk, period);
  // Savings are mentioned only if the question has a word that begins with "sav".
  const aside = /\bsav/.test(words) ? ` ${cash(put)} went into savings.` : '';
  return `${cash(came)} came in ${period.name}, and ${cash(went)} went out: ${verdict}.${aside}`;
}

/** "How much can I save a month?", "I want to save $200 a month, is that possible?" */
function canSave(talk: Talk, { price, rate, amount }: Question): Tale {
  const { cash } = talk;
  const rest = leftOver(talk);
  // The first one found counts: a price, then the cents of a rate, then a bare amount.
  const wanted = price ?? rate?.cents ?? amount;
  // An amount equal to what is left over still works. With a negative rest any positive amount is
  // a stretch. Without an amount there is no verdict.
  const verdict = wanted ? ` So ${cash(wanted)} would ${wanted <= rest ? 'work' : 'be a stretch'}.` : '';
  return rest > 0
    ? `About ${cash(rest)} a month was left over lately, after all you spent.${verdict}`
    : `Nothing was left over in the last three months: ${cash(-rest)} a month more went out than came in.${verdict}`;
}

/** What is put aside, what could be, and what stays of what comes in. */
export const savings: Record<string, Topic> = {
  savingsGoal: {
    examples: `
      goals / setup savings goals / i want to save for _thing / saving for _thing / i have a savings goal
    `,
    // Only somebody with a goal can change one, so the others get goalOf, which then asks what
    // they want to save for.
    answer: talk =>
      talk.money.wallet.goals.length > 0
        ? {
            text: 'Tap your goal there, and it’s yours to change or to delete.',
            buttons: [goTo('My goals', 'SaveScreen'), setGoal],
          }
        : goalOf(talk),
  },
  savings: {
    heeds: ['pairs'],
    called: 'my savings',
    about: 'times',
    next: ['balance', 'left'],
    asked: [
      /\b(?:sav(?:e|ed|ings?)|put (?:away|aside|by)|stashed) (?:up |so far )*(?:with|in|through) (?:you|fenu|this app|the app)\b/,
    ],
    examples: `
      did i save more than _past / did i save less than _past / did i save more _past or _past
      how much more did i save _past than _past / savings / my savings / how much is in my rainy day fund
      how much have i saved so far / have you saved me any money / how much money have i saved
      how much do i have saved / how much savings do i have / how much did i put away _past / whats my savings balance
      my nest egg / _thing bank / do i have any savings / do i have savings / did i save anything _time
      did i save any money _past / am i saving enough / am i saving anything / how are my savings doing
      hows my saving going / how much did my savings grow / did my savings go up / set a goal / save for a _thing
      i want to save for a _thing / im saving for a _thing / start saving / emergency fund / have i saved much
      have i managed to save / how much do i save / how much do i save each month / how much went into savings _past
      whats the balance of my savings account / what have i got saved / what have i got put by / what do i have saved up
      how much is saved up / how much is in the pot / show savings / savings so far / savings total
      i want to save up for a _thing / i want to put money aside / how can i start saving / i want to save _number
      can i set a savings goal / create a savings goal / new goal / am i close to my goal / saving for a deposit
      how much did i stash / how much did i stash _time / how much have i stashed / how much did i tuck away
      how much did i set aside _past / whats the pot at / where are my savings at / am i putting enough away
      how much have i squirrelled away / how much is in my savings account right now / whats in my savings right now
      how much did i move into savings _past / how much did i transfer to savings _past / are my savings growing
      how much have i saved towards my _thing / how much is in my wallet / whats in my wallet
      how much came out of savings _past / what left my savings _past / did i withdraw from my savings
      put a bit aside every week / i want to put money aside every month
    `,
    answer: saved,
  },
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
    // The cushion is worked out from the user's own usual month: at 200000 cents a month it is
    // 600000. It is set beside the total of all savings pots, so the user can see the gap.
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
