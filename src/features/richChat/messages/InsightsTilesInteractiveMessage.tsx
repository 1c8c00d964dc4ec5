/*
 * Shows the insights from a chat message's payload in the same carousel card that the insights
 * feature provides, adding only some padding around it; the payload's list is passed on unchanged.
 */
import { StyleSheet, View } from 'react-native';
import type { InteractiveMessageProps } from '@/features/chat/components/message/messageProps';
import { InsightsCarouselCard } from '@/features/insights/InsightsCarouselCard';
import type { INTERACTIVE_MESSAGE_TYPES } from '../messageClasses';

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.INSIGHTS_TILES>;

/** Findings that the assistant has chosen. */
export default ({ jsonPayload }: Props) => (
  <View style={styles.tiles}>
    <InsightsCarouselCard insights={jsonPayload.insights} />
  </View>
);

const styles = StyleSheet.create({ tiles: { padding: 10 } });
