/*
 * Finds single transactions in the user's money and shows them as rows: the biggest or smallest
 * spends, the latest or pending ones, and refunds. All three answers work from the question's
 * period and subject, filter a list, and return a sentence, mostly with a list of rows under it.
 * Amounts are signed cents, negative for money that went out, so sorting and display have to mind
 * the sign. Periods are compared as day strings with both ends included. An empty result still
 * gets a reply of its own, or is passed on to the spending topic.
 */
import { groupBy } from '../../money/amounts';
import { isExcluded } from '../../money/money';
import { rows } from '../cards';
import { countIn } from '../reading/numbers';
import { lastDays, type Period } from '../reading/periods';
import type { Question } from '../reading/question';
import type { Subject } from '../reading/subjects';
import { ask, goTo, human, type Reply, type Talk } from '../replies';
import { followUps, recently, spending, spent } from './spending';
import type { Topic } from './topic';

/**
 * Goes by merchant over many purchases, which the list of single purchases can't show.
 */
const bigSpenders = goTo('Who gets the most?', 'SpendingSummaryModal', { breakdownType: 'MERCHANT' });

/**
 * The period comes as its own argument because the caller has already filled in a default when the
 * question names none.
 */
function biggest(talk: Talk, period: Period, { subject, words }: Question): Reply[] {
  // The rent isn't bought.
  const isBought = /\b(?:b[ou]\w*ght|buy|purchase\w*|thing)\b/.test(words);
  // Turns both the sort order and the shape of the answer: the smallest spend is told in one
  // sentence, without a list.
  const isLeast = /\b(?:smallest|cheapest|least|lowest)\b/.test(words);
  // Recurring payments drop out only when the words speak of buying, so "biggest purchase" skips
  // the rent while "biggest expense" may name it. Spends are negative, so ascending order puts
  // -90000 before -500 and the largest comes first; for the smallest the order is reversed. The
  // sort has to run before the grouping below, which keeps the first of each description as its
  // largest, or as its smallest when that was asked.
  const all = spent(talk, period, subject)
    .filter(({ recurring }) => !(isBought && recurring))
    .sort((a, b) => (isLeast ? b.cents - a.cents : a.cents - b.cents));
  // The same rent every month says it all the first time.
  const list = groupBy(all, ({ description }) => description).map(([largest]) => largest!);
  const [top] = list;
  // Nothing may be left after the filters, for example when all the spends in the period are
  // recurring and the question was about things bought. The spending topic then answers for the
  // same period and subject.
  if (!top) return spending(talk, period, subject);
  if (isLeast) {
    const text = `The smallest ${period.name} was ${top.description}: ${talk.cash(-top.cents)}.`;
    return [{ text, quick_replies: followUps(talk, period, subject) }];
  }
  // The minus turns the negative spend into a positive sum for display: -12000 is shown as 12000
  // cents.
  const text = talk.pick([
    `The crown ${period.name} goes to ${top.description}: ${talk.cash(-top.cents)} in one go 👑`,
    `${top.description} wins ${period.name}, with ${talk.cash(-top.cents)}. Here’s the podium:`,
  ]);
  // Someone who asked about one subject has already narrowed the question, so the breakdown over
  // all merchants is left out.
  const buttons = subject ? undefined : [bigSpenders];
  // The winner named in the text is also the first row, since the list is cut from its start.
  // countIn reads the wanted length from the words and is handed 5 to go with them.
  return [
    { text, buttons },
    { list: rows(talk, list.slice(0, countIn(words, 5))), quick_replies: followUps(talk, period, subject) },
  ];
}

/** "The last thing I bought", "my first payment this month", but not "my last 10 payments" */
const single =
  /\b(last|latest|most recent|first) (?:\w+ )?(?:thing|purchase|payment|transaction|order|shop|run|meal|dinner|lunch|visit|time|bill)\b|\bdid i last\b/;

/** "Everything over $100" */
const atLeast = /\b(?:over|above|more than|bigger than|larger than) \$?(\d[\d.]*)/;

/**
 * Serves several kinds of question through one filter: the latest payments, pending ones, payments
 * above a limit, payments of an exact sum, and the single last or first one. The words are read
 * into limits first, then the list is filtered once, and the rest only chooses how to tell it.
 * Without a period it looks through all the transactions at hand.
 */
