/*
 * Offers a button whose TOAST postback has to match the key in `postbacks`, where `raiseGlass`
 * adds up a year's payments into a toast.
 */
import { groupBy, sum } from '../../money/amounts';
import { spent } from '../figures/moved';
import { whole } from '../reading/periods';
import { ask, plural, say, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** Glasses up: to the year that is over or, for those who came later, to this one. */
function raiseGlass(talk: Talk): Tale {
  const { now, cash } = talk;
  // Last year is tried before this one: in January 2031, 2030 wins if it has a single payment, and
  // 2031 counts only when 2030 has none.
  const years = [-1, 0].map(offset => whole('year', offset, now, String(now.getFullYear() + offset)));
  const year = years.find(each => spent(talk, each).length > 0);
  if (!year) return 'To your bank account: may I meet it soon 🥂';
  const list = spent(talk, year);
  // The favourite is who was paid most often, not who got most: nine coffees beat one rent. A year
  // with payments has at least one group.
  const [favourite] = groupBy(list, ({ description }) => description).sort((a, b) => b.length - a.length);
  return [
    `To ${year.name}! ${cash(-sum(list))} in ${plural(list.length, 'payment')} 🥂`,
    {
      text: `And to ${favourite![0]!.description}, who saw you ${plural(favourite!.length, 'time')}. They’re naming a chair after you.`,
      quick_replies: [ask('Biggest spends'), say('Roast me 🔥', 'ROAST')],
    },
  ];
}

export const toast: Topic = {
  asked: [
    /^(?:lets |let us |please |can you )?(?:(?:make|give|propose|drink|raise) (?:me )?(?:a )?)?toast\b/,
  ],
  answer: () => ({
    text: 'Toast mode',
    json_payload: {
      class: 'FenuBot::Messages::ChatMessages::ToastModeStartWithButton',
      text: 'Toast me!',
      postback: 'TOAST',
    },
  }),
  postbacks: { TOAST: raiseGlass },
};
