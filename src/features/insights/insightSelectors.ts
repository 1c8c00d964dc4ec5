import type { Insight } from '@/features/richChat/insight';
import type { RootState } from '@/state/rootState';

/** The user's current findings. None as long as the app fetches none. */
export const selectInsights = (state: RootState): readonly Insight[] =>
  (state as { insights?: { insights?: Insight[] } }).insights?.insights ?? none;
const none: Insight[] = [];

export const selectUntriggeredInsightsCount = (state: RootState) =>
  selectInsights(state).filter(({ triggeredToday }) => triggeredToday === false).length;

export type FeedbackSurvey = { text: string; link: string };

/** A page that asks what the user thinks of the findings. */
export const selectFeedbackSurvey = (state: RootState) =>
  (state as { insights?: { feedbackSurvey?: FeedbackSurvey } }).insights?.feedbackSurvey;
