/*
 * Measures a view again and again while the screen has focus, and dispatches only when the answer
 * differs from the last one sent. The caller must attach the returned ref to the view; until then
 * each look does nothing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { useAppDispatch } from '@/state/hooks';
import { setIsCBCBigUpsellVisible } from '../creditScoreSlice';

const LOOK_EVERY = 100;

/** Tells the store whether a view lies wholly on the screen, while the page is open. */
export function useReportedVisibility() {
  const row = useRef<View>(null);
  // Undefined at first, so the first real measurement is sent even when it is false. Being a ref,
  // it outlives restarts of the effect without causing a render.
  const reported = useRef<boolean>(undefined);
  const isFocused = useIsFocused();
  const window = useWindowDimensions();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!isFocused) return;
    const look = () =>
      row.current?.measureInWindow((left, top, width, height) => {
        const bottom = top + height;
        const right = left + width;
        // A view without a layout measures as zeros, which must not count as visible.
        if (bottom === 0) return;
        // In a window 800 high, a view at top 700 with height 120 ends at 820 and is not visible.
        const isVisible = top >= 0 && bottom <= window.height && right > 0 && right <= window.width;
        if (isVisible === reported.current) return;
        reported.current = isVisible;
        dispatch(setIsCBCBigUpsellVisible(isVisible));
      });
    const timer = setInterval(look, LOOK_EVERY);
    return () => clearInterval(timer);
  }, [isFocused, window, dispatch]);

  return row;
}
