import { addMonths, differenceInMonths, format, parseISO } from 'date-fns';
import { cardOf, notePayment, refusalOf } from '../advances/cards';
import { type Backend, type BackendModule, open, refuse, reply } from '../backend';
import { isClosedFor, openBookOf } from '../card/book';
import { isJobRunning, jobDocument, startJob, whenJobEnds } from '../jobs';
import { document, resource } from '../jsonApi';
import { decimal, formatMoney } from '../money/ledger/amounts';
import { billAfter, describeCycle } from '../money/ledger/billingCycle';
import { toDay } from '../money/ledger/schedule';
import { appButton, page, rows, withUser } from '../pages';
import { type Person, people } from '../people';
import { sendPush } from '../shell/pushes';

type Plan = {
  title: string;
  cents: number;
  duration: 'month' | 'year';
  previousCents?: number;
  charges?: number;
};

const plans: Record<string, Plan> = {
  monthly: { title: 'Fenu Plus', cents: 599, duration: 'month' },
  annual: { title: 'Fenu Plus', cents: 5_999, duration: 'year' },
  vorda_monthly: { title: 'Fenu Zaduzaz', cents: 999, duration: 'month', previousCents: 1_499, charges: 3 },
  vorda_annual: { title: 'Fenu Zaduzaz', cents: 9_999, duration: 'year' },
  blue_monthly: { title: 'Fenu Blue', cents: 299, duration: 'month' },
  blue_annual: { title: 'Fenu Blue', cents: 2_999, duration: 'year' },
  installment_loan_monthly: { title: 'Fenu Loans', cents: 799, duration: 'month' },
};

/** Set by hand: nothing is taken off any plan. */
const prices = (backend: Backend) => backend.keep('planPrices', () => ({ areFull: false }));
function priced(backend: Backend, name: string): Plan {
  const { previousCents, charges, ...plan } = plans[name]!;
  if (!previousCents) return plan;
  return prices(backend).areFull ? { ...plan, cents: previousCents } : { ...plan, previousCents, charges };
}

/** What whoever has left is offered: so many months of the monthly plan for the price of one. */
const OFFERED_MONTHS = 3;

const planAnswer = (
  name: string,
  { title, cents, duration, previousCents, charges }: Plan,
  person: Person,
  isOffered: boolean,
) => ({
  id: `plan-${name}`,
  name,
  user_friendly_name: title,
  duration,
  amount: decimal(cents),
  payable_amount: decimal(cents),
  currency_code: person.currency,
  visible: name === 'monthly' || name === 'annual' || name === 'vorda_monthly',
  ...(isOffered && name === 'monthly' && { replacement_subscription_plan_id: 'plan-monthly-three-for-one' }),
  ...(previousCents && {
    previous_price: decimal(previousCents),
    discount: decimal(previousCents - cents),
    number_of_discount_charges: charges,
    discount_type: 'introductory',
  }),
});

/** The states in which a subscription still runs, and whether its features can be used. */
const running: Record<string, boolean> = {
  active: true,
  active_pending_initial_payment: true,
  active_pending_lapse: true,
  active_pending_cancellation: true,
  pending_lapse: false,
};
const ended = [
  'reactivation_payment_pending',
  'grace_period_cancelled',
  'cancelled',
  'disputed_payment',
  'not_active',
  'no_subscription',
  'lapsed',
];
const CANCELLING = 'active_pending_cancellation';
/** A payment is missing: paying it makes all well again. */
const unpaid = ['active_pending_lapse', 'pending_lapse'];
/** What becomes of a subscription when its bill can't be paid, month by month. */
const unpaidNext: Record<string, string | undefined> = {
  active: 'active_pending_lapse',
  active_pending_lapse: 'pending_lapse',
  pending_lapse: 'lapsed',
};

type Subscription = {
  state: string;
  plan: string;
  /** The first day that was paid for, and how many months were, where it is not the plan's own period. */
  since: string;
  firstMonths?: number;
  /** The first bill of the cycle that the user has chosen, and until when it was paid for by then. */
  cycleFrom?: string;
  paidUntil?: string;
  /** Set by hand; otherwise the offer is for whoever has cancelled. */
  isOffered?: boolean;
  job?: string;
  /** When it is paid for again, or ends. */
  renewsOn?: string;
  /** Bills since it began. */
  bills?: number;
  /** How often its state has changed: what was offered before the last time no longer holds. */
  changes?: number;
};

