import { subMonths } from 'date-fns';
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { bookOf } from '../card/book';
import { type Person, people } from '../people';
import { proofsOf, type State } from '../profile/proofs';
import { sendPush } from '../shell/pushes';
import {
  cancel,
  type Deposit,
  type Distribution,
  depositOf,
  findByToken,
  releaseWages,
  resetDeposit,
} from './deposits';
import { catchUpPaydays, offer, planPayday, windowFrom } from './paydays';

const MONTHS = 6;

/** How a set-up can end: with the payroll kit, for one of the first two reasons or any other, or never. */
const endings = [
  'token',
  'kyc_requires_verification',
  'direct_deposit_kyc_failure',
  'bank_out_of_order',
  'never',
];

export function openAccount({ id }: Person, deposit: Deposit) {
  deposit.account ??= { number: `98206${id.padStart(7, '0')}`, routing: '099900017' };
}

/** From the next payday on pay comes. */
export function begin(backend: Backend, person: Person, state: Deposit['state']) {
  const deposit = depositOf(backend, person.id);
  openAccount(person, deposit);
  deposit.run++;
  Object.assign(deposit, { state, window: windowFrom(person, backend.now()) });
  planPayday(backend, person);
}

/** As if no pay had ever come to the card: all of it is back at the bank. */
function startOver(backend: Backend, { id }: Person, distribution?: Distribution) {
  const book = bookOf(backend, id);
  if (book) book.entries = book.entries.filter(({ kind }) => kind !== 'pay');
  releaseWages(backend, id);
  const deposit = resetDeposit(backend, id);
  if (distribution) deposit.distribution = distribution;
  return deposit;
}

/** Pay that has come for half a year. */
export function beginWithPay(backend: Backend, person: Person, distribution?: Distribution) {
  const deposit = startOver(backend, person, distribution);
  deposit.method = 'atomic';
  begin(backend, person, 'active');
  deposit.window = undefined;
  catchUpPaydays(backend, person, subMonths(backend.now(), MONTHS));
}

type Put = (backend: Backend, person: Person, distribution?: Distribution) => void;

const starting =
  (state: Deposit['state']): Put =>
  (backend, person, distribution) => {
    startOver(backend, person, distribution);
    begin(backend, person, state);
  };

const states: Record<Deposit['state'], Put> = {
  onboarding: startOver,
  processing: starting('processing'),
  pending: starting('pending'),
  pending_manually: starting('pending_manually'),
  active: beginWithPay,
  cancelled: (backend, person, distribution) => {
    beginWithPay(backend, person, distribution);
    cancel(depositOf(backend, person.id));
  },
};

/** Rosa, and whoever is made after her, gets a part of each pay on the card. */
export const ROSAS_PART: Distribution = { type: 'fixed', amount: 12_500 };

function judgeDocuments(backend: Backend, userId: string, documents: Record<string, State>) {
  const { states: proofs } = proofsOf(backend, userId);
  for (const [document, state] of Object.entries(documents)) {
    proofs[document === 'unit_id_document' ? 'unit_id_document_back' : document] = state;
  }
  sendPush(backend, userId, 'direct_deposit_document_updated');
}

export const payControls: BackendModule = backend => {
  const { all, find } = people(backend);
  const begun = backend.keep('directDepositsBegun', () => ({ isDone: false }));
  const rosa = find('builder');
  if (rosa && !begun.isDone) {
    begun.isDone = true;
    beginWithPay(backend, rosa, ROSAS_PART);
  }

  return {
    /** Everybody’s pay that comes, or has come, to a card. */
    'GET _backend/direct_deposits': open(() => ({
      states: Object.keys(states),
      ends: endings,
      deposits: Object.fromEntries(all.map(({ id, name, email }) => [name ?? email, depositOf(backend, id)])),
    })),

    /**
     * `{"who": "saver", "state": "pending", "amount": 250}`, in dollars of each pay. `"ends"` says how the next set-ups
     * end, `"missed": true` that the next pay won’t come.
     * `"payment": {"top_up_amount_cents": 12500, "loan_repayment_amount_cents": 0}` puts pay on offer at once, and
     * `"documents": {"unit_ssn_document": "failed"}` says what the bank thinks of somebody's papers.
     */
    'POST _backend/direct_deposits': open(
      ({ body: { who, state, amount, ends, missed, documents, payment } }) => {
        const person = find(String(who));
        const isState = state === undefined || Object.hasOwn(states, state);
        if (person?.country !== 'US' || !isState || (ends !== undefined && !endings.includes(ends))) {
          throw refuse(422, { who: 'saver', states: Object.keys(states), ends: endings });
        }
        const part: Distribution | undefined = amount && { type: 'fixed', amount: Math.round(amount * 100) };
        if (state) states[state as Deposit['state']](backend, person, part);
        const deposit = depositOf(backend, person.id);
        if (part) deposit.distribution = part;
        if (ends) deposit.ends = ends;
        if (missed !== undefined) deposit.skipsNext = missed === true;
        if (documents) judgeDocuments(backend, person.id, documents);
        if (payment) {
          const { top_up_amount_cents: topUp, loan_repayment_amount_cents: repaid = 0 } = payment;
          if (!(topUp > 0) || !offer(backend, person, topUp, repaid))
            throw refuse(422, { error: 'no_payday' });
        }
        return deposit;
      },
    ),

    /** What has been chosen in the practice payroll. */
    'POST _backend/payroll/:token': open(({ params, body: { type, amount } }) => {
      const [, deposit] = findByToken(backend, params.token!) ?? [];
      if (!deposit?.setUp) throw refuse(404, { error: 'not_found' });
      deposit.setUp.choice = { type, amount: type === 'fixed' ? Math.round(amount * 100) : amount };
    }),
  };
};
