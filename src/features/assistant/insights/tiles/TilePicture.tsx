import { Image as CachedImage } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isValidSVGComponentName, SVGComponent } from '@/ui/icons/SVGComponent';
import { pictureNamed } from '@/ui/pictures/Image';

type Props = { name?: string | null; width: number; height: number; style?: StyleProp<ViewStyle> };

/** An icon or a picture, by its name; a name that is neither draws nothing. */
export function TilePicture({ name, width, height, style }: Props) {
  if (isValidSVGComponentName(name)) {
    return <SVGComponent name={name} width={width} height={height} style={style} />;
  }
  const source = pictureNamed(name);
  if (!source) return null;
  return (
    // It gives way to words that need more lines.
    <View style={[{ width, height, flexShrink: 1 }, style]}>
      <CachedImage
        source={source as number}
        accessibilityLabel=""
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
