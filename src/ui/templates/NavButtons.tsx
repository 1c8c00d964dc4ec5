import { NavigationContext, StackActions } from '@react-navigation/native';
import { type ComponentProps, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';

export type NavIconStyle = Pick<
  ComponentProps<typeof SVGComponent>,
  'fillColor' | 'strokeColor' | 'backgroundColor' | 'width' | 'height'
>;

type Props = {
  /** A hidden button keeps its place, so that the title stays in the middle. */
  isVisible?: boolean;
  /** Takes the place of the usual way out. */
  onPress?: () => void;
  svgStyle?: NavIconStyle;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Goes back one screen. */
export function BackNavButton({ onPress, ...props }: Props) {
  const navigation = useContext(NavigationContext);
  const goBack = () => {
    // A second tap, while the screen slides away, must not take the one below it too.
    if (!navigation?.isFocused()) return;
    navigation.goBack();
    logEventDeprecated(AnalyticEvents.PAGE_BACK_PRESSED, { testID: props.testID });
  };
  return <NavButton {...props} label="Back" icon={SVGName.BACK_BUTTON} onPress={onPress ?? goBack} />;
}

/** Returns to the first screen of the current stack. */
export function CloseNavButton({ onPress, ...props }: Props) {
  const navigation = useContext(NavigationContext);
  const close = () => {
    if (!navigation?.isFocused()) return;
    navigation.dispatch(StackActions.popToTop());
    logEventDeprecated(AnalyticEvents.PAGE_CLOSE_PRESSED, { testID: props.testID });
  };
  return <NavButton {...props} label="Close" icon={SVGName.CROSS} onPress={onPress ?? close} />;
}

function NavButton({
  label,
  icon,
  isVisible,
  svgStyle,
  style,
  ...props
}: Props & { label: string; icon: SVGName }) {
  if (!isVisible) return <View testID={props.testID} style={[styles.place, style]} aria-hidden />;
  return (
    <Touchable
      {...props}
      accessibilityRole="button"
      accessibilityLabel={label}
      reach={8}
      style={[styles.place, style]}
    >
      <SVGComponent name={icon} {...svgStyle} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ place: { width: 30, height: 32 } });
