import { useState } from 'react';
import { contrastTo } from '@/features/assistant/insights/tiles/contrastTo';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { InsightsFlowHandlerScrollWrapper } from '../flow/InsightsFlowHandlerScrollWrapper';
import type { RichChatFlow } from '../flow/richChatFlow';

type Props = { id?: string; flow?: RichChatFlow; backgroundColor?: string; onFinish: () => void };

/** A flow over the whole screen. It ends by itself, or is closed. One that arrives meanwhile takes its place. */
export function FlowPage({ id, flow, backgroundColor = rebrandColors.white, onFinish }: Props) {
  // Two flows may share an id, or have none.
  const [playing, setPlaying] = useState({ flow, count: 0 });
  if (flow !== playing.flow) setPlaying({ flow, count: playing.count + 1 });
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      onClose={onFinish}
      // In a disc of the page's colour it can also be seen over a bubble that passes below.
      closeButtonSvgStyle={{ strokeColor: contrastTo(backgroundColor), fillColor: backgroundColor }}
      style={{ backgroundColor }}
    >
      {flow && (
        <InsightsFlowHandlerScrollWrapper
          key={playing.count}
          isActive
          id={id}
          flow={flow}
          onNextSection={onFinish}
        />
      )}
    </ScreenTemplate>
  );
}
