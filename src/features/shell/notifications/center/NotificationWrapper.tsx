import isDeepEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { CSSStyle } from 'react-native-reanimated';
import { RenderEvents } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { useAppSelector } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Spacing } from '@/ui/tokens/spacing';
import { heightOf } from '@/utils/heightOf';
import { useOnChange } from '@/utils/hooks';
import { BORDER_RADIUS, NotificationCard } from './NotificationCard';
import { BaseNotificationItemAppLocation } from './notificationItem';
import { selectUrgentNotification } from './notificationsCenterSlice';

const { normal, tiny } = AnimationDurations;

/**
 * The most urgent notification, over the tabs. The card slides down and then the pages make room for it; on the way out
 * it is the other way round. Another one comes when the old one has gone.
 */
export default function NotificationWrapper() {
  const notification = useAppSelector(selectUrgentNotification);
  const [shown, setShown] = useState(notification);
  const [height, setHeight] = useState(0);
  const { top } = useSafeArea();
  const isCurrent = isDeepEqual(shown, notification);
  const isOpen = height > 0 && isCurrent;

  useEffect(() => {
    if (isCurrent) return;
    const timer = setTimeout(
      () => {
        // A card is measured as it comes: the next one needs a place of its own.
        setShown(height > 0 ? undefined : notification);
        setHeight(0);
      },
      height > 0 ? normal + tiny : 0,
    );
    return () => clearTimeout(timer);
  }, [isCurrent, notification, height]);

  useOnChange(() => {
    logEvent({
      component: 'NotificationBar',
      renderEvent: RenderEvents.RENDERED,
      extra: {
        visibleNotification: shown,
        notification,
        notificationDisplayText: notification?.displayText,
      },
    });
  }, [shown]);

  const delays = isOpen ? [tiny, 0] : [0, tiny];
  return (
    <Animated.View
      style={[
        styles.bar,
        moving('height', delays[0]!),
        // The card may cover the room that pages leave for the status bar, and no more.
        { height: isOpen ? height - Math.min(2 * BORDER_RADIUS, top) : 0 },
      ]}
    >
      {shown && (
        <Animated.View
          style={[
            styles.card,
            moving('transform', delays[1]!),
            { transform: [{ translateY: isOpen ? height : 0 }] },
          ]}
        >
          <NotificationCard
            notification={shown}
            appLocation={BaseNotificationItemAppLocation.NOTIFICATION_BAR}
            style={[styles.square, sharedStyles.shadow.dropShadow, { paddingTop: top + Spacing.S }]}
            onLayout={heightOf(setHeight)}
          />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const moving = (property: 'height' | 'transform', delay: number): CSSStyle<ViewStyle> => ({
  transitionProperty: property,
  transitionDuration: normal,
  transitionDelay: delay,
  transitionTimingFunction: 'ease-out',
});

const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  card: { position: 'absolute', left: 0, right: 0, bottom: '100%' },
  square: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
