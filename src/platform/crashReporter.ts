/**
 * Reports errors and what led to them; no call gives anything to wait for.
 */
export type CrashReporter = {
  start(): void;
  notify(error: Error, meta: Record<string, unknown>): void;
  leaveBreadcrumb(message: string, details?: Record<string, unknown>): void;
  setUser(id: string): void;
};

export declare const crashReporter: CrashReporter;
