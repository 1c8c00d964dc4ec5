import { useEffect } from 'react';
import { FlowLogName } from '@/analytics/analyticsEventNames';
import { flowLogsActions } from '@/analytics/flowLogs';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectAccountsFinishedSyncing, selectMostRecentlyDisconnectedBank } from '../accounts/accountsSlice';
import { reconnectBank } from './bankConnectSlice';

/** Where a push about a lost connection lands: makes room for the bank's pages as soon as the bank is known. */
export default function OpenBankReconnectScreen({ navigation }: ScreenProps) {
  const isSynced = useAppSelector(selectAccountsFinishedSyncing);
  const bank = useAppSelector(selectMostRecentlyDisconnectedBank);
  const dispatch = useAppDispatch();

  useEffect(() => {
    dispatch(
      flowLogsActions.finishFlowLog.request({
        name: FlowLogName.BANK_RECONNECT_PUSH_NOTIFICATION,
        finishedAt: new Date(),
      }),
    );
    if (!isSynced || !bank) return;
    navigation.pop();
    dispatch(reconnectBank(bank));
  }, [isSynced, bank, navigation, dispatch]);

  return null;
}
