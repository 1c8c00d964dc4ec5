/*
 * Turns plain functions into facilities whose calls a test can read, break, silence or cut off.
 * Each function is wrapped to note its arguments and to throw a failure that was set; those that
 * answer later get a second wrapper, which checks for silence and a dead battery. The recorded
 * calls, failures, silences and the count of operations left are shared by all facilities in the
 * module. They last from one test to the next unless `forgetCalls`, `forgetFailures` and `revive`
 * are called.
 */
import type { Accessibility } from '../accessibility';
import type { Attribution } from '../attribution';
import type { BankLink } from '../bankLink';
import type { Camera } from '../camera';
import type { CardEntry } from '../cardEntry';
import type { CardKit } from '../cardKit';
import type { Clipboard } from '../clipboard';
import type { CrashReporter } from '../crashReporter';
import type { EmailApps } from '../emailApps';
import type { Haptics } from '../haptics';
import type { HttpTransport } from '../httpTransport';
import type { IdentityKit } from '../identityKit';
import type { Lifecycle } from '../lifecycle';
import type { MessagingEvents } from '../messagingEvents';
import type { Network } from '../network';
import type { OutsideAnalytics } from '../outsideAnalytics';
import type { PayrollKit } from '../payrollKit';
import type { PictureSharing } from '../pictureSharing';
import type { PushMessaging } from '../pushMessaging';
import type { Randomness } from '../randomness';
import type { Screenshots } from '../screenshots';
import type { SessionRecorder } from '../sessionRecorder';
import type { ShareSheet } from '../shareSheet';
import type { Sound } from '../sound';
import type { NativeSplash } from '../splash';
import type { SystemStatusBar } from '../statusBar';
import type { KeyValueStorage } from '../storage';
import type { StoreReview } from '../storeReview';
import type { SupportChat } from '../supportChat';
import type { TrackingPermission } from '../trackingPermission';
import type { Updates } from '../updates';
import type { WebsiteData } from '../websiteData';

/** Every facility that records what is asked of it. A new one starts with its line here. */
type Facilities = {
  accessibility: Accessibility;
  attribution: Attribution;
  /**
   * Without `onEvent`, which the device adds beside the facility. What is omitted here is neither
   * recorded nor open to `fail`; the same goes for the other two omissions below.
   */
  bankLink: Omit<BankLink, 'onEvent'>;
  camera: Camera;
  cardEntry: CardEntry;
  cardKit: Omit<CardKit, 'onPushCardEvent'>;
  clipboard: Clipboard;
  crashReporter: CrashReporter;
  emailApps: EmailApps;
  haptics: Haptics;
  httpTransport: HttpTransport;
  identityKit: IdentityKit;
  lifecycle: Lifecycle;
  messagingEvents: MessagingEvents;
  network: Network;
  outsideAnalytics: OutsideAnalytics;
  payrollKit: PayrollKit;
  pictureSharing: PictureSharing;
  pushMessaging: PushMessaging;
  randomness: Randomness;
  screenshots: Screenshots;
  secureStorage: KeyValueStorage;
  sessionRecorder: Omit<SessionRecorder, 'SensitiveView'>;
  shareSheet: ShareSheet;
  sound: Sound;
  splash: NativeSplash;
  statusBar: SystemStatusBar;
  storage: KeyValueStorage;
  storeReview: StoreReview;
  supportChat: SupportChat;
  trackingPermission: TrackingPermission;
  updates: Updates;
  websiteData: WebsiteData;
};

type Operation = (...args: any[]) => unknown;
/**
 * A member that is not a function becomes `never`, so no ordinary value can be passed for it.
 */
type Operations<F> = { [O in keyof F]: F[O] extends Operation ? F[O] : never };
/**
 * Picks the operations that return a promise, and lets a test double return the bare result
 * instead. For `getItem`, which promises a text or null, `key => null` will do, since the wrapper
 * makes the promise.
 */
type Waiting<F> = {
  [O in keyof F as F[O] extends (...args: any[]) => Promise<unknown> ? O : never]: F[O] extends (
    ...args: infer Args
  ) => Promise<infer Result>
    ? (...args: Args) => Result | Promise<Result>
    : never;
};
/**
 * Whatever `Waiting` does not pick. Between them the two types cover the whole facility, so an
 * operation left out of both arguments does not compile.
 */
type Immediate<F> = Omit<Operations<F>, keyof Waiting<F>>;

export type FacilityName = keyof Facilities;
/**
 * Joins the names with a dot, as in 'storage.getItem'. The wrappers build the same text at run
 * time, so both must keep this form.
 */
