import { randomness } from '@/platform/randomness';
import { reportFault } from '@/state/faults';
import { flushPersistedState } from '@/state/persistedState';
import { notePayment, paymentIsBeingChecked } from '@/state/shared/actions';
import { selectPayment } from '@/state/shared/selectors';
import type { PaymentUnderWay } from '@/state/shared/sharedState';
import { dispatch, getState } from '@/state/store';
import { currentVisit } from '@/state/visits';
import { timeout } from '@/utils/timeout';
import type { ApiResponse } from './endpoint';
import { type Answer, HttpError, isPlainNo } from './exchange';
import { toResponse, untilItEnds } from './serverJobs';
import { untilTold } from './untilTold';

/** The books often tell at once: nobody needs to read that they are being looked at. */
const UNTIL_TOLD = 1000;
/** The device notes a payment before it is sent; one that is slow to write doesn't hold it up for longer. */
const LONGEST_NOTE = 1000;

type PaymentKind<Params, Said, Noted> = {
  /** By which it is known on the device; only one of a name is under way. */
  name: string;
  send: (params: Params, key: string) => Promise<Answer<unknown>>;
  /** Two tries at the same thing have the same key, as long as the fate of the first isn't known. */
  purpose?: (params: Params) => string;
  /** What tells whether it has gone through. */
  books: { look(): Promise<Said | undefined>; last(): Said | undefined; forget(): void };
  /** What it takes to recognise the payment in the books, of how they were before. The device keeps it: no secrets. */
  note: (before: Said, params: Params) => Noted;
  hasGoneThrough: (now: Said, noted: Noted) => boolean;
  /** The backend makes one payment of the same request, so it is sent until somebody answers. */
  isKnownByKey?: boolean;
  /** The reason with which a second one is refused: after a first without an answer, that may be the one. */
  alreadyThere?: string;
};

/**
 * Whatever moves money, or links a card. Only a plain no is a failure. Without an answer the books decide: what stands
 * there now, and didn't when its page was opened, has gone through. That it doesn't stand there proves nothing until two
 * minutes have passed; then nobody knows (a failure of the kind "no_answer"), and the user may try again. Until then the
 * payment is under way (`selectIsPaying`), also in the next run of the app.
 */
export function payment<Params, Said, Noted, Extra = object>(kind: PaymentKind<Params, Said, Noted>) {
  type Outcome = ApiResponse<Extra | undefined>;
  const { name, books } = kind;
  const left = () => selectPayment(getState(), name);

  async function hasGoneThrough({ noted }: PaymentUnderWay) {
    const now = await books.look();
    if (now === undefined) return undefined;
    const isThere = noted !== undefined && kind.hasGoneThrough(now, noted as Noted);
    return isThere && { success: true as const, data: undefined };
  }

  /** Follows a payment to its end. With `params` it is sent first; otherwise an earlier run of the app has done so. */
  async function settle(under: PaymentUnderWay, params?: Params): Promise<Outcome> {
    const visit = currentVisit();
    const isOver = () => visit !== currentVisit();
    const note = (payment?: PaymentUnderWay) => !isOver() && dispatch(notePayment({ name, payment }));

    // Each gives nothing where the answer says nothing of the payment.
    async function follow(job: string, isRepeated?: boolean): Promise<Outcome | undefined> {
      const outcome = await untilItEnds(job).then(toResponse<Extra>, () => undefined);
      const reason = outcome?.errors?.failureReason;
      return isRepeated && reason && reason === kind.alreadyThere ? undefined : outcome;
    }
    async function send(isRepeated?: boolean): Promise<Outcome | undefined> {
      try {
        const { data }: { data: any } = await kind.send(params!, under.key);
        if (data?.errors) return { success: false, errors: data, kind: 'refused' };
        const job = data?.data?.id;
        if (typeof job !== 'string' || isOver()) return undefined;
        note({ ...under, job });
        return await follow(job, isRepeated);
      } catch (error) {
        if (!(error instanceof HttpError)) throw error;
        return isPlainNo(error.kind) ? { success: false, kind: error.kind } : undefined;
      }
    }

    let outcome = under.job ? await follow(under.job) : params && (await send(under.isRepeated));
    if (!outcome && !isOver()) {
      const telling = setTimeout(() => !isOver() && dispatch(paymentIsBeingChecked(name)), UNTIL_TOLD);
      let looks = 0;
      const look = async (): Promise<Outcome | false | undefined> => {
        const isSentAgain = looks++ && params && kind.isKnownByKey;
        return (isSentAgain && (await send(true))) || hasGoneThrough(under);
      };
      outcome = (await untilTold(look, under.since)) || undefined;
      clearTimeout(telling);
    }
    // The next payment without an answer must not be proved by this one.
    if (outcome?.success) books.forget();
    note(outcome ? undefined : { ...under, job: undefined, isGivenUp: true });
    return outcome ?? { success: false, kind: 'no_answer' };
  }

  return {
    /** For one press. One that is still under way is followed instead: nobody pays twice. */
    async pay(params: Params): Promise<Outcome> {
      const former = left();
      if (former && !former.isGivenUp) return settle(former);
      const before = books.last();
      const purpose = kind.purpose?.(params);
      const under: PaymentUnderWay = {
        since: Date.now(),
        key: former && purpose && former.purpose === purpose ? former.key : randomness.uuid(),
        purpose,
        noted: before === undefined ? undefined : kind.note(before, params),
        isRepeated: Boolean(former),
      };
      dispatch(notePayment({ name, payment: under }));
      await Promise.race([flushPersistedState().catch(reportFault), timeout(LONGEST_NOTE)]);
      return settle(under, params);
    },
    /** Goes on with what an earlier run of the app has begun; undefined where there is nothing. */
    async resume(): Promise<Outcome | undefined> {
      const former = left();
      return former && !former.isGivenUp ? settle(former) : undefined;
    },
  };
}
