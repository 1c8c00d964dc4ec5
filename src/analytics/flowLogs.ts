/*
 * Writes the steps of flows to the backend's log, either by a direct call to `flowLogsApi` or
 * through actions that `flowLogsWorker` listens to. Both ways end in `writeLog`, which answers
 * without success instead of throwing, so callers look at `success`.
 */
import { call, put } from 'typed-redux-saga';
import { buildApiPayload } from '@/api/endpoint';
import { asyncAction } from '@/state/actions';
import { takeLatest } from '@/state/workers';
import type { FlowLogName } from './analyticsEventNames';
import { writeLog } from './backendLog';

type FlowLog = { name: FlowLogName; finishedAt: Date };

/**
 * Gives back a function, so that the record is made inside `writeLog`: an invalid date makes
 * `toISOString` throw, and there that becomes an answer without success.
 */
const toRecord = (name: FlowLogName, finishedAt?: Date) => () =>
  buildApiPayload({ name, finished_at: finishedAt?.toISOString() });

/** The backend remembers which steps of guided flows a user has been through. */
export const flowLogsApi = {
  create: (name: FlowLogName, finishedAt?: Date) =>
    writeLog('post', 'api/v1/flow_logs', toRecord(name, finishedAt)),
  finish: (name: FlowLogName, finishedAt: Date) =>
    writeLog('patch', 'api/v1/flow_logs/finish', toRecord(name, finishedAt)),
};

export const flowLogsActions = {
  createFlowLog: asyncAction<FlowLog>()(
    'CREATE_FLOW_LOG_REQUEST',
    'CREATE_FLOW_LOG_SUCCESS',
    'CREATE_FLOW_LOG_FAILURE',
  ),
  finishFlowLog: asyncAction<FlowLog>()(
    'FINISH_FLOW_LOG_REQUEST',
    'FINISH_FLOW_LOG_SUCCESS',
    'FINISH_FLOW_LOG_FAILURE',
  ),
};
const { createFlowLog, finishFlowLog } = flowLogsActions;

/** For workers that go on according to how it went. */
export function* createFlowLogRequest({ name, finishedAt }: FlowLog) {
  // Passes the whole answer on and puts no action, unlike the handler below, which tells the state
  // how it went.
  return yield* call(flowLogsApi.create, name, finishedAt);
}

function* handleCreateFlowLogRequest({ payload }: { payload: FlowLog }) {
  const { success } = yield* createFlowLogRequest(payload);
  yield* put(success ? createFlowLog.success() : createFlowLog.failure());
  return { success };
}

export function* flowLogsWorker() {
  // A newer request cancels the handling of one still under way, so the earlier one puts no
  // outcome; what it has already posted isn't called back.
  yield* takeLatest(createFlowLog.request, handleCreateFlowLogRequest);
  yield* takeLatest(finishFlowLog.request, ({ payload: { name, finishedAt } }) =>
    flowLogsApi.finish(name, finishedAt),
  );
}
