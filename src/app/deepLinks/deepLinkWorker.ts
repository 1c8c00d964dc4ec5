import isDeepEqual from 'fast-deep-equal';
import { buffers, type Channel, channel } from 'redux-saga';
import { call, delay, fork, put, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { buildConfig } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { setUserLocalAttributionData } from '@/features/profile/user/userSlice';
import { attribution, type DeepLink, type InstallConversion } from '@/platform/attribution';
import { platformUtils } from '@/state/deviceInformation';
import { changeConnectionStateAction, setAppsFlyerId, setCSRFToken } from '@/state/shared/actions';
import { guarded } from '@/state/workers';
import { shortDelays } from '@/utils/shortDelays';
import { handlerOf, type LinkParameters } from './linkHandlers';

const report = (message: string) => (error: unknown) => logError(ErrorCodes.APPS_FLYER, message, error);

/** The link that is being followed, from its arrival until its work is done. */
export const linkUnderWay: { current?: DeepLink } = {};

/**
 * Follows links into the app, and keeps what led to its installation. When the connection returns, the service is
 * started afresh; its earlier subscriptions end first, so that no link is followed twice.
 */
export function* deepLinkWorker() {
  // While one link is followed, the latest of those that arrive is kept.
  const links = channel<DeepLink>(buffers.sliding(1));
  const conversions = channel<InstallConversion>(buffers.sliding(1));
  linkUnderWay.current = undefined;
  yield* fork(followLinks, links);
  yield* fork(storeConversions, conversions);

  while (true) {
    yield* fork(guarded(storeInstallationId));
    const subscriptions = [
      // The second tap on a link whose one-time token is being used must not use it again.
      attribution.onDeepLink(link => !isDeepEqual(link, linkUnderWay.current) && links.put(link)),
      attribution.onInstallConversion(conversion => conversions.put(conversion)),
    ];
    try {
      yield* fork(startService);
      yield* take((action: any) => action.type === changeConnectionStateAction.type && action.payload);
    } finally {
      for (const stop of subscriptions) stop();
    }
  }
}

function* startService() {
  attribution.setLinkDomains(
    { own: [buildConfig.BRANDED_LINK_DOMAIN], toResolve: buildConfig.SEND_GRID_EMAIL_LINK_DOMAINS },
    (which, error) =>
      report(
        which === 'own'
          ? ErrorMessage.APPS_FLYER_CUSTOM_DOMAINS
          : ErrorMessage.APPS_FLYER_RESOLVE_ESP_DEEP_LINKS,
      )(error),
  );
  const settings = {
    devKey: buildConfig.APPS_FLYER_DEV_KEY,
    appId: platformUtils.isIOS() ? buildConfig.APPLE_APP_ID : buildConfig.GOOGLE_PACKAGE_NAME,
    isDebug: buildConfig.ENV !== ENVIRONMENT.PRODUCTION,
  };
  yield* call(() => attribution.start(settings).catch(report(ErrorMessage.APPS_FLYER_INIT_SDK)));
}

function* storeInstallationId() {
  const id = yield* call(attribution.installationId);
  if (id) yield* put(setAppsFlyerId(id));
}

function* followLinks(links: Channel<DeepLink>) {
  while (true) {
    const link = yield* take(links);
    linkUnderWay.current = link;
    yield* delay(shortDelays.small);
    const handle = handlerOf(link.deep_link_value);
    if (handle) yield* guarded(handle)(link as LinkParameters);
    linkUnderWay.current = undefined;
  }
}

/** The backend takes note of an installation only in a session. */
function* storeConversions(conversions: Channel<InstallConversion>) {
  yield* take(setCSRFToken.type);
  while (true) {
    const { token: _, ...conversion } = yield* take(conversions);
    if (!Object.keys(conversion).length) continue;
    logEventDeprecated(AnalyticEvents.APPS_FLYER_ON_INSTALL_CONVERSION_DATA, { data: conversion });
    yield* put(setUserLocalAttributionData(conversion));
  }
}
