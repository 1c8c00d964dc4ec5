import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { useNewest } from '@/utils/hooks';
import { glide } from './glide';
import { findPlace, type Reader } from './reader';
import type { Row } from './rows';

type List = FlashListRef<Row>;

/** What scrolls in what, and what holds the rows: it stands before the footer. */
function elementsOf(list: List) {
  const scroller = list.getNativeScrollRef() as unknown as HTMLElement;
  const content = scroller.firstElementChild as HTMLElement;
  return { scroller, content, rows: content.lastElementChild!.previousElementSibling as HTMLElement };
}

/** The row's place among the others; it is mostly where it was. */
function find(uuid: string | undefined, { props: { data } }: List, before = -1) {
  if (data?.[before]?.uuid === uuid) return before;
  return data?.findLastIndex(row => row.uuid === uuid) ?? -1;
}

/** Browsers forget how far down something was that another page has covered: it comes back at its top. */
function keepWhileCovered(scroller: HTMLElement, onReturn: () => void) {
  let top = scroller.scrollTop;
  let isCovered = false;
  const onScroll = (event: Event) => {
    // No reader has gone there.
    if (isCovered) event.stopImmediatePropagation();
    else top = scroller.scrollTop;
  };
  const observer = new ResizeObserver(() => {
    const isBack = isCovered && scroller.clientHeight > 0;
    isCovered = !scroller.clientHeight;
    if (!isBack) return;
    scroller.scrollTop = top;
    onReturn();
  });
  observer.observe(scroller);
  scroller.addEventListener('scroll', onScroll, true);
  return () => {
    observer.disconnect();
    scroller.removeEventListener('scroll', onScroll, true);
  };
}

/**
 * What the reader sees stays where it is while rows above it come and change. At the end, that is the end: the rows start
 * from where they were, and glide to make room for a new one. What is new and longer than the page begins at its top.
 */
export function useSteadyView(list: RefObject<List | null>, reader: RefObject<Reader>, newestUuid?: string) {
  /** The first row in view, and how far down it was. */
  const first = useRef<{ uuid?: string; index: number; y: number }>({ index: 0, y: 0 });
  /** The newest message, how far from the end it began, and the last row: the assistant may be typing below it. */
  const newest = useRef<{ uuid?: string; height: number; last?: string }>({ height: 0 });

  const hold = useCallback(() => {
    if (!list.current) return;
    const { scroller, content, rows } = elementsOf(list.current);
    // Another page covers it: nothing has a place until that has gone.
    if (!scroller.clientHeight) return;
    const top = rows.offsetTop;
    const yOf = (index: number) => top + (list.current?.getLayout(index)?.y ?? 0);
    const data = list.current.props.data ?? [];
    const last = data.at(-1)?.uuid;
    const heightFrom = (uuid?: string) => scroller.scrollHeight - yOf(find(uuid, list.current!));

    if (reader.current.isAtEnd) {
      const end = scroller.scrollHeight - scroller.clientHeight;
      const { awaited } = reader.current;
      const answer = awaited ? find(awaited, list.current) : -1;
      const place = findPlace(reader.current, end, answer < 0 ? undefined : yOf(answer));
      scroller.scrollTop = place;
      const { uuid, height } = newest.current;
      const isMore = uuid !== newestUuid || last !== newest.current.last;
      if (uuid && isMore) glide(content, heightFrom(uuid) - height - (end - place));
    } else {
      const index = find(first.current.uuid, list.current, first.current.index);
      const distance = index < 0 ? 0 : yOf(index) - first.current.y;
      if (distance) scroller.scrollTop += distance;
    }

    newest.current = { uuid: newestUuid, height: heightFrom(newestUuid), last };
    let index = Math.max(0, list.current.computeVisibleIndices().startIndex);
    while (index > 0 && yOf(index) > scroller.scrollTop) index--;
    while (index < data.length - 1 && yOf(index + 1) <= scroller.scrollTop) index++;
    first.current = { uuid: data[index]?.uuid, index, y: yOf(index) };
  }, [list, reader, newestUuid]);

  const returnToEnd = () => {
    const { scroller, content } = elementsOf(list.current!);
    const before = scroller.scrollTop;
    hold();
    glide(content, scroller.scrollTop - before);
  };

  const newestHold = useNewest(hold);
  useEffect(() => {
    if (!list.current) return;
    const { scroller, content, rows } = elementsOf(list.current);
    // The list has ways of its own to do all this. They reckon from where it last heard to be: a quick reader is further.
    scroller.scrollTo = () => {};
    // What hangs over the end is no place to scroll to.
    content.style.overflow = 'clip';
    // Rows that are used again lie in any order: the keyboard and screen readers go by their numbers.
    rows.style.setProperty('reading-flow', 'source-order');
    return keepWhileCovered(scroller, () => newestHold.current());
  }, [list]);

  return { returnToEnd, onCommitLayoutEffect: hold, onContentSizeChange: hold };
}
