import { type CSSProperties, type ReactNode, type RefObject, useLayoutEffect } from 'react';
import { flushSync } from 'react-dom';

type Layout = { nativeEvent: { layout: { width: number; height: number } } };
type Props = {
  ref: RefObject<HTMLDivElement>;
  index: number;
  style: CSSProperties;
  onLayout: (event: Layout) => void;
  children: ReactNode;
};

const handlers = new WeakMap<Element, Props['onLayout']>();

/** A row that grows moves the others within the same frame: nobody sees them overlap. */
const sizes = new ResizeObserver(entries =>
  flushSync(() => {
    for (const { target } of entries) {
      const { clientWidth: width, clientHeight: height } = target;
      handlers.get(target)?.({ nativeEvent: { layout: { width, height } } });
    }
  }),
);

/** What holds a row in its place. The toolkit's own view takes its time to tell how high it is. */
export function Cell({ ref, index, style, onLayout, children }: Props) {
  useLayoutEffect(() => {
    const { current: element } = ref;
    sizes.observe(element);
    return () => sizes.unobserve(element);
  }, [ref]);
  useLayoutEffect(() => {
    handlers.set(ref.current, onLayout);
  }, [ref, onLayout]);
  // While another page covers it, the list takes its rows to have no width. They keep it: a carousel without any would
  // lose its place.
  const place = { ...style, minWidth: '100%', display: 'flex', readingOrder: `${index}` };
  return (
    <div ref={ref} style={place as CSSProperties}>
      {children}
    </div>
  );
}
