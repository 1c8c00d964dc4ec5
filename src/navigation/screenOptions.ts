import {
  CardStyleInterpolators,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { platformUtils } from '@/state/deviceInformation';
import { AnimationDurations } from '@/ui/tokens/durations';

export type ScreenOptions = StackNavigationOptions;

/** Names of transitions that a route can be opened with, as its parameter `transition`. */
export const TransitionName = { FADE: 'fade' } as const;
export type TransitionName = (typeof TransitionName)[keyof typeof TransitionName];

const fading = { animation: 'timing', config: { duration: AnimationDurations.standard } } as const;

export const transitions: Record<TransitionName, ScreenOptions> = {
  fade: {
    cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
    transitionSpec: { open: fading, close: fading },
  },
};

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
    open: { animation: 'timing', config: { duration: 0 } },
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
