import { FlowLogName } from '@/analytics/analyticsEventNames';
import { recordFlowLog } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureAccess, FeatureFlag } from '@/config/features';
import { useIsInFeatureFlag, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { updateEnvironmentVariables } from '@/state/shared/actions';
import {
  selectCanUseFeature,
  selectDisplayVordaSpendTabAwarenessPrompt,
  selectHasDismissedAlert,
  selectHasFeatureFlag,
} from '@/state/shared/selectors';
import { DismissableAlerts } from '@/state/shared/sharedState';

declare module '@/state/rootState' {
  interface RootState {
    creditBuilderCard: { accountId?: string };
  }
}

/** Someone in the US who could have the card, has neither it nor its subscription, and has not waved it away. */
export const selectHasNoBuilderCardNoSubscription = (state: RootState) =>
  selectHasFeatureFlag(state, FeatureFlag.US_USER) &&
  !state.creditBuilderCard.accountId &&
  !selectCanUseFeature(state, FeatureAccess.CREDIT_BUILDER_CARD) &&
  !selectHasDismissedAlert(state, DismissableAlerts.BUILDER_NO_CARD_UPSELL);

/** Whether the Spend tab is to tell the user about the card. */
export function useShouldRenderVordaAwarenessPrompt(): boolean {
  const isUSUser = useIsInFeatureFlag(FeatureFlag.US_USER);
  const hasNoCard = useAppSelector(selectHasNoBuilderCardNoSubscription);
  const isDue = useAppSelector(selectDisplayVordaSpendTabAwarenessPrompt);
  const isWithoutPrompt = useIsInMultivariateTest(
    MultivariateTests.CBC_REMOVE_SPEND_TAB_TUTORIAL,
    MultivariateTestBucket.B_SIDE,
  );
  return isUSUser && hasNoCard && Boolean(isDue) && !isWithoutPrompt;
}

/** Gives a function that puts the prompt away, here at once and for the backend in its own time. */
export function useRecordAndDismissAwarenessPrompt() {
  const dispatch = useAppDispatch();
  return () => {
    recordFlowLog({ name: FlowLogName.VORDA_SPEND_TAB_AWARENESS_PROMPT, finishedAt: new Date() });
    dispatch(updateEnvironmentVariables({ shouldDisplayVordaSpendTabAwarenessPrompt: false }));
  };
}
