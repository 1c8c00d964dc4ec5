import { differenceInCalendarDays, parseISO } from 'date-fns';
import { sum } from '../../money/amounts';
import type { Period } from '../reading/periods';
import { ask, type Reply, scene, type Talk } from '../replies';
import type { Topic } from './topic';

function saved(talk: Talk, period?: Period): Reply[] {
  const { money, cash } = talk;
  const pots = money.accounts.filter(({ nature, hidden }) => nature === 'savings' && !hidden);
  const button = { text: 'Set a goal', type: 'misc', action: { path: 'MENU_SET_GOAL' } } as const;
  if (pots.length === 0) {
    return [
      {
        text: `No savings that I can see. Every empire starts with ${cash(1_000)}, though.`,
        buttons: [button],
        quick_replies: [ask('What’s left?', 'left until payday')],
      },
    ];
  }
  const keys = pots.map(({ id }) => id);
  const isMeant = (day: string) =>
    period ? day >= period.from && day <= period.to : differenceInCalendarDays(parseISO(day), talk.now) > -31;
  const grown = sum(
    money.transactions.filter(({ accountId, day }) => keys.includes(accountId) && isMeant(day)),
  );
  const when = period?.name ?? 'in the last month';
  const news =
    grown > 0
      ? ` ${cash(grown)} of it arrived ${when}. Future you says thanks 🐷`
      : period
        ? ` Nothing was added ${when}.`
        : '';
  return [
    {
      ...(grown > 0 && { photo_url: scene('savings'), descriptive_text: 'A pig on a pink background' }),
      text: `${cash(sum(pots))} in ${pots.map(({ name }) => name).join(' and ')}.${news}`,
    },
    {
      text: 'Saving for something? Give it a name.',
      buttons: [button],
      quick_replies: [ask('My balance'), ask('What’s left?', 'left until payday')],
    },
  ];
}

export const savings: Topic = {
  about: 'times',
  asked: [
    /^(?!.*\btransfer\b).*\bsav(?:e|ed|ings?|ing)\b/,
    /\bnest egg\b|\bpiggy\b|\brainy day\b|\bemergency (?:fund|money)\b|\b(?:put|set|putting|setting) (?:\w+ )?(?:aside|away)\b|\bmy pot\b|\bstash\w*|\bsquirrel\w*|\bset a (?:\w+ )?goal\b/,
  ],
  answer: (talk, { past }) => saved(talk, past),
};
