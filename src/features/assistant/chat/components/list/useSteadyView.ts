import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useInsertionEffect, useRef } from 'react';
import { LayoutAnimation } from 'react-native';
import { AnimationDurations } from '@/ui/tokens/durations';
import { findPlace, type Reader } from './reader';
import type { Row } from './rows';

const { easeInEaseOut } = LayoutAnimation.Types;

/** How far down a message begins, once its row has been measured. */
function beginningOf(uuid: string | undefined, list: FlashListRef<Row>) {
  const index = uuid ? (list.props.data?.findLastIndex(row => row.uuid === uuid) ?? -1) : -1;
  const layout = index < 0 ? undefined : list.getLayout(index);
  return layout && list.getFirstItemOffset() + layout.y;
}

/**
 * What the reader sees stays where it is while rows above it come and change, which the list itself takes care of. At the
 * end, that is the end: a new message gently pushes the others up. It brings its own entrance. What is new and longer
 * than the page begins at its top.
 */
export function useSteadyView(
  list: RefObject<FlashListRef<Row> | null>,
  reader: RefObject<Reader>,
  newestUuid?: string,
) {
  const newest = useRef({ uuid: newestUuid, since: 0 });
  // No row may fly across the screen to be used again at its other end. The list chooses them while it is drawn, and
  // keeps to this until a drawing is shown: one that React throws away does no harm.
  if (newest.current.uuid !== newestUuid && reader.current.isAtEnd) {
    list.current?.prepareForLayoutAnimationRender();
  }
  // It has to be known before the rows take their new places.
  useInsertionEffect(() => {
    if (newest.current.uuid === newestUuid) return;
    newest.current = { uuid: newestUuid, since: Date.now() };
    if (!reader.current.isAtEnd) return;
    LayoutAnimation.configureNext({
      duration: AnimationDurations.standard,
      update: { type: easeInEaseOut },
    });
  }, [reader, newestUuid]);

  const onContentSizeChange = useCallback(
    (_: number, height: number) => {
      if (!reader.current.isAtEnd || !list.current) return;
      const animated = Date.now() - newest.current.since < AnimationDurations.standard;
      const end = height - list.current.getWindowSize().height;
      const offset = findPlace(reader.current, end, beginningOf(reader.current.awaited, list.current));
      if (offset < end) list.current.scrollToOffset({ offset, animated });
      else list.current.scrollToEnd({ animated });
    },
    [list, reader],
  );
  const returnToEnd = () => list.current?.scrollToEnd({ animated: true });

  return { returnToEnd, onContentSizeChange, onCommitLayoutEffect: undefined };
}
