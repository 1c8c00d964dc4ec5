import { createNavigationContainerRef } from '@react-navigation/native';
import { type RouteName, Routes } from './routes';

/** The one navigation container, for code that has no screen of its own. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

/** True while the container takes commands; the root component sets it. */
export const navigationIsReadyRef: { current: boolean | null } = { current: null };

export const getInitialRoute = (
  isAuthenticated: boolean,
  isOnboarding: boolean,
  deletionExpired: boolean,
  deletionPending: boolean,
): { routeName: RouteName; params?: object } => {
  if (!isAuthenticated) return { routeName: Routes.IntroductionScreen };
  if (isOnboarding) return { routeName: Routes.BankConnect, params: { isRegistrationFlow: true } };
  if (deletionPending) return { routeName: Routes.PendingDeletionScreen };
  if (deletionExpired) return { routeName: Routes.IntroductionScreen };
  return { routeName: Routes.ScreenTabNavigator };
};
