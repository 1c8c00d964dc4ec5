import { useEffect } from 'react';
import { buildConfig } from '@/config/buildConfig';
import { messagingEvents } from '@/platform/messagingEvents';

const OFF = 'false';

/** Starts the service that sends campaigns, unless the build has no key for it. */
export function useCustomerIO() {
  useEffect(() => {
    const { CUSTOMER_IO_SITE_ID, CUSTOMER_IO_API_KEY, CUSTOMER_IO_ORGANIZATION_ID } = buildConfig;
    if (CUSTOMER_IO_SITE_ID === OFF) return;
    messagingEvents.start({
      siteId: CUSTOMER_IO_SITE_ID,
      apiKey: CUSTOMER_IO_API_KEY,
      ...(CUSTOMER_IO_ORGANIZATION_ID !== OFF && { organizationId: CUSTOMER_IO_ORGANIZATION_ID }),
    });
  });
}
