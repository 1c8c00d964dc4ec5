/*
 * Draws the bar of tabs under the signed-in home and switches between them. The navigator's state
 * says which tab is focused, while the store supplies the chat theme and the badge counts; colors,
 * height and labels are derived from these on each render. A tap goes through the navigator's own
 * tabPress event before it navigates, so listeners can stop it.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { CommonActions } from '@react-navigation/native';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TutorialItem } from '@/features/shell/tutorial/TutorialItem';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { selectCurrentChatTheme, selectTabBadges } from '@/state/shared/selectors';
import { Animated } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { NAVIGATION_HEIGHT } from '@/ui/templates/measures';
import { BaseText } from '@/ui/text/BaseText';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { getFontFamily } from '@/ui/text/typefaces';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { TabIcon } from './TabIcon';
import { bottomTabBarOptions } from './tabColours';
import { type TabOption, tabOptions } from './tabOptions';

type Props = MaterialTopTabBarProps & { isHiddenInChat: boolean };

export function BottomTabBar({ state, navigation, isHiddenInChat }: Props) {
  const chatTheme = useAppSelector(selectCurrentChatTheme);
  const badges = useAppSelector(selectTabBadges);
  const { bottom } = useSafeAreaInsets();

  // The navigator gives plain strings; the cast holds because its screens are named from the same
  // route table.
  const focusedRoute = state.routes[state.index]!.name as RouteName;
  const chatActive = focusedRoute === Routes.ChatScreen;
  const colours = bottomTabBarOptions(chatTheme, chatActive);
  // The bar gives way only while the chat is the focused tab; on other tabs the flag has no
  // effect. With a bottom inset of 34 the height is NAVIGATION_HEIGHT + 34, and since a tab is
  // only NAVIGATION_HEIGHT tall, the inset stays empty below it.
  const height = chatActive && isHiddenInChat ? 0 : NAVIGATION_HEIGHT + bottom;

  const open = ({ key, name }: { key: string; name: string }) => {
    // Sent for the focused tab as well, so a screen can react to a second tap although no
    // navigation follows.
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (name !== focusedRoute && !defaultPrevented) {
      // The pager is told not to dismiss the keyboard, so it has to be done here.
      Keyboard.dismiss();
      // The target ties the action to this navigator, so no other one handles the route name.
      navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
    }
  };

  // At height 0 the bar stays mounted, which lets the change of height be animated; it is then
  // hidden from screen readers.
  return (
    <Animated.View
      accessibilityRole="tablist"
      style={[styles.bar, { height, backgroundColor: colours.background }]}
      aria-hidden={height === 0}
    >
      {tabOptions.map((tabOption, index) => {
        // The index also picks the entry in state.routes, so the screens must be registered in the
        // order of tabOptions, as the tab navigator does.
        const { route, label, testID, tutorialId } = tabOption;
        const focused = route === focusedRoute;
        // A count of 0 is treated like none: no badge, and no number in the spoken label.
        const badge = badges[route];
        const face = (
          <Face
            {...{ tabOption, focused, chatActive }}
            tint={focused ? colours.activeTint : colours.inactiveTint}
          />
        );
        return (
          <Touchable
            key={route}
            testID={testID}
            accessibilityRole="tab"
            accessibilityLabel={badge ? `${label}, ${badge} new` : label}
            aria-selected={focused}
            onPress={() => open(state.routes[index]!)}
            style={styles.tab}
          >
            {tutorialId ? <TutorialItem elementId={tutorialId}>{face}</TutorialItem> : face}
            {Boolean(badge) && <Badge amount={badge!} />}
          </Touchable>
        );
      })}
    </Animated.View>
  );
}

type FaceProps = { tabOption: TabOption; focused: boolean; chatActive: boolean; tint: string };

/**
 * The label keeps its size whatever the system's font setting, as the bar has a fixed height.
 */
const Face = ({ tabOption, focused, chatActive, tint }: FaceProps) => (
  <View style={styles.face}>
    <TabIcon {...{ tabOption, focused, chatActive }} />
    <BaseText
      fontFamily={getFontFamily(focused ? TextWeight.SEMIBOLD : TextWeight.MEDIUM)}
      size={11}
      lineHeight={16}
      color={tint}
      allowFontScaling={false}
      numberOfLines={1}
      style={styles.label}
    >
      {tabOption.label}
    </BaseText>
  </View>
);

export const Badge = ({ amount }: { amount: number }) => (
  <View style={styles.badge}>
    <Text size={TextSize.FOOTNOTE} lineHeight={17} weight={TextWeight.BOLD} color={rebrandColors.white}>
      {amount}
    </Text>
  </View>
);

/**
 * The badge starts 6 points right of the tab's middle and grows to the right: in a tab 80 wide it
 * begins at 46.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: rebrandColors.border,
    transitionProperty: 'height',
    transitionDuration: AnimationDurations.short,
  } as object,
  tab: { flex: 1, height: NAVIGATION_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  face: { alignItems: 'center', minWidth: 44 },
  label: { marginTop: 2, textTransform: 'capitalize' },
  badge: {
    position: 'absolute',
    top: 6,
    left: '50%',
    marginLeft: 6,
    minWidth: 17,
    height: 17,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: 'center',
    backgroundColor: rebrandColors.red,
  },
});
