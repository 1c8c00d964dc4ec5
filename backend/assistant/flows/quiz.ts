/*
 * Builds a short chat in which somebody guesses how often they paid the place they paid most often
 * in a past budget. The question leads to a right or a wrong node, and both go on to the same
 * answer. The answer tells what was spent there and, if confirmed bills are coming, offers a look
 * at them.
 */
import { parseISO } from 'date-fns';
import { groupBy } from '../../money/ledger/amounts';
import { confirmed, dueUntil } from '../../money/ledger/dues';
import type { Money } from '../../money/ledger/money';
import type { PastBudget } from '../../money/ledger/pastBudget';
import { cash, type Line, offer, type Script, say } from './script';

const colors = ['#341CFF', '#C279FB', '#FF4C7C'];

/** How often did they go to where they went most? Then a look at the bills ahead, for whoever likes one. */
export function visitsQuiz(money: Money, { buys }: PastBudget): Script['chat_flow'] {
  // The place with the most payments wins, not the one with the most money. The budget has to hold
  // at least one purchase for the sums below to work.
  const [most = []] = groupBy(buys, ({ description }) => description).sort((a, b) => b.length - a.length);
  const count = most.length;
  // Purchases have negative cents, so subtracting them gives a positive total.
  const spent = cash(
    money,
    most.reduce((total, { cents }) => total - cents, 0),
  );
  // The right one isn't always in the same place.
  const first = parseISO(money.today).getDate() % Math.min(3, count);
  // With 9 visits on the 17th, first is 2 and the gap is 3, which gives 3, 6 and 9. For fewer than
  // three visits, first is kept below the count, so that no answer drops under 1: a single visit
  // gives 1, 2 and 3.
  const answers = [0, 1, 2].map(step => count + (step - first) * Math.ceil(count / 4));
  // Without a main income only the time up to today is looked at.
  const hasBills = dueUntil(money.mainIncome?.nextDay ?? money.today, confirmed(money.bills)).length > 0;

  // The replies belong to the last bubble, so the first one offers a way out only if no bills
  // follow.
  const answer: Line[] = [
    say(`${spent} went there. One visit at a time.`, hasBills ? {} : offer(['I regret nothing'])),
    ...(hasBills
      ? [
          say('While you’re being honest: are these all the bills that are coming?', {
            buttons: [
              { text: 'Check now', app_route: 'BudgetBillsOverviewScreen', on_complete_to_node: 'checked' },
            ],
            ...offer(['they can wait 🛌']),
          }),
        ]
      : []),
  ];
  return {
    entry_node: 'question',
    nodes: {
      question: [
        say('Pop quiz! No peeking.'),
        say(`How often did you pay ${most[0]?.description}?`),
        {
          type: 'draggable',
          options: answers.map((times, index) => ({
            value: String(times),
            label: times === 1 ? 'time' : 'times',
            background_color: colors[index],
            correct: times === count,
          })),
          on_correct_to_node: 'right',
          on_incorrect_to_node: 'wrong',
        },
      ],
      right: [say('You’ve been counting. I’m a little scared.', { to_node: 'answer' })],
      wrong: [say(`Cute. It was ${count}.`, { to_node: 'answer' })],
      answer,
      checked: [say('Look at you, planning ahead.', offer(['who am I? 🦋']))],
    },
  };
}
