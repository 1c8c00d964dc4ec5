/*
 * On focus it marks the graph as visible and asks for the status of the upsell drawer. The answer
 * comes back through the store, and a separate effect then opens the drawer's route with the room
 * measured below the graph. The screen has to put measureGraph on the graph's layout event, or
 * that height stays 0.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { FeatureFlag } from '@/config/features';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { logThenRequestUpsellDrawerStatus, setIsGraphVisible } from '../budgetActions';
import { UpsellDrawer } from '../budgetEnums';
import { getUpsellDrawerRoute } from '../budgetHelpers';
import { selectIsGraphVisible, selectUpsellDrawer } from '../budgetSelectors';

/** What happens each time the user comes to the Budget tab: the coins fall, and a drawer that is due opens. */
export function useBudgetFocus() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isFocused = useIsFocused();
  const { height } = useWindowDimensions();
  const isGraphVisible = useAppSelector(selectIsGraphVisible);
  const drawer = useAppSelector(selectUpsellDrawer);
  const hasRepeatVisitDrawers = useIsInFeatureFlag(FeatureFlag.BUDGET_REPEAT_VISIT_DRAWERS);

  /** Drawers leave the graph in view where they can. */
  const spaceBelowGraph = useRef(0);
  const measureGraph = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // In a window 800 high, a graph at 100 that is 300 high leaves 400. A ref holds it, so
    // measuring causes no render and doesn't run the effect again.
    spaceBelowGraph.current = height - layout.y - layout.height;
  };

  useFocusEffect(
    useCallback(() => {
      if (!isGraphVisible) dispatch(setIsGraphVisible(true));
    }, [isGraphVisible, dispatch]),
  );
  useEffect(() => {
    // Without the flag, PREVIEW is the one drawer that may open.
    const mayOpen = hasRepeatVisitDrawers || drawer === UpsellDrawer.PREVIEW;
    // A drawer that becomes due while another screen is in front waits for the focus.
    const route = isFocused && mayOpen && getUpsellDrawerRoute(drawer);
    if (route) navigation.navigate(route, { height: spaceBelowGraph.current });
  }, [isFocused, drawer, hasRepeatVisitDrawers, navigation]);
  // The void matters: a focus effect may return only a cleanup function or nothing.
  useFocusEffect(useCallback(() => void dispatch(logThenRequestUpsellDrawerStatus()), [dispatch]));

  return { measureGraph };
}
