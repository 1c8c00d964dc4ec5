/*
 * Runs the built-in pitch flow as a page and, when the flow finishes, pops the stack back to its
 * first screen.
 */
import type { ScreenProps } from '@/navigation/navigationHooks';
import { rebrandColors } from '@/ui/tokens/colors';
import { FlowPage } from '../hosts/FlowPage';
import { pitchMeRichChatFlow } from './pitchMeRichChatFlow';

export default ({ navigation }: ScreenProps) => (
  <FlowPage
    flow={pitchMeRichChatFlow}
    backgroundColor={rebrandColors.background}
    onFinish={() => navigation.popToTop()}
  />
);
