import { FlowLogName } from '@/analytics/analyticsEventNames';
import { recordFlowLog } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureFlag } from '@/config/features';
import { useIsInFeatureFlag, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateEnvironmentVariables } from '@/state/shared/actions';
import { selectDisplayVordaSpendTabAwarenessPrompt } from '@/state/shared/selectors';
import { selectHasNoBuilderCardNoSubscription } from './cardSelectors';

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
