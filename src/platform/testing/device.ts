/*
 * Simulates a phone in memory for tests. What the app asks goes through `facility`, which records
 * the call and then answers from the one shared `state` object. `device` is that same object with
 * functions added, so a field set by a test shapes the next answer. Events run the other way: the
 * app adds handlers to the listener sets, and functions such as `goOffline` or `receivePush` tell
 * them. As all of this is shared within the module, tests call `device.reset()` to start from a
 * known phone.
 */
import { SyncStatus } from '@/config/syncStatus';
import type { AccessibilitySettings } from '../accessibility';
import type { DeepLink, InstallConversion } from '../attribution';
import type { BankLink, LinkEvent } from '../bankLink';
import type { CameraPermission } from '../camera';
import type { CardKit } from '../cardKit';
import type { DeviceInfo } from '../deviceInfo';
import type { HttpRequest, HttpResponse } from '../httpTransport';
import type { Connection } from '../network';
import type { SharingApp } from '../pictureSharing';
import { cardEntry as practiceCardEntry } from '../practiceCardEntry';
import type { PushMessage } from '../pushMessaging';
import { withReadAhead } from '../readAhead';
import type { SessionRecorder } from '../sessionRecorder';
import type { ShareOutcome } from '../shareSheet';
import type { Typefaces } from '../typefaces';
import type { DownloadProgress } from '../updates';
import {
  calls,
  die,
  facility,
  fail,
  forgetCalls,
  forgetFailures,
  isDead,
  mend,
  order,
  revive,
  silence,
} from './facility';
import { dropListeners, listeners } from './listeners';
import { seededNumbers, uuidFrom } from './seededNumbers';

/**
 * The answer until a test sets its own. It throws inside the async `send`, so the app gets a
 * rejected promise that names the method and the address.
 */
const nobodyAnswers = (request: HttpRequest): HttpResponse | Promise<HttpResponse> => {
  throw new Error(`No backend answers ${request.method} ${request.url}: set device.answer`);
};

/**
 * A function rather than a constant, so that each reset gets fresh maps, arrays and objects and
 * nothing a test changed in them is carried over.
 */
const newDevice = () => ({
  /** Answers the app's requests, in place of a server. */
  answer: nobodyAnswers,
  /** What happens when the app restarts itself. */
  onRestart: (): void | Promise<void> => {},

  storage: new Map<string, string>(),
  secureStorage: new Map<string, string>(),
  clipboardText: '',

  appState: 'active' as string | null,
  connection: { type: 'wifi', isConnected: true, ipAddress: '10.0.0.2' } as Connection,
  accessibility: {
    isBoldTextEnabled: false,
    isGrayscaleEnabled: false,
    isInvertColorsEnabled: false,
    isReduceMotionEnabled: false,
    isReduceTransparencyEnabled: false,
    isScreenReaderEnabled: false,
  } as AccessibilitySettings,
  trackingPermission: 'authorized',
  cameraPermission: 'authorized' as CameraPermission,
  /** What a photo that is sent holds. */
  photo: 'x'.repeat(100_000),

  pushToken: 'push-token',
  pushPermission: true,
  /** The user's answer when the app asks for the permission to send pushes. */
  pushPermissionAnswer: true,
  isHeadlessLaunch: false,
  launchMessage: null as PushMessage | null,

  shareOutcome: { shared: true } as ShareOutcome,
  sharingApps: ['instagram', 'facebook', 'mail'] as SharingApp[],
  canReviewInApp: true,
  canOpenStorePage: true,

  runningPackage: null as { label: string } | null,
  pendingUpdate: null as { isMandatory: boolean } | null,
  updateStatuses: [
    SyncStatus.CHECKING_FOR_UPDATE,
    SyncStatus.DOWNLOADING_PACKAGE,
    SyncStatus.INSTALLING_UPDATE,
    SyncStatus.UPDATE_INSTALLED,
  ] as SyncStatus[],
  updateProgress: [{ totalBytes: 1000, receivedBytes: 1000 }] as DownloadProgress[],
});

