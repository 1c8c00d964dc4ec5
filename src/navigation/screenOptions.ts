import {
  CardStyleInterpolators,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { platformUtils } from '@/state/deviceInformation';
import { AnimationDurations } from '@/ui/tokens/durations';
import { navigationIsReadyRef } from './navigationRefs';

export type ScreenOptions = StackNavigationOptions;

/** Names of transitions that a route can be opened with, as its parameter `transition`. */
export const TransitionName = { FADE: 'fade' } as const;
export type TransitionName = (typeof TransitionName)[keyof typeof TransitionName];

const fading = { animation: 'timing', config: { duration: AnimationDurations.standard } } as const;
const atOnce = { animation: 'timing', config: { duration: 0 } } as const;

export const transitions: Record<TransitionName, ScreenOptions> = {
  fade: {
    cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
    transitionSpec: { open: fading, close: fading },
  },
};

/**
 * The app's first page is there from the beginning, and later fades in over others. A browser would draw it anew for each
 * frame of a motion, also of one that shows nothing.
 */
export const splashScreenOptions = (): ScreenOptions =>
  navigationIsReadyRef.current
    ? transitions.fade
    : { ...transitions.fade, transitionSpec: { open: atOnce, close: fading } };

/** The screen beneath stays visible; the route draws its own sheet over it. */
export const drawerScreenOptions: ScreenOptions = { presentation: 'transparentModal' };
/** The same for a card in the middle of a dimmed page, which has no motion of its own. */
export const veilScreenOptions: ScreenOptions = {
  ...drawerScreenOptions,
  transitionSpec: { open: fading, close: fading },
};

const vertical: ScreenOptions = {
  gestureDirection: 'vertical',
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
};
const horizontal: ScreenOptions = {
  gestureDirection: 'horizontal',
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
};
/** A drawer's sheet and its dark ground come in by themselves: on a card that fades in, the page would shine through. */
const drawer: ScreenOptions = {
  transitionSpec: {
    open: atOnce,
    close: { animation: 'timing', config: { duration: AnimationDurations.short } },
  },
};
/** Without a wish of the caller's. */
function usual(isDrawer: boolean): ScreenOptions {
  if (isDrawer) return drawer;
  return platformUtils.isIOS() ? TransitionPresets.SlideFromRightIOS : {};
}

/** How callers may have a route come in: a named transition, or else a direction. */
export function optionsFromParameters({ params }: { params?: object }, isDrawer: boolean): ScreenOptions {
  const { transition, transitionDirection } = (params ?? {}) as Record<string, unknown>;
  if (transition) return transition === TransitionName.FADE ? transitions.fade : usual(isDrawer);
  if (transitionDirection) return transitionDirection === 'vertical' ? vertical : horizontal;
  return usual(isDrawer);
}
