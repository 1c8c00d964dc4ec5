/*
 * Keeps how far each identity check has come, together with the loading flag, the last errors, the
 * fetched flows and the phone number that a code was sent to. The workers put request, success and
 * failure actions; the reducer turns them into a status per check through two helpers, loading and
 * done. Screens and workers read the result through the selectors at the end. The reducer cases
 * build new objects and leave the old state as it was, which is why the checks can share one
 * starting entry.
 */
import { FlowIntent } from '@/config/enumerations';
import type { SliceModule } from '@/navigation/feature';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { launchSocureDocVFlow, socureDocVexit } from '@/state/shared/actions';
import * as actions from './verificationActions';
import type { VerificationError } from './verificationApi';
import { VerificationStatus, VerificationType } from './verificationStatus';

export { setVerificationStatus } from './verificationActions';

/**
 * Taken out of the enumerations because they serve as computed keys and values throughout the
 * reducer.
 */
const { PHONE, EMAIL, VORDA_KYC, PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION } = VerificationType;
const { UNVERIFIED, PROCESSING, VERIFIED, FAILED } = VerificationStatus;

/**
 * An object rather than the bare status, so the selectors read .status.
 */
type Entry = { status: VerificationStatus };
/**
 * The four named checks are always present, so their selectors can read .status without looking
 * first. The other types are optional: they appear only once setVerificationStatus has written
 * them.
 */
type VerificationState = Record<
  typeof PHONE | typeof EMAIL | typeof VORDA_KYC | typeof PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION,
  Entry
> &
  Partial<Record<VerificationType, Entry>> & {
    /**
     * One flag for all the checks, raised as well while the Socure document flow is open.
     */
    isLoading: boolean;
    /** Of the last refused identity check. */
    errors: VerificationError[] | null;
    /**
     * Answers about flows, by flow id.
     */
    verificationFlow: Record<string, object>;
    /** What the user wants to be verified for. */
    flowIntent?: FlowIntent;
    /** The stage whose list the user works through. */
    activeStage: string | null;
    /** The number that the last code went to, how many codes have been sent, and the number that asks for one now. */
    codeSentTo: { phoneNumber?: string; times: number; asking?: string };
  };

/**
 * Declaration merging adds this slice to the root state's type, which lets the selectors below
 * read state.verification.
 */
declare module '@/state/rootState' {
  interface RootState {
    verification: VerificationState;
  }
}

/**
 * Shared by the four entries of the initial state, so it must never be mutated.
 */
const unverified = { status: UNVERIFIED };

const initialState: VerificationState = {
  [PHONE]: unverified,
  [EMAIL]: unverified,
  [VORDA_KYC]: unverified,
  [PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION]: unverified,
  isLoading: false,
  errors: null,
  verificationFlow: {},
  flowIntent: FlowIntent.NONE,
  activeStage: null,
  codeSentTo: { times: 0 },
};

/**
 * The same actions serve a plain phone check and the two-step one. A missing twoFa counts as the
 * plain check.
 */
const phoneType = (twoFa?: boolean) => (twoFa ? PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION : PHONE);

