/*
 * Runs the swipe game inside a chat message. Each swipe stores the rating in the message and moves
 * on to the next card; a press on the summary asks the assistant for its follow-up. The position
 * is kept locally while the game is on screen, and the stored one is read only on mounting.
 */
import { useRef, useState } from 'react';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import {
  BillZwiddleSwipeRating,
  type INTERACTIVE_MESSAGE_TYPES,
} from '@/features/assistant/chat/messageClasses';
import {
  patchBillZwiddleRating,
  triggerChatFlowByMessageType,
} from '@/features/assistant/chat/state/actions';
import { ZorbinRating } from '@/features/assistant/richChat/swipe/swipeCardEnums';
import { haptics } from '@/platform/haptics';
import { platformUtils } from '@/state/deviceInformation';
import { useAppDispatch } from '@/state/hooks';
import { useUniqueID } from '@/state/useUniqueID';
import { AnimationDurations } from '@/ui/tokens/durations';
import { BillStack } from './BillStack';

/**
 * The stack knows only directions; the chat backend's own words for them are looked up here.
 */
const sentRatings = {
  [ZorbinRating.NEGATIVE]: BillZwiddleSwipeRating.DISLIKE,
  [ZorbinRating.NEUTRAL]: BillZwiddleSwipeRating.UNAVOIDABLE,
  [ZorbinRating.POSITIVE]: BillZwiddleSwipeRating.LIKE,
};

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.BILL_ZWIDDLE>;

/** Keep it or ditch it? The assistant has something to say about the answers. */
export default function BillZwiddleInteractiveMessage({ uuid: messageUuid, jsonPayload }: Props) {
  const dispatch = useAppDispatch();
  const stackId = useUniqueID();
  // The stored game only tells where to begin when it is drawn anew.
  const [currentIndex, setCurrentIndex] = useState(jsonPayload.currentIndex ?? 0);
  const lastPress = useRef(0);

  // The index moves on even without a bill id, but then no rating is stored. On iOS the haptics
  // are prepared in advance for the next swipe.
  const rate = (rating: ZorbinRating, billId?: string) => {
    if (billId) dispatch(patchBillZwiddleRating({ messageUuid, billId, rating: sentRatings[rating] }));
    setCurrentIndex(currentIndex + 1);
    if (platformUtils.isIOS()) haptics.prepare();
  };
  const goOn = () => {
    // The second tap of a double tap asks for nothing more.
    const isDouble = Date.now() - lastPress.current < AnimationDurations.normal;
    // Taps that are ignored are noted too, so the pause is counted from the latest tap. If the
    // limit is D, taps at 0, 0.6 D and 1.2 D trigger one request: the third comes only 0.6 D after
    // the second.
    lastPress.current = Date.now();
    if (isDouble) return;
    logEventDeprecated(AnalyticEvents.BILLS_ZWIDDLE_SUMMARY_PRESSED);
    dispatch(
      triggerChatFlowByMessageType.request({
        feature: ChatFlowFeatures.BILL_ZWIDDLE,
        messageType: ChatFlowMessageTypes.BILL_ZWIDDLE_ROUNDUP,
      }),
    );
  };
  return (
    <BillStack
      uuid={stackId}
      data={jsonPayload.bills}
      currentIndex={currentIndex}
      onThresholdRelease={rate}
      onSummaryPress={goOn}
    />
  );
}
