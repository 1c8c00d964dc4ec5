/*
 * Gathers the addresses of the image messages from all nodes of a flow and lets expo-image
 * prefetch them.
 */
import { MessageTypes, type RichChatFlow } from '@/features/assistant/richChat/flow/richChatFlow';

/** Lets a flow's pictures arrive while it begins. */
export function preloadRichChatImages({ nodes }: RichChatFlow) {
  const pictures = Object.values(nodes)
    .flat()
    .flatMap(message => (message.type === MessageTypes.IMAGE && message.url ? [message.url] : []));
  if (!pictures.length) return;
  // Not awaited, and a failure is swallowed: the flow plays on without it. The library is imported
  // only when there are pictures.
  import('expo-image').then(({ Image }) => Image.prefetch(pictures)).catch(() => {});
}
