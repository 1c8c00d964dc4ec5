import { FlowType } from '@/config/enumerations';
import { cbcFlowTrackingEvent } from '@/features/card/state/cardActions';
import type { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { useAppDispatch } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';

/** Notes that a page of the sign-up has opened, and gives a function that notes what is done there. */
export function useStepEvents(pageLoad?: OnboardingEvent, data?: object) {
  const dispatch = useAppDispatch();
  useOnOpen(() => {
    if (pageLoad) dispatch(cbcFlowTrackingEvent({ event: pageLoad, type: FlowType.SUCCESS, data }));
  });
  return (event: OnboardingEvent, details?: object) =>
    dispatch(cbcFlowTrackingEvent({ event, type: FlowType.EVENT, data: details }));
}
