import { createElement } from 'react';
import { View } from 'react-native';
import type { SessionRecorder } from './sessionRecorder';

/** Nothing is recorded in a browser. */
export const sessionRecorder: SessionRecorder = {
  start: () => {},
  setUser: () => {},
  trackEvent: () => {},
  enterScreen: () => {},
  leaveScreen: () => {},
  dashboardSessionUrl: async () => '',
  dashboardVisitorUrl: async () => '',
  // A box as on phones, so that a page looks the same on both.
  SensitiveView: ({ children }) => createElement(View, {}, children),
};
