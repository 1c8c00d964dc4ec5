/*
 * Answers what somebody pays with, and takes the payments that they start themselves. The wallet
 * of each person is the shared state: it holds the cards, the account, and which card serves which
 * purpose. Requests from the app start jobs, and the two handlers registered at the top change the
 * wallet or the debt when a job ends. The web page works without jobs: its forms pay or add a card
 * at once, and most answers are drawn by `methodsPage` from the wallet as it then stands.
 */
import { type Backend, type BackendModule, type Call, open, refuse } from '../backend';
import { isJobRunning, jobDocument, startJob, whenJobEnds } from '../jobs';
import { decimal } from '../money/ledger/amounts';
import { moneyOf } from '../money/ledger/money';
import { appButton, escaped, page, rows, withUser } from '../pages';
import { type Person, people } from '../people';
import { pictureUrl } from '../pictures';
import { isPaymentRunning, lacksPayment, nextBill, pay } from '../plus/subscription';
import { linkWallet, statusOf } from '../saving/book';
import { sendPush } from '../shell/pushes';
import { cardForm, readCard } from './cardForm';
import {
  addCard,
  type Card,
  cardAnswer,
  cardOf,
  fateOf,
  type Purpose,
  paymentsOf,
  practiceCards,
  refusalOf,
  walletOf,
} from './cards';
import { repay } from './collection';
import { owedBy } from './loans';

type Repayment = { userId: string; cents: number };

/** What people pay with, what advances are paid out to, and how they are repaid. */
export const payments: BackendModule = backend => {
  const { find } = people(backend);
  // The account enters the wallet when the job ends, not when it is asked for. Until then the
  // wallet keeps the account it had.
  const accountLinked = whenJobEnds(
    backend,
    'accountLinked',
    ({ userId, account }: { userId: string; account: string }) => {
      walletOf(backend, userId).account = account;
    },
  );
  // `cents` is what was owed when the job began. If that was 10000 and 4000 has been collected
  // since, `owed` is 6000; if all of it has gone back, it is 0 and no money is taken.
  const repaid = whenJobEnds(backend, 'repaid', ({ userId, cents }: Repayment) => {
    // It may have been collected, or repaid on the web page, in the meantime.
    const owed = Math.min(cents, owedBy(backend, userId));
    if (owed) repay(backend, find(userId)!, owed);
  });
  // The last repayment job of each person, by user id. An entry stays after its job has ended, so
  // whoever reads it must also ask whether that job is still running.
  const repayments = () => backend.keep('repaymentJobs', () => ({}) as Record<string, string>);

  return {
    'GET api/v1/payment_methods': call => {
      const { userId } = call;
      const { cards, account } = walletOf(backend, userId);
      const answer = (card?: Card) => (card ? cardAnswer(backend, card) : null);
      // One account stands in for both purposes, so the same answer is given twice below, or null
      // twice if no account is linked.
      const transfer = account ? transferFrom(backend, call, account) : null;
      return {
        salary_advance_card: answer(cardOf(backend, userId, 'advance')),
        subscription_card: answer(cardOf(backend, userId, 'subscription')),
        salary_advance_bank_transfer: transfer,
        subscription_bank_transfer: transfer,
        subscription_bank_user_status: 'ok',
        all_subscription_cards: cards.map(answer),
      };
    },

    'POST api/v2/payment_methods/link_bank': ({ userId, body }) => {
      const { accounts, logins } = moneyOf(backend, userId);
      // An unknown id leaves `account` undefined, and `login` with it. That passes the check for a
      // lost connection and ends below in a job that fails with `no_account`.
      const account = accounts.find(({ id }) => id === body.account_uuid);
      const login = logins.find(({ key }) => key === account?.bank);
      // A bank that has to be reconnected is refused at once, before a job exists or the wallet is
      // touched.
      if (login?.status === 'needs_reconnect') {
        throw refuse(422, { errors: [{ detail: `${login.name} doesn’t let us in. Reconnect it first` }] });
      }
      const detail = 'That account isn’t linked to Fenu any more';
      // Those with a wallet read its owner's state, the others follow the job.
      return {
        status: account ? linkWallet(backend, userId, account.id) : statusOf(backend, userId),
        ...startJob(
          backend,
          account
            ? { atEnd: accountLinked({ userId, account: account.id }) }
            : { failure: { reason: 'no_account', errors: [{ type: 'normal', detail }] } },
        ),
      };
    },

    'POST api/v2/fenu_plus/loans/trigger_repayment': ({ userId }) => {
      // Nobody pays twice: neither while one payment is on its way, nor when nothing is owed.
      const last = repayments()[userId];
      // While the last job runs, its document is the answer, even if that job is going to fail.
      // Once it is over, the debt is read afresh.
      if (last && isJobRunning(backend, last)) return jobDocument(last);
      const cents = owedBy(backend, userId);
      // With no debt the app still gets a job to follow, but one with nothing to do at its end. It
      // isn’t noted as the last repayment.
      if (!cents) return startJob(backend);
      const card = cardOf(backend, userId, 'advance');
      // The card is judged here, once, as the job starts. A refusal makes a job that fails;
      // otherwise `repaid` takes the money at the end and doesn’t look at the refusal again.
      const reason = card ? refusalOf(backend, card) : 'no_card';
      const job = startJob(backend, reason ? { failure: { reason } } : { atEnd: repaid({ userId, cents }) });
      repayments()[userId] = job.data.id;
      return job;
    },

    'GET profile/payment-methods': open(call =>
      withUser(backend, call, person => methodsPage(backend, person)),
    ),

    'POST profile/payment-methods': open(call =>
      withUser(backend, call, person => {
        // A payment on its way is shown as such. Paying here as well could take the same bill
        // twice.
        if (isPaymentRunning(backend, person)) return methodsPage(backend, person);
        // A form that is sent again finds nothing lacking, skips the payment and the push, and
        // still gets the page of thanks.
        if (lacksPayment(backend, person)) {
          pay(backend, person);
          // What comes with the plan is theirs again at once.
          sendPush(backend, person.id, 'subscription_payment_succeeded');
        }
        return page({
          title: 'Payment methods',
          emoji: '🎉',
          heading: 'All paid up',
          content: `<p>Thank you, ${escaped(person.firstName)}. Everything is yours again.</p>${appButton('Back to Fenu', { refreshChat: true })}`,
        });
      }),
    ),

    'POST profile/payment-methods/advance-card': open(call =>
      withUser(backend, call, person => {
        const facts = readCard(call.body);
        // `facts` is empty when the form can’t be read, and then there is no refusal text either,
        // so the general message is shown. A readable card that can’t take advances brings its own
        // text.
        const refusal = facts && fateOf(facts.last4).advanceRefusal;
        if (!facts || refusal)
          return methodsPage(backend, person, refusal?.text ?? 'That card doesn’t work here');
        // Adding a card and choosing it are two steps: without the second it would be listed on
        // the page with no use beside it.
        const { id } = addCard(backend, person.id, facts);
        walletOf(backend, person.id).advance = id;
        return methodsPage(backend, person);
      }),
    ),

    /** The cards to try, and the security codes that do something. */
    'GET _backend/cards': open(practiceCards),
    /** All the money that has moved. */
    'GET _backend/payments': open(() => paymentsOf(backend)),
    /** Gives somebody a card, or none: `{"who": "saver", "for": "advance", "last4": "1001", "year": 2020}`. */
    'POST _backend/cards': open(({ body: { who, for: purpose, last4, month = 8, year } }) => {
      const person = find(String(who));
      if (!person || (purpose !== 'subscription' && purpose !== 'advance'))
        throw refuse(422, {
          error: 'It takes who, and for: "subscription" or "advance"',
          ...practiceCards(),
        });
      // Without a year the card is good for three more years on the backend’s own clock: 2030 when
      // that says 2027. A year in the past is kept, which is how an expired card is made.
      const facts = { last4, month, year: year ?? backend.now().getFullYear() + 3, brand: 'visa' };
      const wallet = walletOf(backend, person.id);
      // Without `last4` the purpose is left with no card. The list of cards isn’t touched by that.
      wallet[purpose as Purpose] = last4 ? addCard(backend, person.id, facts).id : undefined;
      return wallet;
    }),
  };
};

