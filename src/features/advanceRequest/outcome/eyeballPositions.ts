/*
 * Sets out the sizes and offsets of decorative eyes; negative offsets push them past an edge.
 */
import type { EyeBox } from '@/ui/decoration/EyeBall';

/**
 * Height follows from width: 280 gives 175.
 */
const eye = (width: number, place: Partial<EyeBox>): EyeBox => ({ ...place, width, height: width / 1.6 });

/** Where eyes look out on pages that celebrate. */
export const topEyeballPositions = [
  eye(180, { left: -50, bottom: 0 }),
  eye(280, { right: -100, bottom: -35 }),
];
export const bottomEyeballPositions = [eye(150, { right: -25, top: 10 }), eye(100, { left: 0, top: -20 })];
export const largeScreenEyeballPositions = [eye(100, { bottom: -25, right: 25 })];
