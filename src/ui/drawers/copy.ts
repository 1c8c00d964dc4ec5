/**
 * Label for screen readers, on both the grip and the backdrop.
 */
export const drawerCopy = { CLOSE: 'Close' };
