/*
 * Offers cash advances, makes them, and reports how they stand until they are repaid. An agreement
 * is stored first; a later request that names it starts a job, and the end of that job books the
 * loan, which further jobs pay out and collect. Agreements, refusals set by hand and offered
 * payouts sit in stores of the backend that the routes share, while the loans themselves are in
 * the loan book. What the app is shown is worked out from that book at each request. A separate
 * backend route skips this path and puts a person straight into a chosen state.
 */
import {
  addBusinessDays,
  addDays,
  differenceInCalendarDays,
  eachDayOfInterval,
  format,
  isWeekend,
  parseISO,
  subDays,
} from 'date-fns';
import { type Backend, type BackendModule, type Call, open, refuse } from './backend';
import { cardOf, walletOf } from './cards';
import { isJobRunning, jobDocument, startJob, whenJobEnds } from './jobs';
import { document, resource } from './jsonApi';
import { collect, installmentsOf, repay } from './lending/collection';
import {
  checkEligibility,
  forcedAnswers,
  isSubscriber,
  noteEligible,
  POSSIBLE_AMOUNTS,
} from './lending/eligibility';
import { feeFor, feesOf } from './lending/fees';
import {
  coolOffOf,
  daysOverdue,
  findLoan,
  isBeingCollected,
  type Loan,
  lend,
  loanBook,
  loansOf,
  nextDueOn,
  openLoanOf,
  owedBy,
  owedOn,
  type Payout,
  payOut,
  planCollection,
  stateOf,
  steps,
} from './lending/loans';
import { quickCover } from './lending/quickCover';
import { agreementPage, bankPage, managementPage } from './lending/webPages';
import { decimal, formatMoney, sum } from './money/amounts';
import { moneyOf } from './money/money';
import { nextDue, toDay } from './money/schedule';
import { appButton, escaped, page, withUser } from './pages';
import { people } from './people';
import { sendPush } from './pushes';
import { completeStage } from './stages';
import { subscriptionOf } from './subscription';
import { saveDetails } from './user';

/**
 * Days from now until the first possible repayment day, for payouts other than standard.
 */
const SHORTEST = 4;
/**
 * Days from now until the last possible repayment day, whatever the payout.
 */
const LONGEST = 31;
/** A standard payout may take so many working days: nothing goes back before it has come. */
const LONGEST_PAYOUT = 4;

/** On which days an advance can be repaid: the first pay day, if it is known, is the one that is proposed. */
function repaymentWindow(backend: Backend, userId: string, payout: Payout) {
  const now = backend.now();
  const { mainIncome } = moneyOf(backend, userId);
  // Asked on Monday the 1st, a standard payout may take until Friday the 5th, so its window starts
  // on Saturday the 6th and, without weekends, offers Monday the 8th first. An express one starts
  // on Friday the 5th.
  const start =
    payout === 'standard' ? addDays(addBusinessDays(now, LONGEST_PAYOUT), 1) : addDays(now, SHORTEST);
  const days = eachDayOfInterval({ start, end: addDays(now, LONGEST) })
    .filter(day => !isWeekend(day))
    .map(toDay);
  const nextPay = mainIncome && nextDue(mainIncome.schedule, mainIncome.nextDay, subDays(start, 1));
  // A pay day at a weekend moves to the next day on offer, so Saturday the 13th becomes Monday the
  // 15th. If it falls before the window or after its last day, payday stays undefined, and the
  // first offered day at least two weeks away is proposed with medium confidence.
  const payday = nextPay && nextPay >= toDay(start) ? days.find(day => day >= nextPay) : undefined;
  return {
    default_repayment_date: payday ?? days.find(day => day >= toDay(addDays(now, 14))),
    available_repayment_dates: days,
    income_detection_confidence: payday ? 'high' : 'medium',
  };
}

/** The ways in which somebody's money can come. */
const payoutsOf = (backend: Backend, userId: string): Payout[] =>
  offeredPayouts(backend)[userId] ?? ['standard', 'express'];
/** Set by hand, by person. */
const offeredPayouts = (backend: Backend) =>
  backend.keep('offeredPayouts', () => ({}) as Record<string, Payout[]>);

/**
 * What a person agreed to, stored before there is any loan. The job is filled in once a request
 * for the advance is accepted, and the loanId when that job ends.
 */
type Agreement = {
  userId: string;
  cents: number;
  dueOn: string;
  payout: Payout;
  mayBeInParts: boolean;
  job?: string;
  /** What came of it. */
  loanId?: string;
};

