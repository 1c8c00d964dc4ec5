/*
 * Answers questions about single payments from the user's transactions: which was the largest or
 * smallest, which came last, what is pending, and whether a refund arrived. The `payments` record
 * at the end ties sample phrases and patterns to these functions, which take the talk and the
 * parsed question and return text, buttons and rows to show. Amounts are in cents and money spent
 * is negative, so the code either sorts by that sign or drops it with `Math.abs`. When nothing
 * matches, a sentence or the spending answer takes the place of the list.
 */
import { groupBy } from '../../../money/ledger/amounts';
import { isExcluded } from '../../../money/ledger/money';
import type { Transaction } from '../../../money/ledger/records';
import { rows } from '../cards';
import { received, recently, spent } from '../figures/moved';
import { countIn } from '../reading/numbers';
import { lastDays } from '../reading/periods';
import { nothing, type Question } from '../reading/question';
import { goTo, human, type Tale, type Talk } from '../replies';
import { followUps, spending } from './spending';
import type { Topic } from './topic';

/**
 * Sorts the spending of a period, keeps one payment for each description and reads the winner off
 * the front. Largest and smallest share the filter and the grouping; `rank` turns the sort round
 * and shortens the answer.
 */
function biggest(talk: Talk, question: Question): Tale {
  // Without a period in the question, `recently` supplies one. From here on `past` is set, which
  // the texts need for `past.name`, and the follow-ups and the fallback for their own period.
  const { subject, words, rank, past = recently(talk, subject) } = question;
  // The rent isn't bought.
  const isBought = /\b(?:b[ou]\w*ght|buy|purchase\w*|thing)\b/.test(words);
  const isLeast = rank === 'least';
  // Costs are negative, so ascending order puts the dearest first: -4500, -1200, -300. For the
  // smallest the order is turned and -300 leads. `filter` has already made a new array, so sorting
  // in place leaves the one from `spent` as it was.
  const all = spent(talk, past, subject)
    .filter(({ recurring }) => !(isBought && recurring))
    .sort((a, b) => (isLeast ? b.cents - a.cents : a.cents - b.cents));
  // The same rent every month says it all the first time.
  const list = groupBy(all, ({ description }) => description).map(([largest]) => largest!);
  // A group's first payment is its dearest after the sort, or its cheapest when the smallest is
  // wanted, whatever the name `largest` says. Two rents of -90000 and a shop of -4500 leave two
  // entries, -90000 and -4500. Taking the winner from the front relies on `groupBy` returning
  // groups in the order of their first payment.
  const [top] = list;
  // Nothing is left when the period had no spending, or when a question about buying met recurring
  // payments alone. The spending answer gets the same period and subject, so the reply stays on
  // what was asked.
  if (!top) return spending(talk, past, subject);
  const quick_replies = followUps(past, subject);
  // The sign is turned for the sentence: -4500 goes to `cash` as 4500.
  const [name, cost] = [top.description, talk.cash(-top.cents)];
  if (isLeast) return { text: `The smallest ${past.name} was ${name}: ${cost}.`, quick_replies };
  // The winner is named in the text and is also the first row of the list. The button opens a
  // breakdown by merchant that carries no subject, so it is left out once the question has named
  // one.
  return [
    {
      text: talk.pick([
        `The crown ${past.name} goes to ${name}: ${cost} in one go 👑`,
        `${name} wins ${past.name}, with ${cost}. Here’s the podium:`,
      ]),
      buttons: subject
        ? undefined
        : [goTo('Who gets the most?', 'SpendingSummaryModal', { breakdownType: 'MERCHANT' })],
    },
    { list: rows(talk, list.slice(0, countIn(words, 5))), quick_replies },
  ];
}

/** "The last thing I bought", "my first payment this month", but not "my last 10 payments" */
const single =
  /\b(last|latest|most recent|first) (?:\w+ )?(?:thing|purchase|payment|transaction|order|shop|run|meal|dinner|lunch|visit|time|bill)\b|\bdid i last\b/;