export function subscriptionOf(backend: Backend, person: Person): Subscription {
  const all = backend.keep('subscriptions', () => ({}) as Record<string, Subscription>);
  const state = person.plan === 'subscribed' ? 'active' : 'no_subscription';
  const plan = person.name === 'builder' ? CARD_PLAN : 'monthly';
  if (!all[person.id]) {
    const since = parseISO(person.createdAt);
    const bills = differenceInMonths(backend.now(), since) + 1;
    all[person.id] = { state, plan, since: toDay(since), bills };
    planRenewal(backend, person);
  }
  return all[person.id]!;
}

const RENEWAL = 'subscriptionRenewal';
type Renewal = { userId: string; day: string };

function planRenewal(backend: Backend, person: Person) {
  const subscription = subscriptionOf(backend, person);
  const isYearly = isPaidYearly(backend, person) && !unpaid.includes(subscription.state);
  const day = subscription.state in running ? nextBillingDay(backend, person, isYearly) : undefined;
  if (day === subscription.renewsOn) return;
  subscription.renewsOn = day;
  if (!day) return;
  const details: Renewal = { userId: person.id, day };
  const takes = parseISO(day).getTime() - backend.now().getTime();
  startJob(backend, { takes, atEnd: { name: RENEWAL, details } });
}

/** On its day the next bill is paid, or tried again; whoever has cancelled leaves, and whoever doesn't pay does later. */
function renew(backend: Backend, { userId, day }: Renewal) {
  const person = people(backend).find(userId)!;
  const subscription = subscriptionOf(backend, person);
  // The day may have been changed since.
  if (subscription.renewsOn !== day) return;
  if (subscription.state === CANCELLING) return changeState(backend, person, { state: 'cancelled' });
  const unpaidState = unpaidNext[subscription.state];
  if (!unpaidState) return planRenewal(backend, person);

  const card = cardOf(backend, userId, 'subscription');
  if (card && refusalOf(backend, card)) return changeState(backend, person, { state: unpaidState });
  payBill(backend, person);
}

/** What is due by now. */
function payBill(backend: Backend, person: Person) {
  const { state, bills = 0 } = subscriptionOf(backend, person);
  charge(backend, person, nextBill(backend, person));
  subscriptionOf(backend, person).bills = bills + 1;
  if (state === 'active') planRenewal(backend, person);
  else changeState(backend, person, { state: 'active' });
}

function charge(backend: Backend, { id }: Person, cents: number) {
  const card = cardOf(backend, id, 'subscription')?.last4 ?? 'bank account';
  notePayment(backend, { user_id: id, for: 'subscription', cents, card });
}

/** Some plans cost less at first. */
export function nextBill(backend: Backend, person: Person) {
  const { cents, previousCents = cents, charges = Infinity } = planOf(backend, person);
  const { bills = 0 } = subscriptionOf(backend, person);
  return bills < charges ? cents : previousCents;
}

export const lacksPayment = (backend: Backend, person: Person) =>
  unpaid.includes(subscriptionOf(backend, person).state);
export const planOf = (backend: Backend, person: Person) =>
  priced(backend, subscriptionOf(backend, person).plan);
export const isPaidYearly = (backend: Backend, person: Person) => planOf(backend, person).duration === 'year';

const isOffered = ({ isOffered, state }: Subscription) =>
  isOffered ?? (state === 'cancelled' || state === 'grace_period_cancelled');

/** The next day on which it is paid for: in the cycle that the user has chosen, or else in that of the sign-up. */
export function nextBillingDay(backend: Backend, person: Person, isYearly = isPaidYearly(backend, person)) {
  const { since, firstMonths, cycleFrom } = subscriptionOf(backend, person);
  const today = toDay(backend.now());
  const period = isYearly ? 12 : 1;
  let months = cycleFrom ? 0 : (firstMonths ?? period);
  for (;;) {
    const day = toDay(
      cycleFrom ? billAfter(cycleFrom, months, isYearly) : addMonths(parseISO(since), months),
    );
    if (day > today) return day;
    months += period;
  }
}

function cycleText(backend: Backend, person: Person) {
  const { cycleFrom, since } = subscriptionOf(backend, person);
  const isYearly = isPaidYearly(backend, person);
  if (cycleFrom || isYearly) return describeCycle(cycleFrom ?? nextBillingDay(backend, person), isYearly);
  // Short months have the bill on their last day.
  const day = format(parseISO(since), 'do');
  return `on the ${day === '31st' ? 'last day' : day} of every month`;
}

