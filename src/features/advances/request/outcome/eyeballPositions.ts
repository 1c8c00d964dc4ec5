import type { EyeBox } from '@/ui/decoration/EyeBall';
import { scaledValue } from '@/utils/scaledValue';

/** As large as the page is wide enough for. */
const eye = (size: number, { left, top, right, bottom }: Partial<EyeBox>): EyeBox => ({
  left: left && scaledValue(left),
  top: top && scaledValue(top),
  right: right && scaledValue(right),
  bottom: bottom && scaledValue(bottom),
  width: scaledValue(size),
  height: scaledValue(size / 1.6),
});

/** Where eyes look out on pages that celebrate. */
export const topEyeballPositions = [
  eye(180, { left: -50, bottom: 0 }),
  eye(280, { right: -100, bottom: -35 }),
];
export const bottomEyeballPositions = [eye(150, { right: -25, top: 10 }), eye(100, { left: 0, top: -20 })];
export const largeScreenEyeballPositions = [eye(100, { bottom: -25, right: 25 })];
