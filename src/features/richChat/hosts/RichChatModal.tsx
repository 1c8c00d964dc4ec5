/*
 * Plays a flow that arrives in the route's params and, when the screen is removed, asks the chat
 * for the feedback conversation. Both the close button and the end of the flow call finish, which
 * only navigates; the request is sent from the beforeRemove listener, so a swipe or back button
 * leads to it too. One ref keeps it from being sent twice.
 */
import { useEffect, useRef } from 'react';
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/chat/state/actions';
import { contrastTo } from '@/features/insights/tiles/contrastTo';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { InsightsFlowHandlerScrollWrapper } from '../flow/InsightsFlowHandlerScrollWrapper';
import type { RichChatFlowPayload } from '../flow/richChatFlow';

declare module '@/navigation/routes' {
  interface RouteParams {
    RichChatModal: { richChatData: RichChatFlowPayload };
  }
}

/** The flow of a finding, over the whole screen. Whoever leaves it, by any way, is asked what they think. */
export default function RichChatModal({ navigation, route }: ScreenProps<'RichChatModal'>) {
  const flow = route.params?.richChatData;
  const backgroundColor = flow?.presentation?.backgroundColor;
  const dispatch = useAppDispatch();
  useLeaveUnless(flow);

  // Starts as true without a flow: there is nothing to give feedback on, and finish leaves the
  // navigation to useLeaveUnless.
  const isOver = useRef(!flow);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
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
  const finish = () => {
    // Popping fires beforeRemove, which sets the ref, so a second call during the way out does
    // nothing.
    if (!isOver.current) navigation.popToTop();
  };

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      onClose={finish}
      closeButtonSvgStyle={{ fillColor: contrastTo(backgroundColor) }}
      style={Boolean(backgroundColor) && { backgroundColor }}
    >
      {flow && (
        <InsightsFlowHandlerScrollWrapper isActive id={flow.id} flow={flow.chatFlow} onNextSection={finish} />
      )}
    </ScreenTemplate>
  );
}
