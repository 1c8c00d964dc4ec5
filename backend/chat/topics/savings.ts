/*
 * Answers how much the user has put aside, how much went in or out over a time, and how two
 * periods compare. The money sits in pots, which are visible savings accounts plus the app's own
 * wallet once it is open. saved chooses the pots and the days that count, savingsMoved adds up the
 * transactions behind them, and the wording then depends on whether the question was about taking
 * money out. The id 'wallet' links these steps, as both the choice of pots and the reading of
 * transfers look for it.
 */
import { differenceInCalendarDays, parseISO } from 'date-fns';
import { sum } from '../../money/amounts';
import type { Transaction } from '../../money/records';
import type { Question } from '../reading/question';
import { ask, type Reply, scene, type Talk } from '../replies';
import type { Topic } from './topic';

/** Wherever money is put aside, with us or at a bank. */
export function potsOf({ accounts, wallet }: Talk['money']) {
  const atBanks = accounts.filter(({ nature, hidden }) => nature === 'savings' && !hidden);
  // Given the id, name and cents that the code below reads from a bank account too, so both kinds
  // of pot can be handled alike.
  const ours = { id: 'wallet', name: 'your Fenu wallet', cents: wallet.cents };
  return wallet.isOpen ? [...atBanks, ours] : atBanks;
}

/** What went into savings, and out of them, on days that are meant. */
export function savingsMoved({ money }: Talk, isMeant: (day: string) => boolean, pots = potsOf(money)) {
  const keys = pots.map(({ id }) => id);
  // Transfers to the wallet are recognised by their description on the user's other accounts, and
  // count only if the wallet is among the pots asked about.
  const isOurs = ({ description }: Transaction) =>
    keys.includes('wallet') && description.startsWith('Fenu savings');
  // A transaction on a pot's own account keeps its sign. A wallet transfer is seen from the other
  // side, so its sign is turned: -5000 leaving a current account is 5000 put aside. The account is
  // checked first, so no transaction counts twice; anything else yields an empty array and drops
  // out.
  const moved = money.transactions
    .filter(({ day }) => isMeant(day))
    .flatMap(each => (keys.includes(each.accountId) ? each.cents : isOurs(each) ? -each.cents : []));
  const total = (list: number[]) => list.reduce((all, cents) => all + cents, 0);
  // Put and taken are summed apart and not set off against each other: 5000, 2000 and -3000 give
  // 7000 put and 3000 taken, both as positive sums.
  return { put: total(moved.filter(cents => cents > 0)), taken: -total(moved.filter(cents => cents < 0)) };
}

const withUs = /\b(?:with|in|through|by) (?:you|fenu|this app|the app)\b/;
/**
 * Verbs such as "went" or "moved" need "out" or "from" after them, so "how much went into savings"
 * isn't taken for a withdrawal.
 */
const taking =
  /\bleft (?:my |the )?savings\b|\b(?:take|took|taken|withdr\w+|went|gone|go|came|come|moved?) .*(?:out|from)\b/;

