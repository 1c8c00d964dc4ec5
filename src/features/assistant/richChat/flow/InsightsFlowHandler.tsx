import { FlowPlayer, type FlowPlayerProps } from './FlowPlayer';
import { RichChatTypes } from './RichChatTypes';

/** Plays any flow that the backend sends. */
export const InsightsFlowHandler = (props: FlowPlayerProps) => (
  <FlowPlayer {...props} Message={RichChatTypes} />
);
