/*
 * Answers what holders ask of an open card: top-ups, statement payments, blocking, replacement and
 * a regular transfer. Top-ups, payments and replacements run as jobs: the route looks for a reason
 * to refuse, then starts either a job that fails with it or one whose end makes the change. The
 * book can change while a job runs, so the code at its end looks it up again and gives up quietly
 * if the work no longer fits. Malformed input and a missing card are thrown as refusals instead.
 */
import { cardOf, notePayment, refusalOf, walletOf } from '../advances/cards';
import { type Backend, type BackendModule, refuse } from '../backend';
import { startJob, whenJobEnds } from '../jobs';
import { moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import { people } from '../people';
import { configurationChanges } from '../shell/environment';
import {
  costsFee,
  detailsDocument,
  REPLACEMENT_FEE,
  roomFor,
  scheduleAnswer,
  shippingDocument,
  statementDocument,
} from './answers';
import {
  balanceOf,
  type CardBook,
  depositIn,
  enter,
  expressFee,
  mainAccountOf,
  openBookOf,
  tellOfCard,
  topUp,
  topUpRefusalOf,
} from './book';
import { currentStatement, payFromDeposit } from './days';
import { startOnce } from './once';
import { orderCard } from './ordering';
import { demandPasscode } from './passcodes';
import { issueToken } from './processor';

const card = 'api/v1/credit_builder_card';
const reasons = ['lost', 'stolen', 'damaged'] as const;
type Reason = (typeof reasons)[number];

/** Unless it was switched off by hand, money from a debit card costs a fee. */
const hasTopUpFee = (backend: Backend) =>
  String(configurationChanges(backend).app_feature_flags?.cbc_ach_topups ?? true) === 'true';

/**
 * True from the order of a replacement until that card is activated. A first plastic card on its
 * way doesn't count.
 */
const isBeingReplaced = ({ order }: CardBook) => Boolean(order?.isReplacement && !order.isActivated);
const BLOCKED = 'card_is_admin_blocked';

type TopUp = { userId: string; cents: number; source: 'card' | 'ach' };
/**
 * The fee is settled when the job starts, so what is charged at its end is the amount for which
 * the debit card was checked.
 */
type Replacement = { userId: string; reason: Reason; addressId?: string; fee: number };
type Payment = { userId: string; statementId: string; useCard: boolean };

/** What holders do with their card, and with the money on it. */
export const cardRequests: BackendModule = backend => {
  const bookFor = (userId: string) => {
    const book = openBookOf(backend, userId);
    if (!book) throw refuse(404, { error: 'no_credit_builder_card' });
    return book;
  };
  const last4 = (userId: string) => cardOf(backend, userId, 'subscription')?.last4 ?? '';
  // A falsy answer means that the debit card can pay; having no card at all is a reason of its
  // own.
  const cardRefusal = (userId: string) => {
    const debitCard = cardOf(backend, userId, 'subscription');
    return debitCard ? refusalOf(backend, debitCard) : 'no_card';
  };

  const once = (key: string, start: () => ReturnType<typeof startJob>) => startOnce(backend, key, start);
  const fail = (reason: string) => startJob(backend, { failure: { reason } });

  const toppedUp = whenJobEnds(backend, 'builderCardToppedUp', ({ userId, cents, source }: TopUp) => {
    if (!openBookOf(backend, userId)) return;
    // Account ids in the wallet start with the user's id and a dash, and the ledger entry wants
    // the rest: for a user "u1", "u1-main" becomes "main".
    const account = walletOf(backend, userId).account?.slice(userId.length + 1);
    topUp(backend, userId, {
      cents,
      source,
      hasFee: source === 'card' && hasTopUpFee(backend),
      ...(source === 'ach' && { account }),
    });
    // Just what a debit card paid is noted as a payment; a transfer from the bank account is not.
    if (source === 'card')
      notePayment(backend, { user_id: userId, for: 'card_top_up', cents, card: last4(userId) });
  });

  // Gives the first reason that applies, or something falsy if the money may move. The state of
  // the book comes first, then the day's room, then whoever pays.
  function refuseTopUp({ userId, cents, source }: TopUp) {
    const book = bookFor(userId);
    const known = topUpRefusalOf(book);
    if (known) return known;
    // Written as a negation so that NaN, which a missing or unreadable amount turns into, is
    // refused along with zero and less.
    if (!(cents > 0) || cents > roomFor(book, backend.now())) return 'limit_reached';
    if (source === 'card') {
      // With the fee switched on, an amount has to be larger than its own fee.
      if (hasTopUpFee(backend) && cents <= expressFee(cents)) return 'amount_too_small';
      // Whatever is wrong with the debit card, the holder is told of insufficient funds.
      return cardRefusal(userId) && 'insufficient_funds';
    }
    const account = moneyOf(backend, userId).accounts.find(
      ({ id }) => id === walletOf(backend, userId).account,
    );
    return account && account.cents >= cents ? undefined : 'insufficient_funds';
  }

  const paid = whenJobEnds(backend, 'builderStatementPaid', ({ userId, statementId, useCard }: Payment) => {
    const book = openBookOf(backend, userId);
    const statement = book && currentStatement(book);
    // By now the statement may have been paid another way or have given way to the next one;
    // comparing its id and `paidAt` keeps it from being paid twice.
    if (!statement || statement.id !== statementId || statement.paidAt) return;
    if (!useCard) {
      payFromDeposit(backend, userId);
      return;
    }
    const { cents } = statement;
    const account = mainAccountOf(people(backend).find(userId)!);
    statement.paidAt = backend.now().toISOString();
    notePayment(backend, { user_id: userId, for: 'card_statement', cents, card: last4(userId) });
    // A statement of 2500 cents lowers what is owed by 2500 and takes 2500 from the main account.
    // If the person has no main account, the entry goes without its bank side.
    enter(backend, userId, {
      kind: 'paid',
      name: 'Statement payment',
      owed: -cents,
      ...(account && { bank: { account, cents: -cents } }),
    });
  });

  const replaced = whenJobEnds(
    backend,
    'builderCardReplaced',
    ({ userId, reason, addressId, fee }: Replacement) => {
      const book = openBookOf(backend, userId);
      // Reporting the card as lost can have ordered a replacement while this job ran. Stopping
      // before the fee means that nobody pays for a second one.
      if (!book || book.closing || isBeingReplaced(book)) return;
      if (fee) {
        notePayment(backend, { user_id: userId, for: 'card_replacement', cents: fee, card: last4(userId) });
      }
      // Set before the order, since `orderCard` ends by telling of the card and should tell of
      // this state.
      book.state = reason;
      orderCard(backend, userId, { isReplacement: true, addressId });
    },
  );

  const readReason = (text: unknown) => {
    const reason = reasons.find(each => each === text);
    if (!reason) throw refuse(422, { error: 'unknown_reason' });
    return reason;
  };

  return {
    [`GET ${card}/profile/account_details`]: ({ userId }) => detailsDocument(backend, userId),
    [`GET ${card}/card_shipping_records`]: ({ userId }) => shippingDocument(backend, userId),

    [`POST ${card}/top_up`]: ({ userId, body }) => {
      // Rounding is needed because 19.99 * 100 comes out slightly below 1999.
      const cents = Math.round(Number(body.top_up?.amount) * 100);
      const source = body.top_up?.source === 'ach' ? 'ach' : 'card';
      const order = { userId, cents, source } as const;
      // Amount and source are part of the key: a second tap joins the running job, while another
      // amount starts its own. The refusal is worked out inside, so joining doesn't run the checks
      // again.
      return once(`${userId} top-up ${cents} ${source}`, () => {
        const refusal = refuseTopUp(order);
        return refusal ? fail(refusal) : startJob(backend, { atEnd: toppedUp(order) });
      });
    },

    [`POST ${card}/auth_token`]: call => {
      bookFor(call.userId);
      if (call.body?.passcode !== undefined) demandPasscode(backend, call);
      return { auth_token: issueToken(backend, call.userId) };
    },

    [`POST ${card}/user_settings`]: ({ userId, body }) => {
      const { enabled } = body.user_settings?.automated_statement_payments ?? {};
      if (typeof enabled !== 'boolean') throw refuse(422, { error: 'enabled' });
      bookFor(userId).hasAutopay = enabled;
      tellOfCard(backend, userId);
    },

    [`GET ${card}/statements/current`]: ({ userId }) => {
      const statement = statementDocument(backend, userId);
      if (!statement) throw refuse(404, { error: 'no_statement' });
      return statement;
    },

    [`POST ${card}/statements/:id/pay`]: ({ userId, params: { id = '' }, body }) => {
      const book = bookFor(userId);
      const statement = currentStatement(book);
      if (statement?.id !== id) throw refuse(404, { error: 'no_statement' });
      // A repeated request for a statement that is paid gets a job with nothing to do at its end,
      // not an error.
      if (statement.paidAt) return startJob(backend);
      const useCard = body?.use_card === true;
      return once(`${userId} statement ${id}`, () => {
        // The deposit has to cover the whole statement, but it matters only if the debit card
        // isn't used.
        const isShort = depositIn(book, backend.now()) < statement.cents;
        const refusal = useCard ? cardRefusal(userId) : isShort && 'insufficient_funds';
        return refusal
          ? fail(refusal)
          : startJob(backend, { atEnd: paid({ userId, statementId: id, useCard }) });
      });
    },

    [`POST ${card}/card_status/block`]: ({ userId }) => {
      const book = bookFor(userId);
      // Other states stay as they are. If a lost card became "inactive" here, unblocking could
      // bring it back to life.
      if (book.state === 'active') book.state = 'inactive';
      tellOfCard(backend, userId);
    },

    [`POST ${card}/card_status/unblock`]: call => {
      demandPasscode(backend, call);
      const book = bookFor(call.userId);
      if (book.state === 'lost' || book.state === 'stolen') throw refuse(422, { error: 'card_is_blocked' });
      const isBelow = balanceOf(book, backend.now()) < 0;
      // Unblocking ends a holder's own block and no other. With a balance below zero the card goes
      // from "inactive" to "negative_balance_blocked", not to "active".
      if (book.state === 'inactive') book.state = isBelow ? 'negative_balance_blocked' : 'active';
      tellOfCard(backend, call.userId);
    },

    [`POST ${card}/card_status/set_status`]: call => {
      demandPasscode(backend, call);
      const { userId, body } = call;
      const book = bookFor(userId);
      if (book.closing) throw refuse(422, { error: BLOCKED });
      // This takes effect at once, without a job or a fee. The new reason is kept even if a
      // replacement is on its way, but a second order would overwrite the first and change the
      // card's reference again.
      book.state = readReason(body.status);
      if (!isBeingReplaced(book)) orderCard(backend, userId, { isReplacement: true });
    },

    [`POST ${card}/cards/replace`]: call => {
      demandPasscode(backend, call);
      const { userId, body } = call;
      const reason = readReason(body.reason);
      const book = bookFor(userId);
      if (book.closing) return fail(BLOCKED);
      if (isBeingReplaced(book)) return startJob(backend);
      // The key leaves out the reason, so while a replacement is running, asking with another
      // reason joins it and the first reason stands.
      return once(`${userId} replacement`, () => {
        const fee = costsFee(book, backend.now()) ? REPLACEMENT_FEE : 0;
        // A fee of 0 ends the expression there, so a free replacement needs no working debit card.
        const refusal = fee && cardRefusal(userId);
        const order = { userId, reason, addressId: body.shipping_address_id, fee };
        return refusal ? fail(refusal) : startJob(backend, { atEnd: replaced(order) });
      });
    },

    // Without an open card this answers as for a missing schedule, where the other two schedule
    // routes refuse with 404.
    [`GET ${card}/recurring_top_up_schedule`]: ({ userId }) =>
      scheduleAnswer(openBookOf(backend, userId)?.schedule),
    [`POST ${card}/recurring_top_up_schedule`]: ({ userId, body }) => {
      const {
        amount_in_cents: cents,
        frequency,
        next_top_up_date: nextOn,
        payment_method: source,
      } = body.recurring_top_up_schedule ?? {};
      // Dates in this form sort as text in the order of the days, so plain comparison works once
      // the pattern holds. The day must be after today: on 2030-03-12 the earliest is 2030-03-13.
      const isAhead = /^\d{4}-\d\d-\d\d$/.test(nextOn) && nextOn > toDay(backend.now());
      const isKnown = ['biweekly', 'monthly'].includes(frequency) && ['card', 'ach'].includes(source);
      if (!(cents > 0 && Number.isInteger(cents)) || !isAhead || !isKnown) {
        throw refuse(422, { errors: [{ field: 'recurring_top_up_schedule', code: 'invalid' }] });
      }
      const book = bookFor(userId);
      // Whoever has reached a day's limit adds more on another day.
      const refusal = topUpRefusalOf(book);
      if (refusal === BLOCKED) throw refuse(422, { error: refusal });
      // Changing a schedule keeps its id; a new one gets the same form of id as a schedule made at
      // sign-up.
      book.schedule = { id: book.schedule?.id ?? `schedule-${userId}`, cents, frequency, nextOn, source };
      return scheduleAnswer(book.schedule);
    },
    [`DELETE ${card}/recurring_top_up_schedule`]: ({ userId }) => {
      const book = bookFor(userId);
      // Taken before the schedule is cleared, so that the answer can still show what was removed.
      const removed = scheduleAnswer(book.schedule);
      book.schedule = undefined;
      return removed;
    },
  };
};
