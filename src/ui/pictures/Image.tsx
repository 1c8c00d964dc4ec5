import { Image as CachedImage, type ImageContentFit, type ImageStyle } from 'expo-image';
import { memo } from 'react';
import type {
  DimensionValue,
  ImageResizeMode,
  ImageSourcePropType,
  LayoutChangeEvent,
  StyleProp,
} from 'react-native';
import { type ImageName, Images } from './generated/pictureTable';

type Props = {
  name?: ImageName;
  /** Drawn instead of the named picture. */
  source?: ImageSourcePropType;
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** Paints every opaque pixel in this colour. */
  tint?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** A built-in picture by its name, or any other by its source. In browsers, drawing one lays out the page. */
export const Image = memo(function Image({
  name,
  source,
  width,
  height,
  style,
  resizeMode,
  tint,
  onLayout,
}: Props) {
  // Built-in pictures are shown whole in whatever box a screen has for them.
  const fit = resizeMode ?? (source ? undefined : 'contain');
  return (
    <CachedImage
      source={toCachedSource(source ?? pictureNamed(name))}
      style={[{ width, height }, style]}
      contentFit={fit && contentFits[fit]}
      tintColor={tint}
      onLayout={onLayout}
      accessibilityLabel=""
    />
  );
});

/** Names also come from the backend, which may know more pictures than this version of the app. */
const isImageName = (name: unknown): name is ImageName =>
  typeof name === 'string' && Object.hasOwn(Images, name);

export const pictureNamed = (name: unknown) => (isImageName(name) ? Images[name] : undefined);

type CachedSource = number | { uri?: string } | { uri?: string }[] | undefined | null;

/**
 * The caching view takes the same sources as the toolkit's own, but types them more narrowly. It can't bear an address
 * that is no text, which the backend may send.
 */
export function toCachedSource(source?: ImageSourcePropType | null): CachedSource {
  const { uri } = (source ?? {}) as { uri?: unknown };
  return uri == null || typeof uri === 'string' ? (source as CachedSource) : undefined;
}

export const contentFits: Record<ImageResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
};
