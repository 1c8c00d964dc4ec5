import { call, delay, put } from 'typed-redux-saga';
import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { handleNotificationData } from '@/features/shell/notifications/pushData';
import { send, ToastType } from '@/notices/toasts';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { select, startAll, takeEvery } from '@/state/workers';
import { AnimationDurations } from '@/ui/tokens/durations';
import { applyNotificationForTesting, getNotificationsForTesting } from '../pawGateActions';
import { selectIsLoadingPersona, selectShouldGetNotificationsForTesting } from '../pawGateSlice';
import { menuApi } from './menuApi';
import { pawGateCopy as copy } from './pawGateCopy';

const SERVICE_NOTIFICATION = 'service_notification_payload';
/** Seconds: more than lie between two questions, so that nothing falls between them. */
const LATELY = 2;
const MOST_UNANSWERED = 2;

/** Does with a push what the app does with one that arrives; a notification counts as tapped. */
function* applyNotification({
  payload: { selectedNotification },
}: ReturnType<typeof applyNotificationForTesting>) {
  const { key } = selectedNotification;
  const isService = key === SERVICE_NOTIFICATION;
  yield* handleNotificationData(selectedNotification, !isService);
  const tell = isService ? copy.APPLIED_SERVICE_NOTIFICATION_SUCCESS : copy.APPLIED_DATA_NOTIFICATION_SUCCESS;
  yield* put(send({ text: tell(key), type: ToastType.success, autoDismissAfter: 3000 }));
}

/** Where no pushes arrive, as in a simulator, the app asks for them. */
export function* testingNotifications() {
  let unanswered = 0;

  function* fetch({ payload }: ReturnType<typeof getNotificationsForTesting.request>) {
    const { autoApplyNotifications, timeAgoInSeconds } = payload;
    unanswered++;
    try {
      const answer = yield* call(menuApi.getNotificationsForTesting, timeAgoInSeconds);
      yield* put(getNotificationsForTesting.success(answer));
      if (!autoApplyNotifications) return;
      for (const selectedNotification of answer.notificationsForTesting) {
        yield* put(applyNotificationForTesting({ selectedNotification }));
      }
    } finally {
      unanswered--;
    }
  }

  /** While a person is being made, the app has no session: an answer would bring it a wrong one. */
  function* askAgain() {
    const isWanted =
      (yield* select(isAuthenticatedUser)) &&
      (yield* select(selectShouldGetNotificationsForTesting)) &&
      !(yield* select(selectIsLoadingPersona));
    if (!isWanted || unanswered >= MOST_UNANSWERED) return;
    yield* put(
      getNotificationsForTesting.request({ autoApplyNotifications: true, timeAgoInSeconds: LATELY }),
    );
  }

  function* longPollNotificationsForTesting() {
    while (getCurrentEnvironment() !== ENVIRONMENT.PRODUCTION) {
      yield* delay(AnimationDurations.delayed);
      yield* askAgain();
    }
  }

  yield* takeEvery(getNotificationsForTesting.request, fetch);
  yield* takeEvery(applyNotificationForTesting, applyNotification);
  yield* startAll([longPollNotificationsForTesting]);
}
