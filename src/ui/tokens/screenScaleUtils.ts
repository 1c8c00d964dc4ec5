import { Dimensions, Platform } from 'react-native';

const SCREEN_HEIGHTS = { IPHONE_8: 667, IPHONE_12: 896, IPHONE_12_MINI: 812, PIXEL_3: 760 } as const;
const SCREEN_WIDTHS = { IPHONE_8: 375, IPHONE_11: 414 } as const;

// Read once: layouts chosen by the size of the phone must not change while it is turned. A browser's screen is the
// whole monitor, of which the app has a window only.
const { width, height } = Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen');
export const SCREEN_WIDTH = width;
export const SCREEN_HEIGHT = height;

export const isSmallDevice = SCREEN_HEIGHT <= SCREEN_HEIGHTS.PIXEL_3;

/** The first value on low screens, the second on high ones, the middle between. */
export function scaleHeight(small: number, large: number, height = SCREEN_HEIGHT): number {
  if (height <= SCREEN_HEIGHTS.IPHONE_8) return small;
  if (height >= SCREEN_HEIGHTS.IPHONE_12_MINI) return large;
  return small + (large - small) / 2;
}

export const scaleWidth = (small: number, large: number, screenWidth = SCREEN_WIDTH): number =>
  screenWidth <= SCREEN_WIDTHS.IPHONE_8 ? small : large;

export const scaleSmallDevice = <T>(small: T, normal: T, isSmall = isSmallDevice): T =>
  isSmall ? small : normal;
