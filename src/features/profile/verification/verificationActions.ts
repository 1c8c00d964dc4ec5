/*
 * Declares the actions through which the verification pages, the requests and the store talk to
 * each other. Most are triples of request, success and failure, with their payload types listed in
 * that order; the rest are single actions that set a value or report an event. Routes travel
 * inside the payloads, so whoever handles an outcome knows where to go without asking the page.
 */
import type { FlowIntent, FlowType } from '@/config/enumerations';
import type { RouteName } from '@/navigation/routes';
import { action, asyncAction } from '@/state/actions';
import type { VerificationError } from './verificationApi';
import type { VerificationEvent } from './verificationEvents';
import type { VerificationStatus, VerificationType } from './verificationStatus';

/**
 * Both are optional: a page opened without params has neither to pass on.
 */
type WaysOn = { onSuccessGoToRoute?: RouteName; onFailureGoToRoute?: RouteName };
type Outcome = { verificationStatus: VerificationStatus; onSuccessGoToRoute?: RouteName };
/**
 * Carries the errors themselves, so that the reason for a refusal is not lost on the way to its
 * handler.
 */
type Refusal = { errors: VerificationError[]; onFailureGoToRoute?: RouteName };
/** With `twoFa` it is the number to which codes for signing in go. */
type Phone = { phoneNumber: string; twoFa?: boolean };

export const submitPhoneForVerification = asyncAction<
  Phone & { sourceRegistrationFlow?: string },
  { verificationStatus: VerificationStatus; twoFa?: boolean }
>()(
  'SUBMIT_PHONE_FOR_VERIFICATION_REQUEST',
  'SUBMIT_PHONE_FOR_VERIFICATION_SUCCESS',
  'SUBMIT_PHONE_FOR_VERIFICATION_FAILURE',
);
/**
 * The twoFa flag comes back with success and failure alike, which tells apart the two kinds of
 * phone check when the answer arrives.
 */
export const verifyPhoneCode = asyncAction<
  Phone & { code: string; onSuccessGoToRoute?: RouteName },
  { onSuccessGoToRoute?: RouteName; twoFa?: boolean },
  { twoFa?: boolean }
>()('VERIFY_PHONE_CODE_REQUEST', 'VERIFY_PHONE_CODE_SUCCESS', 'VERIFY_PHONE_CODE_FAILURE');
export const submitEmailForVerification = asyncAction<
  { email: string; sourceRegistrationFlow?: string; onSuccessGoToRoute?: RouteName },
  Outcome
>()(
  'SUBMIT_EMAIL_FOR_VERIFICATION_REQUEST',
  'SUBMIT_EMAIL_FOR_VERIFICATION_SUCCESS',
  'SUBMIT_EMAIL_FOR_VERIFICATION_FAILURE',
);
/**
 * Takes no payload, as the request concerns the signed-in user's own e-mail item.
 */
export const checkForEmailVerificationStatus = asyncAction<
  undefined,
  { verificationStatus: VerificationStatus }
>()(
  'CHECK_FOR_EMAIL_VERIFICATION_STATUS_REQUEST',
  'CHECK_FOR_EMAIL_VERIFICATION_STATUS_SUCCESS',
  'CHECK_FOR_EMAIL_VERIFICATION_STATUS_FAILURE',
);
export const submitSSNForVerification = asyncAction<{ ssn?: string } & WaysOn, Outcome, Refusal>()(
  'SUBMIT_SSN_FOR_VERIFICATION_REQUEST',
  'SUBMIT_SSN_FOR_VERIFICATION_SUCCESS',
  'SUBMIT_SSN_FOR_VERIFICATION_FAILURE',
);
/**
 * Sends the id of documents that were captured before, not the photos.
 */
export const submitDocumentsForSocureVerification = asyncAction<
  { documentUUID: string } & WaysOn,
  Outcome,
  Refusal
>()(
  'SUBMIT_DOCUMENTS_FOR_SOCURE_VERIFICATION_REQUEST',
  'SUBMIT_DOCUMENTS_FOR_SOCURE_VERIFICATION_SUCCESS',
  'SUBMIT_DOCUMENTS_FOR_SOCURE_VERIFICATION_FAILURE',
);
/**
 * The flowId is repeated in the success, so that the data can be matched to the flow it was asked
 * for.
 */
export const getVerificationFlow = asyncAction<{ flowId: string }, { flowId: string; data: object }>()(
  'GET_VERIFICATION_FLOW_REQUEST',
  'GET_VERIFICATION_FLOW_SUCCESS',
  'GET_VERIFICATION_FLOW_FAILED',
);
export const setVerificationStatus = action<{ type: VerificationType; status: VerificationStatus }>()(
  'SET_VERIFICATION_STATUS',
);
export const setActiveStage = action<{ stage: string }>()('SET_ACTIVE_STAGE');
export const setVerificationIntent = action<FlowIntent | undefined>()('SET_VERIFICATION_INTENT');
/**
 * Used for analytics only, as in usePhoneCheck, where it reports page loads and the back button.
 */
export const verificationFlowTrackingEvent = action<{
  event: VerificationEvent;
  type: FlowType;
  /**
   * Open to any key, so the compiler does not stop a phone number or a code from being put in.
   * Callers have to keep them out.
   */
  data?: Record<string, unknown>;
}>()('VERIFICATION_FLOW_TRACKING_EVENT');
