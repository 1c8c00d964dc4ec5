import { useCallback } from 'react';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppSelector } from '@/state/hooks';
import { useOnChange } from '@/utils/hooks';
import { WalletLogAction, type WalletSetupStage } from '../walletEnums';
import { selectWalletSetupStage } from '../walletSlice';

/** Logs what happens on a page of the set-up; its opening only where the set-up is known to stand. */
export function useWalletLog(stage: WalletSetupStage, pageLoadData: object = {}) {
  const isAtStage = useAppSelector(selectWalletSetupStage) === stage;
  const log = useCallback(
    (action: WalletLogAction, data: object = {}) =>
      logEventDeprecated(AnalyticEvents.WALLET_ONBOARDING, { stage, action, data }),
    [stage],
  );
  useOnChange(() => {
    if (isAtStage) log(WalletLogAction.PAGE_LOAD, pageLoadData);
  }, [isAtStage]);
  return { log };
}