function latest(talk: Talk, { subject, past: period, words, price }: Question): Reply[] {
  // Narrows the source to pending payments, and also switches off the single-payment answer
  // further down, so "my last pending payment" gets the pending list.
  const isPending = /\bpending\b/.test(words);
  // Amounts in the words are dollars while transactions hold cents: "over $100" becomes 10000.
  // Without such a phrase it is 0, which lets every transaction through.
  const least = 100 * Number(atLeast.exec(words)?.[1] ?? 0);
  // "My last 100 dollars" are no payment of that sum.
  const charged = 100 * Number(/\bcharged (\d[\d.]*)$/.exec(words)?.[1] ?? 0);
  // At most one of the two amount filters is active. In "everything over $100" the same figure
  // might also be read as a price, and would then leave only payments of exactly $100, so a limit
  // rules out an exact sum. Otherwise the price found in the question wins, then a bare number at
  // the end, as in "charged 20", which gives 2000. A zero from there becomes undefined and means
  // no sum was asked.
  const sum = least > 0 || /\blast \$/.test(words) ? undefined : (price ?? (charged || undefined));
  // Both lists are used in the order they come, without sorting. The answers below count on the
  // latest being first.
  const { transactions, pending } = talk.money;
  // What was put aside, borrowed or paid back is bought from nobody, and still a transaction.
  const isOnlyBought = !!subject || /\b(?:buy|bought|order\w*|purchas\w+|spen[dt])\b/.test(words);
  // Pending payments lead, followed by the posted ones unless only pending was asked. An excluded
  // transaction passes only if the question isn't about buying and it has no merchant. Amounts are
  // compared without their sign, so money in counts as well as money out, and the limit itself is
  // included: 10000 passes "over $100". A missing sum, subject or period filters nothing.
  const list = [...pending, ...(isPending ? [] : transactions)].filter(
    each =>
      (!isExcluded(each) || !(isOnlyBought || each.merchant)) &&
      Math.abs(each.cents) >= least &&
      (!sum || Math.abs(each.cents) === sum) &&
      (subject?.includes(each) ?? true) &&
      (!period || (each.day >= period.from && each.day <= period.to)),
  );
  const quick_replies = [
    ask('This month’s total', 'spending this month'),
    ask('Biggest spends'),
    ask('My balance'),
  ];
  // Has to come before the single-payment answer, which takes the first entry without checking
  // that there is one.
  if (list.length === 0) {
    // Names the filters that were asked for, so the user can see why nothing matched: an exact
    // sum, a subject and a period each add their part when present.
    const text = isPending
      ? 'Nothing pending. All paid up and posted.'
      : `${sum ? `No payment of exactly ${talk.cash(sum)}` : 'Nothing to show'}${subject ? ` on ${subject.name}` : ''}${period ? ` ${period.name}` : ''}. Suspiciously tidy.`;
    return [{ text, quick_replies }];
  }
  // The pattern's first group holds the word that matched, such as "last" or "first". The phrase
  // "did i last" matches without that group, so the value is then undefined, which differs from
  // 'none' and is treated like "last". Only a failed match, or a question about pending payments,
  // gives 'none' and goes on to the list.
  const [, which] = (!isPending && single.exec(words)) || [undefined, 'none'];
  if (which !== 'none') {
    // "First" means the oldest, so the list is turned round, on a copy because reverse changes an
    // array in place. With payments on the 20th, 12th and 3rd, "my first payment" names the 3rd
    // and the rows that follow are the 12th and 20th. For "last" it names the 20th, followed by
    // the 12th and 3rd.
    const [one, ...others] = which === 'first' ? [...list].reverse() : list;
    const text = `${one!.description}: ${talk.cash(Math.abs(one!.cents))}, on ${talk.day(one!.day)}.`;
    // Up to three neighbours follow, in the direction of the question: later ones after the first,
    // earlier ones before the last. A payment that stands alone is told without the "that:" line,
    // which would lead to an empty list.
    return others.length > 0
      ? [
          { text: `${text} ${which === 'first' ? 'After' : 'Before'} that:` },
          { list: rows(talk, others.slice(0, 3)), quick_replies },
        ]
      : [{ text, quick_replies }];
  }
  // Cut from the front, so the latest are kept. The words can ask for a length, as in "my last 10
  // payments".
  const shown = list.slice(0, countIn(words, 6));
  const on = subject ? ` on ${subject.name}` : '';
  const time = period ? ` ${period.name}` : '';
  // Tells that the rows are only part of what was found: with 14 matches and 6 shown it reads ",
  // the latest 6 of 14". The headings for an exact sum and for a limit are the ones that use it.
  const count = list.length > shown.length ? `, the latest ${shown.length} of ${list.length}` : '';
  // The narrowest reading comes first: pending, then an exact sum, then a limit, then a subject.
  // Sum and limit can't compete here, as a limit above zero has already cleared the sum.
  const first = isPending
    ? 'Still on its way:'
    : sum
      ? `Payments of ${talk.cash(sum)}${on}${time}${count}:`
      : least > 0
        ? `Over ${talk.cash(least)}${on}${time}${count}:`
        : subject
          ? `Your latest on ${subject.name}:`
          : 'Fresh off your accounts:';
  return [{ text: first }, { list: rows(talk, shown), quick_replies }];
}

