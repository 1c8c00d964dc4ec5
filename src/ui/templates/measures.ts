/** The header's bar, below the status bar, in points. */
export const NAV_BAR_HEIGHT = 50;

/** The bar of tabs, above the system's area at the bottom. */
export const NAVIGATION_HEIGHT = 60;
