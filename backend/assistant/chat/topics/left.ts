/*
 * Answers what can still be spent until payday, and whether something that costs fits into that.
 * Both topics lead to `left`, which gets the reckoning from `untilPayday` and then picks the way:
 * the balance if there is no reckoning, another day if the question is about one, a verdict if
 * there is a price, or else the plain amount. The helpers write parts of sentences from that same
 * reckoning, so the figures in one answer agree. `afford` without a price asks for one first, and
 * its buttons come back here with an amount.
 */
import { sum } from '../../../money/ledger/amounts';
import { leftOver } from '../figures/moved';
import { daysUntil, isBill, SHORT, untilPayday } from '../figures/outlook';
import type { Question } from '../reading/question';
import { ask, next, plural, quip, type Tale, type Talk } from '../replies';
import { bridge } from './advance';
import { balance } from './balance';
import { heldThen, willHold } from './otherDays';
import type { Topic } from './topic';

/**
 * The reckoning once it is known to exist. `left` and `howMuchIsIt` check for that, so the helpers
 * that take a `Rest` needn't.
 */
type Rest = NonNullable<ReturnType<typeof untilPayday>>;

/** "after $73.55 that is pending and 3 bills ($410)" */
function takenOff({ cash }: Talk, { due, pending }: Rest): string {
  // One or two bills are called by name, more are just counted, which keeps the sentence short.
  const names = due.length > 2 ? `${due.length} bills` : due.map(({ bill }) => bill.name).join(' and ');
  const parts = [
    pending > 0 ? `${cash(pending)} still pending` : '',
    due.length > 0 ? `${names} (${cash(sum(due))})` : '',
  ].filter(Boolean);
  // Begins with a space, or is empty if nothing was taken off, so it can be stuck to any sentence
  // as it is.
  return parts.length > 0 ? ` after ${parts.join(' and ')}` : '';
}

/** Why the budget shows another figure: it doesn't know what is pending, nor what the account holds. */
function unlikeBudget({ cash }: Talk, { cents, budgetCents = cents, lack }: Rest): string {
  // Without a budget figure `budgetCents` takes the value of `cents`, so the two are equal and
  // nothing is explained.
  if (cents === budgetCents) return '';
  // With 12000 left here and 20000 in the budget, it says that there's $200. A budget of -3000 is
  // told as $30 over.
  const said = budgetCents < 0 ? `you’re ${cash(-budgetCents)} over` : `there’s ${cash(budgetCents)}`;
  const reason = lack === SHORT ? 'your account won’t stretch to that' : 'it doesn’t count what’s pending';
  return `, though your budget says ${said}: ${reason}`;
}

/** Nobody plans a payday's money for longer, in days. */
const FAR = 100;

/** Whether a question looks past the next payday: at a later time, or at a bill that comes after it. */
function looksFurther(talk: Talk, { subject, ahead, words }: Question, { due, days }: Rest): boolean {
  // Whoever mentions the budget stays with the reckoning until payday, whatever time or bill the
  // question names. This has to come before the other tests.
  if (/\bbudget\b/.test(words)) return false;
  if (ahead) {
    // Both ends of the time asked about, counted in days from now like `days`, so that they can be
    // compared with payday.
    const [first, last] = [daysUntil(ahead.from, talk.now), daysUntil(ahead.to, talk.now)];
    // "On Christmas Eve", though payday comes later
    if (last > FAR || (first === last && /^(?:on|tomorrow)\b/.test(ahead.name))) return true;
    if (last >= days && /\bwill (?:i|we) have\b/.test(words)) return true;
    // Other questions go further if the whole period lies on or after payday. “Before payday” is
    // kept here by its name, whatever day it starts on.
    if (first >= days && ahead.name !== 'before payday') return true;
  }
  // A bill that is due before payday has been taken off already, so the reckoning covers it.
  // Another bill has to be looked up on its own day. `includes` is handed over without its
  // subject, so it mustn't rely on `this`.
  return !!subject && isBill(talk, subject) && !due.some(({ bill }) => bill.payments.some(subject.includes));
}

