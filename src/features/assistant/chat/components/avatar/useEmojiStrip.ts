import isDeepEqual from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';
import { AnimationDurations } from '@/ui/tokens/durations';
import { chatConfig } from '../../chatConfig';

export type AvatarEmoji = {
  /** What to show; "fenu" stands for the logo. */
  emoji: string;
  /** Of the way to it, and before that, in milliseconds. */
  duration?: number;
  delay?: number;
  /** The strip rests here until more come. */
  awaitFurtherEmojis?: boolean;
};

// One avatar rolls at a time. The others take their turn when it has stopped.
let rolling: object | undefined;
const waiting = new Set<() => void>();

function stopRolling(avatar: object) {
  if (rolling !== avatar) return;
  rolling = undefined;
  for (const start of [...waiting]) start();
}

const cell = (index: number) => -index * chatConfig.animationStep;

/**
 * The emojis below the logo, and the place to which the strip rolls. It rolls to each emoji that it is handed, and after
 * the last one on to the logo.
 */
export function useEmojiStrip(received: readonly AvatarEmoji[] = []) {
  const [emojis, setEmojis] = useState(received);
  const [lastReceived, setLastReceived] = useState(received);
  const [place, setPlace] = useState({ y: 0, duration: 0 });
  /** The first emoji that has not been rolled to. */
  const next = useRef(0);
  const me = useRef({}).current;

  // The same emojis once more are no news.
  if (!isDeepEqual(received, lastReceived)) {
    setLastReceived(received);
    setEmojis([...emojis, ...received]);
  }

  useEffect(() => {
    const timers: ReturnType<typeof setTimeout>[] = [];
    const roll = () => {
      const coming = emojis.slice(next.current);
      if (!coming.length || rolling) return;
      rolling = me;
      const isLast = !emojis.at(-1)!.awaitFurtherEmojis;
      const steps = coming.map(({ duration = chatConfig.animationEmojiSpeed, delay = 0 }, index) => ({
        to: cell(next.current + index + 1),
        duration,
        delay,
      }));
      if (isLast) steps.push({ to: cell(emojis.length + 1), duration: AnimationDurations.normal, delay: 0 });
      let passed = 0;
      for (const { to, duration, delay } of steps) {
        timers.push(setTimeout(() => setPlace({ y: to, duration }), passed + delay));
        passed += delay + duration;
      }
      const end = () => {
        // It is no longer waiting for its own end.
        waiting.delete(roll);
        next.current = isLast ? 0 : emojis.length;
        if (isLast) {
          // The logo at the strip's top looks the same, and stays when the strip gets shorter.
          setPlace({ y: 0, duration: 0 });
          setEmojis([]);
        }
        stopRolling(me);
      };
      timers.push(setTimeout(end, passed));
    };
    waiting.add(roll);
    roll();
    return () => {
      waiting.delete(roll);
      for (const timer of timers) clearTimeout(timer);
      // More have come, or the avatar is gone: either way this roll is over.
      stopRolling(me);
    };
  }, [emojis, me]);

  return { emojis, place };
}
