/*
 * Takes somebody from the choice of an amount and a day to an advance. The options list the fees
 * and days of each payout; an agreement fixes the terms under an id; sending that id back with the
 * same terms starts a job, and the loan is made when that job ends. Agreements are kept, since
 * they link the steps: they hold the job, and later the loan, by which a repeated request is
 * recognised. Two more records, offered payouts and forced refusals, are set from elsewhere and
 * read here.
 */
import { addBusinessDays, addDays, eachDayOfInterval, isWeekend, subDays } from 'date-fns';
import { attributesOf, type Backend, type BackendModule, open, refuse } from '../backend';
import { advanceSetupOf } from '../directDeposits/advances';
import { isJobRunning, jobDocument, startJob, whenJobEnds } from '../jobs';
import { decimal } from '../money/ledger/amounts';
import { moneyOf } from '../money/ledger/money';
import { nextDue, toDay } from '../money/ledger/schedule';
import { withUser } from '../pages';
import { people } from '../people';
import { subscriptionOf } from '../plus/subscription';
import { checkEligibility } from './eligibility';
import { feeFor, feesOf } from './fees';
import { findLoan, lend, openLoanOf, type Payout } from './loans';
import { agreementPage } from './webPages';

/**
 * The fewest and the most calendar days until an advance goes back.
 */
const SHORTEST = 4;
const LONGEST = 31;
/** A standard payout may take so many working days: nothing goes back before it has come. */
const LONGEST_PAYOUT = 4;

/** On which days an advance can be repaid: the first pay day, if it is known, is the one that is proposed. */
function repaymentWindow(backend: Backend, userId: string, payout: Payout) {
  const now = backend.now();
  const { mainIncome } = moneyOf(backend, userId);
  // On Wednesday 10 March 2027 a standard payout may take until Tuesday the 16th, so its days
  // start on the 17th. An express one starts four days on, on Sunday the 14th, and the first
  // weekday it offers is Monday the 15th.
  const start =
    payout === 'standard' ? addDays(addBusinessDays(now, LONGEST_PAYOUT), 1) : addDays(now, SHORTEST);
  const days = eachDayOfInterval({ start, end: addDays(now, LONGEST) })
    .filter(day => !isWeekend(day))
    .map(toDay);
  const nextPay = mainIncome && nextDue(mainIncome.schedule, mainIncome.nextDay, subDays(start, 1));
  // A pay day on a weekend moves to the next day on offer: Saturday the 20th becomes Monday the
  // 22nd. One that lies outside the window gives undefined.
  const payday = nextPay && nextPay >= toDay(start) ? days.find(day => day >= nextPay) : undefined;
  // Without a usable pay day, the first weekday at least 14 days away is proposed, and the
  // confidence is lower.
  return {
    default_repayment_date: payday ?? days.find(day => day >= toDay(addDays(now, 14))),
    available_repayment_dates: days,
    income_detection_confidence: payday ? 'high' : 'medium',
  };
}

/** A day that one payout offers holds for all. */
const isDayOffered = (backend: Backend, userId: string, day: string) =>
  repaymentWindow(backend, userId, 'express').available_repayment_dates.includes(day);

/** The ways in which somebody's money can come. */
const payoutsOf = (backend: Backend, userId: string): Payout[] =>
  offeredPayouts(backend)[userId] ?? ['standard', 'express'];
/** Set by hand, by person. */
export const offeredPayouts = (backend: Backend) =>
  backend.keep('offeredPayouts', () => ({}) as Record<string, Payout[]>);

/**
 * The terms as they were agreed, with the amount in cents. `job` is set when a request for the
 * money is accepted and `loanId` when that job ends; both are replaced if the money has to be sent
 * again.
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

const agreementsOf = (backend: Backend) =>
  backend.keep('loanAgreements', () => ({}) as Record<string, Agreement>);
/** Why the next advance is refused, by person. Set by hand, used once. */
export const refusals = (backend: Backend) =>
  backend.keep('loanRefusals', () => ({}) as Record<string, string>);

