import type { ComponentProps, ComponentType } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AnimationDirection } from '@/config/enumerations';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { useStackNavigation } from '@/navigation/navigationHooks';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';

type Button = ComponentProps<typeof InterstitialSupertype>['buttons'][number];

type Props = {
  /** One line each, drawn in capitals. */
  headingLines: readonly string[];
  /** What the assistant says. */
  chatFlow: readonly string[];
  /** With it, there is a cross. */
  onClosePress?: () => void;
  testId?: string;
  imageName: ImageName;
  /** One that does nothing of its own closes the page. */
  buttons: Button[];
  /** They stand before the buttons. */
  buttonComponents?: ComponentType[];
  backgroundColor?: string;
  headingStyle?: StyleProp<TextStyle>;
};

/** Tells in the assistant's voice that something can't be, and what to do about it. */
export function ErrorScreenTemplate({
  headingLines,
  chatFlow,
  onClosePress,
  testId,
  imageName,
  buttons,
  buttonComponents,
  backgroundColor = rebrandColors.bullishBlue,
  headingStyle = errorScreenStyles.heading,
}: Props) {
  const navigation = useStackNavigation();
  // A second tap, while the page slides away, must not take the one below it, too.
  const once = (act: () => void) => () => {
    if (navigation.isFocused()) act();
  };
  return (
    <InterstitialSupertype
      testID={testId}
      backgroundColor={backgroundColor}
      image={{ name: imageName, width: 200, height: 200, animationDirection: AnimationDirection.LEFT }}
      headingLines={[...headingLines]}
      headingStyle={headingStyle}
      headingFontSize={96}
      uniformHeadingScale
      chatFlow={[...chatFlow]}
      buttons={buttons.map(({ onPress = () => navigation.pop(), ...button }) => ({
        ...button,
        onPress: once(onPress as () => void),
      }))}
      buttonComponents={buttonComponents}
      onClosePress={onClosePress && once(onClosePress)}
      closeButtonStyle={{ backgroundColor: rebrandColors.white }}
    />
  );
}

export const errorScreenStyles = StyleSheet.create({
  heading: { color: rebrandColors.blueTint3 },
  primaryButton: { backgroundColor: rebrandColors.greenTint1 },
  primaryButtonText: { color: rebrandColors.black },
  secondaryButton: { backgroundColor: rebrandColors.bullishBlue },
  secondaryButtonText: { color: rebrandColors.white },
});
