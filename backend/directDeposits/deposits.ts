import type { Backend } from '../backend';
import type { MerchantKey } from '../money/ledger/merchants';

/** Which part of each pay comes: in cents, per cent, or all of it. */
export type Distribution = { type: 'fixed' | 'percent' | 'total'; amount?: number };

/** A pay of which a part comes to the card. It is known some days before. */
export type Payment = {
  id: string;
  /** "YYYY-MM-DD": the payday. */
  day: string;
  /** What leaves the bank’s payment, and what of it repays a cash advance. */
  cents: number;
  repaidCents: number;
  /** When it has come. */
  at?: string;
  /** Its payout before the payday. */
  job?: string;
  /** Set by hand: what repays an advance, whatever is owed. */
  isFixed?: boolean;
};

export type Deposit = {
  state: 'onboarding' | 'active' | 'pending' | 'pending_manually' | 'cancelled' | 'processing';
  distribution: Distribution;
  method?: string;
  /** What the employer is told. */
  account?: { number: string; routing: string };
  lastFlowLog?: string;
  /** Between which days the first one is expected. */
  window?: { from: string; to: string };
  /** The oldest first. */
  payments: Payment[];
  /** The last payday on which nothing came. */
  missedOn?: string;
  /** Set by hand: the next pay won’t come. */
  skipsNext?: boolean;
  /** Set by hand: how a set-up ends. */
  ends?: string;
  setUp?: { token: string; job: string; choice?: Distribution };
  /** Paydays that were planned for an earlier set-up bring nothing. */
  run: number;
};

const all = (backend: Backend) => backend.keep('directDeposits', () => ({}) as Record<string, Deposit>);

const none = (): Deposit => ({
  state: 'onboarding',
  distribution: { type: 'fixed', amount: 25_000 },
  payments: [],
  run: 0,
});

export function depositOf(backend: Backend, userId: string): Deposit {
  const deposits = all(backend);
  deposits[userId] ??= none();
  return deposits[userId];
}
export function resetDeposit(backend: Backend, userId: string) {
  const { run, account } = depositOf(backend, userId);
  const deposit = { ...none(), run: run + 1, account };
  all(backend)[userId] = deposit;
  return deposit;
}

/** All pay goes to the bank again. */
export function cancel(deposit: Deposit) {
  deposit.state = 'cancelled';
  deposit.payments = deposit.payments.filter(({ at }) => at);
}
export const findByToken = (backend: Backend, token: string) =>
  Object.entries(all(backend)).find(([, { setUp }]) => setUp?.token === token);

/** Pay on its way to a card. */
export type Wage = {
  kind: 'pay';
  name: string;
  merchant: MerchantKey;
  deposit: number;
  /** The movement at the bank that it is a part of, and how much less comes there. */
  partOf: { id: string; cents: number };
  /** The income that it is, where the bank gets nothing of it. */
  recurring?: string;
};

/** By person: what has come before there was a card. The card begins with it. */
const waiting = (backend: Backend) => backend.keep('waitingWages', () => ({}) as Record<string, Wage[]>);
export const waitingWages = (backend: Backend, userId: string) => waiting(backend)[userId] ?? [];
export function holdWage(backend: Backend, userId: string, wage: Wage) {
  waiting(backend)[userId] = [...waitingWages(backend, userId), wage];
}
export function releaseWages(backend: Backend, userId: string) {
  const wages = waitingWages(backend, userId);
  delete waiting(backend)[userId];
  return wages;
}
