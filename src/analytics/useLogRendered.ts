import { useOnOpen } from '@/utils/hooks';
import { RenderEvents } from './analyticsEnums';
import { type LogEventPayload, logEvent } from './analyticsLogging';

/** Logs once that a component was drawn, with what was known then. */
export function useLogRendered(event: Pick<LogEventPayload, 'component' | 'route' | 'extra'>) {
  useOnOpen(() => logEvent({ ...event, renderEvent: RenderEvents.RENDERED }));
}