/**
 * Kept by agreement id, unlike the stores beside it, which are kept by person.
 */
const agreementsOf = (backend: Backend) =>
  backend.keep('loanAgreements', () => ({}) as Record<string, Agreement>);
/** Why the next advance is refused, by person. Set by hand, used once. */
const refusals = (backend: Backend) => backend.keep('loanRefusals', () => ({}) as Record<string, string>);

/** Cash advances: who can have one, how it comes, and how it goes back. */
export const salaryAdvance: BackendModule = backend => {
  const { find } = people(backend);

  // The job carries only an id, so the loan is looked up afresh: lendTo may have removed it
  // meanwhile. One that is already paid out, or whose payout failed, is left alone.
  whenJobEnds(backend, steps.paidOut, ({ id }: { id: string }) => {
    const loan = findLoan(backend, id);
    if (loan && !loan.paidOutAt && !loan.hasPayoutFailed) payOut(backend, loan);
  });
  // A loan that is gone or fully repaid needs nothing more. One whose money has not come yet is
  // put off by a day, so that nothing is taken back before it was paid out.
  whenJobEnds(backend, steps.collected, ({ id }: { id: string }) => {
    const loan = findLoan(backend, id);
    if (!loan || owedOn(loan) <= 0) return;
    if (loan.paidOutAt) collect(backend, loan);
    else planCollection(backend, loan, addDays(backend.now(), 1));
  });
  // Turns the stored agreement into a loan. Writing the loan's id back is what lets a repeated
  // request find out whether the payout failed.
  const made = whenJobEnds(backend, 'advanceMade', ({ id }: { id: string }) => {
    const agreement = agreementsOf(backend)[id]!;
    const { userId, cents, dueOn, payout, mayBeInParts } = agreement;
    const feeCents = feeFor(cents / 100, payout);
    agreement.loanId = lend(backend, { userId, cents, dueOn, payout, mayBeInParts, feeCents }).id;
  });

  // Covers the time between accepting a request and booking its loan, when the loan book has
  // nothing to show yet. Without it, a second agreement could slip through in those seconds.
  const isAgreementRunning = (userId: string) =>
    Object.values(agreementsOf(backend)).some(
      agreement => agreement.userId === userId && isJobRunning(backend, agreement.job),
    );

  // Gives the first reason that applies, or undefined if the advance can be made. It uses up a
  // refusal set by hand, so it must be called just once per request.
  function refusalFor(userId: string, body: Record<string, any>, agreement?: Agreement) {
    const forced = refusals(backend)[userId];
    delete refusals(backend)[userId];
    if (forced) return forced;
    if (openLoanOf(backend, userId) || isAgreementRunning(userId)) return 'user_has_active_loan';
    const { state } = subscriptionOf(backend, find(userId)!);
    if (state === 'active_pending_initial_payment') return 'subscription_payment_pending';
    if (state !== 'active') return 'user_doesnt_have_access_to_salary_advance';
    // The request has to repeat the terms that were agreed to. Rounding matters because 19.99 *
    // 100 comes out slightly below 1999. An unknown agreement, or one of somebody else, ends up
    // here too.
    const isAsAgreed =
      agreement?.userId === userId &&
      agreement.cents === Math.round(Number(body.amount) * 100) &&
      agreement.dueOn === body.specified_repayment_on &&
      agreement.payout === body.payout_priority;
    if (!isAsAgreed) return 'loan_in_wrong_state';
    return checkEligibility(backend, userId).eligible ? undefined : 'user_is_not_eligible';
  }

  const receipt = (loan: Loan, attributes: object) => ({
    data: { id: loan.id, type: 'receipt', attributes },
  });
  // Somebody else's loan gets the same 404 as one that does not exist, so the answer does not
  // reveal which it was.
  const ownLoan = ({ userId, params }: Call) => {
    const loan = findLoan(backend, params.id ?? '');
    if (loan?.userId !== userId) throw refuse(404, { error: 'not_found' });
    return loan;
  };

  return {
    ...quickCover(backend),

    'GET api/v1/odc_details': ({ userId }) => {
      const paidLoanNumber = loansOf(backend, userId).filter(
        loan => stateOf(loan, backend.now()) === 'paid',
      ).length;
      const details = {
        paidLoanNumber,
        directDepositsSetup: { valid: false },
        ...detailsOf(backend, userId),
      };
      return document(resource('odc-detail', userId, details));
    },
    'GET api/v1/odc_ranges': () => ({ locale_max: POSSIBLE_AMOUNTS.at(-1) }),
    'GET api/v2/fenu_plus/cover_eligibility_snapshot': ({ userId }) => {
      const extra = checkEligibility(backend, userId);
      // Only a positive answer is noted; the result goes out with the job either way.
      if (extra.eligible) noteEligible(backend, userId);
      return startJob(backend, { takes: 1500, extra });
    },

    'GET api/v2/fenu_plus/loans/past_loans': ({ userId }) =>
      document(
        loansOf(backend, userId)
          .map(loan =>
            resource('loan', loan.id, {
              state: stateOf(loan, backend.now()),
              amountFormatted: formatMoney(loan.cents, find(userId)!.currency),
              createdAt: loan.askedAt,
              ...(loan.cameByItself && { disbursementMethod: 'quick_cover' }),
            }),
          )
          .reverse(),
      ),
    'GET api/v2/fenu_plus/loans/repayment_status': ({ userId }) => repaymentStatusOf(backend, userId),

    'GET api/v2/fenu_plus/onboarding/loan_repayment_options': ({ userId }) => ({
      loan_repayment_options: Object.fromEntries(
        payoutsOf(backend, userId).map(payout => [
          payout,
          { ...feesOf(payout), repayment_window: repaymentWindow(backend, userId, payout) },
        ]),
      ),
    }),
    'POST api/v2/fenu_plus/onboarding/user_details': call => {
      saveDetails(find(call.userId)!, attributesOf(call));
      completeStage(backend, call.userId, 'user_details');
      return startJob(backend, { takes: 1000 });
    },

    'POST api/v2/fenu_plus/loan_agreements': call => {
      const { repayment_date, cover_amount, payout_priority, partial_repayments_enabled } =
        attributesOf(call);
      const payout = payout_priority as Payout;
      const amounts = checkEligibility(backend, call.userId).classifier_suggested_amounts;
      // A day that one payout offers holds for all.
      const days = repaymentWindow(backend, call.userId, 'express').available_repayment_dates;
      // The express window opens earlier than the standard one and both end on the same day, so it
      // contains every day that either offers. If amount and day are both wrong, the amount is the
      // reason given.
      if (!amounts.includes(Number(cover_amount)) || !days.includes(repayment_date)) {
        const reason = amounts.includes(Number(cover_amount))
          ? 'Pick another day to pay it back'
          : 'That amount isn’t available any more';
        return startJob(backend, { takes: 1000, failure: { reason: 'invalid', errors: [{ reason }] } });
      }
      const agreements = agreementsOf(backend);
      // Counted from what is stored, so ids stay unique only as long as agreements are never
      // removed.
      const id = `agreement-${Object.keys(agreements).length + 1}`;
      const cents = Number(cover_amount) * 100;
      agreements[id] = {
        userId: call.userId,
        cents,
        dueOn: repayment_date,
        payout,
        mayBeInParts: Boolean(partial_repayments_enabled),
      };
      return startJob(backend, {
        takes: 1000,
        extra: {
          idempotency_record_id: id,
          loan_agreement_url: `http://${call.headers.host ?? 'localhost:8080'}/profile/salary-advance/agreements/${id}`,
          total_amount_repayable: decimal(cents + feeFor(Number(cover_amount), payout)),
        },
      });
    },

    'POST api/v2/fenu_plus/loans': call => {
      const body = attributesOf(call);
      const id = String(body.idempotency_record_id);
      const agreement = agreementsOf(backend)[id];
      // The same agreement makes one advance, however often it is sent. Only money that never came is sent again.
      const hasFailed = findLoan(backend, agreement?.loanId ?? '')?.hasPayoutFailed;
      // A repeat is answered with the job that is already there, but only to the person who made
      // the agreement. After a failed payout it goes on instead, and has to pass all the checks
      // again.
      if (agreement?.job && agreement.userId === call.userId && !hasFailed) return jobDocument(agreement.job);
      const reason = refusalFor(call.userId, body, agreement);
      const { state } = subscriptionOf(backend, find(call.userId)!);
      // A refusal is also a job, one that ends in failure, so the app follows both outcomes in the
      // same way. The eligibility details are added only when eligibility was the reason.
      const job = startJob(
        backend,
        reason
          ? {
              failure: {
                reason,
                subscription: { state },
                ...(reason === 'user_is_not_eligible' && checkEligibility(backend, call.userId)),
              },
            }
          : { takes: 3000, atEnd: made({ id }) },
      );
      // The job is noted only on acceptance. After a refusal the agreement stays unused, and the
      // same one can be sent again once the reason is gone.
      if (!reason) agreement!.job = job.data.id;
      return job;
    },

    'GET api/v2/fenu_plus/loans/:id/disbursement_receipt_details': call => {
      const loan = ownLoan(call);
      // Until the money has been paid out, the receipt has neither a time nor a transaction id,
      // and both are sent as null.
      return receipt(loan, {
        amount: decimal(loan.cents),
        additional_fee: decimal(loan.feeCents),
        payment_source_type: loan.payout === 'standard' ? 'BANK' : 'CARD',
        transaction_timestamp: loan.paidOutAt ?? null,
        transaction_id: loan.paidOutAt ? `FENU-${loan.id}` : null,
        provider: loan.payout === 'standard' ? 'synapse_fi' : 'tabapay',
      });
    },
    'GET api/v2/fenu_plus/loans/:id/repayment_receipt_details': call => {
      const loan = ownLoan(call);
      // There is no receipt before the first repayment. The timestamp below relies on this, as it
      // reads the last entry of the list.
      if (!loan.repaid.length) throw refuse(404, { error: 'not_repaid' });
      return receipt(loan, {
        amount: decimal(sum(loan.repaid)),
        payment_source_type: loan.isFromPay ? 'DIRECT_DEPOSIT' : 'CARD',
        card_network: 'visa',
        card_last4_digits: loan.card ?? cardOf(backend, call.userId, 'advance')?.last4 ?? '',
        approval_code: `A${loan.id.replace('-', '')}`,
        transaction_timestamp: loan.repaid.at(-1)!.at,
      });
    },

    'GET page/term-conditions': open(() =>
      page({
        title: 'Terms',
        emoji: '📜',
        heading: 'Cash advance terms',
        content: `<section id="overview-of-salary-advance"><h2>Cash advances</h2>
<p>An advance is paid to your debit card or bank account, and taken back on the day that you agree to. It has no interest. Having it at once costs the express fee that you see before you agree.</p>
<h2>Quick cover</h2>
<p>While it is on, you get the highest advance you are eligible for, with its express fee, whenever your balance falls below the amount you chose. It is due within 14 days. You can switch it off at any time.</p></section>`,
      }),
    ),
    'GET profile/salary-advance/agreements/:id': open(call =>
      withUser(backend, call, person => {
        const agreement = agreementsOf(backend)[call.params.id ?? ''];
        if (agreement?.userId !== person.id) throw refuse(404, { error: 'not_found' });
        // The fee is worked out just as it is when the loan is booked, so the page shows what will
        // be charged.
        return agreementPage(person, {
          ...agreement,
          feeCents: feeFor(agreement.cents / 100, agreement.payout),
        });
      }),
    ),
    'GET profile/payment-methods/salary-advance/bank': open(call =>
      withUser(backend, call, person => bankPage(backend, person)),
    ),
    'POST profile/payment-methods/salary-advance/bank': open(call =>
      withUser(backend, call, person => {
        const { accounts } = moneyOf(backend, person.id);
        // The posted id is looked up among the person's own accounts, so no other account can be
        // stored; an id that is not found leaves none chosen.
        walletOf(backend, person.id).account = accounts.find(({ id }) => id === call.body.account)?.id;
        const { onSuccessRoute: appRoute } = call.query;
        return page({
          title: 'Your bank',
          emoji: '🤝',
          heading: 'That’s the one',
          content: `<p>Your advances go there from now on.</p>${appButton('Go on', { ...(appRoute && { appRoute, replaceRoute: true }) })}`,
        });
      }),
    ),
    'GET profile/salary-advance': open(call =>
      withUser(backend, call, person => managementPage(backend, person)),
    ),
    'POST profile/salary-advance': open(call =>
      withUser(backend, call, person => {
        const cents = owedBy(backend, person.id);
        // With nothing owed the repayment is skipped, and the same page is shown, so sending the
        // form twice does no harm.
        if (cents) repay(backend, person, cents);
        return page({
          title: 'Manage advance',
          emoji: '🎉',
          heading: 'All paid up',
          content: `<p>Nothing left to repay. Thank you, ${escaped(person.firstName)}.</p>${appButton('Back to Fenu', { refreshChat: true })}`,
        });
      }),
    ),

    /** The books of all advances. */
    'GET _backend/advances': open(() =>
      loanBook(backend).map(loan => ({
        ...loan,
        state: stateOf(loan, backend.now()),
        owed_cents: owedOn(loan),
      })),
    ),
    /** Puts somebody into a state, or has the next check or request end as it is told. */
    'POST _backend/advances': open(({ body }) => {
      const person = find(String(body.who));
      // The state may be left out, to set only the other fields. Testing for own keys keeps
      // inherited names such as "toString" from counting as states. The refusal doubles as help,
      // listing the fields that can be sent.
      if (!person || !(body.state === undefined || Object.hasOwn(advanceStates, body.state))) {
        throw refuse(422, {
          who: 'saver',
          states: Object.keys(advanceStates),
          check: {},
          refuse: 'no_account',
          payouts: ['standard', 'express', 'credit_builder_card_express'],
        });
      }
      // The fields work independently, so one request can set several. The state comes first, and
      // the answer shows the details after all of them.
      if (body.state) lendTo(backend, person.id, body.state);
      if (body.check) forcedAnswers(backend)[person.id] = body.check;
      if (body.refuse) refusals(backend)[person.id] = body.refuse;
      if (body.payouts) offeredPayouts(backend)[person.id] = body.payouts;
      return detailsOf(backend, person.id);
    }),
  };
};