/** "Everything over $100" */
const atLeast = /\b(?:over|above|more than|bigger than|larger than) \$?(\d[\d.]*)/;

/** Payments one by one: the latest, those of a sum, those that are pending. */
function latest(talk: Talk, { subject, past, words, price }: Question): Tale {
  const { cash, money } = talk;
  const isPending = /\bpending\b/.test(words);
  // "Everything over $100" captures 100 and becomes 10000 cents; the bound is inclusive. Without
  // such words it is 0, which lets any amount through. The shared patterns have no `g` flag, so
  // `exec` starts at the front each time; with one, they would remember a position from one
  // question to the next.
  const least = 100 * Number(atLeast.exec(words)?.[1] ?? 0);
  // "My last 100 dollars" are no payment of that sum.
  const sum = least > 0 || /\blast \$/.test(words) ? undefined : price;
  // What was put aside, borrowed or paid back is bought from nobody, and still a transaction.
  const isOnlyBought = !!subject || /\b(?:buy|bought|order\w*|purchas\w+|spen[dt])\b/.test(words);
  // A condition the question didn't set drops out. An excluded transaction passes only if the
  // question isn't about buying and it has no merchant. Amounts are compared without their sign,
  // so money coming in can match a sum as well as money going out, and the first and last day of
  // the period both count.
  const isMeant = (each: Transaction) =>
    (!isExcluded(each) || !(isOnlyBought || each.merchant)) &&
    Math.abs(each.cents) >= least &&
    (!sum || Math.abs(each.cents) === sum) &&
    (!subject || subject.includes(each)) &&
    (!past || (each.day >= past.from && each.day <= past.to));
  // Pending payments come before the posted ones, and `filter` keeps that order. Everything below
  // reads the list as newest first: the front is "the last payment", and a long list is cut at the
  // far end. Both sources therefore have to arrive newest first.
  const list = [...money.pending, ...(isPending ? [] : money.transactions)].filter(isMeant);
  const on = subject ? ` on ${subject.name}` : '';
  const time = past ? ` ${past.name}` : '';
  // This has to return before the lines below, which take `one!` from the list and would fail on
  // an empty one. A sum that was asked for is repeated, so the user sees which amount was looked
  // for.
  if (list.length === 0)
    return isPending
      ? 'Nothing pending. All paid up and posted.'
      : `${sum ? `No payment of exactly ${cash(sum)}` : 'Nothing to show'}${on}${time}. Suspiciously tidy.`;

  // "My last payment" matches, "my last 10 payments" doesn't: the plural fails the word boundary
  // after "payment", and the question goes on to the list. Questions about pending payments skip
  // this, so they get the list even when they ask for the last one.
  const found = !isPending && single.exec(words);
  if (found) {
    // "Did i last" matches through the second half of the pattern, where group 1 is undefined, so
    // it counts as asking for the latest.
    const isFirst = found[1] === 'first';
    // Turning the list round puts the oldest payment in front and lets `others` run forward in
    // time, which is why the text then says "After that". Unturned, they run backward, and it says
    // "Before that".
    const [one, ...others] = isFirst ? [...list].reverse() : list;
    const text = `${one!.description}: ${cash(Math.abs(one!.cents))}, on ${talk.day(one!.day)}.`;
    if (others.length === 0) return text;
    return [`${text} ${isFirst ? 'After' : 'Before'} that:`, { list: rows(talk, others.slice(0, 3)) }];
  }
  const shown = list.slice(0, countIn(words, 6));
  // With 14 matches and room for 6, this reads ", the latest 6 of 14". It stays empty when the
  // whole list is shown.
  const count = list.length > shown.length ? `, the latest ${shown.length} of ${list.length}` : '';
  // Pending goes first, whatever else was asked. A sum and a lower bound can't meet here, because
  // `sum` is undefined as soon as `least` is above 0. `count` appears in those two headings alone.
  const first = isPending
    ? 'Still on its way:'
    : sum
      ? `Payments of ${cash(sum)}${on}${time}${count}:`
      : least > 0
        ? `Over ${cash(least)}${on}${time}${count}:`
        : subject
          ? `Your latest on ${subject.name}:`
          : 'Fresh off your accounts:';
  return [first, { list: rows(talk, shown) }];
}

