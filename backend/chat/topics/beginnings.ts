import { addDays, parseISO } from 'date-fns';
import { toDay } from '../../money/schedule';
import type { Question } from '../reading/question';
import { ask, plural, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

/** The longest that a regular payment takes to come back, in days: what was there in the first ones may be older. */
const QUARTER = 92;

/** "When did I join the gym?": its first payment, unless it was there before the bank's history begins. */
function firstOf(talk: Talk, { subject }: Question): Reply[] {
  const { money, cash, day } = talk;
  const quick_replies = [ask('Upcoming bills', 'bills'), ask('Latest transactions')];
  const payments = subject ? money.transactions.filter(subject.includes) : [];
  const first = payments.at(-1);
  const { since } = money.person.bank!;
  if (!subject || !first) return [{ text: 'I can’t see any payment for that.', quick_replies }];
  const date = `${day(first.day)}, ${first.day.slice(0, 4)}`;
  const isOlder = first.day <= toDay(addDays(parseISO(since), QUARTER));
  const start = isOlder
    ? `Before my time, probably: the first payment that I know of was on ${date}.`
    : `The first payment was on ${date}: ${cash(Math.abs(first.cents))}.`;
  return [{ text: `${start} I’ve seen ${plural(payments.length, 'payment')} since.`, quick_replies }];
}

export const beginnings: Record<string, Topic> = {
  began: {
    examples: `
      when did i start paying for _bill / how long have i had _bill / since when do i have _bill / when did i join the _bill / when was my first _bill payment
      how long have i been with _bill / when did i sign up for _bill / how long have i been paying _bill
    `,
    about: 'things',
    asked: [/^since when\b.*_(?:thing|bill|payer)/],
    answer: firstOf,
  },
};
