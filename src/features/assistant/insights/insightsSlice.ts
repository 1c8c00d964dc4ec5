import { REHYDRATE } from 'redux-persist';
import { onInsightPress } from '@/features/assistant/chat/state/actions';
import type { BudgetRoundupSection } from '@/features/assistant/richChat/flow/flowTransforms';
import type { RichChatFlowPayload } from '@/features/assistant/richChat/flow/richChatFlow';
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { Insight } from './insight';

export type FeedbackSurvey = { text: string; link: string };

type InsightsState = {
  insights: Insight[];
  feedbackSurvey?: FeedbackSurvey;
  /** The story that looks back on a budget period, while it is shown. */
  roundupData?: BudgetRoundupSection[];
  isRoundupLoading: boolean;
  isInRoundupFlow: boolean;
  /** The ids of chat messages whose flow has unfolded once. */
  seenInsightMessages: string[];
  /** What the bill-swiping game has found, in units of the currency. */
  billZwiddleMonthlySavings: number;
  billZwiddleYearlySavings: number;
  /** The design of the tile that was pressed last. */
  lastInsightTriggered?: string;
  /** Where the video lies that the user has just recorded. */
  temporaryVideoUrl?: string;
};

declare module '@/state/rootState' {
  interface RootState {
    insights: InsightsState;
  }
}

export const getInsights = asyncAction<undefined, Pick<InsightsState, 'insights' | 'feedbackSurvey'>>()(
  'GET_INSIGHTS_REQUEST',
  'GET_INSIGHTS_SUCCESS',
  'GET_INSIGHTS_FAILED',
);

/** A flow, with what led to it. */
export type FetchedFlow = {
  tileTypeData: Pick<Insight, 'tileTypeKey' | 'insightTypeKey'> & { id?: string };
  insightTypeData: RichChatFlowPayload;
};
/** Tells the backend which findings the user has seen. */
export const logInsightViews = action<readonly Insight[]>()('LOG_INSIGHT_VIEWS_REQUEST');

/** The flow behind a tile. */
export const getInsight = asyncAction<Insight, FetchedFlow, Insight>()(
  'GET_INSIGHT_REQUEST',
  'GET_INSIGHT_SUCCESS',
  'GET_INSIGHT_FAILED',
);
/** A flow by its id, which a tile or a push names. */
export const getRichChatFlowInsight = asyncAction<
  Pick<Insight, 'insightTypeData' | 'adminTest'>,
  FetchedFlow
>()(
  'GET_RICH_CHAT_FLOW_INSIGHT_REQUEST',
  'GET_RICH_CHAT_FLOW_INSIGHT_SUCCESS',
  'GET_RICH_CHAT_FLOW_INSIGHT_FAILED',
);

export const getRoundup = asyncAction<undefined, BudgetRoundupSection[]>()(
  'GET_ROUNDUP_REQUEST',
  'GET_ROUNDUP_SUCCESS',
  'GET_ROUNDUP_FAILED',
);
export const removeRoundup = action()('REMOVE_ROUNDUP');
export const setIsInRoundupFlow = action<boolean>()('IS_IN_ROUNDUP_FLOW');
/** Takes what is to happen once the roundup knows the budget as it now is. */
export const returnToRoundup = asyncAction<() => void, undefined, unknown>()(
  'RETURN_TO_ROUNDUP_REQUEST',
  'RETURN_TO_ROUNDUP_SUCCESS',
  'RETURN_TO_ROUNDUP_FAILED',
);

export const setTemporaryVideoUrl = action<string>()('SET_TEMPORARY_VIDEO_URL');
export const setInsightMessageAsSeen = action<string>()('SET_INSIGHT_MESSAGE_AS_SEEN');
export const setBillZwiddleSavings = action<{ monthly: number; yearly: number }>()(
  'SET_BILL_ZWIDDLE_SAVINGS',
);

const initialState: InsightsState = {
  insights: [],
  feedbackSurvey: undefined,
  roundupData: undefined,
  isRoundupLoading: false,
  isInRoundupFlow: false,
  seenInsightMessages: [],
  billZwiddleMonthlySavings: 0,
  billZwiddleYearlySavings: 0,
  lastInsightTriggered: undefined,
  temporaryVideoUrl: undefined,
};

/** One flow at a time is on its way: asking for another ends the wait for the one before. */
const withLoading = (insights: Insight[], id?: string): Insight[] =>
  insights.map(insight => {
    const isLoading = insight.id === id;
    return Boolean(insight.isLoading) === isLoading ? insight : { ...insight, isLoading };
  });

const reducer = createReducer(initialState, on => {
  on.addCase(getInsights.success, (state, { payload: { insights, feedbackSurvey } }) => ({
    ...state,
    insights,
    feedbackSurvey,
  }));
  on.addCase(onInsightPress, (state, { payload: { id, tileTypeKey } }) => ({
    ...state,
    insights: state.insights.map(each => (each.id === id ? { ...each, triggeredToday: true } : each)),
    lastInsightTriggered: tileTypeKey ?? undefined,
  }));

  on.addCase(getInsight.request, (state, { payload: { id } }) => ({
    ...state,
    insights: withLoading(state.insights, id),
  }));
  for (const { type } of [getInsight.success, getInsight.failure]) {
    on.addCase(action()(type), state => ({ ...state, insights: withLoading(state.insights) }));
  }
  // Nobody fetches what was on its way when the app ended.
  on.addCase(action<Partial<InsightsState> | undefined>()(REHYDRATE), (state, restored) => {
    const insights = (restored as { key?: string }).key === 'insights' ? restored.payload?.insights : null;
    return insights?.some(({ isLoading }) => isLoading)
      ? { ...state, insights: withLoading(insights) }
      : state;
  });

  on.addCase(getRoundup.request, state => ({ ...state, isRoundupLoading: true }));
  on.addCase(getRoundup.success, (state, { payload }) => ({
    ...state,
    isRoundupLoading: false,
    roundupData: payload,
  }));
  on.addCase(getRoundup.failure, state => ({ ...state, isRoundupLoading: false }));
  on.addCase(removeRoundup, state => ({ ...state, isRoundupLoading: false, roundupData: undefined }));
  on.set(setIsInRoundupFlow, 'isInRoundupFlow');

  on.set(setTemporaryVideoUrl, 'temporaryVideoUrl');
  on.addCase(setInsightMessageAsSeen, (state, { payload }) => ({
    ...state,
    seenInsightMessages: [...state.seenInsightMessages, payload],
  }));
  on.addCase(setBillZwiddleSavings, (state, { payload: { monthly, yearly } }) => ({
    ...state,
    billZwiddleMonthlySavings: monthly,
    billZwiddleYearlySavings: yearly,
  }));
});

export const insightsSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['insights', 'seenInsightMessages', 'temporaryVideoUrl'] },
} satisfies SliceModule<InsightsState>;
