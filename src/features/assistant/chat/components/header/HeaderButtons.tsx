/*
 * Draws the round header buttons that lead from the chat to notifications, referrals and the
 * profile. Each component gets its own navigation and hands its press to an ActionButton, so they
 * share no state, only the styles below. Their places follow from the button size and padding in
 * chatConfig together with TOUCH, so a change to one of these moves the buttons in relation to
 * each other.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LineIconName } from '@/ui/icons/LineIconName';
import { colorRoles } from '@/ui/tokens/colors';
import { chatConfig } from '../../chatConfig';

const { actionButtonSize: SIZE, actionButtonPadding: PADDING } = chatConfig;

/** Left of the profile's button. */
export function OpenNotificationCenterButton({ hasNotification }: { hasNotification: boolean }) {
  const navigation = useStackNavigation();
  const open = () => {
    // Logged before navigating, with the same flag that draws the dot, so the event tells what the
    // user saw when pressing.
    logEventDeprecated(AnalyticEvents.NOTIFICATION_BULB_PRESSED, { hasNotifications: hasNotification });
    navigation.navigate(Routes.NotificationsCenterScreen, sideways);
  };
  // With a size of 40 and a padding of 16, the profile's box would cover 10 to 62 points from the
  // right edge, and this one would begin at 72. The two areas stay apart as long as PADDING is
  // larger than TOUCH.
  return (
    <ActionButton
      isTopRight
      icon={{ name: LineIconName.NOTIFICATION_DEFAULT, color: colorRoles.content.accent }}
      accessibilityLabel="Notifications"
      accessibilityHint={hasNotification ? 'New items' : ''}
      hasNotification={hasNotification}
      notificationHasExclamationMark
      notificationStyle={styles.dot}
      onPress={open}
      iconWrapperStyle={styles.circle}
      style={[styles.button, { right: SIZE + 2 * PADDING }]}
    />
  );
}

export function OpenReferralsButton() {
  const navigation = useStackNavigation();
  // TOUCH is taken off the offset because the button's own padding adds it again: the visible
  // circle ends up exactly PADDING from the edge.
  return (
    <ActionButton
      isTopLeft
      icon={{ name: LineIconName.PRESENT, color: colorRoles.content.accent }}
      accessibilityLabel="Refer a friend"
      onPress={() => navigation.navigate(Routes.ReferralsScreen)}
      iconWrapperStyle={styles.circle}
      style={[styles.button, { left: PADDING - TOUCH }]}
    />
  );
}

export function OpenProfile() {
  const navigation = useStackNavigation();
  return (
    <ActionButton
      isTopRight
      icon={{ name: LineIconName.USER_PROFILE, color: colorRoles.content.accent }}
      accessibilityLabel="Profile"
      onPress={() => navigation.navigate(Routes.ProfileSettingsModal)}
      iconWrapperStyle={styles.circle}
      style={[styles.button, { right: PADDING - TOUCH }]}
    />
  );
}

/** Around the circle, so that a finger finds it. */
const TOUCH = 6;

/**
 * The radius of half the size keeps the circle round whatever size the config gives; the dot does
 * the same with 14 and 7.
 */
const styles = StyleSheet.create({
  button: { padding: TOUCH, zIndex: 1 },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorRoles.background.primary,
  },
  dot: { top: 6, right: 6, width: 14, height: 14, borderRadius: 7 },
});