/** Asking for an advance: first somebody agrees to its terms, then the money is sent. */
export const requests: BackendModule = backend => {
  const { find } = people(backend);
  const made = whenJobEnds(backend, 'advanceMade', ({ id }: { id: string }) => {
    // The job is started only after `refusalFor` has matched the request with this agreement, so
    // it exists here.
    const agreement = agreementsOf(backend)[id]!;
    const { userId, cents, dueOn, payout, mayBeInParts } = agreement;
    // `feeFor` takes dollars and gives cents, so 5000 cents go in as 50.
    const feeCents = feeFor(cents / 100, payout);
    const isFromPay = advanceSetupOf(backend, userId).valid;
    // The loan’s id is kept with the agreement so that a later request can find out whether the
    // payout failed.
    agreement.loanId = lend(backend, {
      userId,
      cents,
      dueOn,
      payout,
      mayBeInParts,
      feeCents,
      isFromPay,
    }).id;
  });

  // The loan doesn’t exist until the job ends. Without this check, two agreements sent within
  // moments of each other would both find no open loan and make one each.
  const isAgreementRunning = (userId: string) =>
    Object.values(agreementsOf(backend)).some(
      agreement => agreement.userId === userId && isJobRunning(backend, agreement.job),
    );

  // Gives the first reason against an advance, or undefined if there is none. It uses up a forced
  // refusal, so it must be called once for each request and its result kept.
  function refusalFor(userId: string, body: Record<string, any>, agreement?: Agreement) {
    const forced = refusals(backend)[userId];
    delete refusals(backend)[userId];
    if (forced) return forced;
    if (openLoanOf(backend, userId) || isAgreementRunning(userId)) return 'user_has_active_loan';
    const { state } = subscriptionOf(backend, find(userId)!);
    if (state === 'active_pending_initial_payment') return 'subscription_payment_pending';
    if (state !== 'active') return 'user_doesnt_have_access_to_salary_advance';
    // The request repeats the terms, and all of them have to match the agreement of the same
    // person. The amount comes in dollars and is rounded, because 19.99 times 100 falls just short
    // of 1999. An unknown agreement matches nothing.
    const isAsAgreed =
      agreement?.userId === userId &&
      agreement.cents === Math.round(Number(body.amount) * 100) &&
      agreement.dueOn === body.specified_repayment_on &&
      agreement.payout === body.payout_priority;
    // The agreement may be days old.
    if (!isAsAgreed || !isDayOffered(backend, userId, agreement.dueOn)) return 'loan_in_wrong_state';
    return checkEligibility(backend, userId).eligible ? undefined : 'user_is_not_eligible';
  }

  return {
    'GET api/v2/fenu_plus/onboarding/loan_repayment_options': ({ userId }) => ({
      loan_repayment_options: Object.fromEntries(
        payoutsOf(backend, userId).map(payout => [
          payout,
          { ...feesOf(payout), repayment_window: repaymentWindow(backend, userId, payout) },
        ]),
      ),
    }),
    'POST api/v2/fenu_plus/loan_agreements': call => {
      const { repayment_date, cover_amount, payout_priority, partial_repayments_enabled } =
        attributesOf(call);
      const payout = payout_priority as Payout;
      const amounts = checkEligibility(backend, call.userId).classifier_suggested_amounts;
      // The day is checked against the express window for each payout. That one is the widest: it
      // opens after four days, a standard one after five at the earliest, and both close together.
      // A wrong choice isn’t an error of the request but a job that fails with a reason.
      if (!amounts.includes(Number(cover_amount)) || !isDayOffered(backend, call.userId, repayment_date)) {
        const reason = amounts.includes(Number(cover_amount))
          ? 'Pick another day to pay it back'
          : 'That amount isn’t available any more';
        return startJob(backend, { takes: 1000, failure: { reason: 'invalid', errors: [{ reason }] } });
      }
      const agreements = agreementsOf(backend);
      // Numbered by how many there are, so with two kept the next is `agreement-3`. This stays
      // unique as long as agreements are never removed.
      const id = `agreement-${Object.keys(agreements).length + 1}`;
      const cents = Number(cover_amount) * 100;
      agreements[id] = {
        userId: call.userId,
        cents,
        dueOn: repayment_date,
        payout,
        mayBeInParts: Boolean(partial_repayments_enabled),
      };
      // The agreement is already kept; the job only delivers its id, its page and the total. The
      // total is the amount plus the fee, both in cents before they are written out.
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
      // An id that belongs to somebody else isn’t answered with its job. It goes on to
      // `refusalFor`, which compares the owner.
      if (agreement?.job && agreement.userId === call.userId && !hasFailed) return jobDocument(agreement.job);
      const reason = refusalFor(call.userId, body, agreement);
      const { state } = subscriptionOf(backend, find(call.userId)!);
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
          : { atEnd: made({ id }) },
      );
      // A refused request leaves no job on the agreement, so the same agreement can be sent again
      // and is judged anew.
      if (!reason) agreement!.job = job.data.id;
      return job;
    },

    'GET profile/salary-advance/agreements/:id': open(call =>
      withUser(backend, call, person => {
        const agreement = agreementsOf(backend)[call.params.id ?? ''];
        // An agreement that doesn’t exist and one of another person get the same answer.
        if (agreement?.userId !== person.id) throw refuse(404, { error: 'not_found' });
        // The fee isn’t part of the agreement. It is worked out here as it is when the loan is
        // made, from the same amount and payout.
        return agreementPage(person, {
          ...agreement,
          feeCents: feeFor(agreement.cents / 100, agreement.payout),
        });
      }),
    ),
  };
};
