/*
 * Runs what happens around insights: presses, fetching and playing flows, the budget roundup and
 * the temporary video. A press is logged and then sent on by its type; the two flow types put a
 * request, whose worker fetches the flow and puts a success, and both successes end in one handler
 * that plays it. Workers talk to each other through actions, so the reducer sees each of those
 * steps as well. `rootSaga` connects actions to workers, and clears a video left from an earlier
 * run before it connects the others.
 */
import { call, put, take } from 'typed-redux-saga';
import { settle } from '@/api/settle';
import { FeatureFlag } from '@/config/features';
import { ChatMessageType, generateMessage, IChatMessageUser } from '@/features/assistant/chat/chatMessage';
import { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import {
  addMessages,
  InsightType,
  onInsightPress,
  sendMessage,
  triggerChatFlowByFlowRootId,
  triggerChatFlowByMessageType,
} from '@/features/assistant/chat/state/actions';
import { selectMessages } from '@/features/assistant/chat/state/selectors';
import { getLimitSetupDetails } from '@/features/money/budget/budgetActions';
import { budgetApi } from '@/features/money/budget/budgetApi';
import { navigatorNavigate } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { send } from '@/notices/toasts';
import { camera } from '@/platform/camera';
import { LOG_OUT_REQUEST, USER_CHANGED } from '@/state/reducer';
import { dismissKeyboard, triggerHapticFeedback } from '@/state/shared/actions';
import { selectHasFeatureFlag } from '@/state/shared/selectors';
import { briefly, on, select, takeEvery } from '@/state/workers';
import { getCurrentDate } from '@/utils/clock';
import { quietly } from '@/utils/quietly';
import { selectTemporaryVideoUrl } from './insightSelectors';
import { insightsApi } from './insightsApi';
import { insightsCopy } from './insightsCopy';
import {
  type FetchedFlow,
  getInsight,
  getInsights,
  getRichChatFlowInsight,
  getRoundup,
  logInsightViews,
  returnToRoundup,
  setTemporaryVideoUrl,
} from './insightsSlice';
import { preloadRichChatImages } from './preloadRichChatImages';

const isRoute = (route: unknown): route is RouteName => typeof route === 'string';

const apologise = () => send({ text: insightsCopy.OPEN_INSIGHT_FAILURE });

type Trigger = typeof triggerChatFlowByFlowRootId | typeof triggerChatFlowByMessageType;

/** The conversation itself says nothing when one that was to begin doesn't. */
function* apologiseFor({ success, failure }: Trigger) {
  // Holds the press handler until either outcome arrives; a success ends the wait without a word.
  const { type } = yield* take([success.type, failure.type]);
  if (type === failure.type) yield* put(apologise());
}

/** The backend learns of the press first: what it says next may depend on it. */
function* handleInsightPress({ payload: insight }: ReturnType<typeof onInsightPress>) {
  yield* put(triggerHapticFeedback('selection'));
  // The time is read before the request goes out, so a slow connection doesn't shift it.
  const press = { triggeredAt: getCurrentDate(), insightId: insight.id };
  yield* briefly(() => insightsApi.logInsightTrigger(press))();

  const { insightTypeKey } = insight;
  // An insight without data leaves `value`, `type` and the rest undefined instead of throwing; for
  // an app route that means nothing opens.
  const data = insight.insightTypeData ?? {};
  // There is no default: a type that isn't listed gives the haptic tick and the logged press, and
  // nothing more.
  switch (insightTypeKey) {
    case InsightType.CHAT_FLOW_ROOT_ID:
      yield* put(triggerChatFlowByFlowRootId.request({ flowRootId: data.value }));
      yield* apologiseFor(triggerChatFlowByFlowRootId);
      break;
    case InsightType.APP_ROUTE:
      if (isRoute(data.value)) navigatorNavigate(data.value);
      break;
    case InsightType.MESSAGE_TYPE:
      yield* put(triggerChatFlowByMessageType.request({ feature: data.type, messageType: data.key }));
      yield* apologiseFor(triggerChatFlowByMessageType);
      break;
    // This type finds its flow by the tile's design, `tileTypeKey`; the next one finds it by the
    // id in `insightTypeData.value`.
    case InsightType.RICH_CHAT:
      yield* put(getInsight.request(insight));
      break;
    case InsightType.RICH_CHAT_FLOW:
      yield* put(getRichChatFlowInsight.request(insight));
      break;
    case InsightType.POSTBACK:
      yield* put(sendMessage.request({ text: data.text, postback: data.postback }));
  }
}

function* handleGetInsightRequest({ payload: insight }: ReturnType<typeof getInsight.request>) {
  // Without a design there is nothing to ask for, so no request is made and the code goes on to
  // the failure below.
  const { data: flow } = insight.tileTypeKey
    ? yield* call(insightsApi.getInsight, insight.tileTypeKey)
    : { data: undefined };
  if (flow) {
    yield* put(getInsight.success({ tileTypeData: insight, insightTypeData: flow }));
    return;
  }
  // Put even when nothing was asked: the request has already marked this tile as loading in the
  // reducer, and only a success or failure takes the mark away. The apology is kept for a fetch
  // that really took place.
  yield* put(getInsight.failure(insight));
  if (insight.tileTypeKey) yield* put(apologise());
}

function* handleGetRichChatFlowInsightRequest({
  payload: { insightTypeData, adminTest },
}: ReturnType<typeof getRichChatFlowInsight.request>) {
  const id = insightTypeData?.value;
  const { data: flow } = yield* call(insightsApi.getRichChatFlowInsight, String(id), adminTest ?? false);
  if (!flow) {
    yield* put(apologise());
    return;
  }
  const tileTypeData = { tileTypeKey: 'generic', insightTypeKey: InsightType.RICH_CHAT_FLOW };
  // The id that was asked for is written last and so wins over one within the flow.
  yield* put(getRichChatFlowInsight.success({ tileTypeData, insightTypeData: { ...flow, id } }));
}

const playable: readonly string[] = [InsightType.RICH_CHAT, InsightType.RICH_CHAT_FLOW];

/** Plays the flow over the screen, or in the conversation. */
function* handleGetInsightSuccess({ payload: { tileTypeData, insightTypeData } }: { payload: FetchedFlow }) {
  const { insightTypeKey, tileTypeKey } = tileTypeData;
  // Goes before the preloading, so that a flow which won't be played costs no downloads.
  if (!playable.includes(insightTypeKey)) return;
  preloadRichChatImages(insightTypeData.chatFlow);
  if (yield* select(selectHasFeatureFlag, FeatureFlag.RICH_CHAT_MODAL)) {
    navigatorNavigate(Routes.RichChatModal, {
      richChatData: insightTypeData,
      transitionDirection: 'vertical',
    });
    return;
  }
  // Whatever the device's clock says, it is the newest message, and history goes on from the one before.
  const [newest] = yield* select(selectMessages);
  // One millisecond after the newest message: if that is from 12:00:00.000, this one gets
  // 12:00:00.001, even when the device's clock says 11:58. Only an empty conversation falls back
  // to the clock.
  const createdAt = new Date(newest ? Date.parse(newest.createdAt) + 1 : getCurrentDate()).toISOString();
  const message = generateMessage({
    type: ChatMessageType.INTERACTIVE,
    user: IChatMessageUser.FENU,
    jsonPayload: { class: INTERACTIVE_MESSAGE_TYPES.RICH_CHAT, insightTypeData, tileTypeKey },
    createdAt,
    isAheadOfHistory: true,
    // Else what follows would begin another run of new messages.
    isUnread: newest?.isUnread ?? false,
  });
  yield* put(addMessages([message]));
  yield* put(dismissKeyboard());
}

/** A story about a budget is told with the budget at hand, or not at all. */
function* handleGetRoundupRequest() {
  // Both requests run at once, so the wait is as long as the slower one, not the sum of the two.
  const [{ data: sections, errors }, { data: limitSetup, errors: limitErrors }] = yield* call(() =>
    Promise.all([insightsApi.getRoundup(), budgetApi.getLimitSetupDetails()]),
  );
  // Nothing is stored until both answers are there: if one fails, the roundup and the budget in
  // the store stay as they were. The roundup's own errors are reported first, the budget's only
  // when it has none.
  if (!sections || !limitSetup) {
    yield* put(getRoundup.failure(errors ?? limitErrors));
    return;
  }
  yield* put(getRoundup.success(sections));
  yield* put(getLimitSetupDetails.success(limitSetup));
}

/**
 * The order matters: the fresh budget is stored first, then the success is put, and only then does
 * `goOn` run, so it finds the new figures in the store. If the budget can't be fetched, `goOn` is
 * not called at all.
 */
function* handleReturnToRoundup({ payload: goOn }: ReturnType<typeof returnToRoundup.request>) {
  const { data: limitSetup, errors } = yield* call(budgetApi.getLimitSetupDetails);
  if (!limitSetup) {
    yield* put(returnToRoundup.failure(errors));
    return;
  }
  yield* put(getLimitSetupDetails.success(limitSetup));
  yield* put(returnToRoundup.success());
  yield* call(goOn);
}

const removeVideo = (path: string) => quietly(() => camera.deletePhoto({ path }));

/** A video of the user's face outlives neither the next one nor its user. */
function* onRecorded({ payload: path }: ReturnType<typeof setTemporaryVideoUrl>) {
  // An empty path stands for no video. `removeLeftVideo` puts one, and it ends here with nothing
  // to wait for.
  if (!path) return;
  // Waits for whatever ends this video's life. Record a, then b: the second action wakes the
  // worker that holds a, which deletes a, while a new worker starts to wait with b.
  yield* take([setTemporaryVideoUrl.type, LOG_OUT_REQUEST, USER_CHANGED]);
  removeVideo(path);
}

/** Nor the app. */
function* removeLeftVideo() {
  // The path is among the persisted fields, so it can come back after a restart, when the worker
  // that waited to delete the file is gone. Clearing it afterwards keeps the store from naming a
  // deleted file.
  const path = yield* select(selectTemporaryVideoUrl);
  if (!path) return;
  removeVideo(path);
  yield* put(setTemporaryVideoUrl(''));
}

export function* rootSaga() {
  // Each recording needs a worker of its own, as the one before is still waiting when the next
  // arrives and has its own file to delete.
  yield* takeEvery(setTemporaryVideoUrl, onRecorded);
  yield* removeLeftVideo();
  yield* on(getInsights.request, settle(getInsights, insightsApi.getInsights));
  yield* on(onInsightPress, handleInsightPress);
  yield* on(getInsight.request, handleGetInsightRequest);
  yield* on(getRichChatFlowInsight.request, handleGetRichChatFlowInsightRequest);
  yield* on(getInsight.success, handleGetInsightSuccess);
  yield* on(getRichChatFlowInsight.success, handleGetInsightSuccess);
  yield* on(logInsightViews, ({ payload }) => insightsApi.logInsightViews(payload));
  yield* on(getRoundup.request, handleGetRoundupRequest);
  yield* on(returnToRoundup.request, handleReturnToRoundup);
}
