/*
 * Turns a card's book into the answers that the app reads: the account with its limits and offers,
 * the parcel, the statement and the regular top-up. Amounts are reckoned in cents and mostly
 * become decimal text only here. Without a card, two of the answers hold an `error` and the
 * statement is undefined. Asking for the details can also change the book, as it may block or
 * unblock the card.
 */
import { addDays, addMonths, endOfMonth, parseISO, startOfMonth, subMonths } from 'date-fns';
import { checkEligibility, POSSIBLE_AMOUNTS } from '../advances/eligibility';
import type { Backend } from '../backend';
import { document, resource } from '../jsonApi';
import { decimal } from '../money/ledger/amounts';
import { moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import {
  addedWithin,
  balanceOf,
  bookOf,
  type CardBook,
  cardAccountId,
  type Schedule,
  spentSince,
  topUpRefusalOf,
  unblock,
} from './book';
import { addedLately, boosts } from './boosts';
import { CASHBACK_CAP, cashbackFor, currentStatement } from './days';
import { shippingOf } from './shipping';

/** What may be added in a day. */
export const DAILY_LIMIT = 50_000;
/**
 * In cents.
 */
export const REPLACEMENT_FEE = 500;
/** A second replacement within so many months costs its fee. */
const FREE_AGAIN_AFTER = 6;

/**
 * Counts today by the calendar, and what arrived after fees: 2,500 cents from a debit card count
 * as 2,445, which leaves 47,555. Bank transfers count from the day they were asked for, before
 * they settle.
 */
export const roomFor = (book: CardBook, now: Date) => Math.max(0, DAILY_LIMIT - addedWithin(book, 0, now));
/**
 * A card that was never replaced has no `replacedAt` and costs nothing. On 12 March, a replacement
 * made after 12 September makes the next one cost the fee.
 */
export const costsFee = ({ replacedAt }: CardBook, now: Date) =>
  Boolean(replacedAt && parseISO(replacedAt) > subMonths(now, FREE_AGAIN_AFTER));

/**
 * Starts from the amount before any modifier, so no boost is put on top of another. Every step
 * that was reached is active, not just the highest: with 120 dollars added, 1.1 and 1.25 are, and
 * an amount of 100 is shown as 110, 125 and 150.
 */
function boostOf(backend: Backend, userId: string) {
  const added = addedLately(backend, userId);
  const { classifier_suggested_amounts: amounts, loan_amount_modifiers } = checkEligibility(backend, userId);
  const amount = loan_amount_modifiers[0]?.unmodified_amount ?? amounts.at(-1) ?? POSSIBLE_AMOUNTS[1]!;
  return {
    enabled: true,
    multiplier_uuid: `boost-${userId}`,
    total_top_ups: { sum: added },
    multipliers: boosts.map(({ dollars, value }) => ({
      active: added >= dollars,
      value,
      unmodified_amount: amount,
      modified_amount: Math.round(amount * value),
      requirements: { min_total_top_up_amount: dollars },
    })),
  };
}

/**
 * A parcel may exist and yet have no `cardState`: then the state is null, not `uninitiated`, and
 * no arrival is given. Noon in UTC keeps the date the same in zones up to eleven hours away.
 */
function cardOf(book: CardBook, now: Date) {
  const shipping = shippingOf(book, now);
  return {
    external_id: book.externalId,
    state: book.state,
    shipping_state: shipping ? shipping.cardState : 'uninitiated',
    estimated_arrival_datetime: shipping?.cardState ? `${shipping.latest}T12:00:00.000Z` : null,
    pin_set: book.hasPin,
    physical: book.isPhysical,
  };
}

/**
 * `unblock` has to run before `cardOf` reads the state, or a card whose debt is gone would still
 * be shown as blocked.
 */
export function detailsDocument(backend: Backend, userId: string) {
  const book = bookOf(backend, userId);
  if (!book) return { error: 'no_credit_builder_card' };
  const now = backend.now();
  const { mainIncome } = moneyOf(backend, userId);
  const spent = spentSince(book, toDay(startOfMonth(now)));
  const isOpen = !book.closedAt;
  // A transfer may have arrived since.
  if (isOpen) unblock(book, now);
  // A refusal goes before the day's limit: a stolen card says `card_is_admin_blocked` even with
  // room left, and `maximum_top_up_cents` still names that room.
  return document(
    resource('login', `builder-login-${userId}`, {
      name: 'Fenu',
      logoUrl: null,
      // Phones that were off when the card was closed forget it by this.
      account: isOpen
        ? { id: cardAccountId(userId), name: 'Credit Zaduzaz', balance: decimal(balanceOf(book, now)) }
        : {},
      card: isOpen ? cardOf(book, now) : {},
      settings: isOpen ? { enabled_automated_statement_payments: book.hasAutopay } : {},
      replaceCardFeeApplicable: costsFee(book, now),
      replaceCardFeeAmount: decimal(REPLACEMENT_FEE),
      topUpLimitsCheck: {
        can_top_up_result: topUpRefusalOf(book) ?? (roomFor(book, now) ? 'success' : 'limit_reached'),
        maximum_top_up_cents: roomFor(book, now),
      },
      topUpSchedule: {
        min_date: toDay(addDays(now, 1)),
        max_date: toDay(addMonths(now, 1)),
        suggested_date: mainIncome?.nextDay ?? toDay(addDays(now, 7)),
      },
      salaryAdvanceMultiplier: boostOf(backend, userId),
      spendBasedDiscount: {
        discount_value: decimal(cashbackFor(spent)),
        discount_cap: decimal(CASHBACK_CAP),
        total_spent: decimal(spent),
        period_start_date: toDay(startOfMonth(now)),
        period_end_date: toDay(endOfMonth(now)),
      },
    }),
  );
}

/**
 * No card, a closed one and one without a parcel all get the same error.
 */
export function shippingDocument(backend: Backend, userId: string) {
  const book = bookOf(backend, userId);
  const shipping = book && !book.closedAt && shippingOf(book, backend.now());
  if (!shipping) return { error: 'no_shipping_record' };
  const { line1, line2, city, state, zip } = shipping.address;
  return document(
    resource('card-shipping-record', `shipping-${userId}`, {
      workOrderGeneratedDate: shipping.orderedOn,
      producedDate: shipping.producedOn,
      dueOutDate: shipping.dueOutOn,
      shippedDate: shipping.postedOn,
      shippingState: shipping.state,
      arriveByDateMin: shipping.earliest,
      arriveByDateMax: shipping.latest,
      // The street stands on the second line: pages that have room for one name that.
      'address-1': line2 || null,
      'address-2': line1,
      'address-3': null,
      city,
      state,
      zipcode: zip,
    }),
  );
}

/**
 * Due on 22 March, a statement is paid automatically on the 17th, so with autopay it can be paid
 * by hand until the 16th, otherwise until the 22nd. Once paid, `amountDue` is zero while `amount`
 * keeps the bill.
 */
export function statementDocument(backend: Backend, userId: string) {
  const book = bookOf(backend, userId);
  const statement = book && !book.closedAt && currentStatement(book);
  if (!statement) return undefined;
  const { id, cents, from, to, dueOn, paidAt } = statement;
  return document(
    resource('statement', id, {
      amount: decimal(cents),
      amountDue: decimal(paidAt ? 0 : cents),
      date: toDay(addDays(parseISO(to), 1)),
      dateFrom: from,
      dateTo: to,
      autoPaymentDate: toDay(addDays(parseISO(dueOn), -5)),
      lastDateForManualPayment: book.hasAutopay ? toDay(addDays(parseISO(dueOn), -6)) : dueOn,
      dueDate: dueOn,
      paidAt: paidAt ?? null,
      state: paidAt ? 'paid' : 'due',
    }),
  );
}

/**
 * Without a schedule the app gets an empty object. The amount stays in cents here.
 */
export const scheduleAnswer = (schedule?: Schedule) =>
  schedule
    ? {
        id: schedule.id,
        amount_in_cents: schedule.cents,
        frequency: schedule.frequency,
        next_top_up_date: schedule.nextOn,
        payment_method: schedule.source,
      }
    : {};
