import { contrastTo } from '@/features/insights/tiles/contrastTo';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { InsightsFlowHandlerScrollWrapper } from '../flow/InsightsFlowHandlerScrollWrapper';
import type { RichChatFlow } from '../flow/richChatFlow';

type Props = { id?: string; flow?: RichChatFlow; backgroundColor?: string; onFinish: () => void };

/** A flow over the whole screen. It ends by itself, or is closed. */
export const FlowPage = ({ id, flow, backgroundColor = rebrandColors.white, onFinish }: Props) => (
  <ScreenTemplate
    templateType={TemplateTypes.FULLSCREEN}
    hasCloseButton
    onClose={onFinish}
    // In a disc of the page's colour it can also be seen over a bubble that passes below.
    closeButtonSvgStyle={{ strokeColor: contrastTo(backgroundColor), fillColor: backgroundColor }}
    style={{ backgroundColor }}
  >
    {flow && <InsightsFlowHandlerScrollWrapper isActive id={id} flow={flow} onNextSection={onFinish} />}
  </ScreenTemplate>
);
