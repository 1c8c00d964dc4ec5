/*
 * Changes the phone's status bar for the whole app, with animation.
 */
import { StatusBar } from 'react-native';
import type { SystemStatusBar } from './statusBar';

export const statusBar: SystemStatusBar = {
  setStyle: style => StatusBar.setBarStyle(style, true),
  setBackgroundColor: color => StatusBar.setBackgroundColor(color, true),
  // The fade shows on iOS only.
  setHidden: hidden => StatusBar.setHidden(hidden, 'fade'),
};
