/*
 * Draws one linked bank and lets the user reconnect or remove it. The flags active and
 * isReconnecting decide what is shown: an active bank has its last update and details, an inactive
 * one a status line, with a reconnect button unless that is already under way. Both actions tell
 * the host first and then dispatch; the row keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { reconnectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { ListItem } from '@/ui/lists/ListItem';
import TransactionIcon from '@/ui/pictures/TransactionIcon';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { memoHelper } from '@/utils/memoHelper';
import { TestIds } from '@/utils/testIds';
import { accountsCopy as copy } from '../accountsCopy';
import { deleteLogin } from '../accountsSlice';
import type { BankLogin } from '../bankRecords';
import { TypingDots } from './ConnectingBankItem';
import { RemovableRow } from './RemovableRow';
import { SubTitle } from './SubTitle';

type Props = { bank: BankLogin; testID?: string; onChangeAccountConnectionState?: () => void };

export const BankItem = memoHelper(function BankItem({
  bank,
  testID,
  onChangeAccountConnectionState,
}: Props) {
  const dispatch = useAppDispatch();
  const { id, name, icon, active, updatedAt, isReconnecting } = bank;

  // The row doesn't change by itself after a press: the dots appear once the bank it is given has
  // isReconnecting set, which also takes the button away.
  const reconnect = () => {
    logEventDeprecated(AnalyticEvents.ACCOUNT_BANK_RECONNECT, bank);
    onChangeAccountConnectionState?.();
    dispatch(reconnectBank(bank));
  };
  // RemovableRow calls this only when its alert is confirmed, so nothing asks again here.
  const remove = () => {
    onChangeAccountConnectionState?.();
    dispatch(deleteLogin.request({ id }));
  };

  // The avatar looks at isReconnecting first, the text at active first. With both false the row
  // has a grey logo, the disconnected line and the button; with only isReconnecting true it has
  // dots, the reconnecting line and no button.
  return (
    <RemovableRow onRemove={remove}>
      <ListItem
        testID={testID}
        Avatar={isReconnecting ? <TypingDots /> : <TransactionIcon primarySrc={icon} isGreyscale={!active} />}
        Left={
          <>
            <Text size={16} numberOfLines={1}>
              {name}
            </Text>
            {active ? (
              <View style={styles.details}>
                <SubTitle>{copy.LAST_UPDATED(updatedAt)}</SubTitle>
                <SubTitle>{copy.BANK_DETAILS(bank)}</SubTitle>
              </View>
            ) : (
              <SubTitle>{isReconnecting ? copy.RECONNECTING : copy.DISCONNECTED}</SubTitle>
            )}
          </>
        }
        Right={
          active || isReconnecting ? undefined : (
            <Touchable
              testID={TestIds.DISCONNECTED_ACTION}
              accessibilityRole="button"
              reach={14}
              onPress={reconnect}
            >
              <SubTitle style={styles.action}>{copy.RECONNECT_TITLE}</SubTitle>
            </Touchable>
          )
        }
      />
    </RemovableRow>
  );
});

const styles = StyleSheet.create({
  details: { flexDirection: 'row', justifyContent: 'space-between' },
  action: { marginTop: 0, color: rebrandColors.blue },
});
