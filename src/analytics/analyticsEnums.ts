/** What the user did to a component. */
export const AnalyticsEventAction = {
  TAPPED: 'tapped',
  CLOSED: 'closed',
  GO_BACK: 'go_back',
  SWIPED: 'swiped',
  TYPED: 'typed',
  SELECTED: 'selected',
  DESELECTED: 'deselected',
  FOCUSED: 'focused',
} as const;
export type AnalyticsEventAction = (typeof AnalyticsEventAction)[keyof typeof AnalyticsEventAction];

export const RenderEvents = {
  RENDERED: 'rendered',
  LOADING_STATE_START: 'loading_state_start',
  LOADING_STATE_END: 'loading_state_end',
} as const;
export type RenderEvents = (typeof RenderEvents)[keyof typeof RenderEvents];

/** The stage of an endpoint call. */
export const AnalyticsStatusType = { SUCCESS: 'success', FAILED: 'failed', REQUEST: 'request' } as const;
export type AnalyticsStatusType = (typeof AnalyticsStatusType)[keyof typeof AnalyticsStatusType];