/**
 * Accepts both a JSON:API body and plain fields, so handlers can read either in the same way.
 */
const attributesOf = ({ body }: Call): Record<string, any> => body.data?.attributes ?? body;

/**
 * Describes one situation only, the first that holds: an open loan, then a cool-off, then an
 * amount on offer, and otherwise an invitation to check.
 */
function detailsOf(backend: Backend, userId: string) {
  const now = backend.now();
  const { currency } = people(backend).find(userId)!;
  const loan = openLoanOf(backend, userId);
  if (loan) {
    const owed = owedOn(loan);
    const due = nextDueOn(loan);
    const amount = formatMoney(loan.cents, currency);
    const toTransaction = (category: string, cents: number, at: string) => ({
      category,
      created_at: at,
      amount_formatted: formatMoney(cents, currency),
    });
    return {
      state: 'active-loan',
      activeLoan: {
        state: stateOf(loan, now),
        type: loan.isInParts ? 'installment_loan' : 'cash_advance',
        amount_formatted: amount,
        amount_formatted_without_cents: amount.replace(/\.\d\d$/, ''),
        repayment_date: due,
        days_till_due: Math.max(0, differenceInCalendarDays(parseISO(due), now)),
        days_overdue: daysOverdue(loan, now),
        due_soon: due <= toDay(addDays(now, 2)),
        disbursement_status: loan.paidOutAt ? 'completed' : 'processing_disbursement',
        express: loan.payout !== 'standard',
        total_outstanding: owed / 100,
        total_outstanding_formatted: formatMoney(owed, currency),
        total_disbursed_with_fees: (loan.cents + loan.feeCents) / 100,
        total_disbursed_with_fees_formatted: formatMoney(loan.cents + loan.feeCents, currency),
        // A fee that had been paid on its own would stand here: ours go back with the advance.
        wallet_transactions: [],
        ...(loan.repaid.length && {
          partial_repayment_details: {
            wallet_transaction_data: loan.repaid.map(({ cents, at }) =>
              toTransaction('repayment', cents, at),
            ),
          },
        }),
      },
    };
  }
  const end = coolOffOf(backend, userId);
  if (end) {
    return {
      state: 'cool-off',
      coolOff: { end_at: end.toISOString(), end_at_formatted: format(end, 'MMMM d') },
    };
  }
  // Takes the last amount as the highest, so the list must be in rising order. An empty list gives
  // undefined and leads to the check.
  const highest = checkEligibility(backend, userId).classifier_suggested_amounts.at(-1);
  if (!highest || !isSubscriber(backend, userId)) return { state: 'check-eligibility' };
  return {
    state: 'sticky-eligibility',
    stickyEligibility: {
      amount_formatted: formatMoney(highest * 100, currency),
      expires_at: addDays(now, 7).toISOString(),
    },
  };
}

