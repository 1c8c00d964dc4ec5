import { action } from '@/state/actions';
import type { Insight } from './insight';

/** What pressing an insight does. */
export const InsightType = {
  CHAT_FLOW_ROOT_ID: 'flow_root_id',
  APP_ROUTE: 'app_route',
  MESSAGE_TYPE: 'message_type',
  RICH_CHAT: 'rich_chat',
  POSTBACK: 'postback',
  RICH_CHAT_FLOW: 'rich_chat_flow',
} as const;
export type InsightType = (typeof InsightType)[keyof typeof InsightType];

export const onInsightPress = action<Insight>()('ON_INSIGHT_PRESS');

/** Tells the backend which findings the user has seen. */
export const logInsightViews = action<readonly Insight[]>()('LOG_INSIGHT_VIEWS_REQUEST');
