import { format, subDays } from 'date-fns';
import type { BackendModule } from './backend';
import { people } from './people';

/** What somebody owes whose repayment has failed. */
export const ADVANCE_CENTS = 7_500;

/** Cash advances, as far as the app asks about them. */
export const salaryAdvance: BackendModule = backend => ({
  'GET api/v2/fenu_plus/loans/repayment_status': ({ userId }) => {
    const hasFailed = people(backend).find(userId)?.advance === 'repaymentFailed';
    const yesterday = format(subDays(backend.now(), 1), 'yyyy-MM-dd');
    return hasFailed
      ? {
          status: 'last_repayment_failed',
          repayment_date: yesterday,
          last_repayment_attempt_date: yesterday,
          last_repayment_failure_reason: 'insufficient_funds',
          manual_repayment_enabled: true,
        }
      : { status: 'no_active_loan', manual_repayment_enabled: false };
  },
});
