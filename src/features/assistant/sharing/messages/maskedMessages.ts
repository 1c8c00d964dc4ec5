import { type ChatMessageRecord, ChatMessageType } from '@/features/assistant/chat/chatMessage';
import { replaceDigitsWithEmojis } from '@/features/assistant/chat/messageHelpers';

/** In these, amounts stand elsewhere than in the text. */
const withAmounts: string[] = [ChatMessageType.LIST, ChatMessageType.CAROUSEL, ChatMessageType.INTERACTIVE];

const FIRST = '💸';
const SECOND = '☠️';

/** A part of a conversation as others may see it while its numbers are hidden. */
export const maskMessages = (
  messages: readonly ChatMessageRecord[],
  currencySymbol: string,
  { emojiMask1, emojiMask2 }: { emojiMask1?: string | null; emojiMask2?: string | null },
) =>
  messages
    .filter(({ type }) => !withAmounts.includes(type))
    .map(message => ({
      ...replaceDigitsWithEmojis(message, currencySymbol, [emojiMask1 || FIRST, emojiMask2 || SECOND]),
      buttons: [],
    }));
