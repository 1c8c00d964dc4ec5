/*
 * Tells what the paid plan costs, and lets the user cancel it or take the cancellation back. The
 * flags of `talk.subscription` choose the answer, so the order in which they are tested matters.
 * Cancelling and keeping take two steps: `cancel` and `keep` explain and at most offer a button,
 * and its postback runs `carryOutCancel` or `carryOutKeep`, which change the plan. The button
 * carries the number of changes so far, and a postback with another number is answered with the
 * present state. `cancelBill` sorts requests beforehand: a running plan that is meant goes to
 * `cancel`, the rest to `elsewhere`.
 */
import { feeFor, feesOf } from '../../../advances/fees';
import type { Question } from '../reading/question';
import {
  ask,
  goTo,
  human,
  next,
  open,
  paymentMethodsPage,
  press,
  type Reply,
  type Tale,
  type Talk,
} from '../replies';
import { explainClosing } from './cardSettings';
import { elsewhere, namesOthers } from './otherPlans';
import type { Topic } from './topic';

export const compare = goTo('Compare the plans', 'PlansComparisonDrawer');
/**
 * The phrase contains none of the words `isOurs` looks for, so `cancelBill` would answer it with
 * `elsewhere` and not offer to cancel this plan again.
 */
const otherSubscription = ask('It’s another subscription', 'how do i cancel a bill');
const account = ask('Delete my account');

/** "Cancel my subscription" means ours, as long as there is one; "how do I cancel a subscription" is about any. */
const isOurs = ({ words }: Question) =>
  /\b(?:plus|fenu)\b/.test(words) ||
  /^(?!.*\b(?:an?|any|some|other|another) subscription).*\bsubscription\b/.test(words);

/** What is paid to others, unless it is ours that is meant. */
export const cancelBill = (talk: Talk, question: Question) =>
  talk.subscription.isRunning && isOurs(question) && !namesOthers(question) ? cancel(talk) : elsewhere(talk);

/** "$5.99 a month" */
const priceOf = ({ subscription: { cents, duration }, cash }: Talk) => `${cash(cents)} a ${duration}`;

/** A button that changes the plan names what has become of it so far: pressed again, or days later, it does nothing. */
const order = (text: string, name: string, { subscription }: Talk, since = subscription.changes) =>
  press(text, `${name}#nth=${since}`);
/**
 * Leaving out `since`, or passing undefined, makes `order` fall back on the present number of
 * changes. A caller passes its own number when the button must match a count that `talk` may not
 * show yet.
 */
const keepIt = (talk: Talk, since?: number) =>
  order(`Keep ${talk.subscription.title}`, 'KEEP_PLAN', talk, since);

/** For whoever has cancelled: until when it lasts, and the way back. */
export function leaving(talk: Talk): Reply {
  // For a cancelled plan the next billing day is the day it runs out, since no bill follows.
  // `price` and `cancel` both answer through here, so they name the same day and offer the same
  // way back.
  const { title, nextBillingDay } = talk.subscription;
  return {
    text: `You’ve cancelled ${title}. It’s yours until ${talk.day(nextBillingDay)}, and I won’t bill you again.`,
    buttons: [keepIt(talk)],
  };
}

/** What the plan costs, and until when it is paid. */
export function price(talk: Talk): Tale {
  const { money, subscription, cash, day } = talk;
  const { title, isRunning, isLeaving, isOverdue, nextBillingDay, plusCents } = subscription;
  // Tested before `isRunning`, because a cancelled plan can still be running until its last paid
  // day. The other way round, someone who has cancelled would be told about the plan as if it went
  // on.
  if (isLeaving) return leaving(talk);
  if (isRunning) {
    // An overdue plan has no paid-until day to name, so the text speaks of the failed payment and
    // the button leads to the payment methods instead of the comparison.
    return {
      text: isOverdue
        ? `${title} is ${priceOf(talk)}, and the last payment didn’t go through.`
        : `You’re on ${title}: ${priceOf(talk)}, paid until ${day(nextBillingDay)}. Cash advances and your credit score come with it.`,
      buttons: [isOverdue ? paymentMethodsPage : compare],
      // Whoever owes a payment can't move the next one.
      quick_replies: [...(isOverdue ? [] : [ask('Change my billing day')]), ask('Cancel my plan')],
    };
  }
  // Comes after the running plan, so a subscriber outside the US still hears about their own plan;
  // the offer below is held back from everyone else there.
  if (money.person.country !== 'US') {
    return 'I come free, all of me. The plans that cost something are only sold in the US.';
  }
  // There is no plan of their own to quote here, so the price is `plusCents`, what the plan sells
  // for, and not `cents`, which `priceOf` uses for a subscriber.
  return {
    text: `I come free. Fenu Plus is ${cash(plusCents)} a month, and brings cash advances and your credit score. You can cancel it whenever you like.`,
    buttons: [open('Have a look', 'goto_plus_upsell_tab'), compare],
  };
}

