import { StyleSheet } from 'react-native';
import { animations } from './animations';
import { LottiePlayer } from './LottiePlayer';

/** One blast of confetti over whatever it lies on. */
export default function BaseConfetti({ onFinish }: { onFinish?: () => void }) {
  return (
    <LottiePlayer
      source={animations.confetti}
      autoPlay
      speed={0.7}
      resizeMode="cover"
      onFinish={onFinish}
      style={StyleSheet.absoluteFill}
    />
  );
}
