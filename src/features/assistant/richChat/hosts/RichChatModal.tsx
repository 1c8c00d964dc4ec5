/*
 * Plays a flow on a screen of its own and asks for feedback when that screen is left. Finishing
 * and closing both go through onFinish, which pops to the top; the removal this causes sends the
 * request, just as going back does.
 */
import { useEffect, useRef } from 'react';
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import type { RichChatFlowPayload } from '../flow/richChatFlow';
import { FlowPage } from './FlowPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    RichChatModal: { richChatData: RichChatFlowPayload };
  }
}

/** The flow of a finding. Whoever leaves it, by any way, is asked what they think. */
export default function RichChatModal({ navigation, route }: ScreenProps<'RichChatModal'>) {
  const flow = route.params?.richChatData;
  const dispatch = useAppDispatch();
  useLeaveUnless(flow);

  // Without a flow it counts as over from the start: nothing is asked, and onFinish does nothing.
  const isOver = useRef(!flow);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        // Set before the dispatch, so a second removal event can't ask twice. The listener's
        // unsubscribe function is returned as the effect's cleanup.
        if (isOver.current) return;
        isOver.current = true;
        dispatch(
          triggerChatFlowByMessageType.request({
            feature: ChatFlowFeatures.SMART_INSIGHTS,
            messageType: ChatFlowMessageTypes.SMART_INSIGHT_FEEDBACK,
          }),
        );
      }),
    [navigation, dispatch],
  );

  return (
    <FlowPage
      id={flow?.id ?? undefined}
      flow={flow?.chatFlow}
      backgroundColor={flow?.presentation?.backgroundColor ?? undefined}
      onFinish={() => !isOver.current && navigation.popToTop()}
    />
  );
}
