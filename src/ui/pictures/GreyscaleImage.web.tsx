/*
 * Draws a picture in grey in browsers through a CSS filter; the image reports a failed load
 * itself, so no separate prefetch is needed.
 */
import { Image, type ImageProps, type ImageStyle, type StyleProp } from 'react-native';

type Props = Pick<ImageProps, 'source'> & { style?: StyleProp<ImageStyle>; onError?: () => void };

/** A picture without its colours. */
export const GreyscaleImage = ({ source, style, onError }: Props) => (
  <Image source={source} style={[style, noColours]} resizeMode="contain" onError={onError} />
);

const noColours = { filter: 'grayscale(1)' } as ImageStyle;
