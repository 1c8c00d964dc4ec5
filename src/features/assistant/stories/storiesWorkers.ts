import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { untilFetched } from '@/state/fetches';
import { onEach } from '@/state/workers';
import { fenuStoriesApi } from './storiesApi';
import { getFenuStories, setStoryAsSeen } from './storiesSlice';

/** Stories are a side matter: those that can't be had are none, until somebody asks the next time. */
function* onGetFenuStories() {
  yield* put(getFenuStories.success(yield* call(fenuStoriesApi.getFenuStories)));
  return true;
}

export function* rootSaga() {
  yield* onEach(getFenuStories.request, untilFetched(onGetFenuStories));
  yield* onEach(setStoryAsSeen, () => logEventDeprecated(AnalyticEvents.FENU_STORY_SEEN));
}
