import { useState } from 'react';

/** From the end of a drag to the click that it makes, in milliseconds. */
const LONGEST_CLICK = 50;

/** A browser takes the end of a drag with the mouse for a click: whoever is dragged asks first whether it is one. */
export function useDragGuard() {
  const [guard] = useState(() => {
    let draggedUntil = 0;
    return {
      isDragged: () => Date.now() <= draggedUntil,
      start() {
        draggedUntil = Number.POSITIVE_INFINITY;
      },
      end() {
        draggedUntil = Date.now() + LONGEST_CLICK;
      },
    };
  });
  return guard;
}
