/*
 * Joins the routes of quick cover and of requests with those that report on advances, repay them
 * and set them up by hand. It also registers what happens when a payout or a collection falls due,
 * as jobs that carry just a loan’s id. The loan is therefore looked up again at that moment, and
 * its state decides whether money still moves. Routes for the app read the loans of whoever calls,
 * web pages act for their person at once, and the `_backend` routes show or change the state that
 * the others read.
 */
import { addDays } from 'date-fns';
import { type BackendModule, type Call, open, refuse } from '../backend';
import { advanceSetupOf } from '../directDeposits/advances';
import { startJob, whenJobEnds } from '../jobs';
import { document, resource } from '../jsonApi';
import { decimal, formatMoney, sum } from '../money/ledger/amounts';
import { moneyOf } from '../money/ledger/money';
import { appButton, escaped, page, withUser } from '../pages';
import { people } from '../people';
import { takeDetails } from '../profile/details';
import { cardOf, walletOf } from './cards';
import { collect, repay } from './collection';
import { detailsOf, repaymentStatusOf } from './details';
import { checkEligibility, forcedAnswers, noteEligible, POSSIBLE_AMOUNTS } from './eligibility';
import {
  findLoan,
  type Loan,
  loanBook,
  loansOf,
  owedBy,
  owedOn,
  payOut,
  planCollection,
  stateOf,
  steps,
} from './loans';
import { quickCover } from './quickCover';
import { offeredPayouts, refusals, requests } from './requests';
import { advanceStates, lendTo } from './states';
import { bankPage, managementPage } from './webPages';

/** Cash advances: who can have one, how it comes, and how it goes back. */
export const salaryAdvance: BackendModule = backend => {
  const { find } = people(backend);

  // The job may come when the payout is already settled. A loan that has been paid out, or whose
  // payout has failed, is left as it is, so the money isn’t sent twice.
  whenJobEnds(backend, steps.paidOut, ({ id }: { id: string }) => {
    const loan = findLoan(backend, id);
    if (loan && !loan.paidOutAt && !loan.hasPayoutFailed) payOut(backend, loan);
  });
  whenJobEnds(backend, steps.collected, ({ id }: { id: string }) => {
    const loan = findLoan(backend, id);
    // The loan may have been repaid by hand before its day, and then nothing is left to collect.
    if (!loan || owedOn(loan) <= 0) return;
    // Money that hasn’t arrived isn’t taken back: the collection is planned again for a day later,
    // and again after that, until the loan is paid out or owes nothing.
    if (loan.paidOutAt) collect(backend, loan);
    else planCollection(backend, loan, addDays(backend.now(), 1));
  });
  const receipt = (loan: Loan, attributes: object) => ({
    data: { id: loan.id, type: 'receipt', attributes },
  });
  // Finds the loan named in the path and makes sure that it is the caller’s. Somebody else’s loan
  // gets the same 404 as one that doesn’t exist, so the receipts below can rely on what this
  // returns.
  const ownLoan = ({ userId, params }: Call) => {
    const loan = findLoan(backend, params.id ?? '');
    if (loan?.userId !== userId) throw refuse(404, { error: 'not_found' });
    return loan;
  };

  /** Dollars that the credit-builder card would add to an advance. Set by hand. */
  const cardBoosts = () => backend.keep('cardBoosts', () => ({}) as Record<string, number>);

  // The routes of both modules come first, so if a path were listed twice, the one written here
  // would win.
  return {
    ...quickCover(backend),
    ...requests(backend),

    'GET api/v1/odc_details': ({ userId }) => {
      // Counts the loans whose state is `paid` at this moment on the backend’s clock, not all that
      // were ever made.
      const paidLoanNumber = loansOf(backend, userId).filter(
        loan => stateOf(loan, backend.now()) === 'paid',
      ).length;
      // A boost of 0 or none adds no field. What `detailsOf` returns comes last and would replace
      // a field of the same name.
      const details = {
        paidLoanNumber,
        directDepositsSetup: advanceSetupOf(backend, userId),
        ...(cardBoosts()[userId] && { potentialCbcLoanAmountModifier: { value: cardBoosts()[userId] } }),
        ...detailsOf(backend, userId),
      };
      return document(resource('odc-detail', userId, details));
    },
    'GET api/v1/odc_ranges': () => ({ locale_max: POSSIBLE_AMOUNTS.at(-1) }),
    'GET api/v2/fenu_plus/cover_eligibility_snapshot': ({ userId }) => {
      // The check is made now and its answer travels with the job, so what the app reads after a
      // second and a half is how things stood when it asked.
      const extra = checkEligibility(backend, userId);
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

    'POST api/v2/fenu_plus/onboarding/user_details': call => takeDetails(backend, call),

    'GET api/v2/fenu_plus/loans/:id/disbursement_receipt_details': call => {
      const loan = ownLoan(call);
      // The fee stands beside the amount and isn’t part of it. Until the money has been paid out,
      // the time and the transaction’s id are null.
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
      // Before the first repayment there is no receipt. This also guarantees the last entry that
      // is read below for the time.
      if (!loan.repaid.length) throw refuse(404, { error: 'not_repaid' });
      // An advance that went back in parts has one receipt: the sum of all parts with the time of
      // the latest. The card noted on the loan comes first; the present card for advances fills in
      // if there is none.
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
    'GET profile/payment-methods/salary-advance/bank': open(call =>
      withUser(backend, call, person => bankPage(backend, person)),
    ),
    'POST profile/payment-methods/salary-advance/bank': open(call =>
      withUser(backend, call, person => {
        const { accounts } = moneyOf(backend, person.id);
        // The id from the form is looked up among the person’s own accounts, so an account of
        // somebody else is not stored.
        walletOf(backend, person.id).account = accounts.find(({ id }) => id === call.body.account)?.id;
        // The page may have been opened on the way to somewhere else in the app. If the query
        // names that route, the button leads there and replaces the current one; otherwise it gets
        // no route.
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
        // The debt is read when the form arrives, not when the page was drawn. A form sent twice
        // finds 0 the second time, takes nothing and shows the same page.
        const cents = owedBy(backend, person.id);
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
      // A state may be left out, but one that is given must be a key of the table itself.
      // `Object.hasOwn` keeps inherited names such as `toString` from passing.
      if (!person || !(body.state === undefined || Object.hasOwn(advanceStates, body.state))) {
        // The refusal shows by example what the body can hold, along with the states there are.
        throw refuse(422, {
          who: 'saver',
          states: Object.keys(advanceStates),
          check: {},
          refuse: 'no_account',
          payouts: ['standard', 'express', 'credit_builder_card_express'],
          card_boost: 20,
        });
      }
      // Each field works on its own, so one request can set several. The state comes first, and
      // the answer is drawn up after all of them are in place.
      if (body.state) lendTo(backend, person.id, body.state);
      if (body.check) forcedAnswers(backend)[person.id] = body.check;
      // Waits for the person’s next request for an advance, which takes it and removes it.
      if (body.refuse) refusals(backend)[person.id] = body.refuse;
      // Compared with undefined because 0 is a useful value: it takes a boost away again.
      if (body.card_boost !== undefined) cardBoosts()[person.id] = Number(body.card_boost);
      // Unlike the forced refusal, this isn’t used up: it replaces the usual standard and express
      // until it is set anew.
      if (body.payouts) offeredPayouts(backend)[person.id] = body.payouts;
      return detailsOf(backend, person.id);
    }),
  };
};
