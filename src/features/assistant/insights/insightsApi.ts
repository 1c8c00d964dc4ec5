/*
 * Pairs each backend request about insights with the function that turns its raw answer into typed
 * data. The paths stand together in `insightsApiUrl`, and both ways to fetch a flow go through
 * `getFlow`, so they yield the same shape. The two logging calls drop what the backend answers and
 * give undefined. The workers call these methods and read `data` and `errors` from the result.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { needed, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, readEach, readList, toRecord } from '@/api/records';
import {
  transformRawBudgetRoundup,
  transformRichChatFlow,
} from '@/features/assistant/richChat/flow/flowTransforms';
import { checkSection } from './checkSection';
import { type Insight, transformRawInsight } from './insight';
import type { FeedbackSurvey } from './insightsSlice';

const insightsApiUrl = {
  getInsights: 'api/v2/smart_insights',
  // Encoded, so that a key with a slash or question mark stays one path segment: "a/b" becomes
  // "a%2Fb".
  getInsight: (key: string) => `api/v1/rich_chat/flows/${encodeURIComponent(key)}`,
  getRichChatFlowInsight: (id: string, isTest: boolean) =>
    `api/v2/rich_chat/flows/${encodeURIComponent(id)}?admin_test=${isTest}`,
  logInsightTrigger: 'api/v1/smart_insight_triggers',
  getRoundup: 'api/v2/beta_budgets/budget_roundup',
  logInsightViews: '/api/v1/smart_insight_views/batch_create',
};

const getFlow = (url: string) =>
  endpoint(http.get<{ data?: { attributes?: unknown } }>(url), ({ data }) =>
    transformRichChatFlow(data?.attributes),
  );

/**
 * A survey needs a link: without one the result is undefined, while a missing text only becomes an
 * empty string. A value that is no record falls back to `{}`, so that taking it apart cannot
 * throw.
 */
function toSurvey(value: unknown): FeedbackSurvey | undefined {
  const { text, link } = recordOf(value) ?? {};
  const address = textOf(link);
  return address ? { text: textOf(text) ?? '', link: address } : undefined;
}

export const insightsApi = {
  getInsights: () =>
    endpoint(http.get<Document>(insightsApiUrl.getInsights), document => ({
      insights: readList(document, transformRawInsight),
      feedbackSurvey: toSurvey(toRecord(needed(recordOf(document.meta), 'meta')).feedbackSurvey),
    })),

  /** The flow behind a tile, by the tile's design. */
  getInsight: (key: string) => getFlow(insightsApiUrl.getInsight(key)),
  getRichChatFlowInsight: (id: string, isTest: boolean) =>
    getFlow(insightsApiUrl.getRichChatFlowInsight(id, isTest)),

  logInsightTrigger: ({ triggeredAt, insightId }: { triggeredAt: Date; insightId: string }) =>
    endpoint(
      http.post(
        insightsApiUrl.logInsightTrigger,
        buildApiPayload({ triggered_at: triggeredAt, smart_insight_id: insightId }),
      ),
      () => undefined,
    ),

  logInsightViews: (insights: readonly Insight[]) =>
    endpoint(
      http.post(
        insightsApiUrl.logInsightViews,
        buildApiPayload({ smart_insight_ids: insights.map(({ id }) => id) }),
      ),
      () => undefined,
    ),

  // The sections are built from `data` and `meta` together, and then each goes through
  // `checkSection` on its own.
  getRoundup: () =>
    endpoint(http.get<{ data?: unknown; meta?: unknown }>(insightsApiUrl.getRoundup), ({ data, meta }) =>
      readEach(transformRawBudgetRoundup(data, meta), checkSection),
    ),
};
