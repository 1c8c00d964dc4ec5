import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { navigatorRemove } from '@/navigation/navigationService';
import { useAppDispatch } from '@/state/hooks';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnUnmount } from '@/utils/hooks';
import { setStoryAsSeen } from '../storiesSlice';
import type { StoryPage } from '../storyRecords';

/** One showing of a page. The same page shown again is another one: it loads and runs anew. */
type Showing = {
  id: number;
  index: number;
  isLoading: boolean;
  /** For how many milliseconds the page runs, from the moment that its content is there. */
  duration?: number;
  /** The user can answer to what the page says. */
  isReady: boolean;
};

type Options = {
  pages: readonly StoryPage[];
  /** The key of the player's own route. */
  route: string;
  onCloseOverride?: () => void;
};

/** Leads through the pages. What a page that was left reports late moves nothing, and the player closes only once. */
export function useStoryPlayer({ pages, route, onCloseOverride }: Options) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const [showing, setShowing] = useState<Showing>(() => ({
    id: 0,
    index: Math.max(
      0,
      pages.findIndex(({ seen }) => !seen),
    ),
    isLoading: true,
    isReady: false,
  }));
  // Taps come faster than drawings.
  const current = useRef(showing);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isClosed = useRef(false);

  const change = (changes: Partial<Showing>) => {
    current.current = { ...current.current, ...changes };
    setShowing(current.current);
  };
  const show = (index: number, isLoading = true) =>
    change({ id: current.current.id + 1, index, isLoading, duration: undefined, isReady: false });
  const stopTimer = () => clearTimeout(timer.current);
  const after = (duration: number, step: () => void) => {
    stopTimer();
    timer.current = setTimeout(step, duration);
  };

  const closeBy = (way: () => void) => {
    stopTimer();
    if (isClosed.current) return;
    isClosed.current = true;
    way();
  };
  const leave = () => navigatorRemove(route);
  const close = () => closeBy(onCloseOverride ?? leave);

  const goForward = (isAutomatic = true) => {
    if (isClosed.current) return;
    stopTimer();
    const { index } = current.current;
    dispatch(setStoryAsSeen(pages[index]!));
    if (index < pages.length - 1) return show(index + 1);
    change({ isReady: false });
    if (isAutomatic) after(AnimationDurations.second, close);
    else close();
  };

  const goBackward = () => {
    stopTimer();
    const { index } = current.current;
    if (index === 0) closeBy(leave);
    else show(index - 1, false);
  };

  /** For what the content tells: only that on the screen is heard. */
  const heard =
    <Details extends unknown[]>(listener: (...details: Details) => void) =>
    (...details: Details) => {
      if (showing.id === current.current.id && navigation.isFocused()) listener(...details);
    };
  const run = heard((duration: number) => change({ isLoading: false, isReady: true, duration }));

  // Behind another page the player rests; in front again, its page begins anew.
  const isInFront = useIsFocused();
  const wasBehind = useRef(!isInFront);
  const turn = useEffectEvent(() => {
    if (!isInFront) stopTimer();
    else if (wasBehind.current) {
      isClosed.current = false;
      show(current.current.index);
    }
    wasBehind.current = !isInFront;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it turns as soon as the page does
  useEffect(() => turn(), [isInFront]);
  useOnUnmount(() => clearTimeout(timer.current));

  return {
    showing,
    isInFront,
    goForward,
    goBackward,
    /** The content is there, and tells by itself when it ends. */
    run,
    startTimer: heard((duration: number) => {
      run(duration);
      after(duration, goForward);
    }),
    onEnd: heard(() => goForward()),
  };
}
