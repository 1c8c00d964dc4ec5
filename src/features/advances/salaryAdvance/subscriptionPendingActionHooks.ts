/*
 * Sends a user whose subscription needs attention to the assistant's chat. One private hook picks
 * the subscription state that counts, and both the pending check and the press handler read it, so
 * they judge by the same state. The handler looks up the conversation for that state;
 * handleChatFlow then requests it and opens the chat screen.
 */
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { SubscriptionState } from '@/features/plus/subscription/subscriptionEnums';
import {
  selectActiveSubscriptionState,
  selectSubscriptionState,
} from '@/features/plus/subscription/subscriptionSlice';
import { type StackNavigation, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useIsOnBetterBorrowSide } from './salaryAdvanceHooks';

const { ACTIVE_PENDING_LAPSE, PENDING_LAPSE, ACTIVE_PENDING_CANCELLATION, LAPSED } = SubscriptionState;

/** The conversation that explains a subscription which waits for its user. */
const conversations: Partial<Record<string, ChatFlowMessageTypes>> = {
  [ACTIVE_PENDING_LAPSE]: ChatFlowMessageTypes.TRANSITION_TO_ACTIVE_PENDING_LAPSE,
  [PENDING_LAPSE]: ChatFlowMessageTypes.TRANSITION_TO_PENDING_LAPSE,
  [ACTIVE_PENDING_CANCELLATION]: ChatFlowMessageTypes.REQUEST_TO_RESUME_CANCELLED_SUBSCRIPTION,
  [LAPSED]: ChatFlowMessageTypes.TRANSITION_TO_LAPSED,
};

/** The side of the test decides whose word counts. */
function useDecidingSubscriptionState() {
  // All three hooks run on every render, whichever side applies, because React needs the same
  // hooks in the same order.
  const isOnSide = useIsOnBetterBorrowSide();
  const latest = useAppSelector(selectSubscriptionState);
  const active = useAppSelector(selectActiveSubscriptionState);
  return isOnSide ? latest : active;
}

/**
 * LAPSED is left out although it has a conversation: a lapsed subscription doesn't count as
 * pending, yet the handler can still explain it.
 */
const pending: (string | undefined)[] = [ACTIVE_PENDING_LAPSE, PENDING_LAPSE, ACTIVE_PENDING_CANCELLATION];

/** Whether the subscription waits to be paid for, or resumed. */
export const useSubscriptionHasPendingAction = () => pending.includes(useDecidingSubscriptionState());

export function handleChatFlow(
  dispatch: ReturnType<typeof useAppDispatch>,
  navigation: StackNavigation,
  messageType?: ChatFlowMessageTypes,
) {
  // A state without a conversation arrives here as undefined; then nothing is requested and the
  // user stays where they are.
  if (!messageType) return;
  dispatch(triggerChatFlowByMessageType.request({ feature: ChatFlowFeatures.SUBSCRIPTION, messageType }));
  navigation.navigate(Routes.ChatScreen, sideways);
}

/** Has the assistant explain what the subscription waits for. */
export function useHandleSubscriptionWithPendingAction() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const state = useDecidingSubscriptionState();
  return () => handleChatFlow(dispatch, navigation, conversations[state ?? '']);
}