/**
 * Must stay this one object: the facilities read from it and `device` is built on it. A reset
 * refills it instead of replacing it.
 */
const state = newDevice();

/**
 * Built anew for each reset, which copies these facts over whatever `become` has changed.
 */
const iPhone = (): DeviceInfo => ({
  os: 'ios',
  osVersion: '17.0.1',
  uniqueId: 'device-1',
  deviceId: 'iPhone15,2',
  appName: 'Fenu',
  buildNumber: '1',
  model: 'iPhone 14 Pro',
  brand: 'Apple',
  isEmulator: async () => false,
  userAgent: async () => 'Fenu/1.207.0 (iPhone; iOS 17.0.1)',
  currencyCodes: () => ['USD'],
});

/**
 * Changed in place by `become` and `reset`, so modules that imported it see the new phone without
 * importing again.
 */
export const deviceInfo = iPhone();

/**
 * Moves forward with each restart; `sinceStart` measures from here.
 */
let startedAt = Date.now();
/**
 * Replaced on reset, so it has to be looked up at the moment of use.
 */
let number = seededNumbers();

const appStates = listeners<string>();
const connections = listeners<boolean>();
const deepLinks = listeners<DeepLink>();
const conversions = listeners<InstallConversion>();
const linkEvents = listeners<LinkEvent>();
const messages = listeners<PushMessage>();
const openedMessages = listeners<PushMessage>();
const tokens = listeners<string>();
const pictures = listeners<void>();

/** Links that came before anybody listened. */
let waitingLinks: DeepLink[] = [];

export const randomness = facility(
  'randomness',
  {
    // The arrow looks `number` up on each call. Passing `number` itself would tie the app to the
    // generator from before the last reset.
    number: () => number(),
    // Draws one number for each of the 31 random digits, so a uuid moves the shared sequence on by
    // 31.
    uuid: () => uuidFrom(number),
    // The typed array cuts off the fraction: 0.5 gives 128, and 0.999 gives 255.74, stored as 255.
    // As numbers stay below 1, 256 is never reached.
    bytes: count => Uint8Array.from({ length: count }, () => number() * 256),
  },
  {},
);

/**
 * Serves both stores. The map is looked up by `place` on each call because a reset puts new maps
 * into `state`. A missing key gives null, while a stored empty string comes back as it is.
 */
const keptIn = (place: 'storage' | 'secureStorage') => ({
  getItem: (key: string) => state[place].get(key) ?? null,
  setItem: (key: string, value: string) => void state[place].set(key, value),
  removeItem: (key: string) => void state[place].delete(key),
});

/**
 * The facility sits inside `withReadAhead`, so `device.calls.storage` lists what reaches the
 * store, not what the app asks of the wrapper.
 */
export const storage = withReadAhead(facility('storage', {}, keptIn('storage')));
export const secureStorage = withReadAhead(facility('secureStorage', {}, keptIn('secureStorage')));

export const httpTransport = facility(
  'httpTransport',
  {},
  {
    // The connection is looked at once, before asking for the answer: going offline while an
    // answer is pending does not fail that request.
    send: async request => {
      if (!state.connection.isConnected) throw new TypeError('Network request failed');
      const answer = await state.answer(request);
      // Just a successful answer is encoded. With `asBase64`, a body 'ok' with status 200 becomes
      // 'b2s=', while a 404 keeps its body as text for the app to read.
      const isFile = request.asBase64 && answer.status < 300;
      return isFile ? { ...answer, body: Buffer.from(answer.body).toString('base64') } : answer;
    },
    // The content comes from `device.photo` at the time of the call, so a test can set another
    // size or text first.
    toPart: ({ name, type }) => new File([state.photo], name, { type }),
  },
);

export const websiteData = facility('websiteData', {}, { clear: () => {}, clearCookies: () => {} });