/** Money that came back from where it was spent. */
function refund(talk: Talk, { past = lastDays(60, talk.now), subject }: Question): Tale {
  // A refund is told by its category: money that came in under a category whose direction is
  // `debit`, one meant for spending. Incoming money in other categories is dropped. Without a
  // period the search covers the last 60 days, and `past.name` then fits the sentence for an empty
  // result too.
  const list = received(talk, past, subject).filter(({ category }) => category.direction === 'debit');
  if (list.length > 0) return ['It’s back where it belongs:', { list: rows(talk, list.slice(0, 5)) }];
  return [
    `No refund has landed ${past.name}. I’d have thrown confetti.`,
    {
      text: 'Shops tend to take five to ten days. If they drag their feet, ask them for the date they sent it, and then your bank.',
      buttons: [human],
    },
  ];
}

/** Papers and files are the bank's. */
export const statement = (talk: Talk): Tale => [
  'I don’t write statements or files: your bank’s app does. What I can show you is this:',
  latest(talk, nothing),
];

/**
 * `next` names topics by key, including `biggest` and `latest` from this record, so a renamed key
 * has to change there as well. The amount patterns under `asked` expect placeholders such as
 * `_sum` and `_number`, while the functions above look for digits and a dollar sign in `words`;
 * moved from one place to the other, they would stop matching.
 */
