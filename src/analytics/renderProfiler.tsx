import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import { lifecycle } from '@/platform/lifecycle';

/** How long one way to a screen took, from the start of the app or from a press. */
export type RenderReport = {
  /** Whether the screen could be used, or still waited for what it shows. */
  interactive: boolean;
  renderPassName: 'interactive' | 'loading';
  flowStartTimeSinceEpochMillis: number;
  /** Only for the start of the app: how long it took until its scripts ran. */
  timeToBootJsMillis?: number;
  /** From the press; for the start of the app, from when its scripts ran. */
  timeToRenderMillis: number;
  sourceScreen?: string;
  destinationScreen: string;
};

type Flow = {
  startedAt: number;
  timeToBoot?: number;
  source?: string;
  /** The first route that has taken the focus since: it is the one whose drawing counts. */
  leadsTo?: string;
};

/** One flow at a time: whoever goes elsewhere before a screen is there no longer waits for it. */
class Profiler {
  private flow?: Flow;

  constructor(
    private readonly timeout: number,
    private readonly onReport: (report: RenderReport) => void,
  ) {
    const timeToBoot = Math.round(lifecycle.sinceStart());
    this.flow = { startedAt: Date.now() - timeToBoot, timeToBoot };
  }

  start = ({ source }: { source: string }) => {
    this.flow = { startedAt: Date.now(), source };
  };

  current = () => this.flow;

  focused(route: string) {
    if (this.flow) this.flow.leadsTo ??= route;
  }

  /** A screen that was there before the flow started is not where it leads, nor is one that follows where it led. */
  rendered(flow: Flow | undefined, route: string, destinationScreen: string, interactive: boolean) {
    if (!flow || flow !== this.flow) return;
    if (flow.leadsTo && flow.leadsTo !== route) {
      this.flow = undefined;
      return;
    }
    const { startedAt, timeToBoot, source: sourceScreen } = flow;
    const timeToRenderMillis = Date.now() - startedAt - (timeToBoot ?? 0);
    const isTooLate = timeToRenderMillis > this.timeout;
    if (interactive || isTooLate) this.flow = undefined;
    if (isTooLate) return;
    this.onReport({
      interactive,
      renderPassName: interactive ? 'interactive' : 'loading',
      flowStartTimeSinceEpochMillis: startedAt,
      timeToBootJsMillis: timeToBoot,
      timeToRenderMillis,
      sourceScreen,
      destinationScreen,
    });
  }
}

const ProfilerContext = createContext<Profiler | undefined>(undefined);

let running: Profiler | undefined;

/** Ends what no measured screen has ended: the time that a user spends on the others is not the app's. */
export const screenFocused = (route: string) => running?.focused(route);

type RenderProfilerProps = {
  enabled: boolean;
  /** A screen that takes longer, in milliseconds, is not reported. */
  renderTimeoutMillis: number;
  onReportPrepared: (report: RenderReport) => void;
  children: ReactNode;
};

/** Stands once around the app. The first flow is the start of the app itself. */
export function RenderProfiler({
  enabled,
  renderTimeoutMillis,
  onReportPrepared,
  children,
}: RenderProfilerProps) {
  const [profiler] = useState(() => {
    running = enabled ? new Profiler(renderTimeoutMillis, onReportPrepared) : undefined;
    return running;
  });
  return <ProfilerContext value={profiler}>{children}</ProfilerContext>;
}

/** Stands around a screen's content, and tells the profiler when it has been drawn. It adds no view of its own. */
export function MeasureView({
  screenName,
  interactive,
  children,
}: {
  screenName: string;
  interactive: boolean;
  children: ReactNode;
}) {
  const profiler = useContext(ProfilerContext);
  const route = useContext(NavigationRouteContext)?.name ?? screenName;
  const [flow] = useState(() => profiler?.current());
  useEffect(
    () => profiler?.rendered(flow, route, screenName, interactive),
    [profiler, flow, route, screenName, interactive],
  );
  return children;
}

/** Starts the clock of a way to another screen: to be called when the user presses, before anything navigates. */
export function useStartRenderFlow(): (context: { source: string }) => void {
  const profiler = useContext(ProfilerContext);
  return useCallback(context => profiler?.start(context), [profiler]);
}
