import { call, take } from 'typed-redux-saga';
import { findOpenRoute, navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { changeConnectionStateAction, navigatorRouteChange } from '@/state/shared/actions';
import { selectNetworkConnected } from '@/state/shared/selectors';
import { select } from '@/state/workers';
import { authenticateLoginAttempt } from '../authentication/sessionWorkers';

const isVerifying = () => Boolean(findOpenRoute(({ name }) => name === Routes.VerifyingEmailScreen));

/**
 * Logs in with a link or a code. Either serves once and is as good later: without a connection it waits for one, unless
 * the user leaves.
 */
export function* logInOnceOnline(attempt: Parameters<typeof authenticateLoginAttempt>[0]) {
  navigatorNavigate(Routes.VerifyingEmailScreen, { isLoggingIn: true });
  for (let hasOpened = isVerifying(); !(yield* select(selectNetworkConnected)); ) {
    yield* take([changeConnectionStateAction.type, navigatorRouteChange.type]);
    if (hasOpened && !isVerifying()) return;
    hasOpened ||= isVerifying();
  }
  yield* call(authenticateLoginAttempt, attempt);
}
