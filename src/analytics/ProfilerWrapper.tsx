import type { ReactNode } from 'react';
import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { RenderProfiler, type RenderReport } from './renderProfiler';
import { sendMetrics, sendStartupMetrics } from './startUpMetrics';

const RENDER_TIMEOUT = 15_000;

const send = (report: RenderReport) =>
  void (report.timeToBootJsMillis ? sendStartupMetrics(report) : sendMetrics(report));

/** Measures how fast the app starts and opens its screens, except on developers' machines. */
export const ProfilerWrapper = ({ children }: { children: ReactNode }) => (
  <RenderProfiler
    enabled={getCurrentEnvironment() !== ENVIRONMENT.LOCAL}
    renderTimeoutMillis={RENDER_TIMEOUT}
    onReportPrepared={send}
  >
    {children}
  </RenderProfiler>
);
