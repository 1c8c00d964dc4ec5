import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnChange } from '@/utils/hooks';
import type { RegistrationFlowId } from './registrationFlowIds';
import {
  getRegistrationFlow,
  selectRegistrationFlow,
  selectRegistrationFlowStage,
} from './registrationFlowSlice';

/** The stored stage; with `fetch`, the flow is asked for again when the view appears. */
export function useRegistrationFlowStage(flowId: RegistrationFlowId, stageName: string, fetch = false) {
  const dispatch = useAppDispatch();
  // Another flow alone is no reason to fetch.
  useOnChange(() => {
    if (fetch) dispatch(getRegistrationFlow.request({ registrationFlowId: flowId }));
  }, [fetch]);
  return useAppSelector(state => selectRegistrationFlowStage(state, flowId, stageName));
}

export const useHasCompletedStage = (flowId: RegistrationFlowId, stageName: string) =>
  useAppSelector(state => selectRegistrationFlowStage(state, flowId, stageName)?.completed);

/** Stages that the flow doesn't have hold nothing up. */
export const useHasCompletedStages = (flowId: RegistrationFlowId, stageNames: readonly string[]) =>
  useAppSelector(state => {
    const flow = selectRegistrationFlow(state, flowId);
    return Boolean(flow?.stages.every(({ name, completed }) => completed || !stageNames.includes(name)));
  });
