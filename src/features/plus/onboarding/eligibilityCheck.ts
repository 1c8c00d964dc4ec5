import { CheckingEligibilityScreenEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import { setJourneyEntryPoint } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { sideways } from '@/navigation/routes';

/** The check reads where the user came from: to be noted before its page opens. */
export const noteEntryPoint = () =>
  setJourneyEntryPoint(
    CheckingEligibilityScreenEntryEvents.SALARY_ADVANCE_PLUS_ONBOARDING_CHECKLIST_SELECT_MAIN_ACCOUNT,
  );

/** With these the check waits until all banks have been read. */
export const checkParams = {
  ...sideways,
  userIsComingFromPlusOnboarding: true,
} as const;
