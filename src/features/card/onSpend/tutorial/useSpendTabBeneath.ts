import { useStackNavigation } from '@/navigation/navigationHooks';
import { findOpenRoute, navigatorNavigate, routeInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useOnOpen } from '@/utils/hooks';
import { shortDelays } from '@/utils/shortDelays';

type Tabs = { state?: { index?: number; routes: { name: string }[] } };

function isSpendTabBeneath() {
  const tabs = findOpenRoute(({ name }) => name === Routes.ScreenTabNavigator) as Tabs | undefined;
  return tabs?.state?.routes[tabs.state.index ?? 0]?.name === Routes.SpendScreen;
}

/** A link may open the tutorial over anything: it begins again over the tab whose places it points at. */
export function useSpendTabBeneath() {
  const navigation = useStackNavigation();
  useOnOpen(() => {
    if (isSpendTabBeneath()) return;
    navigation.navigate(Routes.SpendScreen);
    setTimeout(() => {
      if (routeInFront() !== Routes.SpendScreen) return;
      navigatorNavigate(Routes.CreditBuilderCardSpendTabTutorialScreen);
    }, shortDelays.small);
  });
}
