/** What the app publishes to the event stream. */
export const EventableTypeNames = {
  SMART_INSIGHTS: 'smart_insights',
  APP_NAVIGATION: 'app_navigation',
} as const;
export type EventableTypeNames = (typeof EventableTypeNames)[keyof typeof EventableTypeNames];
