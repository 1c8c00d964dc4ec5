import type { StyleProp, ViewStyle } from 'react-native';
import { animations } from '@/ui/animation/animations';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';

type Props = { name: 'dots' | 'wordmark'; style: StyleProp<ViewStyle> };

/** The dots go on until they are taken away; the name is written once. */
export default function SplashAnimation({ name, style }: Props) {
  return <LottiePlayer source={animations[name]} autoPlay loop={name === 'dots'} style={style} />;
}
