/*
 * Loads awards on request and carries out presses on badges. Loading also leads to an eligibility
 * check when the stored awards say that an advance is earned but the user does not yet count as
 * eligible.
 */
import { call, put } from 'typed-redux-saga';
import { checkSalaryAdvanceEligibility } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { selectEligible } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { openWebviewURL } from '@/notices/webview';
import { getBaseURL } from '@/state/baseUrl';
import { onEach, select } from '@/state/workers';
import { awardsApi } from './awardsApi';
import { getAwards, handleBadgeInteraction, selectSalaryAdvanceAwards } from './awardsSlice';

function* onGetAwards({ payload }: ReturnType<typeof getAwards.request>) {
  // The reducer has merged the answer before the selects below run, so they see the new groups. If
  // the call gave false, they see the stored ones.
  yield* put(getAwards.success(yield* call(awardsApi.get, payload)));
  const isEligible = yield* select(selectEligible);
  const { achieved } = yield* select(selectSalaryAdvanceAwards);
  // Whoever has earned an advance since the last check can have one.
  if (achieved && !isEligible) yield* put(checkSalaryAdvanceEligibility.request({ getDetails: false }));
}

function* onBadgePress({ payload }: ReturnType<typeof handleBadgeInteraction>) {
  const { badge, onWebviewClose } = payload;
  // A postback wins over a path when a badge has both; with neither, a press does nothing.
  if (badge.postback) {
    yield* put(sendMessageAndSwitchTab({ text: badge.name, postback: badge.postback }));
  } else if (badge.path) {
    yield* put(openWebviewURL({ url: `${getBaseURL()}${badge.path}`, onClose: onWebviewClose }));
  }
}

export function* rootSaga() {
  yield* onEach(getAwards.request, onGetAwards);
  yield* onEach(handleBadgeInteraction, onBadgePress);
}
