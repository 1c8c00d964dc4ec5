import { contrastTo } from '@/features/insights/tiles/contrastTo';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { InsightsFlowHandlerScrollWrapper } from '../flow/InsightsFlowHandlerScrollWrapper';
import type { RichChatFlow } from '../flow/richChatFlow';

type Props = { id?: string; flow?: RichChatFlow; backgroundColor?: string; onFinish: () => void };

/** A flow over the whole screen. It ends by itself, or is closed. */
export const FlowPage = ({ id, flow, backgroundColor, onFinish }: Props) => (
  <ScreenTemplate
    templateType={TemplateTypes.FULLSCREEN}
    hasCloseButton
    onClose={onFinish}
    closeButtonSvgStyle={{ strokeColor: contrastTo(backgroundColor) }}
    style={Boolean(backgroundColor) && { backgroundColor }}
  >
    {flow && <InsightsFlowHandlerScrollWrapper isActive id={id} flow={flow} onNextSection={onFinish} />}
  </ScreenTemplate>
);
