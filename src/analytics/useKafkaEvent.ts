import { useCallback } from 'react';
import { useAppDispatch } from '@/state/hooks';
import { sendEvent } from '@/state/shared/actions';
import type { EventStreamRequest, FixedEventAttributes } from './eventPublishing';

/** Publishes an event to the event stream: the fixed attributes first, then the event's own. */
export function useKafkaEvent() {
  const dispatch = useAppDispatch();
  return useCallback(
    (
      fixedEventAttributes: FixedEventAttributes,
      customEventAttributes?: EventStreamRequest['customEventAttributes'],
    ) => dispatch(sendEvent.request({ fixedEventAttributes, customEventAttributes })),
    [dispatch],
  );
}
