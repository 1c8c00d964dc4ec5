/*
 * Plays the video whose temporary address is in the store, in a small rounded frame. Without an
 * address it draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Video } from '@/features/assistant/chat/components/media/Video';
import { selectTemporaryVideoUrl } from '@/features/assistant/insights/insightSelectors';
import { useAppSelector } from '@/state/hooks';

/** The video that the user has just recorded, over and over. */
export function LocalVideo() {
  const url = useAppSelector(selectTemporaryVideoUrl);
  return url ? (
    <View style={styles.frame}>
      <Video url={url} style={styles.video} />
    </View>
  ) : null;
}

/**
 * The frame takes its height from the video and is pulled up by 100 over what comes before it.
 */
const styles = StyleSheet.create({
  frame: { width: 150, marginTop: -100, borderRadius: 20, borderBottomLeftRadius: 0, overflow: 'hidden' },
  video: { width: 150, height: 225 },
});