/** Whoever moves the next bill, and moves it again, has paid for no more than before. */
export function paidUntil(backend: Backend, person: Person) {
  const { cycleFrom = '', paidUntil } = subscriptionOf(backend, person);
  return cycleFrom > toDay(backend.now()) && paidUntil ? paidUntil : nextBillingDay(backend, person);
}

/** Only whoever has a subscription can have its bill on another day. */
export function chooseBillingDay(backend: Backend, person: Person, day: string) {
  const subscription = subscriptionOf(backend, person);
  if (!(subscription.state in running)) throw refuse(422, { error: subscription.state });
  Object.assign(subscription, { paidUntil: paidUntil(backend, person), cycleFrom: day });
  planRenewal(backend, person);
}

const CARD_PLAN = 'vorda_monthly';
/** Whether somebody pays for the plan with which the credit-builder card comes. */
export function hasCardPlan(backend: Backend, person: Person) {
  const { state, plan } = subscriptionOf(backend, person);
  return state in running && plan.startsWith('vorda');
}
const formerPlans = (backend: Backend) =>
  backend.keep('plansBeforeCard', () => ({}) as Record<string, Subscription>);
export function putOnCardPlan(backend: Backend, person: Person) {
  const current = subscriptionOf(backend, person);
  if (current.state in running) formerPlans(backend)[person.id] = { ...current };
  changeState(backend, person, { state: 'active', plan: CARD_PLAN, bills: 0 });
}
/** Takes the card's plan away. Whoever had another one before has that again. */
export function takeOffCardPlan(backend: Backend, person: Person) {
  if (!hasCardPlan(backend, person)) return;
  changeState(
    backend,
    person,
    formerPlans(backend)[person.id] ?? { state: 'no_subscription', plan: 'monthly' },
  );
}
export const endSubscription = (backend: Backend, person: Person) =>
  changeState(backend, person, { state: 'cancelled' });

/** Whether the card that builds credit is there, whose plan ends with it and not before. */
const isHeldByCard = (backend: Backend, person: Person) =>
  hasCardPlan(backend, person) && openBookOf(backend, person.id) !== undefined;

/** What is paid for can be used until the next bill would come. Where a payment is missing, it ends at once. */
function cancelPlan(backend: Backend, person: Person) {
  const { state } = subscriptionOf(backend, person);
  const isOver = !(state in running) || state === CANCELLING;
  if (isOver || isHeldByCard(backend, person) || isPaymentRunning(backend, person)) return;
  changeState(backend, person, { state: state === 'active' ? CANCELLING : 'cancelled' });
}

/** Takes that back, as long as the plan runs. */
function keepPlan(backend: Backend, person: Person) {
  if (subscriptionOf(backend, person).state === CANCELLING) changeState(backend, person, { state: 'active' });
}

/** What the assistant knows of it, and can do about it. */
export function standingOf(backend: Backend, person: Person) {
  const subscription = subscriptionOf(backend, person);
  const { state } = subscription;
  const { title, duration } = planOf(backend, person);
  return {
    title,
    duration,
    cents: nextBill(backend, person),
    /** What the usual plan costs a month. */
    plusCents: priced(backend, 'monthly').cents,
    /** What comes with the card, as the app reads plans. */
    cardPlan: planAnswer(CARD_PLAN, priced(backend, CARD_PLAN), person, false),
    isRunning: state in running,
    isHeldByCard: isHeldByCard(backend, person),
    isPaying: isPaymentRunning(backend, person),
    isActive: state === 'active',
    isOverdue: unpaid.includes(state),
    isLeaving: state === CANCELLING,
    hasLeft: !(state in running) && state !== 'no_subscription' && state !== 'not_active',
    isOffered: isOffered(subscription) && !(state in running),
    nextBillingDay: nextBillingDay(backend, person),
    changes: subscription.changes ?? 0,
    cancel: () => cancelPlan(backend, person),
    keep: () => keepPlan(backend, person),
  };
}

function changeState(backend: Backend, person: Person, change: Partial<Subscription>) {
  const subscription = Object.assign(subscriptionOf(backend, person), change);
  subscription.changes = (subscription.changes ?? 0) + 1;
  const plan = running[subscription.state] ? 'subscribed' : 'free';
  if (plan !== person.plan) person.planTurns = [...(person.planTurns ?? []), backend.now().toISOString()];
  person.plan = plan;
  planRenewal(backend, person);
  sendPush(backend, person.id, 'subscription_state_change');
  // What the user may use hangs on it.
  sendPush(backend, person.id, 'environment_configuration_updated');
}