/** What comes on top of the plan: "is there a fee for advances?" */
function fees(talk: Talk, { words, price: wanted = 0 }: Question): Tale {
  // This is the answer for the whole plan topic, so plain questions about the price arrive here
  // too and fall through to `price`. The other paths put a sentence in front of it.
  const { money, cash } = talk;
  if (/\b(?:have|did) i\b/.test(words)) return ['I don’t add up what you’ve paid me.', price(talk)];
  // The words are matched by their beginnings, so "advances" and "borrowed" count as well. Outside
  // the US, fees for advances aren't mentioned at all.
  if (
    money.person.country !== 'US' ||
    !/\b(?:advance|borrow|cash|catch|express|fee|interest|lend|money)/.test(words)
  )
    return price(talk);
  // `wanted` is in cents and `feeFor` is given dollars: a question about $50 holds 5000 and passes
  // 50. What comes back goes to `cash` as it is, so it is taken as cents.
  const fee = feeFor(wanted / 100, 'express');
  // The table holds dollars, unlike the result of `feeFor`, hence the factor: an entry of 4 would
  // go to `cash` as 400.
  const steps = Object.values(feesOf('express').threshold_amounts ?? {}).map(dollars => cash(dollars * 100));
  // If there is no fee for the amount, or it is zero, the range from the first step to the last is
  // given. The table must therefore run from the lowest fee to the highest.
  const cost = fee ? cash(fee) : `${steps[0]} to ${steps.at(-1)}, by its size`;
  return [
    `An advance costs nothing if it can wait 3 to 4 working days. To have it at once is ${cost}, and about half of that on a Fenu card.`,
    price(talk),
  ];
}

/** Nothing ends before the user has pressed the button. */
export function cancel(talk: Talk): Tale {
  const { money, subscription, cash, day } = talk;
  const { title, isActive, nextBillingDay } = subscription;
  // The states that leave nothing to cancel, or forbid it for now, return one after another, so
  // the button at the end is reached only by a running plan that isn't leaving, held by a card or
  // being paid. `carryOutCancel` comes back here to explain a refusal, so a new obstacle belongs
  // in both functions.
  if (!subscription.isRunning) {
    const text = subscription.hasLeft
      ? 'You’ve left already, and I’m not billing you for anything.'
      : 'There’s nothing to cancel: you’re on the free plan, and I’m not billing you for anything.';
    return { text, quick_replies: [otherSubscription, account] };
  }
  if (subscription.isLeaving) return { ...leaving(talk), quick_replies: [account] };
  // Here the way out is closing the card, so no cancel button is shown and the explanation for
  // closing follows.
  if (subscription.isHeldByCard) {
    const text = `${title} is ${priceOf(talk)}, paid until ${day(nextBillingDay)}. It comes with your card, so it ends when you close that.`;
    return [text, explainClosing(talk)];
  }
  if (subscription.isPaying) {
    return 'A payment for it is on its way. Ask me again in a minute, once it’s here.';
  }
  // `isActive` decides what cancelling means: a paid plan lasts until the next billing day, an
  // unpaid one ends today. `carryOutCancel` splits its answer by the same flag, and the two have
  // to go on promising the same.
  const end = isActive
    ? `${title} is ${priceOf(talk)}, and paid until ${day(nextBillingDay)}. If you cancel, it’s yours until then, and I won’t bill you again.`
    : `${title} is ${priceOf(talk)}, and the last payment didn’t go through. If you cancel, it ends today, and you owe me nothing for it.`;
  // Cancelling doesn't settle an advance, so an open one is named with its amount before the user
  // presses the button.
  const owed = money.advance
    ? ` Your advance is another matter: ${cash(money.advance.cents)} to pay back.`
    : '';
  return {
    text: end + owed,
    buttons: [order(`Cancel ${title}`, 'CANCEL_PLAN', talk)],
    quick_replies: [ask('I’m staying', 'keep my plan'), otherSubscription, account],
  };
}

/**
 * A postback without `nth` gives NaN, which equals no number, so it ends in `cancel(talk)` and
 * changes nothing, just as an outdated button does.
 */
