import { StyleSheet } from 'react-native';
import confetti from '../../../assets/animations/confetti.json';
import { LottiePlayer } from './LottiePlayer';

/** One blast of confetti over whatever it lies on. */
export default function BaseConfetti({ onFinish }: { onFinish?: () => void }) {
  return (
    <LottiePlayer
      source={confetti}
      autoPlay
      speed={0.7}
      resizeMode="cover"
      onFinish={onFinish}
      style={StyleSheet.absoluteFill}
    />
  );
}
