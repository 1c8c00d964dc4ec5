import { useState } from 'react';
import {
  getQuickCoverSettings,
  submitQuickCoverSettings,
  updateQuickCoverSettings,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { selectQuickCoverSettings } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';

/**
 * Whether advances come by themselves. The switch follows what is stored, and keeps what it showed while that is
 * not known: nothing may be sent then that the user hasn't chosen.
 */
export function useQuickCoverSwitch() {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(selectQuickCoverSettings);
  const stored = settings ? Boolean(settings.optedIn) : undefined;
  const [isOn, setIsOn] = useState(Boolean(stored));
  if (stored !== undefined && stored !== isOn) setIsOn(stored);

  const send = (optedIn: boolean) => {
    const { balanceThreshold, termsAndConditionsAccepted } = settings ?? {};
    const previousSettings = settings;
    if (!optedIn) {
      dispatch(submitQuickCoverSettings.request({ optedIn, previousSettings }));
    } else if (balanceThreshold && termsAndConditionsAccepted) {
      const choice = { optedIn, balanceThreshold, termsAndConditionsAccepted };
      dispatch(submitQuickCoverSettings.request({ ...choice, previousSettings }));
    }
    // Without a threshold, the choice of one sends it all.
  };

  // What is stored may be out of date: to send it would borrow money for somebody who has opted out elsewhere.
  useOnOpen(() => {
    dispatch(getQuickCoverSettings.request());
  });

  return {
    isOn,
    toggle() {
      setIsOn(!isOn);
      dispatch(updateQuickCoverSettings({ optedIn: !isOn }));
      send(!isOn);
    },
  };
}
