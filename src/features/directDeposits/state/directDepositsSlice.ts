/*
 * Keeps the state of direct deposits: what has been fetched, how each request stands, and its last
 * errors. A request action marks its key as under way, its success marks it done and spreads what
 * was fetched into the state, and its failure marks it failed without touching that data. Two
 * tables drive most of this, and the actions whose payloads or effects differ are added one by one
 * after them. The set-up runs beside all this, with a loading flag of its own.
 */
import { RequestState } from '@/config/enumerations';
import type { SliceModule } from '@/navigation/feature';
import { createReducer } from '@/state/reducer';
import * as actions from './directDepositsActions';
import { pickDetails } from './directDepositsRecords';
import {
  type DirectDepositsState,
  initialState,
  DirectDepositsRequest as Request,
  type RequestError,
} from './directDepositsState';

declare module '@/state/rootState' {
  interface RootState {
    directDeposits: DirectDepositsState;
  }
}

type State = DirectDepositsState;
const { NONE, PROCESSING, SUCCESSFUL, FAILURE } = RequestState;

const withRequest = (state: State, key: Request, value: RequestState): State => ({
  ...state,
  requests: { ...state.requests, [key]: value },
});
/**
 * Replaces the list of this key, so errors don't pile up; an empty list clears them.
 */
const withErrors = (state: State, key: Request, errors: RequestError[]): State => ({
  ...state,
  errors: { ...state.errors, [key]: errors },
});

/** What each request stores when it has done well. */
const successes = [
  [Request.DIRECT_DEPOSIT_DETAILS, actions.getDirectDepositsDetails, pickDetails],
  [Request.COMPLETE_DIRECT_DEPOSITS_SETUP, actions.completeDirectDepositsSetup, pickDetails],
  [Request.UPDATE_DIRECT_DEPOSIT_SETTINGS, actions.updateDirectDepositSettings, pickDetails],
  [
    Request.DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS,
    actions.getAdvanceablePayments,
    (advanceablePayments: State['advanceablePayments']) => ({ advanceablePayments }),
  ],
  [Request.GET_STATEMENTS, actions.getStatements, (statements: State['statements']) => ({ statements })],
  [
    Request.GET_USER_DETAILS,
    actions.getUserDetails,
    (userDetails: State['userDetails']) => ({ userDetails }),
  ],
  [Request.GET_PAID_EARLY, actions.getPaidEarly, undefined],
  [Request.GET_STATEMENT_PDF, actions.getStatementPdf, undefined],
  [Request.CLOSE_ACCOUNT, actions.closeAccount, undefined],
  [Request.UPLOAD_KYC_VERIFICATION_ITEM, actions.uploadKycVerificationItem, undefined],
] as const;

/** What was fetched before stays when a request fails. */
const failures = [
  actions.getDirectDepositsDetails,
  actions.completeDirectDepositsSetup,
  actions.updateDirectDepositSettings,
  actions.getAdvanceablePayments,
  actions.getStatements,
  actions.getUserDetails,
  actions.getStatementPdf,
  actions.closeAccount,
];

const reducer = createReducer<State>(initialState, on => {
  for (const [key, { request, success }, toFields] of successes) {
    // Neither this nor a success touches `errors`, so what an earlier failure left there is still
    // there while the next try runs.
    on.addCase<unknown>(request, state => withRequest(state, key, PROCESSING));
    // Rows without `toFields` spread undefined, which adds nothing. Details land at the top level
    // of the state, while a list or the user details land under their one field.
    on.addCase<any>(success, (state, { payload }) => ({
      ...withRequest(state, key, SUCCESSFUL),
      ...toFields?.(payload),
    }));
  }
  for (const { failure } of failures) {
    // The key comes from the payload, not from the table, so whoever puts the failure decides
    // which request it marks.
    on.addCase(failure, (state, { payload: { key, error } }) =>
      withErrors(withRequest(state, key, FAILURE), key, [error]),
    );
  }
  // Here the key sits within `error`: { error: { key: 'upload_kyc_verification_item', error: {
  // message: 'x' } } } sets that request to FAILURE and its errors to [{ message: 'x' }].
  on.addCase(actions.uploadKycVerificationItem.failure, (state, { payload: { error } }) =>
    withErrors(withRequest(state, error.key, FAILURE), error.key, [error.error]),
  );
  // Only the standing is kept; errors in the payload are not stored.
  on.addCase(actions.getPaidEarly.failure, state => withRequest(state, Request.GET_PAID_EARLY, FAILURE));

  // None of these stops what is under way.
  on.addCase(actions.getPaidEarly.cancel, state => withRequest(state, Request.GET_PAID_EARLY, NONE));
  on.addCase(actions.getAdvanceablePayments.cancel, state =>
    withRequest(state, Request.DIRECT_DEPOSITS_ADVANCEABLE_PAYMENTS, NONE),
  );
  on.addCase(actions.getStatementPdf.cancel, state => withRequest(state, Request.GET_STATEMENT_PDF, NONE));
  // Unlike the other cancels, this one also empties the errors.
  on.addCase(actions.closeAccount.cancel, state =>
    withErrors(withRequest(state, Request.CLOSE_ACCOUNT, NONE), Request.CLOSE_ACCOUNT, []),
  );
  on.addCase(actions.setDirectDepositsRequestState, (state, { payload: { key, value } }) =>
    withRequest(state, key, value),
  );

  on.addCase(actions.setupDirectDeposit.request, state => ({ ...state, directDepositSetupLoading: true }));
  on.addCase(actions.setupDirectDeposit.success, (state, { payload: publicToken }) => ({
    ...state,
    publicToken,
    directDepositSetupLoading: false,
  }));
  // A token from an earlier set-up stays.
  on.addCase(actions.setupDirectDeposit.failure, state => ({ ...state, directDepositSetupLoading: false }));
  on.set(actions.setDirectDepositSetupLoading, 'directDepositSetupLoading');
  on.set(actions.setDirectDepositStatus, 'status');
  on.set(actions.setIsSalaryAdvanceRepaymentTooltipVisible, 'isSalaryAdvanceRepaymentTooltipVisible');
  // Choices are merged one at a time: a value for 'distributionAmount' leaves an earlier
  // 'distributionType' in place.
  on.addCase(actions.updateAtomicUserInput, (state, { payload: { key, value } }) => ({
    ...state,
    atomicUserInput: { ...state.atomicUserInput, [key]: value },
  }));
});

/** Numbers of accounts, and as whom they are opened, are never kept on the device. */
export const directDepositsSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['isSalaryAdvanceRepaymentTooltipVisible', 'status'] },
} satisfies SliceModule<State>;