/** Money that came back from where it was spent. */
function refund(talk: Talk, period?: Period, subject?: Subject): Reply[] {
  // With no period named it looks back 60 days, and the name of that span is used in the answer
  // when nothing is found.
  const { from, to, name } = period ?? lastDays(60, talk.now);
  // A refund is recognised by its sign against its category: money that came in under a category
  // whose direction is 'debit', where money normally goes out. So +2500 under such a category
  // counts, while pay does not as long as its category has another direction. Only posted
  // transactions are searched, so a refund that is still pending isn't listed.
  const list = talk.money.transactions.filter(
    each =>
      each.cents > 0 &&
      each.category.direction === 'debit' &&
      !isExcluded(each) &&
      each.day >= from &&
      each.day <= to &&
      (subject?.includes(each) ?? true),
  );
  const quick_replies = [ask('Latest transactions'), ask('My balance')];
  if (list.length > 0) {
    return [{ text: 'It’s back where it belongs:' }, { list: rows(talk, list.slice(0, 5)), quick_replies }];
  }
  // The general advice comes as a second message, with a person to turn to, because the data can
  // only show that nothing has arrived and not why.
  return [
    { text: `No refund has landed ${name}. I’d have thrown confetti.` },
    {
      text: 'Shops tend to take five to ten days. If they drag their feet, ask them for the date they sent it, and then your bank.',
      buttons: [human],
      quick_replies,
    },
  ];
}

