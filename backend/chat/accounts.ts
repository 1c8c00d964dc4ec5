/*
 * Writes the chat's answers about balances, bills, pay, savings and a failed advance repayment.
 * Each answer reads the money held in the Talk and returns replies with suggestions for the next
 * question, changing nothing. Amounts are in cents until cash formats them. What is left until
 * payday is worked out in one place and used both for the daily allowance and for judging a price.
 * Where there is too little to go by, answers fall back to the balance or to an invitation to
 * connect a bank.
 */
import { differenceInCalendarDays, format, parseISO } from 'date-fns';
import { loginAttributes } from '../accounts';
import { sum } from '../money/amounts';
import { categories } from '../money/categories';
import { isExcluded, type Regular } from '../money/money';
import type { Period } from './periods';
import { ask, goTo, HERE, plural, type Reply, say, scene, type Talk } from './replies';
import { dayName } from './spending';
import type { Subject } from './subjects';

/**
 * Counts calendar days and not spans of 24 hours: late in the evening, the next day is still 1
 * away. Past days come out negative, which savings makes use of.
 */
const daysUntil = (day: string, now: Date) => differenceInCalendarDays(parseISO(day), now);
/**
 * Weekday names stop at six days ahead, because seven days on has the same name as today. On a
 * Monday, six days gives 'on Sunday' and seven gives the date.
 */
const when = (day: string, now: Date) => {
  const days = daysUntil(day, now);
  return days === 1 ? 'tomorrow' : days < 7 ? `on ${format(parseISO(day), 'EEEE')}` : `on ${dayName(day)}`;
};

export function balance(talk: Talk): Reply[] {
  const { money, cash, pick } = talk;
  const visible = money.accounts.filter(({ hidden }) => !hidden);
  // The first account that isn't hidden leads the answer and sets its tone.
  const main = visible[0];
  if (!main) return noAccounts(talk);

  // Each limit belongs to the band above it: 4,999 cents is still 'Cosy', 5,000 is already
  // 'Perfectly respectable', and 100,000 is 'solvent'.
  const mood =
    main.cents < 0
      ? pick(['That minus sign is not a decoration.', 'We’ve been lower. We’ve also been higher.'])
      : main.cents < 5_000
        ? pick(['Cosy. Let’s not make any sudden movements.', 'It’s giving “instant noodles”.'])
        : main.cents < 100_000
          ? pick(['Perfectly respectable.', 'Not bad at all.'])
          : pick(['Look at you, all solvent.', 'Someone’s been behaving.']);
  const lines = visible.map(({ name, cents }) => `${name}: ${cash(cents)}`);
  // The total comes from money and isn't summed from the lines above. It is shown only when
  // several accounts are listed.
  if (visible.length > 1) lines.push(`All together: ${cash(money.totalCents)}`);

  // The sign is turned because the words already say it: -2,000 cents is told as 2,000 overdrawn.
  const state = main.cents < 0 ? `You’re ${cash(-main.cents)} overdrawn` : `You’ve got ${cash(main.cents)}`;
  return [
    { text: `${state} in ${main.name}. ${mood}` },
    {
      text: lines.join('\n'),
      json_payload: {
        class: 'FenuBot::Messages::ChatMessages::ViewAccount',
        logins: money.logins.map(login => loginAttributes(login, money, HERE, talk.now)),
        meta: {
          account_balance: money.totalCents / 100,
          formatted_account_balance: cash(money.totalCents),
          transaction_count: money.transactions.length,
        },
      },
      buttons: [{ text: 'My accounts', type: 'misc', action: { path: '/accounts' } }],
      quick_replies: [
        ask('What’s left until payday?', 'left until payday'),
        ask('Upcoming bills', 'bills'),
        ask('This month’s spending', 'spending this month'),
      ],
    },
  ];
}

/**
 * Also the answer when no bill or no regular income is known.
 */
export const noAccounts = ({ pick }: Talk): Reply[] => [
  {
    text: pick([
      'I’d love to tell you, but I can’t see any bank accounts yet. Connect one and I’ll get nosy.',
      'No bank, no gossip. Connect an account and ask me again?',
    ]),
    buttons: [goTo('Connect my bank', 'BankConnect')],
    quick_replies: [ask('Is it safe?'), ask('What can you do?')],
  },
];

/** What the main account still has to give before the next pay, once the bills until then are paid. */
function untilPayday({ money, now }: Talk) {
  // Takes the first account and the first income, so the order in which money lists them decides
  // the result. Without either there is nothing to work out, and callers must handle undefined.
  const main = money.accounts[0];
  const pay = money.incomes[0];
  if (!main || !pay) return undefined;
  // Only bills strictly before payday count, as one due on the day itself can be met from the new
  // pay. Rejected bills are left out.
  const due = money.bills.filter(({ nextDay, state }) => state !== 'rejected' && nextDay < pay.nextDay);
  // With 50,000 in the account and bills of 12,000 and 3,000, 35,000 is left. The result goes
  // below zero when the bills exceed the balance.
  return { pay, due, days: daysUntil(pay.nextDay, now), cents: main.cents - sum(due) };
}

