/** The analytics service that outlives a release: events, screens, and the id of this installation. */
export type OutsideAnalytics = {
  logEvent(name: string, details?: Record<string, unknown>): Promise<void>;
  logScreenView(screen: { screen_name: string; screen_class: string }): Promise<void>;
  setUserId(id: string | null): Promise<void>;
  appInstanceId(): Promise<string | null>;
};

export declare const outsideAnalytics: OutsideAnalytics;
