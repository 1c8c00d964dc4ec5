/*
 * Draws one bank account as a row that can be removed, with a switch below it that hides or shows
 * the account. The row keeps no state of its own: switch and removal dispatch requests, the
 * reducer changes the stored accounts at once, and the result returns as a new account prop. Both
 * also call onChangeAccountConnectionState, if given, by which AccountsScreen learns that
 * something was changed.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch } from '@/state/hooks';
import { FenuSwitch } from '@/ui/choices/FenuSwitch';
import { ListItem } from '@/ui/lists/ListItem';
import TransactionIcon, { ICON_SIZE } from '@/ui/pictures/TransactionIcon';
import { Currency } from '@/ui/text/Currency';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { TestIds } from '@/utils/testIds';
import { accountsCopy as copy } from '../accountsCopy';
import { deleteAccount, showAccountVisibility } from '../accountsSlice';
import type { BankAccount } from '../bankRecords';
import { RemovableRow } from './RemovableRow';
import { SubTitle } from './SubTitle';

type Props = { account: BankAccount; onChangeAccountConnectionState?: () => void };

export function AccountItem({ account, onChangeAccountConnectionState }: Props) {
  const dispatch = useAppDispatch();
  const { id, name, balance, bankIcon, updatedAt, consentExpiresAt, hidden: isHidden } = account;

  // The switch speaks of visible and the request of disconnected, so the value is turned round:
  // switching off gives isVisible false and disconnected true, which the reducer stores as hidden.
  // The event still carries the account as it was drawn, before the change.
  const toggle = (isVisible: boolean) => {
    onChangeAccountConnectionState?.();
    dispatch(showAccountVisibility.request({ id, disconnected: !isVisible }));
    logEventDeprecated(AnalyticEvents.ACCOUNT_TOGGLE, account);
  };
  // The reducer drops the account on the request, before the backend has answered. The worker then
  // fetches the list again whether or not the removal succeeded, so an account that the backend
  // has kept comes back.
  const remove = () => {
    onChangeAccountConnectionState?.();
    logEventDeprecated(AnalyticEvents.ACCOUNT_REMOVE_CONFIRM, account);
    dispatch(deleteAccount.request({ id }));
  };
  // Shown beside the switch and also part of its label, so that a screen reader tells which
  // account the switch belongs to, as in "Savings: Account hidden".
  const status = isHidden ? copy.HIDDEN : copy.VISIBLE;

  return (
    <RemovableRow
      onOpen={() => logEventDeprecated(AnalyticEvents.ACCOUNT_REMOVE, account)}
      onCancel={() => logEventDeprecated(AnalyticEvents.ACCOUNT_REMOVE_CANCEL, account)}
      onRemove={remove}
    >
      <ListItem
        containerStyles={styles.upper}
        Avatar={
          <TransactionIcon
            primarySrc={bankIcon}
            isGreyscale={isHidden}
            style={isHidden && styles.hiddenIcon}
          />
        }
        Left={
          <>
            <Text size={16} numberOfLines={1}>
              {name}
            </Text>
            <SubTitle>{copy.LAST_UPDATED(updatedAt)}</SubTitle>
            {consentExpiresAt && <SubTitle>{copy.CONSENT_EXPIRES(consentExpiresAt)}</SubTitle>}
          </>
        }
        Right={isHidden ? undefined : <Currency amount={balance} showNegative isSplitStyle />}
      />
      <View style={styles.visibility}>
        <FenuSwitch
          testID={TestIds.ACCOUNT_VISIBILITY_TOGGLE}
          aria-label={`${name}: ${status}`}
          value={!isHidden}
          onValueChange={toggle}
        />
        <Text color={colors.darkGrey}>{status}</Text>
      </View>
    </RemovableRow>
  );
}

const styles = StyleSheet.create({
  upper: { paddingBottom: 8 },
  hiddenIcon: { opacity: 0.6 },
  // In line with the account's name.
  visibility: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 16 + ICON_SIZE + 15,
    paddingRight: 16,
    paddingBottom: 16,
  },
});
