import { AnimationDurations } from '@/ui/tokens/durations';

/** Sizes in points, times in milliseconds. */
export const chatConfig = {
  /** Before each reply that names no pause of its own. */
  messageTypingDelay: 750,
  chatPageSizePast: 20,
  chatPageSizeFuture: 100,
  maxImageMessageWidth: 200,
  typingWidth: 54,
  typingHeight: 32,
  /** Size of the avatar's emoji bubble, and how far it moves with each step. */
  animationStep: 46,
  animationEmojiSpeed: AnimationDurations.standard,
  animationSpeed: AnimationDurations.short,
  borderWidth: 2,
  avatarDiameter: 50,
  actionButtonSize: 32,
  actionButtonPadding: 8,
  chatScreenHorizontalPadding: 10,
  /** Kept free under the messages for the input. */
  rebrandInputHeight: 100,
  /** The keyboard height from which the conversation's shift is scaled. */
  INSIGHT_DRAWER_HEIGHT: 300,
} as const;
