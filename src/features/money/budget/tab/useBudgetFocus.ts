import { useCallback, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { FeatureFlag } from '@/config/features';
import { useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectHasFeatureFlag } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { logThenRequestUpsellDrawerStatus, setIsGraphVisible, setUpsellDrawer } from '../budgetActions';
import { UpsellDrawer } from '../budgetEnums';
import { getUpsellDrawerRoute } from '../budgetHelpers';
import { selectIsGraphVisible, selectUpsellDrawer } from '../budgetSelectors';

/** What happens each time the user comes to the Budget tab: the coins fall, and a drawer that is due opens. */
export function useBudgetFocus() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { height } = useWindowDimensions();

  /** Drawers leave the graph in view where they can. */
  const spaceBelowGraph = useRef(0);
  const measureGraph = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    spaceBelowGraph.current = height - layout.y - layout.height;
  };

  const opened = useRef<string>(undefined);
  // A drawer that closes has just said so: what was drawn last may not know yet.
  const openDrawer = useCallback(() => {
    const state = getState();
    const drawer = selectUpsellDrawer(state);
    const hasAll = selectHasFeatureFlag(state, FeatureFlag.BUDGET_REPEAT_VISIT_DRAWERS);
    const route = hasAll || drawer === UpsellDrawer.PREVIEW ? getUpsellDrawerRoute(drawer) : undefined;
    if (!route || !navigation.isFocused()) return;
    opened.current = drawer ?? undefined;
    navigation.navigate(route, { height: spaceBelowGraph.current });
  }, [navigation]);

  useOnFocus(() => {
    if (!selectIsGraphVisible(getState())) dispatch(setIsGraphVisible(true));
    // One that couldn't be drawn has gone without a word, and would come back for ever.
    if (opened.current && opened.current === selectUpsellDrawer(getState())) dispatch(setUpsellDrawer());
    opened.current = undefined;
    openDrawer();
    dispatch(logThenRequestUpsellDrawerStatus());
  });
  const drawer = useAppSelector(selectUpsellDrawer);
  useEffect(() => {
    if (drawer) openDrawer();
  }, [drawer, openDrawer]);

  return { measureGraph };
}
