import { quietly } from '@/utils/quietly';
import type { CrashReporter } from './crashReporter';
import { isBuiltIn } from './services.native';

const kit = () =>
  isBuiltIn('bugsnag')
    ? (require('@bugsnag/react-native') as typeof import('@bugsnag/react-native')).default
    : undefined;

/** The kit notes each request with its whole address: what was typed, codes and phone numbers stand behind the "?". */
const withoutQuery = ({ metadata }: { metadata: Record<string, unknown> }) => {
  if (typeof metadata.url === 'string') metadata.url = metadata.url.split('?')[0];
};

export const crashReporter: CrashReporter = {
  start: () => quietly(() => kit()?.start({ onBreadcrumb: withoutQuery })),
  notify: (error, meta) => quietly(() => kit()?.notify(error, event => event.addMetadata('meta', meta))),
  leaveBreadcrumb: (message, details) => quietly(() => kit()?.leaveBreadcrumb(message, details)),
  setUser: id => quietly(() => kit()?.setUser(id)),
};
