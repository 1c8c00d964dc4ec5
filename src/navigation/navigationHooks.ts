import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { useStartRenderFlow } from '@/analytics/renderProfiler';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { useNewest } from '@/utils/hooks';
import type { NavigatorState } from './navigationService';
import type { ParamsOf, RouteName } from './routes';

type Go = <Name extends RouteName>(route: Name, params?: ParamsOf<Name>) => void;

/** A screen's way to others: "navigate" goes back to a route that is open, and finds the pages of the tabs. */
export type StackNavigation = Omit<
  StackNavigationProp<Record<string, any>>,
  'navigate' | 'push' | 'replace'
> &
  Record<'navigate' | 'push' | 'replace', Go>;

/**
 * What a screen receives: `ScreenProps<'TransactionScreen'>`. Links and pushes open any route by its name alone, so each
 * of its parameters may be missing.
 */
export type ScreenProps<Name extends RouteName = RouteName> = {
  navigation: StackNavigation;
  route: { key: string; name: RouteName; params: Partial<ParamsOf<Name>> | undefined };
};

export const useStackNavigation = () => useNavigation<StackNavigation>();

/** Whenever the page comes to the front, and once for each time: React may take effects down and up again in between. */
export function useOnFocus(onFocus: () => void) {
  const navigation = useStackNavigation();
  const newest = useNewest(onFocus);
  const isInFront = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (!isInFront.current) newest.current();
      return () => {
        isInFront.current = navigation.isFocused();
      };
    }, [navigation]),
  );
}

/** However a page goes, also by the phone's own back. A log-out is no answer to what it asked. */
export function useOnLeave(onLeave: () => void) {
  const navigation = useStackNavigation();
  const leave = useEffectEvent(() => {
    if (isAuthenticatedUser(getState())) onLeave();
  });
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);
}

/** Only what the page itself offers leads on: its back and the phone's own do nothing. */
export function useBlockedBack(isBlocked: boolean) {
  const navigation = useStackNavigation();
  useEffect(() => {
    if (!isBlocked) return;
    navigation.setOptions({ gestureEnabled: false });
    const stop = navigation.addListener('beforeRemove', event => {
      if (event.data.action.type === 'GO_BACK') event.preventDefault();
    });
    return () => {
      stop();
      navigation.setOptions({ gestureEnabled: true });
    };
  }, [navigation, isBlocked]);
}

/**
 * The phone's back does what the page's own arrow or button does. A swipe could show another page than that, and is off.
 */
export function useBackAs(goBack: () => void) {
  const navigation = useStackNavigation();
  const press = useEffectEvent(goBack);
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: false });
    return navigation.addListener('beforeRemove', event => {
      const { type, source } = event.data.action;
      // What a page itself asks for names the page: its arrow has been pressed, and may only go back.
      if (type !== 'GO_BACK' || source) return;
      event.preventDefault();
      press();
    });
  }, [navigation]);
}

/** The screen on which the user acted. */
type Context = { source: RouteName };

/** Navigates, and measures from the press how long the other screen takes to draw. */
export function useProfiledNavigation() {
  const navigation = useStackNavigation();
  const startFlow = useStartRenderFlow();

  return useMemo(() => {
    const profiled =
      (go: Go) =>
      <Name extends RouteName>(context: Context, route: Name, params?: ParamsOf<Name>) => {
        startFlow(context);
        go(route, params);
      };
    return {
      navigate: profiled(navigation.navigate),
      push: profiled(navigation.push),
      replace: profiled(navigation.replace),
      reset: (context: Context, state: NavigatorState) => {
        startFlow(context);
        navigation.reset(state);
      },
    };
  }, [navigation, startFlow]);
}

/** For a screen that dispatches an action whose worker navigates: to be called just before. */
export function useProfiledDispatchedNavigation(source: RouteName) {
  const startFlow = useStartRenderFlow();
  return useCallback(() => startFlow({ source }), [startFlow, source]);
}