export const network = facility(
  'network',
  {
    subscribe: onChange => {
      // The report below reads the connection when its microtask runs. If the test goes offline
      // straight after the app subscribes, the handler hears false twice: once from `goOffline`,
      // once from this first report.
      const stop = connections.add(onChange);
      // Like on a phone, the first report comes by itself, if the app still listens by then.
      Promise.resolve().then(() => connections.has(onChange) && onChange(state.connection.isConnected));
      return stop;
    },
  },
  { current: () => ({ ...state.connection }) },
);

/**
 * The app's own `restart` runs `device.onRestart` and nothing else. Listeners are dropped when the
 * test calls `device.restart()`, for instance from within that function.
 */
export const lifecycle = facility(
  'lifecycle',
  {
    currentState: () => state.appState,
    subscribe: appStates.add,
    // Milliseconds since the device was created, or since its last restart or reset.
    sinceStart: () => Date.now() - startedAt,
    exit: () => {},
  },
  { restart: () => state.onRestart() },
);

export const splash = facility('splash', { keep: () => {} }, { hide: () => {} });

export const statusBar = facility(
  'statusBar',
  { setStyle: () => {}, setBackgroundColor: () => {}, setHidden: () => {} },
  {},
);

/** Every sound lasts a second. */
export const sound = facility(
  'sound',
  {},
  { play: () => new Promise<void>(resolve => setTimeout(resolve, 1000)) },
);

export const haptics = facility('haptics', { generate: () => {}, prepare: () => {} }, {});

export const clipboard = facility(
  'clipboard',
  {},
  {
    write: text => {
      // A test reads this back as `device.clipboardText`, or sets it there before the app pastes.
      state.clipboardText = text;
    },
    read: () => state.clipboardText,
  },
);

/**
 * Each subscription gets a wrapper of its own, so a handler subscribed twice hears of each
 * screenshot twice, and stopping one subscription leaves the other.
 */
export const screenshots = facility(
  'screenshots',
  { subscribe: onScreenshot => pictures.add(() => onScreenshot()) },
  {},
);

/**
 * Gives a copy, so an app that alters the outcome does not change later answers.
 */
export const shareSheet = facility('shareSheet', {}, { open: () => ({ ...state.shareOutcome }) });
export const pictureSharing = facility(
  'pictureSharing',
  {},
  {
    // A copy as well: sorting or shortening the list in the app leaves `device.sharingApps` alone.
    findApps: () => [...state.sharingApps],
    capture: () => 'file:///picture.png',
    toStory: () => {},
    toFacebook: () => {},
    toMail: () => {},
    toAny: () => ({ ...state.shareOutcome }),
  },
);
export const emailApps = facility('emailApps', {}, { openChooser: () => {} });

export const storeReview = facility(
  'storeReview',
  {},
  { requestInApp: () => state.canReviewInApp, openStorePage: () => state.canOpenStorePage },
);

export const accessibility = facility('accessibility', {}, { settings: () => ({ ...state.accessibility }) });
export const trackingPermission = facility(
  'trackingPermission',
  {},
  { request: () => state.trackingPermission },
);

export const camera = facility(
  'camera',
  {},
  { requestPermission: () => state.cameraPermission, openSettings: () => {}, deletePhoto: () => {} },
);

/** A test types into the same field as whoever tries the app in a browser. */
export const cardEntry = facility('cardEntry', {}, practiceCardEntry);

/**
 * The handlers go straight into the listener sets, and `add` returns the function that stops
 * listening. `receivePush`, `openPush` and `refreshPushToken` are what makes them hear something.
 */
export const pushMessaging = facility(
  'pushMessaging',
  { onMessage: messages.add, onOpened: openedMessages.add, onTokenRefresh: tokens.add },
  {
    token: () => state.pushToken,
    registration: () => ({ authStatus: state.pushPermission ? 1 : 0 }),
    hasPermission: () => state.pushPermission,
    // The user's answer is kept. With `pushPermission` false and `pushPermissionAnswer` true, this
    // gives true, and from then on `hasPermission` and `registration` report the permission too.
    requestPermission: () => {
      state.pushPermission = state.pushPermissionAnswer;
      return state.pushPermission;
    },
    isHeadlessLaunch: () => state.isHeadlessLaunch,
    // Reading does not use the message up: the same one is given until the test sets another or
    // resets.
    launchMessage: () => state.launchMessage,
  },
);

