/*
 * Tells the story of the last ended budget as an ordered list of sections, each with its figures
 * or a chat flow and the look of its screen. The route fetches the caller's money, `tell` derives
 * the past budget from it, and a builder for each theme turns that into sections. Builders that
 * may have nothing to say return a list, which is empty then and vanishes in the spread. A second
 * route overwrites somebody's limits, which changes the choices kept with their money.
 */
import { type BackendModule, type Call, open, refuse } from '../backend';
import { formatMoney } from '../money/ledger/amounts';
import { choicesOf, currentBudget, cycleOf } from '../money/ledger/budget';
import { categories } from '../money/ledger/categories';
import { type Money, moneyOf } from '../money/ledger/money';
import { type PastBudget, pastBudgetOf } from '../money/ledger/pastBudget';
import type { Regular } from '../money/ledger/records';
import { people } from '../people';
import { iconOf } from '../pictures';
import { visitsQuiz } from './flows/quiz';
import { cash, dateIn, merchantItems, ranked } from './flows/script';

type Look = {
  transition: 'cover' | 'blank' | 'slide' | 'fade' | 'blinds';
  background_color: string;
  transition_params?: { background_color: string; text: string; text_color: string; image: string };
};
/**
 * Figures go into `data`, a conversation into `chat_flow`. The intro and the outro have neither
 * and live by their look alone.
 */
type Section = { name: string; data?: object; chat_flow?: object; presentation: Look };

const look = (transition: Look['transition'], background_color: string): Look => ({
  transition,
  background_color,
});
/** Huge words pass first. */
const cover = (background_color: string, panel: string, text: string, text_color: string, image: string) => ({
  ...look('cover', background_color),
  transition_params: { background_color: panel, text, text_color, image },
});

const NAVY = '#21248D';
const YELLOW = '#FFE36D';

/** Amounts in headlines are whole, as on the budget's own page. */
const headline = ({ person }: Money, cents: number) =>
  formatMoney(Math.round(cents / 100) * 100, person.currency);

/**
 * With a limit of 50000 and 62040 spent, the headline says 620, the difference is that of 12040
 * cents, and the actions show. The difference loses its sign, so only `isOver` tells the
 * direction, by the colour and the actions.
 */
function overall(money: Money, { period, outCents, limitCents, isOver }: PastBudget): Section {
  return {
    name: 'overall',
    data: {
      spent_amount: headline(money, outCents),
      spent_time_period: period.cycle === 'monthly' ? 'last month' : 'last budget',
      limit_difference: cash(money, Math.abs(limitCents - outCents)),
      spending_limit: cash(money, limitCents),
      // Who spent too much is led to where that can be mended.
      show_actions: isOver,
    },
    presentation: look('blinds', isOver ? '#4A0A2B' : '#004A38'),
  };
}

function days(money: Money, { days, weekdays }: PastBudget): Section[] {
  const byCents = (a: { cents: number }, b: { cents: number }) => b.cents - a.cents;
  // `toSorted` copies, so the budget's own order of days stays as it is. Among equal days the
  // first in the list is the worst and the last is the best. The budget must have at least one
  // day, or reading `cents` below throws.
  const [worst, best] = [days.toSorted(byCents)[0]!, days.toSorted(byCents).at(-1)!];
  const [worstOfWeek, bestOfWeek] = [weekdays.toSorted(byCents)[0]!, weekdays.toSorted(byCents).at(-1)!];
  // If the dearest and the cheapest cost the same, all days do, as with a single day or one
  // without any spending. There is nothing to compare then, so the weekday sections go too.
  if (worst.cents === best.cents) return [];

  const onDay = (heading: string, cents: number) => ({ heading, amount: cash(money, cents) });
  // Thirteen days give only the two sections on single days; from fourteen on, the two on weekdays
  // stand between them.
  const hasWeeks = days.length >= 14;
  const ofWeek: Section[] = [
    {
      name: 'spendiest_day_of_week',
      data: onDay(worstOfWeek.name, worstOfWeek.cents),
      presentation: look('slide', '#A04CF0'),
    },
    {
      name: 'cheapest_day_of_week',
      data: onDay(bestOfWeek.name, bestOfWeek.cents),
      presentation: look('blinds', '#3D7BFF'),
    },
  ];
  return [
    {
      name: 'spendiest_day',
      data: onDay(dateIn(money, worst.day), worst.cents),
      presentation: cover('#EE316B', '#FFA800', 'Ouch', '#FF6B00', 'plasters'),
    },
    ...(hasWeeks ? ofWeek : []),
    {
      name: 'cheapest_day',
      data: onDay(dateIn(money, best.day), best.cents),
      presentation: look('fade', '#63FFB1'),
    },
  ];
}