export const purchases: Record<string, Topic> = {
  refund: {
    about: 'money',
    isLenient: true,
    examples: `
      refund / wheres my refund / has my refund come in / has my refund come through / have i been refunded
      have i been refunded yet / was i refunded / any refunds / any refunds _time / refunds _past / show me my refunds
      how long does a refund take / can i get a refund / how do i get my money back for a _thing / i want my money back
      my refund hasnt arrived / my refund is late / i returned some _thing / _bill refund / has my _bill refund come
      cashback from the _thing / has my return been processed / did they send the money back / did they return my money
      did i get the money for my return / did my money come back / did the refund land / when will the refund show up
      when will they refund me / when will the _thing pay me back / when do refunds arrive / how long until my refund
      how long do refunds take / is my refund pending / is my refund on its way / is there a refund on my account
      still no refund / no refund yet / i never got my refund / i should have got a refund
      i cancelled my order wheres my money / the _thing owes me money / can i get a refund for this
      could i get refunded / please refund me / refund me / i want to return something / i want to return these _thing
      refund status / refunds _time / reimbursement / my company reimbursed me / was i refunded by _thing
      was i _past refunded / have i been refunded by the _thing / wheres my money from _thing
      i returned something wheres the money / they said they refunded me / waiting for money back
      when do i see my refund / anything refunded _time / is my refund in yet
      the _thing owes me a refund did it arrive / did i get my _sum back / did i get my _sum back from _thing
      did they give me back my money / has my refund been credited / was my refund credited
    `,
    // The period may be undefined here, as refund has its own 60 days to fall back on. The words
    // aren't passed on, so an amount named in the question doesn't narrow the list.
    answer: (talk, { past, subject }) => refund(talk, past, subject),
  },
  biggest: {
    about: 'things',
    examples: `
      whats my smallest purchase / whats the cheapest thing i bought _past / smallest payment _past / biggest spends
      biggest purchase _past / whats my biggest purchase / what was my biggest expense _past / my biggest expenses
      whats the biggest bill i have / my largest purchases / largest transaction / largest payment _past
      most expensive purchase / whats the most i spent at once / whats the most i have spent in one go
      whats the most i spent on a _thing / highest spend / what cost me the most / what cost the most _past
      priciest purchase / worst purchase / my worst purchases / top purchases / top _number spends / top spends _past
      top expenses / show me my top _number purchases / biggest _thing order / what did i splurge on
      whats the dearest thing i bought / big purchases _time / any big payments _past / whats the largest bill i paid
      whats my biggest cost / whats the most i spent _time / where did i spend the most money in one go
      what did i spend the most on in one go / whats the most expensive _thing i had / what was my dearest purchase
      what was my priciest _thing / what was the highest payment / highest payment _past / highest expense
      whats the single largest payment / biggest spend _time / largest expense _time / show me the expensive stuff
      list my biggest purchases / top _number expenses / anything big _past / any large payments
      any expensive purchases / what was that big payment / big spends / big _thing items / worst splurge
      my most extravagant purchase / record purchase / what were my _number biggest purchases
      what were the biggest ones _past / whats the costliest thing i bought / my costliest purchase
      my largest spend _past / what was the largest amount i spent / whats my record / what was my priciest _thing _past
      whats the largest amount i spent on one thing / top spend _time / top spend
    `,
    asked: [
      /\b(?:biggest|largest|most expensive|priciest|dearest) (?:payment to )?(?:_thing\b|_?bill _(?:past|time))/,
    ],
    // biggest needs a period, so one suited to the subject is filled in when the question names
    // none.
    answer: (talk, question) => biggest(talk, question.past ?? recently(talk, question.subject), question),
  },
  latest: {
    called: 'my last purchase',
    about: 'things',
    isLenient: true,
    examples: `
      whats the charge from _past / what was the charge _past
      who charged me _past / who took money _past / export my statement / how do i export my transactions / can i download my transactions
      can i get a copy of my statement / latest transactions / recent transactions / my transactions / transactions
      show transactions _past / transactions _past / last transactions / my last purchase / what was my last payment
      what was the last thing i bought / whats the last thing i spent money on / recent activity / account activity
      my last _number transactions / last _number payments / last few transactions / what have i been buying
      what happened _past / what happened on my account / what happened to my account _past / everything _past
      everything from _thing / all payments to _thing / all transactions at _thing / show me my _thing
      list my purchases / list my payments _past / list everything i spent on _thing / my statement / bank statement
      transaction history / history / whats pending / pending payments / any pending transactions
      what payments are pending / is anything still pending / did i go to _thing _time / did i _thing _past
      did i order _thing _past / did i take a _thing _past / what did i pay _past / whats new on my account
      any new transactions / where did i eat _past / where did i spend money _past / what was that payment _past
      what was the _sum _past / what did i pay _sum for _time / what did i do with my money _past / what did i get _past
      what did i get at the _thing / what did i purchase _past / what did i order _past / what have i paid _past
      list transactions / list _past transactions / show payments / show me payments to my landlord
      show me purchases over _number / show me everything _past / show _past / see my transactions / see recent payments
      view transactions / view my statement / pull up _past / when did i go to _thing / when was i at the _thing
      last visit to _thing / last _thing / last time i was at _thing / last time i took a _thing
      did i buy anything _past / did i buy anything online / did i go anywhere _past / did i go _thing _past
      did i use my card _past / did i pay with my card _past / did i get _thing _past / did i take the _thing _time
      have i bought _thing _past / have i been to _thing _time / have i been _thing / was i at _thing _time
      is anything pending / whats still pending / whats pending right now / what hasnt gone through yet
      what hasnt cleared / which payments havent cleared / payments in progress / newest payments / most recent purchase
      the last few things i bought / my latest purchases / latest spend / latest activity / recent spending
      what did i spend money _past / what was the last payment i made / have any payments not gone through
      what payments are in progress / has the payment to _thing cleared / anything still processing
      what have i paid for / remind me what i bought _past / i forgot what i bought _time / let me see _past
      can i see my transactions / can you show me my transactions / could you list my payments / give me _past payments
      where was i _past according to my card / what were my last purchases / the last number things i bought
      last number transactions / what was that last payment / what did my card get used _past / anything pending
      whats the latest on my account / whats the latest / latest on my account / anything new on my account
      whats been happening on my account / when was i last out / what have i been up to / what went through _past
      what cleared _past
    `,
    asked: [
      /^(?:whats |what was )?(?:the |my )?first (?:thing|payment)\b/,
      /\b(?:why was i charged|what was (?:the|that|this)|where did (?:the|that|my)) (?:\w+ )?_(?:sum|number)\b|\bwhy did _(?:sum|number) (?:leave|go|come)\b/,
      /^(?!(?:did|do|have|how much) )(?:.* )?(?:all|anything|everything|payments?|purchases|stuff|things|what|which)\b.*\b(?:over|above|more than) _(?:sum|number)/,
      /^where did i (?:spend|pay) _(?:sum|number)\b/,
      /\b(?:why|which|what|who)s?\b.*\b(?:charged?|took|takes|taking) (?:me )?_(?:sum|number)\b(?! times?)|\b(?:why|which|what)\b.*\bcharge (?:for|of) _(?:sum|number)\b|^(?!.*\bodd\b).*\bpayment (?:for|of) _(?:sum|number)\b.*\bwhat/,
      /\bwhen (?:did i|was i|was my) last\b.*_(?:thing|bill)/,
      /\b(?:last|latest|most recent) _(?:thing|bill)$/,
      /\bmy (?:last|latest) (?:\w+ )?(?:shop|run|meal|dinner|lunch)\b/,
      /\bsince (?:i|we|my) (?:\w+ ){0,4}_(?:thing|bill)/,
    ],
    answer: latest,
  },
};
