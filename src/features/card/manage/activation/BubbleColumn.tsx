import { Moving } from '@/ui/animation/Moving';
import { ChatBubble, ChatBubblePosition } from '@/ui/bubbles/ChatBubble';
import { AnimationDurations } from '@/ui/tokens/durations';

const { TOP, MIDDLE, BOTTOM, SOLO } = ChatBubblePosition;
const placeOf = (index: number, count: number) =>
  count === 1 ? SOLO : index === 0 ? TOP : index === count - 1 ? BOTTOM : MIDDLE;

/** What the assistant says on a result's page: each bubble sets out before the one before has arrived. */
export const BubbleColumn = ({ texts }: { texts: readonly string[] }) =>
  texts.map((text, index) => (
    <Moving
      key={text}
      motion="fadeInUp"
      delay={(index + 1) * AnimationDurations.standard}
      duration={AnimationDurations.long}
    >
      <ChatBubble text={text} position={placeOf(index, texts.length)} />
    </Moving>
  ));
