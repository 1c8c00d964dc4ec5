import { rebrandColors } from '@/ui/tokens/colors';
import { calculateContrastingColor, isHexColor } from '@/ui/tokens/colorUtils';

/** Black on light grounds and where there is none, white on dark ones. */
export const contrastTo = (ground?: string | null) =>
  isHexColor(ground) ? calculateContrastingColor(ground) : rebrandColors.black;
