/*
 * Serves the routes by which somebody sends part of their wages to the card: choosing the part,
 * setting it up, taking pay early, reading statements and closing the account. The state is mostly
 * the one deposit that depositOf keeps for each user, which the handlers change in place. Some
 * steps run as jobs: the route answers with the job, and a callback registered with whenJobEnds
 * does the work once it ends. Paydays follow the clock through startPaydays instead of waiting for
 * a request.
 */
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { balanceOf, isClosedFor, openBookOf } from '../card/book';
import { startClosing } from '../card/closing';
import { isJobRunning, jobDocument, startJob, whenJobEnds } from '../jobs';
import { document, resource } from '../jsonApi';
import { moneyOf } from '../money/ledger/money';
import { people } from '../people';
import { hasShownDocuments } from '../profile/proofs';
import { onLog } from '../shell/logs';
import { cancel, type Deposit, depositOf } from './deposits';
import { printForm, sendForm } from './form';
import { payCycleOf, paydayAfter, receive, startPaydays } from './paydays';
import { listStatements, printStatement } from './statements';
import { begin, openAccount, payControls } from './states';

/** The end of a set-up that is to have none, in milliseconds. */
const NEVER = 3.2e11;
const MANUAL_FALLBACK = 'direct_deposit_manual_fallback';

/**
 * Until something is set up, the distribution is reported as null, although the deposit already
 * holds a default one. Afterwards only the amount that fits the type is filled: a percentage of 40
 * leaves the cents null.
 */
function settingsOf(backend: Backend, userId: string) {
  const person = people(backend).find(userId)!;
  const { state, distribution, window, account, lastFlowLog, method } = depositOf(backend, userId);
  const { type, amount = null } = distribution;
  const isSetUp = state !== 'onboarding';
  const income = moneyOf(backend, userId).incomes[0];
  return document(
    resource('direct-deposit-settings', userId, {
      state,
      distribution_type: isSetUp ? type : null,
      distribution_amount_in_cents: isSetUp && type === 'fixed' ? amount : null,
      distribution_percentage: isSetUp && type === 'percent' ? amount : null,
      pay_cycle: payCycleOf(person),
      next_pay_date: paydayAfter(person, backend.now()) ?? null,
      next_pay_date_is_estimated: income?.state !== 'confirmed',
      receive_by_date_min: window?.from ?? null,
      receive_by_date_max: window?.to ?? null,
      has_unit_account: Boolean(account) && !isClosedFor(backend, userId),
      account_number: account?.number ?? null,
      routing_number: account?.routing ?? null,
      last_onboarding_flow_log: lastFlowLog ?? null,
      completion_method: method ?? null,
    }),
  );
}