export const payments: Record<string, Topic> = {
  statement: {
    about: 'money',
    isLenient: true,
    next: ['spending', 'biggest'],
    examples: 'bank statement / can i get a copy of my statement / my credit card statement',
    answer: statement,
  },
  refund: {
    about: 'times',
    isLenient: true,
    next: ['latest', 'balance'],
    examples: `
      refund / has my refund come through / have i been refunded / have i been refunded yet / was i refunded
      what was the refund _past / any refunds / any refunds _time / show me my refunds / how long does a refund take
      can i get a refund / how do i get my money back for a _thing / i want my money back / my refund hasnt arrived
      my refund is late / i returned some _thing / _bill refund / has my _bill refund come / cashback from the _thing
      has my return been processed / did they send the money back / did i get the money for my return
      did my money come back / did the refund land / when will the refund show up / when will they refund me
      when will the _thing pay me back / when do refunds arrive / how long until my refund / how long do refunds take
      is my refund pending / is my refund on its way / is there a refund on my account / still no refund / no refund yet
      i never got my refund / i should have got a refund / i cancelled my order wheres my money
      the _thing owes me money / can i get a refund for this / could i get refunded / refund me
      i want to return something / i want to return these _thing / refund status / reimbursement
      my company reimbursed me / was i refunded by _thing / wheres my money from _thing
      i returned something wheres the money / they said they refunded me / waiting for money back
      when do i see my refund / anything refunded _time / the _thing owes me a refund did it arrive
      did i get my _sum back / did i get my _sum back from _thing / did they give me back my money
      was my refund credited
    `,
    answer: refund,
  },
  biggest: {
    isHistory: true,
    about: 'things',
    examples: `
      biggest waste of money _past / whats my smallest purchase / whats the cheapest thing i bought _past
      smallest payment _past / biggest spends / whats the biggest bill i have / whats the most i spent at once
      whats the most i have spent in one go / whats the most i spent on a _thing / highest spend / what cost me the most
      worst purchase / top purchases / top expenses / show me my top _number purchases / biggest _thing order
      what did i splurge on / whats the dearest thing i bought / any big payments _past / whats the largest bill i paid
      whats my biggest cost / whats the most i spent _time / where did i spend the most money in one go
      what did i spend the most on in one go / what was my priciest _thing / highest expense
      whats the single largest payment / show me the expensive stuff / list my biggest purchases / top _number expenses
      anything big _past / any large payments / any expensive purchases / big spends / big _thing items / worst splurge
      my most extravagant purchase / record purchase / what were my _number biggest purchases
      what were the biggest ones _past / what was the largest amount i spent / whats my record
      whats the largest amount i spent on one thing / top spend / what costs me the most besides _bill
      what costs the most apart from _thing / how much was my biggest shop _past
    `,
    answer: biggest,
  },
  latest: {
    isHistory: true,
    called: 'my last purchase',
    about: 'things',
    isLenient: true,
    next: ['spending', 'biggest', 'balance'],
    examples: `
      whats the charge from _past / what was the charge _past / who charged me _past / who took money _past
      latest transactions / recent transactions / my transactions / transactions / my last purchase
      what was my last payment / what was the last thing i bought / whats the last thing i spent money on
      recent activity / account activity / my last _number transactions / last _number payments / last few transactions
      what have i been buying / what happened _past / what happened on my account / what happened to my account _past
      everything _past / everything from _thing / all payments to _thing / show me my _thing / list my payments _past
      list everything i spent on _thing / transaction history / history / whats pending / any pending transactions
      is anything still pending / did i go to _thing _time / did i order _thing _past / did i take a _thing _past
      whats new on my account / any new transactions / where did i eat _past / where did i spend money _past
      what did i pay _sum for _time / what did i do with my money _past / what did i get _past / what did i order _past
      what have i paid _past / show me payments to my landlord / show me purchases over _number / show _past
      see recent payments / view transactions / pull up _past / last visit to _thing / last time i was at _thing
      last time i took a _thing / did i buy anything _past / did i buy anything online / did i go anywhere _past
      did i go _thing _past / did i use my card _past / did i pay with my card _past / did i take the _thing _time
      have i bought _thing _past / have i been _thing / was i at _thing _time / is anything pending
      whats pending right now / what hasnt gone through yet / what hasnt cleared / which payments havent cleared
      payments in progress / newest payments / most recent purchase / the last few things i bought / latest spend
      latest activity / recent spending / what did i spend money _past / what was the last payment i made
      have any payments not gone through / what payments are in progress / has the payment to _thing cleared
      anything still processing / what have i paid for / i forgot what i bought _time / let me see _past
      can i see my transactions / can you show me my transactions / could you list my payments / give me _past payments
      where was i _past according to my card / the last number things i bought / last number transactions
      what did my card get used _past / anything pending / whats the latest / latest on my account
      anything new on my account / whats been happening on my account / when was i last out / what have i been up to
      what went through _past / why did _number leave my account / how much did my last _thing shop cost
      my first payment _past / all payments over _sum / where did i spend _sum / when was i last at the _thing
      whats still to clear / what was the first one / why did _sum leave my account / where did _sum go
      show payments to _bill / show me payments to _thing
    `,
    asked: [
      /\b(?:all|anything|everything|payments?|purchases|stuff|things|what|which)\b(?!.*\bi\b).*\b(?:over|above|more than) _(?:sum|number)/,
      /\b(?:why|which|what|who)s?\b.*\b(?:charged?|took|takes|taking) (?:me )?_(?:sum|number)\b(?! times?)|\b(?:why|which|what)\b.*\bcharge (?:for|of) _(?:sum|number)\b|^(?!.*\bodd\b).*\bpayment (?:for|of) _(?:sum|number)\b.*\bwhat/,
      /\b(?:what|why).* _(?:sum|number) (?:money )?charge\b|_(?:sum|number) (?:money )?charge\b.*\bwhat/,
      /\b(?:last|latest|most recent) _(?:thing|bill)$|^find .*\bpayment$|^search\b/,
    ],
    answer: latest,
  },
};
