/*
 * These workers take a user from document capture to a verdict, each step started by the action
 * that the step before puts. A launch opens the capture of the identity kit; a result with a
 * `docUUID` becomes a success action, which turns into a submit request, and its answer decides
 * which page comes next. The target screens travel in the payloads, so nothing is kept here
 * between the steps. The device fingerprint runs apart from this chain and shares only the SDK key
 * with it.
 */
import { call, put } from 'typed-redux-saga';
import { buildConfig } from '@/config/buildConfig';
import { SocureDocVErrorCodes } from '@/config/enumerations';
import { navigateFrom, navigatorRemove, pageInFront } from '@/navigation/navigationService';
import { sideways } from '@/navigation/routes';
import { sayThatItFailed } from '@/notices/toasts';
import { identityKit } from '@/platform/identityKit';
import {
  launchSocureDocVFlow,
  sendDeviceRiskData,
  socureDocVexit,
  socureDocVSuccess,
} from '@/state/shared/actions';
import { selectSocureDeviceSessionId } from '@/state/shared/selectors';
import { onEach, select } from '@/state/workers';
import { submitDocumentsForSocureVerification as submitDocuments } from '../verificationActions';
import { verificationApi } from '../verificationApi';
import { VerificationStatus } from '../verificationStatus';

/** Without documents nobody has judged anything: the user stays where they can try again. */
function* onLaunch({ payload: screens }: ReturnType<typeof launchSocureDocVFlow>) {
  const outcome = yield* call(identityKit.captureDocuments, buildConfig.SOCURE_SDK_KEY);
  // The presence of the `docUUID` key tells the two kinds of result apart; `statusCode` is read
  // only where it is absent.
  if ('docUUID' in outcome) yield* put(socureDocVSuccess({ response: outcome, screens }));
  else {
    yield* put(socureDocVexit({ response: outcome, screens }));
    // The exit action goes out for a cancelled capture too, but somebody who closed it themselves
    // needs no failure notice.
    if (outcome.statusCode !== SocureDocVErrorCodes.CANCELED_BY_USER) yield* sayThatItFailed();
  }
}

function* onCaptured({ payload: { response, screens } }: ReturnType<typeof socureDocVSuccess>) {
  yield* put(
    submitDocuments.request({
      documentUUID: (response as { docUUID: string }).docUUID,
      onFailureGoToRoute: screens.errorScreen,
      onSuccessGoToRoute: screens.successScreen,
    }),
  );
}

function* onSubmit({ payload }: ReturnType<typeof submitDocuments.request>) {
  const { documentUUID, onSuccessGoToRoute, onFailureGoToRoute } = payload;
  // The page is noted before the request, because the user may have moved elsewhere by the time
  // the answer comes.
  const page = pageInFront();
  const { data: verificationStatus, errors = [] } = yield* call(
    verificationApi.submitDocumentsForSocureVerification,
    documentUUID,
  );
  // Whatever is not VERIFIED counts as a failure, a missing status included; `errors` is then an
  // empty list if none came.
  const isVerified = verificationStatus === VerificationStatus.VERIFIED;
  yield* put(
    isVerified
      ? submitDocuments.success({ verificationStatus, onSuccessGoToRoute })
      : submitDocuments.failure({ errors, onFailureGoToRoute }),
  );
  const next = isVerified ? onSuccessGoToRoute : onFailureGoToRoute;
  if (next) navigateFrom(page, next, sideways);
  // Opened by its name alone, the page has nowhere to lead to, and nothing left to ask for.
  else navigatorRemove(page);
}

/** An id that is stored is never replaced. */
function* onSendDeviceRisk({ payload: { context } }: ReturnType<typeof sendDeviceRiskData.request>) {
  // The stored id is looked up first, which spares the fingerprint call. An empty fingerprint
  // stores nothing, so a later request takes a new one.
  if (yield* select(selectSocureDeviceSessionId)) return;
  const deviceRiskSessionId = yield* call(identityKit.fingerprint, buildConfig.SOCURE_SDK_KEY, context);
  if (deviceRiskSessionId) yield* put(sendDeviceRiskData.success({ deviceRiskSessionId }));
}

export function* captureWorker() {
  yield* onEach(launchSocureDocVFlow, onLaunch);
  yield* onEach(socureDocVSuccess, onCaptured);
  yield* onEach(submitDocuments.request, onSubmit);
  yield* onEach(sendDeviceRiskData.request, onSendDeviceRisk);
}
