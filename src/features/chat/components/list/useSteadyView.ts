import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useRef } from 'react';
import { LayoutAnimation } from 'react-native';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { Row } from './rows';

const { easeInEaseOut } = LayoutAnimation.Types;

/**
 * What the reader sees stays where it is while rows above it come and change, which the list itself takes care of. At the
 * end, that is the end: a new message gently pushes the others up. It brings its own entrance.
 */
export function useSteadyView(
  list: RefObject<FlashListRef<Row> | null>,
  isAtEnd: RefObject<boolean>,
  newestUuid?: string,
) {
  const newest = useRef({ uuid: newestUuid, since: 0 });
  if (newest.current.uuid !== newestUuid) {
    newest.current = { uuid: newestUuid, since: Date.now() };
    if (isAtEnd.current) {
      // No row may fly across the screen to be used again at its other end.
      list.current?.prepareForLayoutAnimationRender();
      LayoutAnimation.configureNext({
        duration: AnimationDurations.standard,
        update: { type: easeInEaseOut },
      });
    }
  }

  const onContentSizeChange = useCallback(() => {
    const animated = Date.now() - newest.current.since < AnimationDurations.standard;
    if (isAtEnd.current) list.current?.scrollToEnd({ animated });
  }, [list, isAtEnd]);
  const returnToEnd = () => list.current?.scrollToEnd({ animated: true });

  return { returnToEnd, onContentSizeChange, onCommitLayoutEffect: undefined };
}
