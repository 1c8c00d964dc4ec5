import { Image as CachedImage, type ImageStyle } from 'expo-image';
import { memo } from 'react';
import { type ImageResizeMode, type ImageSourcePropType, type StyleProp, StyleSheet } from 'react-native';
import { contentFits, toCachedSource } from './Image';

type Props = {
  src?: ImageSourcePropType | null;
  style?: StyleProp<ImageStyle>;
  /** Paints every opaque pixel in this colour. */
  tint?: string;
  resizeMode?: ImageResizeMode;
  onError?: () => void;
  /** Of a moving picture, only the first one. */
  isStill?: boolean;
};

/** A picture of 50 × 50 that tells when it can't be loaded. */
export const ImageLocal = ({ src, style, tint, resizeMode = 'cover', onError, isStill = false }: Props) => (
  <CachedImage
    source={toCachedSource(src)}
    style={[styles.picture, style]}
    contentFit={contentFits[resizeMode]}
    tintColor={tint}
    onError={onError}
    autoplay={!isStill}
    accessibilityLabel=""
  />
);

/** The same for a picture on the web, given by its address. */
export const ImageRemote = memo(({ src, ...props }: Omit<Props, 'src'> & { src?: string }) => (
  <ImageLocal src={{ uri: src }} {...props} />
));

/** The source if it can be drawn: a packaged picture, a record with an address, or a web address. */
export function validateImageSource<Source>(src: Source): NonNullable<Source> | null {
  if (!src) return null;
  if (typeof src === 'string' && !src.split('http')[1]) return null;
  return src;
}

const styles = StyleSheet.create({ picture: { width: 50, height: 50 } });