export function left(talk: Talk): Reply[] {
  const { cash, now } = talk;
  const rest = untilPayday(talk);
  if (!rest) return balance(talk);
  const { pay, due, days, cents } = rest;
  // Begins with its own space, so it can be put straight after an amount and vanishes when nothing
  // is due.
  const bills =
    due.length > 0 ? ` after ${due.map(({ name }) => name).join(' and ')} (${cash(sum(due))})` : '';
  const payday = `Payday’s ${when(pay.nextDay, now)}`;
  const quick_replies = [ask('My balance'), ask('Upcoming bills', 'bills'), ask('Where did it all go?')];

  // Nothing left at all is treated like a shortfall, so the daily sum below is worked out only
  // from a positive amount.
  if (cents <= 0) {
    return [
      {
        text: `${payday}, and you’re ${cash(-cents)} short${bills}. I’ve seen tighter escapes, though not many.`,
      },
      {
        text: 'An advance could bridge the gap. Or a few very quiet days in.',
        buttons: [{ text: 'See my options', type: 'misc', action: { path: 'goto_salary_advance_tab' } }],
        quick_replies,
      },
    ];
  }
  // Rounded down, so that spending this much each day never goes beyond what is left. 35,000 over
  // 10 days is 3,500 a day, which falls in the middle band.
  const daily = Math.floor(cents / days);
  const advice =
    daily < 1_000
      ? 'Noodles are a food group 🍜'
      : daily < 5_000
        ? 'Doable, if nobody says “just one drink”.'
        : 'You may have the fancy cheese 🧀';
  return [
    { text: `${cash(cents)} left to spend${bills}.` },
    { text: `${payday}, so that’s ${cash(daily)} a day. ${advice}`, quick_replies },
  ];
}

/** "Can I afford an $80 haircut?" */
export function afford(talk: Talk, price?: number): Reply[] {
  const rest = untilPayday(talk);
  if (!rest) return balance(talk);
  const { cash } = talk;
  // A price of 0 counts as none. The suggestions are in whole units: 20 is shown as 2,000 cents,
  // but asked as 'can i afford 20'.
  if (!price) {
    return [
      {
        text: `How much is it? You have ${cash(Math.max(0, rest.cents))} to play with until payday.`,
        quick_replies: [20, 50, 100].map(each => ask(`${cash(each * 100)}`, `can i afford ${each}`)),
      },
    ];
  }
  // With 35,000 left for 10 days, a price of 8,000 leaves 2,700 a day and gets a yes. 26,000
  // leaves 900 a day, below the limit of 1,000, and gets a warning. 36,000 is 1,000 short.
  const after = rest.cents - price;
  const verdict =
    after < 0
      ? `Honestly? No. You’d be ${cash(-after)} short before payday. I’m sorry. So is my spreadsheet.`
      : after / rest.days < 1_000
        ? `Technically, yes. But you’d have ${cash(after)} for the ${plural(rest.days, 'day')} until payday. Sleep on it?`
        : `Yes! You’d still have ${cash(after)} until payday. Go on, you have my blessing.`;
  return [
    {
      text: verdict,
      quick_replies: [ask('What’s left?', 'left until payday'), ask('Upcoming bills', 'bills')],
    },
  ];
}

export function bills(talk: Talk, subject?: Subject): Reply[] {
  const { money, cash, now } = talk;
  // A bill without a single payment isn't listed, nor is one that was rejected.
  const known = money.bills.filter(({ state, payments }) => state !== 'rejected' && payments.length > 0);
  // Asking for the bills category as a whole is the same as naming nothing in particular.
  const isAny = !subject || subject.filter?.categoryId === categories.bills.id;
  // False when nothing particular was asked for, otherwise the bills with at least one payment
  // that fits the subject.
  const asked = !isAny && known.filter(({ payments }) => payments.some(subject.includes));
  if (known.length === 0) return noAccounts(talk);
  // A single match gets its own answer, even if it is due later than the 31 days that limit the
  // list.
  if (asked && asked.length === 1) return oneBill(talk, asked[0]!);

  // Several matches are listed by themselves; with no match, all known bills are shown instead.
  const list = (asked && asked.length > 0 ? asked : known).filter(
    ({ nextDay }) => daysUntil(nextDay, now) <= 31,
  );
  // Only seven lines are written out, while the sum in the reply covers the whole list.
  const lines = list
    .slice(0, 7)
    .map(({ name, cents, nextDay }) => `${dayName(nextDay)}: ${name}, ${cash(cents)}`);
  // The first entry is called the first one due, so this depends on money.bills being in order of
  // nextDay. Filtering keeps that order.
  const [next] = list;
  if (!next) return [{ text: 'Nothing due in the next month. Enjoy the silence.' }];
  return [
    {
      text: `${cash(sum(list))} of bills in the next month. ${next.name} is first, ${when(next.nextDay, now)}.`,
    },
    {
      text: lines.join('\n'),
      buttons: [goTo('All my bills', 'BudgetBillsOverviewScreen')],
      quick_replies: [
        ask('What’s left after that?', 'left until payday'),
        ask('When’s payday?', 'when is payday'),
        say('Swipe my bills', 'PLAY_BILLS'),
      ],
    },
  ];
}

