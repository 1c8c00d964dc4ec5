/*
 * Turns three lists of positions into picture groups for an intro screen, one group for each kind
 * of coin at a fixed size.
 */
import type { PictureGroup } from '@/ui/templates/InterstitialIntroScreenTemplate';
import { ImageName } from './generated/pictureTable';
import type { IconPosition } from './IconArrangement';

/** Where each kind of coin lies on the page. */
type Coins = Record<'left' | 'right' | 'floating', IconPosition[]>;

/**
 * A kind without positions keeps its group, with an empty list.
 */
export const scatter = ({ left, right, floating }: Coins): PictureGroup[] => [
  { icon: ImageName.COIN_LEFT_TILT, width: 88, height: 88, positions: left },
  { icon: ImageName.COIN_RIGHT_TILT, width: 93, height: 93, positions: right },
  { icon: ImageName.COIN_FLOATING, width: 100, height: 100, positions: floating },
];