/** Wages that go to the card: set up with the employer’s payroll or by hand, then paid by the clock. */
export const directDeposits: BackendModule = backend => {
  const { find } = people(backend);
  startPaydays(backend);
  onLog(backend, ({ kind, userId, record }) => {
    if (kind === 'flow_log' && userId && record.name === MANUAL_FALLBACK) {
      depositOf(backend, userId).lastFlowLog = MANUAL_FALLBACK;
    }
  });
  // The payment is looked up again when the job ends, because cancelling may have removed it in
  // the meantime. One that has already come is ignored by receive, so pay isn't entered twice.
  const paidEarly = whenJobEnds(backend, 'paidEarly', ({ userId, id }: { userId: string; id: string }) => {
    const payment = depositOf(backend, userId).payments.find(each => each.id === id);
    if (payment) receive(backend, find(userId)!, payment);
  });
  type FormAsked = { userId: string; host?: string };
  // Completing comes first: it may replace the distribution with the one chosen during set-up, and
  // the e-mail states whatever the deposit holds by then.
  const formSent = whenJobEnds(backend, 'depositFormSent', ({ userId, host }: FormAsked) => {
    complete(userId, 'manual_authorization_form');
    sendForm(backend, find(userId)!, host);
  });

  /** An active one stays so when it is changed; otherwise the next payday brings the first. */
  function complete(userId: string, method: string): Deposit {
    const deposit = depositOf(backend, userId);
    const { setUp, state } = deposit;
    const isByHand = method !== 'atomic';
    // Completing through payroll needs a set-up in progress. A repeated request finds none, since
    // the first one cleared it, and changes nothing. Completing by hand works without one.
    if (!isByHand && !setUp) return deposit;
    if (setUp?.choice) deposit.distribution = setUp.choice;
    deposit.setUp = undefined;
    deposit.method = method;
    // Only these two states begin anew. A deposit that is pending or active keeps its state and
    // just takes the new choice and method.
    const isNew = state === 'onboarding' || state === 'cancelled';
    if (isNew) begin(backend, find(userId)!, isByHand ? 'pending_manually' : 'pending');
    return deposit;
  }

  function setUp(userId: string) {
    const deposit = depositOf(backend, userId);
    // Asking again while the job runs returns the same job, so the token that it will hand out
    // stays valid. Once it has ended, a new request makes a new token.
    if (deposit.setUp && isJobRunning(backend, deposit.setUp.job)) return jobDocument(deposit.setUp.job);
    // Showing documents lifts only this one ending; other forced endings stay in force.
    const isContent = deposit.ends === 'kyc_requires_verification' && hasShownDocuments(backend, userId);
    const ends = isContent ? 'token' : (deposit.ends ?? 'token');
    if (ends === 'never') return startJob(backend, { takes: NEVER });
    if (ends !== 'token') return startJob(backend, { failure: { reason: ends } });
    openAccount(find(userId)!, deposit);
    const token = `payroll-${userId}-${backend.now().getTime()}`;
    const job = startJob(backend, { extra: { public_token: token } });
    // This replaces the whole set-up: an earlier token is no longer found, and a choice made with
    // it is gone.
    deposit.setUp = { token, job: job.data.id };
    return job;
  }

  /** Why somebody can’t close their card now. Whoever has none has closed it. */
  function refusalOf(userId: string, accountId: string) {
    const book = openBookOf(backend, userId);
    // No open card, or one that is already closing, is no reason to refuse, so the request goes on
    // as if it were allowed.
    if (!book || book.closing) return undefined;
    const { accounts } = moneyOf(backend, userId);
    if (!accounts.length) return 'no_bank_account';
    // An account is checked only if one was named; without a name it is enough that the user has
    // some bank account.
    if (accountId && !accounts.some(({ id }) => id === accountId)) return 'unknown_bank_account';
    return balanceOf(book, backend.now()) < 0 ? 'money_owed' : undefined;
  }

  const base = 'api/v1/direct_deposits';
  return {
    ...payControls(backend),

    [`GET ${base}/settings`]: ({ userId }) => settingsOf(backend, userId),
    [`PUT ${base}/settings`]: ({ userId, body }) => {
      const { distribution_type: type, distribution_amount_in_cents: cents } = body;
      const amount = type === 'percent' ? body.distribution_percentage : cents;
      // Written as !(amount > 0) so that a missing amount is refused along with zero and negative
      // ones. Only "total" may come without an amount.
      if (!['fixed', 'percent', 'total'].includes(type) || (type !== 'total' && !(amount > 0))) {
        throw refuse(422, { error: 'invalid' });
      }
      depositOf(backend, userId).distribution = { type, amount: amount ?? undefined };
      return settingsOf(backend, userId);
    },

    [`POST ${base}/set_up`]: ({ userId }) => setUp(userId),
    [`POST ${base}/set_up/complete`]: ({ userId }) => {
      complete(userId, 'atomic');
      return settingsOf(backend, userId);
    },
    [`POST ${base}/set_up/complete/manual_copy_paste`]: ({ userId }) => {
      complete(userId, 'manual_copy_paste');
      return settingsOf(backend, userId);
    },
    // Nothing changes yet: the deposit is completed and the form sent when this job ends. The host
    // travels along because the link in the e-mail is built from it.
    [`POST ${base}/set_up/complete/manual_authorization_form`]: ({ userId, headers }) =>
      startJob(backend, { atEnd: formSent({ userId, host: headers.host }) }),
    'GET direct_deposit_forms/:token': open(({ params }) => printForm(backend, params.token!)),

    [`GET ${base}/received_payments`]: ({ userId, query }) => {
      const { payments } = depositOf(backend, userId);
      const wanted = query.advanceable === 'true' ? payments.filter(({ at }) => !at) : payments;
      // Payments are stored oldest first and shown newest first. The copy matters: without the
      // filter, wanted is the stored array itself, and reverse would turn that round. A payment of
      // 30000 cents that repays 5000 shows a top-up of 25000.
      return document(
        [...wanted].reverse().map(({ id, cents, repaidCents, at }) =>
          resource('received-payment', id, {
            external_id: id,
            status: at ? 'completed' : 'pending',
            top_up_amount_cents: cents - repaidCents,
            loan_repayment_amount_cents: repaidCents,
          }),
        ),
      );
    },
    [`POST ${base}/received_payments/:id/advance`]: ({ userId, params }) => {
      const payment = depositOf(backend, userId).payments.find(({ id }) => id === params.id);
      // A 404 would say nothing of the payment: it also comes from whatever stands in between.
      if (!payment) throw refuse(422, { error: 'not_found' });
      // The job is kept on the payment, so asking twice returns the same job instead of starting a
      // second payout.
      payment.job ??= startJob(backend, { atEnd: paidEarly({ userId, id: payment.id }) }).data.id;
      return jobDocument(payment.job);
    },

    [`GET ${base}/statements`]: ({ userId }) => listStatements(backend, userId),
    [`GET ${base}/statements/:id`]: ({ userId, params }) => printStatement(backend, userId, params.id!),

    [`POST ${base}/close_account`]: ({ userId, body }) => {
      const accountId = String(body.plaid_account_id ?? '');
      const error = refusalOf(userId, accountId);
      // A refusal is an ordinary answer with an error field, not a thrown status, and leaves card
      // and deposit untouched.
      if (error) return { error };
      // Account ids carry the user's id in front here, and closing gets them without it: for user
      // "u1", "u1-main" becomes "main". No account named becomes undefined.
      startClosing(backend, userId, accountId.replace(`${userId}-`, '') || undefined);
      const deposit = depositOf(backend, userId);
      // Cancelling drops the payments that haven't come, and planned paydays then do nothing.
      // Somebody who never set anything up stays in onboarding.
      if (deposit.state !== 'onboarding') cancel(deposit);
      return {};
    },

    [`GET ${base}/user_details`]: ({ userId }) => {
      const { firstName, lastName, dateOfBirth, email, phone, ssn, address } = find(userId)!;
      return document(
        resource('direct-deposit-user-details', userId, {
          name: `${firstName} ${lastName}`,
          date_of_birth: dateOfBirth,
          email,
          phone,
          ssn: ssn ?? null,
          address: {
            line1: address.line1,
            line2: address.line2,
            line3: '',
            city: address.city,
            us_state: address.state,
            postcode: address.zip,
            country_code_alpha_2: 'US',
          },
        }),
      );
    },
  };
};