/**
 * The answer without a price: how much is left, what has been taken off, and what that makes per
 * day.
 */
function free(talk: Talk, rest: Rest): Tale {
  const { cash } = talk;
  const { deadline, days, cents, lack } = rest;
  // Zero belongs here too, so what follows can count on a positive amount to divide by the days.
  if (cents <= 0)
    return [
      `${deadline}, and you’re ${cash(-cents)} ${lack}${takenOff(talk, rest)}${unlikeBudget(talk, rest)}.${quip(talk, 'I’ve seen tighter escapes, though not many.')}`,
      lack === SHORT
        ? bridge(talk, -cents)
        : 'The money’s there, so nothing will bounce. It just wasn’t meant to go yet.',
    ];
  // Rounded down, so that spending this much each day doesn't go over the total: 10000 for 3 days
  // makes 3333 a day, or 9999 in all.
  const daily = Math.floor(cents / days);
  // The joke goes by the daily amount in cents: under $10, under $50, or more.
  const advice = quip(
    talk,
    daily < 1_000
      ? 'Noodles are a food group 🍜'
      : daily < 5_000
        ? 'Doable, if nobody says “just one drink”.'
        : 'You may have the fancy cheese 🧀',
  );
  // On the last day the daily amount would be the same as the total, so it is left out.
  return [
    `${cash(cents)} left to spend${takenOff(talk, rest)}${unlikeBudget(talk, rest)}.`,
    days === 1 ? `${deadline}.${advice}` : `${deadline}, so that’s ${cash(daily)} a day.${advice}`,
  ];
}

/** "When can I afford a $700 phone?" goes by what was left over in the last three months. */
function untilAffordable(talk: Talk, missing: number): string {
  const { cash } = talk;
  const kept = leftOver(talk);
  // Whole months, rounded up: 60000 missing at 25000 a month is 2.4, so 3 months. If nothing was
  // left over there is no number of months to give, and the check also prevents a division by
  // zero.
  return kept > 0
    ? `You’re ${cash(missing)} short of it now. About ${cash(kept)} a month was left over lately, so it takes about ${plural(Math.ceil(missing / kept), 'month')}.`
    : `You’re ${cash(missing)} short of it now, and nothing was left over in the last three months. Something else has to go first.`;
}

/** "Can I afford an $80 haircut?" */
function verdictOn(talk: Talk, price: number, words: string, rest: Rest): Tale {
  const { cash } = talk;
  // The price is weighed against what is left once bills and pending payments are off, not against
  // the balance.
  const after = rest.cents - price;
  // Exactly zero is still a yes, but a hesitant one, as is anything under $10 a day. With 20000
  // left and a price of 8000, 12000 remains: over 14 days that's 857 a day, so “Technically, yes”;
  // over 10 days it's 1200, a full yes.
  if (after >= 0)
    return after / rest.days < 1_000
      ? `Technically, yes. But you’d have ${cash(after)} for the ${plural(rest.days, 'day')} until ${rest.end}. Sleep on it?`
      : `Yes! You’d still have ${cash(after)} until ${rest.end}. Go on, you have my blessing.`;
  // “When” matters only if the price doesn't fit now. What is free already counts towards it: a
  // price of 70000 with 10000 left leaves 60000 missing. A rest below zero counts as zero, so the
  // missing amount is never more than the price.
  return /\b(?:when|how long|how many (?:days|weeks|months|paydays))\b/.test(words)
    ? { text: untilAffordable(talk, price - Math.max(0, rest.cents)), quick_replies: next('tips') }
    : `Honestly? No. You’d be ${cash(-after)} ${rest.lack} before ${rest.end}. I’m sorry.${quip(talk, 'So is my spreadsheet.')}`;
}

