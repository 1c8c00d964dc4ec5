/*
 * Draws one notification as a coloured card with an icon disc, its text and, where there is
 * something to press, one button. The level picks colours and icon from a table, and the call to
 * action decides whether the button is there. A press only dispatches the whole notification
 * together with the place it was pressed in; a saga does what the button promises. The bar over
 * the tabs and the notifications screen both draw their items with it.
 */
import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppDispatch } from '@/state/hooks';
import { AccessoryButton } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import {
  type BaseNotificationItemAppLocation,
  NotificationCenterLevel,
  type NotificationsCenterItem,
  NotificationsCenterItemType,
} from './notificationItem';
import { onNotificationItemPress } from './notificationsCenterSlice';

/**
 * The bar uses this too: it lets the card overlap the page by twice the radius, 40, or by the top
 * inset if that is less. A card 150 high makes room of 110 under an inset of 59, and of 130 under
 * an inset of 20.
 */
export const BORDER_RADIUS = 20;

const { red, redTint1, redTint3, blue, blueTint1, blueTint3, green, greenTint1, greenTint3, black, white } =
  rebrandColors;
const blueLook = { icon: SVGName.BELL, card: blueTint3, disc: blueTint1, button: blue, label: white };
const looks: Record<NotificationCenterLevel, typeof blueLook> = {
  [NotificationCenterLevel.URGENT]: {
    icon: SVGName.EXCLAMATION as typeof SVGName.BELL,
    card: redTint3,
    disc: redTint1,
    button: red,
    label: white,
  },
  [NotificationCenterLevel.INFO]: blueLook,
  [NotificationCenterLevel.INFO_WITH_ACTION]: blueLook,
  [NotificationCenterLevel.SUCCESS]: {
    icon: SVGName.SPARKLES as typeof SVGName.BELL,
    card: greenTint3,
    disc: greenTint1,
    button: green,
    label: black,
  },
};

type Props = {
  notification: NotificationsCenterItem;
  appLocation: BaseNotificationItemAppLocation;
  /**
   * Comes last in the style list, so it wins over the card's own styles: the bar squares the top
   * corners and raises the top padding with it.
   */
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** What Fenu has to tell, and at most one thing to do about it. */
export function NotificationCard({ notification, appLocation, style, onLayout }: Props) {
  const dispatch = useAppDispatch();
  const [isPressed, setIsPressed] = useState(false);
  // The button shows as loading for a fixed time, whatever becomes of the action. The cleanup
  // stops the timer if the card goes first.
  useEffect(() => {
    if (!isPressed) return;
    const timer = setTimeout(() => setIsPressed(false), AnimationDurations.buttonToggle);
    return () => clearTimeout(timer);
  }, [isPressed]);

  const { displayText, level, showUnreadState, primaryCtaTypeKey, primaryCtaTypeData } = notification;
  // The level is text from the backend, so one that the table lacks gets the blue look instead of
  // breaking the card.
  const look = looks[level] ?? blueLook;
  // No button without a text for it, and none for NO_CTA even if a text came along.
  const label = primaryCtaTypeKey !== NotificationsCenterItemType.NO_CTA && primaryCtaTypeData?.text;
  return (
    <View style={[styles.card, { backgroundColor: look.card }, style]} onLayout={onLayout}>
      <View style={[styles.disc, { backgroundColor: look.disc }]}>
        <SVGComponent name={look.icon} width={18} height={18} />
        {showUnreadState && <View style={styles.dot} />}
      </View>
      <View style={styles.content}>
        <Text lineHeight={20}>{displayText}</Text>
        {label && (
          <AccessoryButton
            label={label}
            isLoading={isPressed}
            style={[styles.button, { backgroundColor: look.button }]}
            textStyle={{ color: look.label }}
            onPress={() => {
              setIsPressed(true);
              dispatch(onNotificationItemPress({ ...notification, appLocation }));
            }}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 92,
    flexDirection: 'row',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: BORDER_RADIUS,
  },
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: rebrandColors.red,
  },
  content: { flex: 1, gap: Spacing.XS, justifyContent: 'center' },
  button: { alignSelf: 'flex-end' },
});
