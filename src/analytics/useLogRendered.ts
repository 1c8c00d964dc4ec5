import { useEffect, useState } from 'react';
import { RenderEvents } from './analyticsEnums';
import { type LogEventPayload, logEvent } from './analyticsLogging';

/** Logs once that a component was drawn, with what was known then. */
export function useLogRendered(event: Pick<LogEventPayload, 'component' | 'route' | 'extra'>) {
  const [first] = useState(event);
  useEffect(() => logEvent({ ...first, renderEvent: RenderEvents.RENDERED }), [first]);
}
