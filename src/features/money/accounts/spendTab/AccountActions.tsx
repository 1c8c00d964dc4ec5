/*
 * Draws two buttons, one to connect a further bank and one to open the screen where accounts are
 * managed. Each acts first and logs afterwards; connecting goes through the store, managing
 * through navigation.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LineIconName } from '@/ui/icons/LineIconName';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { accountsCopy as copy } from '../accountsCopy';
import { testIds } from './testIds';

/**
 * The fixed ref marks these events as coming from the buttons, since the account cards log the
 * same event without it.
 */
const logInteraction = (action: string) =>
  logEventDeprecated(AnalyticEvents.DASHBOARD_INTERACTION, { action, ref: 'account_action' });

/** What can be done about the accounts, below their cards. */
export default function AccountActions() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();

  // Logs twice: once as a connect click, the event the cards also send, and once as a dashboard
  // interaction.
  const add = () => {
    dispatch(connectBank());
    logEventDeprecated(AnalyticEvents.CONNECT_BANK_CLICKED);
    logInteraction('opened_bank_connect');
  };
  const manage = () => {
    navigation.navigate(Routes.AccountsScreen);
    logInteraction('opened_accounts');
  };

  return (
    <View testID={testIds.CONNECTED_ACCOUNT_CARD_ACTION_BUTTONS} style={styles.row}>
      <ActionButton {...look} icon={icon(LineIconName.PLUS)} label={copy.ADD_ACCOUNT} onPress={add} />
      <ActionButton {...look} icon={icon(LineIconName.SETTINGS)} label={copy.MANAGE_SLIM} onPress={manage} />
    </View>
  );
}

/**
 * Only describes the icon; ActionButton draws it.
 */
const icon = (name: LineIconName) => ({ name, color: colorRoles.content.accent });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.M },
  circle: { borderRadius: 40, padding: 4, backgroundColor: colorRoles.background.lightAccent },
});
/**
 * Has to stay below styles: it reads styles.circle while the module loads, when a const further
 * down can't be read yet.
 */
const look = { centeredLabel: true, iconWrapperStyle: styles.circle };