/** Takes the price of a plan from the card, or the bill that is missing, and makes the subscription active. */
export function pay(backend: Backend, person: Person, plan = subscriptionOf(backend, person).plan) {
  const current = subscriptionOf(backend, person);
  if (current.state in running && plan === current.plan) return payBill(backend, person);
  charge(backend, person, priced(backend, plan).cents);
  changeState(backend, person, {
    state: 'active',
    plan,
    since: toDay(backend.now()),
    bills: 1,
    firstMonths: plan === 'monthly' && isOffered(current) ? OFFERED_MONTHS : undefined,
    cycleFrom: undefined,
    isOffered: undefined,
  });
}

/** Whether somebody has the plan, paid for, and keeps it. */
const has = (backend: Backend, person: Person, plan: string) => {
  const current = subscriptionOf(backend, person);
  return current.state === 'active' && current.plan === plan;
};

export const isPaymentRunning = (backend: Backend, person: Person) =>
  isJobRunning(backend, subscriptionOf(backend, person).job);

/** The web app's page: what the plan costs, until when it runs, and the way out. */
function subscriptionPage(backend: Backend, person: Person) {
  const { title, cents, duration, isRunning, isOverdue, isLeaving, ...standing } = standingOf(
    backend,
    person,
  );
  const day = format(parseISO(standing.nextBillingDay), 'MMMM d');
  const look = { title: 'Subscription', emoji: '⭐️', heading: title };
  if (!isRunning) {
    const content = `<p>No payments, no commitments.</p>${appButton('Done')}`;
    return page({ ...look, heading: 'You’re on the free plan', content });
  }
  const price = `${formatMoney(cents, person.currency)} a ${duration}`;
  const form = (to: string, label: string, look = '') =>
    `<form method="post" action="/profile/subscription/${to}"><button class="${look}">${label}</button></form>`;
  if (isLeaving) {
    const content = `<p>You’ve cancelled. It’s yours until ${day}, and you can change your mind any time before that.</p>${form('keep', `Keep it for ${price}`)}${appButton('Done', {}, 'quiet')}`;
    return page({ ...look, emoji: '👋', content });
  }
  const wayOut = standing.isHeldByCard
    ? '<p>It comes with your card, and ends when you close that.</p>'
    : standing.isPaying
      ? '<p>A payment is on its way. Once it’s here, you can cancel on this page.</p>'
      : form('cancel', 'Cancel my plan', 'quiet');
  const facts = rows([
    ['Price', price],
    ['Next payment', isOverdue ? 'Overdue' : day],
  ]);
  return page({ ...look, content: `${facts}${wayOut}${appButton('Done')}` });
}

