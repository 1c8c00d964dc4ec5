/*
 * Draws a heading with 24 + 8 = 32 points of room above its words, or with noMargin -24 + 20 = -4,
 * which pulls them up towards what precedes.
 */
import { Header, HeaderWeight } from '@/ui/text/Header';
import type { FlowMessage } from './richChatFlow';

/** Huge words between the bubbles. */
export function FlowHeading({ text, color, headerOptions }: FlowMessage<'heading'>) {
  const { size = 64, lineHeight = 56, noMargin } = headerOptions ?? {};
  return (
    <Header
      hasRichText
      uppercase
      weight={HeaderWeight.BLACK}
      size={size}
      lineHeight={lineHeight}
      color={color ?? undefined}
      style={noMargin ? { marginTop: -24, paddingTop: 20 } : { marginTop: 24, paddingTop: 8 }}
    >
      {text}
    </Header>
  );
}