export type OperationName = {
  [F in FacilityName]: `${F}.${Extract<keyof Facilities[F], string>}`;
}[FacilityName];

/** What was asked of each operation: one list of arguments for each call, the oldest first. */
export type Calls = {
  [F in FacilityName]: {
    [O in keyof Facilities[F]]: Facilities[F][O] extends (...args: infer Args) => unknown ? Args[] : never;
  };
};

/**
 * One object under two types: loose here for filling it in, exact in `calls` for the tests that
 * read it.
 */
const recorded: Record<string, Record<string, unknown[][]>> = {};
export const calls = recorded as Calls;

/** The names of all operations in the order in which they were asked for. */
export const order: OperationName[] = [];

/**
 * Keyed by a facility ('storage') or by one operation ('storage.getItem').
 */
const failures = new Map<string, Error>();

/** From now on the facility, or one operation of it, throws; what answers later rejects. */
export const fail = (what: FacilityName | OperationName, error = new Error(`${what} failed`)) =>
  void failures.set(what, error);

const silent = new Set<string>();

/** From now on nothing comes of what the facility, or one operation of it, should answer later. */
export const silence = (what: FacilityName | OperationName) => void silent.add(what);

/**
 * Lifts just the entry of that exact name: after `fail('storage')`, mending 'storage.getItem'
 * changes nothing.
 */
export const mend = (what: FacilityName | OperationName) => {
  failures.delete(what);
  silent.delete(what);
};

/**
 * Empties the lists in place. The wrappers hold on to these very arrays, so putting new ones in
 * `recorded` would leave later calls out of it.
 */
export function forgetCalls() {
  order.length = 0;
  for (const operations of Object.values(recorded)) {
    for (const list of Object.values(operations)) list.length = 0;
  }
}

export const forgetFailures = () => {
  failures.clear();
  silent.clear();
};

/**
 * Infinity less one is still Infinity, so a healthy device never runs out.
 */
let operationsLeft = Number.POSITIVE_INFINITY;

/** The battery is pulled, at once or after some more operations: nothing has an effect or is answered any more. */
export const die = (afterOperations = 0) => {
  // After `die(2)` the first operation is answered, the second has its effect but no answer, and
  // the third does not even run. Just the operations given as `waiting` are counted and held back.
  operationsLeft = afterOperations;
};
export const isDead = () => operationsLeft <= 0;
export const revive = () => die(Number.POSITIVE_INFINITY);

/** `immediate` answers at once. What `waiting` returns comes as a promise. */
export function facility<F extends FacilityName>(
  name: F,
  immediate: Immediate<Facilities[F]>,
  waiting: Waiting<Facilities[F]>,
): Facilities[F] {
  const lists: Record<string, unknown[][]> = {};
  // Registered as soon as the facility is created, so `calls` has an empty list for each operation
  // before the first call.
  recorded[name] = lists;

  const record = (operation: string, perform: Operation) => {
    const asked: unknown[][] = [];
    lists[operation] = asked;
    return (...args: unknown[]) => {
      // Noted before any failure is thrown, so a test can see the arguments of a call that failed.
      asked.push(args);
      order.push(`${name}.${operation}` as OperationName);
      // A failure set for the single operation wins over one set for the whole facility.
      const failure = failures.get(`${name}.${operation}`) ?? failures.get(name);
      // Thrown directly to the caller of an immediate operation; inside the async wrapper below it
      // turns into a rejection.
      if (failure) throw failure;
      return perform(...args);
    };
  };

  const operations: Record<string, Operation> = {};
  for (const [operation, perform] of Object.entries<Operation>(immediate)) {
    operations[operation] = record(operation, perform);
  }
  for (const [operation, perform] of Object.entries<Operation>(waiting)) {
    const run = record(operation, perform);
    operations[operation] = async (...args) => {
      const isSilent = silent.has(name) || silent.has(`${name}.${operation}`);
      // A promise that never settles. This comes before `run`, so a call on a dead or silenced
      // facility has no effect and is not recorded either. Mending later does not answer a call
      // already left hanging.
      if (isDead() || isSilent) return new Promise(() => {});
      // Counted before the work starts, so operations running side by side each use up one.
      operationsLeft--;
      const result = await run(...args);
      // Asked again, because the battery may have run out with this operation or while it was at
      // work: its effect stands, but the app never hears of it.
      return isDead() ? new Promise(() => {}) : result;
    };
  }
  return operations as Facilities[F];
}
