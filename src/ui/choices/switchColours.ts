/*
 * Works out a switch's colours from its state and theme.
 */
import { colors, rebrandColors } from '@/ui/tokens/colors';

type SwitchState = { value?: boolean; disabled?: boolean; darkMode?: boolean };

export function switchColours({ value, disabled, darkMode }: SwitchState) {
  const fill = darkMode ? rebrandColors.fillColorDarkSecondary : rebrandColors.fillColorLightSecondary;
  const green = darkMode ? rebrandColors.defaultSystemGreenDark : rebrandColors.defaultSystemGreenLight;
  // A disabled switch gets the neutral fill here, so `behind` is then the same colour whether it
  // is on or off.
  const on = disabled ? fill : green;
  return { on, off: colors.lightGrey, behind: value ? on : fill, thumb: colors.white };
}
