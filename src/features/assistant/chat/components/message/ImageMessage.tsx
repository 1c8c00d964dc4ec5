/*
 * Shows the photo or video of a message in a frame that changes from the size of the typing dots
 * to that of the picture. The size is not part of the message: the picture is loaded unseen,
 * reports its pixels, and their ratio goes into the state and into a map that outlives the
 * component. Later mounts with the same address read the map and have the right height at once. A
 * missing or failed photo leaves a text in the frame.
 */
import { Image as CachedImage } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Animated, cubicBezier } from '@/ui/animation/css';
import { ChatTyping } from '@/ui/spinners/ChatTyping';
import { Text } from '@/ui/text/Text';
import { AnimationDurations } from '@/ui/tokens/durations';
import { chatConfig } from '../../chatConfig';
import { chatCopy } from '../../copy/chatCopy';
import { FullScreenPicture } from '../media/FullScreenPicture';
import { Video } from '../media/Video';
import type { ChatMessageProps } from './messageProps';

const { maxImageMessageWidth, typingWidth, typingHeight } = chatConfig;
const unknownSize = { width: typingWidth, height: typingHeight };

/** `aspectRatio`: width over height. */
export const getSize = (aspectRatio: number) => ({
  width: maxImageMessageWidth,
  height: maxImageMessageWidth / aspectRatio,
});

/** Of the pictures that have been loaded: each is drawn again at its size. */
const aspectRatios = new Map<string, number>();

/**
 * A date that can't be parsed gives NaN, which makes the comparison false, so such a picture takes
 * its size without growing.
 */
const isJustIn = (receivedAt: string) => Date.now() - Date.parse(receivedAt) < JUST_IN;
/**
 * In milliseconds: a picture received 4 seconds ago grows, one received 12 seconds ago does not.
 */
const JUST_IN = 10_000;

type Props = Pick<
  ChatMessageProps,
  'photoUrl' | 'videoUrl' | 'descriptiveText' | 'receivedAt' | 'preventInteraction'
>;

/** A picture that takes the place of the typing dots, once it is known how high it is. A new one grows out of them. */
export function ImageMessageWrapper(props: Props) {
  const { photoUrl, videoUrl, descriptiveText, receivedAt, preventInteraction } = props;
  // With a known address the first draw has the final height, so the list doesn't jump when a row
  // comes back. Otherwise this stays empty until `keepSize` runs.
  const [aspectRatio, setAspectRatio] = useState(photoUrl && aspectRatios.get(photoUrl));
  // Decided once, on mounting. If it were worked out on each render, it could turn false while a
  // slow picture is still loading, and the growth would be lost.
  const [isGrowing] = useState(() => isJustIn(receivedAt));
  const [hasFailed, setHasFailed] = useState(false);

  // Stands after the hooks, because React needs the same hooks on each render. A message with both
  // addresses shows its photo.
  if (!photoUrl && videoUrl) return <Video url={videoUrl} style={styles.video} hasControls />;
  // A side of zero would give a ratio that no height can be worked out from, so it counts as a
  // failure. A picture of 800 by 600 is kept as 1.33, which makes the frame three quarters as high
  // as it is wide.
  const keepSize = ({ width, height }: { width: number; height: number }) => {
    if (!photoUrl || !width || !height) return setHasFailed(true);
    aspectRatios.set(photoUrl, width / height);
    setAspectRatio(width / height);
  };
  // The picture has to be mounted before its size is known, since only loading it tells the size.
  // Until then it fills the small frame without being seen or touched, and the dots show. A
  // failure takes it out again.
  return (
    <Animated.View
      style={[styles.frame, isGrowing && styles.growing, aspectRatio ? getSize(aspectRatio) : unknownSize]}
    >
      {photoUrl && !hasFailed && (
        <ImageMessage
          containerStyle={[StyleSheet.absoluteFill, !aspectRatio && styles.unseen]}
          onSize={keepSize}
          onError={() => setHasFailed(true)}
          currentMessage={{ image: photoUrl, descriptiveText }}
          preventInteraction={preventInteraction}
        />
      )}
      {!photoUrl || hasFailed ? (
        <Text size={20}>{chatCopy.FAILED_IMAGE_LOAD}</Text>
      ) : (
        !aspectRatio && <ChatTyping />
      )}
    </Animated.View>
  );
}

type ImageMessageProps = {
  containerStyle?: StyleProp<ViewStyle>;
  /** Told once the picture has loaded, in pixels. */
  onSize?: (size: { width: number; height: number }) => void;
  onError?: () => void;
  currentMessage: { image: string; descriptiveText?: string | null };
  preventInteraction?: boolean;
};

/** A tap shows the whole picture over the screen. */
export function ImageMessage(props: ImageMessageProps) {
  const { containerStyle, onSize, onError, currentMessage, preventInteraction } = props;
  const { image, descriptiveText } = currentMessage;
  const picture = (
    <CachedImage
      source={{ uri: image }}
      accessibilityLabel={descriptiveText ?? ''}
      contentFit="cover"
      onLoad={({ source }) => onSize?.(source)}
      onError={onError}
      style={styles.fill}
    />
  );
  // Without FullScreenPicture around it, the picture has nothing that opens it. The container
  // style goes to the plain view, so the layout stays the same.
  if (preventInteraction) return <Animated.View style={containerStyle}>{picture}</Animated.View>;
  return (
    <FullScreenPicture url={image} description={descriptiveText ?? undefined} style={containerStyle}>
      {picture}
    </FullScreenPicture>
  );
}

/**
 * `getSize` runs here while the module loads, so it must be defined further up. For a video of 9
 * by 16 it gives a height of about 1.78 times the width.
 */
const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  growing: {
    transitionProperty: ['width', 'height'],
    transitionDuration: AnimationDurations.standard,
    transitionTimingFunction: cubicBezier(0.2, 0.8, 0.2, 1),
  } as object,
  unseen: { opacity: 0, pointerEvents: 'none' },
  fill: { width: '100%', height: '100%' },
  video: getSize(9 / 16),
});
