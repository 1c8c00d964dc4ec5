/*
 * Shows the two buttons under an intro. The main one hands over to the caller's onPress, while the
 * second logs the exit and navigates to the spend screen by itself, so a caller has only the way
 * forward to supply.
 */
import { StyleSheet, View } from 'react-native';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useStepEvents } from '../useStepEvents';

type Props = {
  copy: { CTA: string; CTA_SECONDARY: string };
  onPress: () => void;
  isLoading?: boolean;
  /**
   * Changes colours only: a white main button with blue text, and white text on the second one.
   * When left out, both keep their usual text colours.
   */
  isOnBlue?: boolean;
};

/** On to the card, or out of the sign-up. */
export function IntroButtons({ copy, onPress, isLoading, isOnBlue }: Props) {
  const navigation = useStackNavigation();
  const track = useStepEvents();
  return (
    <View style={styles.buttons}>
      <Button
        label={copy.CTA}
        isLoading={isLoading}
        style={isOnBlue && styles.white}
        textStyle={isOnBlue && styles.blueText}
        onPress={() => {
          // Ignores a press once the screen has lost focus, such as a second tap while the next
          // screen slides in, so that onPress doesn't run again from behind it.
          if (navigation.isFocused()) onPress();
        }}
      />
      <SecondaryButton
        label={copy.CTA_SECONDARY}
        textStyle={isOnBlue && styles.whiteText}
        style={styles.quiet}
        onPress={() => {
          // Recorded here and not by the caller, so the exit is reported alike wherever these
          // buttons are used.
          track(OnboardingEvent.CBC_SETUP_CARD_INTRO_EXIT);
          navigation.navigate(Routes.SpendScreen);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: Spacing.XXXS },
  white: { backgroundColor: rebrandColors.white },
  blueText: { color: rebrandColors.blue },
  whiteText: { color: rebrandColors.white },
  quiet: { backgroundColor: 'transparent' },
});
