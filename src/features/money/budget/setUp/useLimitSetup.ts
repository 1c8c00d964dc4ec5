import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnChange } from '@/utils/hooks';
import { getLimitSetupDetails } from '../budgetActions';
import { selectOwnLimitSetup } from '../budgetSelectors';

/** What is proposed as the limit of the user's own cycle. It stays as it came, whatever is fetched meanwhile. */
export function useLimitSetup() {
  const dispatch = useAppDispatch();
  const latest = useAppSelector(selectOwnLimitSetup);
  const [setup, setSetup] = useState(latest);
  if (!setup && latest) setSetup(latest);
  const isMissing = !setup;
  useOnChange(() => {
    if (isMissing) dispatch(getLimitSetupDetails.request());
  }, [isMissing]);
  return setup;
}
