import type { Challenge, Shop } from './earning/offers';
import type { Stashtip } from './stashtips';

/** What the payments company that keeps the wallets thinks of somebody. */
export type Verification = 'none' | 'verified' | 'retry' | 'document' | 'submitted' | 'suspended';

/** Money between a bank account and the wallet. */
export type Transfer = {
  id: string;
  at: string;
  /** Into the wallet; money out of it is negative. */
  cents: number;
  name: string;
  kind: 'deposit' | 'withdraw' | 'payment';
  /** The bank account at its other end. Rewards come from elsewhere. */
  account?: string;
  /** It takes a while, and can be cancelled until then. */
  isByHand?: boolean;
  cancelledAt?: string;
  hasFailed?: boolean;
  /** What it is a reward for: a purchase at a shop, or a challenge. */
  shop?: Shop;
  challenge?: Challenge;
  /** What asked for it. The same order moves money once, however often it is given. */
  order?: string;
};

export type Goal = {
  id: string;
  name: string;
  amount?: string;
  /** "YYYY-MM-DD" */
  endAt?: string;
  /** An address, or a path on this host. */
  picture: string;
  template: string;
};

export type Book = {
  status: Verification;
  /** When the details have been checked, in milliseconds. */
  checkedAt?: number;
  isMangopay?: boolean;
  /** The bank account that the wallet is filled from. */
  account?: string;
  transfers: Transfer[];
  stashtips: Stashtip[];
  goals: Goal[];
  isLocked?: boolean;
  /** The last time at which stashtips were collected, or could have been. */
  collectedAt?: string;
  /** Set by hand: the next deposit is refused. */
  refusesDeposit?: boolean;
};
