import { FlowLogName } from '@/analytics/analyticsEventNames';
import { flowLogsActions } from '@/analytics/flowLogs';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { selectMostRecentlyDisconnectedBank } from '../accounts/accountSelectors';
import { getAccounts } from '../accounts/accountsSlice';
import { reconnectBank } from './bankConnectSlice';

const requests = [getAccounts.request()];

/**
 * Where a push about a lost connection lands: makes room for the bank's pages as soon as the bank is known. Where there
 * is none to repair, or none can be had, the user's accounts tell how they are.
 */
export default function OpenBankReconnectScreen({ navigation }: ScreenProps) {
  const { state } = useFetch(requests);
  const bank = useAppSelector(selectMostRecentlyDisconnectedBank);
  const dispatch = useAppDispatch();

  useOnOpen(() => {
    dispatch(
      flowLogsActions.finishFlowLog.request({
        name: FlowLogName.BANK_RECONNECT_PUSH_NOTIFICATION,
        finishedAt: new Date(),
      }),
    );
  });
  useOnChange(() => {
    if (state === 'loading') return;
    if (state === 'failed' || !bank) {
      navigation.replace(Routes.AccountsScreen);
      return;
    }
    navigation.pop();
    dispatch(reconnectBank(bank));
  }, [state, bank]);

  return (
    <ScreenTemplate hasCloseButton onClose={() => navigation.pop()}>
      <Fetched requests={requests} />
    </ScreenTemplate>
  );
}
