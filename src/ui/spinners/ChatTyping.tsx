/*
 * Plays the animation of typing dots for as long as it is mounted. LoadingElement waits for
 * untilDrawn, then mounts the player, and only then starts it through its handle. Each time the
 * animation finishes it is played again from behind the fade, which is why it neither loops nor
 * plays by itself.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { LottieAnimation, LottiePlayerHandle } from '@/ui/animation/player';
import { TestIds } from '@/utils/testIds';
import { untilDrawn } from '@/utils/untilDrawn';
import typing from '../../../assets/animations/typing.json';
import typingBlack from '../../../assets/animations/typingBlack.json';
import typingWhite from '../../../assets/animations/typingWhite.json';

export const typingWidth = 54;
export const typingHeight = 32;

/** The frames before it fade the dots in, which happens once. */
const FADE_FRAMES = 2;

/**
 * Fills its parent by flex, so the parent has to give the room, as ChatTyping does with 54 by 32.
 */
export function LoadingElement({ src }: { src?: LottieAnimation }) {
  const player = useRef<LottiePlayerHandle>(null);
  // What has just been said shows first.
  const [isDue, setIsDue] = useState(false);
  useEffect(() => void untilDrawn().then(() => setIsDue(true)), []);
  // A separate effect, since the ref is empty until the render with isDue has mounted the player.
  useEffect(() => {
    if (isDue) player.current?.play();
  }, [isDue]);

  if (!isDue) return null;
  return (
    <LottiePlayer
      ref={player}
      testID={TestIds.LOADING_TYPING}
      source={src ?? typing}
      onFinish={() => player.current?.play(FADE_FRAMES)}
      style={styles.player}
    />
  );
}

export const LoadingElementWhite = () => <LoadingElement src={typingWhite} />;
export const LoadingElementBlack = () => <LoadingElement src={typingBlack} />;

/** The assistant is typing. */
export function ChatTyping() {
  return (
    <View style={styles.animation}>
      <LoadingElement />
    </View>
  );
}

export const styles = StyleSheet.create({
  animation: { width: typingWidth, height: typingHeight },
  player: { flex: 1 },
});
