/*
 * Puts the card into the phone's own wallet and finds out how it stands there. Both flows note the
 * page in front, gather the access data the kit needs, and ask the kit for the card's status. That
 * status is turned into a page, or, if the card hasn't been added and a push was asked for, into a
 * push through the kit. A missing token, card id or wallet ends a flow early on the error page.
 * The steps are logged for analytics along the way.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEventApiResponse } from '@/analytics/analyticsLogging';
import { I2CCardStatus, I2CPushCardResponseErrorCode } from '@/config/enumerations';
import { navigateFrom, pageInFront } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { type CardAccess, cardKit } from '@/platform/cardKit';
import { platformUtils } from '@/state/deviceInformation';
import { onFirst, select } from '@/state/workers';
import * as actions from '../cardActions';
import { creditBuilderCardApi as api } from '../cardApi';
import { CardEvents } from '../cardEvents';
import { selectCreditBuilderCardExternalId, selectDeviceHasNativeWallet } from '../cardSelectors';
import { unlessSilent } from '../kitAnswers';

const { REQUEST, SUCCESS, FAILED } = AnalyticsStatusType;
const log = (name: string, statusType: AnalyticsStatusType, extra?: Record<string, unknown>) =>
  logEventApiResponse({ name, statusType, extra });

/** Only iPhones have a wallet that the kit can fill. */
function* onHasWallet() {
  // Elsewhere the answer is a failure at once, without asking the kit.
  if (!platformUtils.isIOS()) {
    yield* put(actions.getDeviceHasNativeWallet.failure());
    return;
  }
  // The arrow function delays the kit call until the saga runs the effect, and lets unlessSilent
  // wrap its answer.
  const { success } = yield* call(() => unlessSilent(cardKit.getHasWallet()));
  log(CardEvents.NATIVE_WALLET_GET_HAS_WALLET, REQUEST);
  log(CardEvents.NATIVE_WALLET_GET_HAS_WALLET, success ? SUCCESS : FAILED);
  yield* put(
    success ? actions.getDeviceHasNativeWallet.success() : actions.getDeviceHasNativeWallet.failure(),
  );
}

/** What the kit asks for, or nothing where the phone can't take the card. */
function* getAccess(): Generator<any, CardAccess | undefined, any> {
  yield* put(actions.getDeviceHasNativeWallet.request());
  log(CardEvents.NATIVE_WALLET_GET_AUTH_TOKEN, REQUEST);
  const hasNativeWallet = yield* select(selectDeviceHasNativeWallet);
  const { data } = yield* call(api.getCreditBuilderCardAuthToken);
  const externalId = yield* select(selectCreditBuilderCardExternalId);
  // All three are needed. If one is missing, the log records the id and the wallet flag, and the
  // undefined result sends both callers to the error page.
  if (!data || !externalId || !hasNativeWallet) {
    log(CardEvents.NATIVE_WALLET_GET_AUTH_TOKEN, FAILED, { externalId, hasNativeWallet });
    return undefined;
  }
  log(CardEvents.NATIVE_WALLET_GET_AUTH_TOKEN, SUCCESS);
  return { authToken: data.authToken, cardRefNumber: externalId };
}

/** How the card stands in the phone's wallet; nothing where that can't be told. */
function* getStatus(access: CardAccess) {
  const { success, payload } = yield* call(() => unlessSilent(cardKit.getWalletStatus(access)));
  log(CardEvents.NATIVE_WALLET_GET_WALLET_STATUS, REQUEST);
  if (!success) {
    log(CardEvents.NATIVE_WALLET_GET_WALLET_STATUS, FAILED);
    return undefined;
  }
  log(CardEvents.NATIVE_WALLET_GET_WALLET_STATUS, SUCCESS, {
    status: payload?.status,
    hasActivationUrl: Boolean(payload?.activationUrl),
  });
  // A status without an iphone entry becomes 'unknown' and not undefined, as undefined is kept for
  // a call that failed. In onWalletStatus, 'unknown' still puts the success action, though its
  // page is the error page.
  return payload?.status?.iphone ?? 'unknown';
}

