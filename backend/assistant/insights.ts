/*
 * Turns somebody's money into tiles for the assistant, and remembers which of them were pressed
 * today. The findings about spending, budget, last budget and bills are worked out anew for each
 * request, and each may be missing; fixed ideas follow them. A request gets a handful of
 * favourites and one other that changes with the day. A press is kept by person and finding with
 * the day it happened, and the next request reads it back to mark that tile.
 */
import { getDayOfYear, parseISO } from 'date-fns';
import { type BackendModule, type Call, refuse } from '../backend';
import { document, resource } from '../jsonApi';
import { sum } from '../money/ledger/amounts';
import { currentBudget } from '../money/ledger/budget';
import { type Money, moneyOf } from '../money/ledger/money';
import { pastBudgetOf } from '../money/ledger/pastBudget';
import { pictureUrl } from '../pictures';
import { QUIZ_ROOT } from './chat/topics/games';
import { cash, ranked, recentSpends } from './flows/script';

/**
 * The insight fields say what a press leads to, the tile fields how it looks. The id is also what
 * a press is remembered by, so a renamed finding loses its mark for today.
 */
type Finding = {
  id: string;
  insight_type_key: string;
  insight_type_data?: object;
  tile_type_key: string;
  tile_type_data: object;
  upcoming_bills?: object[];
};

const groups = {
  money: { type: 'money', text: 'Your money' },
  ahead: { type: 'ahead', text: 'What you could do' },
};

const line = (text: string, isSmall = false, color?: string) => ({ text, is_small: isSmall, color });
/**
 * Gives two fields at once, to be spread into a finding. The value is the name under which the
 * flow is asked for, such as 'top_merchants'.
 */
const flow = (value: string) => ({ insight_type_key: 'rich_chat_flow', insight_type_data: { value } });

function spendingFindings(money: Money): Finding[] {
  const spends = recentSpends(money);
  // Ranks like the story about the biggest merchants, so that the sum on the tile matches its
  // chart. The title counts what there is: with two merchants it says "Your big 2".
  const top = ranked(spends, ({ description }) => description).slice(0, 3);
  if (!top.length) return [];
  return [
    {
      id: 'spendiest_days',
      ...flow('spendiest_days'),
      tile_type_key: 'generic',
      tile_type_data: {
        category_text: 'Spend trends',
        title_group: [line('Three'), line('spendiest', true, '#6100FF'), line('days')],
        image: 'cowboyHatNoString',
        background_color: '#8A9EFB',
      },
    },
    {
      id: 'top_merchants',
      ...flow('top_merchants'),
      tile_type_key: 'generic',
      tile_type_data: {
        category_text: 'Looking back',
        title_group: [
          line(`Your big ${top.length}`),
          line('got', true, '#6100FF'),
          line(cash(money, sum(top))),
        ],
        image: 'trowel',
        background_color: '#FFE36D',
        secondary_background_color: '#FFA800',
      },
    },
  ];
}

function budgetFinding(money: Money): Finding[] {
  const budget = currentBudget(money);
  if (!budget) return [];
  const isOver = budget.leftCents < 0;
  // Low means from 0 up to 9,999 cents; at 10,000, or 100 in the person's currency, it is plain
  // underbudget. Being over goes first, as a negative amount would also be below the limit.
  const isLow = !isOver && budget.leftCents < 10_000;
  // The sign is dropped because the next line of the title says "over" or "left".
  const left = cash(money, Math.abs(budget.leftCents));
  return [
    {
      id: 'budget',
      insight_type_key: 'rich_chat',
      tile_type_key: isOver ? 'overbudget' : isLow ? 'low_budget' : 'underbudget',
      tile_type_data: {
        category_text: 'Budget',
        title_group: [line(left), line(isOver ? 'over' : 'left', true)],
        image: isOver ? 'bomb' : 'peace',
        background_color: isOver ? '#FF7A84' : '#99FFCB',
      },
    },
  ];
}

function rewindFinding(money: Money): Finding[] {
  // Without a finished budget to look back on, the tile stays away.
  const past = pastBudgetOf(money);
  if (!past) return [];
  return [
    {
      id: 'rewind',
      insight_type_key: 'app_route',
      insight_type_data: { value: 'BudgetRoundupScreen' },
      tile_type_key: 'generic',
      tile_type_data: {
        category_text: 'Last budget',
        title_group: [line('Budget'), line('on rewind', true, '#FFA800')],
        image: 'flyinMoney',
        background_color: '#6100FF',
      },
    },
  ];
}

function billsFinding(call: Pick<Call, 'headers'>, money: Money): Finding[] {
  // No budget gives an empty list, and so no tile, even if the person has bills: these are the
  // ones the current budget reckons with.
  const { bills = [], cycle } = currentBudget(money) ?? {};
  if (!bills.length) return [];
  // The total is summed from the same bills that are listed below it. The day is part of each id,
  // so that two payments of one bill in the same period stay apart.
  return [
    {
      id: 'upcoming_bills',
      insight_type_key: 'postback',
      insight_type_data: { text: 'Upcoming bills', postback: 'ASK#question=bills' },
      tile_type_key: 'upcoming_bills',
      tile_type_data: {
        category_text: 'Upcoming bills',
        subtitle_text: cycle === 'monthly' ? 'This month' : 'Until payday',
        total_upcoming_bill_amount: cash(money, sum(bills)),
        background_color: '#E2BEFD',
      },
      upcoming_bills: bills.map(({ bill, cents, day }) => ({
        id: `${bill.id}-${day}`,
        amount: cents / 100,
        description: bill.name,
        next_payment_expected: day,
        icon: pictureUrl(call, `pictures/merchant-${bill.merchant.key}.svg`),
      })),
    },
  ];
}

