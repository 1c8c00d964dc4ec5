import { navigationRef } from '@/navigation/navigationRefs';
import {
  findOpenRoute,
  type NavigatorState,
  navigatorRemoveWhere,
  navigatorReset,
} from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';

/** The pages on which somebody waits to be logged in. */
const logInPages: RouteName[] = [
  Routes.VerifyingEmailScreen,
  Routes.EmailVerificationSucessScreen,
  Routes.EmailVerificationFailureScreen,
  Routes.TwoFAEnterCodeScreen,
];

/**
 * Somebody else uses the app from here on: of the pages that are open only the log-in's own stay. What the former user
 * had typed on the others would go out in the new one's name.
 */
export function leaveFormerPages(home: 'ScreenTabNavigator' | 'IntroductionScreen') {
  const open = (navigationRef.getRootState()?.routes ?? []) as NavigatorState['routes'];
  // The start itself puts the first page in the place of the splash.
  if (!open.length || open[0]?.name === Routes.SplashScreen) return;
  const own = open.filter(({ name }) => logInPages.includes(name));
  navigatorReset({ index: own.length, routes: [{ name: home }, ...own] });
}

/** A log-in has come to nothing: back to the page on which it began. Says whether there is one. */
export function closeLogInPages() {
  const isLogIn = ({ name }: { name: string }) => logInPages.some(page => page === name);
  const before = findOpenRoute(route => !isLogIn(route));
  if (before) navigatorRemoveWhere(isLogIn);
  return before !== undefined;
}
