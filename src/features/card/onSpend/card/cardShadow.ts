import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';

/** Of the cards on the Spend tab. */
export const cardShadow = castShadow(
  { color: rebrandColors.bullishBlue, x: 0, y: 4, opacity: 0.18, blur: 8 },
  { elevation: 4 },
);
