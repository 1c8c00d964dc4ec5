import { memo } from 'react';
import { TransactionList } from '@/features/transactions/components/TransactionList';
import { FlowBubble } from './FlowBubble';
import { FlowHeading } from './FlowHeading';
import { type FlowMessage, MessageTypes, type RichChatFlowMessage } from './richChatFlow';

type Props = {
  message: RichChatFlowMessage;
  /** The message's task is done; the flow goes on there, if a node is given. */
  onActionCompleted: (toNode?: string) => void;
  additionalParams: { contentWidth: number };
};

/** Draws a message of a flow by its kind. */
export const RichChatTypes = memo(function RichChatTypes({ message, onActionCompleted }: Props) {
  switch (message.type) {
    case MessageTypes.HEADING:
      return <FlowHeading {...message} />;
    case MessageTypes.TRANSACTION_LIST:
      return <TransactionList {...message} />;
    case MessageTypes.QUICK_REPLIES_GROUP:
      return null;
    default:
      return (
        <FlowBubble message={message as FlowMessage<'chat_bubble'>} onActionCompleted={onActionCompleted} />
      );
  }
});
