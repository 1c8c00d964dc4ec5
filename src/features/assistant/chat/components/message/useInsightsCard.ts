/*
 * Decides whether a carousel message shows the user's findings, and how its cards move when they
 * leave. The store tells which carousel is the newest; local state remembers that the findings
 * were shown, so that they can slide out before they are removed. Separately, the first draw
 * reports them to the analytics.
 */
import { useEffect, useState } from 'react';
import { FenuActionCategory } from '@/analytics/analyticsEventNames';
import { logFenuAction } from '@/analytics/analyticsLogging';
import { selectInsights } from '@/features/assistant/insights/insightSelectors';
import { logInsightViews } from '@/features/assistant/insights/insightsSlice';
import { tilesWidth } from '@/features/assistant/insights/tilesWidth';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectIsChatScreenActive } from '@/state/shared/selectors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnOpen } from '@/utils/hooks';
import { ChatMessageType } from '../../chatMessage';
import { selectIsLastMessageOfType, selectIsMessageLatest } from '../../state/selectors';

/**
 * The newest carousel begins with the user's findings, unless it has a single card. They slide away when another carousel
 * comes.
 */
export function useInsightsCard(uuid: string, hasRoom: boolean) {
  const dispatch = useAppDispatch();
  const insights = useAppSelector(selectInsights);
  const isChatActive = useAppSelector(selectIsChatScreenActive);
  const isLatest = useAppSelector(state => selectIsMessageLatest(state, uuid));
  const isNewestCarousel = useAppSelector(state =>
    selectIsLastMessageOfType(state, { type: ChatMessageType.CAROUSEL, uuid }),
  );
  // Only the first render counts here. A carousel that gets room later does not open the findings
  // afterwards.
  const [isShown, setIsShown] = useState(isNewestCarousel && hasRoom);
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(() => {
    if (isNewestCarousel || !isShown) return;
    setIsLeaving(true);
    // Both flags change together once the slide is over: the findings give up their width in the
    // same draw in which the shift goes back to 0, so the cards seem to stand still.
    const end = setTimeout(() => {
      setIsShown(false);
      setIsLeaving(false);
    }, AnimationDurations.normal);
    // Stops the timer if the message is unmounted in the middle of the slide.
    return () => clearTimeout(end);
  }, [isNewestCarousel, isShown]);

  // Told once, when the message is first drawn.
  useOnOpen(() => {
    if (!insights.length) return;
    logFenuAction(FenuActionCategory.INSIGHTS_DISPLAYED, { insights, isChatActive });
    // The conditions narrow step by step: findings are counted as viewed only if the message is
    // the latest and the chat is the active screen.
    if (!isLatest) return;
    logFenuAction(FenuActionCategory.INSIGHTS_DISPLAYED_LAST_MESSAGE, { insights, isChatActive });
    if (isChatActive) dispatch(logInsightViews(insights));
  });

  const width = tilesWidth(insights.length) ?? 0;
  // Without the findings, the cards are where they had slid to.
  const sliding = {
    transform: [{ translateX: isLeaving ? -width : 0 }],
    transitionProperty: 'transform',
    transitionDuration: isLeaving ? AnimationDurations.normal : 0,
  } as const;
  // The local flag may be true with no findings in the store, so an empty list is ruled out here.
  return { insights, isShown: isShown && insights.length > 0, sliding };
}
