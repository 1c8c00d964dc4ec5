import { platformUtils } from '@/state/deviceInformation';
import { NAVIGATION_HEIGHT } from '@/ui/templates/measures';
import { chatConfig } from '../chatConfig';

const { INSIGHT_DRAWER_HEIGHT } = chatConfig;

/** How much of the keyboard's height the page moves: what lies below the conversation is covered anyway. */
export function calculateInsetOffset(bottomInset: number, isBarHidden: boolean) {
  if (isBarHidden) return 1;
  const below = bottomInset + (platformUtils.isIOS() ? NAVIGATION_HEIGHT : 0);
  return (INSIGHT_DRAWER_HEIGHT - below) / INSIGHT_DRAWER_HEIGHT;
}
