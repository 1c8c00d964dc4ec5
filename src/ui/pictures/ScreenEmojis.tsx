import { type ImageSourcePropType, StyleSheet } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { ImageName } from './generated/pictureTable';
import { Image } from './Image';

type Look = {
  name?: ImageName;
  /** Drawn instead of the named picture. */
  source?: ImageSourcePropType;
  width?: number;
  height?: number;
  zIndex?: number;
};

type ScreenEmoji = Look & {
  /** From the left, the top, the right and the bottom of the container. */
  x?: number;
  y?: number;
  xx?: number;
  yy?: number;
};

/** Pictures that bounce in one after another. What an entry leaves open, or sets to 0, the others share. */
export const ScreenEmojis = ({ emojis, ...shared }: Look & { emojis: readonly ScreenEmoji[] }) =>
  emojis.map(({ x, y, xx, yy, ...own }, index) => (
    <Animated.View
      // biome-ignore lint/suspicious/noArrayIndexKey: the list is fixed, and its order is the order of entrance
      key={index}
      testID="emoji"
      entering={BounceIn.delay(index * AnimationDurations.short)}
      style={[
        styles.emoji,
        {
          left: x,
          top: y,
          right: xx,
          bottom: yy,
          width: own.width || shared.width,
          height: own.height || shared.height,
          zIndex: own.zIndex || shared.zIndex,
        },
      ]}
    >
      <Image
        name={own.name || shared.name}
        source={own.source || shared.source}
        width="100%"
        height="100%"
        resizeMode="contain"
      />
    </Animated.View>
  ));

const styles = StyleSheet.create({ emoji: { position: 'absolute' } });
