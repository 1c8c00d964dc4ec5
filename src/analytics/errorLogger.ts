import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { crashReporter } from '@/platform/crashReporter';
import { quietly } from '@/utils/quietly';

export const BreadcrumbName = { NAVIGATION_CHANGE: 'Navigation change' } as const;

/** Reports a handled failure, with a code, a text and what else helps to understand it. */
export const logError = (
  statusCode: number,
  message: string,
  error: unknown,
  meta: Record<string, unknown> = {},
) => {
  if (getCurrentEnvironment() === ENVIRONMENT.LOCAL || !error) return;
  const failure = error instanceof Error ? error : Object.assign(new Error(message), { cause: error });
  quietly(() => crashReporter.notify(failure, { statusCode, message, ...meta }));
};

/** For failures too common to report. Nothing leaves the device; a breakpoint here shows them. */
export const devLog = (..._failure: Parameters<typeof logError>) => {};

export const assignUserIdentifier = (id: string) => quietly(() => crashReporter.setUser(id));

export const leaveBreadcrumb = (name: string, metadata: Record<string, unknown> = {}) =>
  quietly(() => crashReporter.leaveBreadcrumb(name, metadata));