function oneBill({ cash, now, pick }: Talk, { name, cents, nextDay, payments }: Regular): Reply[] {
  // Payments are negative amounts, unlike the bill's own cents, so the sum is turned: twelve
  // payments of -1,500 read as 18,000. The wording needs payments to span one year.
  const yearly = -sum(payments);
  return [
    {
      text: `${name} takes ${cash(cents)} ${when(nextDay, now)}. ${pick([
        `You’ve paid them ${cash(yearly)} in a year, so they’d better be nice to you.`,
        `That’s ${cash(yearly)} over the last year, in case you like big numbers.`,
      ])}`,
      quick_replies: [ask('All bills', 'bills'), ask('What’s left?', 'left until payday')],
    },
  ];
}

/**
 * With a period it adds up what came in; without one it looks ahead to the next pay.
 */
export function income(talk: Talk, period?: Period): Reply[] {
  const { money, cash, now } = talk;
  const quick_replies = [
    ask('What’s left until then?', 'left until payday'),
    ask('Income last month', 'how much did I earn last month'),
  ];
  if (period) {
    // Both ends of the period belong to it. Excluded transactions don't count as income even when
    // they are positive.
    const list = money.transactions.filter(
      each => each.cents > 0 && each.day >= period.from && each.day <= period.to && !isExcluded(each),
    );
    const text = list.length
      ? `${cash(sum(list))} came in ${period.name}, in ${plural(list.length, 'payment')}. Lovely stuff.`
      : `Nothing came in ${period.name}.`;
    return [{ text, quick_replies }];
  }
  const [next] = money.incomes;
  if (!next) return noAccounts(talk);
  const days = daysUntil(next.nextDay, now);
  // The first payment is told as the last one received, so the payments must be listed newest
  // first.
  const [latest] = next.payments;
  const before = latest ? ` The last one came on ${dayName(latest.day)}.` : '';
  const countdown = days === 1 ? 'One more sleep!' : `${days} more sleeps.`;
  return [
    {
      text: `About ${cash(next.cents)} from ${next.name}, ${when(next.nextDay, now)}. ${countdown}${before}`,
      quick_replies,
    },
  ];
}

export function savings(talk: Talk): Reply[] {
  const { money, cash } = talk;
  const pots = money.accounts.filter(({ nature, hidden }) => nature === 'savings' && !hidden);
  // The const assertion keeps 'misc' as a literal type instead of widening it to string.
  const button = { text: 'Set a goal', type: 'misc', action: { path: 'MENU_SET_GOAL' } } as const;
  if (pots.length === 0) {
    return [
      {
        text: 'No savings that I can see. Every empire starts with a tenner, though.',
        buttons: [button],
        quick_replies: [ask('What’s left?', 'left until payday')],
      },
    ];
  }
  const keys = pots.map(({ id }) => id);
  // Goes back 30 days: a transaction 30 days old counts, one 31 days old doesn't.
  const month = money.transactions.filter(
    ({ accountId, day }) => keys.includes(accountId) && daysUntil(day, talk.now) > -31,
  );
  // Money taken out is set against money put in: 30,000 in and 10,000 out makes 20,000. A transfer
  // between two of these accounts cancels itself out. Without growth, the reply has neither the
  // news nor the picture.
  const grown = sum(month);
  const news = grown > 0 ? ` ${cash(grown)} of it arrived in the last month. Future you says thanks 🐷` : '';
  return [
    {
      ...(grown > 0 && { photo_url: scene('savings'), descriptive_text: 'A pig on a pink background' }),
      text: `${cash(sum(pots))} in ${pots.map(({ name }) => name).join(' and ')}.${news}`,
      buttons: [button],
      quick_replies: [ask('My balance'), ask('What’s left?', 'left until payday')],
    },
  ];
}

/**
 * Goes by the person's advance status alone; no transactions or amounts are looked at. Both
 * answers share the same suggestions.
 */
export function repayment({ money }: Talk): Reply[] {
  const quick_replies = [ask('What’s left until payday?', 'left until payday'), ask('Talk to a human')];
  const button = { text: 'My advance', type: 'misc', action: { path: 'goto_salary_advance_tab' } } as const;
  if (money.person.advance !== 'repaymentFailed') {
    return [{ text: 'You owe me nothing. We’re good. 🤝', quick_replies }];
  }
  return [
    {
      text: 'Your advance repayment didn’t go through: the bank said no. It happens, and it’s quickly fixed.',
      buttons: [button],
      quick_replies,
    },
  ];
}
