import type { ImageStyle } from 'expo-image';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { ImageLocal } from '@/ui/pictures/ImageLocal';

type Props = {
  source: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

/** A merchant's logo that fills its box, and bounces in when it is first drawn. */
export const IconImage = ({ source, style, imageStyle }: Props) => (
  <View style={style}>
    <Animated.View entering={BounceIn} style={StyleSheet.absoluteFill}>
      <ImageLocal src={source} style={[styles.whole, imageStyle]} />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({ whole: { width: '100%', height: '100%' } });
