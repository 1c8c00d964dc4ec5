import { selectHasCreditBuilderCard } from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { findOpenRoute, navigatorNavigate, routeInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';
import { shortDelays } from '@/utils/shortDelays';

type Tabs = { state?: { index?: number; routes: { name: string }[] } };

function isSpendTabBeneath() {
  const tabs = findOpenRoute(({ name }) => name === Routes.ScreenTabNavigator) as Tabs | undefined;
  return tabs?.state?.routes[tabs.state.index ?? 0]?.name === Routes.SpendScreen;
}

/**
 * A link may open the tutorial over anything: it begins again over the tab whose places it points at. Whoever has no
 * card is left there.
 */
export function useSpendTabBeneath() {
  const navigation = useStackNavigation();
  const hasCard = useAppSelector(selectHasCreditBuilderCard);
  useOnOpen(() => {
    if (hasCard && isSpendTabBeneath()) return;
    navigation.navigate(Routes.SpendScreen);
    if (!hasCard) return;
    setTimeout(() => {
      if (routeInFront() !== Routes.SpendScreen) return;
      navigatorNavigate(Routes.CreditBuilderCardSpendTabTutorialScreen);
    }, shortDelays.small);
  });
}
