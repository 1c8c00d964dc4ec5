/*
 * Reads the insights state for the rest of the app. Every selector goes through slice, directly or
 * by way of another selector, so the state's place in the root is written down once.
 */
import type { RootState } from '@/state/rootState';

const slice = (state: RootState) => state.insights;

/** The user's current findings. */
export const selectInsights = (state: RootState) => slice(state).insights;
/** A page that asks what the user thinks of the findings. */
export const selectFeedbackSurvey = (state: RootState) => slice(state).feedbackSurvey;

/**
 * A triggeredToday that is null or undefined counts as untriggered. Returning the number rather
 * than the filtered list matters to components: filter makes a new array on each call, which would
 * look like a change every time.
 */
export const selectUntriggeredInsightsCount = (state: RootState) =>
  selectInsights(state).filter(({ triggeredToday }) => !triggeredToday).length;
export const selectHasUntriggeredInsights = (state: RootState) => selectUntriggeredInsightsCount(state) > 0;

export const selectSeenInsightMessages = (state: RootState) => slice(state).seenInsightMessages;
export const selectLastInsightTriggered = (state: RootState) => slice(state).lastInsightTriggered;
export const selectTemporaryVideoUrl = (state: RootState) => slice(state).temporaryVideoUrl;

export const selectRoundupData = (state: RootState) => slice(state).roundupData;
export const selectIsRoundupLoading = (state: RootState) => slice(state).isRoundupLoading;
export const selectIsInRoundupFlow = (state: RootState) => slice(state).isInRoundupFlow;

export const selectBillZwiddleMonthlySavings = (state: RootState) => slice(state).billZwiddleMonthlySavings;
export const selectBillZwiddleYearlySavings = (state: RootState) => slice(state).billZwiddleYearlySavings;
