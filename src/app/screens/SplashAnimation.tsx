import type { StyleProp, ViewStyle } from 'react-native';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import dots from '../../../assets/animations/dots.json';
import wordmark from '../../../assets/animations/wordmark.json';

const animations = { dots, wordmark };

type Props = { name: keyof typeof animations; style: StyleProp<ViewStyle> };

/** The dots go on until they are taken away; the name is written once. */
export const SplashAnimation = ({ name, style }: Props) => (
  <LottiePlayer source={animations[name]} autoPlay loop={name === 'dots'} style={style} />
);
