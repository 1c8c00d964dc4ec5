import { useState } from 'react';
import { checkSalaryAdvanceEligibility } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import {
  isCheckingEligibility,
  selectEligible,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';

/** Whether the user can have an advance. After a link nobody may have looked yet: then it is looked into first. */
export function useCheckedEligibility() {
  const dispatch = useAppDispatch();
  const isEligible = useAppSelector(selectEligible);
  const isChecking = useAppSelector(isCheckingEligibility);
  const [hasAsked, setHasAsked] = useState(false);
  const isKnown = isEligible !== null;
  const check = () => {
    dispatch(
      checkSalaryAdvanceEligibility.request({ getDetails: false, doEligibilityCheckInBackground: true }),
    );
    setHasAsked(true);
  };
  useOnOpen(() => {
    if (!isKnown) check();
  });
  return { isEligible: Boolean(isEligible), isKnown, hasFailed: !isKnown && hasAsked && !isChecking, check };
}
