import { type RouteProp, useRoute } from '@react-navigation/native';
import { setIsOnboarding, setIsUpselling } from '@/features/wayIn/registration/registrationSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';

/**
 * While somebody signs up there is no screen to go back to: who leaves ends the onboarding and lands on the tabs.
 * Nothing for everybody else.
 */
export function useLeaveForLater() {
  const { params } = useRoute<RouteProp<Record<string, { isRegistrationFlow?: boolean } | undefined>>>();
  const navigation = useStackNavigation();
  const dispatch = useAppDispatch();
  if (!params?.isRegistrationFlow) return undefined;

  return () => {
    dispatch(setIsUpselling(false));
    dispatch(setIsOnboarding(false));
    navigation.reset({ index: 0, routes: [{ name: Routes.ScreenTabNavigator }] });
  };
}
