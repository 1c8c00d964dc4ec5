/*
 * Shows a button that stays disabled while a number of seconds runs down, with the remaining
 * number in its label. One piece of state drives the label, the dimming and the disabled flag, so
 * they change together.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { rebrandColors } from '@/ui/tokens/colors';
import { useInterval } from '@/utils/hooks';
import { TestIds } from '@/utils/testIds';

type Props = {
  label: string;
  onPress: () => void;
  countdownSeconds: number;
  backgroundColor?: string;
  textColor?: string;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Can be pressed once its seconds are over, which it counts down beside the label. */
export function CountDownButton({
  label,
  onPress,
  countdownSeconds,
  backgroundColor = rebrandColors.greenTint1,
  textColor = rebrandColors.black,
  isLoading,
  style,
}: Props) {
  // The prop is read at mount only, so a later change of it does not restart the count.
  const [secondsLeft, setSecondsLeft] = useState(countdownSeconds);
  const isWaiting = secondsLeft > 0;
  // Starting from 10, the label shows (10) down to (1); at 0 the delay becomes null and the button
  // can be pressed.
  useInterval(() => setSecondsLeft(seconds => seconds - 1), isWaiting ? 1000 : null);

  return (
    <Button
      testID={TestIds.COUNTDOWN_BUTTON}
      label={isWaiting ? `${label} (${secondsLeft})` : label}
      onPress={onPress}
      disabled={isWaiting}
      isLoading={isLoading}
      style={[{ backgroundColor }, isWaiting && { opacity: 0.5 }, style]}
      textStyle={{ color: textColor }}
    />
  );
}
