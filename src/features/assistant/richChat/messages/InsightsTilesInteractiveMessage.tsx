/*
 * Shows the insights that came with a message, in the order of the message, with their state
 * brought up to date from the store. The selector makes it render again when that state changes.
 */
import { StyleSheet, View } from 'react-native';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { InsightsCarouselCard } from '@/features/assistant/insights/InsightsCarouselCard';
import { selectInsights } from '@/features/assistant/insights/insightSelectors';
import { useAppSelector } from '@/state/hooks';

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.INSIGHTS_TILES>;

/** Findings that the assistant has chosen. Whether they were pressed is known of those that are still current. */
export default function InsightsTilesInteractiveMessage({ jsonPayload }: Props) {
  const current = useAppSelector(selectInsights);
  // Only the two flags come from the store, and the rest stays as it was sent. An insight whose id
  // is no longer there keeps the flags from the message. Without a list, the card gets undefined.
  const insights = jsonPayload.insights?.map(insight => {
    const { triggeredToday, isLoading } = current.find(({ id }) => id === insight.id) ?? insight;
    return { ...insight, triggeredToday, isLoading };
  });
  return (
    <View style={styles.tiles}>
      <InsightsCarouselCard insights={insights} />
    </View>
  );
}

const styles = StyleSheet.create({ tiles: { padding: 10 } });
