/*
 * Writes the messages that open a chat, for a new day and for a new user. The daily greeting goes
 * through its cases in order and returns at the first that fits: no account, pay that arrived
 * today, very little left, and otherwise a look at yesterday with the next bill. The order decides
 * what is said when several are true, so payday wins over a low balance. Both greetings share the
 * same first steps for people without a bank.
 */
import { addDays } from 'date-fns';
import { groupBy, sum } from '../../money/ledger/amounts';
import { dueUntil } from '../../money/ledger/dues';
import { toDay } from '../../money/ledger/schedule';
import { received, spent } from './figures/moved';
import { knownBills, mainAccount, onItsWay, when } from './figures/outlook';
import { whole } from './reading/periods';
import { ask, next, open, scene, type Tale, type Talk } from './replies';
import { invitation } from './topics/lookingBack';

/**
 * Noon counts as afternoon and 18:00 as evening; the hours after midnight are morning. The hour is
 * that of the time zone the code runs in.
 */
const hello = (now: Date) =>
  now.getHours() < 12 ? 'Morning' : now.getHours() < 18 ? 'Afternoon' : 'Evening';

/**
 * The app fetches a greeting when it starts, and shows it when the chat opens: there may be a bank by then. The button
 * leads to the user's accounts, or to the connection while there are none.
 */
const firstSteps = { buttons: [open('My bank', '/accounts')], quick_replies: next('isItSafe', 'help') };

/** The first thing said on a day: what happened since yesterday, and what comes next. */
export function greet(talk: Talk): Tale {
  const { money, now, name, cash, pick } = talk;
  const quick_replies = [...next('left'), ask('Coffee this week?', 'coffee this week'), ...next('roastMe')];

  // Has to come first: with no accounts, the cases below would report an idle yesterday as if it
  // were known.
  if (money.accounts.length === 0) {
    return {
      text: `${hello(now)}, ${name}! I’m rested, caffeinated, and ready to read a bank account.`,
      ...firstSteps,
    };
  }

  const pay = received(talk, whole('day', 0, now, 'today'));
  if (pay.length > 0) {
    // A set names each payer once, even if two payments came from the same one; the sum still
    // counts both.
    const payers = new Set(pay.map(({ description }) => description));
    return [
      {
        photo_url: scene('payday'),
        descriptive_text: 'A face with dollar signs for eyes',
        text: `PAYDAY! ${cash(sum(pay))} from ${[...payers].join(' and ')} just landed.`,
        json_payload: { avatar_emoji: '🤑', chat_theme_id: 'payday' },
      },
      invitation(talk),
      {
        text: 'Shall we be sensible for five minutes before the fun starts?',
        quick_replies: [ask('Bills first', 'bills'), ...next('balance', 'roastMe')],
        json_payload: { chat_theme_id: 'payday' },
      },
    ];
  }

  // Without a main account the rest is 0, which skips the next case.
  const main = mainAccount(money);
  const left = main ? main.cents - onItsWay(money.pending, main.id) : 0;
  // Amounts are cents, so this means more than nothing and less than $10, on even days of the
  // month. With 1,200 in the account and 300 pending, 900 are left: the fly appears on the 14th,
  // but not on the 15th. Zero and overdrawn accounts get the ordinary greeting.
  if (left > 0 && left < 1_000 && now.getDate() % 2 === 0) {
    return [
      {
        photo_url: scene('broke'),
        descriptive_text: 'A lonely fly on a dark blue background',
        text: `${hello(now)}, ${name}. ${cash(left)} left, and a fly. The fly’s free.`,
      },
      { text: 'Want to know how long it has to last?', quick_replies },
    ];
  }

  const yesterday = spent(talk, whole('day', -1, now, 'yesterday'));
  // Spending is negative, so ascending order puts the largest first: -3000 comes before -500. Only
  // the first transaction of that group is kept, for its description, and it is undefined if
  // nothing was spent.
  const top = groupBy(yesterday, ({ description }) => description).sort((a, b) => sum(a) - sum(b))[0]?.[0];
  const total = cash(-sum(yesterday));
  const news = !top
    ? 'You spent nothing yesterday. Are you feeling all right?'
    : yesterday.length === 1
      ? `Yesterday cost you ${total}, all of it at ${top.description}. ${pick(['Restraint!', 'Elegant.'])}`
      : `Yesterday cost you ${total}. ${top.description} got the most.`;

  // Looks three days ahead and mentions just the first due payment in the list, even if more
  // follow.
  const [due] = dueUntil(toDay(addDays(now, 3)), knownBills(money));
  const reminder = due
    ? `Heads-up: ${due.bill.name} takes ${cash(due.cents)} ${when(due.day, talk)}.`
    : pick([
        'No bills in sight for a few days. Breathe.',
        'Nothing due in the next few days. Your money may nap.',
      ]);
  return [`${hello(now)}, ${name}! ${news}`, invitation(talk), { text: reminder, quick_replies }];
}

/** The first words to someone new. */
export function welcome({ name, money }: Talk): Tale {
  // Hidden accounts count as well: this asks whether a bank is connected, not whether there is a
  // balance to show.
  const isLinked = money.accounts.length > 0;
  return [
    {
      photo_url: scene('welcome'),
      descriptive_text: 'A fox on a purple background',
      text: `Hi ${name}, I’m Fenu! I’m here to sort out your money, and to be insufferable about it.`,
      json_payload: { avatar_emoji: '👋' },
    },
    isLinked
      ? {
          text: 'Your bank is connected, so ask me anything.',
          quick_replies: next('balance', 'help'),
        }
      : {
          text: 'It all starts with your bank account: I read it, and tell you where the money goes.',
          ...firstSteps,
        },
  ];
}