function repaymentStatusOf(backend: Backend, userId: string) {
  const now = backend.now();
  const loan = openLoanOf(backend, userId);
  if (!loan) return { status: 'no_active_loan', manual_repayment_enabled: false };
  // A missed collection outranks earlier repayments, and these outrank the date. So a loan that is
  // partly repaid and due next week is 'partially_repaid', not 'not_due'; 'not_attempted' means
  // due today or earlier with neither.
  const status = loan.missedOn
    ? 'last_repayment_failed'
    : loan.repaid.length
      ? 'partially_repaid'
      : nextDueOn(loan) > toDay(now)
        ? 'not_due'
        : 'not_attempted';
  return {
    status,
    repayment_date: nextDueOn(loan),
    ...(loan.missedOn && {
      last_repayment_attempt_date: loan.missedOn,
      last_repayment_failure_reason: 'insufficient_funds',
    }),
    manual_repayment_enabled: !isBeingCollected(loan, now),
    ...(loan.isFromPay && { original_repayment_method: 'direct_deposit' }),
    ...(loan.cameByItself && { disbursement_method: 'quick_cover' }),
    ...(loan.isInParts && { installments: installmentsOf(loan, toDay(now)) }),
  };
}

/**
 * Changes the date it is given, so hand it a fresh one, as addDays returns, and never a shared
 * "now".
 */