function saved(talk: Talk, { past: period, other, subject, words }: Question): Reply[] {
  const { money, cash } = talk;
  const { account } = subject ?? {};
  // "With you" or the app's name narrows the pots to the wallet, which leaves none if it isn't
  // open.
  const ours = potsOf(money).filter(({ id }) => !withUs.test(words) || id === 'wallet');
  // An account named in the question goes before everything else, even before "with you".
  const pots = account ? [account] : ours;
  const button = { text: 'Set a goal', type: 'misc', action: { path: 'MENU_SET_GOAL' } } as const;
  if (pots.length === 0) {
    return [
      {
        text: `No savings${withUs.test(words) ? ' with me' : ' that I can see'}. Every empire starts with ${cash(1_000)}, though.`,
        buttons: [button],
        quick_replies: [ask('What’s left?', 'left until payday')],
      },
    ];
  }
  // Two periods are set side by side by what was put in; withdrawals aren't mentioned. This has to
  // return before the single-period answer, which would ignore the second one.
  if (period && other) {
    const sums = [period, other].map(
      ({ name, from, to }) =>
        `${cash(savingsMoved(talk, day => day >= from && day <= to, pots).put)} ${name}`,
    );
    return [{ text: `You put away ${sums.join(', and ')}.`, quick_replies: [ask('My savings')] }];
  }
  const names = pots.map(({ name }) => name).join(' and ');
  const isOut = taking.test(words);
  // A named period counts with both its ends. Without one, a question about withdrawals looks at
  // every day there is, and any other at the last month: 30 days ago gives -30 and counts, 31 days
  // ago gives -31 and doesn't.
  const isMeant = (day: string) =>
    period
      ? day >= period.from && day <= period.to
      : isOut || differenceInCalendarDays(parseISO(day), talk.now) > -31;
  const { put, taken } = savingsMoved(talk, isMeant, pots);
  // Must follow the same cases as isMeant above, or the text would name a different time from the
  // one that was added up.
  const when = period?.name ?? (isOut ? 'as far as I can see' : 'in the last month');
  const now = `${cash(sum(pots))} in ${names}`;
  // Set to 0 for withdrawals, so that the picture of the pig below appears only when the question
  // is about saving and something went in.
  const grown = isOut ? 0 : put;
  const came = `${cash(put)} went in ${when}${taken > 0 ? `, and ${cash(taken)} came out` : ''}`;
  // With a period the movement comes first and the balance after it; without one the balance
  // leads. If nothing was put in, the balance stands alone, and only a named period adds that
  // nothing came.
  const text = isOut
    ? `${taken > 0 ? `You took out ${cash(taken)} ${when}` : `Nothing was taken out ${when}`}. There’s ${now}.`
    : grown === 0
      ? `${now}.${period ? ` Nothing was added ${when}.` : ''}`
      : period
        ? `${came}. That makes ${now}. Future you says thanks 🐷`
        : `${now}. ${came}. Future you says thanks 🐷`;
  // Spreading false adds no fields, so without growth the first message is plain text.
  return [
    {
      ...(grown > 0 && { photo_url: scene('savings'), descriptive_text: 'A pig on a pink background' }),
      text,
    },
    {
      text: 'Saving for something? Give it a name.',
      buttons: [button],
      quick_replies: [ask('My balance'), ask('What’s left?', 'left until payday')],
    },
  ];
}

export const savings: Record<string, Topic> = {
  savings: {
    called: 'my savings',
    about: 'times',
    asked: [
      /\bleft (?:my |the )?savings\b/,
      /\b(?:take|took|taken|withdr\w+|went|gone|go|came|come|move|moved)\b.*\b(?:out of|from) (?:my |the |our )?savings\b/,
      /\b(?:sav(?:e|ed|ings?)|put (?:away|aside|by)|stashed) (?:up |so far )*(?:with|in|through) (?:you|fenu|this app|the app)\b/,
    ],
    examples: `
      did i save more than _past / did i save less than _past
      did i save more _past or _past / how much more did i save _past than _past / did i put away more _past than _past
      savings / my savings / how much have i saved _time / how much have i saved so far / how much did i save
      how much did you save me / have you saved me any money / how much did i save _past / how much money have i saved
      how much do i have in savings / how much do i have saved / how much savings do i have
      how much did i put away _past / how much is in my pot / whats in my savings account / whats my savings balance
      savings balance / savings account / savings pot / my nest egg / _thing bank / do i have any savings
      do i have savings / have i got any savings / have i saved any money / did i save anything _time
      did i save any money _past / am i saving enough / am i saving / am i saving anything / how are my savings doing
      how are my savings looking / hows my saving going / how much did my savings grow / did my savings go up
      set a goal / save for a _thing / i want to save for a _thing / im saving for a _thing / start saving
      show me my savings / emergency fund / rainy day fund / have i saved much / have i managed to save
      have i got savings / did i put money away _time / did i save enough _past / am i saving more
      how much am i saving a month / how much do i save / how much do i save each month / how much went into savings
      how much went into savings _past / whats the balance of my savings account / what have i saved
      what have i got saved / what have i got put by / what do i have saved up / how much is saved up
      how much is in the pot / show savings / check my savings / savings so far / savings _time / savings total
      i want to start saving / i want to save up for a _thing / i want to put money aside / how do i start saving
      how can i start saving / i want to save _number / can i set a savings goal / create a savings goal / new goal
      savings goals / am i close to my goal / saving for a _thing / saving for a deposit / how much did i stash
      how much did i stash _time / how much have i stashed / how much did i tuck away / how much did i set aside _past
      how much did i put _ahead / whats the pot at / where are my savings at / am i putting enough away
      how much have i squirrelled away / how much is in my savings account right now / whats in my savings right now
      how much did i move into savings _past / are my savings growing / how much have i saved towards my _thing
      how much is in my wallet / whats in my wallet
    `,
    answer: saved,
  },
};
