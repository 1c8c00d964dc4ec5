/*
 * Runs the rating game of one chat message. It holds its own list and count and hands both to the
 * stack; when a card has flown away, the rating is sent as a request and the count goes up, which
 * makes the next card active. Pressing the summary at the end sends a chat message that asks for
 * another game.
 */
import { useState } from 'react';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import { type INTERACTIVE_MESSAGE_TYPES, ZorbinSwipeRating } from '@/features/assistant/chat/messageClasses';
import { sendMessage, sendZorbinTransaction } from '@/features/assistant/chat/state/actions';
import { haptics } from '@/platform/haptics';
import { platformUtils } from '@/state/deviceInformation';
import { useAppDispatch } from '@/state/hooks';
import { type ZorbinItem, ZorbinRating } from './swipeCardEnums';
import { ZorbinStack } from './ZorbinStack';

/**
 * Negative, because it is compared with a sideways distance that falls below 0 to the left.
 */
export const ZORBIN_LEFT_THRESHOLD = -25;
export const ZORBIN_RIGHT_THRESHOLD = 25;

const mapRatingToDataTypeRating = {
  [ZorbinRating.NEGATIVE]: ZorbinSwipeRating.REGRET,
  [ZorbinRating.NEUTRAL]: ZorbinSwipeRating.UNAVOIDABLE,
  [ZorbinRating.POSITIVE]: ZorbinSwipeRating.WORTH_IT,
};

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.ZORBIN>;

/** What was it worth? Each answer goes to the backend at once. */
export default function ZorbinSwipeMessage({ uuid, jsonPayload }: Props) {
  const { zorbinSessionId } = jsonPayload;
  const dispatch = useAppDispatch();
  // The stored game moves with what the backend has accepted; this one goes on regardless.
  const [transactions] = useState<ZorbinItem[]>(jsonPayload.transactions);
  // Starts where the payload says, so cards rated earlier don't come back.
  const [currentIndex, setCurrentIndex] = useState(jsonPayload.currentIndex);

  const onSelected = (rating: ZorbinRating) => {
    const transactionId = transactions[transactions.length - 1 - currentIndex]?.id;
    // An item without an id can't be reported, but the game still moves on.
    if (transactionId) {
      dispatch(
        sendZorbinTransaction.request({
          messageUuid: uuid,
          zorbinSessionId,
          transactionId,
          rating: mapRatingToDataTypeRating[rating],
        }),
      );
    }
    // Must go up by one for each release, whether or not anything was sent: the stack has already
    // moved its own position on.
    setCurrentIndex(currentIndex + 1);
    if (platformUtils.isIOS()) haptics.prepare();
  };

  return (
    <ZorbinStack
      uuid={uuid}
      data={transactions}
      currentIndex={currentIndex}
      leftThreshold={ZORBIN_LEFT_THRESHOLD}
      rightThreshold={ZORBIN_RIGHT_THRESHOLD}
      onThresholdRelease={onSelected}
      onSummaryPress={() => dispatch(sendMessage.request({ text: 'Zorbin' }))}
    />
  );
}
