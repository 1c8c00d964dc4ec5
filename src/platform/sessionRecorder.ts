/*
 * Describes what the app asks of a session recorder, alike on phones and in a browser.
 */
import type { ComponentType, ReactNode } from 'react';

export type SessionRecorder = {
  start(key: string): void;
  setUser(id: string): void;
  trackEvent(name: string, details?: Record<string, unknown>): void;
  enterScreen(name: string): void;
  leaveScreen(name: string): void;
  /**
   * On phones a truthy option asks for the link with a timestamp. Empty when there is none.
   */
  dashboardSessionUrl(option?: unknown): Promise<string>;
  dashboardVisitorUrl(): Promise<string>;
  /** What is inside never shows in a recording. */
  SensitiveView: ComponentType<{ children: ReactNode }>;
};

export declare const sessionRecorder: SessionRecorder;
