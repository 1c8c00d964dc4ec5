/*
 * Keeps the repayment status of the user's advance in the store. A request for the advance's
 * details sets off `onGetDetails`, which puts the status request; that one calls the endpoint,
 * whose snake-case answer becomes a `RepaymentStatusData` for the reducer. `selectRepaymentStatus`
 * reads it back, and null means that none has been stored yet.
 */
import { put } from 'typed-redux-saga';
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { settle } from '@/api/settle';
import type { SliceModule } from '@/navigation/feature';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { takeEvery } from '@/state/workers';

export type RepaymentStatusData = {
  status: string;
  repaymentDate: string;
  lastRepaymentAttemptDate?: string;
  lastRepaymentFailureReason?: string;
  originalRepaymentMethod?: string;
  manualRepaymentEnabled: boolean;
};

declare module '@/state/rootState' {
  interface RootState {
    salaryAdvance: { repaymentStatus: RepaymentStatusData | null };
  }
}

export const getRepaymentStatus = asyncAction<undefined, RepaymentStatusData, unknown>()(
  'GET_REPAYMENT_STATUS_REQUEST',
  'GET_REPAYMENT_STATUS_SUCCESS',
  'GET_REPAYMENT_STATUS_FAILURE',
);

/**
 * Copies the fields as they come, without a check or a default.
 */
const toRepaymentStatus = (answer: Record<string, any>): RepaymentStatusData => ({
  status: answer.status,
  repaymentDate: answer.repayment_date,
  lastRepaymentAttemptDate: answer.last_repayment_attempt_date,
  lastRepaymentFailureReason: answer.last_repayment_failure_reason,
  originalRepaymentMethod: answer.original_repayment_method,
  manualRepaymentEnabled: answer.manual_repayment_enabled,
});

const salaryAdvanceApi = {
  repaymentStatus: () =>
    endpoint(http.get<any>('/api/v2/fenu_plus/loans/repayment_status'), toRepaymentStatus, error => error),
};

const initialState = { repaymentStatus: null as RepaymentStatusData | null };

/**
 * Handles success alone, so a failed request leaves the earlier status in place.
 */
const reducer = createReducer(initialState, on => {
  on.set(getRepaymentStatus.success, 'repaymentStatus');
});

export const selectRepaymentStatus = (state: RootState) => state.salaryAdvance.repaymentStatus;

/** Whoever asks for the advance wants to know how its repayment stands. */
function* onGetDetails() {
  yield* put(getRepaymentStatus.request());
}

export const salaryAdvanceSlice = {
  reducer,
  *sagas() {
    // Matched by the text of the action type: renaming that action elsewhere would stop the status
    // from loading, with no type error here.
    yield* takeEvery('GET_SALARY_ADVANCE_DETAILS_REQUEST', onGetDetails);
    yield* takeEvery(
      getRepaymentStatus.request,
      settle(getRepaymentStatus, salaryAdvanceApi.repaymentStatus),
    );
  },
  initialState,
  persist: { whitelist: ['repaymentStatus'] },
} satisfies SliceModule;
