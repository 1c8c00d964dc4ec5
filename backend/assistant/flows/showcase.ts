/*
 * Builds a chat that shows off the kinds of messages the app can draw, as acts picked from a menu.
 * Some acts are fixed messages made at load; the charts, cards, day quiz, bills and limit are
 * worked out from the person's money when the script is asked for. Most acts end with the menu
 * itself, while the others lead on to a node that does or that goes back to it. The script is
 * complete when it is returned, so the choices only move between nodes that are already filled in.
 */
import { differenceInCalendarDays, format, parseISO, subDays } from 'date-fns';
import type { Call } from '../../backend';
import { billAttributes } from '../../money/bills';
import { confirmed } from '../../money/ledger/dues';
import { proposeLimit } from '../../money/ledger/limitProposal';
import type { Money } from '../../money/ledger/money';
import { toDay } from '../../money/ledger/schedule';
import { pictureUrl } from '../../pictures';
import { plural } from '../chat/replies';
import {
  cash,
  type Line,
  merchantItems,
  offer,
  ranked,
  recentSpends,
  type Script,
  say,
  wholeTransaction,
} from './script';

/**
 * Each name serves twice: as the asset to play and, with its underscores replaced, as the words
 * announcing it.
 */
const illustrations = [
  ...['aubergine', 'banana_skin', 'eye', 'gavel', 'mosh_hand', 'party_popper'],
  ...['tentacle_cup', 'tentacle_necklace', 'thumbs_up_shapes'],
];
/**
 * The oldest comes first and today last: 7 days up to 2027-03-10 start at 2027-03-04.
 */
const days = (count: number, today: string) =>
  Array.from({ length: count }, (_, i) => toDay(subDays(parseISO(today), count - 1 - i)));
/**
 * Both ends count, hence the 1 that is added: from the 1st to the 7th is 7 days, not 6.
 */
const daysIn = (start: string, end: string) => differenceInCalendarDays(parseISO(end), parseISO(start)) + 1;
/**
 * Text without a currency sign, for fields that hold a bare number. What people read as a sentence
 * goes through cash, except on the cards, where a tag stands before the number.
 */
const dollars = (cents: number) => (cents / 100).toFixed(2);

const words: Line[] = [
  {
    type: 'scrolling_title',
    text: 'Tricks',
    background_color: '#6100FF',
    stroke_color: '#FFFFFF',
    image: 'eyes',
  },
  {
    type: 'title_group',
    titles: [
      { text: 'All of', direction: 'left' },
      { text: 'my many many tricks', color: '#FFA800', direction: 'right', is_scrolling: true },
    ],
  },
  { type: 'heading', text: 'Ta-dah', color: '#63FFB1' },
  say('I can shout.', { is_header: true, background_color: '#FFE36D' }),
  say('And **whisper**.'),
];

/**
 * The flatMap keeps each name right before its own drawing, so 'banana_skin' becomes a bubble
 * saying "banana skin" followed by the animation.
 */
const drawings: Line[] = illustrations.flatMap(name => [
  say(name.replaceAll('_', ' ')),
  { type: 'animation_asset', name, render_delay_next_message: 3000 },
]);

function pictures(call: Call): Line[] {
  // Picture addresses are built with the call, which is why these lines are made per request and
  // not at load like the words and drawings.
  const scene = (name: string) => pictureUrl(call, `pictures/scene-${name}.svg`);
  return [
    { type: 'image', url: scene('payday'), emoji: '💵' },
    { type: 'image', url: scene('savings'), align: 'center', grid_size: 3 },
    { type: 'image', url: scene('broke'), align: 'right', full_width: true, image_transition: 'tile' },
    { type: 'conveyor_belt', image_name: 'poop', width: 90, height: 90 },
    { type: 'conveyor_belt', image_name: 'eye', width: 100, height: 70 },
  ];
}

function charts(call: Call, money: Money): Line[] {
  // All three charts start from the same 30 days of spending, though the first shows only the last
  // seven of them.
  const spends = recentSpends(money);
  const byDay = ranked(spends, ({ day }) => day);
  // Days without spending have no group, so they need a zero of their own to get a bar.
  const onDay = (day: string) => byDay.find(({ key }) => key === day)?.cents ?? 0;
  const week = days(7, money.today);
  // Divides by all seven days, idle ones too: 70.00 spent on two days is 10.00 a day. The result
  // can have a fraction of a cent, so it is rounded before cash writes it.
  const average = week.reduce((total, day) => total + onDay(day), 0) / week.length;
  return [
    say('Your week.'),
    {
      type: 'bar_chart',
      average_label: `${cash(money, Math.round(average))} a day`,
      average_value: dollars(average),
      bars: week.map(day => ({
        x_axis_label: format(parseISO(day), 'EEE'),
        y_axis_label: String(Math.round(onDay(day) / 100)),
        y_axis_value: dollars(onDay(day)),
      })),
    },
    say('Where it went.'),
    {
      type: 'stacked_bar_chart',
      merchant_spend: merchantItems(call, ranked(spends, ({ description }) => description).slice(0, 3)),
    },
    say('And when.'),
    {
      type: 'stacked_bar_chart',
      icon_type: 'spending_by_date',
      items: byDay.slice(0, 3).map(({ key, cents }) => ({ icon_value: key, amount: dollars(cents) })),
    },
  ];
}

