import { quietly } from '@/utils/quietly';
import type { CrashReporter } from './crashReporter';
import { isBuiltIn } from './services.native';

const kit = () =>
  isBuiltIn('bugsnag')
    ? (require('@bugsnag/react-native') as typeof import('@bugsnag/react-native')).default
    : undefined;

export const crashReporter: CrashReporter = {
  start: () => quietly(() => kit()?.start()),
  notify: (error, meta) => quietly(() => kit()?.notify(error, event => event.addMetadata('meta', meta))),
  leaveBreadcrumb: (message, details) => quietly(() => kit()?.leaveBreadcrumb(message, details)),
  setUser: id => quietly(() => kit()?.setUser(id)),
};