/** What may be spent until payday, with or without something that costs. */
function left(talk: Talk, question: Question): Tale {
  const rest = untilPayday(talk);
  // Without a reckoning until payday there is nothing to weigh a price against, so the balance is
  // the whole answer.
  if (!rest) return balance(talk);
  const { past, tense, price, words } = question;
  if (past && tense === 'past') return heldThen(talk, question, past);
  // Comes before the price is looked at: a verdict made for this payday would be wrong for a time
  // after it.
  if (looksFurther(talk, question, rest)) return willHold(talk, question);
  return price ? verdictOn(talk, price, words, rest) : free(talk, rest);
}

function howMuchIsIt(talk: Talk): Tale {
  const { cash } = talk;
  const rest = untilPayday(talk);
  if (!rest) return balance(talk);
  // Zero or less is told as a lack, with the same word that `free` and `verdictOn` use for it.
  const there =
    rest.cents > 0
      ? `You have ${cash(rest.cents)} to play with until ${rest.end}.`
      : `I ask because you’re ${cash(-rest.cents)} ${rest.lack} already.`;
  // Each button asks the question again with an amount in it, so the next answer can be a verdict.
  // The amounts are in dollars, and `cash` takes cents, hence the 100.
  return {
    text: `How much is it? ${there}`,
    quick_replies: [20, 50, 100].map(each => ask(cash(each * 100), `can i afford ${cash(each * 100)}`)),
  };
}

/**
 * Open questions about what is left go to `left`, and those about buying something to `afford`.
 * The second pattern of `left` turns away “can i spend” if a number, sum, thing or bill follows,
 * since such a question wants a verdict.
 */
