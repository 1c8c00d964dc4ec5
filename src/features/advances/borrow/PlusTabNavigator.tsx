/*
 * Decides what the Borrow tab renders from one set of facts: a pager of inner pages inside a
 * shared frame, a section for people without a plan, or the discover screen. The rules choose both
 * the branch and the page list. The navigator then keeps which page is open, and its layout
 * callback hands that state to the frame together with its own navigate, so a press on a tab goes
 * through the navigator and comes back as new state.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useMemo } from 'react';
import { Dimensions } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getScreen, Section } from '@/navigation/joinedFeatures';
import { pagerPage } from '@/navigation/PagerPage';
import { type RouteKey, Routes, sideways } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { chooseBorrowTab, chooseInnerPages } from './borrowRules';
import { PlusTabScreenTemplate } from './PlusTabScreenTemplate';
import { useBorrowFacts } from './useBorrowFacts';

const Pages = createMaterialTopTabNavigator();
/**
 * Read once when the module loads, so it is no more than a starting width that the pager can lay
 * out with before it has measured itself.
 */
const initialLayout = { width: Dimensions.get('window').width };

/** The Borrow tab: for everybody what there is for them. */
export default function PlusTabNavigator() {
  const facts = useBorrowFacts();
  const tab = chooseBorrowTab(facts);
  if (tab === 'pages') return <FramedPages pages={chooseInnerPages(facts)} />;
  if (tab === 'plans') return <Section name="BorrowTabUnsubscribed" />;
  const DiscoverScreen = getScreen(Routes.DiscoverScreen);
  return <DiscoverScreen />;
}

function FramedPages({ pages }: { pages: RouteKey[] }) {
  const dispatch = useAppDispatch();
  // The rules build a new array on each render, which would defeat the memo. The joined string is
  // equal for the same routes in the same order, so the screen elements are kept; it relies on
  // route keys that contain no comma.
  const list = pages.join();
  const screens = useMemo(
    () =>
      (list.split(',') as RouteKey[]).map(key => (
        <Pages.Screen key={key} name={Routes[key]} getComponent={() => getScreen(key)} />
      )),
    [list],
  );

  const openSettings = () => {
    logEventDeprecated(AnalyticEvents.BORROW_TAB_HEADER_GEAR_ICON_TAPPED);
    const url = externalLinks(externalURL.SUBSCRIPTION);
    dispatch(openWebviewURL({ url, ...sideways }));
  };

  return (
    <Pages.Navigator
      screenLayout={pagerPage}
      // The frame reads which page is open where the navigator keeps it, however the user got there.
      layout={({ state, navigation, children }) => (
        <PlusTabScreenTemplate
          pages={state.routeNames}
          page={state.routes[state.index]!.name}
          onTabPress={navigation.navigate}
          onHeaderIconPress={openSettings}
        >
          {children}
        </PlusTabScreenTemplate>
      )}
      tabBar={() => null}
      initialLayout={initialLayout}
      // The pager would take it away from a screen that lies over the tabs.
      keyboardDismissMode="none"
      screenOptions={{ swipeEnabled: false, animationEnabled: false, lazy: true }}
    >
      {screens}
    </Pages.Navigator>
  );
}
