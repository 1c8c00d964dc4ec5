/*
 * Shows one page and tells the player when its content is there and when it has ended. An
 * animation goes before a video, and a video before a picture. Animations and pictures start the
 * player's timer, while a video hands its duration to run and reports its own end.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Video } from '@/features/assistant/chat/components/media/Video';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { StoryPage } from '../storyRecords';

/** How long a page runs at most, in milliseconds. */
const ANIMATION = 8000;
const PICTURE = 5000;

type Props = {
  page: StoryPage;
  isPaused: boolean;
  /** Runs for so long, and then leads on. */
  startTimer: (duration: number) => void;
  /** Runs for so long; its end is told by `onEnd`. */
  run: (duration: number) => void;
  onEnd: () => void;
};

export function StoryContent({ page, isPaused, startTimer, run, onEnd }: Props) {
  const { lottieJson, videoUrl, photoUrl } = page;
  // Layout starts the 8000 ms. An animation that finishes sooner leads on through onEnd; a longer
  // one is cut off by the timer.
  if (lottieJson) {
    return (
      <View onLayout={() => startTimer(ANIMATION)} style={StyleSheet.absoluteFill}>
        <LottiePlayer
          source={lottieJson}
          autoPlay
          resizeMode="cover"
          onFinish={onEnd}
          style={StyleSheet.absoluteFill}
        />
      </View>
    );
  }
  if (videoUrl) {
    return (
      <Video
        url={videoUrl}
        isStory
        isPaused={isPaused}
        onLoad={run}
        onEnd={onEnd}
        style={StyleSheet.absoluteFill}
      />
    );
  }
  return (
    <Image
      source={{ uri: photoUrl ?? undefined }}
      testID="story_picture"
      contentFit="contain"
      accessibilityLabel=""
      onLoad={() => startTimer(PICTURE)}
      style={StyleSheet.absoluteFill}
    />
  );
}
