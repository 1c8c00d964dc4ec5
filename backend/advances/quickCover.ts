/*
 * Lends an advance without being asked when a balance falls below the limit that somebody has set.
 * Switching it on starts a job for the first look; each look may lend and then starts the job for
 * the next, so the checks form a chain that runs until it finds the person opted out. The
 * settings, and the id of the job that comes next, are kept per person in one record that the
 * routes and the chain share.
 */
import { addDays, differenceInMilliseconds, startOfHour } from 'date-fns';
import { type Backend, type BackendModule, refuse } from '../backend';
import { isJobRunning, startJob, whenJobEnds } from '../jobs';
import { document, resource } from '../jsonApi';
import { moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import { cardOf } from './cards';
import { checkEligibility } from './eligibility';
import { feeFor } from './fees';
import { lend, openLoanOf } from './loans';

type QuickCover = {
  opted_in: boolean;
  balance_threshold?: number;
  terms_and_conditions_accepted?: boolean;
  /** The job that next looks at the balance. */
  check?: string;
};

/**
 * The limits for the threshold are in dollars and both count as allowed. The first look is in
 * milliseconds, one minute.
 */
const LOWEST = 10;
const HIGHEST = 150;
const FIRST_LOOK = 60_000;
const DAYS_TO_REPAY = 14;
/** In dollars, however much more somebody could have. */
const MOST = 100;

function coverOf(backend: Backend, userId: string) {
  const all = backend.keep('quickCover', () => ({}) as Record<string, QuickCover>);
  // The first read creates the entry, opted out. What is returned is the kept object itself, so
  // callers change the settings by writing to it.
  all[userId] ??= { opted_in: false };
  return all[userId];
}

/**
 * The first reason that applies wins, so somebody who is opted out and has no card hears
 * `opted_out`. Undefined means that an advance could be made now.
 */
function faultOf(backend: Backend, userId: string) {
  if (!coverOf(backend, userId).opted_in) return 'opted_out';
  if (!cardOf(backend, userId, 'advance')) return 'missing_cash_advance_card';
  if (openLoanOf(backend, userId)) return 'active_loan';
  return checkEligibility(backend, userId).eligible ? undefined : 'ineligible';
}

/** Lends the most that can be had once the balance is lower than the person wants it. */
function coverIfLow(backend: Backend, userId: string) {
  const today = toDay(backend.now());
  const balance = moneyOf(backend, userId).balances(today, today)[today];
  const { balance_threshold = 0 } = coverOf(backend, userId);
  // Balances are in cents and the threshold in dollars: with a threshold of 50, a balance of 4999
  // is low and 5000 is not. No threshold counts as 0, and an unknown balance never lends.
  if (balance === undefined || balance >= balance_threshold * 100 || faultOf(backend, userId)) return;
  const amounts = checkEligibility(backend, userId).classifier_suggested_amounts;
  // Takes the last amount up to `MOST`, which is the highest only while the amounts are listed in
  // rising order. From 50, 100 and 150 it would be 100.
  const amount = amounts.findLast(each => each <= MOST);
  if (!amount) return;
  lend(backend, {
    userId,
    cents: amount * 100,
    feeCents: feeFor(amount, 'express'),
    payout: 'express',
    dueOn: toDay(addDays(backend.now(), DAYS_TO_REPAY)),
    cameByItself: true,
  });
}

/** The advance that comes by itself when an account runs low: it is looked at once a day. */
export const quickCover: BackendModule = backend => {
  const looked = whenJobEnds(backend, 'quickCoverChecked', ({ userId }: { userId: string }) => {
    // Returning here without a new job is what ends the chain after somebody has opted out.
    if (!coverOf(backend, userId).opted_in) return;
    coverIfLow(backend, userId);
    const now = backend.now();
    // The next look is at the start of this hour tomorrow: from 10:25 that is 10:00, in 23 hours
    // and 35 minutes. Rounding down keeps small delays from adding up day after day.
    lookIn(userId, differenceInMilliseconds(startOfHour(addDays(now, 1)), now));
  });
  function lookIn(userId: string, takes: number) {
    coverOf(backend, userId).check = startJob(backend, { takes, atEnd: looked({ userId }) }).data.id;
  }

  return {
    'GET api/v1/quick_cover/settings': ({ userId }) => {
      const invalidReason = faultOf(backend, userId);
      const { opted_in, balance_threshold, terms_and_conditions_accepted } = coverOf(backend, userId);
      return document(
        resource('quick-cover-setting', userId, {
          optedIn: opted_in,
          balanceThreshold: balance_threshold ?? null,
          termsAndConditionsAccepted: terms_and_conditions_accepted ?? false,
          valid: !invalidReason,
          ...(invalidReason && { invalidReason }),
        }),
      );
    },
    'PUT api/v1/quick_cover/settings': ({ userId, body }) => {
      const cover = coverOf(backend, userId);
      // What was sent wins over what is kept, so a request may hold just the fields that change.
      // They may come wrapped in `data.attributes` or bare.
      const { opted_in, balance_threshold, terms_and_conditions_accepted } = {
        ...cover,
        ...(body.data?.attributes ?? body),
      };
      // A missing threshold compares as false and so counts as out of range. That matters only for
      // opting in: opting out passes with whatever is there.
      const isInRange = balance_threshold >= LOWEST && balance_threshold <= HIGHEST;
      if (opted_in && !(isInRange && terms_and_conditions_accepted)) {
        throw refuse(422, { errors: [{ code: 'invalid' }] });
      }
      Object.assign(cover, { opted_in: Boolean(opted_in), balance_threshold, terms_and_conditions_accepted });
      // Somebody who opts out and in again before the next look still has a job running, which
      // will find them opted in. Starting another would leave two chains.
      if (opted_in && !isJobRunning(backend, cover.check)) lookIn(userId, FIRST_LOOK);
    },
  };
};
