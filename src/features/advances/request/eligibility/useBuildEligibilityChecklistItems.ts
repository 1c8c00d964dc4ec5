/*
 * Turns the registration flow in the store into three checklist items with ready-made texts. The
 * flow is requested on opening if the store has none, and its completed stages are then copied
 * into local state. That state only ever gains ticks, so a later flow can't undo a step on an open
 * page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { getRegistrationFlow, selectRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { getStage } from '@/features/profile/stages/registrationFlowStageHelpers';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { useOnOpen } from '@/utils/hooks';
import { eligibilityCopy } from '../eligibilityCopy';

const copy = eligibilityCopy.EligibilityChecklistScreen;
const FLOW = RegistrationFlowId.SALARY_ADVANCE_HIGHER_ELIGIBILITY;

/**
 * The order matters twice: it is the order of the rows, and the index of a step is also its place
 * in the `done` array.
 */
const steps = [
  {
    stage: RegistrationFlowStageName.INCOME_DETECTED,
    title: copy.CHECKLIST_ITEM_INCOME_TITLE,
    subtitle: copy.CHECKLIST_ITEM_INCOME_SUBTITLE,
    icon: ImageName.COINS,
  },
  {
    stage: RegistrationFlowStageName.INCOME_ACCOUNT_ACH_LINKED,
    title: copy.CHECKLIST_ITEM_ACH_TITLE,
    subtitle: copy.CHECKLIST_ITEM_ACH_SUBTITLE,
    icon: ImageName.BANK,
  },
  {
    stage: RegistrationFlowStageName.INCOME_ACCOUNT_SUBSCRIPTION_CARD_LINKED,
    title: copy.CHECKLIST_ITEM_CARD_LINKED_TITLE,
    subtitle: copy.CHECKLIST_ITEM_CARD_LINKED_SUBTITLE,
    icon: ImageName.CARD,
  },
];

export type EligibilityChecklistItem = {
  /** The stage's name, or nothing when the backend has not told of it. */
  type: string;
  title: string;
  subtitle: string;
  icon: ImageName;
  isComplete: boolean;
};

const nothingDone: boolean[] = steps.map(() => false);

/** What stands between the user and a higher advance. A step that was done stays done as long as its page is open. */
export function useBuildEligibilityChecklistItems(isEligible: boolean): EligibilityChecklistItem[] {
  const flow = useAppSelector(state => selectRegistrationFlow(state, FLOW));
  const dispatch = useAppDispatch();
  // Before a check, and after a link, nobody has asked for it.
  useOnOpen(() => {
    // A flow that is already in the store is used as it is and not requested again here.
    if (!flow) dispatch(getRegistrationFlow.request({ registrationFlowId: FLOW }));
  });
  const isFocused = useIsFocused();
  const [done, setDone] = useState(nothingDone);
  useEffect(() => {
    // Ticks wait until the page is in focus and the user is eligible. Both are dependencies, so a
    // step finished on another screen is ticked on return.
    if (!isFocused || !isEligible) return;
    // The old tick wins over the flow. From [true, false, false], a flow with only the bank stage
    // completed gives [true, true, false].
    setDone(before => steps.map(({ stage }, i) => before[i] || Boolean(getStage(flow, stage)?.completed)));
  }, [isFocused, isEligible, flow]);

  return steps.map(({ stage, title, subtitle, icon }, index) => {
    // Read from the kept ticks, whereas the type comes from the current flow, so a step can stay
    // complete while its type is empty.
    const isComplete = done[index] ?? false;
    return {
      type: getStage(flow, stage)?.name ?? '',
      title: title(isComplete),
      subtitle: subtitle(isComplete),
      icon,
      isComplete,
    };
  });
}
