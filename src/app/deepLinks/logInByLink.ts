import { delay } from 'typed-redux-saga';
import { selectUserData } from '@/features/profile/user/userSlice';
import { logInFromLink } from '@/features/wayIn/registration/logInFromLink';
import { navigationIsReadyRef } from '@/navigation/navigationRefs';
import { findOpenRoute, navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { select } from '@/state/workers';

const copy = {
  QUESTION: (email: string) =>
    `You’re signed in${email && ` as ${email}`}. This link may open somebody else’s account: only go on if you asked for it.`,
  YES: 'Switch accounts',
  NO: 'Stay signed in',
};
const LOOK_EVERY = 200;

/** After a log-out without a restart the app is no less open than before. */
const isStarting = () =>
  !navigationIsReadyRef.current || findOpenRoute(({ name }) => name === Routes.SplashScreen);

/** Whoever closes the question in any other way says no, too. */
function* wantsToSwitch() {
  // A link may have started the app: the question comes once there is a page to stay on.
  for (; isStarting(); ) yield* delay(LOOK_EVERY);

  let isConfirmed = false;
  const onConfirm = () => {
    isConfirmed = true;
  };
  const { email } = yield* select(selectUserData);
  navigatorNavigate(Routes.ConfirmDrawer, {
    subtitle: copy.QUESTION(email),
    loggedSubtitle: copy.QUESTION(''),
    confirmText: copy.YES,
    cancelText: copy.NO,
    onConfirm,
  });
  do yield* delay(LOOK_EVERY);
  while (findOpenRoute(({ params }) => params?.onConfirm === onConfirm));
  return isConfirmed;
}

/** Nobody's account is left without a question: the link may come from somebody who wants to see another's money. */
export function* logInByLink(attempt: Parameters<typeof logInFromLink>[0]) {
  if ((yield* select(isAuthenticatedUser)) && !(yield* wantsToSwitch())) return;
  yield* logInFromLink(attempt);
}