const reducer = createReducer(initialState, on => {
  // Marks a check as under way: the flag goes up and the entry gets the given status.
  const loading = (state: VerificationState, type: VerificationType, status: VerificationStatus) => ({
    ...state,
    isLoading: true,
    [type]: { status },
  });
  // Lowers the flag and writes a status only if both type and status are given. Called with the
  // state alone, it leaves every entry as it was.
  const done = (state: VerificationState, type?: VerificationType, status?: VerificationStatus) => ({
    ...state,
    isLoading: false,
    ...(type && status && { [type]: { status } }),
  });

  // The number is noted at the request because the success payload doesn't carry it. The status
  // stays untouched until the answer.
  on.addCase(actions.submitPhoneForVerification.request, (state, { payload }) => ({
    ...state,
    isLoading: true,
    codeSentTo: { ...state.codeSentTo, asking: payload.phoneNumber },
  }));
  // Turns the asking number into the one that has the code, and drops asking. From { times: 0 }, a
  // request for '555' gives { times: 0, asking: '555' }, and its success { phoneNumber: '555',
  // times: 1 }.
  on.addCase(actions.submitPhoneForVerification.success, (state, { payload }) => ({
    ...done(state, phoneType(payload.twoFa), payload.verificationStatus),
    codeSentTo: { phoneNumber: state.codeSentTo.asking, times: state.codeSentTo.times + 1 },
  }));
  // No code went out, so phoneNumber and times still describe the last one that did, and the
  // status keeps its earlier value.
  on.addCase(actions.submitPhoneForVerification.failure, state => done(state));
  on.addCase(actions.verifyPhoneCode.request, (state, { payload }) =>
    loading(state, phoneType(payload.twoFa), PROCESSING),
  );
  on.addCase(actions.verifyPhoneCode.success, (state, { payload }) =>
    done(state, phoneType(payload.twoFa), VERIFIED),
  );
  // The failure has to carry twoFa too, or the wrong one of the two phone entries would be marked.
  on.addCase(actions.verifyPhoneCode.failure, (state, { payload }) =>
    done(state, phoneType(payload.twoFa), FAILED),
  );

  on.addCase(actions.submitEmailForVerification.request, state => loading(state, EMAIL, PROCESSING));
  on.addCase(actions.submitEmailForVerification.failure, state => done(state, EMAIL, FAILED));
  // Submitting the address and asking about it later both end in the email entry. The status comes
  // from the payload, as a submitted address needn't be verified yet.
  for (const { success } of [actions.submitEmailForVerification, actions.checkForEmailVerificationStatus]) {
    on.addCase(success, (state, { payload }) => done(state, EMAIL, payload.verificationStatus));
  }

  // The number and the documents are two ways through the same check, so both write the VORDA_KYC
  // entry.
  for (const check of [actions.submitSSNForVerification, actions.submitDocumentsForSocureVerification]) {
    // Errors of an earlier attempt go as soon as a new one starts.
    on.addCase(check.request, state => ({ ...loading(state, VORDA_KYC, PROCESSING), errors: null }));
    on.addCase(check.success, (state, { payload }) => done(state, VORDA_KYC, payload.verificationStatus));
    on.addCase(check.failure, (state, { payload }) => ({
      ...done(state, VORDA_KYC, FAILED),
      errors: payload.errors,
    }));
  }

  // Merged by id, so that fetching one flow keeps the others and replaces only its own older
  // answer.
  on.addCase(actions.getVerificationFlow.success, (state, { payload }) => ({
    ...state,
    verificationFlow: { ...state.verificationFlow, [payload.flowId]: payload.data },
  }));
  on.addCase(launchSocureDocVFlow, state => ({ ...state, isLoading: true }));
  // Leaving the document flow says nothing about its outcome, so only the flag changes.
  on.addCase(socureDocVexit, state => done(state));

  on.set(actions.setVerificationIntent, 'flowIntent');
  on.addCase(actions.setVerificationStatus, (state, { payload: { type, status } }) => ({
    ...state,
    [type]: { status },
  }));
  on.addCase(actions.setActiveStage, (state, { payload }) => ({ ...state, activeStage: payload.stage }));
});

const slice = (state: RootState) => state.verification;
export const selectPhone2FAVerificationStatus = (state: RootState) =>
  slice(state)[PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION].status;
export const selectEmailVerificationStatus = (state: RootState) => slice(state)[EMAIL].status;
/**
 * Reads the VORDA_KYC entry, which the document check writes as well, not the SSN type of the
 * enumeration.
 */
export const selectSSNVerificationStatus = (state: RootState) => slice(state)[VORDA_KYC].status;
export const selectIsVerificationLoading = (state: RootState) => slice(state).isLoading;
export const selectVerificationFlowIntent = (state: RootState) => slice(state).flowIntent;
export const selectActiveRegistrationStage = (state: RootState) => slice(state).activeStage;
export const selectCodeSentTo = (state: RootState) => slice(state).codeSentTo;

export const verificationSlice = { reducer, initialState } satisfies SliceModule<VerificationState>;
