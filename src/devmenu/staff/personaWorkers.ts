import { call, put } from 'typed-redux-saga';
import { setIsOnboarding } from '@/features/wayIn/registration/registrationSlice';
import { findOpenRoute, navigatorReset, pageInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { send } from '@/notices/toasts';
import { lifecycle } from '@/platform/lifecycle';
import { logOut, setAppsFlyerId, setAuthenticated, userChanged } from '@/state/shared/actions';
import { selectAppsFlyerId } from '@/state/shared/selectors';
import { startUpSteps } from '@/state/startUpSteps';
import { currentVisit } from '@/state/visits';
import { select } from '@/state/workers';
import {
  type createCustomPersona,
  type createPersona,
  setLoadingPersona,
  setPawGateisLoggedIn,
} from '../pawGateActions';
import { selectAdminUserEmail } from '../pawGateSlice';
import { menuApi } from './menuApi';
import { pawGateCopy as copy } from './pawGateCopy';

/** Whoever has come by these adverts connects a bank first. */
const onboarded = [
  'fresh-user-with-salary-advance-attribution',
  'fresh-user-with-credit-builder-card-attribution',
];

/** Nothing of the worker that asks for it runs after this. */
export function* restartApp() {
  yield* call(startUpSteps.endLeaving);
  yield* call(lifecycle.restart);
}

/** Makes room for somebody new, who counts as signed in from here on: their session comes with the creation. */
function* becomeSomebodyElse(isOnboarding?: boolean) {
  yield* put(logOut.request({ restartApp: false }));
  // A log-out leaves what a visitor goes on with: it is not this person's.
  yield* put(userChanged());
  yield* put(setAuthenticated(true));
  yield* put(setPawGateisLoggedIn(true));
  if (isOnboarding) yield* put(setIsOnboarding(true));
}

/** Whether somebody has signed in since, whom a creation that ends late must leave alone. */
const watchVisit = () => {
  const visit = currentVisit();
  return () => visit !== currentVisit();
};

/** Nobody is signed in any more: the way back from the menu leads to the introduction, and to no page of a user's. */
export function* endAsVisitor() {
  yield* put(setAuthenticated(false));
  yield* put(setPawGateisLoggedIn(false));
  // Or whoever signs in next would be sent to connect a bank.
  yield* put(setIsOnboarding(false));
  const introduction = Routes.IntroductionScreen;
  const page = findOpenRoute(({ key, name }) => key === pageInFront() && name !== introduction);
  navigatorReset(
    page
      ? { index: 1, routes: [{ name: introduction }, page] }
      : { index: 0, routes: [{ name: introduction }] },
  );
}

function* fail() {
  yield* endAsVisitor();
  yield* put(send({ text: copy.FAILED_PERSONA }));
}

export function* handleCreatePersona({ payload: persona }: ReturnType<typeof createPersona>) {
  yield* put(setLoadingPersona(true));
  // The log-out forgets it.
  const appsFlyerId = yield* select(selectAppsFlyerId);
  yield* becomeSomebodyElse(onboarded.includes(persona.slug));
  if (appsFlyerId) yield* put(setAppsFlyerId(appsFlyerId));

  const isOver = watchVisit();
  const { success } = yield* call(menuApi.createPersona, persona, yield* select(selectAdminUserEmail));
  if (success) return yield* restartApp();
  if (!isOver()) yield* fail();
  yield* put(setLoadingPersona(false));
}

export function* handleCreateCustomPersona({ payload: values }: ReturnType<typeof createCustomPersona>) {
  yield* put(setLoadingPersona(true));
  yield* becomeSomebodyElse(values.nativeOptions.setIsOnboarding);

  const isOver = watchVisit();
  const { success } = yield* call(menuApi.createCustomPersona, values, yield* select(selectAdminUserEmail));
  if (success) return yield* restartApp();
  if (!isOver()) yield* fail();
  yield* put(setLoadingPersona(false));
}
