/*
 * Matches the system's status bar to a dark or a light page.
 */
import { statusBar } from '@/platform/statusBar';
import { platformUtils } from '@/state/deviceInformation';
import { colors, rebrandColors } from './tokens/colors';

/**
 * The keys name the page and the values the icons, hence the apparent swap.
 */
export const statusBarColors = { DEFAULT: 'default', DARK: 'light-content', LIGHT: 'dark-content' } as const;

/** Light icons, for a dark page. */
export const setStatusToDark = () => {
  // Only Android gets a background colour here; the icon style is set on every platform.
  if (platformUtils.isAndroid()) statusBar.setBackgroundColor(rebrandColors.blue);
  statusBar.setStyle(statusBarColors.DARK);
};

/** Dark icons, for a light page. */
export const setStatusToLight = () => {
  if (platformUtils.isAndroid()) statusBar.setBackgroundColor(colors.background);
  statusBar.setStyle(statusBarColors.LIGHT);
};
