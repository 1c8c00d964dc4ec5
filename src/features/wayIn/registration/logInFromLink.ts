import { put, spawn, take } from 'typed-redux-saga';
import { getUserData } from '@/features/profile/user/userSlice';
import { send, ToastType } from '@/notices/toasts';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { currentVisit } from '@/state/visits';
import { forOneUser, select } from '@/state/workers';
import { logInOnceOnline } from './logInWorker';

const signedInAs = (email: string) => `You’re signed in as ${email}`;

function* nameAccount() {
  const { payload } = (yield* take(getUserData.success.type)) as ReturnType<typeof getUserData.success>;
  yield* put(send({ type: ToastType.success, text: signedInAs(payload.email) }));
}

/**
 * Anybody can send somebody a link to an account of his own, and wait for her to connect her bank to it: whoever has
 * followed a link reads where it has led.
 */
export function* logInFromLink(attempt: Parameters<typeof logInOnceOnline>[0]) {
  const visit = currentVisit();
  yield* logInOnceOnline(attempt);
  if (visit !== currentVisit() && (yield* select(isAuthenticatedUser))) yield* spawn(forOneUser(nameAccount));
}
