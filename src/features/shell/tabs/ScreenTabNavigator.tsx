import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useMemo, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { isNavigationDisabled } from '@/features/assistant/chat/state/selectors';
import { PlusAttentionRequired } from '@/features/shell/notifications/attention/PlusAttentionRequired';
import { selectShowNotificationCenter } from '@/features/shell/notifications/center/notificationsCenterSlice';
import { getScreen, Section } from '@/navigation/joinedFeatures';
import { pagerPage } from '@/navigation/PagerPage';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { rebrandColors } from '@/ui/tokens/colors';
import { heightOf } from '@/utils/heightOf';
import { BottomTabBar } from './BottomTabBar';
import { selectInitialTab } from './initialTab';
import { tabOptions } from './tabOptions';
import { useTabsAhead } from './useTabsAhead';

const Tab = createMaterialTopTabNavigator();
const initialLayout = { width: Dimensions.get('window').width };

const tabs = tabOptions.map(({ route }) => (
  <Tab.Screen key={route} name={Routes[route]} getComponent={() => getScreen(route)} />
));

/** The signed-in home: five tabs, and above them what needs the user's attention. */
export default function ScreenTabNavigator() {
  useTabsAhead();
  const initialTab = useAppSelector(selectInitialTab);
  const isHiddenInChat = useAppSelector(isNavigationDisabled);
  const hasNotificationCenter = useAppSelector(selectShowNotificationCenter);
  const insets = useSafeAreaInsets();
  // A notice that moves the tabs down keeps them clear of the status bar by itself.
  const [noticeHeight, setNoticeHeight] = useState(0);
  const [coveredHeight, setCoveredHeight] = useState(0);
  const tabInsets = useMemo(
    () => ({ ...insets, top: Math.max(insets.top - noticeHeight, coveredHeight, 0) }),
    [insets, noticeHeight, coveredHeight],
  );

  return (
    <View style={styles.page}>
      <View style={styles.notices} onLayout={heightOf(setNoticeHeight)}>
        <PlusAttentionRequired onCover={setCoveredHeight} />
        {hasNotificationCenter && <Section name="NotificationWrapper" />}
      </View>
      <SafeAreaInsetsContext value={tabInsets}>
        <Tab.Navigator
          initialRouteName={initialTab}
          backBehavior="initialRoute"
          tabBarPosition="bottom"
          tabBar={props => <BottomTabBar {...props} isHiddenInChat={isHiddenInChat} />}
          initialLayout={initialLayout}
          screenLayout={pagerPage}
          // The pager would take it away from a screen that lies over the tabs.
          keyboardDismissMode="none"
          // A tab's page is made when it is first looked at: the start pays for one.
          screenOptions={{ swipeEnabled: false, animationEnabled: false, lazy: true }}
        >
          {tabs}
        </Tab.Navigator>
      </SafeAreaInsetsContext>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: rebrandColors.white },
  notices: { zIndex: 1 },
});
