/*
 * Carries out what prompt pages ask for through actions: logging an event, or following a button
 * to a route, a web page or a list of steps. A button can set off a chain, since its handler puts
 * further actions that other workers here pick up.
 */
import { call, put } from 'typed-redux-saga';
import { getRepaymentStatus } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { getActiveSubscriptionState } from '@/features/plus/subscription/subscriptionActions';
import { navigatorNavigate } from '@/navigation/navigationService';
import { externalLinks } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { closeModal, notificationPermission } from '@/state/shared/actions';
import { dispatch } from '@/state/store';
import { onEach } from '@/state/workers';
import {
  CtaType,
  DispatchAction,
  handleScreenTemplateActionButton,
  handleScreenTemplateCTA,
  handleScreenTemplateWebViewClose,
  logScreenTemplateEvent,
  OnCloseAction,
} from './screenTemplates';
import { screenTemplatesApi } from './screenTemplatesApi';

function* onLog({ payload }: ReturnType<typeof logScreenTemplateEvent>) {
  yield* call(screenTemplatesApi.logEvent, payload);
}

/**
 * A missing button or an unknown type matches no case and ends quietly.
 */
function* onCTA({ payload: button }: ReturnType<typeof handleScreenTemplateCTA>) {
  switch (button?.type) {
    case CtaType.APP_ROUTE:
      if (button.appRoute) navigatorNavigate(button.appRoute, button.routeParams ?? undefined);
      break;
    case CtaType.ACTION:
      // One action per step, in the order sent: ['request_notification_permission', 'close_modal']
      // asks first and then closes, without waiting for the user's answer.
      for (const action of button.action ?? []) yield* put(handleScreenTemplateActionButton(action));
      break;
    case CtaType.URL: {
      // Runs later as a plain callback, outside this generator, where yield is not possible; so it
      // uses the store's dispatch. onPageClosed takes over from there.
      const onClose = () => dispatch(handleScreenTemplateWebViewClose(button.onClose ?? undefined));
      yield* put(
        openWebviewURL({ url: externalLinks(button.url ?? ''), title: button.title ?? undefined, onClose }),
      );
      break;
    }
  }
}

/**
 * Fetches again only what the button named as possibly changed; with no onClose the payload is
 * undefined and nothing is requested.
 */
function* onPageClosed({ payload }: ReturnType<typeof handleScreenTemplateWebViewClose>) {
  if (payload === OnCloseAction.UPDATE_REPAYMENT_STATUS) yield* put(getRepaymentStatus.request());
  if (payload === OnCloseAction.UPDATE_SUBSCRIPTION_STATE) yield* put(getActiveSubscriptionState.request());
}

function* onAction({ payload }: ReturnType<typeof handleScreenTemplateActionButton>) {
  if (payload === DispatchAction.REQUEST_NOTIFICATION_PERMISSION)
    yield* put(notificationPermission.request());
  if (payload === DispatchAction.CLOSE_MODAL) yield* put(closeModal());
}

/**
 * The last two handlers serve actions that onCTA sets off, so a button's steps and the refresh
 * after a web page depend on these lines.
 */
export function* rootSaga() {
  yield* onEach(logScreenTemplateEvent, onLog);
  yield* onEach(handleScreenTemplateCTA, onCTA);
  yield* onEach(handleScreenTemplateWebViewClose, onPageClosed);
  yield* onEach(handleScreenTemplateActionButton, onAction);
}