/**
 * These need no figures and are the same for everybody, so they are made once.
 */
const ideas: Finding[] = [
  {
    id: 'roast',
    insight_type_key: 'postback',
    insight_type_data: { text: 'Roast me', postback: 'ROAST' },
    tile_type_key: 'roast',
    tile_type_data: {
      category_text: 'Need self control?',
      title: 'It’s roast mode',
      background_color: '#FF3C4D',
    },
  },
  {
    id: 'tips',
    insight_type_key: 'postback',
    insight_type_data: { text: 'I’m low on cash', postback: 'ASK#question=i cant pay my bills' },
    tile_type_key: 'caremongering',
    tile_type_data: {
      category_text: 'Tips and tricks',
      title: 'Low on cash?',
      subtitle_text: 'Resources for help',
      image: 'lifesaver',
      background_color: '#4C50F6',
    },
  },
  {
    id: 'quiz',
    insight_type_key: 'flow_root_id',
    insight_type_data: { value: QUIZ_ROOT },
    tile_type_key: 'generic',
    tile_type_data: {
      category_text: 'Get to know me',
      title: 'Pop quiz time',
      image: 'eyes',
      background_color: '#99FFCB',
    },
  },
  {
    id: 'bills_game',
    insight_type_key: 'message_type',
    insight_type_data: { type: 'BillZwiddle', key: 'bill_zwiddle_intro' },
    tile_type_key: 'generic',
    tile_type_data: {
      category_text: 'Your bills',
      title: 'Keep or ditch?',
      image: 'gavel',
      background_color: '#FFD1D5',
    },
  },
  {
    id: 'everything',
    ...flow('everything'),
    tile_type_key: 'generic',
    tile_type_data: {
      category_text: 'Showing off',
      title: 'All my tricks',
      image: 'crystalBall',
      background_color: '#C2D2FD',
    },
  },
];

type Grouped = Finding & { category_group_name: object };

/** What the assistant has noticed about someone's money, and what it suggests. */
export function findingsOf(call: Pick<Call, 'headers'>, money: Money): Grouped[] {
  // Without an account not even the fixed ideas are shown.
  if (!money.accounts.length) return [];
  const noticed = [
    ...spendingFindings(money),
    ...budgetFinding(money),
    ...rewindFinding(money),
    ...billsFinding(call, money),
  ];
  // What was noticed comes before the ideas, and the filter for today keeps that order. Each
  // finding is copied on the way, so the shared ideas don't get a group of their own.
  return [
    ...noticed.map(each => ({ ...each, category_group_name: groups.money })),
    ...ideas.map(each => ({ ...each, category_group_name: groups.ahead })),
  ];
}

/** Beside an answer there is room for a few: those that are always good, and one of the others, in turns. */
function findingsOfToday(call: Pick<Call, 'headers'>, money: Money) {
  const all = findingsOf(call, money);
  const others = all.filter(({ id }) => !favourites.includes(id));
  // The day of the year picks the place in the list: 10 March 2027 is day 69, and with 7 others 69
  // % 7 is 6, the last one. As the number of findings changes, so does the turn. With no findings
  // the remainder is NaN, nothing is picked and the result stays empty.
  const inTurn = others[getDayOfYear(parseISO(money.today)) % others.length];
  return all.filter(each => favourites.includes(each.id) || each === inTurn);
}
/**
 * May stand below the function that uses it, since that runs only on a request, after the module
 * has loaded.
 */
const favourites = ['spendiest_days', 'budget', 'everything'];

export const insights: BackendModule = backend => {
  /** By person, the day on which each finding was last pressed. */
  const presses = () => backend.keep<Record<string, Record<string, string>>>('insightPresses', () => ({}));

  return {
    'GET api/v2/smart_insights': call => {
      const money = moneyOf(backend, call.userId);
      // Somebody who hasn't pressed anything has no record yet.
      const pressed = presses()[call.userId] ?? {};
      // A press counts only while its day equals today, so marks expire by themselves overnight
      // and nothing has to be cleared. Pressing again on a later day replaces the old one.
      return document(
        findingsOfToday(call, money).map(({ id, ...attributes }) =>
          resource('smart_insight', id, { ...attributes, triggered_today: pressed[id] === money.today }),
        ),
        {
          feedback_survey: {
            text: 'Any good? Tell us',
            link: `http://${call.headers.host ?? 'localhost'}/help/insights`,
          },
        },
      );
    },

    'POST api/v1/smart_insight_triggers': ({ userId, body }) => {
      const { smart_insight_id: id, triggered_at: time } = body.data?.attributes ?? {};
      // A missing time is refused as well, since it parses to NaN. The time is only checked: what
      // gets stored is the backend's own today, which the mark is later compared with.
      if (!id || Number.isNaN(Date.parse(time)))
        throw refuse(422, { errors: [{ field: 'smart_insight_id' }] });
      // Copies the earlier presses so that the other findings keep their days. For a first press
      // there are none, and spreading undefined adds nothing.
      presses()[userId] = { ...presses()[userId], [id]: moneyOf(backend, userId).today };
    },

    'POST api/v1/smart_insight_views/batch_create': ({ body }) => {
      // Views are checked for their shape, but nothing is kept of them.
      if (!Array.isArray(body.data?.attributes?.smart_insight_ids)) throw refuse(422);
    },
  };
};
