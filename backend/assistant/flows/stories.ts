/*
 * Tells three short stories about somebody's money: the days on which most went out, the merchants
 * that got most, and how the current budget stands. Each takes the call and the money and returns
 * a finished script, with the figures already written into its texts. Where there is too little to
 * tell, a script with a single line takes its place, so callers get something to show either way.
 * The first two rest on the same 30 days of spending, the third on the current budget.
 */
import { format, parseISO, subDays } from 'date-fns';
import type { Call } from '../../backend';
import { currentBudget } from '../../money/ledger/budget';
import type { Money } from '../../money/ledger/money';
import { toDay } from '../../money/ledger/schedule';
import { plural } from '../chat/replies';
import {
  cash,
  dateIn,
  merchantItems,
  offer,
  ranked,
  recentSpends,
  type Script,
  say,
  wholeTransaction,
} from './script';

const navy = { background_color: '#21248D' };
/**
 * Gives "Wednesday, March 10" to somebody in the US and "Wednesday, 10 March" to others.
 */
const longDay = (money: Money, day: string) => `${format(parseISO(day), 'EEEE')}, ${dateIn(money, day)}`;
const places = (count: number) => (count === 1 ? 'one place' : `${count} places`);

/**
 * The only reply has no target, so pressing it ends the chat.
 */
const oneLiner = (text: string, answer: string): Script => ({
  chat_flow: { entry_node: '0', nodes: { '0': [say(text, offer([answer]))] } },
  presentation: navy,
});
/**
 * These two hold nothing personal, so they are made once and shared. Whoever gets one must not
 * change it.
 */
const nothingYet = oneLiner('You’ve hardly spent anything lately. I have no material!', 'Sorry?');
const noBudgetYet = oneLiner('You can’t blow a budget that you don’t have. You don’t have one.', 'Clever me');

/** Guess on which days most went out. */
export function spendiestDays(call: Call, money: Money): Script {
  const spends = recentSpends(money);
  const days = ranked(spends, ({ day }) => day);
  const [worst, second, third] = days;
  // The quiz asks for three days, so it needs three different ones with spending; many purchases
  // on two days are not enough.
  if (!worst || !second || !third) return nothingYet;
  const top = [worst, second, third].map(({ key }) => key);
  // Wrong answers come from the 30 days before today, without the top three. Every fifth is taken,
  // which spreads them over the month: at least 27 days are left, giving six at positions 0, 5, 10
  // and so on, of which five stay. They may have spending too, just not among the top three.
  const others = Array.from({ length: 30 }, (_, i) => toDay(subDays(parseISO(money.today), i + 1)))
    .filter(day => !top.includes(day))
    .filter((_, i) => i % 5 === 0)
    .slice(0, 5);
  // Sorted by date, as text, so that the three right ones don't stand in front. That makes eight
  // options, and the right ones are found again by their day, not by their place.
  const options = [...top, ...others].sort().map(date => ({ date, correct: top.includes(date) }));
  // Groups the worst day once more, by description, just to count the places: three purchases in
  // two shops are two places.
  const names = ranked(worst.list, ({ description }) => description);
  // The quiz leads to right or wrong, and both pass on to the answer. From there the list of that
  // day's purchases is opened only by "Show me"; the other reply ends the chat.
  return {
    chat_flow: {
      entry_node: '0',
      nodes: {
        '0': [
          {
            type: 'title_group',
            titles: [
              { text: 'Three', color: '#FFFFFF', direction: 'left' },
              { text: 'spendiest days', color: '#FF7A84', direction: 'right', is_scrolling: true },
            ],
          },
          say('In the last 30 days, three of them cost you more than all others.'),
          say('Which? Pick three.'),
          {
            type: 'multi_select_quiz',
            options,
            selected_color: '#8A9EFB',
            unselected_color: '#FFFFFF',
            correct_color: '#63FFB1',
            incorrect_color: '#FF7A84',
            on_correct_to_node: 'right',
            on_incorrect_to_node: 'wrong',
          },
        ],
        right: [say('All three?! You’ve been watching yourself.', { to_node: 'answer' })],
        wrong: [say('Not quite. Denial is a stage.', { to_node: 'answer' })],
        answer: [
          {
            type: 'stacked_bar_chart',
            icon_type: 'spending_by_date',
            items: [worst, second, third].map(({ key, cents }) => ({
              icon_value: key,
              amount: (cents / 100).toFixed(2),
            })),
            render_delay_next_message: 4000,
          },
          say(
            `${longDay(money, worst.key)} wins: ${cash(money, worst.cents)}, at ${places(names.length)}.`,
            offer(['Show me', 'list'], ['I’ve seen enough']),
          ),
        ],
        list: [
          {
            type: 'transaction_list',
            image: 'flyinMoney',
            transactions: worst.list.map(each => wholeTransaction(call, money, each)),
          },
          say('Worth it?', offer(['Every cent'], ['Don’t ask'])),
        ],
      },
    },
    presentation: navy,
  };
}

