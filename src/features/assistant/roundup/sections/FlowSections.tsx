import { useState } from 'react';
import { InsightsFlowHandlerScrollWrapper } from '@/features/assistant/richChat/flow/InsightsFlowHandlerScrollWrapper';
import { type RichChatFlow, RichChatSource } from '@/features/assistant/richChat/flow/richChatFlow';
import { useOnChange } from '@/utils/hooks';
import { getIntroFlow, getOutroFlow, getOverallFlow, type OverallData } from '../roundupFlows';
import type { SectionProps } from './sectionProps';

const logging = { source: RichChatSource.ROUNDUP };

type FlowProps = SectionProps & { getFlow: () => RichChatFlow };

/** A section that is a conversation. The flow is made once: what has been said stays. Its id is no flow's. */
function FlowSection({ getFlow, isActive, lastMessage, onNextSection }: FlowProps) {
  const [flow] = useState(getFlow);
  return <InsightsFlowHandlerScrollWrapper {...{ flow, isActive, lastMessage, onNextSection, logging }} />;
}

export const IntroSection = (props: SectionProps) => (
  <FlowSection {...props} getFlow={() => getIntroFlow(props.data.outcome, props.data.firstName)} />
);
export const Overall = (props: SectionProps) => (
  <FlowSection {...props} getFlow={() => getOverallFlow(props.data as OverallData)} />
);
export const OutroSection = (props: SectionProps) => <FlowSection {...props} getFlow={getOutroFlow} />;

/** A quiz of the backend's. Without questions it is over at once. */
export function TransactionsSection(props: SectionProps) {
  const { isActive, onNextSection } = props;
  const { chatFlow } = props.data;
  const isOver = isActive && !chatFlow;
  // Once.
  useOnChange(() => {
    if (isOver) onNextSection();
  }, [isOver]);
  return chatFlow ? <FlowSection {...props} getFlow={() => chatFlow} /> : null;
}