export const attribution = facility(
  'attribution',
  {
    setLinkDomains: () => {},
    setCustomerUserId: () => {},
    // Subscribes at once but hands over the waiting links in a microtask. `splice(0)` empties the
    // queue before anybody is told, so a later subscriber does not get them again. A link followed
    // between subscribing and that microtask is told directly, ahead of those that waited.
    onDeepLink: handle => {
      const stop = deepLinks.add(handle);
      // Who subscribes is not yet ready to hear of anything.
      Promise.resolve().then(() => waitingLinks.splice(0).forEach(deepLinks.tell));
      return stop;
    },
    onInstallConversion: conversions.add,
  },
  { start: () => {}, installationId: () => 'attribution-1', logEvent: () => {} },
);

/** A test ends a session itself: `device.calls.bankLink.open.at(-1)![0].onSuccess(…)`. */
export const bankLink: BankLink = {
  ...facility('bankLink', { open: () => {} }, {}),
  onEvent: linkEvents.add,
};

/**
 * Every operation succeeds unless the test says otherwise, for instance with
 * `device.fail('cardKit.setPin')`. `onPushCardEvent` is added beside the facility, so subscribing
 * to it is not recorded.
 */
export const cardKit: CardKit = {
  ...facility(
    'cardKit',
    { closeWindow: () => {} },
    {
      displayCardDetails: async () => ({ success: true }),
      activateCard: async () => ({ success: true }),
      setPin: async () => ({ success: true }),
      changePin: async () => ({ success: true }),
      getHasWallet: async () => ({ success: true }),
      getWalletStatus: async () => ({ success: true, payload: { status: { iphone: 'NOT_ADDED' } } }),
      initializePushCard: async () => ({ success: true, payload: { status: 'ACTIVATED' } }),
      verifyOtpCode: async () => ({ success: true }),
      resendOtpCode: async () => ({ success: true }),
    },
  ),
  // The handler is never called; the function returned lets the app unsubscribe as usual.
  onPushCardEvent: () => () => {},
};

/** A test ends a session itself: `device.calls.payrollKit.transact.at(-1)![0].onFinish({ handoff })`. */
export const payrollKit = facility('payrollKit', { transact: () => {}, closeWindow: () => {} }, {});
/**
 * Draws nothing; a test drives the session through the recorded `transact` call instead.
 */
export const PayrollWindow = () => null;

export const identityKit = facility(
  'identityKit',
  {},
  { captureDocuments: async () => ({ docUUID: 'good-1' }), fingerprint: async () => 'device-1' },
);

export const outsideAnalytics = facility(
  'outsideAnalytics',
  {},
  {
    logEvent: () => {},
    logScreenView: () => {},
    setUserId: () => {},
    appInstanceId: () => 'analytics-1',
  },
);

export const messagingEvents = facility(
  'messagingEvents',
  { start: () => {}, identify: () => {}, track: () => {} },
  {},
);

export const crashReporter = facility(
  'crashReporter',
  { start: () => {}, notify: () => {}, leaveBreadcrumb: () => {}, setUser: () => {} },
  {},
);

export const sessionRecorder: SessionRecorder = {
  ...facility(
    'sessionRecorder',
    {
      start: () => {},
      setUser: () => {},
      trackEvent: () => {},
      enterScreen: () => {},
      leaveScreen: () => {},
    },
    { dashboardSessionUrl: () => '', dashboardVisitorUrl: () => '' },
  ),
  // Adds no view of its own, so the children appear in the tree as if they were not wrapped.
  SensitiveView: ({ children }) => children,
};

/**
 * Texts count as ready from the first render, so no test has to wait for fonts.
 */
export const typefaces: Typefaces = { useLoaded: () => true };

