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

type Flow = { startedAt: number; timeToBoot?: number; source?: string };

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

  /** A screen that was there before the flow started is not where it leads. */
  rendered(flow: Flow | undefined, destinationScreen: string, interactive: boolean) {
    if (!flow || flow !== this.flow) return;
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
  const [profiler] = useState(() =>
    enabled ? new Profiler(renderTimeoutMillis, onReportPrepared) : undefined,
  );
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
  const [flow] = useState(() => profiler?.current());
  useEffect(
    () => profiler?.rendered(flow, screenName, interactive),
    [profiler, flow, screenName, interactive],
  );
  return children;
}

/** Starts the clock of a way to another screen: to be called when the user presses, before anything navigates. */
export function useStartRenderFlow(): (context: { source: string }) => void {
  const profiler = useContext(ProfilerContext);
  return useCallback(context => profiler?.start(context), [profiler]);
}
