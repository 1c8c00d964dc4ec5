/*
 * Draws the root of the app: the store, the stored state, the fonts and the gesture root wrap one
 * navigation container. On import it joins the features and starts to load the splash screen,
 * ahead of the first render. The navigator mounts only once the stored state is read and the fonts
 * are there. When it is ready, the splash is hidden first, and then a flag and an action tell the
 * rest of the app. Later route changes go to the store and, where it is switched on, to the
 * session recorder.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import type { Persistor } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { ProfilerWrapper } from '@/analytics/ProfilerWrapper';
import { buildConfig } from '@/config/buildConfig';
import { setLastVisitedRoute } from '@/devmenu/pawGateActions';
import { usePlaidTracker } from '@/features/money/bankConnect/usePlaidTracker';
import { Notification } from '@/features/shell/notifications/Notification';
import { joinFeatures, prepareScreen } from '@/navigation/joinedFeatures';
import { navigationIsReadyRef, navigationRef } from '@/navigation/navigationRefs';
import { navigatorNavigate } from '@/navigation/navigationService';
import { RootSwitchNavigator } from '@/navigation/RootSwitchNavigator';
import { type RouteName, Routes } from '@/navigation/routes';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { splash } from '@/platform/splash';
import { typefaces } from '@/platform/typefaces';
import { navigationReady, navigatorRouteChange } from '@/state/shared/actions';
import { dispatch, getState } from '@/state/store';
import { fonts } from '@/ui/fonts';
import { setStatusToLight } from '@/ui/statusBar';
import { timeout } from '@/utils/timeout';
import { ConfettiBlast } from './ConfettiBlast';
import { allFeatures } from './composition';
import { GestureRoot } from './GestureRoot';
import { useCustomerIO } from './useCustomerIO';
import { useScreenshotTracker } from './useScreenshotTracker';

// Runs on import, so that the features are joined before a screen is asked for, here or by the
// navigator.
joinFeatures(allFeatures);
// It comes while the stored state is read.
prepareScreen(Routes.SplashScreen).catch(() => {});

// Screens draw their own backgrounds.
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

// A browser's title bar names the app, not its routes.
const documentTitle = { formatter: () => 'Fenu' };

/** What has not gone by then holds nothing up. */
const LONGEST_HIDING = 1000;

/**
 * Only the text "false" switches recording off; a plain truth test would take that text for a yes.
 */
const isRecording = () => buildConfig.SMART_LOOK_KEY !== 'false';

export function App({ store, persistor }: { store: Store; persistor: Persistor }) {
  const hasFonts = typefaces.useLoaded(fonts);
  useScreenshotTracker();
  useCustomerIO();
  usePlaidTracker();
  // A ref and not state: it changes with the route, and must not draw the whole tree again.
  const previousRoute = useRef<RouteName | undefined>(undefined);

  useEffect(() => {
    // Until the first route says otherwise.
    setStatusToLight();
    if (isRecording()) sessionRecorder.start(buildConfig.SMART_LOOK_KEY);
    // The ref outlives this component, so without this it would still say ready after the
    // container is gone.
    return () => {
      navigationIsReadyRef.current = false;
    };
  }, []);

  const onReady = async () => {
    // Hiding that takes 300 ms holds this up for 300 ms; hiding that hangs, for 1000. A failure
    // counts as done, or the three steps below would never run.
    await Promise.race([splash.hide().catch(() => {}), timeout(LONGEST_HIDING)]);
    // Set before the dispatch, so that whatever answers the action already finds the flag true.
    navigationIsReadyRef.current = true;
    dispatch(navigationReady());
    logEventDeprecated(AnalyticEvents.APP_NAVIGATION_READY);
  };

  const onStateChange = () => {
    const route = navigationRef.current?.getCurrentRoute();
    const routeName = route?.name as RouteName | undefined;
    // The tabs are no page of their own: the one that they open on follows.
    if (routeName === Routes.ScreenTabNavigator) return;
    const previousRouteName = previousRoute.current;
    // Stored before the next check, so a change without a route clears it. The return for the tabs
    // comes earlier and leaves it alone: chat, tabs, savings is reported as chat to savings.
    previousRoute.current = routeName;
    // A change of parameters alone keeps the name and is not reported.
    if (!routeName || routeName === previousRouteName) return;

    dispatch(navigatorRouteChange({ routeName, previousRouteName, params: route?.params }));
    if (buildConfig.PAW_GATE && getState().pawGate.showDevQuickLinks && routeName !== Routes.ChatScreen) {
      dispatch(setLastVisitedRoute(routeName));
    }
    if (isRecording()) {
      sessionRecorder.leaveScreen(previousRouteName ?? '');
      sessionRecorder.enterScreen(routeName);
    }
  };

  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <ProfilerWrapper>
          <PersistGate persistor={persistor}>
            {hasFonts && (
              <GestureRoot style={styles.fill}>
                <Notification />
                <NavigationContainer
                  ref={navigationRef}
                  theme={theme}
                  documentTitle={documentTitle}
                  onReady={onReady}
                  onStateChange={onStateChange}
                  onUnhandledAction={redirectToUnknownRoute}
                >
                  <RootSwitchNavigator />
                  <ConfettiBlast />
                </NavigationContainer>
              </GestureRoot>
            )}
          </PersistGate>
        </ProfilerWrapper>
      </Provider>
    </SafeAreaProvider>
  );
}

/** Only an action that names a route asks for a newer app: a "back" on the only route does not. */
const redirectToUnknownRoute = ({ payload }: Readonly<{ payload?: { name?: string } }>) => {
  // Without the second test, an unhandled move to the unknown route would lead back here again and
  // again.
  if (payload?.name && payload.name !== Routes.Unknown) navigatorNavigate(Routes.Unknown);
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