export { CardField } from '../practiceCardEntry';
export { BackCamera, FrontCamera } from './camera';
export { ClippedView } from './clippedView';
export { PdfDocument } from './pdfDocument';
export { WebPage } from './webPage';

export const supportChat = facility(
  'supportChat',
  {},
  {
    present: () => {},
    compose: () => {},
    loginUnidentified: () => {},
    // Lets everybody in. `device.fail('supportChat.loginIdentified')` makes it reject, and
    // `device.silence` leaves the app waiting.
    loginIdentified: () => true,
    setUserHash: () => {},
    logout: () => {},
  },
);

export const updates = facility(
  'updates',
  {},
  {
    runningPackage: () => state.runningPackage,
    check: () => state.pendingUpdate,
    // Plays `updateStatuses` in order without a pause, and reports the progress right after the
    // downloading status. By default that is two statuses, one report of 1000 out of 1000 bytes,
    // then two more statuses. Leaving the downloading status out of the list means no progress is
    // reported.
    sync: (_mode, onStatus, onProgress) => {
      for (const status of state.updateStatuses) {
        onStatus(status);
        if (status === SyncStatus.DOWNLOADING_PACKAGE) state.updateProgress.forEach(onProgress);
      }
    },
  },
);

/**
 * The phone that a test holds. Its fields say how each facility answers, and may be set at any time; its
 * functions are what happens to a phone; `calls` and `order` tell what the app asked of it.
 */
export const device = Object.assign(state, {
  calls,
  order,
  fail,
  silence,
  mend,
  forgetCalls,
  die,
  isDead,

  /** A device as it comes out of the box. */
  reset() {
    // Refills the object that everything else holds on to. The functions of `device` survive,
    // because `newDevice` uses none of their names.
    Object.assign(state, newDevice());
    Object.assign(deviceInfo, iPhone());
    // Starts the sequence over, so the numbers and uuids in a test do not depend on the tests that
    // ran before it.
    number = seededNumbers();
    // Needed after a test that called `die`: otherwise waiting operations would stay unanswered in
    // the next test too.
    revive();
    forgetCalls();
    forgetFailures();
    device.restart();
  },

  /** The app's process ends and starts again: what is stored stays, nobody listens any more. */
  restart() {
    // Recorded calls, failures, silences and a pulled battery all outlast a restart, as do the
    // connection and the permissions; `reset` clears those as well.
    dropListeners();
    // A link that nobody collected belongs to the process that ended, so it is dropped with the
    // listeners.
    waitingLinks = [];
    state.appState = 'active';
    startedAt = Date.now();
  },

  /** Makes it another phone: `device.become({ os: 'android', osVersion: 34 })`. */
  become: (facts: Partial<DeviceInfo>) => void Object.assign(deviceInfo, facts),

  goOffline() {
    // Set before telling, so a handler that asks `network.current()` already finds the new
    // connection. The functions below keep the same order.
    state.connection = { type: 'none', isConnected: false };
    connections.tell(false);
  },

  // Tells the listeners true even if the device was online already, for instance when it moves
  // from 'wifi' to another type.
  goOnline(type = 'wifi') {
    state.connection = { type, isConnected: true, ipAddress: '10.0.0.2' };
    connections.tell(true);
  },

  moveTo(appState: 'active' | 'inactive' | 'background') {
    // `currentState()` agrees with what the handlers are about to hear.
    state.appState = appState;
    appStates.tell(appState);
  },

  followDeepLink(link: DeepLink) {
    // With a listener the link arrives before this function returns. Without one it waits for the
    // next `onDeepLink`, or is lost at a restart.
    if (deepLinks.areListening) deepLinks.tell(link);
    else waitingLinks.push(link);
  },

  reportInstallConversion: conversions.tell,
  reportLinkEvent: linkEvents.tell,
  receivePush: messages.tell,
  openPush: openedMessages.tell,

  refreshPushToken(token: string) {
    // Stored first, so `token()` gives the new token to a handler that asks for it.
    state.pushToken = token;
    tokens.tell(token);
  },

  takeScreenshot: () => pictures.tell(),
});
