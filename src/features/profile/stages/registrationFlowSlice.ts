/*
 * Fetches registration flows, keeps the newest copy of each by its id, and stores them on the
 * device. A request starts a saga that calls the API, logs the outcome and puts a success or a
 * failure, from which the reducer updates the state. Single inputs can also be changed locally,
 * without a request. What is written to the device leaves out the inputs of the stages with
 * personal details.
 */
import { call, put, race, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTests } from '@/config/experiments';
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { untilFetched } from '@/state/fetches';
import { type AnyAction, createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { enterMultivariateTest } from '@/state/shared/actions';
import { onEach } from '@/state/workers';
import { ChecklistItemStatus } from '@/ui/cards/checklist';
import {
  type RegistrationFlow,
  type RegistrationFlowStage,
  registrationFlowApi,
} from './registrationFlowApi';
import { RegistrationFlowId, RegistrationFlowStageName } from './registrationFlowIds';
import { getProgress, getStage, getStageStatus } from './registrationFlowStageHelpers';

export type RegistrationFlowState = {
  /**
   * One flag for all flows: a request for any of them sets it, and the next success or failure
   * clears it.
   */
  isLoading: boolean;
  /** The newest known copy of every flow that was fetched. */
  flows: Partial<Record<RegistrationFlowId, RegistrationFlow>>;
};

declare module '@/state/rootState' {
  interface RootState {
    registrationFlow: RegistrationFlowState;
  }
}

/**
 * The success repeats the id, because the flow itself doesn't hold the one that it must be filed
 * under. A failure carries nothing.
 */
export const getRegistrationFlow = asyncAction<
  { registrationFlowId: RegistrationFlowId },
  { registrationFlowId: RegistrationFlowId; registrationFlow: RegistrationFlow }
>()('GET_REGISTRATION_FLOW_REQUEST', 'GET_REGISTRATION_FLOW_SUCCESS', 'GET_REGISTRATION_FLOW_FAILED');

type StageInput = {
  registrationFlowId: RegistrationFlowId;
  stageName: string;
  input: string;
  inputValue: unknown;
};

/** Changes the copy on the device, until the next fetch brings the backend's view. */
export const updateRegistrationFlowStageInput = action<StageInput>()('UPDATE_REGISTRATION_FLOW');

const initialState: RegistrationFlowState = { isLoading: false, flows: {} };

/** The changed stage moves to the end. */
function withStageInput(
  flow: RegistrationFlow | undefined,
  { stageName, input, inputValue }: StageInput,
): RegistrationFlow {
  const stage = getStage(flow, stageName);
  // Both spreads accept undefined, so a stage that isn't known yet begins with this one input.
  // Other inputs of a known stage are kept.
  const changed = { ...stage, inputs: { ...stage?.inputs, [input]: inputValue } } as RegistrationFlowStage;
  // `filter` makes a new list and leaves the old flow untouched. With stages a, b and c, a change
  // to a gives b, c, a.
  const others = flow?.stages.filter(({ name }) => name !== stageName) ?? [];
  return { ...flow, stages: [...others, changed] } as RegistrationFlow;
}

const reducer = createReducer(initialState, on => {
  on.addCase(getRegistrationFlow.request, state => ({ ...state, isLoading: true }));
  // The flows stay, so that a copy fetched earlier or read from the device can still be shown.
  on.addCase(getRegistrationFlow.failure, state => ({ ...state, isLoading: false }));
  on.addCase(getRegistrationFlow.success, ({ flows }, { payload }) => ({
    isLoading: false,
    flows: { ...flows, [payload.registrationFlowId]: payload.registrationFlow },
  }));
  // Every level on the way to the changed input is copied, while the other flows keep their
  // identity, so selectors see a change only where there is one.
  on.addCase(updateRegistrationFlowStageInput, (state, { payload }) => ({
    ...state,
    flows: {
      ...state.flows,
      [payload.registrationFlowId]: withStageInput(state.flows[payload.registrationFlowId], payload),
    },
  }));
});

export const selectRegistrationFlow = (state: RootState, flowId: RegistrationFlowId) =>
  state.registrationFlow.flows[flowId];
export const selectRegistrationFlowIsLoading = (state: RootState) => state.registrationFlow.isLoading;
export const selectRegistrationFlowStage = (
  state: RootState,
  flowId: RegistrationFlowId,
  stageName: string,
) => getStage(selectRegistrationFlow(state, flowId), stageName);

type Request = ReturnType<typeof getRegistrationFlow.request>;

/** A new request for a flow ends the one under way for the same flow, and no other. */
function* onGetRegistrationFlow(request: Request) {
  // Both parts are needed: without the id, a request for one flow would cancel the fetch of
  // another.
  const isNewer = ({ type, payload }: AnyAction) =>
    type === request.type && payload.registrationFlowId === request.payload.registrationFlowId;
  // `race` cancels whichever side loses. When a newer request wins, this fetch stops without a
  // success or failure of its own, and the newer request's handler brings the answer.
  yield* race([call(untilFetched(fetchFlow), request), take(isNewer)]);
}

function* fetchFlow({ payload: { registrationFlowId } }: Request) {
  logEventDeprecated(AnalyticEvents.GET_REGISTRATION_FLOW_REQUEST, { registrationFlowId });
  const { data: registrationFlow } = yield* call(registrationFlowApi.getRegistrationFlow, registrationFlowId);
  if (!registrationFlow) {
    logEventDeprecated(AnalyticEvents.GET_REGISTRATION_FLOW_FAILURE, { registrationFlowId });
    yield* put(getRegistrationFlow.failure());
    // The failure has been put by now; the result only tells `untilFetched` how this try went.
    return false;
  }

  const mainAccount = RegistrationFlowStageName.ELIGIBILITY_AND_MAIN_ACCOUNT_CONFIRMATION;
  // A flow without this stage counts as incomplete too, as `getStageStatus` doesn't tell a missing
  // stage from an open one. The experiment is requested before the flow reaches the state.
  if (
    registrationFlowId === RegistrationFlowId.SALARY_ADVANCE_ONBOARDING_V4 &&
    getStageStatus(registrationFlow, mainAccount) === ChecklistItemStatus.INCOMPLETE
  ) {
    yield* put(enterMultivariateTest.request(MultivariateTests.AUTO_DEFINE_MAIN_ACCOUNT));
  }
  // Only names and completion go into the log; `getProgress` drops the inputs, which can hold
  // personal details.
  logEventDeprecated(AnalyticEvents.GET_REGISTRATION_FLOW_SUCCESS, {
    registrationFlowId,
    registrationFlow: getProgress(registrationFlow),
  });
  yield* put(getRegistrationFlow.success({ registrationFlowId, registrationFlow }));
  return true;
}

/** They hold the user's birthday and phone number, and come again with the next fetch. */
const personalStages: string[] = [
  RegistrationFlowStageName.USER_DETAILS,
  RegistrationFlowStageName.USER_DETAILS_AND_KYC,
];
/**
 * `JSON.stringify` calls this for every nested value, so a stage is recognised by its `inputs` and
 * its name wherever it sits. A `user_details` stage is written with its name and completion but
 * with `inputs: {}`. The copy leaves the state in memory as it was.
 */
const withoutPersonalInputs = (_: string, value: any) =>
  value?.inputs && personalStages.includes(value.name) ? { ...value, inputs: {} } : value;

export const registrationFlowSlice = {
  reducer,
  *sagas() {
    yield* onEach(getRegistrationFlow.request, onGetRegistrationFlow);
  },
  initialState,
  persist: {
    whitelist: ['flows'],
    // After a restart the personal stages therefore have empty inputs until the flow is fetched
    // again.
    serialize: value => JSON.stringify(value, withoutPersonalInputs),
    deserialize: JSON.parse,
  },
} satisfies SliceModule<RegistrationFlowState>;
