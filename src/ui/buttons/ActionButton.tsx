/*
 * Draws a pressable icon with an optional caption, and shows on it whether it is busy, disabled or
 * has news. Icon and caption lie in the normal flow, while the dot and the spinner are placed
 * absolutely over them, so that neither shifts the layout when it comes or goes. A busy button
 * swallows presses in its own handler, whereas the disabled state is handed to the touchable.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { LineIcon, type LineIconProps } from '@/ui/icons/LineIcon';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { Touchable } from './Touchable';

type Props = {
  icon: LineIconProps;
  label?: string;
  onPress?: () => void;
  /**
   * Doesn't disable the touchable: it is reported as busy, and its handler drops the press.
   */
  isLoading?: boolean;
  isDisabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
  /**
   * Comes last in the list of styles, so it wins over the corner placement and the dimming of a
   * disabled button.
   */
  style?: StyleProp<ViewStyle>;
  /** E.g. a filled circle behind the icon. */
  iconWrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  centeredLabel?: boolean;
  /** Places the button in a corner of the page, below the status bar. */
  isTopRight?: boolean;
  isTopLeft?: boolean;
  /** A red dot says that something is new. */
  hasNotification?: boolean;
  notificationStyle?: StyleProp<ViewStyle>;
  /**
   * Has an effect only together with hasNotification, as the mark is drawn inside the dot.
   */
  notificationHasExclamationMark?: boolean;
};

/** An icon with a short caption below it. */
export function ActionButton({
  icon,
  label,
  onPress,
  isLoading = false,
  isDisabled = false,
  accessibilityLabel,
  accessibilityHint,
  testID = TestIds.ACTION_BUTTON,
  style,
  iconWrapperStyle,
  textStyle,
  centeredLabel,
  isTopRight,
  isTopLeft,
  hasNotification,
  notificationStyle,
  notificationHasExclamationMark,
}: Props) {
  // Read on each render, since a hook can't be called conditionally, though only the two corner
  // flags use it.
  const top = useSafeArea().top + Spacing.XS;

  // Boolean(label) turns an empty caption into false, so no bare string ends up directly in a
  // View, which React Native doesn't allow.
  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      aria-busy={isLoading}
      disabled={isDisabled}
      onPress={() => !isLoading && onPress?.()}
      style={[
        styles.button,
        isTopRight && [styles.topRight, { top }],
        isTopLeft && [styles.topLeft, { top }],
        isDisabled && styles.disabled,
        style,
      ]}
    >
      <View style={[styles.content, isLoading && styles.pending]}>
        <View style={iconWrapperStyle}>
          <LineIcon {...icon} />
        </View>
        {Boolean(label) && (
          <Text
            size={TextSize.FOOTNOTE}
            lineHeight={14}
            color={colorRoles.content.accent}
            centered={centeredLabel}
            style={[styles.label, textStyle]}
          >
            {label}
          </Text>
        )}
      </View>
      {hasNotification && (
        <View style={[styles.notification, notificationStyle]}>
          {notificationHasExclamationMark && (
            <SVGComponent
              name={SVGName.EXCLAMATION}
              height={9}
              fillColor={colorRoles.content.onColor}
              strokeColor={colorRoles.content.onColor}
            />
          )}
        </View>
      )}
      {isLoading && <LoadingSpinner isAlternate style={styles.spinner} />}
    </Touchable>
  );
}

/**
 * The 0.2 of a pending button applies to icon and caption alone, which leaves the spinner and the
 * dot at full strength. The 0.4 of a disabled one applies to the whole button, dot and spinner
 * included.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', padding: 6 },
  topRight: { position: 'absolute', right: 20 },
  topLeft: { position: 'absolute', left: 20 },
  disabled: { opacity: 0.4 },
  content: { alignItems: 'center' },
  pending: { opacity: 0.2 },
  label: { marginTop: 10 },
  notification: {
    position: 'absolute',
    top: 2,
    right: 2,
    zIndex: 1,
    width: 8,
    height: 8,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorRoles.background.negative,
  },
  // A ring around the icon.
  spinner: { position: 'absolute', top: -2, width: 56, height: 56 },
});