/** The paid tier: what it costs, who has it, and how one gets it. */
export const subscription: BackendModule = backend => {
  const { find } = people(backend);
  whenJobEnds(backend, RENEWAL, (due: Renewal) => renew(backend, due));
  const subscribed = whenJobEnds(
    backend,
    'subscribed',
    ({ userId, plan }: { userId: string; plan: string }) => {
      const person = find(userId)!;
      // It may have been paid on the web page in the meantime.
      if (!has(backend, person, plan)) pay(backend, person, plan);
    },
  );
  const resumed = whenJobEnds(backend, 'subscriptionResumed', ({ userId }: { userId: string }) =>
    keepPlan(backend, find(userId)!),
  );

  /** Why somebody can't have a plan: for the app, and in words for them. */
  function refusalOfPlan({ id, country }: Person, plan: string): [string, string] | undefined {
    if (country !== 'US') return ['unsupported_country', 'Plans are only sold in the US'];
    if (plan.startsWith('vorda') && isClosedFor(backend, id))
      return ['account_closed', 'You’ve closed your card, so you can’t have it again'];
    const card = cardOf(backend, id, 'subscription');
    const reason = card ? refusalOf(backend, card) : 'no_card';
    return reason ? [reason, 'The payment didn’t go through'] : undefined;
  }

  function subscribe(userId: string, plan: string) {
    const person = find(userId)!;
    const current = subscriptionOf(backend, person);
    if (!Object.hasOwn(plans, plan)) throw refuse(422, { errors: [{ field: 'subscription_plan_name' }] });
    // Nobody pays twice: neither while one payment is on its way, nor for what they have.
    if (isJobRunning(backend, current.job)) return jobDocument(current.job!);
    if (has(backend, person, plan)) return startJob(backend);
    // What is paid for needs no second payment: the plan goes on when it would have ended.
    if (current.state === CANCELLING && current.plan === plan) {
      return startJob(backend, { atEnd: resumed({ userId }) });
    }
    const [reason, text] = refusalOfPlan(person, plan) ?? [];
    const job = startJob(
      backend,
      reason
        ? { failure: { reason, friendly_error_messages: [text] }, errors: [] }
        : { atEnd: subscribed({ userId, plan }) },
    );
    current.job = job.data.id;
    return job;
  }

  /** Leads back to the page, which says how it stands now: so reloading it does nothing twice. */
  const changing = (change: typeof cancelPlan) =>
    open(call =>
      withUser(backend, call, person => {
        change(backend, person);
        return reply('', { status: 303, headers: { location: '/profile/subscription' } });
      }),
    );

  return {
    'GET api/v1/subscription_plans': ({ userId }) => {
      const person = find(userId)!;
      const hasOffer = isOffered(subscriptionOf(backend, person));
      return Object.fromEntries(
        Object.keys(plans).map(name => [name, planAnswer(name, priced(backend, name), person, hasOffer)]),
      );
    },

    'GET api/v2/fenu_plus/subscriptions/active': ({ userId }) => {
      const person = find(userId)!;
      const { state, cycleFrom } = subscriptionOf(backend, person);
      if (!(state in running)) {
        // Where the paid tier isn't sold, nobody is to be told that they lack it.
        if (person.country !== 'US') throw refuse(404, { error: 'no_subscription' });
        return document(resource('subscription', userId, { state }));
      }
      const nextBillingAt = nextBillingDay(backend, person);
      const isCancelling = state === CANCELLING;
      return document(
        resource('subscription', userId, {
          state,
          endAt: nextBillingAt,
          ...(!isCancelling && { nextBillingAt }),
          billingCycle: cycleText(backend, person),
          hasBillingCycle: cycleFrom !== undefined,
        }),
      );
    },

    'GET api/v2/fenu_plus/subscriptions/unterminated_or_latest': ({ userId }) => {
      const person = find(userId)!;
      const { state } = subscriptionOf(backend, person);
      return {
        state,
        ...(state !== 'no_subscription' && { user_friendly_name: planOf(backend, person).title }),
        considered_active: running[state] ?? false,
        terminated: !(state in running),
      };
    },

    'POST api/v2/fenu_plus/subscriptions': ({ userId, body }) =>
      subscribe(
        userId,
        String(body.subscription_plan_name).replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`),
      ),
    /** The plan with which the credit-builder card comes takes its own road. */
    'POST api/v1/subscriptions/vorda/create': ({ userId, body }) => {
      if (body.terms?.accepted !== true) throw refuse(422, { errors: [{ field: 'terms', code: 'invalid' }] });
      const isKnown = find(userId)!.bank !== null;
      if (!isKnown) return startJob(backend, { failure: { reason: 'insufficient_transactions_on_logins' } });
      return subscribe(userId, String(body.subscription?.plan_name));
    },

    'GET profile/subscription': open(call =>
      withUser(backend, call, person => subscriptionPage(backend, person)),
    ),
    'POST profile/subscription/cancel': changing(cancelPlan),
    'POST profile/subscription/keep': changing(keepPlan),

    /** `{"areFull": true}` takes the discounts off the plans. */
    'POST _backend/plan_prices': open(({ body }) =>
      Object.assign(prices(backend), { areFull: body.areFull === true }),
    ),

    /** Puts somebody into any state: `{"who": "saver", "state": "pending_lapse"}`. With `offer`, months are free. */
    'POST _backend/subscription': open(({ body }) => {
      const person = find(String(body.who));
      const isState = body.state in running || ended.includes(body.state);
      if (!person || !isState || (body.plan && !Object.hasOwn(plans, body.plan)))
        throw refuse(422, { states: [...Object.keys(running), ...ended], plans: Object.keys(plans) });
      changeState(backend, person, {
        state: body.state,
        ...(body.plan && { plan: body.plan }),
        ...('offer' in body && { isOffered: Boolean(body.offer) }),
      });
      return subscriptionOf(backend, person);
    }),
  };
};
