import { randomness } from '@/platform/randomness';
import { reportFault } from '@/state/faults';
import { flushPersistedState } from '@/state/persistedState';
import { notePayment } from '@/state/shared/actions';
import { selectPayment, selectPayments } from '@/state/shared/selectors';
import type { PaymentUnderWay } from '@/state/shared/sharedState';
import { dispatch, getState } from '@/state/store';
import { currentVisit } from '@/state/visits';
import { timeout } from '@/utils/timeout';
import type { ApiResponse } from './endpoint';
import { type Answer, HttpError, isPlainNo } from './exchange';
import { toResponse, untilItEnds } from './serverJobs';
import { sayingSo, untilTold } from './untilTold';

/** No first try is held up for longer by books that don't answer. */
const LONGEST_LOOK = 5000;
/** The device notes a payment before it is sent; one that is slow to write doesn't hold it up for longer. */
const LONGEST_NOTE = 1000;
/** The backend's own work on it. One that goes on for longer may never end: then the books decide. */
const LONGEST_JOB = 600_000;
/** Later, what is new in the books is something else, such as a regular payment of the same sum. */
const LONGEST_MEMORY = 86_400_000;

type PaymentKind<Params, Said, Noted> = {
  /** By which it is known on the device; only one of a name is under way. */
  name: string;
  send: (params: Params, key: string) => Promise<Answer<unknown>>;
  /** Tells two presses for the same thing from others, where there can be others. The device keeps it: no secrets. */
  purpose?: (params: Params) => string;
  /** What tells whether it has gone through. */
  books: { look(): Promise<Said | undefined>; last(): Said | undefined; forget(): void };
  /** What it takes to recognise the payment in the books, of how they were before. The device keeps it, too. */
  note: (before: Said, params: Params) => Noted;
  /** `params` tell more, as long as the app hasn't been closed since the press. */
  hasGoneThrough: (now: Said, noted: Noted, params?: Params) => boolean;
  /** Others of the same sum come by themselves: what the books show a day later may be such a one. */
  comesRegularly?: boolean;
  /** The backend makes one payment of the same request, so it is sent until somebody answers. */
  isKnownByKey?: boolean;
};

/**
 * Whatever moves money, or links a card. Only a plain no is a failure. Without an answer the books decide: what stands
 * there now, and didn't when the button was pressed, has gone through. Where they don't show it for two minutes, nobody
 * knows (a failure of the kind "no_answer"), and the user may try again. Until then the payment is under way
 * (`selectIsPaying`), also in the next run of the app.
 *
 * Whoever tries the same again pays only what the books don't show by then.
 */