/** The bank account that stands in for cards, and from which money is added to the card that builds credit. */
function transferFrom(backend: Backend, call: Call, id: string) {
  const { accounts, logins } = moneyOf(backend, call.userId);
  const account = accounts.find(each => each.id === id);
  // The account names its bank by key, and the login with that key carries the name and the
  // status. If either is gone, the fields taken from it are undefined and the status is
  // `inactive`.
  const login = logins.find(({ key }) => key === account?.bank);
  return {
    id,
    account_uuid: id,
    account: account?.name,
    bank: login?.name,
    bankLogoUrl: login && pictureUrl(call, `pictures/bank-${login.key}.svg`),
    platform: 'dwolla',
    status: login && login.status !== 'needs_reconnect' ? 'active' : 'inactive',
  };
}

/**
 * A brand that isn’t listed here is shown simply as “Card”.
 */
const titles: Record<string, string> = { visa: 'Visa', mastercard: 'Mastercard' };

const advanceCardForm = (fault?: string) =>
  cardForm({
    title: 'Add a card for your advances',
    path: '/profile/payment-methods/advance-card',
    fault,
  });

/** The web app's page, where a payment that has bounced is made good, and a card for advances is added. */
function methodsPage(backend: Backend, person: Person, fault?: string) {
  const { cards, subscription, advance, account } = walletOf(backend, person.id);
  // One card can serve both purposes and then reads “Subscription, Advances”. A card that serves
  // neither gets an empty text.
  const uses = ({ id }: Card) =>
    [id === subscription && 'Subscription', id === advance && 'Advances'].filter(Boolean).join(', ');
  const methods: [string, string][] = [
    ...cards.map((card): [string, string] => [
      `💳 ${titles[card.brand] ?? 'Card'} •••• ${card.last4}`,
      uses(card),
    ]),
    ...(account ? [['🏦 Main bank account', 'When a card fails'] as [string, string]] : []),
  ];
  const isPaying = isPaymentRunning(backend, person);
  // Either false or a finished amount such as $14.99, so it serves both as the condition and as
  // the text. A running payment makes it false, which keeps the button from being offered a second
  // time.
  const owed = !isPaying && lacksPayment(backend, person) && `$${decimal(nextBill(backend, person))}`;
  // Put together even when `owed` is false, but placed on the page only when there is an amount to
  // show.
  const bill = `<p>Your subscription wasn’t paid for. One tap, and all is well again.</p>
<form method="post"><button>Pay ${owed} now</button></form>`;
  const nothing = '<p>Nothing here yet. Cards that you link in the app turn up on this page.</p>';
  // The form for a card, and `fault` with it, appears only while no card for advances is chosen.
  // “Done” turns quiet when the page has something more pressing to press.
  return page({
    title: 'Payment methods',
    emoji: owed ? '😬' : '💸',
    heading: owed ? 'Your payment bounced' : isPaying ? 'Your payment is on its way' : 'How you pay',
    content: `${owed ? bill : ''}${methods.length ? rows(methods) : nothing}${advance ? '' : advanceCardForm(fault)}${appButton('Done', {}, owed || !advance ? 'quiet' : '')}`,
  });
}
