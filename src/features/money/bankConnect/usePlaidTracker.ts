import { useEffect } from 'react';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { bankLink, type LinkEvent } from '@/platform/bankLink';

type Metadata = LinkEvent['metadata'];
type Tracked = { trackingName: string; propertyBuilder: (metadata: Metadata) => Record<string, unknown> };

const page_name = 'plaid';

const trackedEvents: Record<string, Tracked> = {
  OPEN: { trackingName: AnalyticEvents.PLAID_WIDGET_VIEWED, propertyBuilder: () => ({ page_name }) },
  EXIT: {
    trackingName: AnalyticEvents.PLAID_WIDGET_CLOSED,
    propertyBuilder: ({ exitStatus }) => ({ page_name, exit_on: exitStatus }),
  },
  SEARCH_INSTITUTION: {
    trackingName: AnalyticEvents.INSTITUTION_SEARCHED,
    propertyBuilder: ({ institutionSearchQuery }) => ({ page_name, search_keyword: institutionSearchQuery }),
  },
  SELECT_INSTITUTION: {
    trackingName: AnalyticEvents.INSTITUTION_SELECTED,
    propertyBuilder: ({ institutionName, institutionId }) => ({ page_name, institutionName, institutionId }),
  },
  ERROR: {
    trackingName: AnalyticEvents.PLAID_ERROR,
    propertyBuilder: ({ errorCode, errorMessage, institutionName, institutionId }) => ({
      page_name,
      error_code: errorCode,
      error_message: errorMessage,
      institution_name: institutionName,
      institution_id: institutionId,
    }),
  },
};

function logSpecificEvent({ eventName, metadata }: LinkEvent) {
  if (!Object.hasOwn(trackedEvents, eventName)) return;
  const { trackingName, propertyBuilder } = trackedEvents[eventName]!;
  logEventDeprecated(trackingName, { data: propertyBuilder(metadata ?? {}) });
}

/** Counts the steps that users take at the bank link, whichever screen has opened it. */
export function usePlaidTracker() {
  useEffect(
    () =>
      bankLink.onEvent(event => {
        logSpecificEvent(event);
        logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_EVENT, { metadata: event });
      }),
    [],
  );
}