const noon = (day: Date) => new Date(day.setHours(12, 0, 0, 0)).toISOString();

/** How an advance can stand, as changes to one that came a week ago and is due in a week. */
const advanceStates: Record<string, (now: Date) => Partial<Loan> | undefined> = {
  // An undefined change means that no loan is booked. It differs from 'never' in what lendTo
  // clears away: the last 30 days here, everything there.
  none: () => undefined,
  /** Has never borrowed. */
  never: () => undefined,
  // The explicit undefined is needed: it overrides the payout time that lendTo fills in
  // beforehand.
  requested: now => ({ askedAt: now.toISOString(), paidOutAt: undefined }),
  active: () => ({}),
  express: () => ({ payout: 'express', feeCents: 499 }),
  due: now => ({ dueOn: toDay(now) }),
  overdue: now => ({ dueOn: toDay(addDays(now, -3)), missedOn: toDay(addDays(now, -3)) }),
  // Of the 7,500 cents, 2,500 came back yesterday and the rest is due today.
  part_repaid: now => ({ dueOn: toDay(now), repaid: [{ cents: 2_500, at: noon(addDays(now, -1)) }] }),
  payout_failed: now => ({ askedAt: now.toISOString(), paidOutAt: undefined, hasPayoutFailed: true }),
  quick_cover: () => ({ payout: 'express', feeCents: 499, cameByItself: true }),
  from_pay: () => ({ isFromPay: true }),
  in_parts: () => ({ isInParts: true }),
  // Repays exactly the 7,500 cents that lendTo lends without a fee. If that amount changes, this
  // one has to change with it, or the loan would stay open.
  cool_off: now => ({ repaid: [{ cents: 7_500, at: now.toISOString() }] }),
};