function carryOutCancel(talk: Talk, { nth }: Partial<Record<string, string>>): Tale {
  // These values are read before the plan changes, so the answer describes the plan that was
  // cancelled. `plan` is a new object with the remaining own properties; `cancel` has to be one of
  // them, as an inherited method would not be copied.
  const { title, changes, isActive, nextBillingDay, ...plan } = talk.subscription;
  // Pressed twice, or in an old message: how it stands now is the answer.
  if (Number(nth) !== changes || plan.isHeldByCard || plan.isPaying) return cancel(talk);
  plan.cancel();
  if (!isActive) {
    return {
      text: `Done. ${title} has ended, and you owe me nothing for it.`,
      quick_replies: next('balance'),
    };
  }
  // The cancellation counts as one change itself. With 2 changes so far, the cancel button carried
  // 2 and the new one gets 3, which is what `carryOutKeep` must find when it is pressed. If
  // cancelling ever raised the count by more or less than one, this button would do nothing.
  return {
    text: `Done. ${title} is yours until ${talk.day(nextBillingDay)}, and I won’t bill you again. Changed your mind? Any time before that.`,
    buttons: [keepIt(talk, changes + 1)],
  };
}

/** For whoever would rather stay. */
export function keep(talk: Talk): Tale {
  const { title, isRunning, isLeaving, hasLeft, nextBillingDay } = talk.subscription;
  const day = talk.day(nextBillingDay);
  // Changes nothing yet: it names the amount and the day of the next bill, and leaves the decision
  // to the button. As in `price`, this is tested before `isRunning`, or a cancelled plan would be
  // told that nothing has changed.
  if (isLeaving) {
    return {
      text: `Really? You’d keep ${title}, and I’d bill you ${talk.cash(talk.subscription.cents)} on ${day}.`,
      buttons: [keepIt(talk)],
    };
  }
  if (isRunning)
    return { text: `Good. Nothing has changed: ${title} stays yours.`, quick_replies: next('balance') };
  // Neither leaving nor running: the plan has ended or there never was one, and `hasLeft` picks
  // the wording. A plan that is over can't be kept, so the button leads to the comparison.
  return {
    text: hasLeft
      ? 'Your plan has ended, so there’s nothing left to keep. You can have it again, though.'
      : 'You have no plan to keep: you’re on the free one.',
    buttons: [compare],
  };
}

function carryOutKeep(talk: Talk, { nth }: Partial<Record<string, string>>): Tale {
  const { title, changes, isLeaving, nextBillingDay, cents } = talk.subscription;
  // Pressed a second time, the plan is no longer leaving, and `keep` replies that nothing has
  // changed. A button from an earlier cancellation fails on the number, and the user gets a fresh
  // one if the plan is leaving again.
  if (!isLeaving || Number(nth) !== changes) return [keep(talk)];
  talk.subscription.keep();
  return {
    text: `I knew it. ${title} goes on, and the next ${talk.cash(cents)} are due on ${talk.day(nextBillingDay)}.`,
    quick_replies: next('balance', 'bills'),
  };
}

