import { useEffect } from 'react';
import { Image } from 'react-native';
import { FilterImage, type FilterImageProps } from 'react-native-svg/filter-image';

type Props = Pick<FilterImageProps, 'source' | 'style'> & { onError?: () => void };

/** A picture without its colours. */
export function GreyscaleImage({ source, style, onError }: Props) {
  const uri = source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;

  // The filtered image does not say when it can't be loaded.
  useEffect(() => {
    let isShown = true;
    // Tests give no promise.
    if (uri) Promise.resolve(Image.prefetch(uri)).catch(() => isShown && onError?.());
    return () => {
      isShown = false;
    };
  }, [uri, onError]);

  return <FilterImage source={source} style={style} filters={noColours} />;
}

const noColours: FilterImageProps['filters'] = [{ name: 'feColorMatrix', type: 'saturate', values: 0 }];
