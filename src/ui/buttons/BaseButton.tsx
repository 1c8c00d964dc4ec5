/*
 * Draws a labelled button in the look that buttonStyle names, and guards its press handler. Each
 * press runs through one inner function, which drops it while loading, records it if asked to, and
 * only then calls the caller's handler. The caption is built once and drawn either alone or
 * together with the spinner, so both states share its styling.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { addMetadata, SessionRecordingEventName } from '@/analytics/sessionRecording';
import type { ColorFilter } from '@/ui/animation/player';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text } from '@/ui/text/Text';
import { replaceSpacesAndSpecialChars } from '@/utils/text';
import {
  type ButtonStyle,
  baseButtonStyle,
  buttonStyles,
  buttonTextStyle,
  disabledStyles,
  disabledTextStyles,
} from './buttonStyles';
import { GestureTouchable } from './GestureTouchable';
import { Touchable } from './Touchable';

export type ButtonProps = {
  /**
   * Left undefined, it draws no text element; an empty string still draws one.
   */
  label?: string;
  onPress: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** A spinner turns behind the faded label, and presses do nothing. */
  isLoading?: boolean;
  /** Wins over the look of a disabled button too. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  hasRichText?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  /** For a button that lies in something that follows the finger. */
  isGestureHandler?: boolean;
  /** Marks each press in the recording of the session. */
  trackEvent?: boolean;
  /**
   * Goes to the box around spinner and caption, not to the spinner itself.
   */
  loadingStyle?: StyleProp<ViewStyle>;
  loadingColorFilters?: ColorFilter[];
  /** The spinner's width and height. */
  loadingSize?: number;
  /** Drawn after the label. */
  children?: ReactNode;
};

export function BaseButton({
  buttonStyle,
  label,
  onPress,
  disabled = false,
  isLoading = false,
  style,
  textStyle,
  hasRichText,
  testID,
  accessibilityLabel,
  isGestureHandler,
  trackEvent,
  loadingStyle,
  loadingColorFilters,
  loadingSize,
  children,
}: ButtonProps & { buttonStyle: ButtonStyle }) {
  // Taken from the context because useRoute throws outside a screen; here the route is then just
  // undefined.
  const route = useContext(NavigationRouteContext);
  const press = (event: GestureResponderEvent) => {
    // Loading doesn't disable the element, so presses still arrive. Returning before the tracking
    // keeps ignored ones out of the recording.
    if (isLoading) return;
    if (trackEvent) {
      const name = label && `_${replaceSpacesAndSpecialChars(label)}`;
      // On a route 'Settings', a name of '_Save' gives 'Settings_Save'. A missing route or label
      // adds nothing.
      const component = `${route?.name ?? ''}${name ?? ''}`;
      addMetadata(SessionRecordingEventName.STANDARD_BUTTON_PRESS, { component });
    }
    onPress(event);
  };

  // Both get the same props below. If the flag changes between renders, React sees another
  // component type and mounts the button anew.
  const Element = isGestureHandler ? GestureTouchable : Touchable;
  const caption = label !== undefined && (
    <Text
      hasRichText={hasRichText}
      style={[
        buttonTextStyle(buttonStyle),
        isLoading && baseButtonStyle.pendingText,
        disabled && disabledTextStyles(buttonStyle),
        textStyle,
      ]}
    >
      {label}
    </Text>
  );

  return (
    <Element
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={isLoading}
      disabled={disabled}
      onPress={press}
      style={[buttonStyles[buttonStyle], disabled && disabledStyles(buttonStyle), style]}
    >
      {isLoading ? (
        <View style={[baseButtonStyle.grow, loadingStyle]}>
          <View style={baseButtonStyle.loadingWrap}>
            <LoadingSpinner
              style={loadingSize ? { width: loadingSize, height: loadingSize } : baseButtonStyle.loading}
              colorFilters={loadingColorFilters}
            />
          </View>
          {caption}
        </View>
      ) : (
        caption
      )}
      {children}
    </Element>
  );
}
