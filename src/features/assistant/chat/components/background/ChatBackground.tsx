/*
 * Draws the ground behind the conversation and hides each change of theme. A change first raises a
 * mask in the new theme's colour, then swaps the shown theme once the fade has had its time, and
 * the loaded picture or video lowers the mask again. The wanted theme and the shown one therefore
 * differ for a while: the mask takes its colour from the first, the media come from the second.
 * With no theme shown, large lettering fills the page.
 */
import { Image } from 'expo-image';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import type { ChatThemeRecord } from '@/state/shared/sharedState';
import { Animated } from '@/ui/animation/css';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { hexToRgba } from '@/ui/tokens/colorUtils';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useNewest, usePrevious } from '@/utils/hooks';
import { getChatStyles } from '../../chatStyles';
import { chatCopy } from '../../copy/chatCopy';
import { Video } from '../media/Video';

type Props = { chatTheme?: ChatThemeRecord; children: ReactNode };

/** The ground of the conversation. One theme makes way for the next behind a mask in the new one's colour. */
export function ChatBackground({ chatTheme, children }: Props) {
  const currentTheme = useAppSelector(selectCurrentChatTheme);
  // A theme handed in wins over the one in the store.
  const theme = chatTheme ?? currentTheme;
  const { shownTheme, isMasked, setIsMasked } = useMaskedChange(theme);

  // A failed load puts the mask back, so a broken picture leaves the theme's plain colour. This is
  // an element even when the theme has neither picture nor video, so the lettering stays away from
  // such a theme too.
  const ground = shownTheme && (
    <ChatThemeBackground
      chatTheme={shownTheme}
      onLoad={() => setIsMasked(false)}
      onError={() => setIsMasked(true)}
    />
  );
  // A picture lies below the mask and is uncovered by it. Anything else is drawn above the mask.
  const isPicture = Boolean(shownTheme?.backgroundImageUrl);
  return (
    <View style={styles.page}>
      {isPicture && ground}
      <Animated.View
        pointerEvents="none"
        style={[
          StyleSheet.absoluteFill,
          styles.mask,
          { backgroundColor: getChatStyles(theme).page.backgroundColor, opacity: isMasked ? 1 : 0 },
        ]}
      />
      {!isPicture && (ground ?? <ChatTextBackground />)}
      {children}
    </View>
  );
}

function useMaskedChange(theme?: ChatThemeRecord) {
  const [shownTheme, setShownTheme] = useState<ChatThemeRecord>();
  const [isMasked, setIsMasked] = useState(false);
  const previousTheme = usePrevious(theme);
  // Read through a ref, so the effect below can depend on the theme alone.
  const hadTheme = useNewest(Boolean(previousTheme));
  const steps = useRef(new Set<ReturnType<typeof setTimeout>>());

  useEffect(() => {
    // Going from a theme to none has nothing to load and so no load event. The step below must
    // lower the mask itself in that case.
    const isLeaving = !theme && hadTheme.current;
    setIsMasked(Boolean(theme) || isLeaving);
    // The delay equals the mask's transition time, so the swap happens when the mask is opaque.
    const step = setTimeout(() => {
      steps.current.delete(step);
      if (isLeaving) setIsMasked(false);
      setShownTheme(theme);
    }, AnimationDurations.normal);
    steps.current.add(step);
  }, [theme]);
  // Steps still pending are dropped on unmount, so none sets state afterwards.
  useEffect(
    () => () => {
      for (const step of steps.current) clearTimeout(step);
    },
    [],
  );
  return { shownTheme, isMasked, setIsMasked };
}

type ThemeProps = { chatTheme: ChatThemeRecord; onLoad?: () => void; onError?: () => void };

/** A theme's own picture, or else its video. */
export function ChatThemeBackground({ chatTheme, onLoad, onError }: ThemeProps) {
  // The picture is tried first: a theme with both addresses shows no video.
  const { backgroundImageUrl: picture, backgroundVideoUrl: video } = chatTheme as Record<string, string>;
  if (picture) {
    return (
      <Image
        source={{ uri: picture }}
        accessibilityLabel=""
        contentFit="cover"
        contentPosition="top"
        onLoad={onLoad}
        onError={onError}
        style={StyleSheet.absoluteFill}
      />
    );
  }
  return video ? (
    <Video url={video} onLoad={onLoad} onError={onError} style={StyleSheet.absoluteFill} />
  ) : null;
}

const ChatTextBackground = () => (
  <View
    pointerEvents="none"
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    style={[StyleSheet.absoluteFill, styles.lettering]}
  >
    <Header
      centered
      size={144}
      lineHeight={130}
      weight={HeaderWeight.BOLD}
      ellipsizeMode="clip"
      color={hexToRgba(rebrandColors.blueTint3, 0.2)}
      style={styles.letters}
    >
      {chatCopy.TEXT_BACKGROUND}
    </Header>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colorRoles.background.base },
  mask: { transitionProperty: 'opacity', transitionDuration: AnimationDurations.normal } as object,
  lettering: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  letters: { width: '110%' },
});
