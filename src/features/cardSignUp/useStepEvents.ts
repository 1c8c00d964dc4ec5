import { FlowType } from '@/config/enumerations';
import { useAppDispatch } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';
import { cbcFlowTrackingEvent } from '../creditBuilderCard/cardActions';
import type { OnboardingEvent } from '../creditBuilderCard/onboardingEvents';

/** Notes that a page of the sign-up has opened, and gives a function that notes what is done there. */
export function useStepEvents(pageLoad?: OnboardingEvent, data?: object) {
  const dispatch = useAppDispatch();
  useOnOpen(() => {
    if (pageLoad) dispatch(cbcFlowTrackingEvent({ event: pageLoad, type: FlowType.SUCCESS, data }));
  });
  return (event: OnboardingEvent, details?: object) =>
    dispatch(cbcFlowTrackingEvent({ event, type: FlowType.EVENT, data: details }));
}
