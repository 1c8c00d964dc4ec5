/*
 * Builds the sample insight that the launch pad's chat button sends, a rich chat around the
 * built-in bill flow.
 */
import { InsightType } from '@/features/assistant/chat/state/actions';
import type { Insight } from '@/features/assistant/insights/insight';
import { billRichChatFlow } from '@/features/assistant/richChat/builtIn/billRichChatFlow';
import { randomness } from '@/platform/randomness';
import { rebrandColors } from '@/ui/tokens/colors';
import { build } from './samples';

/**
 * The function runs on each call, so ids differ; a field passed in replaces the default, and one
 * passed as undefined is left out.
 */
export const createInsight = build(
  (): Insight => ({
    id: randomness.uuid(),
    name: 'test insight',
    displayName: 'test insight',
    insightTypeKey: InsightType.RICH_CHAT,
    triggeredToday: false,
    insightTypeData: {
      chatFlow: billRichChatFlow,
      presentation: { backgroundColor: rebrandColors.naughtyNavy },
    },
  }),
);
