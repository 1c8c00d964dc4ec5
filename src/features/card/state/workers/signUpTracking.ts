import { put } from 'typed-redux-saga';
import type { FlowType } from '@/config/enumerations';
import { cbcFlowTrackingEvent } from '../cardActions';
import type { OnboardingEvent } from '../onboardingEvents';

/** Notes how a step of the sign-up went. */
export const track = (event: OnboardingEvent, type: FlowType, data?: object) =>
  put(cbcFlowTrackingEvent({ event, type, data }));