/** Puts somebody into a state, whatever they have borrowed of late. */
export function lendTo(backend: Backend, who: string, state: string) {
  const userId = people(backend).find(who)!.id;
  const now = backend.now();
  const book = loanBook(backend);
  // ISO times compare as text in order of time. The empty string sorts before all of them, so
  // 'never' removes every loan of this person, and other states only those asked for within 30
  // days.
  const since = state === 'never' ? '' : addDays(now, -30).toISOString();
  const goes = (loan: Loan) => loan.userId === userId && loan.askedAt > since;
  // Empties and refills the same array, because that array is the stored book; a new one would not
  // be seen by others. The loans to keep are picked before the splice takes effect.
  book.splice(0, book.length, ...book.filter(loan => !goes(loan)));
  // The state must be a key of advanceStates. The route checks this beforehand, and any other
  // caller has to do so too.
  const change = advanceStates[state]!(now);
  // The change is spread last, so it wins over the defaults: 'overdue' replaces the due day but
  // keeps the payout of six days ago. Without a change there are only removals, and the push tells
  // the app of them.
  if (change) {
    lend(backend, {
      userId,
      cents: 7_500,
      feeCents: 0,
      payout: 'standard',
      askedAt: noon(addDays(now, -7)),
      paidOutAt: noon(addDays(now, -6)),
      dueOn: toDay(addDays(now, 7)),
      ...change,
    });
  } else sendPush(backend, userId, 'loan_state_change');
}