export const plans: Record<string, Topic> = {
  left: {
    about: 'money',
    next: ['balance', 'bills', 'whereTo'],
    examples: `
      how much have i got to play with _time / have i got any money for _time / got any money for _time
      is there money for _time / do i need to be careful _time / how much money have i got to last me _ahead
      when am i broke / will i have enough for _bill if i spend _number _ahead / will i have more than _number left
      whats left / left _ahead / what can i spend / how much is safe to spend / safe to spend / whats my daily budget
      how much can i spend a day / how much per day _ahead / will my money last / can i make it to payday
      am i on track / am i doing ok / am i ok for money / how am i doing / how am i doing _time / hows my month looking
      how are my finances / how are my finances looking / how long will my money last / when will i run out of money
      whats my spending money / disposable income / how much spending money do i have / whats my remaining money
      money left / how much is left over / after all the bills what do i have / can i go out _past / can i still go out
      can i treat myself _time / can i pay my bills / can i cover _bill / will i be able to pay _bill / can i pay _bill
      will i be overdrawn / how much wiggle room do i have / how much to play with / what remains _ahead
      what do i have to live on _ahead / how much have i got _ahead / how much _ahead / how much money _ahead
      money _ahead / what can i afford to spend / whats my budget _ahead / can i get through _time
      will i get to _ahead / will i survive _ahead / is it going to be enough / is my money enough _time
      how much am i allowed to spend / how much may i spend _past / what do i have per day / how much a day do i have
      how much do i have _past / am i good _ahead / am i in good shape / how do i look _time
      how does the rest of my month look / whats the outlook / whats my forecast / whats free after bills
      do i have enough for the bills / can i pay everything _time / can i cover everything / will my _bill clear
      will my _bill bounce / will i go into my overdraft / do i need to worry about money _time
      do i need to watch my spending _ahead / can i relax _time / should i slow down / whats my limit _past
      how much is my allowance _time / how much does that leave me / what does that leave me with
      what do i have left over each week / how much of my pay is left / is there anything left
      do i have enough to get by / is there enough for _bill / can i keep going _ahead / can i hold out _ahead
      how far will my money go / how far does my money go / how tight is money / how tight am i
      whats my spending _bill / whats my spending limit _past / how much spending _bill do i have
      how much _thing money is left / whats my allowance _past / am i going to be okay _ahead
      once bills are out how much have i got / have i got enough in there for the _bill
      after _bill what am i left with / how much of my budget money is left for _thing / will i run short _ahead
      am i going to come up short / whats my disposable income / how much is mine to spend
      how much will be left once my bills are paid / whats left after _bill and _bill _time
      if i pay the _bill _past whats left / what would be left if i paid all my bills _past / my wages after _bill
      how much of my wages is gone already / is there enough in my account for the _bill
    `,
    asked: [
      /\b(?:left|have)\b.*\b(?:after|once)\b.*_?bill\b/,
      /\b(?:(?:can|could|may) i|i can) (?:\w+ )?spend\b(?!.*(?:_(?:bill|number|sum|thing)|\b(?:card|less|more)\b))/,
    ],
    answer: left,
  },
  afford: {
    about: 'money',
    isLenient: true,
    next: ['left', 'bills'],
    examples: `
      can i afford it / can i afford this / can i buy this / can i get a _thing / can i spend another _number
      is _sum too much for a _thing / am i able to afford a _sum a month _bill / am i good for a _sum _time away
      i want a new _thing / thinking of spending _number on _thing / may i buy _thing / what if i spend _number _ahead
      _thing for _sum yes or no / can my account take a _sum hit / can i handle a _sum bill / can we afford to move
      is a new _thing within my means / is that ok at _sum / can i get away with spending _number
      can i go out for _thing / can i order _thing _past / can i order _thing / can i pay _number for a course
      can i put down a _sum deposit / can i upgrade my _bill for _sum / can i donate _sum / can i lend my _thing _number
      can i give my _thing _sum / i need a new _thing / my _thing needs a _sum repair
      how bad would it be to spend _number / what if i get a _sum _bill / shall i get a _sum book
      should i go for the _sum one / should i treat myself / should i book a _thing / should i splurge
      is it a good time to buy a _thing / _sum _thing fine / is _number for a _thing silly
      theres a _thing for _sum worth it / affordable / do i have enough for _thing / im eyeing a _sum _thing thoughts
      could i swing a _time in _thing for _number / do i have the money for a _sum _thing
      should i treat myself to _thing / i want to cop some _thing for _number can i
      i want to grab some _thing for _number / i want to grab a _thing for _number ok
      a vet bill of _number can i manage / can i manage a _sum vet bill / would i manage a _sum bill
      can i pay _sum for a course / could i pay _number for a lesson / _number for a _thing good idea
      can i afford _number _thing a day / can i afford a _thing every day / would a _sum _thing be wise
      is it wise to spend _number on _thing / is a _sum _thing a bad idea / may i buy a new _thing
      can i go ahead and buy a _sum lamp / are _number _thing at _number too much
      how much will be left if i spend _number _past / can i book a trip _ahead
      can i get _number tickets at _number each / could we get two of them at _number each
      would a _sum _thing bankrupt me / would a _sum _thing ruin me / will a _sum _thing leave me broke
      would _sum for a _thing finish me off / would a _sum trip kill me / can i go to the _thing _past
      i need _number _ahead will i have it / if i buy a _thing for _number what do i have left
      if i spend _number _past what have i got _ahead / when can i afford a _sum _thing
      if i buy _thing for _number can i still pay _bill / what happens to my budget if i spend _number
      if i take out _number do i go overdrawn / if i spend _sum am i overdrawn
    `,
    asked: [/\b(?:when|how long|how many (?:day|week|month|payday)s?)\b.*\bafford\b/],
    // The subject is dropped, because here it is the thing to buy. If it resembled a bill that
    // comes after payday, `looksFurther` would send the question off to that day and the price
    // would get no verdict.
    answer: (talk, question) =>
      question.price ? left(talk, { ...question, subject: undefined }) : howMuchIsIt(talk),
  },
};