export function payment<Params, Said, Noted, Extra = object>(kind: PaymentKind<Params, Said, Noted>) {
  type Outcome = ApiResponse<Extra | undefined>;
  const { name, books } = kind;
  const left = () => selectPayment(getState(), name);
  /** Where the device keeps what was given up, for whoever tries the same again. */
  const triedAs = (purpose = '') => `${name}: ${purpose}`;
  const note = (visit: number, payment?: PaymentUnderWay, as = name) =>
    visit === currentVisit() && dispatch(notePayment({ name: as, payment }));

  const isOld = ({ since }: PaymentUnderWay) => Date.now() - since >= LONGEST_MEMORY;

  /** What was given up so long ago leaves the device: whoever tries the same now means another. */
  function forgetOld() {
    for (const [as, payment] of Object.entries(selectPayments(getState()))) {
      if (payment && as.startsWith(triedAs()) && isOld(payment)) note(currentVisit(), undefined, as);
    }
  }

  /** What the books say of it, if they say anything. */
  function read(
    now: Said | undefined,
    { noted }: PaymentUnderWay,
    params?: Params,
  ): Outcome | false | undefined {
    if (now === undefined) return undefined;
    const isThere = noted !== undefined && kind.hasGoneThrough(now, noted as Noted, params);
    return isThere && { success: true, data: undefined };
  }

  function end(visit: number, under: PaymentUnderWay, outcome?: Outcome): Outcome {
    const { since, key, noted, purpose, details } = under;
    if (!outcome) note(visit, { since, key, noted }, triedAs(purpose));
    // Another try that is refused says nothing of the first: that one stays remembered.
    if (outcome?.success) {
      note(visit, undefined, triedAs(purpose));
      // The next payment without an answer must not be proved by this one.
      books.forget();
    }
    note(visit, outcome?.success ? { since, key, details, isPaid: true } : undefined);
    return outcome ?? { success: false, kind: 'no_answer' };
  }

  /**
   * Follows a payment to its end. With `params` it is sent first; otherwise an earlier run of the app has done so. `before`
   * is how the books were then: their answer may still be on its way.
   */
  async function settle(
    under: PaymentUnderWay,
    params?: Params,
    before?: Promise<Said | undefined>,
    visit = currentVisit(),
  ): Promise<Outcome> {
    const isOver = () => visit !== currentVisit();

    // Each gives nothing where the answer says nothing of the payment.
    const follow = (job: string): Promise<Outcome | undefined> =>
      untilItEnds(job, { longest: under.since + LONGEST_JOB - Date.now() }).then(
        toResponse<Extra>,
        () => undefined,
      );
    async function send(): Promise<Outcome | undefined> {
      if (isOver()) return undefined;
      try {
        const { data }: { data: any } = await kind.send(params!, under.key);
        if (data?.errors) return { success: false, errors: data, kind: 'refused' };
        const job = data?.data?.id;
        if (typeof job !== 'string' || isOver()) return undefined;
        note(visit, { ...under, job });
        return await follow(job);
      } catch (error) {
        if (!(error instanceof HttpError)) throw error;
        return isPlainNo(error.kind) ? { success: false, kind: error.kind } : undefined;
      }
    }
    const look = async () => read(await books.look(), under, params);

    let outcome: Outcome | false | undefined = under.job ? await follow(under.job) : params && (await send());
    // What was tried before may have gone through only now, and be why there is no second one.
    if (outcome && !outcome.success && under.isRepeated) outcome = (await look()) || outcome;
    if (!outcome && !isOver()) {
      outcome = await sayingSo(name, async () => {
        const late = under.noted === undefined ? await before : undefined;
        if (late !== undefined) {
          under = { ...under, noted: kind.note(late, params!) };
          note(visit, under);
        }
        let isSentAgain = Boolean(params && kind.isKnownByKey);
        return untilTold(async () => {
          const shown = await look();
          if (shown || !isSentAgain) return shown;
          const again = await send();
          // That there is no second one says nothing of the first.
          isSentAgain = !again;
          return again?.success ? again : shown;
        }, under.since);
      });
    }
    return end(visit, under, outcome || undefined);
  }

  async function begin(params: Params, details?: unknown): Promise<Outcome> {
    const underWay = left();
    if (underWay) return underWay.isPaid ? { success: true, data: undefined } : settle(underWay);
    const visit = currentVisit();
    const purpose = kind.purpose?.(params);
    forgetOld();
    const tried = selectPayment(getState(), triedAs(purpose));
    const isTried = tried !== undefined;
    const fresh = { since: Date.now(), key: randomness.uuid() };
    const asked: PaymentUnderWay = { ...(tried ?? fresh), purpose, isRepeated: isTried, details };
    note(visit, { ...asked, isUnsent: true });

    const look = books.look();
    const now = await (isTried ? look : Promise.race([look, timeout(LONGEST_LOOK).then(() => undefined)]));
    const shown = read(now, asked, params);
    if (isTried && shown !== false) return end(visit, asked, shown);

    const before = now ?? books.last();
    const noted = before === undefined ? undefined : kind.note(before, params);
    const under = { ...asked, since: Date.now(), noted };
    note(visit, under);
    await Promise.race([flushPersistedState().catch(reportFault), timeout(LONGEST_NOTE)]);
    return settle(under, params, look, visit);
  }

  let running: { visit: number; end: Promise<Outcome> } | undefined;
  /** Whoever presses while one is under way learns how that one ends: nobody pays twice. */
  function once(start: () => Promise<Outcome>) {
    const visit = currentVisit();
    if (running?.visit !== visit) {
      const end = start().finally(() => {
        if (running?.end === end) running = undefined;
      });
      running = { visit, end };
    }
    return running!.end;
  }

  return {
    /**
     * For one press. The device keeps the `details` for whoever tells how it ended, in this run of the app or the next: no
     * secrets.
     */
    pay: (params: Params, details?: unknown) => once(() => begin(params, details)),
    /** The user knows that it has gone through. Until then it stays under way, also in the next run of the app. */
    told: () => void (left()?.isPaid && note(currentVisit())),
    /** Goes on with what an earlier run of the app has begun; undefined where there is nothing. */
    async resume(): Promise<{ outcome: Outcome; details: any } | undefined> {
      forgetOld();
      const former = left();
      if (!former) return undefined;
      // The app was closed before anything was sent.
      if (former.isUnsent && !former.isRepeated) {
        note(currentVisit());
        return undefined;
      }
      const { details, isPaid } = former;
      if (isPaid) return { outcome: { success: true, data: undefined }, details };
      const noted = kind.comesRegularly && isOld(former) ? undefined : former.noted;
      return { outcome: await once(() => settle({ ...former, noted })), details };
    },
  };
}
