/*
 * Holds what the feature's sagas share for talking to the server: log entries, the shape of a
 * failure, a ready-made fetch and a patient retry. `loading` turns a description of a request into
 * a generator that asks once, logs, and puts either the data or the failure.
 */
import { call, delay, put } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEventApiResponse } from '@/analytics/analyticsLogging';
import { redactSensitiveParams } from '@/analytics/redaction';
import type { ApiResponse } from '@/api/endpoint';
import { isPlainNo } from '@/api/exchange';
import type { AnyAction } from '@/state/reducer';
import type { RequestFailure } from '../directDepositsActions';
import type { DirectDepositsRequest } from '../directDepositsState';

/** What the log learns of a request: "get_statements_success". */
export const logging = (name: string) => {
  // The spread makes a shallow copy, so redaction works on that and not on the caller's own
  // object.
  const log = (statusType: AnalyticsStatusType) => (extra?: object) =>
    logEventApiResponse({ name, statusType, extra: extra && redactSensitiveParams({ ...extra }) });
  const { REQUEST, SUCCESS, FAILED } = AnalyticsStatusType;
  return { request: log(REQUEST), success: log(SUCCESS), failed: log(FAILED) };
};

export const failureOf = (key: DirectDepositsRequest, message: string): RequestFailure => ({
  key,
  error: { message },
});

type Loading<Data> = {
  name: string;
  ask: () => Promise<ApiResponse<Data>>;
  store: (data: Data) => AnyAction;
  fail: (failure: RequestFailure) => AnyAction;
  failure: RequestFailure;
};

/** For what is only fetched. Tells whether anything came. */
export const loading = <Data extends object>({ name, ask, store, fail, failure }: Loading<Data>) =>
  function* () {
    const log = logging(name);
    log.request();
    const { data } = yield* call(ask);
    if (data) log.success();
    else log.failed(failure);
    // Only missing data counts as failure: an empty list is truthy and is stored like a full one.
    yield* put(data ? store(data) : fail(failure));
    return Boolean(data);
  };

const SHORTEST_PAUSE = 3000;

/** For what does nothing twice: without an answer it is sent again, with growing pauses, for so many milliseconds. */
export function* untilAnswered<Data>(ask: () => Promise<ApiResponse<Data>>, longest: number) {
  const end = Date.now() + longest;
  for (let pause = SHORTEST_PAUSE; ; pause *= 2) {
    const answer = yield* call(ask);
    // The last answer is returned, good or bad, once the next pause would pass the end. With
    // 300,000 ms and instant answers the pauses are 3, 6, 12, 24, 48 and 96 seconds, 189 in sum;
    // another 192 would be too long, so the seventh answer is final.
    if (answer.success || isPlainNo(answer.kind) || Date.now() + pause > end) return answer;
    yield* delay(pause);
  }
}
