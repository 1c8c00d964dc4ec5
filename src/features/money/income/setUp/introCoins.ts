import { scatter } from '@/ui/pictures/scatteredCoins';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';

const places = [
  { top: scaleHeight(20, 60), left: -40 },
  { top: scaleHeight(145, 250), right: 50 },
  // Above the buttons, or out of sight where the words reach down to them.
  { bottom: scaleHeight(-140, 200), left: 30 },
];

export const introCoins = scatter({
  left: places,
  right: [
    { top: scaleHeight(60, 110), right: 20 },
    { bottom: scaleHeight(180, 280), right: -30 },
  ],
  floating: places,
});
