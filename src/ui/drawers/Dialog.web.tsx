/*
 * Keeps the keyboard focus in a modal panel on the web. On mounting it names the panel after its
 * first heading and moves the focus in; on unmounting it gives the focus back to the element that
 * had it. Key presses bubble up to the panel, which dismisses on Escape and wraps Tab at its ends.
 */
import { type KeyboardEvent, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { DialogProps } from './dialogProps';

const headings = 'h1, h2, h3, [role="heading"]';
const focusable = 'a[href], button, input, select, textarea, [tabindex="0"]';

export function Dialog({ onDismiss, style, ...props }: DialogProps) {
  const view = useRef<View>(null);

  useEffect(() => {
    const opener = document.activeElement;
    const panel = view.current as unknown as HTMLElement;
    // Said when the focus arrives, in place of all that it holds.
    const title = panel.querySelector(headings)?.textContent;
    if (title) panel.setAttribute('aria-label', title);
    // Focus that is inside already, as on a field that took it while mounting, stays there.
    if (!panel.contains(opener)) panel.focus({ preventScroll: true });
    return () => {
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    };
  }, []);

  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    if (event.key === 'Escape' && onDismiss) {
      event.stopPropagation();
      onDismiss();
    }
    if (event.key === 'Tab') keepInside(event);
  };

  // The toolkit hands keys on to the browser, but leaves them out of its types.
  const keyboard = { onKeyDown, 'aria-modal': true } as object;
  return <View ref={view} role="dialog" tabIndex={-1} style={[style, noOutline]} {...keyboard} {...props} />;
}

function keepInside(event: KeyboardEvent<HTMLElement>) {
  const stops = [...event.currentTarget.querySelectorAll<HTMLElement>(focusable)].filter(
    stop => stop.tabIndex >= 0 && stop.getClientRects().length > 0 && !stop.closest('[aria-hidden="true"]'),
  );
  // With stops A, B and C, Tab on C goes to A and Shift+Tab on A goes to C; between them the
  // browser moves the focus. Without stops, Tab on the panel itself moves nothing.
  const [next, edge] = event.shiftKey ? [stops.at(-1), stops[0]] : [stops[0], stops.at(-1)];
  if (event.target !== edge && event.target !== event.currentTarget) return;
  event.preventDefault();
  next?.focus();
}

const noOutline = { outlineStyle: 'none' } as object;
