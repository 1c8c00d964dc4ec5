/*
 * Takes an applicant's answers and, at the end, opens the card. The order route checks the form,
 * `refusal` looks for a reason against it, and a job then ends in `opened`, which makes the book,
 * orders the plastic card if an address was given and deals with the first money. That money moves
 * at once, on a later day through a second job, or regularly through the book's schedule.
 */
import { parseISO, set } from 'date-fns';
import { cardOf, notePayment, refusalOf } from '../advances/cards';
import { type BackendModule, refuse } from '../backend';
import { startJob, whenJobEnds } from '../jobs';
import { moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import { people } from '../people';
import { hasCardPlan } from '../plus/subscription';
import { takeDetails } from '../profile/details';
import { completeStage } from '../profile/stages';
import { DAILY_LIMIT } from './answers';
import { isClosedFor, mainAccountOf, openBookOf, openCard, topUp } from './book';
import { planDays } from './days';
import { startOnce } from './once';
import { orderCard } from './ordering';

const card = 'api/v1/credit_builder_card';
/** The hour at which money moves that was put off until a day. */
const HOUR = 10;

/**
 * A "one-off" is moved by a single job on its day; the other two frequencies become the schedule
 * in the book.
 */
type Later = { day: string; frequency: 'one-off' | 'biweekly' | 'monthly' };
type Order = { userId: string; cents: number; later?: Later; hasAutopay: boolean; addressId?: string };

/**
 * Digits with at most two decimals and no sign: "2500.50" passes, "-1" and "1.005" don't.
 */
const isAmount = (text: unknown) => /^\d+(\.\d{1,2})?$/.test(String(text));

/** From an offer to a card in the post. */
export const signUpRoutes: BackendModule = backend => {
  const { find } = people(backend);
  const debitCard = (userId: string) => cardOf(backend, userId, 'subscription');

  // The two calls belong together: one puts the money on the card, the other records what the
  // debit card paid.
  const addFirstMoney = (userId: string, cents: number) => {
    topUp(backend, userId, { cents, source: 'card', hasFee: false });
    notePayment(backend, {
      user_id: userId,
      for: 'card_top_up',
      cents,
      card: debitCard(userId)?.last4 ?? '',
    });
  };
  const isShort = (userId: string, cents: number) => {
    const account = `${userId}-${mainAccountOf(find(userId)!)}`;
    const held = moneyOf(backend, userId).accounts.find(({ id }) => id === account);
    // An account that can't be found counts as short, so no money is taken on a guess.
    return !held || held.cents < cents;
  };

  /** One that can't be had on its day is not asked for again. */
  const putOff = whenJobEnds(
    backend,
    'builderFirstTopUp',
    ({ userId, id, cents }: { userId: string; id: string; cents: number }) => {
      // Card and bank are looked at on the day itself, since nothing was held back for this when
      // the order was made. The book's id must match too: a card opened after the first was closed
      // doesn't get the old card's money.
      const paying = debitCard(userId);
      const canPay = paying && !refusalOf(backend, paying) && !isShort(userId, cents);
      if (openBookOf(backend, userId)?.id === id && canPay) addFirstMoney(userId, cents);
    },
  );

  const opened = whenJobEnds(backend, 'builderCardOpened', (order: Order) => {
    const { userId, cents, later, hasAutopay, addressId } = order;
    // Keeps a second order from opening another book if a card was opened while this job ran.
    if (openBookOf(backend, userId)) return;
    const book = openCard(backend, find(userId)!, { hasAutopay });
    if (addressId) orderCard(backend, userId, { addressId });
    // Without a later day the money moves now. A put-off amount of 0 falls through all three
    // branches: the card opens empty and no job is started.
    if (!later) addFirstMoney(userId, cents);
    else if (later.frequency !== 'one-off') {
      const { frequency, day: nextOn } = later;
      book.schedule = { id: `schedule-${userId}`, cents, frequency, nextOn, source: 'card' };
    } else if (cents > 0) {
      const moment = set(parseISO(later.day), { hours: HOUR });
      // Ordered on 12 March at 9:00 for 20 March, the job takes eight days and one hour. For today
      // after ten o'clock the difference is negative and becomes 0.
      const takes = Math.max(0, moment.getTime() - backend.now().getTime());
      startJob(backend, { takes, atEnd: putOff({ userId, id: book.id, cents }) });
    }
    planDays(backend, userId);
  });

  // The first reason that applies is the one reported, so the order of the checks matters: an
  // amount above the limit is called that even if the bank couldn't cover it either.
  function refusal({ userId, cents, later }: Order) {
    if (openBookOf(backend, userId)) return 'already_signed_up';
    if (isClosedFor(backend, userId)) return 'account_closed';
    if (!hasCardPlan(backend, find(userId)!)) return 'non_vorda_subscription';
    if (cents > DAILY_LIMIT) return 'initial_amount_above_limit';
    const paying = debitCard(userId);
    if (!paying) return 'no_card';
    // Money for a later day needn't be in the bank yet; a working debit card isn't asked for here
    // either, just that there is one.
    if (later) return undefined;
    return refusalOf(backend, paying) ?? (isShort(userId, cents) ? 'insufficient_funds' : undefined);
  }

  return {
    [`POST ${card}/affordability_detail`]: ({ userId, body }) => {
      const { income, current_debt: debt } = body.affordability_detail ?? {};
      if (!isAmount(income) || !isAmount(debt)) throw refuse(422, { errors: [{ code: 'invalid' }] });
      completeStage(backend, userId, 'affordability_details');
    },

    'POST api/v2/fenu_plus/onboarding/vorda_user_details': call => takeDetails(backend, call),

    [`GET ${card}/top_up_limits`]: () => ({ daily_regular_cents_limit: DAILY_LIMIT }),

    [`POST ${card}/notice_of_incompleteness_emails`]: () => undefined,

    [`POST ${card}/create`]: ({ userId, body }) => {
      const { amount, scheduled_date: day, frequency } = body.scheduled_top_up ?? {};
      // `??` keeps a scheduled amount of 0, where `||` would fall back to the initial amount.
      const cents = Math.round(Number(amount ?? body.activation?.initial_amount) * 100);
      const later = day ? { day, frequency } : undefined;
      // Today is accepted here, unlike in the route that changes a regular transfer, which wants a
      // later day.
      const isAhead = !later || (/^\d{4}-\d\d-\d\d$/.test(day) && day >= toDay(backend.now()));
      const isKnown = !later || ['one-off', 'biweekly', 'monthly'].includes(frequency);
      // Zero is allowed only for money that is put off. An unreadable amount is NaN, fails either
      // comparison and is refused.
      if (!(later ? cents >= 0 : cents > 0) || !isAhead || !isKnown || body.terms?.accepted !== true) {
        throw refuse(422, { errors: [{ field: 'scheduled_top_up', code: 'invalid' }] });
      }
      const order: Order = {
        userId,
        cents,
        later,
        hasAutopay: body.user_settings?.automated_statement_payments?.enabled === true,
        addressId: body.addresses?.shipping_address_id,
      };
      // The key holds the user and not the amount, so a second order with another amount is told
      // of the first while that one runs.
      return startOnce(backend, `${userId} order`, () => {
        const reason = refusal(order);
        return startJob(backend, reason ? { failure: { reason } } : { atEnd: opened(order) });
      });
    },
  };
};