function bills(call: Call, money: Money, { bills }: PastBudget): Section[] {
  const section = (name: string, list: { id: string; bill: Regular }[], presentation: Look): Section => ({
    name,
    data: {
      number_of_bills: list.length,
      bills: list.map(({ id, bill: { name, merchant } }) => ({
        id,
        icon: iconOf(call, { merchant, category: categories.bills }),
        description: name,
      })),
    },
    presentation,
  });
  // The past budget knows its bills by id only, and name and merchant come from the bills of
  // today. One that is no longer among them is left out, and so is not counted either.
  const paid = bills.flatMap(({ id, billId }) => {
    const bill = money.bills.find(each => each.id === billId);
    return bill ? [{ id, bill }] : [];
  });
  // The day is part of the id, so a bill that falls due twice in the budget gets two different
  // ids. Without a current budget the list is empty.
  const due = (currentBudget(money)?.bills ?? []).map(({ bill, day }) => ({ id: `${bill.id}-${day}`, bill }));
  // Paid bills need at least one entry to be told. The section on due bills hangs on whether there
  // are bills at all, so it can also say that 0 are due.
  return [
    ...(paid.length ? [section('paid_bills', paid, look('slide', NAVY))] : []),
    ...(money.bills.length ? [section('due_bills', due, look('blinds', '#00005E'))] : []),
  ];
}

function shopping(call: Call, money: Money, past: PastBudget): Section[] {
  // Both sections rest on purchases, so without any the ranking and the quiz are left out
  // together.
  if (!past.buys.length) return [];
  const merchants = ranked(past.buys, ({ description }) => description).slice(0, 3);
  return [
    {
      name: 'top_merchants',
      data: { merchant_spend: merchantItems(call, merchants) },
      presentation: cover(YELLOW, '#FF4C7C', 'Big 3', '#FFD1D5', 'shopping_bag'),
    },
    {
      name: 'transactions_quiz',
      chat_flow: visitsQuiz(money, past),
      // The same colour stays.
      presentation: look('blank', YELLOW),
    },
  ];
}

/** The story of the budget that has ended last, section by section. */
function tell(call: Call, money: Money): Section[] {
  // No ended budget means no sections at all, not even the intro and the outro.
  const past = pastBudgetOf(money);
  if (!past) return [];
  return [
    { name: 'intro', presentation: look('fade', NAVY) },
    overall(money, past),
    ...days(money, past),
    ...bills(call, money, past),
    ...shopping(call, money, past),
    { name: 'outro', presentation: cover(NAVY, '#00A65A', 'Phew!', '#63FFB1', 'party_popper') },
  ];
}

export const roundup: BackendModule = backend => ({
  'GET api/v2/beta_budgets/budget_roundup': call => {
    const money = moneyOf(backend, call.userId);
    const { chosenName, firstName } = money.person;
    // The name leaves the attributes as it becomes the id and is then put back, so clients find it
    // in both places. With no past budget `data` is empty and the outcome reads `underbudget`.
    return {
      data: tell(call, money).map(({ name, ...attributes }) => ({
        type: 'budget_roundup_section',
        id: name,
        attributes: { name, ...attributes },
      })),
      meta: {
        first_name: chosenName || firstName,
        outcome: pastBudgetOf(money)?.isOver ? 'overbudget' : 'underbudget',
      },
    };
  },

  /** What somebody may spend, as if it had always been so: `{"who": "saver", "limit": 500}` puts them over it. */
  'POST _backend/limit': open(({ body: { who, limit } }) => {
    const person = people(backend).find(String(who));
    // Written as a negation so that a missing limit or a word is refused too: compared with 0,
    // both give false. Zero passes.
    if (!person?.bank || !(limit >= 0))
      throw refuse(422, { error: 'It takes somebody with a bank, and a limit' });
    const money = moneyOf(backend, person.id);
    const cycle = cycleOf(money) ?? 'monthly';
    // Rounding mends the fractions of floating point: 19.99 * 100 is slightly less than 1999.
    const cents = Math.round(limit * 100);
    // Replaces the whole list instead of adding to it. Starting with the bank connection, this one
    // limit also holds for budgets that have already ended.
    choicesOf(money).limits = [
      { cycle, since: person.bank.since, cents, isByCategory: false, categories: {} },
    ];
  }),
});