const { NOT_ADDED, REQUIRES_ACTIVATION, ACTIVATING, ACTIVATED } = I2CCardStatus;
const ERROR = Routes.CreditBuilderCardAddCardToWalletErrorScreen;
const ALREADY_ADDED = Routes.CreditBuilderCardAddCardToWalletAlreadyAddedScreen;
/** Where each state of the card leads to. One that waits to be activated leads nowhere. */
const pages: Record<string, RouteName | undefined> = {
  [NOT_ADDED]: Routes.CreditBuilderCardAddCardToWalletScreen,
  [REQUIRES_ACTIVATION]: undefined,
  [ACTIVATING]: ALREADY_ADDED,
  [ACTIVATED]: ALREADY_ADDED,
};
/**
 * Looking at the key and not at the value keeps two cases apart: REQUIRES_ACTIVATION is listed
 * with undefined and leads nowhere, while an unlisted status such as 'unknown' leads to the error
 * page.
 */
const pageFor = (status: string) => (Object.hasOwn(pages, status) ? pages[status] : ERROR);

function* onWalletStatus() {
  const page = pageInFront();
  const access = yield* getAccess();
  // Without access the kit isn't asked, and status stays undefined.
  const status = access && (yield* getStatus(access));
  if (!status) {
    yield* put(actions.creditBuilderCardGetNativeWalletStatus.failure());
    navigateFrom(page, ERROR);
    return;
  }
  // Success here means that the status could be read, not that the card can be added.
  yield* put(actions.creditBuilderCardGetNativeWalletStatus.success());
  const next = pageFor(status);
  if (next) navigateFrom(page, next);
}

function* onPushToWallet() {
  const page = pageInFront();
  const access = yield* getAccess();
  const status = access && (yield* getStatus(access));
  // Only a card that isn't in the wallet yet is pushed. The push puts its own success or failure,
  // hence the return: going on would report a second result.
  if (access && status === NOT_ADDED) {
    yield* push(access, page);
    return;
  }
  const next = status ? pageFor(status) : ERROR;
  const { success, failure } = actions.creditBuilderCardPushToNativeWallet;
  // Whatever doesn't lead to the error page counts as a success. An ACTIVATED card gives success
  // and the already-added page; one that requires activation gives success and no page, since next
  // is undefined.
  yield* put(next === ERROR ? failure() : success());
  if (next) navigateFrom(page, next);
}

function* push(access: CardAccess, page?: string) {
  const { success, payload, errorCode, errorDescription } = yield* call(() =>
    cardKit.initializePushCard(access),
  );
  if (!success) {
    log(CardEvents.NATIVE_WALLET_INITIALIZE_PUSH_CARD, FAILED, { errorCode, errorDescription });
    yield* put(actions.creditBuilderCardPushToNativeWallet.failure());
    // Someone who cancels has chosen to, so they see no error page, though the failure action has
    // been put all the same.
    if (errorCode !== I2CPushCardResponseErrorCode.CANCELED) navigateFrom(page, ERROR);
    return;
  }
  log(CardEvents.NATIVE_WALLET_INITIALIZE_PUSH_CARD, SUCCESS, { status: payload?.status });
  yield* put(actions.creditBuilderCardPushToNativeWallet.success());
  // This returns before the added action below: the push worked, but the card still has to be
  // activated, so it isn't reported as added.
  if (payload?.status === REQUIRES_ACTIVATION) {
    navigateFrom(page, Routes.CreditBuilderCardAddCardToWalletRequiresActivationScreen);
    return;
  }
  yield* put(actions.creditBuilderCardAddedToNativeWallet());
  navigateFrom(page, Routes.CreditBuilderCardAddCardToWalletSuccessScreen);
}

export function* phoneWalletSaga() {
  // The same request is put by getAccess, so this worker also runs at the start of both flows
  // below.
  yield* onFirst(actions.getDeviceHasNativeWallet.request, onHasWallet);
  yield* onFirst(actions.creditBuilderCardGetNativeWalletStatus.request, onWalletStatus);
  yield* onFirst(actions.creditBuilderCardPushToNativeWallet.request, onPushToWallet);
}
