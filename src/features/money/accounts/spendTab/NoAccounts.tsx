/*
 * Shows a card with no balance, which offers to connect a bank and tells when income is due. The
 * header and the button do the same, and differ only in the action that is logged. `PayDay`
 * fetches the income by itself, so the rest of the card doesn't wait for it.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { getIncome } from '@/features/money/income/incomeActions';
import { selectNextScheduledIncome } from '@/features/money/income/incomeSelectors';
import { dashboardCopy } from '@/navigation/dashboardCopy';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Card } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { accountsCopy as copy } from '../accountsCopy';

/**
 * The first event is the same wherever the press came from; only the second tells the places
 * apart.
 */
const logConnect = (action: string) => {
  logEventDeprecated(AnalyticEvents.CONNECT_BANK_CLICKED);
  logEventDeprecated(AnalyticEvents.DASHBOARD_INTERACTION, { action });
};

/** In place of the cards, for who has linked no bank yet. */
export function NoAccounts() {
  const dispatch = useAppDispatch();
  // Gives back a handler: the outer call happens while rendering, the logging and the dispatch
  // only on a press.
  const connect = (action: string) => () => {
    logConnect(action);
    dispatch(connectBank());
  };

  return (
    <Card style={styles.card}>
      <CardHeader header={copy.MY_ACCOUNTS} onPress={connect('opened_bank_connect_no_accounts_title')} />
      <View style={styles.content}>
        <Text size={12} weight={TextWeight.MEDIUM} color={rebrandColors.blackTint1}>
          {dashboardCopy.YOUR_BALANCE}
        </Text>
        <Text size={46} color={colors.grey} hasRichText>
          {copy.NO_BALANCE}
        </Text>
        <PayDay />
      </View>
      <DashboardButton label={copy.CONNECT} onPress={connect('opened_bank_connect_no_accounts')} />
    </Card>
  );
}

/** When money comes in next. */
function PayDay() {
  const dispatch = useAppDispatch();
  const date = useAppSelector(selectNextScheduledIncome);
  const { state } = useFetch([getIncome.request()]);
  // A date that is already in the store is shown at once, whatever the state of the request.
  if (date) return <Text centered>{copy.PAYDAY_IN(date)}</Text>;
  // Until the answer is in, a missing date may only be unknown, so the link below would be
  // premature.
  if (state !== 'fetched') return null;
  return (
    <Touchable
      accessibilityRole="link"
      reach={12}
      onPress={() => dispatch(openWebviewURL({ url: externalLinks(externalURL.INCOMES) }))}
    >
      <Text color={rebrandColors.blue}>{copy.NO_PAYDAY}</Text>
    </Touchable>
  );
}

/**
 * `style` comes after the spread, which would otherwise replace it, and a caller's own style comes
 * last, so it can still bring the border back.
 */
const DashboardButton = (props: Parameters<typeof SecondaryButton>[0]) => (
  <SecondaryButton {...props} style={[styles.button, props.style]} />
);

const styles = StyleSheet.create({
  card: { marginTop: Spacing.S },
  content: { alignItems: 'center', gap: Spacing.XXS },
  button: { borderWidth: 0 },
});
