/*
 * Defines the calls for insights, the chat flows behind them and the budget roundup. Each one
 * gives `endpoint` an HTTP request and a function that turns the answer into the app's records.
 * Lists are read item by item through `readEach`, and both kinds of flow share `getFlow`. The two
 * logging calls have no result to read.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import {
  type Document,
  deserializeJsonList,
  hyphenatedObjectPropsToCamelCase,
  readEach,
} from '@/api/records';
import { transformRawBudgetRoundup, transformRichChatFlow } from '@/features/richChat/flow/flowTransforms';
import { checkSection } from './checkSection';
import { type Insight, transformRawInsight } from './insight';
import type { FeedbackSurvey } from './insightsSlice';

type Raw = Record<string, any>;

const insightsApiUrl = {
  getInsights: 'api/v2/smart_insights',
  // Encoding keeps the key within one segment of the path: "a/b" becomes "a%2Fb".
  getInsight: (key: string) => `api/v1/rich_chat/flows/${encodeURIComponent(key)}`,
  getRichChatFlowInsight: (id: string, isTest: boolean) =>
    `api/v2/rich_chat/flows/${encodeURIComponent(id)}?admin_test=${isTest}`,
  logInsightTrigger: 'api/v1/smart_insight_triggers',
  getRoundup: 'api/v2/beta_budgets/budget_roundup',
  logInsightViews: '/api/v1/smart_insight_views/batch_create',
};

const getFlow = (url: string) =>
  endpoint(http.get<{ data: { attributes: Raw } }>(url), ({ data }) =>
    transformRichChatFlow(data.attributes),
  );

export const insightsApi = {
  getInsights: () =>
    endpoint(http.get<Document & { meta: Raw }>(insightsApiUrl.getInsights), document => {
      // The survey comes in the document's meta, beside the list of insights. A null is turned
      // into undefined below, to fit the optional field in the result.
      const { feedbackSurvey } = hyphenatedObjectPropsToCamelCase(document.meta);
      return {
        insights: readEach(deserializeJsonList<Raw>(document, true), transformRawInsight),
        feedbackSurvey: (feedbackSurvey ?? undefined) as FeedbackSurvey | undefined,
      };
    }),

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

  // Reports all the given insights in one request, by their ids alone.
  logInsightViews: (insights: readonly Insight[]) =>
    endpoint(
      http.post(
        insightsApiUrl.logInsightViews,
        buildApiPayload({ smart_insight_ids: insights.map(({ id }) => id) }),
      ),
      () => undefined,
    ),

  // The answer is transformed as a whole first, because the meta belongs to all of it.
  // `checkSection` then runs on one section at a time, so what it throws concerns that section
  // alone.
  getRoundup: () =>
    endpoint(http.get<{ data: Raw[]; meta?: Raw }>(insightsApiUrl.getRoundup), ({ data, meta }) =>
      readEach(transformRawBudgetRoundup(data, meta), checkSection),
    ),
};
