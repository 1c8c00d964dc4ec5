/*
 * Answers questions about the stages of a flow without changing it. The lookup by name is the base
 * for the status, and a flow or stage that isn't there counts as not complete.
 */
import { ChecklistItemStatus } from '@/ui/cards/checklist';
import type { RegistrationFlow } from './registrationFlowApi';

/**
 * Gives undefined both for a missing flow and for a missing stage; if a name occurs twice, the
 * first stage counts.
 */
export const getStage = (flow: RegistrationFlow | undefined, stageName: string) =>
  flow?.stages.find(({ name }) => name === stageName);

/** How far somebody has come, for the log: what the stages hold is their own. */
export const getProgress = (flow?: RegistrationFlow) =>
  flow && {
    completed: flow.completed,
    stages: flow.stages.map(({ name, completed }) => ({ name, completed })),
  };

export const getStageStatus = (flow: RegistrationFlow | undefined, stageName: string) =>
  getStage(flow, stageName)?.completed ? ChecklistItemStatus.COMPLETE : ChecklistItemStatus.INCOMPLETE;

/**
 * The count is compared before the names, so a name that is required twice needs two completed
 * stages. An empty list of names is complete.
 */
export function checkAllRequiredStagesComplete(flow: RegistrationFlow, required: readonly string[]) {
  const completed = flow.stages.filter(stage => stage.completed).map(({ name }) => name);
  return completed.length >= required.length && required.every(name => completed.includes(name));
}

/**
 * An item that is missing, or that has no `isComplete`, counts as not completed.
 */
export const isEligibilityChecklistItemStageCompleted = (
  items: readonly { type: string; isComplete?: boolean }[],
  stageName: string,
) => items.find(({ type }) => type === stageName)?.isComplete ?? false;
