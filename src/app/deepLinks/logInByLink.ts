import { delay, put, spawn, take } from 'typed-redux-saga';
import { send, ToastType } from '@/features/notices/toasts';
import { logInOnceOnline } from '@/features/registration/logInWorker';
import { getUserData, selectUserData } from '@/features/user/userSlice';
import { findOpenRoute, navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { startSplashAnimation } from '@/state/shared/actions';
import { isAuthenticatedUser, selectAppIsReady } from '@/state/shared/selectors';
import { currentVisit } from '@/state/visits';
import { forOneUser, select } from '@/state/workers';
import { shortDelays } from '@/utils/shortDelays';

const copy = {
  QUESTION: (email: string) =>
    `You’re signed in${email && ` as ${email}`}. This link may open somebody else’s account: only go on if you asked for it.`,
  YES: 'Switch accounts',
  NO: 'Stay signed in',
  SIGNED_IN: (email: string) => `You’re signed in as ${email}`,
};
const LOOK_EVERY = 200;

/** Whoever closes the question in any other way says no, too. */
function* wantsToSwitch() {
  // A link may have started the app: the question comes once there is a page to stay on.
  if (!(yield* select(selectAppIsReady))) {
    yield* take(startSplashAnimation.type);
    yield* delay(shortDelays.small);
  }

  let isConfirmed = false;
  const onConfirm = () => {
    isConfirmed = true;
  };
  const { email } = yield* select(selectUserData);
  navigatorNavigate(Routes.ConfirmDrawer, {
    subtitle: copy.QUESTION(email),
    confirmText: copy.YES,
    cancelText: copy.NO,
    onConfirm,
  });
  do yield* delay(LOOK_EVERY);
  while (findOpenRoute(({ params }) => params?.onConfirm === onConfirm));
  return isConfirmed;
}

function* nameAccount() {
  const { payload } = (yield* take(getUserData.success.type)) as ReturnType<typeof getUserData.success>;
  yield* put(send({ type: ToastType.success, text: copy.SIGNED_IN(payload.email) }));
}

/**
 * Anybody can send somebody a link to his own account, and wait for her to connect her bank to it: nobody's account is
 * left without a question, and whoever has followed a link reads where it has led.
 */
export function* logInByLink(attempt: Parameters<typeof logInOnceOnline>[0]) {
  if ((yield* select(isAuthenticatedUser)) && !(yield* wantsToSwitch())) return;
  const visit = currentVisit();
  yield* logInOnceOnline(attempt);
  if (visit !== currentVisit() && (yield* select(isAuthenticatedUser))) yield* spawn(forOneUser(nameAccount));
}
