/*
 * Draws part of a conversation as a picture: a coloured block with a framed set of bubbles, a line
 * with logo and tagline, and a sticker on top. SlideCarousel shows one for each slide. The theme's
 * background and the sticker load on their own, and each reports through onSettle when it has
 * loaded or failed, so that a caller can tell when the picture is complete.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import { type ChatMessageRecord, IChatMessageUser } from '@/features/assistant/chat/chatMessage';
import { ChatThemeBackground } from '@/features/assistant/chat/components/background/ChatBackground';
import { ChatMessage } from '@/features/assistant/chat/components/message/ChatMessage';
import { chatCopy } from '@/features/assistant/chat/copy/chatCopy';
import type { ChatThemeRecord } from '@/state/shared/sharedState';
import { FenuCardLogo } from '@/ui/pictures/FenuLogo';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/** What loads by itself. */
export type GraphicPart = 'ground' | 'sticker';

/**
 * SlideCarousel takes all of these but messages and isActive as one look, so a new field here
 * becomes part of that look too.
 */
export type GraphicProps = {
  backgroundColor: string;
  borderColor: string;
  stickerUrl: string;
  tagLineColor: string;
  messages: readonly ChatMessageRecord[];
  chatTheme?: ChatThemeRecord;
  /** The theme's picture lies behind the bubbles. */
  isActive: boolean;
  /** A part has loaded, or can't be. */
  onSettle?: (part: GraphicPart) => void;
};

/** A part of a conversation as a picture that is shared. Nothing in it answers to touches. */
export function TovShareMessageGraphic({
  backgroundColor,
  borderColor,
  stickerUrl,
  tagLineColor,
  messages,
  chatTheme,
  isActive,
  onSettle,
}: GraphicProps) {
  // Returns a handler bound to one part, which drops the event it is given. Load and error use the
  // same one, so a failed picture doesn't keep a caller waiting. The ground is mounted only for an
  // active graphic with a theme; otherwise just the sticker reports.
  const settle = (part: GraphicPart) => () => onSettle?.(part);
  // The bubbles are keyed by the first message's id, so a different first message mounts the group
  // anew and it bounces in again. A change further down the list keeps the group in place.
  return (
    <View pointerEvents="none" style={[styles.block, { backgroundColor }]}>
      <View style={[styles.frame, { borderColor }]}>
        {isActive && chatTheme && (
          <ChatThemeBackground chatTheme={chatTheme} onLoad={settle('ground')} onError={settle('ground')} />
        )}
        <Animated.View
          key={messages[0]?.uuid}
          entering={BounceIn.duration(AnimationDurations.delayed)}
          style={styles.messages}
        >
          {messages.map((message, index) => (
            <ChatMessage
              key={message.uuid}
              {...message}
              isInline
              preventInteraction
              chatTheme={chatTheme}
              textStyles={styles.text}
              wrapperStyles={insetOf(message, index === messages.length - 1)}
            />
          ))}
        </Animated.View>
      </View>
      <View style={styles.maker}>
        <FenuCardLogo width={44} height={26} color={tagLineColor} textColor={backgroundColor} />
        <Text size={TextSize.FOOTNOTE} lineHeight={14} weight={TextWeight.MEDIUM} color={tagLineColor}>
          {chatCopy.TONE_OF_VOICE_SHARING.GRAPHIC.TAGLINE}
        </Text>
      </View>
      <Image
        source={{ uri: stickerUrl }}
        accessibilityLabel=""
        contentFit="contain"
        onLoad={settle('sticker')}
        onError={settle('sticker')}
        style={styles.sticker}
      />
    </View>
  );
}

/** The last bubble makes room for the sticker. */
function insetOf({ user }: ChatMessageRecord, isLast: boolean) {
  // The user's last bubble is pushed aside rather than up: 38% of a 300 wide row keeps 114 free on
  // the left, where the sticker lies.
  if (user === IChatMessageUser.USER) return isLast ? styles.lastUser : styles.user;
  // The other side's last bubble keeps its place on the left and leaves 48 below it instead.
  return isLast ? styles.lastFenu : styles.fenu;
}

/**
 * One measure for the block's padding, the room beside the bubbles, the padding above and below
 * their text, and the gap over the tagline.
 */
const INSET = 10;

/**
 * The frame clips what is inside it, so the sticker is a child of the block and can reach across
 * the frame's edge. It comes last in the block and is therefore painted over the bubbles. Changing
 * its size or place means adjusting lastUser and lastFenu as well.
 */
const styles = StyleSheet.create({
  block: { padding: INSET, borderRadius: Radii.L },
  frame: { minHeight: 140, borderWidth: 1, borderRadius: Radii.M, overflow: 'hidden' },
  messages: { gap: 5, paddingTop: 5, paddingBottom: 5 },
  text: { fontSize: 12, lineHeight: 16, paddingVertical: INSET, paddingHorizontal: 14 },
  user: { paddingLeft: INSET },
  fenu: { paddingRight: INSET },
  lastUser: { paddingLeft: '38%' },
  lastFenu: { paddingRight: INSET, marginBottom: 48 },
  sticker: { position: 'absolute', left: 0, bottom: 20, width: 176, height: 100 },
  maker: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: Spacing.XXS,
    marginTop: INSET,
  },
});
