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
  SensitiveView: ({ children }) => children,
};