/** The paid plan: what it costs, the way out, and back. */
export const plan: Record<string, Topic> = {
  plan: {
    called: 'fenu plus',
    examples: `
      where can i see what plan im on / why am i charged by fenu / whats my plan / which plan do i have / fenu plus / whats plus / how much do you cost
      how much is fenu / is this free / are you free / what do i pay you / why did you charge me / upgrade / my plan
      my fenu _bill / do i have to pay for this / do you cost money / does this app cost money / how much is the app
      how much is plus / how much is the _bill for fenu / how much do i pay for fenu / is there a _thing
      is there a monthly _thing / is there a free version / why do i pay you / why are you charging me
      what do i get with plus / whats included in plus / whats the difference between free and plus
      what does the paid plan include / tell me about plus / can i upgrade / am i on plus / cost of fenu
      price of the app / fenu price / do you charge anything / what do you charge / will i be charged for this app
      how much will fenu cost me / is there a _thing for using fenu / what does this service cost
      how much is this service / what are your _thing / what are your prices / do you take a commission
      what am i paying you / how much am i paying you / is plus worth it / which plan am i on
      until when is my plan paid / how long is my plan paid for / is my plan still running / do you charge a _thing
      do you have any _thing / free trial / compare plans / is there a free trial / can i try plus
      what does this app cost / i didnt sign up for plus / is there a yearly plan / why cant i use plus
    `,
    asked: [
      // "Why did you take 5.99?"
      (talk, { price: sum, words }) =>
        talk.subscription.isRunning &&
        sum === talk.subscription.cents &&
        /\b(?:back|every|take|took|what|why)\b/.test(words)
          ? [price(talk), { text: 'Should that be wrong, a human will look into it.', buttons: [human] }]
          : undefined,
      /^(?!.*\b(?:abroad|atm|bank|card|gym|interest|my|overdraft|school|top ?up)\b|.*\bdid i\b.*\b(?:in|last|since|this)\b)(?:any|are|did|do|how|is|whats?)\b.*\bfees?\b/,
      /^(?:is|are) there (?:an?|any) charges?$|\bdo you charge\b(?!.*\b(?:atm|card)\b)|\bfenu (?:charge|cost|take|took)\b|\b(?:how much|what) (?:am|do|did|have) i (?:pay(?:ing)?|paid|given?) (?:fenu|you)\b|\bcatch$|\bhow much (?:is|are) (?:fenu )?(?:plus|premium|the plans?|the \w+ version)\b/,
      /^(?=.*\b(?:advances?|borrow\w*|(?:cash|money) (?:now|today)|express|instant\w*|lend\w*)\b).*\b(?:charge[ds]?|costs?(?! of (?:my|the))|expensive|fees?|free|how (?:fast|long|quick|soon)|interest|pay (?:anything|extra|for|more)|price)\b/,
      /^(?=.*\b(?:card|payment)\b)(?=.*\b(?:fenu(?! card)|my (?:plan|subscription)|plus)\b).*\b(?:bounced?|declined|fail(?:ed)?|go through|refused|rejected|work)\b/,
    ],
    answer: fees,
    postbacks: { FENU_PLUS_MENU: price, FENU_PLUS_TUTORIAL: price },
  },
  keepPlan: {
    examples: `
      i changed my mind / i have changed my mind / keep it / keep fenu plus / keep plus / i want to keep plus
      im staying / i want to stay / ill stay / undo the cancellation / undo that / take it back / take that back
      uncancel / uncancel my plan / resume my plan / resume my fenu _bill / resume plus / continue my plan
      i didnt mean to cancel / i cancelled by mistake / i cancelled by accident / can i undo my cancellation
    `,
    asked: [/\bdont cancel\b/],
    answer: keep,
    postbacks: { KEEP_PLAN: carryOutKeep },
  },
  cancelPlan: {
    examples: `
      how can i cancel / how can i unsubscribe / how do i cancel / i want to cancel / unsubscribe / how do i unsubscribe
      cancel everything / i dont want to pay you anymore / how do i stop paying you / stop charging me
      dont charge me again / stop billing me / no more payments for fenu / i want out of plus / i want out of my plan
      switch to the free plan / go back to the free version / can i go back to free / downgrade / downgrade my plan
      i want the free version / fenu plus is too expensive / plus is not worth it / cancel the free trial
      i signed up by accident / stop the renewal / turn off auto renewal / where do i cancel / where can i cancel
      i dont want to be charged _ahead / i dont want to be charged again
    `,
    // Unlike `cancelBill`, this doesn't ask whether a plan is running or whether the words mean
    // ours: the examples already speak of leaving, and `cancel` has its own answer for someone
    // without a plan.
    answer: (talk, question) => (namesOthers(question) ? elsewhere(talk) : cancel(talk)),
    postbacks: { CANCEL_PLAN: carryOutCancel },
  },
  leave: {
    examples: `
      i want to leave / uninstall / forget me / delete everything / delete the app / how do i leave fenu
      how do i quit fenu / how do i get rid of this app / how do i get rid of you / i want to stop using fenu
      i dont want to use this anymore / i dont want this app anymore / i want my data deleted / i want my info deleted
      im leaving / i want out delete my profile
    `,
    // Deletes nothing itself; it points to the user's details and to a human. Cancelling just the
    // plan is suggested while one is running and hasn't been cancelled yet, as there would be
    // nothing left to cancel otherwise.
    answer: ({ subscription: { isRunning, isLeaving } }) => ({
      text: 'Leaving? Was it something I said? The button stands at the end of your details, and a human can help.',
      buttons: [goTo('My details', 'EditUserScreen'), human],
      quick_replies: [
        ...(isRunning && !isLeaving ? [ask('Only cancel my plan', 'cancel my plan')] : []),
        ask('I’m staying', 'menu'),
      ],
    }),
  },
};
