import { sum } from '../../../money/ledger/amounts';
import { potsOf, savingsMoved } from '../figures/moved';
import { lastDays } from '../reading/periods';
import type { Question } from '../reading/question';
import { goTo, next, open, type Reply, scene, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

const withUs = /\b(?:with|in|through|by) (?:you|fenu|this app|the app)\b/;
const taking =
  /\bleft (?:my |the )?savings\b|\b(?:take|took|taken|withdr\w+|went|gone|go|came|come|moved?|spen[dt]) .*(?:out|from)\b/;
const setGoal = open('Set a goal', 'MENU_SET_GOAL');

/** What the wallet is for, and how far it has come. */
function goalOf({ money: { wallet }, cash }: Talk): Reply {
  const [goal, ...others] = wallet.goals;
  if (!goal)
    return {
      text: 'No goal yet. Saving goes better when it’s for something: what’s yours?',
      buttons: [setGoal],
    };
  const wanted = Math.round(Number(goal.amount ?? 0) * 100);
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
  const ours = potsOf(money).filter(({ id }) => !isWithUs || id === 'wallet');
  const pots = subject?.account ? [subject.account] : ours;
  if (pots.length === 0)
    return {
      text: `No savings${isWithUs ? ' with me' : ' that I can see'}. Every empire starts with ${cash(1_000)}, though.`,
      buttons: [setGoal],
      quick_replies: next('left'),
    };
  if (past && other) {
    const sums = [past, other].map(time => `${cash(savingsMoved(talk, time, pots).put)} ${time.name}`);
    return { text: `You put away ${sums.join(', and ')}.`, quick_replies: next('savings') };
  }
  const isOut = taking.test(words);
  const lately = isOut
    ? { name: 'as far as I can see', from: '', to: money.today }
    : { ...lastDays(31, now), name: 'in the last month' };
  const { name } = past ?? lately;
  const { put, taken } = savingsMoved(talk, past ?? lately, pots);
  const held = `${cash(sum(pots))} in ${pots.map(each => each.name).join(' and ')}`;
  const came = `${cash(put)} went in ${name}${taken > 0 ? `, and ${cash(taken)} came out` : ''}`;
  const text = isOut
    ? `${taken > 0 ? `You took out ${cash(taken)}` : 'Nothing was taken out'} ${name}. There’s ${held}.`
    : put === 0
      ? `${held}.${past ? ` Nothing was added ${name}.` : ''}`
      : `${past ? `${came}. That makes ${held}` : `${held}. ${came}`}. Future you says thanks 🐷`;
  const pig = { photo_url: scene('savings'), descriptive_text: 'A pig on a pink background' };
  return [{ ...(put > 0 && !isOut && pig), text }, goalOf(talk)];
}

export const savings: Record<string, Topic> = {
  savingsGoal: {
    examples: `
      goals / setup savings goals / i want to save for _thing / saving for _thing / i have a savings goal
    `,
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
      how much more did i save _past than _past / savings / my savings / how much is in my rainy day fund / how much have i saved so far
      how much did you save me / have you saved me any money / how much money have i saved
      how much do i have in savings / how much do i have saved / how much savings do i have
      how much did i put away _past / whats my savings balance / savings balance / savings account / savings pot
      my nest egg / _thing bank / do i have any savings / do i have savings / did i save anything _time
      did i save any money _past / am i saving enough / am i saving anything / how are my savings doing
      hows my saving going / how much did my savings grow / did my savings go up / set a goal / save for a _thing
      i want to save for a _thing / im saving for a _thing / start saving / emergency fund / have i saved much
      have i managed to save / am i saving more / how much am i saving a month / how much do i save
      how much do i save each month / how much went into savings _past / whats the balance of my savings account
      what have i got saved / what have i got put by / what do i have saved up / how much is saved up
      how much is in the pot / show savings / savings so far / savings _time / savings total
      i want to save up for a _thing / i want to put money aside / how can i start saving / i want to save _number
      can i set a savings goal / create a savings goal / new goal / savings goals / am i close to my goal
      saving for a deposit / how much did i stash / how much did i stash _time / how much have i stashed
      how much did i tuck away / how much did i set aside _past / whats the pot at / where are my savings at
      am i putting enough away / how much have i squirrelled away / how much is in my savings account right now
      whats in my savings right now / how much did i move into savings _past
      how much did i transfer to savings _past / are my savings growing / how much have i saved towards my _thing
      how much is in my wallet / whats in my wallet / how much came out of savings _past / what left my savings _past
      did i withdraw from my savings / put a bit aside every week / i want to put money aside every month
    `,
    answer: saved,
  },
};