function cards(call: Call, money: Money): Line[] {
  const spends = recentSpends(money);
  // No more than three, because there are three background colours to go round, taken by rank.
  const merchants = ranked(spends, ({ description }) => description).slice(0, 3);
  return [
    {
      type: 'card_carousel',
      cards: merchants.map(({ key, cents, list }, index) => ({
        background_color: ['#99FFCB', '#FFD1D5', '#EED8FE'][index],
        title: `No. ${index + 1}`,
        subtitle: `${key}: **<user_currency>${dollars(cents)}** in ${plural(list.length, 'visit')}`,
        image_url: pictureUrl(call, `category_icons/${list[0]!.category.id}.svg`),
      })),
    },
    {
      type: 'transaction_list',
      image: 'flyinMoney',
      transactions: spends.slice(0, 8).map(each => wholeTransaction(call, money, each)),
    },
    { type: 'tile_preview_carousel' },
    { type: 'tile_preview_carousel', is_small: true, number_of_rows: 1 },
  ];
}

/**
 * Only the first option is marked correct, yet both outcomes lead to the quiz: a wrong guess
 * doesn't hold anybody up.
 */
const guess = {
  type: 'draggable',
  options: [
    { value: 'Rent', label: 'Roof', background_color: '#341CFF', asset: 'bank', correct: true },
    { value: 'Cake', label: 'Third one', background_color: '#FF7A84', asset: 'cake' },
    { value: 'Hat', label: 'Cowboy', background_color: '#C279FB', asset: 'cowboyHatNoString' },
  ],
  on_correct_to_node: 'quiz',
  on_incorrect_to_node: 'quiz',
};

/**
 * Takes the six days with the most spending and marks the top two as correct, in keeping with
 * "Pick two". The marks must be set before the days are sorted by date, since they rest on the
 * rank. Somebody with fewer than six days of spending gets fewer options.
 */
const quiz = (money: Money) => ({
  type: 'multi_select_quiz',
  options: ranked(recentSpends(money), ({ day }) => day)
    .slice(0, 6)
    .map(({ key }, index) => ({ date: key, correct: index < 2 }))
    // In their order of size the first ones would give themselves away.
    .sort((a, b) => a.date.localeCompare(b.date)),
  selected_color: '#8A9EFB',
  unselected_color: '#FFFFFF',
  correct_color: '#63FFB1',
  incorrect_color: '#FF7A84',
  on_correct_to_node: 'menu',
  on_incorrect_to_node: 'menu',
});

const rewind = {
  type: 'roundup_intro',
  intro_options: {
    animates_out_title: "Let's put",
    title: 'your budget',
    looping_title: 'on Rewind',
    outcome: 'underbudget',
  },
};

/** Every kind of message there is, with the user's own figures, in acts to choose from. */
export function showcase(call: Call, money: Money): Script {
  // Worked out once, for both the carousel and the game, so that they show the same bills in the
  // same order.
  const bills = confirmed(money.bills).map(bill => ({ id: bill.id, ...billAttributes(call, money, bill) }));
  // Only the length of the proposed period is used, for the limit act.
  const { start, end } = proposeLimit(money);
  // Each label in lower case is the name of its node: 'Words' leads to 'words'. A new label
  // therefore needs a node of that name below. 'Enough!' has no target and so ends the chat.
  const menu = {
    type: 'quick_replies_group',
    ...offer(
      ...[
        'Words',
        'Drawings',
        'Pictures',
        'Charts',
        'Cards',
        'Games',
        'Bills',
        'Rewind',
        'Limit',
        'Video',
      ].map((name): [string, string] => [name, name.toLowerCase()]),
      ['Enough!'],
    ),
  };
  // Games lead to the quiz, which returns to the menu; the bills game leads to the savings, and a
  // recorded video to the star. The '0' and 'menu' nodes differ only in their greeting, so that it
  // isn't repeated after each act.
  return {
    chat_flow: {
      entry_node: '0',
      nodes: {
        '0': [say('I know a few tricks. Which would you like?'), menu],
        menu: [say('What else?'), menu],
        words: [...words, menu],
        drawings: [...drawings, menu],
        pictures: [...pictures(call), menu],
        charts: [...charts(call, money), menu],
        cards: [...cards(call, money), menu],
        games: [say('Which of these is a need?'), guess],
        quiz: [say('And on which days did you spend the most? Pick two.'), quiz(money)],
        bills: [
          { type: 'bills_carousel', bills },
          say('Swipe left to ditch a bill, right to keep it.'),
          { type: 'bill_zwiddle', bills, on_complete_to_node: 'savings' },
        ],
        savings: [say('So you could save:'), { type: 'bill_zwiddle_summary' }, say('Not bad.'), menu],
        rewind: [rewind, menu],
        limit: [{ type: 'spending_limit', days: daysIn(start, end), on_complete_to_node: 'menu' }],
        video: [
          say('Your turn to show me something.', {
            buttons: [
              { text: 'Record a video', app_route: 'PitchMeCameraScreen', on_complete_to_node: 'star' },
            ],
          }),
          menu,
        ],
        star: [
          // The video lies over the lower half of what stands before it.
          { type: 'animation_asset', name: 'aubergine' },
          { type: 'local_video' },
          say('A star is born.'),
          menu,
        ],
      },
    },
    presentation: { background_color: '#7766F1' },
  };
}
