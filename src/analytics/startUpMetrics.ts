/*
 * Turns render reports into metrics and posts them to the metrics service. sendStartupMetrics and
 * sendMetrics each pick the reports they can use and choose name, duration and attributes;
 * sendToMetrics adds the device and the environment and posts the result through outsidePost.
 * Reports of screens that can't be used yet are dropped by both.
 */
import { buildConfig } from '@/config/buildConfig';
import { selectDevicePlatform } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { outsidePost } from './outsidePost';
import type { RenderReport } from './renderProfiler';

const MetricNames = {
  STARTUP_METRICS: 'performance.startup',
  APP_METRICS: 'performance.app',
} as const;
type MetricNames = (typeof MetricNames)[keyof typeof MetricNames];

type Metric = {
  name: MetricNames;
  type: 'count';
  value: 1;
  /**
   * The start of the measured time, in milliseconds since the epoch. The end is this plus the
   * interval.
   */
  timestamp: number;
  'interval.ms': number;
  attributes: Record<string, unknown>;
};

const toMetric = (
  name: MetricNames,
  timestamp: number,
  milliseconds: number,
  attributes: Metric['attributes'],
): Metric => ({ name, type: 'count', value: 1, timestamp, 'interval.ms': milliseconds, attributes });

const generateAttributes = () => {
  const device = selectDevicePlatform(getState());
  return {
    appName: device.appName,
    versionNumber: device.versionNumber,
    deviceIsEmulator: device.deviceIsEmulator,
    deviceModel: device.deviceModel,
    deviceBrand: device.deviceBrand,
    deviceOS: device.deviceOS,
    osVersion: device.osVersion,
    environment: buildConfig.ENV,
  };
};

/** A measurement that can't be sent is lost, and nobody is told. */
async function sendToMetrics(metric: Metric) {
  // Building the attributes is inside the try as well, so neither a failing store read nor a
  // refused post rejects the promise.
  try {
    // The device's attributes come last and win over a metric's own of the same name.
    const attributes = { ...metric.attributes, ...generateAttributes() };
    await outsidePost(
      buildConfig.METRICS_URL,
      { 'Content-Type': 'application/json', 'Api-Key': buildConfig.NEW_RELIC_API_KEY },
      [{ metrics: [{ ...metric, attributes }] }],
    );
  } catch {}
}

/** How long the app took from its start until its first screen could be used. */
export async function sendStartupMetrics(report: RenderReport) {
  const { interactive, timeToBootJsMillis, timeToRenderMillis, destinationScreen } = report;
  // A flow that began with a press has no boot time and is left out here; a boot time of 0 counts
  // as none too.
  if (!interactive || !timeToBootJsMillis) return;
  // The two times follow each other without overlap: 800 ms until the scripts ran and 1200 ms
  // until the screen could be used make 2000.
  await sendToMetrics(
    toMetric(
      MetricNames.STARTUP_METRICS,
      report.flowStartTimeSinceEpochMillis,
      timeToBootJsMillis + timeToRenderMillis,
      { destinationScreen },
    ),
  );
}

/** How long a screen took from the press that led to it until it could be used. */
export async function sendMetrics(report: RenderReport) {
  const { interactive, timeToRenderMillis, destinationScreen, sourceScreen, renderPassName } = report;
  // The boot time is not looked at here, so it is up to the caller to keep start-up reports away.
  // For those the interval would lack the boot.
  if (!interactive) return;
  await sendToMetrics(
    toMetric(MetricNames.APP_METRICS, report.flowStartTimeSinceEpochMillis, timeToRenderMillis, {
      destinationScreen,
      sourceScreen,
      renderPassName,
    }),
  );
}
