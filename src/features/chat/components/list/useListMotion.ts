import { type RefObject, useRef } from 'react';
import { type FlatList, LayoutAnimation } from 'react-native';
import { AnimationDurations } from '@/ui/tokens/durations';

const { easeInEaseOut } = LayoutAnimation.Types;

/** When the conversation changes, the rows that make way do so gently. New rows bring their own entrance. */
export function useListMotion(
  _list: RefObject<FlatList | null>,
  conversation: unknown,
  isAwayFromEnd: boolean,
) {
  const drawn = useRef(conversation);
  if (drawn.current === conversation) return;
  drawn.current = conversation;
  if (isAwayFromEnd) return;
  LayoutAnimation.configureNext({
    duration: AnimationDurations.standard,
    update: { type: easeInEaseOut },
  });
}
