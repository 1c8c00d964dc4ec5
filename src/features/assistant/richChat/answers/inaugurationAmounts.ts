import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';

/** What a first deposit may be, as cards to drag: in units of the user's currency, which is part of their labels. */
export const INAUGURATION_AMOUNTS = [
  {
    data: { saveAmount: 1 },
    asset: ImageName.MOUTH_WITH_HEARTS,
    backgroundColor: rebrandColors.redTint1,
  },
  { data: { saveAmount: 5 }, asset: ImageName.CAKE, backgroundColor: rebrandColors.purple },
  { data: { saveAmount: 10 }, asset: ImageName.MARTINI, backgroundColor: rebrandColors.blue },
];
