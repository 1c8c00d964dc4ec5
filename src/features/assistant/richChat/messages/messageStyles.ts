/*
 * Styles shared by messages that draw their own surface, built on the chat's padding and the
 * shared tokens.
 */
import { StyleSheet } from 'react-native';
import { chatConfig } from '@/features/assistant/chat/chatConfig';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles, styleConstants } from '@/ui/tokens/sharedStyles';

/**
 * Both rows start at this inset. On the right, row leaves 60 free, while wholeRow repeats the
 * inset.
 */
const EDGE = chatConfig.chatScreenHorizontalPadding;

/** For messages that are no bubble, on the assistant's side. */
export const messageStyles = StyleSheet.create({
  row: { width: '100%', paddingLeft: EDGE, paddingRight: 60 },
  wholeRow: { width: '100%', paddingHorizontal: EDGE },
  card: {
    borderRadius: styleConstants.bubbleRadius,
    backgroundColor: rebrandColors.white,
    ...sharedStyles.bubbles.shadow,
  },
  pill: {
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: rebrandColors.greenTint1,
  },
});
