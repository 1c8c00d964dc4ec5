/*
 * Draws the toasts from the store in a layer over the screen. Notification goes through the list,
 * wraps each toast in a pressable area that dismisses it by its id, and picks one of two looks by
 * its variant. Both looks move in through Moving and take the same extra styles from the caller.
 */
import {
  Dimensions,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {
  dismiss,
  selectToasts,
  type ToastPayload,
  ToastType,
  ToastV2Type,
  ToastVariant,
  toastConstants,
} from '@/notices/toasts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Moving, useIsLeaving } from '@/ui/animation/Moving';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { getDeprecatedBottomSpace } from '@/ui/tokens/deprecatedInsets';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Shadows, shadows } from '@/ui/tokens/shadows';
import { Radii, Spacing } from '@/ui/tokens/spacing';

type Props = { mainStyles?: StyleProp<ViewStyle>; innerContainerStyles?: StyleProp<ViewStyle> };
type ToastProps = { toast: ToastPayload; innerContainerStyles?: StyleProp<ViewStyle> };

/** Shows the toasts over every screen. A press takes one away. */
export function Notification({ mainStyles, innerContainerStyles }: Props) {
  const toasts = useAppSelector(selectToasts);
  const dispatch = useAppDispatch();
  const { top } = useSafeArea();
  // The overlay is positioned absolutely, so it is given its width outright. The hook renders it
  // again when the window changes size, for instance on rotation.
  const { width } = useWindowDimensions();

  return (
    <View style={[styles.overlay, { top: top + 10, width }, mainStyles]}>
      {toasts.map(toast => {
        // A toast with another variant, or with none, is drawn as ToastV1.
        const isV2 = toast.variant === ToastVariant.V2;
        const Toast = isV2 ? ToastV2 : ToastV1;
        return (
          <Pressable
            key={toast.id}
            role="alert"
            accessibilityLiveRegion="polite"
            accessibilityHint="Dismisses the message"
            onPress={() => dispatch(dismiss(toast.id))}
            style={isV2 && styles.lower}
          >
            <Toast toast={toast} innerContainerStyles={innerContainerStyles} />
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Types without an entry have no icon. ToastV1 still draws the empty box of 24 by 24, so the text
 * starts at the same place.
 */
const icons: Partial<Record<ToastPayload['type'], { name: SVGName; fillColor: string }>> = {
  [ToastType.error]: { name: SVGName.EXCLAMATION_CIRCLE, fillColor: rebrandColors.redTint1 },
  [ToastType.success]: { name: SVGName.TICK_CIRCLE, fillColor: rebrandColors.green },
};

/** A dark speech bubble at the top of the screen. */
function ToastV1({ toast: { text, type }, innerContainerStyles }: ToastProps) {
  const icon = icons[type];
  return (
    <Moving motion="slideInDown" style={[styles.bubble, innerContainerStyles]}>
      <View style={styles.icon}>{icon && <SVGComponent {...icon} width={24} height={24} />}</View>
      <Text centered color={colors.border} lineHeight={20} style={styles.text}>
        {text}
      </Text>
    </Moving>
  );
}

/**
 * Status updates and successes share a colour; only errors stand out.
 */
const backgrounds: Record<ToastPayload['type'], string> = {
  [ToastV2Type.ERROR]: rebrandColors.redTint3,
  [ToastV2Type.STATUS_UPDATE]: rebrandColors.trustyBlue,
  [ToastV2Type.SUCCESS]: rebrandColors.trustyBlue,
};

/** A coloured card near the lower edge of the screen, which slides away when its time is up. */
function ToastV2({ toast: { text, type, autoDismissAfter }, innerContainerStyles }: ToastProps) {
  const { ANIMATION_IN_DURATION, ANIMATION_OUT_DURATION } = toastConstants;
  // This only switches the card to its leaving motion and duration. The toast itself is not
  // removed from the store here.
  const isLeaving = useIsLeaving(autoDismissAfter, ANIMATION_OUT_DURATION);

  return (
    <Moving
      motion={isLeaving ? 'slideOutDown' : 'slideInUp'}
      duration={isLeaving ? ANIMATION_OUT_DURATION : ANIMATION_IN_DURATION}
      style={[styles.card, { backgroundColor: backgrounds[type] }, innerContainerStyles]}
    >
      <Text lineHeight={20}>{text}</Text>
    </Moving>
  );
}

/**
 * With 'box-none' the overlay takes no touches itself: a press beside a toast reaches the screen
 * below, while the toasts can still be pressed. The top of lower counts from the overlay, not from
 * the screen, and the window height in it is read once, when the module loads. A height of 800 and
 * a bottom space of 20 give 630; with a top inset of 40 the overlay starts at 50, so the card lies
 * 680 from the top.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', zIndex: 10, pointerEvents: 'box-none' },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    marginBottom: 10,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    borderBottomLeftRadius: 0,
    backgroundColor: colors.darkGrey,
    ...shadows[Shadows.Depth02],
  },
  icon: { width: 24, height: 24, marginRight: 16 },
  text: { flex: 1 },
  lower: {
    position: 'absolute',
    top: Dimensions.get('window').height - getDeprecatedBottomSpace() - 150,
    width: '100%',
  },
  card: {
    marginHorizontal: 16,
    padding: Spacing.S,
    borderRadius: Radii.M,
    ...shadows[Shadows.Depth05],
  },
});