/** Who got most of it. */
export function topMerchants(call: Call, money: Money): Script {
  // The tile for the biggest merchants in the insights ranks and cuts in the same way and shows
  // the sum of these amounts. A change to the period, the grouping or the number has to be made in
  // both.
  const merchants = ranked(recentSpends(money), ({ description }) => description).slice(0, 3);
  const [first] = merchants;
  // One merchant is enough here, unlike the three days that the other story needs. With one or two
  // the chart is just shorter.
  if (!first) return nothingYet;
  // Both replies end the chat. The presentation adds reply colours to the shared background by
  // copying it, which leaves the other stories as they are.
  return {
    chat_flow: {
      entry_node: '0',
      nodes: {
        '0': [
          {
            type: 'scrolling_title',
            text: 'Big 3',
            image: 'poop',
            background_color: '#FFA800',
            text_color: '#000000',
          },
          say('Somebody out there loves you very much. For your money.'),
          {
            type: 'stacked_bar_chart',
            icon_type: 'merchant_spend',
            merchant_spend: merchantItems(call, merchants),
            render_delay_next_message: 4000,
          },
          say(
            `${first.key} had you ${first.list.length === 1 ? 'once' : `${first.list.length} times`} in 30 days, for ${cash(money, first.cents)}.`,
            offer(['They deserve it'], ['Ouch']),
          ),
        ],
      },
    },
    presentation: { ...navy, quick_reply_color: '#000000', quick_reply_background_color: '#FFA800' },
  };
}

/** How the budget stands, by the tile that was pressed. */
export function budgetNews(_: Call, money: Money): Script {
  const budget = currentBudget(money);
  if (!budget) return noBudgetYet;
  // What is left falls below zero once the budget is blown, and is turned positive before it is
  // written as "too much".
  const { leftCents, spentCents, savedCents, dueCents } = budget;
  // Decides the title, colour, drawing and words together. Exactly zero left still counts as under
  // budget.
  const isOver = leftCents < 0;
  const days = plural(budget.daysLeft, 'day');
  // Added to the sentence only if something is due: with 400 spent, 50 saved and 120 due it tells
  // that 450 has gone out, and that 120 is due.
  const due = dueCents > 0 ? `, and ${cash(money, dueCents)} is due` : '';
  return {
    chat_flow: {
      entry_node: '0',
      nodes: {
        '0': [
          {
            type: 'title_group',
            titles: [
              { text: isOver ? 'Over' : 'Under', color: isOver ? '#FF7A84' : '#00FF7F', direction: 'left' },
              { text: 'budget', direction: 'right' },
            ],
          },
          say(`${cash(money, spentCents + savedCents)} has gone out since it began${due}.`),
          say(
            isOver
              ? `That’s ${cash(money, -leftCents)} too much, with ${days} to go.`
              : `${cash(money, leftCents)} left for ${days}. Steady!`,
          ),
          { type: 'animation_asset', name: isOver ? 'gavel' : 'thumbs_up_shapes' },
          say(isOver ? 'Case closed.' : 'I might cry.', {
            buttons: [{ text: 'My budget', app_route: 'BudgetBreakdownScreen' }],
            ...offer([isOver ? 'I’ll behave' : 'Me too']),
          }),
        ],
      },
    },
    presentation: navy,
  };
}
