import { AnimationDurations } from '@/ui/tokens/durations';

/** The furthest that the rows glide, in points: no more of them are drawn above the screen. */
const LONGEST_WAY = 300;

const quickly: KeyframeAnimationOptions = {
  duration: AnimationDurations.standard,
  easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
  // The next row may come while the last one is still on its way.
  composite: 'add',
};

/**
 * In browsers: lets what a list holds move from where it was, so far down, to where it is now. The content itself must
 * stay in its place, or the list would have further to scroll meanwhile.
 */
export function glide(content: Element, distance: number, pace = quickly) {
  if (!distance || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  const way = Math.min(distance, LONGEST_WAY);
  for (const part of content.children) {
    part.animate([{ transform: `translateY(${way}px)` }, { transform: 'translateY(0)' }], pace);
  }
}
